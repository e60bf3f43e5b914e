import { type ItemTableEntry, itemTable, losing, opens, remark } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { swiped } from "../scripts/frames/shared/autoPlay";
import { either, hide, hurl, loop, moveTo, once, run, say, show, wait } from "../scripts/frames/shared/cues";

/** Where she hangs when she has climbed over the railing. */
const OVER = { x: -190, y: -1 };

/** She is locked out on her balcony. Whatever she gets makes her rope longer, and lets her down to the street. */
export class Level4033 extends WayFrame {
	protected override introWaits = false;
	protected walker = "nv";
	protected step = { y: -44 };
	/** She is tied to the rope, and hangs from it. */
	protected override readonly walks = undefined;
	protected override stepsForward = false;
	override readonly refusals = { nan: 19 };
	protected override readonly asksFor = { si_wa: 22 };
	/** She is no longer on the balcony. */
	private hangs = false;
	/** With the first thing she climbs over the railing. */
	private readonly climbsOver = either(
		() => !this.hangs,
		[
			run(() => {
				this.hangs = true;
			}),
			hide("langan"),
			show("jie", "shengkou"),
			loop("nv", "idle2"),
			moveTo("nv", 0.5, OVER),
		],
	);
	config = itemTable("nv", {
		dian_xian_gan_2: this.tied(2),
		sheng_zi_1: this.tied(3),
		ku_cha: this.tied(11),
		she: this.tied(5),
		si_wa: this.tied(6, { appears: 1, from: { figure: "nv", wears: "si_wa" } }),
		tal_mor: this.tied(7),
		tie_gun: this.tied(8),
		shu_zhi: this.tied(9),
		pibian: this.tied(10, { appears: ["ljt"] }),
		liang_yi_sheng: this.tied(4, { needs: ["ku_cha"], notYet: 18 }),
		chuang_lian: losing(12, undefined, { warns: 17, begins: [this.climbsOver] }),
		ljt: opens("ljt"),
		shengkou: remark(20),
		men_lian: remark(21),
	});
	protected override closing = [
		hide("shengkou"),
		moveTo("nv", 0.4, { x: -186, y: -456, scale: 0.8 }),
		show("shade"),
		loop("nv", "idle4"),
		say(14),
		hide("chuang_lian"),
		loop("nan", "asks"),
		say(15),
		loop("nv", "whistles"),
		say(16),
	];
	protected override autoPlay = {
		inOrder: true,
		moves: [
			...this.giving("dian_xian_gan_2", "sheng_zi_1", "ku_cha", "she", "tal_mor", "tie_gun", "shu_zhi"),
			...this.giving("liang_yi_sheng", "si_wa"),
			[swiped("ljt", "up"), wait(1.5), ...this.giving("pibian").flat()],
		],
		slips: { move: this.giving("chuang_lian").flat(), chance: 0.05 },
		every: [3, 5],
	} as const;
	protected override loss = [
		once("nan", "4033_13"),
		hurl("ya", "nan", "nv"),
		loop("nv", "hit"),
		say(13),
		wait(0.6),
	];

	private tied(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return this.piece(line, { ...more, begins: [this.climbsOver] });
	}

	/** Nobody stands about on a rope. */
	protected override idleOf(figure: string): string {
		if (figure !== "nv" || !this.hangs) return super.idleOf(figure);
		return this.count < 5 ? "idle2" : "idle3";
	}
}
