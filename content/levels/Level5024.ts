import { Level5024 } from "../../game/subLevelCode5/clickFindLevels";
import { villageRoad } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

export default level(Level5024, () => ({
	row: {
		configId: 5024,
		levelName: "怀旧烤玉米",
		title: "1984年的田边，烤玉米真香。混进来什么？找出12样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("ear-of-corn", { beside: "fire" }),
	...clickScene(Level5024, {
		place: villageRoad({ time: "dusk", only: [] }),
		things: [
			hillside("#c2b06a", [305, 170, 42, -96]),
			put("crescent-moon", -249, 480, 62),
			sought("人造卫星", "satellite", -81, 470, 62),
			put("glowing-star", 77, 477, 62),
			put("bat", 263, 473, 62),
			put("evergreen-tree", -249, 345, 74),
			sought("大屏幕", "television", -87, 345, 74),
			put("hut", 85, 345, 74),
			put("deciduous-tree", 261, 345, 74),
			put("ear-of-corn", -270, 212, 78),
			sought("玉米味冰淇淋", "soft-ice-cream", -143, 212, 78),
			put("sheaf-of-rice", 3, 212, 78),
			sought("爆米花", "popcorn", 136, 212, 78),
			put("ear-of-corn", 269, 212, 78),
			put("wood", -287, 84, 78),
			put("fire", -176, 84, 78),
			sought("微波炉", "control-knobs", -58, 84, 78),
			put("bucket", 56, 84, 78),
			put("axe", 178, 84, 78),
			sought("电吹风", "wind-face", 291, 84, 78),
			person("p1", "girl", { top: "red", build: "small" }).at(-278, -192).scaled(0.84),
			person("p2", "boy", { top: "blue", build: "small" }).at(-86, -192).scaled(0.84),
			person("p3", "old-woman", { clothes: "apron", top: "purple" }).at(102, -192).scaled(0.62),
			person("p4", "boy", { top: "orange", build: "small" }).at(292, -192).scaled(0.84),
			put("ear-of-corn", -184, -54, 74, 10),
			sought("打火机", "flashlight", 15, -49, 74, -10),
			put("fire", 193, -72, 74, 10),
			put("potato", -298, -232, 74),
			sought("罐装可乐", "canned-food", -198, -232, 74),
			put("roasted-sweet-potato", -97, -235, 74, -10),
			put("ear-of-corn", -3, -226, 74, 10),
			sought("手机", "mobile-phone", 91, -239, 74),
			put("fish", 187, -217, 74),
			put("frog", 292, -228, 74),
			put("thong-sandal", -294, -306, 64, -10),
			sought("玉米卷", "taco", -219, -310, 64),
			put("cricket", -125, -304, 64, 16),
			put("dog", -47, -307, 64),
			sought("耳机", "headphone", 48, -332, 64, 10),
			put("cat", 124, -323, 64, -10),
			sought("充气船", "ring-buoy", 218, -324, 64, 10),
			put("wood", 305, -315, 64),
		],
	}),
}));
