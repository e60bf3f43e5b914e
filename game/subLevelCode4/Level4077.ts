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

/** The first man in the line gets past the woman at the gate; she may have something to do meanwhile. */
const past = (key: string, lines: readonly number[], she = "", more: ItemTableEntry = {}) =>
	right(
		lines,
		`gets ${key}`,
		she ? { begins: [loop("nv", she)], after: [loop("nv", "idle")], ...more } : more,
	);

/** Ten men without a ticket want to board a ship, and a woman keeps the gate. Each needs an idea of his own. */
export class Level4077 extends MapStepFrame {
	protected override introWaits = false;
	protected override waits = true;
	protected override keeps = true;
	override readonly refusals = {
		"hualashi>": 21,
		"haibao>": 21,
		"yanjing>": 22,
		"box>": 21,
		"gangbi>": 23,
		"nv>nv": 24,
		nv: 20,
	};
	override line = Array.from({ length: 10 }, (_, i) => `nan${i + 1}`);
	config = itemTable("", {
		hualashi: past("hualashi", [2], "4077_2"),
		baibu: past("baibu", [3, 4]),
		gongjuxiang: past("gongjuxiang", [5, 6]),
		yifu: past("yifu", [7, 8], "", { appears: ["xinglixiang"] }),
		xiaotuiche: past("xiaotuiche", [9, 10]),
		heibu: past("heibu", [11, 16]),
		haibao: past("haibao", [12], "4077_8"),
		yanjing: past("yanjing", [13], "4077_9"),
		gangbi: past("gangbi", [14, 17], "4077_10", {
			appears: ["pocket"],
			begins: [loop("form", "idle2"), wait(0.5), loop("nv", "4077_10")],
		}),
		box: past("box", [15], "4077_11_2", { appears: ["nv"] }),
		xinglixiang: opens("xinglixiang"),
		pocket: does(hide("hidden pen", "pocket"), meanwhile(say(25))),
		nv: does(loop("nv", "4077_11_1"), hide("hidden box"), wait(0.5), loop("nv", "idle"), meanwhile(say(26))),
	});
	protected override closing = [
		lookAt("ship"),
		show("crew"),
		loop("nv", "4077_11_2"),
		meanwhile(moveBy("ship", 6, { x: 120, y: 60, scale: -0.15 })),
		say(18),
		wait(0.6),
		moveTo("nv", 0, { y: -430, scaleX: -1.5, scaleY: 1.5 }),
		loop("nv", "awake"),
		say(19),
	];

	protected override follows = [this.remindsOf(["pocket"], "gangbi", 27), this.remindsOf(["nv"], "box", 28)];

	/** Nobody takes off his disguise before he is aboard. */
	protected override leaves({ spineAnim }: ItemTableEntry): LineUp {
		return { to: { x: 560, y: -60, scale: 0.5 }, seconds: 1, goes: `${spineAnim} and runs`, comes: "walk" };
	}
}
