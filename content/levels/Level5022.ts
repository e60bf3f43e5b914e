import { Level5022 } from "../../game/subLevelCode5/clickFindLevels";
import { room } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row, wallBoards } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";

export default level(Level5022, () => ({
	row: {
		configId: 5022,
		levelName: "怀旧打牌",
		title: "1982年打牌，三缺一！\n第四位来自未来，找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("joker", { beside: "peanuts" }),
	...clickScene(Level5022, {
		place: room({ wall: "#e6d0a8", only: [] }),
		things: [
			wallBoards(),
			put("mantelpiece-clock", -264, 482, 92),
			sought("霓虹灯", "mirror-ball", -139, 482, 92),
			put("calendar", 2, 482, 92),
			put("light-bulb", 128, 482, 92),
			put("trophy", 272, 482, 92),
			put("jar", -281, 359, 102),
			put("teapot", -128, 359, 102),
			under(
				put("spider-web", 1, 365, 114),
				sought("路由器", "wireless", 1, 346, 75),
				put("broom", 166, 95, 100),
			),
			put("radio", 133, 359, 102),
			put("candle", 266, 359, 102),
			put("books", -274, 226, 106),
			sought("游戏机", "video-game", -133, 226, 106),
			put("abacus", 2, 226, 106),
			sought("光盘", "dvd", 128, 226, 106),
			put("amphora", 269, 226, 106),
			put("umbrella", -274, 95, 100),
			put("framed-picture", -170, 95, 100),
			sought("电脑", "desktop-computer", -53, 95, 100),
			put("basket", 64, 95, 100),
			sought("打印机", "printer", 287, 95, 100),
			onlooker("p1", "man-bald", { top: "white" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "old-man", { clothes: "tunic", top: "grey" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "woman-curly-hair", { clothes: "frock", top: "red" }).at(102, -192).scaled(0.58),
			onlooker("p4", "man-beard", { top: "teal" }).at(292, -192).scaled(0.58),
			put("flower-playing-cards", -186, -71, 84),
			sought("手机付款", "mobile-phone", 4, -68, 84, 16),
			put("joker", 196, -52, 84),
			put("peanuts", -296, -241, 92, -10),
			under(put("top-hat", -198, -230, 103), sought("奶茶", "bubble-tea", -198, -247, 68), "up"),
			put("coin", -100, -236, 92),
			put("game-die", 3, -242, 92),
			sought("薯条", "french-fries", 98, -236, 92),
			put("teacup-without-handle", 195, -236, 92, -10),
			put("chestnut", 295, -229, 92),
			put("coin", -307, -309, 82),
			under(put("flower-playing-cards", -206, -304, 92), sought("信用卡", "credit-card", -206, -319, 61)),
			put("cat", -133, -316, 82, 16),
			sought("遥控车", "racing-car", -41, -310, 82, 16),
			put("thong-sandal", 42, -315, 82),
			sought("充电器", "electric-plug", 136, -319, 82, -10),
			put("bucket", 209, -323, 82),
			sought("机器人", "robot", 301, -323, 82),
			row(-370, 370, -520, 110, "peanuts", "teapot", "tangerine", "game-die", "basket"),
		],
	}),
}));
