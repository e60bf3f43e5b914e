import { Level5050 } from "../../game/subLevelCode5/clickFindLevels";
import { kitchen } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row, wallBoards } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";

export default level(Level5050, () => ({
	row: {
		configId: 5050,
		levelName: "怀旧炼油渣",
		title: "1976年，炼猪油最香！\n找出13样不该有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("cooking", { beside: "pig" }),
	...clickScene(Level5050, {
		marker: true,
		place: kitchen({ wall: "#d8c4a0", only: [] }),
		things: [
			wallBoards(),
			put("garlic", -279, 482, 92),
			sought("机器人", "robot", -142, 482, 92),
			put("hot-pepper", 3, 482, 92),
			put("candle", 145, 482, 92),
			put("ear-of-corn", 277, 482, 92),
			put("jar", -275, 359, 102),
			put("salt", -129, 359, 102),
			sought("电子菜谱", "laptop", 2, 359, 102),
			put("teapot", 138, 359, 102),
			put("amphora", 272, 359, 102),
			put("pot-of-food", -279, 226, 106),
			under(put("pot-of-food", -134, 232, 119), sought("电磁炉", "control-knobs", -134, 212, 78), "up"),
			put("bucket", 1, 226, 106),
			sought("咖啡", "hot-beverage", 136, 226, 106),
			put("basket", 274, 226, 106),
			put("fire", -279, 95, 100),
			put("wood", -169, 95, 100),
			sought("可乐", "cup-with-straw", -50, 95, 100),
			put("broom", 53, 95, 100),
			put("axe", 170, 95, 100),
			sought("冰块", "ice", 280, 95, 100),
			onlooker("p1", "old-woman", { clothes: "apron", top: "navy" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "girl", { top: "red", build: "small" }).at(-86, -192).scaled(0.79),
			onlooker("p3", "boy", { top: "white", build: "small" }).at(102, -192).scaled(0.79),
			onlooker("p4", "old-man", { clothes: "tunic", top: "grey" }).at(292, -192).scaled(0.58),
			put("cooking", -183, -49, 84, -10),
			sought("薯条", "french-fries", 3, -67, 84),
			put("spoon", -294, -215, 92),
			sought("披萨", "pizza", -187, -227, 92, 16),
			put("kitchen-knife", -99, -226, 92),
			put("bowl-with-spoon", -9, -233, 92),
			sought("奶茶", "bubble-tea", 91, -222, 92, 10),
			put("garlic", 187, -239, 92, -10),
			put("onion", 282, -219, 92),
			put("cat", -301, -317, 82, 16),
			under(put("jar", -216, -312, 92), sought("减肥药", "pill", -216, -327, 61)),
			put("potato", -134, -327, 82),
			sought("耳机", "headphone", -47, -307, 82),
			put("dog", 42, -323, 82, 16),
			sought("汉堡", "hamburger", 128, -316, 82),
			put("chopsticks", 205, -333, 82, 16),
			under(
				put("dog", 294, -314, 92),
				sought("手机拍照", "mobile-phone", 294, -329, 61),
				put("cut-of-meat", 198, -73, 84),
			),
			row(-370, 370, -520, 110, "garlic", "leafy-green", "jar", "potato", "basket"),
		],
	}),
}));
