import { Level5052 } from "../../game/subLevelCode5/clickFindLevels";
import { weddingHall } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row, wallBoards } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";

export default level(Level5052, () => ({
	row: {
		configId: 5052,
		levelName: "怀旧婚礼",
		title: "1984年的婚礼，红包是扫码的？找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("wedding", { beside: "red-envelope" }),
	...clickScene(Level5052, {
		marker: true,
		place: weddingHall({ wall: "#f3d8c0", only: [] }),
		things: [
			wallBoards(),
			put("red-paper-lantern", -269, 482, 92),
			sought("激光灯", "mirror-ball", -131, 482, 92),
			put("bell", -5, 482, 92),
			put("mantelpiece-clock", 142, 482, 92),
			put("red-paper-lantern", 271, 482, 92),
			put("teapot", -272, 359, 102),
			sought("香槟", "clinking-glasses", -140, 359, 102),
			put("radio", -8, 359, 102),
			put("framed-picture", 132, 359, 102),
			put("jar", 267, 359, 102),
			put("bicycle", -271, 226, 106),
			sought("电脑", "desktop-computer", -135, 226, 106),
			put("rose", -6, 226, 106),
			sought("无人机", "helicopter", 143, 226, 106),
			put("basket", 271, 226, 106),
			put("bouquet", -287, 95, 100),
			sought("摇臂摄像", "movie-camera", -162, 95, 100),
			put("firecracker", -50, 95, 100),
			put("umbrella", 52, 95, 100),
			sought("三层蛋糕", "birthday-cake", 166, 95, 100),
			put("broom", 284, 95, 100),
			onlooker("p1", "man", { clothes: "tunic", top: "navy" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "woman", { clothes: "gown", top: "red" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "old-woman", { clothes: "robe", top: "purple" }).at(102, -192).scaled(0.58),
			onlooker("p4", "boy", { top: "green", build: "small" }).at(292, -192).scaled(0.79),
			put("red-envelope", -178, -69, 84),
			under(put("red-envelope", 6, -47, 94), sought("付款码", "mobile-phone", 6, -63, 62)),
			put("candy", 189, -57, 84),
			under(put("wrapped-gift", -194, -222, 103), sought("钻戒", "ring", -194, -239, 68), "up"),
			put("chestnut", -94, -241, 92, -10),
			put("coin", 0, -242, 92),
			sought("高跟鞋", "high-heeled-shoe", 100, -222, 92, 16),
			put("cigarette", 194, -240, 92, -10),
			put("egg", 287, -235, 92, -10),
			put("rooster", -292, -306, 82),
			under(
				put("rooster", -204, -304, 92),
				sought("跑车", "racing-car", -204, -319, 61),
				put("peanuts", -287, -236, 92),
			),
			put("chicken", -131, -334, 82, 10),
			sought("奶茶", "bubble-tea", -41, -324, 82, 16),
			put("thong-sandal", 43, -324, 82, 16),
			sought("自拍", "selfie", 122, -314, 82, -10),
			put("cat", 219, -330, 82, -10),
			sought("机票", "ticket", 290, -322, 82, -10),
			row(-370, 370, -520, 110, "wrapped-gift", "peanuts", "red-paper-lantern", "tangerine", "bouquet"),
		],
	}),
}));
