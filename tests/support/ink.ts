import { Resvg } from "@resvg/resvg-js";
import type { Picture, Point } from "../../engine";
import { bringIcons } from "../../tools/bringIcons";
import { iconNames } from "../../tools/icons";

// Whoever touches what he sees has to see it.
bringIcons(iconNames());

/** A picture is looked at in so many dots across, or down if it is higher than wide. */
const DOTS = 24;
/** What lets more light through is hardly seen. */
const SEEN = 128;

const known = new WeakMap<Picture, readonly Point[]>();

/** Places all over what a picture shows, counted from its middle, y upwards. */
export function inkOn(picture: Picture): readonly Point[] {
	let places = known.get(picture);
	if (!places) {
		places = look(picture);
		known.set(picture, places);
	}
	return places;
}

function look({ width, height, svg }: Picture): Point[] {
	const markup = typeof svg === "function" ? svg() : svg;
	if (!markup) return [{ x: 0, y: 0 }];
	const dot = Math.max(width, height) / DOTS;
	const [columns, rows] = [Math.ceil(width / dot), Math.ceil(height / dot)];
	const whole = `<svg xmlns="http://www.w3.org/2000/svg" width="${columns}" height="${rows}" viewBox="0 0 ${columns * dot} ${rows * dot}">${markup}</svg>`;
	const { pixels } = new Resvg(whole, { font: { loadSystemFonts: false } }).render();
	const places: Point[] = [];
	for (let i = 0; i < columns * rows; i++)
		if (pixels[4 * i + 3] > SEEN)
			places.push({
				x: ((i % columns) + 0.5) * dot - width / 2,
				y: height / 2 - (Math.floor(i / columns) + 0.5) * dot,
			});
	return places;
}
