import { Level4136, MEALS_4136 } from "../../game/subLevelCode4/Level4136";
import { breathe, cheer, dance, garment, posing, rage, sweat, wave, wider } from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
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

/** However much she draws it in, the zip stays open. */
const tummy = picture(
	"tummy under a zip",
	190,
	190,
	() =>
		oval(95, 112, 92, 72, "#c9303c") +
		oval(95, 108, 89, 69, "#ea4550") +
		oval(66, 76, 30, 15, "#ff8088") +
		shape("M95 46Q128 108 95 168Q62 108 95 46z", "#ffd9c2") +
		line("M95 46Q128 108 95 168Q62 108 95 46", "#ffcf4a", 6) +
		box(88, 160, 14, 22, "#ffcf4a", 5),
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
					{ handL: [58, 52], handR: [58, 52], lean: 3, head: -4, legL: -12, legR: 12 },
					{
						face: "straining",
						thing: null,
						look: { clothes: "gown", top: "red", trim: "gold", pattern: undefined, wears: tummy },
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
			things: [
				thing("", mirror({ width: 230, height: 440 })).at(-225, 190),
				thing("", halfBare).at(205, 225),
				// Somebody has sewn here until late.
				thing("", table({ width: 280, height: 170 })).at(-235, -85),
				thing("", drape({ width: 130, height: 120, color: RED })).at(-200, -50),
				thing("", icon("thread", 100)).at(-310, 46),
				thing("", icon("scissors", 84)).at(-205, 36),
			],
		}),
		bubbles: [bubble("nv", -24, 90)],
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
		["nv", "礼服拉不上！离舞会还有十二顿，帮我挑健康的。"],
		["nv", "“嘣！”扣子飞了，隔壁的锣响了……"],
		["nv", "拉上啦！咦，标签上写着：“窗帘，可机洗”。"],
	),
}));
