import { Level5034 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, shakeHead, wave } from "../kit/figures";
import { park } from "../kit/places";
import { box, disc, line, picture, shape } from "../kit/shapes";
import { cage } from "../kit/things";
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

const piece = (color: string) =>
	picture(
		`piece ${color}`,
		40,
		40,
		() => disc(20, 23, 17, "#8a5a3a") + disc(20, 19, 17, "#fff1d6") + disc(20, 19, 10, color),
	);
const red = piece("#e5484d");
const black = piece("#3a3340");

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
			differs("结了蛛网", null, "spider-web", 254, 76, 76),
			differs("大象过河", null, "elephant", -92, 60, 96),
			differs("马跑了", null, "horse", 106, 60, 92),
			put(cage(), -300, 130, 92),
			differs("鸟飞了", "parrot", null, -300, 122, 46),
			somebody("watcher", "man-curly-hair", 0, -64, { top: "yellow" }, breathe(), {}),
			differs("观棋不语", null, "adhesive-bandage", 0, 60, 48, -45),
			somebody("grandpa", "old-man", -170, -150, {
				face: "sly",
				clothes: "tunic",
				top: "green",
				pose: "sits",
			}),
			differs("藏了个子", null, red, -152, -104, 40),
			somebody(
				"friend",
				"older-person",
				170,
				-150,
				{ clothes: "tunic", top: "navy", pose: "sits", face: "pondering" },
				breathe(),
				{
					等睡着了: ["face", { face: "asleep" }, "sleeping-face"],
				},
			),
			put(chessTable, 0, -120, 250),
			put(black, -44, -54, 32),
			put(black, 40, -54, 32),
			differs("混进洋棋", black, "chess-pawn", 0, -66, 36),
			put(red, -66, -98, 36),
			differs("炮没了", red, null, 62, -98, 36),
			put(red, 0, -92, 36),
			somebody("boy", "boy", -290, -190, { face: "happy", build: "small", top: "orange" }, wave()),
			differs("孙子支招", null, "megaphone", -232, -84, 60),
			differs("茶变奶茶", "teacup-without-handle", "bubble-tea", 250, -160, 56),
			differs("车开来了", null, "racing-car", 296, -168, 84),
			put("cat", -110, -176, 74),
		],
	}),
}));
