import { Level5025 } from "../../game/subLevelCode5/clickFindLevels";
import { classroom } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row, wallBoards } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";

export default level(Level5025, () => ({
	row: {
		configId: 5025,
		levelName: "怀旧上课",
		title: "1977年，第一节课\n谁的书包装了未来？找出12样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("school", { beside: "abacus" }),
	...clickScene(Level5025, {
		marker: true,
		place: classroom({ wall: "#e9dcc0", only: [] }),
		things: [
			wallBoards(),
			put("mantelpiece-clock", -270, 482, 92),
			put("world-map", -143, 482, 92),
			under(put("world-map", 5, 487, 103), sought("摄像头", "video-camera", 5, 470, 68), "up"),
			put("bell", 134, 482, 92),
			put("calendar", 264, 482, 92),
			put("books", -270, 359, 102),
			sought("3D眼镜", "goggles", -134, 359, 102),
			put("abacus", 9, 359, 102),
			put("globe-showing-asia-australia", 145, 359, 102),
			put("scroll", 263, 359, 102),
			put("potted-plant", -279, 226, 106),
			sought("电脑", "desktop-computer", -137, 226, 106),
			put("trophy", -1, 226, 106),
			sought("无线网", "wireless", 135, 226, 106),
			put("flute", 274, 226, 106),
			put("umbrella", -279, 95, 100),
			put("broom", -168, 95, 100),
			sought("打印机", "printer", -51, 95, 100),
			put("basket", 65, 95, 100),
			put("bucket", 177, 95, 100),
			sought("游戏机", "video-game", 280, 95, 100),
			onlooker("p1", "woman", { clothes: "tunic", top: "navy" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "boy", { top: "white", build: "small" }).at(-86, -192).scaled(0.79),
			onlooker("p3", "girl", { top: "red", build: "small" }).at(102, -192).scaled(0.79),
			onlooker("p4", "boy", { top: "green", build: "small" }).at(292, -192).scaled(0.79),
			put("pencil", -182, -49, 84),
			sought("手机", "mobile-phone", 5, -61, 84, 16),
			put("notebook", 197, -58, 84),
			put("crayon", -294, -228, 92),
			under(
				put("toolbox", -190, -237, 103),
				sought("笔记本电脑", "laptop", -190, -254, 68),
				put("key", 284, -219, 92),
			),
			put("straight-ruler", -100, -227, 92),
			put("scissors", -4, -223, 92),
			sought("耳机", "headphone", 102, -236, 92),
			put("triangular-ruler", 196, -217, 92, -10),
			put("yo-yo", -304, -315, 82),
			sought("滑板车", "kick-scooter", -211, -329, 82, -10),
			put("roasted-sweet-potato", -135, -326, 82, -10),
			put("soap", -47, -328, 82),
			sought("奶茶", "bubble-tea", 47, -324, 82),
			put("frog", 137, -308, 82, 16),
			under(put("backpack", 221, -324, 92), sought("机器人", "robot", 221, -339, 61)),
			put("candy", 296, -324, 82, -10),
			row(-370, 370, -520, 110, "books", "basketball", "pencil", "potted-plant", "backpack"),
		],
	}),
}));
