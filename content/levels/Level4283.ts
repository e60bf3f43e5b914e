import { Level4283 } from "../../game/subLevelCode4/Level4283";
import { animalEye } from "../kit/animalEye";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import {
	adore,
	cheer,
	dance,
	faint,
	give,
	type HeadName,
	hop,
	posing,
	shake,
	shiver,
	shock,
	still,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bathtub, board, curtain, hairDryer, inductionCooker, kettle, lookingIn } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { thermometer } from "../scene/thermometer";
import { area, group, thing } from "../scene/thing";

export default level(Level4283, () => {
	/** A shower at the end of its pipe, which comes out of the wall. */
	const pipe = picture(
		"shower on its pipe",
		150,
		170,
		() =>
			line("M140 10V40Q140 60 120 60H70", "#a9b6c4", 12) +
			box(124, 0, 26, 14, "#8795a5", 5) +
			shape("M30 92Q34 52 70 52T110 92z", "#c3cfda") +
			box(24, 88, 92, 12, "#8795a5", 6) +
			line("M40 110V134M58 110V148M76 110V138M94 110V150", "#7cc6ee", 6),
	);
	/** He does what he can: it runs into the tub. */
	const pouring = byHandle(
		picture(
			"teapot that pours",
			190,
			250,
			() =>
				line("M28 104Q16 126 16 176", "#8fd6f2", 14) +
				line("M25 108Q13 128 13 172", "#dff5fd", 5) +
				at(104, 74, hang(icon("teapot", 150), 0, 0), 1, -28),
		),
		0.34,
		-0.3,
	);
	/** He looks in, and is not ashamed. */
	const giraffeHead = picture(
		"head of a giraffe",
		200,
		260,
		() =>
			shape("M70 128H138L158 260H58z", "#f0b64a") +
			disc(92, 214, 15, "#b5702c") +
			disc(130, 196, 13, "#b5702c") +
			disc(122, 244, 14, "#b5702c") +
			line("M78 50V14M124 50V14", "#d9982f", 11) +
			disc(78, 13, 11, "#6d4326") +
			disc(124, 13, 11, "#6d4326") +
			shape("M58 66Q20 40 8 66Q26 90 60 84zM144 66Q182 40 194 66Q176 90 142 84z", "#e0a03a") +
			shape("M54 62Q60 34 101 34Q142 34 148 62L144 122Q156 176 101 178Q46 176 58 122z", "#f6c35a") +
			oval(101, 146, 48, 34, "#fbe0ad") +
			disc(84, 138, 5, "#8a5a35") +
			disc(118, 138, 5, "#8a5a35") +
			line("M80 156Q101 172 122 156", "#8a5a35", 5) +
			animalEye(76, 85, 17, { looks: [0.6, 0.8] }) +
			animalEye(126, 85, 17, { looks: [0.6, 0.8] }),
	);
	/** He looks in as long as the curtains are drawn aside. */
	const windowWith = (open: boolean) =>
		combined(
			picture({ name: "place for curtains", flies: true }, 296, 270, () => ""),
			[lookingIn({ width: 250, height: 226 }, [giraffeHead, 0, -34]), 0, 2],
			[curtain({ width: 296, height: 250, open }), 0, 0],
		);
	/** Far too little for a lady of her size. */
	const toiletries = picture(
		{ name: "bottles on a shelf", furnishes: true },
		170,
		100,
		() =>
			box(8, 30, 40, 70, "#f0a0b8", 9) +
			box(18, 12, 20, 20, "#ffffff", 4) +
			box(14, 52, 28, 26, "#fff3e6", 4) +
			box(38, 48, 36, 52, "#ffe08a", 10) +
			box(47, 36, 18, 14, "#c98f4a", 4) +
			box(100, 58, 62, 42, "#7cc0dc", 8) +
			box(106, 40, 50, 20, "#f4f7fa", 8),
	);
	/** A bulb on a cord that is longer than any screen is high. */
	const shining = picture(
		{ name: "bulb on its cord", flies: true },
		150,
		1160,
		() =>
			box(72, 0, 6, 1040, "#7b6a5c") +
			disc(75, 1090, 66, "#fff8dc") +
			at(75, 1084, hang(icon("light-bulb", 120), 0, 0), 1, 180),
	);

	/** What warms the water is given to her, or goes into the tub; he passes on what he gets. */
	const INTO = ["nv", "yugang", "nan"];
	/** Some of it may come from above. */
	const OVER = [...INTO, "up"];

	const HEATER = picture(
		"immersion heater",
		100,
		130,
		() =>
			line("M50 30V6", "#3a3f4a", 7) +
			box(30, 26, 40, 34, "#e0463f", 8) +
			line("M40 60V118M60 60V118", "#8b94a3", 7) +
			times(4, (i) => line(`M26 ${74 + i * 14}Q50 ${86 + i * 14} 74 ${74 + i * 14}`, "#ff8a3d", 8)),
	);
	const LIGHTER = picture(
		"lighter",
		90,
		130,
		() =>
			hang(icon("fire", 46), 34, 24) +
			// Its flint wheel, and the lever for the gas.
			disc(62, 56, 12, "#59657a") +
			disc(62, 56, 5, "#c3cddb") +
			box(62, 62, 20, 9, "#e0463f", 4) +
			box(18, 46, 34, 28, "#aab4c2", 4) +
			box(25, 53, 20, 6, "#59657a", 3) +
			box(16, 70, 60, 58, "#3f8fd0", 9) +
			box(22, 88, 48, 34, "#8fd0f5", 6) +
			box(24, 74, 8, 46, "#d6efff", 4),
	);

	/** They have waited at the door, the nearest ones last. */
	const SISTERS: readonly (readonly [HeadName, number, number, number])[] = [
		["woman-red-hair", 36, -400, 0.62],
		["woman-curly-hair", 245, -450, 0.7],
		["woman-blonde-hair", -265, -470, 0.74],
		["woman", -110, -500, 0.8],
		["girl", 120, -560, 0.8],
	];

	return {
		row: {
			configId: 4283,
			levelName: "洗澡水凉了",
			title: "洗澡水凉了，她冻坏了！\n快让水热起来",
			time: 180,
			tipType: "E",
		},
		card: { at: [20, 0], width: 700 },
		...itemScene(Level4283, {
			place: bathroom({ only: [], freeCorners: true }),
			things: (acts) => [
				motto("美人出浴", "old"),
				moving("chuang_hu", windowWith(true), {
					idle4283_6: still({ shows: windowWith(false) }),
				})
					.at(-220, 302)
					.inSight(),
				thing("", board({ width: 190 })).at(180, 200),
				thing("", toiletries).at(180, 256),
				thing("deng stays", shining).at(208, 1000).hidden(),
				thing("linyu stays", pipe).at(-10, 330).hidden(),
				area("up", 20, 330, 170, 300),
				thermometer("wenduji", 12).at(325, 60),
				person(
					"nv",
					"woman",
					{ clothes: "towel", top: "white", shadow: false },
					{
						...acts("nv"),
						idle: shiver({ face: "freezing" }),
						chilly: shiver({ face: "worried" }),
						warm: posing({ handL: [64, 96], handR: [44, 90] }, { face: "friendly" }),
						unseen: posing({ handL: [64, 96], handR: [44, 90], head: 5 }, { face: "shy" }),
						"4283_15": cheer(),
					},
				)
					.at(-165, -248)
					.scaled(1.08),
				// Behind the rim, so that the water runs in.
				person(
					"nan",
					"man-red-hair",
					{ clothes: "apron", top: "sky", holds: pouring, holdsIn: "left" },
					{
						idle: posing(
							{ handL: [104, 262], handR: [72, 60], lean: 4, head: -4 },
							{ face: "desperate", looks: "left" },
						),
						idle4283_9: give({ thing: icon("bucket", 130), side: "left", face: "happy" }),
						idle4283_12: give({ thing: icon("rose", 110), side: "left", face: "shy" }),
						// Nothing runs out of it any more.
						"4283_15": faint({ thing: icon("teapot", 130) }),
					},
				)
					.at(236, -240)
					.scaled(1.02),
				thing("yugang", bathtub({ width: 520, height: 240, foam: true })).at(-100, -150),
				group(
					"chai",
					[-190, -100, -10].map((x) => thing("", icon("wood", 80)).at(x, -264)),
				).hidden(),
				group(
					"huo_miao",
					[-145, -55].map((x) => thing("", icon("fire", 84)).at(x, -236)),
				).hidden(),
				group(
					"meimei",
					SISTERS.map(([head, x, y, size], i) =>
						person(`mei${i}`, head, { clothes: "towel", top: "white" }, { idle: hop() })
							.at(x, y)
							.scaled(size),
					),
				).hidden(),
			],
			tray: { columns: 6 },
			speaker: "nv",
			items: {
				linyu: {
					onto: OVER,
					look: "shower",
					plays: cheer({ thing: null }),
					hint: "花洒给浴缸里的她，冲热水",
					says: "淋浴！……先凉后热，吓我一跳！",
				},
				chuifeng: {
					onto: OVER,
					look: hairDryer("#7fc4ee", "right"),
					plays: shake({ thing: null }),
					lands: { at: [-318, -45], size: 84 },
					hint: "吹风机给浴缸里的她",
					says: "吹热风！我的刘海呢？我有刘海吗？",
				},
				redekuai: {
					onto: INTO,
					look: HEATER,
					plays: shock({ thing: null }),
					lands: { at: [100, -40], size: 110 },
					hint: "红色电热棒放进浴缸，水热得快",
					says: "热得快！\n我的脚，缩得更快！",
				},

				chuanglian: {
					by: "tap",
					onto: "chuang_hu",
					hint: "点一下窗户，把窗帘拉上",
					says: "窗帘拉好了！长颈鹿，别踮脚了！",
				},
				huoji: {
					onto: INTO,
					look: LIGHTER,
					plays: adore({ thing: null }),
					hint: "木柴拖到浴缸，再拖打火机去点着",
					says: "下面点火？……真香……谁香？我？！",
				},

				diancilu: {
					onto: INTO,
					look: inductionCooker(),
					lands: { at: [60, -262], size: 120 },
					plays: dance({ thing: null }),
					hint: "黑色电磁炉拖到浴缸，塞在底下",
					says: "电磁炉？要不要再放点火锅底料？",
				},

				shui: {
					onto: OVER,
					look: "bucket",
					plays: cheer({ thing: null }),
					hint: "蓝色水桶拖到浴缸，加热水",
					says: "热水来了！……你怎么提了三里路？",
				},

				shenyou: {
					onto: INTO,
					look: "lotion-bottle",
					plays: adore({ thing: null }),
					lands: { at: [-50, -45], size: 84 },
					hint: "粉色瓶子的精油拖到浴缸",
					says: "精油！水热不热不知道，我滑进去了！",
				},

				muchai: { look: "wood", onto: INTO },
				penhuo: {
					onto: INTO,
					look: "dragon-face",
					plays: shake({ thing: null }),
					lands: { at: [-322, -240], size: 130 },
					hint: "绿色小火龙给她，对着浴缸喷火",
					says: "小火龙，喷水！……不对，喷火！",
				},

				meigui: {
					onto: INTO,
					look: "rose",
					lands: { at: [40, -48], size: 92 },
					plays: adore(),
					hint: "玫瑰给浴缸里的她，撒花瓣",
					says: "玫瑰！好吃……我是说，好闻。",
				},
				deng: {
					look: "light-bulb",
					onto: OVER,
					plays: cheer({ thing: null }),
					hint: "灯泡给浴缸里的她，挂头顶上",
					says: "浴霸全开！我像一颗卤蛋。",
				},
				shuihu: {
					onto: OVER,
					look: kettle(),
					plays: adore({ thing: null }),
					hint: "盘里的红水壶给她，添点热水",
					says: "来壶热的……啊，耳朵都暖了！",
				},
			},
			voices: { nv: "woman", nan: "boy" },
			lines: {
				1: ["nv", "水是凉的，窗外还有人看！我一身鸡皮疙瘩！"],
				14: ["nan", "水温四十度！请慢慢享受！"],
				15: effect("splash", "4283_shower"),
				16: effect("wind", "4283_dryer"),
				17: effect("whoosh", "4283_curtain"),
				18: effect("fire", "4283_candle"),
				19: effect("fire", "4283_fire"),
				21: ["nan", "光有火？拿什么烧？"],
				25: ["nv", "柴有了！可我还凉着！"],
				23: ["nan", "柴都放好了，先点火！"],
				24: ["nv", "还有点凉飕飕的……谁在窗外？！"],
				20: ["nv", "洗好了！下一位是我妹妹……"],
				22: ["nv", "们。"],
			},
		}),
	};
});
