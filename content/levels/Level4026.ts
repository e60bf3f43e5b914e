import { Level4026 } from "../../game/subLevelCode4/Level4026";
import { cheer, climb, dangle, give, lie, shiver, shock, wave } from "../kit/figures";
import { across, fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { at, box, boxes, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { greasy } from "../kit/soiled";
import { airConditioner, balcony, basin, board, windowFrame } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { way } from "../scene/way";

const HIGH = 3000;
/** So much more sky and pavement: the moon must be seen on a small phone, too. */
const MORE = 100;
const tower = picture("tall house", 900, HIGH + 2 * MORE, () =>
	[
		box(0, 0, 900, MORE + 4, "#6dc0f5"),
		box(0, HIGH + MORE - 4, 900, MORE + 4, "#c9c0c6"),
		at(0, MORE, house()),
	].join(""),
);
const house = () =>
	[
		across(
			[
				[0, "#f8d8c2"],
				[0.5, "#f1c8b0"],
				[1, "#d9a794"],
			],
			(fill) => box(0, 0, 900, HIGH, fill),
		),
		boxes(
			"#e6b9a0",
			Array.from({ length: 60 }, (_, i) => [(i * 211) % 880, 440 + ((i * 7) % 60) * 32, 48, 18]),
		),
		times(5, (i) => box(0, 420 + i * 460, 900, 16, "#f8dcc8") + box(0, 436 + i * 460, 900, 10, "#cf9a82")),
		fading(
			[
				[0, "#b3a8b0"],
				[0.3, "#c9c0c6"],
			],
			(fill) => box(0, 2420, 900, 600, fill),
		),
		box(0, 2400, 900, 24, "#a98a7c"),
		fading(
			[
				[0, "#6dc0f5"],
				[1, "#cdeefe"],
			],
			(fill) => box(0, 0, 900, 384, fill),
		),
		disc(220, 250, 46, "#ffffff") + disc(280, 236, 58, "#ffffff") + disc(340, 256, 40, "#ffffff"),
		box(0, 372, 900, 30, "#d9a58c", 6),
		...[0, 1, 2, 3].map((i) => {
			const y = 500 + i * 460;
			const slats = (x: number) =>
				box(x, y - 92, 46, 184, "#a9c0b8", 5) +
				times(6, (row) => box(x + 7, y - 78 + row * 28, 32, 8, "#8fa9a0", 3));
			return slats(568) + slats(786) + hang(windowFrame({ width: 160, height: 190 }), 700, y);
		}),
		box(862, 390, 18, 2020, "#c9a191"),
		times(9, (i) => box(856, 470 + i * 230, 30, 14, "#b58a7a", 4)),
	].join("");
const pane = { width: 230, height: 240 };
const washingLine = (width: number) =>
	picture(`washing line ${width}`, width, 12, () => box(0, 3, width, 6, "#8a7a72", 3));
const wire = picture("wire", 240, 50, () => line("M6 10Q120 56 234 10", "#4b4455", 9));
const sausages = picture(
	"sausages",
	92,
	92,
	() =>
		line("M28 14Q46 -6 64 14", "#e8cfa0", 6) +
		line("M26 24Q12 52 30 78M66 24Q80 52 62 78", "#a8323a", 24) +
		line("M24 30Q16 50 26 68M68 30Q76 50 66 68", "#e08a80", 5),
);
/** Two blossoms and a thread: one sees what it would carry. */
const vine = picture(
	"flowering vine",
	90,
	150,
	() =>
		line("M46 0Q20 40 48 74T40 146", "#5f9a4a", 5) +
		[
			[26, 28],
			[64, 62],
			[28, 108],
		]
			.map(([x, y]) => oval(x, y, 13, 7, "#7cc04f"))
			.join("") +
		hang(icon("hibiscus", 50), 54, 28) +
		hang(icon("hibiscus", 44), 30, 80) +
		hang(icon("hibiscus", 36), 50, 126),
);
/** What the rope hangs from. */
const hook = picture(
	"hook in the wall",
	60,
	120,
	() => box(10, 0, 40, 24, "#8a7a72", 5) + line("M30 20V114", "#dcb27a", 12),
);
const cone = picture(
	"cone",
	110,
	110,
	() =>
		shape("M44 8h22l26 84H18z", "#ff8a3d") +
		shape("M34 42h42l6 20H28z", "#fff8e8") +
		box(6, 90, 98, 16, "#e2702a", 6),
);

/** She has come out of her kitchen. */
const home = picture(
	"balcony door",
	250,
	330,
	() =>
		box(0, 0, 250, 330, "#fff8e8", 10) +
		box(16, 16, 218, 314, "#e9a860", 4) +
		box(16, 230, 218, 100, "#c98246") +
		shape("M16 16H84Q70 150 30 220H16zM234 16H166Q180 150 220 220H234z", "#fbe3c0"),
);
/** What the delivery man sleeps on at noon. */
const cushion = (width: number) =>
	picture(
		`cushion ${width}`,
		width,
		62,
		() => box(0, 8, width, 54, "#5a86d6", 26) + box(14, 14, width - 28, 14, "#8fb2ee", 7),
	);

export default level(Level4026, () => ({
	row: {
		configId: 4026,
		levelName: "高空营救",
		title: "外卖到楼下了，电梯却坏了！\n结实的才能当绳子",
		time: 180,
		tipType: "E",
	},
	card: { at: [10, 800], width: 460 },
	...itemScene(Level4026, {
		place: tower,
		opensAt: [0, 750],
		things: () => [
			twoLooks(
				"chuanghu",
				windowFrame(pane),
				picture(
					"open window",
					230,
					240,
					() => box(0, 0, 230, 240, "#fff8e8", 8) + box(14, 14, 202, 212, "#6b5a6a"),
				),
			).at(-240, 890),
			person(
				"shuaya",
				"man-curly-hair",
				{ clothes: "tunic", top: "mint" },
				{},
				{ yashua: { holds: icon("toothbrush", 150) } },
			)
				.at(-250, 780)
				.scaled(0.5)
				.hidden(),
			thing("", balcony({ width: 250, height: 70 })).at(-240, 790),
			thing("", board({ width: 210, height: 24 })).at(240, 250),
			thing("", board({ width: 190, height: 24 })).at(250, 800),
			thing("", washingLine(300)).at(-210, 462),
			thing("", washingLine(300)).at(-210, 62),
			thing("", home).at(0, 800),
			thing("", board({ width: 280, height: 30 })).at(0, 632),
			thing("", airConditioner({ width: 150 })).at(-250, 230),
			thing("", airConditioner({ width: 150 })).at(-250, -560),
			area("below yeye", 0, -472, 20, 20),
			thing("shuichi", basin({ width: 170, height: 130 })).at(-270, -170),
			thing("", board({ width: 230, height: 24 })).at(-260, -245),
			person(
				"yeye",
				"old-man",
				{ clothes: "tunic", top: "teal" },
				{ wave },
				{ guaizhang: { holds: icon("crutch", 190) } },
			)
				.at(230, -230)
				.scaled(0.55),
			thing("", balcony({ width: 230, height: 70 })).at(230, -215),
			thing("pu_hao", cushion(250)).at(0, -1000).hidden(),
			area("kong_di", 0, -900, 260, 320),
			thing("", hook).at(0, 955),
			way(11, [0, 800], [0, -145], { size: 92, by: "cord" }),
			person(
				"nan",
				"man",
				{ clothes: "uniform", top: "yellow", holds: icon("takeout-box", 120) },
				{ wave, "4026_17": give },
			)
				.at(170, -1000)
				.scaled(0.75),
			person(
				"nvzhu",
				"woman",
				{ clothes: "tunic", top: "pink" },
				{
					idle: shiver,
					hangs: dangle({ face: "scared" }),
					climb,
					cheer,
					shock,
					lands: lie({ face: "dazed" }),
				},
				{ weijin: { wears: scarf() } },
			)
				.at(0, 643)
				.scaled(0.65),
		],
		speaker: "nvzhu",
		items: {
			"2yueliang": {
				look: "crescent-moon",
				at: [120, 1190],
				hint: "抬头，天上有个弯钩",
				says: "月亮钩子！明天还你啊。",
			},
			yashua: {
				look: "toothbrush",
				hint: "点开楼上那扇窗",
				says: [["shuaya", "牙刷给你！我……咕噜咕噜……"]],
			},
			"4shuiguan": { look: "wrench", at: [250, 855], hint: "修水管的留下的", says: "扳手！比我的胳膊可靠。" },
			"6kimono": {
				look: "kimono",
				at: [-270, 420],
				hint: "三楼晾着的一大块布",
				says: "睡袍又大又结实，还有香味。",
			},
			"7yifu": { look: "t-shirt", at: [-150, 420], hint: "三楼晾着的", says: "这件T恤，从XL拉成了XXXL。" },
			"8dianxian": { look: wire, at: [250, 440], hint: "没通电的那根线", says: "电线早就没电了，我问过啦！" },
			"10lachang": {
				look: sausages,
				at: [-160, 20],
				hint: "二楼挂着的年货",
				says: "腊肠！不能吃，不能吃……",
			},
			ganjingwazi: {
				look: "socks",
				at: [-270, -130],
				hint: "臭袜子先洗一洗",
				says: "洗干净的袜子，抓着放心。",
			},
			"12guaizhang": {
				look: "crutch",
				hint: "二楼爷爷的拐杖",
				says: [["yeye", "姑娘，也给我捎双筷子！"]],
			},
			"15sanjiaobiao": {
				look: cone,
				at: [-250, -880],
				hint: "地上那个橙色的",
				says: "路障！终于闻到饭香了。",
			},
			"16weijin": { look: "scarf", at: [0, 830], hint: "差一点点，自己身上找找", says: "再加条围巾，够啦！" },
			mianbao: { look: "bread", at: [-310, 850], says: "面包绳？……软了！断了！啊！" },
			"9penzai": { look: "potted-plant", at: [240, 305], says: "花盆一抓，根就出来了！啊！" },
			"13huateng": { look: vine, at: [-290, -10], says: "这花藤……是塑料的！啊！" },
			chouwazi: { look: greasy(icon("socks", 92)), at: [-160, -200], says: "太臭了！手一松……啊！" },
			"chouwazi>shuichi": {},
			chuanghu: { by: "tap" },
			dianzi: { look: cushion(130), at: [305, -985], onto: "kong_di" },
			nan: { by: "tap" },
		},
		voices: { nvzhu: "woman", shuaya: "man", yeye: "oldMan", nan: "boy" },
		lines: {
			1: ["nvzhu", "四楼，电梯坏了。可那是麻辣烫啊！"],
			17: ["nan", "您的外卖！……咦，少了双筷子。"],
			18: ["nvzhu", "搓一搓，水都变黑了！"],
			19: ["nan", "别急！先把我的午睡垫铺到她脚下！"],
			20: ["nvzhu", "太远了，先往下爬一点。"],
			21: ["nan", "还高着呢！垫子先让我躺会儿。"],
			22: ["nan", "别点我，垫子还没铺好！"],
			23: ["nan", "铺好了！点我一下，我喊三二一！"],
			26: ["nan", "三、二、一……跳！"],
			25: ["nan", "您的外卖到了！……您也到了。"],
			24: ["yeye", "姑娘，我也还等着筷子呢！"],
		},
	}),
}));
