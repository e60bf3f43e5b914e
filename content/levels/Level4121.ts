import { Level4121 } from "../../game/subLevelCode4/Level4121";
import { brim } from "../kit/brim";
import { faced } from "../kit/faced";
import {
	adore,
	cheer,
	eat,
	greet,
	hug,
	phone,
	posing,
	pull,
	rage,
	shake,
	shock,
	sweat,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { airConditioner, lookingIn } from "../kit/things";
import { iceLolly } from "../kit/things/iceLolly";
import { washbowl } from "../kit/things/washbowl";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4121, () => {
	const cold = airConditioner({ width: 430, height: 170 });
	/** It has hung up its nightcap. */
	const dozes = picture(
		"sleeping air conditioner",
		430,
		250,
		() =>
			at(0, 40, markup(faced(cold, "asleep", -20, 26, 9))) +
			// It sits on the upper edge, and its tip hangs down at the side.
			shape("M76 6Q8 -2 10 84Q30 40 70 42z", "#4a78c8") +
			shape("M30 48Q34 2 76 2Q118 4 122 48z", "#5f8fe0") +
			line("M54 14Q46 26 46 40M78 8V40M100 16Q106 28 106 40", "#86adee", 5) +
			line("M32 45H122", "#ffd24a", 15) +
			disc(15, 90, 15, "#ffd24a") +
			at(300, 0, markup(icon("zzz", 110))),
	);
	const heats = picture(
		"hot air",
		430,
		250,
		() =>
			at(0, 40, markup(faced(cold, "happy", -20, 26, 9))) +
			[70, 180, 290].map((x, i) => at(x, 160 - (i % 2) * 8, markup(icon("fire", 90)))).join(""),
	);
	const frame = { width: 290, height: 320, sky: ["#ff9a4a", "#ffe08a"] } as const;
	const street = lookingIn(frame, [icon("sun-with-face", 270), -20, 30]);
	const oven = lookingIn(
		frame,
		[icon("sun-with-face", 390), 0, 20],
		[icon("fire", 110), -80, -110],
		[icon("fire", 110), 90, -110],
	);

	/** He has been standing there for a while. */
	const sweatPuddle = picture(
		"puddle of sweat",
		330,
		70,
		() =>
			oval(150, 38, 148, 30, "#9fd6ee") + oval(276, 52, 50, 14, "#9fd6ee") + oval(120, 30, 84, 12, "#d3eefa"),
	);
	/** It is meant for a fever. */
	const coolingPatch = picture(
		"cooling patch",
		130,
		64,
		() =>
			box(0, 0, 130, 64, "#7cc7ea", 26) +
			box(7, 6, 116, 50, "#c4ecfb", 22) +
			line("M52 30H78M65 17V43M56 21L74 39M74 21L56 39", "#5aa9d6", 5),
	);
	/** Somebody has had a bite, and it drips. */
	const wetTowel = picture(
		"wet towel",
		130,
		96,
		() =>
			shape("M10 40Q65 -6 120 40L126 90H96L92 58Q65 40 38 58L34 90H4z", "#ffffff") +
			line("M7 68L37 68M93 68L123 68", "#5fa8e0", 9) +
			line("M30 34Q65 8 100 34", "#e3edf5", 6),
	);
	/** Both ends hang down before him. */
	const towelRoundNeck = picture(
		"towel round his neck",
		118,
		130,
		() =>
			shape("M16 4Q59 34 102 4L116 24Q110 60 112 126H78L80 48Q59 58 38 48L40 126H6Q8 60 2 24z", "#ffffff") +
			line("M8 104H39M79 104H111", "#5fa8e0", 9) +
			line("M14 22Q59 54 104 22", "#e3edf5", 6),
	);
	/** What he has on, as it hangs there afterwards. */
	const hook = () =>
		line("M75 40V26Q75 12 86 14Q96 18 88 28", "#8a5a35", 7) + line("M75 40L20 74H130z", "#b97840", 9);
	const hanger = picture("hanger", 150, 190, hook);
	const hungShirt = picture(
		"shirt on a hanger",
		150,
		190,
		() =>
			hook() +
			shape("M50 52L75 66L100 52L142 84L126 112L112 102V184H38V102L24 112L8 84z", "#6cc4f5") +
			line("M50 52L75 70L100 52", "#4f9fd0", 7) +
			line("M75 78V178", "#4f9fd0", 4),
	);
	/** Grandfather's taste. */
	const blossoms = picture("blossoms", 150, 340, () =>
		[49, 75, 101].map((x, i) => hang(icon("cherry-blossom", 32), x, i % 2 ? 286 : 270)).join(""),
	);

	/** He is about to melt. */
	const begs = posing(
		{ crouch: 26, legL: -14, legR: 12, lean: -9, head: -9, handR: [138, 208], handL: [30, 104] },
		{ face: "wailing", looks: "right" },
	);

	return {
		row: {
			configId: 4121,
			levelName: "空调坏了",
			title: "四十度，空调罢工了！\n用12样东西给他降温",
			time: 180,
			tipType: "E",
		},
		card: { at: [10, 245], width: 820 },
		...itemScene(Level4121, {
			place: room({ wall: "#ffd9a8", only: [] }),
			isFixed: true,
			things: (acts) => [
				motto("冬冷夏热", "wood"),
				moving("chuang_hu", street, { "4121_3": shake({ shows: oven }) }).at(-215, 70),
				higher(moving("kong_tiao", dozes, { "4121_14": shake({ shows: heats }) }).at(145, 285), 70),
				area("curtain", -290, 690, 170, 300),
				twoLooks("hanger", hanger, hungShirt).at(286, 214),
				thing("", sweatPuddle).at(8, -252),
				// He stands in it: its front comes before his feet.
				thing("xilianpen behind", washbowl()).at(8, -238).hidden(),
				person(
					"nan",
					"man-curly-hair",
					{ clothes: "shirt", top: "sky" },
					{ ...acts("nan"), later: sweat(), idle: begs, idle3: rage() },
					{ yifu: { clothes: "trunks", bottom: "red", wears: blossoms }, toufa: { head: "man-bald" } },
				)
					.at(10, -258)
					.scaled(1.36),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				shanzi: {
					look: "folding-hand-fan",
					plays: greet,
					hint: "扇子给他，先扇起来",
					says: "越扇越热！……是手臂在发热。",
				},
				chuanghu: {
					by: "tap",
					onto: "chuang_hu",
					plays: shock,
					hint: "点一下左边的窗户，透透气",
					says: "风进来了！……像吹风机。",
				},
				curtain: { by: "tap" },
				kong_tiao: { by: "tap" },
				xigua: {
					look: "watermelon",
					plays: eat,
					hint: "西瓜给他，不用吐籽",
					says: "第一口，最甜！剩下的，抱着睡。",
				},
				bingbang: {
					look: iceLolly("#ff7f9c", 140),
					plays: posing(
						{ handL: [40, 84], handR: [40, 84], lean: -7, head: 3, crouch: 10 },
						{ face: "scared" },
					),
					hint: "粉色冰棍给他，快！",
					says: "快吃！再不吃，就只剩棍了！",
				},
				diannao: {
					look: "laptop",
					plays: think(),
					lands: { at: [-262, -200], size: 135 },
					hint: "笔记本电脑给他，看看企鹅",
					says: "看南极的片子！……电脑比我还烫。",
				},
				shouji: {
					look: "mobile-phone",
					plays: phone({ face: "shocked" }),
					hint: "手机给他，有条消息很冷",
					says: "工资余额……嘶，心凉了半截。",
				},
				maojin: {
					look: wetTowel,
					plays: adore(),
					lands: { at: [0, 200], size: 136, on: "nan", part: "body", look: towelRoundNeck },
					hint: "白毛巾给他，围脖子上",
					says: "湿毛巾！嘶——冒烟了？",
				},
				shagnyi: {
					by: "tap",
					onto: "nan",
					plays: pull(),
					hint: "点一下他身上的蓝上衣，少穿一件",
					says: "脱一件，挂起来！……短裤是爷爷送的。",
				},
				tuisao: {
					look: coolingPatch,
					plays: cheer({ face: "happy" }),
					lands: { at: [0, 384], size: 84, on: "nan", part: "face" },
					hint: "带雪花的退烧贴给他，贴脑门",
					says: "退烧贴！……它自己先烧起来了。",
				},
				xiezhungshui: {
					look: "lotion-bottle",
					plays: hug({ thing: null }),
					hint: "粉色瓶子给他，抹脸上",
					says: "卸妆水！真凉……女朋友的，三百一瓶。",
				},
				jiandao: {
					look: "scissors",
					plays: cheer({ face: "shocked" }),
					hint: "剪刀给他，头发也捂得慌",
					says: "裤子不剪，剪头发！……谁让你剪光的？！",
				},
				xilianpen: {
					look: washbowl(),
					plays: cheer(),
					lands: { at: [8, -238], size: 330, look: brim(washbowl(), "#8fd3f0") },
					hint: "带花的洗脸盆给他，泡一泡",
					says: "洗脸盆泡脚！……今晚别用它洗脸。",
				},
			},
			voices: { nan: "man" },
			lines: {
				1: ["nan", "空调！你怎么睡着了？！"],
				2: ["nan", "修理师傅明天来……可我今天就熟了！"],
				5: ["nan", "拉上窗帘更闷！我要的是风！"],
				6: ["nan", "叫不醒！它说梦话都喊“下班”。"],
				7: ["nan", "衣架还空着……我身上怎么还穿着长袖？"],
				4: ["nan", "空调好了！……怎么吹热风？！"],
			},
		}),
	};
});
