import { Level1013 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, hop, laugh, sleep, talk, think, walk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** The horse looks out over it. */
const halfDoor = picture(
	"half-door",
	102,
	62,
	() => box(0, 0, 102, 62, "#ffffff", 4) + box(6, 6, 90, 50, "#c9553f", 3),
);

export default level(Level1013, () => ({
	row: {
		configId: 1013,
		orderId: 9915,
		levelName: "找小鸡",
		title: "鸡妈妈急坏了！\n找出12只小鸡",
		time: 120,
		tipType: "D",
	},
	card: { at: [-205, -290], width: 340 },
	scene: findScene({
		place: farm(),
		// There he is.
		afterwards: {
			who: [
				person("", "man-farmer", { clothes: "overalls", top: "blue" }, { idle: sleep() })
					.at(215, -200)
					.scaled(1.1),
				thing("", icon("rooster", 150)).at(215, 330),
				person(
					"woman",
					"woman",
					{ animal: "chicken", build: "small", clothes: "apron", top: "pink", skin: "orange" },
					{ idle: talk() },
				)
					.at(-120, -330)
					.scaled(1.35),
				...Array.from({ length: 12 }, (_, i) =>
					animal("", "baby-chick", { size: 96 }, { idle: hop({ speed: 0.8 + (i % 3) * 0.2 }) }).at(
						-290 + (i % 6) * 116,
						i < 6 ? -420 : -510,
					),
				),
			],
			lastWord: ["woman", "十二个，齐了！\n咦，孩子他爸呢？", "animal"],
		},
		things: [
			hid(1, "baby-chick", 52, 372, 66),
			put("balloon", 84, 440, 110),
			put("dove", 250, 380, 66),
			hid(2, "baby-chick", -148, 284, 66),
			beast("cat", -196, 244, 96, sleep()),
			hid(3, "baby-chick", -190, 2, 60),
			put("horse-face", -200, -62, 100),
			thing("half-door", halfDoor).at(-200, -118),
			hid(4, "baby-chick", 276, 214, 66),
			put("empty-nest", 276, 172, 100),
			hid(5, "baby-chick", 66, -18, 66),
			inDepth(
				folk("woman-farmer", -300, -222, { clothes: "apron", top: "orange" }, think()),
				[beast("cow", -46, -290, 180, eat()), hid(9, "baby-chick", -26, -150, 64)],
				[put("tractor", 166, -196, 200), hid(6, "baby-chick", 202, -182, 54)],
				carrying(folk("man-farmer", 318, -236, { clothes: "overalls", top: "blue" }, sleep()), {
					head: put("rooster", 0, 10, 84),
				}),
				[
					hid(12, "front-facing-baby-chick", -106, -320, 66),
					folk(
						"woman",
						-170,
						-430,
						{ animal: "chicken", build: "small", clothes: "apron", top: "pink", skin: "orange" },
						wave(),
					),
				],
				carrying(folk("boy", 64, -440, { build: "small", top: "green", hair: "brown" }, laugh()), {
					head: hid(7, "baby-chick", 0, 0, 66),
				}),
				beast("pig", 306, -420, 150, eat()),
				[
					put("lemon", 142, -392, 62),
					hid(8, "baby-chick", 178, -388, 62),
					put("lemon", 212, -396, 60),
					put("basket", 176, -430, 130),
				],
				[beast("duck", -316, -500, 110, walk())],
				[put("egg", -170, -494, 62), hid(11, "hatching-chick", -118, -488, 66), put("egg", -66, -494, 62)],
				put("jack-o-lantern", 90, -492, 100),
				[hid(10, "front-facing-baby-chick", 236, -440, 66), put("bucket", 236, -484, 100)],
			),
			foreground("leafy-green", "ear-of-corn", "sunflower", "potato", "sheaf-of-rice"),
		],
	}),
}));
