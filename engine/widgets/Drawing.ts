import { Component } from "../core/component";
import type { Point } from "../core/geometry";

/** A drawn line, in the node's space. */
export interface Stroke {
	readonly points: readonly Point[];
	readonly color: number;
	readonly width: number;
}

/** Lines drawn by code. */
export class Drawing extends Component {
	static readonly settings: readonly string[] = ["lineWidth", "color"];

	/** For the next `stroke`. */
	lineWidth = 1;
	color = 0x000000;

	#strokes: Stroke[] = [];
	#paths: Point[][] = [];

	/** What is drawn, from back to front. It only ever grows, until `clear` begins a new list. */
	get strokes(): readonly Stroke[] {
		return this.#strokes;
	}

	/** Takes everything away. */
	clear(): void {
		this.#strokes = [];
		this.#paths = [];
		this.redraw();
	}

	/** Begins a path. */
	moveTo(x: number, y: number): void {
		this.#paths.push([{ x, y }]);
	}

	/** Leads the path on. */
	lineTo(x: number, y: number): void {
		if (this.#paths.length === 0) this.moveTo(x, y);
		else this.#paths.at(-1)?.push({ x, y });
	}

	/** Draws the paths. The last one can be led on from its end. */
	stroke(): void {
		const end = this.#paths.at(-1)?.at(-1);
		for (const points of this.#paths)
			if (points.length > 1) this.#strokes.push({ points, color: this.color, width: this.lineWidth });
		this.#paths = end ? [[end]] : [];
		this.redraw();
	}
}
