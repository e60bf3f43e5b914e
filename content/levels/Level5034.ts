import type { Picture } from "../../engine";
import { Level5034 } from "../../game/subLevelCode5/clickFindLevels";
import { posing, shakeHead } from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { cage } from "../kit/things";
import { written } from "../kit/written";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/** Where a piece lies, there is room for what it becomes. */
const onBoard = (what: Picture) =>
	picture(`${what.name} on board`, 100, 100, () => at(20, 36, markup(what), 0.6));

/** A stone table with a board on it, seen from above. */
const chessTable = picture("chess table", 330, 190, () =>
	[
		oval(165, 176, 66, 13, "#8b9199"),
		across(
			[
				[0, "#b9bfc7"],
				[0.3, "#d3d8de"],
				[1, "#7f858e"],
			],
			(fill) => shape("M128 110H202Q190 146 212 172Q165 186 118 172Q140 146 128 110z", fill),
		),
		// Tea has room beside the board.
		shape("M34 0H296L330 112V130H0V112z", "#8f959e"),
		shape("M34 0H296L330 112H0z", "#c9ced4"),
		at(
			0,
			0,
			shape("M58 8H242L268 104H32z", "#f3d9a4") +
				line("M54 24H246M50 42H250M42 70H258M37 88H263", "#a8703c", 2.5) +
				line("M96 8L84 104M134 8L128 104M168 8L172 104M206 8L218 104", "#a8703c", 2.5) +
				box(46, 47, 208, 18, "#f3d9a4"),
		),
	].join(""),
);

/** A piece with its name, which is what comes to life in the lower picture. */
const piece = (name: Parameters<typeof written>[0], color: string, lies = true) =>
	picture(
		`piece ${name} ${color} ${lies}`,
		100,
		lies ? 74 : 104,
		() =>
			`<g transform="scale(1 ${lies ? 0.68 : 1})">${
				disc(50, 56, 48, "#8a5a3a") +
				disc(50, 48, 48, "#fff1d6") +
				`<circle cx="50" cy="48" r="41" fill="none" stroke="${color}" stroke-width="4"/>` +
				written(name, 50, 48, 66, color)
			}</g>`,
	);
const [RED, BLACK] = ["#d8323c", "#3a3340"];
const cannon = piece("炮", RED);

/** The old men hang their birds on it. */
const stand = picture(
	"stand for a cage",
	110,
	330,
	() => line("M18 324V40Q18 8 46 8Q71 8 71 34", "#8a5a3a", 9) + line("M2 326H36", "#6f4a30", 9),
);

const stool = picture("stone stool", 130, 84, () =>
	[shape("M12 16Q0 50 16 76Q65 92 114 76Q130 50 118 16z", "#a3a9b1"), oval(65, 18, 56, 16, "#cfd4da")].join(
		"",
	),
);

/** The bird has left its cage for somebody who doesn't move. */
const nested = picture("nested", 150, 190, () =>
	[at(28, 0, markup(icon("parrot", 96))), hang(icon("empty-nest", 140), 75, 118)].join(""),
);

/** Fingers that close on something, seen from outside. */
const fingers = (x: number, y: number, size: number) =>
	at(
		x,
		y,
		[-15, -5, 5, 15]
			.map((across, i) => box(across - 6, -13 + (i % 2) * 2, 11, 26, i % 2 ? "#f3c09a" : "#f8cfae", 5))
			.join(""),
		size,
	);
/** It points to the right. */
const megaphone = picture(
	"megaphone",
	80,
	80,
	() => at(40, 40, hang(icon("megaphone", 80), 0, 0), 1, 45) + fingers(22, 56, 0.72),
);
const pocketed = picture(
	"piece in his hand",
	90,
	90,
	() => hang(piece("炮", RED, false), 45, 40) + fingers(45, 74, 1.1),
);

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
			put(stand, -306, 8, 110),
			put(cage(), -290, 116, 100),
			differs("鸟飞了", "parrot", null, -290, 108, 54),
			somebody(
				"watcher",
				"man-curly-hair",
				0,
				-50,
				{ top: "yellow", face: "alarmed" },
				posing({ handL: [74, 190], handR: [112, 60], head: 4 }, { watches: "down left", face: "alarmed" }),
				{},
				1.2,
			),
			differs("观棋不语", null, "adhesive-bandage", 2, 99, 54, -45),
			put(chessTable, 10, -124, 372),
			// Whoever comes to life leaves no piece behind.
			differs("大象过河", onBoard(piece("象", BLACK)), "elephant", -84, -26, 104),
			differs("混进洋棋", onBoard(piece("卒", BLACK)), "chess-pawn", 0, -26, 84),
			differs("马跑了", onBoard(piece("马", BLACK)), "horse", 84, -26, 104),
			differs("炮没了", cannon, null, -84, -104, 60),
			put(piece("马", RED), 0, -104, 60),
			differs("车开来了", onBoard(piece("车", RED)), "racing-car", 92, -84, 104),
			put(stool, -226, -146, 130),
			put(stool, 250, -146, 130),
			somebody(
				"grandpa",
				"old-man",
				-226,
				-168,
				{ face: "sly", clothes: "tunic", top: "green", pose: "sits" },
				posing(
					{ handL: [34, 52], handR: [146, 84], lean: -12, head: 4 },
					{ face: "sly", watches: "right", carries: true },
				),
				{},
				1.15,
			),
			differs("藏了个子", null, pocketed, -210, -100, 70),
			somebody(
				"friend",
				"older-person",
				250,
				-168,
				{ clothes: "tunic", top: "navy", pose: "sits", face: "worried" },
				posing({ handL: [48, 14], handR: [70, 188], lean: -6, head: -8 }, { watches: "up right" }),
				{
					等睡着了: ["face", { face: "asleep" }, "sleeping-face"],
					鸟搬家了: ["hat", { hat: nested }, nested],
				},
				1.15,
			),
			somebody(
				"boy",
				"boy",
				-306,
				-204,
				{ face: "happy", build: "small", top: "orange" },
				posing({ handL: [62, 170], handR: [30, 128], lean: -6 }),
			),
			differs("孙子支招", null, megaphone, -262, -88, 70),
			differs("茶变奶茶", "hot-beverage", "bubble-tea", 152, -86, 52),
		],
	}),
}));
