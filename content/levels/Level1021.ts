import { Level1021 } from "../../game/subLevelCode1";
import { schoolYard } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, put, strew } from "../scene/findScene";
import { person } from "../scene/people";

export default level(Level1021, {
	row: {
		configId: 1021,
		levelName: "上学找人",
		title: "上课铃响了\n找出躲着的10个同学",
		time: 120,
		tipType: "D",
		lists: ["最新关卡", "主编推荐"],
	},
	thumb: cover("school", { beside: "backpack" }),
	scene: findScene({
		place: schoolYard(),
		things: [
			strew([-350, 330, 350, 510], 62, 6, "bird", "cloud", "kite", "balloon", "airplane", "bell"),
			hid(1, "boy", -255, 190, 84),
			hid(2, "girl", 250, 205, 82),
			put("deciduous-tree", -300, 20, 210),
			hid(3, "child", -215, 40, 76, -14),
			put("evergreen-tree", 305, 10, 200),
			hid(4, "boy", 225, 10, 76, 12),
			person("teacher", "old-woman", { top: "purple", clothes: "suit" }).at(0, -150).scaled(0.7),
			strew(
				[-350, -270, 350, -170],
				66,
				3,
				"soccer-ball",
				"bicycle",
				hid(5, "girl"),
				"basketball",
				"backpack",
				"kick-scooter",
			),
			hid(6, "child", -285, -330, 84),
			put("package", -285, -385, 120),
			hid(7, "boy", 275, -335, 84),
			put("wastebasket", 275, -390, 120),
			strew([-190, -430, 190, -300], 62, 8, "books", "alarm-clock", hid(8, "girl"), "pencil", "abacus"),
			strew(
				[-360, -525, 360, -440],
				64,
				9,
				"red-apple",
				hid(9, "child"),
				"straight-ruler",
				"badminton",
				"notebook",
				"dog",
				hid(10, "boy"),
				"lollipop",
				"paintbrush",
				"globe-showing-asia-australia",
			),
			strew([-120, 30, 120, 190], 58, 2, "school", "trumpet", "clipboard"),
			strew([-360, 230, 360, 300], 54, 12, "butterfly", "honeybee", "megaphone", "leaf-fluttering-in-wind"),
		],
	}),
});
