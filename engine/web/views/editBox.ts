import { engine } from "../../core/engine";
import { topmost } from "../../touch/hit";
import { EditBox } from "../../widgets/EditBox";
import type { View } from "../painted";
import { FONT, type Painter, paints } from "../painter";
import { Group } from "../placed";

const fields = new Set<EditField>();
/** So many frames until a field is laid over its box, and until it looks again where that is. */
const FRAMES = { first: 10, next: 2 };

/**
 * Lays a real field of the page over an edit box, so that a touch opens the keyboard. The label of the box shows
 * the text; the field adds the cursor.
 */
class EditField implements View {
	readonly body = new Group();
	/** None at first: the first screen needn't wait for the page to lay it out. */
	private input: HTMLInputElement | null = null;
	private rest = FRAMES.first;
	private isHidden = false;

	constructor(
		private readonly box: EditBox,
		private readonly painter: Painter,
	) {
		fields.add(this);
	}

	update(): void {
		const { input, box } = this;
		if (input && input.value !== box.text) input.value = box.text;
	}

	destroy(): void {
		fields.delete(this);
		this.input?.remove();
	}

	/** Follows the node; a field that is covered by something else is out of reach. */
	follow(): void {
		if (!this.box.node.inPlay) {
			// As soon as the box is back, the field is.
			this.rest = this.input ? 0 : FRAMES.first;
			if (this.input && !this.isHidden) this.input.style.display = "none";
			this.isHidden = true;
			return;
		}
		if (this.rest-- > 0) return;
		this.rest = FRAMES.next;
		this.isHidden = false;
		const { box, painter } = this;
		this.input ??= fieldFor(box);
		const { input } = this;
		const { x, y, width, height } = box.node.worldBox();
		const reachable = topmost(engine.scene, { x: x + width / 2, y: y + height / 2 }) === box.node;
		input.style.display = reachable ? "block" : "none";
		if (!reachable) return;
		const canvas = painter.renderer.canvas.getBoundingClientRect();
		const scale = canvas.width / engine.view.width;
		const size = (box.label?.shownSize ?? height * 0.6) * scale;
		Object.assign(input.style, {
			left: `${canvas.left + (x - engine.view.x) * scale}px`,
			top: `${canvas.bottom - (y + height - engine.view.y) * scale}px`,
			width: `${width * scale}px`,
			height: `${height * scale}px`,
			font: `${size}px ${FONT}`,
			textAlign: box.label?.align ?? "left",
			paddingLeft: `${Math.max(0, (box.label?.node.worldBox().x ?? x) - x) * scale}px`,
			boxSizing: "border-box",
		});
	}
}

function fieldFor(box: EditBox): HTMLInputElement {
	const input = document.createElement("input");
	Object.assign(input.style, {
		position: "fixed",
		border: "none",
		outline: "none",
		padding: "0",
		background: "transparent",
		color: "transparent",
		caretColor: "#7a4a21",
		display: "none",
	});
	input.autocomplete = "off";
	input.value = box.text;
	input.addEventListener("input", () => box.type(input.value));
	input.addEventListener("blur", () => box.leave());
	input.addEventListener("keydown", (event) => {
		// Return also ends a word of a Chinese keyboard.
		if (event.key !== "Enter" || event.isComposing) return;
		box.pressReturn();
		input.blur();
	});
	document.body.append(input);
	return input;
}

engine.during("afterDraw", () => {
	for (const field of fields) field.follow();
});

paints(EditBox, (box, painter) => new EditField(box, painter));
