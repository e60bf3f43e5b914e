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
	meanwhile,
	moveBy,
	moveTo,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** What is said at a door: by whoever waits there, to each of the three things, and which one is right. */
type Stop = readonly [asks: readonly number[], answers: readonly (readonly number[])[], right: number];

const STOPS: readonly Stop[] = [
	[[2, 3], [[5, 4], [20], [21]], 0],
	[[7], [[22], [8], [23]], 1],
	[[9], [[24], [25], [10]], 2],
	[[11], [[26], [27], [12]], 2],
	[[13], [[14], [28], [29]], 0],
	[[15, 16], [[30], [31], [17]], 2],
];

/** From one door of the street to the next. */
export const PAGE = 900;

/** She lives on the fourth floor, and pulls him up with his parcel. */
const FISHED: Pick<SelectTableEntry, "before" | "after"> = {
	before: [
		hide("parcel1", "knee"),
		show("catch"),
		loop("wai_mai", "hangs"),
		moveTo("wai_mai", 0.5, { x: -186, y: -140 }),
	],
	after: [hide("catch"), loop("wai_mai", "glad"), moveTo("wai_mai", 0.3, { x: -123, y: -226 }), show("knee")],
};

/** A parcel comes to the door, and stays there when the street moves on. */
const delivers = (parcel: number): Cues => [
	loop("wai_mai", "glad"),
	moveTo(`parcel${parcel}`, 0.4, { x: 60, y: -178 }),
	hide(`parcel${parcel}`),
	show(`got${parcel}`),
	// Behind the boy at the window is his sister.
	...(parcel === 4 ? [meanwhile(wait(0.3), loop("sister", "cheers"))] : []),
];

/** A courier with six parcels. Behind each door there is one more thing in his way. */
export class Level4139 extends SelectPanelFrame {
	protected override readonly noticesEarly = true;
	protected override total = 6;
	protected override revive = [];
	protected override select = { pictures: "props/", strip: "bgs", page: { x: -PAGE } };
	json = STOPS.map(
		([qes, answers, right], i): SelectQuestion => ({
			qes,
			answer: i + 1,
			spineName: `ren${i + 1}`,
			comes: [loop("wai_mai", i ? "waits" : "idle")],
			goes: [hear(6), loop("wai_mai", "rides")],
			choices: answers.map((speak, j) => ({
				icon: `${3 * i + j + 1}`,
				correct: j === right,
				speak,
				animation: `4139_${3 * i + j + 1}`,
				...(j === right && (i ? { before: delivers(i + 1) } : FISHED)),
			})),
		}),
	);
	/** The last ride goes to his own door, with the noodles. */
	protected override closing = [
		moveBy("bgs", 1, { x: -PAGE }),
		loop("wai_mai", "eats"),
		say(18),
		loop("wai_mai", "amazed"),
		say(19),
	];
	protected override loss = [loop("wai_mai", "sad")];
}
