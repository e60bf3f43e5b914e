import { does, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, lookAt, say } from "../scripts/frames/shared/cues";

/** A child has twelve lucky coins, and the whole house asks for one. Some have to be made ready first. */
export class Level4004 extends MapStepFrame {
	protected override readonly noticesEarly = false;
	protected override keeps = true;
	protected override total = 0;
	override readonly refusals = {
		ma_ma: 14,
		"shi_tou>nai_nai": 25,
		"shi_tou>ba_ba": 26,
		mao: 21,
		yan_cong: 22,
		deng_long: 23,
	};
	config = itemTable("", {
		yu: right(4, "idle2"),
		xi_yi_ji: right(5, "idle2"),
		xi_wan_ji: right(6, "idle2"),
		chuang_hu: right(7, "idle2", { needs: ["chuang_lian"], notYet: 15 }),
		er_zi: right(8, "idle2", { skin: "xin_yi" }),
		ma_tong: right(9, "idle2", { needs: ["ma_tong_men"], notYet: 24 }),
		yu_chi: right(13, "idle2", { needs: ["yu_chi_men"], notYet: 24 }),
		cai_shen: right(10, "idle2"),
		zhi_zhu: right(12, "idle3", { needs: ["shi_tou>zhi_zhu"], notYet: 16 }),
		nai_nai: right(11, "idle3", { needs: ["chui_zi>nai_nai"], notYet: 17 }),
		// Full as it is, it is what the coin was meant for, not whoever stands behind it.
		cun_qian_guan: {
			answerId: 0,
			stays: true,
			speakId: 17,
			when: () => !this.given.has("chui_zi>nai_nai"),
		},
		ba_ba: { ...right(2, "idle2"), answerId: 0 },
		"ba_ba 2": right(3, "idle3"),
		chuang_lian: does(hide("chuang_lian")),
		ma_tong_men: does(hide("ma_tong_men")),
		yu_chi_men: does(hide("yu_chi_men")),
		"shi_tou>zhi_zhu": { ...right(18, "idle2"), answerId: 0 },
		"chui_zi>nai_nai": { ...right(19, "idle2"), answerId: 0 },
	});
	protected override closing = [lookAt("er_zi"), say(20)];
}
