import { type Node, type Point, Skeleton } from "../../../../engine";
import { isDrawnAt } from "../../toolkit/drawnAt";
import { FindPlaces } from "./FindPlaces";
import { StandsFor } from "./StandsFor";

const isTouched = (one: Node): boolean => one.listensTo(["touchstart", "touchend"]);

/** The places of things that are sought in one picture, over that picture. */
export class SeenPlaces extends FindPlaces {
	protected override placeAt(at: Point): Node | null | undefined {
		const { parent, siblingIndex, children } = this.node;
		const placeOf = (thing: Node) =>
			children.find((one) => one.active && one.get(StandsFor)?.thing === thing);
		// People hide what is behind them; ropes, leaves and light hide little.
		const seen = parent?.children
			.slice(0, siblingIndex)
			.findLast((one) => (one.get(Skeleton) || placeOf(one) || isTouched(one)) && isDrawnAt(one, at));
		return seen && (placeOf(seen) ?? (isTouched(seen) ? null : undefined));
	}
}
