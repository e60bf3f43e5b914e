import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import {
	either,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	say,
	show,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";

/** What stands beside the way once she has picked it, by its turn. */
const SEEN: Readonly<Record<number, string>> = { 2: "bath", 4: "sled", 7: "snowman", 10: "stew" };

/** A girl from the south spends her first winter in the north; a single southern habit, and she catches a cold. */
export class Level4151 extends DoorChoiceFrame {
	/** Where the north is. */
	corr = doorTurns("lrllrrlrrrll");
	override readonly remarks = { right: 5 };
	protected override pace = "tiring" as const;
	protected override goesOn = "door" as const;
	protected override startsSlowly = true;
	/** Who hasn't picked anything yet hears that he has to. */
	protected override intro = [say(1), either(() => this.count === 0 && this.nowCorr === null, [say(21)])];
	protected override closing = [
		unseen(loop("nv", "idle2"), moveTo("nv", 0, { x: -22 }), hide("snowman", "stew")),
		say(3),
		loop("nv", "phones"),
		say(4),
		wait(0.6),
	];
	/** Who has picked nothing hears that this was it. */
	protected override loss = [
		moveBy("nv", 0.2, { x: -64 }),
		loop("nv", "idle3"),
		either(() => this.nowCorr === null, [say(20)], [say(2)]),
	];
	protected override revive = [now(() => [loop("nv", this.mood)])];

	/** The first pair comes while she is still talking. */
	protected override opening(): void {
		this.hideMask();
		this.startDoor();
		this.perform(this.intro);
	}

	/** The bath warms her for good. */
	private get mood(): string {
		return this.count < 2 ? "idle" : "warm";
	}

	/** What she has picked can be seen beside the way from then on. */
	protected override react(pick: boolean | null): void {
		if (!pick) return;
		const seen = SEEN[this.count];
		this.perform([loop("nv", this.mood), ...(seen ? [show(seen)] : [])]);
	}
}
