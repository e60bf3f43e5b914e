import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { either, hear, hide, loop, moveBy, say, show, swap, turn, wait } from "../scripts/frames/shared/cues";

/** Two friends in a balloon that leaks. Whatever weighs goes overboard, and whatever blows is welcome. */
export class Level4233 extends ItemTableFrame {
	protected override progress = "qiu";
	protected override intro = [wait(0.3), say(1), wait(0.3), say(2)];
	config = itemTable("nv1", {
		penzai: right(3, "4233_2"),
		guanggaopai: right(4, "4233_3"),
		buding: right(5, "4233_4_2", { begins: [hide("dong")] }),
		daqitong: right(6, "4233_5", { effID: 14 }),
		chatou: right(7, "4233_6", { spineName: "nv2", effID: 13, begins: [loop("gu_feng_ji", "idle2")] }),
		jiaodai: right(8, "4233_7", { spineName: "nv2" }),
		hongshu: right(9, "4233_8", { effID: 15 }),
		diban: { ...does(turn("diban")), appears: 7, speakId: 27 },
		yangqiping: right(10, "4233_9", { appears: ["diban"] }),
		dingzi: losing(11, "4233_10", { warns: 19 }),
	});
	/** Whoever is below won't have it either. */
	override readonly refusals = {
		"dingzi>wai_zuo": 20,
		"dingzi>wai_you": 20,
		"dingzi>": 19,
		"hongshu>qiu": 23,
		"penzai>qiu": 24,
		"guanggaopai>qiu": 24,
		"chatou>qiu": 25,
		"hongshu>gu_feng_ji": 28,
		"penzai>gu_feng_ji": 28,
		"guanggaopai>gu_feng_ji": 28,
		wai_zuo: 21,
		wai_you: 21,
	};
	protected override follows = [this.remindsOf(7, "diban", 26)];
	protected override closing = [
		loop("nv1", "cheers"),
		loop("nv2", "cheers"),
		moveBy("lan_zi", 1.5, { y: 120 }),
		loop("nv1", "idle"),
		say(12),
		loop("nv2", "helps"),
		say(17),
	];
	protected override loss = [
		hear(16),
		swap("qiu", "rag"),
		hide("dong"),
		wait(0.6),
		moveBy("lan_zi", 1.4, { y: -1400 }),
		show("below"),
		say(18),
	];
	/** Who has done nothing yet hears again what it is about. */
	protected override revive = [either(() => !this.count, [this.untilOver(say(1), wait(0.5), say(2))])];
}
