import { Level1015 } from "../../game/subLevelCode1/findSpotLevels";
import { cheer, cry, dance, jump, sweat, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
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
	scene: findScene({
		place: beach(),
		things: [
			put("parachute", 60, 400, 130),
			hid(1, "crab", 60, 350, 70),
			put("airplane", -180, 470, 84),
			put("monkey", -276, 250, 84),
			put("dove", 320, 330, 66),
			put("whale", 160, 90, 130),
			put("shark", -210, 30, 100),
			put("man-surfing", -90, 40, 110),
			hid(2, "crab", -26, 203, 68),
			put("speedboat", 320, 130, 110),
			hid(3, "crab", 200, 137, 63),
			put("woman-swimming", 60, -10, 90),
			put("ring-buoy", 300, -30, 74),
			inDepth(
				folk("man-bald", -320, -240, { clothes: "trunks", top: "red" }, jump()),
				folk("woman-blonde-hair", -200, -250, { clothes: "swimsuit", top: "pink" }, wave()),
				carrying(
					folk("man-beard", -80, -250, {
						clothes: "trunks",
						top: "green",
						hair: "black",
						holds: icon("volleyball", 80),
					}),
					{
						head: hid(4, "crab", 0, 1, 70),
					},
				),
				folk("man-astronaut", 40, -250, { clothes: "trunks", top: "blue" }, cheer()),
				folk("old-woman", 190, -260, { clothes: "swimsuit", top: "purple" }, dance()),
				hid(5, "crab", 18, -356, 70),
				folk("santa-claus", 320, -270, { clothes: "trunks", top: "red" }, sweat()),
				thing("castle", icon("castle", 150)).at(-250, -350),
				hid(6, "crab", -250, -255, 70),
				folk("boy", -130, -430, { build: "small", clothes: "trunks", top: "orange", hair: "brown" }, cry()),
				hid(7, "crab", -86, -429, 70),
				put("bucket", -20, -400, 90),
				beast("penguin", 90, -400, 120, dance()),
				put("beach-with-umbrella", 250, -390, 190),
				put("watermelon", 110, -450, 96),
				hid(8, "crab", 336, -354, 70),
				put("sunglasses", -330, -470, 74),
				put("lobster", -250, -506, 112),
				put("thong-sandal", -160, -462, 85, 20),
				hid(9, "crab", -60, -468, 70),
				put("tropical-drink", 30, -498, 104),
				put("spiral-shell", 190, -484, 85),
				put("turtle", 270, -506, 112),
				hid(10, "crab", 344, -459, 70),
			),
			foreground("coconut", "ring-buoy", "octopus", "star", "coral"),
		],
	}),
}));
