import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import {
	hearOut,
	hide,
	loop,
	moveTo,
	once,
	say,
	show,
	turn,
	unseen,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** A home for stray dogs wants to see where the boy lives: he has ten minutes to tidy up. */
export class Level4123 extends SpotTableFrame {
	protected override introWaits = true;
	protected override intro = [
		hide("Touch"),
		loop("dian_hua", "4123_1"),
		hearOut(1001),
		loop("dian_hua", "idle2"),
		loop("boy1", "4123_1_1"),
		say(1),
		wait(0.5),
		loop("boy1", "4123_1_2"),
		moveTo("btn", 0.6, { y: -420 }),
		say(2),
	];
	override readonly refusals = { boy3: 31, wardrobe: 33, ">wardrobe before": 33, "shoes>chuang": 34 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		yes: right(5, undefined, {
			begins: [moveTo("btn", 0.4, { y: -1100 }), unseen(hide("bj1"), wear("boy3", "tou_fa1"), show("Touch"))],
		}),
		no: losing([3, 4], undefined, {
			warns: 32,
			when: () => !this.given.has("yes"),
			begins: [moveTo("btn", 0.4, { y: -1100 }), unseen(show("lose"))],
		}),
		phone: right(6, "idle2", { spineName: "shou_ji" }),
		comb: right(7, ["4123_3", "idle"], { spineName: "boy3", skin: "tou_fa2" }),
		comic: right(8, "idle2", { spineName: "man_hua" }),
		poster: right(9, "idle2", { spineName: "hai_bao" }),
		pillow: right(10, "idle2", { spineName: "chuang" }),
		console: right(11, "idle2", { spineName: "you_xi_ji" }),
		shoes: right(12, "idle2", { spineName: "xie" }),
		bag: right(13, "idle2", { spineName: "shu_bao" }),
		clock: right(14, "idle2", { spineName: "nao_zhong" }),
		cola: right(15, "idle2", { spineName: "ke_le" }),
		robot: right(16, "idle2", { spineName: "shou_ban" }),
		yifu: right(17, ["4123_3", "idle"], { spineName: "boy3", skin: "yifu" }),
	});
	protected override closing = [
		moveTo("boy3", 0.4, { x: -200 }),
		hide("live"),
		show("gou"),
		once("gou", "come"),
		loop("gou", "cheng-gong"),
		say(18),
		turn("wardrobe"),
		wear("gou", "up"),
		moveTo("gou", 0.5, { x: 124, y: -80 }),
		say(19),
		loop("boy3", "4123_3"),
	];
}
