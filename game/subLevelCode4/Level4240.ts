import { following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { improving, SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { grab, loop, moveTo, once, say, show, unseen, wait, wear } from "../scripts/frames/shared/cues";

/** Monkeys have played in the museum all night. Everything must be in its place before the director comes. */
export class Level4240 extends SpotTableFrame {
	protected introWaits = true;
	protected intro = [say(1), wait(0.5), say(2)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...improving(
			3,
			"chuang",
			"hua_ping",
			"beizi",
			"hua_xiang",
			"shu",
			"bj2",
			"shi_tou",
			"zhuo_zi",
			"chuang_hu",
			"long",
			"ma",
		),
		12: right(14, "4240_13", { spineName: "nv1", skin: "mao_zi" }),
		13: right(15, "4240_14", { spineName: "nv1", skin: "yi_fu", effID: 20 }),
		14: right(16, "idle2", {
			warns: 22,
			spineName: "men",
			safeAfter: 13,
			early: [
				loop("men", "idle2"),
				show("guan_zhang"),
				moveTo("nv1", 0.4, { x: 80 }),
				say(17),
				once("guan_zhang", "4240_15"),
				grab("nv1"),
				wait(0.6),
			],
		}),
	});
	/** At last she no longer stands before the door. */
	protected follows = [following(13, moveTo("nv1", 0.4, { x: 80 }))];
	protected closing = [
		unseen(show("dawn")),
		wear("guan_zhang", "xiang_jiao"),
		moveTo("nv1", 0.6, { x: -60, y: -440, scale: 0.95 }),
		show("guan_zhang"),
		say(18),
		show("wei_ba"),
		say(19),
		wear("guan_zhang", "hou_zi"),
		loop("nv1", "4240_17"),
		say(21),
	];
	protected revive = [];
}
