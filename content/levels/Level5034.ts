import type { Picture } from "../../engine";
import { Level5034 } from "../../game/subLevelCode5/clickFindLevels";
import { fingersRound, posing, shakeHead } from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { at, disc, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { cage } from "../kit/things";
import { written } from "../kit/written";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

export default level(Level5034, () => {
	/** Where a piece lies, there is room for what it becomes. */
	const onBoard = (what: Picture) =>
		picture(`${what.name} on board`, 100, 100, () => at(20, 46, markup(what), 0.6));

	/** A stone table with a board on it, as those see it who sit there. */
	const chessTable = picture("chess table", 330, 190, () =>
		[
			oval(165, 176, 66, 13, "#8b9199"),
			across(
				[
					[0, "#b9bfc7"],
					[0.3, "#d3d8de"],
					[1, "#7f858e"],
				],
				(fill) => shape("M126 80H204V110H202Q190 146 212 172Q165 186 118 172Q140 146 128 110H126z", fill),
			),
			// Tea has room beside the board.
			shape("M30 0H300L330 66V86H0V66z", "#8f959e"),
			shape("M30 0H300L330 66H0z", "#c9ced4"),
			shape("M60 4H262L282 60H40z", "#f3d9a4"),
			line("M56 14H266M52 24H270M45 42H277M42 51H280", "#a8703c", 2),
			line("M97 4L84 60M132 4L126 60M166 4L170 60M202 4L212 60M236 4L250 60", "#a8703c", 2),
			shape("M50 28H271L274 38H47z", "#f3d9a4"),
		].join(""),
	);

	/** A piece with its name, which is what comes to life in the lower picture. */
	const piece = (name: Parameters<typeof written>[0], color: string, lies = true) =>
		picture(
			`piece ${name} ${color} ${lies}`,
			100,
			lies ? 58 : 104,
			() =>
				`<g transform="scale(1 ${lies ? 0.52 : 1})">${
					disc(50, 56, 48, "#8a5a3a") +
					disc(50, 48, 48, "#fff1d6") +
					`<circle cx="50" cy="48" r="41" fill="none" stroke="${color}" stroke-width="4"/>` +
					written(name, 50, 48, 66, color)
				}</g>`,
		);
	const [RED, BLACK] = ["#d8323c", "#3a3340"];
	const cannon = piece("炮", RED);

	/** The old men hang their birds on the nearest tree. */
	const branch = picture(
		"branch with a cord",
		200,
		230,
		// It grows out of the trunk, before the leaves.
		() => line("M192 222Q184 40 8 22", "#7a5030", 12) + line("M34 24V104", "#8a5a3a", 4),
	);

	/** The bird has left its cage for somebody who doesn't move. */
	const nested = picture("nested", 150, 190, () =>
		[at(28, 0, markup(icon("parrot", 96))), hang(icon("empty-nest", 140), 75, 118)].join(""),
	);

	const pocketed = picture(
		"piece in his hand",
		90,
		90,
		() => hang(piece("炮", RED, false), 45, 44, 0.84) + at(45, 62, fingersRound(), 1.35),
	);

	return {
		row: {
			configId: 5034,
			levelName: "公园下棋",
			title: "下象棋，爷爷说他一个子也没动！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -150], width: 500 },
		...pairScene(Level5034, {
			place: park({ width: 960, only: ["trees"] }),
			ground: park({ only: [] }),
			floor: 0.5,
			lastWord: ["grandpa", "我没动！炮是自己飞的。", "oldMan"],
			alsoSeen: "friend",
			endings: { grandpa: shakeHead({ face: "sly" }) },
			things: [
				put(branch, 160, 186, 230),
				put(cage(), 84, 160, 92),
				differs("鸟飞了", "parrot", null, 84, 152, 54),
				somebody(
					"watcher",
					"boy",
					-22,
					-60,
					{ top: "yellow", build: "small", face: "alarmed" },
					posing({ handL: [74, 190], handR: [74, 190] }, { watches: "down", face: "alarmed" }),
					{},
					1.7,
				),
				differs("观棋不语", null, "adhesive-bandage", -22, 76, 60, -45),
				somebody(
					"grandpa",
					"old-man",
					-214,
					-222,
					{ face: "sly", clothes: "tunic", top: "green" },
					posing(
						{ handL: [91, 95], handR: [114, 76], lean: -5, head: 2 },
						{ face: "sly", watches: "right", carries: true },
					),
					{},
					1.36,
				),
				somebody(
					"friend",
					"older-person",
					202,
					-222,
					{ clothes: "tunic", top: "navy", face: "worried" },
					posing({ handL: [52, 174], handR: [52, 174], headUp: -4 }, { watches: "down left" }),
					{
						// He leans over the table, and his head with him.
						对手傻眼: ["face", { face: "shocked" }, "astonished-face", [146, 32]],
						鸟搬家了: ["hat", { hat: nested }, nested, [112, 112]],
					},
					1.36,
				),
				put(chessTable, 0, -284, 720),
				// Whoever comes to life leaves no piece behind.
				differs("混进洋棋", onBoard(piece("卒", BLACK)), "chess-pawn", 140, -82, 100),
				differs("马跑了", onBoard(piece("马", BLACK)), "horse", -136, -84, 124),
				differs("大象过河", onBoard(piece("象", BLACK)), "elephant", 4, -80, 176),
				differs("炮没了", cannon, null, -152, -172, 88),
				differs("棋子能吃", piece("马", RED), "cookie", 0, -172, 88),
				differs("车开来了", onBoard(piece("车", RED)), "racing-car", 150, -166, 126),
				differs("藏了个子", null, pocketed, -280, 20, 92),
				differs("茶变奶茶", "hot-beverage", "bubble-tea", 280, -122, 76),
			],
		}),
	};
});
