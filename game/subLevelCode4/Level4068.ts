import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { swiped, tapped } from "../scripts/frames/shared/autoPlay";
import {
	type Cues,
	hide,
	loop,
	moveAll,
	now,
	say,
	show,
	sound,
	wait,
	write,
} from "../scripts/frames/shared/cues";
import type { Direction } from "../scripts/utils/Tools";

/** What the passengers have on them, in the order of the answers. */
export const FINDS = [
	"nv_xia_baozi_l",
	"nv_xia_baozi_r",
	"nv_xia_mantou",
	"nv_xia_juanbing_l",
	"nv_xia_juanbing_r",
	"nv_xia_doujiang_l",
	"nv_xia_doujiang_r",
	"nv_xia_regou",
	"nan_you_yanjing2",
	"nan_you_bao1",
	"nv_zuo_bao1",
	"nan_xia_tixudao",
	"nan_xia_toufa",
	"nan_zuo_changpian2",
	"er_ji_2",
	"nv_shang_yifu1",
	"nv_shang_yifu2",
	"nv_shang_yifu3",
	"nv_shang_yifu4",
	"nv_shang_mian_ku",
	"nv_shang_hei_si_l",
	"nv_shang_hei_si_r",
	"nv_shang_xie_l",
	"nv_shang_xie_r",
	"nv_shang_faqia",
	"nv_you_erhuan",
	"nv_you_qian1",
	"yaling",
	"xigua",
] as const;

/** What only covers something, and what has to be gone before it can be reached. */
export const COVERS = {
	ziyf_zuo: [],
	ziyf_you: [],
	nv_xia_l1: [],
	nv_xia_r1: [],
	nv_xia_kuzi_l: [],
	nv_xia_kuzi_r: [],
	zui: [],
	nan_xia_kuzi1: [],
	tou: [],
	qian: [],
	node1: ["jian_dao"],
	node2: ["jian_dao"],
} as const satisfies Readonly<Record<string, readonly string[]>>;

/** What can't be seen at first, with all that lies over it. */
const HIDDEN: Readonly<Record<string, readonly string[]>> = {
	nv_xia_baozi_l: ["ziyf_zuo"],
	nv_xia_baozi_r: ["ziyf_you"],
	nv_xia_mantou: ["ziyf_zuo", "ziyf_you"],
	nv_xia_juanbing_l: ["nv_xia_l1"],
	nv_xia_juanbing_r: ["nv_xia_r1"],
	nv_xia_doujiang_l: ["nv_xia_kuzi_l"],
	nv_xia_doujiang_r: ["nv_xia_kuzi_r"],
	nv_xia_regou: ["zui"],
	nan_xia_tixudao: ["nan_xia_kuzi1"],
	nv_shang_yifu2: ["nv_shang_yifu1"],
	nv_shang_yifu3: ["nv_shang_yifu1", "nv_shang_yifu2"],
	nv_shang_yifu4: ["nv_shang_yifu1", "nv_shang_yifu2"],
	nv_shang_hei_si_l: ["nv_shang_mian_ku"],
	nv_shang_hei_si_r: ["nv_shang_mian_ku"],
	nv_shang_faqia: ["tou"],
	nv_you_qian1: ["qian"],
	yaling: ["node1"],
	xigua: ["node2"],
};

/** The lines of those who wear it by right: it comes off, but isn't one of the 29. */
const RIGHTFUL: Readonly<Record<string, number>> = { ziyf_zuo: 42, ziyf_you: 42, tou: 43, qian: 44 };

/** What somebody has on both sides: whichever is found first, his first words come first. */
const PAIRS: readonly (readonly [one: string, other: string])[] = [
	["nv_xia_baozi_l", "nv_xia_baozi_r"],
	["nv_xia_juanbing_l", "nv_xia_juanbing_r"],
	["nv_xia_doujiang_l", "nv_xia_doujiang_r"],
	["nv_shang_yifu3", "nv_shang_yifu4"],
	["nv_shang_hei_si_l", "nv_shang_hei_si_r"],
	["nv_shang_xie_l", "nv_shang_xie_r"],
];

/** What is pulled aside, and how. */
const PULLED: Readonly<Record<string, Direction>> = {
	ziyf_zuo: "left",
	ziyf_you: "right",
	tou: "up",
	qian: "right",
};

/** A lift is so full that its doors don't close: eight people have 29 things too many on them. */
export class Level4068 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	override readonly refusals = { ">dian_ti": 1 };
	protected override readonly asksFor = { nv_xia_regou: 45 };
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(
			FINDS.map((name, i) => [
				name,
				right(i + 2, undefined, { before: [hide(name)], appears: HIDDEN[name] }),
			]),
		),
		...Object.fromEntries(
			Object.entries(COVERS).map(([name, after]) => [
				name,
				{
					...does(sound("whoosh"), hide(name)),
					speakId: RIGHTFUL[name],
					appears: after.length ? after : undefined,
				},
			]),
		),
		jian_dao: does(sound("cut"), hide("bengdai"), show("mu_nai_yi")),
	});
	override getAnswerId(row: string): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		const pair = PAIRS.find((names) => names.some((name) => name === row));
		if (!pair) return entry;
		const place = pair.some((name) => name !== row && this.given.has(name)) ? 1 : 0;
		return { ...entry, speakId: this.config[pair[place]].speakId };
	}

	protected override closing = [
		write("ping", "关门"),
		wait(0.6),
		show("men_l", "men_r"),
		sound("door"),
		moveAll(0.7, { men_l: { x: -199 }, men_r: { x: 199 } }),
		write("ping", "上楼"),
		wait(0.9),
		write("ping", "二楼"),
		sound("4068_ding"),
		say(40),
		loop("nv_shang", "shocked"),
		loop("nv_xia", "shocked"),
		moveAll(0.7, { men_l: { x: -600 }, men_r: { x: 600 } }),
		say(41),
	];

	/** Automatic play: takes anything that can be reached by now. */
	private readonly takesAny = now(() => {
		const isOpen = (row: string) => !this.given.has(row) && this.has(this.getAnswerId(row)?.appears);
		const row = this.getRandomElement(Object.keys(this.config).filter(isOpen));
		if (!row) return [];
		if (row === "jian_dao") return [this.bringing(row, "bengdai")];
		return [row in PULLED ? swiped(row, PULLED[row]) : tapped(row)];
	});
	protected override autoPlay = {
		moves: Object.keys(this.config).map(() => [this.takesAny]),
		every: [2.5, 4],
	} as const;

	/** It tells how many things are still in the way. */
	protected override between(): Cues {
		return [write("ping", `太挤了 ${FINDS.length - this.count}`)];
	}
}
