import { does, following, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { either, hide, loop, meanwhile, moveTo, say, show } from "../scripts/frames/shared/cues";

/** All that coins can make better before the grandmother's last act, each with what she says if it isn't. */
const BEFORE = { yan_jing: 14, gun_zi: 14, "shi_tou 2": 14, boy: 14, ban: 23, wan: 24, "nai_nai 2": 20 };

/** Coins make a family of street performers better, act by act; the last one is for the grandmother, who carries them all. */
export class Level2004 extends MapStepFrame {
	protected override readonly noticesEarly = false;
	protected override keeps = true;
	/** The girl stands before her grandmother, whose wide skirt would cover her. */
	protected override readonly stepsForward = false;
	protected override total = 0;
	protected override intro = [meanwhile(moveTo("gou", 1.6, { x: 262 })), say(1)];
	override readonly refusals = { "coin>girl": 11, "jin_zhuan>": 19 };
	protected override readonly spends = {
		ye_ye: ["yan_jing", "gun_zi"],
		hammer: ["shi_tou", "shi_tou 2", "boy"],
	};
	config = itemTable("", {
		yan_jing: right(2, "idle2", { spineName: "ye_ye", skin: "mo_jing" }),
		gun_zi: right(6, "idle2", { spineName: "ye_ye", skin: "ji_ta" }),
		shi_tou: right(3, "idle2", { spineName: "shi_tou", before: [loop("boy", "idle2")] }),
		"shi_tou 2": right(4, "idle3", { spineName: "shi_tou", before: [loop("boy", "idle3")] }),
		nai_nai: right(8, "idle2", { skin: "wu_qun" }),
		boy: right(7, undefined, {
			spineName: "boy",
			skin: "xin_yi",
			before: [either(() => !this.given.has("shi_tou 2"), [loop("boy", "idle2")])],
		}),
		// Nobody rolls out a carpet before what lies there is swept up.
		ban: right(5, "idle2", { before: [hide("sui_pian")] }),
		"nai_nai 2": right(9, "idle3", { skin: "mai" }),
		wan: right(10, "idle2"),
		zhuan: { ...does(hide("zhuan")), speakId: 18 },
		"jin_zhuan>girl": right(12, "idle2", { appears: ["zhuan"], skin: "jin_zhuan" }),
		"nai_nai 3": right(13, "idle4", {
			needs: [...Object.keys(BEFORE), "jin_zhuan>girl"],
			notYet: [...Object.values(BEFORE), 21],
		}),
	});
	protected override follows = [
		following(["yan_jing", "gun_zi"], loop("ye_ye", "idle3"), say(16)),
		this.remindsOf(["nai_nai"], "nai_nai 2", 20),
		// Nobody else wants a coin, and she still wants three.
		this.remindsOf([...Object.keys(BEFORE).slice(0, -1), "zhuan"], "nai_nai 2", 22),
	];
	protected override closing = [
		hide("ye_ye", "boy", "girl", "nai_nai", "shi_tou"),
		show("jue_huo", "guan_zhong", "gou"),
		loop("gou", "idle2"),
		// Nobody overlooks what is in it now.
		moveTo("wan", 0, { x: -250, y: -400 }),
		loop("wan", "idle3"),
		say(15),
	];
}
