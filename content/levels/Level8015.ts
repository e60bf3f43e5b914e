import { Level8015 } from "../../game/subLevelCode8/Level8015";
import { livingRoom } from "../kit/places";
import { television } from "../kit/things";
import { level } from "../level";
import { listening } from "../scene/listening";
import { thing } from "../scene/thing";

export default level(Level8015, () => ({
	row: {
		configId: 8015,
		levelName: "动画片没画面",
		title: "电视坏了，爸妈来配音！\n按下播放，猜猜是哪一部",
		time: 0,
		tipType: "E",
	},
	...listening(
		Level8015,
		livingRoom({ only: ["window"] }),
		[
			["man-curly-hair", { clothes: "tshirt", top: "mint" }],
			["woman-curly-hair", { clothes: "frock", top: "purple" }],
		],
		[
			["siren", "呜哇——呜哇——", "《消防车小红》", "路上的车，都给它让路", "fire-engine"],
			["drill", "突突突突突！", "《楼上又装修》", "星期天早上八点，准时播出", "construction-worker"],
			["keyboard", "噼啪，噼啪……", "《加班的蜗牛》", "它打了一夜的字，才打了一行", "snail"],
			["thunder", "轰隆隆！", "《雷公打喷嚏》", "天上有人感冒了", "cloud-with-lightning"],
			["clock", "滴答，滴答……", "《钟楼里的老鼠》", "老鼠住的地方，一秒响一下", "mouse-face"],
			["firecrackers", "噼里啪啦！", "《年兽快跑》", "过年时，谁最怕这个声音？", "dragon-face"],
			["splash", "扑通！", "《河马跳水队》", "运动员太重，裁判全湿了", "hippopotamus"],
			["ghost", "呜……呜……", "《小鬼找妈妈》", "半夜十二点，他还没到家", "ghost"],
			["phone", "丁零零！", "《奶奶快接电话》", "响了半天，奶奶在找眼镜", "old-woman"],
			["fart", "噗——", "《臭鼬上学记》", "他一进教室，大家都开窗", "skunk"],
		],
		"哎呀！它们全从电视里出来了！",
		thing("", television({ width: 290, height: 240 })).at(0, 46),
	),
}));
