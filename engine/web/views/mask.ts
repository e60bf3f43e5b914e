import type { Graphics } from "pixi.js";
import type { Rect } from "../../core/geometry";
import { type Circle, Mask } from "../../widgets/Mask";
import type { View } from "../painted";
import { paints } from "../painter";
import { Sheets } from "./sheets";

/** The shape that a mask leaves visible. */
class MaskView implements View {
	private readonly sheets = new Sheets(drawShape);
	readonly body = this.sheets.body;
	private circles: readonly Circle[] | null = null;

	constructor(private readonly mask: Mask) {}

	get clips(): "inside" | "outside" {
		return this.mask.inverted ? "outside" : "inside";
	}

	update(): void {
		const { circles, node } = this.mask;
		const { width, height, anchorX, anchorY } = node;
		if (!circles || circles !== this.circles) this.sheets.clear();
		this.circles = circles;
		this.sheets.add(circles ?? [{ x: -anchorX * width, y: -anchorY * height, width, height }]);
	}
}

function drawShape(sheet: Graphics, shape: Circle | Rect): void {
	if ("radius" in shape) sheet.circle(shape.x, -shape.y, shape.radius);
	else sheet.rect(shape.x, -shape.y - shape.height, shape.width, shape.height);
	sheet.fill(0xffffff);
}

paints(Mask, (mask) => new MaskView(mask));
