import { Level5020 } from "../../game/subLevelCode5/clickFindLevels";
import { river } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";

export default level(Level5020, () => ({
	row: {
		configId: 5020,
		levelName: "怀旧钓鱼",
		title: "1980年的河边，鱼都笑了！找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("fishing-pole", { beside: "fish" }),
	...clickScene(Level5020, {
		place: river({ only: [] }),
		things: [
			hillside("#a9cf8a", [305, 170, 42, -96]),
			put("dove", -267, 486, 92),
			put("cloud", -129, 486, 92),
			sought("直升机", "helicopter", 0, 486, 92),
			put("eagle", 129, 469, 92),
			put("kite", 270, 479, 92),
			put("evergreen-tree", -247, 359, 102),
			put("palm-tree", -88, 359, 102),
			sought("高铁", "high-speed-train", 88, 359, 102),
			put("hut", 258, 359, 102),
			put("duck", -275, 226, 106),
			sought("冲浪板", "man-surfing", -135, 226, 106),
			put("canoe", 7, 226, 106),
			sought("摩托艇", "speedboat", 131, 226, 106),
			put("goose", 276, 226, 106),
			put("frog", -279, 95, 100),
			put("turtle", -167, 95, 100),
			sought("游艇", "motor-boat", -63, 95, 100),
			put("lotus", 49, 95, 100),
			put("fish", 178, 95, 100),
			put("swan", 276, 95, 100),
			onlooker("p1", "old-man", { clothes: "tunic", top: "green" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "boy", { top: "red", build: "small" }).at(-86, -192).scaled(0.79),
			onlooker("p3", "man", { clothes: "tshirt", top: "white" }).at(102, -192).scaled(0.58),
			onlooker("p4", "girl", { clothes: "frock", top: "orange", build: "small" }).at(292, -192).scaled(0.79),
			put("bucket", -184, -50, 84, 16),
			sought("鱼群直播", "movie-camera", 17, -59, 84),
			put("fishing-pole", 194, -56, 84),
			put("shrimp", -294, -234, 92, -10),
			under(
				put("fish", -187, -232, 103),
				sought("手机", "mobile-phone", -187, -249, 68),
				put("worm", 288, -233, 92),
			),
			put("crab", -98, -225, 92),
			put("spiral-shell", 6, -242, 92, 16),
			sought("耳机", "headphone", 96, -230, 92, 10),
			put("fish", 201, -215, 92),
			put("basket", -305, -320, 82, 16),
			sought("机器人钓友", "robot", -213, -334, 82, 10),
			put("umbrella", -122, -333, 82),
			sought("自拍", "selfie", -38, -317, 82),
			put("thong-sandal", 49, -321, 82, 16),
			sought("电脑", "laptop", 134, -334, 82),
			put("rock", 217, -328, 82, 16),
			sought("外卖", "takeout-box", 306, -315, 82),
			row(-370, 370, -520, 110, "frog", "fish", "lotus", "duck", "basket"),
		],
	}),
}));
