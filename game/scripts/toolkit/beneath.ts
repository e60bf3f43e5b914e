import { distance, engine, holds, meets, type Node, type Point, type Rect, Skeleton } from "../../../engine";
import { isDrawnAt } from "./drawnAt";
import { isOpenAt } from "./openAt";
import { allRound, hasTrayAt, isBefore, isSeenAt, isTray, liesAt, middleOf, showsAnything } from "./reach";
import { TriggerManager } from "./TriggerManager";
import { seenOf, Triggers } from "./Triggers";
import { isSeen } from "./whatMatters";

/** What is dragged. */
export interface Item {
	readonly node: Node;
	/** Its key. */
	readonly brushType: string;
	/** It hits the targets that its box touches; otherwise its anchor must lie inside them. */
	readonly BoundingBox: boolean;
}

/** An item is still meant for a target that it has missed by a finger's width. */
const BESIDE = 60;
/** A larger item covers several targets: the finger shows which one is meant. */
export const LARGE = 200;
/** An item that loses must lie so near to what is seen of its target. */
const EDGE = 20;
/** So far the wood of a tray reaches above its places. */
const WOOD = 22;
/** No wider is a place where something belongs. */
const WIDE = 600;
/** So much of a target must be on the screen that anything can be meant for it. */
const SEEN = 0.3;
/** Farther than anything on a screen. */
const FAR = 9999;

/** Whether a target takes the item at this moment. */
export const isWanted = ({ brushType }: Item, target: Node): boolean =>
	target.getAll(Triggers).some((trigger) => trigger.wants(brushType));

/** What comes of it if a target gets the item now, as far as that is known. */
export const outcomeOf = ({ brushType }: Item, target: Node): "safe" | "lost" | "unknown" =>
	TriggerManager.Instance?.level.outcomeOf(brushType, target) ?? "unknown";

/** Whether the item's middle lies on what is seen of a target. */
export const isOver = ({ node }: Item, target: Node): boolean => isAt(target, middleOf(node));

/** Whether a target is seen at a point, or is a place that reaches there. */
export function isAt(target: Node, point: Point): boolean {
	const figure = seenOf(target);
	return isSeenAt(figure, point) || (!figure.get(Skeleton) && liesAt(figure, point));
}

/** Whether the item lies on a tray of its level. */
export function isOnTray({ node }: Item): boolean {
	const level = TriggerManager.Instance?.node;
	const at = middleOf(node);
	return !!level?.descendants().some((one) => isTray(one) && holds(one.ownWorldBox(), at));
}

/** Whether the item is so large that it covers several targets. */
export function isLarge({ node }: Item): boolean {
	const { width, height } = node.worldBox();
	return Math.max(width, height) > LARGE;
}

/** The targets nearest to the item first; before all others those that it lies on. */
export function byNearness(item: Item, targets: readonly Node[]): Node[] {
	const away = (target: Node) => distance(middleOf(item.node), middleOf(seenOf(target)));
	const rank = (target: Node) => away(target) + (isOver(item, target) ? 0 : FAR);
	return [...targets].sort((a, b) => rank(a) - rank(b));
}

/** The targets beneath the item; where there is none, the one that it has just missed. */
export function targetsBeneath(item: Item, targets: readonly Node[], finger?: Point | null): Node[] {
	const there = nearestPlace(
		item,
		targets.filter((target) => seenOf(target) !== item.node && target.valid && target.inPlay),
		finger,
	);
	const pointed = isLarge(item) ? finger : null;
	const hit = there.filter((target) => isHit(item, target, pointed) && !isSpared(item, target, pointed));
	if (hit.some((target) => isWanted(item, target) || isMet(item, target))) return hit;
	const missed = justMissed(item, there);
	return missed.length ? missed : hit.filter((target) => seenOf(target).inPlay);
}

/**
 * Whether a target without use for the item is drawn where that lies. Elsewhere, and on a whole wall or floor, it may still be meant
 * for something beside that.
 */
function isMet({ node }: Item, target: Node): boolean {
	const one = seenOf(target);
	return (isSeen(one) || !isBroad(one)) && isDrawnAt(one, middleOf(node));
}

