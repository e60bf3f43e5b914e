import { Level4077 } from "../../game/subLevelCode4/Level4077";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import {
	adore,
	bust,
	dance,
	eat,
	type HeadName,
	type Look,
	type Motions,
	nod,
	posing,
	push,
	run,
	shake,
	shock,
	talk,
	think,
	walk,
	work,
} from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { beach } from "../kit/places";
import { box, cutTo, disc, faint, hang, line, markup, picture, shape } from "../kit/shapes";
import { boat, bridgePiece, fence, signboard } from "../kit/things";
import { otherWay } from "../kit/turned";
import { ui } from "../kit/ui";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4077, () => {
	/** Who queues, the first one in front. */
	const MEN: readonly (readonly [HeadName, Look])[] = [
		["man", { clothes: "tshirt", top: "orange" }],
		["man-beard", { clothes: "shirt", top: "teal" }],
		["man-red-hair", { clothes: "sporty", top: "purple" }],
		["man-bald", { clothes: "suit", top: "brown", build: "fat" }],
		["man-curly-hair", { clothes: "shirt", top: "red" }],
		["man-white-hair", { clothes: "jacket", top: "green" }],
		["man-student", { clothes: "tshirt", top: "yellow" }],
		["man-wearing-turban", { clothes: "shirt", top: "sky" }],
		["old-man", { clothes: "tunic", top: "navy" }],
		["man-artist", { clothes: "shirt", top: "pink" }],
	];
	const DRAPED =
		"M190 2Q296 4 300 130L336 352L292 332L250 354L210 334L170 354L130 334L88 352L44 352L80 130Q84 4 190 2z";
	/** A cloth over head and shoulders. */
	const draped = (name: string, color: string, edge: string, eyes: string): Look => ({
		hat: overHead(
			picture(
				name,
				380,
				360,
				() =>
					shape(DRAPED, color) +
					line(DRAPED, edge, 6) +
					line("M120 180Q112 260 96 320M190 220V322M260 180Q270 260 286 320", edge, 5) +
					disc(152, 116, 14, eyes) +
					disc(228, 116, 14, eyes),
			),
		),
	});
	const GHOST = draped("man under a white cloth", "#ffffff", "#c3cedb", "#3a3340");
	const SHADE = draped("man under a black cloth", "#3a3340", "#5c5468", "#ffffff");
	const LADY: Look = { clothes: "frock", top: "sky", bottom: "blue", trim: "purple" };
	const folded = (name: string, color: string, edge: string) =>
		picture(
			name,
			120,
			110,
			() =>
				box(8, 62, 104, 40, color, 12) +
				box(12, 34, 96, 40, color, 12) +
				line("M18 76H102M20 52H100", edge, 5) +
				line("M8 70Q60 82 112 70", edge, 4),
		);
	const poster = picture(
		{ name: "poster of a star", tells: true },
		96,
		120,
		() =>
			box(2, 2, 92, 116, "#fff6dc", 6) +
			hang(icon("man-singer", 80), 48, 50) +
			line("M22 102H74", "#f0464d", 8),
	);
	const toolbox = icon("toolbox", 110);
	const cart = byHandle(otherWay(icon("shopping-cart", 180)), -0.4, -0.34, -12);
	const suitcase = (isOpen: boolean) =>
		picture(
			`suitcase ${isOpen}`,
			180,
			190,
			() =>
				(isOpen ? box(10, 30, 160, 92, "#8a4f36", 14) + box(22, 42, 136, 70, "#f3d9a8", 8) : "") +
				(isOpen ? "" : line("M66 92V74H114V92", "#5d3424", 10)) +
				box(6, isOpen ? 110 : 90, 168, isOpen ? 76 : 96, "#b5693f", 14) +
				box(40, isOpen ? 110 : 90, 14, isOpen ? 76 : 96, "#8a4f36") +
				box(126, isOpen ? 110 : 90, 14, isOpen ? 76 : 96, "#8a4f36"),
		);
	/** As they come to her, so they run past: nobody takes off his disguise before he is aboard. */
	const RUNS: Motions = {
		...Object.fromEntries(
			["hualashi", "haibao", "yanjing", "gangbi", "box"].map((key) => [`gets ${key} and runs`, run]),
		),
		"gets baibu and runs": run({ look: GHOST }),
		"gets heibu and runs": run({ look: SHADE }),
		"gets yifu and runs": run({ look: LADY }),
		"gets gongjuxiang and runs": run({ thing: toolbox }),
		"gets xiaotuiche and runs": run({ thing: cart }),
	};
	/** The ten who have got past her, behind the rail. */
	const crew = picture("crew", 420, 158, () =>
		cutTo(
			0,
			0,
			420,
			158,
			MEN.map(([head, { top }], i) =>
				hang(
					bust(head, 82, { top, face: "happy" }),
					i < 5 ? 82 + i * 66 : 44 + (i - 5) * 80,
					i < 5 ? 52 : 114,
				),
			).join(""),
		),
	);
	/** Its keel is under water. */
	const afloat = picture("ship, afloat", 600, 600, () =>
		cutTo(0, 0, 600, 568, markup(boat({ width: 600, height: 600, color: "#d9583f", sail: "#fff3dc" }))),
	);
	/** The sea lies around the hull. */
	const waterline = picture(
		"water around the hull",
		620,
		50,
		() =>
			faint(0.3, shape("M40 16H580Q540 50 310 48T40 16z", "#1f4f66")) +
			line("M10 20Q46 8 84 16T182 15T290 16T400 15T512 16T610 18", "#e8f6f0", 8),
	);
	/** It looks out of a pocket on his chest. */
	const pocketed = picture(
		"pen in a pocket",
		56,
		84,
		() =>
			hang(icon("fountain-pen", 62), 30, 34) +
			shape("M6 38H50V70Q50 80 40 80H16Q6 80 6 70z", "#e0741c") +
			line("M8 42H48", "#c25f12", 5),
	);
	const form = picture(
		"boarding form",
		110,
		130,
		() => box(4, 4, 102, 122, "#ffffff", 6) + line("M22 34H88M22 58H88M22 82H60", "#9aa5b5", 7),
	);

	return {
		row: {
			configId: 4077,
			levelName: "没票也上船",
			title: "十个男人没有票，也想上船！\n每人想一个办法混过去",
			time: 130,
			tipType: "E",
		},
		card: { at: [60, -78], width: 730 },
		...itemScene(Level4077, {
			place: beach({ time: "day", width: 1650, only: [] }),
			opensAt: [98, 0],
			things: (acts) => {
				const reactions: Motions = { ...acts(""), walk, ...RUNS };
				const row = (behind: number) =>
					[0, 1, 2, 3, 4].map((i) => {
						const place = 2 * i + behind;
						const [head, look] = MEN[place];
						return person(`nan${place + 1}`, head, look, reactions)
							.at(-60 - place * 80, behind ? -270 : -350)
							.scaled(behind ? 0.78 : 0.84);
					});
				return [
					nearer(
						thing("ship", combined(afloat, [waterline, 0, -278]))
							.at(330, 262)
							.scaled(0.98)
							.holding(thing("crew", crew).at(40, -110).inSight().hidden()),
						1.1,
						-40,
					),
					thing("pier", bridgePiece({ style: "plank", width: 560, height: 160 })).at(420, -170),
					thing("gate", fence({ width: 250, height: 110 })).at(290, -225),
					thing("sign", signboard({ style: "post", width: 230, height: 560 }))
						.at(-110, 82)
						.holding(words("检票处", 52, [190, 90], ui.text, "text").at(0, 221)),
					improves("form", form, combined(form, [icon("bust-in-silhouette", 60), 0, -18])).at(-110, 112),
					thing("hidden box", icon("bento-box", 110)).at(250, -318),
					nearer(
						person(
							"nv",
							"woman",
							{ clothes: "uniform", top: "blue", hat: billedCap() },
							{
								// Nobody gets past this hand.
								idle: posing(
									{ handL: [142, 108], handR: [74, 44], lean: 3, head: 0 },
									{ face: "sly", watches: "down left" },
								),
								"4077_2": dance({ thing: icon("gem-stone", 110) }),
								"4077_8": adore({ thing: poster }),
								"4077_9": think({ thing: icon("glasses", 120) }),
								"4077_10": nod,
								"4077_11_1": shake,
								awake: shock(),
								"4077_11_2": eat({ thing: icon("bento-box", 130) }),
							},
						)
							.at(190, -384)
							.scaled(1.12),
						1.08,
					),
					row(1),
					row(0),
					thing("hidden pen", pocketed).at(-34, -214),
					area("nan", -60, -60, 20, 20),
					// Whoever stands first in line, and the pen in his pocket.
					area("pocket", -44, -158, 170, 380),
					twoLooks("xinglixiang", suitcase(false), suitcase(true)).at(540, -330),
				];
			},
			tray: { columns: 7, cell: 96 },
			onto: MEN.map((_, i) => `nan${i + 1}`),
			speaker: "nan",
			items: {
				hualashi: {
					look: "gem-stone",
					onto: "nv",
					plays: talk(),
					hint: "蓝宝石给检票的姑娘，她就忘了上班",
					says: [["nv", "宝石？！我就看一秒钟……"]],
				},
				baibu: {
					look: folded("white cloth", "#e3ecf5", "#9fb2c6"),
					plays: talk({ look: GHOST }),
					hint: "白布给排头的男人，从头盖到脚",
					says: [
						["nan", "呜——我是幽灵，免票！"],
						["nv", "慢……慢走，欢迎下次光临。"],
					],
				},
				gongjuxiang: {
					look: "toolbox",
					plays: work({ thing: toolbox }),
					hint: "工具箱给排头的男人",
					says: [
						["nan", "我是来修船的。"],
						["nv", "快修！上面有个洞！"],
					],
				},
				yifu: {
					look: "dress",
					at: [540, -315],
					plays: talk({ look: LADY }),
					hint: "点开右边的行李箱，裙子给排头的男人穿",
					says: [
						["nan", "人家是小美呀～"],
						["nv", "小美，你这嗓子……感冒啦？请！"],
					],
				},
				xiaotuiche: {
					look: "shopping-cart",
					plays: push({ thing: cart }),
					hint: "小推车给排头的男人",
					says: [
						["nan", "让一让，送货的！"],
						["nv", "货呢？……哦，你就是货。"],
					],
				},
				heibu: {
					look: folded("black cloth", "#3a3340", "#635a70"),
					plays: talk({ look: SHADE }),
					hint: "黑布给排头的男人，越黑越好",
					says: [
						["nan", "我只是一个影子……"],
						["nv", "影子走这么快，赶着下班？"],
					],
				},
				haibao: {
					look: poster,
					onto: "nv",
					plays: talk(),
					hint: "明星海报给检票的姑娘，她追星",
					says: [["nv", "哇，我偶像！……他也坐这条船？"]],
				},
				yanjing: {
					look: "glasses",
					onto: "nv",
					plays: talk(),
					hint: "眼镜给检票的姑娘，看花眼",
					says: [["nv", "戴上好清楚！您是……一张船票？请。"]],
				},
				gangbi: {
					look: "fountain-pen",
					at: [44, -372],
					onto: "form",
					plays: talk,
					hint: "排头的男人往下拨，掉出的钢笔拖到木牌的表上",
					says: [
						["nan", "登记表填好了。职业：检票员。"],
						["nv", "同事啊！早说嘛！"],
					],
				},
				box: {
					look: icon("bento-box", 110),
					at: [340, -355],
					onto: "nv",
					plays: talk(),
					hint: "检票的姑娘往上拨，掉出的盒饭给她",
					says: [["nv", "盒饭！站到现在，一口没吃……"]],
				},
				xinglixiang: { by: "tap" },
				pocket: { by: "down" },
				nv: { by: "up" },
			},
			voices: { nan: "man", nv: "woman", crew: "man" },
			lines: {
				1: ["nv", "排好队！没票的，一个也别想上！"],
				18: ["crew", "开船啦！……咦，谁会开船？"],
				20: ["nv", "给我干嘛？我又不坐船。"],
				24: ["nv", "别拍马屁！票呢？"],
				21: ["nan", "我用不上……她会不会喜欢？"],
				22: ["nan", "我戴上，还是没票！"],
				23: ["nv", "笔我有。票你有吗？"],
				25: ["nan", "哎，我的笔掉了！"],
				26: ["nv", "我的盒饭掉出来了！"],
				27: ["nan", "这支笔……哪儿要写字来着？"],
				28: ["nv", "站岗走不开，好饿……"],
				19: ["nv", "等等！船长是我！！"],
			},
		}),
	};
});
