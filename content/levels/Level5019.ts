import { Level5019 } from "../../game/subLevelCode5/clickFindLevels";
import { farm } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";

export default level(Level5019, () => ({
	row: {
		configId: 5019,
		levelName: "怀旧喂猪",
		title: "1978年，猪圈先富起来了？\n找出13样不该有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("pig", { beside: "bucket" }),
	...clickScene(Level5019, {
		marker: true,
		place: farm({ only: [] }),
		things: [
			hillside("#b9b06a", [305, 170, 42, -96]),
			put("dove", -275, 485, 92),
			put("cloud", -145, 482, 92),
			sought("卫星", "satellite", 3, 487, 92),
			put("butterfly", 143, 484, 92),
			put("kite", 264, 469, 92),
			put("ear-of-corn", -257, 359, 102),
			sought("电脑", "desktop-computer", -93, 359, 102),
			put("hut", 77, 359, 102),
			put("rooster", 248, 359, 102),
			sought("太阳镜", "sunglasses", -134, 226, 106),
			put("sheaf-of-rice", 8, 226, 106),
			sought("自拍", "selfie", 127, 226, 106),
			put("basket", 278, 226, 106),
			put("pig", -289, 95, 100),
			sought("猪的跑车", "racing-car", -176, 95, 100),
			put("wood", -50, 95, 100),
			put("chicken", 60, 95, 100),
			put("bucket", 173, 95, 100),
			sought("披萨", "pizza", 281, 95, 100),
			onlooker("p1", "man-farmer", { clothes: "overalls", top: "blue" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "woman", { clothes: "apron", top: "red" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "girl", { top: "yellow", build: "small" }).at(102, -192).scaled(0.79),
			onlooker("p4", "old-man", { clothes: "tunic", top: "grey" }).at(292, -192).scaled(0.58),
			put("pig-face", -176, -59, 84, 10),
			sought("猪的香水", "lotion-bottle", -1, -53, 84),
			put("pig", 190, -65, 84, 16),
			put("boar", -295, -226, 92),
			sought("汉堡", "hamburger", -201, -231, 92, -10),
			put("potato", -99, -225, 92, 16),
			put("leafy-green", 7, -237, 92),
			sought("猪的耳机", "headphone", 97, -219, 92),
			put("carrot", 195, -234, 92, -10),
			put("pig", 292, -224, 92),
			put("cooked-rice", -296, -324, 82),
			under(put("bucket", -204, -306, 92), sought("充电宝", "battery", -204, -321, 61), "up"),
			put("goose", -129, -322, 82),
			under(put("cooked-rice", -42, -317, 92), sought("信用卡", "credit-card", -42, -332, 61)),
			put("dog", 36, -317, 82, -10),
			sought("快递", "package", 128, -331, 82, -10),
			put("worm", 219, -328, 82, 16),
			under(
				put("wood", 300, -312, 92),
				sought("可乐", "cup-with-straw", 300, -327, 61),
				put("axe", -278, 226, 106),
			),
			row(-370, 370, -520, 110, "leafy-green", "bucket", "pig", "carrot", "ear-of-corn"),
		],
	}),
}));
