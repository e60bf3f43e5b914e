import { Level5021 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, drink, eat, laugh, phone, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { at, line, markup, picture } from "../kit/shapes";
import {
	airFryer,
	deliveryBox,
	drone,
	earbuds,
	fingerLock,
	house,
	paperCup,
	roundTable,
	selfHeatingPot,
	smartSpeaker,
	tablet,
	tree,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { folk, inDepth, nearest } from "../scene/crowd";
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

export default level(Level5021, () => ({
	row: {
		configId: 5021,
		levelName: "怀旧吃饭",
		title: "1985年晚饭，谁点了外卖？\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5021, {
		lastWord: ["grandma", "我点的！\n做饭太累啦！", "oldWoman"],
		place: courtyard({ time: "dusk", only: [] }),
		things: [
			sought("空中送餐", courier, -262, 486, 104),
			put("crescent-moon", -60, 600, 76),
			put("dove", 120, 478, 52),
			hillside("#c9a98a", [-58, -300]),
			thing("house", house({ style: "chinese", width: 640, height: 560, color: "#f0d3a4", lit: true })).at(
				40,
				207,
			),
			thing("tree", tree({ style: "fruit", width: 300, height: 480 })).at(-320, 165),
			sought("DVD赶鸟", "dvd", -300, 214, 70),
			put("ear-of-corn", -150, 200, 62),
			put("ear-of-corn", -108, 196, 62),
			put("hot-pepper", -62, 202, 54),
			put("red-paper-lantern", -10, 190, 70),
			put("red-paper-lantern", 90, 190, 70),
			put("garlic", 160, 202, 54),
			put("garlic", 196, 196, 54),
			sought("扫码点菜", qrCode(), 266, 194, 56),
			sought("音箱催饭", smartSpeaker(), 196, 118, 56),
			sought("指纹锁", fingerLock(), 22, 74, 40),
			put("cat", -150, 108, 66),
			inDepth(
				folk("man-beard", -212, -170, { top: "green" }, phone({ side: "left", thing: null })),
				folk("old-man", -86, -150, { clothes: "tunic", top: "navy", holds: icon("sake", 80) }, drink()),
				folk("man", 102, -150, { top: "white", holds: icon("chopsticks", 90) }, eat()),
				folk("woman", 232, -170, { top: "pink" }, laugh()),
				folk("girl", -316, -280, { top: "yellow", build: "small", holds: icon("ear-of-corn", 90) }, eat()),
				folk(
					"old-woman",
					312,
					-290,
					{ clothes: "apron", top: "purple" },
					talk({ side: "left" }),
					laugh(),
				).called("grandma"),
				folk("boy", 20, -378, { top: "red", build: "small" }, breathe({ back: true })),
				[
					thing("table", roundTable({ height: 280 })).at(0, -220),
					put("cooked-rice", -205, -120, 62),
					put("steaming-bowl", -128, -110, 66),
					sought("咖啡", paperCup(), -52, -104, 46),
					put("cooked-rice", 118, -106, 60),
					put("fried-shrimp", 192, -122, 60),
					put("leafy-green", -244, -176, 62),
					under(put("pot-of-food", 30, -98, 100), sought("外卖", deliveryBox(), 30, -98, 68), "up"),
					sought("自热火锅", selfHeatingPot(), 116, -172, 70),
					sought("空气炸锅", airFryer(), 212, -178, 64),
					under(
						put("dumpling", -158, -186, 98),
						sought("耳机馅饺子", earbuds(), -164, -176, 66),
						put("chopsticks", -76, -180, 66),
					),
					put("poultry-leg", 146, -238, 66),
					put("cucumber", -80, -242, 62),
				],
				put("dog", 112, -340, 76),
				put("rooster", -124, -330, 76),
				put("baby-chick", -66, -350, 42),
				under(put("newspaper", -310, -330, 92), sought("电子报纸", tablet("newspaper"), -304, -314, 78)),
				put("basket", 216, -340, 72),
			),
			sought("视频劝酒", "mobile-phone", -276, 12, 66),
			nearest("watermelon", "potted-plant", "folding-hand-fan"),
		],
	}),
}));
