import { Level1004 } from "../../game/subLevelCode1/findSpotLevels";
import { adore, eat, hop, laugh, rage, shock, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { shop } from "../kit/places";
import { counter, crate, television } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row, stocked } from "../scene/crowd";
import { findScene, hid, later, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing, unseen } from "../scene/thing";

export default level(Level1004, () => ({
	row: {
		configId: 1004,
		levelName: "美女水果店",
		title: "水果里有虫！找出10条\n（电视里也有哦）",
		time: 120,
		tipType: "D",
	},
	scene: findScene({
		place: shop({ without: ["shelves", "fridge"] }),
		// Some came for something else.
		afterwards: {
			place: shop(),
			who: [
				person("", "woman", { top: "pink", clothes: "apron", hair: "black" }, { idle: laugh() }).at(
					-30,
					-160,
				),
				person(
					"",
					"man-bald",
					{ top: "green", holds: icon("bouquet", 130), holdsIn: "left", face: "scared" },
					{},
				)
					.at(-180, -310)
					.scaled(1.15),
				person("woman-red-hair", "woman-red-hair", { top: "purple", clothes: "frock" }, { idle: rage() })
					.at(170, -310)
					.scaled(1.15),
				thing("", icon("red-apple", 130)).at(-70, -440),
				thing("", icon("red-apple", 130)).at(60, -440),
				animal("", "bug", { size: 120 }, { idle: hop() }).at(-4, -430),
			],
			lastWord: ["woman-red-hair", "你是来看水果的？", "woman"],
		},
		things: [
			stocked(
				-232,
				-165,
				276,
				84,
				["pineapple", "mango", "melon"],
				["red-apple", hid(1, "bug"), "red-apple"],
				["grapes", "peach", "cherries"],
				["banana", "lemon", "kiwi-fruit"],
			),
			stocked(
				46,
				-165,
				256,
				84,
				["watermelon", "coconut", "pear"],
				["strawberry", "tangerine", hid(2, "bug")],
				["blueberries", "avocado", "lime"],
				["green-apple", "tomato", "melon"],
			),
			row(-110, 90, 412, 66, "peach", "watermelon", "red-apple"),
			hid(3, "bug", -206, 415, 70),
			put("balance-scale", 322, 256, 96),
			thing("tvset", television({ width: 190 })).at(276, 95),
			unseen("tv", television({ width: 190, on: true })).at(276, 95),
			later(hid(9, "bug", 276, 108, 74)),
			thing("stand", counter({ width: 190, height: 170 })).at(280, -90),
			inDepth(
				carrying(folk("woman", 50, -260, { top: "pink", clothes: "apron", hair: "black" }, wave()), {
					head: put("blossom", 40, -24, 46),
				}),
				folk("man-red-hair", -190, -255, { top: "sky", face: "loving" }, adore(), shock()),
				folk(
					"man-bald",
					-84,
					-350,
					{ top: "green", face: "loving", holds: icon("bouquet", 90) },
					adore(),
					shock(),
				),
				carrying(folk("old-man", -318, -310, { top: "brown", clothes: "suit", face: "loving" }, adore()), {
					head: hid(4, "bug", 0, -6, 70),
				}),
				folk("woman-red-hair", 190, -290, { top: "purple", clothes: "frock" }, rage(), rage()),
				[...row(250, 362, -294, 68, "peach", "red-apple"), put("basket", 306, -300, 150)],
				hid(5, "bug", 306, -222, 70),
				[
					thing("crate", crate({ style: "wood", open: true, width: 190 })).at(-250, -440),
					...row(-330, -170, -390, 72, "tangerine", hid(6, "bug"), "tangerine"),
				],
				[
					thing("crate2", crate({ style: "wood", open: true, width: 190 })).at(20, -446),
					...row(-60, 100, -396, 72, "banana", "red-apple", "green-apple"),
				],
				hid(7, "bug", 122, -375, 70),
				beast("monkey", 210, -460, 120, eat()),
				put("banana", 150, -460, 85, 40),
				put("watermelon", 320, -440, 110),
				hid(8, "bug", 284, -478, 70),
				hid(10, "bug", -138, -470, 70),
				put("broom", -346, -400, 110),
			),
			foreground("pineapple", "melon", "watermelon", "coconut", "pineapple"),
		],
	}),
}));
