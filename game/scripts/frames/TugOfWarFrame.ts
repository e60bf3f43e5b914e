import { type Node, tween } from "../../../engine";
import { ChoosePanelFrame } from "./ChoosePanelFrame";
import { questions } from "./questions";

/** How far the background moves with each reply. */
const STEP = 46.875;

/**
 * Two sides pull at somebody: every reply moves the background ("bg2") one step, and the people of one side grow at
 * the cost of the other's. A wrong reply doesn't lose yet, but the last question, which something on the map answers,
 * is asked only after right ones.
 */
export abstract class TugOfWarFrame extends ChoosePanelFrame {
	/** Two lines ask each question: 1 and 9 the first one, 2 and 10 the second. */
	ansArr = questions(
		17,
		"21322330",
		[1, 2, 3, 4, 5, 6, 7, 8].map((line) => [line, line + 8]),
	);
	/** For each question the seconds from its first line to the second, and from that to the buttons. */
	protected abstract readonly waits: readonly (readonly number[])[];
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
	/** The lines that lead to the loss. */
	protected lossLines: readonly number[] = [43];
	/** Steps to the right. */
	peopleStatus = 0;
	private readonly widths = new Map<Node, number>();

	private get isLast(): boolean {
		return this.curQuestionIndex === this.ansArr.length - 1;
	}

	protected initData(): void {
		super.initData();
		const timed = (number: number) =>
			this.ansArr[number].qes.map((speakid, i) => ({ speakid, delay: this.waits[number][i] }));
		this.speakCnf = Object.fromEntries(this.waits.map((_, i) => [i + 1, timed(i)]));
	}

	showChoose(): void {
		this.stepIndex = this.curQuestionIndex;
		if (this.isLast && this.point > 1) this.lose();
		else super.showChoose();
	}

	protected rightReply(): void {
		this.bgMove(this.pull * STEP);
		super.rightReply();
	}

	protected wrongReply(): void {
		if (this.isLast) {
			this.lose();
			return;
		}
		this.bgMove(-this.pull * STEP);
		this.pass();
	}

	/** The answer on the map pulls once more. */
	onDorp(answer: number): void {
		this.bgMove(this.pull * STEP);
		super.onDorp(answer);
	}

	private lose(): void {
		this.hideAllduihua();
		this.showFail(...this.lossLines);
	}

	/** Moves the background, and shares the room anew between the two sides. */
	bgMove(delta: number): void {
		const background = this.named("bg2");
		if (background) tween(background).by(0.5, { x: delta }).start();
		this.peopleStatus += Math.sign(delta);
		for (const [first, second] of this.sides) {
			const share = this.shareOf(this.named(first));
			this.widen(first, share);
			this.widen(second, 2 - share);
		}
	}

	private shareOf(node: Node | undefined): number {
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
		const node = this.named(name);
		if (node) node.width = Math.max(0, this.startWidth(node) * share);
	}
}
