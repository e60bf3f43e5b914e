/*
 * Builds a level from a table of twelve rows, each tying a thing to one figure under its own
 * answer number. The intro reports "photo", the name the first row lists under appears, so the two
 * must match.
 */
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { hide, loop, moveTo, run, say, show, turn } from "../scripts/frames/shared/cues";

/**
 * Since more is spread last, a row's extras win over the figure and answer number given here.
 */
const exchanges = (spineName: string, answerId: number, line: number, more: ItemTableEntry = {}) =>
	right(line, "idle2", { spineName, answerId, ...more });

/** Her belly is round, and he makes a nursery of their living room before anybody has asked why. */
export class Level4086 extends SpotTableFrame {
	override readonly refusals = { "xiong>dianshi": 20, "gushi>youxi": 21 };
	/**
	 * The arrow puts off happened until the cue runs, not while this field is being set up.
	 */
	protected override intro = [
		say(1),
		say(2),
		show("nan"),
		moveTo("nan", 0.5, { x: 92 }),
		say(3),
		run(() => this.happened("photo")),
	];
	/**
	 * The names in needs are keys of other rows: rename xiong or naiping, and gushi or mihu must
	 * follow.
	 */
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		zhen_xiang: exchanges("haibao", 1, 4, { appears: ["photo"], from: { figure: "nv", wears: "photo" } }),
		naiping: exchanges("pijiu", 2, 5),
		xiong: exchanges("youxi", 3, 6),
		gushi: exchanges("dianshi", 4, 7, { needs: ["xiong"], notYet: 18 }),
		niunai: exchanges("kafei", 5, 8),
		qiqiu: exchanges("feibiao", 6, 9),
		mihu: exchanges("huasheng", 7, 10, { needs: ["naiping"], notYet: 19 }),
		tuiche: exchanges("motuo", 8, 11),
		yaoling: exchanges("jita", 9, 12),
		xiaoxie: exchanges("xie", 10, 13),
		// With it comes a table on which nobody hurts himself.
		dianzi: exchanges("diban", 11, 15, { before: [turn("zhuozi")] }),
		yun: exchanges("qiang", 12, 14),
	});
	protected override closing = [loop("nv", "4086_1"), say(16), hide("pijiu"), loop("nan", "4086_1"), say(17)];
}
