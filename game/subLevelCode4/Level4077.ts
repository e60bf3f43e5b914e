import { does, type ItemTableEntry, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	hide,
	lookAt,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** The first mouse in the line gets past the cat; the cat may have something to do meanwhile. */
const past = (key: string, lines: readonly number[], cat = "", more: ItemTableEntry = {}) =>
	right(
		lines,
		`gets ${key}`,
		cat ? { begins: [loop("cat", cat)], after: [loop("cat", "idle")], ...more } : more,
	);

/** Ten mice want to board the cheese ship, and a cat checks the tickets. Each needs an idea of its own. */
export class Level4077 extends MapStepFrame {
	protected introWaits = false;
	protected waits = true;
	protected keeps = true;
	readonly refusals = {
		"yarn>": 21,
		"haibao>": 21,
		"yanjing>": 22,
		"box>": 21,
		"gangbi>": 23,
		"cat>cat": 24,
		cat: 20,
	};
	line = [
		"mouse1",
		"mouse2",
		"mouse3",
		"mouse4",
		"mouse5",
		"mouse6",
		"mouse7",
		"mouse8",
		"mouse9",
		"mouse10",
	];
	config = itemTable("", {
		yarn: past("yarn", [2], "4077_2"),
		baibu: past("baibu", [3, 4]),
		gongjuxiang: past("gongjuxiang", [5, 6]),
		yifu: past("yifu", [7, 8], "", { appears: ["xinglixiang"] }),
		xiaotuiche: past("xiaotuiche", [9, 10]),
		heibu: past("heibu", [11, 16]),
		haibao: past("haibao", [12], "4077_8"),
		yanjing: past("yanjing", [13], "4077_9"),
		gangbi: past("gangbi", [14, 17], "4077_10", {
			appears: ["pocket"],
			begins: [loop("form", "idle2"), wait(0.5), loop("cat", "4077_10")],
		}),
		box: past("box", [15], "4077_11_2", { appears: ["cat"] }),
		xinglixiang: opens("xinglixiang"),
		pocket: does(hide("hidden pen", "pocket")),
		cat: does(loop("cat", "4077_11_1"), hide("hidden box"), wait(0.5), loop("cat", "idle")),
	});
	protected closing = [
		lookAt("ship"),
		show("crew"),
		say(18),
		loop("cat", "4077_11_2"),
		meanwhile(moveBy("ship", 6, { x: 90, y: 60, scale: -0.15 })),
		wait(1.2),
		moveTo("cat", 0, { y: -430, scaleX: -1.5, scaleY: 1.5 }),
		loop("cat", "awake"),
		say(19),
	];

	/** Nobody takes off his disguise before he is aboard. */
	protected leaves({ spineAnim }: ItemTableEntry): LineUp {
		return { to: { x: 560, y: -60, scale: 0.5 }, seconds: 1, goes: `${spineAnim} and runs`, comes: "walk" };
	}
}
