import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, landingOf, losing, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	grab,
	hide,
	loop,
	moveAll,
	moveTo,
	once,
	say,
	show,
	sound,
	start,
	wait,
} from "../scripts/frames/shared/cues";

/** A woman on a date has eaten six sweet potatoes, and needs ten excuses for what can be heard. */
export class Level4210 extends ItemTableFrame {
	override refusals = { nan: 31, nv1: 32 };
	protected override waits = false;
	protected override soundsFirst = true;
	private readonly puff: Cues = [
		loop("nan", "4210_13"),
		start("nv2", "fang_pi", "idle"),
		sound("fart"),
		show("pi"),
		wait(0.8),
		hide("pi"),
	];
	protected override intro = [
		loop("nv1", "4210_1"),
		say(1),
		loop("nv2", "4210_1"),
		say(2),
		...this.puff,
		say(3),
		loop("nv2", "idle"),
		say(4),
		this.rest("nan", "nv2", "nv1"),
	];
	config = itemTable("nv2", {
		knot: right(5, "4210_2"),
		snail: right(6, "4210_3"),
		plant: right(7, "4210_4", { effID: 19 }),
		snake: right(8, "4210_5"),
		web: right(9, "4210_6"),
		trumpet: right(10, "4210_7"),
		balloon: right(11, "4210_8"),
		// It is heard twice before her friend has an explanation.
		phone: right(12, "4210_9", { spineName: "nv1", begins: [...this.puff, ...this.puff] }),
		coat: right(13, "4210_10", { skin: "coat" }),
		stormCloud: right(14, "4210_11"),
		wuya: losing(15, "4210_12", { warns: 33, after: [once("nan", "4210_12"), say(16)] }),
	});
	/** Nobody believes in the excuses on the wall any more. */
	protected override closing = [
		hide("saying", "rumble", ...["knot", "snake", "web", "balloon", "stormCloud"].map(landingOf)),
		...this.puff,
		moveAll(0.4, { nan: { x: 172 }, nv1: { x: -325 } }),
		loop("nan", "4210_14"),
		sound("fart"),
		show("pi2"),
		say(17),
		loop("nv1", "4210_15"),
		say(18),
	];
	protected override loss = [hide("rumble"), grab("nv2"), moveTo("nv1", 0.4, { x: -215 })];
	protected override revive = [];

	/** No excuse lasts for long. */
	protected override afterOf(entry: ItemTableEntry): Cues {
		const again = entry.isLose ? [] : [...(entry.begins ? [] : this.puff), this.rest("nan")];
		return [...super.afterOf(entry), ...again];
	}
}
