import { Level1015 } from "../../game/subLevelCode1/findSpotLevels";
import { cheer, cry, dance, drink, hop, laugh, shock, sleep, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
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
	card: { at: [-80, -290], width: 420 },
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
				...Array.from({ length: 10 }, (_, i) =>
					animal("", "crab", { size: 104 }, { idle: hop({ speed: 0.8 + (i % 3) * 0.3 }) }).at(
						-300 + (i % 5) * 150,
						i < 5 ? -450 : -535,
					),
				),
			],
			lastWord: ["boy", "我数过了！\n十个脚趾都还在！", "boy"],
		},
		things: [
			put("parachute", 60, 420, 140),
			hid(1, "crab", 62, 352, 66),
			put("airplane", -180, 470, 84),
			put("monkey", -276, 250, 84),
			put("dove", 320, 330, 66),
			hid(2, "crab", -246, 196, 62),
			put("coconut", -276, 184, 64),
			put("whale", 180, 84, 140),
			put("shark", -160, 40, 100),
			put("man-surfing", -86, 64, 92),
			put("speedboat", 320, 130, 110),
			inDepth(
				carrying(
					folk("man-bald", -310, -220, { clothes: "trunks", bottom: "red" }, wave({ face: "shocked" })),
					{
						head: hid(3, "crab", 0, -6, 84),
					},
				),
				folk("woman-blonde-hair", -190, -210, { clothes: "swimsuit", top: "pink" }, shock()),
				folk(
					"man-astronaut",
					30,
					-220,
					{ clothes: "trunks", bottom: "yellow", wears: icon("ring-buoy", 190) },
					cheer(),
				),
				folk("old-woman", 170, -230, { clothes: "swimsuit", top: "purple" }, dance()),
				[
					put("beach-with-umbrella", 300, -210, 200),
					hid(4, "crab", 262, -262, 66),
					put("sunglasses", 262, -256, 40),
				],
				[hid(5, "crab", -236, -290, 66), thing("castle", icon("castle", 170)).at(-270, -340)],
				folk("boy", -90, -420, { build: "small", clothes: "trunks", bottom: "orange", hair: "brown" }, cry()),
				hid(6, "crab", -52, -420, 66),
				[hid(7, "crab", 102, -256, 62), put("bucket", 100, -288, 96)],
				beast("penguin", 24, -520, 100, drink()),
				folk("santa-claus", 196, -450, { clothes: "trunks", bottom: "red", pose: "lies" }, sleep()),
				[hid(8, "crab", -300, -470, 66), put("lobster", -250, -494, 100)],
				[hid(9, "crab", 146, -494, 60), put("watermelon", 106, -506, 76), put("watermelon", 188, -506, 76)],
				[hid(10, "crab", 306, -476, 66), put("spiral-shell", 330, -500, 90)],
				put("thong-sandal", -140, -500, 70, 20),
			),
			foreground("coconut", "ring-buoy", "octopus", "star", "coral"),
		],
	}),
}));
