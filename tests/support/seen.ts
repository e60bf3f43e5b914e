import {
	distance,
	engine,
	isBent,
	Label,
	meets,
	type Node,
	type Point,
	type PosedSlot,
	Skeleton,
	Sprite,
	topmost,
} from "../../engine";
import { isBefore } from "../../game/scripts/toolkit/reach";
import { seenOf } from "../../game/scripts/toolkit/Triggers";
import { WornThing } from "../../game/scripts/toolkit/WornThing";
import { inkOn } from "./ink";
import { markOf } from "./marks";
import { pointOf } from "./touch";

/** Where parts of a figure are seen; what bends is looked at as far as it hasn't bent yet. */
function placesOn(figure: Node, parts: readonly PosedSlot[]): Point[] {
	return parts.flatMap((part) => {
		const { picture, a, b, c, d, x, y, opacity } = part;
		if (opacity < 0.5) return [];
		const ink = isBent(part) ? inkOn(picture).filter((at) => at.y > 0) : inkOn(picture);
		return ink.map((at) => figure.toWorld({ x: a * at.x + c * at.y + x, y: b * at.x + d * at.y + y }));
	});
}

/** Places all over what is seen of a thing, in world space. */
export function placesOf(node: Node): Point[] {
	const worn = node.get(WornThing);
	if (worn?.owner && worn.shown.length) return placesOn(worn.owner, worn.shown);
	// Words are as large as their place.
	if (node.get(Label)) return [];
	const places: Point[] = [];
	for (const one of [node, ...node.descendants()]) {
		if (!one.inPlay || one.opacity < 128) continue;
		const figure = one.get(Skeleton);
		if (figure) places.push(...placesOn(one, figure.posed()));
		const sprite = one.get(Sprite);
		if (!sprite?.picture || !sprite.enabled) continue;
		const { picture } = sprite;
		const middle = { x: (0.5 - one.anchorX) * one.width, y: (0.5 - one.anchorY) * one.height };
		const [across, up] = [one.width / picture.width, one.height / picture.height];
		places.push(
			...inkOn(picture).map(({ x, y }) => one.toWorld({ x: middle.x + across * x, y: middle.y + up * y })),
		);
	}
	return places;
}

/** The same places, those in the middle first. */
function fromMiddle(places: readonly Point[]): Point[] {
	const sum = (axis: "x" | "y") => places.reduce((all, place) => all + place[axis], 0) / places.length;
	const middle = { x: sum("x"), y: sum("y") };
	return places
		.map((place) => ({ place, away: distance(place, middle) }))
		.sort((a, b) => a.away - b.away)
		.map(({ place }) => place);
}

/** Where a player sees a thing that shows nothing itself: on what it stands for, wherever that is by now. */
const standInOf = (node: Node): Point => markOf(node) ?? pointOf(node);

/** The middle of what is seen of a thing, where nobody stands before it. */
export function middleSeen(place: Node): Point {
	// Who brings something looks at the picture, and knows of no place over it.
	const node = placesOf(place).length ? place : seenOf(place);
	const places = fromMiddle(placesOf(node));
	const box = node.worldBox();
	const isBeforeIt = (one: Node) =>
		one.inPlay &&
		one.get(Skeleton) &&
		meets(one.worldBox(), box) &&
		!belong(one, node) &&
		isBefore(one, node);
	const before = engine.scene.descendants().filter(isBeforeIt).flatMap(placesOf);
	return clearOf(before, places) ?? places[0] ?? standInOf(node);
}

const clearOf = (hidden: readonly Point[], places: readonly Point[]): Point | undefined =>
	places.find((place) => !hidden.some((at) => distance(at, place) < NEAR));

/** As near to the middle of what is seen of a thing as none of its neighbours hides it. */
export function middleFree(node: Node): Point {
	const later = node.parent?.children.slice(node.siblingIndex + 1) ?? [];
	const hidden = later.flatMap((one) => (one.inPlay ? placesOf(one) : []));
	const places = fromMiddle(placesOf(node));
	return clearOf(hidden, places) ?? pointOf(node);
}
/** Two places so near to each other show the same thing. */
const NEAR = 20;

const belong = (one: Node, other: Node) => one === other || one.holdsNode(other) || other.holdsNode(one);

/** Whether a finger hits a thing itself, and not what it lies on. */
const isTouchable = (node: Node): boolean =>
	node.listensTo(["touchstart", "touchmove", "touchend"]) || node.children.some(isTouchable);

/** Where a player touches a thing: as near to the middle of what he sees of it as nothing else lies over it. */
export function aimAt(node: Node): Point {
	const places = fromMiddle(placesOf(node));
	if (!places.length) return standInOf(node);
	const touchable = isTouchable(node);
	const lost: Node[] = [];
	let cover = "";
	for (const place of places) {
		const first = topmost(engine.scene, place);
		if (!first || belong(first, node) || (!touchable && !isBefore(first, node))) return place;
		if (isBefore(first, node) && isSeenAt(first, place)) cover ||= first.name;
		else if (lost.push(first) > LOST * places.length) break;
	}
	if (!lost.length) throw new Error(`"${node.name}" lies under "${cover}"`);
	throw new Error(
		`who touches "${node.name}" where it is seen gets "${lost[0].name}", which isn't seen there`,
	);
}

/** So much of what is seen of a thing may be out of a finger's reach. */
const LOST = 0.3;

/** Half as wide is what a finger touches. */
const FINGER = 30;

/** Whether something is seen at a place, or so near to it that a finger means it. */
const isSeenAt = (node: Node, at: Point): boolean =>
	placesOf(node).some((place) => distance(place, at) < FINGER);
