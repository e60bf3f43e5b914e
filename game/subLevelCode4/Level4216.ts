import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hear,
	hide,
	loop,
	moveAll,
	moveBy,
	moveTo,
	once,
	say,
	show,
	sound,
	start,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";

/** The rocket coughs, and is still there. */
const coughs = (motion: string): Cues => [once("huo", motion), loop("huo", "idle2")];

/** Two people have built a rocket on the roof, and ten things are missing. */
export class Level4216 extends ItemTableFrame {
	protected override waits = false;
	protected override introWaits = false;
	protected override soundsFirst = true;
	protected override intro = [say(1, 2)];
	override readonly refusals = { "toukui>nv": 26 };
	config = itemTable("nv", {
		qiqiu: right(3, "4216_1", {
			reply: 4,
			effID: 22,
			before: coughs("4216_2"),
			after: [loop("huo", "idle")],
		}),
		shouji: right(5, "4216_3", { reply: 6, effID: 23, waits: true }),
		naichabei: right(7, "4216_5", { reply: 8, before: coughs("4216_4"), after: [loop("huo", "idle")] }),
		toukui: right(9, undefined, { reply: 10, spineName: "nan", skin: "toukui" }),
		zhiwu: right(11, "4216_6", { reply: 12 }),
		shu: right(13, "4216_7", { skin: "shu", reply: 14 }),
		// Whoever has a fever gets ice: the fridge is opened.
		hongyao: right(15, "4216_8", {
			before: [hide("fridge"), show("cold", "last ice"), sound("door")],
			after: [hide("last ice"), show("bing_qi_lin"), ...coughs("4216_4")],
		}),
		O2: right(16, "4216_9", { appears: ["hongyao"], waits: true }),
		anniu: right(17, "4216_10", { appears: ["hongyao"], before: [sound("clock")], waits: true }),
		sb: right(18, "4216_11"),
		fridge: remark(28),
		// It stands before her knees.
		"CO2>fridge": remark(29),
		"CO2>cold": remark(29),
		CO2: losing(19, "4216_12", {
			warns: 27,
			effID: 24,
			reply: 20,
			after: [
				unseen(
					hear(25),
					moveTo("ship", 0, { angle: -17, x: 45, y: -71 }),
					loop("huo", "4216_2"),
					loop("nan", "stunned"),
					wait(1),
				),
			],
		}),
	});
	protected override closing = [
		wait(0.3),
		start("nv", "4216_13"),
		start("nan", "4216_13"),
		loop("huo", "idle2"),
		sound("whoosh"),
		show("scorch"),
		hide("fridge", "cold", "pad", "vacuum", "light", "rolled", "cord"),
		moveBy("ship", 2.2, { y: 1700 }),
		show("trail"),
		moveAll(0.5, { nv: { x: -25, y: -350, scale: 1.2 }, nan: { x: 240, y: -350, scale: 1.2 } }),
		start("nv", "stunned"),
		start("nan", "stunned"),
		say(21),
	];
	protected override revive = [];
}
