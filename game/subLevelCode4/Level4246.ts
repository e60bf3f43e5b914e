import { GameApp } from "../scripts/app/GameApp";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	type Cues,
	either,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveOnto,
	moveTo,
	once,
	say,
	show,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** Five travellers show their luggage. Whoever is let through with one of the three things that are forbidden is gone with it. */
export class Level4246 extends ItemTableFrame {
	protected override total = 0;
	protected override waits = false;
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(
			Array.from({ length: 15 }, (_, i) => [
				`p${i + 1}`,
				right(i + 2, undefined, { answerId: i + 1, before: takenAway(`p${i + 1}`) }),
			]),
		),
		// What can be drunk up needn't be taken away.
		p4: right(5, undefined, {
			answerId: 4,
			before: [turn("lamp p4"), hide("p4"), hear(19), once("ren2", "idle3"), loop("ren2", "idle4")],
		}),
		...Object.fromEntries(
			Array.from({ length: 10 }, (_, i) => [
				`fine${i + 1}`,
				{ answerId: 0, speakId: 30 + i, stays: true } satisfies ItemTableEntry,
			]),
		),
		...Object.fromEntries(
			[1, 2, 3, 4].map((guest) => [`fangxing${guest}`, does(...next(guest), this.notices(guest))]),
		),
		fangxing5: right(undefined, undefined, {
			answerId: 16,
			safeAfter: 15,
			before: [moveTo("ke5", 0.5, { x: -800 })],
			early: [moveTo("ke5", 0.5, { x: -800 }), wait(0.8), loop("nan1", "idle2"), say(17)],
		}),
	});
	/** He steps aside for the first of them. */
	protected override intro = [say(1), moveTo("nan1", 0.5, { x: 226 }), ...arrives(1)];
	protected override closing = [
		loop("nan1", "idle3"),
		say(18),
		moveAll(0.6, { nan1: { y: -425 }, "taken p3": { x: 190, y: 88, scale: 2 } }),
		show("piao"),
		loop("nan1", "idle2"),
		say(21),
	];

	/** Somebody is through with something forbidden: nothing can win the level any more. */
	override get isSpoilt(): boolean {
		return [1, 2, 3, 4].some((guest) => this.given.has(`fangxing${guest}`) && !this.isClean(guest));
	}

	/** The clock stops when nothing forbidden is left, and not only when the last one has gone. */
	override isStopTime(): void {
		if ([1, 2, 3, 4, 5].every((guest) => this.isClean(guest))) GameApp.eventManager.emit("stopTime");
	}

	/** Nobody pays for a hint about somebody who has gone. */
	override canFollow(step: number): boolean {
		return !this.given.has(`fangxing${Math.ceil(step / 3)}`);
	}

	private isClean(guest: number): boolean {
		return this.has([1, 2, 3].map((thing) => `p${3 * (guest - 1) + thing}`));
	}

	/** Too late: he is through, and with him what has been overlooked. */
	private notices(guest: number): Cue {
		return either(() => !this.isClean(guest), [meanwhile(say(20))]);
	}
}
/** It flies out of the bag onto the heap of what has been taken away. */
const takenAway = (thing: string): Cues => [
	turn(`lamp ${thing}`),
	moveOnto(thing, `taken ${thing}`, 0.25),
	hide(thing),
	show(`taken ${thing}`),
];

/** Whoever goes takes his excuses along. */
const hush: Cue = (stage, done) => {
	stage.quiet();
	done();
};

function arrives(guest: number): Cues {
	return [moveTo(`ke${guest}`, 0, { x: 800 }), show(`ke${guest}`), moveTo(`ke${guest}`, 0.5, { x: 0 })];
}

/** The belt goes on: one traveller leaves, and the next one stands there. */
const next = (guest: number): Cues => [
	hush,
	moveTo(`ke${guest}`, 0.5, { x: -800 }),
	hide(`ke${guest}`),
	...arrives(guest + 1),
];
