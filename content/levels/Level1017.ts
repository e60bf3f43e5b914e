import { Level1017 } from "../../game/subLevelCode1";
import { cheer, creature, skeleton, sleep } from "../kit/figures";
import { kitchen } from "../kit/places";
import { pot } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { later, put, strew } from "../scene/findScene";
import { person } from "../scene/people";
import { figure, thing } from "../scene/thing";

export default level(Level1017, {
	row: {
		configId: 1017,
		levelName: "厨房大作战",
		title: "客人十分钟后到！\n找齐12样食材",
		time: 120,
		tipType: "E",
	},
	thumb: cover("pot-of-food", { beside: "carrot" }),
	...collectScene({
		place: kitchen(),
		icons: "props/1017_p",
		things: [
			person("cook", "man-cook", { top: "white", face: "shocked" }).at(200, -190).scaled(0.78),
			figure(
				"idle",
				skeleton("cat", creature("cat", { size: 130 }), { idle: sleep, idle2: cheer }),
				"idle",
			).at(-280, -210),
			later(wanted(3, "鱼", "锅盖往上一掀就有鱼", "fish", -70, -46, 84)),
			thing("3_1", pot({ lid: true, width: 150 })).at(-70, -40),
			wanted(1, "胡萝卜", "胡萝卜插在花盆里", "carrot", -345, -60, 70, 20),
			wanted(2, "鸡蛋", "鸡蛋滚到地上了", "egg", 40, -310, 60),
			wanted(4, "番茄", "番茄混在气球里", "tomato", -300, 420, 70),
			put("balloon", -250, 400, 80),
			put("balloon", -340, 380, 80, 10),
			wanted(5, "辣椒", "辣椒别在厨师耳边", "hot-pepper", 262, 120, 58, -30),
			wanted(6, "蘑菇", "蘑菇冒充了小伞", "mushroom", 80, 330, 66),
			put("umbrella", 150, 350, 90),
			wanted(7, "洋葱", "洋葱藏在球堆里", "onion", -160, -320, 66),
			put("basketball", -220, -330, 74),
			put("volleyball", -100, -334, 74),
			wanted(8, "茄子", "茄子挂在墙上", "eggplant", -30, 210, 74, 30),
			wanted(9, "土豆", "土豆在猫咪脚边", "potato", -355, -240, 60),
			wanted(10, "大虾", "大虾在冰块旁边", "shrimp", 330, -270, 66),
			put("ice", 345, -325, 74),
			wanted(11, "玉米", "玉米冒充了喇叭", "ear-of-corn", 330, 300, 74, -20),
			put("megaphone", 270, 330, 80),
			wanted(12, "大米", "大米饭在电视机顶上", "cooked-rice", -190, 110, 70),
			put("television", -190, 40, 100),
			strew(
				[-360, 440, 360, 530],
				54,
				3,
				"wind-chime",
				"honeybee",
				"alarm-clock",
				"fly",
				"musical-note",
				"spider",
			),
			strew([-120, -290, 360, -220], 54, 5, "banana", "spoon", "kitchen-knife", "salt", "doughnut", "bucket"),
			strew([-60, -375, 360, -340], 54, 6, "lemon", "chopsticks", "broom", "mouse", "cookie", "sponge"),
		],
	}),
});
