// Runs beside the page.

import { layOut, type Spot } from "./layOut";
import { Drawing, empty, penOn } from "./markup/draw";
import { shown, type Written } from "./markup/vivid";

addEventListener("message", async ({ data: { id, job } }: MessageEvent<Order>) => {
	try {
		const [drawn, cuts] =
			job instanceof Blob ? [await createImageBitmap(job)] : "places" in job ? draw(job) : [job];
		const image = carry(drawn);
		postMessage({ id, carried: { image, cuts } } satisfies Delivery, { transfer: [image] });
	} catch (error) {
		postMessage({ id, problem: String(error) } satisfies Delivery);
	}
});

/** Pieces of markup to be drawn on one sheet; each measures so much in its own units. */
export interface Plan {
	readonly width: number;
	readonly height: number;
	readonly places: readonly (Written & {
		readonly width: number;
		readonly height: number;
		readonly spot: Spot;
	})[];
}

/** An image to be carried, or the file of one, or what is to be drawn first. */
export interface Order {
	readonly id: number;
	readonly job: ImageBitmap | Blob | Plan;
}

/** What is kept of a piece: where it lies on the image, and how far from the corner of the whole piece. */
export interface Cut extends Spot {
	readonly left: number;
	readonly top: number;
}

/** An image; and where its pieces lie, in the order of the plan, if they have been cut to what they show. */
export interface Carried {
	readonly image: ImageBitmap;
	readonly cuts?: readonly Cut[];
}

/** Without an image when there was a problem. */
export interface Delivery {
	readonly id: number;
	readonly carried?: Carried;
	readonly problem?: string;
}

/** Half of most pictures is air, which would fill the graphics card's memory: each is cut to the bounding box of what it shows. */
function draw(plan: Plan): [OffscreenCanvas, readonly Cut[]] {
	const measuring = penOn(new OffscreenCanvas(1, 1));
	const pieces = plan.places.map(({ markup, isExact, width, height, spot }) => {
		const size = [spot.width / width, spot.height / height] as const;
		const whole = { x: 0, y: 0, width: spot.width, height: spot.height };
		const drawing = new Drawing(measuring, shown({ markup, isExact }), whole);
		measuring.setTransform(size[0], 0, 0, size[1], 0, 0);
		const { room } = drawing;
		const isEmpty = !(room.width > 0 && room.height > 0);
		return { drawing, size, spot, scale: 1, ...(isEmpty ? { ...whole, width: 1, height: 1 } : room) };
	});
	const [sheet, ...more] = layOut(pieces);
	// They needed a single one even with their air; lying otherwise they might not.
	const { width, height } = more.length ? plan : sheet;
	const spots = new Map(more.length ? [] : sheet.places.map(({ piece, spot }) => [piece, spot]));
	const canvas = new OffscreenCanvas(width, height);
	const pen = penOn(canvas);
	const cuts = pieces.map((piece): Cut => {
		const { drawing, size, x: left, y: top } = piece;
		const spot = spots.get(piece);
		const cut = spot ? { ...spot, left, top } : { ...piece.spot, left: 0, top: 0 };
		pen.save();
		pen.beginPath();
		pen.rect(cut.x, cut.y, cut.width, cut.height);
		pen.clip();
		pen.translate(cut.x - cut.left, cut.y - cut.top);
		pen.scale(...size);
		drawing.moveTo(pen, cut);
		drawing.draw();
		pen.restore();
		return cut;
	});
	return [canvas, cuts];
}

function carry(image: ImageBitmap | OffscreenCanvas): ImageBitmap {
	const canvas = new OffscreenCanvas(image.width, image.height);
	const pen = canvas.getContext("2d");
	pen?.drawImage(image, 0, 0);
	const carried = pen && canvas.transferToImageBitmap();
	if (image instanceof OffscreenCanvas) empty(image);
	if (carried) return carried;
	// A browser without such a canvas gets its image back as it was.
	if (image instanceof ImageBitmap) return image;
	throw new Error("nothing to draw on");
}

// The first canvas takes long. It is made while the page still draws the first image.
const first = new OffscreenCanvas(1, 1);
first.getContext("2d")?.fillRect(0, 0, 1, 1);
first.transferToImageBitmap();
