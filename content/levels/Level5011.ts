import { Level5011 } from "../../game/subLevelCode5/clickFindLevels";
import { ail, posing, rage } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { box, disc, faint, hang, line, markup, oval, picture, repainted, shape } from "../kit/shapes";
import { counter, wallClock } from "../kit/things";
import { toque } from "../kit/things/toque";
import { level } from "../level";
import { laid, onBoard } from "../scene/crowd";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

export default level(Level5011, () => {
	/** The black cat has been in the flour. */
	const floury = picture("floury cat", 84, 84, () =>
		repainted(markup(icon("black-cat", 84)), {
			"#635994": "#ffffff",
			"#4b4179": "#ddd5cb",
			"#8379b3": "#f6ece2",
			"#a58bc0": "#f0b9b0",
			"#2b2142": "#8a7a78",
		}),
	);

	const emptyGlass = picture(
		"empty glass",
		56,
		56,
		() =>
			faint(0.75, shape("M14 5H42L38 51H18z", "#dcecf5")) +
			line("M14 5L18 51H38L42 5z", "#a9c3d3", 3) +
			line("M19 44H37", "#ffffff", 5),
	);

	/** One candle is still there, and whoever ate the rest was in a hurry. */
	const crumbs = picture("crumbs of a cake", 190, 190, () =>
		[
			oval(95, 168, 90, 20, "#b9c7d3"),
			oval(95, 162, 90, 20, "#f6fafc"),
			oval(95, 161, 66, 13, "#dde7ee"),
			shape("M56 160Q58 138 78 142Q94 126 112 140Q134 140 132 160Q96 172 56 160z", "#8a4f31"),
			shape(
				"M58 148Q70 132 82 140Q98 122 110 138Q126 138 130 150Q116 158 106 148Q92 158 82 150Q70 158 58 148z",
				"#ffe9b8",
			),
			hang(icon("candle", 76), 95, 104),
			...[30, 44, 148, 160].map((x, i) => disc(x, 160 + (i % 2) * 8, 5, "#8a4f31")),
		].join(""),
	);

	/** The counter seen a little from above. */
	const worktop = picture(
		"worktop",
		590,
		40,
		() =>
			shape("M22 0H568L590 40H0z", "#f0d2a4") +
			line("M22 2H568", "#fff2d8", 4) +
			line("M60 16H530M40 28H300", "#dfb985", 3),
	);

	const oven = picture("brick oven", 190, 190, () =>
		[
			box(78, 0, 34, 46, "#b0644a", 4),
			shape("M6 190V112Q8 28 95 26Q182 28 184 112V190z", "#c9785a"),
			[
				[28, 66, 40],
				[78, 42, 44],
				[132, 62, 36],
				[12, 104, 30],
				[150, 106, 30],
				[12, 146, 24],
				[156, 148, 22],
			]
				.map(([x, y, width]) => box(x, y, width, 20, "#dc9270", 5))
				.join(""),
			shape("M42 190V134Q44 82 95 80Q146 82 148 134V190z", "#4a2a22"),
			shape(
				"M56 190Q44 156 66 136Q70 150 78 148Q76 118 100 104Q98 126 112 136Q118 130 118 122Q140 150 132 190z",
				"#FF8A2C",
			),
			shape("M72 190Q68 166 84 154Q90 164 96 158Q98 142 104 136Q106 156 116 164Q122 176 118 190z", "#FFD95A"),
		].join(""),
	);

	return {
		row: {
			configId: 5011,
			levelName: "面包房学徒",
			title: "电话一挂，面包房变样了！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -135], width: 600 },
		...pairScene(Level5011, {
			place: cafe({ width: 1100, only: ["lamps"] }),
			ground: cafe({ only: [] }),
			floor: 0.56,
			lastWord: ["apprentice", "师父，我一口都没吃……嗝！", "boy"],
			alsoSeen: "master",
			endings: { apprentice: ail({ face: "sly" }), master: rage({ thing: null }) },
			things: [
				onBoard(-356, -262, 108, 80),
				differs("法棍没了", "baguette-bread", null, -318, 118, 80, -45),
				onBoard(262, 356, 108, 62, differs("老鼠来了", "honey-pot", "mouse")),
				differs("三点了", wallClock({ hour: 9 }), wallClock({ hour: 3 }), -84, 172, 92),
				// The oven is never cold.
				put(oven, 4, -16, 200),
				somebody(
					"master",
					"man-cook",
					-168,
					-268,
					{ clothes: "apron", top: "sky" },
					posing(
						{ handL: [92, 176], handR: [60, 20], lean: 7, head: 9 },
						{ face: "laughing", thing: icon("mobile-phone", 90), side: "left", talks: true },
					),
					{},
					1.42,
				),
				differs("结蛛网了", null, "spider-web", 236, 178, 92),
				somebody(
					"apprentice",
					"man-red-hair",
					178,
					-268,
					{ clothes: "apron", top: "red", build: "thin", face: "loving" },
					posing({ handL: [120, 120], handR: [40, 120], lean: 10, head: 6 }),
					{
						偷戴高帽: ["hat", { hat: toque }, toque, [58, 134]],
						嘴塞满了: ["face", { face: "stuffed" }, "hamster", [128, 30]],
					},
					1.42,
				),
				// He looks over the edge, too.
				put("dog-face", 314, -56, 112),
				differs("被狗叼走", null, "baguette-bread", 314, -86, 88, -45),
				put(worktop, 0, -122, 736),
				laid(
					counter({ width: 736, height: 290 }),
					0,
					-426,
					differs("蛋糕没了", "birthday-cake", crumbs, 6, 8, 190),
					differs(
						"只剩盘子",
						flat(icon("pie", 104)),
						flat(icon("fork-and-knife-with-plate", 104)),
						-140,
						2,
						104,
					),
					differs("牛奶喝光", "glass-of-milk", emptyGlass, 146, 0, 76),
					differs("少一个", flat(icon("doughnut", 90)), null, 232, 0, 90),
					differs("掉进面粉", "black-cat", floury, -308, -4, 92),
				),
			],
		}),
	};
});
