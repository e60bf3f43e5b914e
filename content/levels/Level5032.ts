import { Level5032 } from "../../game/subLevelCode5/clickFindLevels";
import { carRoad } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";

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
		marker: true,
		place: carRoad({ only: [] }),
		things: [
			hillside("#8b8fa0", [305, 170, 42, -96], true),
			put("dove", -257, 492, 92),
			put("airplane", -82, 490, 92),
			sought("路过的飞碟", "flying-saucer", 92, 492, 92),
			put("cloud", 256, 487, 92),
			put("office-building", -246, 359, 102),
			put("hospital", -91, 359, 102),
			sought("开车的猫", "cat", 77, 359, 102),
			put("bank", 264, 359, 102),
			put("bus", -265, 226, 106),
			sought("骑马上班", "horse-racing", -142, 226, 106),
			put("taxi", -5, 226, 106),
			sought("旋转木马", "carousel-horse", 144, 226, 106),
			put("fire-engine", 265, 226, 106),
			put("automobile", -276, 95, 100),
			put("delivery-truck", -165, 95, 100),
			sought("澡盆车", "bathtub", -51, 95, 100),
			put("police-car", 58, 95, 100),
			put("bicycle", 166, 95, 100),
			sought("购物车", "shopping-cart", 275, 95, 100),
			onlooker("p1", "man-police-officer", { clothes: "uniform", top: "navy" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "old-woman", { clothes: "frock", top: "purple" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "man-curly-hair", { top: "orange" }).at(102, -192).scaled(0.58),
			onlooker("p4", "girl", { top: "sky", build: "small" }).at(292, -192).scaled(0.79),
			put("stop-sign", -177, -75, 84),
			sought("乌龟飙车", "turtle", 14, -62, 84),
			put("motor-scooter", 203, -48, 84),
			put("motorcycle", -300, -216, 92),
			sought("滑雪的", "skier", -185, -217, 92),
			put("stop-sign", -90, -233, 92),
			put("ambulance", -6, -234, 92, -10),
			sought("床也上路", "bed", 105, -240, 92, 10),
			put("bicycle", 185, -238, 92, 16),
			put("auto-rickshaw", 300, -221, 92, 16),
			put("construction", -298, -322, 82, -10),
			sought("香蕉皮", "banana", -220, -325, 82, 16),
			put("stop-sign", -119, -327, 82),
			sought("火箭", "rocket", -47, -309, 82),
			put("wheel", 38, -328, 82),
			sought("小船", "sailboat", 132, -322, 82, 10),
			put("umbrella", 210, -317, 82, 10),
			sought("沙发", "couch-and-lamp", 292, -314, 82, -10),
			row(-370, 370, -520, 110, "construction", "taxi", "stop-sign", "bus", "construction"),
		],
	}),
}));
