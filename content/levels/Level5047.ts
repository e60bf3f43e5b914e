import { Level5047 } from "../../game/subLevelCode5/clickFindLevels";
import { corridor } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row, wallBoards } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";

export default level(Level5047, () => ({
	row: {
		configId: 5047,
		levelName: "怀旧收电费",
		title: "1986年，收电费的来了！可是电从哪来？找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("light-bulb", { beside: "coin" }),
	...clickScene(Level5047, {
		marker: true,
		place: corridor({ wall: "#dfe3d0", only: [] }),
		things: [
			wallBoards(),
			put("light-bulb", -265, 482, 92),
			sought("智能灯", "mirror-ball", -139, 482, 92),
			put("mantelpiece-clock", 9, 482, 92),
			put("calendar", 138, 482, 92),
			put("candle", 274, 482, 92),
			put("radio", -271, 359, 102),
			sought("路由器", "wireless", -130, 359, 102),
			put("jar", -6, 359, 102),
			put("teapot", 144, 359, 102),
			put("abacus", 267, 359, 102),
			put("books", -274, 226, 106),
			sought("光盘", "dvd", -133, 226, 106),
			put("framed-picture", 3, 226, 106),
			under(put("framed-picture", 132, 232, 119), sought("电脑", "desktop-computer", 132, 212, 78), "up"),
			put("amphora", 265, 226, 106),
			put("umbrella", -278, 95, 100),
			put("broom", -172, 95, 100),
			sought("机器人", "robot", -50, 95, 100),
			put("basket", 59, 95, 100),
			put("bucket", 170, 95, 100),
			sought("电动车", "motor-scooter", 282, 95, 100),
			onlooker("p1", "man", { clothes: "uniform", top: "blue" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "old-woman", { clothes: "apron", top: "red" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "man-bald", { top: "white" }).at(102, -192).scaled(0.58),
			onlooker("p4", "girl", { top: "yellow", build: "small" }).at(292, -192).scaled(0.79),
			put("coin", -180, -50, 84, 10),
			sought("扫码付款", "mobile-phone", 0, -65, 84, -10),
			put("receipt", 194, -76, 84),
			put("candle", -290, -217, 92),
			under(
				put("toolbox", -198, -230, 103),
				sought("充电宝", "battery", -198, -247, 68),
				put("key", -105, -214, 92),
			),
			put("yarn", -9, -219, 92, 10),
			sought("充电器", "electric-plug", 92, -240, 92, 16),
			put("cat", 202, -230, 92),
			put("newspaper", 286, -221, 92, -10),
			put("thong-sandal", -297, -314, 82),
			sought("耳机", "headphone", -213, -319, 82, 16),
			put("peanuts", -122, -328, 82, 16),
			under(put("newspaper", -44, -316, 92), sought("游戏机", "video-game", -44, -331, 61)),
			put("potato", 36, -308, 82, 10),
			sought("无线鼠标", "computer-mouse", 124, -307, 82),
			put("coin", 210, -308, 82, -10),
			sought("打印机", "printer", 304, -312, 82),
			row(-370, 370, -520, 110, "potted-plant", "basket", "bucket", "newspaper", "broom"),
		],
	}),
}));
