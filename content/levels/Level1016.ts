import { Level1016 } from "../../game/subLevelCode1";
import { bedroom } from "../kit/places";
import { cover as blanket, wardrobe } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { later, put, strew } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1016, {
	row: {
		configId: 1016,
		levelName: "出门找东西",
		title: "要迟到了！\n帮他找齐12样东西",
		time: 120,
		tipType: "E",
	},
	thumb: cover("necktie", { beside: "alarm-clock" }),
	...collectScene({
		place: bedroom(),
		icons: "props/1016_",
		things: [
			person("owner", "man-red-hair", { top: "teal", face: "shocked" }).at(150, -190).scaled(0.78),
			thing("guizi", wardrobe()).at(-245, -20).scaled(0.9),
			thing("gzk", wardrobe({ open: true }))
				.at(-245, -20)
				.scaled(0.9)
				.hidden(),
			later(wanted(3, "领带", "打开衣柜看看", "necktie", -245, 30, 84)),
			wanted(1, "钥匙", "钥匙挂在台灯旁边", "key", 262, 120, 58, 30),
			wanted(2, "袜子", "地毯上有一只袜子", "socks", 20, -300, 72),
			wanted(4, "闹钟", "闹钟掉到床脚了", "alarm-clock", 330, -250, 64),
			wanted(5, "眼镜", "眼镜架在小熊头上", "glasses", -60, -176, 62),
			put("teddy-bear", -62, -228, 110),
			wanted(6, "手表", "手表套在花盆上", "watch", -338, -262, 58),
			put("potted-plant", -338, -306, 90),
			wanted(7, "帽子", "帽子飞到窗框上了", "billed-cap", -30, 330, 84, -10),
			wanted(8, "香蕉", "早饭就在吊灯边", "banana", 120, 400, 66),
			wanted(9, "手机", "手机在猫咪肚皮底下", "mobile-phone", 190, -328, 58, 70),
			put("cat", 200, -296, 110),
			wanted(10, "雨伞", "雨伞靠在墙角", "closed-umbrella", 345, -80, 100, 12),
			wanted(11, "皮鞋", "另一只皮鞋在画框上", "mans-shoe", -250, 350, 76, 8),
			later(wanted(12, "钱包", "把毯子往右拉开", "purse", -130, -330, 70)),
			thing("zxc", blanket({ width: 190 })).at(-130, -330),
			strew(
				[-360, 420, 360, 520],
				56,
				3,
				"light-bulb",
				"spider-web",
				"framed-picture",
				"wind-chime",
				"balloon",
			),
			strew(
				[-350, 120, 350, 300],
				50,
				8,
				"butterfly",
				"tear-off-calendar",
				"trophy",
				"headphone",
				"guitar",
				"musical-notes",
				"kite",
				"badminton",
			),
			strew([-170, -140, 330, -40], 50, 5, "books", "basketball", "laptop", "hot-beverage", "backpack"),
			strew([-360, -380, 360, -345], 50, 6, "yo-yo", "newspaper", "crayon", "soccer-ball", "puzzle-piece"),
		],
	}),
});
