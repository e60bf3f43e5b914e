import type { Node } from "./node";

/** The part of the scene that stands still while the rest goes on, as a level does behind its menu. */
class Held {
	/** Told after another part is held, or none. */
	readonly onChange: (() => void)[] = [];
	private top: Node | null = null;

	/** The node that is held with everything beneath it. */
	get node(): Node | null {
		return this.top;
	}
	set node(node: Node | null) {
		if (node === this.top) return;
		this.top = node;
		for (const notice of this.onChange) notice();
	}

	/** Whether a node stands still. */
	has(node: Node | null | undefined): boolean {
		return !!this.top && !!node && (node === this.top || this.top.holdsNode(node));
	}
}

export const held = new Held();
