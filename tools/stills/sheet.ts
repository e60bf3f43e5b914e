import { n } from "./markup";
import { toPng } from "./png";
import type { Still } from "./still";
import { line } from "./words";

/** A page is no larger than this, in pixels: whoever looks at a larger one gets it shrunk. */
const LARGEST = { side: 1560, area: 1_200_000 };
/** A still of fewer pixels can't be judged. */
const SMALLEST = 67_500;
/** … and a wider one shows no more. */
const WIDEST = 420;
const GAP = 5;
const CAPTION = 18;
/** Round a page: the renderer breaks down at faded things that lie beside the picture, unless there is room for them. */
const ROOM = 400;

/** A still by itself, so many pixels wide. */
export function single(still: Still, width: number): Promise<Buffer> {
	const height = Math.round((width * still.view.height) / still.view.width);
	// Things beside it need room, as on a page.
	const [wide, high] = [3 * width, 3 * height];
	return toPng(
		`<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${high}">${placed(still, width, height, width)}</svg>`,
		{ left: width, top: height, right: 2 * width, bottom: 2 * height },
	);
}

/** Lays stills out on as few pages as can be judged by eye, each as large as there is room for. */
export function sheet(stills: readonly Still[], smallest = SMALLEST): Promise<Buffer>[] {
	const ratio = Math.max(...stills.map(({ view }) => view.height / view.width));
	let pages = 1;
	const sizeOn = (count: number) => gridFor(Math.ceil(stills.length / count), ratio).width ** 2 * ratio;
	while (pages < stills.length && sizeOn(pages) < smallest) pages++;
	const perPage = Math.ceil(stills.length / pages);
	return Array.from({ length: Math.ceil(stills.length / perPage) }, (_, i) =>
		page(stills.slice(i * perPage, (i + 1) * perPage), gridFor(perPage, ratio), ratio),
	);
}

interface Grid {
	readonly columns: number;
	/** Of a still. */
	readonly width: number;
}

/** The grid that shows so many stills the largest. */
function gridFor(count: number, ratio: number): Grid {
	const grids = Array.from({ length: count }, (_, i) => {
		const columns = i + 1;
		const rows = Math.ceil(count / columns);
		const room = LARGEST.side / rows - GAP - CAPTION;
		const byArea = Math.sqrt(LARGEST.area / (columns * rows * ratio)) - GAP;
		return {
			columns,
			width: Math.floor(Math.min(WIDEST, LARGEST.side / columns - GAP, room / ratio, byArea)),
		};
	});
	return grids.reduce((best, grid) => (grid.width > best.width ? grid : best));
}

function page(stills: readonly Still[], { columns, width }: Grid, ratio: number): Promise<Buffer> {
	const height = Math.round(width * ratio);
	const cells = stills.map((still, i) => {
		const [x, y] = [(i % columns) * (width + GAP), Math.floor(i / columns) * (height + CAPTION + GAP)];
		return line(still.caption ?? "", x + 2, y + CAPTION / 2, 15) + placed(still, x, y + CAPTION, width);
	});
	const wide = Math.min(columns, stills.length) * (width + GAP) - GAP;
	const high = Math.ceil(stills.length / columns) * (height + CAPTION + GAP) - GAP;
	return toPng(
		`<svg xmlns="http://www.w3.org/2000/svg" width="${wide + 2 * ROOM}" height="${high + 2 * ROOM}"><g transform="translate(${ROOM} ${ROOM})"><rect width="${wide}" height="${high}" fill="white"/>${cells.join("")}</g></svg>`,
		{ left: ROOM, top: ROOM, right: ROOM + wide, bottom: ROOM + high },
	);
}

function placed({ markup, marks = "", view }: Still, x: number, y: number, width: number): string {
	const height = Math.round((width * view.height) / view.width);
	const box = [view.x, -view.y - view.height, view.width, view.height].map(n).join(" ");
	return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${box}">${markup}${marks}</svg>`;
}
