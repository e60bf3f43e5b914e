import { GameApp } from "../scripts/app/GameApp";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, remark, right, tool } from "../scripts/frames/give/itemTable";
import {
	closeView,
	hide,
	loop,
	moveBy,
	openView,
	say,
	show,
	sound,
	turn,
	write,
} from "../scripts/frames/shared/cues";
import { shakeHead } from "../scripts/toolkit/gestures";
import { type TouchLike, touchedNode } from "../scripts/toolkit/touchLike";

/** What grandma bites with instead of teeth, in the order of her lines. */
export const TEETH = [
	"baojian",
	"jiezhi",
	"xianglian",
	"erhuan",
	"pangxie",
	"shitou",
	"jiangbei",
	"huashi",
	"menbashou",
	"dengpao",
	"hetao",
	"shubiao",
	"erjicang",
	"shuilongtou",
	"haungjin",
];

/** What opens the safe, and what lies in it. */
export const CODE = "672474";
const TREASURE = "haungjin";

/** Grandma has lost fifteen teeth, and anything hard will do. A nurse puts it in. */
export class Level4180 extends ItemTableFrame {
	protected override introWaits = false;
	/** Until the tooth is in: the nurse's hands are free again while grandma talks about it. */
	protected override waits = 1.8;
	override readonly slots = "ya";
	override readonly refusals = { "menbashou>baoxiangui": 19 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("hu_shi", {
		...Object.fromEntries(
			TEETH.map((key, i) => [
				key,
				right(i + 3, "works", {
					appears: key === TREASURE ? ["mimasuo"] : undefined,
					before: [loop("nainai", "bites")],
					after: [this.rest("nainai")],
				}),
			]),
		),
		hairpin: remark(20),
		baoxiangui: { ...tool(openView("mimasuo")), waits: false, when: () => !this.given.has("mimasuo") },
		guan: { ...tool(closeView("mimasuo")), waits: false },
	});
	protected override closing = [
		hide("hu_shi"),
		loop("nainai", "laughs"),
		say(2),
		show("candy"),
		moveBy("candy", 0.5, { x: -350 }),
		loop("nainai", "stares"),
		say(18),
	];
	private keyBoardString = "";

	/** A key of the safe, by its name: a digit, the one that takes a digit back, or the one that tries the code. */
	keyBoard(event: TouchLike): void {
		const key = touchedNode(event)?.name ?? "";
		if (this.given.has("mimasuo")) return;
		GameApp.audioManager.playEffect("click");
		if (key !== "yes") {
			this.keyBoardString = key === "delect" ? this.keyBoardString.slice(0, -1) : this.keyBoardString + key;
			this.perform([write("mimasuo/text", this.keyBoardString)]);
		} else if (this.keyBoardString === CODE) {
			this.happened("mimasuo");
			this.perform([sound("yes"), closeView("mimasuo"), turn("baoxiangui")]);
		} else {
			// What has been typed stays: it is taken back digit by digit.
			this.perform([sound("ao")]);
			shakeHead(this.thing("mimasuo"));
		}
	}
}
