import type { Picture } from "../../engine";
import { Level4166 } from "../../game/subLevelCode4/Level4166";
import {
	adore,
	breathe,
	comeIn,
	cry,
	dance,
	type HeadName,
	type Look,
	laugh,
	lowHat,
	type Motions,
	posing,
	rage,
	runOff,
	shock,
	sulk,
	sweat,
} from "../kit/figures";
import { type IconName, icon, iconBody } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { palace } from "../kit/places";
import { at, box, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { voice } from "../kit/sounds";
import { bananaPeel } from "../kit/things/bananaPeel";
import { consortHat, throne } from "../kit/things/court";
import { goldIngot } from "../kit/things/goldIngot";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { ridesOn } from "../scene/landing";
import { person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { tell } from "../scene/steps";
import { group, thing } from "../scene/thing";
import { accepts, draggable } from "../scene/toolkit";

export default level(Level4166, () => {
	/** What every cat in the palace hears. */
	const tin = picture(
		"tin of fish",
		110,
		110,
		() =>
			box(14, 18, 82, 80, "#c7d0dc", 10) +
			box(14, 34, 82, 48, "#3f8fd0") +
			oval(55, 20, 41, 13, "#e9eff5") +
			oval(55, 20, 33, 9, "#aab6c4") +
			hang(icon("fish", 56), 55, 58),
	);

	/** Two of them stand behind every throne. */
	const fan = picture(
		"palace fan",
		190,
		560,
		() =>
			box(89, 250, 12, 310, "#8a4a2c", 5) +
			shape("M95 4Q186 60 182 160Q170 244 95 262Q20 244 8 160Q4 60 95 4z", "#d8a03c") +
			shape("M95 20Q170 70 167 158Q156 230 95 246Q34 230 23 158Q20 70 95 20z", "#2f8f86") +
			[
				[95, 74, 21],
				[54, 122, 19],
				[136, 122, 19],
				[95, 150, 23],
				[62, 188, 17],
				[128, 188, 17],
			]
				.map(([x, y, r]) => oval(x, y, r, r * 1.2, "#7fd0b4") + oval(x, y + 3, r * 0.6, r * 0.75, "#3a4f9a"))
				.join("") +
			oval(95, 256, 34, 16, "#d8403a"),
	);

	/** Leads from the throne to the visitor's feet. */
	const runner = picture(
		"runner",
		640,
		680,
		() =>
			shape("M210 0H430L640 680H0z", "#f2c45a") +
			shape("M224 0H416L612 680H28z", "#d9433f") +
			shape("M240 0H400L570 680H70z", "#e2583f"),
	);

	/** The throne stands on it. */
	const dais = picture(
		{ name: "dais", stands: "firmly" },
		620,
		70,
		() =>
			box(30, 0, 560, 40, "#f0e2cc", 5) +
			box(0, 34, 620, 36, "#e3d2b8", 5) +
			shape("M210 0H410L430 70H190z", "#d9433f"),
	);

	/** A flower in the hair, and what she has under her nose since last night. */
	const moustache = lowHat(
		125,
		picture(
			"blossom and moustache",
			140,
			330,
			() =>
				at(25, 120, iconBody("blossom"), 2.8) +
				line("M70 308Q52 296 40 308T18 304M70 308Q88 296 100 308T122 304", "#3a2630", 11),
		),
	);

	/** Her feet don't reach the ground. */
	const footstool = picture(
		"footstool",
		230,
		64,
		() =>
			box(18, 30, 24, 34, "#b5762a", 6) +
			box(188, 30, 24, 34, "#b5762a", 6) +
			box(4, 22, 222, 24, "#d8a03c", 8) +
			box(10, 0, 210, 30, "#3f9a8c", 14) +
			line("M24 8H206", "#8fd0c0", 5),
	);

	/** One of the six, who come from the right and stand to the left of the throne. */
	const consort = (
		number: number,
		head: HeadName,
		color: Look["top"],
		flower: IconName | Picture,
		motions: Motions = {},
		skins: Record<string, Look> = {},
	) => {
		return person(
			`niang_niang_${number}`,
			head,
			{
				clothes: "robe",
				top: color,
				trim: "gold",
				hair: "black",
				hat: typeof flower === "string" ? icon(flower, 90) : flower,
			},
			{
				come: comeIn({ length: 1.2 }),
				go: runOff({ length: 1, face: "happy" }),
				idle: posing(
					{ handL: [16, 66], handR: [20, 72], lean: -5, head: -1, crouch: 12 },
					{ watches: "up right" },
				),
				flees: runOff({ length: 1, face: "crying" }),
				...motions,
			},
			skins,
		)
			.at(-232, -470)
			.scaled(1.14)
			.hidden();
	};

	/** The ingots pile up at her feet. */
	const heap = [
		[-68, -300],
		[4, -300],
		[76, -300],
		[-32, -262],
		[40, -262],
		[4, -224],
	] as const;

	/** What is lowest in the heap throws a shadow on the carpet. */
	const lying = picture(
		"ingot on the carpet",
		84,
		64,
		() => oval(42, 57, 36, 7, "#7d2a22") + at(0, 4, markup(goldIngot)),
	);

	/** They come from everywhere, and the first ones are at her feet: where, and how large. */
	const cats = [
		[34, -470, 140],
		[-310, -424, 140],
		[140, -425, 150],
		[-95, -440, 168],
		[285, -455, 170],
		[-208, -478, 112],
		[212, -486, 104],
	] as const;

	/** She has a butterfly on her hat. */
	const dowager = person(
		"dian",
		"old-woman",
		{
			clothes: "robe",
			top: "purple",
			trim: "gold",
			hat: consortHat,
			pose: "sits",
		},
		{
			idle: posing({ handL: [24, 58], handR: [96, 176], lean: -4, head: -7 }, { face: "sour" }),
			"4166_1_1": shock(),
			"4166_1_2": shock(),
			idle2: adore({ face: "content" }),
			"4166_28": laugh(),
			"is shocked": breathe({ face: "shocked" }),
		},
	)
		.at(0, -190)
		.scaled(1.5);

	return {
		row: {
			configId: 4166,
			levelName: "娘娘请安",
			title: "娘娘们来请安，个个有心事！\n六位，各缺一样东西",
			time: 300,
			tipType: "E",
		},
		card: { at: [10, 215], width: 748, after: 1 },
		...selectScene(Level4166, {
			place: palace({ without: ["steps"], wall: "#a9c4b4" }),
			things: (acts) => [
				thing("", runner).at(0, -530),
				thing("", dais).at(0, -205),
				[-1, 1].map((side) =>
					thing("", fan)
						.at(side * 222, 120)
						.turned(side * -9),
				),
				thing("", throne).at(0, 110).scaled(1.8),
				dowager,
				thing("", footstool).at(0, -216),
				ridesOn(thing("hu_die", icon("butterfly", 110)).at(80, 398), dowager),
				// She waits on the old lady, and hears all of it.
				person(
					"maid",
					"girl",
					{ clothes: "robe", top: "teal", trim: "gold" },
					{
						idle: posing(
							{ handL: [62, 96], handR: [22, 62], lean: 3 },
							{ mouth: "small", watches: "up left" },
						),
						shrinks: posing(
							{ handL: [84, 226], handR: [96, 170], lean: -8, head: -5, legR: 12 },
							{ face: "fearful", watches: "up left" },
						),
					},
				)
					.at(238, -470)
					.scaled(1.12),
				heap.map(([x, y], i) =>
					thing(`yuan_bao${i}`, i < 3 ? lying : goldIngot)
						.at(x, y)
						.hidden(),
				),
				consort(1, "woman", "red", "hibiscus", acts("niang_niang_1")),
				consort(2, "woman-red-hair", "green", "rose", acts("niang_niang_2")),
				consort(3, "woman-curly-hair", "sky", "cherry-blossom", acts("niang_niang_3")),
				consort(4, "woman-blonde-hair", "orange", "sunflower", acts("niang_niang_4")),
				consort(5, "woman", "mint", moustache, { idle: rage(), ...acts("niang_niang_5") }),
				accepts(
					consort(
						6,
						"woman-red-hair",
						"pink",
						"bouquet",
						{ ...acts("niang_niang_6"), "4166_26": dance() },
						{ hu_die: { hat: icon("butterfly", 130) } },
					),
					"hu_dieDarg",
					[tell(Level4166, "TriggerCall")],
					{ onlyOnce: false },
				),
				group(
					"mao",
					cats.map(([x, y, size]) => shadowUnder(x, y - 0.46 * size, 0.8 * size)),
					cats.map(([x, y, size], i) => thing("", icon(i % 2 ? "black-cat" : "cat", size)).at(x, y)),
				).hidden(),
				// It sits where it has sat all the time, and can be taken now.
				draggable(
					ridesOn(thing("hu_dieDarg", icon("butterfly", 110)).at(80, 398).hidden(), dowager),
					"hu_dieDarg",
					{
						drag: { isSuccessHide: true },
					},
				),
				thing("yuan_bao", goldIngot).at(-190, -90).hidden(),
			],
			questions: [
				{
					asks: [
						["niang_niang_1", "臣妾在减肥，一口也不能吃！"],
						["niang_niang_1", "可肚子夜里总唱歌，吵死了……"],
					],
					caption: "一口也不能吃，可肚子夜里总唱歌，吵死了……",
					hint: "选耳机，堵住耳朵",
					choices: [
						{ look: "pot-of-food", plays: cry(), says: "呜……这三天白饿了！" },
						{ look: "birthday-cake", says: "蛋糕！臣妾的腰带断了……" },
						{
							look: "headphone",
							plays: dance({ look: { hat: overHead(icon("headphone", 250)) } }),
							says: [
								["niang_niang_1", "戴上耳机，听不见了！"],
								["dian", "那肚子呢？"],
								["niang_niang_1", "还在唱，臣妾正好跟着跳！"],
							],
						},
					],
				},
				{
					asks: [
						["niang_niang_2", "太后，臣妾的猫丢了！"],
						["niang_niang_2", "有一种声音，它一听就来……"],
					],
					caption: "猫丢了。有一种声音，它一听就来……",
					hint: "选罐头，开饭啦",
					choices: [
						{ look: "bell", plays: cry(), says: "它捂着耳朵，跑得更远了！" },
						{ look: tin, plays: shock, says: "开罐头！来了七只，哪只是我的？" },
						{ look: "dog", says: "狗来了，猫上房了！" },
					],
				},
				{
					asks: [
						["niang_niang_3", "臣妾要在冰上跳舞给您看！"],
						["niang_niang_3", "可一上去就摔跤……"],
					],
					caption: "在冰上跳舞，一上去就摔跤……",
					hint: "选溜冰鞋，滑就对了",
					choices: [
						{ look: "ice-skate", plays: dance, says: "穿上溜冰鞋，摔跤就叫花样滑冰！" },
						{ look: bananaPeel(), says: "香蕉皮？摔得更花样了！" },
						{ look: "soap", says: "肥皂？臣妾滑出宫门啦！" },
					],
				},
				{
					asks: [
						["niang_niang_4", "臣妾写诗，一夜就写出一个字。"],
						["niang_niang_4", "“啊”……光念着没劲，怎么才好听？"],
					],
					caption: "诗里只有一个“啊”，怎么才好听？",
					hint: "选话筒，大声点",
					choices: [
						{ look: "teapot", plays: sulk, says: "喝完更精神，又写了一夜“啊”。" },
						{ look: "books", plays: sulk, says: "书上说，“啊”有五种写法……" },
						{
							look: "microphone",
							says: [
								["niang_niang_4", "啊——啊——！原来是首歌！"],
								["dian", "好听。离远点，更好听。"],
							],
						},
					],
				},
				{
					asks: [
						["niang_niang_5", "今天人人见了臣妾都笑！"],
						["niang_niang_5", "臣妾脸上到底有什么？"],
					],
					caption: "人人见了臣妾都笑，脸上到底有什么？",
					hint: "选镜子，自己看看",
					choices: [
						{ look: "folding-hand-fan", plays: cry(), says: "墨扇干了，洗不掉了！" },
						{ look: "paintbrush", says: "怎么又多了一撇？" },
						{
							look: "mirror",
							plays: breathe({ face: "shocked", thing: icon("mirror") }),
							says: "哦……是臣妾睡在砚台上了。",
						},
					],
				},
				{
					asks: [
						["niang_niang_6", "臣妾天生招蝴蝶！"],
						["niang_niang_6", "今天花蜜、香膏全试过，一只都没来……"],
					],
					caption: "花蜜、香膏全试过，一只蝴蝶都没来……",
					hint: "太后头上的蝴蝶，拖给穿粉衣的娘娘",
					choices: [
						{
							look: "honey-pot",
							plays: shock({ look: { hat: icon("honeybee", 130) } }),
							says: "招来的是蜜蜂！快跑！",
						},
						{ look: "fish", says: "又把猫招来了！" },
						{
							look: "lotion-bottle",
							plays: sweat({ face: "dazed", thing: icon("lotion-bottle") }),
							says: "太香了，臣妾自己先晕……",
						},
					],
				},
			],
			voices: {
				dian: "oldWoman",
				niang_niang_1: "woman",
				niang_niang_2: "woman",
				niang_niang_3: "girl",
				niang_niang_4: "woman",
				niang_niang_5: "woman",
				niang_niang_6: "girl",
			},
			lines: {
				1: ["dian", "哀家这只蝴蝶发卡，像不像真的？阿……"],
				2: ["dian", "又飞回来了？传六位娘娘！"],
				39: ["dian", "蝴蝶没来，太医先来了！"],
				36: ["niang_niang_6", "蝴蝶！它刚才躲在哪儿？"],
				37: ["dian", "哀家的发卡怎么飞了？"],
				38: ["dian", "六个元宝！下个月，请安改成每天。"],
				1001: voice("4166_sneeze", "阿嚏！", "oldWoman"),
			},
		}),
	};
});
