import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, landingOf, type Needs, right } from "../scripts/frames/give/itemTable";
import { answer, hide, loop, moveBy, say, show, unseen } from "../scripts/frames/shared/cues";

/** What has nothing to do with the water. */
const ELSEWHERE = ["huoji", "chuanglian"];

/** A woman lies in her bath, and the water has got cold. */
export class Level4283 extends ItemTableFrame {
	protected override progress = "wenduji";
	config = itemTable("nv", {
		linyu: right(2, "idle4283_3", { notYet: 23, effID: 15 }),
		chuifeng: right(3, "idle4283_4", { notYet: 23, effID: 16 }),
		redekuai: right(4, "idle4283_5", { notYet: 23 }),
		chuanglian: right(5, "idle4283_6", {
			effID: 17,
			spineName: "chuang_hu",
			rest: "idle4283_6",
			begins: [loop("nv", "unseen")],
			after: [this.rest("nv")],
		}),
		muchai: does(show("chai"), answer(25)),
		huoji: right(6, "idle4283_7", {
			effID: 18,
			needs: ["muchai"],
			notYet: 21,
			before: [show("huo_miao")],
		}),
		diancilu: right(7, "idle4283_8", { notYet: 23 }),
		// He has to fetch it.
		shui: right(8, "idle4283_9", {
			notYet: 23,
			begins: [loop("nan", "idle4283_9")],
			after: [this.rest("nan"), moveBy("nan", 0.8, { x: 350 }), moveBy("nan", 0.5, { x: -350 })],
		}),
		shenyou: right(9, "idle4283_10", { notYet: 23 }),
		penhuo: right(10, "idle4283_11", { notYet: 23, effID: 19 }),
		// It is from him.
		meigui: right(11, "idle4283_12", {
			notYet: 23,
			begins: [loop("nan", "idle4283_12")],
			after: [this.rest("nan")],
		}),
		deng: right(12, "idle4283_13", { notYet: 23 }),
		shuihu: right(13, "idle4283_14", { notYet: 23 }),
	});

	/** Once the wood lies there, it is lit before anything else gets into the tub. */
	protected override needsOf(row: string): Needs | undefined {
		const isStacked = this.given.has("muchai") && !this.given.has("huoji");
		return isStacked && !ELSEWHERE.includes(row) ? ["huoji"] : super.needsOf(row);
	}

	/** The warmer the water, the less she shivers. */
	protected override idleOf(figure: string): string {
		if (figure !== "nv" || this.count < 3) return super.idleOf(figure);
		return this.count < 8 ? "chilly" : "warm";
	}

	/** The last thing is out of the tray, and it is no thing of hers. */
	protected override readonly asksFor = { chuanglian: 24 };
	protected override closing = [
		// Its neck ends where the tray was.
		hide("huo_miao", landingOf("penhuo")),
		moveBy("nan", 0.3, { x: -30 }),
		loop("nan", "4283_15"),
		say(14),
		loop("nv", "4283_15"),
		say(20),
		unseen(hide("chai", landingOf("diancilu")), show("meimei")),
		say(22),
	];
}
