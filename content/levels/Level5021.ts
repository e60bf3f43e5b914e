import { Level5021 } from "../../game/subLevelCode5/clickFindLevels";
import { courtyard } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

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
			put("crescent-moon", -246, 487, 62),
			sought("无人机", "helicopter", -78, 478, 62),
			put("glowing-star", 76, 485, 62),
			put("bird", 252, 477, 62),
			put("red-paper-lantern", -257, 345, 74),
			put("ear-of-corn", -83, 345, 74),
			sought("空调", "snowflake", 94, 345, 74),
			put("garlic", 258, 345, 74),
			put("hot-pepper", -275, 212, 78),
			sought("路由器", "wireless", -142, 212, 78),
			put("framed-picture", 3, 212, 78),
			sought("监控", "video-camera", 128, 212, 78),
			put("basket", 274, 212, 78),
			put("pot-of-food", -284, 84, 78),
			put("teapot", -167, 84, 78),
			sought("披萨", "pizza", -64, 84, 78),
			put("bucket", 56, 84, 78),
			put("broom", 162, 84, 78),
			sought("扫地机", "optical-disk", 290, 84, 78),
			person("p1", "old-woman", { clothes: "apron", top: "purple" }).at(-278, -192).scaled(0.62),
			person("p2", "man", { top: "white" }).at(-86, -192).scaled(0.62),
			person("p3", "girl", { top: "yellow", build: "small" }).at(102, -192).scaled(0.84),
			person("p4", "old-man", { clothes: "tunic", top: "navy" }).at(292, -192).scaled(0.62),
			put("cooked-rice", -186, -65, 74),
			sought("手机支架", "mobile-phone", 12, -54, 74, 16),
			put("steaming-bowl", 204, -74, 74),
			put("dumpling", -286, -235, 74),
			sought("寿司", "sushi", -187, -237, 74),
			put("egg", -91, -230, 74, 16),
			put("cucumber", 7, -225, 74, 10),
			sought("汉堡", "hamburger", 88, -238, 74),
			put("poultry-leg", 187, -220, 74, -10),
			put("leafy-green", 294, -234, 74, 10),
			put("chopsticks", -293, -321, 64),
			sought("外卖", "takeout-box", -205, -304, 64),
			put("spoon", -126, -314, 64),
			put("cat", -44, -325, 64, -10),
			sought("咖啡", "hot-beverage", 41, -314, 64, 10),
			put("dog", 120, -309, 64),
			sought("信用卡", "credit-card", 213, -320, 64, 10),
			put("peanuts", 290, -325, 64, 16),
		],
	}),
}));
