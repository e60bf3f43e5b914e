import { itemTable, opens } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { loop, moveTo, say, show } from "../scripts/frames/shared/cues";

/** A firefighter has climbed a tree for a cat. The cat is down again, and she needs a rope. */
export class Level4007 extends WayFrame {
	protected walker = "ren1";
	protected override readonly hangsOn = true;
	protected step = { x: 0, y: -50 };
	config = itemTable("ren1", {
		wa_zi: this.piece(2, { appears: ["fang_zi"] }),
		xie_dai: this.piece(3, { appears: ["fang_zi"] }),
		zhi_tuan: this.piece(4, { appears: ["fang_zi"] }),
		shou_bing_xian: this.piece(5, { appears: ["fang_zi"] }),
		si_wa: this.piece(6, { from: { figure: "ren1", wears: "si_wa" } }),
		yi_fu: this.piece(7, { from: { figure: "ren1", wears: "yi_fu" } }),
		xiang_quan: this.piece(8, {
			from: { figure: "gou", wears: "xiang_quan" },
			needs: ["fang_zi"],
			notYet: 14,
		}),
		dui_lian: this.piece(9),
		pi_bian: this.piece(10, { appears: ["la_ji_tong"] }),
		ku_cha: this.piece(11, { appears: ["fang_zi"] }),
		fang_zi: opens("fang_zi"),
		la_ji_tong: opens("la_ji_tong"),
	});
	protected override closing = [
		moveTo("ren1", 0.2, { y: -506 }),
		show("landing"),
		loop("ren1", "4007_14"),
		say(12),
		moveTo("mao", 0.6, { x: -110, y: 44, scale: 0.88 }),
		loop("ren1", "shock"),
		say(13),
	];
}
