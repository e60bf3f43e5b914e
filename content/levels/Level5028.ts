import { Level5028 } from "../../game/subLevelCode5/clickFindLevels";
import { posing, shock, sweat } from "../kit/figures";

import { icon } from "../kit/icons";
import { leftOnFloor, pair } from "../kit/pair";
import { bathroom } from "../kit/places";
import { box, disc, faint, line, oval, picture, shape } from "../kit/shapes";
import { heap, towel, tub } from "../kit/things";
import { level } from "../level";
import { differs, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/** The towels hang from it. */
const rail = picture(
	"towel rail",
	190,
	20,
	() => box(0, 4, 190, 10, "#8fa3b3", 5) + disc(9, 9, 9, "#6f8494") + disc(181, 9, 9, "#6f8494"),
);
/** Three years of it, in smears and rolls. */
const grime = picture("grime", 190, 170, () =>
	[
		faint(
			0.55,
			shape(
				"M30 44Q50 20 78 30Q104 16 130 30Q158 30 162 56Q176 84 160 108Q148 140 116 138Q88 152 62 138Q30 136 28 104Q14 76 30 44z",
				"#9b7250",
			),
		),
		// It lies thick in some places.
		faint(
			0.75,
			shape("M40 46Q60 30 84 42Q90 54 66 60Q42 64 40 46z", "#7d5839") +
				shape("M112 38Q140 32 152 52Q152 66 130 62Q106 56 112 38z", "#7d5839") +
				shape("M30 92Q40 82 48 98Q50 116 38 118Q26 108 30 92z", "#7d5839") +
				shape("M70 130Q94 120 122 128Q116 142 92 142Q74 142 70 130z", "#7d5839") +
				shape("M148 88Q162 82 160 102Q152 116 144 106z", "#7d5839"),
		),
		// Three strokes of the cloth, and the rolls at their ends.
		line("M50 76Q88 88 136 76M50 96Q88 108 138 96M56 116Q90 126 132 115", "#ffdcbf", 13),
		...[
			[142, 74],
			[146, 94],
			[139, 114],
		].map(([x, y]) => oval(x, y, 9, 6, "#5f4129") + oval(x - 2, y - 2, 4, 2, "#8c6747")),
	].join(""),
);
const muddy = picture("muddy water", 240, 38, () => oval(120, 19, 120, 19, "#a5825f"));
/** What cupping leaves on the skin. */
const marks = picture("cupping marks", 70, 60, () =>
	[15, 35, 55].map((x) => disc(x, 14, 9, "#b0486a") + disc(x, 42, 9, "#b0486a")).join(""),
);

export default level(Level5028, () => ({
	row: {
		configId: 5028,
		levelName: "搓澡师傅",
		title: "三年没搓澡的他，今天来了！\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [110, -150], width: 480 },
	...pairScene(Level5028, {
		place: bathroom({ width: 1100, only: [], wall: "#b9dde6" }),
		ground: bathroom({ only: [], wall: "#b9dde6" }),
		floor: 0.52,
		lastWord: ["guest", "瘦了十斤，全是泥！", "man"],
		endings: { master: sweat(), friend: shock() },
		things: [
			sign("涨价了", "money-with-wings", ["搓澡二十元", "搓澡二百元"], -214, 182, { size: 30 }),
			put(rail, 266, 200, 190),
			differs("毛巾黑了", towel("#ffffff"), towel("#9a8f86"), 306, 164, 70),
			put(towel("#ffffff"), 226, 164, 70),
			somebody(
				"grandpa",
				"old-man",
				-296,
				-110,
				{ shoes: "none", clothes: "trunks", face: "fearful" },
				posing({ handL: [118, 84], handR: [60, 150], lean: 15, head: 6 }, { looks: "right" }),
				{
					泡睡着了: ["face", { face: "asleep" }, "sleeping-face"],
				},
			),
			put(tub({ width: 260, height: 130 }), -256, -116, 270),
			differs("水浑了", null, muddy, -256, -81, 250),
			differs("鸭子下水", null, "duck", -214, -44, 80),
			somebody(
				"uncle",
				"man-curly-hair",
				-178,
				-60,
				{ shoes: "none", clothes: "trunks", bottom: "orange", skin: "warm", face: "puffing" },
				posing({ handL: [72, 42], handR: [28, 168], lean: 17, head: 4 }),
				{
					拔罐印: ["chest", { wears: marks }, marks],
				},
			),
			somebody(
				"friend",
				"man",
				316,
				-70,
				{ face: "puffing", shoes: "none", clothes: "towel" },
				posing({ handL: [26, 168], handR: [60, 34], lean: -6, head: -4 }),
				{
					不敢认了: ["face", { face: "shocked" }, "flushed-face"],
				},
			),
			somebody(
				"master",
				"man-beard",
				214,
				-130,
				{
					shoes: "none",
					clothes: "towel",
					top: "sky",
					skin: "tan",
					holds: icon("soap", 110),
					holdsIn: "left",
				},
				posing({ handL: [128, 128], handR: [60, 44], lean: -6, head: -4 }, { looks: "left" }),
				{
					师傅累了: ["face", { face: "tired" }, "downcast-face-with-sweat"],
					肥皂搓没: ["hand", { holds: icon("bubbles", 110) }, "bubbles"],
				},
			),
			somebody(
				"guest",
				"man-bald",
				10,
				-262,
				{ face: "happy", build: "fat", shoes: "none", clothes: "trunks", bottom: "blue", wears: grime },
				posing({ handL: [134, 160], handR: [72, 42], head: -4 }),
				{
					搓瘦了: ["all", { build: "thin", wears: undefined }, "balance-scale"],
				},
				1.4,
			),
			differs("泥成堆", null, heap({ width: 240, height: 190, color: "#7d6656" }), 232, -132, 270),
			differs("穿错鞋", leftOnFloor("thong-sandal"), pair("high-heeled-shoe"), -236, -190, 160),
		],
	}),
}));
