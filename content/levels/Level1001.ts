import { Level1001 } from "../../game/subLevelCode1/findSpotLevels";
import { change, cheer, dance, greet, hop, shock, wave, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { rope } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1001, () => ({
	row: {
		configId: 1001,
		levelName: "舞狮大会",
		title: "狮子采青，老鼠偷看\n找出10只老鼠",
		time: 120,
		tipType: "D",
		lists: ["主编推荐"],
	},
	card: { at: [-20, -130], width: 400 },
	scene: findScene({
		place: oldStreet(),
		// The mask is off.
		afterwards: {
			who: [
				person("", "woman", { top: "pink", clothes: "gown", hair: "black" }, { idle: shock }).at(-235, -190),
				person("", "man-bald", { top: "red", clothes: "tunic" }, { idle: shock }).at(235, -190),
				person(
					"lion",
					"man",
					{ animal: "cat-face", clothes: "tunic", top: "red", skin: "orange" },
					{ idle: greet() },
				)
					.at(0, -310)
					.scaled(1.25),
				thing("mask", icon("lion", 180)).at(262, -316).turned(-24),
				...Array.from({ length: 10 }, (_, i) =>
					animal("", "mouse", { size: 104 }, { idle: hop({ speed: 1.4 + (i % 3) * 0.3 }) }).at(
						-290 + (i % 5) * 145,
						i < 5 ? -440 : -520,
					),
				),
			],
			lastWord: ["lion", "不装了，我是猫！", "monster"],
		},
		things: [
			hid(1, "mouse", -262, 379, 68),
			put("cat", -315, 380, 84),
			put("firecracker", -108, 130, 84, 20),
			put("firecracker", 112, 130, 84, 20),
			thing("string", rope({ width: 12, height: 60, knots: false })).at(0, 130),
			hid(2, "mouse", 42, 90, 64),
			put("leafy-green", 0, 76, 96),
			hid(3, "mouse", -336, 244, 64),
			inDepth(
				hid(4, "mouse", -184, -39, 70),
				folk("man-beard", -318, -170, { top: "navy", hair: "black" }, cheer()),
				folk("woman-blonde-hair", 232, -155, { top: "mint", clothes: "frock" }, wave()),
				folk("man-curly-hair", 144, -165, { top: "teal", hair: "brown" }),
				carrying(folk("old-man", 320, -180, { top: "red", clothes: "tunic", holds: icon("trumpet", 110) }), {
					head: hid(5, "mouse", 0, -8, 66),
				}),
				beast("lion", -40, -300, 250, dance(), "#f0464d", change({ look: { animal: "cat-face" } })),
				put("long-drum", -250, -262, 130),
				folk("man-bald", -250, -245, { top: "red", clothes: "tunic", holds: icon("drum", 90) }, work()),
				hid(6, "mouse", 116, -172, 66),
				beast("lion", 130, -330, 130, dance(), "#ff8a3d", change({ look: { animal: "cat-face" } })),
				[
					hid(7, "mouse", 190, -322, 68),
					folk("woman", 270, -350, { top: "pink", clothes: "gown", hair: "black" }, shock()),
				],
				folk("boy", -320, -430, { build: "small", top: "green", hair: "brown" }, cheer()),
				carrying(folk("girl", -150, -450, { build: "small", top: "purple", hair: "black" }), {
					right: put("lollipop", 6, 20, 64),
				}),
				put("basket", -14, -420, 120),
				hid(8, "mouse", -16, -376, 74),
				put("cheese-wedge", 84, -470, 84),
				hid(9, "mouse", 118, -450, 68),
				put("rooster", 222, -430, 100),
				put("wrapped-gift", 320, -470, 110),
				put("firecracker", -270, -490, 84),
				put("red-envelope", -50, -500, 60, 12),
				put("tangerine", 20, -496, 52),
				put("peanuts", 196, -506, 60),
				hid(10, "mouse", 272, -474, 72),
			),
			foreground("drum", "wrapped-gift", "firecracker", "red-paper-lantern", "tangerine"),
		],
	}),
}));
