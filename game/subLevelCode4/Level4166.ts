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
	moveOnto,
	moveTo,
	now,
	once,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** An ingot flies out of a consort's purse onto the heap. */
const pays = (number: number): Cues => [
	moveTo("yuan_bao", 0, { x: -190, y: -90 }),
	show("yuan_bao"),
	moveOnto("yuan_bao", `yuan_bao${number - 1}`, 0.4),
	hide("yuan_bao"),
	show(`yuan_bao${number - 1}`),
];

/** How a consort takes a thing. */
type Reply = readonly [speak: readonly number[], animation: string, more?: Partial<SelectTableEntry>];

/** What a consort asks, how she takes each of the three things, and which one is right. */
function consort(
	number: number,
	right: number | null,
	qes: readonly number[],
	...replies: readonly Reply[]
): SelectQuestion {
	const name = `niang_niang_${number}`;
	return {
		qes,
		spineName: name,
		answer: number,
		comes: [show(name), once(name, "come"), loop(name, "idle")],
		goes: [...pays(number), once(name, "go"), hide(name)],
		choices: replies.map(([speak, animation, more], i) => {
			return { icon: `${3 * (number - 1) + i + 1}`, correct: i === right, speak, animation, ...more };
		}),
	};
}

const LAST = consort(6, null, [31, 32], [[33], "4166_23"], [[34], "4166_24"], [[35], "4166_25"]);

/**
 * Six consorts come to the palace, each in want of something. The last one wants nothing of the panel, but the butterfly
 * that has been there all the time.
 */
export class Level4166 extends SelectPanelFrame {
	protected override revive = [];
	protected override total = 6;
	protected override select = { pictures: "Img/dao_ju_", loops: true };
	/** The empress dowager sneezes twice; the butterfly on her head takes fright and comes back. */
	protected override intro = [
		// She sees it coming.
		loop("maid", "shrinks"),
		say(1),
		hear(1001),
		hide("hu_die"),
		once("dian", "4166_1_1"),
		hear(1001),
		once("dian", "4166_1_2"),
		show("hu_die"),
		loop("dian", "idle2"),
		loop("maid", "idle"),
		say(2),
	];
	json = [
		consort(1, 2, [3, 4], [[5], "4166_3"], [[6], "4166_4"], [[7, 8, 9], "4166_5"]),
		consort(2, 1, [10, 11], [[12], "4166_7"], [[13], "4166_8", { before: [show("mao")] }], [[14], "4166_9"]),
		consort(3, 0, [15, 16], [[17], "4166_11"], [[18], "4166_12"], [[19], "4166_13"]),
		consort(4, 2, [20, 21], [[22], "4166_15"], [[23], "4166_16"], [[24, 25], "4166_17"]),
		consort(5, 2, [26, 27], [[28], "4166_19"], [[29], "4166_20"], [[30], "4166_21"]),
		{
			...LAST,
			found: {
				thing: "hu_dieDarg",
				insteadOf: "hu_die",
				scene: [
					dress("niang_niang_6", "hu_die"),
					say(36),
					...pays(6),
					say(37),
					hear(1001),
					once("niang_niang_6", "4166_26"),
				],
			},
			goes: [],
		},
	];
	protected override closing = [loop("dian", "4166_28"), say(38)];
	/** She runs off in tears. */
	protected override loss = [
		loop("dian", "is shocked"),
		wait(0.8),
		now(() => {
			const { spineName = "" } = this.question;
			return [once(spineName, "flees"), hide(spineName)];
		}),
		this.here({ 6: [say(39)] }),
	];
}
