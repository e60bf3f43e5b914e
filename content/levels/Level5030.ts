import { Level5030 } from "../../game/subLevelCode5/clickFindLevels";
import { talk } from "../kit/figures";
import { farm } from "../kit/places";
import { crate, fence, house, sofa } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { inDepth } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5030, () => ({
	row: {
		configId: 5030,
		levelName: "良心猪场",
		title: "老板说他的猪天天享福！找出12样猪的享受",
		time: 120,
		tipType: "D",
	},
	card: { at: [190, -50], width: 440 },
	...clickScene(Level5030, {
		marker: true,
		place: farm({ time: "day", only: [] }),
		things: [
			hillside("#a5cf6a", [236]),
			sought("滑翔的猪", "parachute", -60, 452, 104),
			put("dove", 110, 400, 60),
			put(house({ style: "farm", width: 250, height: 270 }), -240, 296, 230),
			under(put("hut", 60, 262, 130), sought("猪的别墅", "house-with-garden", 60, 246, 84)),
			put("deciduous-tree", 310, 270, 150),
			put("evergreen-tree", 210, 262, 90),
			put(fence({ style: "rail", width: 500, height: 80 }), 124, 184, 500),
			inDepth(
				put("bucket", -164, 150, 70),
				put("leafy-green", 40, 90, 54),
				put("carrot", 128, -244, 50),
				put("sheaf-of-rice", 344, 120, 70),
				[put("pig-face", -262, 104, 84), sought("猪的浴缸", "bathtub", -262, 54, 124)],
				[put("pig", -60, 100, 104), sought("猪的钢琴", "musical-keyboard", -60, 30, 92)],
				sought("游泳池", "man-swimming", 250, 92, 118),
				put("pig", 130, 96, 80),
				[
					thing("sofa", sofa({ width: 200, height: 130 })).at(110, -104),
					put("pig", 110, -66, 118),
					sought("猪的王冠", "crown", 80, -20, 68),
				],
				onlooker("boss", "man", { clothes: "suit", top: "gold" }, talk()).at(-296, -226).scaled(0.52),
				onlooker("farmer", "man-farmer", { clothes: "overalls", top: "green" }).at(304, -200).scaled(0.5),
				onlooker("girl", "girl", { top: "pink", build: "small" }).at(-40, -210).scaled(0.52),
				[
					thing("crate", crate({ style: "wood", width: 96, height: 50 })).at(-164, -186),
					sought("猪的奖杯", "trophy", -164, -124, 78),
				],
				[put("pig", -246, -318, 104), sought("猪的牙刷", "toothbrush", -326, -332, 72, -90)],
				under(
					put("goose", 204, -236, 100),
					sought("猪的领结", "ribbon", 204, -248, 68),
					put("worm", -40, -346, 70),
				),
				under(put("wrapped-gift", -130, -326, 92), sought("猪的蛋糕", "birthday-cake", -130, -336, 66), "up"),
				[put("pig-face", 60, -310, 104), sought("猪的面膜", "cucumber", 60, -294, 72)],
				sought("猪的书", "books", 190, -338, 76),
				put("pig", 306, -296, 96),
			),
		],
	}),
}));
