import { Level1022 } from "../../game/subLevelCode1";
import { villageRoad } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, put, strew } from "../scene/findScene";
import { person } from "../scene/people";

export default level(Level1022, {
	row: {
		configId: 1022,
		levelName: "乡村找人",
		title: "村长喊吃饭啦\n找出躲着的10个村民",
		time: 120,
		tipType: "D",
		lists: ["最新关卡", "主编推荐"],
	},
	thumb: cover("house-with-garden", { beside: "old-man" }),
	scene: findScene({
		place: villageRoad({ time: "dusk" }),
		things: [
			strew([-350, 330, 350, 510], 62, 3, "bird", "bat", "cloud", "kite", "owl"),
			hid(1, "old-man", -250, 230, 78),
			hid(2, "woman", 230, 220, 78, 10),
			put("hut", -255, 40, 230),
			hid(3, "man-beard", -130, 40, 76),
			put("deciduous-tree", 290, 20, 220),
			hid(4, "old-woman", 205, 20, 76),
			person("chief", "man-white-hair", { top: "brown" }).at(0, -190).scaled(0.7),
			put("tractor", -270, -190, 170),
			hid(5, "boy", -175, -150, 72),
			put("cow", 260, -190, 150),
			hid(6, "man", 172, -150, 72),
			strew(
				[-350, -370, 350, -270],
				68,
				4,
				"pig",
				hid(7, "girl"),
				"sheaf-of-rice",
				"rooster",
				"bucket",
				hid(8, "old-man"),
				"goose",
			),
			strew(
				[-360, -525, 360, -390],
				64,
				5,
				"ear-of-corn",
				"dog",
				hid(9, "woman-curly-hair"),
				"carrot",
				"cat",
				"basket",
				"potato",
				"jack-o-lantern",
				hid(10, "man-bald"),
				"mushroom",
				"hot-pepper",
				"axe",
				"leafy-green",
				"goat",
			),
			strew(
				[-90, 70, 150, 200],
				56,
				6,
				"butterfly",
				"sunflower",
				"honeybee",
				"tulip",
				"cricket",
				"sunflower",
			),
		],
	}),
});
