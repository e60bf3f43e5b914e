import { GuestFrame } from "../scripts/frames/give/GuestFrame";
import { type ItemTableEntry, itemTable } from "../scripts/frames/give/itemTable";
import { type Cue, hide, loop, moveBy, now, say, show, wait } from "../scripts/frames/shared/cues";

/** Before her lines about each of the guests. */
const WRONG = 40;

/** Seven guests want a room, and their papers tell who may have one. */
export class Level4058 extends GuestFrame {
	protected override waits = false;
	protected override decidesAtLast = true;
	override readonly refusals = { "4058_5_3>4058_2": 30 };
	protected guests = [
		{ who: "4058_2", greets: 1, belongs: true, out: 2 },
		{ who: "4058_3", greets: 3, belongs: true, after: ["4058_3_2"], out: 21, wronged: 26, early: 28 },
		{ who: "4058_4", greets: 5, belongs: false, out: 6 },
		{ who: "4058_5", greets: 7, belongs: true, after: ["4058_5_3"], out: 8, wronged: 27, early: 29 },
		{ who: "4058_6", greets: 9, belongs: false, out: 10 },
		{ who: "4058_7", greets: 22, belongs: true, after: ["4058_7_5"], out: 11, insists: 23 },
		{ who: "4058_8", greets: 12, belongs: false, out: 13 },
	];
	config = itemTable("", {
		"4058_3_2": this.gift("4058_3", 4),
		"4058_5_3": this.gift("4058_5", 24),
		// She has only come to dance: nobody has to hear her out.
		"4058_7_5": { ...this.gift("4058_7", 25), needs: undefined },
		beard: this.pulled("4058_3", 31, "4058_3_2"),
		moustache: this.pulled("4058_4", 32),
		makeUp: this.pulled("4058_5", 33, "4058_5_3"),
		helmet: this.pulled("4058_2", 34),
		whiskers: this.pulled("4058_6", 35),
		arm: this.pulled("4058_7", 36, "4058_7_5"),
		hood: this.pulled("4058_8", 37),
	});
	protected override intro = [
		say(14),
		loop("4058_1", "walk"),
		moveBy("4058_1", 0.8, { x: -832 }),
		hide("4058_1"),
	];
	/** Whoever was sent to his mother has been listening behind the counter. */
	protected override closing = [
		show("boss"),
		moveBy("boss", 0.5, { y: 560 }),
		this.manager(17, "marvels", 840),
	];
	protected override loss = [
		now(() => [this.manager(this.sentAway === this.guests.length ? 16 : this.firstWrong)]),
	];

	/** Whoever is pulled at the face complains, until a gift has changed it. */
	private pulled(who: string, line: number, gift = ""): ItemTableEntry {
		return {
			answerId: 0,
			stays: true,
			when: () => this.isHere(who) && !this.given.has(gift),
			speakId: line,
		};
	}

	/** What she says about the first guest who has been judged wrongly. */
	private get firstWrong(): number {
		return WRONG + this.guests.findIndex((_, i) => !this.isFound(i + 1)) + 1;
	}

	/** The manager comes back and tells how it was. */
	private manager(line: number, motion = "scolds", way = 760): Cue {
		return now(() => [
			show("4058_1"),
			moveBy("4058_1", 0.8, { x: way }),
			loop("4058_1", motion),
			say(line),
			wait(1),
		]);
	}
}
