import type { NodeSpec, Picture } from "../../engine";
import { FRAME } from "../kit/framed";
import { putInFront } from "../kit/places/inFront";
import { FLOOR } from "../kit/places/place";
import { HEIGHT } from "../kit/places/sizes";
import { spotsOf } from "./groundShadows";

/** A frame through which a place is seen. */
interface Frame {
	readonly width: number;
	readonly height: number;
	/** Where the floor begins, as a share of the height from above. */
	readonly floor?: number;
	/** So much farther up nothing of the place is seen. */
	readonly above?: number;
}

/** Tells a framed place what stands before it, from the frame's middle, and where it ends above. */
export function standInFrame(
	place: Picture,
	{ width, height, floor = 0.5, above = 0 }: Frame,
	things: readonly NodeSpec[],
): void {
	const scale = (width - 2 * FRAME) / place.width;
	const high = height - 2 * FRAME;
	const down = (y: number) => FLOOR + ((0.5 - floor) * high - y) / scale;
	putInFront(place, {
		things: spotsOf(things).map(({ x, y, width, height, ...more }) => ({
			...more,
			x: x / scale,
			y: HEIGHT / 2 - down(y),
			width: width / scale,
			height: height / scale,
		})),
		hiddenAbove: down(high / 2 + above),
	});
}
