import { Level4153 } from "../../game/subLevelCode4/Level4153";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	breathe,
	cheer,
	comeIn,
	dance,
	doll,
	eat,
	halfOf,
	laugh,
	portrait,
	posing,
	shake,
	shock,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { cafe } from "../kit/places";
import { plate } from "../kit/plate";
import { at, box, disc, hang, line, mirrored, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { counter, dentures, giftBox, lookingIn } from "../kit/things";
import { hairTonic } from "../kit/things/hairTonic";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { shod } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";

export default level(Level4153, () => {
	const seed = (x: number, y: number) => oval(x, y, 7, 10, "#2c1e1a");
	const pock = (x: number, y: number) => oval(x, y, 5, 7, "#2c1e1a");
	/** They stick to her face, where her hand with the lipstick leaves it free. */
	const seeds = picture("seeds", 150, 120, () =>
		[
			pock(42, 54),
			pock(60, 62),
			pock(47, 69),
			pock(86, 46),
			pock(120, 50),
			pock(131, 58),
			pock(123, 68),
		].join(""),
	);
	/** What she leaves of the melon. */
	const leftovers = plate(
		picture("pips", 84, 52, () =>
			[seed(10, 38), seed(28, 28), seed(44, 42), seed(58, 26), seed(74, 38)].join(""),
		),
	);
	const flipper =
		shape("M62 4H90L96 40Q70 88 6 84Q-2 78 8 66Q44 40 62 4z", "#3fb58a") +
		line("M74 20Q54 56 24 74M84 30Q72 62 46 80", "#2b8565", 6) +
		box(58, 2, 36, 18, "#f2c14e", 7);
	const flippers = picture("flippers", 200, 90, () => flipper + mirrored(200, flipper));
	/** On her left foot, or on the other one, with the hair above it. */
	const foot = (side: "L" | "R") => {
		const turned = (draw: string) => (side === "L" ? draw : mirrored(100, draw));
		return group(
			"",
			thing(
				`jiaopu ${side}`,
				picture(`flipper ${side}`, 100, 90, () => turned(flipper)),
			)
				.at(side === "L" ? -28 : 28, 0)
				.hidden(),
			thing(`tuimao ${side}`, legHair).at(0, 40).hidden(),
		);
	};
	/** It works wherever it is rubbed in. */
	const legHair = picture("hair on her leg", 40, 50, () =>
		line(
			times(14, (i) => `M${9 + ((i * 7) % 22)} ${3 + i * 3}l${i % 2 ? 5 : -5} 8`),
			"#3a2a2a",
			3,
		),
	);
	const dragonFruit = picture(
		"dragon fruit",
		130,
		130,
		() =>
			shape("M65 14Q116 26 116 74Q110 122 65 124Q20 122 14 74Q14 26 65 14z", "#e8428c") +
			shape(
				"M65 16L52 0L78 0zM22 44L2 36L28 26zM108 44L128 36L102 26zM18 84L0 88L26 100zM112 84L130 88L104 100z",
				"#7fc45a",
			) +
			oval(65, 78, 36, 34, "#ffffff") +
			times(16, (i) => disc(40 + ((i * 19) % 50), 56 + ((i * 13) % 44), 3, "#2c1e1a")),
	);
	/** Nobody can close his mouth over them. */
	const teeth = picture(
		"buck teeth",
		54,
		48,
		() =>
			box(0, 0, 54, 46, "#7d5a3a", 8) + box(3, 2, 22, 40, "#ffffff", 6) + box(29, 2, 22, 40, "#ffffff", 6),
	);
	const hanger = picture("clothes hanger", 250, 120, () =>
		["#4a2c18", "#c98752"]
			.map((color, i) => line("M125 50V40Q152 30 144 16T110 18M125 50L14 104H236z", color, i ? 9 : 15))
			.join(""),
	);
	/** What is seen of it in a dress: its ends stick out. */
	const wornHanger = picture("forgotten hanger", 290, 130, () =>
		["#4a2c18", "#c98752"].map((color, i) => line("M6 86L42 72M284 86L248 72", color, i ? 9 : 15)).join(""),
	);
	const garlics = picture(
		"garlic necklace",
		170,
		110,
		() =>
			line("M48 4Q91 128 134 4", "#f4ead8", 6) +
			[
				[52, 32],
				[66, 60],
				[116, 60],
				[130, 32],
				[91, 76],
			]
				.map(([x, y]) => hang(icon("garlic", 46), x, y))
				.join(""),
	);

	/** She has begun with the lipstick. */
	const smeared = overHead(
		picture(
			"smeared lipstick",
			170,
			110,
			() =>
				line("M52 104Q84 84 122 98M56 122Q90 138 126 112M44 112L24 104M128 104L152 92", "#d8202f", 12) +
				disc(24, 84, 15, "#e8455a") +
				disc(148, 84, 15, "#e8455a"),
		),
	);
	/** He looks good on paper. */
	const photo = byHandle(
		picture("photo of the suitor", 134, 155, () =>
			at(
				0,
				0,
				box(0, 0, 190, 220, "#b97a1e", 14) +
					box(4, 4, 182, 208, "#ffcf4a", 12) +
					box(18, 18, 154, 180, "#ffd9e2", 6) +
					shape("M34 198Q36 158 80 152H110Q154 158 156 198z", "#3f5fb0") +
					shape("M76 152H114L95 190z", "#ffffff") +
					hang(portrait("man", 128, { face: "winking" }), 95, 92) +
					hang(icon("rose", 60), 140, 168) +
					hang(icon("red-heart", 44), 30, 26),
				0.705,
			),
		),
		0.08,
		0.32,
		8,
	);
	const sleeve = picture("sleeve of a raised arm", 110, 90, () => line("M14 74Q66 78 92 18", "#9b5fd0", 30));
	const espresso = picture(
		"coffee machine",
		150,
		150,
		() =>
			// Cups get warm on top of it.
			[24, 58, 92]
				.map((x) => box(x, 4, 26, 24, "#ffffff", 6) + box(x + 4, 10, 18, 4, "#f0b9a0", 2))
				.join("") +
			box(6, 26, 138, 116, "#c9414f", 14) +
			box(14, 44, 122, 38, "#f6ead6", 8) +
			disc(38, 63, 13, "#ffffff") +
			line("M38 63L45 55", "#c9414f", 4) +
			disc(86, 63, 7, "#5bbf7a") +
			disc(112, 63, 7, "#f5b730") +
			box(22, 86, 106, 48, "#7d2833", 6) +
			box(56, 84, 38, 14, "#c5ced8", 4) +
			line("M92 92H122", "#3a3340", 9) +
			shape("M60 108H90L86 130H64z", "#ffffff") +
			box(2, 134, 146, 14, "#5d6470", 6),
	);
	const WINDOW = { width: 380, height: 380, frame: "#a8683c", sky: ["#4f66b0", "#a9b8e8"] } as const;
	/** Each grandfather has left one. It ends above the legs, which are bare. */
	const OLD_COAT = { clothes: "jacket", top: "#d9a866", bottom: "#f8c8a4" } as const;
	const MOTHER = { clothes: "robe", top: "purple", trim: "gold" } as const;
	/** She leaves them alone, and sees to it from outside. */
	const mother = lookingIn(
		WINDOW,
		[halfOf("mother", doll("old-woman", { ...MOTHER, face: "loving" })), 10, -34, 1.1],
		[sleeve, 90, -104],
		[icon("hand-with-fingers-splayed-light", 84), 132, -42],
	);

	return {
		row: {
			configId: 4153,
			levelName: "相亲别成功",
			title: "她不想相亲！\n越丑越好，吓走对方",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4153, {
			place: cafe({ time: "dusk", freeCorners: true, without: ["menu", "shelf", "counter"] }),
			things: (acts) => [
				motto("以貌取人", "old"),
				twoLooks("window", lookingIn(WINDOW), mother).at(186, 218).scaled(0.94),
				thing("", counter({ width: 700, height: 220, color: "#a8724a" })).at(0, -72),
				thing("", espresso).at(-290, 112),
				thing("", giftBox({ width: 120, height: 108, color: "#f0587a" })).at(310, -206),
				person(
					"nan",
					"man-bald",
					{
						...OLD_COAT,
						shoes: "sky",
						hat: icon("cactus", 130),
						wears: garlics,
						face: "dazed",
					},
					{ idle: breathe({ face: "loving" }), come: comeIn(), adores: adore() },
				)
					.at(215, -250)
					.scaled(1.2)
					.hidden(),
				thing("4153_10", icon("fly", 80)).at(-300, 175).hidden(),
				shod(
					person(
						"nv",
						"woman",
						{
							clothes: "frock",
							top: "pink",
							hat: smeared,
							features: false,
						},
						{
							...acts("nv"),
							idle: posing(
								{ handL: [70, 166], handR: [62, 44], lean: 12, head: -4, legR: 12 },
								{ face: "cross", watches: "right", look: { holds: icon("lipstick", 80), holdsIn: "left" } },
							),
							"4153_13": adore(),
						},
						{
							jiaopu: { shoes: "none" },
							rou: { build: "fat" },
							tutou: { head: "man-bald" },
							garlic: { wears: garlics },
							waitao: OLD_COAT,
						},
					),
					foot("L"),
					foot("R"),
				)
					.at(-172, -255)
					.scaled(1.3),
				person(
					"ma",
					"old-woman",
					{ ...MOTHER, holds: photo, holdsIn: "left" },
					{
						idle: posing(
							{ handL: [96, 14], handR: [62, 40], lean: 6, head: 6, legR: 14 },
							{ face: "loving", watches: "left", side: "left" },
						),
						// A step back, and a hand on her heart.
						waits: posing(
							{ handL: [96, 14], handR: [12, 118], lean: 4, head: 4, legR: 14 },
							{ face: "loving", watches: "left", side: "left" },
						),
					},
				)
					.at(232, -255)
					.scaled(1.24),
			],
			tray: { columns: 5 },
			speaker: "nv",
			items: {
				yanjing: {
					look: "glasses",
					lands: { at: [0, 329], size: 150, on: "nv", part: "face" },
					plays: shock({ face: "dazed" }),
					hint: "眼镜给粉裙姑娘，呆一点",
					says: "厚一点！再厚一点！我看不见你了！",
				},
				jiaopu: {
					look: flippers,
					plays: dance(),
					hint: "绿脚蹼给粉裙姑娘，当舞鞋",
					says: "脚蹼！走一步，啪嗒！退两步。",
				},
				rou: {
					look: "meat-on-bone",
					plays: eat,
					hint: "大肉给粉裙姑娘，别客气",
					says: "三斤红烧肉！……嗝，腰呢？",
				},
				huolongguo: {
					look: dragonFruit,
					plays: eat,
				},
				zi: {
					look: leftovers,
					at: [70, -238],
					lands: { at: [0, 292], size: 145, on: "nv", part: "face", look: seeds },
					plays: laugh(),
					hint: "火龙果给粉裙姑娘，吃剩的籽再给她",
					says: "满脸麻子！都是火龙果的籽。",
				},
				shengfaji: {
					look: hairTonic(),
					plays: cheer({ face: "shocked" }),
					hint: "绿瓶生发剂给粉裙姑娘，别抹头",
					says: "生发剂抹腿上！……比我爸的还密！",
				},
				ya: {
					look: dentures(),
					lands: { at: [0, 277], size: 50, on: "nv", part: "face", look: teeth },
					plays: laugh(),
					hint: "假牙给粉裙姑娘，笑一个",
					says: "龅牙！嘴闭不上，说话漏风。",
				},
				jiandao: {
					look: "scissors",
					plays: cheer({ face: "shocked" }),
					hint: "剪刀给粉裙姑娘，剪头发",
					says: "咔嚓！……是不是剪太多了？",
				},
				yijia: {
					look: hanger,
					lands: { at: [0, 222], size: 231, on: "nv", part: "body", look: wornHanger },
					plays: shake(),
					hint: "衣架给粉裙姑娘，别取下来",
					says: "衣架忘在衣服里，肩膀真宽！",
				},
				garlic: {
					look: "garlic",
					plays: shake(),
					hint: "大蒜给粉裙姑娘，当首饰",
					says: "大蒜项链！连苍蝇都加入了。",
				},
				yifu: { look: "coat", plays: cheer, hint: "旧大衣给粉裙姑娘，披上", says: "爷爷的大衣！1958年的。" },
			},
			voices: { nv: "woman", nan: "man" },
			lines: {
				1: ["nv", "我妈又安排相亲！我不想结婚！"],
				2: ["nv", "他还有五分钟到。把我弄难看点！"],
				13: ["nan", "对不起，我……我就是这个样子的！"],
				14: ["nv", "你也是被妈妈逼来的？！……我们真配！"],
				1002: effect("cut", "4153_cut"),
				1003: effect("eat", "4153_eat"),
			},
		}),
	};
});
