import {
	numbered,
	type PhysicsStageForms,
	PhysicsStageFrame,
} from "../scripts/frames/pour/PhysicsStageFrame";

/** How far a tap lifts the gate. */
const LIFT = 50;

/** Two fluids wait behind gates: the first one has to reach its place, the second one must not get there. */
export abstract class TwoLiquidFrame extends PhysicsStageFrame {
	/** What "yeye" does at the end. */
	protected abstract readonly endings: { won: string; lost: string };

	/** What these levels have in common: so many fixed boxes, and keys that the player moves. */
	protected gates(boxes: number, keys: readonly string[]): Partial<PhysicsStageForms> {
		return {
			pinned: [...numbered("box", boxes), ...keys],
			waters: { names: ["water1", "water2"], delay: 0 },
			check: { period: 2000, delay: 0 },
			lastLines: { won: [1], lost: [2] },
		};
	}

	/** Lifts the gate "key4", where there is one. */
	upMoveKey(): void {
		const gate = this.mapNode.child("key4");
		if (gate) gate.y += LIFT;
	}

	override winCall(): void {
		super.winCall();
		this.playSpine(this.figure("yeye"), this.endings.won, true);
	}

	override loseCall(...lines: number[]): void {
		super.loseCall(...lines);
		this.playSpine(this.figure("yeye"), this.endings.lost, true);
	}

	override onDisable(): void {
		super.onDisable();
		this.water("water1")?.ResetParticleGroup();
		this.water("water2")?.ResetParticleGroup();
	}
}
