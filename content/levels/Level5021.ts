import { Level5021 } from "../../game/subLevelCode5/clickFindLevels";
import { courtyard } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";

export default level(Level5021, () => ({
	row: {
		configId: 5021,
		levelName: "怀旧吃饭",
		title: "1985年，一大家子吃晚饭。谁点了外卖？找出12样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("cooked-rice", { beside: "chopsticks" }),
	...clickScene(Level5021, {
		place: courtyard({ time: "dusk", only: [] }),
		things: [
			hillside("#c9a98a", [305, 170, 42, -96]),
			put("crescent-moon", -246, 487, 92),
			sought("无人机", "helicopter", -78, 478, 92),
			put("glowing-star", 76, 485, 92),
			put("dove", 252, 477, 92),
			put("red-paper-lantern", -257, 359, 102),
			put("ear-of-corn", -83, 359, 102),
			sought("电脑", "desktop-computer", 94, 359, 102),
			put("garlic", 258, 359, 102),
			put("hot-pepper", -275, 226, 106),
			sought("路由器", "wireless", -142, 226, 106),
			put("framed-picture", 3, 226, 106),
			sought("监控", "video-camera", 128, 226, 106),
			put("basket", 274, 226, 106),
			put("pot-of-food", -284, 95, 100),
			put("teapot", -167, 95, 100),
			sought("披萨", "pizza", -64, 95, 100),
			put("bucket", 56, 95, 100),
			put("broom", 162, 95, 100),
			sought("光盘", "optical-disk", 290, 95, 100),
			onlooker("p1", "old-woman", { clothes: "apron", top: "purple" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "man", { top: "white" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "girl", { top: "yellow", build: "small" }).at(102, -192).scaled(0.79),
			onlooker("p4", "old-man", { clothes: "tunic", top: "navy" }).at(292, -192).scaled(0.58),
			put("cooked-rice", -186, -65, 84),
			sought("手机", "mobile-phone", 12, -54, 84, 16),
			put("steaming-bowl", 204, -74, 84),
			put("dumpling", -286, -237, 92),
			under(
				put("dumpling", -187, -234, 103),
				sought("寿司", "sushi", -187, -251, 68),
				put("chopsticks", -293, -323, 82),
			),
			put("egg", -91, -232, 92, 16),
			put("cucumber", 7, -227, 92, 10),
			sought("汉堡", "hamburger", 88, -240, 92),
			put("poultry-leg", 187, -222, 92, -10),
			put("leafy-green", 294, -236, 92, 10),
			under(put("pot-of-food", -205, -301, 92), sought("外卖", "takeout-box", -205, -316, 61), "up"),
			put("spoon", -126, -316, 82),
			put("cat", -44, -327, 82, -10),
			sought("咖啡", "hot-beverage", 41, -316, 82, 10),
			put("dog", 120, -311, 82),
			under(put("newspaper", 213, -317, 92), sought("信用卡", "credit-card", 213, -332, 61)),
			put("peanuts", 290, -327, 82, 16),
			row(-370, 370, -520, 110, "watermelon", "leafy-green", "basket", "cucumber", "teapot"),
		],
	}),
}));
