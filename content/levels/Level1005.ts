import { Level1005 } from "../../game/subLevelCode1";
import { busStation } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, put, strew } from "../scene/findScene";
import { person } from "../scene/people";

export default level(Level1005, {
	row: {
		configId: 1005,
		levelName: "赶大巴车",
		title: "大巴要开了！\n找齐10件行李箱",
		time: 120,
		tipType: "D",
	},
	thumb: cover("bus", { beside: "luggage" }),
	scene: findScene({
		place: busStation(),
		things: [
			put("bus", -60, -20, 300),
			strew([-350, 250, 350, 500], 66, 3, "bird", "cloud", "balloon", "kite", "airplane"),
			hid(1, "luggage", -130, 92, 62, 6),
			hid(2, "luggage", 235, 190, 56, -10),
			person("driver", "man-police-officer", { top: "navy" }).at(-300, -210).scaled(0.62),
			person("student", "man-student", { top: "green" }).at(210, -200).scaled(0.64),
			person("lady", "woman-red-hair", { top: "pink", clothes: "frock" }).at(310, -215).scaled(0.64),
			strew(
				[-230, -310, 160, -190],
				62,
				5,
				"backpack",
				hid(3, "luggage"),
				"umbrella",
				"handbag",
				hid(4, "luggage"),
				"dog",
				"shopping-bags",
			),
			person("grandpa", "old-man", { top: "brown" }).at(-310, -420).scaled(0.6),
			person("girl", "girl", { build: "small", top: "yellow" }).at(320, -425).scaled(0.7),
			strew(
				[-240, -525, 260, -330],
				62,
				12,
				hid(5, "luggage"),
				"guitar",
				"package",
				"teddy-bear",
				hid(6, "luggage"),
				"alarm-clock",
				"hot-beverage",
				"newspaper",
				hid(7, "luggage"),
				"camera",
				"bento-box",
				"top-hat",
				hid(8, "luggage"),
				"cat",
				"soccer-ball",
				"banana",
				hid(9, "luggage"),
				"sunglasses",
				"bubble-tea",
				"ticket",
			),
			hid(10, "luggage", -338, 150, 56, 14),
		],
	}),
});
