import { Level5042 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, eat, posing, rage, shiver } from "../kit/figures";
import { icon } from "../kit/icons";
import { garden } from "../kit/places";
import { at, line, markup, picture } from "../kit/shapes";
import { table } from "../kit/things";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/** It comes from the bride's foot. */
const flying = picture(
	"flying shoe",
	96,
	64,
	() =>
		line("M2 54Q14 40 26 36M2 36Q12 26 24 24M10 62Q24 52 34 50", "#ffffff", 4) +
		at(34, 2, markup(icon("high-heeled-shoe", 58)), 1, 0),
);

/** On its way from the bride to her guests. */
const thrown = picture(
	"thrown bouquet",
	120,
	110,
	() =>
		line("M4 92Q14 66 32 50M16 104Q26 82 42 66M2 66Q10 46 24 36", "#ffffff", 5) +
		at(30, 4, markup(icon("bouquet", 86)), 1, 0),
);

export default level(Level5042, () => ({
	row: {
		configId: 5042,
		levelName: "扔捧花",
		title: "新娘扔捧花，谁接到了？\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [30, -100], width: 520 },
	...pairScene(Level5042, {
		place: garden({ width: 1100, only: ["pavilion", "trees"] }),
		ground: garden({ only: [] }),
		floor: 0.5,
		lastWord: ["grandma", "老头子，你给我放下！", "oldWoman"],
		alsoSeen: "grandpa",
		endings: { grandma: rage(), grandpa: shiver({ face: "shy" }), girl: eat() },
		things: [
			sign("百年好喝", "wine-glass", ["百年好合", "百年好喝"], 0, 166, { size: 38, color: "#ff8fa8" }),
			somebody(
				"groom",
				"man",
				-112,
				-84,
				{ face: "loving", clothes: "suit" },
				posing({ handL: [70, 42], handR: [104, 60], lean: -3, head: -4 }),
				{},
				1.06,
			),
			differs("唇印", null, "kiss-mark", -94, 60, 27),
			somebody(
				"bride",
				"woman-with-veil",
				6,
				-90,
				{ face: "content", clothes: "gown", top: "white" },
				posing({ handL: [72, 42], handR: [132, 214], lean: 4, head: 4 }),
			),
			laid(
				table({ width: 170, height: 84, cloth: "#ffd6df" }),
				-276,
				-86,
				differs("蛋糕少了", "birthday-cake", "shortcake", -36, 0, 74),
				differs("礼物拆了", "wrapped-gift", "teapot", 30, 0, 62),
			),
			somebody(
				"bridesmaid",
				"woman-curly-hair",
				176,
				-70,
				{ face: "happy", clothes: "frock", top: "sky" },
				posing({ handL: [116, 214], handR: [62, 20], lean: 7, head: 5 }, { watches: "up left" }),
				{
					伴娘撞晕: ["face", { face: "dazed" }, "face-with-spiral-eyes"],
				},
			),
			differs("捧花扔了", thrown, null, 100, 100, 92),
			differs("高跟鞋飞", null, flying, 200, 126, 84),
			somebody(
				"grandma",
				"old-woman",
				-222,
				-200,
				{ face: "happy", clothes: "tunic", top: "purple" },
				posing({ handL: [66, 30], handR: [110, 206], lean: -7, head: -5 }),
				{
					奶奶生气: ["face", { face: "angry", does: rage() }, "pouting-face"],
				},
			),
			somebody(
				"grandpa",
				"old-man",
				254,
				-196,
				{ clothes: "tunic", top: "green" },
				posing({ handL: [70, 36], handR: [96, 40], lean: -4, head: 6 }, { looks: "right" }),
				{
					爷爷脸红: ["face", { face: "shy" }, "smiling-face"],
					爷爷接到: ["hand", { holds: icon("bouquet", 170) }, "bouquet"],
				},
			),
			somebody(
				"girl",
				"girl",
				104,
				-212,
				{ face: "happy", build: "small", clothes: "frock", top: "yellow", holds: icon("basket", 130) },
				breathe(),
				{
					花童偷吃: ["hand", { holds: icon("cupcake", 130) }, "cupcake"],
				},
			),
			put("dog", -50, -164, 92),
			differs("狗叼钻戒", null, "ring", -88, -168, 40),
		],
	}),
}));
