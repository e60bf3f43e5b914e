import { tween } from "../../../../engine";
import { type Cues, say, wait } from "../shared/cues";
import { ChoosePanelFrame } from "./ChoosePanelFrame";
import { questions } from "./questions";

/** How far the background moves with each reply. */
const STEP = 46.875;
/** How wide a side stays that has lost: its sign is still seen. */
const LEFT_OVER = 90;

/**
 * Two sides pull at somebody: every reply moves the background ("bg2") one step, as `forward` says if it is a right one, and
 * one side grows at the cost of the other. The last question, which something in the scene answers, is asked only after right
 * ones: whoever has pulled the wrong way before has lost then.
 */
export abstract class TugOfWarFrame extends ChoosePanelFrame {
	/** Two lines ask each question: 1 and 9 the first one, 2 and 10 the second. */
	ansArr = questions(
		17,
		"21322330",
		[1, 2, 3, 4, 5, 6, 7, 8].map((line) => [line, line + 8]),
	);
	/**
	 * For each question the seconds from its first line to the second, and from that to the buttons. Without them each
	 * line is said to its end.
	 */
	protected waits: readonly (readonly number[])[] = [];
	/** Where a right reply moves the background: 1 to the right, -1 to the left. */
	protected forward: 1 | -1 = 1;
	/** The hints go with the questions. */
	override isStepAnswer = true;
	protected override loss: Cues = [say(43), wait(2)];
	protected override revive = null;

	/** Some reply has pulled the wrong way. */
	protected hasErred = false;

	override showChoose(): void {
		this.stepIndex = this.curQuestionIndex;
		if (this.isLast && this.hasErred) this.loseCall();
		else super.showChoose();
	}

	/** The lines of a question come at their times, whether or not they have been heard to the end. */
	protected override ask(lines: readonly number[], done: () => void): void {
		const waits = this.waits[this.curQuestionIndex];
		const [first, ...others] = lines;
		if (!waits || first === undefined) {
			super.ask(lines, done);
			return;
		}
		this.showSpeak(first);
		const seconds = waits.at(-lines.length) ?? 0;
		this.after(seconds, () => {
			if (this.isAsking) this.ask(others, done);
		});
	}

	protected override rightReply(): void {
		this.bgMove(this.forward * STEP);
		super.rightReply();
	}

	protected override wrongReply(): void {
		if (this.isLast) {
			super.wrongReply();
			return;
		}
		this.hasErred = true;
		this.bgMove(-this.forward * STEP);
		this.pass();
	}

	/** The answer in the scene pulls once more. */
	override onDorp(answer: number): void {
		this.bgMove(this.forward * STEP);
		super.onDorp(answer);
	}

	/** Nobody needs the bar any more, once its last pull has been seen. */
	protected override decide(won = false): boolean {
		const bar = this.thing("bar");
		if (bar) tween(bar).wait(1).to(0.3, { opacity: 0 }).set({ active: false }).start();
		return super.decide(won);
	}

	/** However much has been pulled over: now the other side has all. */
	override loseCall(cues?: Cues): void {
		const loser = this.thing(this.forward > 0 ? "p1" : "p2");
		this.bgMove(this.forward * (LEFT_OVER - (loser?.width ?? 0)));
		super.loseCall(cues);
	}

	/** Moves the background, and shares the room anew between the two sides, "p1" on the left and "p2". */
	bgMove(delta: number): void {
		const background = this.thing("bg2");
		if (background) tween(background).by(0.5, { x: delta }).start();
		for (const [name, share] of [
			["p1", delta],
			["p2", -delta],
		] as const) {
			const side = this.thing(name);
			if (side) side.width += share;
		}
	}
}
