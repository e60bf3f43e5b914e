import { Level5045 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, eat, nod, shakeHead, talk, think } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { carpet, counter, stallRoof, table } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, inDepth, nearest, row } from "../scene/crowd";
import { type Placed, put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { type Thing, thing } from "../scene/thing";

/** The seller stands between the roof and the goods on the counter. */
const stall = (x: number, color: string, seller: Thing, ...goods: (Placed | IconName)[]) => [
	thing(`roof ${x}`, stallRoof({ width: 292, height: 400, color })).at(x, 40),
	seller.at(x, -122).scaled(0.57),
	thing(`counter ${x}`, counter({ width: 292, height: 150, panels: 3 })).at(x, -106),
	...row(x - 140, x + 140, -33, 68, ...goods),
];

export default level(Level5045, () => ({
	row: {
		configId: 5045,
		levelName: "怀旧早市",
		title: "1983年早市，有人刷手机！\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5045, {
		lastWord: ["fish", "手机？我这儿只收粮票！", "woman"],
		marker: true,
		place: oldStreet({ without: ["flags", "jars"] }),
		things: [
			put("dove", -90, 470, 66),
			sought("迪斯科球", "mirror-ball", 80, 430, 76),
			stall(
				-222,
				"#5fb59c",
				onlooker("vegetables", "man-beard", { clothes: "apron", top: "brown" }, talk()),
				"tomato",
				"cucumber",
				sought("牛油果", "avocado"),
				"leafy-green",
			),
			stall(
				222,
				"#f0685a",
				onlooker("fish", "woman-curly-hair", { clothes: "apron", top: "pink" }, shakeHead(), shakeHead()),
				"fish",
				sought("电脑", "desktop-computer"),
				"balance-scale",
				sought("机器人", "robot"),
			),
			under(put("umbrella", 240, 300, 103), sought("摄像头", "video-camera", 240, 274, 68), "up"),
			put("hot-pepper", -336, 78, 54),
			put("ear-of-corn", -110, 82, 56),
			put("garlic", 114, 84, 48),
			carrying(
				onlooker(
					"grandpa",
					"old-man",
					{ clothes: "tunic", top: "grey" },
					think({ side: "left" }),
					breathe({ face: "happy" }),
				)
					.at(-12, -150)
					.scaled(0.56),
				{
					right: sought("信用卡", "credit-card", 0, 0, 66),
				},
			),
			thing("mat", carpet({ width: 300, height: 96, color: "#d9b26a", trim: "#b98b4a", round: false })).at(
				-222,
				-318,
			),
			inDepth(
				put("bicycle", -72, -182, 108),
				sought("电动车", "motor-scooter", 46, -182, 100),
				onlooker("boy", "boy", { top: "red", build: "small", holds: icon("watermelon", 110) }, eat())
					.at(-306, -262)
					.scaled(0.66),
				put("watermelon", -208, -292, 84, 12),
				under(
					put("watermelon", -300, -312, 103),
					sought("外卖", "takeout-box", -300, -316, 68),
					put("kitchen-knife", -206, -356, 76),
				),
				sought("老虎机", "slot-machine", -130, -296, 76),
				[
					thing("breakfast", table({ width: 220, height: 84 })).at(28, -350),
					...row(-78, 134, -309, 66, "dumpling", sought("汉堡", "hamburger"), "steaming-bowl"),
				],
				carrying(
					onlooker(
						"aunt",
						"woman",
						{ clothes: "frock", top: "purple" },
						talk({ side: "left" }),
						talk({ side: "left" }),
					)
						.at(275, -275)
						.scaled(0.58),
					{
						right: sought("会员卡", "identification-card", 0, 0, 70),
					},
				),
				carrying(
					onlooker(
						"girl",
						"girl",
						{ top: "sky", build: "small", face: "happy" },
						nod(),
						breathe({ face: "laughing" }),
					)
						.at(180, -384)
						.scaled(0.68),
					{
						right: sought("奶茶", "bubble-tea", 0, 0, 70),
					},
				),
				under(put("basket", 318, -330, 100), sought("手机", "mobile-phone", 318, -330, 66)),
			),
			nearest("rooster", "cat", "leafy-green", "garlic"),
		],
	}),
}));
