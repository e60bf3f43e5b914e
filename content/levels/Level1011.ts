import { Level1011 } from "../../game/subLevelCode1";
import { playground } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, put, strew } from "../scene/findScene";
import { person } from "../scene/people";

export default level(Level1011, {
	row: {
		configId: 1011,
		levelName: "游乐园",
		title: "疯玩一天，找出10支\n掉下来的冰淇淋",
		time: 120,
		tipType: "D",
	},
	thumb: cover("ferris-wheel", { beside: "soft-ice-cream" }),
	scene: findScene({
		place: playground(),
		things: [
			put("ferris-wheel", -215, 250, 270),
			put("roller-coaster", 215, 230, 250),
			strew(
				[-350, 380, 350, 520],
				60,
				2,
				"balloon",
				hid(1, "soft-ice-cream"),
				"bird",
				"balloon",
				"kite",
				"cloud",
			),
			put("carousel-horse", -20, 10, 170),
			put("circus-tent", 300, 20, 170),
			hid(2, "soft-ice-cream", -165, -40, 58),
			hid(3, "soft-ice-cream", 120, 40, 54, 16),
			put("party-popper", -330, 60, 66),
			person("clown", "man-juggling", { top: "purple" }).at(-290, -230).scaled(0.66),
			person("mother", "woman", { top: "teal", clothes: "frock" }).at(180, -220).scaled(0.64),
			person("girl", "girl", { build: "small", top: "pink" }).at(295, -240).scaled(0.7),
			strew(
				[-220, -320, 130, -190],
				62,
				12,
				"teddy-bear",
				hid(4, "soft-ice-cream"),
				"popcorn",
				"soccer-ball",
				hid(5, "soft-ice-cream"),
				"dog",
			),
			strew(
				[-360, -525, 360, -340],
				62,
				13,
				"lollipop",
				hid(6, "soft-ice-cream"),
				"yo-yo",
				"camera",
				"french-fries",
				hid(7, "soft-ice-cream"),
				"rabbit",
				"cup-with-straw",
				"ticket",
				"mirror-ball",
				hid(8, "soft-ice-cream"),
				"kick-scooter",
				"parrot",
				hid(9, "soft-ice-cream"),
				"sunglasses",
				"hot-dog",
				"puzzle-piece",
				hid(10, "soft-ice-cream"),
				"backpack",
			),
		],
	}),
});
