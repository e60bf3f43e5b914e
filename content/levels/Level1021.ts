import { Level1021 } from "../../game/subLevelCode1/findSpotLevels";
import { laugh, motion, posing, sneak, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { partOf, schoolYard } from "../kit/places";
import { box, hang, line, mirrored, picture, shape } from "../kit/shapes";
import { crate } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { hiding, peeping } from "../scene/hiders";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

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
/** Hands before the eyes. */
const counts = motion(2, { face: "calm" }, () => ({ handL: [30, 214], handR: [30, 214] }));
const peeks = motion(2, { face: "winking" }, () => ({ handL: [30, 214], handR: [64, 190] }));

/** Its mouthpiece is at her lips. */
const loud = picture("megaphone at the lips", 140, 140, () =>
	mirrored(140, hang(icon("megaphone", 140), 70, 70)),
);

export default level(Level1021, () => ({
	row: {
		configId: 1021,
		levelName: "上学找人",
		title: "上课铃响了\n找出躲着的10个同学",
		time: 120,
		tipType: "D",
		lists: ["主编推荐"],
	},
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
			hid(1, peeping("boy", { top: "red", face: "winking" }), -196, 322, 116),
			thing("edge of the roof", partOf(schoolYard(), -196, 228, 120, 120)).at(-196, 228),
			put(belfry, 0, 398, 130),
			put("bell", 0, 392, 70),
			put("cat", 130, 318, 80),
			hid(2, peeping("girl", { top: "yellow", face: "happy" }), 178, 190, 80),
			thing("window sill", partOf(schoolYard(), 178, 136, 100, 80)).at(178, 136),
			put("monkey", -330, 130, 80),
			put("balloon", 250, 330, 70),
			inDepth(
				[
					hiding(3, "boy", -276, -150, { features: false, build: "small", top: "sky", face: "scared" }),
					put("evergreen-tree", -306, -80, 210),
				],
				[hiding(6, "girl", 280, -160, { build: "small", top: "pink" }), put("deciduous-tree", 330, -70, 220)],
				[
					hiding(4, "boy", 220, -224, {
						features: false,
						build: "small",
						top: "green",
						hair: "brown",
						face: "sly",
					}),
					put("goal-net", 230, -210, 210),
					...row(230, 310, -305, 72, "soccer-ball"),
				],
				folk(
					"man-scientist",
					-206,
					-220,
					{ top: "white", clothes: "suit", holds: icon("magnifying-glass-tilted-left", 90), holdsIn: "left" },
					think(),
				),
				[
					hiding(5, "child", 92, -372, { build: "small", top: "orange", face: "sly" }),
					folk(
						"old-woman",
						10,
						-400,
						{ top: "purple", clothes: "suit", holds: loud, holdsIn: "left" },
						posing(
							{ handL: [112, 172], handR: [128, 206], lean: 7, head: 5 },
							{ face: "angry", watches: "left", talks: true },
						),
					).scaled(1.08),
				],
				[
					hid(7, peeping("boy", { features: false, top: "teal", face: "sly" }), -286, -290, 160),
					thing("box", crate({ width: 190 })).at(-286, -366),
				],
				[
					hid(8, peeping("girl", { top: "purple", face: "content" }), 300, -346, 150),
					put("wastebasket", 300, -410, 170),
				],
				[
					hid(9, peeping("child", { top: "yellow", face: "sly" }), -180, -426, 150),
					put("drum", -186, -494, 170),
				],
				[
					hid(10, peeping("boy", { features: false, top: "navy", hair: "brown" }), 176, -436, 140),
					put("card-file-box", 176, -494, 150),
				],
				beast("dog", 20, -530, 120, laugh()),
			),
			foreground("backpack", "basketball", "books", "triangular-ruler", "abacus"),
		],
	}),
}));
