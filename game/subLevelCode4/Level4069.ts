import { hide, loop, now, once, run, say, show, showOnly, sound } from "../scripts/frames/shared/cues";
import { ToolkitFrame } from "../scripts/frames/shared/ToolkitFrame";

/** The parts of a portrait: the group of each, and how its five variants are called. */
const FEATURES = { toufa: "tou_fa_", eyes: "eyes_", zuiba: "zui_", yifu: "yi_fu_" };
const GROUPS = Object.entries(FEATURES);
const VARIANTS = 5;

/** What each of the witnesses has seen, in the order of the features. */
export const SUSPECTS: readonly (readonly number[])[] = [
	[2, 1, 2, 4],
	[3, 4, 3, 2],
	[1, 3, 5, 5],
	[4, 2, 4, 1],
	[5, 5, 1, 3],
];

/** Five witnesses describe whom they have seen, and the player draws him: hair, eyes, mouth and clothes. */
export class Level4069 extends ToolkitFrame {
	protected override readonly noticesEarly = true;
	protected override intro = [
		say(1),
		once("jin_cha", "go_out"),
		hide("jin_cha", "wanted"),
		run(() => this.ask()),
	];
	protected override closing = [...this.returns, show("caught"), loop("jin_cha", "cheers"), say(50)];
	protected override loss = [...this.returns, loop("jin_cha", "speak2"), say(49)];
	override stepIndex = 1;
	private chosen = [1, 1, 1, 1];
	private isDrawing = false;
	private hasErred = false;

	private get returns() {
		return [hide("huamian", "ren", "desk"), show("jin_cha"), once("jin_cha", "come_in")];
	}

	/** The next witness tells what he has seen; meanwhile the player may draw. */
	private ask(): void {
		const { stepIndex } = this;
		if (stepIndex > SUSPECTS.length) {
			if (this.hasErred) this.loseCall();
			else this.winCall();
			return;
		}
		this.chosen = GROUPS.map(() => 1);
		this.isDrawing = true;
		const tells = GROUPS.map((_, i) =>
			now(() =>
				this.isDrawing && this.stepIndex === stepIndex
					? [show(`note${stepIndex}_${i}`), say(100 * stepIndex + i)]
					: [],
			),
		);
		this.perform([
			showOnly(`ren/ren${stepIndex}`),
			showOnly(`msText/notes${stepIndex}`),
			...GROUPS.map(([group, name]) => showOnly(`${group}/${name}1`)),
			hide("stamp"),
			show("huamian", "que_ding", "desk"),
			...tells,
		]);
	}

	/** An arrow: "2 -1" is the mouth before the present one. */
	change(_event: unknown, data: string): void {
		if (!this.isDrawing || this.isOutOfPlay) return;
		const [feature, way] = data.split(" ").map(Number);
		this.chosen[feature] = ((this.chosen[feature] - 1 + way + VARIANTS) % VARIANTS) + 1;
		const [group, name] = GROUPS[feature];
		this.perform([showOnly(`${group}/${name}${this.chosen[feature]}`)]);
	}

	/** The portrait is done: the witness says what he thinks of it. */
	onClickSub(): void {
		if (!this.isDrawing || this.isOutOfPlay) return;
		const { stepIndex } = this;
		const isRight = `${this.chosen}` === `${SUSPECTS[stepIndex - 1]}`;
		this.isDrawing = false;
		this.showMask();
		this.hasErred ||= !isRight;
		if (stepIndex === SUSPECTS.length && !this.hasErred) this.settle();
		this.perform(
			[
				hide("que_ding"),
				say(51),
				sound(isRight ? "yes" : "ao"),
				...(isRight ? [show("stamp")] : []),
				run(() => this.updateTipsArray(stepIndex)),
				say(100 * stepIndex + (isRight ? 8 : 9)),
			],
			() => {
				this.stepIndex++;
				this.hideMask();
				this.ask();
			},
		);
	}
}
