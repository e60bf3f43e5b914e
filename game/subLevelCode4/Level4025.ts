import { following, itemTable, losing, opens } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { either, front, hide, loop, moveOnto, moveTo, say, sound, wear } from "../scripts/frames/shared/cues";

/** Who sees what she has taken for a cat. */
const AFRAID = ["ye_ye", "girl", "nai_nai", "pang_mei", "guang_tou"];

/** A girl has taken a tiger for a cat, and climbs out of its reach on whatever people give her. */
export class Level4025 extends WayFrame {
	protected walker = "girl";
	protected override readonly hangsOn = true;
	protected step = { x: 0, y: 27 };
	override refusals = { lao_hu: 20 };
	protected override readonly asksFor = { daoju_gu_tou: 25 };
	protected override intro = [say(1, 21)];
	protected override follows = [
		following(
			["daoju_yu_san", "daoju_tou_fa"],
			either(() => !this.given.has("guang_tou"), [loop("guang_tou", "hides")]),
		),
		this.remindsOf(["daoju_yu_san", "daoju_tou_fa"], "daoju_yao_dai", 22),
	];
	config = itemTable("girl", {
		daoju_she: this.piece(4),
		daoju_teng: this.piece(5),
		daoju_yu: this.piece(6, { from: { figure: "chi_tang", full: "idle", empty: "idle2" } }),
		daoju_yu_san: this.piece(7, { from: { figure: "guang_tou", wears: "yu_san" } }),
		daoju_mian_bao: this.piece(8, { from: { figure: "pang_mei", wears: "mian_bao" } }),
		daoju_si_jing: this.piece(9, { from: { figure: "nai_nai", wears: "si_jing" } }),
		daoju_shu_zhi: this.piece(10),
		daoju_tou_fa: this.piece(11, { from: { figure: "guang_tou", wears: "tou_fa" } }),
		// As long as it is awake, nobody touches its bone.
		gu_tou: losing(2, undefined, {
			slots: "",
			spineName: "lao_hu",
			begins: [
				sound("4025_7"),
				moveOnto("lao_hu", "girl", 0.4),
				front("girl"),
				loop("lao_hu", "4025_15"),
				loop("girl", "4025_15"),
			],
		}),
		daoju_gu_tou: this.piece(12, { appears: ["daoju_guai_zhang>lao_hu"] }),
		daoju_guai_zhang: this.piece(13, {
			from: { figure: "ye_ye", wears: "guai_zhang" },
			needs: ["daoju_guai_zhang>lao_hu"],
			notYet: 16,
		}),
		daoju_yao_dai: this.piece(14, {
			from: { figure: "guang_tou", wears: "yao_dai" },
			appears: ["guang_tou"],
		}),
		daoju_lao_shu: this.piece(15, { appears: ["dong"] }),
		"daoju_guai_zhang>lao_hu": {
			answerId: 0,
			stays: true,
			// Curled up, it leaves the man behind it in sight.
			begins: [hide("gu_tou"), moveTo("lao_hu", 0.5, { x: 66, scale: 1.1 })],
			spineAnim: ["4025_10", "idle2"],
			rest: "idle2",
			speakId: 17,
		},
		guang_tou: {
			answerId: 0,
			spineName: "guang_tou",
			needs: ["daoju_yu_san", "daoju_tou_fa"],
			notYet: [18, 24],
			begins: [sound("yes"), wear("guang_tou", "lifted")],
			spineAnim: ["4025_12", "idle"],
		},
		dong: opens("dong"),
		girl: { answerId: 0, stays: true, speakId: 23 },
	});
	protected override closing = [
		loop("lao_hu", "4025_16"),
		say(3),
		...AFRAID.map((one) => loop(one, "glad")),
		say(19),
	];
}
