import { Level5012 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, cry, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, hang, line, markup, mirrored, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { thing } from "../scene/thing";

/** The dog looks the other way. */
const otherWay = picture("turned dog", 94, 94, () => mirrored(94, markup(icon("dog", 94))));

/** It has come over to be in the picture, and loves salt. */
const cow = picture("cow without its head", 440, 460, () =>
	[
		line("M230 330V436M400 330V436", "#dcd5d6", 58),
		line("M230 432V446M400 432V446", "#5d5863", 58),
		shape("M170 150Q300 70 440 90V376Q330 396 214 372Q150 300 170 150z", "#f1ecea"),
		shape("M300 96Q380 70 440 92V220Q350 250 318 190Q296 150 300 96z", "#5d5863"),
		shape("M236 290Q300 250 350 300Q364 350 330 384Q280 388 232 376Q214 330 236 290z", "#5d5863"),
		line("M306 150Q312 226 236 258", "#d8423c", 18),
	].join(""),
);
const cowsHead = picture("head of a cow that licks", 300, 300, () =>
	[
		at(150, 160, hang(icon("cow-face", 280), 0, 0), 1, 10),
		// Out of the mouth, and over his cheek.
		shape(
			"M160 232Q128 286 72 260Q20 230 16 142Q18 112 42 116Q66 120 68 156Q76 210 104 210Q116 208 122 216z",
			"#f0687f",
		),
		line("M134 236Q104 254 76 234Q44 208 40 144", "#cf4560", 5),
	].join(""),
);

/** Its head is in the middle, so that something else can stand there. */
const sunflower = picture(
	"sunflower on its stem",
	100,
	300,
	() =>
		line("M50 150Q56 230 48 300", "#4f9445", 9) +
		shape("M52 232Q78 196 98 214Q86 246 52 240zM50 262Q22 226 4 244Q18 274 50 270z", "#67b256") +
		hang(icon("sunflower", 100), 50, 150),
);

export default level(Level5012, () => ({
	row: {
		configId: 5012,
		levelName: "农家全家福",
		title: "两张全家福，爷爷说一样！\n找出12处不同",
		time: 120,
		tipType: "D",
		lists: ["主编推荐", "八十年代"],
	},
	card: { at: [0, -130], width: 560 },
	...pairScene(Level5012, {
		place: farm({ width: 1100 }),
		ground: farm({ only: [] }),
		floor: 0.56,
		lastWord: ["grandpa", "拍完了？我还没准备好呢！", "oldMan"],
		alsoSeen: "cow",
		endings: { grandpa: shock(), girl: cry() },
		things: [
			differs("来了飞碟", "dove", "flying-saucer", 214, 168, 84),
			differs("抢镜的猪", sunflower, "pig", -326, 0, 104),
			somebody(
				"grandma",
				"old-woman",
				-236,
				-236,
				{ face: "shocked", top: "purple", clothes: "tunic" },
				posing({ handL: [74, 220], handR: [120, 150], lean: 10, head: -4 }, { watches: "right" }),
				{
					奶奶笑了: ["face", { face: "laughing" }, "grinning-squinting-face"],
				},
				1.3,
			),
			differs("鸡上头", null, "rooster", -228, 148, 84),
			somebody(
				"grandpa",
				"old-man",
				-50,
				-262,
				{ face: "laughing", top: "navy", clothes: "tunic" },
				posing({ handL: [100, 150], handR: [104, 150], lean: 5, head: 8 }),
				{
					爷爷得奖: ["chest", { wears: icon("1st-place-medal", 110) }, "1st-place-medal"],
				},
				1.36,
			),
			put(cow, 150, -44, 440),
			thing("cow", cowsHead).at(80, 6).inSight(),
			differs("牛戴上了", null, "womans-hat", 72, 128, 130, 10),
			differs("牛铃铛", null, "bell", 178, -92, 76),
			somebody(
				"girl",
				"girl",
				-150,
				-236,
				{ face: "happy", build: "small", top: "pink", clothes: "frock", holds: icon("lollipop", 150) },
				breathe(),
				{
					糖没了: ["hand", { holds: undefined }, "lollipop", [-130, -165]],
					哭了: ["face", { face: "crying" }, "loudly-crying-face"],
				},
				0.9,
			),
			somebody(
				"boy",
				"boy",
				280,
				-226,
				{ face: "laughing", build: "small", top: "orange" },
				posing({ handL: [150, 150], handR: [96, 40], lean: -8, head: 4 }),
				{
					抢了糖: ["hand", { holds: icon("lollipop", 150) }, "lollipop", [308, -142]],
				},
				1.1,
			),
			differs("狗转身", "dog", otherWay, 96, -162, 94),
			put("goose", -318, -150, 96),
			differs("鹅下蛋", null, "egg", -282, -192, 44),
		],
	}),
}));
