import { Body, type Node, type NodeSpec, tween } from "../../engine";
import {
	numbered,
	type PhysicsStageForms,
	PhysicsStageFrame,
} from "../scripts/frames/pour/PhysicsStageFrame";

/** "box7" must not be pushed further to the left than this. */
const EDGE = -155;
/** What is still missing to a fall. */
const SLIP = -70;
/** So far down reaches who hangs from the shelf. */
const HUNG = 200;
/** The wall of the tank is near there. */
const ASHORE = 70;

/** Balls lie on the board; as many as can must fall through, and none may push "box7" off its shelf. */
export class Level9001 extends PhysicsStageFrame {
	/** The ball. */
	vacancy: NodeSpec | null = null;
	protected override stage: Partial<PhysicsStageForms> = {
		pinned: numbered("box", 7),
		pour: {
			jets: [
				{ into: "box", body: () => this.vacancy, at: { x: 0, y: 0 }, dress: (body) => this.dressed(body) },
			],
			repeat: 12,
			delay: 0,
		},
		movesAddTime: true,
		goal: { containers: ["box"], line: -405, count: 100 },
		playsItself: true,
		lastLines: { won: [4], lost: [3] },
	};

	/** How each of them looks, if they differ. */
	protected dressed(_body: Node): void {}

	protected override opening(): void {
		super.opening();
		this.playSpine(this.figure("nv1"), "idle2", true);
	}

	protected override intro(done: () => void): void {
		this.playSpine(this.figure("nv1"), "idle", true);
		this.say(2, done);
	}

	protected override isLost(): boolean {
		const box = this.mapNode.child("box7");
		return box !== null && box.x <= EDGE;
	}

	override winCall(): void {
		super.winCall();
		this.holdFast();
		const box = this.thing("box7");
		// Whatever still comes down falls behind it.
		if (box) box.zIndex = 1;
		this.comeForward("nv1", "idle3", 0.84);
		this.show("box7/prize");
	}

	/** Nothing that still comes down pushes "box7" off: it is fixed from the next frame on. */
	private holdFast(): void {
		const body = this.thing("box7")?.get(Body);
		if (!body) return;
		body.enabled = false;
		body.free = false;
		this.after(0, () => {
			body.enabled = true;
		});
	}

	/** It falls, so that one sees what has gone wrong. */
	override loseCall(): void {
		super.loseCall();
		const box = this.mapNode.child("box7");
		if (box) tween(box).by(0.25, { x: SLIP }).start();
		// Who has hung from the shelf comes to sit on the ground.
		const hanging = box?.child("hangs");
		if (hanging) tween(hanging).by(0.4, { x: ASHORE, y: HUNG }).start();
		this.playSpine(this.figure("nv1"), "idle2", true);
	}
}
