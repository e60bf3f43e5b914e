import { Level5034 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, shakeHead } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { cage } from "../kit/things";
import { written } from "../kit/written";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/** A stone table with a board on it, seen from above. */
const chessTable = picture("chess table", 300, 190, () =>
	[
		box(116, 90, 68, 94, "#9aa0a8", 8),
		shape("M34 0H266L300 112V126H0V112z", "#aab0b8"),
		shape("M34 0H266L300 112H0z", "#c9ced4"),
		shape("M58 8H242L268 104H32z", "#f3d9a4"),
		line("M54 24H246M50 42H250M42 70H258M37 88H263", "#a8703c", 2.5),
		line("M96 8L84 104M134 8L128 104M168 8L172 104M206 8L218 104", "#a8703c", 2.5),
		box(46, 47, 208, 18, "#f3d9a4"),
	].join(""),
);

/** A piece with its name, which is what comes to life in the lower picture. */
const piece = (name: Parameters<typeof written>[0], color: string) =>
	picture(
		`piece ${name} ${color}`,
		100,
		104,
		() =>
			disc(50, 56, 48, "#8a5a3a") +
			disc(50, 48, 48, "#fff1d6") +
			`<circle cx="50" cy="48" r="41" fill="none" stroke="${color}" stroke-width="4"/>` +
			written(name, 50, 48, 66, color),
	);
const [RED, BLACK] = ["#d8323c", "#3a3340"];
const cannon = piece("炮", RED);

const stool = picture("stone stool", 130, 84, () =>
	[shape("M12 16Q0 50 16 76Q65 92 114 76Q130 50 118 16z", "#a3a9b1"), oval(65, 18, 56, 16, "#cfd4da")].join(
		"",
	),
);

/** The bird has left its cage for somebody who doesn't move. */
const nested = picture("nested", 150, 190, () =>
	[at(28, 0, markup(icon("parrot", 96))), hang(icon("empty-nest", 140), 75, 118)].join(""),
);

/** It points to the right. */
const megaphone = picture("megaphone", 80, 80, () => at(40, 40, hang(icon("megaphone", 80), 0, 0), 1, 45));

export default level(Level5034, () => ({
	row: {
		configId: 5034,
		levelName: "公园下棋",
		title: "下象棋，爷爷说他一个子也没动！\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [0, -150], width: 500 },
	...pairScene(Level5034, {
		place: park({ width: 1100, only: ["trees", "path"] }),
		ground: park({ only: [] }),
		floor: 0.5,
		lastWord: ["grandpa", "我没动！炮是自己飞的。", "oldMan"],
		endings: { grandpa: shakeHead({ face: "sly" }) },
		things: [
			differs("大象过河", null, "elephant", -92, 60, 96),
			differs("马跑了", null, "horse", 80, 62, 74),
			put(cage(), -300, 130, 92),
			differs("鸟飞了", "parrot", null, -300, 122, 46),
			somebody("watcher", "man-curly-hair", 0, -64, { top: "yellow" }, breathe(), {}),
			differs("观棋不语", null, "adhesive-bandage", 0, 60, 48, -45),
			put(stool, -170, -128, 110),
			put(stool, 170, -128, 110),
			somebody("grandpa", "old-man", -170, -150, {
				face: "sly",
				clothes: "tunic",
				top: "green",
				pose: "sits",
			}),
			differs("藏了个子", null, cannon, -150, -100, 50),
			somebody(
				"friend",
				"older-person",
				170,
				-150,
				{ clothes: "tunic", top: "navy", pose: "sits", face: "pondering" },
				breathe(),
				{
					等睡着了: ["face", { face: "asleep" }, "sleeping-face"],
					鸟搬家了: ["hat", { hat: nested }, nested],
				},
			),
			put(chessTable, 0, -120, 250),
			put(piece("象", BLACK), -56, -54, 44),
			put(piece("马", BLACK), 56, -54, 44),
			differs("混进洋棋", piece("卒", BLACK), "chess-pawn", 0, -54, 44),
			put(piece("车", RED), -70, -100, 50),
			differs("炮没了", cannon, null, 70, -100, 50),
			put(piece("马", RED), 0, -100, 50),
			somebody("boy", "boy", -290, -190, { face: "happy", build: "small", top: "orange" }, breathe()),
			differs("孙子支招", null, megaphone, -250, -78, 62),
			differs("茶变奶茶", "hot-beverage", "bubble-tea", 256, -164, 64),
			differs("车开来了", null, "racing-car", 84, -170, 80),
			put("cat", -110, -176, 74),
		],
	}),
}));
