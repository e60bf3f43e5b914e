import {
	does,
	type ItemTableEntry,
	itemTable,
	opens,
	remark,
	reminding,
	right,
	tool,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	either,
	hide,
	lookAt,
	meanwhile,
	moveBy,
	moveTo,
	say,
	show,
	showNext,
	together,
	turn,
} from "../scripts/frames/shared/cues";

/** What makes him taller; last of all, that he stands up straight. */
const GROWING = ["boots", "dqt", "nai", "shoot", "chuanghu", "bun", "wig", "insole", "noodles", "tou"];

/** A short boy, and a biscuit tin that hangs from a horizontal bar: whatever makes one grow is in this kitchen. */
export class Level4073 extends MapStepFrame {
	protected override introWaits = false;
	config = itemTable("nanren", {
		boots: this.lifts(2, "xie"),
		dqt: this.stretches(3, { waits: 1 }),
		nai: this.stretches(4),
		shoot: this.stretches(5, { appears: ["fridge"] }),
		chuanghu: this.stretches(6, { before: [turn("chuanghu"), ...this.grows()] }),
		bun: this.stretches(7, { appears: ["dough"] }),
		wig: right(8, undefined, { appears: ["ljt"], before: [show("toufa")] }),
		insole: this.lifts(9, "second soles", { appears: ["drawer"], needs: ["boots"], notYet: 20 }),
		noodles: this.stretches(10),
		// His sleeves stay in the shirt.
		tou: right(11, undefined, { before: [show("neck"), ...this.raises(58, 18)] }),
		nanren: this.reaches(),
		tin: this.reaches(),
		stool: { ...tool(), speakId: 22 },
		lid: remark(27, { begins: [hide("lid")] }),
		pot: remark(27, { begins: [hide("lid")] }),
		"rolling pin": remark(28),
		dough: { ...does(), appears: ["chuanghu"] },
		"sewing box": remark(25),
		dangang: remark(26),
		fridge: opens("fridge"),
		ljt: opens("ljt"),
		drawer: opens("drawer"),
	});
	override readonly refusals = { nanren: 23, ">nanren": 29 };
	/** At last he only has to stand up straight. */
	protected override follows = [
		reminding(
			9,
			either(() => !this.isFound(10), [meanwhile(say(24))]),
		),
	];
	protected override closing = [
		lookAt("tin"),
		hide("tin", "reach"),
		show("open tin"),
		say(13),
		show("pout"),
		say(14),
		show("mama"),
		turn("sewing box"),
		say(15, 16),
	];

	/** The next body is a little longer, and the head sits on it. */
	private grows() {
		return [showNext("bodies"), ...this.raises(46)];
	}

	/** Neck and arms go up with his head. */
	private raises(y: number, arms = y) {
		const parts = { tou: y, neck: y, reach: arms };
		return [together(...Object.entries(parts).map(([part, y]) => [moveBy(part, 0.3, { y })]))];
	}

	/** He is brought to the bar, or the tin is pressed, when he is tall enough. */
	private reaches(): ItemTableEntry {
		return right(12, undefined, {
			spineName: "nanren",
			answerId: 11,
			either: true,
			needs: GROWING,
			notYet: GROWING.map((what) => (what === "tou" ? 24 : 21)),
			before: [hide("Touch/stool"), moveTo("nanren", 0.5, { x: 150, y: -335 })],
		});
	}

	private stretches(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, undefined, { before: this.grows(), ...more });
	}

	/** Something in his shoes. */
	private lifts(line: number, soles: string, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, undefined, { before: [show(soles), moveBy("nanren", 0.2, { y: 22 })], ...more });
	}
}
