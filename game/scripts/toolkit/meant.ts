import { type Node, type Point, Skeleton } from "../../../engine";
import { byNearness, type Item, isBroad, isLarge, isOver, isWanted, outcomeOf } from "./beneath";
import { isDrawnAt } from "./drawnAt";
import { allRound, isBefore, isSeenAt, liesAt, middleOf, showsAnything } from "./reach";
import { seenOf } from "./Triggers";

/** An item lies on a figure if that reaches so far to each side. */
const EDGE = 20;

/** The targets that take an item, the nearest first, or the one that refuses it. */
export interface Meant {
	readonly takers: readonly Node[];
	readonly refuser?: Node;
}

/**
 * Decides which of the targets beneath an item takes it, or refuses it: the nearest one that wants it, unless a figure without
 * use for it stands between. A large item goes to the target under the finger.
 */
export function whoIsMeant(item: Item, beneath: readonly Node[], finger?: Point | null): Meant {
	const wanting = beneath.filter((target) => isWanted(item, target));
	if (!wanting.length) {
		const figures = beneath.filter((target) => seenOf(target).get(Skeleton) && isOver(item, target));
		return { takers: [], refuser: foremost(item, figures.length ? figures : beneath) };
	}
	const pointed = finger && isLarge(item) ? foremostAt(beneath, finger) : undefined;
	if (pointed && wanting.includes(pointed) && outcomeOf(item, pointed) !== "lost")
		return { takers: [pointed] };
	const refusers = beneath.filter((target) => refusesFor(item, target, wanting));
	if (refusers.length) return { takers: [], refuser: foremost(item, refusers) };
	const takers = byNearness(item, wanting).filter((target) => !isSheltered(item, target, wanting));
	// Whoever is seen there is meant before others who only stand near, and so is a place in front of him: the gap of a machine.
	const at = middleOf(item.node);
	const places = takers.filter((target) => isPlaceAt(target, at));
	const drawn = takers.filter((target) => isDrawnAt(seenOf(target), at));
	const isFree = (one: Node) => !drawn.some((other) => isBefore(seenOf(other), seenOf(one)));
	const seen = places.find(isFree) ?? drawn.find(isFree) ?? foremostAt(takers, at);
	return { takers: seen ? [seen, ...takers.filter((target) => target !== seen)] : takers };
}

/** Nobody loses by a target behind the one on which the item lies, and who may have it. */
function isSheltered(item: Item, target: Node, wanting: readonly Node[]): boolean {
	if (outcomeOf(item, target) !== "lost") return false;
	const at = middleOf(item.node);
	return wanting.some(
		(other) =>
			isSeenAt(seenOf(other), at) &&
			isBefore(seenOf(other), seenOf(target)) &&
			outcomeOf(item, other) !== "lost",
	);
}

/**
 * Whether a target refuses the item instead of those that want it: its figure stands before them, and nearer. A target that would
 * lose is skipped behind any figure on which the item lies.
 */
function refusesFor(item: Item, target: Node, wanting: readonly Node[]): boolean {
	const figure = seenOf(target);
	if (!figure.get(Skeleton) || !isOver(item, target)) return false;
	// Between an arm and its body one sees who is behind.
	if (!isDrawnAt(figure, middleOf(item.node))) return false;
	return wanting.every((other) => {
		if (seenOf(other) === figure) return false;
		if (!isOver(item, other)) return true;
		if (!isBefore(figure, seenOf(other))) return false;
		const [first] = byNearness(item, [other, target]);
		return first === target || (outcomeOf(item, other) === "lost" && isWithin(item, figure));
	});
}

/** Whether the item lies on a figure, and not just at its edge. */
function isWithin({ node }: Item, figure: Node): boolean {
	return allRound(middleOf(node), EDGE).every((place) => isSeenAt(figure, place));
}

/** The target that is seen beneath the item's middle, before all others there; or else the nearest one. */
const foremost = (item: Item, targets: readonly Node[]): Node | undefined =>
	foremostAt(targets, middleOf(item.node)) ?? byNearness(item, targets)[0];

function foremostAt(targets: readonly Node[], place: Point): Node | undefined {
	const seen = targets.filter((target) => isSeenAt(seenOf(target), place));
	return seen.find((target) => !seen.some((other) => isBefore(seenOf(other), seenOf(target))));
}

/** Whether a target is a place where something belongs, and not a whole wall, floor or sea. */
function isPlaceAt(target: Node, at: Point): boolean {
	const one = seenOf(target);
	return !showsAnything(one) && !isBroad(one) && liesAt(one, at);
}
