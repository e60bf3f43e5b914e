import { Component, instantiate, type Node, type NodeSpec, report, stopTweens } from "../../../engine";
import type { Tile } from "./Tile";

/** What a node's components may do when it is laid aside, and when it comes back. */
type Reusable = Partial<Pick<Tile, "unuse" | "reuse">>;

/** How many free tiles are kept. */
const MOST = 30;

/** Keeps tiles that have left the board for the next ones. */
export class PoolsManager extends Component {
	static instance: PoolsManager | null = null;

	tilePrefab: NodeSpec | null = null;
	/** Free tiles; they have no parent. */
	readonly tilePool: Node[] = [];

	override start(): void {
		PoolsManager.instance = this;
	}

	override onDestroy(): void {
		for (const node of this.tilePool) node.destroy();
		this.tilePool.length = 0;
		if (PoolsManager.instance === this) PoolsManager.instance = null;
	}

	/** A tile, free or new. */
	static get(): Node | null {
		const { instance } = PoolsManager;
		const free = instance?.tilePool.pop();
		if (free) {
			for (const one of free.allComponents) (one as Reusable).reuse?.();
			return free;
		}
		if (instance?.tilePrefab) return instantiate(instance.tilePrefab);
		report("the board has no tiles: its level lacks a PoolsManager with a prefab");
		return null;
	}

	/** Takes a tile that is no longer needed. */
	static put(node: Node): void {
		const pool = PoolsManager.instance?.tilePool;
		stopTweens(node);
		if (!pool || !node.valid || pool.length >= MOST) {
			node.destroy();
			return;
		}
		node.removeFromParent();
		for (const one of node.allComponents) (one as Reusable).unuse?.();
		pool.push(node);
	}
}
