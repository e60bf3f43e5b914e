/*
 * Sets out a stinking washroom and a woman in yellow who is to clean it, while another with a peg
 * on her nose looks on. The callback draws the props, then hands itemScene the things, the items
 * to drag or tap, and what is said. Names tie these together: an item's `onto` repeats the name of
 * a person, thing or item, so "matong" has to be renamed in both places. What is placed hidden
 * waits for later, such as the paper balls in the bin.
 */
import { Level4288 } from "../../game/subLevelCode4/Level4288";
import { adore, cheer, eat, faint, greet, hit, posing, push, sweat, talk, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { box, disc, drawing, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import {
	betweenShutters,
	door,
	mirror,
	shutters,
	stench,
	stink,
	stockings,
	toilet,
	windowFrame,
} from "../kit/things";
import { paperBall } from "../kit/things/crumpled";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";

/**
 * Inside a picture y grows downwards from the top edge; in the scene it grows upwards, and a thing
 * is placed by its middle. The old curtain, 190 high at 350, therefore reaches up to 445, on the
 * rail at 448.
 */
export default level(Level4288, () => {
	// Later parts cover earlier ones, so the cross comes last. The cockroach, 40 wide round (42,
	// 78), fills 22 to 62 by 58 to 98, just where the red strokes end: move both together.
	const SPRAY = picture(
		"insect spray",
		84,
		130,
		() =>
			box(30, 4, 30, 20, "#e0463f", 6) +
			box(12, 26, 60, 102, "#f5b32e", 14) +
			box(12, 52, 60, 52, "#fff6e0") +
			hang(icon("cockroach", 40), 42, 78) +
			line("M22 58L62 98M62 58L22 98", "#e0463f", 7),
	);
	// The neck, from 26 to 38, overlaps the cap and the bottle by 2, so no slit shows at the
	// joints.
	const PERFUME = picture(
		"perfume",
		100,
		120,
		() =>
			box(36, 4, 28, 24, "#f3c04a", 6) +
			box(42, 26, 16, 12, "#c9922c") +
			box(10, 36, 80, 80, "#ff9fc4", 18) +
			box(18, 58, 64, 50, "#ff6fa6", 12) +
			hang(icon("rose", 44), 50, 82),
	);
	// Shared by the dirty and the clean look, so that just the stains seem to vanish. DIRTY
	// repeats both numbers as its frame: change them together.
	const TOILET = { width: 210, height: 240 };
	// The rows hold x, y and radius of a stain: [58, 52, 13] gives an oval of 13 by 9.1, and a
	// darker one of 6.5 by 5.2 at (67, 61).
	const DIRTY = picture(
		"dirty toilet",
		210,
		240,
		() =>
			markup(toilet(TOILET)) +
			[
				[58, 52, 13],
				[146, 74, 16],
				[78, 150, 14],
				[132, 176, 18],
				[106, 106, 9],
			]
				.map(
					([x, y, r]) => oval(x, y, r, r * 0.7, "#a8955a") + oval(x + 9, y + 9, r * 0.5, r * 0.4, "#8f7d46"),
				)
				.join(""),
	);
	// At -256 it reaches up to -216, while the toilet's foot is at -246, so the water seems to
	// come from beneath it.
	const PUDDLE = picture(
		"water from the toilet",
		330,
		80,
		() =>
			oval(165, 42, 163, 36, "#6fb2c4") + oval(150, 38, 130, 24, "#93cddb") + oval(210, 48, 40, 9, "#c9ecf2"),
	);
	// Its top edge is 65 above its middle: the paper balls, at 54 and 58, lie at the rim, and the
	// stink at 133 hangs above it.
	const BIN = picture("bin", 120, 130, () => hang(icon("wastebasket", 124), 60, 66));
	const OLD_CURTAIN = picture(
		"old curtain",
		230,
		190,
		() =>
			shape("M4 0H226L220 150L196 130L172 178L148 140L120 186L92 146L62 176L36 134L10 160z", "#a9a56a") +
			line("M40 8V126M84 8V140M130 8V150M176 8V130", "#8e8a52", 7) +
			disc(64, 70, 15, "#7d7944") +
			disc(158, 92, 20, "#7d7944"),
	);
	/** Her clothes, with their sleeves over the rail. */
	const NEW_CURTAIN = picture("clothes as a curtain", 240, 190, () =>
		[
			hang(icon("t-shirt", 130), 54, 64),
			hang(icon("jeans", 150), 132, 84),
			hang(icon("dress", 130), 196, 64),
		].join(""),
	);
	// A thing of its own, so that it stays when the curtain is exchanged. It shows 15 beyond the
	// curtain at either end.
	const RAIL = picture("rail", 260, 16, () => box(0, 2, 260, 12, "#c2ccd6", 6));
	const LEAVES = picture("leaves", 120, 100, () =>
		[
			line("M6 92Q60 70 108 14", "#7a5a34", 8),
			[
				[34, 66, -20],
				[58, 76, 60],
				[62, 36, -30],
				[90, 46, 50],
				[98, 12, 0],
			]
				.map(
					([x, y, turn]) =>
						`<g transform="translate(${x} ${y}) rotate(${turn})">${oval(0, 0, 25, 14, "#58ad4a")}${line("M-18 0H18", "#3d8a35", 3)}</g>`,
				)
				.join(""),
		].join(""),
	);
	/** Hangs there once the paper is used up: an empty one would ask for the roll. */
	const HOLDER = picture(
		"bare roll on the wall",
		90,
		54,
		() => box(0, 20, 90, 9, "#9aa5b1", 4) + box(16, 12, 58, 24, "#c9a06a", 8),
	);
	/** Closed over her nose: she has come prepared. */
	const PEG = drawing(
		"peg",
		40,
		56,
		() => shape("M6 0H16L20 22L24 0H34L28 54H12z", "#ff8a3d") + box(8, 22, 24, 9, "#8b94a3", 3),
	);
	// The door, 370 high at 40, ends at -145, so landing at -140 puts the stockings over its lower
	// edge.
	const IN_THE_GAP = picture(
		"stockings in the gap below the door",
		190,
		40,
		() => line("M14 26Q40 8 66 24T120 22T176 26", "#26222e", 24) + line("M20 20Q42 8 62 18", "#5a5366", 5),
	);
	// One picture for all five: the swarm has a single name and comes and goes as a whole.
	const FLIES = picture({ name: "flies", flies: true }, 220, 170, () =>
		[
			[30, 40],
			[110, 20],
			[190, 60],
			[70, 100],
			[150, 130],
		]
			.map(([x, y]) => hang(icon("fly", 46), x, y))
			.join(""),
	);
	const suffers = posing({ handL: [24, 172], handR: [70, 60], lean: 3 }, { face: "sick", watches: "right" });
	// Her lean and gaze are opposite to those of `suffers`, so that the two women face one
	// another.
	const leansBack = posing({ handL: [70, 60], handR: [40, 90], lean: -3 }, { face: "calm", watches: "left" });

	// Items can depend on one another: the leaves' hint asks for the roll first, then the window,
	// since leaves replace paper that has run out.
	return {
		row: {
			configId: 4288,
			levelName: "臭臭洗手间",
			title: "洗手间臭晕了！\n今天轮到她打扫，快帮忙",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4288, {
			place: bathroom({ only: [], plain: true }),
			isFixed: true,
			// `acts("nv")` is spread first so that entries written after it, such as `idle`, win
			// over equal names. The bars share the window's place and are raised by 1, to cover
			// the leaves at (-95, 318). The bin holds its paper balls and stink, so their places
			// are counted from it and they go along when it moves.
			things: (acts) => [
				motto("轮流打扫", "blue", -40),
				// Only a tall phone shows it.
				area("tianchuang", 170, 770, 320, 190),
				thing("men", door({ width: 180, height: 370, color: "#8fb3c9" })).at(-292, 40),
				twoLooks(
					"chuang",
					shutters({ width: 180, height: 200 }),
					betweenShutters(windowFrame({ width: 150, height: 200 })),
				).at(-95, 330),
				// The leaves are outside.
				thing("bars", windowFrame({ width: 150, height: 200, pane: false }))
					.at(-95, 330)
					.above(1)
					.hidden(),
				thing("", mirror({ width: 170, height: 210, round: true })).at(296, 130),
				thing("", RAIL).at(170, 448),
				thing("lian", OLD_CURTAIN).at(170, 350),
				thing("juan", HOLDER).at(78, 60).hidden(),
				thing("matongshui", PUDDLE).at(70, -256),
				twoLooks("matong", DIRTY, toilet(TOILET)).at(80, -126),
				thing("cangy", FLIES).at(90, 30),
				thing("chouqi", stench()).at(40, 20).faded(130),
				thing("lajitong", BIN)
					.at(-190, -330)
					.holding(
						thing("zhituan1", paperBall).at(-18, 54).scaled(0.6).hidden(),
						thing("zhituan2", paperBall).at(20, 58).scaled(0.6).hidden(),
						thing("wei", stink()).at(4, 133),
					),
				person(
					"nv",
					"woman",
					{ clothes: "tshirt", top: "yellow" },
					{
						...acts("nv"),
						idle: suffers,
						"4288_12": adore(),
						faints: faint(),
					},
				)
					.at(-120, -290)
					.scaled(1.08),
				wearing(
					person(
						"nv2",
						"woman-red-hair",
						{ clothes: "robe", top: "mint" },
						{ idle: leansBack, eats: eat({ thing: icon("takeout-box", 120) }) },
					)
						.at(290, -290)
						.scaled(1.02),
					thing("jia", PEG).at(0, 288),
				),
				thing("bao", icon("handbag", 120)).at(190, -334),
			],
			tray: { columns: 6 },
			speaker: "nv",
			items: {
				zhituan1: {
					look: paperBall,
					at: [-310, -327],
					onto: ["lajitong", "nv"],
					plays: cheer(),
					hint: "地上两个纸团，都拖进垃圾桶",
					says: "两个都进！三分球！",
				},
				zhituan2: { look: paperBall, at: [30, -347], onto: ["lajitong", "nv"] },
				zhijin: {
					look: "roll-of-paper",
					onto: ["nv", "matong"],
					plays: work(),
					hint: "卷纸给黄衣姑娘，擦马桶",
					says: "擦得发亮！……纸也擦光了。",
				},
				chuang: { by: "tap" },
				shachong: {
					look: SPRAY,
					onto: ["nv", "cangy"],
					plays: hit({ face: "happy" }),
					hint: "橙色杀虫剂给黄衣姑娘，喷苍蝇",
					says: "噗——苍蝇慢走，不送！",
				},
				xiangshui: {
					look: PERFUME,
					onto: ["nv", "chouqi"],
					plays: greet,
					hint: "粉色香水给黄衣姑娘，盖住臭味",
					says: "一瓶喷光！现在是……玫瑰味的臭。",
				},
				yifu: {
					look: "t-shirt",
					onto: ["nv", "lian"],
					plays: push,
					lands: { at: [170, 371], size: 240, look: NEW_CURTAIN },
					hint: "绿色T恤给黄衣姑娘，换掉发霉的帘子",
					says: "帘子都发霉了，衣服先顶上！",
				},
				sai: {
					look: "plunger",
					onto: ["nv", "matong"],
					plays: push,
					hint: "橡皮吸盘给黄衣姑娘，通马桶",
					says: "通了！刚才那声……是马桶，不是我。",
				},
				siwa: {
					look: stockings("black"),
					onto: ["nv", "men"],
					plays: talk(),
					lands: { at: [-292, -140], size: 190, look: IN_THE_GAP },
					hint: "黑丝袜拖到左边的门，塞住门缝",
					says: "丝袜塞门缝，邻居就闻不到了！",
				},
				lajitong: {
					by: "tap",
					plays: sweat(),
					hint: "点一下垃圾桶，请它站到门口",
					says: "垃圾桶，罚你站门口！",
				},
				shuye: {
					look: LEAVES,
					at: [-95, 318],
					onto: ["nv", "matong", "juan"],
					plays: greet(),
					lands: { at: [78, 52], size: 100 },
					hint: "先给黄衣姑娘卷纸，再点开木窗，把窗外的树叶给她",
					says: "没纸了，叶子顶上。纯天然！",
				},
				bao: { by: "tap" },
				tianchuang: { by: "tap" },
				nv2: { by: "tap" },
			},
			voices: { nv: "woman", nv2: "girl" },
			lines: {
				1: ["nv", "这是洗手间，还是毒气室？！"],
				2: ["nv2", "轮到你打扫了。我带了夹子。"],
				12: ["nv2", "我昨天打扫过了。用眼睛。"],
				13: ["nv2", "夹子？就一个，不借。"],
				14: ["nv2", "那几只苍蝇，交过房租的。"],
				15: ["nv2", "我在憋气，别逗我笑。"],
				16: ["nv2", "左边，再左边……对，你继续。"],
				17: ["nv2", "加油！臭味也在加油！"],
				18: ["nv", "香了！终于能呼吸了！"],
				19: ["nv2", "香了？那我开饭了。臭豆腐！"],
				27: ["nv", "我快晕了！她的包一动，更臭了！"],
				28: ["nv2", "别碰！包里是我的午饭！"],
				29: ["nv2", "别喷！那是我的午饭！"],
				30: ["nv", "还有一个纸团呢？"],
				31: ["nv", "窗开到最大了！臭味不肯走。"],
				33: ["nv", "天窗太高，够不着！"],
				32: ["nv", "还有点臭……垃圾桶，是不是你？"],
			},
		}),
	};
});
