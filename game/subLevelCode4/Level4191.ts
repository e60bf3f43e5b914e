import { DoorChoiceFrame, doorTurns, meet } from "../scripts/frames/choose/DoorChoiceFrame";
import { type Cues, hide, loop, moveTo, say, show, sound, unseenFor } from "../scripts/frames/shared/cues";

/** What is heard in some turns: of the right thing, and of the wrong one. */
const HEARD: Readonly<Record<number, readonly [right: string, wrong: string]>> = {
	0: ["brush", "rustle"],
	3: ["electric", "fire"],
};

/** What goes when somebody has swept, and when the toilet has been brushed. */
const GOES: Readonly<Record<number, Cues>> = {
	0: [hide("zang")],
	4: [hide("cang_ying", "stains"), show("shine")],
};

/** Somebody makes a home of the cheapest flat in town. Every choice, good or bad, moves in with her. */
export class Level4191 extends DoorChoiceFrame {
	corr = doorTurns("rllrlrllrl");
	protected override total = 10;
	protected override decidesAtLast = true;
	protected override pace = "tiring" as const;
	protected override goesOn = "picking" as const;
	override isStepAnswer = true;
	override readonly pictures = "img/dao_ju";
	override readonly remarks = { right: 10, wrong: 20 };
	protected override intro = [
		// Before there is a door nobody slows it down.
		hide("speedCut"),
		say(1),
		unseenFor({ goes: 0.5 }, hide("bj1"), show("speedCut")),
		say(2),
	];
	protected override closing = [
		unseenFor({ goes: 0.5 }, ...this.visit, loop("nv", "idle2")),
		say(3),
		loop("nv", "shows"),
		loop("ke_ren", "gapes"),
		say(4),
	];
	protected override loss = [unseenFor({ goes: 0.5 }, ...this.visit, loop("nv", "idle3")), say(5, 6)];

	/** The toilet, with whatever lies on it, is seen between her and her guest. */
	private get visit(): Cues {
		return [
			...meet("ke_ren"),
			// It would stick out behind his head.
			hide("right0"),
			moveTo("walk", 0, { x: -190 }),
			moveTo("ma_tong", 0, { x: 10, y: 20 }),
			moveTo("mief", 0, { x: 10, y: 200 }),
			moveTo("right5", 0, { x: 10, y: 25 }),
			moveTo("wrong5", 0, { x: 10, y: 50 }),
			moveTo("right4", 0, { x: 105, y: -55 }),
		];
	}

	/** The door makes room, so that one sees what has come into the room. */
	protected override comment(pick: boolean | null): Cues {
		if (pick === null) return [];
		const isLast = this.count === this.corr.length - 1;
		const heard = HEARD[this.count]?.[pick ? 0 : 1];
		const gone = pick ? (GOES[this.count] ?? []) : [];
		return [
			hide("men"),
			show(`${pick ? "right" : "wrong"}${this.count}`),
			...gone,
			...(heard ? [sound(heard)] : []),
			...super.comment(pick),
			...(isLast ? [] : [show("men")]),
		];
	}
}
