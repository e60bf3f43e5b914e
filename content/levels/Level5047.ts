import { Level5047 } from "../../game/subLevelCode5/clickFindLevels";
import { corridor } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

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
		place: corridor({ wall: "#dfe3d0", only: [] }),
		things: [
			put("light-bulb", -265, 482, 62),
			sought("智能灯", "mirror-ball", -139, 482, 62),
			put("mantelpiece-clock", 9, 482, 62),
			put("calendar", 138, 482, 62),
			put("candle", 274, 482, 62),
			thing("board1", board({ width: 700 })).at(0, 299),
			put("radio", -271, 345, 74),
			sought("路由器", "wireless", -130, 345, 74),
			put("jar", -6, 345, 74),
			put("teapot", 144, 345, 74),
			put("abacus", 267, 345, 74),
			thing("board2", board({ width: 700 })).at(0, 164),
			put("books", -274, 212, 78),
			sought("洗碗机", "dvd", -133, 212, 78),
			put("framed-picture", 3, 212, 78),
			sought("电脑", "desktop-computer", 132, 212, 78),
			put("amphora", 265, 212, 78),
			thing("board3", board({ width: 700 })).at(0, 36),
			put("umbrella", -278, 84, 78),
			put("broom", -172, 84, 78),
			sought("扫地机", "optical-disk", -50, 84, 78),
			put("basket", 59, 84, 78),
			put("bucket", 170, 84, 78),
			sought("电动车", "motor-scooter", 282, 84, 78),
			person("p1", "man", { clothes: "uniform", top: "blue" }).at(-278, -192).scaled(0.62),
			person("p2", "old-woman", { clothes: "apron", top: "red" }).at(-86, -192).scaled(0.62),
			person("p3", "man-bald", { top: "white" }).at(102, -192).scaled(0.62),
			person("p4", "girl", { top: "yellow", build: "small" }).at(292, -192).scaled(0.84),
			put("coin", -180, -50, 74, 10),
			sought("扫码付款", "mobile-phone", 0, -65, 74, -10),
			put("receipt", 194, -76, 74),
			put("candle", -290, -215, 74),
			sought("充电宝", "battery", -198, -233, 74, -10),
			put("key", -105, -212, 74),
			put("yarn", -9, -217, 74, 10),
			sought("手持风扇", "electric-plug", 92, -238, 74, 16),
			put("cat", 202, -228, 74),
			put("newspaper", 286, -219, 74, -10),
			put("thong-sandal", -297, -312, 64),
			sought("电子烟花", "sparkler", -213, -317, 64, 16),
			put("peanuts", -122, -326, 64, 16),
			sought("游戏机", "video-game", -44, -319, 64, -10),
			put("potato", 36, -306, 64, 10),
			sought("音箱", "loudspeaker", 124, -305, 64),
			put("coin", 210, -306, 64, -10),
			sought("打印机", "printer", 304, -310, 64),
		],
	}),
}));
