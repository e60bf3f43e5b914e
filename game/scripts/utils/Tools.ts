import {
	Component,
	distance,
	holds,
	meets,
	type Node,
	type Point,
	type Rect,
	type Skeleton,
	Sprite,
} from "../../../engine";

export type Direction = "left" | "right" | "up" | "down";

/** Where a finger goes: along the longer way, or along the upright one if both are equal. */
export function directionOf(start: Point, end: Point): Direction {
	const [right, up] = [end.x - start.x, end.y - start.y];
	if (Math.abs(right) > Math.abs(up)) return right > 0 ? "right" : "left";
	return up > 0 ? "up" : "down";
}

/** Less movement is no swipe. */
const SHORTEST_SWIPE = 20;

/** A node, or a component that stands for its node. */
type Target = Node | Component | null | undefined;

const nodeOf = (target: Target) => (target instanceof Component ? target.node : (target ?? null));

/** What is hit of a target: its child "rect", or the node itself. A component must have the child. */
function hitBoxOf(target: Target): Node | null {
	return nodeOf(target)?.child("rect") ?? (target instanceof Component ? null : (target ?? null));
}

/** Hit tests and small jobs that levels share. */
export class Tools extends Component {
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
		if (distance(start, end) < SHORTEST_SWIPE) return false;
		const way = directionOf(start, end);
		console.info(way);
		return way === direction;
	}

	/** Plays an animation once; calls back at its end. It takes the place of whoever waited for the figure before. */
	static playAni(skeleton: Skeleton, animation: string, done?: () => void): void {
		skeleton.play(animation);
		skeleton.onComplete = () => {
			skeleton.onComplete = null;
			done?.();
		};
	}

	/** Plays animations one after the other, taking each out of the list; calls back at the end of the last. */
	static playAni2(skeleton: Skeleton, animations: string[], done?: () => void): void {
		const next = animations.shift();
		if (next === undefined) done?.();
		else Tools.playAni(skeleton, next, () => Tools.playAni2(skeleton, animations, done));
	}

	static getDistance(a: Point, b: Point): number {
		return distance(a, b);
	}

	/** Whether a point lies on a target that is shown: on the upright box round the anchor of what is hit of it. */
	static isTouch(target: Target, point: Point | null | undefined): boolean {
		const box = hitBoxOf(target);
		return !!box && !!point && Tools.checkNodeTree(target) && holds(Tools.getBoundingBoxToWorld(box), point);
	}

	/** The same by the true outline of what is hit, as it is turned and scaled. */
	static isTouch2(target: Target, point: Point | null | undefined): boolean {
		return !!point && !!nodeOf(target)?.active && !!hitBoxOf(target)?.holdsPoint(point);
	}

	/** Whether two targets that are shown touch each other. */
	static isTouch_Prop(a: Target, b: Target): boolean {
		const [one, other] = [hitBoxOf(a), hitBoxOf(b)];
		if (!one || !other || !Tools.checkNodeTree(a) || !Tools.checkNodeTree(other)) return false;
		return meets(Tools.getBoundingBoxToWorld(one), Tools.getBoundingBoxToWorld(other));
	}

	/** Whether a target is there and shown, with everything that it is part of. */
	static checkNodeTree(target: Target): boolean {
		const node = nodeOf(target);
		if (!node?.valid) return false;
		for (let one: Node | null = node; one; one = one.parent) if (!one.active) return false;
		return true;
	}

	/** The Chinese characters of a text; of no text an empty one. */
	GetChinese(text?: string): string[] | "" {
		return text ? (text.match(/[一-龥]/g) ?? []) : "";
	}

	/** Nothing is found by its pinyin. */
	pinyinMatch(): void {}

	/** Takes the colour out of a node's picture, or gives it back. */
	setSpriteGray(node: Node, gray = false): void {
		const sprite = node.get(Sprite);
		if (sprite) sprite.gray = gray;
	}
}
