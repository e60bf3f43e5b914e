/*
 * Draws the text of a label into a texture of its own and hangs that so that the label's origin
 * stays in place. The work has three steps: update measures a box around the pieces and asks the
 * painter's texts for a drawing, write puts the letters on the pen, and show takes the finished
 * texture. The last two rely on the left and top edges that update has stored.
 */
import { Texture } from "pixi.js";
import { Label, type Lettered } from "../../widgets/Label";
import type { View } from "../painted";
import { FONT, type Painter, paints } from "../painter";
import { Quad } from "../placed";
import type { Lettering, Pen } from "../texts";

/** Texts under a larger scale than this stay as they are. */
const LARGEST_ZOOM = 2;

/** A text, drawn in the pixels of the screen. */
class LabelView implements View, Lettering {
	readonly body = new Quad(Texture.EMPTY);
	width = 0;
	height = 0;
	scale = 1;
	private left = 0;
	private top = 0;
	/** What the texture shows. */
	private shown = "";

	constructor(
		private readonly label: Label,
		private readonly painter: Painter,
	) {}

	update(): void {
		const { label, painter } = this;
		const { node, shownSize: size, outline } = label;
		const pieces = label.strokes();
		const scale = painter.scale * this.zoom();
		// Everything the picture depends on goes into one string, so an update that changes none
		// of it ends here. A new ingredient of the drawing must be added, or the old texture
		// stays.
		const shown = JSON.stringify([pieces, size, outline, node.color, scale, painter.textEdition]);
		if (shown === this.shown) return;
		this.shown = shown;
		if (pieces.length === 0) {
			this.show(Texture.EMPTY);
			return;
		}
		// Letters and their rim may reach a little beyond their lines.
		const margin = size * 0.2 + (outline?.width ?? 0);
		// Here y points upwards and a piece's y is the middle of its line. One piece at 0, 0, 100
		// wide, in size 20 without outline has a margin of 4: left is -4, top 14, width 108 and
		// height 28.
		this.left = Math.min(...pieces.map((piece) => piece.x)) - margin;
		this.top = Math.max(...pieces.map((piece) => piece.y)) + size / 2 + margin;
		this.width = Math.max(...pieces.map((piece) => piece.x + piece.width)) + margin - this.left;
		this.height = this.top - Math.min(...pieces.map((piece) => piece.y)) + size / 2 + margin;
		this.scale = scale;
		painter.texts.want(this);
	}

	write(pen: Pen): void {
		const { node, shownSize: size, outline } = this.label;
		const pieces = this.label.strokes();
		pen.translate(-this.left, this.top);
		pen.font = `${size}px ${FONT}`;
		const words = pieces.map(({ text }) => text).join("");
		if (!document.fonts.check(pen.font, words)) this.painter.texts.isProvisional = true;
		pen.textBaseline = "middle";
		pen.lineJoin = "round";
		if (outline) {
			// A stroke lies half inside the letter, where the filling covers it, so twice the
			// width leaves the full rim outside. All rims come before any filling, or a rim would
			// cover its neighbour's letters.
			pen.lineWidth = outline.width * 2;
			pen.strokeStyle = css(outline.color);
			for (const piece of pieces) put(pen, piece, (text, width) => pen.strokeText(text, 0, 0, width));
		}
		for (const piece of pieces) {
			pen.fillStyle = css(piece.color ?? node.color);
			put(pen, piece, (text, width) => pen.fillText(text, 0, 0, width));
		}
	}

	show(texture: Texture): void {
		// Gives back the former texture before the new one takes its place.
		this.destroy();
		this.body.texture = texture;
		const { width, height } = texture.orig;
		this.body.anchor.set(-this.left / width, this.top / height);
	}

	destroy(): void {
		this.painter.texts.release(this, this.body.texture);
	}

	/** How much larger than its own size the text is shown. */
	private zoom(): number {
		let zoom = 1;
		// The outermost node, which has no parent, isn't counted. Scales of 1.5 and 2 make 3,
		// which is cut to 2; a text shown smaller than its size counts as 1.
		for (let { node } = this.label; node.parent; node = node.parent)
			zoom *= Math.max(Math.abs(node.scaleX), Math.abs(node.scaleY));
		return Math.min(LARGEST_ZOOM, Math.max(1, zoom));
	}
}

/** Writes a piece of text from where it begins, as wide as it is there. */
function put(
	pen: Pen,
	{ text, x, y, width, stretch }: Lettered,
	write: (text: string, width: number) => void,
) {
	pen.save();
	pen.translate(x, -y);
	pen.scale(stretch, 1);
	// The pen is already stretched, so the width is divided: 50 at a stretch of 0.5 allows 100,
	// which comes out as 50.
	write(text, width / stretch);
	pen.restore();
}

const css = (color: number) => `#${color.toString(16).padStart(6, "0")}`;

paints(Label, (label, painter) => new LabelView(label, painter));
