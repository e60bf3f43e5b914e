import { does, type ItemTableEntry, itemTable, losing, opens, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	hear,
	hide,
	loop,
	moveTo,
	once,
	say,
	show,
	start,
	swap,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** Something good for the soup: it swims in it from then on. */
const good = (key: string, line: number, appears?: string): ItemTableEntry =>
	right(line, `adds ${key}`, {
		before: [show(`${key} in the pot`)],
		...(appears ? { appears: [appears] } : {}),
	});

/** What it does to the farmer. */
const faints = loop("taster", "faints");
/** He comes home and tastes it. */
const tasted = [hide("outside"), show("taster"), say(20), faints];

/** A snail girl cooks in secret: ten things belong into the pot, three others the farmer will remember. */
export class Level4221 extends MapStepFrame {
	protected override intro = [say(1, 2)];
	override readonly refusals = { nv1: 27 };
	config = itemTable("nv1", {
		fish: good("fish", 5, "red cloth"),
		greens: good("greens", 6, "crate"),
		shrimp: good("shrimp", 7, "lid"),
		carrot: good("carrot", 8),
		mushroom: good("mushroom", 9),
		corn: good("corn", 10),
		meat: good("meat", 11, "fridge"),
		egg: good("egg", 12, "fridge"),
		salt: good("salt", 13, "cupboard"),
		ginger: good("ginger", 14, "blue cloth"),
		firecracker: losing(21, undefined, {
			warns: 26,
			begins: [
				hear(18),
				show("boom"),
				once("stove", "4221_13"),
				hide("boom", "outside"),
				show("taster"),
				faints,
			],
		}),
		soap: losing(19, undefined, { warns: 23, begins: tasted }),
		slipper: losing(22, undefined, { warns: 24, begins: tasted, appears: ["green cloth"] }),
		"red cloth": does(hide("red cloth")),
		"blue cloth": does(hide("blue cloth")),
		"green cloth": does(hide("green cloth")),
		lid: does(hide("lid")),
		crate: opens("crate"),
		fridge: opens("fridge"),
		cupboard: opens("cupboard"),
	});
	/** Nobody thinks of it as food. */
	protected override readonly asksFor = { salt: 25 };
	protected override closing = [
		// He has left the window, and comes round to the door.
		hide("outside"),
		say(15),
		swap("door", "open door"),
		show("nan1"),
		wait(0.6),
		loop("nan1", "idle4221_12"),
		say(16),
		swap("nv1", "nv2"),
		start("nv2", "idle"),
		hide("basket of the red cloth", "basket of the blue cloth"),
		say(17),
		moveTo("nan1", 0.4, { x: 318 }),
		wear("nan1", "washes"),
		start("nan1", "gapes"),
		wait(0.8),
	];
}
