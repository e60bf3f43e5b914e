import { Level4243 } from "../../game/subLevelCode4/Level4243";
import { adore, cheer, dance, shock, sweat } from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { board, door } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";

export default level(Level4243, () => ({
	row: {
		configId: 4243,
		levelName: "接亲的到门口了",
		title: "新娘还穿着睡衣！收拾11处，最后才开门",
		time: 180,
		tipType: "E",
	},
	card: { at: [0, -40], width: 560 },
	...spotScene(Level4243, {
		place: room({ wall: "#ffd9d3", only: [] }),
		things: [
			thing("", board({ width: 440 })).at(-130, 288),
			thing("", board({ width: 310 })).at(35, 412),
			exchanged("qiang", "pizza", "red-heart", -60, 425, 100),
			exchanged("deng", "light-bulb", "red-paper-lantern", 130, 425, 100),
			exchanged("zhong", "alarm-clock", "musical-notes", -300, 288),
			exchanged("hua", "cactus", "rose", -170, 288),
			exchanged("can_zhuo", "steaming-bowl", "clinking-glasses", -40, 288),
			improves("men", door({ width: 210, height: 420 }), door({ width: 210, height: 420, open: true })).at(
				255,
				-170,
			),
			person(
				"xinlang",
				"man",
				{ clothes: "suit", top: "black", holds: icon("bouquet", 100) },
				{ idle: adore(), "4243_13": shock() },
			)
				.at(255, -190)
				.scaled(0.85)
				.hidden(),
			exchanged("chuang", "socks", "wrapped-gift", -290, -150, 130),
			exchanged("mao", "black-cat", "ribbon", 110, -200, 110),
			exchanged("dui", "jeans", "red-envelope", -200, -255, 120),
			person(
				"xinniang",
				"woman",
				{ clothes: "tunic", top: "sky", bottom: "grey" },
				{
					"4243_10": adore(),
					"4243_11": dance(),
					"4243_12": cheer(),
					idle: sweat(),
					"4243_14": adore({ face: "loving" }),
				},
				{
					tou: { hat: icon("crown", 120) },
					yi_fu: { clothes: "gown", top: "red", trim: "gold" },
					xie: { shoes: "red" },
				},
			)
				.at(-40, -250)
				.scaled(0.85),
		],
		tray: { columns: 6 },
		speaker: "xinniang",
		spots: {
			1: {
				look: "wrapped-gift",
				onto: "chuang",
				hint: "床边的袜子，换成喜庆的",
				says: "袜子收起来！……这是哪年的？",
			},
			2: {
				look: "red-paper-lantern",
				onto: "deng",
				hint: "灯太素了，挂个红的",
				says: "挂上红灯笼，气色都好了。",
			},
			3: { look: "ribbon", onto: "mao", hint: "猫也是家里人，打扮一下", says: "你当伴娘，不许抓新郎！" },
			4: {
				look: "red-heart",
				onto: "qiang",
				hint: "墙上怎么会有披萨？",
				says: "披萨摘下来……为什么会在墙上？",
			},
			5: { look: "red-envelope", onto: "dui", hint: "脏衣服堆，用红包盖住", says: "红包一盖，谁还看裤子？" },
			6: {
				look: "clinking-glasses",
				onto: "can_zhuo",
				hint: "桌上那碗，新郎可不想交杯",
				says: "交杯酒！泡面待会儿再吃。",
			},
			7: { look: "rose", onto: "hua", hint: "有一盆太扎手，不太浪漫", says: "玫瑰！仙人掌去送给伴郎。" },
			8: {
				look: "musical-notes",
				onto: "zhong",
				hint: "闹钟响一天了，来点音乐",
				says: "闹钟，你终于可以下班了。",
			},
			9: { look: "crown", onto: "xinniang", hint: "新娘头上少了什么？", says: "头发没洗，凤冠来凑！" },
			10: { look: "dress", onto: "xinniang", hint: "睡衣该换了", says: "穿上啦！睡衣……还在里面。" },
			11: {
				look: "high-heeled-shoe",
				onto: "xinniang",
				hint: "脚上还是拖鞋",
				says: "鞋！一只在床下，一只在猫那儿。",
			},
			12: { look: "key", onto: "men", hint: "都好了，再开门", says: "来啦来啦！进来吧！" },
		},
		voices: { xinniang: "woman", xinlang: "man" },
		lines: {
			1: ["xinniang", "什么？接亲的不是下午吗？！"],
			2: ["xinniang", "先别开门！给我五分钟！"],
			15: ["xinlang", "对不起，走错门了……咦，老婆？"],
			16: ["xinlang", "哇！……你背后怎么有根面条？"],
		},
	}),
}));
