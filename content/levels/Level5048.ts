/*
 * Builds a room in which the player hunts for thirteen things a visiting teacher mustn't see.
 * Three pictures are drawn first, and the returned object then joins the texts of the row, the
 * card and whatever clickScene makes of the place and the list of things. In that list a thing to
 * be found is wrapped in sought with its Chinese label, while scenery goes in without it. Holders
 * such as laid and carrying take both kinds.
 */
import { Level5048 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, cry, FOLDED_ARMS, posing, shakeHead, watching } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { study } from "../kit/places";
import { at, box, line, markup, picture } from "../kit/shapes";
import { cupboard, door, table, tablet, windowFrame } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, laid, nearest, onBoard } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

/**
 * Shapes are painted in the order in which they are joined, so a later one covers an earlier one.
 * In running the pale screen has to come after the television and before the mouse: painted last,
 * it would hide the mouse, which lies wholly inside it.
 */
export default level(Level5048, () => {
	/** A test with nothing right, framed like a prize. */
	const nought = picture("nought", 92, 92, () =>
		[
			box(0, 6, 92, 80, "#c98a3c", 6),
			box(8, 14, 76, 64, "#fffaf0"),
			line("M16 26h22M16 38h18M16 50h20M16 62h16", "#b9c2cc", 4),
			line("M60 24a13 20 0 1 0 .1 0M44 72h32", "#e5383b", 6),
		].join(""),
	);

	// The cover is 66 wide in a picture of 84, which leaves 9 free on either side. The burst
	// starts at 19 and ends at 73, still on the cover, whose edge is at 75. The red band ends at
	// 20, just above the burst at 22.
	const comic = picture("comic", 84, 84, () =>
		[
			box(9, 0, 66, 84, "#ffcf3f", 5),
			box(9, 0, 8, 84, "#e2a52a", 3),
			at(19, 22, markup(icon("collision", 54))),
			box(23, 8, 46, 12, "#e5383b", 3),
		].join(""),
	);

	/** A cartoon is still running. */
	const running = picture({ name: "running television", shines: null }, 100, 100, () =>
		[
			markup(icon("television", 100)),
			box(22, 31, 47, 35, "#8fe3ff", 3),
			at(30, 33, markup(icon("mouse-face", 31))),
		].join(""),
	);

	// The title promises 13 and things holds 13 sought calls, nested ones counted, so whoever adds
	// or drops one has to change the title too. The name in lastWord must stay the one given by
	// called. Partners in under share their place, as the plant at -76, 10 and the gamepad at -76,
	// 0 do: move them together.
	return {
		row: {
			configId: 5048,
			levelName: "老师家访",
			title: "老师要来了！\n找出13样不能让她看见的",
			time: 120,
			tipType: "D",
		},
		card: { at: [40, 120], width: 750 },
		...clickScene(Level5048, {
			lastWord: ["teacher", "别藏了，我在门口站半天了！", "woman"],
			isCrowd: false,
			marker: true,
			place: study({ only: [] }),
			things: [
				thing("window", windowFrame({ width: 210, height: 200 })).at(-240, 390),
				sought("放哨望远镜", "telescope", -200, 336, 86),
				sought("零分奖状", nought, -60, 410, 96),
				thing("door", door({ width: 350, height: 660, open: true })).at(190, 200),
				onBoard(-364, -130, 176, 78, "trophy", sought("藏着的漫画", comic), "mantelpiece-clock"),
				laid(
					cupboard({ width: 270, height: 150 }),
					-236,
					-90,
					under(put("potted-plant", -76, 10, 104), sought("游戏手柄", "video-game", -76, 0, 70), "right"),
					sought("没关的电视", running, 40, 0, 120),
				),
				// She has been standing there for a while.
				folk(
					"woman-white-hair",
					204,
					-150,
					{ clothes: "suit", top: "navy" },
					posing({ ...FOLDED_ARMS, lean: 5, head: 4 }, { face: "sly", watches: "down left" }),
					shakeHead(),
				)
					.scaled(1.28)
					.called("teacher"),
				// He is ill, as everybody can see, and a robot does his homework.
				carrying(
					folk(
						"boy",
						-64,
						-330,
						{ top: "green", build: "small" },
						watching("up right", carry({ face: "scared" })),
						cry(),
					).scaled(1.36),
					{
						left: sought("代写的机器人", "robot", -26, 14, 130),
						right: put("open-book", 22, 16, 110),
						wears: [
							sought("逃跑的青蛙", "frog", -64, 106, 110),
							sought("假发烧", "thermometer", -8, -84, 100),
						],
					},
				),
				laid(
					table({ width: 430, height: 104, cloth: "#e9a54f" }),
					-50,
					-392,
					under(
						put("notebook", -46, 6, 92),
						sought("回力镖", flat(icon("boomerang", 84)), -46, -4, 84),
						"up",
					),
					under(put("books", 62, 6, 116), sought("平板", tablet("video-game"), 62, 0, 96)),
				),
				carrying(
					folk(
						"girl",
						238,
						-372,
						{ clothes: "frock", top: "pink", build: "small" },
						carry({ face: "shy" }),
						carry({ face: "worried" }),
					).scaled(1),
					{
						left: sought("玩具枪", "water-pistol", -8, -4, 100),
					},
				),
				[sought("作业喂了狗", "dog", -292, -312, 136), put("memo", -346, -304, 58, 20)],
				under(put("backpack", 330, -316, 130), sought("爆米花桶", "popcorn", 330, -328, 84)),
				nearest("basket", "wastebasket", "abacus", "pencil"),
			],
		}),
	};
});
