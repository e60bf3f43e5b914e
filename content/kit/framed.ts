import type { Picture } from "../../engine";
import { isSky, topOf } from "./places/parts";
import { FLOOR, partlyLit } from "./places/place";
import { box, dark, drawing, light, markup } from "./shapes";

/** How wide the frame is. */
export const FRAME = 12;

/** How a place is seen through a frame. */
export interface Framing {
	/** The frame's colour. */
	frame?: string;
	/** Where the floor begins, as a share of the height from above. */
	floor?: number;
}

/** A part of a place as a framed picture: the whole width of the place, and what lies around its floor line. */
export function framed(place: Picture, width: number, height: number, options: Framing = {}): Picture {
	const { frame = "#ffffff", floor = 0.5 } = options;
	const [w, h] = [width - 2 * FRAME, height - 2 * FRAME];
	const seen = (h * place.width) / w;
	const picture = drawing("framed", width, height, () => {
		const [drawn, above] = [markup(place), floor * seen - FLOOR];
		const sky = topOf(drawn);
		// A high picture shows more sky than the place has; it reaches some pixels behind it, so that no seam shows.
		const more = above > 0 && isSky(sky) ? box(0, -above, place.width, above + 20, sky) : "";
		const view = `<svg x="${FRAME}" y="${FRAME}" width="${w}" height="${h}" viewBox="0 ${-above} ${place.width} ${seen}">${more}${drawn}</svg>`;
		return (
			box(0, 0, width, height, dark(frame, 0.35), 20) +
			box(0, 0, width, height - 5, frame, 20) +
			box(FRAME / 2, FRAME / 2, width - FRAME, height - FRAME - 5, light(frame, 0.4), 14) +
			view
		);
	});
	return partlyLit(picture, place);
}
