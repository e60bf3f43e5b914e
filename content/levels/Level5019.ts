import { Level5019 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, cheer, laugh, nod, sulk, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { pigsty } from "../kit/places";
import { at, cutTo, drawing, markup, mirrored, picture } from "../kit/shapes";
import { haystack, heap, selfieStick, table, trough } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, inDepth, laid, onBoard, onHooks, row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

/** For somebody who stands on its right. */
const selfie = picture("selfie", 100, 170, () => mirrored(100, markup(selfieStick())));

/** Its icon is a square, most of it air. */
const sportsCar = drawing("sports car", 100, 42, () =>
	cutTo(0, 0, 100, 42, at(0, -56, markup(icon("racing-car", 100)))),
);

export default level(Level5019, () => ({
	row: {
		configId: 5019,
		levelName: "怀旧喂猪",
		title: "1978年，猪圈先富起来了？\n找出13样不该有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5019, {
		lastWord: ["farmer", "猪都开上跑车了，我还走路！", "man"],
		marker: true,
		place: pigsty(),
		things: [
			put("rooster", -236, 492, 84),
			sought("猪的飞机", "small-airplane", 96, 500, 84),
			put("dove", 286, 486, 60),
			onHooks(-334, -134, 290, 62, "ear-of-corn", "ear-of-corn", "sheaf-of-rice"),
			thing("hay", haystack({ width: 196, height: 106 })).at(-234, 12),
			laid(table({ width: 176, height: 96 }), 0, -30, sought("猪炒股", "chart-increasing", 0, 0, 96)),
			onBoard(140, 328, 150, 72, "soap", sought("猪的香水", "lotion-bottle")),
			put("pig-face", 226, 54, 116),
			sought("猪的墨镜", "sunglasses", 226, 62, 88),
			sought("猪的跑车", sportsCar, 234, -10, 190),
			inDepth(
				[
					onlooker("girl", "girl", { top: "yellow", build: "small", shadow: false }, cheer())
						.at(-50, -98)
						.scaled(0.56),
					beast("pig", -66, -160, 156, breathe()),
				],
				beast("boar", 74, -156, 140, nod()),
				beast("pig", 196, -160, 150, nod()),
				[
					thing("trough", trough({ width: 400, height: 96 })).at(60, -196),
					...row(
						-130,
						250,
						-168,
						70,
						"leafy-green",
						sought("猪的龙虾", "lobster"),
						"carrot",
						"potato",
						sought("猪的寿司", "sushi"),
					),
				],
				onlooker(
					"farmer",
					"man-farmer",
					{ clothes: "overalls", top: "blue", holds: icon("bucket", 100) },
					work(),
					sulk(),
				)
					.at(-236, -236)
					.scaled(0.6),
				onlooker("woman", "woman", { clothes: "apron", top: "red" }, laugh()).at(292, -382).scaled(0.64),
				[
					put("pig-face", -304, -318, 124),
					thing("mud", heap({ width: 190, height: 46, color: "#8d6644" })).at(-300, -376),
				],
				put("wood", -170, -290, 84),
				under(
					put("wood", -112, -326, 92),
					sought("猪的香槟", "bottle-with-popping-cork", -110, -300, 72),
					put("axe", 117, 170, 92),
				),
				put("goose", 30, -262, 76),
				under(put("cooked-rice", -16, -334, 90), sought("猪的刷卡", "credit-card", -16, -284, 70)),
				under(put("bucket", 92, -330, 92), sought("高跟猪蹄", "high-heeled-shoe", 92, -296, 72), "up"),
				sought("猪的名包", "handbag", 188, -340, 76),
			),
			sought("猪的耳机", "headphone", -304, -300, 116),
			sought("自拍", selfie, 202, -230, 84),
		],
	}),
}));
