import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	hear,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	once,
	say,
	show,
	turn,
	wear,
} from "../scripts/frames/shared/cues";

/** What a thing does to her: a skin that she wears, or something that is shown on her. */
const cards = (row: number, right: number, ...looks: readonly Cues[]): SelectTableEntry[] =>
	looks.map((before, i) => ({
		icon: `${3 * row + i + 1}`,
		correct: i === right,
		before,
		speak: [20 + 3 * row + i],
	}));

/** She takes part in a contest: who looks most like the photograph of her grandmother? Only the helmet can't wait. */
export class Level4148 extends SelectPanelFrame {
	protected override readonly noticesEarly = true;
	protected override total = 6;
	protected override decidesAtLast = true;
	protected override readonly choiceSound = "click";
	protected override select = { presents: true };
	protected override intro = [loop("nv", "tugs"), say(1, 2)];
	json: SelectQuestion[] = [
		{
			qes: [3],
			choices: cards(0, 2, this.stuck("hammer"), this.stuck("magnet"), [
				hide("nv/helmet", "grip"),
				loop("jury", "wonders"),
				loop("nv", "idle"),
			]),
		},
		{ qes: [4], choices: cards(1, 0, [wear("nv", "braids")], [wear("nv", "blonde")], [wear("nv", "curls")]) },
		{ qes: [5], choices: cards(2, 0, [wear("nv", "flowers")], [wear("nv", "suit")], [wear("nv", "swims")]) },
		{
			qes: [6],
			choices: cards(3, 0, [wear("nv", "glasses")], [wear("nv", "sunglasses")], [wear("nv", "goggles")]),
		},
		{
			qes: [7],
			choices: cards(
				4,
				1,
				[wear("nv", "barefoot"), show("nv/oil")],
				[wear("nv", "barefoot"), show("nv/shoes")],
				[wear("nv", "barefoot"), show("nv/heels")],
			),
		},
		{ qes: [8], choices: cards(5, 1, [show("nv/white")], [show("nv/red")], [show("nv/pink")]) },
	].map((question, i) => ({ ...question, answer: i + 1, spineName: "nv" }));
	protected override closing = [
		...this.reveal,
		this.opens,
		loop("ren", "cries"),
		turn("photo"),
		say(13),
		hear(15),
		say(16),
		hide("nv/shoes"),
		show("nv/prize"),
		loop("nv", "wins"),
		say(17),
	];
	protected override loss = [now(() => (this.count ? [...this.reveal, ...this.verdict] : []))];

	/** What should take the helmet off stays on it. */
	private stuck(tool: string): Cues {
		return [hide("grip"), show(`nv/${tool}`), loop("nv", "dizzy")];
	}

	/** A helmet that doesn't come off ends it at once. */
	protected override react(choice: SelectTableEntry): void {
		if (this.count || choice.correct) super.react(choice);
		else this.loseComm(this.sceneOf(choice));
	}

	/**
	 * Grandmother peeps behind the curtain, which stays closed if there is something that isn't hers. If it is only the
	 * skirt, it opens, and she says which colour that has. The photograph enjoys it: one wants to compare the two.
	 */
	private get verdict(): Cues {
		if (!this.isLastAnswer(this.total))
			return [moveBy("ren", 0.4, { x: -74 }), say(10), moveBy("ren", 0.3, { x: 74 }), turn("photo"), say(11)];
		const skirt = this.thing("nv/white")?.active ? 18 : 19;
		return [this.opens, loop("ren", "puzzled"), turn("photo"), say(skirt)];
	}

	/** The curtain falls before her, and the judge comes in. */
	private get reveal(): Cues {
		return [
			show("curtain"),
			moveTo("curtain", 0.7, { y: -226 }),
			say(9),
			hide("jury"),
			show("ren"),
			once("ren", "comes"),
		];
	}

	private get opens() {
		return moveTo("curtain", 0.8, { y: 1050 });
	}
}
