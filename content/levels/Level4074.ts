/*
 * Builds a courtyard scene in which a girl hands twelve green rice balls to her family, some
 * animals and a few objects. The pictures are made first, since one ball drawing goes into the
 * frying pan, the eaters' fed looks and the tokens. The object returned then joins a table row to
 * the scene. Names tie its parts together: a name such as "grandpa" stands for a thing in the
 * courtyard, an item with hint and speech, and a voice, so a rename has to reach all of these. The
 * bone alone has no entry among the things and brings its own look and place.
 */
import type { Picture } from "../../engine";
import { Level4074 } from "../../game/subLevelCode4/Level4074";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { breathe, cheer, kneel, posing, shake, shock, sneak } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { at, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { crate, hole, house, table, television, tree, well } from "../kit/things";
import { toque } from "../kit/things/toque";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { tokens } from "../scene/stage";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * The same class goes to `level` here and to `itemScene` below, and configId repeats its number,
 * so a copy made for another level has to change all three.
 */
export default level(Level4074, () => {
	// The dark oval lies 3 lower and is 2 wider on each side than the light one over it, which
	// leaves a shaded rim, thickest at the bottom.
	const ball = picture(
		"green rice ball",
		84,
		80,
		() => oval(42, 44, 41, 35, "#4f8f45") + oval(42, 41, 39, 33, "#76b85c") + oval(30, 28, 13, 7, "#b5dd95"),
	);
	/** What became of her frying pan when she turned one over. */
	const pan = byHandle(
		picture("pan with a rice ball stuck in it", 124, 202, () =>
			at(
				0,
				0,
				[
					line("M95 180V300", "#5a3424", 24),
					disc(95, 95, 92, "#46525f"),
					disc(95, 92, 82, "#8fa2b5"),
					disc(95, 95, 64, "#71859a"),
					shape(
						"M95 24L112 56L150 34L136 72L172 92L138 108L156 150L116 134L96 168L78 134L38 152L54 112L18 96L54 76L40 36L78 56z",
						"#2b323d",
					),
					hang(ball, 95, 96, 1.06),
					line("M30 54Q48 28 78 20", "#dfe8f0", 8),
				].join(""),
				0.65,
			),
		),
		0,
		0.4,
		-16,
	);
	// Shared by baba, mama and didi as their second idle. Grandpa has one of his own, because he
	// needs the ball on his left side.
	const chewing = breathe({ thing: ball, face: "dazed" });

	// Lays the ball at (x, y) from the middle of the picture, and a dizzy star 40 to the right and
	// 44 higher. The star is 60 high, so its middle may rise no further than 30 below the top
	// edge. For the frog, 160 high with y at 4, the choice is between 48 and 50, and 48 wins; with
	// y at 50 the limit would hold it at 50 instead of 94.
	const fed = (what: Picture, x: number, y: number) =>
		combined(what, [ball, x, y, 0.8], [icon("dizzy", 60), x + 40, Math.min(y + 44, what.height / 2 - 30)]);
	// The plain picture is what stands there at first; the ball and star come in only through
	// `idle2`, which shakes the composed picture. So x and y place the ball on the eater, while
	// the later `.at` places the eater in the courtyard.
	const beast = (name: string, what: Picture, x = 0, y = 0) =>
		moving(name, what, { idle2: shake({ shows: fed(what, x, y) }) });
	// With the ball at -60, below the middle, the star comes to -16, and the limit in `fed` has no
	// effect on a picture this tall.
	const pit = well({ width: 210, height: 260 });

	/** It sits, with its knees beside its ears. */
	const frog = picture(
		"sitting frog",
		170,
		160,
		() =>
			oval(30, 112, 28, 30, "#1f9a52") +
			oval(140, 112, 28, 30, "#1f9a52") +
			oval(85, 118, 48, 34, "#2fb463") +
			oval(85, 124, 32, 26, "#ffe58a") +
			[22, 62, 108, 148]
				.map((x, i) => oval(x, 150, i % 3 ? 17 : 22, 8, i % 3 ? "#45cf78" : "#27a758"))
				.join("") +
			hang(icon("frog", 124), 85, 62),
	);

	// The 12 in the title, the 12 tokens and the twelve eaters (everyone in `voices` but the girl)
	// belong together: another eater needs another ball and a new title.
	return {
		row: {
			configId: 4074,
			levelName: "第一次下厨",
			title: "她做了12个青团，硬得像石头\n全家都得捧场！",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4074, {
			place: courtyard({ width: 1650, only: ["wall"] }),
			// The list runs from back to front, and the hiding places depend on it. Baba comes
			// before the stand and the television that cover him, and didi before the inner crate,
			// which comes before the outer one. The dog comes after the kennel, so it appears in
			// front. These three start hidden but already have their final places.
			things: () => [
				banner("今日硬菜", -150, 680, "#2f7fb0"),
				thing("", tree({ style: "blossom", width: 460, height: 720 })).at(330, 200),
				person(
					"baba",
					"man-beard",
					{ clothes: "shirt", top: "orange" },
					{ idle: sneak, idle2: chewing, drops: kneel({ face: "dazed" }) },
				)
					.at(530, -190)
					.scaled(0.8)
					.hidden(),
				thing("stand", table({ width: 270, height: 100 })).at(542, -170),
				thing("dianshi", television({ width: 270, height: 210 })).at(542, -20),
				beast("well", pit, 0, -60).at(-520, -200),
				beast("moai", icon("moai", 210), -46, -44).at(755, -190),
				person(
					"grandpa",
					"old-man",
					{ clothes: "tunic", top: "grey" },
					{
						idle: posing(
							{ handL: [72, 42], handR: [64, 178], lean: 6, head: 6 },
							{ face: "worried", watches: "right" },
						),
						// The cook stands at his other hand.
						idle2: breathe({ thing: ball, side: "left", face: "dazed" }),
						drops: kneel({ face: "dazed" }),
					},
				)
					.at(-284, -230)
					.scaled(1.06),
				person(
					"mama",
					"woman",
					{ clothes: "frock", top: "teal" },
					{
						idle: posing(
							{ handL: [70, 186], handR: [128, 130], lean: -10, head: -5 },
							{ face: "fearful", watches: "left" },
						),
						idle2: chewing,
						drops: kneel({ face: "dazed" }),
					},
				)
					.at(276, -210)
					.scaled(1.04),
				nearer(
					person(
						"girl",
						"girl",
						{ build: "small", clothes: "apron", top: "yellow", hat: toque },
						{
							idle: posing(
								{ handL: [112, -2], handR: [72, 42], lean: -2 },
								{ face: "happy", look: { holds: pan, holdsIn: "left" }, watches: "left" },
							),
							idle2: cheer({ thing: icon("cooked-rice", 120) }),
						},
					)
						.at(-66, -360)
						.scaled(1.66),
					1.1,
				),
				beast("bin", icon("wastebasket", 150), 0, 50).at(-282, -405),
				beast("pig", icon("pig", 170), -30, -20).at(-590, -395),
				beast("duck", icon("duck", 130), -20, -20).at(-446, -395),
				beast("frog", frog, 0, 4).at(216, -405),
				thing(
					"kennel",
					combined(house({ width: 210, height: 190 }), [hole({ width: 90, height: 90 }), 0, -50]),
				).at(494, -270),
				animal("dog", "dog-face", { size: 120 }, { idle: breathe, idle2: breathe({ face: "dazed" }) })
					.at(494, -370)
					.hidden(),
				beast("goat", icon("goat", 190), -40, 0).at(700, -395),
				person(
					"didi",
					"boy",
					{ build: "tiny", clothes: "tshirt", top: "red" },
					{ idle: shock, idle2: chewing },
				)
					.at(-650, -264)
					.scaled(1.2)
					.hidden(),
				thing("inner", crate({ width: 120, height: 110 })).at(-650, -214),
				thing("outer", crate({ width: 180, height: 170, style: "wood" })).at(-650, -184),
			],
			tokens: tokens("ball", ball, 12),
			items: {
				grandpa: { hint: "青团给爷爷，他最捧场", says: [["grandpa", "好吃！……谁看见我的假牙了？"]] },
				mama: { hint: "青团给绿裙子的妈妈", says: [["mama", "真……真有嚼劲。水！"]] },
				pig: { hint: "青团给左边的猪", says: [["pig", "哼？（连我都想了想。）"]] },
				duck: { hint: "青团给左边的鸭子", says: [["duck", "嘎……（今天不敢下水，会沉。）"]] },
				moai: { hint: "青团给最右边的石像，他牙口好", says: [["moai", "终于有人给我做家乡菜了。"]] },
				frog: { hint: "青团给地上的青蛙", says: [["frog", "呱！我还以为是我表弟。"]] },
				well: { hint: "青团拖到左边的井里，装得下", says: [["well", "（咚——！）谁往下扔石头？"]] },
				bin: { hint: "青团给垃圾桶，它不挑食", says: [["bin", "总算有人不绕弯，直接给我。"]] },
				baba: {
					hint: "点一下右边的电视机，青团给躲着的爸爸",
					says: [["baba", "我在修电视！……好好好，我吃。"]],
				},
				goat: { hint: "青团给右边的山羊", says: [["goat", "咩。（草味挺正，就是崩牙。）"]] },
				dog: { hint: "骨头拖到狗窝，小狗出来再给它青团", says: [["dog", "汪？（这骨头怎么是圆的？）"]] },
				didi: {
					hint: "最左边的箱子点两下，青团给里面的弟弟",
					says: [["didi", "就一口！……咬不动，我舔舔。"]],
				},
				kennel: {},
				dianshi: { by: "tap" },
				bone: { look: "bone", at: [620, -300], onto: "kennel" },
				outer: { by: "tap" },
				inner: { by: "tap", says: [["didi", "你怎么找到我的？！"]] },
			},
			voices: {
				girl: "girl",
				grandpa: "oldMan",
				mama: "woman",
				pig: "animal",
				duck: "animal",
				moai: "monster",
				frog: "animal",
				well: "ghost",
				bin: "ghost",
				baba: "man",
				goat: "animal",
				dog: "animal",
				didi: "boy",
			},
			lines: {
				1: ["girl", "开饭啦！……咦，爸爸和弟弟呢？"],
				16: ["girl", "我是厨师，厨师从来不吃！"],
				17: ["girl", "小狗装睡，不出来！"],
				18: ["girl", "电视不吃青团！"],
				15: ["girl", "全吃光了！……咦，我忘了放糯米？"],
			},
		}),
	};
});
