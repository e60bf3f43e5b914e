import { Level1003 } from "../../game/subLevelCode1/findSpotLevels";
import { breathe, laugh, posing, rage, shock, sneak, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { market } from "../kit/places";
import { disc, picture } from "../kit/shapes";
import { counter, signboard, table } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, inDepth, row, wearer } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

const badge = picture("badge on an awning", 92, 92, () => disc(46, 46, 40, "#fff3d6"));

/** Whose is it? It sits on his head. */
const points = posing({ handL: [60, 196], handR: [132, 244], lean: -7 }, { watches: "right", mouth: "grin" });

export default level(Level1003, () => ({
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
						thing("", icon("dumpling", 104)).at(-309 + i * 89 + layer * 45, -318 + layer * 57),
					),
				),
			],
			lastWord: ["raccoon", "我的夜宵！", "animal"],
		},
		things: [
			thing("street sign", signboard({ width: 330, height: 96, style: "wall" }))
				.at(10, 404)
				.holding(words("小吃街", 56, [300, 80], 0x7a4a21)),
			put("cat", -300, 388, 90),
			hid(1, "dumpling", -210, 377, 68, -16),
			hid(2, "dumpling", 230, 377, 68, 14),
			hid(12, "dumpling", -62, 474, 68, 12),
			put("dove", 270, 486, 96),
			// What there is to eat is painted on the awnings.
			[-300, -140, 130, 210, 290].map((x) => put(badge, x, 290, 92)),
			put("oden", -300, 290, 64),
			put("hot-dog", -140, 290, 64),
			put("soft-ice-cream", 130, 290, 64),
			hid(4, "dumpling", 210, 288, 70),
			put("ear-of-corn", 290, 290, 64),
			folk("woman-cook", 272, -92, { top: "white", clothes: "apron" }, talk()).scaled(0.74),
			thing("counter", counter({ width: 350, height: 130 })).at(-185, -113),
			thing("counter2", counter({ width: 350, height: 130 })).at(200, -113),
			hid(6, "dumpling", 338, -14, 70),
			inDepth(
				folk(
					"man-police-officer",
					-312,
					-130,
					{ clothes: "uniform", top: "navy" },
					posing({ handL: [60, 40], handR: [60, 40], lean: -5 }, { face: "calm", watches: "right" }),
				).scaled(0.6),
				folk("woman-red-hair", -232, -190, { top: "yellow", clothes: "frock" }, points).scaled(0.74),
				// It lies on her hair like a bun.
				wearer(
					folk(
						"old-woman",
						262,
						-190,
						{ top: "purple" },
						posing({ handL: [150, 214], handR: [70, 40], lean: 6 }, { watches: "left", mouth: "talk" }),
					).scaled(0.74),
					hid(3, "dumpling", 256, 118, 66, 8),
				),
				carrying(
					folk(
						"man-beard",
						0,
						-484,
						{ top: "green", hair: "black" },
						posing({ handL: [70, 122], handR: [74, 112], head: -4 }, { watches: "up", mouth: "round" }),
						breathe({ face: "happy" }),
					).scaled(1.46),
					{ head: hid(5, "dumpling", 0, -10, 124) },
				),
				[
					thing("table", table({ width: 430, height: 190, cloth: "#e8695b" })).at(0, -400),
					...row(-205, 205, -311, 80, "french-fries", "crab", hid(7, "dumpling"), "watermelon", "beer-mug"),
				],
				folk(
					"boy",
					-290,
					-492,
					{ build: "small", top: "red", hair: "brown" },
					posing({ handL: [60, 40], handR: [150, 190], lean: -5 }, { watches: "up right", mouth: "grin" }),
				),
				hid(9, "dumpling", -214, -500, 70),
				hid(11, "dumpling", -118, -490, 70),
				put("dog", 20, -462, 150),
				hid(8, "dumpling", 140, -500, 70),
				beast("raccoon", 240, -420, 190, sneak(), undefined, rage()),
				[hid(10, "dumpling", 316, -396, 70), put("wastebasket", 300, -470, 160)],
			),
		],
	}),
}));
