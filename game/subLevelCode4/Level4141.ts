import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import { grab, hear, hide, lookAt, loop, moveTo, run, say, show } from "../scripts/frames/shared/cues";

const MONSTERS = [
	"sleepy",
	"later",
	"hungry",
	"late",
	"mosquito",
	"breath",
	"rain",
	"fear",
	"bored",
	"heat",
] as const;

/** What beats one of the monsters: it says why, and is gone. */
const beats = (monster: (typeof MONSTERS)[number], line: number, more: PropTableEntry): PropTableEntry => ({
	...right(line, "beaten", {
		spineName: monster,
		effID: 16,
		// Its name goes first: there the last words appear.
		before: [hide(`${monster}/tag`)],
		after: [moveTo(monster, 0.7, { opacity: 0 }), hide(monster)],
	}),
	...more,
});

/** What all of them like, and what they do with it. */
const feeds = (iconName: string, line: number, how: string): PropTableEntry => ({
	iconName,
	...losing([line, 4], undefined, { warns: 21, begins: MONSTERS.map((monster) => loop(monster, how)) }),
});

/** All the monsters of a Monday come at once. Ten things beat one each; three make them stronger. */
export class Level4141 extends PropBarFrame {
	protected override readonly noticesEarly = true;
	protected override waits = false;
	protected override barWaits = true;
	protected override barScrollsBack = true;
	protected override soundsFirst = true;
	config = itemTable("", {
		umbrella: beats("rain", 11, { from: { figure: "doctor", wears: "umbrella" } }),
		coffee: beats("sleepy", 2, { iconName: "咖啡" }),
		alarm: beats("later", 3, { iconName: "闹钟" }),
		lunch: beats("hungry", 7, { iconName: "便当" }),
		bicycle: beats("late", 8, { iconName: "自行车" }),
		racket: beats("mosquito", 9, { iconName: "球拍" }),
		toothbrush: beats("breath", 10, { iconName: "牙刷" }),
		torch: beats("fear", 12, { iconName: "手电筒" }),
		comic: beats("bored", 13, { iconName: "漫画" }),
		ice: beats("heat", 14, { iconName: "冰淇淋" }),
		pillow: feeds("被窝", 17, "sleeps"),
		phone: feeds("手机", 18, "watches"),
		pepper: feeds("辣椒", 19, "burns"),
	});
	protected override intro = [say(1), run(() => this.creterPro())];
	/** What a monster says to a thing that doesn't beat it. */
	override readonly refusals = {
		...Object.fromEntries(MONSTERS.map((name, i) => [name, 31 + i])),
		"ice>hungry": 51,
		"coffee>hungry": 51,
	};
	protected override closing = [
		lookAt("doctor"),
		hide("monday", "arm", "hand"),
		show("win"),
		loop("doctor", "cheers"),
		say(5),
		show("tuesday"),
		moveTo("tuesday", 0.7, { x: 0 }),
		loop("doctor", "shocked"),
		say(20),
	];
	protected override loss = [
		lookAt("doctor"),
		loop("doctor", "shocked"),
		hear(6),
		hide("arm", "hand"),
		grab("doctor"),
	];
}
