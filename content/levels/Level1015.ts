import { Level1015 } from "../../game/subLevelCode1/findSpotLevels";
import { cheer, cry, dance, laugh, shock, sleep, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { level } from "../level";
import { carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { flock } from "../scene/flock";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1015, () => ({
	row: {
		configId: 1015,
		levelName: "暑假沙滩",
		title: "小心脚趾！\n找出10只螃蟹",
		time: 120,
		tipType: "D",
		lists: ["主编推荐"],
	},
	card: { at: [0, -130], width: 560 },
	scene: findScene({
		place: beach({ without: ["umbrella"] }),
		// All ten toes, and all ten crabs.
		afterwards: {
			who: [
				person("", "woman-blonde-hair", { clothes: "swimsuit", top: "pink" }, { idle: cheer() }).at(
					-230,
					-200,
				),
				person("", "old-woman", { clothes: "swimsuit", top: "purple" }, { idle: laugh() }).at(230, -200),
				person(
					"boy",
					"boy",
					{ build: "small", clothes: "trunks", bottom: "orange", hair: "brown" },
					{ idle: cheer() },
				)
					.at(0, -370)
					.scaled(1.5),
				...flock("crab", 10),
			],
			lastWord: ["boy", "我数过了！\n十个脚趾都还在！", "boy"],
		},
		things: [
			put("parachute", 60, 420, 150),
			hid(1, "crab", 62, 346, 66),
			put("monkey", -276, 250, 84),
			hid(2, "crab", -246, 196, 62),
			put("coconut", -276, 184, 64),
			put("whale", 180, 84, 140),
			put("shark", -160, 40, 100),
			put("man-surfing", -86, 64, 92),
			put("speedboat", 320, 130, 110),
			inDepth(
				carrying(
					folk("man-bald", -306, -200, { clothes: "trunks", bottom: "red" }, wave({ face: "shocked" })),
					{
						head: hid(3, "crab", 0, -6, 84),
					},
				),
				folk("woman-blonde-hair", -204, -240, { clothes: "swimsuit", top: "pink" }, shock()),
				folk(
					"man-astronaut",
					150,
					-190,
					{ clothes: "trunks", bottom: "yellow", wears: icon("ring-buoy", 190) },
					cheer(),
				),
				folk("old-woman", 240, -240, { clothes: "swimsuit", top: "purple" }, dance()),
				[
					put("beach-with-umbrella", 306, -270, 230),
					hid(4, "crab", 322, -160, 72),
					put("sunglasses", 322, -152, 46),
				],
				[hid(5, "crab", -196, -300, 72), thing("castle", icon("castle", 220)).at(-256, -380)],
				folk(
					"boy",
					-26,
					-440,
					{ build: "small", clothes: "trunks", bottom: "orange", hair: "brown" },
					cry(),
				).scaled(1.2),
				hid(6, "crab", 22, -446, 92),
				folk("santa-claus", 262, -456, { clothes: "trunks", bottom: "red", pose: "lies" }, sleep()),
				[hid(7, "crab", -110, -462, 72), put("bucket", -110, -506, 110)],
				[hid(8, "crab", -336, -470, 72), put("lobster", -270, -500, 120)],
				[hid(9, "crab", 200, -492, 70), put("watermelon", 150, -506, 90)],
				[hid(10, "crab", 300, -484, 72), put("spiral-shell", 334, -510, 100)],
			),
			foreground("coconut", "ring-buoy", "octopus", "star", "coral"),
		],
	}),
}));
