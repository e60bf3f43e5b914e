import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, losing, reminding, right } from "../scripts/frames/give/itemTable";
import {
	aside,
	hearOut,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	once,
	say,
	show,
	sound,
	start,
	turn,
	unseen,
} from "../scripts/frames/shared/cues";

/** Where the moon stands, until a cloud covers it. */
export const MOON = 214;

/** What hangs in the tree and grows in the bush. */
const HIDDEN = ["web", "fangs"];

/** A young ghost wants to frighten a woman, who takes it for a sheet. Ten things make it more of a ghost, and it wears them all. */
export class Level4204 extends ItemTableFrame {
	override refusals = { nv: 31, "wuya>nv": 33 };
	protected override waits = false;
	protected override soundsFirst = true;
	protected override intro = [
		say(1, 2),
		unseen(show("scene", "web"), loop("gui", "4204_1")),
		say(3),
		loop("gui", "idle"),
		say(4),
	];
	config = itemTable("gui", {
		knot: right(5, "4204_2", { effID: 19 }),
		snail: right(6, "4204_3"),
		herb: right(7, "4204_4"),
		snake: right(8, "4204_5"),
		// It hangs in the tree, and comes with that.
		web: right(9, "4204_6", { appears: [], begins: [hide("web"), turn("shu"), show("pi_feng")] }),
		fangs: right(10, "4204_7", { appears: ["cao"], reply: 11, effID: 20 }),
		loudspeaker: right(12, "4204_8", {
			effID: 22,
			begins: [start("nv", "4204_8", "idle")],
		}),
		flashlight: right(13, "4204_9", { effID: 23, begins: [start("nv", "4204_8", "idle")] }),
		coat: right(14, "4204_10", { effID: 24, skin: "coat" }),
		yun: right(15, "4204_11", { begins: [meanwhile(moveTo("wu_yun", 0.8, { x: MOON }), show("an"))] }),
		cao: does(aside("latch"), turn("cao"), hide("peeps")),
		wuya: losing(16, "4204_12", {
			warns: 34,
			begins: [hide("guo_shi"), hearOut(26)],
			after: [loop("nv", "4204_12"), say(27)],
		}),
	});
	protected override follows = [
		reminding(
			["knot", "snail", "herb", "snake", "loudspeaker", "flashlight", "coat", "yun"],
			now(() => (HIDDEN.every((row) => this.given.has(row)) ? [] : [say(32)])),
		),
	];
	protected override closing = [
		loop("nv", "4204_13"),
		say(17),
		start("nv", "4204_14"),
		once("gui", "4204_13"),
		loop("gui", "idle"),
		// She floats where the swing hung.
		hide("knot stays"),
		show("mama"),
		sound("pop"),
		moveTo("gui", 0.3, { x: 150 }),
		say(18),
	];
	protected override revive = [];
}
