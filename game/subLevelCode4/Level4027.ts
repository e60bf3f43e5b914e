import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, opens, remark, right, unzips } from "../scripts/frames/give/itemTable";
import { loop, say } from "../scripts/frames/shared/cues";

/** How the examiner feels, after every third thing that is in the pot. */
const WORSE = ["idle", "idle3", "idle6"] as const;

/** A young witch must cook the worst soup in the world to pass her exam. */
export class Level4027 extends ItemTableFrame {
	protected introWaits = false;
	protected waits = false;
	protected progress = "guo";
	config = itemTable("boy", {
		st: right(2, "4027_2"),
		ctj: right(3, "4027_3"),
		pct: right(4, "4027_4", { appears: ["shubao"] }),
		jm: right(5, "4027_5"),
		lp: right(6, "4027_6"),
		ljj: right(7, "4027_7", { appears: ["guizi"], stays: true }),
		hj: right(8, "4027_8", { appears: ["guizi"] }),
		dc: right(9, "4027_9", { appears: ["guizi"] }),
		mglj: right(10, "4027_10", { appears: ["tlj>xiong"] }),
		px: right(11, "4027_11", { appears: ["ljj>qingwa"] }),
		tlj: losing(12, "4027_14", { warns: 21 }),
		shubao: unzips("shubao"),
		guizi: opens("guizi"),
		"tlj>xiong": { answerId: 0, spineAnim: "eats", speakId: 16, rest: "sleeps" },
		qingwa: { ...remark(19), when: () => !this.given.has("ljj>qingwa") },
		wang: remark(20),
		"ljj>qingwa": {
			answerId: 0,
			needs: ["ljj"],
			notYet: 17,
			spineAnim: "jumps",
			speakId: 18,
			skin: "free",
		},
	});
	protected intro = [say(1), say(14)];
	protected closing = [loop("boy", "4027_17"), loop("nv", "4027_17"), say(13), say(15)];
	protected loss = [loop("nv", "4027_14")];

	protected idleOf(figure: string): string {
		return figure === "boy" ? WORSE[Math.min(Math.floor(this.count / 3), 2)] : super.idleOf(figure);
	}
}
