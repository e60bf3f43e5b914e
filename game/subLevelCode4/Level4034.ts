import { hide, loop, moveTo, say, show, unseen } from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** A woman dresses for his parents, who sell dumplings and have no heating. */
export class Level4034 extends MakeoverFrame {
	protected readonly model = "nv_1";
	protected override readonly ownPace = [2, 3] as const;
	protected override intro = [say(1, 5)];
	json = [
		this.step(1, 1, { 爆炸头: "toufa1", 麻花辫: "toufa2" }),
		this.step(2, 1, { 小背心: "dadi1", 秋衣秋裤: "dadi2" }),
		this.step(3, 1, { 蕾丝外套: "waitao1", 花棉袄: "waitao2" }),
		this.step(4, 1, { 短裙: "qunzi1", 大棉裙: "qunzi2" }),
		this.step(5, 0, { 新袜子: "wazi_1", 破洞袜: "wazi_2" }),
		this.step(6, 1, { 高跟鞋: "xie_1", 布鞋: "xie_2" }),
		this.step(7, 0, { 润唇膏: "huazhuangpin_1", 烟熏眼影: "huazhuangpin_2" }),
		this.step(8, 1, { 名牌包: "bao_1", 买菜包: "bao_2" }),
	];
	protected override closing = [
		...this.visit,
		loop("ma_ma", "idle2"),
		loop("gong_gong", "idle2"),
		loop("nan_2", "glad"),
		say(6),
		loop("nan_2", "idle"),
		loop("nv_1", "idle_gan_ga"),
		say(8),
	];
	protected override loss = [
		...this.visit,
		loop("ma_ma", "idle3"),
		loop("gong_gong", "idle3"),
		loop("nv_1", "idle_gan_ga"),
		this.blame,
		say(4, 9),
	];

	/** By herself she never thinks of a warm skirt, nor of flat shoes. */
	protected override ownChoice(cards: number): number {
		return [4, 6].includes(this.turn) ? 0 : super.ownChoice(cards);
	}

	/** She stands before his parents. */
	private get visit() {
		return [
			loop("nv_1", "sets off"),
			say(7),
			unseen(
				hide("bj1"),
				show("bj2", "nan_2", "gong_gong", "ma_ma", "dough"),
				moveTo("nv_1", 0, { x: 88, y: -200, scale: 1.18 }),
			),
		];
	}
}
