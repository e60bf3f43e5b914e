import { Level4001 } from "../../game/subLevelCode4/Level4001";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	cry,
	fret,
	keeping,
	littleArm,
	pulledDown,
	shock,
	sulk,
	vanish,
	wave,
	wig,
} from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import {
	at,
	box,
	disc,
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
import { effect } from "../kit/sounds";
import { clothesStand, eyeDrops, tweezers } from "../kit/things";
import { hairTonic } from "../kit/things/hairTonic";
import { kettle } from "../kit/things/utensils";
import { level } from "../level";
import { banner } from "../scene/banner";
import { moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { thing } from "../scene/thing";
import { taps } from "../scene/toolkit";

export default level(Level4001, () => {
	/** A pot with a carrot that has looked out of it for three thousand years: one hand on the rim, one held out for rain. */
	const sprout = picture("sprout", 240, 330, () =>
		[
			// They lean away from the gate.
			at(30, -8, mirrored(140, markup(icon("herb", 140)))),
			// The hand that is held up.
			littleArm(
				[
					[180, 194],
					[216, 190],
					[208, 146],
				],
				{ color: "#e8812a", hand: "#f58f35", grasp: "open", thumb: -1 },
			),
			across(
				[
					[0, "#ffb45c"],
					[0.35, "#f88f2e"],
					[0.75, "#e8761c"],
					[1, "#b9530f"],
				],
				(fill) => shape("M48 236Q40 106 120 104T192 236z", fill),
			),
			// Wrinkles run around it, as on any old root.
			line(
				"M54 176q14 7 28 4M160 184q14 4 28 -3M92 118q16 7 34 2M140 122q10 4 20 0M54 206q10 5 20 3",
				"#c9610f",
				5,
			),
			line("M54 181q14 7 28 4M92 123q16 7 34 2", "#ffc27a", 2.5),
			faint(0.5, oval(78, 142, 10, 20, "#ffd9a0")),
			disc(96, 164, 16, "#ffffff") + disc(144, 164, 16, "#ffffff"),
			disc(99, 157, 9, "#4a2c18") + disc(147, 157, 9, "#4a2c18"),
			disc(102, 153, 3, "#ffffff") + disc(150, 153, 3, "#ffffff"),
			line("M78 142q11 -11 26 -6M136 136q14 -5 25 6", "#a8500c", 6),
			oval(120, 195, 13, 9, "#7a2f12") + oval(120, 200, 8, 4.5, "#f2857a"),
			across(
				[
					[0, "#d68a5e"],
					[0.3, "#c06c44"],
					[0.75, "#a4552f"],
					[1, "#7a3a20"],
				],
				(fill) => shape("M28 222H212L190 322Q188 328 180 328H60Q52 328 50 322z", fill),
			),
			faint(0.35, shape("M32 242H208L205 256H35z", "#5a2612")),
			line("M60 276l20 12l20 -12l20 12l20 -12l20 12l20 -12", "#e7a67c", 6),
			line("M60 282l20 12l20 -12l20 12l20 -12l20 12l20 -12", "#7d3c20", 2.5),
			line("M158 300l10 10l-5 14", "#6d3219", 3),
			across(
				[
					[0, "#e8a377"],
					[0.3, "#d3814f"],
					[0.8, "#b0602f"],
					[1, "#8a4424"],
				],
				(fill) => box(18, 208, 204, 36, fill, 10),
			),
			line("M28 213H206", "#f6c49c", 4),
			// The other one holds on to the rim.
			line("M50 206V222M61 204V224M72 206V222", "#d9701c", 10),
			line("M49 205V218M60 203V220M71 205V218", "#f79a45", 5),
		].join(""),
	);

	/** Closes the round gate of the courtyard. */
	const gate = picture(
		"gate",
		420,
		376,
		() =>
			shape("M3 376V210A207 207 0 0 1 417 210V376z", "#a83226") +
			line("M210 2V374", "#8f2a20", 8) +
			line("M30 122Q120 150 210 84Q300 150 390 122", "#ffd9e4", 6) +
			[
				[210, 82, 84],
				[300, 132, 66],
				[120, 132, 66],
			]
				.map(([x, y, size]) => hang(icon("pink-heart", size), x, y))
				.join("") +
			times(2, (i) => disc(182 + i * 56, 182, 12, "#f5b730")),
	);

	const slices = picture("cucumber slices", 150, 150, () =>
		times(
			3,
			(i) =>
				disc(40 + i * 36, 50 + (i % 2) * 50, 36, "#5cb85c") +
				disc(40 + i * 36, 50 + (i % 2) * 50, 28, "#d6f0b0"),
		),
	);
	const puff = picture(
		"powder puff",
		150,
		150,
		() =>
			disc(75, 60, 56, "#e2648c") +
			disc(75, 60, 44, "#dff1f8") +
			line("M52 66L78 38M70 76L94 50", "#ffffff", 7) +
			disc(75, 100, 44, "#ffe3cf") +
			disc(66, 90, 20, "#fff3e8") +
			line("M58 108Q75 94 92 108", "#ff9db8", 9),
	);
	const bleach = picture(
		"bleach",
		150,
		150,
		() =>
			box(58, 8, 34, 26, "#3f8fd0", 6) +
			shape("M56 34H94Q116 44 116 66V128Q116 142 102 142H48Q34 142 34 128V66Q34 44 56 34z", "#b9d3e6") +
			box(34, 72, 82, 42, "#3f8fd0") +
			disc(75, 93, 14, "#ffffff"),
	);
	/** What somebody without muscles wears. */
	const muscles = picture(
		"muscle vest",
		150,
		150,
		() =>
			shape("M22 10H50Q75 34 100 10H128L136 132Q75 150 14 132z", "#f2b98a") +
			line("M75 44V128M30 66Q52 84 74 66M76 66Q98 84 120 66M44 98H106M46 116H104", "#c9835a", 6),
	);
	const suit = picture(
		"black suit",
		130,
		130,
		() =>
			shape("M38 8L12 24L2 92L24 97L29 62V124H101V62L106 97L128 92L118 24L92 8z", "#3b3550") +
			shape("M44 8H86L65 66z", "#ffffff") +
			shape("M58 16H72L69 27L76 52L65 68L54 52L61 27z", "#e23b3b") +
			line("M40 8L65 68L90 8", "#262138", 6) +
			disc(65, 88, 4, "#ffd27a") +
			disc(65, 106, 4, "#ffd27a"),
	);
	/** Of stone, as in old gardens, and laid for two. */
	const teaTable = picture("tea for two", 250, 300, () =>
		[
			across(
				[
					[0, "#c9c4ba"],
					[0.4, "#aaa59b"],
					[1, "#767067"],
				],
				(fill) => shape("M78 176H172Q160 230 188 296H62Q90 230 78 176z", fill),
			),
			oval(125, 172, 122, 30, "#8b857b"),
			oval(125, 160, 122, 30, "#d5d0c6"),
			faint(0.4, oval(104, 155, 84, 17, "#ffffff")),
			faint(
				0.2,
				oval(78, 164, 34, 8, "#3a3228") + oval(190, 166, 34, 8, "#3a3228") + oval(136, 154, 30, 8, "#3a3228"),
			),
			hang(icon("bouquet", 96), 128, 120),
			hang(icon("teacup-without-handle", 70), 66, 138),
			hang(icon("teacup-without-handle", 70), 190, 140),
		].join(""),
	);
	const leaves = icon("herb", 140);
	/** Nobody has watered them since he came out. */
	const wilted = picture(
		"wilted leaves",
		230,
		110,
		() =>
			line("M112 108Q104 44 150 32Q182 28 190 50M110 88Q92 32 52 40Q40 44 38 56", "#7d8f36", 8) +
			(
				[
					[38, 52, 8, "#a3a83f"],
					[78, 34, 14, "#8da33c"],
					[146, 32, -4, "#a3a83f"],
					[190, 46, -12, "#8da33c"],
				] as const
			)
				.map(([x, y, turn, color]) =>
					at(
						x,
						y,
						shape("M0 0Q26 18 2 58Q-24 20 0 0z", color) + line("M0 4Q5 24 2 48", "#6f7d2c", 3),
						1,
						turn,
					),
				)
				.join(""),
	);
	const rope = picture("rope", 150, 110, () =>
		times(3, (i) => line(`M14 ${24 + i * 30}Q75 ${44 + i * 30} 136 ${24 + i * 30}`, "#c9a15a", 11)),
	);

	return {
		row: {
			configId: 4001,
			levelName: "千年萝卜精",
			title: "萝卜修炼三千年，今天相亲！\n把他变帅",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
			isAi: 1,
		},
		card: { at: [-70, 40], width: 610 },
		...selectScene(Level4001, {
			place: courtyard({ only: ["wall", "gate", "rocks"] }),
			things: (acts) => [
				banner("一个萝卜一个坑", 60, 690),
				person(
					"nv",
					"princess",
					{ clothes: "gown", top: "pink" },
					{ idle4001_20: sulk({ face: "shocked" }), idle4001_21: adore() },
					{ ears: { animal: "rabbit-face", hat: pulledDown(icon("crown", 100), 14) } },
				)
					.at(60, -140)
					.scaled(1)
					.hidden(),
				thing("door", gate).at(0, 80),
				taps(
					moving("zhubaobao", sprout, { idle: breathe(), idle4001_2: vanish({ length: 1 }) })
						.at(-160, -350)
						.scaled(1.75),
					Level4001,
					"tug",
					"",
					{ anyhow: true },
				),
				thing("stand", clothesStand()).at(285, -110).hidden(),
				thing("stool", teaTable).at(238, -270),
				person(
					"nan",
					"man-bald",
					{ clothes: "tunic", top: "orange", skin: "orange", hat: leaves },
					{ ...acts("nan"), worries: keeping(fret(), { handR: [62, 52] }) },
					{
						wilted: { hat: wilted },
						"4fa": { hat: wig("man") },
						"5fa": { hat: combined(icon("deciduous-tree", 230), [icon("bird", 84), 0, 20]) },
						"6fa": { hat: undefined },
						"7tou": { face: "crying" },
						"8tou": { face: "sick" },
						"9tou": { face: "winking" },
						"10guangze": { pattern: "flowers", wears: icon("butterfly", 90) },
						"11body": { trim: "green" },
						"12hongdian": { pattern: "dots", trim: "red" },
						"13daoshang": { face: "scared" },
						"14huanggua": { face: "content" },
						"15xueban": { face: "tearful" },
						"17shengzi": { wears: rope },
						"17body": { wears: muscles },
						"18body": { holds: icon("rose", 140) },
						"19body": { clothes: "suit", top: "black", trim: "red" },
					},
				)
					.at(-172, -190)
					.scaled(0.66)
					.hidden(),
			],
			speaker: "nan",
			questions: [
				{
					hint: "下雨的云拖给花盆里的萝卜，淋个透",
					found: { look: icon("cloud-with-rain", 300), at: [-165, 372], onto: "zhubaobao" },
				},
				{
					hint: "石桌上的卷轴给萝卜小伙，长长功力",
					found: { look: icon("scroll", 130), at: [238, -140], onto: "nan" },
				},
				{
					hint: "选“水壶”，浇浇他头上的叶子",
					asks: "我的叶子都蔫了，见不得人……",
					choices: [
						{ look: kettle(), says: "浇浇水……叶子变头发了！" },
						{ look: hairTonic(), plays: shock(), says: "长过头了！上面有鸟在叫！" },
						{ look: "razor", plays: cry(), says: "光了……三千年的叶子啊！" },
					],
				},
				{
					hint: "选“拳击手套”，别躲",
					asks: "脸软塌塌的，怎么像男子汉？",
					choices: [
						{ look: eyeDrops(), plays: cry(), says: "滴多了！我停不下来了！呜——" },
						{ look: puff, says: "咳咳！粉吸进去了……" },
						{
							look: "boxing-glove",
							plays: wave({ face: "winking" }),
							says: "咚！……咦，脸打方了，有棱有角！",
						},
					],
				},
				{
					hint: "选“牛奶”，一口闷",
					asks: "我还是矮了一点。",
					choices: [
						{ look: "lotion-bottle", says: "香喷喷的……蝴蝶都来了！" },
						{ look: "glass-of-milk", says: "咕咚咕咚……我又长高了！" },
						{ look: bleach, says: "洗出红点点了！我像草莓！" },
					],
				},
				{
					hint: "选“黄瓜片”，敷敷脸",
					asks: "脸好干，笑都笑不动……",
					choices: [
						{ look: "kitchen-knife", says: "拿走！萝卜最怕这个！" },
						{ look: slices, says: "黄瓜表哥，对不起了……真水灵！" },
						{ look: tweezers(), says: "哎哟！那不是毛，是我的根！" },
					],
				},
				{
					hint: "选“雌黄酒”，壮壮胆",
					asks: "腿在抖，不敢进去！",
					choices: [
						{ look: "knot", says: "勒出腰了……也勒出萝卜汁了。" },
						{ look: muscles, says: "八块腹肌！……是海绵的，还掉渣。" },
						{ look: "sake", says: "嗝！幸好不是雄黄的，差点现原形！我去摘花！" },
					],
				},
				{ hint: "衣架上的西装给他，去相亲", found: { look: suit, at: [285, -85], onto: "nan" } },
			],
			voices: { nv: "woman", nan: "man" },
			lines: {
				1: ["", "花盆里有根萝卜，修炼了三千年，还没出过土。"],
				2: ["", "今天它要相亲！对象在门后等着。"],
				17: ["", "拔不动！土都干裂了。"],
				3: ["nan", "我成精啦！……怎么这么矮？"],
				4: ["nan", "三千年的功力，长！"],
				5: ["nan", "好，现在把我打扮帅一点！"],
				10: ["nan", "穿上西装！开门吧！"],
				12: ["nan", "早知道，就不出土了……"],
				13: ["nan", "其实……我是一根萝卜。"],
				14: ["nv", "太好了！我是兔子精。"],
				15: ["nan", "……那你，吃过午饭了吗？"],
				16: ["nv", "哇！好……好香的小伙子！"],
				410: ["nv", "你头上……有只鸟在下蛋？"],
				411: ["nv", "你的叶子呢？我就是冲叶子来的！"],
				412: ["nv", "我还没拒绝你呢，你哭什么？"],
				413: ["nv", "你一说话，脸就掉粉？"],
				415: ["nv", "阿嚏！你香得我头晕……"],
				417: ["nv", "怎么一股游泳池的味道？"],
				418: ["nv", "你抖什么？我有那么吓人吗？"],
				420: ["nv", "你眼睛怎么红红的？像我表哥。"],
				421: ["nv", "相亲……你绑着绳子来？"],
				422: ["nv", "你的肌肉……在掉渣？"],
				101: effect("thunder", "4001_rain"),
			},
		}),
	};
});
