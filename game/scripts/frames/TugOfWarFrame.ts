import { type Node, tween } from "../../../engine";
import { ChoosePanelFrame } from "./ChoosePanelFrame";
import { type Cues, say, wait } from "./cues";
import { questions } from "./questions";

/** How far the background moves with each reply. */
const STEP = 46.875;

/**
 * Two sides pull at somebody: every reply moves the background ("bg2") one step, and the people of one side grow at
 * the cost of the other's. A wrong reply doesn't lose yet, but the last question, which something in the scene answers,
 * is asked only after right ones.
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
	/** The hints go with the questions. */
	isStepAnswer = true;
	/** Which way a right reply pulls: -1 to the left, 1 to the right. */
	protected pull: 1 | -1 = 1;
	/** The two sides: the people named first grow when it goes to the right. */
	protected sides: readonly (readonly [string, string])[] = [["p1", "p2"]];
	/**
	 * How wide the first side is, one step to the left and one to the right of the start; a step further one side has
	 * all. Without it each step moves as much as the background.
	 */
	protected shares: readonly [left: number, right: number] | null = null;
	protected loss: Cues = [say(43), wait(2)];
	protected revive = null;
	/** Right replies so far. */
	private right = 0;
	/** Steps to the right. */
	peopleStatus = 0;
	private readonly widths = new Map<Node, number>();

	showChoose(): void {
		this.stepIndex = this.curQuestionIndex;
		if (this.isLast && this.right < this.curQuestionIndex) this.loseCall();
		else super.showChoose();
	}

	/** The lines of a question come at their times, whether or not they have been heard to the end. */
	protected ask(lines: readonly number[], done: () => void): void {
		const waits = this.waits[this.curQuestionIndex];
		const [first, ...others] = lines;
		if (!waits || first === undefined) {
			super.ask(lines, done);
			return;
		}
		this.showSpeak(first);
		const seconds = waits.at(-lines.length) ?? 0;
		this.after(seconds, () => this.ask(others, done));
	}

	protected rightReply(): void {
		this.right++;
		this.bgMove(this.pull * STEP);
		super.rightReply();
	}

	protected wrongReply(): void {
		if (this.isLast) {
			this.loseCall();
			return;
		}
		this.bgMove(-this.pull * STEP);
		this.pass();
	}

	/** The answer in the scene pulls once more. */
	onDorp(answer: number): void {
		this.bgMove(this.pull * STEP);
		super.onDorp(answer);
	}

	/** Moves the background, and shares the room anew between the two sides. */
	bgMove(delta: number): void {
		const background = this.thing("bg2");
		if (background) tween(background).by(0.5, { x: delta }).start();
		this.peopleStatus += Math.sign(delta);
		for (const [first, second] of this.sides) {
			const share = this.shareOf(this.thing(first));
			this.widen(first, share);
			this.widen(second, 2 - share);
		}
	}

	private shareOf(node: Node | null): number {
		const { peopleStatus: steps, shares } = this;
		if (steps === 0 || !node) return 1;
		if (!shares) return 1 + (steps * STEP) / this.startWidth(node);
		if (Math.abs(steps) > 1) return steps < 0 ? 0 : 2;
		return steps < 0 ? shares[0] : shares[1];
	}

	private startWidth(node: Node): number {
		if (!this.widths.has(node)) this.widths.set(node, node.width);
		return this.widths.get(node) ?? node.width;
	}

	private widen(name: string, share: number): void {
		const node = this.thing(name);
		if (node) node.width = Math.max(0, this.startWidth(node) * share);
	}
}
