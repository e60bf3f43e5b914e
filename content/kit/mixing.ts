import { lately } from "../../engine/core/lately";

/** Red, green and blue, 0 to 255. */
export const channels = (color: string): readonly number[] =>
	[1, 3, 5].map((from) => Number.parseInt(color.slice(from, from + 2), 16));

/** The colour that lies `share` of the way from one to the other. Thousands are mixed before a level is seen. */
export function mix(from: string, to: string, share: number): string {
	const [start, goal] = [Number.parseInt(from.slice(1, 7), 16), Number.parseInt(to.slice(1, 7), 16)];
	let mixed = 1;
	for (const shift of [16, 8, 0]) {
		const value = (start >> shift) & 255;
		mixed = mixed * 256 + Math.round(value + (((goal >> shift) & 255) - value) * share);
	}
	return `#${mixed.toString(16).slice(1)}`;
}

/** A warm shadow of a colour. */
export const dark = (color: string, share = 0.2): string => mix(color, "#4a2412", share);
/** A colour in the light. */
export const light = (color: string, share = 0.3): string => mix(color, "#fffaf0", share);

/** A colour in the shade, where it is deeper and no browner: white stays white. */
export const shaded = (color: string): string =>
	`#${channels(color)
		.map((value) =>
			Math.round(value ** 2 / 255)
				.toString(16)
				.padStart(2, "0"),
		)
		.join("")}`;

/** Works out each colour once: icons have the same few hundred, and there are dozens of icons in a level. */
const perColor = (change: (color: string) => string) => lately(1000, change);

/** A colour on the side that the light doesn't reach. */
export const dim = perColor((color) => dark(mix(color, shaded(color), 0.46), 0.12));
/** A colour where the light falls first. */
export const gleaming = perColor((color) => light(color, 0.26));

/** What is more colourful than so much, from 0 to 255, is a toy's or a sign's. */
const PLAIN = 140;
/** So much of the rest is left of reds, blues and greens, and so much more of yellows, which are never loud. */
const LEFT = { loud: 0.36, yellow: 0.42 } as const;

/** A colour as things have it beside people, whose clothes and faces speak louder: as bright as before, and less shrill. */
export const quiet = perColor((color) => {
	const [red, green, blue] = channels(color);
	const most = Math.max(red, green, blue);
	const hue = most - Math.min(red, green, blue);
	if (hue <= PLAIN) return color;
	const yellow = Math.max(0, Math.min(red, green) - blue) / hue;
	const left = (PLAIN + (hue - PLAIN) * (LEFT.loud + LEFT.yellow * yellow)) / hue;
	const grey = Math.round(red * 0.3 + green * 0.59 + blue * 0.11);
	const plain = `#${grey.toString(16).padStart(2, "0").repeat(3)}`;
	return mix(plain, color, left);
});
