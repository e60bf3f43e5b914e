/*
 * Shows an office one second before and one second after the boss comes in, as a
 * find-the-difference level. The sleeper, the gamer and the lady carry their own changes of face
 * or hand, while desk, board and floor hold things that are swapped for more dutiful ones. The
 * door and the boss are two swaps that count as a single difference, joined by their names. After
 * the last word, the endings give those three workers a startled pose.
 */
import { Level5038 } from "../../game/subLevelCode5/clickFindLevels";
import { combined } from "../kit/combined";
import { posing, shock, work } from "../kit/figures";

import { type IconName, icon } from "../kit/icons";
import { leftOnFloor, pair } from "../kit/pair";
import { office } from "../kit/places";
import { at, box, hang, picture } from "../kit/shapes";
import { board, desk, door, television } from "../kit/things";
import { written } from "../kit/written";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, differsAt, instead, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The door's name is made from the flag, giving "door false" and "door true", and the entry for
 * the boss refers to the first of these by its text. The book is drawn the right way up and then
 * turned by 180 at scale 0.86 about 0, 0. Moving it by 146, 104 brings it back into view: the
 * corner at 168, 120 ends near 1.5, 0.8.
 */
export default level(Level5038, () => {
	/** Behind the last desk. */
	const officeDoor = (open: boolean) => thing(`door ${open}`, door({ open })).scaled(0.86).at(262, 34);

	// Kept in a constant because the icon takes both its size and its shift from this width.
	const screen = television({ on: true });
	// Both states lay their icon on the same television, so only the icon changes. As fractions of
	// the width, size and shift keep fitting if the television is made larger: a width of 200
	// would give an icon of 87, shifted by 9.4.
	const showing = (what: IconName) =>
		combined(screen, [icon(what, 0.435 * screen.width), 0, 0.047 * screen.width]);

	/** We see its cover, and on it that she holds it upside down. */
	const wrongWayUp = picture("book upside down", 146, 104, () =>
		at(
			146,
			104,
			[
				box(10, 2, 150, 112, "#fff6e2", 4),
				box(2, 8, 80, 112, "#c8443c", 6),
				box(88, 8, 80, 112, "#d9534a", 6),
				box(79, 6, 12, 115, "#a8322e", 4),
				written("高", 120, 30, 28, "#ffe9a8"),
				written("升", 149, 30, 28, "#ffe9a8"),
				hang(icon("chart-increasing", 62), 128, 82),
			].join(""),
			0.86,
			180,
		),
	);

	/** Her book is no help any more. */
	const caught = posing(
		{ handL: [96, 140], handR: [70, 84], lean: 12, head: 8, crouch: 20 },
		{ face: "shocked", watches: "right" },
	);

	// The thing called "nobody" fills the first state, since instead takes a thing for either
	// side. When the lady is caught, lean, head and crouch stay as they were behind the book, so
	// only her hands and face change. The count of 12 is made up of four changes in people, three
	// on the desk, the sign, and four other entries.
	return {
		row: {
			configId: 5038,
			levelName: "老板推门",
			title: "老板推门的前一秒，后一秒！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [72, -140], width: 560 },
		...pairScene(Level5038, {
			place: office({ width: 1100, only: [] }),
			ground: office({ only: [] }),
			floor: 0.56,
			lastWord: ["boss", "这么努力？\n书拿反了！", "man"],
			endings: { sleeper: shock(), gamer: shock(), lady: caught },
			things: [
				sign("今天加班", "label", ["今天摸鱼", "今天加班"], -272, 164, { size: 26 }),
				put(board({ width: 190 }), 30, 72, 170),
				differs("变成报表", showing("clapper-board"), showing("chart-increasing"), 30, 142, 170),
				instead(officeDoor(false), officeDoor(true)),
				instead(
					thing("nobody"),
					person(
						"boss",
						"man-bald",
						{ clothes: "suit", build: "fat" },
						{
							idle: posing(
								{ handL: [150, 176], handR: [84, 222], lean: 8, head: 5 },
								{ face: "angry", watches: "left" },
							),
						},
					)
						.at(254, -206)
						.scaled(0.98),
				),
				differsAt("老板来了", "man-bald", 262, 10, 180, 380, ["door false", "boss"]),
				somebody(
					"sleeper",
					"man-curly-hair",
					-296,
					-152,
					{ top: "green", face: "asleep" },
					posing({ handL: [66, 58], handR: [30, 60], lean: 6, head: -14 }),
					{
						秒醒: ["face", { face: "plain", does: work() }, "eyes"],
					},
					1.16,
				),
				somebody(
					"gamer",
					"man-blonde-hair",
					-118,
					-152,
					{ top: "sky", face: "happy", holds: icon("guitar", 190) },
					posing({ handL: [30, 96], handR: [92, 128], lean: 4, head: 9 }),
					{
						变成尺子: ["hand", { holds: icon("straight-ruler", 150) }, "straight-ruler"],
						假装发愁: ["face", { face: "pondering" }, "thinking-face"],
					},
					1.16,
				),
				laid(
					desk({ width: 400, height: 130 }),
					-176,
					-196,
					differs("变成账本", "steaming-bowl", "ledger", -170, 0, 76),
					differs("变成算盘", "video-game", "abacus", -36, 0, 76),
					differs("变成咖啡", "bubble-tea", "hot-beverage", 84, 0, 62),
				),
				differs("换上皮鞋", leftOnFloor("thong-sandal"), pair("mans-shoe"), -220, -176, 140),
				animal("cat", "black-cat", { size: 78 }).at(-112, -214),
				differs("地球仪", "basketball", "globe-showing-asia-australia", -16, -180, 74),
				somebody(
					"lady",
					"woman",
					96,
					-214,
					{ top: "pink", clothes: "frock", holds: icon("mirror", 116) },
					posing({ handL: [84, 222], handR: [112, 160], lean: 4, head: -7 }, { looks: "right" }),
					{
						假装看书: [
							"hand",
							{
								holds: wrongWayUp,
								does: posing(
									{ handL: [96, 176], handR: [70, 110], lean: 12, head: 8, crouch: 20 },
									{ face: "scared", watches: "right" },
								),
							},
							"open-book",
						],
					},
					1.24,
				),
			],
		}),
	};
});
