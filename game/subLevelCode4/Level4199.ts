import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import { hide, inTheDark, loop, moveTo, say, show, unseen, wait } from "../scripts/frames/shared/cues";

/** What a patient says to a thing, if he finds words; what can be heard, and what is seen of it. */
type Reply = readonly [line: number | null, effect?: number, shown?: string];

/** How a patient complains, which thing cures him, and how he takes each of the three. */
const PATIENTS: readonly (readonly [asks: number, cure: number, ...replies: Reply[]])[] = [
	[2, 1, [null, 33, "milk"], [3], [null]],
	[4, 2, [5], [6], [7, 34]],
	[8, 2, [9], [10], [11]],
	[12, 1, [13], [14, 35], [15, 36]],
	[16, 2, [17, 37], [18], [19]],
	[20, 2, [null], [21], [22]],
	[23, 0, [24], [25], [26]],
	[27, 0, [28, 38], [29], [30, 39]],
];

/** They are all there at the end, in three rows, with room for the doctor in the middle of the first. */
const REUNION = [
	[-235, 60],
	[-20, 30],
	[230, 0],
	[252, -160],
	[-68, -290],
	[-258, -215],
	[-235, -430],
	[240, -480],
].map(([x, y], i) => moveTo(`ren${i + 1}`, 0, { x, y, scale: 0.95 }));

/** Eight monsters come to the doctor, one after the other. */
export class Level4199 extends SelectPanelFrame {
	protected override select = { pictures: "Img/dao_ju_", rest: 0.8 };
	protected override intro = [
		loop("yi_sheng", "trembles"),
		say(1),
		loop("yi_sheng", "idle"),
		inTheDark(hide("bj", "queue"), moveTo("yi_sheng", 0, { x: -190, y: -215, scale: 1.4 }), show("content")),
	];
	protected override listeners = ["yi_sheng"];
	protected override closing = [
		unseen(moveTo("content", 0, { x: 0 }), ...REUNION, moveTo("yi_sheng", 0, { x: 0, y: -525, scale: 1 })),
		loop("yi_sheng", "hiccups"),
		say(32),
	];
	protected override loss = [loop("yi_sheng", "eats"), say(31)];
	protected override revive = [];
	json = PATIENTS.map(
		([asks, cure, ...replies], i): SelectQuestion => ({
			qes: [asks],
			spineName: `ren${i + 1}`,
			choices: replies.map(([line, effectID, shown], place) => ({
				icon: `${3 * i + place + 1}`,
				correct: place === cure,
				speak: line ? [line] : [],
				after: line ? [] : [wait(2)],
				before: shown ? [show(shown)] : [],
				animation: `4199_${4 * i + place + 3}`,
				effectID,
			})),
		}),
	);
}
