import { Level4047 } from "../../game/subLevelCode4/Level4047";
import { doll, hit, pictureOf, posing, rage, shiver, shock, work } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { at, box, disc, drawing, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { caked } from "../kit/soiled";
import { spade } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4047, () => {
	const BARE = { clothes: "towel", top: "white", shadow: false } as const;
	/** He is the same in mud, in a towel and in cardboard. */
	const self = { head: "man", look: BARE, name: "boss" } as const;
	const [MUD, DEEP] = ["#7d623f", "#65492c"];
	const lumps = (
		name: string,
		width: number,
		height: number,
		color: string,
		...places: readonly (readonly [number, number, number])[]
	) => drawing(name, width, height, () => caked(places, color));
	/** Hair that nobody has combed for years; somebody lives in it. */
	const hair = picture("matted hair", 260, 150, () =>
		[
			shape(
				"M24 132Q-6 90 26 54Q40 8 96 22Q130 -10 170 20Q226 10 236 62Q266 96 236 136Q210 108 196 92Q130 70 62 94Q50 110 24 132z",
				"#4a3626",
			),
			line("M46 96Q30 60 66 44M96 56Q90 30 124 34M150 50Q180 24 204 56M214 104Q232 80 216 62", "#6d523a", 8),
			line("M176 26L206 0M190 12L212 16", "#8a5a3c", 6),
			hang(icon("leaf-fluttering-in-wind", 44), 62, 34),
			hang(icon("nest-with-eggs", 62), 128, 22),
		].join(""),
	);
	/** In the order in which they go, each where it is on him. */
	const LAYERS = [
		[hair, 0, 376],
		[lumps("mud on his legs", 190, 130, MUD, [50, 60, 36], [96, 70, 40], [140, 60, 34]), 0, 56],
		[lumps("mud on his belly", 200, 120, DEEP, [44, 62, 36], [100, 60, 42], [156, 62, 34]), 0, 128],
		[lumps("mud on his left side", 130, 130, MUD, [62, 44, 40], [56, 86, 36]), -48, 188],
		[lumps("mud on his right side", 130, 130, DEEP, [66, 46, 40], [72, 88, 34]), 48, 190],
		[lumps("mud in his beard", 170, 110, DEEP, [46, 46, 30], [86, 62, 36], [126, 46, 30]), 0, 262],
		[lumps("mud on his left cheek", 110, 130, MUD, [56, 40, 34], [50, 84, 34]), -50, 322],
		[lumps("mud on his right cheek", 110, 130, MUD, [54, 42, 34], [58, 86, 34]), 50, 322],
	] as const;
	/** As he comes in: one sees two eyes, and a flower. */
	const crust = picture("crust of mud", 392, 600, () =>
		[
			caked(
				[
					[134, 100, 60],
					[194, 82, 62],
					[254, 104, 58],
					[118, 180, 70],
					[194, 150, 74],
					[268, 186, 68],
					[112, 280, 74],
					[198, 270, 84],
					[278, 284, 70],
					[114, 390, 76],
					[200, 400, 86],
					[278, 388, 72],
					[124, 494, 74],
					[200, 510, 78],
					[272, 494, 72],
				],
				"#8a6d48",
			),
			line("M126 130L154 200L132 246M254 320L224 388L252 442M148 450L174 500M278 190L254 230", "#523a22", 6),
			[162, 234]
				.map(
					(x) =>
						oval(x, 226, 21, 17, "#ffffff") + disc(x + 5, 228, 9, "#3a2a2a") + disc(x + 8, 224, 3, "#ffffff"),
				)
				.join(""),
			hang(icon("seedling", 74), 204, 38),
			hang(icon("snail", 50), 138, 350),
		].join(""),
	);
	const shards = picture("shards of the crust", 420, 70, () =>
		caked(
			[
				[40, 44, 24],
				[104, 50, 18],
				[300, 50, 20],
				[366, 42, 26],
			],
			"#8a6d48",
		),
	);
	const rimBack = picture("tin tub", 400, 110, () =>
		[
			oval(200, 50, 198, 48, "#c3cdd8"),
			oval(200, 50, 182, 38, "#7fb9d4"),
			oval(200, 56, 176, 30, "#a8d8ea"),
		].join(""),
	);
	const rimFront = picture("front of the tin tub", 400, 130, () =>
		[
			shape("M2 20Q20 68 200 68T398 20Q394 100 340 118H60Q6 100 2 20z", "#9fb0c0"),
			line("M4 24Q24 68 200 68T396 24", "#dfe7ee", 10),
			line("M34 92Q200 116 366 92", "#8696a6", 6),
		].join(""),
	);
	const wool = picture("steel wool", 92, 80, () =>
		times(
			9,
			(i) =>
				`<ellipse cx="${46 + (i % 3) * 5 - 5}" cy="${40 + (i % 2) * 4}" rx="${38 - i * 3}" ry="${30 - i * 2.4}" transform="rotate(${i * 37} 46 40)" fill="none" stroke="${i % 2 ? "#b9c3cd" : "#7f8b98"}" stroke-width="5"/>`,
		),
	);
	const glove = picture({ name: "rubber glove", held: grip() }, 80, 100, () =>
		[
			shape(
				"M18 98V54Q4 40 8 28Q16 22 24 38V12Q30 2 36 12V34V6Q44 -4 50 6V34V12Q58 4 64 14V44Q70 62 62 74V98z",
				"#ffb52e",
			),
			line("M18 84H62", "#e08a1e", 7),
			line("M37 36V46M50 36V46", "#e08a1e", 4),
		].join(""),
	);
	const dustpan = picture({ name: "dustpan", held: grip(-0.3, 0.3) }, 92, 92, () =>
		[
			line("M46 4V44", "#2f7fb5", 12),
			shape("M20 40H72L88 86Q46 96 4 86z", "#4fa8de"),
			shape("M26 48H66L76 80Q46 86 16 80z", "#2f7fb5"),
		].join(""),
	);
	const hose = picture("hose", 100, 92, () =>
		[
			[34, 24, 14]
				.map(
					(r, i) =>
						`<circle cx="40" cy="52" r="${r}" fill="none" stroke="${i % 2 ? "#6fcf7a" : "#3f9f57"}" stroke-width="9"/>`,
				)
				.join(""),
			line("M64 28L82 18", "#3f9f57", 9),
			shape("M76 8L96 14L90 30L74 24z", "#ffcf4a"),
		].join(""),
	);
	const mitt = picture({ name: "scrubbing mitt", held: grip() }, 80, 96, () =>
		[
			shape("M10 92V34Q10 4 40 4Q70 4 70 34V92z", "#58b368"),
			times(5, (i) => line(`M14 ${28 + i * 13}H66`, "#3f8f52", 4)),
			box(6, 78, 68, 16, "#fff6e4", 6),
		].join(""),
	);
	const clippers = picture({ name: "hair clippers", held: grip(0, 0.3) }, 70, 100, () =>
		[
			shape("M14 26H56L50 92Q35 100 20 92z", "#3f4a5c"),
			box(10, 16, 50, 14, "#c3cdd8", 4),
			times(6, (i) => box(12 + i * 8, 4, 4, 14, "#8a95a1")),
			disc(35, 50, 8, "#f0565a"),
		].join(""),
	);
	const brush = picture({ name: "bath brush", held: grip(-0.3, 0.3) }, 60, 110, () =>
		[
			line("M30 52V104", "#c98a5a", 11),
			box(10, 4, 40, 52, "#d99a64", 14),
			times(12, (i) => disc(18 + (i % 3) * 12, 14 + Math.floor(i / 3) * 11, 4, "#fff6e4")),
		].join(""),
	);
	const figure = pictureOf(
		"boss in his suit",
		doll("man", { clothes: "suit", top: "navy", shadow: false, self }),
		230,
		450,
	);
	/** The boss, in cardboard: his house misses him. */
	const cardboard = picture("boss in cardboard", 230, 470, () =>
		[
			shape("M20 446H210L226 468H4z", "#b98a58"),
			box(8, 0, 214, 452, "#e3cfae", 44),
			box(14, 6, 202, 440, "#fffaf0", 40),
			hang(figure, 115, 236),
		].join(""),
	);
	const gleam = picture({ name: "gleam", flies: true }, 340, 440, () =>
		(
			[
				[30, 90, 1.2],
				[300, 60, 1],
				[316, 260, 1.3],
				[22, 300, 0.9],
			] as const
		)
			.map(([x, y, size]) =>
				at(x, y, shape("M0 -26Q4 -4 26 0Q4 4 0 26Q-4 4 -26 0Q-4 -4 0 -26z", "#fff3a8"), size),
			)
			.join(""),
	);

	return {
		row: {
			configId: 4047,
			levelName: "流浪汉洗澡",
			title: "流浪汉一身泥壳！\n洗干净，看看他是谁",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [80, 60], width: 620 },
		...itemScene(Level4047, {
			place: bathroom({ only: [], plain: true }),
			isFixed: true,
			things: (acts) => [
				motto("干干净净"),
				draggable(thing("lipai", cardboard), "lipai", { drag: { comes: true } })
					.at(-248, -70)
					.holding(
						thing(
							"",
							picture("label of the cardboard", 120, 46, () => box(0, 0, 120, 46, "#d8323c", 8)),
						)
							.at(0, -192)
							.holding(words("老板", 34, [100, 40], "#fff6e4")),
					),
				thing("", rimBack).at(20, -290),
				wearing(
					person(
						"liu",
						"man",
						{ ...BARE, self },
						{
							idle: posing({ handL: [40, 70], handR: [40, 70] }, { face: "sad" }),
							idle2: shiver({ face: "laughing" }),
						},
					)
						.at(20, -362)
						.scaled(1.05),
					...LAYERS.map(([look, x, y], i) => thing(`ni${i + 1}`, look).at(x, y)),
				),
				thing("ke", crust).at(20, -64),
				thing("liang", gleam).at(20, -90).hidden(),
				draggable(
					person(
						"guangjienanren",
						"man",
						{ ...BARE, self },
						{
							idle: posing({ handL: [48, 38], handR: [150, 190] }, { face: "friendly" }),
							shows: posing({ handL: [48, 38], handR: [90, 210] }, { face: "happy" }),
						},
						{ muyulu: { holds: icon("lotion-bottle", 110) } },
					),
					"guangjienanren",
					{ drag: { comes: true, inHand: 0.7 } },
				)
					.at(20, -362)
					.scaled(1.05)
					.hidden(),
				thing("", rimFront).at(20, -330),
				thing("ke_di", shards).at(20, -392).hidden(),
				person(
					"nv",
					"old-woman",
					{ clothes: "apron", top: "pink" },
					{
						...acts("nv"),
						idle: posing({ handL: [110, 180], handR: [40, 60] }, { face: "shocked", looks: "left" }),
						amazed: shock(),
						rages: rage(),
					},
				)
					.at(268, -370)
					.scaled(0.98),
			],
			onto: ["liu", "ke"],
			tray: { columns: 9, cell: 77 },
			speaker: "nv",
			items: {
				cz: {
					look: "hammer",
					plays: hit,
					hint: "锤子给流浪汉，先敲开泥壳",
					says: "当！壳裂了！……里面真有人？",
				},
				gsq: { look: wool, plays: work, hint: "银色钢丝球给流浪汉", says: "钢丝球！刷下来的泥，够种白菜。" },
				xjst: {
					look: glove,
					plays: work,
					hint: "黄手套给流浪汉，搓一搓",
					says: "戴手套搓！……手套说它想辞职。",
				},
				bj: {
					look: dustpan,
					onto: ["liu", "ke", "ke_di"],
					plays: work,
					hint: "蓝簸箕给流浪汉，装泥",
					says: "簸箕装泥！倒出去，够砌一堵墙。",
				},
				sg: { look: hose, plays: work, hint: "绿水管给流浪汉，冲一冲", says: "哗——冲下来的，能捏十个泥人！" },
				tx: {
					look: spade(),
					onto: ["liu", "ke", "ke_di"],
					plays: work,
					hint: "铁锹给流浪汉，接着挖",
					says: "铁锹！……我这是洗澡，还是考古？",
				},
				czj: { look: mitt, plays: work, hint: "绿色搓澡巾给流浪汉", says: "搓澡巾！泥条比面条还长。" },
				jmd: {
					look: clippers,
					plays: work,
					hint: "黑色推子给流浪汉，剃一剃",
					says: "推子一响，泥也剃了个平头。",
				},
				stys: { look: brush, plays: work, hint: "长把刷子给流浪汉", says: "刷刷刷！刷出一块白的！" },
				lipai: { onto: "guangjienanren" },
				guangjienanren: { onto: ["lipai"], hint: "洗干净后，把他拖到老板纸板旁边" },
			},
			voices: { nv: "oldWoman", liu: "man", guangjienanren: "man" },
			lines: {
				1: ["nv", "老板去买沐浴露，三年没回来……"],
				13: ["liu", "唔……唔唔！"],
				3: ["nv", "洗出个帅哥！……怎么这么眼熟？"],
				15: ["nv", "硬得像石头，刷不动！"],
				20: ["guangjienanren", "我是谁来着？泡太久，忘了。"],
				21: ["nv", "别弄湿了！老板就剩这张纸板了。"],
				4: ["nv", "老板？！是您？！"],
				16: ["guangjienanren", "沐浴露买到了！队真长。"],
				17: ["nv", "您早拿出来呀！我用的是铁锹！"],
			},
		}),
	};
});
