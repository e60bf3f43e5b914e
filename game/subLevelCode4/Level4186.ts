import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/choose/SelectPanelFrame";
import { type Cue, hear, hide, loop, now, once, run, say, show } from "../scripts/frames/shared/cues";

/** Who comes to his bed, and what is said to each of the three things. */
type Visitor = readonly [
	name: string,
	asks: number,
	answers: readonly (readonly number[])[],
	right: number | null,
];

const VISITORS: readonly Visitor[] = [
	["n1", 2, [[3], [4], [5, 6]], 2],
	["n2", 7, [[8], [9], [10, 11]], 2],
	["n3", 12, [[13], [14], [15]], 2],
	["n4", 16, [[17], [18], [19, 20]], 2],
	["n5", 21, [[22], [23], [24]], 2],
	["n6", 25, [[26], [27], [28]], null],
];
/** His heart begins at a tenth, and gains or loses three twentieths. */
const heart = (gains: number) => (gains < 0 ? "idle" : `idle${2 + 3 * gains}`);

/** A man has a cold and takes leave of the world. Six visitors can bring him back, if his heart is full after the last. */
export class Level4186 extends SelectPanelFrame {
	protected readonly noticesEarly = true;
	protected total = 6;
	protected decidesAtLast = true;
	protected readonly choiceSound = "click";
	protected select = { stays: true, loops: true };
	protected intro = [loop("bar", heart(0)), say(1)];
	json = VISITORS.map(
		([name, asks, answers, right], i): SelectQuestion => ({
			qes: [asks],
			answer: i + 1,
			spineName: "nan",
			// The first one has been there all night.
			comes: i ? [show(name), once(name, "come"), loop(name, "idle")] : [],
			goes: [loop("nan", "idle"), once(name, "go"), hide(name)],
			choices: answers.map((speak, j) => ({
				icon: `${3 * i + j + 1}`,
				correct: j === right,
				speak,
				animation: j === right ? "revives" : "sinks",
				before: j === right ? [show(`got${i + 1}`)] : [],
			})),
			...(right === null
				? {
						found: {
							thing: "honey",
							scene: [
								hide("honey"),
								now(() => [run(() => this.gains++), loop("bar", heart(this.gains + 1))]),
								loop("nan", "revives"),
								say(29),
							],
						},
					}
				: {}),
		}),
	);
	protected closing = [
		hide("select"),
		loop("nan", "well"),
		show("n1"),
		loop("n1", "rejoices"),
		say(34),
		hear(35),
		loop("nan", "sinks"),
		loop("n1", "despairs"),
		say(36),
	];
	protected loss = [
		now(() => (this.gains < 0 ? [loop("nan", "sleeps"), say(32)] : [loop("nan", "sinks"), say(33)])),
	];
	private gains = 0;

	/** A wrong thing weakens him; with an empty heart it is over. The last visitor may come again, if he was the only mistake. */
	protected react(choice: SelectTableEntry): void {
		const isLast = this.turn === VISITORS.length;
		if (!choice.correct) this.revive = isLast && this.gains === VISITORS.length - 1 ? [] : null;
		this.gains += choice.correct ? 1 : -1;
		const scene = [hide("select"), this.beats, ...this.sceneOf(choice)];
		if (this.gains < 0 || (isLast && !choice.correct)) this.loseComm(scene);
		else this.perform(scene, () => this.leadOn());
	}

	/** Only together are they a drink: honey that is tapped, or let go anywhere else, he gets as it is. */
	takesHoney(): void {
		this.click(null, "1");
	}

	protected takeBack(): void {
		this.gains++;
		this.perform([this.beats]);
		super.takeBack();
	}

	/** Shows how full his heart is. */
	private get beats(): Cue {
		return loop("bar", heart(this.gains));
	}
}
