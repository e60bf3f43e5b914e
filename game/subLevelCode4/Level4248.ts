import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, landingOf, remark, right } from "../scripts/frames/give/itemTable";
import {
	either,
	hide,
	loop,
	meanwhile,
	moveTo,
	say,
	show,
	sound,
	together,
} from "../scripts/frames/shared/cues";

/** An emperor wakes up in a flat of today and explains it to himself. In the end he is in the black box himself. */
export class Level4248 extends ItemTableFrame {
	protected waits = false;
	readonly refusals = { nv: 21, "yifuNv>nan": 22, "yifuNv>in the box": 25 };
	protected readonly asksFor = { yifuNv: 25 };
	/** Nobody knows what to wear before he has seen the sky. */
	private readonly seen = { needs: ["chuanglianLeft", "chuanglianRight"], notYet: 19 };
	/** One bunch alone isn't what an emperor gets. */
	private readonly flowers = right(3, "4248_1", {
		answerId: 1,
		begins: [either(() => !this.isFound(1), [meanwhile(say(24))])],
	});
	config = itemTable("nan", {
		hua1: this.flowers,
		hua2: this.flowers,
		yizi: right(4, "4248_2", {
			answerId: 2,
			before: [show("long_yi")],
			after: [moveTo("long_yi", 0.5, { x: 268 })],
		}),
		chuanglianLeft: right(5, undefined, {
			answerId: 3,
			before: [moveTo("chuanglianLeft", 0.4, { x: -302, scaleX: 0.4 })],
		}),
		chuanglianRight: right(5, undefined, {
			answerId: 3,
			before: [moveTo("chuanglianRight", 0.4, { x: -68, scaleX: 0.4 })],
		}),
		yifu: right(6, "4248_4", { answerId: 4, skin: "yifu", ...this.seen }),
		maozi: right(7, "4248_5", { answerId: 5, skin: "maozi", needs: ["yifu"], notYet: 17 }),
		cup: right(8, "4248_6", { answerId: 6 }),
		guozi: right(9, "4248_7", { answerId: 7, appears: ["yifu", "maozi", "cup"] }),
		yifuNv: right(10, "4248_8", { answerId: 8, spineName: "nv", ...this.seen }),
		phone: right(11, "4248_9", { answerId: 9 }),
		beizi: right(12, "4248_10", { answerId: 10 }),
		sweeper: right(13, "4248_11", { answerId: 11 }),
		"in the box": remark(23),
		xiezi: right(14, "4248_12", { answerId: 12 }),
	});
	protected intro = [say(1), say(2)];
	protected closing = [
		loop("nan", "4248_14"),
		say(15, 16),
		loop("nan", "4248_15"),
		say(18),
		together([moveTo("nan", 0.8, { x: 620 })], [moveTo(landingOf("xiezi"), 0.8, { x: 620 })]),
		sound("boom"),
		hide("in the box"),
		show("huang_shang"),
		loop("nv", "startled"),
		together(
			[moveTo("nv", 0.4, { x: -130, y: -290, scale: 1.05 })],
			[moveTo(landingOf("sweeper"), 0.4, { x: 80, y: -290 })],
		),
		say(20),
	];
}
