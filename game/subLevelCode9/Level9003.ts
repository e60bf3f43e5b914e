import { Body, type Contact, type NodeSpec, tween } from "../../engine";
import {
	numbered,
	type PhysicsStageForms,
	PhysicsStageFrame,
} from "../scripts/frames/pour/PhysicsStageFrame";
import { shakeHead } from "../scripts/toolkit/gestures";

const EATERS = ["box13", "box14"] as const;
/** How much rounder they are at the end, standing on the same ground. */
const FAT = { wide: 0.4, high: 0.45, up: 31, inwards: 34, seconds: 0.6 };

/** Two kinds of beans lie on a thick board; who waits at the bottom eats those that he can reach. */
export class Level9003 extends PhysicsStageFrame {
	/** The two kinds. */
	ball1: NodeSpec | null = null;
	ball2: NodeSpec | null = null;
	protected override stage: Partial<PhysicsStageForms> = {
		pinned: [...numbered("box", 4), ...EATERS],
		pour: {
			jets: [
				{ into: "boxContainer1", body: () => this.ball1, at: { x: 0, y: 0 } },
				{ into: "boxContainer2", body: () => this.ball2, at: { x: 0, y: 0 } },
			],
			repeat: 6,
			delay: 1,
		},
		goal: { containers: ["boxContainer1", "boxContainer2"], line: -680, count: 100 },
		playsItself: true,
		lastLines: { won: [3] },
	};

	override onLoad(): void {
		super.onLoad();
		for (const name of EATERS) {
			const body = this.thing(name)?.get(Body);
			if (body) body.onBeginContact = (contact) => this.onBeginContact(contact);
		}
	}

	/** Something has come too near: it is eaten. */
	onBeginContact({ self, other }: Contact): void {
		other.node.active = false;
		shakeHead(self.node);
	}

	protected override intro(done: () => void): void {
		this.say(1, 2, done);
	}

	override winCall(): void {
		super.winCall();
		// Beside the two, so that both are seen.
		this.comeForward("nai_nai", "idle2", 0.84);
		for (const name of EATERS) {
			const eater = this.thing(name);
			if (!eater) continue;
			const x = -Math.sign(eater.x) * FAT.inwards;
			tween(eater).by(FAT.seconds, { x, y: FAT.up, scaleX: FAT.wide, scaleY: FAT.high }).start();
		}
	}
}
