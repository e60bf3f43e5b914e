import { Level5050 } from "../../game/subLevelCode5/clickFindLevels";
import { kitchen } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5050, () => ({
	row: {
		configId: 5050,
		levelName: "怀旧炼油渣",
		title: "1976年，炼猪油的日子最香！找出13样不该有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("cooking", { beside: "pig" }),
	...clickScene(Level5050, {
		place: kitchen({ wall: "#d8c4a0", only: [] }),
		things: [
			put("garlic", -279, 482, 62),
			sought("抽油烟机", "wind-face", -142, 482, 62),
			put("hot-pepper", 3, 482, 62),
			put("candle", 145, 482, 62),
			put("ear-of-corn", 277, 482, 62),
			thing("board1", board({ width: 700 })).at(0, 299),
			put("jar", -275, 345, 74),
			put("salt", -129, 345, 74),
			sought("微波炉", "television", 2, 345, 74),
			put("teapot", 138, 345, 74),
			put("amphora", 272, 345, 74),
			thing("board2", board({ width: 700 })).at(0, 164),
			put("pot-of-food", -279, 212, 78),
			sought("空气炸锅", "control-knobs", -134, 212, 78),
			put("bucket", 1, 212, 78),
			sought("咖啡机", "hot-beverage", 136, 212, 78),
			put("basket", 274, 212, 78),
			thing("board3", board({ width: 700 })).at(0, 36),
			put("fire", -279, 84, 78),
			put("wood", -169, 84, 78),
			sought("灭火器", "fire-extinguisher", -50, 84, 78),
			put("broom", 53, 84, 78),
			put("axe", 170, 84, 78),
			sought("冰块", "ice", 280, 84, 78),
			person("p1", "old-woman", { clothes: "apron", top: "navy" }).at(-278, -192).scaled(0.62),
			person("p2", "girl", { top: "red", build: "small" }).at(-86, -192).scaled(0.84),
			person("p3", "boy", { top: "white", build: "small" }).at(102, -192).scaled(0.84),
			person("p4", "old-man", { clothes: "tunic", top: "grey" }).at(292, -192).scaled(0.62),
			put("cooking", -183, -49, 74, -10),
			sought("薯条", "french-fries", 3, -67, 74),
			put("cut-of-meat", 198, -73, 74),
			put("spoon", -294, -213, 74),
			sought("披萨", "pizza", -187, -225, 74, 16),
			put("kitchen-knife", -99, -224, 74),
			put("bowl-with-spoon", -9, -231, 74),
			sought("番茄酱", "tomato", 91, -220, 74, 10),
			put("garlic", 187, -237, 74, -10),
			put("onion", 282, -217, 74),
			put("cat", -301, -315, 64, 16),
			sought("减肥药", "pill", -216, -315, 64, -10),
			put("potato", -134, -325, 64),
			sought("体重秤", "balance-scale", -47, -305, 64),
			put("dog", 42, -321, 64, 16),
			sought("汉堡", "hamburger", 128, -314, 64),
			put("chopsticks", 205, -331, 64, 16),
			sought("手机拍照", "mobile-phone", 294, -317, 64),
		],
	}),
}));
