import { Component, type Drawing, type Node } from "../../engine";

/** The cord of a vacuum cleaner: it hangs between the machine and its head while the player holds that. */
export class TouchMove4216 extends Component {
	/** Draws the cord, from its own node. */
	graphics: Drawing | null = null;
	/** Where the cord ends. */
	tarPos: Node | null = null;
	/** Shown while no cord is drawn, and while one is. */
	xichenqisheng: Node | null = null;
	tou: Node | null = null;

	DrawLineStart(): void {
		this.swap(true);
	}

	DrawLineStay(): void {
		const { graphics, tarPos } = this;
		if (!graphics || !tarPos) return;
		const end = graphics.node.toLocal(tarPos.toWorld());
		graphics.clear();
		graphics.lineWidth = 8;
		graphics.moveTo(0, 0);
		graphics.lineTo(end.x, end.y);
		graphics.stroke();
	}

	DrawLineEnd(): void {
		if (!this.graphics) return;
		this.swap(false);
		this.graphics.clear();
	}

	private swap(isDrawn: boolean): void {
		if (!this.graphics) return;
		if (this.xichenqisheng) this.xichenqisheng.active = !isDrawn;
		if (this.tou) this.tou.active = isDrawn;
	}
}
