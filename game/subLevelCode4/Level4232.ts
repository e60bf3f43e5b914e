import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	landingOf,
	losing,
	remark,
	right,
	unzips,
} from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { swiped, tapped } from "../scripts/frames/shared/autoPlay";
import {
	type Cues,
	either,
	hear,
	hide,
	moveBy,
	now,
	run,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";

/** Where each answer takes somebody, and how fast. */
const WAYS: Readonly<Record<number, Pick<LineUp, "to" | "seconds">>> = {
	1: { to: { x: 230, y: 800 }, seconds: 1.6 },
	2: { to: { x: -560, y: 480 }, seconds: 1.4 },
	3: { to: { x: 700, y: 420, angle: -70 }, seconds: 0.7 },
	4: { to: { y: 800, angle: 720 }, seconds: 1.4 },
	5: { to: { x: 760, y: 760, angle: -400 }, seconds: 0.7 },
	6: { to: { x: 620, y: -190 }, seconds: 1.8 },
	7: { to: { x: 620, y: -170 }, seconds: 1.4 },
	8: { to: { x: 620 }, seconds: 0.9 },
};

const PEOPLE = ["1", "2", "3", "4", "5", "6", "7", "8"];

/** Eight people wait on a tiny island, and each leaves it in a way of his own. */
export class Level4232 extends ItemTableFrame {
	protected override keeps = true;
	override line: readonly string[] = PEOPLE;
	/** The shark waits for something else, and nobody for still more water. */
	override readonly refusals = { ">yu1": 21, yu1: 21, "yun>": 23 };
	config = itemTable("", {
		beibao: unzips("beibao"),
		// A clap of thunder drives the shark away, and the ring is safe.
		yun: does(
			hear(24),
			moveBy("yu1", 0.15, { y: 60 }),
			wait(0.4),
			moveBy("yu1", 0.6, { x: 420, y: -60 }),
			hide("yu1", landingOf("yun"), "youyongquanLose"),
		),
		qiqiu: this.off(2),
		haiou: this.off(3),
		hongshu: this.off(4, { effID: 12, appears: ["beibao"] }),
		luoxuanjiang: this.off(5, { effID: 13 }),
		siwa: this.off(6, { effID: 14 }),
		youyongquan: this.off(7, { appears: ["yun"] }),
		chuanjiang: this.off(8),
		koudai: { ...does(hide("koudai")), appears: ["last"] },
		shouji: { ...does(hide("shouji")), appears: ["koudai"] },
		dravo: { ...does(hide("dravo")), appears: ["shouji"] },
		paotui: this.off(9, { appears: ["dravo"], begins: [hide("paotui")] }),
		trunk: remark(() => this.aboutTheTree),
		leaves: remark(() => this.aboutTheTree),
		qigan: losing(10, "fears", { warns: 17 }),
		youyongquanLose: losing(15, "fears", {
			warns: 18,
			begins: [sound("splash"), moveBy("yu1", 0.25, { x: 40, y: 100 })],
		}),
	});
	/** The last one has something in her pocket. */
	protected override follows = [
		this.remindsOf(6, "siwa", 19),
		following(
			7,
			run(() => this.happened("last")),
		),
		this.remindsOf(7, "koudai", 16),
	];
	protected override closing = [
		wait(0.4),
		hide("surf", "yu1"),
		show("jing_yu", "pen_quan"),
		moveBy("dao", 1, { y: 130 }),
		say(11),
	];
	/** The shark is back, and so is the cloud. Who has done nothing yet hears again what it is about. */
	protected override revive = [
		either(() => this.given.has("yun"), [now(() => this.sharkReturns())]),
		either(() => !this.count, [this.untilOver(say(1))]),
	];
	protected override autoPlay = {
		inOrder: true,
		moves: [
			...ArrayUtil.randomDaLuan([
				...this.giving("qiqiu", "haiou", "luoxuanjiang", "siwa", "chuanjiang"),
				[swiped("beibao", "up"), wait(1), this.bringing("hongshu")],
				[this.bringing("yun", "yu1"), wait(2), this.bringing("youyongquan")],
			]),
			[
				swiped("koudai", "up"),
				wait(1),
				tapped("shouji"),
				wait(1),
				tapped("dravo"),
				wait(1),
				tapped("paotui"),
			],
		],
		every: [5, 7],
		first: [1, 3],
	} as const;

	/** Whoever leaves speaks, and afterwards the first one who is still there. */
	override speaksAs(role: string): string {
		// Whoever only answers a touch does so himself.
		if (!PEOPLE.includes(role)) return role;
		const isThere = (name: string) => !!name && !!this.thing(name)?.active;
		return [role === "1" ? this.player : role, ...PEOPLE].find(isThere) ?? role;
	}

	/** It bends only for whoever has something to be shot with. */
	private get aboutTheTree(): number {
		return this.given.has("siwa") ? 22 : 20;
	}

	/** The ring isn't safe any more, if it still hangs there. */
	private sharkReturns(): Cues {
		const ring = this.given.has("youyongquan") ? [] : [hide("youyongquan"), show("youyongquanLose")];
		return [this.giveBack("yun"), moveBy("yu1", 0, { x: -420 }), show("yu1"), ...ring];
	}

	private off(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "leaves", more);
	}

	/** Each goes on doing what he does with his thing. */
	protected override leaves({ answerId = 0, spineAnim }: ItemTableEntry): LineUp {
		return { ...WAYS[answerId], goes: `${spineAnim}`, comes: "walks" };
	}
}
