import { does, type ItemTableEntry, itemTable, losing, remark } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import {
	hide,
	loop,
	moveAll,
	moveTo,
	now,
	say,
	show,
	sound,
	start,
	wear,
} from "../scripts/frames/shared/cues";

const HANGING = { x: 14, angle: -9 };

/** The plait of a princess in a tower is too short, and she must find something else to climb down on. */
export class Level4297 extends WayFrame {
	protected override waits = true;
	protected walker = "nv";
	protected override readonly hangsOn = true;
	protected step = { x: 0, y: -30 };
	override readonly refusals = { nan: 7, "jiandao>": 9, "jiandao>ivy": 25 };
	config = itemTable("nv", {
		denglong: this.link(11),
		yifu: this.link(12, { from: { figure: "nan", wears: "yifu" } }),
		shenzi: this.link(13, { appears: ["yifu"] }),
		gongfu: this.link(14, { from: { figure: "nv", wears: "gongfu" }, needs: 1, notYet: 26 }),
		pashanhu: this.link(15),
		yang: this.link(16),
		goulian: this.link(17),
		she: this.link(18),
		shuzhi: this.link(19),
		toufa: this.link(20, { appears: ["jiandao>nv"] }),
		"jiandao>nv": {
			...does(sound("cut"), wear("nv", "short"), hide("bianzi", "end of the plait")),
			speakId: 22,
			appears: 1,
		},
		ivy: remark(() => (this.given.has("pashanhu") ? 27 : 23)),
		chuanglian: losing(21, "4297_12", { warns: 8, begins: [show("juan")] }),
	});
	/** What she wears is easily overlooked. */
	protected override readonly asksFor = { gongfu: 24 };
	protected override closing = [
		moveTo("nv", 0.5, { x: 172, y: -392, angle: 0, scaleX: 0.85, scaleY: 0.85 }),
		show("shade"),
		loop("nv", "4297_13"),
		say(4),
		say(5),
		show("long"),
		start("long", "appears"),
		loop("nan", "4297_13"),
		say(6),
	];
	protected override loss = [
		loop("nv", "stuck"),
		moveAll(0.6, { juan: { scaleY: 0.14 }, nv: { x: 60, y: 40, angle: 0 } }),
		loop("nan", "4297_13"),
		say(3),
	];
	/** She hangs where she was, however far down she had come. */
	protected override revive = [
		hide("juan"),
		moveTo("juan", 0, { scaleY: 1 }),
		now(() => [
			moveTo("nv", 0.3, { ...(this.count ? HANGING : { x: 60 }), y: 44 + this.count * this.step.y }),
		]),
	];

	/** A piece of what she climbs down on: with the first one she is before the wall, no longer behind it. */
	private link(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return this.piece(line, {
			begins: [
				hide("below the window"),
				// Her head is upright now, and the plait hangs straight down.
				moveTo("own plait", 0, { x: -86, y: 138, angle: -HANGING.angle }),
				show("gangzi"),
				// She hangs from the rope beside her, and her feet swing away from it.
				moveTo("nv", 0.2, HANGING),
			],
			...more,
		});
	}
}
