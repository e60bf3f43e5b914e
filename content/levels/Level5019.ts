import { Level5019 } from "../../game/subLevelCode5/clickFindLevels";
import { farm } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

export default level(Level5019, () => ({
	row: {
		configId: 5019,
		levelName: "怀旧喂猪",
		title: "1978年的猪圈，猪比人先富起来了？找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("pig", { beside: "bucket" }),
	...clickScene(Level5019, {
		place: farm({ only: [] }),
		things: [
			hillside("#b9b06a", [305, 170, 42, -96]),
			put("bird", -275, 485, 62),
			put("cloud", -145, 482, 62),
			sought("卫星", "satellite", 3, 487, 62),
			put("butterfly", 143, 484, 62),
			put("kite", 264, 469, 62),
			put("ear-of-corn", -257, 345, 74),
			sought("电子屏", "television", -93, 345, 74),
			put("hut", 77, 345, 74),
			put("rooster", 248, 345, 74),
			put("axe", -278, 212, 78),
			sought("太阳镜", "sunglasses", -134, 212, 78),
			put("sheaf-of-rice", 8, 212, 78),
			sought("自拍", "selfie", 127, 212, 78),
			put("basket", 278, 212, 78),
			put("pig", -289, 84, 78),
			sought("猪的跑车", "racing-car", -176, 84, 78),
			put("wood", -50, 84, 78),
			put("chicken", 60, 84, 78),
			put("bucket", 173, 84, 78),
			sought("披萨", "pizza", 281, 84, 78),
			person("p1", "man-farmer", { clothes: "overalls", top: "blue" }).at(-278, -192).scaled(0.62),
			person("p2", "woman", { clothes: "apron", top: "red" }).at(-86, -192).scaled(0.62),
			person("p3", "girl", { top: "yellow", build: "small" }).at(102, -192).scaled(0.84),
			person("p4", "old-man", { clothes: "tunic", top: "grey" }).at(292, -192).scaled(0.62),
			put("pig-face", -176, -59, 74, 10),
			sought("猪的香水", "lotion-bottle", -1, -53, 74),
			put("pig", 190, -65, 74, 16),
			put("boar", -295, -224, 74),
			sought("汉堡", "hamburger", -201, -229, 74, -10),
			put("potato", -99, -223, 74, 16),
			put("leafy-green", 7, -235, 74),
			sought("猪的耳机", "headphone", 97, -217, 74),
			put("carrot", 195, -232, 74, -10),
			put("pig", 292, -222, 74),
			put("cooked-rice", -296, -322, 64),
			sought("充电宝", "battery", -204, -309, 64, 10),
			put("goose", -129, -320, 64),
			sought("信用卡", "credit-card", -42, -320, 64),
			put("dog", 36, -315, 64, -10),
			sought("快递", "package", 128, -329, 64, -10),
			put("worm", 219, -326, 64, 16),
			sought("可乐", "cup-with-straw", 300, -315, 64),
		],
	}),
}));
