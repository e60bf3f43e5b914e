import type { Node, Skeleton } from "../../engine";
import { GameApp } from "../scripts";
import { type StageForms, StageFrame } from "../scripts/frames/shared/StageFrame";
import { BaseCallBack } from "../scripts/toolkit/BaseCallBack";

/** What a drop on each target says and counts as, and whose mood it changes for good. */
const DROPS: Readonly<Record<string, { line: number; answer: number; flag?: 1 | 2 | 4 }>> = {
	xiezi: { line: 2, answer: 1 },
	st: { line: 3, answer: 2 },
	huazhunagpin: { line: 4, answer: 3 },
	niunai: { line: 5, answer: 4 },
	tf: { line: 6, answer: 5 },
	bao: { line: 7, answer: 6, flag: 2 },
	st2: { line: 8, answer: 7, flag: 1 },
	bingqilin: { line: 9, answer: 8 },
	zhuozi: { line: 10, answer: 9 },
	nanren: { line: 11, answer: 10, flag: 4 },
};

/** Which flag changes the mood of each figure, and to what. */
const MOODS = [
	{ flag: 2, mood: "idle4066_7" },
	{ flag: 1, mood: "idle4066_8" },
	{ flag: 2, mood: "idle4066_7" },
	null,
	{ flag: 4, mood: "idle4066_11" },
];

/** A home is made ready for a mother-to-be: ten things get their better counterpart. */
export class Level4066 extends StageFrame {
	protected forms: Partial<StageForms> = { mask: "keep", speech: "releaseMask", winOnReport: false };
	protected total = 10;
	/** The five figures. */
	nv: Skeleton[] = [];
	spineState = [0, 0, 0, 0, 0];

	/** A drop on a target. */
	PlaySound(_dragged: Node | null, target: Node | null, _key: string): void {
		const drop = DROPS[target?.name ?? ""];
		if (drop) {
			this.ShowSpeak(drop.line);
			this.Score(drop.answer);
			if (drop.flag) this.spineState[drop.flag] = 1;
		}
		this.PlayAllSpine();
		GameApp.audioManager.playEffect("yes");
	}

	ShowSpeak(line: number): void {
		this.say(line, () => this.checkWin());
	}

	Score(answer: number): void {
		this.updateTipsArray(answer);
		if (this.allRight()) this.settle();
	}

	PlayAllSpine(): void {
		for (const [i, skeleton] of this.nv.entries()) {
			const change = MOODS[i];
			this.playSpine(skeleton, change && this.spineState[change.flag] ? change.mood : "idle", true);
		}
	}

	checkWin(): void {
		if (this.allRight()) this.win(0.8, 12, 13);
	}
}

/** Ends the chain of a drop: hands it to the level. */
export class CommonBack4066 extends BaseCallBack {
	level: Level4066 | null = null;

	Receive(dragged: Node | null, target: Node | null, key: string): void {
		this.level?.PlaySound(dragged, target, key);
	}

	clickCallBack(): void {
		this.node.active = false;
	}
}
