import { Level5046 } from "../../game/subLevelCode5/clickFindLevels";
import { snowLand } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";

export default level(Level5046, () => ({
	row: {
		configId: 5046,
		levelName: "怀旧下雪",
		title: "1980年的第一场雪，雪人也带了手机？找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("snowman", { beside: "gloves" }),
	...clickScene(Level5046, {
		marker: true,
		place: snowLand({ only: [] }),
		things: [
			hillside("#eaf4fb", [305, 170, 42, -96]),
			put("snowflake", -263, 492, 92),
			sought("无人机", "helicopter", -88, 480, 92),
			put("cloud", 83, 493, 92),
			put("dove", 258, 485, 92),
			put("hut", -263, 359, 102),
			sought("滑雪缆车", "mountain-cableway", -81, 359, 102),
			put("evergreen-tree", 81, 359, 102),
			put("evergreen-tree", 260, 359, 102),
			put("snowman", -269, 226, 106),
			sought("雪人的墨镜", "sunglasses", -144, 226, 106),
			put("sled", 1, 226, 106),
			sought("雪人的耳机", "headphone", 143, 226, 106),
			put("wood", 277, 226, 106),
			put("ewe", -292, 95, 100),
			put("bucket", -179, 95, 100),
			sought("滑雪板", "snowboarder", -62, 95, 100),
			put("broom", 49, 95, 100),
			put("red-paper-lantern", 162, 95, 100),
			sought("电磁炉", "control-knobs", 282, 95, 100),
			onlooker("p1", "boy", { clothes: "tunic", top: "blue", build: "small" }).at(-278, -192).scaled(0.79),
			onlooker("p2", "girl", { clothes: "tunic", top: "red", build: "small" }).at(-86, -192).scaled(0.79),
			onlooker("p3", "old-man", { clothes: "robe", top: "grey" }).at(102, -192).scaled(0.58),
			onlooker("p4", "woman", { clothes: "tunic", top: "purple" }).at(292, -192).scaled(0.58),
			put("scarf", -187, -68, 84),
			sought("自拍的雪人", "selfie", 17, -51, 84),
			put("gloves", 197, -59, 84),
			put("carrot", -283, -236, 92, -10),
			under(put("gloves", -189, -224, 103), sought("充电暖手宝", "battery", -189, -241, 68)),
			put("snowflake", -101, -234, 92, 10),
			sought("冰淇淋", "soft-ice-cream", 105, -223, 92, 16),
			put("socks", 196, -234, 92, 10),
			put("potato", 287, -233, 92, 10),
			put("firecracker", -294, -330, 82, 10),
			sought("运动鞋", "running-shoe", -203, -314, 82),
			put("dog", -135, -323, 82),
			sought("雪地摩托", "motorcycle", -42, -306, 82),
			put("cat", 39, -322, 82, -10),
			under(put("bucket", 129, -306, 92), sought("可乐", "cup-with-straw", 129, -321, 61), "up"),
			put("rabbit", 216, -323, 82),
			under(
				put("snowman", 289, -327, 92),
				sought("手机", "mobile-phone", 289, -342, 61),
				put("hot-beverage", 1, -216, 92),
			),
			row(-370, 370, -520, 110, "carrot", "snowman", "wood", "basket", "snowflake"),
		],
	}),
}));
