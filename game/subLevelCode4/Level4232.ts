import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { say, wait } from "../scripts/frames/shared/cues";

/** Eight people wait on a tiny island, and each leaves it in a way of his own. */
export class Level4232 extends ItemTableFrame {
	protected total = 8;
	protected keeps = true;
	line = ["1", "2", "3", "4", "5", "6", "7", "8"];
	config = itemTable("", {
		qiqiu: right(2, "leaves"),
		haiou: right(3, "leaves"),
		hongshu: right(4, "leaves", { effID: 12 }),
		luoxuanjiang: right(5, "leaves", { effID: 13 }),
		siwa: right(6, "leaves", { effID: 14 }),
		youyongquan: right(7, "leaves"),
		chuanjiang: right(8, "leaves"),
		paotui: right(9, "leaves", { appears: 7 }),
		qigan: losing(10, "fears"),
		youyongquanLose: losing(15, "fears"),
	});
	protected intro = [say(1)];
	protected closing = [wait(0.4), say(11), wait(1.2)];
	protected revive = [];
	protected forms = { pick: "ordered" } as const;
	protected autoPlay = {
		moves: [
			...this.giving("qiqiu", "haiou", "hongshu", "luoxuanjiang", "siwa", "youyongquan", "chuanjiang"),
			...this.giving("paotui"),
		],
		every: [5, 7],
	} as const;

	/** Some fly, and some cross the water. */
	protected leaves({ answerId }: ItemTableEntry): LineUp {
		const flies = [1, 2, 4, 5].includes(answerId ?? 0);
		return {
			to: flies ? { x: 200, y: 800 } : { x: 640, y: -150 },
			seconds: 1,
			goes: "leaves",
			comes: "walks",
		};
	}
}
