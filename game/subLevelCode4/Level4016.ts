/*
 * Runs a scene in which each thing used sends off one of ten men standing in line. A row's begins
 * cues set the girl's pose or change the room, its line is spoken and the man reacts; leaves then
 * says where he walks, and between tidies up for the next one.
 */
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right, unzips } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { hide, loop, say, show, turn } from "../scripts/frames/shared/cues";

/** Ten colleagues stand in line to drink with a woman, and she has an excuse for each. */
export class Level4016 extends ItemTableFrame {
	protected override keeps = true;
	override line = ["man1", "man2", "man3", "man4", "man5", "man6", "man7", "man8", "man9", "man10"];
	override readonly refusals = { "shui>": 19, "ya>": 19, "suan>": 19, "siwa>": 19, "zhi>": 19 };
	/**
	 * Ten rows are built with right, one for each name in line; bao and candle send nobody off.
	 */
	config = itemTable("", {
		phone: right(3, "4016_2", { begins: [hide("phone"), loop("girl", "phones")] }),
		tvRect: right([4, 5], "4016_2", { begins: [turn("tv")] }),
		doorRect: right([6, 9], "4016_7", { begins: [turn("door"), show("driver")] }),
		shui: right(10, "4016_7", { begins: [loop("girl", "drinks")] }),
		ya: right(7, "4016_2", { begins: [loop("girl", "ails")] }),
		window: right(8, "freezes", { begins: [turn("window"), show("leaves")], effID: 20 }),
		suan: right([14, 15], "4016_2", { begins: [loop("girl", "breathes")] }),
		siwa: right(16, "4016_2", { begins: [show("smell")] }),
		yinXiangRect: right(12, "dances", { effID: 21 }),
		zhi: right(13, "4016_7", { appears: ["bao"], begins: [loop("girl", "shows")] }),
		bao: unzips("bao"),
		candle: { answerId: 0, stays: true, waits: false, speakId: 22 },
	});
	protected override intro = [say(1, 2)];
	protected override closing = [
		hide("driver"),
		loop("girl", "eats"),
		show("feast"),
		say(17),
		show("laoban"),
		say(18),
		loop("girl", "shock"),
	];

	/** They go out past her. */
	protected override leaves(): LineUp {
		return { to: { x: 640 }, goes: "goes", comes: "walks" };
	}

	protected override between() {
		// Undoes what siwa, window and doorRect have shown, so that one excuse's props don't
		// linger into the next. The turned tv, door and window are not turned back here.
		return [this.rest("girl"), hide("smell", "leaves", "driver")];
	}
}
