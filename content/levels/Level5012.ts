import { Level5012 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, cry, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { box, hang, line, markup, mirrored, picture, repainted, shape, times } from "../kit/shapes";
import { bench, curledCat } from "../kit/things";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/** The dog looks the other way. */
const otherWay = picture("turned dog", 94, 94, () => mirrored(94, markup(icon("dog", 94))));

/** The mother's other arm, behind the father's head. Its hand is in the middle: that is where one looks for it. */
const rabbitEars = picture(
	"rabbit ears",
	110,
	360,
	() =>
		line("M56 206Q60 236 70 262", "#f8c8a4", 20) +
		line("M66 246Q78 290 92 336", "#b8323a", 32) +
		line("M66 246Q78 290 92 336", "#e2474f", 28) +
		repainted(hang(icon("victory-hand", 66), 54, 180), { "#ffc83d": "#ffdcbf", "#d67d00": "#e39f78" }),
);

/** Straw in a row, from the last harvest. */
const bales = picture("straw bales", 540, 130, () =>
	times(3, (i) =>
		[
			box(i * 180, 4, 178, 126, "#b98536", 14),
			box(i * 180 + 2, 0, 174, 118, "#e6b957", 14),
			line(
				`M${i * 180 + 18} 22h46M${i * 180 + 90} 34h60M${i * 180 + 26} 56h70M${i * 180 + 110} 70h44M${i * 180 + 20} 88h50`,
				"#f7d98a",
				5,
			),
			line(`M${i * 180 + 48} 2V118M${i * 180 + 130} 2V118`, "#a8662f", 5),
		].join(""),
	),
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
		endings: { grandpa: shock(), girl: cry() },
		things: [
			put("dove", -312, 168, 60),
			differs("抢镜的猪", sunflower, "pig", -318, 0, 100),
			put("cow", 310, 4, 130),
			differs("牛戴上了", null, "womans-hat", 262, 66, 62, -6),
			somebody(
				"uncle",
				"man-curly-hair",
				-238,
				-44,
				{ face: "friendly", top: "green" },
				posing({ handL: [112, 200], handR: [96, 90], lean: -6, head: -4 }, { watches: "right" }),
				{},
				1.06,
			),
			differs("鸡上头", null, "rooster", -232, 172, 70),
			differs("兔耳朵", null, rabbitEars, -80, 176, 110),
			somebody(
				"father",
				"man-beard",
				-124,
				-18,
				{ face: "happy", clothes: "suit", trim: "red" },
				breathe(),
				{
					闭眼了: ["face", { face: "asleep" }, "sleeping-face"],
				},
				1.16,
			),
			somebody(
				"mother",
				"woman-curly-hair",
				2,
				-60,
				{ face: "friendly", top: "red", clothes: "tunic" },
				posing({ handL: [88, 60], handR: [30, 150], lean: 5, head: 9 }, { watches: "left" }),
				{},
				1.04,
			),
			somebody(
				"aunt",
				"woman",
				212,
				-76,
				{ face: "content", top: "yellow", clothes: "frock", hat: icon("womans-hat", 170) },
				posing({ handL: [96, 60], handR: [84, 236], lean: 6, head: 5 }),
				{ 帽子飞了: ["hat", { hat: undefined }, "womans-hat"] },
				1.06,
			),
			// They stand behind it.
			put(bales, 0, -86, 540),
			put(bench({ width: 430, height: 150, color: "#4f9fc4" }), 4, -112, 400),
			somebody(
				"grandma",
				"old-woman",
				-84,
				-166,
				{
					face: "friendly",
					top: "purple",
					clothes: "tunic",
					pose: "sits",
				},
				// Their hands meet between them.
				posing({ handL: [40, 30], handR: [116, 22], lean: -3, head: -7 }, { watches: "right" }),
				{},
				1.1,
			),
			differs("猫坐腿上", null, curledCat(), -84, -88, 88),
			somebody(
				"grandpa",
				"old-man",
				94,
				-170,
				{ face: "friendly", top: "navy", clothes: "tunic", pose: "sits" },
				posing({ handL: [110, 26], handR: [46, 26], lean: 2, head: 3 }),
				{
					眨眼: ["face", { face: "winking" }, "winking-face"],
				},
				1.24,
			),
			somebody(
				"boy",
				"boy",
				-240,
				-200,
				{ face: "happy", build: "small", top: "orange" },
				posing({ handL: [124, 200], handR: [96, 40], lean: -5, head: 4 }),
				{
					抢了糖: ["hand", { holds: icon("lollipop", 150) }, "lollipop"],
				},
			),
			somebody(
				"girl",
				"girl",
				222,
				-200,
				{ face: "content", build: "small", top: "pink", clothes: "frock", holds: icon("lollipop", 150) },
				breathe(),
				{
					糖没了: ["hand", { holds: undefined }, "lollipop"],
					哭了: ["face", { face: "crying" }, "loudly-crying-face"],
				},
			),
			differs("狗转身", "dog", otherWay, 300, -140, 94),
			put("goose", -312, -150, 96),
		],
	}),
}));
