import { Level1011 } from "../../game/subLevelCode1/findSpotLevels";
import { ail, breathe, cheer, cry, dance, eat, faint, shock, sneak } from "../kit/figures";
import { icon } from "../kit/icons";
import { playground } from "../kit/places";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1011, () => ({
	row: {
		configId: 1011,
		levelName: "游乐园",
		title: "疯玩一天，找出10支\n掉下来的冰淇淋",
		time: 120,
		tipType: "D",
	},
	scene: findScene({
		place: playground({ only: [] }),
		// After the ride.
		afterwards: {
			who: [
				thing("", icon("ferris-wheel", 400)).at(-170, 190),
				thing("", icon("roller-coaster", 400)).at(200, 180),
				person("", "woman-curly-hair", { top: "teal", clothes: "frock", hair: "brown" }, { idle: ail() }).at(
					-235,
					-230,
				),
				person("", "man-curly-hair", { top: "orange" }, { idle: ail() }).at(235, -230),
				person("old-man", "old-man", { clothes: "suit", top: "brown" }, { idle: cheer() })
					.at(0, -330)
					.scaled(1.2),
				thing("", icon("soft-ice-cream", 110)).at(-235, 196).turned(160),
				thing("", icon("soft-ice-cream", 110)).at(235, 196).turned(200),
				...[-270, -150, 140, 270].map((x, i) =>
					thing("", icon("soft-ice-cream", 100))
						.at(x, -400 - (i % 2) * 60)
						.turned(100 + i * 50),
				),
			],
			lastWord: ["old-man", "全甩飞了！再坐十圈！", "oldMan"],
		},
		things: [
			put("ferris-wheel", -215, 190, 340),
			put("roller-coaster", 215, 178, 330),
			hid(1, "soft-ice-cream", -92, 232, 60),
			hid(2, "soft-ice-cream", 232, 268, 64, 40),
			put("balloon", -20, 470, 84),
			put("balloon", 30, 440, 84, -10),
			put("monkey", 2, 398, 84),
			put("dove", 100, 440, 56),
			inDepth(
				put("circus-tent", -10, -20, 240),
				hid(3, "soft-ice-cream", -12, 123, 70),
				put("carousel-horse", 180, -70, 150),
				put("carousel-horse", 300, -80, 150),
				hid(4, "soft-ice-cream", 182, 23, 68),
				folk("man-juggling", -310, -200, { clothes: "tunic", top: "purple", pattern: "dots" }, dance()),
				hid(5, "soft-ice-cream", -262, 84, 66, -20),
				folk(
					"woman-curly-hair",
					-170,
					-240,
					{ top: "teal", clothes: "frock", hair: "brown" },
					ail(),
					faint({ side: "left" }),
				),
				folk("man", -84, -205, { top: "orange", face: "dazed", hair: "black" }, ail(), shock()),
				carrying(folk("old-man", 52, -290, { top: "brown" }, cheer()), {
					head: put("balloon", 50, 30, 90),
				}),
				beast("bear", 180, -270, 170, dance(), "#ff7aa5"),
				carrying(
					folk("ninja", 316, -215, { top: "black", clothes: "sporty" }, sneak(), breathe({ face: "happy" })),
					{
						head: hid(6, "soft-ice-cream", 0, -32, 66),
					},
				),
				folk(
					"boy",
					-322,
					-440,
					{ build: "small", top: "red", hair: "brown", holds: icon("lollipop", 80) },
					cheer(),
				),
				put("popcorn", -190, -410, 100),
				hid(7, "soft-ice-cream", -182, -370, 70, 166),
				folk("girl", -40, -430, { build: "small", top: "pink", clothes: "frock", hair: "black" }, cry()),
				hid(8, "soft-ice-cream", 44, -456, 70, 160),
				beast("dog", 130, -440, 120, eat()),
				put("teddy-bear", 230, -420, 110),
				hid(9, "soft-ice-cream", 312, -444, 70),
				put("kick-scooter", 320, -470, 100),
				put("camera", -340, -460, 96),
				put("ticket", -240, -508, 85, 14),
				put("french-fries", -140, -482, 91),
				put("sunglasses", 40, -512, 78),
				hid(10, "soft-ice-cream", 210, -459, 70, 90),
			),
			put("red-apple", -344, 92, 50),
			put("softball", -306, 122, 46),
			foreground("teddy-bear", "popcorn", "soccer-ball", "cup-with-straw", "parrot"),
		],
	}),
}));
