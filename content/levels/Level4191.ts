import type { Picture } from "../../engine";
import { Level4191 } from "../../game/subLevelCode4/Level4191";
import { cheer, fly, type Motions, posing, shock, sulk, talk } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { bathroom, office } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { board, carpet, cord, lamp, loudspeakerBox, signboard, stink, table, toilet } from "../kit/things";
import { level } from "../level";
import { doorStage } from "../scene/doorScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

type Choice = readonly [
	right: IconName | Picture,
	wrong: IconName | Picture,
	ofRight: string,
	ofWrong: string,
	x: number,
	y: number,
	size: number,
	/** Where the wrong thing is, if it stands elsewhere. */
	otherwise?: readonly [x: number, y: number, size: number],
];

export default level(Level4191, () => {
	const rug = carpet({ width: 330, height: 96 });
	const tattered = picture(
		"tattered carpet",
		330,
		100,
		() =>
			shape(
				"M30 10L96 14L104 4L300 8L288 30L326 88L250 84L236 98L214 86L96 92L80 78L4 90L22 52z",
				"#8d8a6a",
			) +
			line("M48 24H280M34 74H296", "#b9b48c", 6) +
			shape("M96 34L140 28L152 50L120 62L92 52z", "#3f4a52") +
			shape("M216 46L250 42L258 60L230 70z", "#3f4a52") +
			line("M92 52l-10 6M152 50l12 4M258 60l12 6M216 46l-10 -6", "#6a684e", 4) +
			disc(182, 66, 12, "#6f6c4d"),
	);
	const toiletBrush = picture("toilet brush", 150, 150, () =>
		at(
			40,
			0,
			box(29, 0, 12, 100, "#f4f8fb", 6) +
				line("M33 8V70", "#c5d3de", 4) +
				shape("M18 62Q35 50 52 62L56 104H14z", "#5bb4ec") +
				times(4, (i) => line(`M${22 + i * 9} 66V100`, "#e8f6ff", 3)) +
				shape("M8 98H62L56 148H14z", "#f08a9c") +
				box(4, 94, 62, 10, "#ffb9c6", 5),
		),
	);
	const stains = picture(
		"stains on a toilet",
		150,
		200,
		() =>
			shape("M24 78Q40 70 52 80Q50 104 42 122Q38 130 34 118Q32 96 24 78z", "#b59a5a") +
			shape("M92 84Q112 76 124 88Q116 106 110 132Q104 140 102 124Q102 100 92 84z", "#a68a4c") +
			disc(72, 118, 8, "#b59a5a") +
			disc(60, 34, 9, "#c9b377") +
			disc(96, 26, 6, "#b59a5a"),
	);
	const seatCover = picture("fluffy seat cover", 180, 180, () =>
		at(
			0,
			59,
			// With its lid nobody takes it for a garter.
			shape("M26 26Q18 -56 90 -58Q162 -56 154 26z", "#ff9dbb") +
				shape("M38 22Q32 -44 90 -46Q148 -44 142 22z", "#ffc9d9") +
				hang(icon("red-heart", 42), 90, -14) +
				times(14, (i) => {
					const turn = (i * Math.PI) / 7;
					return disc(90 + 70 * Math.cos(turn), 31 + 15 * Math.sin(turn), 16, i % 2 ? "#ff9dbb" : "#ffb3ca");
				}) +
				oval(90, 30, 66, 15, "#ffc9d9") +
				oval(90, 31, 48, 8, "#8fb3c4"),
		),
	);
	const soundTable = picture("sound table", 190, 190, () =>
		at(0, 30, markup(table({ width: 190, height: 130 }))),
	);
	const brokenTable = picture("broken table", 190, 190, () =>
		at(
			0,
			30,
			line("M34 22L28 126", "#8a5630", 15) +
				line("M146 66L148 86", "#8a5630", 15) +
				line("M104 120L166 110", "#8a5630", 15) +
				shape("M10 6L184 60L180 80L6 26z", "#c98a4d") +
				line("M12 10L180 62", "#e6b27a", 6) +
				shape("M138 84l5 10 5 -7 5 9 4 -13z", "#e6c49a"),
		),
	);
	/** Nobody has opened it for years. */
	const mouldyBook = picture(
		"mouldy book",
		130,
		140,
		() =>
			hang(icon("closed-book", 110), 65, 84) +
			hang(icon("mushroom", 54), 40, 32) +
			hang(icon("mushroom", 40), 82, 36) +
			disc(46, 92, 10, "#8fae7a") +
			disc(78, 108, 7, "#8fae7a"),
	);
	/** What lies about where nobody has swept for years. */
	const muck = picture({ name: "muck on the floor", flat: true }, 150, 70, () =>
		[
			shape(
				"M8 40Q4 20 34 22Q44 4 76 12Q104 2 118 22Q146 24 142 44Q128 62 98 56Q76 70 50 58Q16 62 8 40z",
				"#a7a08f",
			),
			shape("M30 38Q38 20 72 24Q104 16 116 36Q104 50 76 46Q44 54 30 38z", "#877f6e"),
			disc(18, 62, 6, "#a7a08f"),
			disc(132, 12, 7, "#a7a08f"),
			disc(56, 34, 4, "#cbc4b4"),
			disc(92, 38, 5, "#cbc4b4"),
		].join(""),
	);
	/** A pot and its cups, on a tray. */
	const teaSet = picture(
		"tea set",
		150,
		130,
		() =>
			hang(icon("teapot", 96), 75, 62) +
			box(4, 104, 142, 18, "#a8663a", 8) +
			box(10, 106, 130, 5, "#d79a62", 3) +
			[28, 122].map((x) => hang(icon("teacup-without-handle", 48), x, 86)).join(""),
	);
	const cloudyWater = picture(
		{ name: "cloudy water", flat: true },
		100,
		120,
		() =>
			shape("M12 4H88L78 116H22z", "#d5ecf5") +
			shape("M16 36H84L77 110H23z", "#a8a05a") +
			disc(40, 62, 6, "#7c7536") +
			disc(62, 84, 7, "#7c7536") +
			disc(56, 52, 4, "#7c7536") +
			faint(0.6, shape("M22 12h10l6 90h-8z", "#ffffff")),
	);
	/** What the agent has to offer, with what it costs a month. */
	const offers = picture("flats to let", 470, 380, () => {
		const card = (what: IconName, x: number, y: number, size: number, coins: number, fill = "#fffaf0") =>
			box(x + 3, y + 6, size, size + 34, "#8a6242", 6) +
			box(x, y, size, size + 34, fill, 6) +
			hang(icon(what, size * 0.82), x + size / 2, y + size / 2 + 4) +
			times(coins, (i) => hang(icon("coin", 30), x + size / 2 + (i - (coins - 1) / 2) * 24, y + size + 14)) +
			disc(x + size / 2, y + 4, 9, "#f0464d");
		return (
			box(0, 0, 470, 380, "#a8703f", 14) +
			box(14, 14, 442, 352, "#dcb184", 6) +
			card("castle", 30, 28, 116, 4) +
			card("house-with-garden", 30, 202, 116, 3) +
			card("hotel", 324, 28, 116, 4) +
			card("houses", 324, 202, 116, 3) +
			card("toilet", 138, 104, 194, 1, "#fff0a8")
		);
	});
	const CHOICES: readonly Choice[] = [
		[
			"broom",
			"bouquet",
			"先扫干净！扫帚说它要加班费。",
			"哎，花放下了，还是臭！该先扫的。",
			215,
			-54,
			170,
			[110, 142, 90],
		],
		[rug, tattered, "铺块毯子，脚不凉了。", "破地毯？走一步，绊一跤。", 24, -455, 330],
		["potted-plant", "cactus", "放盆绿植，空气都变甜了。", "仙人掌放马桶边……我坐过一次。", 325, -60, 170],
		[
			lamp({ style: "hanging" }),
			"candle",
			"灯亮了！苍蝇说太晃眼。",
			"点蜡烛上厕所，像在许愿。",
			30,
			430,
			260,
			[190, 142, 90],
		],
		[
			toiletBrush,
			"bell",
			"马桶刷得能照镜子！苍蝇滑倒了。",
			"装个门铃？苍蝇有伴奏了。",
			-66,
			-92,
			130,
			[225, 330, 170],
		],
		[
			seatCover,
			"rolled-up-newspaper",
			"毛毛坐垫！冬天不怕冰屁股。",
			"垫报纸？屁股上印着天气预报。",
			-170,
			-10,
			176,
			[-170, 15, 110],
		],
		[
			soundTable,
			brokenTable,
			"有桌子了！吃饭不用端着碗蹲。",
			"断了腿的桌子？菜自己滑下楼了。",
			-262,
			-150,
			180,
		],
		["laptop", mouldyBook, "在家上班！老板看不出来。", "这书一翻开，先长出一盘菜。", -150, 250, 130],
		[loudspeakerBox(), "megaphone", "放点音乐，冲水都有节奏。", "用喇叭唱歌，楼上也冲水了。", -290, 250, 120],
		[teaSet, cloudyWater, "泡壶好茶，招待客人。", "请喝水！……水是哪儿接的？别问。", 290, 150, 110],
	];

	const bought = (name: string, what: IconName | Picture, x: number, y: number, size: number) => {
		const seen = typeof what === "string" ? icon(what, size) : what;
		const one = thing(name, seen)
			.at(x, y)
			.scaled(size / Math.max(seen.width, seen.height))
			.hidden();
		// What is so high hangs from the ceiling.
		return y > 400 ? one.holding(thing("", cord()).at(0, 376)) : one;
	};

	const tenant = (name: string, motions: Motions) =>
		person(
			name,
			"woman-red-hair",
			{ clothes: "overalls", top: "mint", bottom: "blue", hair: "brown" },
			motions,
		).scaled(1.2);

	return {
		row: {
			configId: 4191,
			levelName: "最便宜的房子",
			title: "全城最便宜的房子是间厕所！\n十样都选对，才像个家",
			time: 300,
			tipType: "C",
			lists: ["变身改造"],
			isAi: 1,
		},
		...doorStage(Level4191, {
			place: bathroom({ plain: true, only: [], ownLamp: true }),
			hero: tenant("nv", {
				idle2: cheer(),
				idle3: sulk(),
				shows: posing(
					{ handL: [40, 40], handR: [126, 70], lean: -8, head: 2 },
					{ face: "friendly", talks: true },
				),
			}),
			way: "#e3f3f5",
			seconds: 5,
			things: [
				group(
					"ma_tong",
					thing("", toilet({ width: 170, height: 250 })),
					thing("stains", stains).at(0, -20),
					thing("shine", icon("sparkles", 96)).at(46, 66).hidden(),
				).at(-170, -15),
				thing("", icon("restroom", 104)).at(24, 222).inSight(),
				thing("", icon("roll-of-paper", 66)).at(-52, -30),
				thing("", board({ width: 320 })).at(-215, 185),
				thing("", board({ width: 300 })).at(215, 95),
				...CHOICES.flatMap(([right, wrong, , , x, y, size, otherwise = [x, y, size]], turn) => [
					bought(`right${turn}`, right, x, y, size),
					bought(`wrong${turn}`, wrong, ...otherwise),
				]),
				// Below the button that slows the doors.
				higher(motto("来也匆匆，不走了", "wood"), -40),
				// One sees and smells why it is so cheap.
				group(
					"zang",
					thing("mief", stink()).at(-170, 165),
					thing("", muck).at(-196, -356),
					thing("", muck).at(196, -210).scaled(0.8),
					thing("", icon("banana", 84)).at(190, -366),
				),
				moving("cang_ying", icon("fly", 64), { idle: fly() }).at(-35, 40),
			],
			before: [
				person("ke_ren", "man-bald", { clothes: "suit", top: "black" }, { idle: talk(), gapes: shock() })
					.at(215, -475)
					.scaled(1.1)
					.hidden(),
				group(
					"bj1",
					thing("", office({ only: ["plant"], plain: true })),
					higher(thing("", offers).inSight().at(-70, 222), 80),
					higher(
						thing("", signboard({ style: "plaque", width: 250, height: 90 }))
							.at(-70, 466)
							.holding(words("便宜租房", 46, [220, 60]).at(0, 4)),
						80,
					),
					nearer(
						tenant("", {
							idle: posing({ handL: [14, 96], handR: [76, 34], lean: -3, head: -7 }, { face: "loving" }),
						})
							.at(-200, -480)
							.scaled(1.3),
						1.03,
					),
					nearer(
						person(
							"zhong_jie",
							"man-blonde-hair",
							{ clothes: "suit", top: "navy", hair: "black", holds: icon("old-key", 130) },
							{
								idle: posing(
									{ handL: [92, 140], handR: [88, 92], lean: 4, head: 4 },
									{ face: "sly", looks: "left" },
								),
							},
						)
							.at(186, -480)
							.scaled(1.3),
						1.03,
					),
				),
			],
			bubbles: { nv: "follows", ke_ren: "follows", zhong_jie: "follows" },
			pairs: CHOICES,
			speaker: "nv",
			voices: { nv: "woman", ke_ren: "man", zhong_jie: "man" },
			lines: [
				["zhong_jie", "全城最便宜！月租八十，还自带马桶！"],
				["nv", "……原来只有马桶。动手布置！"],
				["ke_ren", "你家真高级！请问，厕所在哪？"],
				["nv", "……您就站在厕所里。"],
				["ke_ren", "这厕所挺大。那你的家呢？"],
				["nv", "您……已经参观完了。"],
			],
		}),
		hints: [
			"站到有扫帚的一边，先扫干净",
			"站到有新地毯的一边，别选破的",
			"站到有绿叶盆栽的一边，别选仙人掌",
			"站到有吊灯的一边，别选蜡烛",
			"站到有马桶刷的一边，别选铃铛",
			"站到有粉色坐垫的一边，别选报纸",
			"站到有好桌子的一边，别选断腿的",
			"站到有电脑的一边，别选长蘑菇的书",
			"站到有音响的一边，别选喇叭",
			"站到有茶具的一边，别选那杯脏水",
		],
		card: { at: [0, 25], width: 900, after: 8.5 },
	};
});
