import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	say,
	show,
	sound,
	start,
	together,
	unseenFor,
} from "../scripts/frames/shared/cues";

const FEET = Array.from({ length: 8 }, (_, i) => `jiao${i}`);

/** What a foot is tried with: what the magician says before, what the lady says to it, and how both take it. */
const TRIED: Readonly<Record<string, readonly [question: number, answer: number, motion: string]>> = {
	baimao: [1, 2, "8070_1"],
	bingshui: [3, 4, "8070_2"],
	tiegun: [5, 6, "8070_3"],
	jmdz: [7, 12, "8070_1"],
	maobi: [13, 14, "8070_1"],
	yangyangrao: [15, 16, "8070_1"],
	yumao: [17, 18, "8070_1"],
	dingzi: [19, 20, "8070_3"],
};

/** A magician's box with one lady in it, and eight feet. Each foot is tried with something, in any order. */
export class Level4213 extends ItemTableFrame {
	protected override intro: Cues = [];
	override readonly refusals = Object.fromEntries(FEET.map((foot) => [foot, 22]));
	private readonly tried = new Set<string>();
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("work", {
		...Object.fromEntries(
			Object.entries(TRIED).map(([key, [, answer]]) => [
				key,
				right(answer, `4213_${answer}`, { waits: false }),
			]),
		),
		muban: right(21, "8070_9", {
			spineName: "nv",
			appears: 8,
			begins: [
				show("lever"),
				sound("hit"),
				moveBy("lever", 0.5, { y: 40, angle: 24 }),
				hide("lever", "xiang_zi", ...FEET),
				together([moveBy("nv", 0.2, { y: -130 })], [moveBy("sheng_zi", 0.2, { y: -130 })]),
			],
		}),
		jiandao: right(9, "8070_10", {
			spineName: "nv",
			appears: ["muban"],
			reply: 10,
			before: [hide("sheng_zi")],
		}),
	});
	protected override follows = [
		following(
			8,
			now(() => (this.given.has("muban") ? [] : [say(24)])),
		),
		following(10, unseenFor({ holds: 0.8 }, hide("bg1"), moveTo("nv", 0, { x: -88, y: -250 }), show("bg2"))),
	];
	protected override closing = [loop("nv", "stunned"), loop("shu_shi", "stunned"), say(11)];

	/** A foot is tried but once; the board is for the box, whatever looks out of it. */
	override takes(key: string, taker: Node | null, data = ""): boolean {
		return !(key in TRIED && this.tried.has(taker?.name ?? "")) && super.takes(key, taker, data);
	}

	override locigCommon(given: Node | null, taker: Node | null, key: string, data = ""): void {
		if (taker && FEET.includes(taker.name) && this.takes(key, taker, data)) {
			super.locigCommon(given, taker, key, data);
			this.tried.add(taker.name);
		} else super.locigCommon(given, taker, key, data);
	}

	/** The magician says what he does, the thing works at the foot, and the lady has something to say about it. */
	override getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, taker);
		if (!entry || !taker || !FEET.includes(taker.name) || !TRIED[row]) return entry;
		const [question, , motion] = TRIED[row];
		return {
			...entry,
			begins: [
				this.untilOver(say(question)),
				moveTo("work", 0, { x: taker.x, y: taker.y + 60 }),
				loop(taker.name, motion),
				start("nv", motion, "idle"),
			],
			after: [loop(taker.name, "idle2")],
		};
	}
}
