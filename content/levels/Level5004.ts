import { Level5004 } from "../../game/subLevelCode5";
import { icon } from "../kit/icons";
import { carriage } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level, subtitle } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { later, strew } from "../scene/findScene";
import { person } from "../scene/people";
import { thing, touchable } from "../scene/thing";

export default level(Level5004, {
	row: {
		configId: 5004,
		levelName: "地铁上的怪事",
		title: "地铁上人人有点不对劲\n找齐12样东西",
		time: 120,
		tipType: "E",
	},
	thumb: cover("metro", { beside: "umbrella" }),
	speech: [
		"大叔，您都这把年纪了，还喝奶？",
		"风太大，头发先下车了。",
		"这位爷爷的拐杖，站得比我还直。",
		"乌龟说它坐的是直达车。",
		"泡面加蛋，车厢加香。",
		"鱼说：我只是路过。",
		"叮铃铃——下一站，健身房。",
		"这个座位，扎心了。",
		"鸡腿呀鸡腿，原来你躲在这里。",
		"八只手，一只都没空买票。",
		"钓了三站路，钓上一只鞋。",
		"连猪都买票了，您买了吗？",
	].map((text, i) => subtitle(i + 1, text)),
	...collectScene({
		place: carriage(),
		icons: "tex/f",
		rows: [1, 2, 3, 5, 4, 6, 7, 8, 9, 10, 11, 12],
		things: [
			person("nan1", "man-detective", { clothes: "suit", top: "brown" }).at(-285, -190).scaled(0.7),
			touchable(thing("naiping_1", icon("newspaper", 120)).at(-285, -20)),
			later(wanted(1, "奶瓶", "把报纸往上掀：大叔在喝什么？", "baby-bottle", -285, -20, 76)),
			touchable(
				person("girl1_1", "woman-red-hair", { top: "purple", face: "asleep" as never })
					.at(-130, -180)
					.scaled(0.68),
			),
			person("girl1_2", "woman-red-hair", { top: "purple", face: "happy" as never })
				.at(-130, -180)
				.scaled(0.68)
				.hidden(),
			later(wanted(2, "假发", "往上一提，头发是假的", "ewe", -130, 112, 76)),
			touchable(thing("nan2_tui1", icon("luggage", 130)).at(60, -240)),
			thing("nan2_tui2", icon("luggage", 130)).at(200, -240).hidden(),
			later(wanted(9, "鸡腿", "行李箱往右推，后面有香味", "poultry-leg", 60, -240, 76)),
			person("nan2", "man-beard", { top: "blue" }).at(60, -180).scaled(0.7),
			touchable(thing("girl5_1", icon("pig-face", 110)).at(300, -230)),
			thing("girl5_2", icon("pig-nose", 110)).at(300, -230).hidden(),
			touchable(thing("zhucai", icon("leafy-green", 96)).at(-345, -300)),
			later(wanted(12, "猪的车票", "青菜喂给那头猪", "ticket", 300, -150, 70)),
			person("girl5", "old-woman", { top: "teal" }).at(290, -180).scaled(0.66),
			wanted(3, "盲杖", "吊环里混进一根拐杖", "crutch", -200, 330, 84),
			wanted(4, "小乌龟", "谁把乌龟当帽子？", "turtle", 62, 128, 84),
			wanted(5, "泡面", "车厢里不许吃泡面", "steaming-bowl", 190, -70, 74),
			wanted(6, "金鱼", "金鱼在灯管边游泳", "tropical-fish", 80, 400, 70),
			wanted(7, "哑铃", "拉环换成了铃铛", "bell", 220, 330, 70),
			wanted(8, "仙人掌", "这个座位谁敢坐", "cactus", -20, -310, 84),
			wanted(10, "章鱼", "章鱼抓着扶手", "octopus", 345, 200, 84),
			wanted(11, "钓鱼竿", "有人在门缝里钓鱼", "fishing-pole", -345, 200, 96),
			strew(
				[-360, 440, 360, 530],
				52,
				3,
				"headphone",
				"honeybee",
				"mobile-phone",
				"balloon",
				"bat",
				"musical-notes",
			),
			strew([-230, -330, 360, -290], 52, 5, "backpack", "soccer-ball", "banana", "umbrella"),
			strew(
				[-360, -378, 360, -350],
				50,
				6,
				"newspaper",
				"handbag",
				"coin",
				"cat",
				"books",
				"hamburger",
				"mouse",
				"guitar",
			),
			strew([-100, 200, 300, 280], 46, 9, "butterfly", "sunglasses", "knot"),
		],
	}),
});
