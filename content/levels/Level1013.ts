import { Level1013 } from "../../game/subLevelCode1/findSpotLevels";
import { cry, eat, run, sleep, walk, wave } from "../kit/figures";
import { farm } from "../kit/places";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";

export default level(Level1013, () => ({
	row: {
		configId: 1013,
		levelName: "找小鸡",
		title: "鸡妈妈急坏了！\n找出12只小鸡",
		time: 120,
		tipType: "D",
	},
	scene: findScene({
		place: farm(),
		things: [
			put("airplane", -250, 440, 90),
			hid(1, "baby-chick", -214, 483, 70),
			put("cat", -120, 256, 90),
			hid(2, "baby-chick", -252, 237, 70),
			put("dove", 150, 300, 66),
			put("evergreen-tree", 40, 80, 170),
			hid(3, "hatching-chick", 40, 137, 70),
			put("bird", 312, 220, 60),
			hid(4, "baby-chick", 276, 97, 70),
			inDepth(
				put("horse-face", -200, -66, 92),
				hid(5, "baby-chick", 110, 66, 70),
				put("tractor", 70, -80, 190),
				hid(6, "front-facing-baby-chick", 40, 27, 70),
				folk("man-farmer", 250, -190, { clothes: "overalls", top: "blue" }, sleep()),
				put("cow", -60, -140, 150),
				put("rooster", 336, -150, 100),
				beast("chicken", -110, -320, 170, cry()),
				folk("woman-farmer", -290, -330, { clothes: "apron", top: "orange" }, wave()),
				put("egg", 20, -280, 64),
				put("lemon", 84, -290, 60),
				hid(7, "baby-chick", 146, -266, 70),
				beast("pig", 290, -340, 150, eat()),
				put("basket", 170, -370, 120),
				hid(8, "hatching-chick", 168, -300, 70),
				folk("boy", -10, -450, { build: "small", top: "green", hair: "brown" }, run()),
				hid(9, "baby-chick", -200, -366, 70),
				beast("duck", -310, -470, 110, walk()),
				hid(10, "baby-chick", -226, -455, 70),
				put("jack-o-lantern", 90, -440, 110),
				put("goat", 240, -450, 120),
				hid(11, "front-facing-baby-chick", 336, -416, 70),
				put("cheese-wedge", -140, -498, 96),
				put("carrot", -60, -484, 85),
				put("ear-of-corn", 60, -512, 91),
				hid(12, "baby-chick", 200, -455, 70),
				put("bucket", 320, -460, 109),
			),
			put("sunflower", 345, 10, 90),
			put("butterfly", -30, 210, 56),
			foreground("leafy-green", "turkey", "sunflower", "potato", "sheaf-of-rice"),
		],
	}),
}));
