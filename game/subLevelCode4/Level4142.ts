import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	answer,
	type Cues,
	hear,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveAll,
	moveTo,
	now,
	once,
	say,
	takeOff,
	together,
	wear,
} from "../scripts/frames/shared/cues";

/** Both halves of a door fold away, and the sign goes with them. */
const slides = (door: number): Cues => [
	hear(15),
	hide(`m${door}/sign`),
	together(
		[moveTo(`m${door}/men_l`, 0.5, { scaleX: 0.07 })],
		[moveTo(`m${door}/men_r`, 0.5, { scaleX: 0.07 })],
	),
	hide(`m${door}`),
];

/** What opens one of the seven doors, when that is the next. */
const opener = (door: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right(door < 7 ? door + 2 : undefined, undefined, {
		spineName: "men",
		needs: door - 1,
		notYet: 14,
		answerId: door,
		after: slides(door),
		...more,
	});

/** A handsome man is shut behind seven doors, and each has a will of its own. */
export class Level4142 extends MapStepFrame {
	protected override intro = [wear("xiaoqing", "feather"), wear("daoshi", "hidden"), say(1, 2)];
	/** The place of the doors lies over whoever sleeps behind them. */
	protected override readonly lacks = {
		xiaoqing: [
			["tea", 23],
			["mirror", 24],
		],
	} as const;
	override readonly refusals = {
		man: 14,
		men: 14,
		"sock>man": 21,
		"sock>men": 21,
		"wine>man": 26,
		"wine>men": 26,
		">daoshi": 27,
		">xiaoqing": 28,
		">her tickets": 28,
		">her key": 28,
	};
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		hammer: opener(1),
		ticket: opener(2, { appears: ["tea"] }),
		"smelly sock": opener(3, { appears: ["sock"] }),
		feather: opener(4, { appears: 3, from: { figure: "xiaoqing", wears: "feather" } }),
		candle: opener(5, { before: [hide("m5/ice")] }),
		scroll: opener(6, { appears: ["wine"] }),
		key: opener(7, { appears: ["mirror"] }),
		knock: {
			...does(now(() => [meanwhile(answer(this.count ? 14 : 22))])),
			stays: true,
			waits: false,
			spineName: "",
		},
		...this.asking(25),
		"asks for tickets": this.asking(25)["asks xiaoqing"],
		"asks for the key": this.asking(25)["asks xiaoqing"],
		tea: {
			...does(hide("her tickets")),
			spineName: "xiaoqing",
			spineAnim: "drinks",
			speakId: 16,
		},
		sock: { ...does(hear(17)), spineName: "", from: { figure: "nz", wears: "sock" } },
		jar: does(hide("jar")),
		wine: { answerId: 0, spineName: "daoshi", spineAnim: "drinks", speakId: 18, appears: ["jar"] },
		daoshi: { answerId: 0, spineName: "", speakId: 19, begins: [takeOff("daoshi", "hidden")] },
		mirror: {
			answerId: 0,
			spineName: "xiaoqing",
			spineAnim: "admires",
			speakId: [9, 10],
			needs: 6,
			notYet: 20,
			appears: ["daoshi"],
			from: { figure: "daoshi", wears: "mirror" },
			before: [hide("her key"), loop("daoshi", "shows")],
			// She has what she wanted.
			after: [meanwhile(once("xiaoqing", "goes"), hide("xiaoqing"))],
		},
	});
	protected override closing = [
		lookAt("man"),
		// She makes room for him and his teddy bear.
		loop("nz", "gapes"),
		moveTo("nz", 0.3, { x: 160, y: -310, scale: 1.08 }),
		hide("zzz"),
		loop("man", "wakes"),
		moveAll(0.4, { man: { x: -135, y: -290, scale: 1 }, daoshi: { x: -335 } }),
		say(11),
		loop("daoshi", "sighs"),
		say(12),
		loop("nz", "adores"),
		say(13),
	];
}
