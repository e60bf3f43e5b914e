import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, landingOf, losing, right } from "../scripts/frames/give/itemTable";
import { hear, hide, loop, moveBy, once, say, show, wait } from "../scripts/frames/shared/cues";

/** A trick that brings her a step nearer. */
const step = (line: number, spineAnim: string, sound?: number) =>
	right(line, spineAnim, {
		begins: sound ? [hear(sound)] : [],
		waits: 1.3,
		before: [hear(16), moveBy("nv1", 0.8, { x: 37 })],
	});

/** What lies about in her way, and has done its work once she sits. */
const TRAPS = ["yun", "she", "douzi", "bingkuai"].map(landingOf);

/** A girl who won't go to the dentist is tricked to his chair, step by step. */
export class Level4227 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	protected override intro = [say(1, 2)];
	config = itemTable("nv1", {
		feng: step(3, "idle2_4227_2", 15),
		yun: step(4, "idle2_4227_3"),
		she: step(5, "idle2_4227_4"),
		lajiao: step(6, "4227_5"),
		hongshu: step(7, "4227_6"),
		douzi: step(8, "4227_7"),
		bingkuai: step(9, "4227_8"),
		luobo: step(10, "4227_9"),
		rou: losing(11, "idle3", { effID: 18, warns: 20 }),
		xieyao: losing(12, "4227_11", { effID: 18, warns: 21 }),
	});
	/** He knows what she does with a treat. */
	override readonly refusals = { "rou>nan2": 20, "xieyao>nan2": 21 };
	protected override closing = [
		hide("nv1", ...TRAPS),
		show("nv2"),
		loop("nan2", "4227_12"),
		wait(0.6),
		say(14),
		show("ba_ba"),
		loop("nv2", "points"),
		say(19),
		loop("nan2", "ready"),
	];
	protected override loss = [
		loop("nan2", "4227_12"),
		say(13),
		loop("nan2", "drills"),
		hear(17),
		once("nv1", "idle4"),
		hide("nv1"),
	];
	protected override revive = [];
}
