import type { Node } from "../../engine";
import { does, type ItemTableEntry, itemTable, opens, remark, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	answer,
	type Cues,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	once,
	run,
	say,
	saying,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";
import type { Speaking } from "../scripts/frames/shared/LevelBase";

/** What makes a figurine useful, when its turn has come. */
const useful = (round: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right(7 + 3 * (round - 1), undefined, {
		needs: round - 1,
		before: [
			hear(39),
			loop("nan", "proud"),
			once("shouban", `turns ${round}`),
			loop("shouban", `used ${round}`),
			// He takes a photo of the proof: it goes up on the shelf.
			hear(61),
			show("flash"),
			moveTo("flash", 0, { opacity: 255 }),
			moveTo("flash", 0.4, { opacity: 0 }),
			hide("flash"),
		],
		// She has been wrong again: it stings.
		after: [
			show("slap"),
			hear(59),
			loop("nz", "stung"),
			wait(0.6),
			hide("slap"),
			loop("nz", "listens"),
			answer(8 + 3 * (round - 1)),
			loop("nan", "pleads"),
		],
		...more,
	});

/** Her own dolls come to light. */
const uncovers = right(26, undefined, {
	answerId: 8,
	either: true,
	needs: 7,
	notYet: 60,
	begins: [hide("feet"), moveBy("cloth", 0.4, { y: 300 }), hide("cloth")],
});

/** She wants to throw out his figurines. Each one has to prove that the house can't do without it. */
export class Level4173 extends MapStepFrame {
	protected override waits = true;
	protected override progress = "lv";
	override readonly slots = "shelf";
	protected override speakers: Readonly<Record<string, Speaking>> = { nz: ["threatens", "idle"] };
	protected override intro = [
		sound("knock"),
		wait(0.6),
		show("nz"),
		once("nz", "comes"),
		loop("nz", "idle"),
		say(1, 2, 3, 4),
		run(() => this.putsDown()),
		loop("nz", "listens"),
		loop("nan", "pleads"),
		hide("waiting/1"),
		loop("shouban", "shows 1"),
		say(6),
	];
	/** Only he knows what they have cost. */
	override readonly refusals = {
		"receipt>": 53,
		"photo>nan": 54,
		nan: 51,
		nz: 52,
		waiting: 57,
		">cloth": 60,
	};
	config = itemTable("target", {
		paper: useful(1),
		socks: useful(2),
		glasses: useful(3),
		plant: useful(4, { appears: ["cabinet"] }),
		needle: useful(5),
		candle: useful(6),
		photo: right(25, undefined, {
			begins: [run(() => this.softens()), saying("nz", "remembers", 35)],
			spineName: "nz",
			needs: 6,
			notYet: 36,
			appears: ["frame"],
			rest: "idle2",
			after: [show("memory")],
			waits: false,
		}),
		cloth: uncovers,
		// She stands before it.
		nz: uncovers,
		receipt: { answerId: 0, when: () => false },
		cabinet: { ...opens("cabinet"), after: [hide("leaves")] },
		shouban: remark(56),
		frame: does(moveBy("frame", 0.3, { y: 110 }), hide("frame")),
	});
	/** Where he would look next. */
	protected override follows = [this.remindsOf(6, "frame", 38), this.remindsOf(7, "cloth", 58)];
	protected override closing = [
		moveBy("nz", 0.4, { x: -50 }),
		loop("nan", "shocked"),
		say(27),
		show("shouban"),
		loop("shouban", "plays"),
		moveAll(0.5, { nan: { x: -250, y: -400, scale: 1.15 }, nz: { x: 150, y: -410, scale: 1.22 } }),
		loop("nan", "loves"),
		say(28),
		loop("nz", "idle2"),
	];

	/** She has no figurine in her hand any more: there is one on the table. */
	private putsDown(): void {
		this.speakers = { nz: ["speaks", "listens"] };
	}

	/** Whatever she says from now on, she isn't angry any more. */
	private softens(): void {
		this.speakers = { nz: ["says softly", "idle2"] };
	}

	/** The next figurine is put on the table. */
	protected override between(): Cues {
		const round = this.count + 1;
		return round > 6
			? [hide("shouban"), ...(round === 7 ? [meanwhile(say(37))] : [])]
			: [hide(`waiting/${round}`), loop("shouban", `shows ${round}`), meanwhile(say(40 + round))];
	}

	/** What doesn't suit the present one is answered by him. */
	override refuse(key: string, target: Node | null): void {
		if (target?.name === "target" && this.count < 6 && !this.isDecided) this.say(29 + this.count);
		else super.refuse(key, target);
	}
}
