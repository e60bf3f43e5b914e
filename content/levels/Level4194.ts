import { Level4194 } from "../../game/subLevelCode4/Level4194";
import { faced } from "../kit/faced";
import {
	cheer,
	cry,
	dance,
	laugh,
	posing,
	pulledDown,
	rage,
	shock,
	sulk,
	think,
	walk,
	watching,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen, meadow } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { rock, table } from "../kit/things";
import { level } from "../level";
import { wearing } from "../scene/landing";
import { animal, moving, person } from "../scene/people";
import { pricksEars } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { twoLooks } from "../scene/stage";
import { group, type Thing, thing } from "../scene/thing";

export default level(Level4194, () => {
	/** How far one page of the river is from the next. */
	const PAGE = 752;
	/** How far the river goes on beyond its first and its last page, for wide views. */
	const BEYOND = 252;
	/** The river runs along the whole way. */
	const water = (name: string, color: string, more = "", beyond = 0) => {
		const width = PAGE + 8 + 2 * beyond;
		return picture(
			{ name: `river ${name} ${beyond}`, flat: true },
			width,
			230,
			() =>
				box(0, 0, width, 230, "#7fae5a") +
				box(0, 12, width, 206, "#d9b981") +
				box(0, 22, width, 186, color) +
				times(Math.floor(width / 84), (i) =>
					faint(0.45, line(`M${20 + i * 84} ${50 + ((i * 61) % 130)}q16 -9 32 0t32 0`, "#ffffff", 6)),
				) +
				more,
		);
	};
	const clear = water("clear", "#5fc0ee");
	const clearBeyond = water("clear", "#5fc0ee", "", BEYOND);
	/** So many of it, here and there in the water. */
	const strewn = (count: number, draw: (i: number) => string, width = 700) =>
		times(count, (i) => at(30 + (i * width) / count, 50 + ((i * 53) % 128), draw(i)));
	const DIRTY = [
		water(
			"salt",
			"#7f9fc4",
			strewn(23, () => shape("M0 0Q14 20 0 28Q-14 20 0 0z", "#d6e6f7"), 700 + 2 * BEYOND),
			BEYOND,
		),
		water(
			"foam",
			"#b7c9e8",
			strewn(34, (i) => disc(0, 0, 16 + (i % 4) * 5, i % 3 ? "#ffffff" : "#f3dcf2")),
		),
		water(
			"stench",
			"#9db04a",
			strewn(12, () => line("M0 24q-12 -10 0 -20t0 -20", "#d8e27a", 6)),
		),
		water(
			"drunk",
			"#c79a62",
			strewn(12, () => line("M-40 0L-8 10L10 -8L40 4M-8 10L-16 30", "#9a6f42", 5)) +
				oval(380, 120, 120, 26, "#5fc0ee"),
		),
		water(
			"rubbish",
			"#8a9a72",
			strewn(10, (i) =>
				hang(icon((["canned-food", "banana", "beverage-box", "bone", "brick"] as const)[i % 5], 62), 0, 0),
			),
		),
		water(
			"soap",
			"#a9b4e6",
			strewn(68, (i) => disc(0, 0, 12 + (i % 5) * 6, i % 4 ? "#f4f6ff" : "#cfd6ff"), 700 + 2 * BEYOND),
			BEYOND,
		),
	];
	const foam = picture("foam on the hair", 190, 130, () =>
		[
			[34, 84, 30],
			[70, 52, 38],
			[116, 50, 38],
			[154, 84, 30],
			[94, 30, 28],
			[94, 84, 34],
		]
			.map(([x, y, r]) => disc(x, y, r, "#ffffff"))
			.join(""),
	);
	/** It has lived here for long. */
	const rubbish = faced(
		picture("heap of rubbish", 300, 260, () =>
			[
				shape(
					"M10 256Q-4 170 60 130Q90 50 160 46Q240 56 256 140Q306 180 290 246Q262 262 214 254Q160 266 104 254Q50 264 10 256z",
					"#6f7f8f",
				),
				hang(icon("fish", 80), 60, 130),
				hang(icon("hiking-boot", 90), 236, 118),
				hang(icon("banana", 70), 120, 44),
				hang(icon("canned-food", 66), 186, 50),
				hang(icon("broken-heart", 50), 34, 212),
				hang(icon("bone", 60), 262, 216),
			].join(""),
		),
		"sly",
		4,
		-44,
		8,
	);
	const straws = picture(
		"drinking straws",
		130,
		140,
		() =>
			line("M30 132L52 44L86 20", "#e8434e", 15) +
			line("M34 116L40 92M46 68L50 52M66 34L78 26", "#ffffff", 13) +
			line("M78 134L92 52L122 34", "#3f9fd0", 15) +
			line("M81 116L85 94M89 70L91 58M102 46L112 40", "#ffffff", 13),
	);
	const quilts = picture("heap of quilts", 210, 190, () =>
		["#e8608c", "#5bb4ec", "#ffcb6b", "#7ed09a", "#c58be8"]
			.map((color, i) => box(6 + ((i * 13) % 20), 150 - i * 36, 180, 40, color, 18))
			.join(""),
	);
	/** So it tastes, and so it looks. */
	const murky = picture(
		"murky soup",
		230,
		270,
		() =>
			hang(icon("pot-of-food", 210), 115, 165) +
			oval(115, 144, 71, 33, "#9db04a") +
			times(7, (i) => disc(60 + i * 18, 134 + ((i * 5) % 12), 9 + (i % 3) * 3, "#eef4c8")) +
			line("M70 80q-16 -16 0 -32t0 -32M115 72q-16 -16 0 -32t0 -32M160 80q-16 -16 0 -32t0 -32", "#9db04a", 7),
	);
	const plain = picture(
		"clear soup",
		230,
		270,
		() =>
			hang(icon("pot-of-food", 210), 115, 165) +
			oval(115, 144, 71, 33, "#bfe6f8") +
			oval(98, 134, 30, 8, "#ffffff"),
	);
	/** Everybody stands on the bank; the way begins on the left. */
	const BANK = -150;
	const page = (number: number, ...there: readonly Thing[]) =>
		group(
			"",
			twoLooks(`shui${number}`, DIRTY[number - 1], number % 5 === 1 ? clearBeyond : clear).at(0, -262),
			...there,
		).at((number - 1) * PAGE, 0);

	return {
		row: {
			configId: 4194,
			orderId: 9914,
			levelName: "小河变脏了",
			title: "奶奶的汤一股怪味！\n沿着小河往上走，看是谁干的",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...selectScene(Level4194, {
			place: meadow(),
			things: (acts) => [
				group(
					"content",
					// Beneath the others: what it has beyond its own width is seen on its right only.
					page(
						6,
						thing("", quilts).at(290, BANK + 94),
						person(
							"ke6",
							"woman-white-hair",
							{ clothes: "sporty", top: "red", holds: icon("folding-hand-fan", 110) },
							{ ...acts("ke6"), idle: sulk(), dances: dance() },
						).at(130, BANK),
					),
					page(
						1,
						person(
							"ke1",
							"woman-red-hair",
							{ clothes: "gown", top: "white" },
							{ ...acts("ke1"), idle: cry() },
						).at(150, BANK),
					),
					page(
						2,
						wearing(
							person(
								"ke2",
								"woman-curly-hair",
								{ clothes: "towel" },
								{
									...acts("ke2"),
									idle: posing({ handL: [70, 216], handR: [70, 216], lean: 5 }, { face: "content" }),
								},
								{ short: { head: "person-curly-hair" } },
							),
							thing("pao", foam).at(0, 432),
						).at(150, BANK),
					),
					page(
						3,
						thing("jing", icon("whale", 190)).at(-30, -226).turned(180),
						thing("", rock({ width: 200, height: 110 })).at(165, BANK + 46),
						person(
							"ke3",
							"woman-blonde-hair",
							{ clothes: "frock", top: "orange", pose: "sits", knees: "ahead", shoes: "none" },
							{ ...acts("ke3"), idle: posing({ handL: [60, 40], handR: [60, 40] }, { face: "content" }) },
						).at(160, BANK - 14),
					),
					page(4, animal("ke4", "dragon", { size: 360 }, { ...acts("ke4"), idle: shock() }).at(150, BANK)),
					page(5, moving("ke5", rubbish, acts("ke5")).at(150, BANK - 30)),
				).hidden(),
				thing("yinfu", icon("musical-notes", 120)).at(-20, 110).hidden(),
				person(
					"nan2",
					"boy",
					{ clothes: "overalls", top: "yellow", build: "small", holds: icon("bucket", 100) },
					{
						idle: watching("right", think()),
						...pricksEars,
						walks: walk(),
						"4194_26": dance(),
						"4194_28": cry(),
					},
					{ clown: { hat: pulledDown(icon("clown-face", 200), 150) } },
				)
					.at(-215, BANK)
					.scaled(1.2)
					.hidden(),
				group(
					"jia",
					thing("", kitchen({ only: ["window", "fridge"] })),
					person(
						"nainai",
						"old-woman",
						{ clothes: "apron", top: "purple", holds: icon("spoon", 110) },
						{ idle: posing({ handL: [60, 60], handR: [60, 150] }, { face: "sick" }), idle2: think() },
					)
						.at(-20, -250)
						.scaled(1.25),
					thing("", table({ width: 420, height: 150, cloth: "#7fb8d6" })).at(0, -300),
					twoLooks("tang", murky, plain).at(60, -92),
				),
			],
			questions: [
				{
					asks: "他不要我了！戒指也要回去了！呜呜……",
					hint: "选小丑，逗她笑一笑",
					choices: [
						{ look: "clown-face", plays: laugh(), says: "哈哈哈！你比他还丑！我不哭了！" },
						{ look: "ring", plays: cry, says: "又是戒指？更想他了！哇——！" },
						{ look: "onion", plays: cry, says: "洋葱？更忍不住了！哇——！" },
					],
				},
				{
					asks: "头发多，梳都梳不开！一洗就三瓶！",
					hint: "选剪刀，头发短了好洗",
					choices: [
						{ look: "scissors", plays: cheer, says: "咔嚓！真凉快！一滴就洗完了！" },
						{ look: "lotion-bottle", plays: cheer, says: "又送我一瓶？那再洗一遍！" },
						{ look: "hair-pick", says: "梳下来两条鱼！接着洗……" },
					],
				},
				{
					asks: "走了三天山路，洗洗脚嘛！",
					hint: "选水桶，脚就不用泡在河里",
					choices: [
						{ look: "bouquet", says: "花香配脚香……咦，花怎么谢了？" },
						{ look: "folding-hand-fan", plays: cheer, says: "扇扇真凉快！味儿全去你那边了！" },
						{ look: "bucket", plays: cheer({ thing: null }), says: "有桶？早说呀，我回家泡！" },
					],
				},
				{
					asks: "火锅太辣了！一条河哪够我喝！",
					hint: "选牛奶，给龙解辣",
					choices: [
						{
							look: "hot-pepper",
							plays: rage({ thing: icon("fire", 150) }),
							says: "还有辣椒？！嗷——！水！水！",
						},
						{ look: straws, says: "吸管？好，这样喝得更快！" },
						{ look: "glass-of-milk", plays: cheer, says: "牛奶！不辣了！河还给你们。" },
					],
				},
				{
					asks: "扫我也没用！漂到哪儿，哪儿就是我家！",
					hint: "选垃圾桶，给垃圾安个家",
					choices: [
						{ look: "wastebasket", says: "给我的新房子？我这就搬！" },
						{ look: "blossom", says: "插上花，更像家了！不走了！" },
						{ look: "broom", says: "你往左扫，我就往右漂！" },
					],
				},
				{
					asks: "别给我东西！三十床被子，不洗完不跳舞！",
					hint: "点一下草地上的收音机，别选东西",
					found: { look: icon("radio", 150), at: [-30, -90] },
					choices: [
						{ look: "soap", says: "正好用完了！再洗三十床！" },
						{ look: "socks", says: "还有袜子？放下，一起洗！" },
						{ look: "gloves", says: "手套真好！能洗到明天早上！" },
					],
				},
			],
			voices: {
				nan2: "boy",
				ke1: "woman",
				ke2: "woman",
				ke3: "girl",
				ke4: "monster",
				ke5: "monster",
				ke6: "oldWoman",
				nainai: "oldWoman",
			},
			lines: {
				1: ["nainai", "河水煮的汤，又咸又臭，还冒泡！"],
				2: ["ke6", "这曲子！广场舞开始了！"],
				3: ["ke6", "我是领舞！被子，你们自己洗！"],
				4: ["nainai", "清汤……没味儿。洗脚的那位还来吗？"],
				5: ["nan2", "奶奶，今晚又是怪汤……"],
				38: effect("sigh", "4194_38"),
			},
		}),
	};
});
