import { Level4169, WOMEN } from "../../game/subLevelCode4/Level4169";
import {
	adore,
	cheer,
	drink,
	eat,
	type HeadName,
	type Look,
	type Motions,
	posing,
	shake,
	shiver,
	shock,
	still,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { dormitory } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { airConditioner, curtain, door, electricFan, fridge, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { thermometer } from "../scene/thermometer";
import { area, thing } from "../scene/thing";

export default level(Level4169, () => {
	/** Nobody swelters as her neighbour does. */
	const GUESTS: readonly (readonly [head: HeadName, look: Look, x: number, y: number, size: number])[] = [
		["woman", { clothes: "tshirt", top: "white" }, -118, -88, 0.74],
		["woman-curly-hair", { clothes: "sporty", top: "pink", build: "fat" }, 24, -88, 0.74],
		["woman-red-hair", { clothes: "tshirt", top: "mint" }, 166, -88, 0.74],
		["woman-blonde-hair", { clothes: "shirt", top: "yellow", bottom: "navy" }, -292, -358, 0.77],
		["woman-white-hair", { clothes: "frock", top: "sky" }, -24, -358, 0.77],
		["woman-wearing-turban", { clothes: "tshirt", top: "orange" }, 140, -358, 0.77],
		["girl", { clothes: "frock", top: "purple" }, 298, -358, 0.8],
	];
	const HOT = [
		posing({ handL: [40, 30], handR: [66, 190], head: 6 }, { face: "tired", looks: "down" }),
		posing({ handL: [16, 180], handR: [40, 30], lean: 5 }, { face: "wailing" }),
		posing({ handL: [40, 30], handR: [16, 210], lean: -4 }, { face: "sick", looks: "up" }),
		posing({ handL: [40, 30], handR: [40, 30], head: -12 }, { face: "tired" }),
		posing({ handL: [60, 120], handR: [30, 40], lean: 4 }, { face: "cross", watches: "left" }),
		posing({ handL: [50, 70], handR: [50, 70] }, { face: "desperate", looks: "down" }),
		posing({ handL: [22, 170], handR: [22, 170], head: 6 }, { face: "wailing" }),
	];
	/** It has stood in the sun. */
	const hotWater = picture(
		{ name: "bottle of hot water" },
		80,
		140,
		() =>
			line("M24 24q-12 -10 0 -20M56 24q-12 -10 0 -20", "#ff6a3d", 6) +
			box(30, 26, 20, 16, "#e8413c", 4) +
			shape("M28 42H52L64 62V128Q64 138 54 138H26Q16 138 16 128V62z", "#ffc9a8") +
			box(16, 78, 48, 28, "#ff8a4a"),
	);
	const icedWater = picture(
		"bottle of iced water",
		80,
		140,
		() =>
			box(30, 26, 20, 16, "#3f8fd0", 4) +
			shape("M28 42H52L64 62V128Q64 138 54 138H26Q16 138 16 128V62z", "#bfe9ff") +
			box(16, 78, 48, 28, "#5bb4ec") +
			hang(icon("snowflake", 40), 40, 92),
	);
	const patch = picture(
		"fever patch",
		130,
		70,
		() =>
			box(2, 6, 126, 58, "#8fc4ec", 22) +
			box(8, 10, 114, 48, "#cfeaff", 18) +
			times(8, (i) => disc(24 + (i % 4) * 27, 24 + Math.floor(i / 4) * 20, 5, "#8fd0f5")) +
			hang(icon("snowflake", 30), 65, 34),
	);
	const onForehead = picture("patch on the forehead", 100, 100, () => hang(patch, 50, 30, 0.5));
	/** It goes round her waist and shakes her thin. */
	const shaker = picture(
		"fat-shaking machine",
		150,
		110,
		() =>
			line("M10 30q-10 12 0 24t0 24M140 30q10 12 0 24t0 24", "#f0a03c", 6) +
			box(20, 58, 110, 34, "#e8608c", 14) +
			box(26, 44, 98, 24, "#4a5568", 11) +
			line("M40 56H66M84 56H110", "#9fb0c0", 7) +
			box(34, 92, 20, 12, "#4a5568", 4) +
			box(96, 92, 20, 12, "#4a5568", 4),
	);
	/** On somebody it is known by what it does. */
	const shaking = picture("belt that shakes sweat off", 150, 150, () =>
		[
			shape("M40 2H110L118 62H32z", "#ffffff"),
			shape("M32 62H118Q128 88 118 110H32Q22 88 32 62z", "#f6c39c"),
			shape("M30 110H120L126 148H82L75 130L68 148H24z", "#4f7fd9"),
			box(20, 74, 110, 30, "#e8608c", 12),
			box(50, 68, 50, 42, "#4a5568", 10),
			disc(75, 89, 11, "#ffcf4a"),
			line("M12 66q-9 11 0 22t0 24M138 66q9 11 0 22t0 24", "#f0a03c", 7),
			[
				[12, 30],
				[24, 50],
				[138, 30],
				[126, 50],
			]
				.map(([x, y]) => shape(`M${x} ${y - 14}q12 16 0 22q-12 -6 0 -22z`, "#4fb4ee"))
				.join(""),
		].join(""),
	);
	/** The air itself glows, from the floor up. */
	const heat = picture("heat", 1500, 1800, () =>
		fading(
			[
				[0, "#ffc48c", 0.7],
				[1, "#f78f4e", 0.6],
			],
			(fill) => box(0, 0, 1500, 1800, fill),
		),
	);
	const cooler = (on: boolean) =>
		picture(`air conditioner ${on ? "on" : "off"}`, 260, 190, () =>
			[
				at(0, 0, markup(airConditioner({ width: 260, height: 100 }))),
				on
					? line("M50 112q-16 20 0 36t0 30M130 112q-16 20 0 36t0 30M210 112q-16 20 0 36t0 30", "#8fd6f5", 8)
					: "",
			].join(""),
		);
	/** Its plug lies beside the power strip. */
	const fan = (plugged: boolean) =>
		picture(`fan ${plugged ? "that runs" : "without current"}`, 230, 280, () =>
			[
				box(2, 254, 74, 24, "#f4efe4", 8),
				[18, 40].map((x) => disc(x, 266, 6, "#a99c8a")).join(""),
				disc(62, 266, 5, "#e8443a"),
				plugged
					? line("M146 246Q130 262 48 256", "#3b4450", 7) + box(28, 250, 24, 22, "#3b4450", 5)
					: line("M146 246Q150 268 120 266", "#3b4450", 7) +
						box(98, 256, 26, 20, "#3b4450", 5) +
						line("M98 261H87M98 271H87", "#c9b26a", 4),
				at(60, 10, markup(electricFan())),
				plugged ? line("M200 50q16 8 28 0M200 80q16 8 28 0M200 110q16 8 28 0", "#8fd6f5", 7) : "",
			].join(""),
		);
	const FRIDGE = { width: 150, height: 330 };
	const openFridge = picture(
		"open fridge with cold air",
		FRIDGE.width,
		FRIDGE.height,
		() =>
			markup(fridge({ ...FRIDGE, open: true })) +
			[
				[30, 250, 30],
				[70, 270, 34],
				[112, 256, 30],
			]
				.map(([x, y, r]) => disc(x, y, r, "#e6f6ff"))
				.join(""),
	);
	const melon = picture(
		"whole watermelon",
		110,
		100,
		() =>
			oval(55, 50, 54, 48, "#3f9c4f") +
			line("M55 2Q40 50 55 98M28 10Q6 50 28 90M82 10Q104 50 82 90", "#2b6e38", 8),
	);
	const DOOR = { width: 170, height: 370, color: "#c98a5a" };
	const WINDOW = { width: 190, height: 190 };
	/** Its wing stands out into the room, and the wind comes in. */
	const openWindow = picture("open window", WINDOW.width, WINDOW.height, () =>
		[
			markup(windowFrame(WINDOW)),
			shape("M180 8L214 24V180L180 184z", "#ffffff"),
			shape("M186 20L208 32V170L186 172z", "#cfeefb"),
			line("M60 60q30 -16 56 0t56 0M40 100q30 -16 56 0t56 0M66 140q30 -16 56 0t56 0", "#ffffff", 8),
			hang(icon("leaf-fluttering-in-wind", 60), 60, 130),
		].join(""),
	);

	return {
		row: {
			configId: 4169,
			levelName: "女寝降温",
			title: "宿舍里热得受不了！\n给七个女生降降温",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
			isAi: 1,
		},
		...itemScene(Level4169, {
			place: dormitory({ only: [], plain: true }),
			things: (acts) => {
				const uses: Motions = acts("");
				return [
					thing("re", heat),
					higher(moving("kongtiao", cooler(false), { ...acts("kongtiao") }).at(-214, 330), 60),
					higher(twoLooks("chuang_1", windowFrame(WINDOW), openWindow).at(28, 410), 60),
					higher(thing("chuangBai", curtain({ width: 212, height: 230, color: "#fdf6ea" })).at(30, 410), 60),
					higher(thermometer("weinduji", 11, { falls: true }).at(206, 330).scaled(0.62), 60),
					twoLooks("men", door(DOOR), door({ ...DOOR, open: true })).at(-282, 55),
					moving("bingxiang", fridge(FRIDGE), { ...acts("bingxiang") }).at(298, -132),
					person("dama", "old-woman", { clothes: "tunic", top: "red", build: "fat" }, { idle: adore() })
						.at(-282, -140)
						.scaled(0.85)
						.hidden(),
					GUESTS.map(([head, look, x, y, size], i) =>
						person(
							WOMEN[i],
							head,
							{ ...look, young: true },
							{
								...uses,
								...acts(WOMEN[i]),
								idle: HOT[i],
								burnt: shock(),
								rests: posing({ handL: [46, 40], handR: [46, 40], lean: 2 }, { face: "content" }),
								gapes: shiver({ face: "startled" }),
							},
							{
								shorts: { clothes: "sporty", top: look.top },
								belt: { wears: shaker },
								patch: { hat: overHead(onForehead) },
								bottle: { holds: icedWater },
							},
						)
							.at(x, y)
							.scaled(size),
					),
					thing("gua", melon).at(140, -320),
					moving("dianyuanxian", fan(false), { runs: shake({ shows: fan(true), length: 0.3 }) })
						.at(-160, -388)
						.scaled(0.8),
					area("nv", 0, 0, 10, 10),
				];
			},
			tray: { columns: 7, cell: 98 },
			onto: WOMEN,
			speaker: "nv",
			items: {
				shu: {
					look: "closed-book",
					plays: posing({ handL: [40, 30], handR: [84, 190] }, { face: "content" }),
					hint: "红书给哪个女生都行，扇风",
					says: "这本书，我第一次翻开它！",
				},
				kongtiao: {
					by: "tap",
					plays: still({ shows: cooler(true) }),
					hint: "点一下墙上的空调，醒醒",
					says: [["nv1", "空调醒了！谁关它，我跟谁急！"]],
				},
				shuaizhiji: {
					look: shaking,
					plays: shake({ length: 0.25 }),
					hint: "甩脂腰带给哪个女生都行，抖一抖",
					says: "汗全甩出去了！……对不起，甩你脸上了。",
				},
				tuishantie: {
					look: patch,
					plays: cheer({ thing: null }),
					hint: "退烧贴给哪个女生都行，贴额头",
					says: "我没发烧，是宿舍在发烧！",
				},
				bingxiang: {
					by: "tap",
					plays: still({ shows: openFridge }),
					hint: "点一下右边的冰箱，开门",
					says: [["nv7", "都别挤！今晚我睡冰箱！"]],
				},
				jiandao: {
					look: "scissors",
					plays: cheer({ thing: icon("scissors") }),
					hint: "剪刀给哪个女生都行，剪短袖",
					says: "剪短了，真凉快！……等等，这是谁的衣服？",
				},
				dianyuanxian: {
					by: "tap",
					plays: posing({ handL: [110, 180], handR: [110, 180] }, { face: "content", thing: null }),
					hint: "点一下电扇，插上电",
					says: [["nv5", "三天没插电！我还夸它安静……"]],
				},
				dao: {
					look: "kitchen-knife",
					onto: ["nv6", "gua"],
					plays: eat({ thing: icon("watermelon", 110) }),
					hint: "刀拖到西瓜上，切开",
					says: [["nv6", "切开了！一人一块，中间的归我。"]],
				},
				shui: {
					look: icedWater,
					at: [290, 40],
					plays: drink({ thing: icedWater }),
					hint: "热水瓶拖进打开的冰箱，冰好再给女生",
					says: "冰水！从头发凉到脚趾！",
				},
				pshui: { look: hotWater, onto: "bingxiang" },
				"pshui>nv7": { says: [["nv7", "烫！这水能泡面了！"]] },
				chuangBai: { by: "tap" },
				chuang_1: {
					by: "tap",
					hint: "点开白窗帘，再点开窗户",
					says: [["nv2", "风来了！……我的作业飞了！太好了！"]],
				},
				men: {
					by: "tap",
					hint: "别的都做完后，点一下左边的门",
					says: [["dama", "吵什么！……咦，真凉快。挪一挪，我也睡这儿。"]],
				},
			},
			voices: {
				...Object.fromEntries(WOMEN.map((who) => [who, "woman" as const])),
				nv7: "girl",
				nv: "woman",
				dama: "oldWoman",
			},
			lines: {
				14: ["nv7", "冰箱门还关着呢！"],
				15: ["nv4", "别开！走廊里更热！"],
				16: ["nv7", "这瓶晒了一天，比开水还烫！"],
			},
		}),
	};
});
