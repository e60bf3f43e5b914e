import type { NodeSpec } from "../../engine";

import {
	numbered,
	type PhysicsStageForms,
	PhysicsStageFrame,
} from "../scripts/frames/pour/PhysicsStageFrame";

/** Eggs lie on four stones, and each stone on two columns of tiles: it falls away when both are empty. */
export class Level9010 extends PhysicsStageFrame {
	/** An egg, and those of another mood. */
	vacancy: NodeSpec | null = null;
	fearful: NodeSpec | null = null;
	cheeky: NodeSpec | null = null;
	private batches = 0;
	protected override stage: Partial<PhysicsStageForms> = {
		pinned: [...numbered("box", 4), ...numbered("shitou", 4)],
		pour: {
			jets: [
				{
					into: "boxContainer1",
					// Every second batch is calm.
					body: () => [this.vacancy, this.fearful, this.vacancy, this.cheeky][this.batches++ % 4],
					// All over the stones.
					at: () => ({ x: 520 * (Math.random() - 0.5), y: -600 }),
					scale: () => 0.7 + 0.3 * Math.random(),
				},
			],
			repeat: 10,
			delay: 0,
		},
		movesAddTime: true,
		check: { period: 1000, delay: 2 },
		goal: { containers: ["boxContainer1"], line: -1150, count: 70 },
		lastLines: { won: [1] },
	};

	override winCall(): void {
		super.winCall();
		this.comeForward("nv", "idle3");
	}
}
