import { Level5022 } from "../../game/subLevelCode5/clickFindLevels";
import { laugh, rage, sweat, talk, think } from "../kit/figures";
import { diningRoom } from "../kit/places";
import { chair, cupboard, table } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { folk, nearest, onBoard, onHooks, row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level5022, () => ({
	row: {
		configId: 5022,
		levelName: "怀旧打牌",
		title: "1982年打牌，三缺一？\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [-60, -20], width: 560 },
	...clickScene(Level5022, {
		lastWord: ["grandpa", "它会算牌！这局不算！", "oldMan"],
		place: diningRoom({ wall: "#e6d0a8", only: ["window", "lamp"] }),
		things: [
			onHooks(130, 368, 500, 84, "closed-umbrella", sought("迪斯科球", "mirror-ball"), "basket"),
			onBoard(130, 368, 278, 80, "abacus", sought("游戏机", "video-game"), "books"),
			onBoard(170, 368, 146, 80, sought("光盘", "dvd"), "amphora"),
			under(
				put("spider-web", 40, 214, 120),
				sought("路由器", "wireless", 40, 214, 72),
				put("broom", 330, -20, 100, -10),
			),
			thing("cupboard", cupboard({ width: 290, height: 250, color: "#c08a58" })).at(-225, -39),
			row(-362, -88, 84, 88, sought("电脑", "desktop-computer"), "radio", sought("打印机", "printer")),
			// Three play, one looks on, and somebody has taken the free chair.
			folk("man-beard", 252, -170, { top: "teal" }, laugh()).scaled(0.5),
			folk("old-man", -86, -290, { clothes: "tunic", top: "grey" }, think(), rage())
				.scaled(0.78)
				.called("grandpa"),
			folk("woman-curly-hair", 78, -290, { clothes: "frock", top: "red" }, talk()).scaled(0.78),
			folk("man-bald", -270, -318, { top: "white" }, sweat()).scaled(0.78),
			put("flower-playing-cards", -346, -222, 60, 14),
			put(chair({ width: 130, height: 250 }), 300, -242, 130),
			sought("机器人", "robot", 300, -186, 118),
			thing("table", table({ width: 470, height: 180, cloth: "#7fb08a" })).at(0, -272),
			under(put("top-hat", -186, -140, 98), sought("奶茶", "bubble-tea", -186, -146, 68), "up"),
			sought("手机付款", "mobile-phone", -92, -146, 72, 16),
			under(put("flower-playing-cards", 0, -142, 84), sought("信用卡", "credit-card", 0, -150, 66)),
			sought("薯条", "french-fries", 94, -146, 74),
			put("teacup-without-handle", 180, -150, 66),
			// Under the table and around it.
			put("cat", -80, -314, 104),
			put("thong-sandal", 30, -352, 50, 16),
			put("coin", 96, -318, 42),
			sought("遥控车", "racing-car", -306, -334, 96),
			put("peanuts", -205, -350, 54, 16),
			put("joker", 160, -354, 54, 30),
			sought("充电器", "electric-plug", 330, -346, 76, -30),
			nearest("basket", "teapot", "tangerine", "game-die"),
		],
	}),
}));
