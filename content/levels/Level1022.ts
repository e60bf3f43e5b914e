import { Level1022 } from "../../game/subLevelCode1/findSpotLevels";
import { doll, fingersRound, inStance, laugh, pictureOf, portrait, posing, shiver } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, hang, line, oval, picture, shape } from "../kit/shapes";
import { barrel, bush, haystack, pot } from "../kit/things";
import { level } from "../level";
import { folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { hiding, peeping } from "../scene/hiders";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1022, () => {
	/** Dinner: nobody else is glad about it. */
	const dinner = picture(
		{ name: "wok full of peppers", held: grip(0.44, 0.12) },
		250,
		210,
		() =>
			line("M4 112Q-6 132 24 136M246 112Q256 132 226 136", "#8a5230", 13) +
			oval(125, 112, 112, 26, "#3a3340") +
			[
				[62, 92],
				[186, 92],
				[104, 74],
				[148, 78],
				[84, 106],
				[166, 108],
				[126, 108],
			]
				.map(([x, y]) => hang(icon("hot-pepper", 84), x, y))
				.join("") +
			shape("M13 112Q20 206 125 206T237 112Q228 140 125 140T13 112z", "#4b4455") +
			line("M18 118Q36 141 125 141T232 118", "#6f6780", 5),
	);
	const chimney = picture(
		"chimney",
		62,
		88,
		() =>
			box(4, 8, 54, 80, "#c08a72") +
			box(42, 8, 16, 80, "#a87560") +
			line("M6 32H56M6 54H56M6 74H56M24 12V32M40 32V54M20 54V74", "#a87560", 3) +
			box(0, 0, 62, 15, "#96695a", 4),
	);
	/** He holds on to the edge of what he hides behind. */
	const fingers = picture("fingers", 100, 40, () =>
		[22, 78].map((x) => at(x, 12, fingersRound(), 1.05)).join(""),
	);

	/** She prefers to leave by air. */
	const flyer = pictureOf(
		"girl who hangs from a kite",
		inStance(doll("girl", { build: "small", top: "pink", shadow: false }), {
			face: "happy",
			handL: [52, 266],
			handR: [52, 266],
			legL: -20,
			legR: 24,
		}),
		240,
		400,
	);
	const cords = picture("cords of the kite", 70, 54, () => line("M16 50L4 3M62 50L65 17", "#7d6a8f", 3));
	/** With a shrub on his head he takes himself for one. */
	const shrub = pictureOf(
		"man with a shrub on his head",
		inStance(
			doll("man-bald", {
				build: "fat",
				clothes: "tunic",
				top: "purple",
				shadow: false,
				hat: bush({ width: 250, height: 130, flowers: "#ffd45e" }),
				holds: icon("herb", 130),
			}),
			{ face: "scared", handL: [104, 180], handR: [96, 170], lean: -7, head: -4 },
			-1,
		),
		480,
		540,
	);

	return {
		row: {
			configId: 1022,
			levelName: "乡村找人",
			title: "村长喊吃饭啦\n找出躲着的10个村民",
			time: 120,
			tipType: "D",
			lists: ["主编推荐", "八十年代"],
		},
		card: { at: [20, 0], width: 700 },
		scene: findScene({
			place: villageRoad(),
			// Dinner.
			afterwards: {
				who: [
					person("", "man-white-hair", { clothes: "tunic", top: "brown" }, { idle: shiver() }).at(-260, -230),
					person("", "man-beard", { top: "blue" }, { idle: shiver() }).at(265, -230),
					person(
						"woman-farmer",
						"woman-farmer",
						{ clothes: "apron", top: "orange", holds: icon("hot-pepper", 110) },
						{ idle: laugh() },
					)
						.at(0, -250)
						.scaled(1.1),
					person("", "girl", { build: "small", top: "pink" }, { idle: shiver() }).at(-190, -400),
					person("", "boy", { build: "small", top: "sky" }, { idle: shiver() }).at(200, -400),
					thing("pot", pot({ width: 330, height: 220 })).at(0, -400),
					...[-88, -44, 0, 44, 88].map((x, i) =>
						thing("", icon("hot-pepper", 96))
							.at(x, -322 + (i % 2) * 22)
							.turned(i * 40),
					),
				],
				lastWord: ["woman-farmer", "躲什么？\n今天只放一斤辣椒！", "woman"],
			},
			things: [
				// Out of the chimney.
				hid(1, peeping("man-beard", { top: "blue", face: "scared" }), -153, 164, 104),
				put(chimney, -153, 106, 80),
				put(fingers, -153, 148, 50),
				hid(6, portrait("boy", 80, { face: "scared" }), -312, -40, 80),
				put(fingers, -312, -72, 60),
				put("cat", -240, 190, 80),
				hid(2, portrait("woman", 62), 318, 214, 62, -8),
				put("empty-nest", 318, 168, 120),
				put("rooster", 236, 142, 80),
				put("kite", 100, 380, 110, 20),
				put(cords, 85, 343, 70),
				hid(4, flyer, 88, 300, 96),
				inDepth(
					[
						folk(
							"woman-farmer",
							-150,
							-440,
							{ clothes: "apron", top: "orange", holds: dinner },
							posing(
								{ handL: [80, 74], handR: [100, 6], lean: -7, head: -6 },
								{ face: "happy", watches: "right", carries: true },
							),
						).scaled(1.3),
					],
					[
						hiding(3, "old-man", 320, -500, { top: "grey", build: "small" }),
						thing("walking bush", bush({ width: 190, height: 140, flowers: "#ffd45e" })).at(320, -470),
						put(fingers, 316, -412, 110),
					],
					hid(7, shrub, 190, -140, 560),
					[
						hid(10, peeping("man", { top: "blue", face: "sly" }), -236, -56, 84, -9),
						thing("small hay", haystack({ width: 150, height: 130 })).at(-248, -138),
					],

					[
						hid(5, peeping("man-red-hair", { top: "green", face: "scared" }), -306, -224, 184, -7),
						thing("barrel", barrel({ width: 150, height: 160 })).at(-312, -346),
						put(fingers, -306, -272, 132),
					],
					[
						hid(8, peeping("woman-curly-hair", { top: "purple", face: "sly" }), -214, -420, 190, 8),
						thing("bush", bush({ width: 290, flowers: "#ff7aa5" })).at(-230, -496),
						put(fingers, -222, -456, 120),
					],
					[
						hid(9, peeping("old-woman", { top: "red", face: "scared" }), 110, -404, 184, -7),
						put("jack-o-lantern", 110, -500, 176),
						put(fingers, 110, -432, 124),
					],
				),
				foreground("leafy-green", "potato", "tulip"),
			],
		}),
	};
});
