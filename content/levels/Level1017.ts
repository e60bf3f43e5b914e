import { Level1017 } from "../../game/subLevelCode1/findCollectLevels";
import { byHandle } from "../kit/byHandle";
import { breathe, carry, cheer, eat, posing, shock, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { box, disc, line, picture, shape } from "../kit/shapes";
import { pot, table } from "../kit/things";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { beast, carrying, folk, inDepth, nearest, onHooks, row } from "../scene/crowd";
import { before, later, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1017, () => {
	/** Only the lid, as large as the whole pot, so that a finger finds it. */
	const lid = picture(
		"lid",
		130,
		98,
		() => shape("M16 50q49 -62 98 0z", "#7fb0dc") + disc(65, 14, 12, "#3f6f9e"),
	);

	/** The fish doesn't quite fit into its pot. */
	const tail = picture(
		"tail of a fish",
		64,
		64,
		() =>
			shape("M2 62Q14 34 26 26Q22 10 30 2Q40 6 42 18Q54 20 62 32Q54 42 38 38Q28 50 22 64z", "#2a9ab8") +
			line("M31 28L33 12M36 30L52 30", "#1d7390", 4),
	);

	const sink = picture(
		"basin",
		130,
		60,
		() =>
			shape("M6 8H124Q120 58 86 58H44Q10 58 6 8z", "#8fc0dc") +
			shape("M92 8H124Q120 58 86 58H70Q94 50 92 8z", "#6fa3c4") +
			box(0, 0, 130, 13, "#eaf4fa", 6),
	);

	return {
		row: {
			configId: 1017,
			levelName: "厨房大作战",
			title: "客人十分钟后到！\n找齐12样食材",
			time: 120,
			tipType: "E",
		},
		card: { at: [30, -40], width: 560 },
		...collectScene({
			place: kitchen(),
			icons: "props/1017_p",
			// Dinner is ready, and so is he.
			afterwards: {
				who: [
					person("cook", "man-cook", { top: "white", clothes: "apron" }, { idle: shock })
						.at(-206, -398)
						.scaled(1.46),
					person("guest", "man-bald", { top: "green" }, { idle: eat({ thing: icon("cooked-rice", 110) }) })
						.at(100, -404)
						.scaled(1.54),
					thing("table", table({ width: 760, height: 230, cloth: "#e8695b" })).at(0, -424),
					thing("soup", icon("pot-of-food", 190)).at(0, -247),
					thing("prawns", icon("fried-shrimp", 110)).at(-250, -284),
					thing("cobs", icon("ear-of-corn", 110)).at(-150, -280),
					thing("salad", icon("green-salad", 130)).at(270, -277),
					thing("omelette", icon("cooking", 120)).at(160, -286),
				],
				lastWord: ["guest", "不用等了，\n我就是客人！", "man"],
			},
			things: [
				row(150, 350, 475, 62, "basket", "teapot", "jar"),
				onHooks(
					-366,
					-26,
					525,
					62,
					"spoon",
					"kitchen-knife",
					wanted(8, "茄子", "点厨具中间挂着的茄子", "eggplant"),
					"fork-and-knife",
					"pretzel",
				),
				row(
					-340,
					-120,
					212,
					62,
					"potted-plant",
					wanted(1, "胡萝卜", "点窗台花盆里的胡萝卜", "carrot"),
					before(put("potted-plant", 0, 0)),
				),
				wanted(10, "大虾", "点水池里洗澡的大虾", "shrimp", -214, 126, 66),
				before(put(sink, -214, 96, 120)),
				row(-376, -262, 78, 56, wanted(4, "番茄", "点闹钟旁边的番茄", "tomato"), "alarm-clock"),
				thing("3_2", tail).at(146, 152),
				thing("pot", pot({ width: 130, height: 98, color: "#5f93c4" })).at(105, 122),
				later(wanted(3, "鱼", "蓝锅的盖子往上掀，再点鱼", "fish", 105, 172, 84, 20)),
				thing("3_1", lid).at(105, 122),
				beast("chicken", 230, 268, 84, sleep()),
				wanted(2, "鸡蛋", "点冰箱顶上的鸡蛋", "egg", 306, 296, 56),
				inDepth(
					carrying(
						folk(
							"man-cook",
							-96,
							-420,
							{ top: "white", clothes: "apron", holds: byHandle(icon("cooking", 130), 0.36, 0.3, 95) },
							posing(
								{
									handL: [44, 52],
									handR: [118, 140],
									lean: -2,
									head: -5,
								},
								{ watches: "down right", mouth: "round" },
							),
						).scaled(1.24),
						{
							head: wanted(5, "辣椒", "点厨师帽子上的辣椒", "hot-pepper", 4, -6, 92, -24),
						},
					),
					carrying(
						folk("boy", -312, -262, { top: "yellow", build: "small" }, carry({ face: "crying" })).scaled(
							0.92,
						),
						{
							right: wanted(7, "洋葱", "点洋葱，弟弟被它熏哭了", "onion", -2, 8, 58),
						},
					),
					carrying(
						folk(
							"girl",
							196,
							-424,
							{ top: "pink", build: "small", face: "happy" },
							carry({ face: "laughing" }),
						),
						{
							right: wanted(11, "玉米", "点妹妹手里的玉米", "ear-of-corn", -16, 16, 76, 20),
						},
					),
					carrying(folk("man-bald", 286, -236, { top: "green" }, eat()).scaled(0.76), {
						head: wanted(12, "米饭", "点叔叔头顶上的米饭", "cooked-rice", 0, 0, 72),
					}),
					animal("idle", "cat", { size: 150 }, { idle: breathe, idle2: cheer }).at(-262, -386),
					wanted(9, "土豆", "点猫咪脚边的土豆", "potato", -176, -350, 64),
					wanted(6, "蘑菇", "点左下角地上的蘑菇", "brown-mushroom", -338, -346, 64),
				),
				nearest("shopping-bags", "basket", "wrapped-gift"),
			],
		}),
	};
});
