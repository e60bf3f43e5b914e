import { Level1007 } from "../../game/subLevelCode1";
import { villageRoad } from "../kit/places";
import { table } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, put, strew } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1007, {
	row: {
		configId: 1007,
		levelName: "全村吃席",
		title: "开席啦！找出10只\n被抢走的大鸡腿",
		time: 120,
		tipType: "D",
	},
	thumb: cover("poultry-leg", { beside: "cooked-rice" }),
	scene: findScene({
		place: villageRoad(),
		things: [
			strew(
				[-350, 260, 350, 500],
				64,
				4,
				"red-paper-lantern",
				"sparkles",
				"balloon",
				"kite",
				"red-paper-lantern",
				"butterfly",
			),
			put("eagle", -60, 330, 110),
			hid(1, "poultry-leg", -36, 268, 52, 20),
			thing("table", table({ width: 420, cloth: "#e0503c" })).at(0, -130),
			strew(
				[-190, -60, 190, 10],
				62,
				2,
				"shallow-pan-of-food",
				"fish",
				hid(2, "poultry-leg"),
				"cooked-rice",
				"crab",
				"pot-of-food",
			),
			person("uncle", "man-beard", { top: "blue" }).at(-300, -190).scaled(0.66),
			person("aunt", "woman-curly-hair", { top: "orange" }).at(295, -190).scaled(0.66),
			strew(
				[-360, 60, 360, 180],
				58,
				6,
				hid(3, "poultry-leg"),
				"butterfly",
				"rooster",
				hid(4, "poultry-leg"),
				"goose",
			),
			person("grandma", "old-woman", { top: "purple" }).at(-320, -420).scaled(0.6),
			person("boy", "boy", { build: "small", top: "green" }).at(320, -425).scaled(0.72),
			strew(
				[-240, -525, 250, -250],
				62,
				15,
				"beer-mug",
				hid(5, "poultry-leg"),
				"dog",
				"watermelon",
				"peanuts",
				hid(6, "poultry-leg"),
				"lobster",
				"steaming-bowl",
				"chopsticks",
				hid(7, "poultry-leg"),
				"cat",
				"bowl-with-spoon",
				"tangerine",
				"firecracker",
				hid(8, "poultry-leg"),
				"pig",
				"carrot",
				hid(9, "poultry-leg"),
				"sake",
				"spoon",
				"hot-pepper",
				"wrapped-gift",
				hid(10, "poultry-leg"),
				"baguette-bread",
			),
		],
	}),
});
