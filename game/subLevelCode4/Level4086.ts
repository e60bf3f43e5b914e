import { BY, type ItemTableEntry, itemTable, type Needs, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { loop, meanwhile, moveTo, say, show } from "../scripts/frames/shared/cues";

/** What must be changed before this can be: the bulb before its plug, the ice cream before the other cold thing. */
const FIRST: Readonly<Record<string, number>> = { chatou: 3, pijiu: 2 };

const exchanges = (spineName: string, answerId: number, line: number, more: ItemTableEntry = {}) =>
	right(line, "idle2", { spineName, answerId, ...more });

/** Of two things of a kind, either does for each of two spots: whichever comes first. */
const pair = (spots: readonly [string, string], things: readonly [string, string], rows: ItemTableEntry[]) =>
	Object.fromEntries(
		things.flatMap((thing, i) =>
			spots.map((spot, k) => [
				thing + BY + spot,
				{ ...rows[k], either: true, spineAnim: `idle${i + 2}` } satisfies ItemTableEntry,
			]),
		),
	);

/** A film set in ancient times is full of things from today, and the director comes in a minute. */
export class Level4086 extends SpotTableFrame {
	protected intro = [say(1), say(2), loop("nan", "idle"), say(3)];
	readonly refusals = { "diban>pijiu": 20, "diban>kafei": 20 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		dianshi: exchanges("dianshi", 1, 4),
		bingxiang: exchanges("bingxiang", 2, 5),
		...pair(
			["taideng", "chatou"],
			["candle", "lamp"],
			[exchanges("taideng", 3, 6), exchanges("chatou", 4, 7, { notYet: 18 })],
		),
		...pair(
			["kafei", "pijiu"],
			["tea", "wine"],
			[exchanges("kafei", 5, 8), exchanges("pijiu", 7, 10, { notYet: 19 })],
		),
		shouji: exchanges("shouji", 6, 9),
		qiche: exchanges("qiche", 8, 11),
		zhong: exchanges("zhong", 9, 12),
		xie: exchanges("xie", 10, 13),
		diban: exchanges("diban", 11, 15),
		qiang: exchanges("qiang", 12, 14, { before: [show("room name")] }),
	});
	protected closing = [
		show("nv"),
		meanwhile(moveTo("nan", 0.4, { x: 95 })),
		say(16),
		loop("nan", "4086_1"),
		say(17),
	];

	protected needsOf(row: string): Needs | undefined {
		const first = FIRST[row.split(BY)[1]];
		return first && !this.isFound(first) ? Number.POSITIVE_INFINITY : super.needsOf(row);
	}
}
