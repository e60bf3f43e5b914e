import { instantiate, type Node } from "../../../engine";
import type { AssetsManager } from "./AssetsManager";

/** Hands out the small effect nodes that are used again and again: "circle", "light", "hand", "errorTime", "tap". */
export class PoolManager {
	private pools = new Map<string, Node[]>();

	constructor(private readonly assets: Pick<AssetsManager, "loadSinglePool">) {}

	init(): void {
		this.pools = new Map();
	}

	/** Hands over a node without a parent, always in a later frame. */
	getPool(name: string, done: (node: Node) => void): void {
		this.assets.loadSinglePool(name, (prefab) => {
			if (!prefab) return;
			const free = this.pools.get(name) ?? [];
			this.pools.set(name, free);
			done(free.pop() ?? instantiate(prefab));
		});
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
}
