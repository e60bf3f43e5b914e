import { Level1020 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, posing, rage, shock, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { box, cutTo, markup, picture, times } from "../kit/shapes";
import { carpet, lantern, table } from "../kit/things";
import { consortHat, officialHat } from "../kit/things/court";
import { level } from "../level";
import { carrying, folk, inDepth, laid } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1020, () => {
	/** He has come over the roof, and holds on to the edge of the wall. */
	const peeper = picture(
		"ninja who looks over an edge",
		90,
		62,
		() =>
			cutTo(0, 0, 90, 50, markup(icon("ninja", 90))) +
			[14, 76].map((x) => times(3, (i) => box(x - 13 + i * 9, 38, 8, 20, "#2f2452", 4))).join(""),
	);

	return {
		row: {
			configId: 1020,
			levelName: "宫斗大戏",
			title: "谁偷了娘娘的月饼？\n找出10块月饼",
			time: 120,
			tipType: "D",
			lists: ["主编推荐"],
		},
		card: { at: [10, -34], width: 640 },
		scene: findScene({
			place: palace({ without: ["lanterns"], wall: "#5f97a3" }),
			// Nine are left, and one is being eaten.
			afterwards: {
				who: [
					person("", "princess", { clothes: "robe", top: "pink" }, { idle: rage() })
						.at(-240, -250)
						.scaled(1.05),
					person("", "man", { clothes: "robe", top: "navy", hat: officialHat }, { idle: shock }).at(
						260,
						-230,
					),
					person(
						"person-with-skullcap",
						"person-with-skullcap",
						{ clothes: "robe", top: "yellow" },
						{ idle: eat({ thing: icon("moon-cake", 110) }) },
					)
						.at(50, -330)
						.scaled(1.2),
					thing("", table({ width: 690, height: 180, cloth: "#d9433f" })).at(0, -450),
					thing("", icon("moon-cake", 100)).at(-289, -330),
					thing("", icon("moon-cake", 100)).at(-203, -330),
					thing("", icon("moon-cake", 100)).at(-117, -330),
					thing("", icon("moon-cake", 100)).at(-31, -330),
					thing("", icon("moon-cake", 100)).at(-246, -275),
					thing("", icon("moon-cake", 100)).at(-160, -275),
					thing("", icon("moon-cake", 100)).at(-74, -275),
					thing("", icon("moon-cake", 100)).at(-203, -220),
					thing("", icon("moon-cake", 100)).at(-117, -220),
				],
				lastWord: ["person-with-skullcap", "别查了……\n是朕半夜饿了", "man"],
			},
			things: [
				hid(1, "moon-cake", 0, 320, 104),
				thing("left lantern", lantern()).at(-224, 400),
				thing("right lantern", lantern()).at(224, 400),
				hid(2, "moon-cake", 224, 495, 64),
				put("black-cat", -222, 500, 76),
				hid(3, "moon-cake", -84, 478, 66),
				put(peeper, -120, 474, 90),
				thing("rug", carpet({ width: 700, height: 170, round: false, color: "#4a6fa8" })).at(0, -510),
				inDepth(
					carrying(
						folk(
							"person-with-skullcap",
							0,
							-24,
							{ clothes: "robe", top: "yellow", pose: "sits" },
							sleep(),
							eat({ thing: icon("moon-cake", 100) }),
						).scaled(0.78),
						{ right: hid(4, "moon-cake", -46, -30, 72) },
					),
					carrying(folk("man", 304, -120, { clothes: "robe", top: "navy", hat: officialHat }, sleep()), {
						head: hid(5, "moon-cake", 0, 0, 74),
					}),
					carrying(
						folk("woman", -300, -130, { clothes: "robe", top: "purple", face: "sly", hat: consortHat }),
						{ head: hid(6, "moon-cake", 0, 24, 74) },
					),
					folk(
						"princess",
						-128,
						-480,
						{ clothes: "robe", top: "pink" },
						posing(
							{ handL: [70, 40], handR: [142, 182], lean: -4, head: 2 },
							{ face: "angry", watches: "right", carries: true },
						),
						rage(),
					).scaled(1.22),
					// Behind his back, of course, and in his cheeks.
					hid(8, "moon-cake", 316, -196, 110),
					hid(7, "moon-cake", 334, -356, 110),
					folk(
						"man-bald",
						186,
						-470,
						{ clothes: "robe", top: "teal", build: "fat", face: "shy" },
						posing(
							{ handL: [60, 90], handR: [92, 46], lean: -1, head: 11 },
							{ face: "stuffed", watches: "left", carries: true },
						),
						eat(),
					).scaled(1.18),
					laid(
						table({ width: 330, height: 90, cloth: "#4f9f8a" }),
						-190,
						-536,
						put("teapot", -106, 0, 84),
						put("peach", -20, 0, 80),
						hid(9, "moon-cake", 60, 0, 84),
						put("teacup-without-handle", 130, 0, 66),
					),
					[hid(10, "moon-cake", 250, -486, 80), put("mouse", 314, -486, 106)],
				),
				put("spider-web", 300, 500, 80),
			],
		}),
	};
});
