import { Level1024 } from "../../game/subLevelCode1/findSpotLevels";
import {
	type Color,
	doll,
	fly,
	inStance,
	pictureOf,
	posing,
	type Stance,
	shakeHead,
	sulk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { rooftop } from "../kit/places";
import { disc, hang, line, picture } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { crate, table } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth, laid, wearer } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { inDisguise } from "../scene/hiders";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1024, () => {
	const shades = () => hang(icon("sunglasses", 190), 120, 128);

	/** It hangs from the string of lights. */
	const ball = picture(
		"ball on its cord",
		130,
		200,
		() =>
			line("M65 62V84", "#d9d4f2", 5) + disc(65, 78, 9, "#8a84b4") + hang(icon("mirror-ball", 130), 65, 136),
	);
	/** He thinks that nobody can tell. */
	const star = pictureOf(
		"guest with a green face",
		inStance(
			doll("man", {
				clothes: "suit",
				top: "navy",
				trim: "red",
				skin: "green",
				shadow: false,
				hat: overHead(icon("alien", 240), () => shades() + hang(icon("top-hat", 150), 122, -42)),
			}),
			{ handL: [70, 30], handR: [120, 226], lean: 3, head: 5, legR: 18 },
		),
		400,
		560,
	);
	/** The small ones have come without a disguise. Each has found something that he likes. */
	const visitor = (top: Color, does: keyof typeof PARTY) =>
		pictureOf(
			`small visitor ${top} who ${does}`,
			inStance(
				doll("man", {
					build: "small",
					clothes: "overalls",
					top,
					bottom: "purple",
					skin: "green",
					shadow: false,
					hat: overHead(icon("alien", 240)),
				}),
				PARTY[does],
			),
			250,
			350,
		);
	const PARTY = {
		dances: { handL: [112, 200], handR: [96, 60], lean: 12, head: -10, legL: -24, legR: 16 },
		cheers: { handL: [96, 214], handR: [100, 220], lean: -5, head: 6, legL: -14, legR: 14 },
		sneaks: { handL: [60, 150], handR: [70, 150], lean: -13, head: -8, legR: 18 },
		sings: { handL: [118, 150], handR: [40, 130], lean: 9, head: 12, legL: -14 },
		swings: { handL: [60, 190], handR: [120, 100], lean: -16, head: 10, legL: -30, legR: -8 },
	} as const satisfies Readonly<Record<string, Stance>>;
	/** Bulbs from one house to the other, and what hangs between them. */
	const lights = shining(
		picture(
			"string of lights",
			900,
			120,
			() =>
				line("M0 10Q230 130 450 60T900 8", "#8a7fc0", 5) +
				[
					[60, 42],
					[150, 74],
					[330, 88],
					[420, 70],
					[520, 42],
					[620, 26],
					[720, 20],
					[820, 16],
				]
					.map(([x, y], i) =>
						disc(x, y + 14, 13, (["#ffd66b", "#ff9db8", "#8fe0c4"] as const)[i % 3] ?? "#ffd66b"),
					)
					.join(""),
		),
		{ ...LAMPLIGHT, reach: 560, strength: 0.75 },
	);

	return {
		row: {
			configId: 1024,
			levelName: "外星来客",
			title: "外星人混进了派对！\n找出10个外星人",
			time: 120,
			tipType: "D",
			lists: "none",
		},
		card: { at: [10, 40], width: 640 },
		scene: findScene({
			place: rooftop({ time: "dusk" }),
			// The party is over.
			afterwards: {
				place: rooftop({ time: "night" }),
				who: [
					animal("flying-saucer", "flying-saucer", { size: 440, shadow: false }, { idle: fly() }).at(0, -16),
					...(["blue", "pink", "orange", "purple"] as const).map((top, i) =>
						person(
							"",
							"boy",
							{
								build: "small",
								clothes: "tunic",
								top,
								pattern: i % 2 ? "dots" : "stripes",
								trim: "white",
								skin: "green",
								hat: overHead(icon("alien", 240)),
							},
							{ idle: i % 2 ? sulk() : shakeHead() },
						)
							.at(-270 + i * 180, -380 - (i % 2) * 60)
							.scaled(1.1),
					),
				],
				lastWord: ["flying-saucer", "孩子们，十点了！\n回火星睡觉！", "monster"],
			},
			things: [
				wearer(beast("flying-saucer", 70, 296, 210, fly()), hid(6, "alien", 88, 434, 62)),
				put("parachute", -206, 456, 110),
				hid(1, visitor("orange", "cheers"), -206, 412, 78),
				put("ringed-planet", -300, 440, 90),
				put("black-cat", -330, 246, 80),
				hid(9, visitor("teal", "cheers"), -246, 254, 84),
				thing("lights", lights).at(0, 322),
				hid(2, visitor("pink", "swings"), -118, 282, 92, -14),
				put(ball, -160, 264, 130),
				put("bat", 292, 262, 66),
				inDepth(
					[
						inDisguise(4, "alien", -296, -160, { clothes: "frock", top: "yellow" }, shades),
						put("womans-hat", -296, 102, 124),
					],
					folk(
						"old-woman",
						-196,
						-440,
						{ clothes: "tunic", top: "teal", holds: icon("microphone", 110) },
						posing(
							{ handL: [78, 40], handR: [112, 146], lean: -2, head: -6 },
							{ face: "laughing", carries: true },
						),
					).scaled(1.45),
					// They sing it together.
					hid(3, star, 186, -72, 580),
					[
						...laid(
							table({ width: 250, height: 110, cloth: "#e8705a" }),
							246,
							-530,
							put("birthday-cake", -70, 0, 92),
							hid(5, visitor("sky", "dances"), 14, -4, 100),
							put("pizza", 90, 0, 84),
						),
					],
					[hid(8, visitor("red", "dances"), 46, -462, 110), put("top-hat", 46, -390, 92)],
					// They are the band.
					...laid(
						crate({ width: 290, height: 100 }),
						-226,
						-560,
						hid(7, visitor("yellow", "sneaks"), -74, -4, 118),
						put("long-drum", -84, 0, 84),
						hid(10, visitor("pink", "sings"), 66, -4, 118),
						put("guitar", 84, 4, 100),
					),
				),
				foreground("speaker-high-volume", "party-popper", "beer-mug", "balloon", "confetti-ball"),
			],
		}),
	};
});
