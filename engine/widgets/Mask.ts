import type { Point } from "../core/geometry";
import { widget } from "./widget";

/** A round hole in a mask, in its node's space. */
export interface Circle extends Point {
	readonly radius: number;
}

/** Clips the drawing and the touches of everything beneath its node to a shape: the node's rectangle, or circles. */
export class Mask extends widget({
	/** The circles in the node's space that make the shape; null takes the node's rectangle. */
	circles: null as readonly Circle[] | null,
	/** Shows what lies outside the shape instead. */
	inverted: false,
}) {
	/** The circles of a shape that has grown: the list stays the same one, so that only new ones need to be drawn. */
	private grown: Circle[] | null = null;

	/** Adds a circle to the shape, unless it lies in another one. */
	addCircle(x: number, y: number, radius: number): void {
		const isCovered = (by: Circle) => Math.hypot(x - by.x, y - by.y) + radius <= by.radius;
		if (this.circles?.some(isCovered)) return;
		if (!this.grown || this.grown !== this.circles) {
			this.grown = [...(this.circles ?? [])];
			this.circles = this.grown;
		}
		this.grown.push({ x, y, radius });
		this.redraw();
	}

	/** Whether a world point is shown. */
	shows(point: Point): boolean {
		return this.holds(point) !== this.inverted;
	}

	private holds(point: Point): boolean {
		if (!this.circles) return this.node.holdsPoint(point);
		const { x, y } = this.node.toLocal(point);
		return this.circles.some((circle) => Math.hypot(x - circle.x, y - circle.y) <= circle.radius);
	}
}
