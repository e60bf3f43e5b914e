import { Level5041 } from "../../game/subLevelCode5/clickFindLevels";
import { courtyard } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";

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
		marker: true,
		place: courtyard({ only: [] }),
		things: [
			hillside("#c9a98a", [305, 170, 42, -96]),
			put("kite", -247, 490, 92),
			sought("无人机", "helicopter", -86, 495, 92),
			put("dove", 88, 485, 92),
			put("cloud", 264, 477, 92),
			put("ear-of-corn", -258, 359, 102),
			sought("电磁炉", "control-knobs", -86, 359, 102),
			put("red-paper-lantern", 80, 359, 102),
			put("hut", 261, 359, 102),
			put("broom", -269, 226, 106),
			sought("充电宝", "battery", -138, 226, 106),
			put("pig", 5, 226, 106),
			sought("遥控车", "racing-car", 135, 226, 106),
			put("axe", 271, 226, 106),
			put("sheaf-of-rice", -280, 95, 100),
			put("boar", -165, 95, 100),
			sought("猪脸识别", "camera-with-flash", -50, 95, 100),
			put("basket", 53, 95, 100),
			put("bucket", 170, 95, 100),
			sought("快递", "package", 284, 95, 100),
			onlooker("p1", "girl", { clothes: "tunic", top: "red", build: "small" }).at(-278, -192).scaled(0.79),
			onlooker("p2", "old-woman", { clothes: "apron", top: "navy" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "man", { top: "white" }).at(102, -192).scaled(0.58),
			onlooker("p4", "boy", { top: "yellow", build: "small" }).at(292, -192).scaled(0.79),
			put("pig", -190, -74, 84),
			sought("手机喂猪", "mobile-phone", 11, -60, 84, -10),
			put("pig", 194, -48, 84),
			under(put("basket", -196, -214, 103), sought("热狗", "hot-dog", -196, -231, 68)),
			put("potato", -101, -242, 92),
			put("chicken", 9, -235, 92, 10),
			under(
				put("pig", 96, -217, 103),
				sought("猪的电脑", "laptop", 96, -234, 68),
				put("leafy-green", -282, -239, 92),
			),
			put("egg", 189, -238, 92, 16),
			put("cucumber", 289, -221, 92, 16),
			put("goose", -296, -334, 82, 10),
			sought("耳机", "headphone", -213, -332, 82),
			put("dog", -135, -306, 82),
			sought("自拍", "selfie", -35, -317, 82, 10),
			put("rooster", 51, -311, 82),
			under(put("bucket", 131, -314, 92), sought("薯条", "french-fries", 131, -329, 61), "up"),
			put("worm", 208, -313, 82, 16),
			sought("溜冰鞋", "roller-skate", 298, -319, 82, 10),
			row(-370, 370, -520, 110, "baby-bottle", "carrot", "pig", "leafy-green", "basket"),
		],
	}),
}));
