import { Body, instantiate, KeyframeClips, type NodeSpec, tween } from "../../engine";
import {
	numbered,
	type PhysicsStageForms,
	PhysicsStageFrame,
	twoJets,
} from "../scripts/frames/pour/PhysicsStageFrame";

/** So long a dragon needs for its way, and the player has not more. */
const SECONDS = 60;

/** So fast a ball is in its mouth, and so soon it sets out. */
const SWALLOW = { seconds: 0.4, within: 1.4 };

/** A dragon crawls round the tank and grows by a link a second; the balls have to be down before it has come round. */
export class Level9009 extends PhysicsStageFrame {
	/** The ball, and a link of the dragon. */
	vacancy: NodeSpec | null = null;
	dragonBody: NodeSpec | null = null;
	protected override stage: Partial<PhysicsStageForms> = {
		pinned: numbered("box", 4),
		pour: { jets: twoJets("boxContainer1", () => this.vacancy, 0.7), repeat: 6, delay: 0 },
		goal: { containers: ["boxContainer1"], line: -425, count: 100 },
		limit: SECONDS,
		lastLines: { won: [1], lost: [2] },
	};
	private links = 0;

	protected override intro(done: () => void): void {
		done();
		this.dragonStart();
	}

	/** Its head sets out, and each link follows a second later. */
	dragonStart(): void {
		this.thing("longTop")?.get(KeyframeClips)?.play("headMove");
		this.every(1, this.grow, SECONDS);
	}

	private grow(): void {
		const dragon = this.thing("dragon");
		if (!dragon || !this.dragonBody) return;
		const link = instantiate(this.dragonBody);
		link.name = `dragonBody${this.links}`;
		dragon.addChild(link, -1 - this.links);
		this.links++;
		link.get(KeyframeClips)?.play("headMove");
	}

	/** It stays where it is, and nothing else does. */
	stopDragon(): void {
		this.cancel(this.grow);
		for (const part of [this.thing("longTop"), ...(this.thing("dragon")?.children ?? [])])
			part?.get(KeyframeClips)?.stop();
	}

	/** All that there is flies into its mouth. */
	private swallowAll(): void {
		const head = this.thing("longTop");
		const balls = this.thing("boxContainer1");
		if (!head || !balls) return;
		const mouth = balls.toLocal(head.toWorld());
		for (const ball of balls.children.slice(1)) {
			const body = ball.get(Body);
			if (body) body.enabled = false;
			tween(ball)
				.wait(SWALLOW.within * Math.random())
				.to(SWALLOW.seconds, { ...mouth, scale: 0 })
				.start();
		}
	}

	override winCall(): void {
		super.winCall();
		this.stopDragon();
		this.show("longTop/treat");
		// Whoever waits at the tank may stand before it.
		const head = this.thing("longTop");
		if (head) head.zIndex = 1;
		this.playSpine(this.figure("ren"), "idle2win", true);
	}

	override loseCall(): void {
		super.loseCall();
		this.stopDragon();
		this.swallowAll();
		const somebody = this.figure("ren");
		this.playSpine(somebody, "lose", false, () => this.playSpine(somebody, "idle3lose", true));
	}
}
