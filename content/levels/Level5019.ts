import { Level5019 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, nod, posing, sulk, watching } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { pigsty } from "../kit/places";
import { at, disc, line, markup, mirrored, picture, shape } from "../kit/shapes";
import { haystack, selfieStick, table, trough, windowFrame } from "../kit/things";
import { sportsCar } from "../kit/things/sportsCar";
import { level } from "../level";
import { clickScene, refined, sought, under } from "../scene/clickScene";
import { beast, carrying, laid, onBoard, onStrings, row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { shadowUnder } from "../scene/groundShadows";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5019, () => {
	/** For somebody who stands on its right. */
	const selfie = picture("selfie", 100, 170, () => mirrored(100, markup(selfieStick())));

	/** Below its chin the pig at the wheel belongs to the car. */
	const atTheWheel = picture(
		"pig at the wheel, without its head",
		250,
		300,
		() =>
			shape("M52 300Q44 220 74 192H176Q206 220 198 300z", "#3f6fb0") +
			shape("M70 186Q125 218 180 186L184 208Q125 242 66 208z", "#fff3df") +
			shape("M172 198L244 176L238 206L178 218z", "#fff3df") +
			line("M70 262Q125 206 180 262", "#2f3140", 12) +
			line("M62 222Q40 254 74 250M188 222Q210 254 176 250", "#345f9a", 30) +
			disc(84, 246, 17, "#ff9d97") +
			disc(166, 246, 17, "#ff9d97"),
	);
	const driver = thing("driver", atTheWheel).at(-34, -194).scaled(0.96);

	/** A pig flies it. */
	const pilot = picture("flying pig", 110, 110, () =>
		[markup(icon("small-airplane", 110)), at(46, 14, markup(icon("pig-face", 44)))].join(""),
	);

	return {
		row: {
			configId: 5019,
			levelName: "怀旧喂猪",
			title: "1978年，猪圈先富起来了？\n找出13样不该有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [-90, -130], width: 560 },
		...clickScene(Level5019, {
			isCrowd: false,
			lastWord: ["farmer", "猪都开上跑车了，我还走路！", "man"],
			marker: true,
			place: pigsty(),
			things: [
				put("rooster", -236, 474, 92),
				sought("猪的飞机", pilot, 84, 497, 94),
				put("dove", 286, 500, 60),
				onStrings(-334, -124, 300, 70, "ear-of-corn", "sheaf-of-rice", "ear-of-corn"),
				onBoard(
					96,
					330,
					176,
					76,
					"potato",
					sought("猪的沐浴露", "lotion-bottle"),
					sought("高跟猪蹄", "high-heeled-shoe"),
				),
				// The day looks in from behind.
				thing("", windowFrame({ style: "lattice", width: 150, height: 120 })).at(0, 226),
				thing("hay", haystack({ width: 196, height: 106 })).at(-254, 12),
				shadowUnder(-180, -246, 64),
				shadowUnder(-324, -334, 60),
				// Dinner is served.
				laid(table({ width: 170, height: 96 }), -56, -70, sought("猪炒股", "chart-increasing", 0, 0, 100)),
				beast("pig", 186, -76, 156, nod()),
				beast("pig", 322, -84, 156, nod()),
				beast("pig-face", 56, -92, 196, breathe()),
				refined(sought("猪的耳机", "headphone", 54, 68, 146), { rung: { x: 0, y: 40, size: 60 } }),
				sought("猪的名包", "handbag", 104, -30, 74),
				thing("trough", trough({ width: 250, height: 96 })).at(246, -130),
				row(
					134,
					366,
					-104,
					64,
					"leafy-green",
					sought("猪的龙虾", "lobster"),
					sought("猪的寿司", "sushi"),
					"carrot",
				),
				under(
					put("bucket", -196, -206, 84),
					sought("猪的香槟", "bottle-with-popping-cork", -196, -191, 98, -38),
					"up",
				),
				// The farmer washes the car of his pig.
				onlooker(
					"farmer",
					"man-farmer",
					{ clothes: "overalls", top: "blue", holds: icon("cooked-rice", 100) },
					posing(
						{ handL: [62, 44], handR: [104, 96], lean: -6, head: -8 },
						{ face: "cross", watches: "right", carries: true },
					),
					sulk(),
				)
					.at(-292, -246)
					.scaled(0.9),
				put("pig-face", -34, -152, 202),
				driver,
				sought("猪的墨镜", "sunglasses", -34, -148, 128),
				refined(sought("猪的跑车", sportsCar, -66, -306, 420), { also: driver }),
				under(
					put("cooked-rice", -324, -352, 84),
					sought("猪的银行卡", flat(icon("credit-card", 90), -12), -316, -304, 84),
				),
				carrying(
					onlooker(
						"woman",
						"woman",
						{ clothes: "apron", top: "red" },
						watching("left", carry({ face: "happy" })),
					)
						.at(306, -388)
						.scaled(0.7),
					{ left: sought("和猪自拍", selfie, -33, 38, 90) },
				),
			],
		}),
	};
});
