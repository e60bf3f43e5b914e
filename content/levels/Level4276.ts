import { Level4276 } from "../../game/subLevelCode4/Level4276";
import { adore, breathe, cheer, dance, drink, hug, phone, posing, shiver, shock } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, disc, line, picture, shape, times } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import {
	airConditioner,
	cordPlug,
	curtain,
	downJacket,
	fanHeater,
	handWarmer,
	socket,
	windowFrame,
} from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { frost, heatSign } from "../scene/cold";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4276, () => {
	const WARM_AIR = picture({ name: "warm air", flies: true }, 220, 110, () =>
		times(4, (i) => line(`M${24 + i * 56} 2q-18 26 0 52t-4 50`, "#ff9a4a", 9)),
	);
	/** Both feet go in, and its cord lies beside it. */
	const BOOT = picture(
		"foot warmer",
		230,
		110,
		() =>
			line("M176 84Q210 96 226 70", "#59606b", 7) +
			shape("M20 60Q20 18 92 18Q168 18 172 60L178 100H12z", "#b05fc0") +
			box(8, 84, 174, 22, "#8a4499", 11) +
			times(7, (i) => disc(32 + i * 20, 30 - 10 * Math.sin((Math.PI * i) / 6), 14, "#fff6e4")),
	);
	const GLOWING = picture({ name: "glow of a foot warmer", flies: true }, 230, 130, () =>
		[glow(96, 70, 110, 60, "#ff8a3d", 0.7), line("M50 78q10 -14 20 0t20 0t20 0t20 0", "#ff5a2d", 7)].join(""),
	);
	/** From the socket down to the floor, and to her feet. */
	const CORD = picture(
		"cord in the socket",
		340,
		380,
		() =>
			line("M312 34V270Q310 348 220 350Q120 356 26 368", "#59606b", 7) +
			box(291, 8, 42, 44, "#b05fc0", 9) +
			box(298, 14, 28, 9, "#cf8adb", 4),
	);
	/** It comes at the end of the month. */
	const BILL = picture(
		{ name: "electricity bill", tells: true },
		150,
		200,
		() =>
			shape("M6 6H144V194L126 184L108 194L90 184L72 194L54 184L36 194L18 184L6 194z", "#ffffff") +
			shape("M82 22L58 62H76L66 96L98 52H80L92 22z", "#ffb52a") +
			line("M26 116H124M26 136H124", "#c6ccd4", 7) +
			line("M26 160H124", "#e2374a", 13),
	);

	return {
		row: {
			configId: 4276,
			levelName: "屋里比外面冷",
			title: "没有暖气的冬天！\n用九个办法让她暖起来",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4276, {
			place: bedroom({ only: [], time: "night", seed: 1 }),
			things: (acts) => [
				twoLooks(
					"chuang",
					windowFrame({ width: 230, height: 250, time: "night", sun: false }),
					windowFrame({ width: 230, height: 250, sun: false }),
				).at(-220, 300),
				thing("tai_yang", icon("sun", 88)).at(-166, 334),
				thing("yueliang", icon("full-moon", 74)).at(-176, 322),
				twoLooks(
					"chuanglian",
					curtain({ width: 290, height: 310, color: "#7fb3e6" }),
					curtain({ width: 290, height: 310, open: true, color: "#7fb3e6" }),
				).at(-220, 300),
				area("drawn", -220, 300, 290, 310),
				area("corner", 250, -130, 190, 280),
				thing("yang_guang", softLight("sunshine", 760, 760, "#ffcf6a", 0.6))
					.at(-200, 240)
					.hidden(),
				higher(thing("kongtiao", airConditioner({ width: 250, height: 104 })).at(220, 440), 90),
				higher(thing("konftiaokai", WARM_AIR).at(220, 330), 90).hidden(),
				// On a tall phone she is larger, and would cover what it says.
				higher(heatSign(-4).at(212, 230), 90),
				thing("chazuo", socket()).at(322, 60),
				thing("cord", CORD).at(180, -100).hidden(),
				frost(),
				person(
					"nv",
					"woman",
					{ clothes: "tunic", top: "pink", pattern: "dots", young: true },
					{
						...acts("nv"),
						idle: shiver({ face: "freezing" }),
						recovers: breathe({ face: "calm" }),
						sweats: phone({ face: "scared" }),
						warm: cheer(),
						reads: posing({ handL: [60, 60], handR: [140, 112] }, { face: "shocked", thing: BILL }),
						chills: posing({ handL: [60, 60], handR: [140, 112] }, { face: "freezing", thing: BILL }),
					},
					{ yifu: { clothes: "shirt", top: "orange", trim: "#c25f14", pattern: "stripes", build: "fat" } },
				)
					.at(-64, -262)
					.scaled(1.25),
				thing("gou after", icon("dog", 170)).at(-214, -206).hidden(),
				thing("", BOOT).at(-74, -262),
				thing("nuanjiao", GLOWING).at(-90, -262).hidden(),
			],
			tray: { columns: 6 },
			speaker: "nv",
			items: {
				chuanglian: { by: "tap", onto: "drawn" },
				yueliang: {
					by: "tap",
					onto: ["chuang", "yueliang", "tai_yang"],
					plays: adore(),
					hint: "先点开蓝窗帘，再点月亮",
					says: "月亮下班，太阳上班！晒一晒！",
				},
				gou: {
					look: icon("dog", 150),
					at: [-282, -200],
					plays: hug,
					hint: "地上的狗拖给她，抱一抱",
					says: "快来暖脚！……你鼻子也是冰的！",
				},
				bei: {
					look: "hot-beverage",
					plays: drink,
					hint: "冒热气的杯子给她",
					says: "热可可！肚子先活过来了！",
				},
				kongtiao: {
					by: "tap",
					plays: dance(),
					hint: "点一下空调，开热风",
					says: "空调开热风！……天花板先暖和了。",
				},
				diannuan: {
					look: fanHeater(),
					onto: ["nv", "corner", "chazuo"],
					lands: { at: [236, -216], size: 170 },
					plays: adore(),
					hint: "电暖器给她",
					says: "电暖器！今晚我跟它过。",
				},
				yifu: {
					look: downJacket(),
					plays: cheer,
					hint: "羽绒服给她穿上",
					says: "羽绒服！我在家，穿得比出门多。",
				},
				nuanbaobao: {
					look: handWarmer(),
					onto: ["nv", "chazuo"],
					lands: { at: [0, 130], size: 74, on: "nv" },
					plays: shock({ face: "happy" }),
					hint: "粉色的圆暖宝宝给她贴上",
					says: "暖宝宝贴上！我像个充电宝。",
				},
				shouji: {
					look: "mobile-phone",
					plays: phone(),
					hint: "手机给她，打给妈妈",
					says: "妈，我不冷……什么？你到楼下了？！",
				},
				chatou: {
					look: turned(cordPlug("#b05fc0"), -90, 110, 70),
					at: [88, -276],
					onto: ["chazuo", "nv"],
					plays: dance(),
					hint: "地上的紫插头，拖到墙上的插座",
					says: "暖脚宝通电！脚丫子复活了！",
				},
			},
			voices: { nv: "woman" },
			lines: {
				1: ["nv", "外面五度，屋里零下四度！我要不要出去暖和暖和？"],
				10: ["nv", "我穿秋裤了！真的！（急出汗了）"],
				12: ["nv", "二十三度！春天来啦！"],
				13: effect("whoosh", "4276_curtain"),
				14: effect("bark", "4276_dog"),
				15: effect("pour", "4276_cup"),
				16: effect("ding", "4276_ac"),
				17: ["nv", "咦，电费单？……三千？！"],
				19: ["nv", "月亮背后，谁在发光？"],
				18: ["nv", "我的心……又凉了。"],
			},
		}),
	};
});
