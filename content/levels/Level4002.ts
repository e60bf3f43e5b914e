import type { Picture } from "../../engine";
import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4002 } from "../../game/subLevelCode4/Level4002";
import { combined } from "../kit/combined";
import {
	ail,
	cry,
	dance,
	faint,
	type HeadName,
	type Look,
	laugh,
	portrait,
	posing,
	run,
	shiver,
	shock,
	walk,
	wave,
} from "../kit/figures";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { carpet, cupboard, door, dumbbell, painting, wallClock } from "../kit/things";
import { houseDeed } from "../kit/things/houseDeed";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person, uneasy } from "../scene/people";
import { inColumns } from "../scene/queue";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

export default level(Level4002, () => {
	/** Each says that he is her husband: he has the same shirt, and something to prove it. */
	const proves = (what: Picture): Look => ({ clothes: "shirt", top: "sky", holds: what, holdsIn: "left" });
	const MEN: readonly (readonly [HeadName, Look])[] = [
		["man-bald", proves(icon("key", 110))],
		["man-blonde-hair", proves(icon("bouquet", 130))],
		["man-beard", proves(icon("love-letter", 110))],
		["man-white-hair", proves(icon("ring", 100))],
		["man-curly-hair", proves(icon("heart-with-ribbon", 110))],
		["man-artist", proves(icon("framed-picture", 110))],
		["man-wearing-turban", proves(icon("teddy-bear", 110))],
		["man-red-hair", proves(icon("birthday-cake", 110))],
		["old-man", proves(icon("briefcase", 110))],
		["man-student", proves(icon("books", 120))],
	];
	/** She takes some things herself, and shows them to the first one. */
	const LINE = MEN.map((_, i) => `lg${i + 1}`);

	const rug = (lifted: boolean) =>
		picture({ name: `rug ${lifted}`, flat: true }, 200, 90, () =>
			lifted
				? box(8, 6, 52, 80, "#e8505b", 24) +
					line("M20 16V70M46 12V64", "#ffd9a8", 4) +
					oval(34, 68, 26, 20, "#ff9a7a") +
					oval(34, 68, 13, 10, "#e8505b")
				: markup(carpet({ width: 200, height: 90, color: "#e8505b" })),
		);
	/** With a bell above: it strikes the hours. */
	const chimes = picture(
		"clock with a bell",
		120,
		168,
		() => hang(icon("bell", 62), 60, 32) + hang(wallClock({ size: 120, hour: 5 }), 60, 108),
	);
	const bottle = (color: string, shine: string) =>
		shape("M-5 4H5V30Q16 38 16 50V98Q0 106 -16 98V50Q-16 38 -5 30z", color) +
		box(-7, 2, 14, 7, "#3f7f5a", 3) +
		line("M-8 52V86", shine, 5);
	const bin = (open: boolean) =>
		picture(
			`home bin ${open}`,
			110,
			150,
			() =>
				oval(55, 142, 36, 8, "#4f648a") +
				shape("M12 44H98L88 142Q55 152 22 142z", "#7f95b8") +
				line("M34 62L40 132M55 62V134M76 62L70 132", "#6a80a6", 5) +
				(open
					? oval(55, 44, 43, 10, "#3c4c6c") + box(90, 0, 14, 52, "#5f759a", 6)
					: oval(55, 42, 50, 13, "#5f759a") +
						oval(55, 38, 46, 10, "#8fa5c8") +
						box(42, 22, 26, 12, "#5f759a", 6)),
		);
	/** Five, tied together. */
	const empties = picture({ name: "five empty bottles", held: hung() }, 120, 112, () =>
		[
			...[26, 60, 94].map((x) => at(x, 0, bottle("#4f9f72", "#a9dcbc"))),
			...[43, 77].map((x) => at(x, 8, bottle("#5fb787", "#c6ecd4"))),
			line("M6 74Q60 90 114 74", "#c9824a", 6),
		].join(""),
	);
	const durian = picture(
		"durian",
		92,
		92,
		() =>
			line("M46 18V6", "#8a6a3a", 9) +
			times(12, (i) => at(46, 52, shape("M-10 -26L0 -41L10 -26z", "#7d9636"), 1, i * 30)) +
			oval(46, 52, 32, 31, "#a3bd4c") +
			times(9, (i) => shape(`M${20 + (i % 3) * 18} ${46 + Math.floor(i / 3) * 17}l8 -13l8 13z`, "#7d9636")),
	);
	const kennel = picture(
		"kennel",
		160,
		170,
		() =>
			box(18, 70, 124, 96, "#d9a06e", 6) +
			line("M20 100H140M20 132H140", "#c48a58", 4) +
			shape("M48 166V122A32 32 0 0 1 112 122V166z", "#5b3a2a") +
			shape("M80 4L158 78L144 92L80 34L16 92L2 78z", "#e8505b") +
			hang(icon("bone", 44), 80, 66),
	);
	const insurance = picture(
		"insurance",
		92,
		92,
		() =>
			hang(icon("clipboard", 92), 46, 46) +
			box(24, 30, 44, 42, "#fff8f0") +
			written("保", 35, 50, 25, "#d8323c") +
			written("险", 58, 50, 25, "#d8323c"),
	);
	/** He thinks far ahead: that is he at eighty. */
	const future = combined(painting({ width: 150, height: 170, color: "#e0a54a", motif: "free" }), [
		portrait("older-person", 122),
		0,
		-4,
	]);
	/** None of those at the door looks like him. */
	const wedding = combined(
		painting({ width: 210, height: 160, color: "#e8505b", motif: "free" }),
		[portrait("man", 108), 42, 4],
		[portrait("woman", 108, { hair: "brown" }), -42, 4],
	);
	const honeyAndBees = picture(
		"honey and bees",
		170,
		170,
		() =>
			hang(icon("honey-pot", 120), 80, 105) +
			hang(icon("honeybee", 52), 30, 36) +
			hang(icon("honeybee", 46), 88, 26) +
			hang(icon("honeybee", 52), 144, 56),
	);
	/** The last one she has. */
	const note = picture(
		"last banknote",
		92,
		56,
		() =>
			box(0, 0, 92, 56, "#d93a4e", 5) +
			box(5, 5, 82, 46, "#f4808d", 3) +
			disc(46, 28, 17, "#fff1e6") +
			line("M38 17L46 28L54 17M46 28V41M38 30H54M38 36H54", "#d93a4e", 4),
	);
	const sack = picture(
		"sack",
		92,
		92,
		() =>
			shape("M30 24Q4 50 16 82H78Q92 50 62 24z", "#4b4455") +
			shape("M30 24L24 6L46 16L66 6L62 24z", "#5f5868"),
	);

	return {
		row: {
			configId: 4002,
			levelName: "真假老公",
			title: "十个人都说是她老公！\n用家里的东西打发他们",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4002, {
			lifts: true,
			place: livingRoom({ only: [], plain: true }),
			things: (acts) => [
				motto("闲人免进", "blue"),
				area("pai", 0, 690, 330, 120).with(TallOnly),
				thing("wedding", wedding).at(218, 400),
				thing("men", door({ width: 210, height: 400, open: true })).at(250, 70),
				twoLooks(
					"guizi",
					cupboard({ width: 180, height: 170, hung: true }),
					cupboard({ width: 180, height: 170, open: true, hung: true }),
				).at(-5, 360),
				thing("zhong1", chimes).at(-250, 464),
				twoLooks("shizhong", wallClock({ size: 230, hour: 5 }), wallClock({ size: 230, hour: 6 })).at(
					-230,
					400,
				),
				thing("yizhao", future).at(20, 196).scaled(0.86).hidden(),
				inColumns(
					MEN.map(([head, look], i) =>
						person(`lg${i + 1}`, head, look, {
							// Whoever waits shows what he has before his chest.
							...(i
								? {
										idle: posing({ handL: [16 + (i % 3) * 8, 82], lean: (i % 3) * 3 - 3 }, { carries: true }),
									}
								: {}),
							...acts(""),
							"4002_11": { ...shiver({ thing: honeyAndBees }), keeps: true },
							goes: run,
							walks: walk,
						})
							.at(10, -250)
							.scaled(0.86),
					),
					{ at: [146, -228], step: [86, 104], deep: 3, size: 0.66 },
				),
				group(
					"skates",
					[-2, 54].map((x) => thing("", icon("roller-skate", 74)).at(x, -241)),
				).hidden(),
				area("qian", 26, 142, 20, 20),
				person(
					"laogong",
					"man",
					{ clothes: "shirt", top: "sky", holds: icon("shopping-bags", 110), holdsIn: "left" },
					{ idle: wave, shock },
				)
					.at(70, -262)
					.scaled(0.95)
					.hidden(),
				nearer(
					uneasy(
						person(
							"lpNode",
							"woman",
							{ clothes: "apron", top: "mint", hair: "brown" },
							{
								idle: posing(
									{ handL: [72, 42], handR: [94, 106], lean: 5, head: -5 },
									{ looks: "right", face: "cross" },
								),
								"4002_3": laugh,
								despairs: cry,
							},
						),
					)
						.at(-236, -262)
						.scaled(1.04),
					1.1,
				),
				thing("dogWo", kennel).at(-285, -318),
				animal("gou", "dog", { size: 130 }, { idle: laugh }).at(-190, -395).hidden(),
				twoLooks("tanzi", rug(false), rug(true)).at(-30, -330),
				twoLooks("lajitong", bin(false), bin(true)).at(310, -330),
			],
			tray: { columns: 7, cell: 92 },
			speaker: "qian",
			items: {
				jiuping: {
					look: empties,
					onto: ["lpNode", ...LINE],
					plays: shock(),
					hint: "绿色空瓶给排第一的，叫他去卖",
					says: [["lpNode", "是我老公？那把这五个空瓶卖了去！"]],
				},
				dog: {
					look: "dog",
					onto: ["dogWo", ...LINE],
					plays: shock(),
					hint: "小狗拖进左下角的狗窝，上岗",
					says: [
						["lpNode", "旺财，看看谁是真的！"],
						["qian", "它……它怎么笑成这样？"],
					],
				},
				liulian: {
					look: durian,
					plays: ail(),
					hint: "榴莲给排第一的，请他闻闻",
					says: "榴莲？要跪着吃？……我走错门了！",
				},
				money: {
					look: note,
					onto: ["lpNode", ...LINE],
					at: [10, -330],
					lands: { at: [91, 137], size: 87, on: "lpNode", part: "handR" },
					plays: shock(),
					hint: "把红地毯往上掀，底下的钱给排第一的",
					says: [
						["lpNode", "地毯底下的私房钱，谁藏的？"],
						["qian", "不是我！……我不是你老公！"],
					],
				},
				yalin: {
					look: dumbbell(),
					plays: faint(),
					hint: "哑铃给排第一的，请他搭把手",
					says: [
						["lpNode", "老公，帮我拿一下，就一下。"],
						["qian", "我的腰——"],
					],
				},
				shizhong: {
					by: ["left", "right", "up", "down"],
					plays: shock({ thing: null }),
					hint: "点一下墙上的圆钟，再划一下指针",
					says: "六点了？该我做饭？再见！",
				},
				fangchangzheng: {
					look: houseDeed(),
					at: [-5, 355],
					plays: shock(),
					hint: "点开墙上的柜子，里面的红色房产证给排第一的",
					says: [
						["lpNode", "房贷还有三十年，老公，你来还。"],
						["qian", "打扰了！我还是单身！"],
					],
				},
				fengmi: { look: "honey-pot", hint: "蜂蜜罐给排第一的，尝一口", says: "真甜！……后面怎么嗡嗡响？" },
				liubingxie: {
					look: "roller-skate",
					plays: dance({ thing: null }),
					hint: "溜冰鞋给排第一的，试一试",
					says: "我的鞋，当然合脚……刹车在哪儿——",
				},
				lajidai: {
					look: sack,
					at: [310, -320],
					hint: "把垃圾桶盖往上掀，垃圾袋给排第一的",
					says: [
						["lpNode", "老公，顺路扔一下垃圾，谢谢啊！"],
						["qian", "好嘞！……咦？"],
					],
				},
				toubao: { look: insurance, says: "给我买保险？那我不走了！住到八十岁！" },
				tanzi: { by: "up" },
				guizi: { by: "tap" },
				lajitong: { by: "up" },
				zhong1: { by: "tap" },
				pai: { by: "tap" },
				men: { by: "tap" },
				wedding: { by: "tap", anyhow: true },
			},
			voices: { qian: "man", lpNode: "woman", laogong: "boy" },
			lines: {
				1: ["lpNode", "个个说是我老公？我哪来十个老公！"],
				24: ["lpNode", "别给他保险！他会赖着不走的！"],
				20: effect("clock", "4002_13"),
				21: effect("bee", "4002_14"),
				22: ["laogong", "老婆，我回来了！给你买了个好东西！"],
				23: ["lpNode", "怎么又来一个？！"],
				28: ["lpNode", "结婚照？他们都说：那天我化了妆！"],
				25: ["lpNode", "这牌子？他们个个说自己不闲！"],
				26: ["lpNode", "关门？他们的脚还在门里呢！"],
				27: ["qian", "才五点？离做饭还早，我先坐会儿！"],
			},
		}),
	};
});
