import { Level5045 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, eat, shakeHead, talk } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import {
	blindBox,
	carpet,
	counter,
	earbuds,
	emojiBun,
	faceReader,
	mealScooter,
	powerRack,
	redHundred,
	router,
	sharedBike,
	smartWatch,
	stallRoof,
	table,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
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
			stall(
				-222,
				"#5fb59c",
				onlooker("vegetables", "man-beard", { clothes: "apron", top: "brown" }, talk()),
				"tomato",
				"cucumber",
				"leafy-green",
				sought("付款码", qrCode()),
			),
			stall(
				222,
				"#f0685a",
				onlooker("fish", "woman-curly-hair", { clothes: "apron", top: "pink" }, shakeHead(), shakeHead()),
				sought("共享充电宝", powerRack()),
				"fish",
				"balance-scale",
				sought("海鲜盲盒", blindBox()),
			),
			under(put("umbrella", 240, 300, 103), sought("早市无线网", router(), 240, 278, 72), "up"),
			put("hot-pepper", -336, 78, 54),
			put("ear-of-corn", -110, 82, 56),
			put("garlic", 114, 84, 48),
			carrying(
				onlooker("grandpa", "old-man", { clothes: "tunic", top: "grey" }, carry(), carry({ face: "happy" }))
					.at(-12, -150)
					.scaled(0.56),
				{
					right: sought("红色百元", redHundred(), 0, 0, 84),
				},
			),
			thing("mat", carpet({ width: 300, height: 96, color: "#d9b26a", trim: "#b98b4a", round: false })).at(
				-222,
				-318,
			),
			inDepth(
				sought("共享单车", sharedBike(), -130, -181, 150),
				sought("外卖电动车", mealScooter(), 62, -172, 134),
				onlooker("boy", "boy", { top: "red", build: "small", holds: icon("watermelon", 110) }, eat())
					.at(-306, -262)
					.scaled(0.66),
				put("watermelon", -208, -292, 84, 12),
				under(
					put("watermelon", -300, -312, 103),
					sought("听瓜耳机", earbuds(), -300, -316, 70),
					put("kitchen-knife", -206, -356, 76),
				),
				sought("刷脸买瓜", faceReader("beaming-face-with-smiling-eyes"), -130, -292, 66),
				[
					thing("breakfast", table({ width: 220, height: 84 })).at(28, -350),
					...row(-78, 134, -309, 66, "dumpling", sought("表情包", emojiBun()), "steaming-bowl"),
				],
				carrying(
					onlooker("aunt", "woman", { clothes: "frock", top: "purple" }, carry(), carry({ face: "startled" }))
						.at(275, -275)
						.scaled(0.58),
					{
						right: sought("手机", "mobile-phone", 0, 0, 74),
					},
				),
				carrying(
					onlooker(
						"girl",
						"girl",
						{ top: "sky", build: "small", face: "happy" },
						carry(),
						carry({ face: "laughing" }),
					)
						.at(180, -384)
						.scaled(0.68),
					{
						right: sought("奶茶", "bubble-tea", 0, 0, 70),
					},
				),
				under(put("basket", 318, -330, 100), sought("智能手表", smartWatch(), 318, -330, 52)),
			),
			nearest("rooster", "cat", "leafy-green", "garlic"),
		],
	}),
}));
