import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import { type Cues, loop, moveAll, run, say, show } from "../scripts/frames/shared/cues";

/** What the leaves say, turn by turn. */
const ANSWERS = [
	["薪水", "生活用水"],
	["一", "十六"],
	["三个", "两个"],
	["朝下", "朝北"],
	["体育课", "下课"],
	["十支", "七支"],
	["金蛋", "脸蛋"],
	["每个月", "二月"],
];

/** The questions, from the first one on. */
const ASKED = 10;

/** A woman may leave the hospital if she solves eight riddles; the question stays to be read while the answers come. */
export class Level4185 extends DoorChoiceFrame {
	corr = doorTurns("llrlrlrl");
	protected override hero = "n3";
	protected override total = 8;
	protected override decidesAtLast = true;
	protected override pace = "tiring" as const;
	override isStepAnswer = true;
	override readonly remarks = { right: 20, wrong: 30 };
	protected override intro = [
		say(1, 2),
		// Enough seen from near: she takes her seat.
		moveAll(0.5, { yi_sheng: { x: 226, y: -60, scale: 1.4 }, desk: { x: 270 } }),
		...this.asks(0),
	];
	protected override closing = [
		loop("n3", "idle2"),
		say(4, 5),
		loop("yi_sheng", "sighs"),
		loop("n3", "stays"),
		say(6),
	];
	protected override loss = [loop("n3", "idle3"), say(3)];
	/** Where she went last: 0 left, 1 right. */
	private side: 0 | 1 = 0;

	/** One sees how she did with the last riddle. */
	protected override react(pick: boolean | null): void {
		this.playSpine(this.heroFigure, pick ? "n2" : "n3", true);
		this.perform([loop("yi_sheng", pick ? "nods" : "sighs")]);
	}

	protected override leaf(side: 0 | 1): string {
		return ANSWERS[this.count][side];
	}

	protected override pick(side: 0 | 1): void {
		this.side = side;
		super.pick(side);
	}

	protected override comment(): Cues {
		const next = this.count + 1;
		// Who has stood still hears the answer of the side to which she went last.
		const heard = this.corr[this.count][this.side];
		return [...super.comment(heard), ...(next < ANSWERS.length ? this.asks(next) : [])];
	}

	/** What the riddle is about can be seen on the desk, over what was there before. */
	private asks(riddle: number): Cues {
		return [show(`riddle${riddle}`), run(() => this.showSpeak(ASKED + riddle))];
	}
}
