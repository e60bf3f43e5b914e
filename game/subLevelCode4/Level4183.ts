import { GameApp } from "../scripts/app/GameApp";
import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import {
	type Cue,
	type Cues,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	takeOff,
	together,
	unseen,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** What is pinned on somebody. */
const PINS = "BONE_NODES/BONE:root/BONE:body";
/** How far from the middle each of them stands. */
const SIDE = 166;

/** Two people stand before the door, and every tap exchanges them: each gets what is on his side, and puts it on. */
export class Level4183 extends DoorChoiceFrame {
	/** Where the thing for the first one is. */
	corr = doorTurns("llrlrrlrllr");
	protected override hero = "nv1";
	protected override total = 12;
	protected override decidesAtLast = true;
	protected override tells = false;
	protected override pace = "slow" as const;
	protected override goesOn = "door" as const;
	/** There is something else to find in the room first. */
	protected override startsSlowly = true;
	/** What is said after these turns, while the other thing in the room hasn't been found. */
	protected missing: Readonly<Record<number, number>> = { 3: 8, 7: 9 };
	override isStepAnswer = true;
	/** Each has hold of what belongs to the other. They change sides in a huff, and the door has to sort it out. */
	protected quarrel = (...lines: number[]): Cues => [
		wear("nv1", "mixed"),
		wear("nv2", "mixed"),
		say(...lines),
		hide("trunk", "lid"),
		takeOff("nv1", "mixed"),
		takeOff("nv2", "mixed"),
		this.stand("nv2", "nv1"),
	];
	protected override intro = this.quarrel(1, 2);
	protected override closing = this.ending(5, 6);
	protected override loss = this.sulking(7, 3, 4);
	private firstIsLeft = false;
	protected isFound = false;
	/** What both got last. */
	private inHand = "";
	/** The last turn in which they got each other's things. */
	private mixedUp = 0;

	/** Each of them has what is his, and then both are where that leads. */
	protected ending(here: number, there: number): Cues {
		return [
			hide("men"),
			loop("nv1", "idle2"),
			loop("nv2", "idle2"),
			say(here),
			unseen(hide("pai"), show("bj2", "n1", "n2")),
			say(there),
			wait(1.5),
		];
	}

	/** They hold up what they have got wrong, and say what else there was to find, before those who have waited in vain. */
	protected sulking(unfound: number, ...wrong: number[]): Cues {
		return [
			hide("men"),
			loop("nv1", "idle3"),
			loop("nv2", "idle3"),
			unseen(show("n1", "n2"), loop("n1", "sulks"), loop("n2", "sulks")),
			now(() => {
				const slip = `other${this.mixedUp}`;
				return [
					...(this.errorCount ? [wear("nv1", slip), wear("nv2", slip), say(...wrong)] : []),
					...(this.isFound ? [] : [say(unfound)]),
				];
			}),
			wait(1.5),
		];
	}

	protected override pick(): void {
		if (this.isDecided) return;
		this.firstIsLeft = !this.firstIsLeft;
		const [left, right] = this.firstIsLeft ? ["nv1", "nv2"] : ["nv2", "nv1"];
		this.perform([this.stand(left, right)]);
	}

	private stand(left: string, right: string): Cue {
		return together([moveTo(left, 0.2, { x: -SIDE })], [moveTo(right, 0.2, { x: SIDE })]);
	}

	/** They stay where they are. */
	protected override moveHero(): void {}

	protected override picked(): boolean {
		return this.corr[this.count][this.firstIsLeft ? 0 : 1];
	}

	protected override react(pick: boolean | null): void {
		const got = `${pick ? "own" : "other"}${this.count}`;
		// What the hand had until now stays on them.
		const last = this.inHand ? [show(`nv1/${PINS}/${this.inHand}`, `nv2/${PINS}/${this.inHand}`)] : [];
		this.inHand = got;
		this.perform([...last, wear("nv1", got), wear("nv2", got)]);
		if (pick) return;
		this.mixedUp = this.count;
		this.perform([meanwhile(...this.both("puzzled"), wait(1.2), ...this.both("idle"))]);
	}

	protected override comment(): Cues {
		const line = this.missing[this.count];
		return line && !this.isFound ? [say(line)] : [];
	}

	/** What both do, as long as nothing is decided. */
	private both(motion: string): Cues {
		return [now(() => (this.isDecided ? [] : [loop("nv1", motion), loop("nv2", motion)]))];
	}

	/** What else there is to find in the room. */
	clickPai(): void {
		if (this.isFound || this.isDecided) return;
		this.isFound = true;
		GameApp.audioManager.playEffect("yes");
		this.updateTipsArray(this.total);
		this.perform([loop("pai", "idle2")]);
	}
}
