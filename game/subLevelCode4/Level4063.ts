import { hide, loop, moveTo, say, show, unseen, wear } from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** A little catfish has seen a girl, and wants to be her boyfriend. */
export class Level4063 extends MakeoverFrame {
	protected total = 10;
	protected readonly model = "nianyujing";
	protected readonly ownPace = [6.5, 6.5] as const;
	protected intro = [];
	json = [
		{ ...this.gift("2chuanlian", hide("2chuanlian"), say(1)), qes: [18] },
		this.gift("2nianyubaobao", show("nianyujing"), say(2)),
		this.gift(
			"4xiulianshouce",
			loop("nianyujing", "reads"),
			moveTo("nianyujing", 0.8, { scale: 1 }),
			say(3),
			loop("nianyujing", "idle"),
		),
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
		this.gift(
			"21laoyifu",
			hide("shine"),
			wear("nianyujing", "laoyifu"),
			loop("nianyujing", "knocks"),
			say(10),
		),
	];
	protected closing = [
		unseen(hide("door"), show("menkai"), loop("girl", "idle_win")),
		say(16, 13),
		// It has come down from the window.
		hide("listener"),
		show("mao"),
		say(14),
	];
	protected loss = [
		unseen(hide("door"), show("menkai"), loop("girl", "idle_lose")),
		this.blame,
		say(11),
		moveTo("nianyujing", 0.6, { x: -640 }),
		loop("girl", "noodles"),
		say(12),
	];

	/** Somebody is at the door: she wants to know who. */
	knocks(): void {
		this.refuser.refuse(this.thing("door"), { reason: "none", lines: [this.count ? 21 : 20] });
	}

	/** He is pulled to the door. */
	goes(): void {
		this.refuser.refuse(this.thing(this.model), { reason: "none", lines: [23] });
	}
}
