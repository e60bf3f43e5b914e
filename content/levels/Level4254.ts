import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4254 } from "../../game/subLevelCode4/Level4254";
import {
	ail,
	beHit,
	breathe,
	type Color,
	eat,
	greet,
	type HeadName,
	hit,
	phone,
	posing,
	push,
	rage,
	shake,
	shock,
	still,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { bareWall, FLOOR_Y, floorOf, room } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	mirrored,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { shutters, signboard, stink, stockings, table } from "../kit/things";
import { bananaPeel } from "../kit/things/bananaPeel";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4254, () => {
	/** Who listens, where, what the neighbours know of him, and what he says to things that he isn't afraid of. */
	const PEEPERS: readonly (readonly [head: HeadName, x: number, y: number, known: string, afraid: string])[] =
		[
			["man-beard", -270, 390, "鼻子灵", "嘘，我在听！我只怕臭的！"],
			["man-curly-hair", -90, 390, "怕虫子", "这个不怕！八条腿的才怕！"],
			["man-bald", 90, 390, "怕狗", "不会汪汪叫，我怕什么？"],
			["man-student", 270, 390, "恐高", "别让我爬高，什么都好说！"],
			["old-man", -280, 38, "爱散步", "我走得稳，不怕！"],
			["man-red-hair", 280, 38, "不怕辣", "有没有辣的？越辣越好！"],
		];
	const TOPS: readonly Color[] = ["green", "sky", "orange", "purple", "teal", "gold"];
	/** What their mouths do tells how much they want to know it. */
	const MOUTHS = ["round", "lips", "round", "grin", "gums", "grin"] as const;
	const AT_EAR = [96, 206] as const;
	/** A hand behind the ear on her side. */
	const listens = (i: number, x: number) =>
		posing(
			{
				lean: Math.abs(x) < 100 ? x / 45 : x < 0 ? -10 : 10,
				head: x < 0 ? -9 : 9,
				...(x < 0 ? { handR: AT_EAR } : { handL: AT_EAR }),
			},
			{ looks: x < 0 ? "right" : "left", mouth: MOUTHS[i] },
		);
	/** Cool, so that the pot is the warmest thing of all. */
	const [WALL, JOINT] = ["#7d95bb", "#6b82a8"];
	/** So much more of the sky is seen on tall screens. */
	const SKY = 180;
	/** The house that they all live in, up to its roof. */
	const front = drawing("front of the house", 760, 980 + SKY, () =>
		at(
			0,
			SKY,
			[
				box(0, 300, 760, 680, WALL),
				times(10, (i) => line(`M0 ${370 + i * 66}H760`, JOINT, 4)),
				box(0, 610, 760, 22, "#e8d3b8"),
				// Night lies over the roof, and the smell has got up there already.
				box(0, -SKY, 760, 296 + SKY, "#5a6fc0"),
				times(12, (i) => disc(30 + ((i * 211) % 700), 16 + ((i * 67) % 130), 3, "#fff6d0")),
				glow(600, 70, 120, 120, "#fff0b8", 0.5),
				disc(600, 70, 40, "#fff0b8"),
				faint(0.5, line("M300 210Q250 170 290 130T280 40M348 210Q320 180 346 150T344 90", "#ffffff", 9)),
				shape("M0 200H760V296H0z", "#7a4a58"),
				times(3, (row) =>
					times(20, (i) =>
						oval(i * 41 + (row % 2) * 20, 214 + row * 30, 22, 24, row % 2 ? "#8a5462" : "#945c68"),
					),
				),
				box(0, 186, 760, 16, "#a86a70", 6),
				box(0, 288, 760, 26, "#f0c48a", 6),
			].join(""),
		),
	);
	const plate = drawing(
		"plate",
		150,
		40,
		() => oval(75, 22, 73, 17, "#b9c9d6") + oval(75, 17, 73, 16, "#ffffff"),
	);
	/** Behind each of them somebody lives in his own way. */
	const CURTAINS = ["#e2a03f", "#d9718c", "#5fae8a", "#a58ad0", "#e0785a"] as const;
	const hatches = CURTAINS.map((color, i) =>
		picture(
			{ name: `window in the wall ${i}`, flat: true },
			170,
			150,
			() =>
				box(0, 0, 170, 150, "#f3e2c6", i % 2 ? 10 : 40) +
				box(12, 12, 146, 138, "#6b4a3a", i % 2 ? 6 : 30) +
				(i % 2
					? shape("M12 12H158V40Q140 56 122 40Q104 56 85 40Q66 56 48 40Q30 56 12 40z", color)
					: shape("M12 44Q14 12 46 12H62Q58 80 12 120zM158 44Q156 12 124 12H108Q112 80 158 120z", color)),
		),
	);
	/** With the wall below it, which hides the others down to their shoes. */
	const sillOn = (wall: string, joint: string) =>
		drawing(
			`window sill on ${wall}`,
			190,
			150,
			() =>
				box(0, 0, 190, 150, wall) +
				line("M0 55H190M0 121H190", joint, 4) +
				box(0, 14, 190, 8, joint, 4) +
				box(0, 0, 190, 16, "#f3e2c6", 6),
		);
	/** The pot's light reddens the wall above, and gilds it beside the pot. */
	const sills = [sillOn("#9c8993", "#8a7785"), sillOn("#bf9f7d", "#ab8b6c")] as const;

	const sign = (number: number, x: number, y: number) =>
		thing("", signboard({ width: 150, height: 50, style: "wall" }))
			.at(x, y)
			.holding(words(PEEPERS[number][3], 34, [130, 44], 0x4a2c18));

	/** The tractor has been there. */
	const hole = picture(
		{ name: "hole in the wall", flat: true },
		130,
		170,
		() =>
			shape(
				"M40 6L66 20L98 4L112 44L128 78L110 104L118 146L78 150L52 168L34 138L6 128L20 88L2 56L30 42z",
				"#c99a6c",
			) +
			shape(
				"M46 22L68 34L92 20L100 52L114 78L98 102L104 132L74 136L54 150L44 126L20 118L34 86L18 62L40 52z",
				"#33415c",
			) +
			disc(80, 62, 15, "#fff0b8") +
			disc(87, 57, 13, "#33415c") +
			disc(52, 92, 3, "#fff6d0") +
			disc(74, 112, 3, "#fff6d0"),
	);
	/** The board that she has nailed there splits, and the frame with it. */
	const crack = picture(
		{ name: "split board", flat: true },
		184,
		120,
		() =>
			line("M26 46L8 20M26 46L44 14M26 46L10 78M158 42L176 14M158 42L140 12M158 42L178 74", "#33415c", 6) +
			shape("M2 28L88 46L78 60L92 66L82 82L0 62z", "#d99a5c") +
			shape("M104 68L180 22L184 58L112 106L120 90L106 86z", "#c98a4c") +
			[
				[24, 46],
				[160, 46],
			]
				.map(([x, y]) => disc(x, y, 7, "#59606b"))
				.join(""),
	);
	const CAT = 92;
	const cat = markup(icon("black-cat", CAT));
	/** It looks for the shrimp on all sides. */
	const looksBack = picture("cat looking back", CAT, CAT, () => mirrored(CAT, cat));
	const stretches = picture("cat stretching", CAT, CAT, () => at(14, -4, cat, 0.95, 10));

	/** What has called them all. */
	const steam = drawing({ name: "steam", flies: true }, 90, 190, () =>
		faint(0.6, line("M30 180Q0 140 30 104T30 24M64 170Q40 136 64 108T62 50", "#ffffff", 13)),
	);

	/** What is written on houses that are to be pulled down. */
	const ring = drawing(
		"red ring on a wall",
		104,
		104,
		() => disc(52, 52, 50, "#e2374a") + disc(52, 52, 42, "#b79ca5"),
	);
	const drill = picture(
		{ name: "electric drill", held: grip(0.2, 0.6) },
		150,
		120,
		() =>
			line("M112 36H146", "#9aa5b5", 8) +
			box(94, 22, 22, 28, "#59606b", 5) +
			box(8, 12, 90, 48, "#f2a53a", 14) +
			line("M24 26H50M24 38H50", "#c97a1f", 5) +
			shape("M26 56H58L50 100H18z", "#3a3640") +
			box(8, 94, 54, 22, "#f2a53a", 6) +
			box(56, 60, 12, 16, "#e2374a", 4),
	);
	/** Sticks of all colours, and the box says what they are. */
	const chalk = picture(
		"box of chalk",
		120,
		122,
		() =>
			["#ffffff", "#f2707f", "#ffffff", "#ffd65a", "#7fc0e6"]
				.map((color, i) => box(12 + i * 20, 8 + ((i * 17) % 23), 17, 70, color, 5))
				.join("") +
			box(4, 52, 112, 66, "#3f8a68", 6) +
			box(10, 60, 100, 50, "#f7f2e4", 4) +
			at(
				16,
				65,
				line("M4 8L8 14M18 7L14 14M2 18H20M11 4V38M10 20L3 31M12 20L20 29", "#2b2b36", 4.4) +
					line("M28 6L22 18M32 5L40 17M25 21H37Q37 33 33 37L30 35M30 22Q29 31 22 37", "#2b2b36", 4.4),
			) +
			at(
				62,
				65,
				line("M8 3L3 11M6 6H17M11 7L13 12M25 3L20 11M23 6H38M29 7L31 12", "#2b2b36", 4.4) +
					line("M30 15Q20 19 8 19M5 26L35 23M3 33L37 30M18 18V34Q18 39 24 39H34Q38 39 38 34", "#2b2b36", 4.4),
			),
	);

	/** After a long day in boots. */
	const smelly = picture("stockings that smell", 120, 130, () =>
		[hang(stockings("purple"), 48, 70), hang(stink(), 100, 34, 0.5)].join(""),
	);

	const shut = shutters({ width: 176, height: 156 });
	/** The last one listens over the lower half of the door. */
	const halfDoor = picture(
		"half a door",
		180,
		190,
		() =>
			box(0, 0, 180, 190, "#9a6238", 8) + box(18, 60, 144, 112, "#b9773c", 8) + disc(150, 40, 10, "#f6d28f"),
	);
	const doorway = picture(
		"doorway",
		200,
		350,
		() => box(0, 0, 200, 350, "#7a4a28", 10) + box(12, 12, 176, 338, "#33415c"),
	);

	/** Red broth, and all that swims in it. */
	const hotpot = picture(
		"hotpot",
		270,
		170,
		() =>
			line("M30 84H8V112H32M240 84H262V112H238", "#8a2f2a", 12) +
			shape("M22 60H248L230 150Q224 166 200 166H70Q46 166 40 150z", "#c9403a") +
			shape("M22 60H70L80 166H70Q46 166 40 150z", "#e2685a") +
			oval(135, 58, 115, 36, "#e8b060") +
			oval(135, 58, 104, 29, "#b3261c") +
			oval(135, 62, 96, 23, "#e0472c") +
			hang(icon("hot-pepper", 42), 86, 58) +
			hang(icon("mushroom", 38), 188, 58) +
			[118, 138, 158]
				.map(
					(x, i) => disc(x, 64 - (i % 2) * 12, 10, "#c98a5c") + disc(x - 3, 61 - (i % 2) * 12, 4, "#f0bf90"),
				)
				.join("") +
			line("M66 64q8 -8 14 0M204 70q8 -8 14 0M122 82q10 -6 20 0", "#ffb070", 5),
	);
	/** All of it is hers. */
	const guards = posing(
		{ lean: 4, head: -8, handL: [134, 142], handR: [134, 142] },
		{ face: "cross", watches: "up left" },
	);

	return {
		row: {
			configId: 4254,
			levelName: "隔墙有耳",
			title: "六个邻居来偷听火锅秘方！\n把他们全赶走",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4254, {
			place: bareWall({ wall: "#f2c9a0", only: [], time: "night", ownLamp: true }),
			things: (acts) => [
				thing("", floorOf(room({ floor: "#c98f5e", only: [], time: "night" }))).at(0, FLOOR_Y),
				thing("", front).at(0, 360 + SKY / 2),
				area("wall", 0, 262, 750, 110),
				// It is nearer there than the legs behind it.
				area("at wall", 215, 262, 320, 110),
				// Even from there they come for it.
				thing("", icon("flying-saucer", 170)).at(56, 745).turned(-8).with(TallOnly),
				PEEPERS.map(([, x, y], i) =>
					i < 5 ? thing("", hatches[i]).at(x, y + 65) : thing("", doorway).at(x, y - 15),
				),
				PEEPERS.map(([head, x, y], i) =>
					person(
						`nan${i + 1}`,
						head,
						{ top: TOPS[i], shadow: false },
						{ ...acts(`nan${i + 1}`), idle: listens(i, x) },
					)
						.at(x, y - 136)
						.scaled(0.7),
				),
				PEEPERS.map(([, x, y], i) =>
					i < 5
						? thing("", sills[i < 4 ? 0 : 1]).at(x, y - 62)
						: thing("sill6", halfDoor)
								.at(x, y - 95)
								.holding(Object.assign(sign(i, 0, 65), { name: "known6" })),
				),
				PEEPERS.map(([, x, y], i) =>
					thing(`shut${i + 1}`, shut)
						.at(x, y + 65)
						.hidden(),
				),
				PEEPERS.slice(0, 5).map(([, x, y], i) =>
					thing(`crack nan${i + 1}`, crack)
						.at(x, y + 50)
						.hidden(),
				),
				PEEPERS.slice(0, 5).map(([, x, y], i) => sign(i, x, y - 30)),
				moving("reng", icon("black-cat", CAT), {
					idle1: still(),
					idle2: still({ shows: looksBack }),
					idle3: still({ shows: stretches }),
				}).at(0, 233),
				thing("suo", icon("locked", 70)).at(330, -94).hidden(),
				thing("dong", hole).at(-138, 135).hidden(),
				person(
					"nv",
					"woman",
					{ clothes: "frock", top: "red" },
					{ ...acts("nv"), idle: guards, idle7: shock(), phones: phone({ face: "sly" }) },
				)
					.at(0, -236)
					.scaled(1.08),
				PEEPERS.map(([head], i) =>
					person(
						`guest${i + 1}`,
						head,
						{ top: TOPS[i], shadow: false },
						{ idle: eat({ thing: icon("shrimp", 90), face: "happy" }) },
					)
						.at(215, -215)
						.scaled(0.8)
						.hidden(),
				),
				thing("", table({ width: 640, height: 200, cloth: "#f7ead2" })).at(0, -250),
				group(
					"chai",
					[-180, 180].map((x) =>
						thing("", ring)
							.at(x, 288)
							.holding(words("拆", 62, [80, 70], 0xe2374a)),
					),
				).hidden(),
				thing("tuolaji", icon("tractor", 300)).at(-560, -270).above(2).hidden(),
				thing("", steam).at(-176, 40),
				thing("", steam).at(182, 52).scaled(0.8),
				// It is hot enough to light up the room.
				thing("", shining(hotpot, { ...LAMPLIGHT, reach: 1100 }))
					.at(0, -92)
					.scaled(1.28)
					.inSight(),
				thing("", plate).at(-248, -166),
				thing("", plate).at(250, -164),
				thing("shitou", icon("rock", 124)).at(-248, -128).above(1),
				thing("shrimp", icon("shrimp", 90)).at(250, -126),
				animal("full dog", "dog", { size: 210, shadow: false }, { idle: breathe({ face: "loving" }) })
					.at(215, -158)
					.holding(thing("", icon("shrimp", 66)).at(-108, 88))
					.hidden(),
			],
			tray: { columns: 5 },
			speaker: "nv",
			// Above the upper windows there is no room.
			bubbles: PEEPERS.slice(0, 4).map(([, x, y], i) => bubble(`nan${i + 1}`, x, y - 62, { below: true })),
			items: {
				tizi: {
					look: "ladder",
					onto: "nan4",
					lands: { at: [310, 424], size: 80 },
					plays: shock,
					hint: "梯子给右上角戴学士帽的小伙，他恐高",
					says: [["nan4", "梯子？！我走楼梯行吗！"]],
				},
				zhizhu: {
					look: "spider",
					onto: "nan2",
					lands: { at: [-50, 424], size: 74 },
					plays: shock,
					hint: "蜘蛛给上面一头黑卷发的小伙",
					says: [["nan2", "蜘蛛！它也来偷听？！"]],
				},
				siwa: {
					look: smelly,
					onto: "nan1",
					lands: { at: [-230, 424], size: 74 },
					plays: ail(),
					hint: "臭丝袜给左上角的大胡子，熏走他",
					says: [["nan1", "什么味……我耳朵都熏聋了！"]],
				},
				xiangjiaopi: {
					look: bananaPeel(),
					onto: "nan5",
					lands: { at: [-240, 72], size: 74 },
					plays: beHit(),
					hint: "香蕉皮给下面窗口的大爷",
					says: [["nan5", "哎哟——我只是路过——"]],
				},
				lajiao: {
					look: "hot-pepper",
					onto: "nan6",
					lands: { at: [322, 70], size: 74 },
					plays: rage(),
					hint: "先把香蕉皮给大爷，再把辣椒给门口的红发小伙",
					says: [["nan6", "真好吃！……\n水！水！！"]],
				},
				gou: {
					look: "dog",
					onto: "nan3",
					lands: { at: [128, 428], size: 84 },
					plays: shake(),
					hint: "小狗给上面的光头，他怕狗",
					says: [["nan3", "好狗狗，别舔！我头上没肉！"]],
				},
				fenbi: {
					look: chalk,
					// Shutters can be written on as well.
					onto: ["nv", "wall", "at wall", ...PEEPERS.map((_, i) => `shut${i + 1}`)],
					plays: greet,
					hint: "粉笔给桌边的姑娘，写个“拆”字",
					says: "写个“拆”字，谁还敢来？……拖拉机真来了？！",
				},
				shitou: { by: ["left", "right", "up", "down"], anyhow: true },
				yaoshi: {
					look: icon("key", 84),
					at: [-248, -124],
					onto: ["nv", "sill6", "shut6"],
					says: "石头底下是钥匙！门反锁好，不用修了。",
				},
				chuizi: {
					look: "hammer",
					onto: PEEPERS.slice(0, 5).flatMap((_, i) => [`nan${i + 1}`, `shut${i + 1}`]),
					plays: hit({ thing: icon("hammer", 140) }),
					says: "钉块木板挡住他们……哎呀，窗户敲裂了！",
				},
				"dianzuan>shrimp": {},
				dianzuan: {
					look: drill,
					onto: ["sill6", "shut6"],
					plays: push,
					says: "门上多打个孔……哎呀，锁掉了！",
				},
			},
			voices: {
				nv: "woman",
				shut2: "man",
				...Object.fromEntries(
					PEEPERS.flatMap((_, i) => {
						const voice = ({ 3: "boy", 4: "oldMan" } as const)[i] ?? "man";
						return [`nan${i + 1}`, `guest${i + 1}`].map((name) => [name, voice] as const);
					}),
				),
			},
			lines: {
				19: ["nv", "还钻？这门快散架了！"],
				18: ["nv", "敲窗户？这窗框比饼干还脆！"],
				1: ["nv", "谁在偷听？！"],
				41: ["nv", "都走了！妈，秘方就是……超市买的底料。"],
				11: ["nv", "咦，我的虾呢？……狗！！"],
				13: ["nv", "我不缺这个，我缺清静！"],
				15: ["nv", "窗别敲！\n门别钻！坏了\n我可赔不起！"],
				16: ["nv", "还听？除非这楼明天就没了！"],
				20: ["nan6", "别改我的牌子！我真不怕辣！"],
				29: ["nv", "挑虾线，用不着电钻！"],
				40: ["shut2", "嘘——耳朵贴着窗，照样听得见！"],
				17: ["nv", "都快走光了，不用修了！"],
				12: effect("bark", "4254_dog"),
				...Object.fromEntries(
					PEEPERS.map((_, i) => [21 + i, [`guest${i + 1}`, "外面听不清，我进来听！虾真好吃。"] as const]),
				),
				...Object.fromEntries(
					PEEPERS.map(([, , , , afraid], i) => [31 + i, [`nan${i + 1}`, afraid] as const]),
				),
			},
		}),
	};
});
