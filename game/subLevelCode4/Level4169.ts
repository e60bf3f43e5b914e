import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	right,
} from "../scripts/frames/give/itemTable";
import { tapped } from "../scripts/frames/shared/autoPlay";
import {
	type Cues,
	front,
	hide,
	loop,
	meanwhile,
	moveTo,
	show,
	turn,
	wait,
} from "../scripts/frames/shared/cues";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";

/** So many answers are found when only the door is left. */
const BEFORE_DOOR = 10;
export const WOMEN = ["nv1", "nv2", "nv3", "nv4", "nv5", "nv6", "nv7"];

/** Seven women swelter in their dormitory: everything that cools is welcome, and at last the door. */
export class Level4169 extends ItemTableFrame {
	protected override waits = false;
	protected override progress = "weinduji";
	protected override intro = [];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		// Whoever is given these uses them.
		shu: right(1, "idle4169_2", { rest: "idle4169_2" }),
		kongtiao: right(2, "idle4169_3", { spineName: "kongtiao", rest: "idle4169_3" }),
		shuaizhiji: right(3, "idle4169_4", { skin: "belt", rest: "rests" }),
		tuishantie: right(4, "idle4169_5", { skin: "patch", rest: "rests" }),
		bingxiang: right(5, "idle4169_6", { spineName: "bingxiang", rest: "idle4169_6" }),
		jiandao: right(6, "idle4169_7", { skin: "shorts", rest: "rests" }),
		dianyuanxian: right(7, "idle4169_8", {
			spineName: "nv5",
			rest: "idle4169_8",
			before: [loop("dianyuanxian", "runs")],
		}),
		dao: right(8, "idle4169_9", { spineName: "nv6", before: [hide("gua")], rest: "idle4169_9" }),
		shui: right(9, "idle4169_10", { appears: ["pshui"], skin: "bottle", rest: "rests" }),
		// It has stood in the sun all day.
		"pshui>nv7": losing(10, "burnt", { warns: 16 }),
		pshui: { ...does(), spineName: "bingxiang", needs: ["bingxiang"], notYet: 14 },
		chuangBai: does(hide("chuangBai")),
		chuang_1: right(11, undefined, { needs: ["chuangBai"], before: [turn("chuang_1")] }),
		men: right(12, undefined, {
			needs: BEFORE_DOOR,
			notYet: 15,
			before: [
				...WOMEN.map((who) => loop(who, "rests")),
				turn("men"),
				show("dama"),
				front("dama"),
				moveTo("dama", 0.6, { x: -275, y: -505 }),
			],
		}),
	});
	override readonly refusals = { "pshui>": 16 };
	/** Now it is bearable for all of them. */
	protected override follows = [following(BEFORE_DOOR, ...WOMEN.map((who) => loop(who, "rests")))];
	protected override closing = [...WOMEN.map((who) => loop(who, "gapes")), wait(1.2)];
	protected override revive = [];

	/** It gets less hot with each thing. */
	protected override between(): Cues {
		return [meanwhile(moveTo("re", 0.6, { opacity: 255 * (1 - this.count / BEFORE_DOOR) }))];
	}

	/** In any order, but for the door; now and then the warm water is tried as it is. */
	protected override autoPlay = {
		inOrder: true,
		moves: [
			...ArrayUtil.randomDaLuan([
				[this.bringing("shu", "nv1")],
				[this.bringing("shuaizhiji", "nv2")],
				[this.bringing("tuishantie", "nv3")],
				[this.bringing("jiandao", "nv4")],
				[this.bringing("dao")],
				[tapped("kongtiao")],
				[tapped("dianyuanxian")],
				[tapped("bingxiang"), wait(2), this.bringing("pshui"), wait(2), this.bringing("shui", "nv7")],
				[tapped("chuangBai"), wait(1.5), tapped("chuang_1")],
			]),
			[tapped("men")],
		],
		slips: { move: [this.bringing("pshui>nv7")], chance: 0.08 },
		every: [2, 5],
	} as const;
}
