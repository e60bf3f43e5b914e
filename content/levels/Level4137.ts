/*
 * Lets the player question six garden witnesses and then put a monster's face together from five
 * parts that a rabbit wears. Each part is drawn once, in its place on a canvas shared with the
 * face. The whole canvas is laid over the face on the board, while pieces cut out of it become
 * things to drag and, for two parts, clues on the notes. Witnesses, items, voices and spoken lines
 * find each other by name, so a name has to be changed in all of them at once.
 */
import type { Picture } from "../../engine";
import { Level4137 } from "../../game/subLevelCode4/Level4137";
import { faced } from "../kit/faced";
import { hop, posing, shock, sweat } from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, disc, hang, line, mirrored, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4137, () => {
	// The canvas of the face and of all its parts. Since they have one size and hang at one place,
	// the parts fit without any offsets. The parts themselves are drawn with plain numbers around
	// the middle, x = 135, so a new size means redrawing them.
	const [WIDE, HIGH] = [270, 300];
	/** What the monster is made of, each in its place. */
	const PARTS: Readonly<Record<string, () => string>> = {
		// The icons reach from 61 to 209 across and from 39 to 117 down. The piece cut out for the
		// rabbit, 58, 34, 154, 86, leaves a small margin round that; move a blossom and the piece
		// must follow.
		wdh: () =>
			[
				[92, 86],
				[135, 70],
				[178, 86],
			]
				.map(([x, y]) => hang(icon("blossom", 62), x, y))
				.join(""),
		xrz: () => hang(icon("cactus", 96), 40, 150) + hang(icon("cactus", 96), 230, 150),
		// The nose and the mouth below are each cut out twice, once for a witness's note and once
		// for the rabbit, with the same four numbers written in both places.
		wdb: () => disc(135, 178, 24, "#6fae3f") + disc(127, 169, 8, "#c9ef9a"),
		dzh: () =>
			shape("M72 212Q135 190 198 212Q196 262 135 266Q74 262 72 212z", "#c8303a") +
			shape(
				"M84 212L98 232L112 208L126 230L140 206L154 230L168 208L182 232L190 212Q135 194 84 212z",
				"#ffffff",
			),
		lj: () => {
			// Only the left ear is drawn. Mirroring it over the full width takes its centre from
			// 68 to 202, so both ears stay equally far from the middle.
			const ear = hang(icon("hot-pepper", 76), 68, 104);
			return ear + mirrored(WIDE, ear);
		},
	};
	// The drawing is handed over without being called, unlike in `cutOut`, which needs its markup
	// in order to shift it. The name must be a key of `PARTS`.
	const partPicture = (name: string) => picture(`part ${name}`, WIDE, HIGH, PARTS[name]);
	/** A part by itself. */
	const cutOut = (name: string, x: number, y: number, width: number, height: number) =>
		picture({ name: `cut out ${name}`, shines: null }, width, height, () => at(-x, -y, PARTS[name]()));
	/** It still has on what it went out in last night. */
	const onRabbit = (name: string, [x, y, width, height]: readonly [number, number, number, number]) => ({
		look: cutOut(name, x, y, width, height),
		at: [RABBIT[0] + x + width / 2 - WIDE / 2, RABBIT[1] + HIGH / 2 - y - height / 2] as const,
	});
	// Where the middle of the canvas lies on the rabbit; if the rabbit moves, this moves too. For
	// the nose, `onRabbit` gets x = 22 + 108 + 27 - 135 = 22 and y = -138 + 150 - 152 - 27 = -167.
	// It is declared after `onRabbit`, which works because that is called only further down.
	const RABBIT = [22, -138] as const;
	// It has eyes but neither nose, mouth nor ears, because those come as parts on top of it.
	const face = picture(
		"nobody's face",
		WIDE,
		HIGH,
		() =>
			box(0, 0, WIDE, HIGH, "#fff7e4", 16) +
			oval(135, 188, 88, 96, "#a9c47a") +
			[104, 166].map((x) => oval(x, 150, 19, 22, "#ffffff") + disc(x + 3, 153, 9, "#3a2a2a")).join(""),
	);

	/** Where the picture of the thief hangs. */
	const BOARD = [30, 325] as const;
	// The panel fills only the upper 352 of 600, so its middle lies at 176, which is 124 above the
	// middle of the picture. The scene hangs the picture 124 lower than `BOARD` for that reason,
	// and face and parts land in the middle of the panel.
	const board = picture(
		{ name: "board on two posts", furnishes: true },
		370,
		600,
		() =>
			[50, 300].map((x) => box(x, 200, 20, 400, "#8a5a35", 6)).join("") +
			box(0, 0, 370, 352, "#7d5138", 16) +
			box(14, 14, 342, 324, "#b0835f", 8),
	);
	/** It lights up what hangs there, and whoever thinks about it. */
	const boardLamp = shining(
		picture(
			"lamp over a board",
			130,
			74,
			() =>
				line("M65 72V22", "#5b3a24", 9) +
				shape("M22 50Q26 12 65 10T108 50z", "#e0903a") +
				oval(65, 50, 43, 11, "#fff0b8"),
		),
		{ ...LAMPLIGHT, reach: 430, from: 0 },
	);
	/** The witnesses: who they are, where they grow, and what they have seen. */
	const flame = faced(
		picture(
			"fire plant",
			160,
			190,
			() =>
				line("M80 188V110", "#4c8f3a", 12) +
				shape("M80 176Q30 176 22 140Q70 136 80 170zM80 176Q130 176 138 140Q90 136 80 170z", "#5fae4a") +
				hang(icon("fire", 136), 80, 68),
		),
		"cross",
		0,
		14,
		5.5,
	);
	// Six spikes, 60 degrees apart, reach 72 from the centre. The disc of radius 48 is drawn last
	// and hides their roots, so 24 of each shows.
	const frost = faced(
		picture(
			"ice plant",
			170,
			190,
			() =>
				line("M85 188V110", "#5a94b8", 12) +
				shape("M85 176Q35 176 27 140Q75 136 85 170zM85 176Q135 176 143 140Q95 136 85 170z", "#8fc9e6") +
				times(6, (i) =>
					at(85, 74, shape("M-13 -20L0 -72L13 -20z", i % 2 ? "#cdeefc" : "#a6dcf5"), 1, i * 60),
				) +
				disc(85, 74, 48, "#bfe8fa"),
		),
		"freezing",
		0,
		18,
		5.5,
	);
	/** Its mouth is its head. */
	const bigMouth = picture(
		"flower with a big mouth",
		190,
		200,
		() =>
			line("M95 198V120", "#4c8f3a", 13) +
			shape("M95 190Q36 188 28 150Q84 146 95 184zM95 190Q154 188 162 150Q106 146 95 184z", "#5fae4a") +
			times(9, (i) => at(95, 76, oval(0, -62, 22, 24, i % 2 ? "#b45fd0" : "#c77fe0"), 1, i * 40)) +
			disc(95, 76, 62, "#9a45b8") +
			oval(95, 86, 50, 40, "#7d1f3a") +
			shape("M50 70L62 94L76 64L90 92L104 64L118 92L130 66L140 74Q132 46 95 46Q58 46 50 70z", "#ffffff") +
			oval(95, 112, 28, 12, "#f0708a") +
			[70, 120].map((x) => disc(x, 40, 15, "#ffffff") + disc(x + 2, 43, 7, "#3a2a2a")).join(""),
	);
	// The order counts: left and right take turns, and each two make a row from back to front.
	// `wandou` has index 3, so it gets the second bed, and its note hangs on the right at 30 + 180
	// = 210, 325 + 115 - 112 = 328. An entry put in between would shift all that follow.
	const WITNESSES: Readonly<Record<string, readonly [Picture, x: number, y: number, seen: Picture]>> = {
		xianrenzhang: [faced(icon("cactus", 175), "cross", 0, 22, 4), -276, -20, icon("cactus", 70)],
		huo: [flame, 284, -10, icon("blossom", 70)],
		dazuihua: [bigMouth, -282, -205, cutOut("dzh", 70, 192, 130, 76)],
		wandou: [faced(icon("pea-pod", 165), "shocked", -2, -6, 5), 286, -185, cutOut("wdb", 108, 152, 54, 54)],
		bing: [frost, -285, -400, icon("paw-prints", 70)],
		lijiao: [faced(icon("hot-pepper", 200), "angry", 8, -6, 4.5), 286, -395, icon("hot-pepper", 70)],
	};
	/** Those who stand farther back stand higher. */
	const bedOf = (high: number) =>
		picture(
			`raised bed ${high}`,
			196,
			high,
			() =>
				box(8, 14, 180, high - 14, "#a86f42", 8) +
				times(Math.ceil((high - 20) / 34), (i) => box(8, 44 + i * 34, 180, 5, "#7d4c2b")) +
				box(14, 14, 14, high - 14, "#8a5a35", 4) +
				box(168, 14, 14, high - 14, "#8a5a35", 4) +
				oval(98, 17, 94, 17, "#7d4c2b") +
				oval(98, 15, 82, 12, "#5a3a2a"),
		);
	/** It is heaped up round whoever grows there. */
	const soil = picture(
		"heaped soil",
		150,
		40,
		() =>
			shape("M0 30Q14 12 34 14Q48 0 72 7Q96 0 112 13Q138 12 150 30Q75 46 0 30z", "#5a3a2a") +
			shape("M20 22Q46 6 72 14Q50 16 36 26z", "#7d5640") +
			disc(104, 24, 5, "#7d5640"),
	);
	// One height for each row, the back row first. The bed is placed at y + 32 minus half its
	// height, so its top stays 32 above the plant's own point however high it is.
	const BEDS = [132, 92, 58];
	// The longer side of the clue is brought to 66: the mouth, 130 by 76, shrinks to about 66 by
	// 39, while the nose of 54 grows. The clue's name goes into the note's name to keep the notes
	// apart.
	const note = (clue: Picture) =>
		picture(
			`note ${clue.name}`,
			90,
			90,
			() =>
				box(3, 6, 84, 82, "#ffe596", 6) +
				disc(45, 8, 8, "#e0434d") +
				hang(clue, 45, 50, 66 / Math.max(clue.width, clue.height)),
		);

	/** It has been eaten a moment ago, by nobody. */
	const crumbs = picture("crumbs of a carrot", 300, 420, () =>
		[
			[96, 176, 9],
			[206, 170, 8],
			[120, 196, 7],
			[178, 200, 9],
			[150, 236, 8],
			[122, 262, 10],
			[180, 268, 7],
		]
			.map(([x, y, size]) => disc(x, y, size, "#ff8a2c") + disc(x - 2, y - 2, size / 2, "#ffbe7a"))
			.join(""),
	);
	/** What it holds behind its back can be seen all the same. */
	const hides = posing(
		{ handL: [12, 62], handR: [70, 30] },
		{ face: "stuffed", watches: "up left", thing: icon("carrot", 170), side: "right" },
	);

	// `onto` and `appears` name things that start hidden, the face and the rabbit. Among the five
	// parts only `xrz` has a hint, and its words speak for all five.
	return {
		row: {
			configId: 4137,
			levelName: "菜园闹妖怪",
			title: "昨晚菜园来了个妖怪！\n先问六位目击者，再拼出它的样子",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, -80], width: 740, appears: ["xiongshou"] },
		...itemScene(Level4137, {
			place: farm({ only: [] }),
			// The order is the order of layers: board, lamp, question mark, face, then parts. The
			// notes lie outside the board's group, so they are given the same 100 in `higher`;
			// with another number they would part from the board.
			things: () => [
				higher(
					group(
						"board",
						thing("", board).at(BOARD[0], BOARD[1] - 124),
						thing("", boardLamp).at(BOARD[0], BOARD[1] + 208),
						words("？", 190, [240, 240], 0x7d5138).at(...BOARD),
						thing("hetiguai", face)
							.at(...BOARD)
							.hidden(),
						Object.keys(PARTS).map((name) =>
							thing(`${name} there`, partPicture(name))
								.at(...BOARD)
								.hidden(),
						),
					),
					100,
				),
				Object.entries(WITNESSES).flatMap(([name, [who, x, y, seen]], i) => [
					thing("", bedOf(BEDS[i >> 1])).at(x, y + 32 - BEDS[i >> 1] / 2),
					animal(
						name,
						who,
						{ size: who.width },
						{
							idle: posing({}, { watches: x < 0 ? "down right" : "down left" }),
							points: hop({ speed: 1.5 }),
						},
					).at(x, y),
					thing("", soil).at(x, y + 8),
					// Pinned to the edge of the board, three on each side.
					higher(
						thing(`note ${name}`, note(seen))
							.at(BOARD[0] + (i % 2 ? 180 : -180), BOARD[1] + 115 - Math.floor(i / 2) * 112)
							.turned(i % 2 ? -6 : 6)
							.inSight()
							.hidden(),
						100,
					),
				]),
				person(
					"daifu",
					"man-white-hair",
					{ clothes: "uniform", top: "white", trim: "sky", wears: icon("stethoscope", 96) },
					{
						idle: posing(
							{ handL: [74, 150], handR: [104, 186], lean: 3, head: 5 },
							{ looks: "right", thing: icon("memo", 84) },
						),
						"4137_1": shock(),
					},
				).at(-600, -238),
				animal(
					"xiongshou",
					"rabbit-face",
					{ size: 470, wears: crumbs },
					{ idle: hides, "4137_2": sweat({ thing: icon("carrot") }) },
				)
					.at(62, -510)
					.hidden(),
			],
			onto: "hetiguai",
			items: {
				xianrenzhang: {
					by: "tap",
					hint: "点一下左边的仙人掌，问问它",
					says: [
						["xianrenzhang", "它学我！浑身都是刺！"],
						["xianrenzhang", "不过，它自己也疼得直叫。"],
					],
				},
				dazuihua: {
					by: "tap",
					hint: "点一下左边的大嘴花，问问它",
					says: [
						["dazuihua", "它的嘴跟我一样大！"],
						["dazuihua", "我一惊讶，嘴更大了。"],
					],
				},
				wandou: {
					by: "tap",
					hint: "点一下右边的豌豆，问问它",
					says: [
						["wandou", "鼻子圆圆绿绿，像我家老三！"],
						["wandou", "……咦，老三呢？"],
					],
				},
				huo: {
					by: "tap",
					hint: "点一下右边的火苗花，问问它",
					says: [
						["huo", "头上戴着花，还挺爱美！"],
						["huo", "我凑近一看，花就焦了。"],
					],
				},
				bing: {
					by: "tap",
					hint: "点一下左边的冰花，问问它",
					says: [
						["bing", "它一蹦一蹦，留下了脚印。"],
						["bing", "我、我冷，没去追。"],
					],
				},
				lijiao: {
					by: "tap",
					hint: "点一下右边的辣椒，问问它",
					says: [
						["lijiao", "耳朵又红又尖，是我家的！"],
						["lijiao", "它还嫌我辣！只吃胡萝卜！"],
					],
				},
				xrz: {
					...onRabbit("xrz", [0, 100, 270, 100]),
					hint: "兔子身上的五样东西，都拖到板子的脸上",
				},
				lj: onRabbit("lj", [28, 64, 214, 80]),
				dzh: onRabbit("dzh", [70, 192, 130, 76]),
				wdh: onRabbit("wdh", [58, 34, 154, 86]),
				wdb: onRabbit("wdb", [108, 152, 54, 54]),
			},
			voices: {
				daifu: "man",
				xiongshou: "animal",
				xianrenzhang: "man",
				dazuihua: "woman",
				wandou: "boy",
				huo: "oldMan",
				bing: "girl",
				lijiao: "man",
			},
			lines: {
				1: ["daifu", "大家吓坏了！我去配药，你来问问。"],
				14: ["xiongshou", "我只是路过！我也来帮忙拼！"],
				17: ["daifu", "这是什么怪物？！兔子，你认识吗？"],
				18: ["xiongshou", "不认识！……这身打扮，真帅。"],
			},
		}),
	};
});
