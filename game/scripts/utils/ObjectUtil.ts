import { clock, type Node } from "../../../engine";

/** Milliseconds within which taps belong together: enough for a player in no hurry. */
const SERIES = 1000;

export class ObjectUtil {
	/** Counts a tap on a node in its field `touchCount`, and hands the count back; a pause begins a new series. */
	static doubleTouch(node: Node): number {
		const { touchCount, touchTime } = node.fields as { touchCount?: number; touchTime?: number };
		const goesOn = clock.now - (touchTime ?? Number.NEGATIVE_INFINITY) <= SERIES;
		const count = goesOn ? (touchCount ?? 0) + 1 : 1;
		Object.assign(node.fields, { touchCount: count, touchTime: clock.now });
		return count;
	}
}
