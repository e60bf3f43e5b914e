import { Level5045 } from "../../game/subLevelCode5/clickFindLevels";
import { oldStreet } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { person } from "../scene/people";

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
		place: oldStreet({ only: [] }),
		things: [
			hillside("#cdb79a", [305, 170, 42, -96]),
			put("bird", -257, 468, 62),
			sought("摄像头", "video-camera", -90, 492, 62),
			put("cloud", 90, 471, 62),
			put("kite", 260, 495, 62),
			put("red-paper-lantern", -247, 345, 74),
			sought("霓虹招牌", "mirror-ball", -87, 345, 74),
			put("umbrella", 80, 345, 74),
			put("ear-of-corn", 248, 345, 74),
			put("bicycle", -281, 212, 78),
			sought("电动车", "motor-scooter", -135, 212, 78),
			put("basket", -7, 212, 78),
			sought("自动售货", "slot-machine", 136, 212, 78),
			put("chicken", 273, 212, 78),
			put("watermelon", -289, 84, 78),
			put("fish", -171, 84, 78),
			sought("进口榴莲", "pineapple", -60, 84, 78),
			put("tomato", 59, 84, 78),
			put("cucumber", 161, 84, 78),
			sought("牛油果", "avocado", 288, 84, 78),
			person("p1", "man-wearing-turban", { clothes: "apron", top: "brown" }).at(-278, -192).scaled(0.62),
			person("p2", "woman-curly-hair", { clothes: "frock", top: "pink" }).at(-86, -192).scaled(0.62),
			person("p3", "old-man", { clothes: "tunic", top: "grey" }).at(102, -192).scaled(0.62),
			person("p4", "boy", { top: "red", build: "small" }).at(292, -192).scaled(0.84),
			put("abacus", -181, -76, 74),
			sought("刷卡机", "credit-card", 8, -49, 74),
			put("balance-scale", 201, -67, 74, 16),
			put("potato", -288, -212, 74),
			sought("外卖", "takeout-box", -190, -231, 74, 10),
			put("garlic", -90, -213, 74, 10),
			put("egg", -7, -240, 74),
			sought("奶茶", "bubble-tea", 106, -217, 74),
			put("mushroom", 192, -230, 74),
			put("hot-pepper", 289, -224, 74, 16),
			put("dumpling", -293, -314, 64, 16),
			sought("手机", "mobile-phone", -216, -325, 64, 10),
			put("peanuts", -119, -316, 64),
			sought("汉堡", "hamburger", -48, -312, 64),
			put("rooster", 40, -323, 64),
			sought("机器人", "robot", 122, -325, 64, 16),
			put("coin", 221, -307, 64, 16),
			sought("塑料卡", "identification-card", 292, -331, 64),
		],
	}),
}));
