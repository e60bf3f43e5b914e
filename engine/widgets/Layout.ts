import { engine } from "../core/engine";
import type { Node } from "../core/node";
import { widget } from "./widget";

/** Layouts that have something to place before the next draw. */
let waiting = new Set<Layout>();

/**
 * Places the shown children of its node, in their order, when the list, a size or a setting has changed.
 * A child that a script moves stays where it was put until then.
 */
export class Layout extends widget({
	/** Side by side, one above the other, or in rows that break at the node's width. */
	kind: "row" as "row" | "column" | "grid",
	spacingX: 0,
	spacingY: 0,
	paddingLeft: 0,
	paddingRight: 0,
	paddingTop: 0,
	paddingBottom: 0,
	/** Makes the node as large as its content: a row its width, a column and a grid their height. */
	grow: false,
}) {
	private watched: readonly Node[] = [];

	override onEnable(): void {
		this.node.on("children", this.listChanged, this);
		this.node.on("size", this.wait, this);
		this.listChanged();
	}

	override onDisable(): void {
		this.node.off("children", undefined, this);
		this.node.off("size", undefined, this);
		this.watch([]);
		waiting.delete(this);
	}

	/** Places the children now instead of before the next draw. */
	place(): void {
		waiting.delete(this);
		const shown = this.node.children.filter((child) => child.active);
		if (this.kind === "row") this.placeRow(shown);
		else if (this.kind === "column") this.placeColumn(shown);
		else this.placeGrid(shown);
	}

	protected override settingChanged(): void {
		if (this.life.on) this.wait();
	}

	private wait(): void {
		waiting.add(this);
	}

	private listChanged(): void {
		this.watch(this.node.children);
		this.wait();
	}

	private watch(children: readonly Node[]): void {
		if (children === this.watched) return;
		for (const child of this.watched) child.off("size", undefined, this);
		for (const child of children) child.on("size", this.wait, this);
		this.watched = children;
	}

	private placeRow(shown: readonly Node[]): void {
		const { node, spacingX, paddingLeft, paddingRight } = this;
		const content = lengthOf(shown, "width", spacingX);
		if (this.grow) node.width = paddingLeft + content + paddingRight;
		let x = paddingLeft - node.anchorX * node.width;
		for (const child of shown) {
			child.x = x + child.anchorX * child.width;
			x += child.width + spacingX;
		}
	}

	private placeColumn(shown: readonly Node[]): void {
		const { node, spacingY, paddingTop, paddingBottom } = this;
		const content = lengthOf(shown, "height", spacingY);
		if (this.grow) node.height = paddingTop + content + paddingBottom;
		let y = (1 - node.anchorY) * node.height - paddingTop;
		for (const child of shown) {
			child.y = y - (1 - child.anchorY) * child.height;
			y -= child.height + spacingY;
		}
	}

	private placeGrid(shown: readonly Node[]): void {
		const { node, spacingX, spacingY, paddingLeft, paddingTop, paddingBottom } = this;
		const rows = this.breakRows(shown);
		const heights = rows.map((row) => Math.max(...row.map((child) => child.height)));
		const content = heights.reduce((sum, height) => sum + height + spacingY, -spacingY);
		if (this.grow) node.height = paddingTop + (rows.length ? content : 0) + paddingBottom;
		let y = (1 - node.anchorY) * node.height - paddingTop;
		rows.forEach((row, i) => {
			let x = paddingLeft - node.anchorX * node.width;
			for (const child of row) {
				child.setPosition(x + child.anchorX * child.width, y - (1 - child.anchorY) * child.height);
				x += child.width + spacingX;
			}
			y -= heights[i] + spacingY;
		});
	}

	private breakRows(shown: readonly Node[]): Node[][] {
		const room = this.node.width - this.paddingLeft - this.paddingRight;
		const rows: Node[][] = [];
		let x = 0;
		for (const child of shown) {
			if (rows.length === 0 || x + child.width > room + 1e-6) {
				rows.push([]);
				x = 0;
			}
			rows.at(-1)?.push(child);
			x += child.width + this.spacingX;
		}
		return rows;
	}
}

function lengthOf(nodes: readonly Node[], side: "width" | "height", spacing: number): number {
	return nodes.reduce((sum, node) => sum + node[side], 0) + Math.max(0, nodes.length - 1) * spacing;
}

/** A layout that grows changes what lies round it: the inner ones go first, and each goes again when it must. */
function placeAll(): void {
	for (let round = 0; waiting.size > 0 && round < 10; round++) {
		const now = [...waiting].sort((a, b) => depth(b.node) - depth(a.node));
		waiting = new Set();
		for (const layout of now) layout.place();
	}
}

function depth(node: Node): number {
	let count = 0;
	for (let up = node.parent; up; up = up.parent) count++;
	return count;
}

engine.during("layout", placeAll);
engine.onReset(() => waiting.clear());
