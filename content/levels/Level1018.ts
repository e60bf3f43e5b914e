import { Level1018 } from "../../game/subLevelCode1";
import { bathroom } from "../kit/places";
import { curtain } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { later, put, strew } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1018, {
	row: {
		configId: 1018,
		levelName: "浴室奇遇",
		title: "谁在浴帘后面？\n找齐12样东西",
		time: 120,
		tipType: "E",
	},
	thumb: cover("shower", { beside: "baby-chick" }),
	...collectScene({
		place: bathroom(),
		icons: "props/1018_p",
		things: [
			person("mother", "woman", { clothes: "towel", face: "shocked" }).at(-60, -200).scaled(0.76),
			later(wanted(12, "小鸭子", "把浴帘往左拉开", "baby-chick", 250, -90, 84)),
			thing("12_1", curtain({ width: 200, height: 330, color: "#7fc8e8", open: true }))
				.at(250, 10)
				.hidden(),
			thing("12_2", curtain({ width: 200, height: 330, color: "#7fc8e8" })).at(250, 10),
			wanted(1, "牙刷", "牙刷在镜子边上", "toothbrush", -210, 190, 70, 20),
			wanted(2, "肥皂", "肥皂滑到地上了", "soap", 60, -280, 66),
			wanted(3, "梳子", "梳子别在头发上", "hair-pick", 16, 96, 54, -20),
			wanted(4, "口红", "口红在花盆后面", "lipstick", -345, -130, 60),
			put("potted-plant", -320, -190, 96),
			wanted(5, "海绵", "海绵混在奶酪里", "sponge", -180, -318, 66),
			put("cheese-wedge", -250, -330, 74),
			put("cheese-wedge", -110, -335, 74),
			wanted(6, "拖鞋", "拖鞋被狗狗叼走了", "thong-sandal", 200, -330, 66, 30),
			put("dog", 260, -300, 104),
			wanted(7, "剪刀", "剪刀挂得很高", "scissors", 60, 420, 66, 16),
			wanted(8, "香水", "香水冒充了灯泡", "lotion-bottle", -120, 440, 66),
			put("light-bulb", -190, 450, 70),
			put("light-bulb", -50, 450, 70),
			wanted(9, "卷纸", "卷纸冒充了云", "roll-of-paper", 300, 420, 76),
			put("cloud", 230, 450, 90),
			wanted(10, "发带", "发带系在泰迪熊上", "ribbon", 352, -208, 56),
			put("teddy-bear", 350, -250, 90),
			wanted(11, "手机", "手机快掉进马桶了", "mobile-phone", -230, -60, 58, 12),
			strew([-360, 250, 130, 340], 54, 3, "bubbles", "butterfly", "bubbles", "framed-picture", "wind-chime"),
			strew([-190, -250, 330, -200], 50, 5, "bucket", "goggles", "diving-mask", "fish"),
			strew(
				[-360, -378, 360, -350],
				50,
				6,
				"socks",
				"yo-yo",
				"frog",
				"newspaper",
				"plunger",
				"octopus",
				"yarn",
				"crab",
				"paperclip",
			),
		],
	}),
});
