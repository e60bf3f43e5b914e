import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { loop, moveAll, moveTo, say, wait } from "../scripts/frames/shared/cues";

/** What is to be done, by what is wrong there. */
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
	"saodi 2",
	"pingfeng",
	"xiangzi",
	"gunzi",
	"gunzi 2",
	"yinger",
	"hua",
	"jing",
];

/** What the master stands on has to wait for him. */
const AFTER: Readonly<Record<string, ItemTableEntry>> = { gunzi: { needs: ["lao_ye"], notYet: 24 } };

/** One maid, seventeen chores, two of them in two goes: she is brought to each, and looks more and more like it. */
export class Level4282 extends SpotTableFrame {
	protected progress = "nv";
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(
			PLACES.map((place, i) => {
				const [spineName, again] = place.split(" ");
				// She says it where she comes back to.
				const more = { spineName, stays: true, before: [wait(0.05)], ...AFTER[place] };
				return [place, right(2 + i, again ? "idle3" : "idle2", more)];
			}),
		),
		lao_ye: does(moveTo("lao_ye", 0.8, { x: -285, y: -440 }), say(25)),
	});
	protected closing = [
		wait(0.4),
		say(19),
		// There has to be room for her to fall.
		loop("lao_ye", "owns up"),
		moveAll(0.5, { lao_ye: { x: -100, y: -330 }, nv: { x: 170 } }),
		say(22),
		loop("nv", "faints"),
	];
}
