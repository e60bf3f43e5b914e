import type { Node } from "../../engine";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { loop, moveAll, moveTo, run, say, wait } from "../scripts/frames/shared/cues";

/** What is to be done, by what is wrong there. */
const PLACES = [
	"huangshang",
	"huangshang 2",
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
	"caodui",
	"gunzi",
	"gunzi 2",
	"yinger",
];

/** Whatever can be begun has been. */
const BEGUN = PLACES.filter((place) => !place.endsWith(" 2"));

/** What the other lady stands on has to wait for her; and what is heard. */
const SPECIAL: Readonly<Record<string, ItemTableEntry>> = {
	chaihuo: { needs: ["nv4"], notYet: 24, effID: 20 },
	pingfeng: { effID: 21 },
};

/** A lady of the palace and a run-down courtyard: she is sent to each of seventeen chores, and looks more and more like it. */
export class Level4282 extends SpotTableFrame {
	protected override introWaits = true;
	protected override progress = "nv";
	override readonly refusals = { nv4: 28, deng: 29, wu_ding: 30, ">": 27 };
	/** The other lady steps aside, off the firewood. */
	private readonly givesWay = does(moveTo("nv4", 0.8, { x: -285, y: -440 }), say(25));
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(
			PLACES.map((place, i) => {
				const [spineName, again] = place.split(" ");
				// She says it where she comes back to.
				// Whoever presses twice sends her there once: what comes second there is seen first.
				const waits = PLACES.includes(`${place} 2`) && 0.8;
				const more = { spineName, stays: true, waits, before: [wait(0.05)], ...SPECIAL[place] };
				return [place, right(2 + i, again ? "idle3" : "idle2", more)];
			}),
		),
		nv4: this.givesWay,
		// The firewood is free at once, and not only when she has said so.
		"nv>nv4": { ...this.asWellAs("nv4", this.givesWay), begins: [run(() => this.happened("nv4"))] },
	});
	/** Something is wrong under her feet, too. */
	protected override follows = [
		...[5, 10, PLACES.length - 2].map((chores) => this.remindsOf(chores, "nv4", 26)),
		this.remindsOf(BEGUN, "saodi 2", 31),
		this.remindsOf(BEGUN, "gunzi 2", 32),
	];
	/** What is half done looks finished. */
	protected override readonly asksFor = { "saodi 2": 31, "gunzi 2": 32 };
	protected override closing = [
		wait(0.4),
		say(19),
		// There has to be room for her to fall.
		loop("nv4", "owns up"),
		moveAll(0.5, { nv4: { x: -100, y: -330 }, nv: { x: 170, y: -420 } }),
		say(22),
		loop("nv", "faints"),
		wait(1.2),
	];

	/** A press on whatever is to be done sends her there as well. */
	override pressedInVain(seen: Node): void {
		const place = this.targetOf(seen);
		if (this.isInputOpen && this.takes("nv", place)) this.locigCommon(null, place, "nv");
		else if (nameOf(place) === "chaihuo" && !this.given.has("nv4")) this.answerBy(24);
		else super.pressedInVain(seen);
	}
}
