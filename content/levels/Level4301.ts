import { EATERS, Level4301 } from "../../game/subLevelCode4/Level4301";
import {
	adore,
	breathe,
	eat,
	FOLDED_ARMS,
	type HeadName,
	type Look,
	type Motion,
	posing,
	shock,
	sneak,
	sulk,
} from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { type IconName, icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { box, disc, faint, line, oval, picture, shape } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { table } from "../kit/things";
import { officialHat } from "../kit/things/court";
import { written } from "../kit/written";
import { level } from "../level";
import type { Acts } from "../scene/acts";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { group, thing } from "../scene/thing";

type Eater = readonly [name: string, head: HeadName, look: Look, x: number, y: number, size: number];

export default level(Level4301, () => {
	/** The grown-ups sit behind the table, the young ones before it. */
	const BEHIND: readonly Eater[] = [
		["yeye", "old-man", { clothes: "tunic", top: "red" }, -306, -56, 0.86],
		["nainai", "old-woman", { clothes: "tunic", top: "purple" }, -164, 22, 0.82],
		["baba", "man", { clothes: "shirt", top: "blue" }, 162, 10, 0.82],
		["mama", "woman", { clothes: "apron", top: "pink" }, 4, -56, 0.98],
		["waimai", "man", { clothes: "tshirt", top: "gold", hat: billedCap() }, 306, -40, 0.84],
	];
	const BEFORE: readonly Eater[] = [
		["erzi", "boy", { clothes: "tshirt", top: "green", build: "small" }, -268, -300, 0.98],
		["nv", "woman-red-hair", { clothes: "frock", top: "sky" }, 296, -296, 0.92],
	];

	/** There is always more. */
	const MORE: readonly IconName[] = [
		"spaghetti",
		"pot-of-food",
		"crab",
		"curry-rice",
		"oyster",
		"shortcake",
		"pancakes",
		"sushi",
		"cooked-rice",
		"bento-box",
		"watermelon",
		"moon-cake",
		"fish-cake-with-swirl",
		"lobster",
		"dumpling",
		"cupcake",
		"poultry-leg",
		"fried-shrimp",
		"custard",
		"steaming-bowl",
	];

	/** Nobody has eaten since yesterday, and each waits in a way of his own. */
	const WAITS: Readonly<Record<string, Motion>> = {
		yeye: posing(
			{ lean: 2, head: -4, handL: [30, 70], handR: [72, 42] },
			{ watches: "right", mouth: "grin" },
		),
		nainai: posing({ lean: 6, head: 2, handR: [14, 96], handL: [8, 62] }, { face: "happy" }),
		baba: posing(
			{ head: 4, handL: [92, 128], handR: [92, 128] },
			{ watches: "left", mouth: "grin", thing: icon("chopsticks", 110) },
		),
		mama: posing(
			{ head: 4, handL: [112, 84], handR: [112, 84] },
			{ watches: "left", talks: true, carries: true },
		),
		waimai: posing(
			{ lean: 10, head: 4, handL: [20, 150], handR: [16, 140] },
			{ face: "startled", watches: "down left" },
		),
		erzi: posing(
			{ lean: -8, head: -6, handL: [72, 42], handR: [128, 170] },
			{ watches: "up right", mouth: "grin", thing: icon("chopsticks", 130) },
		),
		nv: posing({ lean: -4, head: 8, ...FOLDED_ARMS }, { face: "sly", watches: "left" }),
	};

	/** He has no room beside him: his arm goes up. */
	const waves = posing({ handL: [30, 90], handR: [48, 222], lean: 3, head: -4 }, { face: "laughing" });

	const sit = (acts: Acts, eaters: readonly Eater[]) =>
		eaters.map(([name, head, look, x, y, size]) =>
			person(
				name,
				head,
				look,
				{
					...acts(name),
					idle: WAITS[name] ?? breathe(),
					bursts: name === "waimai" ? waves : shock(),
				},
				name === "erzi" ? { shouji: { holds: icon("mobile-phone", 110), holdsIn: "left" } } : {},
			)
				.at(x, y)
				.scaled(size),
		);

	const BOWL = picture(
		"bowl and chopsticks",
		84,
		46,
		() =>
			line("M46 16L82 2M48 18L84 8", "#8a5427", 4) +
			shape("M4 14H66Q64 42 44 43H26Q6 42 4 14z", "#ffffff") +
			line("M9 24H61", "#4f8fd0", 4),
	);

	/** It has been boiling since noon. */
	const HOTPOT = picture(
		"hotpot",
		190,
		190,
		() =>
			faint(
				0.55,
				line("M62 74Q42 52 62 34T58 4M96 62Q76 42 96 24T94 2M130 74Q112 52 130 34T128 8", "#ffffff", 11),
			) +
			shape("M10 112H180Q176 172 134 176H56Q14 172 10 112z", "#c98a2c") +
			shape("M10 112H180Q180 124 177 134H13Q10 124 10 112z", "#f0b84a") +
			oval(95, 110, 86, 20, "#f0b84a") +
			oval(95, 110, 74, 14, "#d8402f") +
			[48, 72, 120, 144]
				.map((x, i) => oval(x, 106 + (i % 2) * 7, 11, 6, i % 2 ? "#ffe9c0" : "#7fb84a"))
				.join("") +
			shape("M78 108L84 70H106L112 108Q95 116 78 108z", "#c98a2c") +
			oval(95, 70, 11, 5, "#6e2c14") +
			shape("M60 174H130L138 188H52z", "#a86a1c"),
	);
	/** All warmth comes from the pot. */
	const GLOW = softLight("glow of the pot", 900, 620, "#ffbf6a", 0.8);
	/** It can be eaten without a tooth. */
	const STEAMED_EGG = picture(
		"steamed egg",
		92,
		92,
		() =>
			faint(0.6, line("M32 28Q26 18 33 11T31 1M58 28Q52 18 59 11T57 1", "#c9b8a4", 5)) +
			shape("M4 42H88Q86 84 60 86H32Q6 84 4 42z", "#5f9fd8") +
			line("M10 58Q46 70 82 58", "#e3f1ff", 4) +
			oval(46, 42, 42, 13, "#ffffff") +
			oval(46, 42, 36, 10, "#ffd34f") +
			line("M30 41l7 -3M44 45l8 1M56 38l7 3", "#4c9b4a", 4),
	);
	/** What he gives in return: something looks out of it. */
	const POUCH = picture(
		{ name: "lucky pouch", tells: true },
		92,
		100,
		() =>
			box(34, 0, 26, 40, "#3a3340", 5) +
			box(38, 5, 18, 28, "#8fd4f7", 2) +
			shape("M28 36Q-4 68 14 96H78Q96 68 64 36L74 16L58 22L46 14L34 22L18 16z", "#f7c548") +
			line("M26 37Q46 45 66 37", "#c2342c", 6) +
			written("福", 46, 70, 40, "#c2342c"),
	);
	/** Where the god of wealth lives. */
	const NICHE = picture(
		{ name: "picture of the god of wealth", furnishes: true },
		170,
		230,
		() =>
			box(0, 0, 170, 230, "#8a2a20", 10) + box(10, 10, 150, 210, "#f7c548", 6) + disc(85, 90, 66, "#ffe3a8"),
	);

	return {
		row: {
			configId: 4301,
			levelName: "团圆饭",
			title: "十二道菜，十二张嘴！每人只吃一样",
			time: 120,
			tipType: "E",
			state: 1,
		},
		card: { at: [20, 150], width: 740 },
		...itemScene(Level4301, {
			place: diningRoom({ only: [], time: "dusk", freeCorners: true, wall: "#9fc4b4" }),
			things: (acts) => [
				motto("众口难调", "old"),
				thing("", NICHE).at(-256, 440),
				person(
					"caishen",
					"man-beard",
					{ clothes: "robe", top: "red", trim: "gold", hat: officialHat, shadow: false },
					{ ...acts("caishen"), idle: breathe() },
				)
					.at(-256, 348)
					.scaled(0.38),
				thing("", icon("red-paper-lantern", 150)).at(300, 420),
				thing("", GLOW).at(40, 120),
				sit(acts, BEHIND),
				thing("", table({ width: 780, height: 260, cloth: "#f0464d" })).at(0, -80),
				[-176, 226].map((x) => thing("", BOWL).at(x, 62)),
				thing("", HOTPOT).at(0, 148).scaled(1.12),
				thing("koudai", POUCH).at(156, 88),
				sit(acts, BEFORE),
				animal("gou", "dog-face", { size: 170 }, { ...acts("gou"), idle: adore() }).at(-118, -280),
				animal("mao", "cat-face", { size: 120 }, { ...acts("mao"), idle: sulk() }).at(-14, -290),
				animal("yang", "goat", { size: 190 }, { ...acts("yang"), idle: breathe() }).at(98, -270),
				animal("laoshu", "mouse-face", { size: 92, shadow: false }, { ...acts("laoshu"), idle: sneak() }).at(
					119,
					-160,
				),
				// It stands before the youngest and the animals.
				group(
					"more",
					thing("", table({ width: 800, height: 190, cloth: "#ffb13d" })).at(0, -440),
					MORE.map((dish, i) =>
						thing("", icon(dish, 112)).at(-336 + (i % 10) * 72 + (i < 10 ? 0 : 26), i < 10 ? -258 : -298),
					),
				).hidden(),
			],
			// Beside him it would seem to be the god's.
			bubbles: [bubble("yeye", -296, 340, { over: true })],
			tray: { columns: 6 },
			speaker: "",
			items: {
				1: {
					look: "fish",
					onto: "mama",
					plays: eat({ thing: icon("fish", 84) }),
					hint: "鱼给正中间的妈妈",
					says: [["mama", "我爱吃鱼头。……其实我爱吃鱼肚子！"]],
				},
				2: {
					look: "peanuts",
					onto: "baba",
					plays: eat({ thing: icon("peanuts", 84), side: "left" }),
					hint: "花生给穿蓝衣服的爸爸",
					says: [["baba", "花生米！一粒，一口，一个故事。"]],
				},
				3: {
					look: "dumpling",
					onto: "nainai",
					plays: eat({ thing: icon("dumpling", 90) }),
					hint: "饺子给灰头发的奶奶",
					says: [["nainai", "硬币在这只里！……哎哟，我的牙。"]],
				},
				4: {
					look: STEAMED_EGG,
					onto: "yeye",
					plays: eat,
					hint: "蓝碗里的蒸蛋给穿红衣服的爷爷",
					says: [["yeye", "蒸蛋好，爷爷用鼻子都能吃。"]],
				},
				5: {
					look: "poultry-leg",
					onto: "erzi",
					plays: eat,
					hint: "鸡腿给穿绿衣服的小弟弟",
					says: [["erzi", "鸡腿是我的！另一只……也是我的！"]],
				},
				6: {
					look: "bone",
					onto: "gou",
					plays: eat({ thing: icon("bone", 62) }),
					hint: "骨头给小狗",
					says: [["gou", "汪！（翻译：肉呢？）"]],
				},
				7: {
					look: "fried-shrimp",
					onto: "mao",
					plays: eat({ thing: icon("fried-shrimp", 62) }),
					hint: "炸虾给小猫",
					says: [["mao", "喵。（翻译：放下，退下。）"]],
				},
				8: {
					look: "green-salad",
					onto: "nv",
					plays: eat,
					hint: "沙拉给红头发的姐姐",
					says: [["nv", "我只吃沙拉！……火锅里涮一下的沙拉。"]],
				},
				9: {
					look: "lobster",
					onto: "caishen",
					lands: { at: [-256, 386], size: 76 },
					hint: "大龙虾给墙上的财神爷",
					says: [["caishen", "好威风！来，本神也有表示。"]],
				},
				10: {
					look: "cheese-wedge",
					onto: "laoshu",
					plays: eat({ thing: icon("cheese-wedge", 62) }),
					hint: "奶酪给桌上的老鼠",
					says: [["laoshu", "吱！（翻译：明年我带全家来。）"]],
				},
				11: {
					look: "leafy-green",
					onto: "yang",
					plays: eat({ thing: null }),
					lands: { at: [-39, 94], size: 54, on: "yang" },
					hint: "青菜给山羊",
					says: [["yang", "咩——（翻译：幸好你们点的是鱼。）"]],
				},
				12: {
					look: "steaming-bowl",
					onto: "waimai",
					plays: eat,
					hint: "红碗里的热汤给戴蓝帽子的外卖员",
					says: [["waimai", "给我的？！……谢谢！新年快乐！"]],
				},
				koudai: {
					by: "tap",
					plays: shock(),
					says: [["erzi", "福袋里是手机！都别动筷子，它先吃！"]],
				},
				...Object.fromEntries(EATERS.map((eater) => [`asks ${eater}`, { by: "tap", onto: eater }])),
			},
			voices: {
				mama: "woman",
				baba: "man",
				nainai: "oldWoman",
				yeye: "oldMan",
				erzi: "boy",
				nv: "woman",
				gou: "animal",
				mao: "animal",
				laoshu: "animal",
				yang: "animal",
				waimai: "man",
				caishen: "oldMan",
			},
			lines: {
				21: ["mama", "肚子上的肉给孩子。我嘛，只啃头……"],
				22: ["baba", "下酒的呢？一粒一粒的那种。"],
				23: ["nainai", "奶奶包的那个呢？里面有硬币！"],
				24: ["yeye", "爷爷的假牙泡着呢，来点滑滑的蛋。"],
				25: ["erzi", "我要长个子！有没有大腿？"],
				26: ["gou", "汪！（翻译：要硬的，能埋的。）"],
				27: ["mao", "喵。（翻译：海里的，炸脆，留尾巴。）"],
				28: ["nv", "我减肥！要绿的，用碗装。"],
				29: ["caishen", "供桌上要大红的，越威风越好。"],
				30: ["laoshu", "吱。（翻译：黄的，带洞的。）"],
				31: ["yang", "咩——（翻译：生的，不要碗。）"],
				32: ["waimai", "不用不用……我就是路过，有点冷。"],
				33: ["nainai", "人家吃着呢，别催！"],
				1: ["mama", "开饭啦！谁吃什么，别拿错！"],
				14: ["nainai", "都吃饱了？"],
				15: ["nainai", "好！那把剩下的二十道也端上来！"],
			},
		}),
	};
});
