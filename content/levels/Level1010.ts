import { Level1010 } from "../../game/subLevelCode1/findSpotLevels";
import { breathe, change, eat, laugh, shake, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { meadow } from "../kit/places";
import { bush, cloud, haystack, house } from "../kit/things";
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
		lastWord: ["egg", "妈妈！还有我！", "baby"],
		things: [
			thing("cloud", cloud({ width: 170, height: 84 })).at(60, 324),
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
				put("deciduous-tree", -120, -50, 170),
				beast("fox", -176, -250, 130, breathe()),
				thing("bush", bush({ width: 150, height: 70, color: "#5fae55" })).at(-176, -262),
				hid(6, "front-facing-baby-chick", -176, -96, 66),
				beast("cow", 20, -280, 150, eat()),
				put("sheaf-of-rice", -100, -240, 110),
				hid(7, "baby-chick", 100, -164, 70),
				folk("woman-farmer", -310, -440, { top: "orange", clothes: "overalls" }, think()),
				put("basket", -200, -390, 130),
				hid(8, "hatching-chick", -200, -344, 74),
				beast("egg", -112, -440, 76, shake(), undefined, change({ shows: icon("t-rex", 200) })),
				put("goose", -40, -390, 110),
				beast("pig", 90, -430, 130, laugh()),
				put("mushroom", 200, -390, 84),
				hid(9, "baby-chick", 200, -322, 68),
				put("hedgehog", 320, -380, 90),
				put("sunflower", -340, -470, 90),
				put("carrot", -250, -452, 91),
				put("lemon", -170, -470, 80),
				hid(10, "baby-chick", -46, -470, 70),
				put("cheese-wedge", 0, -484, 91),
				put("tulip", 70, -512, 91),
				put("frog", 150, -452, 101),
				put("turtle", 250, -460, 109),
				put("tulip", 340, -498, 104),
				put("butterfly", -40, -330, 56),
			),
			foreground("sunflower", "mushroom", "tulip", "rabbit", "sunflower"),
		],
	}),
}));
