import { Level5023 } from "../../game/subLevelCode5/clickFindLevels";
import { meadow } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

export default level(Level5023, () => ({
	row: {
		configId: 5023,
		levelName: "怀旧放牛",
		title: "1979年的山坡，牛也跟上了时代？找出12样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("ox", { beside: "flute" }),
	...clickScene(Level5023, {
		place: meadow({ only: [] }),
		things: [
			hillside("#9ccf7a", [305, 170, 42, -96]),
			put("bird", -266, 479, 62),
			sought("滑翔伞", "parachute", -129, 496, 62),
			put("cloud", 4, 490, 62),
			put("butterfly", 135, 478, 62),
			put("kite", 277, 484, 62),
			put("deciduous-tree", -255, 345, 74),
			put("hut", -82, 345, 74),
			sought("风车电站", "satellite-antenna", 84, 345, 74),
			put("evergreen-tree", 250, 345, 74),
			put("ox", -267, 212, 78),
			sought("牛的墨镜", "sunglasses", -142, 212, 78),
			put("cow", 2, 212, 78),
			put("horse", 129, 212, 78),
			sought("电动车", "motor-scooter", 275, 212, 78),
			put("ewe", -277, 84, 78),
			sought("牛奶机", "beverage-box", -163, 84, 78),
			put("goat", -53, 84, 78),
			put("rabbit", 52, 84, 78),
			sought("房车", "delivery-truck", 161, 84, 78),
			put("sunflower", 286, 84, 78),
			person("p1", "boy", { clothes: "tunic", top: "sky", build: "small" }).at(-278, -192).scaled(0.84),
			person("p2", "old-man", { clothes: "tunic", top: "brown" }).at(-86, -192).scaled(0.62),
			person("p3", "girl", { clothes: "frock", top: "pink", build: "small" }).at(102, -192).scaled(0.84),
			person("p4", "man-farmer", { top: "green" }).at(292, -192).scaled(0.62),
			put("ox", -179, -57, 74, 10),
			sought("牛的项链", "sports-medal", 16, -48, 74, 10),
			put("flute", 189, -53, 74, -10),
			put("herb", -287, -231, 74, 16),
			sought("牛的蓝牙", "headphone", -202, -225, 74, -10),
			put("mushroom", -100, -227, 74),
			put("cow", 1, -213, 74, 10),
			sought("自拍", "selfie", 98, -217, 74),
			put("frog", 192, -218, 74, -10),
			put("hibiscus", 282, -240, 74, 10),
			put("rock", -298, -310, 64),
			sought("汉堡", "hamburger", -215, -325, 64, 16),
			put("snail", -137, -305, 64, -10),
			put("basket", -43, -306, 64, 10),
			sought("电池", "battery", 33, -313, 64),
			put("hedgehog", 123, -325, 64),
			sought("滑板", "skateboard", 205, -331, 64),
			put("worm", 305, -323, 64, 16),
		],
	}),
}));
