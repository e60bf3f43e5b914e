import { Level5020 } from "../../game/subLevelCode5/clickFindLevels";
import { river } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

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
			put("dove", -267, 486, 62),
			put("cloud", -129, 486, 62),
			sought("直升机", "helicopter", 0, 486, 62),
			put("bird", 129, 469, 62),
			put("kite", 270, 479, 62),
			put("evergreen-tree", -247, 345, 74),
			put("palm-tree", -88, 345, 74),
			sought("高铁", "high-speed-train", 88, 345, 74),
			put("hut", 258, 345, 74),
			put("duck", -275, 212, 78),
			sought("冲浪板", "man-surfing", -135, 212, 78),
			put("canoe", 7, 212, 78),
			sought("摩托艇", "speedboat", 131, 212, 78),
			put("goose", 276, 212, 78),
			put("frog", -279, 84, 78),
			put("turtle", -167, 84, 78),
			sought("游艇", "motor-boat", -63, 84, 78),
			put("lotus", 49, 84, 78),
			put("fish", 178, 84, 78),
			put("swan", 276, 84, 78),
			person("p1", "old-man", { clothes: "tunic", top: "green" }).at(-278, -192).scaled(0.62),
			person("p2", "boy", { top: "red", build: "small" }).at(-86, -192).scaled(0.84),
			person("p3", "man", { clothes: "tshirt", top: "white" }).at(102, -192).scaled(0.62),
			person("p4", "girl", { clothes: "frock", top: "orange", build: "small" }).at(292, -192).scaled(0.84),
			put("bucket", -184, -50, 74, 16),
			sought("鱼群直播", "movie-camera", 17, -59, 74),
			put("fishing-pole", 194, -56, 74),
			put("shrimp", -294, -232, 74, -10),
			sought("智能手表", "watch", -187, -235, 74, 10),
			put("crab", -98, -223, 74),
			put("spiral-shell", 6, -240, 74, 16),
			sought("蓝牙音箱", "radio", 96, -228, 74, 10),
			put("fish", 201, -213, 74),
			put("worm", 288, -231, 74, 10),
			put("basket", -305, -318, 64, 16),
			sought("速食面", "steaming-bowl", -213, -332, 64, 10),
			put("umbrella", -122, -331, 64),
			sought("墨镜", "goggles", -38, -315, 64),
			put("thong-sandal", 49, -319, 64, 16),
			sought("平板", "laptop", 134, -332, 64),
			put("rock", 217, -326, 64, 16),
			sought("外卖", "takeout-box", 306, -313, 64),
		],
	}),
}));
