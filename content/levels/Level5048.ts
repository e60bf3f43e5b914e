import { Level5048 } from "../../game/subLevelCode5/clickFindLevels";
import { ail, carry, cry, FOLDED_ARMS, fret, posing, shakeHead, shock } from "../kit/figures";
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
	card: { at: [-60, 40], width: 640 },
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
				folk(
					"woman-white-hair",
					-268,
					-134,
					{ clothes: "suit", top: "navy" },
					posing({ ...FOLDED_ARMS, lean: 3, head: -6 }, { face: "sly" }),
					shakeHead(),
				)
					.scaled(0.84)
					.called("teacher"),
				folk("woman", -106, -226, { clothes: "apron", top: "pink" }, fret(), shock()).scaled(0.72),
				laid(
					cupboard({ width: 270, height: 150 }),
					226,
					-104,
					sought("没关的电视", running, -74, 0, 110),
					under(put("potted-plant", 36, 10, 104), sought("游戏手柄", "video-game", 36, 0, 70), "right"),
				),
				carrying(
					folk(
						"man",
						298,
						-252,
						{ clothes: "shirt", top: "sky" },
						carry({ face: "shy" }),
						carry({ face: "worried" }),
					).scaled(0.7),
					{
						left: sought("玩具枪", "water-pistol", -8, -4, 92),
					},
				),
				// He is ill, as everybody can see, and a robot does his homework.
				[
					person("boy", "boy", { top: "green", build: "small" }, { idle: ail(), cheers: cry() })
						.at(66, -290)
						.scaled(1.04),
					sought("逃跑的青蛙", "frog", 66, 52, 80),
					sought("假发烧", "thermometer", 104, -124, 84),
				],
				laid(
					table({ width: 400, height: 104 }),
					70,
					-366,
					sought("代写的机器人", "robot", -140, 0, 112),
					put("pencil", -74, 0, 52),
					under(put("notebook", -8, 6, 84), sought("回力镖", "boomerang", -8, 6, 70), "up"),
					under(put("books", 92, 6, 96), sought("平板", tablet("video-game"), 92, 0, 86)),
				),
				[sought("作业喂了狗", "dog", -228, -316, 140), put("memo", -290, -308, 60, 20)],
				under(put("backpack", 318, -316, 124), sought("零食山", "popcorn", 318, -328, 80)),
			),
			nearest("basket", "wastebasket", "abacus", "pencil"),
		],
	}),
}));
