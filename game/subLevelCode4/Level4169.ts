import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type ItemTableEntry,
	itemTable,
	landingOf,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import { tapped } from "../scripts/frames/shared/autoPlay";
import {
	answer,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveTo,
	now,
	run,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** What makes it cooler at once, and what the fridge is good for, in its order. */
const COOLING = ["shu", "watermelon", "wind", "jiandao", "iceCream", "waterPistol"];
const FRIDGE = ["plug", "bingxiang", "pshui", "shui"];

export const WOMEN = ["nv1", "nv2", "nv3", "nv4", "nv5", "nv6", "nv7"];
/** What does any of them good: whoever is given it uses it, and says so in a line of her own. */
export const FOR_ANYBODY = [
	"shu",
	"watermelon",
	"wind",
	"bingxiang",
	"jiandao",
	"iceCream",
	"waterPistol",
	"shui",
];
/** The line about such a thing, by whoever has got it. */
export const lineAbout = (thing: string, who: string): number =>
	100 * (FOR_ANYBODY.indexOf(thing) + 1) + WOMEN.indexOf(who);
/** So many answers make it bearable. */
const COOL = 7;
/** What the first of them says when she is offered the plug. */
export const REFUSES = 21;
/** What she says when the hot water is poured over her. */
const SCALDED = 31;
/** So many answers are found when only the door is left. */
const BEFORE_DOOR = 10;

/** Hot water is for none of them. */
const scalding = Object.fromEntries(
	WOMEN.map((who, i) => [`pshui>${who}`, losing(SCALDED + i, "burnt")]),
) as Readonly<Record<`pshui>${string}`, ItemTableEntry>>;

/** Seven women are shut in a sauna. It must be cool before the door may be opened. */
export class Level4169 extends ItemTableFrame {
	protected introWaits = false;
	protected waits = false;
	protected progress = "weinduji";
	protected intro = [say(19)];
	readonly refusals = {
		"shui>lu_zi": 47,
		"waterPistol>lu_zi": 47,
		...Object.fromEntries(WOMEN.map((who, i) => [who, REFUSES + i])),
		"jiandao>nv6": 20,
		men: 16,
		"bingxiang>lu_zi": 44,
		"iceCream>lu_zi": 44,
		lu_zi: 49,
	};
	config = itemTable("", {
		shu: right(undefined, "idle4169_2", { spineName: "nv1" }),
		plug: right(2, "idle4169_3", { spineName: "3kongtiao", rest: "idle4169_3" }),
		watermelon: right(undefined, "idle4169_4", { spineName: "nv2" }),
		wind: right(undefined, "idle4169_5", { spineName: "nv3", skin: "bathes" }),
		bingxiang: right(undefined, "idle4169_6", { spineName: "nv7", appears: ["plug"] }),
		jiandao: right(undefined, "idle4169_7", { spineName: "nv4", skin: "bald" }),
		iceCream: right(undefined, "idle4169_8", { spineName: "nv5" }),
		waterPistol: right(undefined, "idle4169_9", { spineName: "nv6" }),
		pshui: { ...does(), spineName: "3kongtiao", needs: ["plug"], notYet: 18 },
		...scalding,
		// It is snowing out there.
		"pshui>chuang_1": {
			...does(
				run(() => this.hangsOut()),
				run(() => this.happened("pshui")),
			),
			speakId: 41,
			needs: ["chuang_1"],
			notYet: 40,
		},
		"pshui>lu_zi": losing(10, "idle3", { warns: 43, before: [show("steam")] }),
		shui: right(undefined, "idle4169_10", { spineName: "nv7", skin: "drenched", appears: ["pshui"] }),
		chuang_1: right(11, "idle2", { spineName: "chuang_1", rest: "idle2" }),
		men: right(12, "idle2", {
			spineName: "men",
			rest: "idle2",
			needs: BEFORE_DOOR,
			notYet: 16,
		}),
		lu_zi: remark(42),
		"3kongtiao": {
			answerId: 0,
			stays: true,
			before: [now(() => (this.given.has("plug") ? [] : [meanwhile(answer(15))]))],
		},
	});
	protected follows = [this.remindsOf(9, "shui", 48)];
	protected closing = [
		hide(landingOf("wind")),
		lookAt("men"),
		...this.all("cheers"),
		wait(1.2),
		show("xue_ren"),
		moveTo("xue_ren", 0.6, { x: 610 }),
		...this.all("freezes"),
		say(17),
	];
	protected revive = [];
	protected autoPlay = {
		inOrder: true,
		moves: [
			...this.giving(...COOLING),
			...FRIDGE.flatMap((key) => this.giving(key)),
			[tapped("chuang_1")],
			[tapped("men")],
		],
		every: [2, 5],
	} as const;

	/** Whoever is given a thing that is for anybody plays for it. */
	getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, taker);
		const who = nameOf(taker);
		if (!entry || !WOMEN.includes(who) || !FOR_ANYBODY.includes(row)) return entry;
		return { ...entry, spineName: who, speakId: lineAbout(row, who), rest: "rests" };
	}

	/** When nobody sweats any more, the door still waits for the bucket, and for the window. */
	protected notYetOf(row: string, entry: ItemTableEntry): number | undefined {
		if (row !== "men" || this.count < COOL) return super.notYetOf(row, entry);
		if (!this.given.has("shui")) return 45;
		return this.given.has("chuang_1") ? super.notYetOf(row, entry) : 46;
	}

	/** The handle no longer glows when only the door is left. */
	updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		if (this.count === BEFORE_DOOR) this.perform([loop("men", "cools")]);
	}

	/** Whoever has got nothing yet is still hot, and one sees it. */
	protected calm(): void {}

	/** The cold bucket is taken from where it has cooled. */
	private hangsOut(): void {
		const [bucket, window] = [this.thing("Lying/shui"), this.thing("chuang_1")];
		if (bucket?.parent && window) bucket.position = bucket.parent.toLocal(window.toWorld());
	}

	private all(motion: string) {
		return WOMEN.map((who) => loop(who, motion));
	}
}
