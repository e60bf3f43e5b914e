import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	inTheDark,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	offGround,
	say,
	show,
	sound,
	start,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** So many things are as high as the skylight. */
const STEPS = 8;

/** Two are locked in at a circus, and a clown sleeps before the door. He climbs to the skylight, and needs a hammer up there. */
export class Level4082 extends ItemTableFrame {
	protected override waits = false;
	override readonly slots = "tizi";
	config = itemTable("nan", {
		shu: this.step(4),
		xigua: this.step(10),
		yizi: this.step(11),
		wugui: this.step(12),
		shitou: this.step(13),
		lunzi: this.step(14),
		xiangzi: this.step(15),
		chuizi: right(5, "idle2", { skin: "chuizi", rest: "armed" }),
		bed: this.step(16),
		gu: losing(7, "4082_7", {
			warns: 18,
			effID: 1001,
			begins: [moveBy("nan", 0.5, { y: 41 }), start("gou", "wakes"), start("xiao_chou", "wakes")],
		}),
	});
	override readonly refusals = { "gu>": 21, ">tianchuang": 22 };
	/** From there he touches the window. */
	protected override follows = [
		following(
			STEPS - 1,
			now(() => (this.given.has("chuizi") ? [] : [say(20)])),
		),
	];
	/** The show is over: from the ring they come to the locked way out. */
	protected override intro = [
		hide("xiao_chou", "gou"),
		show("wutai"),
		say(1),
		inTheDark(hide("wutai"), show("xiao_chou", "gou")),
		say(2),
		meanwhile(say(3)),
	];
	/** What they fall into is lit from all sides. */
	protected override closing = [
		loop("nan", "smashes"),
		turn("tianchuang"),
		sound("glass"),
		wait(0.8),
		inTheDark(
			hide("tizi", "gou", "tianchuang"),
			show("wutai"),
			moveTo("nan", 0, { x: -150, y: -300 }),
			// What was below his pile is his own now.
			moveTo("shade", 0, { x: -128, y: -306, scale: 0.85 }),
			moveTo("nv", 0, { x: 20, y: -300 }),
			moveTo("xiao_chou", 0, { x: 215, y: -300 }),
			loop("nan", "dazed"),
			loop("nv", "dazed"),
			loop("xiao_chou", "4082_16"),
		),
		say(9),
		say(17),
	];
	protected override loss = [
		moveTo("nan", 0.5, { y: -280 }),
		loop("nan", "4082_15"),
		loop("xiao_chou", "catches"),
	];

	/** The last one brings him up to the glass. */
	private step(line: number): ItemTableEntry {
		const climbs = moveBy("nan", 0.5, { y: 41 });
		return right(line, "climbs", {
			before: [offGround("nan"), show("shade"), climbs],
			safeWhile: () => this.given.has("chuizi") || this.count < STEPS - 1,
			warns: 19,
			early: [climbs, say(8), loop("xiao_chou", "wakes"), say(6), wait(0.6)],
		});
	}
}
