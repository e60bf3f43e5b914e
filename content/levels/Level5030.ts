import { Level5030 } from "../../game/subLevelCode5/clickFindLevels";
import { farm } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";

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
		marker: true,
		place: farm({ time: "day", only: [] }),
		things: [
			hillside("#a5cf6a", [305, 170, 42, -96]),
			put("dove", -256, 486, 92),
			sought("滑翔的猪", "parachute", -78, 475, 92),
			put("cloud", 88, 471, 92),
			put("butterfly", 258, 489, 92),
			put("hut", -262, 359, 102),
			under(put("hut", -86, 365, 114), sought("猪的别墅", "house-with-garden", -86, 346, 75)),
			put("evergreen-tree", 76, 359, 102),
			put("deciduous-tree", 250, 359, 102),
			put("pig", -265, 226, 106),
			sought("猪的王冠", "crown", -135, 226, 106),
			put("boar", -4, 226, 106),
			sought("游泳池", "man-swimming", 140, 226, 106),
			put("pig", 280, 226, 106),
			put("sheaf-of-rice", -278, 95, 100),
			sought("猪的浴缸", "bathtub", -173, 95, 100),
			put("pig", -62, 95, 100),
			put("bucket", 66, 95, 100),
			sought("猪的钢琴", "musical-keyboard", 174, 95, 100),
			put("wood", 292, 95, 100),
			onlooker("p1", "man", { clothes: "suit", top: "gold" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "woman-scientist", { clothes: "suit", top: "white" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "man-farmer", { clothes: "overalls", top: "green" }).at(102, -192).scaled(0.58),
			onlooker("p4", "girl", { top: "pink", build: "small" }).at(292, -192).scaled(0.79),
			put("pig-face", -190, -61, 84, 16),
			sought("猪的奖杯", "trophy", 6, -62, 84, -10),
			put("pig", 198, -65, 84, -10),
			put("potato", -285, -233, 92, -10),
			sought("猪的牙刷", "toothbrush", -199, -223, 92),
			put("leafy-green", -94, -232, 92),
			put("pig", 2, -228, 92),
			under(
				put("goose", 90, -228, 103),
				sought("猪的领结", "ribbon", 90, -245, 68),
				put("worm", -120, -307, 82),
			),
			put("carrot", 195, -238, 92, 16),
			put("goose", 292, -226, 92),
			put("ear-of-corn", -301, -307, 82),
			under(put("wrapped-gift", -203, -325, 92), sought("猪的蛋糕", "birthday-cake", -203, -340, 61), "up"),
			put("dog", -33, -317, 82),
			sought("猪的书", "books", 43, -331, 82),
			put("egg", 133, -327, 82, -10),
			sought("猪的面膜", "cucumber", 210, -317, 82),
			put("rock", 292, -334, 82, 10),
			row(-370, 370, -520, 110, "carrot", "watermelon", "pig", "leafy-green", "basket"),
		],
	}),
}));
