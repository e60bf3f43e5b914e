import { does, following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	grab,
	hear,
	hide,
	loop,
	moveAll,
	moveTo,
	now,
	once,
	say,
	show,
	showOnly,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

const warmed = improving(
	3,
	"chuang",
	"xiezi",
	"beizi",
	"gouqishui",
	"zhuo_zi",
	"hua",
	"guizi1",
	"deng",
	"di",
	"chuang_hu",
	"niao",
);

/** A consort makes her cold palace warm before the emperor may see it. */
export class Level4241 extends SpotTableFrame {
	/** How often the portrait has changed its face. */
	private looks = 1;
	protected introWaits = true;
	protected intro = [hear(19), say(1), wait(0.5), say(2)];
	/** What makes sense, too, but belongs elsewhere. */
	readonly refusals = {
		"12>zhuo_zi": 30,
		"4>beizi": 31,
		"3>gouqishui": 32,
		"5>beizi": 33,
		"7>gouqishui": 34,
		guizi1: 35,
		"7>nv1": 38,
		"7>ya_huan": 38,
	};
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...warmed,
		// The sun looks in.
		10: { ...warmed[10], before: [hide("icicles")] },
		12: right(14, "4241_13", { spineName: "nv1", skin: "shou" }),
		13: right(15, "4241_14", { spineName: "nv1", skin: "yifu" }),
		14: right(16, "idle2", {
			warns: 37,
			spineName: "men",
			safeAfter: 13,
			early: [
				loop("men", "idle2"),
				wear("huangshang", "xi_gua"),
				show("huangshang"),
				moveTo("ya_huan", 0.3, { x: -230 }),
				moveTo("nv1", 0.4, { x: 0 }),
				say(17, 20),
				grab("nv1"),
				wait(0.6),
			],
		}),
		taiyi: { ...does(now(() => [showOnly(`taiyi/face${(this.looks++ % 4) + 1}`)])), stays: true },
	});
	/** When all is warm, they make room before the door. */
	protected follows = [following(13, moveAll(0.5, { ya_huan: { x: -290 }, nv1: { x: -10 } }))];
	protected closing = [
		moveAll(0.4, { ya_huan: { x: -290 }, nv1: { x: -112 } }),
		wear("huangshang", "xing_li"),
		show("huangshang"),
		once("huangshang", "4241_16"),
		loop("nv1", "4241_17"),
		say(18, 21),
		loop("huangshang", "4241_18"),
	];
	protected revive = [];
}
