import type { Picture } from "../../engine";
import { Level4154 } from "../../game/subLevelCode4/Level4154";
import { beHit, breathe, cheer, hit, motion, posing, shake, shock } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, repainted, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { counter, fridge, lookingIn } from "../kit/things";
import { coconutMilk, sugar } from "../kit/things/coffeeGoods";
import { orangeJuice } from "../kit/things/orangeJuice";
import { countPill, roundButton, ui } from "../kit/ui";
import { level } from "../level";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { items, stage as scene } from "../scene/stage";
import { tell } from "../scene/steps";
import { type Said, spoken } from "../scene/story";
import { higher } from "../scene/tall";
import { type Thing, thing } from "../scene/thing";
import { accepts, draggable, taps } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4154, () => {
	const GOODS: Readonly<Record<string, IconName | Picture>> = {
		kafei: "beans",
		shui: "droplet",
		bing: "ice",
		niunai: "glass-of-milk",
		chengzhi: orangeJuice,
		yezhi: coconutMilk,
		tang: sugar,
		kafeibao: picture(
			"coffee sachet",
			84,
			84,
			() =>
				box(26, 4, 32, 76, "#c2414f", 5) + box(26, 16, 32, 10, "#ffffff") + hang(icon("beans", 30), 42, 52),
		),
	};
	/** Where they have their eyes, in the units of the icon, and the colour of the lids. */
	const LIDS = {
		"horse-face": [[11.6, 13]],
		"cow-face": [
			[12, 14],
			[20, 14],
		],
		ox: [[7.7, 8.7]],
	} as const;
	/** A curl between its horns, and what such a week leaves below its eyes. */
	const OX_LIGHT =
		shape("M8.6 6.2Q9 4.2 10.4 4.6Q11.8 4 11.4 6.4Q10.6 7.6 10 6.8Q9.2 7.8 8.6 6.2z", "#5a3026") +
		line("M6.7 10.4Q7.8 11.2 8.9 10.3", "#b07458", 0.35);
	/** Its coat is as warm as the coffee. */
	const COAT = {
		"#a56953": "#cf9068",
		"#824c3b": "#a86a4a",
		"#4a2f2a": "#5d3a30",
		"#dba78f": "#f5cdb0",
		"#6c3d30": "#8f5a40",
		"#c48a6f": "#e3ac88",
	};
	const dozing = (who: keyof typeof LIDS, size: number) =>
		picture(
			`dozing ${who} ${size}`,
			size,
			// The hooves of the ox are a little above the icon's edge.
			who === "ox" ? size * 0.94 : size,
			() =>
				(who === "ox" ? repainted(markup(icon(who, size)), COAT) : markup(icon(who, size))) +
				(who === "ox" ? at(0, 0, OX_LIGHT, size / 32) : "") +
				LIDS[who]
					.map(([x, y]) =>
						at(
							0,
							0,
							oval(
								x,
								y,
								who === "ox" ? 1.9 : 2.8,
								who === "ox" ? 1.7 : 2.5,
								{ "cow-face": "#efe9e4", "horse-face": "#a87a68", ox: "#cf9068" }[who],
							) + line(`M${x - 1.4} ${y + 0.4}Q${x} ${y + 1.8} ${x + 1.4} ${y + 0.4}`, "#3a2a2a", 0.6),
							size / 32,
						),
					)
					.join(""),
		);
	/** The next ones have fallen asleep on the glass. */
	const queue = lookingIn(
		{ width: 420, height: 240, frame: "#a8683c" },
		[dozing("horse-face", 156), -122, -26],
		[dozing("cow-face", 166), 8, -24],
		[dozing("horse-face", 150), 130, -29],
		[icon("zzz", 74), -46, 66],
		[icon("zzz", 60), 158, 66],
	);
	/** Their chins rest on it. */
	const sill = picture(
		"sill of the hatch",
		480,
		44,
		() =>
			box(0, 0, 480, 26, "#c98752", 8) +
			box(0, 0, 480, 9, "#e8b07c", 5) +
			box(60, 26, 26, 18, "#8a5a35", 3) +
			box(394, 26, 26, 18, "#8a5a35", 3),
	);
	/** It hangs round the neck, as far as an ox has one. */
	const tie = picture(
		"office tie",
		150,
		190,
		() =>
			line("M18 22Q34 50 52 56", "#a3232d", 9) +
			shape("M34 50H62L56 74H42z", "#b32632") +
			shape("M42 74H56L70 142L52 164L32 142z", "#d8323c") +
			line("M39 96L60 88M36 118L64 108M36 138L67 126", "#ffcf4a", 6),
	);
	const GUESTS: readonly IconName[] = [
		"ox",
		"horse",
		"cow",
		"water-buffalo",
		"camel",
		"donkey",
		"llama",
		"ram",
	];
	/** What stands on each order. */
	const ORDERS = [
		"命苦美式",
		"心凉冰美式",
		"牛奶拿铁",
		"甜橙冰美式",
		"生椰咖啡",
		"又甜又奶又淡",
		"冰椰咖啡",
		"老板速溶",
	];
	const glass = picture(
		"cup",
		130,
		150,
		() =>
			shape("M10 14H120L106 140Q65 152 24 140z", "#d3e9f2") +
			shape("M20 14H46L50 140Q36 142 30 138z", "#f4fbff") +
			line("M95 58h14M93 84h13M91 110h12", "#7fa9bf", 5) +
			oval(65, 14, 55, 9, "#a9cbdb") +
			oval(65, 15, 47, 6, "#eaf6fb") +
			oval(65, 138, 38, 6, "#b5d3e0"),
	);
	/** Handed over with a lid. */
	const toGo = picture(
		"coffee to go",
		110,
		140,
		() =>
			shape("M14 30H96L86 136H24z", "#fffaf0") +
			shape("M18 62H92L88 104H22z", "#9a6238") +
			box(8, 14, 94, 20, "#5d4037", 8) +
			hang(icon("beans", 40), 55, 84),
	);
	/** The cup stands under its spout. */
	const machine = (light: string) =>
		picture(
			`coffee machine ${light}`,
			280,
			290,
			() =>
				// Beans wait on top.
				shape("M34 0H124L112 36H46z", "#d9ecf4") +
				shape("M39 14H119L112 36H46z", "#6d4328") +
				box(10, 96, 108, 176, "#8e9bab", 8) +
				box(10, 96, 18, 176, "#c3cfdb", 8) +
				line("M50 126V246M66 126V246M82 126V246M98 126V246", "#748294", 5) +
				box(2, 34, 276, 76, "#b32f38", 22) +
				box(12, 40, 256, 12, "#e8737a", 6) +
				box(2, 94, 276, 16, "#d8e0e8", 6) +
				// The spout.
				box(178, 108, 72, 18, "#5b6472", 5) +
				shape("M198 124H230L222 138H206z", "#9aa6b4") +
				box(2, 268, 276, 22, "#5b6472", 8) +
				box(134, 262, 140, 10, "#d8e0e8", 4) +
				disc(64, 72, 18, "#fff8ea") +
				line("M64 73L74 62", "#b32f38", 5) +
				disc(236, 72, 18, "#5b2328") +
				disc(236, 72, 14, light),
		);
	const note = (i: number) =>
		thing(
			`order${i + 1}`,
			picture(
				`order ${i}`,
				300,
				620,
				() =>
					[40, 260].map((x) => line(`M${x} 0V506`, "#8b5a3c", 5)).join("") +
					box(0, 500, 300, 120, "#fffaf0", 8) +
					box(0, 500, 300, 16, "#ff8f5e", 6),
			),
		)
			.at(205, 580)
			.holding(words(ORDERS[i], 40, [280, 80], ui.text).at(0, -256))
			.hidden();
	/** What somebody hasn't ordered, struck out below his order. */
	const struckOut = (key: string) =>
		thing(
			`odd ${key}`,
			picture(`struck out ${key}`, 120, 120, () => {
				const look = GOODS[key];
				return (
					disc(60, 60, 58, "#ffffff") +
					hang(typeof look === "string" ? icon(look, 80) : look, 60, 60) +
					line("M22 98L98 22", "#e5484d", 12)
				);
			}),
		)
			.at(300, 215)
			.hidden();
	/** Coffee rises in the cup with all that comes into it. */
	const coffee = picture("coffee in the cup", 96, 112, () => shape("M2 0H94L82 110H14z", "#b98355"));
	/** The cup can be brought there. */
	const takesCup = (one: Thing) =>
		accepts(one, "beizi", [tell(Level4154, "TriggerCall")], { onlyOnce: false });
	/** What goes into the cup, wherever it is let go there. */
	const takesGoods = (one: Thing) => {
		for (const key of Object.keys(GOODS))
			accepts(one, key, [tell(Level4154, "TriggerCall")], { onlyOnce: false });
		return one;
	};
	const pantry = () =>
		items(
			Object.entries(GOODS).map(([key, look]) =>
				// A press pours it, too: it has only one use.
				taps(
					draggable(thing(key, typeof look === "string" ? icon(look, 84) : look), key),
					Level4154,
					"clickCall",
					key,
				),
			),
			{ columns: 8, cell: 84 },
		);
	const cup = () => {
		// It stays before the machine, whatever has been dragged.
		const one = draggable(thing("beizi", glass).at(-158, -63).above(1), "beizi").holding(
			thing("coffee", coffee).anchor(0.5, 0).at(0, -68).hidden(),
			Object.entries(GOODS).map(([key, look]) =>
				thing(key, typeof look === "string" ? icon(look, 42) : look)
					.scaled(typeof look === "string" ? 1 : 0.5)
					.hidden(),
			),
		);
		return takesGoods(one);
	};
	const VOICES = { girl: "girl", ke: "monster", nz: "woman" } as const;

	return {
		row: {
			configId: 4154,
			levelName: "牛马咖啡",
			title: "牛和马上班都困了！\n听懂单子，配好八杯咖啡",
			time: 300,
			tipType: "E",
		},
		card: { at: [60, 40], width: 720, without: ["pill", "num"] },
		...scene({
			place: cafe({ only: [], plain: true, freeCorners: true }),
			things: [
				motto("牛马咖啡", "neon", -188),
				higher(thing("", queue).at(-188, 412).scaled(0.84).inSight(), 96),
				higher(thing("", sill).at(-188, 312).scaled(0.8), 96),
				takesCup(moving("bingxiang", fridge({ width: 108, height: 330 }), { shakes: shake() }).at(-308, 30)),
				thing("", icon("snowflake", 50)).at(-320, 300),
				person(
					"girl",
					"woman",
					{ clothes: "apron", top: "white", trim: "brown", face: "tired" },
					{
						idle: posing(
							// Her hand is all that keeps her head up.
							{ handL: [46, 150], handR: [64, 6], lean: -8, head: -8 },
							{ watches: "right", face: "tired" },
						),
						slapped: beHit({ face: "shocked" }),
						faints: breathe({ face: "dazed" }),
					},
				)
					.at(-84, -290)
					.scaled(1.3),
				takesCup(
					animal(
						"ke",
						dozing("ox", 310),
						{ size: 310, wears: tie, hand: [-0.42, -0.02] },
						{
							idle: breathe({ face: "tired" }),
							likes: cheer({ thing: toGo }),
							hates: shock({ thing: toGo }),
						},
						Object.fromEntries(GUESTS.map((what, i) => [`ke${i + 1}`, { what }])),
					)
						// The first one is there already.
						.at(238, -176),
				),
				thing("", counter({ width: 860, height: 190 })).at(0, -226),
				// Beans and water may go into the machine as well: the cup stands under its spout.
				takesGoods(
					takesCup(
						taps(
							moving("kafeiji", machine("#f0464d"), {
								ready: shake({ shows: machine("#4fb66a") }),
								brews: shake({ length: 1.5, shows: machine("#ffcf4a") }),
							}).at(-232, -112),
							Level4154,
							"clickCall",
							"brew",
						),
					),
				),
				cup(),
				thing("pill", countPill(120, 60)).at(-196, -176),
				words("0/2", 40, [110, 50], ui.text, "num").at(-196, -174),
				taps(
					thing("chongzuo", roundButton(84, "none", "amber"))
						.at(-88, -178)
						.holding(thing("", icon("counterclockwise-arrows-button", 56))),
					Level4154,
					"clickCall",
					"redo",
				),
				person(
					"nz",
					"woman-curly-hair",
					{ clothes: "suit", top: "red", bottom: "black", face: "cross" },
					{
						slaps: hit({ face: "cross" }),
						cheers: motion(
							1.2,
							{ thing: icon("money-bag", 110), face: "happy" },
							() => ({ handL: [150, 110] }),
							{ thingSide: "left" },
						),
					},
				)
					.at(580, -370)
					.scaled(1.2)
					.hidden(),
				ORDERS.map((_, i) => higher(note(i), 50)),
				Object.keys(GOODS).map(struckOut),
				pantry(),
			],
			bubbles: Object.keys(VOICES),
		}),
		speech: spoken(
			VOICES,
			new Map<number, Said>([
				[1, ["girl", "白天上班，中午卖咖啡。客人都是同事……"]],
				[3, ["ke", "噗——！我可没点这个！"]],
				[12, ["girl", "对不起！我昨晚只睡了三分钟……"]],
				[13, ["nz", "小马！上班时间，你在这儿卖咖啡？"]],
				[4, ["girl", "老、老板！我在……给大家提神。"]],
				[5, ["nz", "全公司下午一个打瞌睡的都没有，是你干的？"]],
				[6, ["girl", "是……"]],
				[7, ["nz", "你知道这叫什么吗？"]],
				[8, ["girl", "旷工？"]],
				[9, ["nz", "别动，有蚊子！……叫生产力！升职！"]],
				[10, ["girl", "升职了……还要加班卖咖啡？"]],
				[17, ["girl", "还没煮呢！先按一下咖啡机。"]],
				[18, ["girl", "满了！按一下咖啡机。"]],
				[19, ["girl", "老板要冰透的，这杯还烫嘴！"]],
				[20, ["girl", "冰好了！直接端给客人！"]],
				[39, ["girl", "冰是冰了……可这能叫速溶咖啡吗？"]],
				[40, ["girl", "冰块可冲不开咖啡粉！"]],
				[41, ["girl", "还没配齐呢，先看看单子！"]],
				[11, effect("pour", "4154_pour")],
				[14, effect("bubble", "4154_brews")],
				[15, effect("slap", "4154_slap")],
				[16, effect("door", "4154_fridge")],
				...[
					"苦！跟我的命一样！醒了！",
					"透心凉！正好，心本来就是凉的。",
					"牛奶……是我妈寄来的味道。",
					"喝了橙汁，就算健康了！",
					"闭上眼，我在海边。睁开眼，在开会。",
					"又甜又奶又淡，像老板画的饼！",
					"海边下雪了。我得见客户。",
					"手磨的？她嫌慢。",
				].map((text, i): [number, Said] => [21 + i, ["ke", text]]),
				...[
					"最苦的那种！",
					"要冰的。我心更凉。",
					"多放点我家的特产。",
					"别加水，假装健康。",
					"想去海边，没假。",
					"一样都不能少。",
					"海边，但是冬天。",
					"替老板买的，她要冰透的！",
				].map((text, i): [number, Said] => [31 + i, ["ke", text]]),
			]),
		),
		hints: [
			"咖啡豆、水拖进杯子，再点咖啡机",
			"咖啡豆、水、冰块拖进杯子，再点咖啡机",
			"咖啡豆、牛奶拖进杯子，再点咖啡机",
			"咖啡豆、冰块、橙汁拖进杯子，再点咖啡机",
			"咖啡豆、椰汁拖进杯子，再点咖啡机",
			"咖啡豆、方糖、牛奶、水拖进杯子，再点咖啡机",
			"咖啡豆、冰块、椰汁拖进杯子，再点咖啡机",
			"红色咖啡包、水拖进杯子，杯子先拖到冰箱，再给客人",
		],
	};
});
