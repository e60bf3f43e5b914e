import { Level5032 } from "../../game/subLevelCode5/clickFindLevels";
import { carRoad } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

export default level(Level5032, () => ({
	row: {
		configId: 5032,
		levelName: "交通检查",
		title: "交警叔叔今天特别忙！找出13处不该上路的",
		time: 120,
		tipType: "D",
	},
	thumb: cover("police-car", { beside: "stop-sign" }),
	...clickScene(Level5032, {
		place: carRoad({ only: [] }),
		things: [
			hillside("#8b8fa0", [305, 170, 42, -96], true),
			put("bird", -257, 492, 62),
			put("airplane", -82, 490, 62),
			sought("路过的飞碟", "flying-saucer", 92, 492, 62),
			put("cloud", 256, 487, 62),
			put("office-building", -246, 345, 74),
			put("hospital", -91, 345, 74),
			sought("开车的猫", "cat", 77, 345, 74),
			put("bank", 264, 345, 74),
			put("bus", -265, 212, 78),
			sought("骑马上班", "horse-racing", -142, 212, 78),
			put("taxi", -5, 212, 78),
			sought("旋转木马", "carousel-horse", 144, 212, 78),
			put("fire-engine", 265, 212, 78),
			put("automobile", -276, 84, 78),
			put("delivery-truck", -165, 84, 78),
			sought("澡盆车", "bathtub", -51, 84, 78),
			put("police-car", 58, 84, 78),
			put("bicycle", 166, 84, 78),
			sought("购物车", "shopping-cart", 275, 84, 78),
			person("p1", "man-police-officer", { clothes: "uniform", top: "navy" }).at(-278, -192).scaled(0.62),
			person("p2", "old-woman", { clothes: "frock", top: "purple" }).at(-86, -192).scaled(0.62),
			person("p3", "man-curly-hair", { top: "orange" }).at(102, -192).scaled(0.62),
			person("p4", "girl", { top: "sky", build: "small" }).at(292, -192).scaled(0.84),
			put("stop-sign", -177, -75, 74),
			sought("乌龟飙车", "turtle", 14, -62, 74),
			put("motor-scooter", 203, -48, 74),
			put("motorcycle", -300, -214, 74),
			sought("滑雪的", "skier", -185, -215, 74),
			put("stop-sign", -90, -231, 74),
			put("ambulance", -6, -232, 74, -10),
			sought("床也上路", "bed", 105, -238, 74, 10),
			put("bicycle", 185, -236, 74, 16),
			put("auto-rickshaw", 300, -219, 74, 16),
			put("construction", -298, -320, 64, -10),
			sought("香蕉皮", "banana", -220, -323, 64, 16),
			put("stop-sign", -119, -325, 64),
			sought("火箭", "rocket", -47, -307, 64),
			put("wheel", 38, -326, 64),
			sought("小船", "sailboat", 132, -320, 64, 10),
			put("umbrella", 210, -315, 64, 10),
			sought("沙发", "couch-and-lamp", 292, -312, 64, -10),
		],
	}),
}));
