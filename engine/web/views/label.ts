import { type ImageSource, Sprite as Quad, Rectangle, Texture } from "pixi.js";
import { Label } from "../../widgets/Label";
import type { View } from "../painted";
import { FONT, type Painter, paints } from "../painter";

/** Texts under a larger scale than this stay as they are. */
const LARGEST_ZOOM = 2;

/** A text, drawn in the pixels of the screen. */
class LabelView implements View {
	readonly body = new Quad(Texture.EMPTY);
	private source: ImageSource | null = null;
	/** What the texture shows. */
	private shown = "";

	constructor(
		private readonly label: Label,
		private readonly painter: Painter,
	) {}

	update(): void {
		const { label, painter } = this;
		const { node, shownSize: size, outline } = label;
		const pieces = label.lines().filter((piece) => piece.text.trim() !== "");
		const scale = painter.scale * this.zoom();
		const shown = JSON.stringify([pieces, size, outline, node.color, scale, painter.textEdition]);
		if (shown === this.shown) return;
		this.shown = shown;
		this.destroy();
		if (pieces.length === 0) {
			this.body.texture = Texture.EMPTY;
			return;
		}

		// Letters and their rim may reach a little beyond their lines.
		const rim = outline?.width ?? 0;
		const margin = size * 0.2 + rim;
		const left = Math.min(...pieces.map((piece) => piece.x)) - margin;
		const right = Math.max(...pieces.map((piece) => piece.x + piece.width)) + margin;
		const top = Math.max(...pieces.map((piece) => piece.y)) + size / 2 + margin;
		const bottom = Math.min(...pieces.map((piece) => piece.y)) - size / 2 - margin;
		const canvas = document.createElement("canvas");
		canvas.width = Math.ceil((right - left) * scale);
		canvas.height = Math.ceil((top - bottom) * scale);
		const pen = canvas.getContext("2d", { willReadFrequently: true });
		if (!pen) return;
		pen.scale(scale, scale);
		pen.translate(-left, top);
		pen.font = `${size}px ${FONT}`;
		pen.textBaseline = "middle";
		pen.lineJoin = "round";
		if (outline) {
			pen.lineWidth = rim * 2;
			pen.strokeStyle = css(outline.color);
			for (const { text, x, y, width } of pieces) pen.strokeText(text, x, -y, width);
		}
		for (const { text, x, y, width, color } of pieces) {
			pen.fillStyle = css(color ?? node.color);
			pen.fillText(text, x, -y, width);
		}

		const width = canvas.width / scale;
		const height = canvas.height / scale;
		const frame = new Rectangle(0, 0, canvas.width, canvas.height);
		this.source = painter.pictures.upload(canvas);
		this.body.texture = new Texture({ source: this.source, frame, orig: new Rectangle(0, 0, width, height) });
		this.body.anchor.set(-left / width, top / height);
	}

	destroy(): void {
		this.source?.destroy();
		this.source = null;
	}

	/** How much larger than its own size the text is shown. */
	private zoom(): number {
		let zoom = 1;
		for (let { node } = this.label; node.parent; node = node.parent)
			zoom *= Math.max(Math.abs(node.scaleX), Math.abs(node.scaleY));
		return Math.min(LARGEST_ZOOM, Math.max(1, zoom));
	}
}

const css = (color: number) => `#${color.toString(16).padStart(6, "0")}`;

paints(Label, (label, painter) => new LabelView(label, painter));
