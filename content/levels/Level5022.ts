import { Level5022 } from "../../game/subLevelCode5/clickFindLevels";
import { room } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5022, () => ({
	row: {
		configId: 5022,
		levelName: "怀旧打牌",
		title: "1982年，三缺一！第四位从未来赶来。找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("joker", { beside: "peanuts" }),
	...clickScene(Level5022, {
		place: room({ wall: "#e6d0a8", only: [] }),
		things: [
			put("mantelpiece-clock", -264, 482, 62),
			sought("霓虹灯", "mirror-ball", -139, 482, 62),
			put("calendar", 2, 482, 62),
			put("light-bulb", 128, 482, 62),
			put("trophy", 272, 482, 62),
			thing("board1", board({ width: 700 })).at(0, 299),
			put("jar", -281, 345, 74),
			put("teapot", -128, 345, 74),
			sought("路由器", "wireless", 1, 345, 74),
			put("radio", 133, 345, 74),
			put("candle", 266, 345, 74),
			thing("board2", board({ width: 700 })).at(0, 164),
			put("books", -274, 212, 78),
			sought("游戏机", "video-game", -133, 212, 78),
			put("abacus", 2, 212, 78),
			sought("光盘", "dvd", 128, 212, 78),
			put("amphora", 269, 212, 78),
			thing("board3", board({ width: 700 })).at(0, 36),
			put("umbrella", -274, 84, 78),
			put("framed-picture", -170, 84, 78),
			sought("电脑", "desktop-computer", -53, 84, 78),
			put("basket", 64, 84, 78),
			put("broom", 166, 84, 78),
			sought("打印机", "printer", 287, 84, 78),
			person("p1", "man-bald", { top: "white" }).at(-278, -192).scaled(0.62),
			person("p2", "old-man", { clothes: "tunic", top: "grey" }).at(-86, -192).scaled(0.62),
			person("p3", "woman-curly-hair", { clothes: "frock", top: "red" }).at(102, -192).scaled(0.62),
			person("p4", "man-beard", { top: "teal" }).at(292, -192).scaled(0.62),
			put("flower-playing-cards", -186, -71, 74),
			sought("手机付款", "mobile-phone", 4, -68, 74, 16),
			put("joker", 196, -52, 74),
			put("peanuts", -296, -239, 74, -10),
			sought("奶茶", "bubble-tea", -198, -233, 74, 16),
			put("coin", -100, -234, 74),
			put("game-die", 3, -240, 74),
			sought("薯条", "french-fries", 98, -234, 74),
			put("teacup-without-handle", 195, -234, 74, -10),
			put("chestnut", 295, -227, 74),
			put("coin", -307, -307, 64),
			sought("信用卡", "credit-card", -206, -307, 64),
			put("cat", -133, -314, 64, 16),
			sought("遥控车", "racing-car", -41, -308, 64, 16),
			put("thong-sandal", 42, -313, 64),
			sought("充电器", "electric-plug", 136, -317, 64, -10),
			put("bucket", 209, -321, 64),
			sought("机器人", "robot", 301, -321, 64),
		],
	}),
}));
