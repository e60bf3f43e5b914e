import type { Picture } from "../../engine";
import { Level4104 } from "../../game/subLevelCode4/Level4104";
import { breathe, cheer, give, inTwoHands, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { cave } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, stand, type Title } from "../kit/shapes";
import {
	bed,
	carpet,
	cord,
	cupboard,
	door,
	goldChain,
	hole,
	lantern,
	mirror,
	painting,
	rope,
	signboard,
	table,
} from "../kit/things";
import { worn } from "../kit/worn";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { person, turning } from "../scene/people";
import { tokens } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4104, () => {
	/** Several pictures in one. */
	const both = (name: Title, width: number, height: number, draw: () => string) =>
		picture(name, width, height, draw);

	const wanted = both(
		"wanted",
		170,
		210,
		() =>
			box(0, 0, 170, 210, "#e8cf9c", 4) +
			hang(icon("snake", 110), 85, 90) +
			line("M30 168H140M48 188H122", "#8a5a35", 9) +
			line("M24 30L146 150M146 30L24 150", "#d8323c", 8),
	);
	const portrait = both(
		{ name: "portrait", tells: true },
		170,
		210,
		() =>
			hang(painting({ motif: "free", width: 170, height: 210, ground: "#ffd9e6" }), 85, 105) +
			hang(icon("snake", 96), 85, 118) +
			hang(icon("crown", 54), 72, 52),
	);
	/** Who lives in it has eight empty hands. */
	const web = picture(
		"spider in its web",
		190,
		190,
		() => markup(icon("spider-web", 190)) + hang(icon("spider", 92), 95, 98),
	);
	const knitting = both(
		"knitting",
		190,
		190,
		() =>
			line("M95 0V70", "#ffffff", 4) +
			hang(icon("spider", 130), 95, 90) +
			hang(icon("yarn", 70), 140, 150) +
			hang(icon("scarf", 74), 48, 146),
	);
	const dresser = (broken: boolean) => {
		const glass = mirror({ width: 130, height: 170, round: true });
		return both(
			`dresser ${broken}`,
			230,
			290,
			() =>
				stand(broken ? worn(glass, "broken") : glass, 115, 180) +
				stand(
					broken
						? worn(table({ width: 230, height: 120 }), "old")
						: table({ width: 230, height: 120, cloth: "#ffb3c7" }),
					115,
					290,
				),
		);
	};
	const shoes = both(
		"shoes",
		210,
		230,
		() =>
			stand(cupboard({ width: 210, height: 150, doors: 3, color: "#8fcabb" }), 105, 230) +
			hang(icon("high-heeled-shoe", 80), 60, 48) +
			hang(icon("running-shoe", 80), 150, 50),
	);
	const hung = (what: Picture) =>
		both("hung", 150, 300, () => hang(rope({ width: 20, height: 170 }), 75, 85) + hang(what, 75, 220));
	/** Whoever is called by his name is drawn into it: it has a stopper, a sash and a spell. */
	const gourd = picture(
		"gourd for demons",
		130,
		160,
		() =>
			box(56, 0, 18, 22, "#8a5a35", 5) +
			disc(65, 46, 32, "#d98a2e") +
			disc(65, 108, 50, "#d98a2e") +
			disc(56, 40, 14, "#f0b65a") +
			disc(48, 94, 20, "#f0b65a") +
			line("M36 72H94M86 74L104 98M90 74L112 88", "#e0404a", 10) +
			box(50, 86, 32, 54, "#ffe08a", 3) +
			line("M66 94V130M58 102H74M58 114H74", "#d8323c", 4),
	);
	const grinning = both(
		"grinning",
		150,
		170,
		() =>
			hang(icon("skull", 140), 75, 98) +
			box(68, 132, 14, 18, "#ffcf4a", 4) +
			hang(icon("top-hat", 90), 75, 30),
	);

	/** She has had her face done, and wears a crown with it. */
	const painted = overHead(
		picture("painted face", 230, 230, () =>
			at(
				0,
				0,
				line("M9 14.9Q11.5 13.3 14 14.9M18 14.9Q20.5 13.3 23 14.9", "#c46be0", 1.1) +
					oval(9.6, 21.4, 2, 1.4, "#ff8fa8") +
					oval(22.4, 21.4, 2, 1.4, "#ff8fa8"),
				7.2,
			),
		),
		() => hang(icon("crown", 130), 122, -8),
	);

	/** It tastes the air before the boy's nose. */
	const tongue = picture(
		"long tongue",
		220,
		130,
		() =>
			oval(172, 22, 38, 22, "#6b1a26") +
			shape(
				"M150 20Q158 74 118 80Q92 82 84 62Q72 36 46 50L16 36L36 56L20 82L52 64Q64 60 70 76Q84 106 122 104Q188 100 192 24Q172 10 150 20z",
				"#e8454f",
			) +
			line("M172 28Q172 86 124 92Q92 94 78 68Q66 52 50 57", "#b3242c", 4) +
			// Two fangs, in the mouth.
			shape("M146 10Q172 0 198 10L194 16L188 32L180 15H164L156 32L150 16z", "#ffffff"),
	);

	/** It comes out below her hem, wide, and curls up to its tip. */
	const tail = picture(
		"snake tail",
		330,
		190,
		() =>
			shape(
				"M10 20Q90 40 130 110Q190 150 236 126Q276 98 246 66Q226 46 208 66Q206 20 252 28Q312 48 304 112Q284 186 190 186Q60 182 10 60z",
				"#4f8c42",
			) +
			shape(
				"M10 20Q90 40 130 110Q190 150 236 126Q276 98 246 66Q226 46 208 66Q210 30 250 36Q300 54 292 108Q272 168 186 166Q70 162 10 50z",
				"#7cc25c",
			) +
			line("M110 140Q140 156 180 158Q264 158 284 104", "#d8e88a", 10) +
			[112, 150, 190].map((x, i) => disc(x, [118, 138, 146][i] ?? 0, 8, "#4f8c42")).join(""),
	);

	/** Sewn on wherever the dress has given way, and not in its colour. */
	const patches = picture("patches on a dress", 300, 200, () => {
		const patch = (x: number, y: number, turn: number, color: string, thread: string) =>
			at(
				x,
				y,
				box(-30, -27, 60, 54, color, 5) +
					line("M-14 -27V27M4 -27V27M-30 -8H30M-30 12H30", thread, 4) +
					line(
						"M-22 -34V-22M0 -34V-22M22 -34V-22M-22 22V34M0 22V34M22 22V34M-37 -12H-25M-37 10H-25M25 -12H37M25 10H37",
						"#5a4632",
						4,
					),
				1,
				turn,
			);
		return (
			patch(126, 40, -10, "#9a6b8f", "#b98ab0") +
			patch(52, 128, 12, "#5f86a0", "#86adc4") +
			patch(222, 122, -6, "#a8583c", "#cf8364") +
			// And here nobody has got round to it.
			shape(
				"M140 118L152 128L164 114L170 132L186 134L172 146L176 164L160 154L146 166L146 148L130 142L144 134z",
				"#54422f",
			)
		);
	});

	return {
		row: {
			configId: 4104,
			levelName: "降服蛇精",
			title: "打不过她？\n用12枚金币收买她！",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-10, 40], width: 720 },
		...itemScene(Level4104, {
			place: cave({ width: 1650, without: ["mouth"] }),
			things: () => [
				turning(
					"door",
					worn(door({ width: 200, height: 360, color: "#a08462" }), "broken"),
					door({ style: "palace", width: 220, height: 380 }),
				).at(-630, -170),
				// The rope goes up to the roof of the cave, also on a tall phone.
				thing("", rope({ width: 20, height: 400 })).at(-440, 712),
				turning("gourd", hung(gourd), hung(icon("bubble-tea", 130))).at(-440, 220),
				turning("cabinet", worn(cupboard({ width: 190, height: 150 })), shoes).at(-400, -170),
				turning("skull", icon("skull", 140), grinning).at(-480, -370),
				turning("photo", wanted, portrait).at(-205, 250),
				turning(
					"bed",
					worn(bed({ style: "old", width: 320, height: 180 })),
					bed({ width: 340, height: 210, blanket: "#ff9db8" }),
				).at(390, -170),
				turning("desk", dresser(true), dresser(false)).at(655, -170),
				turning("spider", web, knitting).at(600, 230),
				turning(
					"floor",
					hole({ width: 260, height: 90 }),
					carpet({ width: 330, height: 110, color: "#e8505b" }),
				).at(450, -350),
				thing("tail", tail).at(240, -284).scaled(1.12),
				person(
					"spirit",
					"woman",
					{ skin: "green", hair: "black", clothes: "gown", top: "#b5a27e", trim: "#94815f" },
					{
						idle: posing({ handL: [128, 66], handR: [122, 196], lean: 5, head: 4 }, { looks: "left" }),
						delighted: cheer(),
						charges: give({ thing: icon("receipt", 110), side: "left" }),
					},
					{
						body: { wears: goldChain() },
						skirt: { clothes: "gown", top: "red", trim: "gold" },
						face: { hat: painted },
					},
				)
					.at(84, -335)
					.scaled(1.4),
				on("spirit", area("face", 84, 129, 266, 234)),
				on("spirit", area("body", 84, -36, 230, 98)),
				on("spirit", area("skirt", 102, -195, 370, 300)),
				on("spirit", thing("patches", patches).at(90, -240)),
				on("spirit", thing("tongue", tongue).at(-42, 12).scaled(1.22)),
				person(
					"hero",
					"boy",
					{ clothes: "robe", top: "blue", holds: inTwoHands(icon("money-bag", 124), 0, 0.3) },
					{
						// He holds it up between her and himself.
						later: breathe(),
						idle: posing(
							{ handR: [96, 130], handL: [-40, 120], lean: 11, head: -4, legL: -14, legR: 14 },
							{ face: "fearful", watches: "up right", carries: true },
						),
						broke: shock({ look: { holds: undefined } }),
					},
				)
					.at(-232, -385)
					.scaled(1.05),
				// What lets the light in can be seen on tall screens only.
				area("roof", -170, 730, 180, 120),
				group(
					"endPop",
					// It hangs from the roof of the cave.
					thing("", cord()).at(-150, 405).scaled(1, 1.6),
					thing("", cord()).at(150, 405).scaled(1, 1.6),
					thing("", lantern()).at(-185, -115),
					thing("", lantern()).at(185, -115),
					thing("", signboard({ style: "plaque", width: 380, height: 120 })).holding(
						words("文明洞府", 60, [340, 90], 0xffffff, "text"),
					),
				)
					.at(150, 470)
					.hidden(),
			],
			tokens: tokens("coin", icon("coin", 92), 12),
			items: {
				body: {
					onto: ["body", "spirit"],
					hint: "拖一枚金币到她的领口",
					says: [["spirit", "金链子显脖子长？我是蛇，全身都是脖子！"]],
				},
				skirt: {
					// What sticks out of it is there for the same reason.
					onto: ["skirt", "tail"],
					hint: "拖一枚金币到她打补丁的裙子",
					says: [["spirit", "裙子真长，尾巴终于藏住了！"]],
				},
				bed: { hint: "拖一枚金币到右边的破床，别坐塌了", says: [["spirit", "三百年了，第一次躺平！"]] },
				spider: {
					hint: "拖一枚金币到右边墙上的蜘蛛，它也收钱",
					says: [["spider", "谢谢老板！以后我只织毛衣。"]],
				},
				photo: {
					hint: "拖一枚金币到墙上的通缉令，花钱消灾",
					says: [["spirit", "通缉令换成艺术照？算你有眼光！"]],
				},
				desk: { hint: "拖一枚金币到最右边的破梳妆台", says: [["spirit", "梳妆台！原来我长这样？……还行。"]] },
				floor: {
					hint: "拖一枚金币到右边地上的坑，小心脚下",
					says: [["spirit", "地毯真软，我的肚皮不凉了！"]],
				},
				cabinet: { hint: "拖一枚金币到左边的破柜子", says: [["spirit", "这么多鞋！回头我再变几只脚。"]] },
				gourd: { hint: "拖一枚金币到左边吊着的葫芦", says: [["spirit", "收妖的葫芦改装奶茶？三分糖！"]] },
				skull: {
					hint: "拖一枚金币到左边地上的骷髅，它也爱财",
					says: [["skull", "补了颗金牙，笑起来都贵了！"]],
				},
				face: { hint: "她的长舌头往上一拨，再拖一枚金币到她脸上" },
				door: { hint: "拖一枚金币到最左边的破门，别推" },
				tongue: {
					by: "up",
					says: [["spirit", "谢谢！五百年了，一直收不回来！"]],
				},
			},
			voices: { spirit: "woman", hero: "boy", spider: "monster", skull: "oldMan" },
			lines: {
				1: ["spirit", "嘶……正好，我还没吃晚饭！"],
				2: ["hero", "打是打不过的。不过，我有金币！"],
				16: ["spirit", "等等！……我舌头收不回来了！"],
				14: ["spirit", "家里这么干净，以后不吃人了。掉渣！"],
				31: ["spirit", "塞给我没用！看看我身上，看看我家！"],
				32: ["hero", "别给我！她又没说不吃有钱人。"],
				33: ["spirit", "天窗别补！我是冷血的，得晒太阳。"],
				15: ["spirit", "改开民宿！\n住一晚吗？\n……十三枚。"],
			},
		}),
	};
});
