import type { Carried, Plan } from "./carrier";
import { hireCarrier } from "./carry";
import type { Sheet, Sized } from "./layOut";
import { shown, type Written } from "./markup/vivid";

export type Piece = Sized & Written;

function planOf({ width, height, places }: Sheet<Piece>): Plan {
	return {
		width,
		height,
		places: places.map(({ piece: { markup, isExact, width, height }, spot }) => ({
			markup,
			isExact,
			width,
			height,
			spot,
		})),
	};
}

/** The sheet as one SVG document. */
function sheetMarkup({ width, height, places }: Sheet<Piece>): string {
	const parts = places.map(
		({ piece, spot }, i) =>
			`<svg x="${spot.x}" y="${spot.y}" width="${spot.width}" height="${spot.height}" viewBox="0 0 ${piece.width} ${piece.height}" preserveAspectRatio="none">${ownIds(shown(piece), `p${i}-`)}</svg>`,
	);
	return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}">${parts.join("")}</svg>`;
}

/** Gives the ids of a piece a prefix: neighbours in one document may use the same ones. */
function ownIds(markup: string, prefix: string): string {
	if (!markup.includes(" id=")) return markup;
	return markup
		.replace(/ id="/g, ` id="${prefix}`)
		.replace(/url\((['"]?)#/g, `url($1#${prefix}`)
		.replace(/href="#/g, `href="#${prefix}`);
}

/** What only the browser draws. */
const RICH = /<(?:mask|filter)/;

/** Whether a piece needs the browser's own way of drawing, which keeps the page busy. */
export const isRich = ({ markup }: Written): boolean => RICH.test(markup);

/** Draws a sheet; fails when a piece's markup is broken. */
export async function drawSheet(sheet: Sheet<Piece>): Promise<Carried> {
	const carry = hireCarrier();
	if (!sheet.places.some(({ piece }) => isRich(piece)))
		try {
			return await carry(planOf(sheet));
		} catch {
			// The browser knows more, and tells what is broken.
		}
	const address = URL.createObjectURL(new Blob([sheetMarkup(sheet)], { type: "image/svg+xml" }));
	try {
		const image = new Image(sheet.width, sheet.height);
		image.src = address;
		await image.decode();
		const bitmap = () => createImageBitmap(image);
		// Drawn beside the page, as is the way to the graphics card; where nobody is there, the page brings it.
		return await carry(await bitmap()).catch(async () => ({ image: await bitmap() }));
	} finally {
		URL.revokeObjectURL(address);
	}
}

/** Whether a piece's markup can be read. Slow: only for finding the culprit on a sheet that failed. */
export function isSound(piece: Piece): boolean {
	const whole = sheetMarkup({
		width: 1,
		height: 1,
		places: [{ piece, spot: { x: 0, y: 0, width: 1, height: 1 } }],
	});
	return !new DOMParser().parseFromString(whole, "image/svg+xml").querySelector("parsererror");
}
