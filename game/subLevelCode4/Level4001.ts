import { hear, hide, loop, moveTo, once, say, show, swap, unseen, wear } from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** A carrot of three thousand years is made handsome for a date, card by card, and judged at last. */
export class Level4001 extends MakeoverFrame {
	protected override total = 8;
	protected readonly model = "nan";
	protected override readonly ownPace = [6, 6.5] as const;
	protected override intro = [];
	json = [
		{
			...this.gift(
				"wuyun",
				hear(101),
				once("zhubaobao", "idle4001_2"),
				hide("zhubaobao"),
				show("nan"),
				say(3),
			),
			qes: [1, 2],
		},
		this.gift("3qiannianxiuwei", moveTo("nan", 0.6, { scale: 1.22 }), say(4, 5)),
		{
			...this.lack(3, 0, { 水壶: "4fa", 生发水: "5fa", 刮胡刀: "6fa" }),
			comes: [wear("nan", "wilted"), loop("nan", "worries")],
		},
		this.lack(4, 2, { 眼药水: "7tou", 粉扑: "8tou", 拳击手套: "9tou" }),
		this.lack(
			5,
			1,
			{ 身体乳: "10guangze", 牛奶: "11body", 漂白剂: "12hongdian" },
			moveTo("nan", 0.5, { scale: 1.32 }),
		),
		this.lack(6, 1, { 菜刀: "13daoshang", 黄瓜片: "14huanggua", 镊子: "15xueban" }),
		this.lack(7, 2, { 绳子: "17shengzi", 胸肌背心: "17body", 雌黄酒: "18body" }),
		{ ...this.gift("19yifu", hide("stand"), wear("nan", "19body"), say(10)), comes: [show("stand")] },
	];
	protected override closing = [
		unseen(
			hide("stool"),
			swap("door", "nv"),
			// His rose needs room between them.
			moveTo("nan", 0, { x: -222 }),
			moveTo("nv", 0, { x: 190 }),
			loop("nv", "idle4001_21"),
		),
		say(16, 13),
		wear("nv", "ears"),
		say(14),
		loop("nan", "worries"),
		say(15),
	];
	protected override loss = [
		unseen(hide("stool"), swap("door", "nv"), loop("nv", "idle4001_20")),
		this.blame,
		say(12),
	];

	/** Whoever pulls at the leaves feels how dry it is there. */
	tug(): void {
		this.refuser.refuse(this.thing("zhubaobao"), { reason: "none", lines: [17] });
	}

	/** He isn't content with himself until he has got something for it. */
	private lack(...step: Parameters<MakeoverFrame["step"]>): ReturnType<MakeoverFrame["step"]> {
		return { ...this.step(...step), comes: [loop("nan", "worries")] };
	}
}
