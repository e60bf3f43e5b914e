import { lately } from "../../core/lately";

/** How much farther a colour is from grey than it was written down. */
const FULLER = 1.3;

/** How bright a colour becomes, in even steps from black to white: light stands out from shade, and white stays white. */
const BRIGHTER = [0, 0.045, 0.125, 0.25, 0.41, 0.57, 0.705, 0.815, 0.9, 0.96, 1];

function brightened(part: number): number {
	const at = Math.max(0, Math.min(part * 10, 10));
	const step = Math.min(9, Math.floor(at));
	const [from = 0, to = 1] = BRIGHTER.slice(step);
	return from + (to - from) * (at - step);
}

function vividly(written: string): string {
	const color = written.length === 3 ? written.replace(/./g, "$&$&") : written;
	const parts = [0, 2, 4].map((i) => Number.parseInt(color.slice(i, i + 2), 16) / 255);
	const [red = 0, green = 0, blue = 0] = parts;
	const grey = red * 0.21 + green * 0.72 + blue * 0.07;
	const full = parts.map((part) => grey + (part - grey) * FULLER);
	const most = Math.max(...full);
	const more = most && brightened(most) / most;
	// Each part by itself would make orange yellow, and skin chalk; all alike, what is bright already would stay dull.
	const shown = full.map((part) => Math.max(0, Math.min(1, (brightened(part) + part * more) / 2)));
	return shown
		.map((part) =>
			Math.round(part * 255)
				.toString(16)
				.padStart(2, "0"),
		)
		.join("");
}

/** What has become of colours, by how they were written. Light gives every scene hundreds of its own, so not all are kept. */
const shownAs = lately(2000, vividly);

const COLOR = /((?:fill|stroke|stop-color)="#)([0-9a-f]{3}(?:[0-9a-f]{3})?)"/gi;

/** Markup in the colours in which it is shown: fuller than it was written, and with more between light and shade. */
export const vivid = (markup: string): string =>
	markup.replace(COLOR, (_, start: string, color: string) => `${start}${shownAs(color)}"`);

/** The markup of something, and whether it is shown in the very colours that stand there. */
export interface Written {
	readonly markup: string;
	readonly isExact: boolean;
}

/** Markup as it is shown. */
export const shown = ({ markup, isExact }: Written): string => (isExact ? markup : vivid(markup));
