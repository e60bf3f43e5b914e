import { Level4294 } from "../../game/subLevelCode4/Level4294";
import { cheer, shiver, wave } from "../kit/figures";
import { alley } from "../kit/places";
import { effect } from "../kit/sounds";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { exchanged, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";

export default level(Level4294, () => ({
	row: {
		configId: 4294,
		levelName: "流浪狗的新家",
		title: "小狗有家啦！可这个家有点破，修12处",
		time: 180,
		tipType: "E",
		lists: ["变身改造"],
	},
	thumb: cover("dog", { beside: "house-with-garden" }),
	...spotScene(Level4294, {
		place: alley({ only: [] }),
		things: [
			thing("", board({ width: 690 })).at(0, 275),
			exchanged("wu_ding", "hole", "umbrella", -290, 425, 100),
			exchanged("deng", "cloud-with-rain", "light-bulb", -100, 425, 100),
			exchanged("chuang", "wind-face", "framed-picture", 100, 425, 100),
			exchanged("cangyin", "fly", "butterfly", 290, 425, 100),
			exchanged("wan", "bowl-with-spoon", "meat-on-bone", -285, 288, 100),
			exchanged("zhihe", "package", "couch-and-lamp", -95, 288, 100),
			exchanged("laji", "banana", "potted-plant", 95, 288, 100),
			exchanged("tong", "bucket", "bathtub", 285, 288, 100),
			exchanged("bei_zi", "newspaper", "bed", -285, -150, 150),
			exchanged("laoshu", "rat", "teddy-bear", -195, -255, 90),
			exchanged("pai_zi", "wood", "house-with-garden", 265, -170, 170),
			animal("gou", "dog", { size: 190 }, { idle: shiver(), idle2: cheer() }).at(110, -250),
			person("nv", "girl", { clothes: "overalls", top: "mint", build: "small" }, { idle: wave() })
				.at(-40, -250)
				.scaled(0.98),
		],
		tray: { columns: 6 },
		speaker: "nv",
		spots: {
			1: { look: "framed-picture", onto: "chuang", hint: "墙上漏风", says: "漏风的地方，挂张全家福！" },
			2: { look: "umbrella", onto: "wu_ding", hint: "屋顶有个洞", says: "屋顶破了？插把伞，下雨不怕！" },
			3: { look: "light-bulb", onto: "deng", hint: "屋里又黑又湿", says: "装个灯！晚上不用害怕了。" },
			4: { look: "bed", onto: "bei_zi", hint: "报纸盖不暖", says: "真正的床！它绕了七圈才躺下。" },
			5: { look: "bathtub", onto: "tong", hint: "该洗澡了", says: "洗澡！……我比它湿。" },
			6: { look: "potted-plant", onto: "laji", hint: "地上有香蕉皮", says: "垃圾换成花！它已经浇过了。" },
			7: { look: "meat-on-bone", onto: "wan", hint: "碗是空的", says: "开饭！碗也舔干净了，不用洗。" },
			8: { look: "butterfly", onto: "cangyin", hint: "嗡嗡嗡的，换一位好看的", says: "苍蝇走了，蝴蝶来了！" },
			9: { look: "teddy-bear", onto: "laoshu", hint: "室友太吵，换一个", says: "小熊陪你！老鼠先生搬家了。" },
			10: {
				look: "couch-and-lamp",
				onto: "zhihe",
				hint: "纸箱子坐塌了",
				says: "沙发！只许坐，不许……它在啃了。",
			},
			11: { look: "ribbon", onto: "gou", hint: "主角也打扮一下", says: "戴上领结，你有名字了：元宝！" },
			12: { look: "placard", onto: "pai_zi", hint: "门口立个牌子", says: "门牌写好：“元宝的家”！" },
		},
		voices: { nv: "girl" },
		lines: {
			1: ["nv", "从今天起，你不用流浪了！"],
			14: ["nv", "好了！喜欢吗？"],
			15: effect("wind", "4294_wind"),
			16: ["", "门口排起了长队：十二只狗，三只猫，一只鹅。"],
		},
	}),
}));
