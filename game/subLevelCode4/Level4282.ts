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

/** Whatever can be begun has been. */
const BEGUN = PLACES.filter((place) => !place.endsWith(" 2"));

/** What the master stands on has to wait for him. */
const AFTER: Readonly<Record<string, ItemTableEntry>> = { gunzi: { needs: ["lao_ye"], notYet: 24 } };

/** One maid, seventeen chores, two of them in two goes: she is brought to each, and looks more and more like it. */
export class Level4282 extends SpotTableFrame {
	protected introWaits = true;
	protected progress = "nv";
	readonly refusals = { lao_ye: 28, deng: 29, ">": 27 };
	/** Whoever tries it himself hears whose work it is. */
	protected readonly lacks = Object.fromEntries(
		[...new Set(PLACES.map((place) => place.split(" ")[0]))].map((name) => [
			name,
			PLACES.filter((place) => place.split(" ")[0] === name).map((place) => [place, 30] as const),
		]),
	);
	/** The master steps aside, off what he stands on. */
	private readonly givesWay = does(moveTo("lao_ye", 0.8, { x: -285, y: -440 }), say(25));
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(
			PLACES.map((place, i) => {
				const [spineName, again] = place.split(" ");
				// She says it where she comes back to.
				const more = { spineName, stays: true, before: [wait(0.05)], ...AFTER[place] };
				return [place, right(2 + i, again ? "idle3" : "idle2", more)];
			}),
		),
		lao_ye: this.givesWay,
		"nv>lao_ye": this.asWellAs("lao_ye", this.givesWay),
	});
	/** Something is wrong under his feet, too: he says so now and then, and when nothing else is left. */
	protected follows = [
		...[5, 10, PLACES.length - 2].map((chores) => this.remindsOf(chores, "lao_ye", 26)),
		this.remindsOf(BEGUN, "saodi 2", 31),
		this.remindsOf(BEGUN, "gunzi 2", 32),
	];
	/** What is half done looks finished. */
	protected readonly asksFor = { "saodi 2": 31, "gunzi 2": 32 };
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
