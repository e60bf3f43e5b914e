import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, following, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	front,
	hear,
	hide,
	loop,
	meanwhile,
	moveOnto,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	sound,
	start,
	together,
	wait,
} from "../scripts/frames/shared/cues";
import type { Refusals } from "../scripts/frames/shared/refusals";

/** A bandit has shut her in, and sleeps behind the bars: whatever she finds is heaped up above his door. */
export class Level4278 extends ItemTableFrame {
	override readonly slots = "dui";
	override refusals: Refusals = {
		daitu: 20,
		">langan": 23,
		"langan>": 23,
		"zhi>": 22,
		"jiandao>": 25,
		"toufa>": 26,
		">nv": 24,
	};
	protected override readonly asksFor = { siwa: 27 };
	config = itemTable("nv", {
		tielian: right(3, "4278_3"),
		gunzi: right(4, "4278_4"),
		tiechan: right(5, "4278_5"),
		shoukao: right(6, "4278_6"),
		yifu: right(7, "4278_7"),
		bianzi: right(8, "4278_8"),
		yanzhao: right(9, undefined, {
			from: { figure: "nv", wears: "yanzhao" },
			after: [once("nv", "blinks"), loop("nv", "idle")],
		}),
		jiandao: does(show("snip"), hear(17), wait(0.6), hide("snip", "kun")),
		shenzi: right(10, "4278_10", { appears: ["jiandao"] }),
		toufa: right(11, "4278_11", { appears: ["jiandao"], before: [hide("bian")] }),
		xianglian: right(12, "4278_12", { from: { figure: "nv", wears: "xianglian" } }),
		siwa: right(13, "4278_13", { from: { figure: "nv", wears: "siwa" } }),
		langan: losing(undefined, undefined, { warns: 23, before: [sound("hit")] }),
		zhi: losing(14, "4278_14", { warns: 22, before: [wait(0.6), this.takesOff()] }),
	});
	protected override closing = [
		say(15),
		loop("daitu", "wakes"),
		hide("zhalan", "Touch/langan"),
		sound("latch"),
		front("daitu", "dui"),
		loop("daitu", "walk"),
		moveTo("daitu", 0.8, { x: -80, y: -330, scale: 1 }),
		loop("daitu", "looksUp"),
		wait(0.4),
		this.takesDown("siwa", "tielian", "xianglian"),
		sound("crash"),
		together(
			[moveTo("jia", 0.3, { angle: -9 })],
			[moveTo("dui", 0.45, { x: -80, y: -610, scale: 0.6 })],
			[wait(0.3), show("wa", "lian"), start("daitu", "beaten", "caught")],
		),
		meanwhile(loop("nv", "walk"), moveTo("nv", 1, { x: 196, y: -225, scale: 1 }), hide("nv"), show("nv2")),
		say(16),
		show("zhalan", "Touch/langan"),
		sound("latch"),
		say(18),
	];
	/** She has given all that she wears, but for her shoes. */
	protected override follows = [
		following(
			["yanzhao", "shenzi", "toufa", "xianglian", "siwa"],
			run(() => {
				this.refusals = { ...this.refusals, ">nv": 28, nv: 28 };
			}),
		),
	];
	/** He is out of his bed, and with her. */
	protected override loss = [
		wait(0.3),
		loop("daitu", "wakes"),
		say(2),
		hide("zhalan", "Touch/langan"),
		sound("latch"),
		front("daitu"),
		moveTo("daitu", 0.5, { x: 84, y: -300, scale: 1.12 }),
	];
	protected override revive = [];

	/** Wherever she lays the paper plane, it flies at his head. */
	private takesOff(): Cue {
		return now((stage) => {
			const plane = stage.thing("fei_ji");
			const place = this.thing(this.slots)?.children.findLast(({ active }) => active);
			if (plane?.parent && place) {
				plane.position = plane.parent.toLocal(place.toWorld());
				plane.active = true;
				place.active = false;
			}
			return [sound("whoosh"), moveOnto("fei_ji", "wa", 0.6)];
		});
	}

	/** What he has on him doesn't lie at his feet, and all else lies as it fell. */
	private takesDown(...rows: readonly string[]): Cue {
		return run(() => {
			const shown = [...this.given].filter((row) => this.getAnswerId(row)?.answerId);
			for (const row of rows) {
				const slot = this.thing(this.slots)?.children[shown.indexOf(row)];
				if (slot) slot.active = false;
			}
			this.thing(this.slots)?.children.forEach((slot, i) => {
				slot.angle = ((i * 67) % 150) - 75;
				slot.x += ((i * 41) % 60) - 30;
				slot.y += ((i * 53) % 70) - 35;
			});
		});
	}
}
