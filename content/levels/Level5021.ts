import { Level5021 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, drink, eat, laugh, phone, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { at, faint, line, markup, oval, picture } from "../kit/shapes";
import {
	airFryer,
	board,
	deliveryBox,
	drone,
	earbuds,
	fingerLock,
	house,
	mealScooter,
	redHundred,
	robotDog,
	roundTable,
	selfHeatingPot,
	smartSpeaker,
	tree,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { folk, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { thing } from "../scene/thing";

/** Dinner comes through the air. */
const courier = picture("delivering drone", 100, 122, () =>
	[
		line("M36 34L30 76M64 34L70 76", "#5b6573", 3),
		at(21, 62, markup(deliveryBox()), 0.58),
		markup(drone()),
	].join(""),
);

/** What each dish on the table stands on. */
const contacts = picture("shadows on the table", 560, 160, () =>
	[
		[75, 38, 34],
		[152, 34, 34],
		[228, 26, 24],
		[314, 46, 52],
		[404, 38, 38],
		[58, 76, 32],
		[288, 98, 48],
		[396, 96, 40],
	]
		.map(([x, y, half]) => faint(0.34, oval(Number(x), Number(y), Number(half), 9, "#4a1c10")))
		.join(""),
);

export default level(Level5021, () => ({
	row: {
		configId: 5021,
		levelName: "怀旧吃饭",
		title: "1985年晚饭，谁点了外卖？\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [90, 14], width: 600 },
	...clickScene(Level5021, {
		lastWord: ["grandma", "我点的！\n做饭太累啦！", "oldWoman"],
		place: courtyard({ time: "dusk", only: [] }),
		things: [
			put("crescent-moon", -60, 600, 76),
			put("dove", 220, 478, 52),
			hillside("#c9a98a", [-58, -300]),
			thing("house", house({ style: "chinese", width: 640, height: 560, color: "#f0d3a4", lit: true })).at(
				40,
				207,
			),
			thing("tree", tree({ style: "fruit", width: 300, height: 480 })).at(-320, 165),
			sought("空中送餐", courier, 60, 446, 156),
			// Under the eaves.
			thing("rail", board({ width: 384, hooks: 6 })).at(4, 230),
			put("ear-of-corn", -150, 200, 62),
			put("ear-of-corn", -108, 196, 62),
			put("hot-pepper", -62, 202, 54),
			put("red-paper-lantern", -10, 190, 70),
			put("red-paper-lantern", 90, 190, 70),
			put("garlic", 160, 202, 54),
			sought("扫码点菜", qrCode(), 266, 194, 62),
			thing("sill", board({ width: 100 })).at(236, 64),
			sought("音箱催饭", smartSpeaker(), 236, 106, 62),
			sought("指纹锁", fingerLock(), 54, -6, 46),
			put("cat", -120, 470, 84),
			folk(
				"old-man",
				-130,
				-130,
				{ clothes: "tunic", top: "navy", holds: icon("sake", 80) },
				posing({ handL: [112, 208], handR: [60, 96], head: -5 }, { face: "alarmed" }),
				drink(),
			).scaled(0.66),
			folk(
				"man",
				-8,
				-130,
				{ top: "white", holds: icon("chopsticks", 90) },
				posing({ handR: [40, 150], handL: [10, 70], head: 4 }, { face: "stuffed" }),
				eat(),
			).scaled(0.7),
			folk(
				"man-beard",
				-240,
				-190,
				{ top: "green" },
				phone({ side: "left", thing: null }),
				phone({ side: "left", thing: null, face: "happy" }),
			).scaled(0.68),
			sought("视频劝酒", "mobile-phone", -296, 14, 72),
			folk(
				"woman",
				124,
				-130,
				{ top: "pink" },
				posing({ handL: [150, 204], handR: [74, 190], head: 5 }, { face: "startled" }),
				laugh(),
			).scaled(0.72),
			[
				thing("table", roundTable({ width: 640, height: 270, depth: 160 })).at(0, -214),
				thing("", contacts).at(0, -160),
				put("cooked-rice", -205, -120, 66),
				put("steaming-bowl", -128, -110, 70),
				put("teacup-without-handle", -52, -104, 50),
				put("leafy-green", -222, -172, 66),
				under(put("pot-of-food", 34, -98, 110), sought("盒饭冒充", deliveryBox(), 34, -98, 72), "up"),
				sought("自热火锅", selfHeatingPot(), 116, -176, 76),
				under(
					put("dumpling", 8, -176, 98),
					sought("耳机馅饺子", earbuds(), 2, -166, 66),
					put("chopsticks", -60, -172, 66),
				),
				sought("空气炸锅", airFryer(), 124, -96, 76),
			],
			folk("boy", -112, -386, { top: "red", build: "small" }, breathe({ back: true })).scaled(0.8),
			// Dinner has come by road as well.
			sought("狗骑手", mealScooter(), -270, -316, 190),
			put("dog", -276, -276, 84),
			folk("old-woman", 262, -392, { clothes: "apron", top: "purple" }, carry({ face: "sly" }), laugh())
				.scaled(0.98)
				.called("grandma"),
			sought("红色百元", redHundred(), 164, -266, 92, 12),
			[sought("机器狗讨食", robotDog("right"), 96, -346, 110), put("poultry-leg", 158, -372, 50)],
			nearest("watermelon", "potted-plant", "folding-hand-fan"),
		],
	}),
}));
