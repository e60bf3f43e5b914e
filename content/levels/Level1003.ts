import { Level1003 } from "../../game/subLevelCode1/findSpotLevels";
import { breathe, laugh, posing, rage, shock, sneak, talk } from "../kit/figures";
import { pleated } from "../kit/gradients";
import { icon } from "../kit/icons";
import { market } from "../kit/places";
import { box, disc, line, picture, shape } from "../kit/shapes";
import { counter, signboard, table } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level1003, () => {
	const badge = picture("badge on an awning", 92, 92, () => disc(46, 46, 40, "#fff3d6"));

	/** Its cloth falls down to the ground. */
	const stall = picture("stall with a long cloth", 560, 230, () =>
		[
			pleated(
				0,
				56,
				[
					[0, "#d9564b"],
					[0.5, "#f07a6a"],
					[1, "#d9564b"],
				],
				(fill) =>
					shape(
						"M14 20H546L556 216Q528 234 500 218T444 218T388 218T332 218T276 218T220 218T164 218T108 218T52 218T4 216z",
						fill,
					),
			),
			box(0, 0, 560, 34, "#f58d7c", 12),
			box(0, 28, 560, 8, "#c2473d", 4),
			line("M14 62H546", "#ffe3c2", 9),
		].join(""),
	);

	/** Whose is it? It sits on his head. */
	const points = posing(
		{ handL: [60, 196], handR: [132, 244], lean: -7 },
		{ watches: "right", mouth: "grin" },
	);

	return {
		row: {
			configId: 1003,
			levelName: "热闹小吃摊",
			title: "谁的饺子掉了？\n找出12个饺子",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, 120], width: 600 },
		scene: findScene({
			place: market(),
			// All twelve of them.
			afterwards: {
				who: [
					person("policeman", "man-police-officer", { clothes: "uniform", top: "navy" }, { idle: shock }).at(
						-230,
						-200,
					),
					person("cook", "man-cook", { top: "white", clothes: "apron" }, { idle: laugh() }).at(-50, -190),
					animal("raccoon", "raccoon", { size: 400 }, { idle: talk() }).at(170, -390),
					thing("", table({ width: 690, height: 190, cloth: "#e8695b" })).at(0, -440),
					...[5, 4, 3].flatMap((count, layer) =>
						Array.from({ length: count }, (_, i) =>
							thing("", icon("dumpling", 104)).at(-290 + i * 86 + layer * 43, -318 + layer * 57),
						),
					),
				],
				lastWord: ["raccoon", "我的夜宵！", "animal"],
			},
			things: [
				thing("street sign", signboard({ width: 330, height: 96, style: "wall" }))
					.at(10, 395)
					.holding(words("小吃街", 56, [300, 80], 0x7a4a21)),
				put("cat", -300, 388, 90),
				hid(1, "dumpling", -210, 377, 68, -16),
				hid(2, "dumpling", 230, 377, 68, 14),
				hid(12, "dumpling", -62, 465, 68, 12),
				put("dove", 270, 486, 96),
				// What there is to eat is painted on the awnings.
				[-300, -140, 130, 210, 290].map((x) => put(badge, x, 290, 92)),
				put("oden", -300, 290, 64),
				hid(4, "dumpling", -140, 288, 74),
				put("soft-ice-cream", 130, 290, 64),
				put("hot-dog", 210, 290, 64),
				put("ear-of-corn", 290, 290, 64),
				thing("counter", counter({ width: 350, height: 130 })).at(-185, -113),
				thing("counter2", counter({ width: 350, height: 130 })).at(200, -113),
				hid(6, "dumpling", 338, -14, 70),
				inDepth(
					folk("woman-red-hair", -316, -198, { top: "yellow", clothes: "frock" }, points),
					// It has smelt it, too.
					[beast("raccoon", 226, -52, 330, sneak(), undefined, rage()), hid(3, "dumpling", 146, -10, 84, 8)],
					carrying(
						folk(
							"man-beard",
							-70,
							-500,
							{ top: "teal", hair: "black" },
							posing(
								{ handL: [96, 216], handR: [74, 60], lean: -3, head: -4 },
								{ face: "alarmed", watches: "up", carries: true },
							),
							breathe({ face: "happy" }),
						).scaled(1.66),
						{ head: hid(5, "dumpling", 0, -10, 170) },
					),
					[
						thing("table", stall).at(-72, -414),
						put("beer-mug", -286, -262, 118),
						put("french-fries", -204, -276, 100),
						hid(7, "dumpling", -60, -290, 92),
						put("watermelon", 72, -276, 108),
						put("crab", 144, -282, 104),
					],
					hid(9, "dumpling", -250, -504, 74),
					hid(11, "dumpling", -150, -498, 74),
					put("dog", 20, -474, 170),
					hid(8, "dumpling", 160, -502, 74),
					[hid(10, "dumpling", 316, -396, 70), put("wastebasket", 300, -470, 160)],
				),
			],
		}),
	};
});
