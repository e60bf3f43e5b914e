/*
 * Builds an airport hall with ten tickets to find, two of them blowing about outside. Depth comes
 * from the order of the list: the airliner is placed first and the window posts after it, so it
 * passes behind them. Inside the hall a ticket is mostly listed just before the thing that half
 * covers it. Both the searched scene and the one for afterwards ask posts for their window, which
 * keeps the two alike.
 */
import { Level1008 } from "../../game/subLevelCode1/findSpotLevels";
import { breathe, cry, posing, runOff, shock, sleep, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { board, wallClock } from "../kit/things";
import { airliner } from "../kit/things/airliner";
import { level } from "../level";
import { beast, carrying, folk, inDepth } from "../scene/crowd";
import { before, findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The icon is spread into a new object to add the flies mark, so this holds for the two tickets
 * outside and not for those in the hall. The post's picture is 330 high but drawn only to 290,
 * which leaves the lowest 40 empty; that matters when its place is changed.
 */
export default level(Level1008, () => {
	/** The wind has it, beyond the glass. */
	const BLOWN = { ...icon("ticket", 100), is: { flies: true } } as const;
	/** Whatever flies is outside, behind the window. */
	const windowPost = picture(
		{ name: "window post", window: "bright" },
		13,
		330,
		() => box(0, 0, 13, 290, "#adbfc9") + box(0, 0, 4, 290, "#c3d2da"),
	);

	// A function and not a list, because two scenes need posts: each call makes three new things
	// around the one shared picture.
	const posts = () => [-138, 0, 142].map((x) => thing("post", windowPost).at(x, 236));

	// The balloon, the dove and the two blown tickets are listed after the posts, yet don't cross
	// them: they lie beyond the outer ones at -138 and 142. In the groups, the order decides how
	// much of a ticket shows. Numbers 6, 7, 9 and 10 come before the luggage, the teddy bear, the
	// penguin and the backpack, which cover part of them; number 8 follows the cat and is wrapped
	// in before. The child sits on the luggage, so it has no shadow of its own.
	return {
		row: {
			configId: 1008,
			levelName: "赶飞机",
			title: "登机口要关了！\n找出10张飞机票",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, 110], width: 700 },
		scene: findScene({
			place: waitingHall({ wall: "#cfe4ee", floor: "#b4bfd0", ownLamp: true }),
			// Somebody has walked through this hall all the time.
			afterwards: {
				who: [
					thing("", airliner()).at(-10, 270).scaled(1.75),
					// It flies outside.
					...posts(),
					thing("", icon("penguin", 130)).at(75, 361),
					person("man-pilot", "man-pilot", { clothes: "uniform", top: "navy" }, { idle: shock })
						.at(-150, -370)
						.scaled(1.15),
					person("woman-pilot", "woman-pilot", { clothes: "uniform", top: "navy" }, { idle: think() })
						.at(150, -370)
						.scaled(1.15),
				],
				lastWord: ["man-pilot", "咦？飞机是谁在开？", "man"],
			},
			things: [
				beast(airliner(), 10, 150, 150, breathe(), undefined, runOff({ length: 3 })).scaled(1.7),
				...posts(),
				put("balloon", 322, 396, 96),
				hid(1, BLOWN, 312, 332, 66, 20),
				put("dove", -280, 346, 70),
				hid(2, BLOWN, -316, 335, 66, -20),

				// Somebody has watered his ticket.
				hid(3, "ticket", -298, 132, 70, 68),
				put("potted-plant", -322, 112, 104),
				thing("sill", board({ width: 780, height: 22 })).at(0, 54),
				inDepth(
					carrying(folk("man-bald", -318, -170, { top: "brown", pose: "sits" }, sleep()), {
						right: hid(4, "ticket", -48, -12, 62, 24),
					}),
					[
						hid(6, "ticket", 124, -462, 70, 62),
						put("luggage", 210, -410, 240),
						folk(
							"child",
							206,
							-384,
							{ build: "small", top: "yellow", hair: "brown", pose: "sits", shadow: false },
							cry(),
						).scaled(0.95),
					],
					// There it goes. He has looked everywhere but on his head.
					carrying(
						folk(
							"man-beard",
							-110,
							-470,
							{ top: "orange" },
							posing(
								{ handL: [120, 236], handR: [150, 240], lean: -13, head: -12, legL: -18, legR: 12 },
								{ face: "wailing", watches: "up right", carries: true },
							),
						).scaled(1.42),
						{ head: hid(5, "ticket", -62, -16, 100, 24) },
					),
					[hid(7, "ticket", 194, -470, 66, 40), put("teddy-bear", 226, -484, 110)],
					[hid(10, "ticket", 330, -420, 70, 68), put("backpack", 322, -484, 140)],
					[put("cat", -296, -484, 120), before(hid(8, "ticket", -326, -512, 62, 14))],
					[hid(9, "ticket", -134, -470, 74, -40), beast("penguin", -176, -530, 130, breathe())],
				),
				put(wallClock({ size: 92, hour: 9 }), 300, 486, 92),
			],
		}),
	};
});
