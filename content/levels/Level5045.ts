import { Level5045 } from "../../game/subLevelCode5/clickFindLevels";
import { oldStreet } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

const mast = picture("mast", 16, 170, () => box(0, 0, 16, 170, "#7d8494", 6));

export default level(Level5045, () => ({
	row: {
		configId: 5045,
		levelName: "怀旧早市",
		title: "1983年的早市，有人用手机付钱！找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("basket", { beside: "watermelon" }),
	...clickScene(Level5045, {
		marker: true,
		place: oldStreet({ only: [] }),
		things: [
			hillside("#cdb79a", [305, 170, 42, -96]),
			put("dove", -257, 468, 92),
			thing("", mast).at(-90, 385),
			under(put("umbrella", -90, 497, 103), sought("摄像头", "video-camera", -90, 480, 68), "up"),
			put("cloud", 90, 471, 92),
			put("kite", 260, 495, 92),
			put("red-paper-lantern", -247, 359, 102),
			sought("迪斯科球", "mirror-ball", -87, 359, 102),
			put("umbrella", 80, 359, 102),
			put("ear-of-corn", 248, 359, 102),
			put("bicycle", -281, 226, 106),
			sought("电动车", "motor-scooter", -135, 226, 106),
			put("basket", -7, 226, 106),
			sought("老虎机", "slot-machine", 136, 226, 106),
			put("chicken", 273, 226, 106),
			put("watermelon", -289, 95, 100),
			put("fish", -171, 95, 100),
			sought("电脑", "desktop-computer", -60, 95, 100),
			put("tomato", 59, 95, 100),
			put("cucumber", 161, 95, 100),
			sought("牛油果", "avocado", 288, 95, 100),
			onlooker("p1", "man-wearing-turban", { clothes: "apron", top: "brown" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "woman-curly-hair", { clothes: "frock", top: "pink" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "old-man", { clothes: "tunic", top: "grey" }).at(102, -192).scaled(0.58),
			onlooker("p4", "boy", { top: "red", build: "small" }).at(292, -192).scaled(0.79),
			put("abacus", -181, -76, 84),
			sought("信用卡", "credit-card", 8, -49, 84),
			put("balance-scale", 201, -67, 84, 16),
			under(
				put("watermelon", -190, -228, 103),
				sought("外卖", "takeout-box", -190, -245, 68),
				put("kitchen-knife", -288, -214, 92),
			),
			put("garlic", -90, -215, 92, 10),
			put("egg", -7, -242, 92),
			sought("奶茶", "bubble-tea", 106, -219, 92),
			put("mushroom", 192, -232, 92),
			put("hot-pepper", 289, -226, 92, 16),
			put("dumpling", -293, -316, 82, 16),
			under(put("basket", -216, -322, 92), sought("手机", "mobile-phone", -216, -337, 61)),
			put("peanuts", -119, -318, 82),
			sought("汉堡", "hamburger", -48, -314, 82),
			put("rooster", 40, -325, 82),
			sought("机器人", "robot", 122, -327, 82, 16),
			put("coin", 221, -309, 82, 16),
			sought("会员卡", "identification-card", 292, -333, 82),
			row(-370, 370, -520, 110, "eggplant", "basket", "tomato", "carrot", "fish"),
		],
	}),
}));
