import { type Cues, dress, hide, run, say, show, start } from "../scripts/frames/cues";
import { type PropTarget, TokenTrayFrame } from "../scripts/frames/TokenTrayFrame";
import { swipe, type Touchable } from "../scripts/frames/touchables";

/** Twelve strange things in a room are looked into; the door must be the last one. */
export class Level4039 extends TokenTrayFrame {
	protected forms = { hides: "own", pans: false, total: 12, winDelay: 2, loseDelay: 2 } as const;
	protected intro = [1, 2];

	protected refusals = { chuang_dan: 18, spine_nv: 19, spine_nan: 20 };

	protected readonly propDict: Readonly<Record<string, PropTarget>> = {
		tou_fa: { sid: 3, aid: 1, found: [dress("girl", "tou_fa")] },
		ka_pian: { sid: 4, aid: 2, found: [run(() => this.showBaozhi())] },
		la_zhu_1: { sid: 5, aid: 3, found: this.reveals("la_zhu") },
		girl: { sid: 6, aid: 4, found: [start("girl", "idle2")] },
		xiang_zi: { sid: 7, aid: 5, found: [start("chuang", "idle3"), show("guan_cai")] },
		guan_cai: { sid: 8, aid: 6, found: [start("chuang", "idle4")] },
		hua: { sid: 9, aid: 7, found: [start("hua", "idle2")] },
		xiang_ji: { sid: 10, aid: 8, found: [start("xiang_ji", "idle2")] },
		wei_sheng_jian_1: { sid: 11, aid: 9, found: this.reveals("wei_sheng_jian") },
		chuang_lian_1: { sid: 12, aid: 10, found: this.reveals("chuang_lian") },
		fang_jian_1: { sid: 13, aid: 11, found: this.reveals("fang_jian") },
		men: { sid: 14, aid: 12, found: [start("men", "idle2")] },
	};

	protected touchables(): Touchable[] {
		const isCovered = () => !this.named("xiang_zi")?.active;
		return [swipe("chuang_dan", "up", () => this.liftSheet(), isCovered), ...super.touchables()];
	}

	private liftSheet(): void {
		this.perform([start("chuang", "idle2"), show("xiang_zi"), hide("chuang_dan")]);
	}

	/** Shows what a thing really is. */
	private reveals(name: string): Cues {
		return [hide(`${name}_1`), show(`${name}_2`)];
	}

	showBaozhi(): void {
		this.show("ka_pian", false);
		this.show("bao_zhi", !this.named("bao_zhi")?.active);
	}

	protected openDoor(isLast: boolean): void {
		if (isLast)
			this.perform([say(14), ...this.goOut("4039_14"), say(15, 16)], () =>
				this.showResult(true, this.form("winDelay")),
			);
		else
			this.perform([...this.goOut("4039_15"), say(17)], () => this.showResult(false, this.form("loseDelay")));
	}

	private goOut(mood: string): Cues {
		return [start("spine_nan", mood), start("spine_nv", mood), start("men", "open2")];
	}
}
