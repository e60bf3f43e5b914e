import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import {
	either,
	front,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	now,
	once,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** Where the others stand when all are back. */
const BACK = {
	sha_wu_jing: { x: 20, y: -190, scale: 0.8 },
	ba_jie: { x: 150, y: -160, scale: 0.8 },
	tang_seng: { x: 300, y: -190, scale: 0.8 },
	sun_wu_kong: { x: 70, y: -430, scale: 0.95 },
	hong_hai_er: { x: -70, y: -450, scale: 0.95 },
};

/** Who comes into the shop: what he asks, how he takes each of the three things, and which one is right. */
function customer(
	turn: number,
	name: string,
	right: number | null,
	qes: readonly number[],
	...answers: readonly (readonly number[])[]
): SelectQuestion {
	return {
		qes,
		spineName: name,
		answer: turn,
		comes: [show(name), once(name, "come"), loop(name, "idle")],
		goes: [once(name, "go"), hide(name)],
		choices: answers.map((speak, i) => {
			const picture = 3 * (turn - 1) + i + 1;
			return { icon: `${picture}`, correct: i === right, speak, animation: `4167_${picture}` };
		}),
	};
}

/** Pilgrims of old times come into a small shop. The last one needs what has been standing in it since the opening. */
export class Level4167 extends SelectPanelFrame {
	protected override readonly noticesEarly = true;
	protected override total = 6;
	protected override revive = [];
	protected override select = { loops: true };
	protected override remembersFound = true;
	protected override readonly choiceSound = "click";
	protected override intro = [
		say(1),
		meanwhile(hear(29)),
		// A present for the opening.
		moveBy("mirror", 0, { y: 620 }),
		show("mirror"),
		moveBy("mirror", 0.5, { y: -620 }),
	];
	json = [
		// He has been waiting for the shop to open.
		customer(1, "ba_jie", 2, [2], [3], [4], [5]),
		customer(2, "sun_wu_kong", 2, [6], [7], [8], [9]),
		customer(3, "sha_wu_jing", 1, [10], [11], [12], [13]),
		customer(4, "tang_seng", 2, [14], [15], [16], [17, 18]),
		customer(5, "hong_hai_er", 2, [19], [20], [21], [22]),
		{
			...customer(6, "chang_e", null, [23], [25], [24], [26]),
			// Whoever has seen her before may give her the mirror while she still comes in.
			comes: [
				show("chang_e"),
				once("chang_e", "come"),
				either(() => !this.isClick, [loop("chang_e", "idle")]),
			],
			found: {
				thing: "jing_zi",
				insteadOf: "mirror",
				scene: [hear(30), loop("chang_e", "admires"), say(27)],
			},
			goes: [],
		},
	];
	/** All six are back for the bill. */
	protected override closing = [
		moveAll(0, BACK),
		...Object.keys(BACK).flatMap((one) => [loop(one, "thanks"), show(one)]),
		front("sun_wu_kong", "chang_e", "hong_hai_er"),
		moveTo("chang_e", 0.5, { x: 245, y: -445, scale: 1.05 }),
		say(28),
	];
	/** A customer who isn't helped runs out again. */
	protected override loss = [
		loop("boss", "is shocked"),
		wait(0.8),
		now(() => {
			const { spineName = "" } = this.question;
			return [once(spineName, "flees"), hide(spineName)];
		}),
	];
}
