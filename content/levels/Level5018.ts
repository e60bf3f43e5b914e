import { Level5018 } from "../../game/subLevelCode5/clickFindLevels";
import { oldRoom } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5018, () => ({
	row: {
		configId: 5018,
		levelName: "怀旧洗脚",
		title: "1983年，全家一起洗脚。谁从未来来的？找出12样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("foot", { beside: "bucket" }),
	...clickScene(Level5018, {
		place: oldRoom({ only: [] }),
		things: [
			put("mantelpiece-clock", -278, 482, 62),
			put("candle", -139, 482, 62),
			sought("监控头", "video-camera", 0, 482, 62),
			put("red-paper-lantern", 143, 482, 62),
			put("framed-picture", 264, 482, 62),
			thing("board1", board({ width: 700 })).at(0, 299),
			put("jar", -277, 345, 74),
			put("teapot", -145, 345, 74),
			sought("电子书", "laptop", -5, 345, 74),
			put("radio", 139, 345, 74),
			put("amphora", 265, 345, 74),
			thing("board2", board({ width: 700 })).at(0, 164),
			put("abacus", -273, 212, 78),
			sought("平板", "mobile-phone", -128, 212, 78),
			put("folding-hand-fan", -4, 212, 78),
			sought("游戏机", "joystick", 133, 212, 78),
			put("books", 277, 212, 78),
			thing("board3", board({ width: 700 })).at(0, 36),
			put("umbrella", -280, 84, 78),
			sought("网红灯", "mirror-ball", -168, 84, 78),
			put("basket", -60, 84, 78),
			put("scroll", 53, 84, 78),
			put("yarn", 176, 84, 78),
			sought("耳麦", "headphone", 279, 84, 78),
			person("p1", "old-man", { clothes: "tunic", top: "navy" }).at(-278, -192).scaled(0.62),
			person("p2", "woman", { clothes: "frock", top: "pink" }).at(-86, -192).scaled(0.62),
			person("p3", "boy", { top: "green", build: "small" }).at(102, -192).scaled(0.84),
			person("p4", "old-woman", { clothes: "robe", top: "grey" }).at(292, -192).scaled(0.62),
			put("bucket", -191, -76, 74),
			sought("按摩枪", "water-pistol", -1, -74, 74),
			put("sponge", 200, -71, 74, -10),
			put("foot", -285, -219, 74),
			sought("智能手表", "watch", -203, -229, 74, -10),
			put("thong-sandal", -103, -238, 74, 16),
			put("hot-springs", 4, -239, 74, -10),
			sought("无线鼠标", "computer-mouse", 94, -226, 74, 16),
			put("sponge", 186, -215, 74),
			put("soap", 295, -223, 74, -10),
			put("socks", -300, -313, 64),
			sought("奶茶", "bubble-tea", -217, -317, 64),
			put("peanuts", -127, -320, 64, 16),
			put("cat", -43, -306, 64),
			sought("滑板", "skateboard", 48, -324, 64, -10),
			put("bone", 136, -324, 64, 16),
			sought("机器人", "robot", 207, -305, 64, -10),
			put("candle", 291, -305, 64),
		],
	}),
}));
