import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	dress,
	hear,
	hide,
	loop,
	meanwhile,
	moveTo,
	once,
	run,
	say,
	show,
	swap,
	wait,
} from "../scripts/frames/shared/cues";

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
	protected override readonly noticesEarly = true;
	protected override total = 5;
	protected override select = { pictures: "props/" };
	protected override asksFirst = true;
	protected override intro = [say(1, 2), moveTo("boli", 0.5, { y: 640 })];
	protected override closing = [hide("book"), show("dai_shu", "bao_bao"), once("dai_shu", "comes"), say(42)];
	protected override revive = [];
	json = VISITORS.map(
		([asks, replies, unmasks], i): SelectQuestion => ({
			qes: [asks],
			spineName: "ren",
			comes: [
				run(() => {
					this.isUnmasked = false;
				}),
				hide("qiaoboli", "select", "37", "friends"),
				dress("ren", `as${i}`),
				show("ren", `node_btn/${i}`, "door"),
				once("ren", "comes"),
				loop("ren", "idle"),
			],
			goes: [once("ren", "flees"), hide("ren", `node_btn/${i}`)],
			choices: replies.map((line, j) => ({
				icon: `${3 * i + j + 1}`,
				correct: j === unmasks,
				speak: [line],
			})),
		}),
	);
	private isUnmasked = false;

	/** A thing has been tried on him: now he must be let in or sent away. */
	protected override react({ correct, speak = [] }: SelectTableEntry): void {
		// Who looks closely at a trace wants to see now what he does.
		this.closePicture();
		if (correct) this.unmask(speak[0]);
		else this.perform([say(...speak)], () => this.hideMask());
	}

	/** Nothing that could be chosen unmasks the last one: whoever is stuck sees that somebody hides here. */
	protected override help(): void {
		super.help();
		const isHidden = this.turn === VISITORS.length && this.thing("door")?.active;
		if (isHidden && this.isInputOpen) this.perform([show("door/tail"), say(44)]);
	}

	/** Shows one of the traces large, or puts it away. */
	showPicture(_touch: unknown, name: string): void {
		const picture = this.thing(name);
		if (picture) picture.active = !picture.active;
	}

	/** Puts them all away. */
	closePicture(): void {
		for (const picture of this.thing("traces")?.children ?? []) picture.active = false;
	}

	/** A hint is about whoever stands at the window, until he has been sent away. */
	override canFollow(step: number): boolean {
		return step > this.count;
	}

	private unmask(line: number): void {
		this.isUnmasked = true;
		this.showMask();
		const bare = [once("ren", "slips"), dress("ren", `is${this.count}`), loop("ren", "idle")];
		this.perform([meanwhile(...bare), say(line), show("qiaoboli"), loop("ren", "knocks"), hear(39)], () =>
			this.hideMask(),
		);
	}

	/** Behind the door lies what unmasks the last one: until he comes it is locked. */
	openDoor(): void {
		if (this.turn === VISITORS.length) this.perform([swap("door", "37")]);
		else this.refuse("", this.thing("door"));
	}

	/** The last visitor has been given what lay behind the door. */
	unmaskLast(): void {
		this.close();
		this.unmask(35);
	}

	private close(): void {
		this.isClick = true;
		this.closePicture();
		this.show("select", false);
	}

	/** He is sent away. */
	clear(): void {
		if (this.isDecided || (this.isHasty && !this.isUnmasked)) return;
		const { count } = this;
		const [, , , , wronged, cleared] = VISITORS[count];
		this.close();
		if (!this.isUnmasked) {
			this.loseCall([loop("ren", "rages"), say(wronged), show("poboli"), ...this.getsIn()]);
			return;
		}
		this.showMask();
		this.updateTipsArray(count + 1);
		if (this.turn === VISITORS.length) this.settle();
		this.perform(
			[
				hide("qiaoboli"),
				loop("ren", "slips"),
				hear(37),
				show("duqi"),
				once("duqi", "4119_38"),
				hide("duqi"),
				loop("ren", "idle"),
				say(cleared),
			],
			() => this.leadOn(),
		);
	}

	/** He is let in. */
	pass(): void {
		if (this.isDecided || this.isHasty) return;
		this.close();
		this.loseCall([say(VISITORS[this.count][3]), ...this.getsIn()]);
	}

	/** Whoever he is, he has the guard's cap on now. */
	private getsIn(): Cues {
		return [
			hide("ren", "qiaoboli", "friends", "book"),
			dress("lose", `is${this.count}`),
			show("lose"),
			hear(38),
			loop("lose", "laughs"),
			say(43),
			show("zhua"),
			once("zhua", "idle"),
			wait(0.6),
		];
	}
}
