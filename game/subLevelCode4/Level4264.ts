/*
 * Declares a level as data: a table of items for nan, plus cue lists for the start and the end,
 * which ItemTableFrame is left to play. Entries made with right count as progress, the two made
 * with losing end in a loss, and remarks only bring a line. The one shared step is the jolt, built
 * once when the module loads and used by the kick.
 */
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import {
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	say,
	show,
	start,
	together,
	wait,
} from "../scripts/frames/shared/cues";

/** The bed, and who and what lies in it: a kick moves all of them. */
const BED = ["chuang", "nan", "pillow edge", "blanket", "cat"];
/**
 * The two moves of each name cancel out, x -22 + 22 and y 12 - 12, so everything ends where it
 * began. Changing one move alone would leave the bed shifted after the kick.
 */
const jolt = together(
	...BED.map((one) => [moveBy(one, 0.08, { x: -22, y: 12 }), moveBy(one, 0.2, { x: 22, y: -12 })]),
);

/** He snores, and she tries everything, until it is suddenly quiet. */
export class Level4264 extends ItemTableFrame {
	protected override intro = [hear(1), say(2)];
	/**
	 * For yijiao the jolt waits 0.3 beside the animation of nv, so the bed doesn't jump before her
	 * kick has begun.
	 */
	config = itemTable("nan", {
		guantou: right(3, "4264_3", { effID: 15 }),
		zhen: right(4, "4264_4"),
		xiezi: right(5, "4264_5", { effID: 15 }),
		huaibiao: right(6, "4264_6", { effID: 13 }),
		deng: right(7, "4264_7", { begins: [loop("deng", "idle2")] }),
		juanzhi: right(8, "4264_8", { spineName: "nv", effID: 16, rest: "idle" }),
		limao: right(9, "4264_9", { effID: 14, before: [show("cat")] }),
		yijiao: right(10, "4264_10", { begins: [start("nv", "4264_10", "idle"), meanwhile(wait(0.3), jolt)] }),
		yangyangnao: losing(11, "4264_11", {
			spineName: "nv",
			begins: [hide("hu_lu"), loop("nan", "4264_13")],
			warns: 23,
		}),
		fancai: losing(11, "4264_12", { begins: [hide("hu_lu")], warns: 24 }),
		nan: remark(25),
		hu_lu: remark(26),
		blanket: remark(29),
		pillow: remark(30),
	});
	override readonly refusals = { "juanzhi>nan": 27, "fancai>nv": 24, nv: [21, 22] };
	protected override readonly asksFor = { deng: 28 };
	protected override closing = [
		hide("hu_lu"),
		loop("hua", "hangs"),
		wait(1.2),
		loop("nv", "4264_13"),
		say(12),
		loop("nan", "4264_13"),
		say(18),
		show("gou"),
		say(19),
	];
	protected override revive = [];
}
