import { FOR_ANYBODY, Level4169, lineAbout, REFUSES, WOMEN } from "../../game/subLevelCode4/Level4169";
import {
	breathe,
	cheer,
	eat,
	greet,
	type HeadName,
	hug,
	type Look,
	laugh,
	lowHat,
	type Motions,
	posing,
	shake,
	shiver,
	shock,
	still,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { door, fridge, windowFrame } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person, thermometer } from "../scene/people";
import { improves } from "../scene/spotScene";
import { thing } from "../scene/thing";

export default level(Level4169, () => {
	/** It glows: the only warm light in the room. */
	const stoneStove = shining(
		picture(
			"sauna stove",
			150,
			230,
			() =>
				// The air trembles above it.
				faint(
					0.4,
					line("M44 80Q30 64 46 48T42 24M78 76Q94 58 76 40T82 10M112 80Q98 64 114 48T108 26", "#fff1e2", 7),
				) +
				[
					[40, 116, 27],
					[110, 117, 27],
					[75, 112, 30],
					[56, 94, 22],
					[94, 95, 22],
				]
					.map(
						([x, y, r]) =>
							oval(x, y, r, r * 0.78, "#6e6a72") +
							oval(x - 3, y - 4, r * 0.78, r * 0.54, "#98939c") +
							oval(x - 7, y - 8, r * 0.36, r * 0.2, "#c4bfc8"),
					)
					.join("") +
				box(10, 130, 130, 100, "#5b6b82", 12) +
				box(10, 130, 130, 12, "#8797ac", 6) +
				box(24, 156, 102, 58, "#333d4d", 8) +
				line("M36 172H114M36 185H114M36 198H114", "#ff7a3d", 6),
		),
		LAMPLIGHT,
	);
	const steam = picture(
		{ name: "steam", flies: true },
		150,
		230,
		() => markup(stoneStove) + at(20, 20, markup(icon("cloud", 110))),
	);
	/** At the door one has touched the handle, the girl clings to her, and two sit behind; the others sit where the stove is. */
	const GUESTS: readonly (readonly [head: HeadName, top: Look["top"], x: number, y: number, size: number])[] =
		[
			["woman", "white", -516, -70, 0.95],
			["woman-blonde-hair", "pink", 110, 20, 0.84],
			["woman-curly-hair", "sky", 262, 20, 0.84],
			["old-woman", "purple", -334, -70, 0.95],
			["woman-red-hair", "mint", 312, -420, 1.36],
			["girl", "yellow", 70, -404, 1.12],
			["woman-white-hair", "orange", -174, -70, 0.95],
		];
	const FROM_BEHIND = [1, 2, 0, 3, 6, 5, 4];
	/** Nobody suffers as her neighbour does. */
	const HOT = [
		posing({ handL: [40, 20], handR: [40, 20], lean: -5, head: -18 }, { face: "asleep" }),
		posing({ handL: [40, 30], handR: [66, 190], lean: 5, head: 6 }, { face: "tired", looks: "down right" }),
		posing(
			{ handL: [10, 160], handR: [40, 20], lean: -6, head: -6 },
			{ face: "alarmed", watches: "down right" },
		),
		posing({ handL: [50, 20], handR: [50, 20], lean: -4, head: -10 }, { face: "dazed" }),
		// She has touched the handle, and blows on her fingers.
		posing(
			{ handR: [66, 214], handL: [10, 120], lean: 12, head: 8, legL: -16, legR: 8 },
			{ face: "wailing", watches: "right" },
		),
		posing({ handL: [16, 150], handR: [92, 120], lean: -4, head: 4 }, { face: "fearful", watches: "right" }),
		// Her hand has to do for a fan.
		posing({ handR: [64, 190], handL: [40, 30], lean: -6, head: -8 }, { face: "tired", looks: "down" }),
	];
	/** The walls of a sauna are of wood. */
	const planks = picture("planks of the wall", 900, 890, () =>
		faint(
			0.34,
			times(
				15,
				(i) => box(0, i * 62, 900, 5, "#7a3f22") + box(((i * 370) % 760) + 60, i * 62, 5, 62, "#7a3f22"),
			),
		),
	);
	/** Two steps, each as deep as somebody who sits on it. */
	const bench = picture(
		"steps of a sauna",
		400,
		420,
		() =>
			[0, 146]
				.map(
					(y) =>
						box(0, y, 400, 274 - y * 0.1, "#7a4a2c", 5) +
						times(3, (i) => box(0, y + i * 20, 400, 18, "#eab37a", 5)) +
						times(2, (i) => box(4, y + 68 + i * 37, 392, 34, "#b3723f", 5)),
				)
				.join("") +
			box(0, 290, 400, 130, "#7a4a2c", 5) +
			times(2, (i) => box(0, 282 + i * 20, 400, 18, "#f0bf88", 5)) +
			times(2, (i) => box(4, 330 + i * 42, 392, 38, "#b3723f", 5)),
	);
	/** What the wind has taken off her: it hangs on somebody else. */
	const towel = picture(
		"blown towel",
		130,
		76,
		() =>
			shape("M6 30Q65 -18 124 30L118 70Q104 46 65 44Q24 46 12 70z", "#6cc4f5") +
			line("M14 34Q65 -6 116 34", "#ffffff", 6),
	);
	const snow = (width: number, height: number) =>
		times(14, (i) => disc(20 + ((i * 61) % (width - 40)), 24 + ((i * 97) % (height - 60)), 5, "#ffffff"));
	const DOOR = { width: 160, height: 420, color: "#8a5a35" };
	const outside = picture(
		"snow at the door",
		DOOR.width,
		DOOR.height,
		() =>
			hang(door({ ...DOOR, open: true }), DOOR.width / 2, DOOR.height / 2) +
			box(66, 20, 78, 380, "#bfe0f7") +
			box(66, 330, 78, 74, "#ffffff") +
			at(62, 20, snow(90, 320)) +
			hang(icon("snowman", 84), 105, 330),
	);
	/** Nobody touches that handle twice. */
	const glowing = picture(
		"glowing handle",
		DOOR.width,
		DOOR.height,
		() =>
			hang(door(DOOR), DOOR.width / 2, DOOR.height / 2) +
			disc(134, 214, 25, "#ffb03b") +
			disc(134, 214, 17, "#f0464d") +
			faint(0.85, line("M124 178Q110 160 126 144T120 116M144 176Q158 156 142 140T150 112", "#fff1e2", 8)),
	);
	/** So much of it that nobody sees his neighbour. */
	const fog = picture("sauna fog", 750, 640, () =>
		times(20, (i) => {
			const row = Math.floor(i / 5);
			return disc((i % 5) * 190 - (row % 2) * 95 + 40, 130 + row * 125, 118 + (i % 3) * 6, "#ffffff");
		}),
	);
	/** She wears it to the end. */
	const emptied = lowHat(
		71,
		picture("emptied bucket", 130, 190, () => at(65, 125, hang(icon("bucket", 130), 0, 0), 1, 180)),
	);
	/** What each of them says who is given such a thing. */
	const SAID: Readonly<Record<string, string>> = {
		shu: "扇风！……扇的是热风。再扇！",
		watermelon: "西瓜！……已经是热西瓜汤了。",
		wind: "凉快！我的毛巾，别跑！",
		bingxiang: "冰块！别抢，一人抱一分钟！",
		jiandao: "剪短点！……哎，也太短了。真凉快！",
		iceCream: "雪糕！一口……没了，是化了。",
		waterPistol: "滋——！都别动，排好队！",
		shui: "哗——！谁让你真浇的！",
	};
	/** Nobody who sees it would bathe in that. */
	const scalding = picture(
		{ name: "bucket of hot water" },
		92,
		92,
		() =>
			hang(toned(icon("bucket", 72), "#f0464d", 0.62), 46, 56) +
			line("M22 26Q12 17 22 10T20 0M46 24Q36 15 46 8T44 0M70 26Q60 17 70 10T68 0", "#ff5a2d", 6),
	);
	const FRIDGE = { width: 186, height: 404 };
	/** In the wall beside it, with its cord. */
	const socket = picture(
		"socket",
		120,
		90,
		() =>
			line("M0 84Q30 88 44 50", "#4b4455", 7) +
			box(34, 6, 76, 76, "#fff8ec", 10) +
			box(46, 18, 52, 52, "#e6dccb", 8) +
			line("M64 36V50M80 36V50", "#6b5f56", 6),
	);

	return {
		row: {
			configId: 4169,
			levelName: "桑拿房的门",
			title: "七个人被困在桑拿房！\n先降温，再开门",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
			isAi: 1,
		},
		card: { at: [375, -100], width: 700 },
		...itemScene(Level4169, {
			place: room({ width: 1500, time: "dusk", wall: "#8fb8b4", floor: "#a9805a", only: [], plain: true }),
			opensAt: [375, 0],
			things: (acts) => {
				const uses: Motions = Object.assign({}, ...WOMEN.map((who) => acts(who)));
				return [
					motto("越蒸越年轻", "wood", 222),
					[-450, 450].map((x) => thing("", planks).at(x, 316)),
					thermometer("weinduji", 11, { falls: true }).at(474, 340).scaled(0.6),
					improves(
						"chuang_1",
						windowFrame({ width: 190, height: 180, time: "night", lit: true }),
						picture(
							"open window",
							190,
							180,
							() => hang(windowFrame({ width: 190, height: 180, time: "night" }), 95, 90) + snow(190, 170),
						),
					)
						.at(-540, 404)
						.scaled(0.8),
					thing("", bench).at(186, 20),
					thing("", bench).at(-284, -70).scaled(1.3, 1),
					thing("socket", socket).at(-570, -80),
					moving("3kongtiao", fridge(FRIDGE), {
						...acts("3kongtiao"),
					}).at(-640, -110),
					moving("men", glowing, {
						idle2: still({ shows: outside }),
						cools: still({ shows: door(DOOR) }),
					})
						.at(650, -330)
						.scaled(1.56)
						.mirrored()
						.inSight(),
					moving("lu_zi", stoneStove, { idle3: shake({ shows: steam }) })
						.at(-470, -410)
						.scaled(1.5),
					// Those at the back first, and whoever stands at the door last.
					FROM_BEHIND.map((i) => {
						const [head, top, x, y, size] = GUESTS[i];
						return person(
							WOMEN[i],
							head,
							{
								clothes: "towel",
								top,
								build: head === "girl" ? "small" : "plain",
								...(y > -100 && { pose: "sits" }),
							},
							{
								...uses,
								idle: HOT[i],
								cheers: cheer(),
								freezes: shiver({ face: "freezing" }),
								rests: breathe({ face: "content" }),
								burnt: shock(),
							},
							{
								bald: { head: "man-bald" },
								bathes: { clothes: "swimsuit", top: "red" },
								drenched: { hat: emptied },
							},
						)
							.at(x, y)
							.scaled(size);
					}),
					moving("xue_ren", icon("snowman", 250), { idle: breathe() }).at(900, -352).hidden(),
					thing("steam", fog).at(-375, -40).scaled(2, 1.4).faded(205).hidden(),
				];
			},
			tray: { columns: 8, cell: 84 },
			speaker: "nv1",
			onto: WOMEN,
			items: {
				shu: {
					look: "folding-hand-fan",
					plays: greet,
					hint: "有人想扇扇风",
				},
				plug: {
					look: "electric-plug",
					onto: ["3kongtiao", "socket"],
					plays: still({ shows: fridge({ ...FRIDGE, open: true }) }),
					lands: { at: [-570, -80], size: 58 },
					hint: "冰箱没插电",
					says: [["nv1", "冰箱插上电了！谁先进去坐坐？"]],
				},
				watermelon: {
					look: "watermelon",
					plays: eat,
					hint: "吃点又甜又凉的",
				},
				wind: {
					look: "wind-face",
					plays: shiver(),
					lands: { at: [0, 282], on: "nv6", size: 130, look: towel },
					hint: "请大风来吹一吹",
				},
				bingxiang: {
					look: icon("ice", 84),
					at: [-648, 178],
					plays: hug(),
					hint: "冰箱通了电，里面有冷冰冰的",
				},
				jiandao: {
					look: "scissors",
					onto: WOMEN.filter((who) => who !== "nv6"),
					plays: cheer({ thing: null }),
					hint: "头发太厚，像戴着棉帽",
				},
				iceCream: {
					look: "ice-cream",
					plays: eat,
					hint: "雪糕，快化了！",
				},
				waterPistol: {
					look: "water-pistol",
					plays: laugh(),
					hint: "小朋友最会玩水",
				},
				shui: {
					look: icon("bucket", 84),
					at: [-648, 34],
					plays: shock({ thing: null }),
					hint: "热水先放冰箱里，冰好了再浇",
				},
				chuang_1: { by: "tap", hint: "屋里太闷，打开窗户", says: [["nv1", "窗开了！外面……在下雪？！"]] },
				men: { by: "tap", hint: "全都凉下来了，再开门", says: [["nv5", "门凉了，不烫手了！一二三，开！"]] },
				pshui: { look: scalding, onto: "3kongtiao" },
				"3kongtiao": { by: "tap" },
				lu_zi: { by: "tap" },
				...Object.fromEntries(
					WOMEN.map((who) => [`pshui>${who}`, { says: [[who, "烫烫烫！你管这叫降温？！"]] }] as const),
				),
				"pshui>chuang_1": { says: [["nv1", "往雪里一放，冰凉！"]] },
				"pshui>lu_zi": { says: [["nv4", "别往石头上浇水！……全是蒸汽！"]] },
			},
			voices: {
				nv1: "woman",
				nv2: "woman",
				nv3: "woman",
				nv4: "oldWoman",
				nv5: "woman",
				nv6: "girl",
				nv7: "woman",
			},
			lines: {
				43: ["nv5", "往石头上浇？会冒蒸汽的！"],
				16: ["nv5", "刚凉一秒又烫了！得先让大家都凉快！"],
				...Object.fromEntries(
					FOR_ANYBODY.flatMap((one) => WOMEN.map((who) => [lineAbout(one, who), [who, SAID[one]]])),
				),
				49: ["nv7", "别管石头了！先让人凉快！"],
				44: ["nv7", "冰放石头上，白化了！先凉人！"],
				45: ["nv5", "把手还烫！那桶水冰好没有？浇我！"],
				46: ["nv5", "把手还烫！先开窗透透气！"],
				47: ["nv7", "浇石头冒蒸汽！浇我们才凉快！"],
				48: ["nv5", "要是有桶冰水，从头浇下来……爽！"],
				20: ["nv6", "不许剪我的！大人头发厚，剪她们！"],
				19: ["nv5", "热死了！门把手烫得没法碰！"],
				40: ["nv1", "隔着玻璃，凉不下来！"],
				42: ["nv7", "石头还滚烫着！开关又在门外面！"],
				18: ["nv1", "这桶水是烫的！冰箱又没插电！"],
				...Object.fromEntries(WOMEN.map((who, i) => [REFUSES + i, [who, "给我干吗？我又不插电！"]])),
				15: ["nv1", "冰箱里比外面还热……没电！"],
				17: ["nv6", "外面好冷！……雪人，围巾借我！"],
			},
		}),
	};
});
