import { Level5023 } from "../../game/subLevelCode5/clickFindLevels";
import { meadow } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";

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
			put("dove", -266, 479, 92),
			sought("滑翔伞", "parachute", -129, 496, 92),
			put("cloud", 4, 490, 92),
			put("butterfly", 135, 478, 92),
			put("kite", 277, 484, 92),
			put("deciduous-tree", -255, 359, 102),
			put("hut", -82, 359, 102),
			sought("卫星天线", "satellite-antenna", 84, 359, 102),
			put("evergreen-tree", 250, 359, 102),
			put("ox", -267, 226, 106),
			sought("牛的墨镜", "sunglasses", -142, 226, 106),
			put("cow", 2, 226, 106),
			put("horse", 129, 226, 106),
			sought("电动车", "motor-scooter", 275, 226, 106),
			put("ewe", -277, 95, 100),
			sought("盒装奶", "beverage-box", -163, 95, 100),
			put("goat", -53, 95, 100),
			put("rabbit", 52, 95, 100),
			sought("快递车", "delivery-truck", 161, 95, 100),
			put("sunflower", 286, 95, 100),
			onlooker("p1", "boy", { clothes: "tunic", top: "sky", build: "small" }).at(-278, -192).scaled(0.79),
			onlooker("p2", "old-man", { clothes: "tunic", top: "brown" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "girl", { clothes: "frock", top: "pink", build: "small" }).at(102, -192).scaled(0.79),
			onlooker("p4", "man-farmer", { top: "green" }).at(292, -192).scaled(0.58),
			put("ox", -179, -57, 84, 10),
			sought("牛的金牌", "sports-medal", 16, -48, 84, 10),
			put("flute", 189, -53, 84, -10),
			sought("牛的蓝牙", "headphone", -202, -227, 92, -10),
			put("mushroom", -100, -229, 92),
			put("cow", 1, -215, 92, 10),
			sought("自拍", "selfie", 98, -219, 92),
			put("frog", 192, -220, 92, -10),
			put("hibiscus", 282, -242, 92, 10),
			put("rock", -298, -312, 82),
			sought("汉堡", "hamburger", -215, -327, 82, 16),
			put("snail", -137, -307, 82, -10),
			put("basket", -43, -308, 82, 10),
			under(put("ox", 33, -310, 92), sought("电池", "battery", 33, -325, 61), put("herb", -287, -233, 92)),
			put("hedgehog", 123, -327, 82),
			sought("滑板", "skateboard", 205, -333, 82),
			put("worm", 305, -325, 82, 16),
			row(-370, 370, -520, 110, "tulip", "mushroom", "goat", "sunflower", "basket"),
		],
	}),
}));
