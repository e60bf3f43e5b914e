import type { NodeSpec } from "../../engine";
import {
	numbered,
	type PhysicsStageForms,
	PhysicsStageFrame,
	twoJets,
} from "../scripts/frames/pour/PhysicsStageFrame";

/** Balls come from two sides at once, and all that counts is how many get through. */
export class Level9005 extends PhysicsStageFrame {
	/** The ball. */
	vacancy: NodeSpec | null = null;
	protected override stage: Partial<PhysicsStageForms> = {
		pinned: numbered("box", 10),
		pour: {
			jets: twoJets(
				"boxContainer1",
				() => this.vacancy,
				0.6,
				(gum) => this.wearsAnyOf(gum, "img/gum_", 5),
			),
			repeat: 6,
			delay: 0,
		},
		movesAddTime: true,
		goal: { containers: ["boxContainer1"], line: -460, count: 100 },
		playsItself: true,
		lastLines: { won: [2] },
	};

	protected override intro(done: () => void): void {
		this.say(1, done);
	}

	override winCall(): void {
		super.winCall();
		this.comeForward("nv", "idle2");
	}
}
