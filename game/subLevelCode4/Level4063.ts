import type { Node } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { hide, loop, moveTo, now, say, show, unseen, wear } from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** What he has to know of her: the lines with which he says that he doesn't yet, and she that he still doesn't. */
const ABOUT_HER: Readonly<Record<string, { readonly warns: number; readonly blames: number }>> = {
	"2chuanlian": { warns: 24, blames: 26 },
	"2nianyubaobao": { warns: 25, blames: 27 },
};
const COAT = "21laoyifu";

/** A little catfish has heard a girl sigh, and wants to be her boyfriend. */
export class Level4063 extends MakeoverFrame {
	/** The table begins with what he has to know of her: that can be found out at any time, or be forgotten. */
	override count = Object.keys(ABOUT_HER).length;
	protected override total = 10;
	protected readonly model = "nianyujing";
	protected override readonly ownPace = [6.5, 6.5] as const;
	protected override intro = [];
	json = [
		this.gift("2chuanlian", hide("2chuanlian"), say(1, 22)),
		this.gift("2nianyubaobao", show("didi"), say(2)),
		{
			...this.gift(
				"4xiulianshouce",
				loop("nianyujing", "reads"),
				moveTo("nianyujing", 0.8, { scale: 1 }),
				say(3),
				loop("nianyujing", "idle"),
			),
			qes: [18],
		},
		this.step(4, 0, { 水壶: "shuihu", 生发水: "shengfa", 刮胡刀: "guahu" }),
		this.step(5, 0, { 珍珠: "zhenzhu", 增白膏: "zengbai", 漂白剂: "piaobai" }),
		this.step(6, 2, { 眼药水: "yanyao", 粉扑: "fenpu", 时钟: "shizhong" }),
		this.step(7, 0, { 刀: "dao", 雄黄酒: "jiu", 镊子: "niezi" }, show("shine")),
		this.step(
			8,
			2,
			{ 绳子: "shengzi", 胸肌背心: "xiongji", 恐怖片: "kongbu" },
			moveTo("nianyujing", 0.5, { scaleX: 0.84 }),
		),
		this.gift("20yujin", wear("nianyujing", "yujin"), say(9)),
		this.gift(COAT, hide("shine"), wear("nianyujing", "laoyifu"), loop("nianyujing", "knocks"), say(10)),
	];
	protected override closing = [
		unseen(hide("door", "2chuanlian"), show("menkai"), loop("girl", "idle_win")),
		say(16, 13),
		// It has come down from the window.
		hide("listener"),
		show("mao"),
		say(14),
	];
	protected override loss = [
		unseen(hide("door", "2chuanlian"), show("menkai"), loop("girl", "idle_lose")),
		this.blame,
		now(() => this.unknown.slice(0, 1).map((thing) => say(ABOUT_HER[thing].blames))),
		say(11),
		moveTo("nianyujing", 0.6, { x: -640 }),
		loop("girl", "noodles"),
		say(12),
	];

	/** What he still doesn't know of her. */
	private get unknown(): readonly string[] {
		return Object.keys(ABOUT_HER).filter((_, i) => !this.layerScript?.checkAnswerCompletion(i));
	}

	protected override get wanted(): readonly string[] {
		return [...this.unknown, ...super.wanted];
	}

	protected override initData(): void {
		super.initData();
		this.show(Object.keys(ABOUT_HER));
	}

	override locigCommon(item: Node | null, target: Node | null, key: string): void {
		if (!(key in ABOUT_HER)) {
			super.locigCommon(item, target, key);
			return;
		}
		if (!this.isInputOpen || !this.unknown.includes(key)) return;
		const place = Object.keys(ABOUT_HER).indexOf(key);
		GameApp.audioManager.playEffect("yes");
		this.updateTipsArray(place + 1);
		this.perform(this.json[place].found?.scene ?? []);
	}

	/** About her he can ask at any time. */
	override canFollow(step: number): boolean {
		return step <= Object.keys(ABOUT_HER).length || super.canFollow(step);
	}

	/** Dressed, he goes to her, whatever he knows. */
	override outcomeOf(key: string): "safe" | "lost" {
		return key === COAT && this.unknown.length ? "lost" : "safe";
	}

	override heldOver(_key: string, target: Node): void {
		const [thing] = this.unknown;
		if (thing) this.warnOf(target, ABOUT_HER[thing].warns);
	}

	override aiLogic(): void {
		this.perform(
			this.unknown.map((thing) => this.using(thing)),
			() => super.aiLogic(),
		);
	}

	/** Somebody is at the door: she wants to know who. */
	knocks(): void {
		const isLarge = this.count > Object.keys(ABOUT_HER).length;
		this.refuser.refuse(this.thing("door"), { reason: "none", lines: [isLarge ? 21 : 20] });
	}

	/** The sign says only what she wants, and not who she is. */
	reads(): void {
		const isNameless = this.unknown.includes("2nianyubaobao");
		this.refuser.refuse(this.thing("sign"), { reason: "none", lines: [isNameless ? 28 : 29] });
	}

	/** He is pulled to the door. */
	goes(): void {
		this.refuser.refuse(this.thing(this.model), { reason: "none", lines: [23] });
	}
}
