import { Mask } from "../../engine";
import { Level4136, MEALS_4136 } from "../../game/subLevelCode4/Level4136";
import { breathe, cheer, dance, garment, posing, rage, sweat, wave, wider } from "../kit/figures";
import { flat } from "../kit/flat";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, box, cutTo, hang, line, markup, picture, shape } from "../kit/shapes";
import { drape, mirror, table, windowFrame } from "../kit/things";
import { dialogue, level } from "../level";
import { doorPictures, doorScene } from "../scene/doorScene";
import { person } from "../scene/people";
import { bubble, stage } from "../scene/stage";
import { Thing, thing } from "../scene/thing";

const RED = "#f0464d";
const dress = picture("dress for the ball", 130, 125, () =>
	hang(garment({ clothes: "gown", top: "red", trim: "gold" }), 65, 80, 0.65),
);
/** Somebody has cut off most of one curtain, and not with a ruler. */
const halfBare = picture(
	"window with one curtain",
	330,
	350,
	() =>
		hang(windowFrame({ width: 230, height: 270 }), 165, 190) +
		at(8, 26, markup(drape({ width: 116, height: 310, color: RED }))) +
		cutTo(206, 26, 116, 70, markup(drape({ width: 116, height: 310, color: RED }))) +
		shape("M206 94V118L222 100L236 126L252 98L270 130L288 102L304 122L322 98V94z", "#d93a42") +
		line("M206 118L222 100L236 126L252 98L270 130L288 102L304 122L322 98", "#a81f2b", 4) +
		line("M4 22H326", "#9c6d45", 14),
);

/** However much she draws it in, her vest looks out of the zip, and all seams pull towards it. */
const tummy = picture(
	"dress whose zip stays open",
	170,
	170,
	() =>
		shape("M34 20Q85 34 136 20Q158 74 156 112Q148 160 85 162Q22 160 14 112Q12 74 34 20z", "#e8404a") +
		lit("#f7f1e6", (fill) => shape("M50 22Q85 32 120 22Q126 92 86 146Q44 92 50 22z", fill)) +
		line("M64 40Q66 76 78 110M85 42V116M106 40Q104 76 92 110", "#b9d3ea", 9) +
		// Teeth on both sides, down to the slider.
		line("M50 22Q44 92 85 146M120 22Q126 92 87 146", "#8f6a10", 9) +
		`<path d="M50 22Q44 92 85 146M120 22Q126 92 87 146" fill="none" stroke="#ffe9a0" stroke-width="6" stroke-dasharray="3 5"/>` +
		line(
			"M44 62Q34 62 22 68M50 100Q36 106 20 112M126 62Q136 62 148 68M120 100Q134 106 150 112",
			"#b8262f",
			5,
		) +
		box(79, 134, 13, 28, "#aab4c2", 5),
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

/** What she sees behind her. */
const room = bedroom({ only: ["window"], seed: 4 });
const TIGHT = { clothes: "frock", top: "red", bottom: "red", trim: "gold" } as const;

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
					{ handL: [46, 82], handR: [46, 82], lean: -4, head: -5, headUp: 9, legL: -10, legR: 10 },
					{
						face: "straining",
						carries: true,
						thing: null,
						look: { ...TIGHT, pattern: undefined, wears: tummy },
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
	).scaled(1.42);

export default level(Level4136, () => ({
	row: {
		configId: 4136,
		levelName: "十二顿饭",
		title: "离舞会还有十二顿饭！\n左边还是右边？挑健康的",
		time: 180,
		tipType: "F",
		lists: ["变身改造"],
	},
	card: { at: [0, -90], width: 720, after: 1 },
	...stage({
		place: bedroom({ only: [], seed: 4 }),
		things: doorScene(Level4136, {
			hero: eater(),
			seconds: 5,
			way: "#6fa9ad",
			indoors: true,
			things: [
				thing("", mirror({ width: 270, height: 580 })).at(-222, 130),
				new Thing("")
					.size(230, 536)
					.at(-222, 130)
					.with(Mask)
					.holding(
						thing("", room).scaled(0.5),
						person("", "woman-curly-hair", TIGHT, {
							idle: posing({ handL: [62, 30], handR: [62, 30], lean: 4, head: 5 }, { back: true }),
						})
							.at(-6, -292)
							.scaled(0.9),
					),
				thing("", reminder).at(-290, 372).turned(5),
				thing("", halfBare).at(200, 232),
				// Somebody has sewn here until late.
				thing("", table({ width: 280, height: 170 })).at(262, -85),
				thing("", icon("thread", 100)).at(300, 46),
				thing("", flat(icon("scissors", 96))).at(196, 14),
			],
		}),
		bubbles: [bubble("nv", 70, 128)],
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
