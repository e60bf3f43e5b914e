import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, opens, right } from "../scripts/frames/give/itemTable";
import {
	front,
	hear,
	hide,
	loop,
	meanwhile,
	moveTo,
	say,
	show,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** A pillow fight behind the bed's curtains has lasted till morning, and the emperor is at the door. */
export class Level4248 extends ItemTableFrame {
	protected override waits = false;
	protected override keeps = true;
	protected override intro = [meanwhile(hear(17)), say(1), wait(0.8), say(2)];
	/** Nobody can dress anybody through a curtain. */
	private readonly seen = { needs: ["chuanglianLeft", "chuanglianRight"], notYet: 19 };
	private readonly flower = right(3, undefined, { answerId: 1, spineName: "hua_ping" });
	config = itemTable("nan", {
		hua1: this.flower,
		hua2: this.flower,
		yizi: right(4, "idle2", { answerId: 2, spineName: "yizi" }),
		chuanglianLeft: right(5, undefined, {
			answerId: 3,
			before: [moveTo("chuanglianLeft", 0.4, { x: -358, scaleX: 0.18 })],
		}),
		chuanglianRight: right(5, undefined, {
			answerId: 3,
			before: [moveTo("chuanglianRight", 0.4, { x: 34, scaleX: 0.11 })],
		}),
		yifu: right(6, undefined, { answerId: 4, skin: "yifu", ...this.seen }),
		maozi: right(7, undefined, { answerId: 5, skin: "maozi", ...this.seen }),
		dizi: right(8, "4248_6", { answerId: 6, skin: "dizi", ...this.seen }),
		openWindow: opens("chuang_hu"),
		guozi: right(9, undefined, {
			answerId: 7,
			spineName: "nv",
			needs: ["yifu", "maozi", "dizi", "openWindow"],
			notYet: [21, 22, 23, 24],
			begins: [hide("nan")],
		}),
		yifuNv: right(10, undefined, { answerId: 8, spineName: "nv", skin: "yifu", ...this.seen }),
		touzan: right(11, undefined, { answerId: 9, spineName: "nv", skin: "touzan", ...this.seen }),
		beizi: right(12, "idle2", { answerId: 10, spineName: "chuang", ...this.seen }),
		lajitong: right(13, undefined, { answerId: 11, spineName: "la_ji_tong" }),
		xiezi: right(14, undefined, {
			answerId: 12,
			spineName: "nv",
			skin: "xiezi",
			needs: [...this.seen.needs, "yifuNv"],
			notYet: [19, 19, 25],
		}),
	});
	protected override follows = [this.remindsOf(["yifu", "maozi", "dizi"], "guozi", 26)];
	protected override closing = [
		wait(1),
		turn("men"),
		show("huang_shang"),
		loop("huang_shang", "4248_15"),
		// Out of the bed, too: its curtain is behind her.
		front("nv"),
		front("huang_shang"),
		moveTo("huang_shang", 0.5, { x: 170, y: -290 }),
		wear("nv", "yu_mao"),
		say(16),
		loop("huang_shang", "4248_16"),
		loop("nv", "4248_16"),
		show("ai"),
		wait(1),
		show("hui_lai"),
		say(18),
	];
}
