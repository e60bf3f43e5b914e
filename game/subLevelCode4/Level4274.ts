import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import { hide, loop, moveTo, say, show, showOnly, swap, unseen, wait } from "../scripts/frames/shared/cues";

/** The emperor buys his breakfast himself: left or right, five times. */
export class Level4274 extends SelectPanelFrame {
	protected override total = 5;
	protected override select = { stays: true };
	protected override asksFirst = true;
	protected override listeners = ["nan"];
	json = [
		stall(1, 0),
		stall(2, 1),
		stall(3, 1),
		stall(4, 1),
		{
			...stall(5, null),
			qes: [50, 60],
			found: {
				thing: "huang",
				insteadOf: "nan",
				scene: [
					hide("huang"),
					moveTo("nan", 0, { x: 30 }),
					show("nan"),
					loop("nan", "4136_13"),
					say(61),
					loop("nan", "idle"),
					say(62),
				],
			},
		},
	];
	protected override intro = [loop("nan", "points"), say(1)];
	protected override closing = [
		moveTo("nan", 0.3, { x: -50 }),
		loop("gong", "4136_14"),
		say(63),
		loop("nan", "4136_14"),
		say(64),
	];
	protected override loss = [loop("nan", "4136_12")];
}
/** A stall, "pic" and its number, and which of its two things is right: 0 the left one. */
function stall(number: number, right: 0 | 1 | null): SelectQuestion {
	const spineName = `nv${number}`;
	return {
		qes: [10 * number],
		answer: number,
		spineName,
		comes: [loop("nan", "walk"), unseen(showOnly(`tan/pic${number}`)), loop("nan", "idle")],
		choices: [0, 1].map((place) => ({
			icon: "",
			correct: place === right,
			speak: [10 * number + 1 + 2 * place, 10 * number + 2 + 2 * place],
			animation: place === right ? "gives" : "traps",
			// Whoever could be moved stands there again.
			before: right === null ? [swap("huang", "nan")] : [],
			after: place === right ? [loop("nan", `done${number}`), wait(1.5)] : [],
		})),
	};
}
