import { Level5046 } from "../../game/subLevelCode5/clickFindLevels";
import { snowLand } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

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
		place: snowLand({ only: [] }),
		things: [
			hillside("#eaf4fb", [305, 170, 42, -96]),
			put("snowflake", -263, 492, 62),
			sought("无人机", "helicopter", -88, 480, 62),
			put("cloud", 83, 493, 62),
			put("bird", 258, 485, 62),
			put("hut", -263, 345, 74),
			sought("滑雪缆车", "mountain-cableway", -81, 345, 74),
			put("evergreen-tree", 81, 345, 74),
			put("evergreen-tree", 260, 345, 74),
			put("snowman", -269, 212, 78),
			sought("雪人的墨镜", "sunglasses", -144, 212, 78),
			put("sled", 1, 212, 78),
			sought("雪人的耳机", "headphone", 143, 212, 78),
			put("wood", 277, 212, 78),
			put("ewe", -292, 84, 78),
			put("bucket", -179, 84, 78),
			sought("滑雪板", "snowboarder", -62, 84, 78),
			put("broom", 49, 84, 78),
			put("red-paper-lantern", 162, 84, 78),
			sought("暖风机", "control-knobs", 282, 84, 78),
			person("p1", "boy", { clothes: "tunic", top: "blue", build: "small" }).at(-278, -192).scaled(0.84),
			person("p2", "girl", { clothes: "tunic", top: "red", build: "small" }).at(-86, -192).scaled(0.84),
			person("p3", "old-man", { clothes: "robe", top: "grey" }).at(102, -192).scaled(0.62),
			person("p4", "woman", { clothes: "tunic", top: "purple" }).at(292, -192).scaled(0.62),
			put("scarf", -187, -68, 74),
			sought("自拍的雪人", "selfie", 17, -51, 74),
			put("gloves", 197, -59, 74),
			put("carrot", -283, -234, 74, -10),
			sought("充电暖手宝", "battery", -189, -227, 74, -10),
			put("snowflake", -101, -232, 74, 10),
			put("hot-beverage", 1, -214, 74, 10),
			sought("冰淇淋机", "soft-ice-cream", 105, -221, 74, 16),
			put("socks", 196, -232, 74, 10),
			put("potato", 287, -231, 74, 10),
			put("firecracker", -294, -328, 64, 10),
			sought("运动鞋", "running-shoe", -203, -312, 64),
			put("dog", -135, -321, 64),
			sought("雪地摩托", "motorcycle", -42, -304, 64),
			put("cat", 39, -320, 64, -10),
			sought("可乐", "cup-with-straw", 129, -309, 64, 16),
			put("rabbit", 216, -321, 64),
			sought("手机", "mobile-phone", 289, -330, 64, 10),
		],
	}),
}));
