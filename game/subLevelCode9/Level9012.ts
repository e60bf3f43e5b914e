import { stopTweens, tween } from "../../engine";

import { GameApp } from "../scripts/app/GameApp";
import { type PhysicsStageForms, PhysicsStageFrame } from "../scripts/frames/pour/PhysicsStageFrame";

/** How far the lift rises with each check, and how high a row of tiles is. */
const RISE = 8;
const ROW = 80;
/** So many checks have to be stood: a minute and a half. */
const CHECKS = 180;
const CHECKS_A_SECOND = 2;
/** How low the spikes reach, and how much room she needs to stand and to duck. */
const SPIKES = 390;
const [STANDING, DUCKING] = [490, 340];
/** How much she has of it when she lies, and how flat she can be pressed. */
const [LYING, FLAT] = [250, 0.3];

/** Somebody stands on a pile of tiles that rises towards the ceiling: rows that are cleared bring her down again. */
export class Level9012 extends PhysicsStageFrame {
	protected override stage: Partial<PhysicsStageForms> = {
		movesAddTime: true,
		introDelay: 1,
		check: { period: 500, delay: 1 },
		lastLines: { won: [1], lost: [2] },
	};
	/** The lift must stay below this. */
	maxHeight = 230;
	private checks = 0;
	private stance = "idle";

	/** Nothing falls here but tiles. */
	protected override startPhysics(): void {}

	override onLoad(): void {
		super.onLoad();
		GameApp.eventManager.on("falldown", this.fallDown, this);
	}

	/** Rows at the top have become empty: she sinks by them, and has so much more room. */
	fallDown(rows: number): void {
		for (const name of ["up/shenjiangtai", "up/nv"]) {
			const node = this.thing(name);
			if (node)
				tween(node)
					.by(0.1, { y: -ROW * rows })
					.start();
		}
		this.maxHeight += ROW * rows;
	}

	override checkWin(): void {
		const up = this.thing("up");
		if (!up) return;
		const { y } = up;
		stopTweens(up);
		tween(up)
			.to(0.5, { y: y + RISE })
			.start();
		this.checks++;
		this.mindSpikes(y);
		this.write(this.thing("display/seconds"), `${Math.ceil((CHECKS - this.checks) / CHECKS_A_SECOND)}`);
		if (y >= this.maxHeight) this.loseCall();
		else if (this.checks === CHECKS) this.winCall();
	}

	/** The less room there is above her, the lower she gets. */
	private mindSpikes(y: number): void {
		const girl = this.thing("up/nv");
		if (!girl) return;
		const room = SPIKES - y - girl.y;
		const stance = room > STANDING ? "idle" : room > DUCKING ? "ducks" : "idle2";
		const pressed = stance === "idle2" ? Math.max(FLAT, Math.min(1, room / LYING)) : 1;
		tween(girl)
			.to(0.5, { scaleY: girl.scaleX * pressed })
			.start();
		if (stance === this.stance) return;
		this.stance = stance;
		this.playSpine(this.figure("nv"), stance, true);
	}

	override winCall(): void {
		super.winCall();
		this.show("up", false);
		this.show("nv1");
		this.playSpine(this.figure("nan"), "idle3", true);
	}

	override loseCall(): void {
		super.loseCall();
		this.playSpine(this.figure("nv"), "idle2", true);
		this.playSpine(this.figure("nan"), "idle2", true);
	}
}
