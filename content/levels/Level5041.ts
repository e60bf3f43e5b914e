import { Level5041 } from "../../game/subLevelCode5/clickFindLevels";
import { courtyard } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

export default level(Level5041, () => ({
	row: {
		configId: 5041,
		levelName: "怀旧养猪",
		title: "1981年，娃娃也要养猪。哪些东西来早了？找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("boar", { beside: "ear-of-corn" }),
	...clickScene(Level5041, {
		place: courtyard({ only: [] }),
		things: [
			hillside("#c9a98a", [305, 170, 42, -96]),
			put("kite", -247, 490, 62),
			sought("热气球", "balloon", -86, 495, 62),
			put("bird", 88, 485, 62),
			put("cloud", 264, 477, 62),
			put("ear-of-corn", -258, 345, 74),
			sought("电子秤", "control-knobs", -86, 345, 74),
			put("red-paper-lantern", 80, 345, 74),
			put("hut", 261, 345, 74),
			put("broom", -269, 212, 78),
			sought("太阳能", "battery", -138, 212, 78),
			put("pig", 5, 212, 78),
			sought("拖拉机模型", "racing-car", 135, 212, 78),
			put("axe", 271, 212, 78),
			put("sheaf-of-rice", -280, 84, 78),
			put("boar", -165, 84, 78),
			sought("猪脸识别", "camera-with-flash", -50, 84, 78),
			put("basket", 53, 84, 78),
			put("bucket", 170, 84, 78),
			sought("冰箱", "package", 284, 84, 78),
			person("p1", "girl", { clothes: "tunic", top: "red", build: "small" }).at(-278, -192).scaled(0.84),
			person("p2", "old-woman", { clothes: "apron", top: "navy" }).at(-86, -192).scaled(0.62),
			person("p3", "man", { top: "white" }).at(102, -192).scaled(0.62),
			person("p4", "boy", { top: "yellow", build: "small" }).at(292, -192).scaled(0.84),
			put("pig", -190, -74, 74),
			sought("手机喂猪", "mobile-phone", 11, -60, 74, -10),
			put("pig", 194, -48, 74),
			put("leafy-green", -282, -237, 74, 16),
			sought("热狗", "hot-dog", -196, -217, 74),
			put("potato", -101, -240, 74),
			put("chicken", 9, -233, 74, 10),
			sought("猪的平板", "laptop", 96, -220, 74, 10),
			put("egg", 189, -236, 74, 16),
			put("cucumber", 289, -219, 74, 16),
			put("goose", -296, -332, 64, 10),
			sought("耳机", "headphone", -213, -330, 64),
			put("dog", -135, -304, 64),
			sought("泡泡糖", "lollipop", -35, -315, 64, 10),
			put("rooster", 51, -309, 64),
			sought("快餐", "french-fries", 131, -317, 64),
			put("worm", 208, -311, 64, 16),
			sought("溜冰鞋", "roller-skate", 298, -317, 64, 10),
		],
	}),
}));
