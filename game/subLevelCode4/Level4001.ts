import {
	type Cues,
	hear,
	hide,
	loop,
	moveTo,
	once,
	say,
	show,
	swap,
	unseen,
	wait,
	wear,
} from "../scripts/frames/cues";
import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/SelectPanelFrame";

/** A step of the makeover: its cards with what each puts on him. One of them is right, and does something more. */
const step = (
	answer: number,
	right: number,
	cards: Readonly<Record<string, string>>,
	...more: Cues
): SelectQuestion => ({
	qes: [],
	answer,
	spineName: "nan",
	choices: Object.entries(cards).map(([iconName, skin], i) => {
		const id = 3 * (answer - 3) + i + 1;
		return {
			icon: `${id}`,
			iconName,
			skin,
			correct: i === right,
			animation: `4001_${id + 3}`,
			before: i === right ? more : [],
			speak: [20 + id],
		};
	}),
	goes: [loop("nan", "idle")],
});

/** Something that the scene has for him. */
const gift = (thing: string, ...scene: Cues): SelectQuestion => ({
	qes: [],
	choices: [],
	found: { thing, scene },
});

/** A carrot of three thousand years is made handsome for a date, card by card, and judged at last. */
export class Level4001 extends SelectPanelFrame {
	protected total = 8;
	protected decidesAtLast = true;
	protected select = { presents: true };
	protected intro = [say(1, 2)];
	json = [
		gift("wuyun", hear(101), once("zhubaobao", "idle4001_2"), hide("zhubaobao"), show("nan"), say(3)),
		gift("3qiannianxiuwei", moveTo("nan", 0.6, { scale: 1 }), say(4, 5)),
		step(3, 0, { 水壶: "4fa", 生发水: "5fa", 刮胡刀: "6fa" }),
		step(4, 2, { 眼药水: "7tou", 粉扑: "8tou", 拳击手套: "9tou" }),
		step(
			5,
			1,
			{ 身体乳: "10guangze", 牛奶: "11body", 漂白剂: "12hongdian" },
			moveTo("nan", 0.5, { scale: 1.2 }),
		),
		step(6, 1, { 菜刀: "13daoshang", 黄瓜片: "14huanggua", 镊子: "15xueban" }),
		step(7, 2, { 绳子: "17shengzi", 胸肌背心: "17body", 雌黄酒: "18body" }),
		gift("19yifu", wear("nan", "19body"), say(10)),
	];
	protected closing = [
		unseen(swap("door", "nv"), loop("nv", "idle4001_21")),
		say(16, 13),
		wear("nv", "ears"),
		say(14),
		wait(1.2),
	];
	protected loss = [unseen(swap("door", "nv"), loop("nv", "idle4001_20")), say(11, 12), wait(1.2)];
}
