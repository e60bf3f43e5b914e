import { distance, type Node, type Point, type Rect, type Skeleton, Sprite } from "../../../engine";

export type Direction = "left" | "right" | "up" | "down";

/** Where a finger goes: along the longer way, or along the upright one if both are equal. */
export function directionOf(start: Point, end: Point): Direction {
	const [right, up] = [end.x - start.x, end.y - start.y];
	if (Math.abs(right) > Math.abs(up)) return right > 0 ? "right" : "left";
	return up > 0 ? "up" : "down";
}

/** Less movement is no swipe. */
const SHORTEST_SWIPE = 20;

/** Hit tests and small jobs that levels share. */
export class Tools {
	/**
	 * The node's own width and height round its anchor's place in the world, without scale and turn.
	 * This is what a touch hits on a map; a drop is tested with `node.worldBox()`.
	 */
	static getBoundingBoxToWorld(node: Node): Rect {
		const { x, y } = node.toWorld();
		const { width, height } = node;
		return { x: x - width / 2, y: y - height / 2, width, height };
	}

	/** Whether a movement is a swipe in this direction. */
	static checkDir(start: Point, end: Point, direction: Direction): boolean {
		return distance(start, end) >= SHORTEST_SWIPE && directionOf(start, end) === direction;
	}

	/** Plays an animation once; calls back at its end. It takes the place of whoever waited for the figure before. */
	static playAni(skeleton: Skeleton, animation: string, done?: () => void): void {
		skeleton.play(animation);
		skeleton.onComplete = () => {
			skeleton.onComplete = null;
			done?.();
		};
	}

	/** Takes the colour out of a node's picture, or gives it back. */
	static setSpriteGray(node: Node, gray = false): void {
		const sprite = node.get(Sprite);
		if (sprite) sprite.gray = gray;
	}
}
