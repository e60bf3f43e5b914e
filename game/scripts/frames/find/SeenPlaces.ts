import { type Node, type Point, Skeleton } from "../../../../engine";
import { isDrawnAt, isPartDrawnAt } from "../../toolkit/drawnAt";
import { FindPlaces } from "./FindPlaces";
import { StandsFor } from "./StandsFor";

const isTouched = (one: Node): boolean => one.listensTo(["touchstart", "touchend"]);

/** The places of things that are sought in one picture, over that picture. */
export class SeenPlaces extends FindPlaces {
	protected override placeAt(at: Point): Node | null | undefined {
		const { parent, siblingIndex, children } = this.node;
		const shown = children.filter(({ active }) => active);
		const placeOf = (thing: Node) =>
			shown.find((one) => one.get(StandsFor)?.thing === thing) ??
			shown.find((one) => belongs(thing, one, at));
		// People hide what is behind them; ropes, leaves and light hide little.
		const seen = parent?.children
			.slice(0, siblingIndex)
			.findLast((one) => (one.get(Skeleton) || placeOf(one) || isTouched(one)) && isDrawnAt(one, at));
		return seen && (placeOf(seen) ?? (isTouched(seen) ? null : undefined));
	}
}

/** Whether something that isn't sought itself is pressed for what lies at a place. */
function belongs(thing: Node, place: Node, at: Point): boolean {
	const { also, arm } = place.get(StandsFor) ?? {};
	if (also !== thing) return false;
	const parts = thing.get(Skeleton)?.posed() ?? [];
	return !arm || parts.some((part) => part.name === arm && isPartDrawnAt(part, thing.toLocal(at)));
}
