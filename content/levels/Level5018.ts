import { Level5018 } from "../../game/subLevelCode5/clickFindLevels";
import { oldRoom } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row, wallBoards } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";

export default level(Level5018, () => ({
	row: {
		configId: 5018,
		levelName: "怀旧洗脚",
		title: "1983年，全家一起洗脚\n谁从未来来的？找出12样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("foot", { beside: "bucket" }),
	...clickScene(Level5018, {
		place: oldRoom({ only: [] }),
		things: [
			wallBoards(),
			put("mantelpiece-clock", -278, 482, 92),
			put("candle", -139, 482, 92),
			sought("摄像机", "video-camera", 0, 482, 92),
			put("red-paper-lantern", 143, 482, 92),
			put("framed-picture", 264, 482, 92),
			put("jar", -277, 359, 102),
			put("teapot", -145, 359, 102),
			sought("笔记本电脑", "laptop", -5, 359, 102),
			put("radio", 139, 359, 102),
			put("amphora", 265, 359, 102),
			put("abacus", -273, 226, 106),
			sought("手机", "mobile-phone", -128, 226, 106),
			put("folding-hand-fan", -4, 226, 106),
			sought("游戏机", "joystick", 133, 226, 106),
			put("books", 277, 226, 106),
			put("umbrella", -280, 95, 100),
			sought("网红灯", "mirror-ball", -168, 95, 100),
			put("basket", -60, 95, 100),
			put("scroll", 53, 95, 100),
			sought("耳麦", "headphone", 279, 95, 100),
			onlooker("p1", "old-man", { clothes: "tunic", top: "navy" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "woman", { clothes: "frock", top: "pink" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "boy", { top: "green", build: "small" }).at(102, -192).scaled(0.79),
			onlooker("p4", "old-woman", { clothes: "robe", top: "grey" }).at(292, -192).scaled(0.58),
			put("bucket", -191, -76, 84),
			sought("电动水枪", "water-pistol", -1, -74, 84),
			put("sponge", 200, -71, 84, -10),
			put("foot", -285, -221, 92),
			sought("智能手表", "watch", -203, -231, 92, -10),
			put("thong-sandal", -103, -240, 92, 16),
			put("hot-springs", 4, -241, 92, -10),
			under(
				put("cat", 94, -223, 103),
				sought("无线鼠标", "computer-mouse", 94, -240, 68),
				put("yarn", 176, 95, 100),
			),
			put("sponge", 186, -217, 92),
			put("soap", 295, -225, 92, -10),
			put("socks", -300, -315, 82),
			sought("奶茶", "bubble-tea", -217, -319, 82),
			put("peanuts", -127, -322, 82, 16),
			put("cat", -43, -308, 82),
			sought("滑板", "skateboard", 48, -326, 82, -10),
			put("bone", 136, -326, 82, 16),
			sought("机器人", "robot", 207, -307, 82, -10),
			put("candle", 291, -307, 82),
			row(-370, 370, -520, 110, "potted-plant", "basket", "tangerine", "broom", "thong-sandal"),
		],
	}),
}));
