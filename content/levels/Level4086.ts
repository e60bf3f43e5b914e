import { Level4086 } from "../../game/subLevelCode4/Level4086";
import { faint, sweat, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { box, hang, picture, shape } from "../kit/shapes";
import { barrel, board } from "../kit/things";
import { toned } from "../kit/toned";
import { luckySign } from "../kit/written";
import { level } from "../level";
import { person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";

/** Nobody had blue ones then. */
const straw = toned(icon("thong-sandal", 100), "#ecb95a", 0.88);
/** For wine, or for whoever hides in it. */
const jar = picture(
	"earthen jar",
	150,
	160,
	() =>
		shape("M48 26H102Q152 48 138 104Q130 156 102 156H48Q20 156 12 104Q-2 48 48 26z", "#9a5f35") +
		shape("M34 44Q16 66 26 104Q34 84 46 44z", "#b97a4a") +
		box(38, 6, 74, 26, "#6b4526", 10) +
		hang(luckySign(78), 78, 94),
);

export default level(Level4086, () => ({
	row: {
		configId: 4086,
		levelName: "古装片穿帮了",
		title: "这是一千年前的客栈！\n把现代的东西全换掉",
		time: 150,
		tipType: "E",
		lists: ["变身改造"],
	},
	card: { at: [-60, -50], width: 600 },
	...spotScene(Level4086, {
		place: oldRoom({ only: [] }),
		things: [
			[440, 318].map((y) => thing("", board({ width: 500 })).at(-110, y - 6)),
			exchanged("qiang", "no-smoking", "scroll", -300, 440, 105),
			exchanged("zhong", "alarm-clock", "hourglass-done", -175, 440, 105),
			exchanged("taideng", "light-bulb", "candle", -50, 440, 100),
			exchanged("chatou", "electric-plug", "diya-lamp", 70, 440, 90),
			exchanged("shouji", "mobile-phone", "dove", -300, 318, 105),
			exchanged("kafei", "hot-beverage", "teapot", -175, 318, 105),
			exchanged("pijiu", "cup-with-straw", "sake", -50, 318, 105),
			improves("xie", icon("running-shoe", 100), straw).at(70, 318),
			thing("", board({ width: 190 })).at(265, 312),
			exchanged("dianshi", "television", "framed-picture", 265, 318, 160),
			exchanged("bingxiang", "ice-cream", "watermelon", 265, 0, 130),
			thing("", barrel({ width: 160, height: 190, color: "#e8bf7d" })).at(265, -85),
			improves("diban", icon("robot", 160), jar).at(-280, -275),
			exchanged("qiche", "motor-scooter", "horse", 245, -280, 200),
			person(
				"nan",
				"man-curly-hair",
				{ clothes: "overalls", top: "orange" },
				{ idle: sweat(), "4086_1": faint() },
			)
				.at(-100, -270)
				.scaled(0.92),
			person(
				"nv",
				"woman-artist",
				{ clothes: "suit", top: "black" },
				{ idle: talk({ thing: icon("megaphone") }) },
			)
				.at(125, -330)
				.scaled(1.05)
				.hidden(),
		],
		tray: { columns: 6, cell: 104 },
		speaker: "nan",
		spots: {
			dianshi: {
				look: "framed-picture",
				onto: "dianshi",
				hint: "那时候的人看什么？",
				says: "电视换成画。也好，没有广告。",
			},
			bingxiang: {
				look: "watermelon",
				onto: "bingxiang",
				hint: "木桶上的冰淇淋哪来的？",
				says: "古人夏天吃西瓜，井水里泡的。",
			},
			taideng: {
				look: "candle",
				onto: "taideng",
				hint: "先把灯换掉",
				says: "点蜡烛！旁边怎么还有个插头？！",
			},
			chatou: {
				look: "diya-lamp",
				onto: "chatou",
				hint: "换了灯，插头就没用了",
				says: "插头换油灯，不怕停电。",
			},
			kafei: { look: "teapot", onto: "kafei", hint: "掌柜的，来一壶……", says: "大侠不喝拿铁，大侠喝茶。" },
			shouji: {
				look: "dove",
				onto: "shouji",
				hint: "怎么寄信？用飞的",
				says: "飞鸽传书。缺点：它会在信上拉屎。",
			},
			pijiu: {
				look: "sake",
				onto: "pijiu",
				hint: "先处理冰的，再处理喝的",
				says: "大侠喝奶茶加珍珠？换酒！",
			},
			qiche: {
				look: "horse",
				onto: "qiche",
				hint: "客人骑什么来的？",
				says: "电动车换马！……马也要充电？哦，吃草。",
			},
			zhong: {
				look: "hourglass-done",
				onto: "zhong",
				hint: "时间怎么看？",
				says: "沙漏！导演再也不能说“还有五分钟”。",
			},
			xie: { look: straw, onto: "xie", hint: "大侠不穿跑鞋", says: "换草鞋，跑起来才像轻功。" },
			diban: {
				look: jar,
				onto: "diban",
				hint: "地上站着谁？！",
				says: "扫地机器人，你先去一千年后等我。",
			},
			qiang: {
				look: "scroll",
				onto: "qiang",
				hint: "墙上的牌子，古人看不懂",
				says: "“禁止吸烟”换成“上等好房”。",
			},
		},
		voices: { nan: "man", nv: "woman" },
		lines: {
			1: ["nan", "导演一分钟后到！今天拍古装片！"],
			2: ["nan", "谁把我家客厅搬进一千年前了？！"],
			3: ["nan", "……好像是我自己。快换！"],
			18: ["nan", "灯还插在上面呢，先换灯！"],
			19: ["nan", "等等，冰淇淋要化了，先换那个！"],
			16: ["nv", "咦？今天改拍科幻片了，没人告诉你？"],
			17: ["nan", "……我的机器人呢？！回来！！"],
		},
	}),
}));
