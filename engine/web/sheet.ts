import type { Plan } from "./carrier";
import { hireCarrier } from "./carry";
import { shown, type Written } from "./markup/vivid";

/** Something to be drawn onto a sheet: a box in design pixels, and how many device pixels one of them gets. */
export interface Sized {
	readonly width: number;
	readonly height: number;
	readonly scale: number;
}

export type Piece = Sized & Written;

/** Where a piece lies on its sheet, in device pixels. */
export interface Spot {
	readonly x: number;
	readonly y: number;
	readonly width: number;
	readonly height: number;
}

/** Pieces that are drawn as one image. */
export interface Sheet<P extends Sized = Piece> {
	readonly width: number;
	readonly height: number;
	readonly places: readonly { readonly piece: P; readonly spot: Spot }[];
}

/** No side of a sheet is longer, unless a single piece is. */
const LONGEST = 2048;
/** A piece with more device pixels than this gets an image of its own. */
const LARGE = 1024 * 1024;
/** Empty pixels between neighbours, so that none shows at another's edge. */
const GAP = 2;

/** Whether something gets a sheet of its own. */
export const isLarge = ({ width, height, scale }: Sized): boolean => width * height * scale * scale > LARGE;

/** Lays pieces out: large ones apart, the others in rows, the tallest first. */
export function layOut<P extends Sized>(pieces: readonly P[]): Sheet<P>[] {
	const sized = pieces.map((piece) => ({
		piece,
		width: Math.max(1, Math.ceil(piece.width * piece.scale)),
		height: Math.max(1, Math.ceil(piece.height * piece.scale)),
	}));
	const large = sized.filter(({ piece }) => isLarge(piece));
	const small = sized.filter(({ piece }) => !isLarge(piece));
	const sheets: Sheet<P>[] = large.map(({ piece, width, height }) => ({
		width,
		height,
		places: [{ piece, spot: { x: 0, y: 0, width, height } }],
	}));

	small.sort((a, b) => b.height - a.height);
	const area = small.reduce((sum, { width, height }) => sum + (width + GAP) * (height + GAP), 0);
	const widest = Math.max(0, ...small.map(({ width }) => width));
	const rowLength = Math.max(widest, Math.min(LONGEST, Math.ceil(Math.sqrt(area) * 1.05)));
	let places: { piece: P; spot: Spot }[] = [];
	let x = 0;
	let y = 0;
	let rowHeight = 0;
	let reached = 0;
	const close = () => {
		if (places.length) sheets.push({ width: reached, height: y + rowHeight, places });
		places = [];
		x = y = rowHeight = reached = 0;
	};
	for (const { piece, width, height } of small) {
		if (x > 0 && x + width > rowLength) {
			x = 0;
			y += rowHeight + GAP;
			rowHeight = 0;
		}
		if (y > 0 && y + height > LONGEST) close();
		places.push({ piece, spot: { x, y, width, height } });
		x += width + GAP;
		reached = Math.max(reached, x - GAP);
		rowHeight = Math.max(rowHeight, height);
	}
	close();
	return sheets;
}

function planOf({ width, height, places }: Sheet): Plan {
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
function sheetMarkup({ width, height, places }: Sheet): string {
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
export async function drawSheet(sheet: Sheet): Promise<ImageBitmap> {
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
		return await carry(await bitmap()).catch(bitmap);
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
