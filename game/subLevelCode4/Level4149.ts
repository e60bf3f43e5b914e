import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	front,
	hear,
	hide,
	inTheDark,
	lookAt,
	loop,
	moveTo,
	say,
	show,
} from "../scripts/frames/shared/cues";

/** Who laughs at the guard from outside, and where. */
const OUTSIDE = [
	["ren2", -555, -290],
	["ren8", -192, -240],
	["ren3", -640, -400],
	["ren5", -110, -400],
] as const;

/** Nine people in an escape room, each tied to his neighbours; whoever is free of all of them runs out. */
export class Level4149 extends ItemTableFrame {
	protected waits = false;
	config = itemTable("", {
		cd: right(2, "dances", { spineName: "ren9", after: out("ren9", 3) }),
		jiandao: this.solves("xie_dai", 11),
		hu_die_jie: this.solves("hu_die_jie", 12),
		laohupian: right(13, undefined, { before: [hide("tie_lian")] }),
		chuang_hu1: right(14, undefined, { before: [moveTo("chuang_hu1", 0.3, { scaleY: 0.12 })] }),
		"1": this.solves("pao_pao", 15),
		taiyang: this.solves("bing", 16),
		saoba: this.solves("zhi_zhu_wang", 17),
		soap: this.solves("jiao_shui", 18),
		yaoshi: this.solves("suo", 19),
	});
	protected follows = [
		following(["jiandao", "taiyang", "laohupian"], ...out("ren1", 21)),
		following(["jiandao", "hu_die_jie"], ...out("ren2", 22)),
		following(["hu_die_jie", "saoba"], ...out("ren3", 23)),
		following(["laohupian", "1"], ...out("ren4", 24)),
		following(["1", "soap"], ...out("ren5", 25)),
		following(["soap", "chuang_hu1", "yaoshi"], hide("chuang_hu1"), ...out("ren6", 26)),
		following(["saoba", "yaoshi"], ...out("ren7", 27)),
		following(["laohupian", "taiyang"], ...out("ren8", 28)),
	];
	/** The guard comes back to free them; the gate falls shut behind him, and all the others stand outside. */
	protected closing = [
		lookAt("exit"),
		show("ren9"),
		loop("ren9", "returns"),
		moveTo("ren9", 0.9, { x: -580, y: -400, scale: 1.1 }),
		loop("ren9", "idle"),
		say(4),
		hear(5),
		inTheDark(
			show("outside", "gate"),
			front("outside", "ren9", "gate"),
			moveTo("ren9", 0, { x: -375, y: -190, scale: 1 }),
			loop("ren9", "shocked"),
			...OUTSIDE.flatMap(([who, x, y]) => [
				moveTo(who, 0, { x, y, scale: 0.95 }),
				show(who),
				front(who),
				loop(who, "laughs"),
			]),
		),
		say(6, 7),
	];

	private solves(riddle: string, line: number): ItemTableEntry {
		return right(line, undefined, { before: [hide(riddle)] });
	}
}
/** Somebody is free and runs. */
const out = (who: string, line: number): Cues => [
	loop(who, "runs"),
	say(line),
	moveTo(who, 0.7, { x: 1100 }),
	hide(who),
];
