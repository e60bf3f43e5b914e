import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { BY, following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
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
import { Collision } from "../scripts/toolkit/Collision";
import { Panning } from "../scripts/toolkit/Panning";
import { isSeenAt, middleOf } from "../scripts/toolkit/reach";

/** Who laughs at the guard from outside, and where. */
const OUTSIDE = [
	["ren2", -555, -290],
	["ren8", -192, -240],
	["ren3", -640, -400],
	["ren5", -110, -400],
] as const;

/** Who answers as a rule, and the line of somebody in the other half. */
const ACROSS: Readonly<Record<string, readonly [who: string, elsewhere: number]>> = {
	laohupian: ["ren8", 40],
	saoba: ["ren7", 41],
};

/** Nine people in an escape room, each tied to his neighbours; whoever is free of all of them runs out. */
export class Level4149 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	// Some stand on the landing behind.
	protected override stepsForward = false;
	config = itemTable("", {
		cd: right(2, "dances", { spineName: "ren9", skin: "radio", after: out("ren9", 3) }),
		jiandao: this.solves("xie_dai", 11),
		hu_die_jie: this.solves("hu_die_jie", 12),
		laohupian: right(13, undefined, { before: [hide("tie_lian", "more chain")] }),
		chuang_hu1: right(14, undefined, { before: [moveTo("chuang_hu1", 0.3, { scaleY: 0.12 })] }),
		"1": this.solves("pao_pao", 15, { answerId: 6 }),
		taiyang: this.solves("bing", 16, { answerId: 7 }),
		saoba: this.solves("zhi_zhu_wang", 17, { answerId: 8, before: [hide("zhi_zhu_wang", "more web")] }),
		qiyou: this.solves("jiao_shui", 18, { answerId: 9 }),
		yaoshi: this.solves("suo", 19, { answerId: 10 }),
	});
	/** What won't help there, though it does elsewhere. */
	override readonly refusals = {
		"jiandao>hu_die_jie": 30,
		"jiandao>tie_lian": 31,
		"jiandao>more chain": 31,
		"jiandao>zhi_zhu_wang": 32,
		"jiandao>more web": 32,
		"jiandao>pao_pao": 33,
		"laohupian>suo": 34,
		"laohupian>xie_dai": 37,
		"laohupian>bing": 38,
		"1>suo": 39,
		"yaoshi>tie_lian": 35,
		"yaoshi>more chain": 35,
		"taiyang>jiao_shui": 36,
	};
	protected override follows = [
		following(["jiandao", "taiyang", "laohupian"], ...out("ren1", 21)),
		following(["jiandao", "hu_die_jie"], ...out("ren2", 22)),
		following(["hu_die_jie", "saoba"], ...out("ren3", 23)),
		following(["laohupian", "1"], ...out("ren4", 24)),
		following(["1", "qiyou"], ...out("ren5", 25)),
		following(["qiyou", "chuang_hu1", "yaoshi"], hide("chuang_hu1"), ...out("ren6", 26)),
		following(["saoba", "yaoshi"], ...out("ren7", 27)),
		following(["laohupian", "taiyang"], ...out("ren8", 28)),
	];
	/** The guard comes back to free them; the gate falls shut behind him, and all the others stand outside. */
	protected override closing = [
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

	/** What ties people in both halves of the room is answered by one of those in sight. */
	override getAnswerId(row: string, target: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, target);
		const [who, line] = ACROSS[row] ?? [];
		const speaker = who && this.thing(who);
		return speaker && Panning.of(speaker)?.isCutOff(speaker, 0.5) ? { ...entry, speakId: line } : entry;
	}

	private solves(riddle: string, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, undefined, { before: [hide(riddle)], ...more });
	}

	/** What is put on a knot that it can't undo isn't for whoever is caught in that one and in another. */
	override takes(key: string, taker: Node | null, data = ""): boolean {
		return super.takes(key, taker, data) && !(taker?.name.startsWith("ren") && this.triedOn(key));
	}

	override refuse(key: string, target: Node | null): void {
		super.refuse(key, this.triedOn(key) ?? target);
	}

	/** The knot on which a tool lies that won't help there. */
	private triedOn(key: string): Node | undefined {
		const all = this.mapNode.descendants();
		const tool = all.find((one) => one.get(Collision)?.brushType === key);
		return tool && all.find((one) => key + BY + one.name in this.refusals && isSeenAt(one, middleOf(tool)));
	}
}
/** Somebody is free and runs. */
const out = (who: string, line: number): Cues => [
	loop(who, "runs"),
	say(line),
	moveTo(who, 0.7, { x: 1100 }),
	hide(who),
];
