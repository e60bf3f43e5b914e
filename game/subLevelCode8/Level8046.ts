import {
	type SelectForm,
	SelectPanelFrame,
	type SelectQuestion,
} from "../scripts/frames/choose/SelectPanelFrame";
import { type Cues, hear, hide, loop, say, saying, show, wait } from "../scripts/frames/shared/cues";
import type { LevelBase } from "../scripts/frames/shared/LevelBase";

/** The right picture of each question, from 0. */
const RIGHT = [2, 1, 1, 0, 0, 1, 3, 1];

/** "Give me that thing!" Which one does she mean? Four pictures lie there for each question. */
export class Level8046 extends SelectPanelFrame {
	protected override total = 8;
	protected override speakers: LevelBase["speakers"] = { nv: ["say", "idle"] };
	protected override select: Partial<SelectForm> = { pictures: "8046/8046_", stays: true, in: -408 };
	protected override intro: Cues = [];
	/** The panel goes, and what she has wanted is seen. */
	protected override closing: Cues = [
		hide("select"),
		show("prize", "pulledOut"),
		loop("nan", "idle3"),
		saying("nv", "idle3", 45),
		loop("nv", "idle3"),
	];
	protected override loss: Cues = [hide("select"), say(9), loop("nv", "idle1"), hear(43)];
	protected override revive = [];
	protected override listeners = ["nv"];
	json = RIGHT.map(
		(right, i): SelectQuestion => ({
			qes: [i + 1],
			answer: i + 1,
			// The pictures are seen first.
			comes: [...this.withQuestion(i + 1), wait(0.5)],
			spineName: "nan",
			choices: [0, 1, 2, 3].map((place) => {
				const number = 4 * i + place + 1;
				return {
					icon: `${number}`,
					correct: place === right,
					speak: [number + 10],
					animation: `brings${number}`,
					before: place === right ? [show(`got${i + 1}`)] : [],
					after: [
						...(place === right ? [saying("nv", "right", 10), this.rest("nv")] : []),
						loop("nan", "idle"),
					],
				};
			}),
		}),
	);

	/** What is seen with a question, by its number from 1. */
	protected withQuestion(_number: number): Cues {
		return [];
	}
}
