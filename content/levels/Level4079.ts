import { Align, type Picture } from "../../engine";
import { Level4079 } from "../../game/subLevelCode4/Level4079";
import { combined } from "../kit/combined";
import { cry, eat, laugh, portrait, posing, rage, shake, shiver, shock, still, sulk } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { study } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { airConditioner, board, door, painting, remoteControl, table, windowFrame } from "../kit/things";
import { compact } from "../kit/things/cosmetics";
import { turned } from "../kit/turned";
import { ui } from "../kit/ui";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4079, () => {
	/** On a small table, as one sees it from the front. */
	const served = (name: string, ...things: readonly (readonly [what: Picture, x: number, y: number])[]) =>
		picture(name, 190, 250, () =>
			[
				at(0, 130, markup(table({ width: 190, height: 120 }))),
				oval(95, 134, 78, 15, "#c9d1d9"),
				oval(95, 130, 78, 15, "#ffffff"),
				...things.map(([what, x, y]) => hang(what, x, y + 40)),
			].join(""),
		);
	/** Something looks out of the cream that doesn't belong into a cake. */
	const cream = picture(
		"dab of cream",
		52,
		26,
		() => oval(17, 14, 16, 11, "#fff3d6") + oval(35, 15, 16, 10, "#fff3d6") + oval(26, 10, 14, 9, "#fffaf0"),
	);
	const cake = served(
		"cake on a table",
		[icon("birthday-cake", 130), 92, 32],
		[turned(icon("lipstick", 88), 14), 126, -12],
		[cream, 122, 24],
	);
	/** There was only cream round them. */
	const cosmetics = served(
		"cosmetics on a table",
		[icon("lotion-bottle", 80), 56, 54],
		[icon("lipstick", 64), 104, 62],
		[compact(), 138, 62],
	);
	const frame = combined(painting({ width: 190, height: 220, motif: "free" }), [
		portrait("woman-student", 150, { hair: "#b06a3c" }),
		0,
		0,
	]);
	const beard = picture("drawn beard", 110, 60, () =>
		line("M55 22Q30 4 6 24M55 22Q80 4 104 24M40 50Q55 60 70 50", "#3a3340", 9),
	);
	const cold = combined(
		airConditioner({ width: 260, height: 120 }),
		[icon("snowflake", 60), -60, -40],
		[icon("snowflake", 60), 60, -40],
	);
	const green = picture(
		{ name: "green ice cream", held: grip(0, 0.3) },
		92,
		110,
		() => shape("M24 50L46 108L68 50z", "#e0a565") + disc(46, 34, 30, "#8fc052") + disc(36, 24, 8, "#c5e39a"),
	);
	/** Whoever looks closely sees where it comes from. */
	const fromTube = picture({ name: "mustard out of a tube", held: grip(0, 0.3) }, 124, 124, () =>
		[
			hang(green, 44, 68),
			at(
				92,
				34,
				shape("M-8 20H8L5 36H-5z", "#ffffff") +
					shape("M-17 -28H17L13 22H-13z", "#6fa83c") +
					shape("M-17 -28H-5L-6 22H-13z", "#93c75c") +
					box(-19, -36, 38, 10, "#4f7f2a", 3) +
					shape("M-14 -14H14L12 8H-12z", "#ffffff") +
					line("M-6 -4H6", "#e5484d", 6),
				1,
				48,
			),
		].join(""),
	);
	const masterpiece = combined(painting({ width: 230, height: 260, motif: "hills" }), [
		icon("sparkles", 60),
		60,
		70,
	]);
	const NOTE = picture(
		"note under a painting",
		224,
		54,
		() => box(2, 4, 220, 50, "#c9b78c", 6) + box(2, 0, 220, 50, "#fff8ea", 6),
	);
	const splash = picture(
		"spilt paint",
		210,
		200,
		() =>
			disc(90, 80, 66, "#9a6be0") +
			disc(150, 120, 36, "#9a6be0") +
			disc(40, 140, 26, "#9a6be0") +
			line("M90 120V190M130 130V176", "#9a6be0", 16),
	);
	const bucketOf = combined(icon("bucket", 110), [
		picture("paint", 60, 20, () => oval(30, 10, 30, 10, "#9a6be0")),
		0,
		28,
	]);
	const places = picture("places for marks", 420, 60, () =>
		times(7, (i) => disc(30 + i * 60, 30, 24, "#ffffff")),
	);
	const mark = picture(
		"mark",
		48,
		48,
		() => disc(24, 24, 24, "#4fb66a") + line("M13 24l8 10l14 -18", "#ffffff", 7),
	);
	const dish = picture(
		"chicken with a great many peppers",
		120,
		96,
		() =>
			oval(60, 72, 58, 21, "#c9d1d9") +
			oval(60, 67, 58, 21, "#ffffff") +
			hang(icon("poultry-leg", 66), 60, 42) +
			hang(icon("hot-pepper", 44), 24, 56) +
			hang(icon("hot-pepper", 44), 94, 56) +
			hang(icon("hot-pepper", 40), 60, 68),
	);
	const parrot = icon("parrot", 150);
	const spicy: typeof eat = (options) => eat({ ...options, face: "crying" });

	/** The only day on which nobody believes her. */
	const TODAY = picture(
		"page of a calendar",
		124,
		144,
		() =>
			box(0, 10, 124, 134, "#fff8ea", 10) +
			box(0, 10, 124, 40, "#e0464d", 10) +
			box(26, 0, 10, 24, "#8d8794", 5) +
			box(88, 0, 10, 24, "#8d8794", 5),
	);

	/** It stands on the board of her cap. */
	const onCap = picture("cat on a cap", 190, 270, () => hang(icon("cat", 190), 95, 95));

	return {
		row: {
			configId: 4079,
			levelName: "愚人节快乐",
			title: "女朋友说谁也骗不了她！\n准备七个恶作剧",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4079, {
			place: study({ width: 1650, only: [], plain: true }),
			things: (acts) => [
				thing("window", windowFrame({ width: 230, height: 230 })).at(-28, 305),
				thing("", TODAY)
					.at(-110, 626)
					.holding(
						words("4月", 34, [100, 40], 0xffffff).at(0, 44),
						words("1", 86, [90, 90], ui.text).at(0, -18),
					),
				moving("photo", frame, { idle2: still({ shows: combined(frame, [beard, 0, -32]) }) }).at(-276, 168),
				moving("kt", airConditioner({ width: 260, height: 120 }), { idle2: still({ shows: cold }) }).at(
					248,
					345,
				),
				moving("picture", masterpiece, { idle2: still({ shows: combined(masterpiece, [splash, 0, 0]) }) })
					.at(590, 70)
					.holding(
						// Everybody can see that this one is no joke.
						thing("", NOTE)
							.at(0, -36)
							.holding(words("参赛作品，勿碰！", 25, [200, 40], ui.text).at(0, -2)),
					),
				thing("duiList", places)
					.with(Align, { top: 130 })
					.holding(
						[1, 2, 3, 4, 5, 6, 7].map((trick) =>
							thing(`${trick}`, mark)
								.at(trick * 60 - 240, 0)
								.hidden(),
						),
					),
				thing("closet", door({ width: 220, height: 400, open: true })).at(-600, 65),
				thing("door", door({ width: 220, height: 400 })).at(-600, 65),
				moving("cake", cake, { idle2: still({ shows: cosmetics }) }).at(-318, -215),
				moving("bird", parrot, { idle2: shake({ shows: parrot }) }).at(296, 66),
				thing("perch", board({ width: 170 })).at(296, 58),
				thing("falling", icon("feather", 110)).at(270, 60).hidden(),
				nearer(
					person(
						"nvyou",
						"woman-student",
						{ clothes: "frock", top: "purple", hair: "#b06a3c" },
						{
							...acts("nvyou"),
							idle: sulk,
							idle2: laugh,
							idle4079_2: shock({ thing: icon("lipstick", 110) }),
							idle4079_4: laugh({ thing: icon("feather", 150) }),
							idle4079_5: shiver,
							idle4079_6: eat({ thing: green, face: "crying" }),
							idle4079_8: shock({ look: { hat: onCap } }),
							idle4079_9: cry,
						},
						{ cat: { hat: onCap } },
					)
						.at(142, -330)
						.scaled(1.22),
					1.16,
				),
				nearer(
					person(
						"nan",
						"man",
						{ clothes: "tshirt", top: "yellow", young: true },
						{
							idle: posing(
								{ handL: [40, 60], handR: [30, 150], lean: 6, head: -7 },
								{ face: "laughing", watches: "right" },
							),
							idle2: shock(),
						},
					)
						.at(-122, -335)
						.scaled(1.1),
					1.16,
				),
			],
			tray: { columns: 7, cell: 96 },
			onto: "nvyou",
			speaker: "nvyou",
			items: {
				shower: {
					look: icon("shower", 110),
					at: [-600, 60],
					onto: "cake",
					hint: "最左边的门往左推，花洒拖到蛋糕上",
					says: [
						["nvyou", "我的蛋糕！……咦，冲掉了？"],
						["nvyou", "里面全是我的化妆品？！"],
					],
				},
				brush: {
					look: "paintbrush",
					onto: "photo",
					plays: rage({ thing: null }),
					hint: "画笔拖到墙上女朋友的照片",
					says: "谁给我的照片画了胡子？！",
				},
				feather: {
					look: icon("feather", 110),
					at: [270, -360],
					hint: "猫给鹦鹉，掉下的羽毛给女朋友",
					says: [
						["nvyou", "哈哈哈……好痒……哈哈哈！"],
						["nvyou", "我自己……都停不下来……哈哈！"],
					],
				},
				remote: {
					look: remoteControl(),
					onto: "kt",
					plays: shiver({ thing: null }),
					hint: "遥控器拖到墙上的空调，调冷",
					says: "阿嚏！客厅里怎么下雪了？",
				},
				mustard: {
					look: fromTube,
					onto: ["nvyou", "cake"],
					hint: "绿色“冰淇淋”给女朋友，其实是芥末",
					says: "抹茶味的……咳咳！是芥末！",
				},
				chicken: {
					look: dish,
					onto: ["nvyou", "cake"],
					plays: spicy,
					hint: "辣子鸡和小龙虾，两样都给女朋友",
					says: "水！水！我要喷火了！",
				},
				crayfish: { look: "lobster", onto: ["nvyou", "cake"], plays: spicy },
				cat: { look: "cat", hint: "猫给女朋友，它喜欢高处", says: "谁的帽子会打呼噜？！" },
				paint: {
					look: bucketOf,
					at: [420, -330],
					onto: "picture",
					says: [
						["nvyou", "这幅画，我画了三个月……"],
						["nvyou", "玩笑不能拿别人的心血开。"],
					],
				},
				picture: { by: "tap" },
				door: { by: "left" },
				"cat>bird": {},
			},
			voices: { nvyou: "woman", nan: "man", bird: "animal" },
			lines: {
				1: ["nvyou", "愚人节？哼，谁也骗不了我！"],
				13: ["nvyou", "算你厉害。今晚我请客！"],
				14: ["nvyou", "——骗你的！愚人节快乐！"],
				17: ["nvyou", "直接塞给我？太假了！"],
				25: ["nvyou", "别喷！我的化妆品不见了，补不了妆！"],
				26: ["nan", "嘘！她的宝贝，是我埋进奶油的！"],
				20: ["nvyou", "离我的画远点！我画了三个月！"],
				21: ["nan", "它不肯去那儿！"],
				23: ["nan", "别泼！这画她画了三个月，不是玩笑！"],
				24: ["nvyou", "这桶颜料，我画画还要用呢！"],
				22: ["nvyou", "就……就这点辣？不算什么！"],
				18: ["bird", "欢迎光临！……猫除外！"],
				15: effect("wind", "4062_23"),
				16: effect("bird", "4079_14"),
			},
		}),
	};
});
