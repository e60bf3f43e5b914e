/*
 * Builds the area of a mask from triangles: discs for its circles, or the rectangle of its node if
 * it has none. Whether the inside or the outside counts is read from the mask each time.
 */
import type { Rect } from "../../core/geometry";
import { type Circle, Mask } from "../../widgets/Mask";
import type { View } from "../painted";
import { paints } from "../painter";
import { Shapes, type Triangles } from "./shapes";

/** The shape that a mask leaves visible. */
class MaskView implements View {
	private readonly shapes = new Shapes(drawShape);
	readonly body = this.shapes.body;
	private circles: readonly Circle[] | null = null;

	constructor(private readonly mask: Mask) {}

	get clips(): "inside" | "outside" {
		return this.mask.inverted ? "outside" : "inside";
	}

	update(): void {
		const { circles, node } = this.mask;
		const { width, height, anchorX, anchorY } = node;
		// The rectangle is built anew on each update, as size or anchor may have changed; circles
		// only when their array is another.
		if (!circles || circles !== this.circles) this.shapes.clear();
		this.circles = circles;
		// An empty list of circles isn't null, so it gives no shape rather than the rectangle.
		this.shapes.add(circles ?? [{ x: -anchorX * width, y: -anchorY * height, width, height }]);
	}
}

function drawShape(triangles: Triangles, shape: Circle | Rect): void {
	if ("radius" in shape) triangles.disc(shape.x, shape.y, shape.radius);
	else triangles.rectangle(shape.x, shape.y, shape.width, shape.height);
}

paints(Mask, (mask) => new MaskView(mask));
