import {
	instantiate,
	Mask,
	type Node,
	type NodeSpec,
	type Point,
	type TouchEvent,
	tween,
} from "../../engine";

import {
	numbered,
	type PhysicsStageForms,
	PhysicsStageFrame,
} from "../scripts/frames/pour/PhysicsStageFrame";

/** The sand: so many columns and rows of cells, from the left and from the top. */
const SAND = { columns: 13, rows: 16, cell: 40, left: -250, top: 50 };
/**
 * How far beside the finger a cell falls to pieces, and the hole that it leaves: what looks open is open. With less reach some
 * ways would be a cell wide, and drops get stuck there.
 */
const DIG = { reach: 30, hole: 28.5 };
/** So many pixels lie between two places at which a quick finger digs. */
const STEP = 25;
/** Two slides close the way out within so many seconds. */
const CLOSING = { seconds: 60, box4: -120, box7: 140 };

/** Drops lie on sand, and a finger digs their way out while it is closing. */
export class Level9011 extends PhysicsStageFrame {
	/** The drop, and a cell of the sand. */
	vacancy: NodeSpec | null = null;
	shazi: NodeSpec | null = null;
	protected override stage: Partial<PhysicsStageForms> = {
		pinned: numbered("box", 10),
		pour: {
			jets: [
				{ into: "box", body: () => this.vacancy, at: { x: 0, y: 0 }, scale: () => 0.6 + Math.random() / 2 },
			],
			repeat: 15,
			delay: 0,
		},
		introDelay: 1,
		goal: { containers: ["box"], line: -1140, count: 100 },
		limit: CLOSING.seconds,
		lastLines: { won: [1], lost: [2] },
	};
	private sand: Node[] = [];
	/** Where the finger was last: a quick one leaves no gaps. */
	private last: Point | null = null;

	override onLoad(): void {
		super.onLoad();
		this.sand = Array.from({ length: SAND.columns * SAND.rows }, (_, i) => this.cellAt(i)).filter(
			(one) => !!one,
		);
		for (const event of ["touchstart", "touchmove", "touchend"]) this.node.on(event, this.dig, this);
		for (const event of ["touchend", "touchcancel"]) this.node.on(event, this.letGo, this);
	}

	private cellAt(number: number): Node | null {
		if (!this.shazi) return null;
		const cell = instantiate(this.shazi);
		const [column, row] = [Math.floor(number / SAND.rows), number % SAND.rows];
		cell.setPosition(SAND.left + column * SAND.cell, SAND.top - row * SAND.cell);
		this.mapNode.addChild(cell);
		return cell;
	}

	private dig(event: TouchEvent): void {
		const to = this.node.toLocal(event.location);
		const from = this.last ?? to;
		const steps = Math.max(1, Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / STEP));
		for (let i = 1; i <= steps; i++)
			this._addCircle({
				x: from.x + ((to.x - from.x) * i) / steps,
				y: from.y + ((to.y - from.y) * i) / steps,
			});
		this.last = to;
	}

	private letGo(): void {
		this.last = null;
	}

	/** Digs at one place. */
	_addCircle({ x, y }: Point): void {
		const sand = this.thing("sand")?.get(Mask);
		for (const cell of this.sand) {
			if (!cell.active || Math.abs(cell.x - x) > DIG.reach || Math.abs(cell.y - y) > DIG.reach) continue;
			cell.active = false;
			sand?.addCircle(cell.x, cell.y, DIG.hole);
		}
	}

	protected override opening(): void {
		super.opening();
		for (const name of ["box4", "box7"] as const) {
			const slide = this.thing(name);
			if (slide) tween(slide).by(CLOSING.seconds, { x: CLOSING[name] }).start();
		}
	}

	override winCall(): void {
		super.winCall();
		const cloud = this.thing("relieved");
		if (cloud) cloud.active = true;
		this.playSpine(this.figure("nv"), "idle2", true);
	}

	override loseCall(): void {
		super.loseCall();
		this.playSpine(this.figure("nv"), "idle3", true);
	}
}
