import { type Node, Skeleton } from "../../../../engine";
import { type TouchLike, touchedNode } from "../../toolkit/touchLike";
import { MathUtil } from "../../utils/MathUtil";
import { StageFrame } from "./StageFrame";

/** A stage whose taps, drags and drops are wired in its scene; they call the level's methods. */
export abstract class ToolkitFrame extends StageFrame {
	/** Every figure of the level, parents before children. */
	skeletonComponents: Skeleton[] = [];

	/** The level's one answer to everything that the scene reports. */
	locigCommon(_dragged: Node | null, _target: Node | null, _key: string, _data?: string): void {}

	/** A tap: the key is the text of the scene's wiring, or the name of what was tapped. */
	clickCall(event: TouchLike, key?: string): void {
		const tapped = touchedNode(event);
		this.locigCommon(null, tapped, key || (tapped?.name ?? ""), "");
	}

	/** A step of a chain that reports to the level. */
	eventCall(dragged: Node, target: Node, key: string, data?: string): void {
		this.locigCommon(dragged, target, key, data);
	}

	/** A drop, as a chain reports it. */
	TriggerCall(dragged: Node, target: Node, key: string, data?: string): void {
		this.locigCommon(dragged, target, key, data);
	}

	/** A drop, as the dragged item reports it. */
	DargCall(dragged: Node, target: Node, key: string, data?: string): void {
		this.locigCommon(dragged, target, key, data);
	}

	/** A swipe over a node. */
	TouchInputHandlerCall(swiped: Node, data?: string): void {
		this.locigCommon(null, swiped, swiped.name, data);
	}

	/**
	 * An item has been picked up (its wiring says "0") or let go: its first child, shown meanwhile, is how it looks in
	 * the hand. Tells whether it is held.
	 */
	protected showHeld(event: TouchLike, data: string): boolean {
		const isHeld = data === "0";
		const [inHand, atRest] = touchedNode(event)?.children ?? [];
		if (inHand) inHand.active = isHeld;
		if (atRest) atRest.active = !isHeld;
		return isHeld;
	}

	/** Lists the figures beneath a node. */
	getAllSkeletonComponents(node: Node): void {
		for (const one of [node, ...node.descendants()]) {
			const skeleton = one.get(Skeleton);
			if (skeleton) this.skeletonComponents.push(skeleton);
		}
	}

	/** The figure on the node of that name, anywhere in the level. */
	findSkeletonComponentByName(name: string): Skeleton | undefined {
		if (!this.skeletonComponents.length) this.getAllSkeletonComponents(this.node);
		return this.skeletonComponents.find((skeleton) => skeleton.node.name === name);
	}

	/** A figure by its name, anywhere in the level, or by its path on the map. */
	protected figure(path: string): Skeleton | null {
		return this.findSkeletonComponentByName(path) ?? super.figure(path);
	}

	/** A whole number between two others, both included. */
	getRandomNumber(a: number, b: number): number {
		return MathUtil.randomNum(Math.min(a, b), Math.max(a, b));
	}
}
