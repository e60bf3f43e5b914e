import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import { type Cues, hide, loop, moveTo, once, say, sound } from "../scripts/frames/shared/cues";

/** A thief sits down beside his booty and won't go. Eight things drive him away without a blow. */
export class Level4237 extends ItemTableFrame {
	config = itemTable("nan", {
		wenjiyun: right(3, "4237_3", { effID: 16 }),
		yangcong: right(4, "4237_4"),
		diaopai: right(5, "4237_5"),
		huaibiao: right(6, "4237_6", { effID: 19 }),
		jimao: right(7, "4237_7"),
		wuyun: right(8, "4237_8", { effID: 17 }),
		hongshu: right(9, "4237_9", { begins: [once("nv1", "4237_9"), sound("fart"), loop("nv1", "idle")] }),
		huangniunai: right(10, "4237_10", { effID: 18 }),
		bao: remark(26),
		shui: losing(11, "4237_11", { warns: 21 }),
		niunai: losing(12, "4237_12", { warns: 22 }),
		gangguan: losing(13, "4237_13", { warns: 23 }),
	});
	override readonly refusals = { nv1: 24, nv2: 25 };
	/** He is off without the bag, and she looks into it. */
	protected override closing = [
		loop("nan", "flees"),
		moveTo("nan", 0.9, { x: -640 }),
		hide("nan", "bao"),
		loop("nv2", "4237_14"),
		say(14),
		loop("nv1", "4237_14"),
		say(20),
	];
	protected override loss = [hide("bao"), loop("nan", "steals"), moveTo("nan", 0.9, { x: -640 })];
	protected override revive = [];

	/** Nothing impresses him for long. */
	protected override between(): Cues {
		return [once("nan", "4237_2"), loop("nan", "idle"), say(2)];
	}
}
