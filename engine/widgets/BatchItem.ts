import { Component } from "../core/component";
import { meets } from "../core/geometry";
import type { Node } from "../core/node";
import { Mask } from "./Mask";

/**
 * For a container of many items that are made alike: their like nodes are drawn one after another, all first ones, then
 * all second ones and so on, which lets the renderer join them. Nobody but the painter sees that order.
 */
export class BatchItem extends Component {
	static readonly settings: readonly string[] = ["culling"];

	/** Items outside of this node's rectangle aren't drawn. */
	culling: Node | null = null;
	/** What is drawn one after another, as the latest frame had it: the items themselves come first. */
	queue: Node[][] = [];

	/** Looks anew at what there is to draw. */
	regroup(): void {
		const window = this.culling?.ownWorldBox();
		this.queue = [];
		for (const item of this.node.children) {
			if (!item.active || item.opacity <= 0 || (window && !meets(item.ownWorldBox(), window))) continue;
			this.queueUp(item, 0);
		}
	}

	/** Adds a node and what lies beneath it, hidden ones too: the others keep their places. Returns the next place. */
	private queueUp(node: Node, place: number): number {
		this.queue[place] ??= [];
		this.queue[place].push(node);
		let next = place + 1;
		// What a mask clips stays with it.
		if (!node.get(Mask)) for (const child of node.children) next = this.queueUp(child, next);
		return next;
	}
}
