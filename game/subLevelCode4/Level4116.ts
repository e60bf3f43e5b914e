import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	grab,
	hear,
	hide,
	lookAt,
	loop,
	now,
	once,
	run,
	say,
	show,
	wear,
} from "../scripts/frames/shared/cues";

/** Whoever is the first in line gets it, and has no more wish to wake anybody. */
const excuse = (key: string, lines: readonly number[], more: ItemTableEntry = {}) =>
	right(lines, `gets ${key}`, more);

/** A man stays in his warm bed; eight women queue to get him up. One thing sends each away, two are traps. */
export class Level4116 extends MapStepFrame {
	protected override waits = true;
	protected override keeps = true;
	override line = ["nv1", "nv2", "nv3", "nv4", "nv5", "nv6", "nv7", "nv8"];
	config = itemTable("", {
		thermometer: excuse("thermometer", [2, 3]),
		umbrella: excuse("umbrella", [4, 27]),
		calendar: excuse("calendar", [5, 6]),
		cockroach: excuse("cockroach", [7, 8]),
		homework: excuse("homework", [9, 10]),
		sign: excuse("sign", [11], { appears: ["scissors>xn"] }),
		cat: excuse("cat", [12, 19], {
			appears: ["quilt"],
			from: { figure: "chuang", full: "idle2", empty: "idle3" },
		}),
		eggs: excuse("eggs", [20, 13]),
		buns: losing([14, 15], "gets buns", { warns: 33, appears: ["thermometer", "umbrella"], until: 8 }),
		scissors: losing([16, 17], "gets scissors", { warns: 34 }),
		"scissors>xn": does(once("xn", "4116_7"), wear("xn", "done"), loop("xn", "proud")),
		quilt: does(hide("quilt", "tail")),
		// Whoever pulls at it wants the cat.
		tail: does(
			hide("quilt", "tail"),
			run(() => this.happened("quilt")),
		),
		caller: remark(32),
		xn: { answerId: 0, stays: true, waits: false, speakId: 30, when: () => !this.given.has("scissors>xn") },
	});
	override readonly refusals = {
		"scissors>man": 28,
		"buns>man": 29,
		man: [23, 24],
		">window": 35,
		">curtain": 35,
	};
	protected override follows = [
		following(
			["thermometer", "umbrella"],
			now(() => (this.isDecided ? [] : [say(26)])),
		),
		this.remindsOf(
			["thermometer", "umbrella", "calendar", "cockroach", "homework", "sign", "eggs"],
			"quilt",
			31,
		),
	];
	protected override closing = [
		lookAt("xn"),
		say(18),
		hide("xn"),
		show("bride"),
		lookAt("bride", 0.4),
		loop("man", "remembers"),
		say(22),
	];
	/** Then those who are left have the picture, not an empty bed. */
	protected override loss: Cues = [lookAt("man"), hear(21), grab("man"), lookAt("nv")];

	protected override leaves(): LineUp {
		return { to: { x: 900, y: -372 }, seconds: 1.2, goes: "walk", comes: "walk" };
	}
}
