import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { loop, moveTo, say, show, wait } from "../scripts/frames/shared/cues";

/** One maid, seventeen places: whatever is wrong in the yard, she is brought there. */
const PLACES = [
	"huangshang",
	"chuang",
	"xiyipeng",
	"chaihuo",
	"zaotai",
	"ji",
	"haizi",
	"qiangdong",
	"saodi",
	"pingfeng",
	"xiangzi",
	"caodui",
	"gunzi",
	"yinger",
	"men",
	"hua",
	"jing",
];

/** What something else is in the way of, and the line that says so. */
const AFTER: Readonly<Record<string, ItemTableEntry>> = {
	men: { needs: ["nv>saodi"], notYet: 23 },
	gunzi: { needs: ["lao_ye"], notYet: 24 },
};

export class Level4282 extends SpotTableFrame {
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(
			PLACES.map((spineName, i) => [
				`nv>${spineName}`,
				right(2 + i, "idle2", { spineName, stays: true, ...AFTER[spineName] }),
			]),
		),
		lao_ye: does(moveTo("lao_ye", 0.8, { x: 250 }), say(25)),
	});
	protected closing = [wait(0.4), show("lei"), say(19, 22), loop("lei", "faints")];
}
