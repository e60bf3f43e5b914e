import { Level1005 } from "../../game/subLevelCode1/findSpotLevels";
import { breathe, cry, laugh, phone, portrait, rage, run, shock, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { busStation } from "../kit/places";
import { bus } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1005, () => ({
	row: {
		configId: 1005,
		levelName: "赶大巴车",
		title: "大巴要开了！\n找齐10个行李箱",
		time: 120,
		tipType: "D",
	},
	scene: findScene({
		place: busStation({ without: ["stop"] }),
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
				person("", "old-man", { clothes: "suit", top: "brown" }, { idle: rage() }).at(268, -430).scaled(0.9),
				person("", "boy", { build: "small", top: "yellow" }, { idle: cry() }).at(75, -480),
			],
			lastWord: ["man-police-officer", "行李满了，人等明天！", "man"],
		},
		things: [
			put("airplane", -60, 470, 90),
			hid(1, "luggage", -60, 407, 70, 10),
			put("dove", 300, 340, 60),
			put("balloon", -292, 262, 100),
			hid(2, "luggage", -323, 186, 70, -6),
			thing("bus", bus()).at(30, 10).scaled(1.15),
			row(-215, 180, 142, 76, "bicycle", hid(3, "luggage"), "chicken", "couch-and-lamp", "guitar"),
			put(portrait("old-woman", 74), -142, 56, 74),
			put("dog-face", -46, 58, 66),
			hid(4, "luggage", 78, 79, 68),
			put(portrait("man-beard", 74, { hair: "red" }), 142, 56, 74),
			inDepth(
				folk("man-police-officer", -318, -190, { clothes: "uniform", top: "navy" }, wave()),
				folk("man-curly-hair", -190, -330, { top: "green", hair: "brown", face: "shocked" }, run(), shock()),
				folk("woman-blonde-hair", -75, -195, { top: "pink", clothes: "frock" }, phone(), shock()),
				hid(5, "luggage", -14, -225, 70),
				carrying(
					folk(
						"man-beard",
						64,
						-325,
						{ top: "orange", hair: "black", face: "straining" },
						undefined,
						breathe({ face: "sad" }),
					),
					{
						head: put("package", 0, 0, 90),
					},
				),
				folk(
					"woman-curly-hair",
					190,
					-195,
					{ top: "teal", hair: "brown", holds: icon("handbag", 80) },
					breathe(),
					shock(),
				),
				folk(
					"old-man",
					280,
					-320,
					{ clothes: "suit", top: "brown", holds: icon("alarm-clock", 70) },
					rage(),
					rage(),
				),
				hid(6, "luggage", -262, -222, 70),
				folk("girl", -330, -420, { build: "small", top: "yellow", hair: "black" }, cry(), cry()),
				put("teddy-bear", -260, -400, 84),
				hid(7, "luggage", -200, -418, 70),
				put("backpack", -130, -410, 90),
				beast("goose", 10, -450, 110, run()),
				put("shopping-bags", 120, -410, 96),
				folk("boy", 220, -450, { build: "small", top: "blue", hair: "brown" }, laugh()),
				hid(8, "luggage", 262, -390, 70),
				put("closed-umbrella", -330, -496, 109, 30),
				put("running-shoe", -250, -462, 83),
				put("bento-box", -60, -470, 96),
				hid(9, "luggage", 102, -503, 70, 90),
				put("cat", 330, -474, 112),
				put("soccer-ball", 150, -512, 72),
				put("newspaper", -150, -466, 91),
			),
			hid(10, "luggage", 322, 50, 62),
			foreground("package", "handbag", "backpack", "shopping-bags", "package"),
		],
	}),
}));
