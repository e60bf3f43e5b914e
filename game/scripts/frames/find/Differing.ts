import {
	Component,
	distance,
	holds,
	isShownAt,
	Label,
	type Node,
	type Point,
	Skeleton,
	Sprite,
} from "../../../../engine";
import { isPicturedAt } from "../../toolkit/reach";

/** What lies farther from every target belongs to none. */
const REACH = 150;
/** Two people who breathe don't stand just alike. */
const SAME = 14;

/** Something that is seen at a place: what it shows, and where its middle lies. */
type Shown = readonly [what: unknown, at: Point];

/** On what holds the targets of two pictures: each is felt wherever both show something else, if no other one is nearer. */
export class Differing extends Component {
	/** The upper picture and the lower one; what stands in them is called "seen". */
	pictures: Node[] = [];

	override onLoad(): void {
		for (const target of this.node.children)
			target.shape = (point, isInside) => isInside || this.isMeant(target, point);
	}

	private isMeant(target: Node, point: Point): boolean {
		const seen = this.pictures.flatMap((one) => one.child("seen") ?? []);
		const own = seen.find((one) => holds(one.ownWorldBox(), point));
		if (!own || !holds(own.ownWorldBox(), target.toWorld())) return false;
		const away = awayFrom(target, point);
		const isNearer = (other: Node) => other !== target && awayFrom(other, point) < away;
		if (away > REACH || this.node.children.some(isNearer)) return false;
		const at = own.toLocal(point);
		const [upper, lower] = seen.map((one) => shownAt(one, one.toWorld(at)));
		return lacks(upper, lower) || lacks(lower, upper);
	}
}

/** How far a place is from a target; 0 on it. */
function awayFrom(target: Node, { x, y }: Point): number {
	const box = target.ownWorldBox();
	const [right, top] = [box.x + box.width, box.y + box.height];
	return Math.hypot(Math.max(box.x - x, 0, x - right), Math.max(box.y - y, 0, y - top));
}

/** Whether one place shows something that the same place of the other picture doesn't. */
const lacks = (one: readonly Shown[], other: readonly Shown[]): boolean =>
	one.some(([what, at]) => !other.some(([its, there]) => what === its && distance(at, there) < SAME));

/** All that is seen at a place of a picture, from its own middle. */
function shownAt(picture: Node, point: Point): Shown[] {
	const found: Shown[] = [];
	const look = (node: Node): void => {
		if (!node.inPlay || !node.opacity) return;
		const at = node.toLocal(point);
		const add = (what: unknown, place: Point) => found.push([what, picture.toLocal(node.toWorld(place))]);
		for (const part of node.get(Skeleton)?.posed() ?? []) if (isShownAt(part, at)) add(part.picture, part);
		if (isPicturedAt(node, at)) add(node.get(Sprite)?.picture?.name, { x: 0, y: 0 });
		const text = node.get(Label)?.text;
		if (text && node.holdsPoint(point)) add(text, { x: 0, y: 0 });
		for (const child of node.children) look(child);
	};
	look(picture);
	return found;
}
