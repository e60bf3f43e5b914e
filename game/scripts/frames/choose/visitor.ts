import { type Cues, hide, moveTo, show } from "../shared/cues";
import type { SelectQuestion } from "./SelectPanelFrame";

/** How far outside the screen visitors wait. */
const AWAY = 620;

/**
 * The question of the figure "ke" and `number`: it comes in to `x` and asks line 10 · number; the three lines that follow answer
 * the three things. `right` is the place of the right thing, null where the scene has it.
 */
export function visitor(number: number, right: number | null, x = 130): SelectQuestion {
	const spineName = `ke${number}`;
	return {
		qes: [10 * number],
		answer: number,
		spineName,
		comes: [show(spineName), moveTo(spineName, 0.7, { x })],
		goes: [moveTo(spineName, 0.7, { x: AWAY }), hide(spineName)],
		choices: [1, 2, 3].map((place) => ({
			icon: `${number}_${place}`,
			correct: place - 1 === right,
			speak: [10 * number + place],
			animation: `takes${place}`,
		})),
	};
}

/** The same question with `cues` after its figure has gone. */
export const andThen = (question: SelectQuestion, ...cues: Cues): SelectQuestion => ({
	...question,
	goes: [...(question.goes ?? []), ...cues],
});
