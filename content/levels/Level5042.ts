import { Level5042 } from "../../game/subLevelCode5/clickFindLevels";
import { posing, rage, shiver } from "../kit/figures";
import { icon } from "../kit/icons";
import { garden } from "../kit/places";
import { disc, hang, line, picture, times } from "../kit/shapes";
import { table } from "../kit/things";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/** On its way from the bride to her guests. */
const thrown = picture(
	"thrown bouquet",
	150,
	130,
	() => line("M6 92Q18 74 38 62M2 62Q16 48 34 42", "#ffffff", 6) + hang(icon("bouquet", 110), 92, 58),
);

/** Over the couple, from tree to tree. */
const garland = picture(
	"garland",
	700,
	90,
	() =>
		line("M4 8Q350 120 696 8", "#f7a1b5", 6) +
		times(9, (i) => {
			const share = (i + 0.5) / 9;
			return disc(4 + 692 * share, 8 + 224 * share * (1 - share), 13, i % 2 ? "#ffffff" : "#ff8fa8");
		}),
);

export default level(Level5042, () => ({
	row: {
		configId: 5042,
		levelName: "扔捧花",
		title: "新娘扔捧花，谁接到了？\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [0, -140], width: 700 },
	...pairScene(Level5042, {
		place: garden({ width: 1100, only: ["pavilion", "trees"] }),
		ground: garden({ only: [] }),
		floor: 0.5,
		lastWord: ["grandma", "老头子，你给我放下！", "oldWoman"],
		alsoSeen: "grandpa",
		endings: { grandma: rage(), grandpa: shiver({ face: "shy" }) },
		things: [
			put(garland, 0, 196, 700),
			differs("心碎了", "red-heart", "broken-heart", 116, 160, 64),
			somebody(
				"groom",
				"man",
				-96,
				-124,
				{ face: "loving", clothes: "suit" },
				posing({ handL: [70, 42], handR: [30, 110], lean: 3 }, { watches: "left", face: "loving" }),
				{ 高跟鞋飞: ["hat", { hat: icon("high-heeled-shoe", 150) }, "high-heeled-shoe"] },
				0.98,
			),
			differs("唇印", null, "kiss-mark", -70, 30, 28),
			somebody(
				"grandma",
				"old-woman",
				26,
				-120,
				{ face: "happy", clothes: "tunic", top: "purple" },
				posing({ handL: [60, 96], handR: [60, 96] }, { watches: "right" }),
				{
					奶奶生气: ["face", { face: "angry", does: rage() }, "pouting-face"],
				},
				0.98,
			),
			somebody(
				"bride",
				"woman-with-veil",
				-232,
				-262,
				{ face: "happy", clothes: "gown", top: "white" },
				posing({ handL: [72, 42], handR: [112, 226], lean: 8, head: 4 }, { watches: "right" }),
				{
					新娘傻眼: ["face", { face: "shocked" }, "astonished-face"],
				},
				1.36,
			),
			somebody(
				"grandpa",
				"old-man",
				232,
				-262,
				{ face: "happy", clothes: "tunic", top: "green" },
				posing({ handL: [114, 224], handR: [104, 226], lean: 3, head: 4 }, { watches: "up left" }),
				{
					爷爷脸红: ["face", { face: "shy" }, "smiling-face"],
					爷爷接到: ["hand", { holds: icon("bouquet", 150) }, "bouquet"],
				},
				1.36,
			),
			differs("捧花飞了", thrown, null, -14, 142, 150),
			put("dog", -152, -172, 96),
			differs("狗叼钻戒", null, "ring", -190, -178, 44),
			laid(
				table({ width: 250, height: 84, cloth: "#ffd6df" }),
				0,
				-226,
				differs("蛋糕少了", "birthday-cake", "shortcake", -80, 0, 90),
				differs("礼物拆了", "wrapped-gift", "teapot", 0, 0, 76),
				differs("香槟开了", "bottle-with-popping-cork", "clinking-glasses", 78, 0, 76),
			),
		],
	}),
}));
