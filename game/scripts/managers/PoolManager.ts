import { instantiate, type Node, type NodeSpec } from "../../../engine";
import type { AssetsManager } from "./AssetsManager";

/** Hands out the small effect nodes that are used again and again: "circle", "light", "hand", "errorTime", "tap". */
export class PoolManager {
	private pools = new Map<string, Node[]>();

	constructor(private readonly assets: Pick<AssetsManager, "loadSinglePool">) {}

	init(): void {
		this.pools = new Map();
	}

	/** Hands over a node without a parent, always in a later frame. Only the promise tells of a failure. */
	getPool(name: string, done?: (node: Node) => void): Promise<Node> {
		let node: Node;
		const take = (prefab: NodeSpec) => {
			const free = this.pools.get(name) ?? [];
			this.pools.set(name, free);
			node = free.pop() ?? instantiate(prefab);
			done?.(node);
		};
		const coming = this.assets.loadSinglePool(name, take).then(() => node);
		// Who only waits for a small effect does without it.
		coming.catch(() => {});
		return coming;
	}

	/** Takes a node back into the pool of its name. */
	putNode(node: Node): void {
		const free = this.pools.get(node.name);
		if (!free) {
			console.warn("putNode 对象池不存在：", node.name);
			node.destroy();
			return;
		}
		node.removeFromParent();
		if (node.valid && !free.includes(node)) free.push(node);
	}

	/** Destroys the nodes that wait in a pool, and the pool. */
	clearPool(name: string): void {
		const free = this.pools.get(name);
		if (!free) console.warn("err 对象池不存在：", name);
		for (const node of free ?? []) node.destroy();
		this.pools.delete(name);
	}
}
