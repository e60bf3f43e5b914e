import { distance, holds, Label, type Node, type Point, Skeleton, Sprite } from "../../../../engine";
import { isDrawnAt, isPartDrawnAt, isPictureDrawnAt } from "../../toolkit/drawnAt";
import { allRound, meantBy } from "../../toolkit/reach";
import { FindPlaces } from "./FindPlaces";
import { StandsFor } from "./StandsFor";

/** What lies farther from every place belongs to none. */
const REACH = 150;
/** What lies open between the parts of a thing belongs to it. */
const GAP = 6;
/** Two people who breathe don't stand just alike. */
const SAME = 14;

/** Something that is seen at a place: what it shows, and where its middle lies. */
type Shown = readonly [what: unknown, at: Point];

/** One of the pictures: what stands in it, the point there, and the places over it. */
interface Side {
	readonly seen: Node;
	readonly at: Point;
	readonly places: readonly Node[];
}

/**
 * The places where two pictures differ: first all those of the upper one, then all those of the lower one. What is seen in one
 * picture alone can be found in the other one, too, where it lacks.
 */
export class Differing extends FindPlaces {
	/** The upper picture and the lower one; what stands in them is called "seen". */
	pictures: Node[] = [];

	protected override placeAt(at: Point): Node | undefined {
		const [here, there] = this.sidesAt(at);
		if (!here) return undefined;
		const [own, other] = [claimed(here, there), claimed(there, here)];
		// What stands before somebody in the other picture alone is looked for on him, unless he differs there himself.
		const meant = own?.differs ? own : (other ?? own);
		if (meant) return here.places.find(({ name }) => name === meant.place.name);
		// A text has no shape of its own.
		const texts = here.places.filter((one, i) => !thingOf(one) && !thingOf(there.places[i]));
		return nearest(texts, at, 0);
	}

	/** What else differs there goes with the nearest place. */
	protected override besides(at: Point): Node | undefined {
		const [here, there] = this.sidesAt(at);
		const differs = here && differ(shownAt(here, here.seen), shownAt(there, there.seen));
		return differs ? nearest(here.places, at, REACH) : undefined;
	}

	/** The picture that a point lies in, and the other one with the same point; none where there is no picture. */
	private sidesAt(at: Point): Side[] {
		const seen = this.pictures.flatMap((one) => one.child("seen") ?? []);
		const pressed = seen.findIndex((one) => holds(one.ownWorldBox(), at));
		if (pressed < 0) return [];
		const half = this.node.children.length / 2;
		return [pressed, 1 - pressed].map((one) => ({
			seen: seen[one],
			at: seen[one].toWorld(seen[pressed].toLocal(at)),
			places: this.node.children.slice(one * half, (one + 1) * half),
		}));
	}
}

const thingOf = (place: Node): Node | null | undefined => place.get(StandsFor)?.thing;
const isPart = (place: Node): boolean => !!place.get(StandsFor)?.isPart;

const isTextAt = (node: Node, at: Point): boolean => !!node.get(Label) && node.holdsPoint(at);

/** The place of the first thing there that the other picture lacks or shows otherwise, and whether it does so at that very point. */
function claimed(side: Side, other: Side): { readonly place: Node; readonly differs: boolean } | undefined {
	for (const one of [...side.seen.children].reverse()) {
		const its = side.places.filter((place) => thingOf(place) === one);
		const whole = its.find((place) => !isPart(place));
		// A finger between the beads of an abacus means the abacus.
		const around = whole ? [side.at, ...allRound(side.at, GAP)] : [side.at];
		if (!its.length || !(around.some((at) => isDrawnAt(one, at)) || isTextAt(one, side.at))) continue;
		if (whole) return { place: whole, differs: true };
		const twin = thingOf(other.places[side.places.indexOf(its[0])]);
		const differs = !!twin && differ(shownAt(side, one), shownAt(other, twin));
		const place = nearest(its, side.at, differs ? REACH : 0);
		if (place) return { place, differs };
	}
	return undefined;
}

/** The place that is nearest to a point, if it is no farther away than that. */
function nearest(places: readonly Node[], at: Point, reach: number): Node | undefined {
	const far = Math.min(reach, ...places.map((one) => awayFrom(one, at)));
	return meantBy(
		at,
		places.filter((one) => awayFrom(one, at) <= far),
	);
}

/** How far a point is from a place; 0 on it. */
function awayFrom(place: Node, { x, y }: Point): number {
	const box = place.ownWorldBox();
	const [right, top] = [box.x + box.width, box.y + box.height];
	return Math.hypot(Math.max(box.x - x, 0, x - right), Math.max(box.y - y, 0, y - top));
}

const differ = (one: readonly Shown[], other: readonly Shown[]): boolean =>
	lacks(one, other) || lacks(other, one);

/** Whether one place shows something that the same place of the other picture doesn't. */
const lacks = (one: readonly Shown[], other: readonly Shown[]): boolean =>
	one.some(([what, at]) => !other.some(([its, there]) => what === its && distance(at, there) < SAME));

/** All that is seen of somebody or something at that place of a picture, from its own middle. */
function shownAt({ seen: picture, at: point }: Side, whole: Node): Shown[] {
	const found: Shown[] = [];
	const look = (node: Node): void => {
		if (!node.inPlay || !node.opacity) return;
		const at = node.toLocal(point);
		const add = (what: unknown, place: Point) => found.push([what, picture.toLocal(node.toWorld(place))]);
		for (const part of node.get(Skeleton)?.posed() ?? [])
			if (isPartDrawnAt(part, at)) add(part.picture, part);
		if (isPictureDrawnAt(node, at)) add(node.get(Sprite)?.picture?.name, { x: 0, y: 0 });
		const text = node.get(Label)?.text;
		if (text && node.holdsPoint(point)) add(text, { x: 0, y: 0 });
		for (const child of node.children) look(child);
	};
	look(whole);
	return found;
}
