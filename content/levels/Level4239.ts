import { Level4239 } from "../../game/subLevelCode4/Level4239";
import { comeIn, faint, point, shake, sneak, still } from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { moving, person } from "../scene/people";
import { exchanged, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";

export default level(Level4239, () => ({
	row: {
		configId: 4239,
		levelName: "私房钱",
		title: "老婆快回来了！把十样宝贝藏在最像的地方",
		time: 180,
		tipType: "E",
	},
	card: { at: [0, -60], width: 620 },
	...spotScene(Level4239, {
		place: kitchen({ only: [], wall: "#cfe3d8" }),
		things: [
			thing("", board({ width: 690 })).at(0, 275),
			thing("", board({ width: 620 })).at(0, 412),
			exchanged("guan_zi", "cookie", "cookie", -285, 288),
			exchanged("shu", "books", "bookmark-tabs", -145, 288),
			exchanged("tian_quan", "doughnut", "doughnut", 0, 288),
			exchanged("tu_dou", "potato", "potato", 145, 288),
			exchanged("nai_lao", "cheese-wedge", "cheese-wedge", 285, 288),
			exchanged("ri_li", "tear-off-calendar", "tear-off-calendar", -230, 425, 100),
			exchanged("pai", "flower-playing-cards", "joker", 0, 425, 100),
			exchanged("bing", "ice", "ice", 230, 425, 100),
			exchanged("mian", "spaghetti", "spaghetti", 150, -250, 120),
			moving("laoshudong", icon("hole", 130), {
				idle2: still(),
				"4239_11": shake({ shows: icon("rat", 130) }),
			}).at(-285, -215),
			thing("laoshu", icon("mouse-face", 80)).at(-285, -165),
			person("nv", "woman-red-hair", { clothes: "frock", top: "pink" }, { come: comeIn(), idle: point() })
				.at(270, -175)
				.scaled(0.85)
				.hidden(),
			person("nan", "man-bald", { top: "teal" }, { idle: sneak(), "4239_12": faint() })
				.at(-20, -250)
				.scaled(0.85),
		],
		tray: { columns: 5 },
		speaker: "nan",
		spots: {
			1: {
				look: "coin",
				onto: "guan_zi",
				hint: "金币圆圆的，像什么点心？",
				says: "混在饼干里！谁咬到算谁的。",
			},
			2: {
				look: "yen-banknote",
				onto: "shu",
				hint: "薄薄一张，可以当书签",
				says: "夹在《育儿大全》里，她说我从来不看。",
			},
			3: {
				look: "ring",
				onto: "tian_quan",
				hint: "戒指中间有个洞，哪种点心也有？",
				says: "一个小圈，一个大圈，像父子。",
			},
			4: {
				look: "red-envelope",
				onto: "ri_li",
				hint: "红红的，藏到过节那一页",
				says: "塞在大年三十那页。还早呢！",
			},
			5: { look: "money-bag", onto: "tu_dou", hint: "圆鼓鼓、黄乎乎的一袋", says: "土豆堆里，谁分得清？" },
			6: {
				look: "credit-card",
				onto: "pai",
				hint: "一张卡，藏在一堆卡里",
				says: "藏进扑克牌……打牌千万别出错。",
			},
			7: {
				look: "gem-stone",
				onto: "bing",
				hint: "亮晶晶、透明的，在哪儿看不见？",
				says: "冻进冰块！别人喝汽水可别吞了。",
			},
			8: {
				look: "butter",
				onto: "nai_lao",
				hint: "一块黄的，放在另一块黄的旁边",
				says: "金砖挨着奶酪，老鼠都认错。",
			},
			9: {
				look: "prayer-beads",
				onto: "mian",
				hint: "长长的、弯弯的，像晚饭",
				says: "项链拌进面条！……别动筷子！",
			},
			10: {
				look: "dollar-banknote",
				onto: "laoshudong",
				hint: "墙上有个洞，先请住户搬走",
				says: "藏洞里！租金，一块奶酪。",
			},
			laoshu: { by: "up" },
		},
		voices: { nan: "man", nv: "woman" },
		lines: {
			1: ["nan", "结婚十年，攒了十样宝贝。"],
			2: ["nan", "她还有五分钟到家！藏哪儿最像？"],
			13: ["nan", "哎！它把钱……做成窝了！"],
			14: ["nv", "老公，我把旧东西都卖给收破烂的了！"],
			15: ["nan", "卖……卖了多少？"],
		},
	}),
}));
