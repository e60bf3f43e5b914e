import type { Node } from "../../engine";
import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/choose/SelectPanelFrame";
import { type Cue, hear, hide, loop, now, once, run, say, show } from "../scripts/frames/shared/cues";
import { DragAndEnable } from "../scripts/toolkit/drags";
import { type TouchLike, touchLocation } from "../scripts/toolkit/touchLike";

/** Who comes to his bed, and the three things in the order of the panel: each has its number, and what is said to it. */
type Visitor = readonly [
	name: string,
	asks: number,
	things: readonly (readonly [thing: number, ...lines: number[]])[],
];

const VISITORS: readonly Visitor[] = [
	[
		"n1",
		2,
		[
			[1, 3],
			[3, 5, 6],
			[2, 4],
		],
	],
	[
		"n2",
		7,
		[
			[6, 10, 11],
			[4, 8],
			[5, 9],
		],
	],
	[
		"n3",
		12,
		[
			[7, 13],
			[8, 14],
			[9, 15],
		],
	],
	[
		"n4",
		16,
		[
			[10, 17],
			[12, 19, 20],
			[11, 18],
		],
	],
	[
		"n5",
		21,
		[
			[15, 24],
			[13, 22],
			[14, 23],
		],
	],
	[
		"n6",
		25,
		[
			[16, 26],
			[17, 27],
			[18, 28],
		],
	],
];
/** What does him good; the last visitor brings it in two parts. */
const GOOD = [3, 6, 9, 12, 15];
/** His heart begins at a tenth, and gains or loses three twentieths. */
const heart = (gains: number) => (gains < 0 ? "idle" : `idle${2 + 3 * gains}`);

/** A man has a cold and takes leave of the world. Six visitors can bring him back, if his heart is full after the last. */
export class Level4186 extends SelectPanelFrame {
	protected override readonly noticesEarly = true;
	protected override total = 6;
	protected override decidesAtLast = true;
	protected override readonly choiceSound = "click";
	protected override select = { stays: true, loops: true };
	protected override intro = [loop("bar", heart(0)), say(1)];
	json = VISITORS.map(
		([name, asks, things], i): SelectQuestion => ({
			qes: [asks],
			answer: i + 1,
			spineName: "nan",
			comes: [show(name, ...(i < GOOD.length ? [] : ["lemon"])), once(name, "come"), loop(name, "idle")],
			goes: [loop("nan", "idle"), once(name, "go"), hide(name)],
			choices: things.map(([thing, ...speak]) => {
				const correct = GOOD.includes(thing);
				return {
					icon: `${thing}`,
					correct,
					speak,
					animation: correct ? "revives" : "sinks",
					before: correct ? [show(`got${i + 1}`)] : [],
				};
			}),
			...(i === GOOD.length
				? {
						found: {
							thing: "honey",
							scene: [
								hide("select", "honey", "lemon"),
								show("got6"),
								loop("nan", "revives"),
								say(29),
								hear(30),
								now(() => [run(() => this.gains++), loop("bar", heart(this.gains + 1))]),
							],
						},
					}
				: {}),
		}),
	);
	protected override closing = [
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
	protected override loss = [
		now(() => (this.gains < 0 ? [loop("nan", "sleeps"), say(32)] : [loop("nan", "sinks"), say(33)])),
	];
	private gains = 0;

	/** A wrong thing weakens him; with an empty heart it is over. The last visitor may come again, if he was the only mistake. */
	protected override react(choice: SelectTableEntry): void {
		const isLast = this.turn === VISITORS.length;
		if (!choice.correct) this.revive = isLast && this.gains === VISITORS.length - 1 ? [] : null;
		this.gains += choice.correct ? 1 : -1;
		const scene = [
			hide("select", "honey", "lemon"),
			...this.sceneOf(choice),
			hear(choice.correct ? 30 : 31),
			this.beats,
		];
		if (this.gains < 0 || (isLast && !choice.correct)) this.loseComm(scene);
		else this.perform(scene, () => this.leadOn());
	}

	/** Only together are they a drink: honey that is tapped, or let go anywhere else, he gets as it is. */
	takesHoney(event: TouchLike): void {
		if (!this.isPutBack("honey", event)) this.click(null, "1");
	}

	/** … and so is a lemon that is tapped. */
	takesLemon(event: TouchLike): void {
		if (!this.isPutBack("lemon", event)) this.click(null, "2");
	}

	/** The player has thought better of it: what has been carried lies where it was taken. */
	private isPutBack(name: string, event: TouchLike): boolean {
		const [drag, finger] = [this.thing(name)?.get(DragAndEnable), touchLocation(event)];
		return !!drag?.hasMoved && !!finger && drag.isBack(finger);
	}

	/** Either of the two is poured onto the other. */
	override locigCommon(item: Node | null, target: Node | null, key: string): void {
		super.locigCommon(item, target, key === "lemon" ? "honey" : key);
	}

	protected override takeBack(): void {
		this.gains++;
		this.perform([this.beats]);
		super.takeBack();
	}

	/** Shows how full his heart is. */
	private get beats(): Cue {
		return loop("bar", heart(this.gains));
	}
}
