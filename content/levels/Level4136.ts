import { Level4136, MEALS_4136 } from "../../game/subLevelCode4/Level4136";
import { breathe, cheer, dance, garment, posing, rage, sweat, wave, wider } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { drape, mirror, table, windowFrame } from "../kit/things";
import { dialogue, level } from "../level";
import { doorPictures, doorScene } from "../scene/doorScene";
import { person } from "../scene/people";
import { bubble, stage } from "../scene/stage";
import { thing } from "../scene/thing";

const RED = "#f0464d";
const dress = picture("dress for the ball", 130, 125, () =>
	hang(garment({ clothes: "gown", top: "red", trim: "gold" }), 65, 80, 0.65),
);
/** One of its curtains is missing. */
const halfBare = picture(
	"window with one curtain",
	300,
	330,
	() =>
		hang(windowFrame({ width: 220, height: 260 }), 150, 180) +
		at(8, 26, markup(drape({ width: 104, height: 290, color: RED }))) +
		line("M4 22H296", "#9c6d45", 14) +
		times(4, (i) => disc(200 + i * 26, 30, 8, "#ffd98a")),
);

/** However much she draws it in, the zip stays open, and all seams pull towards it. */
const tummy = picture(
	"dress whose zip stays open",
	170,
	170,
	() =>
		shape("M34 20Q85 34 136 20Q158 74 156 112Q148 160 85 162Q22 160 14 112Q12 74 34 20z", "#e8404a") +
		shape("M50 24Q85 32 120 24L88 128H82z", "#ffe3cf") +
		// Teeth on both sides, down to the slider.
		line("M50 24L84 130M120 24L86 130", "#8f6a10", 5) +
		`<path d="M50 24L84 130M120 24L86 130" fill="none" stroke="#ffe9a0" stroke-width="5" stroke-dasharray="3 5"/>` +
		line("M52 58Q40 56 28 62M60 84Q40 86 20 96M118 58Q130 56 142 62M110 84Q130 86 150 96", "#b8262f", 5) +
		box(79, 122, 12, 26, "#aab4c2", 5),
);

/** The mirror shows her curls from behind, and the window across the room. */
const reflection = picture("reflection", 180, 300, () =>
	faint(
		0.75,
		hang(windowFrame({ width: 90, height: 110 }), 122, 70) +
			shape("M10 300Q14 214 56 206H108Q148 214 152 300z", "#e8303a") +
			shape("M58 206H106L84 292z", "#f2c3a4") +
			line("M58 206L84 292L106 206", "#c9a040", 5) +
			box(66, 180, 30, 34, "#f2c3a4", 8) +
			[
				[80, 128, 50],
				[38, 140, 26],
				[122, 140, 26],
				[46, 104, 26],
				[114, 104, 26],
				[80, 86, 28],
				[52, 172, 24],
				[108, 172, 24],
			]
				.map(([x, y, r]) => disc(x, y, r, "#4a3a40"))
				.join(""),
	),
);

/** So that she never forgets what it is for. */
const reminder = picture(
	"note on the mirror",
	120,
	130,
	() =>
		box(10, 18, 104, 108, "#e0b94a", 3) +
		box(4, 14, 104, 108, "#ffe27a", 3) +
		hang(icon("mirror-ball", 80), 56, 70) +
		box(34, 2, 44, 22, "#fff6dc", 3),
);

const eater = () =>
	person(
		"nv",
		"woman-curly-hair",
		{ clothes: "tunic", top: "pink", pattern: "dots", holds: dress },
		{
			// It was sewn for somebody who has skipped a few meals.
			idle: wider(
				0.05,
				posing(
					{ handL: [20, 92], handR: [14, 48], lean: -4, head: -5, headUp: 9, legL: -10, legR: 10 },
					{
						face: "straining",
						thing: null,
						look: {
							clothes: "frock",
							top: "red",
							bottom: "red",
							trim: "gold",
							pattern: undefined,
							wears: tummy,
						},
					},
				),
			),
			thin_1: wider(0.06, breathe({ look: { top: "orange" } })),
			thin_2: wave({ look: { clothes: "tshirt", top: "mint" } }),
			thin_3: wider(-0.06, dance({ look: { clothes: "sporty", top: "sky" } })),
			thin_4: wider(
				-0.06,
				cheer({ look: { clothes: "gown", top: "red", trim: "gold", pattern: undefined, holds: undefined } }),
			),
			fat_1: wider(0.2, sweat()),
			fat_2: wider(0.32, rage()),
		},
	).scaled(1.28);

export default level(Level4136, () => ({
	row: {
		configId: 4136,
		levelName: "十二顿饭",
		title: "离舞会还有十二顿饭！\n左边还是右边？挑健康的",
		time: 180,
		tipType: "F",
		lists: ["变身改造"],
	},
	card: { at: [0, -170], width: 720, after: 1 },
	...stage({
		place: bedroom({ only: [] }),
		things: doorScene(Level4136, {
			hero: eater(),
			seconds: 5,
			way: "#6fa9ad",
			indoors: true,
			things: [
				thing("", mirror({ width: 230, height: 440 })).at(-225, 190),
				thing("", reflection).at(-225, 150),
				thing("", reminder).at(-258, 330).turned(5),
				thing("", halfBare).at(205, 225),
				// Somebody has sewn here until late.
				thing("", table({ width: 280, height: 170 })).at(-235, -85),
				thing("", icon("thread", 100)).at(-310, 46),
				thing("", flat(icon("scissors", 96))).at(-150, 14),
			],
		}),
		bubbles: [bubble("nv", -24, 118)],
	}),
	pictures: doorPictures("Img/food", MEALS_4136, [
		[icon("broccoli"), icon("hamburger")],
		[icon("red-apple"), icon("doughnut")],
		[icon("carrot"), icon("french-fries")],
		[icon("green-salad"), icon("pizza")],
		[icon("glass-of-milk"), icon("bubble-tea")],
		[icon("fish"), icon("hot-dog")],
		[icon("pear"), icon("cupcake")],
		[icon("shrimp"), icon("fried-shrimp")],
		[icon("cucumber"), icon("honey-pot")],
		[icon("tomato"), icon("soft-ice-cream")],
		[icon("egg"), icon("bacon")],
		[icon("running-shoe"), icon("birthday-cake")],
	]),
	speech: dialogue(
		{ nv: "woman" },
		["nv", "礼服拉不上！\n帮我挑健康的！"],
		["nv", "“嘣！”扣子飞了，隔壁的锣响了……"],
		["nv", "拉上啦！咦，标签上写着：“窗帘，可机洗”。"],
	),
}));
