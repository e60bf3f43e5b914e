import { does, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	grab,
	hear,
	hide,
	loop,
	moveBy,
	offGround,
	once,
	say,
	saying,
	show,
	start,
	swap,
} from "../scripts/frames/shared/cues";

/** The girl is glad of a gift, the zombie is not; then he pulls at her again. */
const gift = (n: number, more = {}) => right([2 * n, 2 * n + 1], `4178_${n + 1}`, more);

/** A girl is held by a zombie. Ten gifts cheer her up and drive him off; two more are traps, whoever gets them. */
export class Level4178 extends MapStepFrame {
	protected override waits = true;
	protected override speakers = { js: ["speak", "idle"] } as const;
	override readonly refusals = { js: 32 };
	config = itemTable("nz", {
		umbrella: gift(1),
		bucket: gift(2),
		sun: gift(3),
		garlic: gift(4),
		mirror: gift(5),
		clock: gift(6),
		broccoli: gift(7),
		firecracker: gift(8, { appears: ["leaf"], effID: 31 }),
		homework: gift(9),
		bear: gift(10),
		game: losing(22, undefined, {
			warns: 35,
			begins: [hear(28), show("yx_play")],
			after: [
				once("yx_play", "idle"),
				hide("yx_play", "nz"),
				show("nz2"),
				loop("nz2", "idle4178_12"),
				saying("js", "gloats", 23),
			],
		}),
		pick: losing(undefined, undefined, {
			warns: 36,
			begins: [loop("nz", "fears"), saying("js", "idle4178_13", 30)],
			after: [show("13keng"), saying("js", "gloats", 23)],
		}),
		leaf: does(hide("leaf")),
	});
	/** The zombie gives up, and gets a present after all. */
	protected override closing = [
		loop("nz", "glad"),
		say(25),
		swap("nz", "nz2"),
		loop("nz2", "offers"),
		say(24),
		start("nz2", "idle"),
		saying("js", "hugs", 33),
		loop("js", "hugs"),
		moveBy("js", 0.5, { x: 44 }),
		offGround("js"),
		show("headstone", "mound"),
		loop("js", "naps"),
		moveBy("js", 0.5, { y: -70 }),
		hear(27),
		start("nz2", "idle4178_15"),
		say(26),
	];
	protected override loss = [hear(29), loop("js", "gloats"), grab("nz", "nz2")];
}
