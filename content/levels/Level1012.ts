import { Level1012 } from "../../game/subLevelCode1";
import { park } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, strew } from "../scene/findScene";
import { person } from "../scene/people";

export default level(Level1012, {
	row: { configId: 1012, levelName: "找狗狗", title: "狗狗大逃亡！\n找出10只狗狗", time: 120, tipType: "D" },
	thumb: cover("dog-face", { beside: "paw-prints" }),
	scene: findScene({
		place: park(),
		things: [
			strew([-350, 330, 350, 510], 62, 4, "bird", "kite", "cloud", "balloon", "butterfly", "dove"),
			strew([-350, 40, 350, 230], 78, 5, "chipmunk", hid(1, "poodle"), "owl", "cat", hid(2, "dog"), "parrot"),
			person("keeper", "man-farmer", { top: "green" }).at(-290, -200).scaled(0.66),
			person("lady", "woman-blonde-hair", { top: "pink", clothes: "frock" }).at(290, -200).scaled(0.66),
			strew(
				[-220, -290, 220, -100],
				78,
				6,
				"rabbit",
				hid(3, "guide-dog"),
				"fox",
				hid(4, "dog-face"),
				"raccoon",
				"sandwich",
				hid(5, "poodle"),
			),
			strew(
				[-360, -520, 360, -320],
				76,
				10,
				"cat",
				hid(6, "service-dog"),
				"hedgehog",
				"wolf",
				hid(7, "dog"),
				"hamster",
				"mushroom",
				"pig",
				hid(8, "dog-face"),
				"soccer-ball",
				"goose",
				"monkey",
				hid(9, "poodle"),
				"badger",
				"basket",
				hid(10, "guide-dog"),
				"chicken",
				"tulip",
				"beaver",
				"ewe",
				"skunk",
				"koala",
			),
		],
	}),
});
