// Runs beside the page.
import { Drawing, empty, penOn } from "./markup/draw";
import { shown, type Written } from "./markup/vivid";
import type { Spot } from "./sheet";

addEventListener("message", async ({ data: { id, job } }: MessageEvent<Order>) => {
	try {
		const carried = carry(
			job instanceof Blob ? await createImageBitmap(job) : "places" in job ? draw(job) : job,
		);
		postMessage({ id, image: carried } satisfies Delivery, { transfer: [carried] });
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

/** Without an image when there was a problem. */
export interface Delivery {
	readonly id: number;
	readonly image?: ImageBitmap;
	readonly problem?: string;
}

function draw({ width, height, places }: Plan): OffscreenCanvas {
	const canvas = new OffscreenCanvas(width, height);
	const pen = penOn(canvas);
	for (const { markup, isExact, width, height, spot } of places) {
		pen.save();
		pen.beginPath();
		pen.rect(spot.x, spot.y, spot.width, spot.height);
		pen.clip();
		pen.translate(spot.x, spot.y);
		pen.scale(spot.width / width, spot.height / height);
		new Drawing(pen, shown({ markup, isExact }), spot).draw();
		pen.restore();
	}
	return canvas;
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
