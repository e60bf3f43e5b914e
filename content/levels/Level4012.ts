/*
 * Sets up a kitchen in which eleven dishes are cooked by dropping their ingredients into one wok.
 * The table FOOD holds what may belong in a dish; it supplies both the items to drag and the
 * hidden pictures that can appear in the wok. A second group of items prepares food, with knife,
 * water, jar and sink, before it is fit for cooking. Finished dishes have their own hidden marks,
 * one on the shelf and one on the menu, and the lists behind these depend on a common order.
 */
import { Level4012 } from "../../game/subLevelCode4/Level4012";
import { byHandle } from "../kit/byHandle";
import { cheer, handsOn, posing, push, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { onCord } from "../kit/onCord";
import { kitchen } from "../kit/places";
import { at, box, disc, faint, line, markup, oval, picture, recolored, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import {
	basin,
	board,
	chives,
	cupboard,
	curtain,
	fridge,
	jar,
	stove,
	tofu,
	windowFrame,
} from "../kit/things";
import { kettle, longLadle } from "../kit/things/utensils";
import { worn } from "../kit/worn";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import type { Gift } from "../scene/story";
import { giftPicture } from "../scene/takeable";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * The order of the constants matters. FOOD is built at once and calls or reads bottle, chicken,
 * fungus and others, so these have to stand above it; a const used before its line has run throws
 * a ReferenceError. The functions given to picture, by contrast, are only handed over at that
 * point.
 */
export default level(Level4012, () => {
	// The label is part of the name, so the three bottles are three different pictures even where
	// their shape is the same. The pale band comes after the body and lies from 36 to 78; the
	// character is centred at 57, the middle of that band. The type admits just the three labels
	// in use.
	const bottle = (label: "酱" | "醋" | "油", color: string) =>
		picture(
			`bottle of ${label}`,
			92,
			92,
			() =>
				box(37, 2, 18, 22, color, 4) +
				box(18, 20, 56, 70, color, 12) +
				box(18, 36, 56, 42, "#fff8e8") +
				written(label, 46, 57, 42, "#4a2c18"),
		);
	/** Dried, a bundle with a red band. */
	const noodles = picture("bundle of noodles", 92, 92, () =>
		at(
			46,
			46,
			times(9, (i) =>
				line(`M${-28 + i * 7} -42Q${(i - 4) * 4} 0 ${-28 + i * 7} 42`, i % 2 ? "#f7dc96" : "#e8bf62", 7),
			) + box(-24, -10, 48, 20, "#e23b3b", 4),
			1,
			34,
		),
	);
	/** Plucked, and ready for the wok: its legs look up. */
	const chicken = picture(
		"plucked chicken",
		104,
		92,
		() =>
			line("M68 34L86 10M82 40L98 20", "#e3a06c", 13) +
			oval(88, 8, 8, 6, "#ffe9a8") +
			oval(98, 18, 6, 7, "#ffe9a8") +
			shape("M8 40Q2 28 14 26Q22 28 24 38z", "#f2b98a") +
			shape("M12 62Q8 32 40 30Q58 20 80 30Q100 42 96 62Q90 86 54 86Q18 86 12 62z", "#f5b884") +
			shape("M34 50Q50 40 62 54Q58 72 40 70Q30 62 34 50z", "#dd935e") +
			line("M24 50Q26 40 38 37", "#ffe3c4", 6) +
			[
				[70, 46],
				[80, 58],
				[68, 68],
				[26, 66],
			]
				.map(([x, y]) => disc(x, y, 2.5, "#c27a48"))
				.join(""),
	);
	/** What a hard blow leaves of it. */
	const mincedGarlic = picture(
		"minced garlic",
		92,
		92,
		() =>
			oval(46, 64, 44, 20, "#8fb6d9") +
			oval(46, 60, 44, 19, "#eef5fb") +
			shape("M12 58Q14 40 28 40Q34 24 48 30Q62 24 66 40Q80 42 80 58Q62 70 46 69T12 58z", "#fff3cf") +
			[
				[28, 52],
				[42, 42],
				[56, 50],
				[66, 56],
				[38, 60],
				[52, 61],
			]
				.map(([x, y]) => box(x - 5, y - 4, 10, 7, "#e9cd8e", 3))
				.join(""),
	);
	// The berries are listed so that the upper ones are drawn over the lower ones, with the
	// topmost at the end, which makes a heap. The index alternates two reds to keep neighbours
	// apart, and each berry takes its highlight along as an offset from its own middle.
	const goji = picture(
		"goji berries",
		92,
		92,
		() =>
			oval(46, 62, 44, 24, "#cfd8e2") +
			oval(46, 58, 44, 23, "#ffffff") +
			[
				[22, 54],
				[44, 64],
				[68, 56],
				[33, 42],
				[56, 46],
				[45, 30],
			]
				.map(
					([x, y], i) =>
						oval(x, y, 14, 9, i % 2 ? "#e23b3b" : "#ff6a4d") + oval(x - 5, y - 3, 4, 2, "#ffd0c4"),
				)
				.join(""),
	);
	// Seven stalks fan out from feet 8 apart to tips 10 apart. Grown, the tips alternate between 6
	// and 18; cut, all end at 62, a stubble of 8 above the rim at 70. The pot is drawn last and
	// hides the feet at 74. The scene uses both states twice: jiu_cai for the first harvest, and
	// the hidden xin_jiu_cai at the same place for the one that grows after watering.
	const chivePot = (grown: boolean) =>
		picture(
			`pot of chives ${grown}`,
			100,
			130,
			() =>
				times(7, (i) =>
					line(`M${26 + i * 8} 74L${20 + i * 10} ${grown ? 6 + (i % 2) * 12 : 62}`, "#5fa04a", 7),
				) + shape("M12 70H88L78 126H22z", "#c9704a"),
		);
	// Five overlapping lobes in a zigzag, three light and two dark, filling 2 to 90 of the width
	// of 92. The black one is what goes into the sink and the white one is what FOOD accepts;
	// sharing the shape lets them pass for the same piece, washed.
	const fungus = (name: string, light: string, dark: string) =>
		picture(`${name} fungus`, 92, 92, () =>
			times(5, (i) => oval(24 + i * 11, 40 + (i % 2) * 18, 22, 16, i % 2 ? dark : light)),
		);
	// Three wisps, the middle one thicker and taller: it rises from 128 to 10, the outer ones from
	// 142 to 38. In an SVG path, t mirrors the control point of the q before it, so each wisp bows
	// to the left first and then to the right.
	const steam = picture({ name: "steam", flies: true }, 170, 150, () =>
		faint(
			0.85,
			times(3, (i) =>
				line(
					`M${30 + i * 54} ${i % 2 ? 128 : 142}q-22 -30 0 -56t0 -${i % 2 ? 62 : 48}`,
					"#ffffff",
					i % 2 ? 15 : 12,
				),
			),
		),
	);
	/** Food lies between its inside and its front. */
	const wokInside = picture(
		"inside of the wok",
		330,
		150,
		() => oval(150, 44, 140, 34, "#3a3340") + oval(150, 46, 126, 27, "#5b5264"),
	);
	// Only the front wall, the rim and the handle. It has the size, place and scale of wokInside,
	// so the two halves meet at the rim; any change to one has to be made to the other. The round
	// part is centred at 150 rather than 165, because the handle takes up the rest of the width.
	const wok = picture(
		"wok",
		330,
		150,
		() =>
			shape("M10 44Q36 146 150 146T290 44Q282 78 150 78T10 44z", "#4b4455") +
			line("M12 48Q30 78 150 78T288 48", "#6f6780", 5) +
			box(284, 26, 46, 20, "#8a5230", 8),
	);
	// Shut, it is a plank with a short grip; open, the same outline is dark and has no grip, so it
	// reads as a hole. The potato in FOOD has the same place, 300, -262, and so lies right in the
	// opening.
	const slab = (open: boolean) =>
		picture(
			`floor slab ${open}`,
			150,
			70,
			() =>
				shape("M20 4H130L148 66H2z", open ? "#4b3a32" : "#b9814f") +
				(open ? "" : line("M60 36h30", "#7a4a21", 8)),
		);
	// This order is shared: entry i is the shadow i on the shelf, the thing cai followed by i + 1,
	// and the name i on the menu. Eleven icons of 62 give the 682 of the picture shadows. The
	// fifth starts there at 248, so its middle is at 248 + 31 - 341 = -62, and the dish is placed
	// at -310 + 4 * 62 = -62 as well. A twelfth dish needs a wider picture and a new first place.
	const DISHES = [
		"fish",
		"cut-of-meat",
		"pot-of-food",
		"fried-shrimp",
		"steaming-bowl",
		"curry-rice",
		"duck",
		"oyster",
		"french-fries",
		"eggplant",
		"custard",
	] as const;

	/** It burns under the wok alone: a fire would light up the whole room. */
	const flame = (size: number) =>
		unlit(
			picture({ name: `flame of the stove ${size}`, flies: true }, size, size, () =>
				markup(icon("fire", size)),
			),
		);
	/** It was only meant to be a little oil. */
	const blaze = unlit(
		picture(
			"blaze out of the wok",
			330,
			400,
			() =>
				shape(
					"M48 392Q-8 300 40 216Q58 256 84 250Q54 150 18 96Q112 116 136 186Q168 128 128 18Q236 76 232 200Q262 186 264 142Q322 226 296 300Q280 340 226 392z",
					"#f2541f",
				) +
				shape(
					"M76 396Q34 326 66 270Q86 300 108 290Q98 210 74 166Q146 196 162 246Q186 200 172 116Q226 186 222 262Q244 256 250 232Q276 296 262 326Q248 356 214 396z",
					"#ff9a2a",
				) +
				shape(
					"M110 398Q84 340 112 306Q128 330 144 318Q150 268 144 240Q196 280 200 326Q212 322 218 308Q236 350 218 398z",
					"#ffe15a",
				),
		),
	);
	/** What it has left of his hat: a hole with glowing edges, and smoke. */
	const singed = picture(
		"singed hat",
		170,
		120,
		() =>
			faint(0.75, line("M112 62Q92 44 112 28T108 2M136 66Q122 50 138 36T136 12", "#6a6070", 9)) +
			shape(
				"M84 74Q92 58 108 64Q122 50 134 64Q152 66 146 84Q152 104 132 104Q118 116 106 102Q84 100 84 74z",
				"#ff8a2a",
			) +
			shape(
				"M90 76Q98 64 110 70Q122 58 131 69Q145 72 140 84Q144 98 129 98Q118 108 108 97Q90 94 90 76z",
				"#3a2a2a",
			),
	);
	/** Tiles behind the sink, and the pipe that goes into the wall. */
	const splashback = picture(
		"tiles behind the sink",
		176,
		250,
		() =>
			box(0, 0, 176, 250, "#5f9c94", 8) +
			times(20, (i) =>
				box(7 + (i % 4) * 41, 7 + Math.floor(i / 4) * 47.5, 38, 44.5, i % 3 ? "#cfe9e2" : "#b3dad0", 4),
			) +
			line("M88 180V206Q88 220 104 220T120 232V240", "#8d99a8", 13) +
			line("M85 180V206", "#c9d2dc", 4) +
			disc(120, 240, 13, "#8d99a8"),
	);
	/** It holds the sink, and runs on behind the stove. */
	const worktop = picture(
		"worktop of the kitchen",
		350,
		30,
		() => box(0, 0, 350, 30, "#b9764a", 7) + box(0, 0, 350, 12, "#e0a06c", 6),
	);
	/** The iron ring that carries the wok. */
	const burner = picture(
		"burner ring",
		190,
		34,
		() =>
			box(6, 20, 178, 13, "#2f2b38", 6) + [18, 84, 150].map((x) => box(x, 4, 22, 24, "#3f3a48", 5)).join(""),
	);
	/** She has left him a list. */
	const menu = picture(
		{ name: "menu for the new year", staysClear: true },
		304,
		202,
		() =>
			box(0, 0, 304, 202, "#f2b84b", 12) +
			box(7, 7, 290, 188, "#b81d28", 8) +
			at(224, 176, written("福", 0, 0, 34, "#ffe08a"), 1, 180),
	);
	/** Where the name of a dish stands on it, from its middle. */
	const onMenu = (i: number) => [i < 6 ? -70 : 74, 77 - (i % 6) * 30.6] as const;
	// In the order of DISHES. onMenu puts the first six on the left and the rest on the right:
	// index 7 goes to x 74 and y 77 - 30.6 = 46.4. The sixth place on the right, at -76, is taken
	// by the upside-down character of the menu, so a twelfth name would be written over it, and a
	// thirteenth would fall on the seventh.
	const NAMES = [
		"清水鱼汤",
		"梅菜扣肉",
		"小鸡炖蘑菇",
		"酱焖大虾",
		"双份韭菜面",
		"麻婆豆腐",
		"啤酒鸭",
		"蒜蓉生蚝",
		"醋溜土豆",
		"油焖茄子",
		"枸杞蒸银耳",
	];
	// One stroke for all eleven names. Each copy stands at the same onMenu place as its name,
	// comes after it so that it lies on top, and starts hidden under the id done with the number
	// of the dish.
	const crossed = picture("stroke through a dish", 140, 12, () => line("M4 7Q60 2 136 6", "#ffd766", 5));
	/** What is still missing can be seen as a shadow. */
	const shadows = picture("shadows of dishes", 682, 62, () =>
		faint(
			0.7,
			DISHES.map((dish, i) =>
				at(
					i * 62,
					0,
					recolored(markup(icon(dish, 62)), () => "#ffe6c2"),
				),
			).join(""),
		),
	);

	/** What goes into the wok, and is seen there until the dish is done. */
	const FOOD = {
		yu: { look: "fish", hint: "鱼和水壶里的水，一起下锅", says: "清水鱼汤！它说水温刚刚好。" },
		shui: { look: kettle(), says: "清水鱼汤！年年有余，余一条明天吃。" },
		mei_cai: {
			look: worn(icon("leafy-green", 92)),
			at: [72, -237],
			hint: "青菜放进坛子，拿出来和冰箱里的肉一起下锅",
			says: "扣肉！扣子别放进去。",
		},
		rou: { look: "cut-of-meat", at: [306, 130], says: "扣肉！我减肥的计划，扣掉了。" },
		ji: {
			look: chicken,
			at: [222, 130],
			hint: "点开冰箱拿鸡，点开窗帘拿蘑菇，一起下锅",
			says: "小鸡炖蘑菇，谁来都得服！",
		},
		mo_gu: { look: "brown-mushroom", at: [-285, 341], says: "小鸡炖蘑菇！窗台上长的，自家货。" },
		xia: { look: "shrimp", hint: "大虾和酱油，一起下锅", says: "酱焖大虾，越焖越沉默。" },
		jiang_you: { look: bottle("酱", "#5a3a2c"), says: "酱焖大虾！酱油打多了一点点。" },
		jiu_cai_1: {
			look: chives(),
			at: [172, -205],
			hint: "菜刀割韭菜，水壶浇水再割，加吊柜里的面条，都下锅",
			says: "韭菜面！长长久久，久是韭菜的韭。",
		},
		jiu_cai_2: { look: chives(), at: [172, -205], says: "韭菜面！牙缝也过年。" },
		mian: { look: noodles, at: [-122, 351], says: "韭菜面！一口吸到明年。" },
		la_jiao: {
			look: "hot-pepper",
			hint: "辣椒和白豆腐，一起下锅",
			says: "麻婆豆腐！婆婆说：麻的不是我。",
		},
		dou_fu: { look: tofu(), says: "麻婆豆腐！豆腐心，辣椒嘴。" },
		pi_jiu: {
			look: "beer-mug",
			at: [222, 32],
			hint: "点开冰箱，啤酒和鸭子一起下锅",
			says: "啤酒鸭！鸭子走路更晃了。",
		},
		ya: { look: "duck", at: [306, 32], says: "啤酒鸭！酒给它，我不喝，我开锅。" },
		sheng_hao: {
			look: "oyster",
			hint: "点开冰箱，菜刀拍碎大蒜，和生蚝一起下锅",
			says: "蒜蓉生蚝！今晚别离我太近。",
		},
		suan_ni: { look: mincedGarlic, at: [306, -65], says: "蒜蓉生蚝！蒜我厉害！" },
		tu_dou: {
			look: "potato",
			at: [300, -262],
			hint: "菜刀撬开右下角的木板，土豆和醋一起下锅",
			says: "醋溜土豆丝！……好吧，土豆条。",
		},
		cu: { look: bottle("醋", "#8a3a4a"), says: "醋溜土豆块！刀说它尽力了。" },
		qie_zi: {
			look: "eggplant",
			at: [222, -65],
			hint: "点开冰箱拿茄子，点开吊柜拿油，一起下锅",
			says: "油焖茄子！一、二、三，茄子——",
		},
		you: { look: bottle("油", "#f5b730"), at: [-28, 351], says: "油都让茄子喝光了！" },
		mu_er_bai: {
			look: fungus("white", "#fffaf0", "#ece0c8"),
			at: [-300, -122],
			hint: "黑木耳放进水池洗白，和红枸杞一起下锅",
			says: "枸杞蒸银耳！养生，从今年最后一天开始。",
		},
		gou_qi: { look: goji, says: "枸杞蒸银耳！枸杞手抖放多了，补！" },
	} satisfies Readonly<Record<string, Gift>>;
	// Object.entries keeps the written order of these keys, and the index picks one of three
	// places, x 48, 84 or 120. Ingredients of one dish stand next to each other in FOOD, so they
	// never cover one another exactly: the two bunches of chives and the noodles have the indices
	// 8, 9 and 10 and get 120, 48 and 84. Keep a dish together when adding to the table, and give
	// it no more than three parts. The id is guo, a space and the key.
	const inWok = () =>
		Object.entries(FOOD).map(([key, { look }], i) =>
			thing(`guo ${key}`, giftPicture(look))
				.at(48 + (i % 3) * 36, 26)
				.scaled(0.7)
				.hidden(),
		);

	// FOOD is spread first among the items, so an entry below it with the same key would silently
	// replace the food. The knife has its look at its first target only; the empty entries still
	// name the other things it can be used on. In FOOD the first ingredient of each dish has the
	// hint for the whole dish, which makes eleven hints for eleven dishes.
	return {
		row: {
			configId: 4012,
			levelName: "年夜饭",
			title: "年夜饭还差11道菜！\n照着菜单，一道一道下锅",
			time: 240,
			tipType: "E",
		},
		...itemScene(Level4012, {
			place: kitchen({ only: [], wall: "#b7d8e4", time: "dusk" }),
			// Later things lie in front: the inside of the wok, the food and the front of the wok
			// have to follow in this order, and the blaze comes before them to rise from behind.
			// The middle flame is listed last so that it covers the other two. Many places in FOOD
			// repeat the place of a container written here: mushrooms at the window, noodles and
			// oil in the wall cupboard, meat and drinks in the fridge, chives over their pot.
			// Whoever moves a container has to move its contents too.
			things: () => [
				[-250, 250].map((x) => thing("", onCord(icon("red-paper-lantern", 150), 400)).at(x, 755)),
				twoLooks(
					"chuang_hu",
					curtain({ width: 170, height: 180, color: "#ff9f92" }),
					windowFrame({ width: 150, height: 160, time: "dusk" }),
				).at(-285, 361),
				twoLooks(
					"chu_gui",
					cupboard({ width: 210, height: 170, color: "#8fcabb", hung: true }),
					cupboard({ width: 210, height: 170, color: "#8fcabb", open: true, hung: true }),
				).at(-75, 361),
				thing("", splashback).at(105, 120),
				thing("cai_dan", menu)
					.at(220, 337)
					.holding(
						...NAMES.flatMap((text, i) => [
							words(text, 26, [150, 32], 0xfff1cf).at(...onMenu(i)),
							thing(`done${i + 1}`, crossed)
								.at(...onMenu(i))
								.hidden(),
						]),
					),
				thing("", board({ width: 700, height: 24 })).at(0, 446),
				thing("", shadows).at(0, 488),
				DISHES.map((dish, i) =>
					thing(`cai${i + 1}`, icon(dish, 62))
						.at(-310 + i * 62, 488)
						.hidden(),
				),
				thing("", cupboard({ width: 330, height: 180, color: "#8fcabb" })).at(70, -46),
				thing("", worktop).at(66, 42),
				twoLooks(
					"bing_xiang",
					fridge({ width: 210, height: 380 }),
					fridge({ width: 210, height: 380, open: true }),
				).at(270, 20),
				draggable(thing("suan", icon("garlic", 84)), "suan")
					.at(306, -65)
					.hidden(),
				thing("", stove({ width: 280, height: 166 })).at(20, -162),
				thing("", burner).at(35, -84),
				[-24, 100, 38].map((x) => thing("", flame(66)).at(x, -60)),
				thing("huo", blaze).at(62, 140).scaled(0.86),
				thing("", wokInside).at(38, -14).scaled(0.86),
				inWok(),
				thing("guo", wok).at(38, -14).scaled(0.86),
				// She was told not to look round.
				person(
					"ma",
					"woman-curly-hair",
					{ clothes: "tunic", top: "pink", holdsIn: "left" },
					{
						idle: posing(
							{ handL: [60, 196], handR: [60, 196], lean: -3, head: -6 },
							{ watches: "right", face: "shocked" },
						),
					},
					{ wai_mai: { holds: icon("takeout-box", 150) } },
				)
					.at(-324, -106)
					.scaled(0.8),
				person(
					"ba",
					"man-cook",
					{ clothes: "apron", top: "red", holds: byHandle(longLadle(), 0, -0.06), hat: singed },
					{
						idle: handsOn(
							posing({ handL: [88, 60], lean: 1, head: 4 }, { watches: "right", face: "fearful" }),
							{ right: [18, 84] },
						),
						cooks: handsOn(push(), { right: [18, 84] }),
						glad: cheer,
						shock,
					},
				)
					.at(-156, -305)
					.scaled(1.2),
				thing("qi", steam).at(20, 162).hidden(),
				twoLooks("di_ban", slab(false), slab(true)).at(300, -262),
				twoLooks("jiu_cai", chivePot(true), chivePot(false)).at(172, -232),
				twoLooks("xin_jiu_cai", chivePot(true), chivePot(false)).at(172, -232).hidden(),
				thing("tan_zi", jar({ width: 100, height: 100, water: false })).at(72, -262),
				// Away from the flames, so that its tap is seen.
				thing("", cupboard({ width: 140, height: 110, color: "#8fcabb" })).at(-300, -250),
				thing("long_tou", basin({ width: 130, height: 130, color: "#dfe9ee" })).at(-300, -145),
			],
			tray: { columns: 7, cell: 92 },
			onto: "guo",
			speaker: "ba",
			items: {
				...FOOD,
				ji_dan: { look: "egg", says: "鸡蛋留着！明天还要吃蛋炒饭。" },
				"qing_cai>tan_zi": { look: "leafy-green", says: "青菜进坛子，三年……三秒就腌好了！" },
				"mu_er_hei>long_tou": {
					look: fungus("black", "#6b5450", "#4b3a3a"),
					says: "黑木耳越洗越白？！这水厉害。",
				},
				"mu_er_hei>guo": { says: "木耳还是干的，硬得像纽扣！" },
				jiu_cai: { by: "tap" },
				suan: { onto: "guo", says: "整头下锅太呛了，先拍一刀！" },
				"dao>suan": { look: "kitchen-knife" },
				"dao>di_ban": {},
				"dao>jiu_cai": {},
				"shui>jiu_cai": { says: "浇点水，又长出来了！" },
				"dao>xin_jiu_cai": {},
				di_ban: { by: "tap", says: "拉不动，冻住了！得拿东西撬！" },
				chuang_hu: { by: "tap" },
				chu_gui: { by: "tap" },
				bing_xiang: { by: "tap" },
			},
			voices: { ba: "man", ma: "woman" },
			lines: {
				1: ["ba", "今年我掌勺！老婆你去打牌，别回头！"],
				17: ["ba", "十一道菜，一道没糊！老婆，开饭！"],
				18: ["ma", "啊？我以为会糊，点了十一份外卖……"],
				30: ["ba", "这个先别下锅！"],
				33: ["ba", "菜单上没有这一道！先下锅的，捞出来！"],
				35: ["ba", "梅菜得是腌过的，这棵还活蹦乱跳！"],
				39: ["ba", "连盆下锅？先割一把！"],
				40: ["ba", "啪啪啪！拍成蒜泥，可以下锅！"],
				43: ["ba", "咱家的韭菜面不加蛋！全捞出来！"],
				41: ["ba", "哎，蛋炒饭是明天的！锅里的全捞出来！"],
				36: ["ba", "韭菜就这么一点？再来一茬！"],
			},
		}),
	};
});
