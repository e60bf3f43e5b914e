import { Level1004 } from "../../game/subLevelCode1";
import { shop } from "../kit/places";
import { television } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, later, strew } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1004, {
	row: {
		configId: 1004,
		levelName: "美女水果店",
		title: "水果里有虫！找出10条\n（电视里也有哦）",
		time: 120,
		tipType: "D",
	},
	thumb: cover("woman", { beside: "red-apple" }),
	scene: findScene({
		place: shop(),
		things: [
			strew(
				[-350, 180, 350, 460],
				68,
				4,
				"red-apple",
				hid(1, "bug"),
				"pineapple",
				"grapes",
				"banana",
				hid(2, "bug"),
				"watermelon",
				"cherries",
				"peach",
				"mango",
				"melon",
				"strawberry",
			),
			thing("tvset", television({ width: 190 })).at(-250, -30),
			thing("tv", television({ width: 190, on: true })).at(-250, -30),
			later(hid(9, "bug", -250, -20, 56)),
			person("seller", "woman", { top: "pink", clothes: "frock" }).at(20, -180).scaled(0.78),
			strew(
				[140, -150, 350, 110],
				66,
				6,
				"lemon",
				hid(3, "bug"),
				"coconut",
				"kiwi-fruit",
				"pear",
				"tangerine",
			),
			strew(
				[-350, -340, 350, -210],
				64,
				8,
				"green-apple",
				hid(4, "bug"),
				"blueberries",
				"lime",
				"basket",
				hid(5, "bug"),
				"avocado",
				"cat",
			),
			strew(
				[-360, -525, 360, -360],
				64,
				10,
				"shopping-bags",
				hid(6, "bug"),
				"tomato",
				"coin",
				"butterfly",
				"red-apple",
				hid(7, "bug"),
				"banana",
				"balance-scale",
				"melon",
				hid(8, "bug"),
				"lady-beetle",
				"peach",
				"watermelon",
				hid(10, "bug"),
				"broom",
			),
		],
	}),
});
