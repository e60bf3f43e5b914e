import { Level1010 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, laugh, sneak, think } from "../kit/figures";
import { meadow } from "../kit/places";
import { haystack, house } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, later, put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level1010, () => ({
	row: {
		configId: 1010,
		levelName: "鸡妈妈数娃娃",
		title: "先找到鸡妈妈\n再数齐9只小鸡",
		time: 120,
		tipType: "D",
		lists: "none",
	},
	scene: findScene({
		place: meadow(),
		things: [
			put("cloud", 60, 330, 150),
			hid(2, "baby-chick", 70, 392, 70),
			put("parachute", 300, 300, 100),
			put("owl", -250, 130, 76),
			hid(3, "baby-chick", -330, 205, 70),
			put("bird", -226, 206, 54),
			thing("barn", house({ width: 230 })).at(20, -20),
			put("rooster", 30, 140, 84),
			inDepth(
				hid(1, "chicken", 152, -104, 110),
				thing("hay", haystack({ width: 230 })).at(250, -170),
				later(hid(4, "hatching-chick", 168, -262, 74)),
				later(hid(5, "baby-chick", 330, -248, 70)),
				put("deciduous-tree", -150, -70, 170),
				beast("fox", -270, -200, 130, sneak()),
				hid(6, "front-facing-baby-chick", -176, -185, 70),
				beast("cow", 20, -280, 150, eat()),
				put("sheaf-of-rice", -100, -240, 110),
				hid(7, "baby-chick", 100, -164, 70),
				folk("woman-farmer", -310, -440, { top: "orange", clothes: "overalls" }, think()),
				put("basket", -200, -380, 130),
				hid(8, "hatching-chick", -198, -311, 70),
				put("egg", -120, -400, 60),
				put("goose", -40, -390, 110),
				beast("pig", 90, -430, 130, laugh()),
				put("mushroom", 200, -390, 84),
				hid(9, "baby-chick", 240, -355, 70),
				put("hedgehog", 320, -380, 90),
				put("sunflower", -340, -470, 90),
				put("carrot", -250, -452, 91),
				put("lemon", -170, -470, 80),
				hid(10, "baby-chick", -90, -501, 70),
				put("cheese-wedge", 0, -484, 91),
				put("tulip", 70, -512, 91),
				put("frog", 150, -452, 101),
				put("turtle", 250, -460, 109),
				put("tulip", 340, -498, 104),
				put("snail", -290, -280, 56),
				put("butterfly", -40, -330, 56),
			),
			foreground("sunflower", "mushroom", "tulip", "rabbit", "sunflower"),
		],
	}),
}));
