import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	once,
	say,
	show,
	takeOff,
	together,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";

/** What each thing is good for: its line, and whether it helps for a moment. */
const HELPS = [0, 2, 0, 1, 2, 1, 0, null];

/** By now everybody knows what follows the cure: it needs no word, only a moment of hope. */
const SILENT = [5, 6, 7];
const flowerJumps: Cues = [
	wear("huan_huan2", "bare"),
	show("flower"),
	moveBy("flower", 0.3, { y: 110 }),
	moveBy("flower", 0.3, { y: -110 }),
	hide("flower"),
	takeOff("huan_huan2", "bare"),
];

/** A consort has the hiccups, and the empress is seen coming to the feast. Whatever the maid brings helps, until the next one. */
export class Level8048 extends SelectPanelFrame {
	protected override total = 8;
	protected override speakers = talkers("ya_huan");
	protected override select = { pictures: "Img/dao_ju_", loops: true };
	protected override intro = [say(9)];
	protected override listeners = ["ya_huan"];
	json = HELPS.map(
		(right, i): SelectQuestion => ({
			qes: [i + 1],
			answer: i + 1,
			spineName: "huan_huan2",
			comes: [
				meanwhile(moveTo("niang_niang2", 0.8, { y: -22 - 12 * i, scale: 0.2 + 0.035 * i })),
				...(SILENT.includes(i) ? [wait(1)] : []),
				hear(13),
				together([once("huan_huan2", "hiccups")], flowerJumps),
				loop("huan_huan2", "idle"),
			],
			found:
				right === null
					? {
							thing: "shou",
							scene: [
								hide("shou"),
								hear(15),
								once("ya_huan", "pats"),
								loop("ya_huan", "idle"),
								once("huan_huan2", "8048_33"),
								loop("huan_huan2", "cured"),
								say(10),
							],
						}
					: undefined,
			choices: [1, 2, 3].map((place) => {
				const number = 3 * i + place;
				return {
					icon: `${number}`,
					correct: place - 1 === right,
					speak: [number + 20],
					animation: `8048_${number}`,
					after: place - 1 === right ? [show(`tried${i + 1}`)] : [],
				};
			}),
		}),
	);
	protected override closing = [
		// The empress needn't see it all.
		moveBy("remedies", 0.6, { x: 640 }),
		hide("remedies", "niang_niang2"),
		moveAll(0.4, { huan_huan2: { x: -256 }, ya_huan: { x: 282 } }),
		loop("ya_huan", "upright"),
		show("niang_niang1"),
		once("niang_niang1", "comes"),
		say(11),
		hear(13),
		once("niang_niang1", "hiccups"),
		say(12),
		hear(15),
		once("ya_huan", "pats"),
		loop("ya_huan", "upright"),
		once("niang_niang1", "hiccups"),
		loop("niang_niang1", "laughs"),
		loop("huan_huan2", "laughs"),
		say(16),
	];
	protected override loss = [
		hide("shou"),
		hear(13),
		once("huan_huan2", "hiccups"),
		say(14),
		loop("ya_huan", "8048_34"),
	];
	protected override revive = [];
}
