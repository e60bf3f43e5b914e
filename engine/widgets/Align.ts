import { Component } from "../core/component";
import { engine } from "../core/engine";
import type { Rect } from "../core/geometry";
import type { Node } from "../core/node";

/** Keeps its node at the edges of the screen, or makes it fill the screen, whatever its shape. */
export class Align extends Component {
	static readonly settings: readonly string[] = ["left", "right", "top", "bottom", "fill", "within"];

	/** Margins; null leaves that side free. */
	left: number | null = null;
	right: number | null = null;
	top: number | null = null;
	bottom: number | null = null;
	/** Covers the whole rectangle. */
	fill = false;
	/** Measures from this node's rectangle instead of the visible part of the world. */
	within: Node | null = null;

	override onEnable(): void {
		engine.scene.on("resize", this.apply, this);
		this.apply();
	}

	override onDisable(): void {
		engine.scene.off("resize", this.apply, this);
	}

	/** Places the node by its margins. */
	apply(): void {
		const { node, left, right, top, bottom } = this;
		const box = this.room();
		if (this.fill) node.setSize(box.width, box.height);
		const width = node.width * Math.abs(node.scaleX);
		const height = node.height * Math.abs(node.scaleY);
		if (this.fill || left !== null) node.x = box.x + (left ?? 0) + node.anchorX * width;
		else if (right !== null) node.x = box.x + box.width - right - (1 - node.anchorX) * width;
		if (this.fill || bottom !== null) node.y = box.y + (bottom ?? 0) + node.anchorY * height;
		else if (top !== null) node.y = box.y + box.height - top - (1 - node.anchorY) * height;
	}

	/** The rectangle in which the node is placed, in its parent's space. */
	private room(): Rect {
		const box = this.within?.worldBox() ?? engine.view;
		const parent = this.node.parent ?? engine.scene;
		const a = parent.toLocal(box);
		const b = parent.toLocal({ x: box.x + box.width, y: box.y + box.height });
		return {
			x: Math.min(a.x, b.x),
			y: Math.min(a.y, b.y),
			width: Math.abs(b.x - a.x),
			height: Math.abs(b.y - a.y),
		};
	}
}
