import type { Point } from "../core/geometry";
import type { Node } from "../core/node";

/** Where a node's space lies in the world. */
export interface Place {
	readonly origin: Point;
	/** Degrees, counter-clockwise. */
	readonly angle: number;
	readonly scaleX: number;
	readonly scaleY: number;
}

const WORLD: Place = { origin: { x: 0, y: 0 }, angle: 0, scaleX: 1, scaleY: 1 };

/** Remembers where the parents of bodies lie: a place stays the same object until something moves. */
export class Places {
	private readonly known = new Map<Node, Place>();
	private readonly fresh = new Set<Node>();

	/** Makes the next look at each node a new one. */
	renew(): void {
		for (const node of this.known.keys()) if (!this.fresh.has(node)) this.known.delete(node);
		this.fresh.clear();
	}

	of(node: Node | null): Place {
		if (!node) return WORLD;
		const old = this.known.get(node);
		if (old && this.fresh.has(node)) return old;
		this.fresh.add(node);
		const now = lookUp(node);
		if (old && isSame(old, now)) return old;
		this.known.set(node, now);
		return now;
	}

	clear(): void {
		this.known.clear();
		this.fresh.clear();
	}
}

function lookUp(node: Node): Place {
	let angle = 0;
	let scaleX = 1;
	let scaleY = 1;
	for (let up: Node | null = node; up; up = up.parent) {
		angle += up.angle;
		scaleX *= up.scaleX;
		scaleY *= up.scaleY;
	}
	return { origin: node.toWorld(), angle, scaleX, scaleY };
}

function isSame(a: Place, b: Place): boolean {
	return (
		a.origin.x === b.origin.x &&
		a.origin.y === b.origin.y &&
		a.angle === b.angle &&
		a.scaleX === b.scaleX &&
		a.scaleY === b.scaleY
	);
}
