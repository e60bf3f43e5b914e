import { Level5012 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, cry, posing, shock } from "../kit/figures";
import { glow, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { hang, line, picture, shape } from "../kit/shapes";
import { haystack } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { thing } from "../scene/thing";

export default level(Level5012, () => {
	/** The dog looks the other way. */
	const turnedDog = otherWay(icon("dog", 94));

	/** It has come over to be in the picture, and loves salt. */
	const cow = picture("cow without its head", 440, 460, () =>
		[
			line("M196 330L190 436M372 330V436", "#bdb2b4", 50),
			line("M250 330L252 440M424 330V440", "#e8e0df", 56),
			line("M190 432V442M372 432V442M252 436V448M424 436V448", "#5d5863", 54),
			lit("#f6efec", (fill) =>
				shape(
					"M60 130Q110 60 210 84Q320 62 440 88V378Q360 402 290 384Q220 398 176 340Q146 300 140 262Q70 250 60 130z",
					fill,
				),
			),
			glow(330, 370, 130, 40, "#8f7f8c", 0.45),
			shape("M262 78Q350 68 440 88V214Q388 240 350 206Q330 176 296 164Q262 130 262 78z", "#5d5863"),
			shape("M226 250Q262 226 296 256Q324 292 294 322Q254 342 230 312Q208 280 226 250z", "#5d5863"),
			shape("M392 300Q410 270 440 274V352Q402 350 392 300z", "#5d5863"),
			line("M206 92Q232 176 168 268", "#a8302a", 24),
			line("M204 92Q230 174 166 264", "#e0564c", 17),
		].join(""),
	);
	const cowsHead = picture("head of a cow that licks", 300, 300, () =>
		[
			hang(icon("cow-face", 270), 160, 140),
			// Out of the mouth, and over his cheek.
			shape("M150 226Q120 262 78 240Q44 214 38 172Q36 150 54 148Q72 148 76 170Q84 204 116 210z", "#f0687f"),
			line("M136 230Q104 240 80 214Q62 194 56 166", "#cf4560", 5),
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

	return {
		row: {
			configId: 5012,
			levelName: "农家全家福",
			title: "两张全家福，爷爷说一样！\n找出12处不同",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [0, -130], width: 560 },
		...pairScene(Level5012, {
			place: farm({ width: 1100 }),
			ground: farm({ only: [] }),
			floor: 0.56,
			lastWord: ["grandpa", "拍完了？\n我还没准备呢！", "oldMan"],
			alsoSeen: "cow",
			endings: { grandpa: shock(), girl: cry() },
			things: [
				differs("来了飞碟", "dove", "flying-saucer", 214, 168, 84),
				differs("抢镜的猪", sunflower, "pig", -312, 112, 96),
				// The pig has climbed up, to be in the picture.
				thing("", haystack({ width: 170, height: 190 })).at(-312, -18),
				somebody(
					"grandma",
					"old-woman",
					-236,
					-236,
					{ face: "shocked", top: "purple", clothes: "tunic", features: false },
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
					posing({ handL: [96, 150], handR: [70, 40], lean: 8, head: 10 }, { carries: true }),
					{
						爷爷得奖: ["chest", { wears: icon("1st-place-medal", 110) }, "1st-place-medal"],
					},
					1.36,
				),
				put(cow, 168, -44, 440),
				thing("cow", cowsHead).at(80, 6).inSight(),
				differs("牛戴帽了", null, "womans-hat", 72, 128, 130, 10),
				differs("牛铃铛", null, "bell", 170, -30, 76),
				somebody(
					"girl",
					"girl",
					-150,
					-236,
					{ face: "happy", build: "small", top: "pink", clothes: "frock", holds: icon("lollipop", 150) },
					breathe(),
					{
						糖没了: ["hand", { holds: undefined }, "lollipop"],
						哭了: ["face", { face: "crying" }, "loudly-crying-face"],
					},
					0.9,
				),
				somebody(
					"boy",
					"boy",
					280,
					-258,
					{ face: "laughing", build: "small", top: "orange" },
					posing({ handL: [140, 150], handR: [90, 60], lean: -12, head: 4 }),
					{
						抢了糖: ["hand", { holds: icon("lollipop", 150) }, "lollipop"],
					},
					1.1,
				),
				differs("狗转身", "dog", turnedDog, 96, -162, 94),
				put("goose", -318, -150, 96),
				differs("鹅下蛋", null, "egg", -282, -192, 44),
			],
		}),
	};
});
