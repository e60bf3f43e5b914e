import { Level7003 } from "../../game/subLevelCode7/lineLevels";
import { doll, eat, hop, inStance, pictureOf, portrait, talk, watching } from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import { painting } from "../kit/things";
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

/** An arm in its fur, set off from the body behind it, with fingers that close. */
const arm = (way: string, x: number, y: number, turn: number) =>
	line(way, "#5f3b2c", 27) +
	line(way, "#7a4c38", 24) +
	at(
		x,
		y,
		line("M-10 4V16M0 6V20M10 4V16", "#5d3828", 11) +
			disc(0, 0, 16, "#8f5e47") +
			line("M-10 4V15M0 6V19M10 4V15", "#a87158", 8) +
			line("M-15 -2L-21 6", "#a87158", 8),
		1,
		turn,
	);
/** It has the whole tub to itself: one arm lies round it, and the other hand is in it already. */
const tub = picture("tub of popcorn", 240, 240, () =>
	[
		arm("M172 96Q204 132 168 124L148 108", 138, 104, 62),
		hang(icon("popcorn", 122), 100, 150),
		arm("M48 98Q10 136 26 166L48 176", 56, 178, -84),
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

const fleeing = pictureOf(
	"man on the run",
	inStance(
		doll("man", { clothes: "suit", top: "red", shadow: false }),
		{ handL: [110, 190], handR: [120, 170], legL: -46, legR: 34, lean: 14, face: "fearful" },
		1,
		1,
	),
);
/** It bends down to him: whoever sits in the first row sees every tooth. */
const dinosaur = () => {
	const [skin, shade, belly] = ["#4fa862", "#2f7a4a", "#bfe09a"];
	const teeth = (y: number, long: number, bow: number) =>
		times(7, (i) => {
			const x = 98 + i * 22;
			const from = y + bow * (1 - ((i - 3) / 3) ** 2);
			return shape(`M${x - 9} ${from}L${x} ${from + long}L${x + 9} ${from}z`, "#fffdf0");
		});
	return [
		[98, 232].map((x) => oval(x, 420, 40, 76, shade) + oval(x, 492, 44, 20, skin)).join(""),
		[66, 90, 114, 216, 240, 264].map((x) => oval(x, 500, 8, 11, "#fff2cf")).join(""),
		oval(165, 220, 118, 190, shade),
		oval(165, 250, 74, 170, belly),
		times(7, (i) => shape(`M${120 + i * 15} 44l10 -30l10 30z`, "#f2a13c")),
		// Head and jaws.
		shape("M80 330Q165 372 250 330L238 430Q165 476 92 430z", "#5a1420"),
		oval(165, 426, 48, 26, "#f07a86"),
		shape("M82 398Q165 476 248 398L240 446Q165 500 90 446z", skin),
		teeth(410, -28, 30),
		shape("M84 190Q92 128 165 124Q238 128 246 190L262 318Q214 356 165 350Q116 356 68 318z", skin),
		shape("M84 190Q92 128 165 124Q238 128 246 190L248 210Q165 176 82 210z", "#74c27a"),
		teeth(332, 32, 14),
		[124, 206].map((x) => oval(x, 224, 23, 22, "#ffe27a") + oval(x, 234, 7, 12, "#2b1f2c")).join(""),
		line("M92 196L148 216M238 196L182 216", shade, 15),
		[142, 188].map((x) => oval(x, 296, 8, 6, shade)).join(""),
	].join("");
};
/** A man runs, and what runs after him fills the screen, which is all the light in the house. */
const film = shining(
	picture("film on the screen", 330, 780, () =>
		[
			box(0, 0, 330, 780, "#2b1f3a", 10),
			fading(
				[
					[0, "#f58a5a"],
					[0.6, "#ffd98a"],
					[1, "#ffe9b0"],
				],
				(fill) => box(10, 10, 310, 760, fill, 6),
			),
			disc(165, 190, 150, "#fff0b8"),
			shape("M10 540Q120 514 200 530T320 520V770H10z", "#d98a4a"),
			faint(0.35, oval(165, 512, 120, 18, "#5a2a1c")),
			dinosaur(),
			faint(0.4, oval(165, 742, 70, 13, "#5a2a1c")),
			hang(fleeing, 165, 636, 0.5),
		].join(""),
	),
	{ ...SCREEN, reach: 900 },
);

export default level(Level7003, () => ({
	row: {
		configId: 7003,
		levelName: "经典主题曲",
		title: "听听主题曲，\n猜猜是哪部戏",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7003, studio(), {
		plate: "film",
		watches: animal(
			"",
			"monkey",
			{ wears: tub },
			{ idle: watching("up", eat({ thing: null, face: "alarmed" })), marvels: hop },
		),
		seat: armchair,
		aloft: thing("", film).at(0, 150),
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
