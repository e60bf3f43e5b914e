import { Level5048 } from "../../game/subLevelCode5/clickFindLevels";
import { cry, shakeHead, shiver, shock, sweat, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { study } from "../kit/places";
import { at, box, line, markup, picture } from "../kit/shapes";
import { cupboard, door, table, tablet, windowFrame } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, inDepth, laid, nearest, onBoard } from "../scene/crowd";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** A test with nothing right, framed like a prize. */
const nought = picture("nought", 92, 92, () =>
	[
		box(0, 6, 92, 80, "#c98a3c", 6),
		box(8, 14, 76, 64, "#fffaf0"),
		line("M16 26h22M16 38h18M16 50h20M16 62h16", "#b9c2cc", 4),
		line("M60 24a13 20 0 1 0 .1 0M44 72h32", "#e5383b", 6),
	].join(""),
);

const comic = picture("comic", 84, 84, () =>
	[
		box(9, 0, 66, 84, "#ffcf3f", 5),
		box(9, 0, 8, 84, "#e2a52a", 3),
		at(19, 22, markup(icon("collision", 54))),
		box(23, 8, 46, 12, "#e5383b", 3),
	].join(""),
);

/** A cartoon is still running. */
const running = picture("running television", 100, 100, () =>
	[
		markup(icon("television", 100)),
		box(22, 31, 47, 35, "#8fe3ff", 3),
		at(30, 33, markup(icon("mouse-face", 31))),
	].join(""),
);

export default level(Level5048, () => ({
	row: {
		configId: 5048,
		levelName: "老师家访",
		title: "老师要来了！\n找出13样不能让她看见的",
		time: 120,
		tipType: "D",
	},
	...clickScene(Level5048, {
		lastWord: ["teacher", "别藏了，我在门口站半天了！", "woman"],
		marker: true,
		place: study({ only: [] }),
		things: [
			thing("door", door({ width: 220, height: 420, open: true })).at(-256, 80),
			put("calendar", -256, 370, 84),
			thing("window", windowFrame({ width: 210, height: 200 })).at(-20, 376),
			sought("放哨望远镜", "telescope", 20, 324, 86),
			sought("零分奖状", nought, 166, 424, 92),
			put("world-map", 290, 424, 116),
			onBoard(112, 368, 250, 74, "trophy", sought("藏着的漫画", comic), "mantelpiece-clock"),
			inDepth(
				folk("woman-white-hair", -262, -134, { clothes: "suit", top: "navy" }, wave(), shakeHead()).called(
					"teacher",
				),
				folk("woman", -112, -176, { clothes: "apron", top: "pink" }, sweat(), shock()),
				laid(
					cupboard({ width: 270, height: 150 }),
					226,
					-104,
					sought("没关的电视", running, -74, 0, 100),
					under(put("potted-plant", 36, 10, 104), sought("游戏手柄", "video-game", 36, 0, 70), "right"),
				),
				carrying(folk("man", 304, -222, { clothes: "shirt", top: "sky" }, sweat(), sweat()), {
					left: sought("玩具枪", "water-pistol", -4, 0, 74),
				}),
				person("boy", "boy", { top: "green", build: "small" }, { idle: shiver(), cheers: cry() })
					.at(62, -220)
					.scaled(0.74),
				sought("假发烧", "thermometer", 128, -76, 70),
				laid(
					table({ width: 360, height: 110 }),
					40,
					-290,
					sought("代写的机器人", "robot", -124, 0, 84),
					put("pencil", -66, 0, 44),
					under(put("notebook", 6, 6, 78), sought("回力镖", "boomerang", 6, 0, 66), "up"),
					under(put("books", 118, 6, 88), sought("平板", tablet("video-game"), 118, 0, 80)),
				),
				under(put("backpack", -300, -300, 112), sought("零食山", "popcorn", -300, -312, 74)),
				put("triangular-ruler", -226, -352, 56),
				sought("作业喂了狗", "dog", -150, -318, 86),
				put("memo", -76, -350, 54, 20),
				put("globe-showing-asia-australia", 76, -304, 74),
				sought("逃跑的青蛙", "frog", 206, -348, 78),
				put("violin", 316, -300, 100, 10),
			),
			nearest("basket", "wastebasket", "abacus", "pencil"),
		],
	}),
}));
