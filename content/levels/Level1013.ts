import { Level1013 } from "../../game/subLevelCode1/findSpotLevels";
import { animalEye } from "../kit/animalEye";
import { brim } from "../kit/brim";
import { eat, fret, sleep, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, line, oval, picture, shape } from "../kit/shapes";
import { crate, curledCat } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { flock } from "../scene/flock";

import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1013, () => {
	/** The horse looks out over it. */
	const halfDoor = picture(
		"half-door",
		102,
		62,
		() => box(0, 0, 102, 62, "#ffffff", 4) + box(6, 6, 90, 50, "#c9553f", 3),
	);

	/** They sit on it. */
	const STRAW = "#e3bb62";

	/** A flat board along the top of the roof. */
	const ridge = picture(
		"board on the roof",
		170,
		22,
		() => box(0, 4, 170, 18, "#8f2f27", 7) + box(0, 0, 170, 11, "#d9604a", 5),
	);
	/** A wing that reaches out to the left from her shoulder, which is its origin. */
	const wing = (turn: number) =>
		at(
			0,
			0,
			shape(
				"M30 -44Q-70 -84 -156 -50Q-206 -30 -214 6Q-192 16 -180 12Q-196 34 -190 50Q-166 56 -150 44Q-156 68 -142 80Q-114 80 -104 64Q-102 88 -82 94Q-30 86 30 56Q84 6 30 -44z",
				"#dfe4f4",
			) +
				shape(
					"M30 -44Q-70 -84 -156 -50Q-206 -30 -214 6Q-170 10 -150 -4Q-150 28 -138 40Q-108 38 -98 22Q-92 48 -74 54Q-30 50 30 34Q76 0 30 -44z",
					"#ffffff",
				),
			1,
			turn,
		);
	/** The whole hen: she counts her chicks in panic, or is proud of them. */
	const hen = (panics: boolean) =>
		picture(`hen who ${panics ? "panics" : "is proud"}`, 600, 620, () => {
			const leg = (x: number) =>
				line(`M${x} 540V596M${x - 34} 608L${x} 592L${x + 34} 608M${x} 592V612`, "#f08a24", 15);
			const eye = (x: number) =>
				panics
					? oval(x, 172, 46, 51, "#bcc6e0") + animalEye(x, 172, 41, { looks: [-0.5, 0.8], open: 1.6 })
					: line(`M${x - 28} 180Q${x} 142 ${x + 28} 180`, "#2b2531", 10);
			const brow = panics ? line("M196 122Q216 96 250 98M404 122Q384 96 350 98", "#8b93b4", 10) : "";
			const beak = panics
				? shape("M250 226Q300 176 350 226Q344 306 300 312Q256 306 250 226z", "#e88a12") +
					shape("M264 232Q300 222 336 232Q330 292 300 296Q270 292 264 232z", "#8c2434") +
					oval(300, 278, 20, 15, "#f47a8c") +
					shape("M244 232Q262 186 300 180Q338 186 356 232Q300 214 244 232z", "#ffb52e")
				: shape("M250 214Q300 176 350 214Q330 256 300 262Q270 256 250 214z", "#ffb52e") +
					line("M254 216Q300 240 346 216", "#d98a12", 6);
			return [
				leg(246),
				leg(354),
				// Her tail, behind her.
				shape("M410 420Q500 400 520 320Q556 350 540 400Q574 410 556 456Q520 540 400 520z", "#dfe4f4"),
				shape(
					"M236 84Q200 40 236 22Q262 14 274 40Q272 -2 304 2Q332 4 330 42Q348 18 370 34Q392 56 362 92z",
					"#ee3b3b",
				),
				shape(
					"M300 62Q420 66 424 200Q426 270 462 340Q500 430 446 506Q396 566 300 566Q204 566 154 506Q100 430 138 340Q174 270 176 200Q180 66 300 62z",
					"#ffffff",
				),
				// The side away from the sun.
				shape(
					"M418 160Q424 178 424 200Q426 270 462 340Q500 430 446 506Q396 566 300 566Q230 566 184 532Q330 556 396 440Q440 350 404 262Q392 210 418 160z",
					"#dfe4f4",
				),
				line(
					"M246 420q14 20 28 0M316 450q14 20 28 0M262 492q14 20 28 0M346 402q14 20 28 0M206 460q14 20 28 0",
					"#d5dcec",
					7,
				),
				at(
					0,
					panics ? 0 : -52,
					shape("M272 296Q256 350 280 362Q300 364 300 316Q300 364 320 362Q344 350 328 296z", "#ee3b3b"),
				),
				eye(248),
				eye(352),
				brow,
				beak,
				panics
					? at(196, 330, wing(-24), 0.92) + at(404, 330, `<g transform="scale(-1 1)">${wing(26)}</g>`, 0.92)
					: "",
				panics
					? ""
					: at(176, 380, wing(-52), 0.8) + at(424, 380, `<g transform="scale(-1 1)">${wing(-52)}</g>`, 0.8),
				panics
					? shape(
							"M150 130Q120 168 138 182Q160 188 162 162zM450 96Q482 130 466 146Q444 154 440 128z",
							"#6cc4f2",
						)
					: "",
			].join("");
		});
	/** The nest lies in it. */
	const fork = picture(
		"forked branch",
		170,
		120,
		() =>
			line("M166 112Q110 100 82 62L20 26M92 76Q86 40 104 8", "#7a5233", 17) +
			line("M160 106Q112 94 84 58L22 22", "#a8764c", 5),
	);

	return {
		row: {
			configId: 1013,
			orderId: 9915,
			levelName: "找小鸡",
			title: "鸡妈妈急坏了！\n找出12只小鸡",
			time: 120,
			tipType: "D",
		},
		card: { at: [20, 30], width: 680 },
		scene: findScene({
			place: farm(),
			// There he is.
			afterwards: {
				who: [
					person("", "man-farmer", { clothes: "overalls", top: "blue" }, { idle: sleep() })
						.at(215, -200)
						.scaled(1.1),
					thing("", icon("rooster", 150)).at(204, 314),
					animal("hen", hen(false), { size: 520 }, { idle: talk() }).at(-110, -350),
					...flock("baby-chick", 12),
				],
				lastWord: ["hen", "十二个，齐了！\n咦，孩子他爸呢？", "animal"],
			},
			things: [
				thing("ridge", ridge).at(-200, 212),
				put(curledCat(), -200, 264, 118),
				hid(2, "baby-chick", -190, 314, 72),
				hid(3, "baby-chick", -190, 2, 68),
				put("horse-face", -200, -62, 100),
				thing("half-door", halfDoor).at(-200, -118),
				thing("fork", fork).at(304, 138),
				put("empty-nest", 262, 178, 110),
				hid(4, "baby-chick", 262, 222, 72),
				put(brim(icon("empty-nest", 110), STRAW), 262, 178, 110),
				inDepth(
					carrying(
						folk("man-farmer", 306, -150, { clothes: "overalls", top: "blue" }, sleep()).scaled(0.52),
						{
							head: put("rooster", 0, 10, 84),
						},
					),
					[beast("cow", -262, -330, 230, eat()), hid(9, "baby-chick", -236, -146, 76)],
					[beast(hen(true), 20, -470, 600, fret()), hid(1, "baby-chick", 20, 148, 84)],
					[
						hid(7, "baby-chick", -150, -420, 104),
						hid(8, "front-facing-baby-chick", -70, -466, 100),
						hid(12, "baby-chick", 176, -440, 104),
					],
					[
						put("basket", 296, -482, 170),
						hid(5, "baby-chick", 255, -444, 80),
						hid(6, "baby-chick", 334, -446, 80),
						put(brim(icon("basket", 170), STRAW), 296, -482, 170),
					],
					[
						put("egg", -330, -448, 72),
						hid(11, "hatching-chick", -276, -440, 84),
						put("egg", -222, -448, 72),
						thing("crate", crate({ style: "wood", open: true, width: 210, height: 120 })).at(-276, -498),
					],
					[
						put("bucket", 100, -512, 110),
						hid(10, "front-facing-baby-chick", 100, -466, 84),
						put(brim(icon("bucket", 110), STRAW), 100, -512, 110),
					],
				),
				foreground("leafy-green", "ear-of-corn", "sunflower", "potato", "sheaf-of-rice"),
			],
		}),
	};
});
