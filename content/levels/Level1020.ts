import { Level1020 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, rage, shiver, shock, sleep, sneak, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { lantern, table } from "../kit/things";
import { consortHat, officialHat } from "../kit/things/court";
import { level } from "../level";
import { beast, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1020, () => ({
	row: {
		configId: 1020,
		levelName: "宫斗大戏",
		title: "谁偷了娘娘的月饼？\n找出10块月饼",
		time: 120,
		tipType: "D",
		lists: ["主编推荐"],
	},
	scene: findScene({
		place: palace({ without: ["lanterns"] }),
		// Nine are left, and one is being eaten.
		afterwards: {
			who: [
				person("", "princess", { clothes: "robe", top: "red" }, { idle: rage() }).at(-240, -250).scaled(1.05),
				person("", "man", { clothes: "robe", top: "navy", hat: officialHat }, { idle: shock }).at(260, -230),
				person(
					"person-with-skullcap",
					"person-with-skullcap",
					{ clothes: "robe", top: "yellow" },
					{ idle: eat({ thing: icon("moon-cake", 110) }) },
				)
					.at(50, -330)
					.scaled(1.2),
				thing("", table({ width: 690, height: 180, cloth: "#d9433f" })).at(0, -450),
				thing("", icon("moon-cake", 100)).at(-319, -330),
				thing("", icon("moon-cake", 100)).at(-233, -330),
				thing("", icon("moon-cake", 100)).at(-147, -330),
				thing("", icon("moon-cake", 100)).at(-61, -330),
				thing("", icon("moon-cake", 100)).at(-276, -275),
				thing("", icon("moon-cake", 100)).at(-190, -275),
				thing("", icon("moon-cake", 100)).at(-104, -275),
				thing("", icon("moon-cake", 100)).at(-233, -220),
				thing("", icon("moon-cake", 100)).at(-147, -220),
			],
			lastWord: ["person-with-skullcap", "别查了……\n是朕半夜饿了", "man"],
		},
		things: [
			hid(1, "moon-cake", 0, 320, 104),
			hid(2, "moon-cake", 276, 420, 68),
			thing("left lantern", lantern()).at(-224, 400),
			thing("right lantern", lantern()).at(224, 400),
			put("black-cat", -222, 500, 76),
			hid(3, "moon-cake", -84, 478, 66),
			put("ninja", -120, 470, 90),
			put("spider", 130, 330, 54),
			put("bat", -140, 250, 66),
			inDepth(
				[
					hid(4, "moon-cake", 56, 130, 66),
					folk(
						"person-with-skullcap",
						0,
						-70,
						{ clothes: "robe", top: "yellow" },
						sleep(),
						eat({ thing: icon("moon-cake", 100) }),
					),
				],
				folk("ninja", -250, -130, { clothes: "robe", top: "black" }, sneak()),
				[
					hid(5, "moon-cake", 218, 110, 66),
					folk("man", 264, -140, { clothes: "robe", top: "navy", hat: officialHat }, sleep()),
				],
				folk("princess", -120, -210, { clothes: "robe", top: "red" }, rage()),
				[
					hid(6, "moon-cake", 186, -120, 66),
					folk("woman", 124, -210, { clothes: "robe", top: "purple", face: "sly", hat: consortHat }),
				],
				folk("woman", -312, -290, {
					clothes: "robe",
					top: "green",
					hair: "black",
					holds: icon("folding-hand-fan", 90),
				}),
				folk(
					"woman-red-hair",
					318,
					-300,
					{ clothes: "robe", top: "teal", holds: icon("teapot", 90) },
					shiver(),
				),
				[hid(7, "moon-cake", -196, -262, 66), put("amphora", -196, -330, 130)],
				[
					hid(8, "moon-cake", 226, -330, 68),
					folk("man-bald", 140, -430, { clothes: "robe", top: "sky", build: "fat", face: "shy" }, eat()),
				],
				[
					thing("table", table({ width: 270, height: 110, cloth: "#d9433f" })).at(-60, -440),
					...row(-190, 70, -386, 66, "teapot", "peach", "teacup-without-handle", "candle"),
				],
				[hid(9, "moon-cake", -350, -470, 66), beast("dog", -280, -510, 110, eat())],
				beast("parrot", 330, -440, 100, talk()),
				[hid(10, "moon-cake", 240, -494, 66), put("mouse", 296, -498, 90)],
			),
			put("spider-web", 300, 500, 80),
			foreground("lotus", "amphora", "candle", "hibiscus", "scroll"),
		],
	}),
}));
