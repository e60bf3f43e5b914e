import { Level5019 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, nod, sulk, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { pigsty } from "../kit/places";
import { at, box, disc, hang, line, markup, mirrored, oval, picture, shape } from "../kit/shapes";
import { haystack, selfieStick, table, trough } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, carrying, laid, onBoard, onHooks, row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

/** For somebody who stands on its right. */
const selfie = picture("selfie", 100, 170, () => mirrored(100, markup(selfieStick())));

/** Low and red, with an open cockpit in which there is room for a pig. */
const sportsCar = picture(
	"sports car",
	460,
	190,
	() =>
		box(4, 20, 92, 16, "#a92530", 6) +
		line("M30 32L46 76M76 32L84 76", "#5d6475", 9) +
		shape("M10 134Q8 84 62 74L150 56H318Q372 66 430 106Q458 122 452 144H14z", "#e8384a") +
		shape("M150 56H318L306 74H160z", "#7a1a28") +
		shape("M62 74L150 56L160 74H306L318 56Q360 64 396 84Q240 104 30 92Q42 78 62 74z", "#ff6b74") +
		line("M16 122H450", "#fff3df", 9) +
		line("M322 58L342 18", "#4b4f5c", 8) +
		line("M326 22L360 18", "#4b4f5c", 10) +
		disc(232, 112, 25, "#fff3df") +
		line("M222 102L233 96V128", "#e8384a", 7) +
		oval(434, 118, 11, 8, "#ffe08a") +
		[92, 368]
			.map((x) => disc(x, 144, 45, "#2f2b3c") + disc(x, 144, 25, "#c9d0dc") + disc(x, 144, 9, "#5d6475"))
			.join(""),
);

/** It sits at the wheel, in a scarf. */
const driver = picture(
	"pig at the wheel",
	250,
	300,
	() =>
		shape("M52 300Q40 190 84 168H166Q210 190 198 300z", "#3f6fb0") +
		line("M64 214Q42 246 78 270M186 214Q208 246 172 270", "#345f9a", 34) +
		disc(84, 272, 18, "#ff9d97") +
		disc(166, 272, 18, "#ff9d97") +
		hang(icon("pig-face", 210), 125, 106) +
		shape("M70 186Q125 218 180 186L184 208Q125 242 66 208z", "#fff3df") +
		shape("M172 198L244 176L238 206L178 218z", "#fff3df"),
);

/** A pig flies it. */
const pilot = picture("flying pig", 110, 110, () =>
	[markup(icon("small-airplane", 110)), at(46, 14, markup(icon("pig-face", 44)))].join(""),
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
	card: { at: [-90, -130], width: 560 },
	...clickScene(Level5019, {
		lastWord: ["farmer", "猪都开上跑车了，我还走路！", "man"],
		marker: true,
		place: pigsty(),
		things: [
			put("rooster", -236, 470, 96),
			sought("猪的飞机", pilot, 96, 500, 110),
			put("dove", 286, 520, 60),
			onHooks(-334, -124, 290, 70, "ear-of-corn", "sheaf-of-rice", "ear-of-corn"),
			onBoard(
				96,
				330,
				176,
				76,
				"soap",
				sought("猪的香水", "lotion-bottle"),
				sought("高跟猪蹄", "high-heeled-shoe"),
			),
			thing("hay", haystack({ width: 196, height: 106 })).at(-254, 12),
			// Dinner is served.
			laid(table({ width: 170, height: 96 }), -56, -70, sought("猪炒股", "chart-increasing", 0, 0, 100)),
			beast("pig", 186, -76, 156, nod()),
			beast("pig", 322, -84, 156, nod()),
			beast("pig-face", 56, -92, 196, breathe()),
			sought("猪的耳机", "headphone", 54, 66, 150),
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
				put("bucket", 122, -186, 84),
				sought("猪的香槟", "bottle-with-popping-cork", 122, -152, 76),
				"up",
			),
			// The farmer washes the car of his pig.
			onlooker(
				"farmer",
				"man-farmer",
				{ clothes: "overalls", top: "blue", holds: icon("sponge", 100) },
				work({ face: "tired" }),
				sulk(),
			)
				.at(-284, -246)
				.scaled(0.76),
			put(driver, -20, -216, 264),
			sought("猪的墨镜", "sunglasses", -20, -166, 140),
			sought("猪的跑车", sportsCar, -34, -318, 440),
			under(put("cooked-rice", -324, -352, 84), sought("猪的刷卡", "credit-card", -324, -304, 70)),
			carrying(
				onlooker("woman", "woman", { clothes: "apron", top: "red" }, carry({ face: "happy" }))
					.at(298, -392)
					.scaled(0.7),
				{ left: sought("和猪自拍", selfie, -19, 66, 90) },
			),
		],
	}),
}));
