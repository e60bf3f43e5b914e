import { Level1012 } from "../../game/subLevelCode1/findSpotLevels";
import { brim } from "../kit/brim";
import { breathe, hop, posing, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { at, disc, faint, line, oval, picture, shape } from "../kit/shapes";
import { toned } from "../kit/toned";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1012, () => {
	/** The trunk goes on into the crown and carries two boughs, for what sits in the tree. */
	const boughs = picture("boughs", 270, 460, () => {
		const wood =
			"M12 330Q26 220 18 150Q8 110 2 78L12 74Q24 104 34 124Q56 120 84 108T150 84L154 93Q108 130 50 152Q50 196 50 232Q118 230 186 204L190 213Q130 252 54 256L60 330Q62 384 82 416Q36 428 -14 416Q8 384 12 330z";
		return at(
			30,
			30,
			[
				// Strong enough for whoever climbs on them.
				line("M40 138Q110 122 172 90M44 246Q120 248 204 212", "#6b452b", 26),
				shape(wood, "#7d5233"),
				line("M40 134Q110 116 170 84M44 242Q120 242 202 206", "#8a5c3a", 15),
				line("M54 236Q120 234 180 211M46 140Q96 124 146 94M30 160Q38 240 28 390", "#a06f48", 5),
				...[
					[0, 66, 26, 17],
					[18, 54, 22, 14],
					[172, 106, 24, 13],
					[188, 94, 18, 11],
					[208, 226, 24, 13],
					[224, 214, 18, 11],
				].map(([x, y, wide, high], i) => oval(x, y, wide, high, i % 2 ? "#74c05c" : "#5aa84a")),
			].join(""),
		);
	});

	const terrier = toned(icon("dog", 104), "#5b3a2a", 0.5);
	/** From its collar to his hand. */
	const lead = picture(
		"tight lead",
		200,
		250,
		() =>
			line("M22 190Q58 226 108 212", "#a81f2c", 19) +
			line("M22 188Q58 222 108 208", "#e8434c", 13) +
			disc(64, 222, 10, "#ffcf4a") +
			line("M100 206Q142 150 155 26", "#a81f2c", 12) +
			line("M100 206Q142 150 155 26", "#e8434c", 7),
	);

	/** Under the dog that is far away on the hill. */
	const shade = picture("shade on the hill", 80, 16, () => faint(0.28, oval(40, 8, 38, 7, "#1f4a2c")));

	/** Nobody but a dog sits in its harness. */
	const canopy = picture("parachute", 180, 190, () =>
		[
			line("M6 78L88 186M50 80L90 186M130 80L92 186M174 78L94 186", "#6b7486", 3),
			shape("M2 82Q6 4 90 2Q174 4 178 82Q156 66 134 82Q112 66 90 82Q68 66 46 82Q24 66 2 82z", "#f26b5e"),
			shape("M46 82Q50 14 90 2Q130 14 134 82Q112 66 90 82Q68 66 46 82z", "#ffd45c"),
			shape("M68 73Q70 20 90 2Q110 20 112 73Q101 72 90 82Q79 72 68 73z", "#4fa8e0"),
		].join(""),
	);

	return {
		row: {
			configId: 1012,
			levelName: "找狗狗",
			title: "狗狗大逃亡！\n找出10只狗狗",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -80], width: 750 },
		scene: findScene({
			place: park({ without: ["lamp"] }),
			// All in a row, and one more.
			afterwards: {
				who: [
					person(
						"",
						"man-police-officer",
						{ clothes: "uniform", top: "navy" },
						{ idle: posing({ handL: [88, 232], handR: [74, 20] }, { face: "laughing" }) },
					)
						.at(-250, -190)
						.scaled(1.3),
					person(
						"",
						"woman-blonde-hair",
						{ top: "pink", clothes: "frock" },
						{
							idle: posing(
								{ handL: [40, 92], handR: [34, 84], head: -6 },
								{ face: "loving", watches: "down", thing: icon("poodle", 150) },
							),
						},
					)
						.at(14, -236)
						.scaled(1.2),
					person(
						"wolf",
						"man-bald",
						{ animal: "wolf", top: "red", clothes: "shirt", build: "fat" },
						{ idle: wave() },
					)
						.at(250, -280)
						.scaled(1.1),
					// The tenth one is carried.
					...Array.from({ length: 9 }, (_, i) => {
						const [x, y] = i < 4 ? [-240 + i * 158, -374] : [-296 + (i - 4) * 148, -516];
						const dog = (["dog", "guide-dog", "poodle"] as const)[i % 3];
						return [
							animal("", dog, { size: 172 }, { idle: hop({ speed: 0.8 + (i % 3) * 0.2 }) }).at(x, y),
							thing("", icon("bone", 60)).at(x - 58, y + 6),
						];
					}).flat(),
				],
				lastWord: ["wolf", "汪！也给我一根骨头！", "animal"],
			},
			things: [
				put(canopy, 92, 462, 170),
				hid(1, "service-dog", 92, 384, 92),
				put("kite", -80, 470, 84),
				put("butterfly", -96, 208, 56, 14),
				thing("boughs", boughs).at(-252, 90),
				thing("boughs", boughs).at(266, 76).scaled(-1, 1),
				put("owl", -252, 214, 80),
				put("parrot", -186, 240, 62),
				hid(2, "poodle", -266, 98, 92),
				put("monkey", 240, 212, 84),
				hid(3, terrier, 244, 106, 104),

				hid(4, "guide-dog", -136, -72, 100),
				inDepth(
					[hid(10, "poodle", -322, -196, 104), beast("ewe", -236, -262, 150, breathe())],
					thing("", shade).at(-196, 2),
					hid(9, "guide-dog", -198, 34, 74),
					// He would like to have them all, and begins with the prettiest.
					folk(
						"man-bald",
						300,
						-200,
						{ animal: "wolf", top: "red", clothes: "sporty", pattern: "stripes", trim: "white" },
						posing(
							{ handL: [24, 118], handR: [10, 112], lean: 9, head: 8 },
							{ face: "loving", watches: "left" },
						),
					),
					// It takes him for a walk, and another one has him by the boot.
					[
						folk(
							"man-police-officer",
							186,
							-394,
							{ clothes: "uniform", top: "navy" },
							posing(
								{
									handL: [150, 150],
									handR: [130, 200],
									lean: 16,
									head: -8,
									legL: -34,
									legR: 34,
									tilt: 26,
									up: 21,
								},
								{ watches: "down left", face: "shocked", carries: true },
							),
						).scaled(1.4),
						hid(6, "service-dog", 318, -296, 116),
					],
					[hid(5, "dog", -216, -390, 320), thing("lead", lead).at(-200, -330)],
					hid(7, terrier, 60, -474, 120),
					[
						put("basket", 280, -498, 170),
						hid(8, "dog-face", 280, -442, 110),
						put(brim(icon("basket", 170), "#f0d27a"), 280, -498, 170),
					],
				),
				foreground("mushroom", "tulip", "tulip"),
			],
		}),
	};
});
