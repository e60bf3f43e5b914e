import { Level1013 } from "../../game/subLevelCode1";
import { farm } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, put, strew } from "../scene/findScene";
import { person } from "../scene/people";

export default level(Level1013, {
	row: {
		configId: 1013,
		levelName: "找小鸡",
		title: "鸡妈妈急坏了！\n找出12只小鸡",
		time: 120,
		tipType: "D",
	},
	thumb: cover("baby-chick", { beside: "chicken" }),
	scene: findScene({
		place: farm(),
		things: [
			strew([-350, 330, 350, 510], 60, 8, "bird", "cloud", hid(1, "baby-chick"), "kite", "honeybee", "dove"),
			strew(
				[-350, 30, 350, 210],
				66,
				3,
				"sunflower",
				hid(2, "hatching-chick"),
				"tractor",
				"owl",
				hid(3, "baby-chick"),
				"butterfly",
				"basket",
			),
			put("chicken", 0, -130, 150),
			person("farmer", "man-farmer", { top: "blue" }).at(-295, -210).scaled(0.66),
			person("farmerin", "woman-farmer", { top: "orange", clothes: "frock" }).at(295, -210).scaled(0.66),
			strew(
				[-210, -320, 210, -220],
				64,
				6,
				"goose",
				hid(4, "front-facing-baby-chick"),
				"egg",
				hid(5, "baby-chick"),
				"basket",
			),
			strew(
				[-360, -525, 360, -330],
				62,
				7,
				"pig",
				hid(6, "hatching-chick"),
				"carrot",
				"cow",
				"ear-of-corn",
				hid(7, "baby-chick"),
				"lemon",
				"dog",
				"bucket",
				hid(8, "baby-chick"),
				"goat",
				"jack-o-lantern",
				"potato",
				hid(9, "front-facing-baby-chick"),
				"rooster",
				"sheaf-of-rice",
				hid(10, "baby-chick"),
				"turkey",
				"mushroom",
				hid(11, "hatching-chick"),
				"cat",
				"cheese-wedge",
				hid(12, "baby-chick"),
				"sunflower",
				"rabbit",
			),
		],
	}),
});
