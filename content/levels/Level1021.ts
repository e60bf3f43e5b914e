import { Level1021 } from "../../game/subLevelCode1/findSpotLevels";
import { laugh, motion, posing, sneak } from "../kit/figures";
import { icon } from "../kit/icons";
import { partOf, schoolYard } from "../kit/places";
import { at, box, line, oval, picture, shape, times } from "../kit/shapes";
import { crate } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth, row, wearer } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { hiding, peeping } from "../scene/hiders";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1021, () => {
	/** Where the bell hangs, on the gable. */
	const belfry = picture(
		"belfry",
		120,
		130,
		() =>
			box(14, 34, 14, 96, "#e2b08a", 3) +
			box(92, 34, 14, 96, "#c9946e", 3) +
			box(8, 116, 104, 14, "#c9946e", 4) +
			shape("M60 0L120 40H0z", "#d9715c") +
			line("M60 34V48", "#7a4a2a", 6),
	);
	/** She has opened it to see who is found first. */
	const openWindow = picture(
		"open window of the school",
		116,
		88,
		() =>
			box(0, 0, 116, 88, "#ffffff", 4) +
			box(7, 7, 102, 81, "#5a6a92") +
			shape("M7 7H30Q30 56 7 80zM109 7H86Q86 56 109 80z", "#f2c46a"),
	);
	const sill = picture(
		"window sill",
		132,
		16,
		() => box(0, 0, 132, 16, "#c98f70", 4) + box(0, 0, 132, 8, "#fff4e6", 4),
	);
	/** Hands before the eyes. */
	const counts = motion(2, { face: "calm" }, () => ({ handL: [30, 214], handR: [30, 214] }));
	const peeks = motion(2, { face: "winking" }, () => ({ handL: [30, 214], handR: [64, 190] }));

	/** Its mouthpiece is at her lips. */
	const loud = picture("megaphone at the lips", 300, 300, () =>
		at(
			150,
			150,
			box(-9, -36, 18, 52, "#3d4763", 7) +
				shape("M58 -54Q66 -38 58 -22L-20 -4L-92 34Q-118 -38 -92 -110L-20 -72z", "#f0464d") +
				shape("M-20 -72L-92 -110Q-104 -76 -105 -44L-20 -44z", "#ff8a7c") +
				shape("M58 -54Q66 -38 58 -22L34 -28V-48z", "#fff4e2") +
				oval(-96, -38, 19, 74, "#fff4e2") +
				oval(-98, -38, 12, 58, "#7a2a34") +
				// Her fingers lie round its grip.
				times(
					4,
					(i) => box(-17, -22 + i * 12, 34, 13, "#d99a78", 6) + box(-16, -21 + i * 12, 32, 11, "#ffd3b3", 5),
				),
		),
	);

	return {
		row: {
			configId: 1021,
			levelName: "上学找人",
			title: "上课铃响了\n找出躲着的10个同学",
			time: 120,
			tipType: "D",
			lists: ["主编推荐"],
		},
		card: { at: [-20, -30], width: 600 },
		scene: findScene({
			place: schoolYard(),
			// Now they count, and she is off.
			afterwards: {
				who: [
					person("old-woman", "old-woman", { clothes: "suit", top: "purple" }, { idle: sneak() })
						.at(215, -250)
						.scaled(1.1),
					thing("", icon("potted-plant", 200)).at(215, -215),
					...(["boy", "girl", "child", "boy"] as const).map((who, i) =>
						person(
							"",
							who,
							{ build: "small", top: (["red", "yellow", "orange", "teal"] as const)[i] },
							{ idle: i === 3 ? peeks : counts },
						)
							.at(-285 + i * 130, -350 - (i % 2) * 90)
							.scaled(1.05),
					),
				],
				lastWord: ["old-woman", "都到齐了！\n下一轮换我躲", "oldWoman"],
			},
			things: [
				put("kite", -240, 450, 100),
				hid(1, peeping("boy", { top: "red", face: "winking" }, 1, -1), -196, 322, 116),
				thing("edge of the roof", partOf(schoolYard(), -196, 228, 120, 120)).at(-196, 228),
				put(belfry, 0, 398, 130),
				put("bell", 0, 392, 70),
				put("cat", 130, 318, 80),
				thing("open window", openWindow).at(186, 212),
				hid(2, peeping("girl", { top: "yellow", face: "happy" }, -1, -1), 186, 196, 86),
				thing("wall below the window", partOf(schoolYard(), 186, 128, 130, 80)).at(186, 128),
				thing("window sill", sill).at(186, 166),
				put("monkey", -330, 130, 80),
				put("balloon", 250, 330, 70),
				inDepth(
					[
						hiding(3, "boy", -276, -150, { features: false, build: "small", top: "sky", face: "scared" }),
						put("evergreen-tree", -306, -80, 210),
					],
					[
						hiding(6, "girl", 292, -160, { build: "small", top: "pink" }),
						put("deciduous-tree", 330, -70, 220),
					],
					[
						hiding(4, "boy", 198, -224, {
							features: false,
							build: "small",
							top: "green",
							hair: "brown",
							face: "startled",
						}),
						put("goal-net", 230, -210, 210),
						...row(230, 310, -305, 72, "soccer-ball"),
					],
					[
						hiding(5, "child", 150, -330, { build: "small", top: "orange", face: "fearful" }),
						...wearer(
							folk(
								"old-woman",
								30,
								-450,
								{ top: "purple", clothes: "suit" },
								posing(
									{ handL: [74, 114], handR: [128, 206], lean: 5, head: 3 },
									{ face: "angry", watches: "left", talks: true, carries: true },
								),
							).scaled(1.4),
							put(loud, -74, -109, 324),
						),
					],
					[
						hid(7, peeping("boy", { features: false, top: "teal", face: "fearful" }, 1, 1), -312, -176, 140),
						thing("box", crate({ width: 150 })).at(-312, -262),
					],
					[
						hid(8, peeping("girl", { top: "purple", face: "startled" }, -1, 1), 322, -216, 124),
						put("wastebasket", 322, -280, 130),
					],
					[
						hid(9, peeping("child", { top: "yellow", face: "laughing" }, 1, 1), -226, -360, 250),
						put("drum", -230, -466, 250),
					],
					[
						hid(10, peeping("boy", { features: false, top: "navy", hair: "brown" }, -1, 1), 220, -370, 250),
						put("card-file-box", 222, -466, 240),
					],
					beast("dog", 20, -530, 120, laugh()),
				),
				foreground("backpack", "basketball", "books", "triangular-ruler", "abacus"),
			],
		}),
	};
});
