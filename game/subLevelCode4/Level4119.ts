import { hear, hide, loop, meanwhile, moveTo, once, run, say, show, wait } from "../scripts/frames/cues";
import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/SelectPanelFrame";

/** A visitor's lines: what he says at first, to the three things, and when he is let in, wrongly or rightly sent away. */
type Visitor = readonly [
	asks: number,
	replies: readonly number[],
	unmasks: number | null,
	passed: number,
	wronged: number,
	cleared: number,
];

const VISITORS: readonly Visitor[] = [
	[3, [4, 5, 6], 0, 7, 8, 9],
	[10, [11, 12, 13], 1, 14, 15, 16],
	[17, [40, 18, 19], 2, 20, 21, 22],
	[23, [24, 25, 41], 0, 26, 27, 28],
	[29, [30, 31, 32], null, 33, 34, 36],
];

/** Five visitors at a window, all of them in disguise: one thing unmasks each, and only then he may be sent away. */
export class Level4119 extends SelectPanelFrame {
	protected total = 5;
	protected select = { pictures: "props/" };
	protected intro = [say(1, 2), moveTo("boli", 0.5, { y: 185 })];
	protected closing = [wait(1)];
	protected loss = [hear(38), show("zhua"), once("zhua", "idle"), wait(1)];
	protected revive = [];
	json = VISITORS.map(
		([asks, replies, unmasks], i): SelectQuestion => ({
			qes: [asks],
			spineName: "ren",
			comes: [
				run(() => {
					this.isUnmasked = false;
				}),
				hide("qiaoboli", "select"),
				show("ren", `node_btn/${i}`),
				once("ren", `comes${i}`),
				loop("ren", `stays${i}`),
			],
			goes: [hide("ren", "duqi", `node_btn/${i}`)],
			choices: replies.map((line, j) => ({
				icon: `${3 * i + j + 1}`,
				correct: j === unmasks,
				speak: [line],
			})),
		}),
	);
	private isUnmasked = false;

	private get isLast(): boolean {
		return this.count === VISITORS.length - 1;
	}

	/** A thing has been tried on him: now he must be let in or sent away. */
	protected react({ correct, speak = [] }: SelectTableEntry): void {
		if (correct) this.unmask(speak[0]);
		else this.perform([say(...speak)], () => this.hideMask());
	}

	private unmask(line: number): void {
		this.isUnmasked = true;
		this.showMask();
		const unmasked = `is${this.count}`;
		this.perform(
			[meanwhile(say(line)), once("ren", unmasked), loop("ren", unmasked), show("qiaoboli"), hear(39)],
			() => this.hideMask(),
		);
	}

	/** Behind the door lies what unmasks the last one. */
	openDoor(): void {
		if (this.isLast) this.swap("door", "37");
	}

	/** It has been brought to him. */
	dropped(): void {
		this.isClick = true;
		this.show("select", false);
		this.unmask(35);
	}

	/** He is sent away. */
	clear(): void {
		const { count } = this;
		const [, , , , wronged, cleared] = VISITORS[count];
		this.isClick = true;
		this.show("select", false);
		if (!this.isUnmasked) {
			this.loseCall([say(wronged), hide("ren"), show("poboli", "lose"), once("lose", `wins${count}`)]);
			return;
		}
		this.showMask();
		this.updateTipsArray(count + 1);
		this.perform([hide("qiaoboli"), hear(37), show("duqi"), once("duqi", "4119_38"), say(cleared)], () =>
			this.leadOn(),
		);
	}

	/** He is let in. */
	pass(): void {
		const { count } = this;
		this.isClick = true;
		this.show("select", false);
		const leaves = this.isUnmasked ? `is${count}` : `stays${count}`;
		this.loseCall([
			once("ren", leaves),
			hide("ren"),
			show("lose"),
			loop("lose", `wins${count}`),
			say(VISITORS[count][3]),
		]);
	}
}
