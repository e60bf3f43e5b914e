import { CODE, Level4180 } from "../../game/subLevelCode4/Level4180";
import { drawEyes, posing, shake, still, work } from "../kit/figures";
import { drawHand } from "../kit/figures/hands";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import {
	at,
	box,
	disc,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	recolored,
	shape,
	times,
} from "../kit/shapes";
import { BULB } from "../kit/shining";
import { goldIngot } from "../kit/things/goldIngot";
import { nurseCap } from "../kit/things/nurseCap";
import { slot, ui } from "../kit/ui";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { on } from "../scene/landing";
import { motto } from "../scene/motto";
import { shoulders } from "../scene/nearFace";
import { moving, person } from "../scene/people";
import { bubble, twoLooks, view } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4180, () => {
	/** The face from near: its picture is that wide and that high. */
	const SIZE = 740;
	const [SKIN, HAIR, STRAND] = ["#ffdcbf", "#d9dce3", "#b9bfcc"];
	const face = (eyes: "up" | "smiling" | "round") =>
		picture(`toothless face ${eyes}`, SIZE, SIZE, () =>
			[
				disc(370, 62, 62, HAIR) + line("M330 40Q370 12 410 40M322 66Q370 36 418 66", STRAND, 6),
				line("M286 96L456 40", "#e2574f", 12) + disc(458, 40, 15, "#ffcf4a"),
				oval(370, 360, 368, 312, HAIR),
				shape(
					"M370 104Q600 104 690 300Q742 440 690 560Q640 700 490 724Q370 744 250 724Q100 700 50 560Q-2 440 50 300Q140 104 370 104z",
					SKIN,
				),
				// She is round: her cheeks and her chin turn away from the light.
				glow(150, 560, 90, 130, "#e59a72", 0.45) + glow(590, 560, 92, 130, "#d98a64", 0.55),
				glow(370, 180, 230, 80, "#fff3e2", 0.8),
				...[1, -1].map((side) =>
					at(
						370,
						0,
						`<g transform="scale(${side} 1)">${
							shape("M0 84Q190 70 318 300Q340 250 300 190Q220 60 0 60z", HAIR) +
							line("M40 76Q190 96 284 226M90 74Q216 104 300 250", STRAND, 6) +
							line("M186 236l26 -8M188 250l28 4", "#e9b28f", 6) +
							glow(226, 292, 96, 66, "#ff8f7a", 0.6) +
							line("M86 286Q130 306 178 280", "#eab48f", 6) +
							line("M286 330Q330 380 322 460", "#eab48f", 7)
						}</g>`,
					),
				),
				...[38, 702].map((x) => oval(x, 318, 34, 54, SKIN) + oval(x, 318, 17, 32, "#f0bd9a")),
				// Her earring hangs from it.
				line("M22 350V374", "#f0b429", 7) + disc(22, 350, 7, "#ffd978"),
				line("M318 136Q370 124 422 136M330 156Q370 146 410 156", "#f0bd9a", 6),
				at(370, 254, drawEyes(eyes, STRAND), 24),
				shape(
					"M350 216Q346 256 322 274Q308 300 338 304Q370 322 402 304Q432 300 418 274Q394 256 390 216z",
					"#f0b08a",
				) +
					glow(370, 278, 34, 24, "#fbd3b4", 0.9) +
					oval(347, 300, 10, 5, "#b56a4c") +
					oval(393, 300, 10, 5, "#b56a4c"),
				shape(
					"M26 452Q34 340 190 326Q300 296 370 330Q440 296 550 326Q706 340 714 452Q712 560 600 610Q370 662 140 610Q28 560 26 452z",
					"#d9646f",
				),
				line("M110 364Q200 330 300 324M180 606Q370 644 560 606", "#f4a3a8", 9) +
					line("M270 690Q370 712 470 690", "#e2a27c", 7),
				shape(
					"M46 452Q56 356 200 346Q370 326 540 346Q684 356 694 452Q690 546 588 590Q370 634 152 590Q50 546 46 452z",
					"#8f2436",
				),
				// Far back it gets dark, and the uvula hangs there.
				glow(370, 440, 250, 110, "#3a0a18", 0.85) +
					shape("M340 352Q350 400 356 426Q370 448 384 426Q390 400 400 352z", "#d9566c") +
					oval(364, 418, 5, 8, "#f7a9b5") +
					oval(370, 548, 190, 60, "#e8677a") +
					faint(0.5, line("M250 520Q300 502 344 502", "#ffd3da", 10)) +
					line("M370 500V580", "#cf5468", 8),
				shape(
					"M92 376Q130 350 200 346Q370 326 540 346Q610 350 648 376Q660 396 632 396Q370 372 108 396Q80 396 92 376z",
					"#ff9db0",
				),
				// What the teeth have left behind: a bump each.
				times(
					7,
					(i) =>
						oval(142 + i * 76, 390 - 5 * (3 - Math.abs(i - 3)), 33, 20, "#ff9db0") +
						oval(142 + i * 76, 570 + 5 * (3 - Math.abs(i - 3)), 33, 20, "#ff9db0") +
						line(`M${130 + i * 76} ${578 + 5 * (3 - Math.abs(i - 3))}h20`, "#ffc3cf", 6),
				),
				faint(0.7, line("M130 366Q180 354 236 352M430 346Q500 346 560 356", "#ffffff", 8)) +
					shape("M112 564Q370 588 628 564Q644 572 588 590Q370 634 152 590Q96 572 112 564z", "#ff9db0"),
			].join(""),
		);

	/** Where the gums have a gap, counted from the middle of the face: the upper teeth, and the lower ones. */
	const tooth = (i: number) => (i < 8 ? slotAt((i - 3.5) * 71, -26, 106) : slotAt((i - 11) * 76, -162, 106));

	/** Two earphones look out of their open case. */
	const earbuds = picture(
		"case of earphones",
		92,
		112,
		() =>
			box(8, 10, 76, 44, "#3f6fae", 16) +
			box(15, 17, 62, 34, "#2b4f82", 11) +
			[-1, 1]
				.map(
					(side) =>
						box(46 + side * 15 - 5, 36, 10, 34, "#e4eaf2", 5) +
						oval(46 + side * 18, 34, 13, 12, "#ffffff") +
						oval(46 + side * 26, 33, 5, 7, "#8793a5"),
				)
				.join("") +
			box(5, 58, 82, 50, "#5b93d8", 18) +
			box(14, 64, 46, 7, "#a9cdf5", 4),
	);
	/** So soft that it needs no teeth. She holds it up herself. */
	const cottonCandy = picture(
		"cotton candy",
		260,
		720,
		() =>
			// A little darker than her dress, before which it is.
			box(80, 390, 100, 360, "#6d40ae", 34) +
			box(88, 394, 84, 360, "#8450c9", 30) +
			box(74, 384, 112, 40, "#b993ee", 18) +
			box(122, 200, 16, 180, "#e8c79a", 6) +
			at(130, 344, drawHand(SKIN, 1, "fist", 0), 3.4, 180) +
			(
				[
					[130, 90, 78, "#ffb3d1"],
					[66, 130, 58, "#ffc6dd"],
					[194, 128, 60, "#ffa3c7"],
					[104, 190, 56, "#ffb3d1"],
					[164, 186, 54, "#ffc6dd"],
					[122, 128, 56, "#ffd9e8"],
				] as const
			)
				.map(([x, y, radius, color]) => disc(x, y, radius, color))
				.join("") +
			line("M84 96Q120 60 160 92M96 160Q140 186 184 150", "#ffffff", 7),
	);

	/** What she is to find at home: a bulb on its flex, and father's cup on a shelf. */
	const flex = picture(
		"flex",
		40,
		450,
		() => box(18, 0, 4, 430, "#5f4a3a") + box(8, 418, 24, 28, "#5f4a3a", 5),
	);
	const bulb = picture({ name: "hanging bulb", flies: true, shines: BULB }, 90, 90, () =>
		at(45, 45, hang(icon("light-bulb", 90), 0, 0), 1, 180),
	);
	const mount = picture(
		{ name: "sword's board", furnishes: true },
		116,
		132,
		() =>
			shape("M8 8H108V76Q100 112 58 126Q16 112 8 76z", "#9a6238") +
			shape("M20 20H96V74Q90 100 58 112Q26 100 20 74z", "#b9793f"),
	);
	const ledge = picture("ledge", 130, 14, () => box(0, 0, 130, 14, "#b5713f", 5));

	const SAFE = 120;
	const safe = (open: boolean) =>
		picture(`safe ${open}`, SAFE, SAFE, () =>
			[
				box(12, 100, 20, 20, "#3f4a60", 4),
				box(88, 100, 20, 20, "#3f4a60", 4),
				box(0, 0, SAFE, 110, "#5f6f8f", 16),
				box(12, 12, 96, 86, open ? "#2c3445" : "#8b9cbc", 10),
				open ? box(0, 6, 26, 98, "#8b9cbc", 8) : disc(72, 55, 20, "#dfe8f5") + disc(72, 55, 9, "#5f6f8f"),
				open ? "" : box(20, 34, 26, 40, "#ffe27a", 3),
			].join(""),
		);

	/** The safe's door: a display, twelve keys, and the code, since grandma forgets it. */
	const safeDoor = picture(
		"door of the safe",
		440,
		640,
		() =>
			box(0, 0, 440, 640, "#8b9cbc", 24) +
			box(40, 20, 360, 96, "#ffe27a", 6) +
			box(40, 136, 360, 90, "#22303f", 14),
	);
	const KEYS = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "delect", "0", "yes"];
	const SIGNS: Readonly<Record<string, string>> = { delect: "删", yes: "开" };
	const key = (name: string, i: number) =>
		taps(
			thing(name, slot(112, 84)).at(((i % 3) - 1) * 124, 18 - Math.floor(i / 3) * 94),
			Level4180,
			"keyBoard",
		).holding(words(SIGNS[name] ?? name, 50, [90, 70], ui.text));

	const pearls = picture("pearl necklace", 120, 110, () =>
		times(15, (i) => {
			const turn = (i * Math.PI) / 7.5;
			return (
				disc(60 + 44 * Math.sin(turn), 52 + 40 * Math.cos(turn), 11, "#d8d3e6") +
				disc(58 + 44 * Math.sin(turn), 50 + 40 * Math.cos(turn), 8, "#ffffff")
			);
		}),
	);
	const doorHandle = picture(
		"door handle",
		130,
		90,
		() =>
			box(4, 4, 40, 82, "#b9822c", 10) +
			box(9, 9, 12, 72, "#f6d27a", 6) +
			box(24, 24, 100, 22, "#d9a03c", 11) +
			box(32, 28, 84, 7, "#ffe6a0", 4) +
			disc(24, 66, 7, "#5f4a2a"),
	);
	/** What is left of a dinosaur, in its stone. */
	const fossil = picture(
		"fossil",
		120,
		120,
		() =>
			shape("M14 22L52 6L104 18L116 64L98 108L44 116L8 88z", "#8f7a66") +
			shape("M18 24L52 11L99 22L110 64L94 102L46 109L14 84z", "#c2ab8c") +
			at(
				20,
				20,
				recolored(markup(icon("sauropod", 84)), () => "#7d6650"),
			) +
			line("M36 64Q44 54 58 56T84 74M48 56V72M57 56V76M66 60V78M75 66V80", "#f7edd8", 5),
	);
	/** A straight one with two edges and a tassel, as heroes have it. */
	const sword = picture("sword with a tassel", 130, 130, () =>
		at(
			78,
			65,
			line("M0 62Q-20 66 -22 84", "#e0463f", 4) +
				shape("M-27 80H-17L-13 108H-31z", "#e0463f") +
				shape("M0 -84L9 -68V28H-9V-68z", "#b4c0d0") +
				shape("M0 -84V28H-9V-68z", "#eef3f8") +
				box(-5, 30, 10, 28, "#7a2f2a", 4) +
				line("M-5 38H5M-5 46H5", "#e9b25a", 3) +
				shape("M-25 20Q0 34 25 20L21 36Q0 42 -21 36z", "#f0b94a") +
				disc(0, 31, 5, "#3fae8a") +
				disc(0, 62, 8, "#f0b94a"),
			0.8,
			40,
		),
	);
	/** A stone in gold, on a hook. */
	const earring = picture(
		"earring",
		64,
		90,
		() =>
			line("M32 34V18Q32 4 44 6Q52 10 48 20", "#f0b429", 5) +
			shape("M14 34H50L60 50L32 86L4 50z", "#f0b429") +
			hang(icon("gem-stone", 50), 32, 58),
	);
	const walnut = picture(
		"walnut",
		110,
		110,
		() =>
			shape("M55 4Q104 10 102 60Q98 106 55 106Q12 106 8 60Q6 10 55 4z", "#b98250") +
			line("M55 6Q60 56 55 104", "#7d5230", 7) +
			line(
				"M40 18Q18 34 34 50T24 84M72 18Q94 34 76 52T88 84M40 64Q46 78 38 94M72 66Q64 80 74 94",
				"#8f6038",
				5,
			),
	);
	const tap = picture(
		"water tap",
		120,
		120,
		() =>
			box(6, 44, 86, 28, "#9fb0c0", 10) +
			box(10, 48, 78, 8, "#e6eef5", 4) +
			shape("M72 44H96Q112 50 112 72V96H84V74H72z", "#8797a8") +
			box(42, 18, 12, 28, "#8797a8") +
			box(20, 8, 56, 16, "#e2574f", 8) +
			shape("M98 100Q108 112 98 118Q88 112 98 100z", "#5fc0ee"),
	);

	return {
		row: {
			configId: 4180,
			levelName: "奶奶补牙",
			title: "晚上要吃喜糖！\n找15样硬东西当牙",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [0, 70], width: 740 },
		...itemScene(Level4180, {
			place: kitchen({ only: [] }),
			things: () => [
				motto("牙好胃口好"),
				thing("", ledge).at(318, 144),
				shoulders("body", "#9a6be0"),
				moving("nainai", face("up"), {
					bites: shake({ length: 0.5 }),
					laughs: shake({ length: 0.8, shows: face("smiling") }),
					stares: still({ shows: face("round") }),
				})
					.at(0, -278)
					.scaled(0.86)
					.holding(
						// The teeth move with the mouth.
						group(
							"BONE_NODES",
							group(
								"BONE:root",
								group(
									"BONE:body",
									group(
										"ya",
										Array.from({ length: 15 }, (_, i) => tooth(i)),
									).at(0, 0.2 * SIZE),
								),
							),
						),
					),
				person(
					"hu_shi",
					"woman",
					{ clothes: "uniform", top: "white", bottom: "white", trim: "sky", hat: nurseCap },
					{
						idle: posing({ handL: [40, 60], handR: [74, 176] }, { face: "startled", watches: "up right" }),
						works: work(),
					},
				)
					.at(-306, -264)
					.scaled(0.5),
				on("nainai", area("hairpin", 52, 315, 150, 80)),
				thing("candy", cottonCandy).at(560, -436).scaled(0.74).turned(12).hidden(),
				thing("", mount).at(-305, 310),
				thing("", flex).at(-300, 710),
				thing("", ledge).at(302, 262),
				thing("", ledge).at(300, 403),
				twoLooks("baoxiangui", safe(false), safe(true)).at(300, 470),
				view(
					"mimasuo",
					"guan",
					safeDoor,
					"",
					words(`密码${CODE}，别告诉别人`, 32, [340, 60], ui.text).at(0, 232),
					words("", 60, [340, 80], "#8ff0a4", "text").at(0, 119),
					...KEYS.map(key),
				),
			],
			tray: { columns: 5 },
			onto: "nainai",
			speaker: "nainai",
			bubbles: [bubble("nainai", 0, 392)],
			items: {
				baojian: {
					look: sword,
					at: [-305, 310],
					hint: "墙上的宝剑拖到奶奶嘴里，爷爷不用了",
					says: "宝剑当虎牙！看谁还敢欺负我。",
				},
				jiezhi: { look: "ring", hint: "戒指给奶奶，当颗小牙", says: "戒指！你爷爷求婚那天，我差点吞了它。" },
				xianglian: {
					look: pearls,
					hint: "珍珠项链给奶奶，够白",
					says: "珍珠项链！我小时候的牙就这么白。",
				},
				erhuan: {
					look: earring,
					at: [-300, 8],
					hint: "奶奶耳朵上的耳环，拖到她嘴里",
					says: "会发光！晚上吃东西不用开灯。",
				},
				pangxie: { look: "crab", hint: "螃蟹给奶奶，自带钳子", says: "螃蟹牙，自己会嚼！……哎，别夹舌头！" },
				shitou: { look: "rock", hint: "石头给奶奶，够硬", says: "石头，结实！口感像你妈做的馒头。" },
				jiangbei: {
					look: "trophy",
					at: [302, 312],
					hint: "架子上的奖杯给奶奶，爸爸不知道",
					says: "长跑冠军的奖杯！嚼起来特别持久。",
				},
				huashi: { look: fossil, hint: "恐龙化石给奶奶，肯定耐用", says: "恐龙化石！它比我大……几岁。" },
				menbashou: {
					look: doorHandle,
					hint: "门把手给奶奶，门先别关",
					says: "门把手！以后叫我闭嘴，先敲门。",
				},
				dengpao: {
					look: bulb,
					worn: icon("light-bulb", 92),
					at: [-300, 452],
					hint: "左上角的灯泡给奶奶",
					says: "灯泡！我一笑，全村都亮了。",
				},
				hetao: {
					look: walnut,
					hint: "核桃给奶奶，别让她咬",
					says: "以前咬不动你，现在你帮我咬别人！",
				},
				shubiao: { look: "computer-mouse", hint: "电脑鼠标给奶奶", says: "鼠标！双击——咬两下。" },
				erjicang: {
					look: earbuds,
					at: [318, 206],
					hint: "奖杯底下的蓝色耳机盒，拖到奶奶嘴里",
					says: "嘴里在放歌！是我年轻时那首。",
				},
				shuilongtou: { look: tap, hint: "水龙头给奶奶，先关紧", says: "水龙头！难怪一说喜糖，我就流口水。" },
				haungjin: {
					look: goldIngot,
					at: [306, 470],
					hint: "点保险柜，输入672474，按“开”，再把黄金给奶奶",
					says: "黄金！大金牙！这才叫福气！",
				},
				baoxiangui: { by: "tap" },
				guan: { by: "tap" },
				hairpin: { by: "tap" },
			},
			voices: { nainai: "oldWoman" },
			lines: {
				1: ["nainai", "隔壁结婚，发喜糖！可我的牙……漏风！"],
				2: ["nainai", "齐啦！喜糖呢？给我来一把！"],
				19: ["nainai", "那是门上的，开不了柜子！"],
				20: ["nainai", "这根不行！拔了，头发就散啦！"],
				18: ["nainai", "……怎么是棉花糖？！"],
			},
		}),
	};
});
