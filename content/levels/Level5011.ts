import { Level5011 } from "../../game/subLevelCode5/clickFindLevels";
import { ail, phone, posing, rage, shock, sleep, watching } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { box, faint, line, markup, picture, repainted, shape } from "../kit/shapes";
import { counter, wallClock } from "../kit/things";
import { level } from "../level";
import { laid, onBoard } from "../scene/crowd";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/** The black cat has been in the flour. */
const floury = picture("floury cat", 84, 84, () =>
	repainted(markup(icon("black-cat", 84)), {
		"#635994": "#ffffff",
		"#4b4179": "#ddd5cb",
		"#8379b3": "#f6ece2",
		"#a58bc0": "#f0b9b0",
		"#2b2142": "#8a7a78",
	}),
);

const emptyGlass = picture(
	"empty glass",
	56,
	56,
	() =>
		faint(0.75, shape("M14 5H42L38 51H18z", "#dcecf5")) +
		line("M14 5L18 51H38L42 5z", "#a9c3d3", 3) +
		line("M19 44H37", "#ffffff", 5),
);

/** The counter seen a little from above. */
const worktop = picture(
	"worktop",
	590,
	40,
	() =>
		shape("M22 0H568L590 40H0z", "#f0d2a4") +
		line("M22 2H568", "#fff2d8", 4) +
		line("M60 16H530M40 28H300", "#dfb985", 3),
);

const oven = picture("brick oven", 190, 190, () =>
	[
		box(78, 0, 34, 46, "#b0644a", 4),
		shape("M6 190V112Q8 28 95 26Q182 28 184 112V190z", "#c9785a"),
		[
			[28, 66, 40],
			[78, 42, 44],
			[132, 62, 36],
			[12, 104, 30],
			[150, 106, 30],
			[12, 146, 24],
			[156, 148, 22],
		]
			.map(([x, y, width]) => box(x, y, width, 20, "#dc9270", 5))
			.join(""),
		shape("M42 190V134Q44 82 95 80Q146 82 148 134V190z", "#4a2a22"),
		shape(
			"M56 190Q44 156 66 136Q70 150 78 148Q76 118 100 104Q98 126 112 136Q118 130 118 122Q140 150 132 190z",
			"#FF8A2C",
		),
		shape("M72 190Q68 166 84 154Q90 164 96 158Q98 142 104 136Q106 156 116 164Q122 176 118 190z", "#FFD95A"),
	].join(""),
);

export default level(Level5011, () => ({
	row: {
		configId: 5011,
		levelName: "面包房学徒",
		title: "电话一挂，面包房变样了！\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [80, -135], width: 540 },
	...pairScene(Level5011, {
		place: cafe({ width: 1100, only: ["lamps"] }),
		ground: cafe({ only: [] }),
		floor: 0.56,
		lastWord: ["apprentice", "师父，我一口都没吃……嗝！", "boy"],
		alsoSeen: "customer",
		endings: { apprentice: ail({ face: "sly" }), master: rage({ thing: null }), customer: shock() },
		things: [
			onBoard(-352, -188, 128, 58, "pretzel", differs("法棍没了", "baguette-bread", null), "bread"),
			onBoard(190, 354, 132, 58, "honey-pot", "bagel", differs("老鼠来了", null, "mouse")),
			differs("三点了", wallClock({ hour: 9 }), wallClock({ hour: 3 }), 0, 160, 88),
			// The oven is never cold.
			put(oven, 6, 2, 200),
			somebody(
				"master",
				"man-cook",
				-136,
				-106,
				{ clothes: "apron", top: "sky" },
				watching("right", phone({ side: "left" })),
				{},
				1.2,
			),
			somebody(
				"apprentice",
				"man-red-hair",
				112,
				-122,
				{ clothes: "apron", top: "red", build: "thin" },
				posing({ handL: [-4, 72], handR: [30, 150], lean: 4, head: 3 }, { watches: "right" }),
				{
					肚子圆了: ["all", { build: "fat" }, "bread"],
					偷着乐: ["face", { face: "sly" }, "smirking-face"],
				},
				1.2,
			),
			put(worktop, 0, -46, 590),
			laid(
				counter({ width: 590, height: 118 }),
				0,
				-176,
				differs("蛋糕没了", "birthday-cake", "candle", -232, 12, 90),
				put("cupcake", -178, 8, 54),
				differs("只剩盘子", flat(icon("pie", 84)), flat(icon("fork-and-knife-with-plate", 84)), -62, 12, 90),
				differs("牛奶喝光", "glass-of-milk", emptyGlass, 62, 16, 66),
				differs("少一个", flat(icon("doughnut", 76)), null, 106, 8, 78),
			),
			somebody(
				"customer",
				"old-woman",
				274,
				-186,
				{ clothes: "tunic", top: "purple" },
				posing({ handL: [142, 128], handR: [72, 42], lean: 8 }, { watches: "down left", face: "startled" }),
				{
					等睡着了: ["face", { face: "asleep", does: sleep() }, "sleeping-face"],
				},
				1.2,
			),
			put("dog", -258, -142, 118),
			differs("被狗叼走", null, "baguette-bread", -306, -148, 58),

			differs("掉进面粉", "black-cat", floury, 132, -158, 100),
		],
	}),
}));
