import { hear, hide, loop, moveTo, once, say, show, swap, unseen, wear } from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** A carrot of three thousand years is made handsome for a date, card by card, and judged at last. */
export class Level4001 extends MakeoverFrame {
	protected total = 8;
	protected readonly model = "nan";
	protected intro = [];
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
		this.gift("3qiannianxiuwei", moveTo("nan", 0.6, { scale: 1 }), say(4, 5)),
		this.step(3, 0, { 水壶: "4fa", 生发水: "5fa", 刮胡刀: "6fa" }),
		this.step(4, 2, { 眼药水: "7tou", 粉扑: "8tou", 拳击手套: "9tou" }),
		this.step(
			5,
			1,
			{ 身体乳: "10guangze", 牛奶: "11body", 漂白剂: "12hongdian" },
			moveTo("nan", 0.5, { scale: 1.2 }),
		),
		this.step(6, 1, { 菜刀: "13daoshang", 黄瓜片: "14huanggua", 镊子: "15xueban" }),
		this.step(7, 2, { 绳子: "17shengzi", 胸肌背心: "17body", 雌黄酒: "18body" }),
		this.gift("19yifu", wear("nan", "19body"), say(10)),
	];
	protected closing = [
		unseen(swap("door", "nv"), loop("nv", "idle4001_21")),
		say(16, 13),
		wear("nv", "ears"),
		say(14),
		loop("nan", "worries"),
		say(15),
	];
	protected loss = [unseen(swap("door", "nv"), loop("nv", "idle4001_20")), this.blame, say(12)];
}
