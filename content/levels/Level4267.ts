import type { Picture } from "../../engine";
import { Level4267 } from "../../game/subLevelCode4/Level4267";
import { type HeadName, type Look, type Motions, posing, rage, shiver, sweat, walk } from "../kit/figures";
import { glow } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { dormitory } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { airConditioner, cage, cordPlug, door, handWarmer, smallTable, socket } from "../kit/things";
import { thermos } from "../kit/things/thermos";
import { kettle } from "../kit/things/utensils";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thermometer } from "../scene/thermometer";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level4267, () => {
	const COLUMNS = [-301, -152, 152, 301];
	/** What is behind whoever sits in her bed. */
	const NICHE = picture(
		"niche of a bed",
		146,
		250,
		() =>
			box(0, 0, 146, 250, "#b9794a", 8) +
			box(8, 8, 130, 236, "#f3e0c2", 5) +
			box(8, 8, 130, 26, "#dcc39a", 4),
	);
	const blanket = (color: string) =>
		picture(
			`blanket over the edge ${color}`,
			150,
			172,
			() =>
				box(0, 64, 150, 108, "#c98a52", 6) +
				line("M12 122H138", "#a86c3e", 5) +
				box(0, 64, 150, 9, "#e6b27a", 4) +
				shape("M4 22Q40 4 75 16T146 22L140 82Q110 96 92 82T46 86T10 80z", color) +
				line("M14 34Q44 20 76 30T136 34", "#ffffff", 6),
		);
	const BLANKETS = ["#7fb3e6", "#ff9fb4", "#9ad08a", "#f7c46a", "#b79be0", "#7fd0c4", "#f59a7a", "#9cb4f0"];
	/** Her blanket glows as soon as it has current. */
	const GLOWS = picture({ name: "glow of an electric blanket", flies: true }, 170, 120, () =>
		[glow(85, 60, 84, 58, "#ff8a3d", 0.75), line("M30 74q12 -16 24 0t24 0t24 0t24 0", "#ff5a2d", 7)].join(""),
	);
	const KETTLE = kettle("#5f93c9");
	const mug = (inside: string) =>
		line("M54 22Q76 22 72 40Q68 54 52 52", "#5f9fc4", 7) +
		shape("M6 14H58L54 62Q32 70 10 62z", "#7fc0e6") +
		oval(32, 14, 26, 9, "#ffffff") +
		oval(32, 15, 20, 6, inside);
	const MUG = picture("empty mug", 76, 70, () => mug("#3f6f8f"));
	const HOT = picture(
		{ name: "mug of hot water", held: grip(0.26, 0.02) },
		110,
		110,
		() =>
			line("M36 28q-8 -7 0 -14t0 -12M58 28q8 -7 0 -14t0 -12", "#ffffff", 6) + at(8, 24, mug("#c4ecff"), 1.25),
	);
	const POURING = picture("thermos pouring into a pot", 170, 190, () =>
		[
			line("M66 62V120", "#8fd0f2", 11),
			hang(KETTLE, 70, 140, 0.9),
			at(118, 46, hang(thermos, 0, 0), 1, -115),
		].join(""),
	);
	const POSTER = picture(
		{ name: "poster of a star", tells: true },
		76,
		84,
		() =>
			box(2, 2, 72, 80, "#ffffff", 4) +
			disc(38, 42, 30, "#ffe27a") +
			at(10, 14, markup(icon("man-curly-hair", 56))),
	);
	const MAGAZINE = picture(
		{ name: "magazine with a star on it", held: grip() },
		100,
		130,
		() =>
			box(2, 2, 96, 126, "#f2557a", 6) +
			disc(50, 70, 40, "#ffe27a") +
			at(15, 34, markup(icon("man-curly-hair", 70))) +
			box(10, 10, 80, 18, "#ffffff", 4) +
			line("M14 112H86", "#ffffff", 7),
	);
	/** A spiral that is hung into a bucket, and makes the water boil. */
	const HEATER = picture(
		{ name: "immersion heater", held: grip() },
		70,
		140,
		() =>
			line("M35 2V22", "#59606b", 7) +
			box(20, 18, 30, 34, "#e2574c", 7) +
			line("M28 52V80M42 52V80", "#9aa5b5", 6) +
			times(4, (i) => oval(35, 86 + i * 13, 25, 8, "#c6ccd4") + oval(35, 85 + i * 13, 17, 3, "#8d97ab")),
	);
	const wind = (isWarm: boolean) =>
		picture({ name: isWarm ? "warm air" : "icy air", flies: true }, 200, 90, () =>
			times(4, (i) => line(`M${20 + i * 50} 2q-16 20 0 40t-4 40`, isWarm ? "#ff9a4a" : "#a8dcf7", 8)),
		);
	const SKY = picture(
		"window at night",
		210,
		170,
		() =>
			box(0, 0, 210, 170, "#ffffff", 10) +
			box(12, 12, 186, 146, "#2f3b73", 4) +
			[
				[30, 36],
				[160, 120],
				[60, 130],
				[180, 40],
			]
				.map(([x, y]) => disc(x, y, 4, "#fff1c0"))
				.join(""),
	);
	const DAY = picture(
		"window at sunrise",
		186,
		146,
		() => box(0, 0, 186, 146, "#9fdcf7", 4) + at(38, 24, markup(icon("sun", 110))),
	);

	/** She sits in her bed, seen to the waist. */
	const girl = (
		i: number,
		head: HeadName,
		look: Look,
		warm: Motions[string],
		cold: Motions[string] = shiver({ face: "freezing" }),
		skins: Parameters<typeof person>[4] = {},
	) =>
		person(`nv${i + 1}`, head, { young: true, ...look }, { idle: cold, idle2: warm }, skins)
			.at(COLUMNS[i % 4], i < 4 ? -40 : -346)
			.scaled(0.62);
	const holding = (thing: Picture, face: "happy" | "content") =>
		posing({ handL: [40, 120], handR: [60, 130] }, { face, thing, carries: true });

	return {
		row: {
			configId: 4267,
			levelName: "女生宿舍没暖气",
			title: "宿舍冻成冰箱了！\n让八个姑娘都暖和起来",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4267, {
			place: dormitory({ only: [], plain: true, time: "night" }),
			things: () => [
				thing("", SKY).at(-240, 430),
				thing("taiyang", DAY).at(-240, 430).hidden(),
				thing("yueliang", icon("full-moon", 96)).at(-240, 432),
				twoLooks("feng", wind(false), wind(true)).at(230, 340),
				thing("kongtiao", airConditioner({ width: 230, height: 96 })).at(230, 430),
				thermometer("wenduji", 10).at(0, 190).scaled(0.86),
				...COLUMNS.flatMap((x) => [thing("", NICHE).at(x, 150), thing("", NICHE).at(x, -156)]),
				thing("chazuo", socket()).at(252, 224),
				girl(0, "woman", { clothes: "towel" }, posing({}, { face: "happy" }), undefined, {
					yifu: { clothes: "tshirt", top: "green", wears: icon("star", 64) },
				}),
				girl(
					1,
					"woman-blonde-hair",
					{ clothes: "tshirt", top: "pink" },
					posing({ handL: [40, 120], handR: [60, 130] }, { face: "loving", thing: MAGAZINE, carries: true }),
				),
				girl(
					2,
					"woman-curly-hair",
					{ clothes: "tshirt", top: "green" },
					holding(icon("parrot", 110), "happy"),
				),
				girl(3, "woman-red-hair", { clothes: "tshirt", top: "sky" }, posing({}, { face: "content" })),
				girl(
					4,
					"girl",
					{ clothes: "tshirt", top: "yellow" },
					posing({ handL: [10, 70], handR: [10, 70] }, { face: "content" }),
					posing({ handL: [-8, 60], handR: [-8, 60], lean: 4, crouch: 6 }, { face: "sick" }),
				),
				girl(5, "woman", { clothes: "tshirt", top: "purple", hair: "brown" }, holding(HOT, "content")),
				girl(6, "woman-blonde-hair", { clothes: "tshirt", top: "blue" }, holding(HOT, "happy")),
				girl(
					7,
					"woman-curly-hair",
					{ clothes: "tshirt", top: "orange", hair: "black" },
					sweat({ face: "happy", thing: icon("steaming-bowl", 110) }),
				),
				...BLANKETS.map((color, i) => thing("", blanket(color)).at(COLUMNS[i % 4], i < 4 ? 16 : -290)),
				// What each of them has to do with lies on her blanket.
				thing("nv2 lacks", POSTER).at(-152, 48),
				thing("nv3 lacks", cage({ width: 130, height: 170 }))
					.at(152, 58)
					.scaled(0.48),
				thing("nv5 lacks", icon("snowflake", 62)).at(-301, -254),
				thing("nv6 lacks", MUG).at(-152, -250),
				thing("nv7 lacks", MUG).at(152, -250),
				thing("nv8 lacks", icon("bucket", 78)).at(301, -248),
				thing("glows", GLOWS).at(301, 62).hidden(),
				thing("door", door({ width: 138, height: 420 })).at(0, -130),
				// White, or the kettle seems to hang before the door.
				thing("stool", toned(smallTable(), "#ffffff", 0.72))
					.at(0, -262)
					.scaled(0.62),
				thing("kong_hu", resized(KETTLE, 0.75)).at(0, -194).hidden(),
				thing("dao_shui", POURING).at(22, -148).scaled(0.84).hidden(),
				veil("nuan", "#ff9a3d", 0),
				veil("hei", "#10142e", 0).hidden(),
				person(
					"dama",
					"old-woman",
					{ clothes: "tunic", top: "red", pattern: "dots", build: "fat", holds: icon("flashlight", 110) },
					{ idle: walk(), asks: rage() },
				)
					.at(0, -310)
					.scaled(0.75)
					.hidden(),
			],
			isFixed: true,
			tray: { columns: 6 },
			items: {
				yifu: {
					look: "t-shirt",
					hint: "绿T恤给上铺最左边的姑娘，浴巾不保暖",
					says: "洗完澡才发现，衣服忘带了！",
				},
				zazhi: {
					look: MAGAZINE,
					hint: "明星杂志给上铺的金发姑娘，看帅哥取暖",
					says: "封面好帅！脸一下就烫了！",
				},
				niao: {
					look: "parrot",
					hint: "鹦鹉给上铺戴眼镜的姑娘，笼子空着呢",
					says: "小红回来了！自带羽绒的！",
				},
				chatou: {
					look: cordPlug(),
					at: [318, 38],
					onto: "chazuo",
					hint: "上铺最右边有个黑插头，拖到墙上的插座",
					says: "电热毯通电了！谁也别叫我下床！",
				},
				nuanbaobao: {
					look: handWarmer(),
					hint: "粉色暖宝宝给下铺最左边的姑娘，贴肚子",
					says: "贴肚子上！活过来了！",
				},
				"shuihu>nv6": {
					look: KETTLE,
					hint: "水壶给下铺棕发姑娘；壶空了，先用热水瓶灌满",
					says: "热水！先捂手，再捂脸！",
				},
				"shuihu>nv7": {
					hint: "水壶给下铺金发姑娘；壶空了，先用热水瓶灌满",
					says: "谢谢！比男朋友的“多喝热水”热！",
				},
				ping: { look: thermos, onto: "kong_hu", takesPress: true },
				"shuihu2>nv6": { look: KETTLE, at: [0, -172] },
				"shuihu2>nv7": {},
				yueliang: { by: "tap", hint: "点一下月亮，叫太阳来上班" },
				kongtiao: { by: "tap", onto: ["kongtiao", "feng"], hint: "点一下空调，冷风变暖风" },
				redekuai: {
					look: HEATER,
					hint: "红色电热棒给拿水桶的姑娘，别让宿管看见",
					says: "热得快！三分钟，泡面走起！",
				},
			},
			voices: {
				nv1: "woman",
				nv2: "woman",
				nv3: "woman",
				nv4: "woman",
				nv5: "girl",
				nv6: "woman",
				nv7: "woman",
				nv8: "woman",
				dama: "oldWoman",
			},
			lines: {
				1: ["nv2", "暖气坏了！我的眼泪都结冰了！"],
				10: ["dama", "谁在用热得快？！整栋楼都跳闸了！"],
				11: effect("ding", "4267_ac"),
				13: ["nv8", "……阿姨，泡面分您一半？"],
				21: ["nv1", "我就一条浴巾！"],
				22: ["nv2", "想看点让人脸红的！"],
				23: ["nv3", "我的小红飞哪儿去了？"],
				24: ["nv4", "电热毯怎么是凉的？"],
				25: ["nv5", "肚子……冰冰的……"],
				26: ["nv6", "杯子是空的！"],
				27: ["nv7", "我也要一杯热的！"],
				30: ["nv6", "热水瓶太沉！先灌进水壶里！"],
				31: ["nv7", "热水瓶太沉！先灌进水壶里！"],
				29: ["nv4", "给我？我又不是插座！"],
				32: ["nv4", "暖宝宝不用插电！它已经热着呢！"],
				28: ["nv8", "这一桶水，比冰还冷！"],
			},
		}),
	};
});
