import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import { swiped } from "../scripts/frames/shared/autoPlay";
import {
	hear,
	loop,
	moveAll,
	moveBy,
	moveTo,
	now,
	once,
	say,
	show,
	sound,
} from "../scripts/frames/shared/cues";

/** What she has on her, or can do by herself: nothing in the tray tells of it. */
const HER_OWN = ["nvhsheng", "erji", "yundongxie"];
/** She has come to the gym for the photos, and wants to look sporty without any sport. */
export class Level4201 extends ItemTableFrame {
	protected override introWaits = false;
	override refusals = { nan: 31, ">nv": 36, ">nan": 37 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("nv", {
		gangling: right(2, "4201_2", { effID: 1004 }),
		nvhsheng: right(3, "4201_3", { either: true, reply: 4 }),
		jinmoqiang: losing(5, "4201_4", { warns: 33 }),
		erji: right(6, "4201_5", {
			spineName: "nan",
			from: { figure: "nv", wears: "erji" },
			reply: 7,
			rest: "4201_5",
		}),
		yundongxie: right(8, "4201_6", {
			spineName: "pao_bu_ji",
			from: { figure: "nv", wears: "xie" },
			rest: "4201_6",
		}),
		nvshengbao: right(9, "4201_7", { reply: 10 }),
		hanbao: losing(11, "4201_8", { warns: 34 }),
		tanlidai: right(12, "4201_9", { reply: 13 }),
		jiaodai: right(14, "4201_10", { reply: 15 }),
		lajidai: right(16, "4201_11", { skin: "dai_zi" }),
		yujiaqiu: right(17, "4201_12", {
			begins: [show("qiu"), moveBy("nv", 0.15, { y: 96 })],
			after: [moveBy("nv", 0.15, { y: -96 }), moveTo("qiu", 0.3, { x: -296, y: -200, scale: 0.7 })],
		}),
		// Whoever takes hold of her head or of her raised arm pulls her down as well.
		"her head": right(3, "4201_3", { answerId: 2, either: true, reply: 4 }),
		"her arm": right(3, "4201_3", { answerId: 2, either: true, reply: 4 }),
		shou_ji: remark(35),
		xiangshui: right(18, "4201_13", { effID: 1003 }),
	});
	protected override follows = [
		reminding(
			["gangling", "nvshengbao", "tanlidai", "jiaodai", "lajidai", "yujiaqiu", "xiangshui"],
			now(() => (HER_OWN.every((row) => this.given.has(row)) ? [] : [say(22)])),
		),
	];
	protected override closing = [
		loop("nv", "4201_13"),
		say(20),
		moveAll(0.6, { nan: { x: 228, y: -296 }, photos: { x: -22, scale: 0.9 } }),
		loop("nan", "asks"),
		sound("pop"),
		say(21),
	];
	protected override loss = [hear(1002), once("nan", "4201_14"), say(19)];
	protected override revive = [];
	/** She tries whatever she finds, also what loses. */
	protected override autoPlay = {
		moves: [
			[swiped("nvhsheng", "down")],
			...this.giving(
				...["gangling", "jinmoqiang", "erji", "yundongxie", "nvshengbao", "hanbao"],
				...["tanlidai", "jiaodai", "lajidai", "yujiaqiu", "xiangshui"],
			),
		],
		every: [5, 8],
	} as const;

	/** Each trick has a photo of its own. */
	override updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		this.perform([show(`photos/${id}`)]);
	}
}
