/*
 * Builds a bus station where ten suitcases are hidden on, in and around a full coach. The helpers
 * prepare pictures that look as if they were behind glass or strapped to the roof, and the scene
 * lays them over the bus at places measured by hand. The bus itself knows nothing of its
 * passengers: whoever moves or scales it has to move the riders, the roof load and the rack too.
 * The searched scene and the one for afterwards each set up a bus of their own, with a different
 * place and scale.
 */
import type { Picture } from "../../engine";
import { Level1005 } from "../../game/subLevelCode1/findSpotLevels";
import {
	cry,
	doll,
	type HeadName,
	halfOf,
	inStance,
	type Look,
	laugh,
	posing,
	rage,
	shock,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { busStation } from "../kit/places";
import { at, box, cutTo, drawing, line, markup, picture, times } from "../kit/shapes";
import { bus } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { folk, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Two of these helpers work in a chain: rider makes a seated figure and inside puts it behind the
 * window. For rider, the inner at shifts the doll so that the outer one can turn it about 90,180,
 * the middle of the lower edge; the figure then leans from its seat, and cutTo trims what swings
 * out of the frame. The result is already cut, so inside gets 1 for it and keeps the full height,
 * while 0.84 keeps only the upper 84 of a picture 100 high. The rack's six posts start at 8 and
 * end at 458, within its 470.
 */
export default level(Level1005, () => {
	/** Who sits in the bus, or lies on a seat: the glass dims him, and the sill cuts him off. */
	const inside = (what: Picture, shown = 0.8) =>
		drawing(`${what.name} inside`, what.width, what.height * shown, () =>
			cutTo(0, 0, what.width, what.height * shown, markup(toned(what, "#a9dcf0", 0.24))),
		);
	/** Somebody on his seat, from the chest up, who leans to the window. */
	const rider = (head: HeadName, look: Look, turn: number, aside: 1 | -1) =>
		drawing(`${head} on a seat`, 180, 180, () =>
			cutTo(
				0,
				0,
				180,
				180,
				at(
					90,
					180,
					at(
						-120,
						-184,
						markup(halfOf(`${head} who looks down`, inStance(doll(head, look), {}, aside, -1))),
						0.8,
					),
					1,
					turn,
				),
			),
		);
	/** It takes the wrong one along. */
	const rope = picture("rope of the plane", 60, 110, () => line("M50 6Q24 40 22 100", "#a5713f", 6));
	/** What rides on the roof is strapped to it. */
	const roofRack = drawing(
		"roof rack",
		470,
		56,
		() =>
			line("M6 10H464", "#6b7482", 9) +
			line("M6 8H464", "#aeb8c4", 3) +
			times(6, (i) => box(8 + i * 90, 8, 8, 40, "#6b7482", 3)) +
			line("M6 34H464", "#6b7482", 6),
	);

	// The window places follow from the bus. Here it stands at x 20 with scale 1.3, afterwards at
	// 10 with 1.25, so the same window falls on different numbers: 20 - 209 * 1.3 is about -252,
	// and 10 - 209 * 1.25 is about -251. At the other end 84 * 1.3 + 20 gives 129, near the 130
	// used here, and 84 * 1.25 + 10 gives the 115 used afterwards. The riders are listed after the
	// bus so that they show in its windows, and the rack after the roof load so that its bars run
	// across it. Suitcases 4 and 10 go through inside as well, so they look like passengers.
	return {
		row: {
			configId: 1005,
			levelName: "赶大巴车",
			title: "大巴要开了！\n找齐10个行李箱",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -116], width: 600 },
		scene: findScene({
			place: busStation({ without: ["stop", "lamp"] }),
			// The bus is full.
			afterwards: {
				who: [
					thing("", icon("couch-and-lamp", 110)).at(190, 196),
					thing("", icon("bicycle", 120)).at(-50, 196),
					thing("", icon("luggage", 110)).at(70, 196),
					thing("", icon("luggage", 110)).at(-170, 196),
					thing("", bus()).at(10, -10).scaled(1.25),
					...[-252, -130, -7, 115].map((x) => thing("", icon("luggage", 100)).at(x, 46)),
					thing("driver", icon("chicken", 96)).at(322, 44),
					person(
						"man-police-officer",
						"man-police-officer",
						{ clothes: "uniform", top: "navy" },
						{ idle: wave() },
					)
						.at(-262, -400)
						.scaled(0.95),
					person("", "man-curly-hair", { top: "green", hair: "brown" }, { idle: shock })
						.at(-90, -440)
						.scaled(0.9),
					person("", "old-man", { clothes: "suit", top: "brown" }, { idle: rage() })
						.at(268, -430)
						.scaled(0.9),
					person("", "boy", { build: "small", top: "blue", hair: "brown" }, { idle: cry() }).at(75, -480),
				],
				lastWord: ["man-police-officer", "行李满了，人等明天！", "man"],
			},
			things: [
				thing("", rope).at(-46, 392),
				put("airplane", -20, 462, 150),
				hid(1, "luggage", -62, 352, 86, 10),
				put("dove", 300, 340, 60),
				put("balloon", -300, 292, 100),
				hid(2, "luggage", -326, 216, 70, -6),
				thing("bus", bus()).at(20, 30).scaled(1.3),
				row(-220, 210, 206, 146, hid(3, "luggage"), "bicycle", "rooster", "guitar"),
				thing("roof rack", roofRack).at(-5, 216),
				put(inside(rider("old-woman", { clothes: "tunic", top: "purple" }, 7, 1), 1), -126, 95, 106),
				put(inside(icon("dog-face", 90), 0.94), -252, 84, 90),
				hid(4, inside(icon("luggage", 92), 0.84), 2, 80, 92),
				put(inside(rider("man-beard", { top: "green", hair: "red" }, -8, -1), 1), 130, 95, 106),
				inDepth(
					folk(
						"man-police-officer",
						-304,
						-175,
						{ clothes: "uniform", top: "navy" },
						posing(
							{ handL: [77, 4], handR: [136, 206], lean: 4, head: 8 },
							{ watches: "down right", face: "startled" },
						),
					),
					hid(6, "luggage", -244, -150, 70),
					folk(
						"old-man",
						262,
						-232,
						{ clothes: "suit", top: "brown", holds: icon("alarm-clock", 70) },
						rage(),
						rage(),
					),
					folk(
						"man-curly-hair",
						-40,
						-470,
						{ top: "green", hair: "brown", face: "shocked" },
						posing(
							{ handL: [112, 290], handR: [130, 250], lean: 4, head: 6, legL: -24, legR: 16 },
							{ watches: "up left" },
						),
						shock(),
					).scaled(1.2),
					[hid(7, "luggage", -300, -432, 118), put("teddy-bear", -304, -350, 96)],
					// All that nobody has put into the bus.
					[
						put("package", 316, -330, 176),
						hid(8, "luggage", 214, -346, 132),
						put("backpack", 304, -428, 146),
						hid(5, "luggage", 160, -434, 112),
						hid(9, "luggage", 238, -476, 104),
					],
					folk(
						"boy",
						-196,
						-500,
						{ build: "small", top: "blue", hair: "brown" },
						posing(
							{ handL: [96, 96], handR: [150, 196], lean: -6, head: -8 },
							{ watches: "up right", face: "laughing", carries: true },
						),
						laugh(),
					).scaled(1.1),
				),
				hid(10, inside(icon("luggage", 80), 0.84), 352, 74, 72),
			],
		}),
	};
});
