import { Level7003 } from "../../game/subLevelCode7/lineLevels";
import { combined } from "../kit/combined";
import { eat, hop, littleArm, portrait, talk, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import { at, box, hang, line, markup, picture, shape } from "../kit/shapes";
import { painting } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** All that can be seen of him: a hat, and a sword in the air. */
const unseen = picture(
	"unseen hero",
	60,
	60,
	() => shape("M2 22L24 4L46 22Q24 30 2 22z", "#d9a441") + at(20, 20, markup(icon("dagger", 40))),
);

/** It has the whole tub to itself, between its knees. */
const tub = picture("tub of popcorn", 240, 240, () =>
	[
		littleArm(
			[
				[62, 110],
				[10, 136],
				[46, 168],
			],
			{ color: "#785548", hand: "#d9a58c", thick: 10, thumb: -1 },
		),
		hang(icon("popcorn", 104), 96, 152),
		// The other paw is in it already.
		littleArm(
			[
				[158, 122],
				[168, 92],
				[130, 102],
			],
			{ color: "#785548", hand: "#d9a58c", thick: 10 },
		),
	].join(""),
);

/** Red plush, as in every cinema. */
const armchair = picture(
	"seat of the cinema",
	300,
	236,
	() =>
		box(44, 0, 212, 220, "#a82c38", 40) +
		box(56, 10, 188, 190, "#c9414c", 32) +
		line("M104 20V180M150 14V180M196 20V180", "#a82c38", 5) +
		// The cushion, as seen from the screen: whoever sits there sits on it.
		shape("M62 150H238L268 208H32z", "#e2666e") +
		box(30, 204, 240, 32, "#b5343f", 14) +
		box(36, 204, 228, 8, "#f08a8e", 4) +
		[12, 246]
			.map((x) => box(x, 110, 42, 122, "#8a2430", 16) + box(x + 3, 108, 36, 26, "#dba25a", 12))
			.join(""),
);

/** A man runs, and what runs after him is larger. */
const film = picture("film on the screen", 440, 250, () =>
	[
		shape("M0 214Q120 196 220 206T440 200V250H0z", "#3f7fa8"),
		hang(toned(icon("t-rex", 128), "#1f3f5c", 0.9), 262, 146),
		hang(toned(icon("man-running", 66), "#1f3f5c", 0.9), 170, 176),
	].join(""),
);

export default level(Level7003, () => ({
	row: {
		configId: 7003,
		levelName: "经典主题曲",
		title: "听听主题曲，\n猜猜是哪部戏",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7003, combined(studio(), [film, 0, 290]), {
		plate: "film",
		watches: animal(
			"",
			"monkey",
			{ wears: tub },
			{ idle: watching("up", eat({ thing: null, face: "alarmed" })), marvels: hop },
		),
		seat: armchair,
		card: { at: [0, 145], width: 750 },
		who: [
			person(
				"",
				"man-bald",
				{ clothes: "robe", top: "orange", holds: icon("steaming-bowl", 110) },
				{ idle: eat },
			).at(215, -210),
			thing("", painting({ width: 230, height: 256, motif: "free" })).at(-70, 252),
			thing("", portrait("man-bald", 200)).at(-70, 256),
			thing("", icon("red-question-mark", 110)).at(100, 290),
			animal("monkey", "monkey", { size: 420 }, { idle: talk }).at(-140, -420),
			thing("", icon("clapper-board", 190)).at(105, -450),
		],
		lastWord: ["monkey", "师父又丢了！下集接着找！", "animal"],
		songs: [
			["fate", "strings", "bubble"],
			["farewell", "zheng", "gong"],
			["bride", "pluck", "spring"],
			["waltz", "flute", "phone"],
			["jasmine", "zheng", "tiles"],
			["sweets", "box", "eat"],
			["gallop", "pluck", "sword"],
			["creeping", "marimba", "keyboard"],
			["funeral", "reed", "knock"],
			["space", "reed", "drink"],
		],
		right: [
			"tropical-fish",
			"monkey-face",
			"rabbit-face",
			"desert-island",
			"mahjong-red-dragon",
			"candy",
			unseen,
			"fishing-pole",
			"man-zombie",
			"steaming-bowl",
		],
	}),
}));
