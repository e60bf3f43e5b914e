import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	reminding,
	right,
	unzips,
} from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { swiped, tapped } from "../scripts/frames/shared/autoPlay";
import { either, hide, moveBy, run, say, show, wait } from "../scripts/frames/shared/cues";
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
	protected keeps = true;
	line: readonly string[] = PEOPLE;
	/** The sharks wait for something else. */
	readonly refusals = { ">fin": 21, fin: 21 };
	/** What the cloud has hidden can be taken. */
	private readonly drifts = does(moveBy("yun", 0.6, { x: -620 }), hide("quan"));
	config = itemTable("", {
		beibao: unzips("beibao"),
		yun: this.drifts,
		// Who pulls at what is seen of the ring means the same.
		quan: this.asWellAs("yun", this.drifts),
		qiqiu: this.off(2),
		haiou: this.off(3),
		hongshu: this.off(4, { effID: 12, appears: ["beibao"] }),
		luoxuanjiang: this.off(5, { effID: 13 }),
		siwa: this.off(6, { effID: 14 }),
		youyongquan: this.off(7, { appears: ["yun"] }),
		canoe: this.off(8),
		koudai: { ...does(hide("koudai")), appears: ["last"] },
		shouji: { ...does(hide("shouji")), appears: ["koudai"] },
		dravo: { ...does(hide("dravo")), appears: ["shouji"] },
		paotui: this.off(9, { appears: ["dravo"], begins: [hide("paotui")] }),
		trunk: remark(20),
		leaves: remark(20),
		qigan: losing(10, "fears", { warns: 17 }),
		youyongquanLose: losing(15, "fears", { warns: 18 }),
	});
	/** The last one has something in her pocket. */
	protected follows = [
		this.remindsOf(6, "siwa", 19),
		following(
			7,
			run(() => this.happened("last")),
		),
		reminding(7, say(16)),
	];
	protected closing = [
		wait(0.4),
		hide("surf"),
		show("jing_yu", "pen_quan"),
		moveBy("dao", 1, { y: 130 }),
		say(11),
	];
	/** Who has done nothing yet hears again what it is about. */
	protected revive = [either(() => !this.count, [this.untilOver(say(1))])];
	protected autoPlay = {
		inOrder: true,
		moves: [
			...ArrayUtil.randomDaLuan([
				...this.giving("qiqiu", "haiou", "luoxuanjiang", "siwa", "canoe"),
				[swiped("beibao", "up"), wait(1), this.bringing("hongshu")],
				[swiped("yun", "left"), wait(1), this.bringing("youyongquan")],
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
	speaksAs(role: string): string {
		// Whoever only answers a touch does so himself.
		if (!PEOPLE.includes(role)) return role;
		const isThere = (name: string) => !!this.thing(name)?.active;
		return [role === "1" ? this.player : role, ...PEOPLE].find(isThere) ?? role;
	}

	private off(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "leaves", more);
	}

	/** Each goes on doing what he does with his thing. */
	protected leaves({ answerId = 0, spineAnim }: ItemTableEntry): LineUp {
		return { ...WAYS[answerId], goes: `${spineAnim}`, comes: "walks" };
	}
}
