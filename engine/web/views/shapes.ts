import { MeshGeometry, Texture } from "pixi.js";
import type { Point } from "../../core/geometry";
import { Group, Shape } from "../placed";

/** Shapes that share a sheet: a new one costs no more than what is on its own. */
const SHEET = 64;
/** How long the edges of a round shape are, and how many it has at most. */
const ROUND = { edge: 5, most: 64 };

/** The triangles of plain shapes, in the space of their node. PixiJS could draw them, but its start would take longer. */
export class Triangles {
	private readonly points: number[] = [];
	private readonly corners: number[] = [];

	/** An upright rectangle, by its lower left corner. */
	rectangle(x: number, y: number, width: number, height: number): void {
		this.add([x, y, x + width, y, x + width, y + height, x, y + height]);
	}

	disc(x: number, y: number, radius: number): void {
		const count = Math.min(ROUND.most, Math.max(8, Math.ceil((2 * Math.PI * radius) / ROUND.edge)));
		const first = this.points.length / 2;
		const round = roundOf(count);
		for (let i = 0; i < round.length; i += 2)
			this.points.push(x + radius * round[i], y + radius * round[i + 1]);
		this.fill(first, count);
	}

	/** A line with round ends and corners. */
	line(points: readonly Point[], width: number): void {
		for (const [i, { x, y }] of points.entries()) {
			this.disc(x, y, width / 2);
			const next = points[i + 1];
			const length = next ? Math.hypot(next.x - x, next.y - y) : 0;
			if (!length) continue;
			const [aside, up] = [((y - next.y) / length) * (width / 2), ((next.x - x) / length) * (width / 2)];
			this.add([
				x + aside,
				y + up,
				next.x + aside,
				next.y + up,
				next.x - aside,
				next.y - up,
				x - aside,
				y - up,
			]);
		}
	}

	geometry(): MeshGeometry {
		// Downwards on the screen.
		const positions = new Float32Array(this.points);
		for (let i = 1; i < positions.length; i += 2) positions[i] *= -1;
		return new MeshGeometry({
			positions,
			uvs: new Float32Array(positions.length),
			indices: new Uint32Array(this.corners),
		});
	}

	/** Adds an area without dents, by its corners. */
	private add(edge: readonly number[]): void {
		const first = this.points.length / 2;
		this.points.push(...edge);
		this.fill(first, edge.length / 2);
	}

	private fill(first: number, count: number): void {
		for (let i = 2; i < count; i++) this.corners.push(first, first + i - 1, first + i);
	}
}

const rounds: (readonly number[] | undefined)[] = [];

/** The corners of a disc of radius 1: water consists of hundreds, anew in each frame. */
function roundOf(count: number): readonly number[] {
	rounds[count] ??= Array.from({ length: count }, (_, i) => (2 * Math.PI * i) / count).flatMap((turn) => [
		Math.cos(turn),
		Math.sin(turn),
	]);
	return rounds[count];
}

interface Sheet {
	readonly triangles: Triangles;
	readonly shape: InstanceType<typeof Shape>;
	readonly color: number;
	count: number;
}

/** Shapes that only ever grow in number, until they begin anew: those that are there already aren't drawn again. */
export class Shapes<T> {
	readonly body = new Group();
	private drawn = 0;
	private sheet: Sheet | null = null;

	constructor(
		private readonly draw: (triangles: Triangles, one: T) => void,
		private readonly colorOf: (one: T) => number = () => 0xffffff,
	) {}

	/** Draws what has come since the last time. */
	add(all: readonly T[]): void {
		const changed = new Set<Sheet>();
		for (; this.drawn < all.length; this.drawn++) {
			const one = all[this.drawn];
			const sheet = this.sheetFor(this.colorOf(one));
			this.draw(sheet.triangles, one);
			sheet.count++;
			changed.add(sheet);
		}
		for (const { shape, triangles } of changed) {
			const old = shape.geometry;
			shape.geometry = triangles.geometry();
			old.destroy(true);
		}
	}

	/** Begins anew. */
	clear(): void {
		for (const shape of this.body.removeChildren()) {
			// What moves all the time begins anew each time: its old triangles must not stay in the graphics memory.
			const old = shape instanceof Shape ? shape.geometry : null;
			shape.destroy();
			old?.destroy(true);
		}
		this.drawn = 0;
		this.sheet = null;
	}

	private sheetFor(color: number): Sheet {
		if (this.sheet?.color === color && this.sheet.count < SHEET) return this.sheet;
		const triangles = new Triangles();
		const shape = new Shape({ geometry: triangles.geometry(), texture: Texture.WHITE });
		shape.tint = color;
		this.body.addChild(shape);
		this.sheet = { triangles, shape, color, count: 0 };
		return this.sheet;
	}
}
