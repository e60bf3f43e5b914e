import { Level4150 } from "../../game/subLevelCode4/Level4150";
import {
	adore,
	ail,
	BEHIND,
	cry,
	doll,
	drink,
	eat,
	halfOf,
	keeping,
	nod,
	portrait,
	posing,
	rage,
	shake,
	shock,
	still,
	wig,
} from "../kit/figures";
import { glow, heaped, lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { dormitory } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { unlit } from "../kit/shining";
import { carpet, cupboard, drape, fridge } from "../kit/things";
import { level } from "../level";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { tell } from "../scene/steps";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { accepts, draggable, taps } from "../scene/toolkit";

export default level(Level4150, () => {
	const cooker = picture(
		"rice cooker",
		120,
		96,
		() =>
			line("M10 48Q-2 50 6 62M110 48Q122 50 114 62", "#8f2f2a", 8) +
			lit("#f0664d", (fill) => shape("M8 32H112Q118 62 104 82Q96 95 60 95T16 82Q2 62 8 32z", fill)) +
			lit("#fff4e2", (fill) => shape("M10 34Q12 10 60 10T110 34z", fill)) +
			box(4, 29, 112, 8, "#d9cbb8", 4) +
			box(48, 2, 24, 13, "#7a4a21", 6) +
			box(38, 48, 44, 30, "#fff4e2", 8) +
			line("M48 64a12 9 0 0 0 24 0zM54 58q-3 -4 0 -8M60 58q-3 -4 0 -8M66 58q-3 -4 0 -8", "#c4452f", 4) +
			disc(96, 62, 5, "#ffd45e"),
	);

	/** What it smells of rises from it, until somebody stands on its lid. */
	const smell = picture({ name: "steam over the cooker", flies: true }, 120, 130, () =>
		[
			[64, 112, 34, 0.7],
			[40, 80, 30, 0.6],
			[62, 50, 28, 0.45],
			[40, 24, 22, 0.3],
		]
			.map(([x, y, size, strength]) => glow(x, y, size, size * 0.85, "#fff6e6", strength, 0.3))
			.join(""),
	);
	/** It comes out from under whoever sits on the lid, and finds her nose. */
	const steam = picture(
		{ name: "steam from below him", flies: true },
		700,
		460,
		() =>
			faint(
				0.9,
				shape(
					"M462 440Q430 380 478 336Q516 300 494 252Q478 196 536 164Q580 142 634 146Q590 172 574 206Q560 238 572 280Q580 334 540 368Q512 396 532 440z",
					"#ffffff",
				),
			) +
			heaped(
				[
					[0, "#ffffff"],
					[1, "#e6e0e4"],
				],
				[
					[462, 424, 34],
					[504, 396, 42],
					[542, 430, 28],
					[206, 424, 34],
					[178, 386, 38],
					[196, 338, 28],
					[182, 300, 18],
				],
			),
	);
	/** A runner: what stands on it stands straight. */
	const cloth = (width: number) =>
		picture(
			`cloth ${width}`,
			width,
			30,
			() =>
				shape(`M8 0H${width - 8}L${width} 10V24H0V10z`, "#f4e3c3") +
				times(Math.floor(width / 15), (i) => disc(8 + i * 15, 23, 7, "#f4e3c3")) +
				line(`M6 14H${width - 6}`, "#e07a5f", 4),
		);

	/** He says that it's milk. */
	const beer = picture(
		"bottle of beer",
		52,
		128,
		() =>
			shape("M17 8H35V40Q48 52 48 68V116Q48 126 38 126H14Q4 126 4 116V68Q4 52 17 40z", "#3f8a4a") +
			shape("M21 12H27V42Q14 56 13 72V112H9V68Q10 54 21 42z", "#79c47c") +
			box(4, 76, 44, 32, "#ffe9a8") +
			disc(26, 92, 11, "#e8913a") +
			// It foams over.
			[
				[20, 66, 4],
				[33, 60, 5],
				[25, 48, 4],
				[14, 12, 10],
				[38, 12, 10],
				[26, 8, 12],
				[39, 27, 7],
			]
				.map(([x, y, size]) => disc(x, y, size, "#fffdf2"))
				.join(""),
	);

	/** As it lies among the choices. */
	const wholeBottle = picture("bottle of beer to choose", 128, 128, () => hang(beer, 64, 64));

	const noodles = icon("steaming-bowl", 90);
	/** What instant noodles look like, and a new hairdo. */
	const curls = wig("woman-curly-hair", "gold");
	const permed = picture("his head with a perm", 128, 128, () =>
		cutTo(
			0,
			0,
			128,
			128,
			hang(halfOf("permed", doll("man", { clothes: "tshirt", top: "green", hat: curls })), 64, 84, 0.5),
		),
	);

	/** It steams on his head for all to see. */
	const capped = picture("his head with the cooker", 128, 128, () =>
		cutTo(
			0,
			0,
			128,
			128,
			hang(halfOf("bare", doll("man", { clothes: "tshirt", top: "green" })), 64, 98, 0.46) +
				hang(cooker, 64, 40, 0.6) +
				line("M46 12q-5 -5 0 -10M64 10q-5 -5 0 -10M82 12q-5 -5 0 -10", "#c9a99a", 4),
		),
	);

	/** Whoever stands on it is taller. */
	const stoodOn = picture(
		"his foot on the cooker",
		128,
		128,
		() => hang(cooker, 64, 88, 0.82) + hang(icon("foot", 76), 62, 32),
	);

	/** Two eyes that wait in the dark. */
	const eyes = (x: number, y: number) =>
		[-16, 16]
			.map((side) => disc(x + side, y, 12, "#ffffff") + disc(x + side + 3, y + 2, 6, "#221f2e"))
			.join("");

	/** An open fridge or freezer, and what lies in it. */
	const filled = (name: string, width: number, height: number, ...what: IconName[]) =>
		picture(
			`${name} with ${what}`,
			width,
			height,
			() =>
				box(0, 0, width, height, "#bfe3e0", 16) +
				box(12, 12, width - 24, height - 24, "#f3fbff", 10) +
				what
					.map((one, i) =>
						at(
							width / 2 - 42,
							18 + i * 74,
							markup(one === "woman" ? portrait("woman", 84, { young: true }) : icon(one, 84)),
						),
					)
					.join(""),
		);
	const FRIDGE = [130, 250] as const;
	const FREEZER = [140, 170] as const;
	const shows = (name: string, size: readonly [number, number], ...what: IconName[]) =>
		still({ shows: filled(name, ...size, ...what) });

	/** One on each side of the window, on one rail. */
	const curtains = picture(
		"curtains",
		340,
		290,
		() =>
			[33, 223].map((x) => at(x, 0, markup(drape({ width: 84, height: 290, color: "#f0b45a" })))).join("") +
			line("M14 6H326", "#b97a48", 11) +
			disc(14, 6, 9, "#b97a48") +
			disc(326, 6, 9, "#b97a48"),
	);

	/** Below the bed. */
	const CLOSET = { width: 250, height: 200 };
	const closet = (inside = "") => {
		const closed = cupboard({ ...CLOSET, doors: 2, color: "#e2b07c" });
		if (!inside) return closed;
		const gap = () =>
			markup(closed) +
			box(92, 40, 66, 120, "#4a2c18", 6) +
			eyes(125, 116) +
			(inside === "dog" ? "" : eyes(125, 72));
		return picture(`closet ${inside}`, CLOSET.width, CLOSET.height, gap);
	};
	/** Among the choices. */
	const underBed = picture(
		"dark place under a bed",
		128,
		128,
		() => box(12, 78, 104, 40, "#4a2c18", 8) + at(64, 98, eyes(0, 0), 0.8) + hang(icon("bed", 112), 64, 44),
	);
	const steaming = picture(
		"steaming closet",
		CLOSET.width,
		CLOSET.height,
		() => markup(closet()) + times(3, (i) => oval(60 + i * 62, 60 - (i % 2) * 26, 42, 30, "#ffffffdd")),
	);

	const loft = picture(
		"loft bed",
		270,
		400,
		() =>
			box(0, 0, 16, 400, "#b97a48", 6) +
			box(254, 0, 16, 400, "#b97a48", 6) +
			box(8, 160, 254, 44, "#9fd0f0", 8),
	);
	const rail = picture(
		"bed rail",
		270,
		64,
		() =>
			// Nothing of her is seen between the boards.
			box(4, 8, 262, 20, "#a5693c") +
			box(0, 20, 270, 40, "#c98752", 8) +
			box(0, 0, 270, 12, "#c98752", 6) +
			times(4, (i) => box(30 + i * 66, 4, 10, 24, "#c98752")),
	);
	/** Somebody has got into the quilt, all but her hair. */
	const quilt = picture(
		"quilt",
		210,
		90,
		() =>
			line("M30 40Q0 50 12 84M176 40Q208 50 198 84", "#3a2a2a", 14) +
			shape("M20 88Q10 6 104 6T188 88z", "#ff9db8") +
			times(4, (i) => disc(56 + i * 32, 50 - (i % 2) * 18, 8, "#fff4e2")),
	);

	/** A coat with shoes of its own. */
	const worn = picture(
		"worn coat",
		210,
		270,
		() =>
			[82, 116].map((x) => box(x, 180, 14, 64, "#ffdcbf") + box(x - 8, 238, 30, 18, "#ff6f91", 8)).join("") +
			// She looks out of the collar, and her hair hangs out as well.
			line("M62 66Q40 84 48 120M148 66Q170 84 162 120", "#3a2a2a", 15) +
			markup(icon("coat", 210)) +
			at(105, 40, eyes(0, 0), 0.62),
	);
	const coat = picture("coat", 210, 270, () => markup(icon("coat", 210)));

	return {
		row: {
			configId: 4150,
			levelName: "宿管查寝",
			title: "宿管来查寝了！\n不该有的，全都藏好",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [20, 75], width: 740 },
		...selectScene(Level4150, {
			place: dormitory({ plain: true, only: ["window"], time: "dusk", wall: "#a9d3dc" }),
			things: (acts) => [
				motto("禁用电器"),
				thing("", carpet({ width: 700, height: 150, color: "#9fc7d6" })).at(0, -400),
				thing("", curtains).at(11, 298),
				thing("bed", loft).at(-235, 80),
				moving("chuang", closet(), acts("chuang")).at(-235, -122),
				thing("bei_zi", quilt).at(-235, 130).hidden(),
				// Whoever carries her to the coat means the same as who taps it.
				draggable(
					person(
						"nv",
						"woman",
						{ young: true, clothes: "frock", top: "pink", pose: "kneels", shadow: false },
						{
							idle: posing(
								{ handL: [30, 150], handR: [60, 96], lean: -6 },
								{ face: "fearful", watches: "right" },
							),
						},
					)
						.at(-294, 92)
						.scaled(0.86),
					"da_yi",
					{ drag: { isSuccessHide: true } },
				),
				thing("rail", rail).at(-235, 82),
				moving("bing_xiang", fridge({ width: FRIDGE[0], height: FRIDGE[1] }), acts("bing_xiang")).at(
					185,
					-122,
				),
				moving(
					"bing_gui",
					fridge({ width: FREEZER[0], height: FREEZER[1], color: "#ffffff" }),
					acts("bing_gui"),
				).at(305, -122),
				thing(
					"",
					picture("hook", 60, 30, () => box(0, 0, 60, 12, "#b97a48", 5) + line("M30 10v14", "#7d8797", 7)),
				).at(262, 477),
				accepts(
					taps(
						moving("da_yi", coat, { "4150_29": shake({ shows: worn }) })
							.at(262, 232)
							.inSight(),
						Level4150,
						"clickCall",
						"",
						{ anyhow: true },
					),
					"da_yi",
					[tell(Level4150, "TriggerCall")],
					{ onlyOnce: false },
				),
				thing("fridge cloth", cloth(150)).at(185, 122),
				thing("freezer cloth", cloth(160)).at(305, 42),
				thing("mian_2", icon("steaming-bowl", 96)).at(305, 92),
				thing("pi_jiu", beer).at(214, 190),
				thing("niu_nai", icon("glass-of-milk", 92)).at(214, 172).hidden(),
				// Its steam tells on him.
				thing("guo", cooker)
					.at(-196, -352)
					.scaled(2.5, 1.75)
					.holding(thing("smell", smell).at(0, 96))
					.inSight(),
				thing("steam", unlit(steam)).at(-176, -90),
				nearer(
					person(
						"nan",
						"man",
						{ clothes: "tshirt", top: "green", shadow: false },
						{
							...acts("nan"),
							idle: posing(
								{ handL: [122, 58], handR: [40, 96], lean: 3, head: 6, legL: -12, legR: 6 },
								{ face: "scared", looks: "right" },
							),
							sits: keeping(posing({}, { face: "scared", watches: "right" }), {
								seat: "sits",
								handL: [56, 2],
								handR: [66, 20],
								lean: 14,
								head: -8,
								headUp: 6,
							}),
						},
						{ "4150_7": { hat: curls } },
					)
						.at(-166, -436)
						.scaled(1.42),
					1.07,
				),
				animal("gou", "poodle", { size: 130 }).at(312, -206),
				nearer(
					person(
						"su_guan",
						"old-woman",
						{ clothes: "uniform", top: "blue" },
						{
							idle: posing(
								{ handR: [70, 40], handL: [146, 62], lean: 8, head: 5, legR: 12 },
								{ face: "cross", watches: "left" },
							),
							sniffs: posing(
								{ handL: BEHIND, handR: BEHIND, lean: 12, head: 2, legL: -8, legR: 12, crouch: 8 },
								{ face: "cross", watches: "down left" },
							),
							"4150_15": ail(),
							"4150_30": rage(),
							"4150_31": nod(),
							"4150_32": adore(),
						},
					)
						.at(226, -440)
						.scaled(1.5),
					1.07,
				),
			],
			speaker: "su_guan",
			questions: [
				{
					caption: "你要把电饭锅藏在？",
					asks: "锅呢？柜子我要翻，帽子也得摘！",
					hint: "选“脚底”，把锅踩住",
					choices: [
						{ look: capped, plays: shock({ look: { hat: cooker } }), says: "这是我的新帽子……好烫！" },
						{
							look: resized(closet(), 0.5),
							plays: still({ shows: steaming }),
							says: [["su_guan", "柜子怎么冒热气？它发烧了？"]],
						},
						{ look: stoodOn, says: "什么锅？我昨晚长高了。" },
					],
				},
				{
					caption: "你要把方便面藏在？",
					asks: "那碗面呢？我不收礼，也不许偷吃！",
					hint: "选“头顶”，面也是卷的",
					choices: [
						{
							look: "money-bag",
							plays: posing(
								{ handL: [122, 58], handR: [40, 96], lean: 3, head: 6 },
								{ face: "scared", thing: noodles, side: "right" },
							),
							says: [["su_guan", "想贿赂我？……连个蛋都没有！"]],
						},
						{ look: permed, says: "哪有面？这是我新烫的头。" },
						{ look: "fork-and-knife", plays: eat({ thing: noodles }), says: "我没吃……嗝——是隔壁打的。" },
					],
				},
				{
					caption: "你该如何处理啤酒瓶？",
					asks: "那瓶冒泡的是啤酒吧？一口都不许喝！",
					hint: "选“换成奶”，补补钙",
					choices: [
						{
							look: portrait("man-red-hair", 100, { young: true }),
							says: [["su_guan", "你舍友？他上个月就毕业了！"]],
						},
						{ look: "glass-of-milk", says: "是牛奶！不然我怎么长高的？" },
						{
							look: wholeBottle,
							plays: drink({ face: "dazed", thing: beer }),
							says: "喝掉就没了……阿姨，你们俩好！",
						},
					],
				},
				{
					caption: "你准备在冰箱里放什么？",
					asks: "不许用冰箱！喝的没收，书我一本本翻！",
					hint: "选“鞋子”，越臭越好",
					choices: [
						{
							look: "cup-with-straw",
							plays: shows("fridge", FRIDGE, "cup-with-straw", "beverage-box", "cup-with-straw"),
							says: [["su_guan", "饮料？没收！我替你喝。"]],
						},
						{
							look: "running-shoe",
							plays: shows("fridge", FRIDGE, "running-shoe", "socks", "running-shoe"),
							says: [["nan", "这是鞋柜，三年没开过了。"]],
						},
						{
							look: "books",
							plays: shows("fridge", FRIDGE, "books", "blue-book", "books"),
							says: [["su_guan", "难怪你成绩这么冷！"]],
						},
					],
				},
				{
					caption: "你准备怎么藏狗？",
					asks: "谁“汪”了？柜子翻过了！别装玩具，也别送我！",
					hint: "选“柜子”，小狗进去",
					choices: [
						{ look: "poodle", says: [["gou", "我是毛绒玩具。汪。"]] },
						{
							look: resized(closet(), 0.5),
							plays: still({ shows: closet("dog") }),
							says: [["nan", "是柜门响，该上油了。"]],
						},
						{ look: "raised-hand", plays: cry(), says: "送给您吧……它只吃牛排，呜！" },
					],
				},
				{
					caption: "你准备在冰柜里放什么？",
					asks: "这白柜子是冰柜？冰的没收，也不许藏人！",
					hint: "选“水”，别放冰",
					choices: [
						{
							look: "ice-cream",
							plays: shows("freezer", FREEZER, "ice-cream", "soft-ice-cream"),
							says: [["su_guan", "雪糕！你还有勺子吗？……没收！"]],
						},
						{
							look: portrait("woman", 100, { young: true }),
							plays: shows("freezer", FREEZER, "woman", "snowflake"),
							says: [["nan", "她说里面凉快……"]],
						},
						{
							look: "droplet",
							plays: shows("freezer", FREEZER, "water-wave", "t-shirt"),
							says: [["nan", "是洗衣机，水都放好了。"]],
						},
					],
				},
				{
					caption: "你准备把女友藏在？",
					asks: "有女生的声音！床上床下、冰柜，我趴着也要翻！",
					hint: "点一下墙上的大衣，把姑娘藏进去",
					choices: [
						{ look: "bed", says: [["su_guan", "你的被子怎么长头发了？"]] },
						{
							look: resized(fridge({ width: FREEZER[0], height: FREEZER[1], color: "#ffffff" }), 0.7),
							plays: shows("freezer", FREEZER, "woman", "snowflake"),
							says: [["su_guan", "洗衣机怎么打喷嚏？"]],
						},
						{
							look: underBed,
							plays: still({ shows: closet("woman") }),
							says: [["su_guan", "床底下怎么有四只眼睛？"]],
						},
					],
				},
			],
			voices: { nan: "man", nv: "woman", su_guan: "oldWoman", gou: "animal", chuang: "animal" },
			lines: {
				27: ["nan", "这件大衣……是比较厚。"],
				28: ["su_guan", "抓到了！写检查，五千字！"],
				30: ["su_guan", "现在的大衣真高级，还配鞋！"],
				34: ["nv", "快带我躲起来！床和冰柜她都要翻！"],
				35: ["nv", "这儿不行！她一眼就看见我！"],
				36: ["nv", "嘘！先藏那些东西，最后藏我！"],
				33: ["chuang", "吱——呀——。"],
				41: ["su_guan", "年轻人，长得真快。"],
				42: ["su_guan", "挺香……挺好看的。"],
				43: ["su_guan", "牛奶好，牛奶养人。"],
				44: ["su_guan", "关上！快关上！"],
				45: ["su_guan", "明天我给你带瓶油。"],
				46: ["su_guan", "那下次帮我也洗两件。"],
			},
		}),
	};
});
