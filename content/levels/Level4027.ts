import { Level4027 } from "../../game/subLevelCode4/Level4027";
import {
	ail,
	cheer,
	cry,
	eat,
	faint,
	hop,
	laugh,
	posing,
	rage,
	shake,
	shiver,
	shock,
	sweat,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape, stand, times } from "../kit/shapes";
import { cupboard, fridge, jar, leeks, table, windowFrame } from "../kit/things";
import { devilPepper } from "../kit/things/devilPepper";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thermometer } from "../scene/thermometer";
import { group, thing } from "../scene/thing";

export default level(Level4027, () => {
	const pot = (soup: string) =>
		picture(`pot on its fire ${soup}`, 300, 190, () =>
			[
				box(60, 160, 180, 26, "#5b6470", 8),
				times(5, (i) =>
					shape(`M${76 + i * 34} 166q-14 -22 4 -40q2 14 12 16q10 8 0 24z`, i % 2 ? "#ffb52e" : "#ff7a3d"),
				),
				shape("M14 54H286Q282 146 226 150H74Q18 146 14 54z", "#8f99a6"),
				shape("M30 70Q40 132 84 140H74Q24 136 20 70z", "#c9d1da"),
				oval(150, 52, 138, 38, "#c9d1da"),
				oval(150, 54, 122, 29, soup),
				times(6, (i) => disc(66 + ((i * 61) % 170), 48 + ((i * 13) % 18), 5 + (i % 3) * 2, "#ffffff55")),
			].join(""),
		);
	const swirl = picture("green swirl", 120, 30, () =>
		line("M8 18Q30 4 54 16T112 14M24 24Q50 14 84 24", "#8fc74a", 8),
	);
	const chiliPlant = picture("pot of chilies", 110, 120, () =>
		[
			line("M55 84V30M55 60L30 36M55 54L82 34", "#5f9f4a", 7),
			times(6, (i) => oval(24 + i * 13, 34 + (i % 2) * 16, 13, 8, i % 2 ? "#6fb558" : "#4f8f4a")),
			shape("M20 78H90L82 118H28z", "#c9673c"),
			box(14, 72, 82, 14, "#d98058", 5),
		].join(""),
	);
	const pickleJar = (isOpen: boolean) =>
		picture(isOpen ? "open pickle jar" : "pickle jar", 140, 170, () =>
			[
				stand(jar({ width: 130, height: 130, color: "#8a5a3c" }), 70, 168),
				isOpen
					? ""
					: oval(70, 44, 50, 14, "#6b4230") +
						shape("M26 42Q34 14 70 12Q106 14 114 42z", "#a5704a") +
						disc(70, 12, 10, "#6b4230"),
			].join(""),
		);
	const pickles = picture("pickled peppers", 92, 92, () =>
		[
			[20, 60, -30, "#d9e05a"],
			[50, 40, 12, "#ff8a3d"],
			[70, 66, 40, "#d9e05a"],
			[40, 72, -10, "#f0565a"],
		]
			.map(
				([x, y, turn, color]) =>
					`<g transform="translate(${x} ${y}) rotate(${turn})">${shape("M-9 -24Q12 -26 10 -2Q8 22 -4 28Q-14 0 -9 -24z", String(color))}${line("M0 -24L4 -36", "#5f9f4a", 6)}</g>`,
			)
			.join(""),
	);
	const mustard = picture("tube of mustard", 92, 110, () =>
		[
			box(34, 2, 22, 22, "#f7f4ee", 4),
			shape("M24 24H66L74 108H16z", "#7cc257"),
			box(24, 48, 42, 34, "#fffaf0", 5),
			line("M32 60H58M32 70H50", "#4f8f3a", 5),
		].join(""),
	);
	const strips = picture("bag of spicy strips", 92, 110, () =>
		[
			times(5, (i) => line(`M${24 + i * 11} 34L${18 + i * 13} ${6 + (i % 2) * 6}`, "#c23a22", 9)),
			shape("M8 30L20 36L32 30L46 36L60 30L72 36L84 30L80 106H12z", "#e8402f"),
			disc(46, 70, 22, "#ffd45e"),
			hang(icon("hot-pepper", 34), 46, 70),
		].join(""),
	);
	const sauce = picture("chili sauce", 70, 92, () =>
		[
			box(14, 0, 42, 16, "#3f9f57", 4),
			box(6, 14, 58, 76, "#c9301f", 12),
			box(10, 36, 50, 32, "#fffaf0", 3),
			hang(icon("hot-pepper", 26), 35, 52),
		].join(""),
	);
	const peppercorns = picture("Sichuan pepper", 92, 72, () =>
		[
			times(13, (i) => {
				const [x, y] = [14 + ((i * 23) % 66), 28 - ((i * 7) % 17)];
				return disc(x, y, 8, i % 2 ? "#b8402f" : "#8f2c24") + disc(x + 1, y, 3, "#2b1a1a");
			}),
			shape("M4 32H88Q84 72 46 72Q8 72 4 32z", "#4a7fc4"),
			written("麻", 46, 52, 36, "#ffffff"),
		].join(""),
	);
	const basket = picture("basket", 150, 80, () =>
		[
			shape("M6 20H144L128 78H22z", "#d99a5b"),
			times(5, (i) => line(`M${24 + i * 26} 24V74`, "#b9794a", 5)),
			box(0, 14, 150, 14, "#b9794a", 7),
		].join(""),
	);
	const tank = (isRed: boolean) =>
		picture(`fish tank ${isRed}`, 150, 120, () =>
			[
				box(0, 0, 150, 120, "#d9f1fb", 10),
				box(6, 26, 138, 88, isRed ? "#f0785a" : "#7cc9ee", 6),
				box(6, 98, 138, 16, "#e6cf9a", 4),
				isRed ? "" : hang(icon("crab", 62), 92, 84),
				shape("M16 104Q8 80 20 62Q26 84 26 104z", "#4f9f6a"),
				line("M16 14V90", "#ffffff", 7),
			].join(""),
		);
	const inside = picture("inside of the fridge", 200, 430, () =>
		[
			box(0, 0, 200, 424, "#8fc9c2", 22),
			box(14, 14, 160, 396, "#f4fafc", 12),
			times(3, (i) => box(14, 136 + i * 96, 160, 9, "#bcd8e6")),
			shape("M176 14l22 16v364l-22 14z", "#c3e6e1"),
		].join(""),
	);
	const quilt = picture("quilt round her", 210, 230, () =>
		[
			shape("M30 10Q105 60 180 10Q214 90 206 222Q105 240 4 222Q-4 90 30 10z", "#e2788a"),
			line(
				"M60 40Q52 130 58 222M150 40Q158 130 152 222M8 120Q105 146 204 120M6 178Q105 202 206 178",
				"#f2a3b0",
				6,
			),
		].join(""),
	);
	const perch = picture(
		"swing of the parrot",
		120,
		620,
		() => line("M12 0V604M108 0V604", "#b9794a", 4) + box(0, 600, 120, 13, "#c98752", 6),
	);
	const flame = picture({ name: "fire from his mouth", flies: true }, 230, 120, () =>
		[
			shape(
				"M6 60Q40 10 110 18Q150 -4 226 34Q190 40 212 66Q176 62 190 96Q130 118 88 100Q36 104 6 60z",
				"#ff7a3d",
			),
			shape("M14 60Q50 30 108 38Q140 26 180 46Q160 56 168 76Q120 92 86 82Q44 84 14 60z", "#ffd45e"),
		].join(""),
	);

	return {
		row: {
			configId: 4027,
			orderId: 9901,
			levelName: "吃辣挑战",
			title: "没暖气，他靠吃辣发热！\n越辣越好，千万别吃甜的",
			time: 120,
			tipType: "E",
			isAi: 1,
		},
		...itemScene(Level4027, {
			place: kitchen({ only: [], plain: true }),
			isFixed: true,
			things: (acts) => [
				thing("", windowFrame({ width: 190, height: 190, snow: true })).at(4, 410),
				twoLooks("bingxiang", fridge({ width: 200, height: 430 }), inside).at(-268, 80),
				thing(
					"",
					picture(
						"shelf in the kitchen",
						320,
						20,
						() => box(0, 0, 320, 14, "#c98752", 4) + box(0, 12, 320, 8, "#9a6238", 3),
					),
				).at(212, 244),
				thing("", chiliPlant).at(130, 312),
				thing(
					"",
					picture("string of the garlic", 10, 60, () => box(2, 0, 5, 60, "#8a6a48", 2)),
				).at(130, 208),
				twoLooks("yugang", tank(false), tank(true)).at(286, 312),
				thermometer("wenduji", 10).at(-126, 150).scaled(0.52),
				thing("", cupboard({ width: 190, height: 150, doors: 2 })).at(280, -70),
				thing("", basket).at(280, 44),
				thing("", perch).at(236, 700),
				animal("yingwu", "parrot", { size: 120, shadow: false }, { ...acts("yingwu"), sings: hop() }).at(
					236,
					408,
				),
				person(
					"boy",
					"boy",
					{ clothes: "sporty", top: "red" },
					{
						...acts("boy"),
						idle: shiver({ face: "freezing" }),
						"4027_15": sweat(),
						"4027_16": ail({ face: "puffing" }),
						"4027_17": posing({ handL: [40, 60], handR: [40, 60] }, { face: "angry", watches: "left" }),
					},
				)
					.at(10, -330)
					.scaled(1),
				thing("huo", flame).at(-84, -98).scaled(0.74).mirrored().turned(14).hidden(),
				thing("", table({ width: 500, height: 150 })).at(20, -450),
				twoLooks("guo", pot("#f3dcae"), pot("#d9361f")).at(10, -286),
				thing("jiemo", swirl).at(10, -242).hidden(),
				group(
					"guo_",
					...[-84, 84, -50, 50, -18, 22, -66, 66].map((x, i) => slotAt(10 + x, -230 - (i % 3) * 8, 58)),
				),
				person(
					"nv",
					"girl",
					{ clothes: "frock", top: "yellow", build: "small" },
					{
						idle: shiver({ face: "freezing" }),
						freezes: cry(),
						warm: cheer(),
						roasts: posing(
							{ handL: [40, 60], handR: [110, 236] },
							{ face: "happy", thing: icon("roasted-sweet-potato", 90) },
						),
					},
				)
					.at(-282, -510)
					.scaled(0.95),
				thing("bei", quilt).at(-282, -420).scaled(0.82),
				twoLooks("paocaitan", pickleJar(false), pickleJar(true)).at(296, -440),
			],
			speaker: "boy",
			onto: ["guo", "boy"],
			items: {
				st: {
					look: "garlic",
					at: [130, 168],
					plays: shock,
					hint: "墙上的大蒜拖进锅里",
					says: "生吃大蒜！我一张嘴，窗花都化了。",
				},
				ctj: {
					look: "hot-pepper",
					at: [130, 338],
					plays: rage,
					hint: "架子上那盆红辣椒，拖进锅里",
					says: "朝天椒！耳朵开始冒烟了！",
				},
				pct: {
					look: pickles,
					at: [296, -380],
					plays: shiver({ thing: null }),
					hint: "坛子盖往上划开，里面的泡菜拖进锅里",
					says: "泡菜！又酸又辣，眉毛在跳舞！",
				},
				jm: {
					look: mustard,
					at: [208, -318],
					plays: cry,
					hint: "桌上那管绿芥末拖进锅里，不是牙膏",
					says: "芥末！鼻子通到后脑勺了！",
				},
				lp: {
					look: strips,
					at: [-152, -320],
					plays: cheer,
					hint: "桌上的红袋辣条，拖进锅里",
					says: "辣条！这不算辣，这算童年。",
				},
				ljj: {
					look: sauce,
					at: [-280, 200],
					plays: rage,
					hint: "点开冰箱，红瓶辣椒酱拖进锅里",
					says: "辣椒酱！谁家着火了？……我。",
				},
				hj: {
					look: peppercorns,
					at: [-280, 84],
					plays: faint,
					hint: "点开冰箱，那碗花椒拖进锅里",
					says: "花椒！我的嘴呢？谁看见我的嘴？",
				},
				dc: {
					look: leeks(92),
					at: [-280, -16],
					plays: cry,
					hint: "点开冰箱，绿色的大葱拖进锅里",
					says: "大葱！我没哭，是它先动手的。",
				},
				mglj: {
					look: devilPepper(),
					at: [280, 78],
					plays: shake,
					hint: "篮子上的青椒给鹦鹉，露出来的辣椒拖进锅里",
					says: "魔鬼椒！我听见颜色了！",
				},
				px: {
					look: "crab",
					at: [286, 330],
					plays: laugh,
					hint: "冰箱里的辣椒酱倒进鱼缸，再把螃蟹拖进锅里",
					says: "香辣蟹！……它还夹着我舌头！",
				},
				tlj: {
					look: "bell-pepper",
					onto: "guo",
					at: [280, 84],
					plays: shiver,
					says: "甜的？……火灭了，好冷……",
				},
				paocaitan: { by: "up" },
				bingxiang: { by: "tap" },
				yugang: { by: "tap" },
				"tlj>yingwu": { plays: eat, says: [["yingwu", "甜！甜！再来！"]] },
				"ljj>yugang": { says: [["nv", "螃蟹自己爬出来了，嘴还在冒泡！"]] },
			},
			voices: { boy: "boy", nv: "girl", yingwu: "monster" },
			lines: {
				1: ["nv", "哥，暖气坏了，好冷……"],
				14: ["boy", "看我的！吃辣，就热！"],
				13: ["boy", "呼————！！"],
				15: ["nv", "暖气来了！哥，再张嘴，红薯还没熟。"],
				17: ["nv", "先给锅里！哥还冷着呢！"],
				19: ["nv", "螃蟹在水里，怎么叫都不出来。"],
				20: ["yingwu", "饿！饿！不要辣！"],
				21: ["boy", "这个是甜的！吃了更冷！"],
			},
		}),
	};
});
