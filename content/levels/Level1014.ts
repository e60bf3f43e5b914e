import { Level1014 } from "../../game/subLevelCode1/findSpotLevels";
import { cheer, phone, rage, sweat, talk, think, walk, wave } from "../kit/figures";
import { mountain } from "../kit/places";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";

export default level(Level1014, () => ({
	row: {
		configId: 1014,
		levelName: "排队上山",
		title: "上山的队伍里\n混进了10只猴子",
		time: 120,
		tipType: "D",
	},
	scene: findScene({
		place: mountain(),
		things: [
			put("man-climbing", -8, 300, 90),
			put("triangular-flag", 48, 450, 80),
			hid(1, "monkey", 108, 399, 70),
			put("eagle", -120, 440, 90),
			put("mountain-cableway", 250, 430, 120),
			hid(2, "monkey-face", 250, 408, 60),
			put("goat", -190, 230, 84),
			hid(3, "monkey", -324, 120, 70),
			put("owl", 322, 190, 66),
			put("parachute", -300, 370, 100),
			row(
				-60,
				250,
				66,
				70,
				"man-running",
				"woman-walking",
				hid(4, "monkey"),
				"person-walking",
				"woman-running",
			),
			inDepth(
				hid(5, "monkey-face", 264, 49, 70),
				folk("man-beard", -310, -190, { top: "red", hair: "black" }, walk()),
				folk("woman-red-hair", -205, -200, { top: "teal" }, phone()),
				carrying(folk("old-man", -100, -210, { top: "brown", face: "tired" }), {
					head: hid(6, "monkey", 0, 0, 68),
				}),
				folk("woman-mage", 5, -215, { top: "purple", clothes: "robe" }, talk()),
				folk("man-bald", 110, -220, { build: "fat", top: "yellow" }, sweat()),
				folk("man-astronaut", 215, -230, { clothes: "overalls", top: "white" }, walk()),
				folk("woman-with-veil", 320, -250, { clothes: "gown", top: "white" }, rage()),
				folk("girl", -290, -400, { build: "small", top: "pink", hair: "black" }, cheer()),
				folk("man-curly-hair", -170, -400, { top: "green", hair: "brown", pose: "sits", face: "tired" }),
				hid(7, "monkey", -80, -350, 76),
				put("tent", 20, -350, 150),
				hid(8, "hear-no-evil-monkey", 78, -382, 70),
				folk("santa-claus", 160, -410, { clothes: "suit", top: "red" }, wave()),
				beast("bear", 300, -420, 150, think(), "#5087ff"),
				put("backpack", -330, -470, 100),
				put("banana", -240, -498, 91),
				hid(9, "monkey-face", -160, -472, 70),
				put("hiking-boot", -60, -496, 109),
				put("rice-ball", 30, -462, 83),
				put("camera", 110, -470, 91),
				hid(10, "monkey", 210, -488, 80),
				put("snake", 330, -474, 112),
			),
			foreground("backpack", "mushroom", "compass", "hedgehog", "banana"),
		],
	}),
}));
