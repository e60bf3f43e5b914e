import { Level8016 } from "../../game/subLevelCode8/Level8016";
import { ail, phone, rage, runOff, shiver, shock, sleep, sweat, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { beach } from "../kit/places";
import { box, disc, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { moods, person } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { thing } from "../scene/thing";

const surfboard = picture(
	"surfboard",
	150,
	520,
	() =>
		shape("M75 0Q160 150 146 330Q140 470 75 520Q10 470 4 330Q-10 150 75 0z", "#ff8a5c") +
		shape("M75 40Q104 160 100 330Q96 440 75 480Q54 440 50 330Q46 160 75 40z", "#fff4e2") +
		line("M75 30V490", "#e86a3c", 6),
);
const wrapped = overHead(
	picture(
		"bandages",
		200,
		230,
		() =>
			times(6, (i) => box(16, 4 + i * 24, 168, 25, i % 2 ? "#ffffff" : "#eceff3", 10)) +
			box(40, 118, 120, 30, "#ffdcbf", 10) +
			disc(74, 133, 8, "#3a2630") +
			disc(126, 133, 8, "#3a2630") +
			times(3, (i) => box(20, 148 + i * 24, 160, 25, i % 2 ? "#eceff3" : "#ffffff", 10)),
	),
);

export default level(Level8016, () => ({
	row: {
		configId: 8016,
		levelName: "请病假",
		title: "请了病假来海边玩\n老板打来电话！别露馅",
		time: 0,
		tipType: "C",
	},
	thumb: cover("face-with-thermometer", { beside: "beach-with-umbrella" }),
	...replyScene(Level8016, {
		place: beach({ without: ["umbrella"] }),
		things: [
			person(
				"tutou",
				"man-bald",
				{ clothes: "trunks", bottom: "purple", build: "fat", pose: "sits", shoes: "none" },
				{ idle: sleep },
			)
				.at(-305, -150)
				.scaled(0.62),
			person(
				"nan",
				"man-curly-hair",
				{ clothes: "trunks", bottom: "orange", shoes: "none" },
				{
					idle: phone({ face: "scared" }),
					idle_dianhua: phone,
					idle_dui: sweat({ length: 1.2 }),
					idle_cuo: shiver,
					idle_han: shock,
					idle_8016_42: ail({ length: 1.4 }),
				},
				{ wrapped: { clothes: "tshirt", top: "white", hat: wrapped } },
			)
				.at(-165, -215)
				.scaled(1.04),
			person(
				"nv",
				"woman",
				{ clothes: "frock", top: "purple", hat: icon("womans-hat", 150) },
				{
					idle: phone({ face: "pondering" }),
					idle_dianhua: phone,
					idle_nu: think({ length: 1.3 }),
					idle_8016_81: rage,
					runs: runOff,
				},
				moods("angry"),
			)
				.at(560, -215)
				.scaled(1.04)
				.hidden(),
			thing("board", surfboard).at(22, 30),
		],
		uses: { bengdai: { look: icon("roll-of-paper", 110), at: [12, -176], onto: "nan" } },
		voices: { nan: "man", nv: "woman" },
		asks: "nv",
		replies: "nan",
		rounds: [
			{
				ask: "喂？小李，你病得怎么样了？",
				replies: [
					["晒得挺好的", "晒得……不，睡得挺好的！"],
					["起不来床", "咳咳……躺着呢，起不来。"],
					["明天就能潜水", "好多了！明天就能潜水了！"],
				],
				hint: "病人应该在哪儿？",
			},
			{
				ask: "怎么有哗——哗——的声音？",
				replies: [
					["护士在倒水", "护士在给我倒水。好大一杯……"],
					["海浪真大", "今天的浪真大！……的浪费。"],
					["我在尿床", "是我……尿床了，行了吧！"],
				],
				hint: "医院里什么会哗哗响？",
			},
			{
				ask: "那呼噜声呢？这么响！",
				replies: [
					["躺椅上的大叔", "躺椅上的大叔，口水都晒干了。"],
					["是我，我睡着了", "是我。我睡着了，正在说梦话。"],
					["隔壁床的病人", "隔壁床的大爷，手术很成功。"],
				],
				hint: "病房里，不止一张床",
			},
			{
				ask: "你那边风怎么这么大？",
				replies: [
					["我在吸氧", "我在吸氧。呼——呼——"],
					["我在放风筝", "风筝飞得可高了！您听！"],
					["我在追草帽", "等等，我的草帽被吹跑了！"],
				],
				hint: "医院里的风，从管子里来",
			},
			{
				ask: "谁在喊“冰镇西瓜”？",
				replies: [
					["护士在念药名", "护士念药名呢：冰镇……西瓜霜！"],
					["我喊的，五块一个", "我喊的！五块一个，老板来一个？"],
					["西瓜自己喊的", "西瓜热坏了，自己喊的。"],
				],
				hint: "有一种治嗓子的药，也叫西瓜",
			},
			{
				ask: "医生是怎么说的？",
				replies: [
					["多涂防晒霜", "他说，后背也要多涂点防晒霜。"],
					["下午两点涨潮", "他说，下午两点涨潮，别走远。"],
					["多休息，别加班", "多休息，别加班，别接老板电话。"],
				],
				hint: "选一句医生会说，他也爱听的",
			},
			{
				ask: "好吧。那你把温度计念给我听。",
				replies: [
					["三十八度，水温", "三十八度！下水正舒服！"],
					["三十八度，发烧", "三十八度五……咳，眼前有星星。"],
					["一百度，开了", "一百度！我开了！"],
				],
				hint: "人发烧，是多少度？",
			},
			{
				ask: "怪了，你的声音怎么就在板子后面？",
				replies: [["我真的在医院！", "我、我、我真的在医院！"]],
				hint: "板子前面有一卷纸，拖给他包起来",
			},
		],
		lines: {
			31: ["nv", "哎哟！这位病人，伤得真重……"],
			32: ["nan", "嗯嗯……您是小李的老板吧？"],
			33: ["nv", "糟了！别告诉别人！"],
			34: ["nan", "小李说，您今天在外地出差？"],
			35: ["nv", "你这病，晒得可真均匀！"],
			36: ["nan", "请了三天病假，大海真好看！"],
			37: ["nan", "电话……是老板！"],
			1001: effect("phone", "8016_phone"),
		},
	}),
}));