/** Whether a place is as wide as a wall, or the ground. */
export const isBroad = (one: Node): boolean => one.ownWorldBox().width > WIDE;

/**
 * Of the places where people stand in turn only one is meant: that under the finger, or under the middle of whom it brings. He may be
 * held by his feet.
 */
function nearestPlace(item: Item, targets: readonly Node[], finger?: Point | null): readonly Node[] {
	const places = targets.filter((target) => target.get(Triggers)?.holder);
	// While he is nearest to the place that he has left, he has only been lifted.
	const [nearest] = inOrder(places, middleOf(item.node));
	if (nearest?.get(Triggers)?.holder?.() === null)
		return targets.filter((target) => !places.includes(target));
	const there = [finger, middleOf(item.node)].flatMap((at) => (at && placeAt(places, at)) || []);
	const meant = there.find((place) => isWanted(item, place)) ?? there[0];
	return targets.filter((target) => target === meant || !places.includes(target));
}

/** The place of whoever is seen at a point, before all others there, or else the nearest. */
function placeAt(places: readonly Node[], at: Point): Node | undefined {
	const taken = places.filter((place) => isSeenAt(seenOf(place), at));
	return (
		taken.find((place) => taken.every((other) => !isBefore(seenOf(other), seenOf(place)))) ??
		inOrder(places, at)[0]
	);
}

/** The nearest place first. */
const inOrder = (places: readonly Node[], at: Point): Node[] =>
	[...places].sort((a, b) => distance(middleOf(a), at) - distance(middleOf(b), at));

/** The boxes of all that a target shows: its parts may hang far from each other. */
const boxesOf = (target: Node): Rect[] => [
	...(target.width && target.height ? [target.ownWorldBox()] : []),
	...target.children.filter(({ active }) => active).flatMap(boxesOf),
];

function isHit({ node, BoundingBox }: Item, target: Node, pointed?: Point | null): boolean {
	const isMet = BoundingBox
		? (box: Rect) => meets(node.worldBox(), box)
		: (box: Rect) => holds(box, node.toWorld());
	return (
		boxesOf(target).some(isMet) ||
		[middleOf(node), pointed].some((at) => !!at && isSeenAt(seenOf(target), at))
	);
}

/** An item that would lose must lie on what is seen of its target, not only touch it; and not on the tray before that. */
function isSpared(item: Item, target: Node, pointed?: Point | null): boolean {
	if (!isWanted(item, target) || outcomeOf(item, target) !== "lost") return false;
	const [figure, at, manager] = [seenOf(target), middleOf(item.node), TriggerManager.Instance];
	if (manager && hasTrayAt(manager.node, pointed ?? at, WOOD)) return true;
	const scene = manager?.map ?? engine.scene;
	if (!showsAnything(figure)) return !liesAt(figure, at);
	return ![at, pointed, ...allRound(at, EDGE)].some(
		(place) => !!place && isOpenAt(scene, figure, place, item.node),
	);
}

/** The nearest target within a finger's width that wants the item and doesn't lose by it. An item over its tray is put back. */
function justMissed(item: Item, targets: readonly Node[]): Node[] {
	const level = TriggerManager.Instance?.node;
	if (isLarge(item) || !level || hasTrayAt(level, middleOf(item.node))) return [];
	const { x, y, width, height } = item.node.worldBox();
	const reach = { x: x - BESIDE, y: y - BESIDE, width: width + 2 * BESIDE, height: height + 2 * BESIDE };
	const isNear = (target: Node) => {
		const box = seenOf(target).ownWorldBox();
		return meets(reach, box) && isInView(box);
	};
	const helps = (target: Node) => isWanted(item, target) && outcomeOf(item, target) === "safe";
	return byNearness(
		item,
		targets.filter((target) => isNear(target) && helps(target)),
	).slice(0, 1);
}

/** Whether one sees enough of a box on a map that is larger than the screen. */
function isInView({ x, width }: Rect): boolean {
	const { view } = engine;
	return Math.min(x + width, view.x + view.width) - Math.max(x, view.x) >= SEEN * width;
}
