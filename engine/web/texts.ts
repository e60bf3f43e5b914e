import { type ImageSource, Rectangle, type Texture } from "pixi.js";
import { layOut, type Sized } from "./layOut";
import { partOf } from "./textures";

export type Pen = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;

/** Texts that fill less of their image are drawn anew. */
const FEW = 0.2;

/** A text to be drawn into a box of so many units; its own pixels lie in the box. */
export interface Lettering extends Sized {
	/** Draws it; the pen's origin is the box's upper left corner. */
	write(pen: Pen): void;
	/** Receives the texture, which it gives back by `Texts.release`. */
	show(texture: Texture): void;
}

/**
 * Draws texts. All that are asked for in a frame share one image: a screen full of them costs one canvas and one way to
 * the graphics card.
 */
export class Texts {
	/** Whether some were drawn in letters that stand in for those of a font on its way. */
	isProvisional = false;
	private readonly wanted = new Set<Lettering>();
	/** The texts that still show something of an image. */
	private readonly users = new Map<unknown, Set<Lettering>>();

	constructor(private readonly upload: (image: HTMLCanvasElement | ImageBitmap) => ImageSource) {}

	/** Draws a text before the next frame shows. */
	want(text: Lettering): void {
		this.wanted.add(text);
	}

	/** A text is gone, and what it shows. */
	release(text: Lettering, texture: Texture): void {
		this.wanted.delete(text);
		const { source } = texture;
		const left = this.users.get(source);
		if (!left?.delete(text)) return;
		if (!left.size) {
			this.users.delete(source);
			source.destroy();
			return;
		}
		let filled = 0;
		for (const { width, height, scale } of left) filled += width * height * scale * scale;
		// The last few of a full screen would keep its whole image: they get one of their own.
		if (filled < FEW * source.pixelWidth * source.pixelHeight) for (const one of left) this.wanted.add(one);
	}

	/** Draws all that are wanted. */
	draw(): void {
		if (this.wanted.size === 0) return;
		const sheets = layOut([...this.wanted]);
		this.wanted.clear();
		for (const { width, height, places } of sheets) {
			const { pen, image } = sheetOf(width, height);
			if (!pen) continue;
			for (const { piece, spot } of places) {
				pen.save();
				pen.beginPath();
				pen.rect(spot.x, spot.y, spot.width, spot.height);
				pen.clip();
				pen.translate(spot.x, spot.y);
				pen.scale(piece.scale, piece.scale);
				piece.write(pen);
				pen.restore();
			}
			const source = this.upload(image());
			this.users.set(source, new Set(places.map(({ piece }) => piece)));
			for (const { piece, spot } of places) {
				const frame = new Rectangle(spot.x, spot.y, spot.width, spot.height);
				piece.show(partOf(source, frame, spot.width / piece.scale, spot.height / piece.scale));
			}
		}
	}
}

/** An empty sheet: its pen, and what has been drawn in the end. */
function sheetOf(
	width: number,
	height: number,
): { pen: Pen | null; image: () => HTMLCanvasElement | ImageBitmap } {
	if (typeof OffscreenCanvas !== "undefined") {
		// Drawn by the graphics card, which keeps the image: nothing is copied.
		const canvas = new OffscreenCanvas(width, height);
		return { pen: canvas.getContext("2d"), image: () => canvas.transferToImageBitmap() };
	}
	const canvas = Object.assign(document.createElement("canvas"), { width, height });
	// Drawn by the processor: the way back from the graphics card would take ten times as long.
	return { pen: canvas.getContext("2d", { willReadFrequently: true }), image: () => canvas };
}
