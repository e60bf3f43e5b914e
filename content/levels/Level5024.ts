import { Level5024 } from "../../game/subLevelCode5/clickFindLevels";
import { villageRoad } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";

export default level(Level5024, () => ({
	row: {
		configId: 5024,
		levelName: "怀旧烤玉米",
		title: "1984年，烤玉米真香！\n混进来什么？找出12样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("ear-of-corn", { beside: "fire" }),
	...clickScene(Level5024, {
		marker: true,
		place: villageRoad({ time: "dusk", only: [] }),
		things: [
			hillside("#c2b06a", [305, 170, 42, -96]),
			put("crescent-moon", -249, 480, 92),
			sought("人造卫星", "satellite", -81, 470, 92),
			put("glowing-star", 77, 477, 92),
			put("bat", 263, 473, 92),
			put("evergreen-tree", -249, 359, 102),
			sought("电脑", "desktop-computer", -87, 359, 102),
			put("hut", 85, 359, 102),
			put("deciduous-tree", 261, 359, 102),
			put("ear-of-corn", -270, 226, 106),
			sought("玉米味冰淇淋", "soft-ice-cream", -143, 226, 106),
			put("sheaf-of-rice", 3, 226, 106),
			sought("爆米花", "popcorn", 136, 226, 106),
			put("ear-of-corn", 269, 226, 106),
			put("wood", -287, 95, 100),
			put("fire", -176, 95, 100),
			under(
				put("fire", -58, 101, 112),
				sought("电磁炉", "control-knobs", -58, 82, 74),
				put("bucket", 56, 95, 100),
			),
			put("axe", 178, 95, 100),
			sought("机器人", "robot", 291, 95, 100),
			onlooker("p1", "girl", { top: "red", build: "small" }).at(-278, -192).scaled(0.79),
			onlooker("p2", "boy", { top: "blue", build: "small" }).at(-86, -192).scaled(0.79),
			onlooker("p3", "old-woman", { clothes: "apron", top: "purple" }).at(102, -192).scaled(0.58),
			onlooker("p4", "boy", { top: "orange", build: "small" }).at(292, -192).scaled(0.79),
			put("ear-of-corn", -184, -54, 84, 10),
			sought("自拍", "selfie", 15, -49, 84, -10),
			put("fire", 193, -72, 84, 10),
			put("potato", -298, -234, 92),
			sought("可乐", "cup-with-straw", -198, -234, 92),
			put("roasted-sweet-potato", -97, -237, 92, -10),
			put("ear-of-corn", -3, -228, 92, 10),
			sought("手机", "mobile-phone", 91, -241, 92),
			put("fish", 187, -219, 92),
			put("frog", 292, -230, 92),
			put("thong-sandal", -294, -308, 82, -10),
			under(put("leafy-green", -219, -307, 92), sought("玉米卷", "taco", -219, -322, 61)),
			put("cricket", -125, -306, 82, 16),
			put("dog", -47, -309, 82),
			under(put("basket", 48, -329, 92), sought("耳机", "headphone", 48, -344, 61), "up"),
			put("cat", 124, -325, 82, -10),
			sought("游戏机", "video-game", 218, -326, 82, 10),
			put("wood", 305, -317, 82),
			row(-370, 370, -520, 110, "ear-of-corn", "wood", "potato", "basket", "hut"),
		],
	}),
}));
