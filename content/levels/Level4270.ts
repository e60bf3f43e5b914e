import { Level4270 } from "../../game/subLevelCode4/Level4270";
import {
	ail,
	beHit,
	breathe,
	cry,
	eat,
	handsOn,
	posing,
	shiver,
	shock,
	sulk,
	sweat,
	walk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { at, box, line, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { fridge, wallClock } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4270, () => {
	const mouthMask = picture(
		"mouth mask",
		120,
		70,
		() =>
			line("M20 18Q0 6 2 0M100 18Q120 6 118 0", "#dfeef5", 5) +
			box(14, 8, 92, 56, "#8fd0f0", 18) +
			line("M24 26H96M24 40H96", "#6db4d8", 4),
	);

	/** Those that she wears. */
	const flatShoes = picture("flat shoes", 120, 80, () =>
		[
			[0, 0],
			[14, 32],
		]
			.map(([x, y]) =>
				at(
					x,
					y,
					shape("M4 30Q2 8 18 8Q34 26 62 22Q100 22 104 36Q104 44 94 44H14Q4 44 4 30z", "#e8434f") +
						shape("M14 14Q32 30 60 26L52 32Q28 34 12 24z", "#8e2431"),
				),
			)
			.join(""),
	);

	/** One leg on its way to the mouth, and the other hand at all the rest. */
	const reaches = posing(
		{ lean: -5, head: -10, handL: [18, 96], handR: [122, 104], swing: 112 },
		{ face: "loving", watches: "right", carries: true },
	);

	const sighs = posing(
		{ lean: 6, head: 8, handL: [18, 96], handR: [62, 168] },
		{ face: "sad", watches: "left" },
	);

	return {
		row: {
			configId: 4270,
			levelName: "减肥监督员",
			title: "他又想吃夜宵！让他一口也吃不下",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4270, {
			place: kitchen({ time: "night", only: ["window"], ownLamp: true }),
			things: (acts) => [
				motto("管住嘴，迈开腿", "blue"),
				thing("", wallClock({ size: 120 })).at(245, 455),
				// All the light there is comes out of it.
				thing(
					"fridge",
					shining(fridge({ width: 210, height: 430, open: true }), {
						...LAMPLIGHT,
						reach: 1500,
						strength: 0.9,
					}),
				).at(245, 80),
				person(
					"nan",
					"man",
					{ clothes: "tunic", top: "sky", build: "fat", holds: icon("poultry-leg", 120) },
					{
						...acts("nan"),
						idle: reaches,
						// By then he has lost half of his appetite.
						later: sighs,
						leaves: walk({ face: "sad" }),
						peeps: breathe({ face: "sad" }),
						full: breathe({ face: "happy" }),
					},
					{ zhen_tou: { holds: icon("teddy-bear", 130) } },
				)
					.at(120, -250)
					.scaled(1.22),
				area("his shoes", 120, -232, 190, 60),
				thing("shui", icon("sweat-droplets", 170)).at(80, 238).above(1).hidden(),
				person(
					"nv",
					"woman-red-hair",
					{ clothes: "tunic", top: "mint", shoes: "none" },
					{
						idle: handsOn(
							posing({ lean: 20, head: 8, legL: -4, legR: 26 }, { face: "desperate", watches: "right" }),
							{ left: [14, -118], right: [24, -84] },
						),
						"4270_13": eat({ thing: icon("hamburger", 110) }),
						// He is to be seen, too.
						caught: posing(
							{ lean: 6, head: 5, handL: [62, 190], handR: [116, 96] },
							{ face: "shocked", thing: icon("hamburger", 110), side: "left" },
						),
					},
					{ wazi: { shoes: "sky" }, xie: { shoes: "red" } },
				)
					.at(-140, -250)
					.scaled(1.22),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				cactus: {
					look: "cactus",
					lands: { at: [312, 324], size: 96 },
					plays: shock,
					hint: "先给他来点绿色的",
					says: "凉拌仙人掌？……我喝水吧。",
				},
				mianju: {
					look: mouthMask,
					lands: { at: [-20, 269], size: 108, on: "nan", part: "head" },
					plays: sulk(),
					hint: "嘴被挡住，就没法吃",
					says: "戴着口罩怎么吃？……哦，就是不让吃。",
				},
				qiu: {
					look: "soccer-ball",
					lands: { at: [318, -215], size: 90 },
					plays: sweat(),
					hint: "想吃？先跑两圈",
					says: "跑两圈才能吃一口？那我不饿了。",
				},
				xie: {
					look: flatShoes,
					lands: { at: [-318, -212], size: 92 },
					plays: ail(),
					hint: "她脚上穿了一天的",
					says: "这……这是臭豆腐味的？",
				},
				wazi: {
					look: icon("socks", 110),
					lands: { at: [-250, -214], size: 70 },
					plays: ail(),
					hint: "脱了鞋，还有更厉害的，一双",
					says: "毛肚！……等等，这是袜子？！",
				},
				shuitong: {
					look: "bucket",
					lands: { at: [-18, -206], size: 84 },
					plays: shiver(),
					hint: "泼醒他",
					says: "哗——！醒了，醒了！",
				},
				fly: {
					look: "fly",
					lands: { at: [146, 64], size: 52, on: "nan", part: "handR" },
					plays: beHit(),
					hint: "鸡腿上如果停着一只……",
					says: "鸡腿上有苍蝇！它先吃了！",
				},
				hedgehog: {
					look: "hedgehog",
					lands: { at: [322, 212], size: 92 },
					plays: shock,
					hint: "圆圆的、带刺的“水果”",
					says: "榴莲？……它怎么在看我？",
				},
				xiangshui: {
					look: "lotion-bottle",
					lands: { at: [-318, -192], size: 90 },
					plays: ail(),
					hint: "给鸡腿喷一点",
					says: "茉莉花味的鸡腿……我吐了。",
				},
				chart: {
					look: "chart-increasing",
					lands: { at: [96, 474], size: 122 },
					plays: cry(),
					hint: "让他看看，这个月涨了多少",
					says: "这是股票吗？……是我的体重？！",
				},
				fridge: { by: "tap" },
				"his shoes": { by: "tap" },
				hanbao: { look: "hamburger", plays: eat, says: "就看看，就看看……啊呜！" },
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				26: ["nan", "汉堡？……你是来帮谁的？"],
				1: ["nan", "就吃一口夜宵，明天再减肥……"],
				13: ["nan", "我不吃了，我去睡觉！"],
				14: effect("pop", "4270_try"),
				15: effect("eat", "4270_bite"),
				16: effect("clap", "4270_won"),
				17: ["nv", "他终于睡了！……冰箱，我来啦！"],
				19: ["nan", "……给我留一口！"],
				18: ["nv", "一口？你连盒子都吃了！"],
				22: ["nv", "站了一天……我的鞋都捂出味了，脱下来准吓人。"],
				23: ["nv", "关门、抢走都没用！得让他不想吃！"],
				24: ["nv", "鞋脱了还不够？袜子我也穿了一天！"],
				25: ["nan", "我的鞋？不臭，我从来不走路。"],
				21: ["nv", "给他！减肥的又不是我。"],
				20: ["nv", "给我？……我才不饿。（咕噜——）"],
			},
		}),
	};
});
