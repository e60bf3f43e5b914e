import { type PropTarget, TokenTrayFrame } from "../scripts/frames/TokenTrayFrame";
import { swipe, type Touchable } from "../scripts/frames/touchables";

/** Twelve strange things in a room are looked into; the door must be the last one. */
export class Level4039 extends TokenTrayFrame {
	protected forms = { hides: "own", total: 12, winDelay: 2, loseDelay: 2 } as const;
	protected intro = [1, 2];

	protected readonly propDict: Readonly<Record<string, PropTarget>> = {
		tou_fa: { sid: 3, aid: 1, found: () => this.setSkin("girl", "tou_fa") },
		ka_pian: { sid: 4, aid: 2, found: () => this.showBaozhi() },
		la_zhu_1: { sid: 5, aid: 3, found: () => this.reveal("la_zhu") },
		girl: { sid: 6, aid: 4, found: () => this.showAni("girl", "idle2") },
		xiang_zi: { sid: 7, aid: 5, found: () => this.openBox() },
		guan_cai: { sid: 8, aid: 6, found: () => this.showAni("chuang", "idle4") },
		hua: { sid: 9, aid: 7, found: () => this.showAni("hua", "idle2") },
		xiang_ji: { sid: 10, aid: 8, found: () => this.showAni("xiang_ji", "idle2") },
		wei_sheng_jian_1: { sid: 11, aid: 9, found: () => this.reveal("wei_sheng_jian") },
		chuang_lian_1: { sid: 12, aid: 10, found: () => this.reveal("chuang_lian") },
		fang_jian_1: { sid: 13, aid: 11, found: () => this.reveal("fang_jian") },
		men: { sid: 14, aid: 12, found: () => this.showAni("men", "idle2") },
	};

	protected touchables(): Touchable[] {
		const isCovered = () => !this.named("xiang_zi")?.active;
		return [swipe("chuang_dan", "up", () => this.liftSheet(), isCovered), ...super.touchables()];
	}

	private liftSheet(): void {
		this.showAni("chuang", "idle2");
		this.show("xiang_zi");
		this.show("chuang_dan", false);
	}

	private openBox(): void {
		this.showAni("chuang", "idle3");
		this.show("guan_cai");
	}

	/** Shows what a thing really is. */
	private reveal(name: string): void {
		this.show(`${name}_1`, false);
		this.show(`${name}_2`);
	}

	showBaozhi(): void {
		this.show("ka_pian", false);
		this.show("bao_zhi", !this.named("bao_zhi")?.active);
	}

	protected openDoor(isLast: boolean): void {
		if (isLast)
			this.say(14, () => {
				this.goOut("4039_14");
				this.say(15, 16, () => this.showResult(true, this.form("winDelay")));
			});
		else {
			this.goOut("4039_15");
			this.say(17, () => this.showResult(false, this.form("loseDelay")));
		}
	}

	private goOut(mood: string): void {
		this.showAni("spine_nan", mood);
		this.showAni("spine_nv", mood);
		this.showAni("men", "open2");
	}
}
