import { following, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, loop, say, show, start } from "../scripts/frames/shared/cues";

/** An old man fishes for a mermaid, and in the end he cooks one: from a shark's cap and an octopus's spare leg. */
export class Level2009 extends MapStepFrame {
	protected override readonly noticesEarly = false;
	protected override keeps = true;
	protected override total = 0;
	override readonly refusals = { "coin>ye_ye": 14, "lv_yao>": 25, "lv_yao>nv_wu": 28 };
	protected override readonly trueUntil = { 14: "lv_yao>guai_yu" };
	protected override readonly spends = { ye_ye: ["yu_gan"], hai: ["tian"] };
	/** She is free, whatever has pricked the bubble. */
	private readonly bursts = right(10, undefined, { either: true, before: [hide("pao_pao"), show("nv_wu")] });
	config = itemTable("", {
		yu_gan: right(2, "idle2", { spineName: "ye_ye", skin: "yu_gan" }),
		mu_fa: right(15, "idle2", { before: [show("guo")] }),
		sha_yu: right(3, "idle2"),
		tian: right(16, "idle2", { spineName: "tian", before: [hide("lang")] }),
		zhang_yu: right(4, undefined, { needs: ["mu_fa"], notYet: 17 }),
		guo: right(18, "idle2"),
		"guo 2": right(19, "idle3"),
		"sha_mao>guo": right(20, undefined, { appears: ["sha_yu"], needs: ["guo 2"], notYet: 21 }),
		"jiao>guo": right(22, undefined, { appears: ["zhang_yu"], needs: ["guo 2"], notYet: 21 }),
		pao_pao: this.bursts,
		nv_wu: right(7, "idle2", { before: [show("yao")] }),
		tou_fa: right(12, undefined, {
			spineName: "ye_ye",
			from: { figure: "ye_ye", wears: "mao" },
			needs: ["yu_gan", "nv_wu"],
			notYet: [23, 27],
			before: [hide("yao"), start("ye_ye", "idle4", "idle")],
		}),
		"lv_yao>guai_yu": right(8, "idle2", { appears: ["tou_fa"] }),
		"coin>pao_pao": { ...this.bursts, answerId: 10, stays: true },
	});
	protected override follows = [
		this.remindsOf(4, "coin>pao_pao", 24),
		this.remindsOf(["guo"], "guo 2", 26),
		following(
			["sha_mao>guo", "jiao>guo"],
			hide(landingOf("sha_mao>guo"), landingOf("jiao>guo")),
			show("guai_yu"),
			say(5),
		),
	];
	protected override closing = [loop("ye_ye", "idle3"), say(9)];
}
