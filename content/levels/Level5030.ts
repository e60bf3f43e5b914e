import { Level5030 } from "../../game/subLevelCode5/clickFindLevels";
import { farm } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

export default level(Level5030, () => ({
	row: {
		configId: 5030,
		levelName: "良心猪场",
		title: "老板说他的猪天天享福！找出12样猪的享受",
		time: 120,
		tipType: "D",
	},
	thumb: cover("pig-face", { beside: "crown" }),
	...clickScene(Level5030, {
		place: farm({ time: "day", only: [] }),
		things: [
			hillside("#a5cf6a", [305, 170, 42, -96]),
			put("bird", -256, 486, 62),
			sought("滑翔的猪", "parachute", -78, 475, 62),
			put("cloud", 88, 471, 62),
			put("butterfly", 258, 489, 62),
			put("hut", -262, 345, 74),
			sought("猪的别墅", "house-with-garden", -86, 345, 74),
			put("evergreen-tree", 76, 345, 74),
			put("deciduous-tree", 250, 345, 74),
			put("pig", -265, 212, 78),
			sought("猪的王冠", "crown", -135, 212, 78),
			put("boar", -4, 212, 78),
			sought("游泳池", "man-swimming", 140, 212, 78),
			put("pig", 280, 212, 78),
			put("sheaf-of-rice", -278, 84, 78),
			sought("猪的浴缸", "bathtub", -173, 84, 78),
			put("pig", -62, 84, 78),
			put("bucket", 66, 84, 78),
			sought("猪的钢琴", "musical-keyboard", 174, 84, 78),
			put("wood", 292, 84, 78),
			person("p1", "man", { clothes: "suit", top: "gold" }).at(-278, -192).scaled(0.62),
			person("p2", "woman-scientist", { clothes: "suit", top: "white" }).at(-86, -192).scaled(0.62),
			person("p3", "man-farmer", { clothes: "overalls", top: "green" }).at(102, -192).scaled(0.62),
			person("p4", "girl", { top: "pink", build: "small" }).at(292, -192).scaled(0.84),
			put("pig-face", -190, -61, 74, 16),
			sought("猪的奖杯", "trophy", 6, -62, 74, -10),
			put("pig", 198, -65, 74, -10),
			put("potato", -285, -231, 74, -10),
			sought("猪的牙刷", "toothbrush", -199, -221, 74),
			put("leafy-green", -94, -230, 74),
			put("pig", 2, -226, 74),
			sought("猪的领结", "ribbon", 90, -231, 74, 10),
			put("carrot", 195, -236, 74, 16),
			put("goose", 292, -224, 74),
			put("ear-of-corn", -301, -305, 64),
			sought("猪的蛋糕", "birthday-cake", -203, -328, 64, -10),
			put("worm", -120, -305, 64),
			put("dog", -33, -315, 64),
			sought("猪的书", "books", 43, -329, 64),
			put("egg", 133, -325, 64, -10),
			sought("猪的面膜", "cucumber", 210, -315, 64),
			put("rock", 292, -332, 64, 10),
		],
	}),
}));
