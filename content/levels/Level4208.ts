import { Level4208 } from "../../game/subLevelCode4/Level4208";
import { adore, drink, eat, laugh, nod, point, shock, sleep, sneak, think, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { study } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { air } from "../kit/sounds";
import { counter, dais, longArm } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

const ruler = picture(
	"ruler",
	24,
	150,
	() =>
		box(0, 0, 24, 150, "#f5b730", 4) +
		box(4, 12, 8, 4, "#7a4a2c") +
		box(4, 40, 12, 4, "#7a4a2c") +
		box(4, 68, 8, 4, "#7a4a2c") +
		box(4, 96, 12, 4, "#7a4a2c"),
);
const reads = work({ thing: icon("open-book", 90) });

export default level(Level4208, () => ({
	row: {
		configId: 4208,
		levelName: "图书馆偷吃",
		title: "图书馆里，七个馋嘴！\n偷偷吃完，别让管理员听见",
		time: 150,
		tipType: "E",
	},
	...itemScene(Level4208, {
		place: study({ without: ["desk"] }),
		things: (acts) => [
			person(
				"nan",
				"man-beard",
				{ clothes: "suit", top: "grey" },
				{ idle: point, idle1: laugh({ face: "asleep" }), idle2: sleep },
			)
				.at(0, 90)
				.scaled(0.8),
			thing("", counter({ width: 260, height: 190, panels: 2 })).at(0, 60),
			thing("", dais({ color: "#b5713f" })).at(0, -95),
			thing("4208_tiegun", ruler).at(92, 190),
			thing("4208_tiegun2", ruler).at(110, 120).turned(80).hidden(),
			person("nan1", "man", { top: "green" }, { ...acts("nan1"), idle: reads, idle3: nod })
				.at(-275, -30)
				.scaled(0.62),
			person("nv1", "woman", { clothes: "frock", top: "red" }, { ...acts("nv1"), idle: reads, idle3: nod })
				.at(-95, -30)
				.scaled(0.62),
			person("nan2", "man-curly-hair", { top: "navy" }, { ...acts("nan2"), idle: reads, idle3: nod })
				.at(95, -30)
				.scaled(0.62),
			person(
				"nv2",
				"old-woman",
				{ clothes: "robe", top: "purple" },
				{ ...acts("nv2"), idle: reads, idle3: nod },
			)
				.at(275, -30)
				.scaled(0.62),
			person("nan3", "boy", { top: "orange" }, { ...acts("nan3"), idle: reads, idle3: nod })
				.at(-215, -258)
				.scaled(0.8),
			person("nv3", "girl", { clothes: "frock", top: "pink" }, { ...acts("nv3"), idle: reads, idle3: nod })
				.at(0, -258)
				.scaled(0.8),
			person("nan4", "man-red-hair", { top: "sky" }, { ...acts("nan4"), idle: reads, idle3: nod })
				.at(215, -258)
				.scaled(0.72),
			grabber(longArm("#f8c8a4", "smooth", "#a9adb8")),
		],
		tray: {},
		items: {
			rou: {
				look: "bacon",
				plays: sneak({ thing: icon("bacon", 80) }),
				hint: "又薄又长，可以夹在书里",
				says: "肉干夹在书里，当书签。越看越香。",
			},
			wn: {
				look: "glass-of-milk",
				plays: drink,
				hint: "眼镜哥要喝不出声音的",
				says: "温牛奶装进墨水瓶……写作文用的，真的。",
			},
			tm: {
				look: "strawberry",
				plays: eat,
				hint: "小妹妹要一口一个的甜东西",
				says: "草莓塞进嘴，脸红是因为书太好看。",
			},
			s: {
				look: "french-fries",
				plays: laugh,
				hint: "脆的东西，等管理员睡了再吃",
				says: "咔嚓！咔嚓咔嚓！他睡着了，放心咔嚓。",
			},
			zzw: {
				look: "dumpling",
				plays: adore,
				hint: "奶奶爱吃有馅的",
				says: "书里写“一个饱满的故事”，嗯，猪肉馅。",
			},
			jly: {
				look: "poultry-leg",
				plays: think,
				hint: "带骨头的，藏进笔筒也像支笔",
				says: "鸡腿插在笔筒里，一点也看不出来。",
			},
			kb: {
				look: "cup-with-straw",
				plays: drink,
				hint: "有气泡的，喝完一定会出声",
				says: "噗滋——嗝！……他翻了个身，没事。",
			},
			luyinji: { look: "radio", onto: "nan", plays: sleep },
			cbs: { look: "cheese-wedge", plays: shock, says: [["nan", "这味道……把我从三楼熏下来了！"]] },
		},
		voices: {
			nan: "oldMan",
			nan1: "man",
			nan2: "man",
			nan3: "boy",
			nan4: "man",
			nv1: "woman",
			nv2: "oldWoman",
			nv3: "girl",
		},
		lines: {
			1: ["nan", "嘘！图书馆里不许说话，更不许吃！"],
			2: ["nan1", "（小声）那肚子叫，算说话吗？"],
			10: ["nan", "呼……嘘……给我也……留一口……"],
			11: ["nan", "谁在咔嚓？！我的耳朵是全市第一！"],
			12: air("4208_lullaby", "lullaby", "box"),
		},
	}),
}));
