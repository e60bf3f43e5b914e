import {
	distance,
	engine,
	holds,
	isBent,
	Label,
	meets,
	type Node,
	type Point,
	type PosedSlot,
	ScrollView,
	Skeleton,
	Sprite,
	topmost,
} from "../../engine";
import { isDrawnAt } from "../../game/scripts/toolkit/drawnAt";
import { isHiddenAt } from "../../game/scripts/toolkit/felt";
import { PANEL } from "../../game/scripts/toolkit/freeScreen";
import { allRound, isBefore } from "../../game/scripts/toolkit/reach";
import { seenAt } from "../../game/scripts/toolkit/stir";
import { TriggerManager } from "../../game/scripts/toolkit/TriggerManager";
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

/** The same places in an order that a chance decides: players aim anywhere at what they see. */
function anyOrder(places: readonly Point[], random: () => number): Point[] {
	const ranked = places.map((place) => ({ place, rank: random() }));
	return ranked.sort((a, b) => a.rank - b.rank).map(({ place }) => place);
}

/** Where a player sees a thing that shows nothing itself: on what it stands for, wherever that is by now. */
const standInOf = (node: Node): Point => markOf(node) ?? pointOf(node);

/** What a player looks at who brings something to a place: the picture there; he knows of no place over it. */
const lookedAt = (place: Node): Node => (placesOf(place).length ? place : seenOf(place));

/** Whether a thing is still seen where it has been a moment ago, beneath what is brought there. */
export function isStillSeen(place: Node, at: Point, brought: Node): boolean {
	const node = lookedAt(place);
	const places = placesOf(node);
	return !places.length || (places.some((one) => distance(one, at) < NEAR) && isFirstAt(node, at, brought));
}

/** Whether nobody else is seen at a place of a thing. */
function isFirstAt(node: Node, at: Point, brought?: Node): boolean {
	const scene = TriggerManager.Instance?.map;
	const seen = scene && seenAt(scene, at, brought);
	return !seen || belong(seen, node);
}

/** The same for all that is round it: whoever stands beside it breathes, and covers a little more or less. */
const isWellWithin = (node: Node, at: Point, brought?: Node): boolean =>
	[at, ...allRound(at, NEAR)].every((one) => isFirstAt(node, one, brought));

/**
 * The middle of what is seen of a thing, where nobody stands before it; or with a chance any such place of it. Where there is a
 * choice, it is one that suits.
 */
export function middleSeen(
	place: Node,
	random?: () => number,
	brought?: Node,
	suits: (at: Point) => boolean = () => true,
): Point {
	const node = lookedAt(place);
	const all = fromMiddle(placesOf(node));
	const drawn = all.filter((at) => isDrawnAt(node, at));
	const places = drawn.length ? drawn : all;
	const box = node.worldBox();
	const isBeforeIt = (one: Node) =>
		one.inPlay &&
		one.get(Skeleton) &&
		meets(one.worldBox(), box) &&
		!belong(one, node) &&
		isBefore(one, node);
	const before = engine.scene.descendants().filter(isBeforeIt).flatMap(placesOf);
	const isIt = (at: Point) => isWellWithin(node, at, brought);
	const isWellSeen = wellSeen();
	const isFree = (at: Point) => suits(at) && isWellSeen(at) && !!clearOf(before, [at]) && isIt(at);
	const anywhere = random && anyOrder(places, random).find(isFree);
	return (
		anywhere ??
		clearOf(before, places.filter(suits)) ??
		clearOf(before, places) ??
		places[0] ??
		standInOf(node)
	);
}

/** What lies at the very edge of the screen, behind the panel or a strip, isn't touched there. */
function wellSeen(): (at: Point) => boolean {
	const { view } = engine;
	const isWithin = (at: number, from: number, to: number) => at > from + NEAR && at < to - NEAR;
	const strips = engine.scene.descendants().filter((one) => one.get(ScrollView) && one.inPlay);
	const boxes = strips.map((strip) => strip.worldBox());
	return (at) =>
		isWithin(at.x, view.x, view.x + view.width) &&
		isWithin(at.y, view.y + PANEL.bottom, view.y + view.height - PANEL.top) &&
		!boxes.some((box) => holds(box, at));
}

const clearOf = (hidden: readonly Point[], places: readonly Point[]): Point | undefined =>
	places.find((place) => !hidden.some((at) => distance(at, place) < NEAR));

/** As near to the middle of what is seen of a thing as none of its neighbours hides it; or with a chance anywhere on it. */
export function middleFree(node: Node, random?: () => number): Point {
	const later = node.parent?.children.slice(node.siblingIndex + 1) ?? [];
	const hidden = later.flatMap((one) => (one.inPlay ? placesOf(one) : []));
	const places = fromMiddle(placesOf(node));
	const isWellSeen = wellSeen();
	const isFree = (at: Point) => isWellSeen(at) && !!clearOf(hidden, [at]) && isWellWithin(node, at);
	const anywhere = random && anyOrder(places, random).find(isFree);
	const isOpen = (at: Point) => !later.some((one) => isDrawnAt(one, at));
	return anywhere ?? clearOf(hidden, places.filter(isOpen)) ?? clearOf(hidden, places) ?? pointOf(node);
}

/** Of so many places a third is enough to choose from. */
const MANY = 1000;
/** So far from its edge a thing is touched. */
const EDGE = 10;
/** Two places so near to each other show the same thing. */
const NEAR = 20;

const belong = (one: Node, other: Node) => one === other || one.holdsNode(other) || other.holdsNode(one);

/** Whether a finger hits a thing itself, and not what it lies on. */
const isTouchable = (node: Node): boolean =>
	node.listensTo(["touchstart", "touchmove", "touchend"]) || node.children.some(isTouchable);

/**
 * Where a player touches a thing: as near to the middle of what he sees of it as nothing else lies over it, or with a chance anywhere
 * on it.
 */
export function aimAt(node: Node, random?: () => number): Point {
	const each = fromMiddle(placesOf(node));
	const all = each.length > MANY ? each.filter((_, i) => i % 3 === 0) : each;
	// Nobody aims at the very edge.
	const isFirm = (at: Point) => [at, ...allRound(at, EDGE)].every((beside) => isDrawnAt(node, beside));
	const places = random ? [...anyOrder(all.filter(wellSeen()).filter(isFirm), random), ...all] : all;
	if (!places.length) return standInOf(node);
	const touchable = isTouchable(node);
	const lost: Node[] = [];
	let cover = "";
	for (const place of places) {
		if (isHiddenAt(node, place)) continue;
		const first = topmost(engine.scene, place);
		// Somebody who hears no touch himself stands before it there.
		if (touchable && (!first || (first !== node && first.holdsNode(node)))) continue;
		if (!first || belong(first, node) || (!touchable && !isBefore(first, node))) return place;
		if (isBefore(first, node) && isSeenAt(first, place)) cover ||= first.name;
		else if (lost.push(first) > LOST * places.length) break;
	}
	if (!lost.length) throw new Error(`"${node.name}" lies under "${cover || "somebody"}"`);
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
