// Packs pictures onto sheets: texture atlases.

/** Something to be drawn onto a sheet: a box in design pixels, and how many device pixels one of them gets. */
export interface Sized {
	readonly width: number;
	readonly height: number;
	readonly scale: number;
}

/** Where a piece lies on its sheet, in device pixels. */
export interface Spot {
	readonly x: number;
	readonly y: number;
	readonly width: number;
	readonly height: number;
}

/** Pieces that are drawn as one image. */
export interface Sheet<P extends Sized> {
	readonly width: number;
	readonly height: number;
	readonly places: readonly { readonly piece: P; readonly spot: Spot }[];
}

/** No side of a sheet is longer, unless a single piece is. */
const LONGEST = 2048;
/** A piece with more device pixels than this gets an image of its own: beside it much would stay empty. */
const LARGE = 512 * 1024;
/** Empty pixels between neighbours, so that none shows at another's edge. */
const GAP = 2;

/** Whether something gets a sheet of its own. */
export const isLarge = ({ width, height, scale }: Sized): boolean => width * height * scale * scale > LARGE;

/** Something with its size in device pixels. */
interface Measured<P> {
	readonly piece: P;
	readonly width: number;
	readonly height: number;
}

/** How wide a sheet may be, as shares of a square's side: a few large pieces fit only side by side, or only below each other. */
const SHAPES = [1.02, 0.8, 1.2, 1.4, 1.6];

/** Lays pieces out: large ones apart, the others in the shape that leaves the least empty. */
export function layOut<P extends Sized>(pieces: readonly P[]): Sheet<P>[] {
	const sized = pieces.map((piece) => ({
		piece,
		width: Math.max(1, Math.ceil(piece.width * piece.scale)),
		height: Math.max(1, Math.ceil(piece.height * piece.scale)),
	}));
	const large = sized.filter(({ piece }) => isLarge(piece));
	const small = sized.filter(({ piece }) => !isLarge(piece)).sort((a, b) => b.height - a.height);
	const alone = large.map((one) =>
		sheetOf([{ piece: one.piece, spot: { x: 0, y: 0, width: one.width, height: one.height } }]),
	);
	const area = small.reduce((sum, { width, height }) => sum + (width + GAP) * (height + GAP), 0);
	const widest = Math.max(0, ...small.map(({ width }) => width));
	let [best, least]: [Sheet<P>[], number] = [[], Number.POSITIVE_INFINITY];
	for (const shape of SHAPES) {
		const across = Math.max(widest, Math.min(LONGEST, Math.ceil(Math.sqrt(area) * shape)));
		const sheets = fill(small, across);
		const taken = sheets.reduce((sum, { width, height }) => sum + width * height, 0);
		if (taken < least) [best, least] = [sheets, taken];
	}
	return [...alone, ...best];
}

function sheetOf<P extends Sized>(places: Sheet<P>["places"]): Sheet<P> {
	return {
		width: Math.max(...places.map(({ spot }) => spot.x + spot.width)),
		height: Math.max(...places.map(({ spot }) => spot.y + spot.height)),
		places,
	};
}

/** Fills sheets of a width, each piece as far up as there is room. */
function fill<P extends Sized>(pieces: readonly Measured<P>[], across: number): Sheet<P>[] {
	const sheets: { piece: P; spot: Spot }[][] = [];
	let edge: LowerEdge | undefined;
	for (const { piece, width, height } of pieces) {
		let room = edge?.roomFor(width + GAP);
		if (!edge || !room || (room.y > 0 && room.y + height > LONGEST)) {
			edge = new LowerEdge(across + GAP);
			room = edge.roomFor(width + GAP);
			sheets.push([]);
		}
		edge.fill(room, width + GAP, height + GAP);
		sheets.at(-1)?.push({ piece, spot: { ...room, width, height } });
	}
	return sheets.map(sheetOf);
}

/** How far down a sheet is full, from left to right. */
class LowerEdge {
	/** Each reaches from its x to that of the next one. */
	private steps: { readonly x: number; readonly y: number }[] = [{ x: 0, y: 0 }];

	constructor(private readonly width: number) {}

	/** The highest place with so much room; it begins at a step. */
	roomFor(width: number): { x: number; y: number } {
		let best = { x: 0, y: Number.POSITIVE_INFINITY };
		for (const [i, { x }] of this.steps.entries()) {
			if (x + width > this.width) break;
			let y = 0;
			for (let next = i; next < this.steps.length && this.steps[next].x < x + width; next++)
				y = Math.max(y, this.steps[next].y);
			if (y < best.y) best = { x, y };
		}
		return best;
	}

	fill({ x, y }: { readonly x: number; readonly y: number }, width: number, height: number): void {
		const end = x + width;
		const behind = this.steps.findLast((step) => step.x <= end);
		this.steps = [
			...this.steps.filter((step) => step.x < x),
			{ x, y: y + height },
			...(behind && end < this.width ? [{ x: end, y: behind.y }] : []),
			...this.steps.filter((step) => step.x > end),
		];
	}
}
