import { PageView } from "../../../engine";

/** How fast the ring closes from the last page to the first, in seconds. */
const CLOSE_RING = 0.1;

/** A page view whose pages form a ring: past the last one comes the first. */
export class CirculationPageView extends PageView {
	circulate = true;

	/** Which page a drag ends on, and how long the way there takes. */
	protected override releaseTo(
		direction: number,
		pastThreshold: boolean,
		quick: boolean,
	): { page: number; seconds: number } {
		const count = this.pages.length;
		const target = this.current + direction;
		if (this.circulate && target < 0) return { page: count - 1, seconds: CLOSE_RING };
		if (this.circulate && target >= count) return { page: 0, seconds: CLOSE_RING };
		return super.releaseTo(direction, pastThreshold, quick);
	}
	/** The neighbours of the page in sight lie beside it, also where the ring closes. */
	protected override placeOf(page: number): number {
		const count = this.pages.length;
		if (!this.circulate || count < 3) return page;
		const ahead = (page - this.current + count) % count;
		return this.current + (ahead > count / 2 ? ahead - count : ahead);
	}
}
