import { does, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { RectSceneFrame } from "../scripts/frames/give/RectSceneFrame";
import { front, hide, loop, moveBy, moveTo, say, show, wear } from "../scripts/frames/shared/cues";

/** Everybody's hair is washed today, whoever and whatever has any. Some must be brought out first. */
export class Level4060 extends RectSceneFrame {
	protected override keeps = true;
	override readonly refusals = { "xi_fa_shui>ma_ma": [13, 21], "xi_fa_shui>gui_zi": 22 };
	protected override readonly asksFor = { "zhi_zhu 2": 18 };
	config = itemTable("", {
		ma_tong: right(2, "idle2", { needs: ["men"] }),
		dian_shi: right(3, "idle3", { needs: ["kai_ji"], notYet: 15 }),
		gou: right(4, "idle2"),
		wu_gui: right(5, "idle3", { needs: ["bing_gan>wu_gui"], notYet: 16 }),
		mu_ma: right(6, "idle2"),
		boy: right(7, "idle2"),
		zhi_zhu: right(8, "idle3", { needs: ["wang"], notYet: 17 }),
		"zhi_zhu 2": right(9, "idle4"),
		shu: right(10, "idle2", { needs: ["chuang_hu"] }),
		guang_tou: right(11, "idle3", { needs: ["jia_fa>guang_tou"], notYet: 12 }),
		men: does(moveBy("men", 0.3, { x: -150 }), hide("men")),
		kai_ji: does(loop("dian_shi", "idle2")),
		"bing_gan>wu_gui": does(loop("wu_gui", "idle2")),
		// Somebody knocks at its shell.
		qiao: remark(16, { when: () => !this.given.has("bing_gan>wu_gui") }),
		wang: does(hide("wang"), loop("zhi_zhu", "idle2")),
		chuang_hu: does(moveBy("chuang_hu", 0.3, { x: -200 }), hide("chuang_hu")),
		gui_zi: does(loop("gui_zi", "idle2")),
		"jia_fa>guang_tou": { ...does(wear("guang_tou", "jia_fa")), appears: ["gui_zi"] },
	});
	protected override closing = [
		loop("ma_ma", "rests"),
		// It rocks forward, to where it is seen whole.
		moveTo("mu_ma", 0.4, { x: -178, y: -462 }),
		say(14),
		front("tuo_ba"),
		show("tuo_ba"),
		say(20),
	];
}
