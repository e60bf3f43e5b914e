import type { Picture } from "../../engine";
import { Level4137 } from "../../game/subLevelCode4/Level4137";
import { faced } from "../kit/faced";
import { hop, keeping, posing, shock, sweat } from "../kit/figures";
import { icon, iconBody } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4137, () => {
	const [WIDE, HIGH] = [270, 300];
	/** What the suspect's picture is made of, each in its place. */
	const PARTS: Readonly<Record<string, () => string>> = {
		wdh: () =>
			oval(95, 62, 24, 60, "#d3c3b6") +
			oval(175, 62, 24, 60, "#d3c3b6") +
			oval(95, 66, 11, 42, "#ffb3c0") +
			oval(175, 66, 11, 42, "#ffb3c0"),
		xrz: () =>
			disc(98, 165, 15, "#c8303a") +
			disc(172, 165, 15, "#c8303a") +
			disc(102, 160, 5, "#ffffff") +
			disc(176, 160, 5, "#ffffff"),
		wdb: () =>
			box(110, 212, 50, 42, "#b59f95", 7) +
			box(114, 216, 20, 34, "#ffffff", 4) +
			box(136, 216, 20, 34, "#ffffff", 4),
		dzh: () => line("M80 205L30 190M80 216L28 220M190 205L240 190M190 216L242 220", "#4b3f3a", 7),
		lj: () => at(180, 214, iconBody("carrot"), 2.6),
	};
	const partPicture = (name: string) => picture(`part ${name}`, WIDE, HIGH, PARTS[name]);
	/** A part by itself. */
	const cutOut = (name: string, x: number, y: number, width: number, height: number) =>
		picture({ name: `cut out ${name}`, shines: null }, width, height, () => at(-x, -y, PARTS[name]()));
	const face = picture(
		"somebody's face",
		WIDE,
		HIGH,
		() =>
			box(0, 0, WIDE, HIGH, "#fff7e4", 16) +
			oval(135, 188, 92, 84, "#d3c3b6") +
			oval(135, 204, 12, 8, "#e58a97"),
	);

	/** Where the picture of the thief hangs. */
	const BOARD = [30, 325] as const;
	const board = picture(
		{ name: "board on two posts", furnishes: true },
		330,
		600,
		() =>
			[40, 270].map((x) => box(x, 200, 20, 400, "#8a5a35", 6)).join("") +
			box(0, 0, 330, 352, "#7d5138", 16) +
			box(14, 14, 302, 324, "#b0835f", 8),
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
	const WITNESSES: Readonly<Record<string, readonly [Picture, x: number, y: number, seen: Picture]>> = {
		xianrenzhang: [faced(icon("cactus", 175), "cross", 0, 22, 4), -276, -20, icon("paw-prints", 70)],
		huo: [faced(icon("garlic", 165), "sad", 0, -20, 6), 284, -10, cutOut("wdb", 108, 210, 54, 46)],
		dazuihua: [
			faced(icon("sunflower", 185), "cross", 0, 30, 4.5),
			-282,
			-205,
			cutOut("wdh", 62, 0, 146, 124),
		],
		wandou: [faced(icon("pea-pod", 165), "shocked", -2, -6, 5), 286, -185, cutOut("xrz", 80, 148, 110, 36)],
		bing: [faced(icon("mushroom", 195), "cross", 0, 26, 5.5), -285, -400, cutOut("dzh", 24, 186, 222, 38)],
		lijiao: [faced(icon("hot-pepper", 200), "angry", 8, -6, 4.5), 286, -395, cutOut("lj", 180, 212, 86, 88)],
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
	const BEDS = [132, 92, 58];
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
		{ handL: [12, 62], handR: [70, 30], lean: 4, head: 6 },
		{ face: "stuffed", watches: "up left", thing: icon("carrot", 170), side: "right" },
	);

	return {
		row: {
			configId: 4137,
			levelName: "菜园里的贼",
			title: "昨晚谁偷吃了菜？\n先问六位目击者，再拼出他的样子",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, -90], width: 720 },
		...itemScene(Level4137, {
			place: farm({ only: [] }),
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
							.at(BOARD[0] + (i % 2 ? 185 : -185), BOARD[1] + 115 - Math.floor(i / 2) * 112)
							.turned(i % 2 ? -6 : 6)
							.inSight()
							.hidden(),
						100,
					),
				]),
				person(
					"daifu",
					"man-detective",
					{
						clothes: "suit",
						top: "brown",
						holds: icon("magnifying-glass-tilted-right", 110),
						holdsIn: "left",
					},
					{
						idle: posing(
							{ handL: [74, 150], handR: [104, 186], lean: 3, head: 5 },
							{ looks: "left", thing: icon("memo", 84) },
						),
						// His glass stays beside the long ears.
						"4137_1": keeping(shock(), { handL: [90, 150] }),
					},
				)
					.at(-98, -238)
					.scaled(1),
				animal(
					"xiongshou",
					"rabbit-face",
					{ size: 470, wears: crumbs },
					{ idle: hides, "4137_2": sweat({ thing: icon("carrot") }) },
				).at(62, -510),
			],
			tray: { columns: 5, cell: 112 },
			onto: "hetiguai",
			items: {
				xianrenzhang: {
					by: "tap",
					hint: "浑身是刺的那位",
					says: [
						["xianrenzhang", "他蹦过来，坐在我身上……又蹦走了。"],
						["daifu", "会蹦！记下来。"],
					],
				},
				dazuihua: {
					by: "tap",
					hint: "脸最大的那位",
					says: [
						["dazuihua", "我只看太阳。不过影子上有两只长耳朵！"],
						["daifu", "长耳朵！记下来。"],
					],
				},
				wandou: {
					by: "tap",
					hint: "一家人挤一间屋的",
					says: [
						["wandou", "红眼睛！我们全家都看见了！"],
						["daifu", "熬夜的人。记下来。"],
					],
				},
				huo: {
					by: "tap",
					hint: "大家都嫌他口气重",
					says: [
						["huo", "他咬我一口，哭了。门牙好大！"],
						["daifu", "门牙大。记下来。"],
					],
				},
				bing: {
					by: "tap",
					hint: "打着伞的那位",
					says: [
						["bing", "他的胡子扫到我了，好痒。"],
						["daifu", "有胡子？年纪不小。"],
					],
				},
				lijiao: {
					by: "tap",
					hint: "脾气火爆的那位",
					says: [
						["lijiao", "他不吃我！他只吃胡萝卜！"],
						["daifu", "挑食！线索够了。"],
					],
				},
				wdh: { look: cutOut("wdh", 62, 0, 146, 124), hint: "线索都记在纸上了，拼到画像上去" },
				xrz: { look: cutOut("xrz", 80, 148, 110, 36) },
				wdb: { look: cutOut("wdb", 108, 210, 54, 46) },
				dzh: { look: cutOut("dzh", 24, 186, 222, 38) },
				lj: { look: cutOut("lj", 180, 212, 86, 88) },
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
				1: ["daifu", "助手，跟紧我！我们来问问目击者。"],
				14: ["daifu", "来，拼一下他的样子！"],
				17: ["daifu", "这张脸……好面熟啊。助手，你认识吗？"],
				18: ["xiongshou", "不认识！……长得真帅。"],
			},
		}),
	};
});
