import { Component, clock, distance, type Node, type Point } from "../../../../engine";
import { allRound, meantBy } from "../../toolkit/reach";
import { SLIP } from "../../toolkit/touchLike";

/** A finger still means what is seen so far beside it: the nearest. */
const BESIDE = [10, 20, 30];

/** What a finger means: what is seen there, unless something else waits for the finger (null), or else the nearest beside it. */
export function seenOrNear(at: Point, seenAt: (point: Point) => Node | null | undefined): Node | null {
	const seen = seenAt(at);
	if (seen !== undefined) return seen;
	for (const far of BESIDE) {
		const near = allRound(at, far).flatMap((beside) => seenAt(beside) ?? []);
		if (near.length) return meantBy(at, near) ?? null;
	}
	return null;
}

/** Who presses the same place again within so many milliseconds means the same. */
const AGAIN = 1000;

/**
 * On what holds the places of things to be found: a finger means what is seen under it, or else what is seen beside it. That
 * doesn't change with the finds: who presses one twice hasn't pressed its neighbour.
 */
export abstract class FindPlaces extends Component {
	private last: { readonly at: Point; readonly time: number; readonly meant: Node | null } | null = null;

	override onLoad(): void {
		for (const place of this.node.children) place.shape = (point) => this.meantAt(point) === place;
	}

	/** Whose place is meant there, found or not. */
	meantAt(at: Point): Node | null {
		const { last } = this;
		const lately = last ? clock.now - last.time : AGAIN;
		// People nearby marvel at a find, and one of them may raise his hand under the finger.
		if (last && (last.meant ? lately < AGAIN : !lately) && distance(last.at, at) < (lately ? SLIP : 1))
			return last.meant;
		const meant = seenOrNear(at, (point) => this.placeAt(point)) ?? this.besides(at) ?? null;
		this.last = { at, time: clock.now, meant };
		return meant;
	}

	/** The place of what is seen there; null where something else waits for the finger. */
	protected abstract placeAt(at: Point): Node | null | undefined;

	/** What is meant there if that is none of the things themselves. */
	protected besides(_at: Point): Node | undefined {
		return undefined;
	}
}
