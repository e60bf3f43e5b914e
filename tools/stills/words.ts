import { type Label, textWidth } from "../../engine";
import { css, escaped, n } from "./markup";
import { FONT } from "./png";

/** From the middle of a line down to where its letters stand, in letters' sizes. */
const BASELINE = 0.36;

/** A text as it is set, with its rim beneath. */
export function words(label: Label): string {
	const { outline, shownSize: size, node } = label;
	const pieces = label.strokes();
	const write = (paint: (color: number) => Paint) =>
		pieces
			.map(({ text, x, y, color, stretch }) => {
				const written = line(text, stretch === 1 ? x : 0, -y, size, paint(color ?? node.color));
				return stretch === 1 ? written : `<g transform="matrix(${stretch} 0 0 1 ${n(x)} 0)">${written}</g>`;
			})
			.join("");
	const rim = outline && write(() => ({ color: outline.color, rim: outline.width * 2 }));
	return (rim ?? "") + write((color) => ({ color, rim: 0 }));
}

interface Paint {
	readonly color: number;
	/** The width of a rim; 0 for the letters themselves. */
	readonly rim: number;
}

const BLACK: Paint = { color: 0, rim: 0 };

/**
 * A line of text from its left end, with its middle at that height. The font's own "0" looks like "口", so the game has
 * it drawn by the device; here it is a ring.
 */
export function line(text: string, x: number, y: number, size: number, { color, rim } = BLACK): string {
	const paint = rim
		? `fill="none" stroke="${css(color)}" stroke-width="${n(rim)}" stroke-linejoin="round"`
		: `fill="${css(color)}"`;
	let pen = x;
	return text
		.split(/(0)/)
		.map((part) => {
			const left = pen;
			pen += textWidth(part) * size;
			if (part === "0")
				return `<ellipse cx="${n((left + pen) / 2)}" cy="${n(y)}" rx="${n(size * 0.23)}" ry="${n(size * 0.32)}" fill="none" stroke="${css(color)}" stroke-width="${n(size * 0.1 + rim)}"/>`;
			if (part.trim() === "") return "";
			return `<text x="${n(left)}" y="${n(y + size * BASELINE)}" font-size="${n(size)}" font-family="${FONT}" xml:space="preserve" ${paint}>${escaped(part)}</text>`;
		})
		.join("");
}
