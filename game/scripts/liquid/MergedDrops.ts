import { Body, type Circle, Component, Mask, type Node } from "../../../engine";

/** What a drop may move before the water is drawn anew. */
const STILL = 0.4;

/** Shows what lies beneath its node only where drops are, so that they run together to one water with one surface. */
export class MergedDrops extends Component {
	/** Whatever rolls or falls in it is a drop. */
	drops: Node | null = null;
	/** How far each drop reaches: wider than it rolls, or one would see between them. */
	reach = 25;
	/** So much lower than the drops: what lies behind looks out above it, as light on the surface. */
	lower = 0;

	override update(): void {
		const { node, drops, reach, lower } = this;
		const mask = node.get(Mask);
		if (!mask || !drops?.valid) return;
		const from = node.toLocal(drops.toWorld({ x: 0, y: 0 }));
		const now = drops.children
			.filter((one) => one.get(Body))
			.map(({ x, y }) => ({ x: from.x + x, y: from.y + y - lower, radius: reach }));
		if (hasMoved(mask.circles ?? [], now)) mask.circles = now;
	}
}

const hasMoved = (before: readonly Circle[], now: readonly Circle[]) =>
	before.length !== now.length ||
	now.some(({ x, y }, i) => Math.abs(x - before[i].x) > STILL || Math.abs(y - before[i].y) > STILL);
