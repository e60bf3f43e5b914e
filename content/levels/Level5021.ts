import { Level5021 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, drink, eat, laugh, phone, rage, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { drone, house, roundTable, tree } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { folk, inDepth, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { thing } from "../scene/thing";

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
		lastWord: ["grandma", "我做了一桌菜，谁还点外卖？", "oldWoman"],
		place: courtyard({ time: "dusk", only: [] }),
		things: [
			sought("无人机", drone(), -290, 440, 100),
			put("crescent-moon", -60, 600, 76),
			put("dove", 120, 478, 52),
			hillside("#c9a98a", [-58, -300]),
			thing("house", house({ style: "chinese", width: 640, height: 560, color: "#f0d3a4", lit: true })).at(
				40,
				207,
			),
			thing("tree", tree({ style: "fruit", width: 300, height: 480 })).at(-320, 165),
			sought("光盘", "optical-disk", -300, 214, 70),
			put("ear-of-corn", -150, 200, 62),
			put("ear-of-corn", -108, 196, 62),
			put("hot-pepper", -62, 202, 54),
			put("red-paper-lantern", -10, 190, 70),
			put("red-paper-lantern", 90, 190, 70),
			put("garlic", 160, 202, 54),
			put("garlic", 196, 196, 54),
			sought("监控", "video-camera", 302, 208, 72),
			sought("电脑", "desktop-computer", 196, 114, 74),
			sought("路由器", "wireless", 18, 86, 66),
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
					rage(),
				).called("grandma"),
				folk("boy", 20, -378, { top: "red", build: "small" }, breathe({ back: true })),
				[
					thing("table", roundTable({ height: 280 })).at(0, -220),
					put("cooked-rice", -205, -120, 62),
					put("steaming-bowl", -128, -110, 66),
					sought("咖啡", "hot-beverage", -48, -110, 66),
					put("cooked-rice", 118, -106, 60),
					put("fried-shrimp", 192, -122, 60),
					put("leafy-green", -244, -176, 62),
					under(put("pot-of-food", 30, -98, 100), sought("外卖", "takeout-box", 30, -98, 68), "up"),
					sought("汉堡", "hamburger", 116, -176, 70),
					sought("披萨", "pizza", 208, -186, 74),
					under(
						put("dumpling", -158, -186, 98),
						sought("寿司", "sushi", -164, -176, 66),
						put("chopsticks", -76, -180, 66),
					),
					put("poultry-leg", 146, -238, 66),
					put("cucumber", -80, -242, 62),
				],
				put("dog", 112, -340, 76),
				put("rooster", -124, -330, 76),
				put("baby-chick", -66, -350, 42),
				under(put("newspaper", -310, -330, 92), sought("信用卡", "credit-card", -310, -330, 66)),
				put("basket", 216, -340, 72),
			),
			sought("手机", "mobile-phone", -276, 12, 66),
			nearest("watermelon", "potted-plant", "folding-hand-fan"),
		],
	}),
}));
