import { Level4101 } from "../../game/subLevelCode4/Level4101";
import { kneel, laugh, phone, portrait, posing, pulledDown, shock, still, sulk, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { lyingFlat, plate } from "../kit/plate";
import { at, box, disc, dots, line, markup, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, door, painting } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

const shade = picture(
	"lampshade",
	230,
	150,
	() =>
		shape("M62 0H168L226 140Q115 160 4 140z", "#ffcf4a") + shape("M62 0H100L60 148Q30 146 4 140z", "#ffe08a"),
);
/** It has just been thrown, and runs down to his brows. */
const cream = picture(
	"cream",
	170,
	146,
	() =>
		shape(
			"M8 52Q-2 30 22 28Q24 8 52 14Q76 -8 104 12Q136 2 142 28Q170 28 160 56Q166 84 158 128Q147 144 138 126Q140 74 128 70Q116 68 112 80Q104 90 99 84Q98 104 94 122Q85 134 77 120Q74 98 72 84Q66 96 57 88Q50 78 48 70Q42 62 36 70Q36 104 30 116Q19 126 13 108Q12 76 8 52z",
			"#fffaf2",
		) +
		line("M26 42Q52 22 84 34T142 42M85 70V112M149 70V120M23 62V100", "#ead9c4", 5) +
		disc(2, 92, 6, "#fffaf2") +
		disc(166, 16, 7, "#fffaf2") +
		disc(120, 108, 5, "#fffaf2") +
		disc(92, 12, 10, "#f0464d"),
);
const photo = (moustache: boolean) =>
	picture(
		`photo ${moustache}`,
		190,
		150,
		() =>
			box(0, 0, 190, 150, "#f5b730", 12) +
			box(10, 10, 170, 130, "#ffe6ee", 6) +
			at(15, 30, markup(portrait("man", 82))) +
			at(92, 30, markup(portrait("woman-with-veil", 82))) +
			(moustache ? line("M118 84q8 -10 16 0q8 -10 16 0", "#2b211c", 7) : ""),
	);
const darts = picture("hole in the wall", 130, 130, () => at(10, 10, markup(icon("bullseye", 110))));
const niche = picture(
	"niche",
	150,
	150,
	() => box(0, 0, 150, 150, "#8a5a3c", 10) + box(12, 12, 126, 126, "#5d3d2a", 6),
);
/** It can be pushed aside. */
const slidingDoor = picture(
	"sliding door",
	138,
	138,
	() =>
		box(0, 0, 138, 138, "#d99a63", 8) +
		box(14, 14, 110, 110, "#e8b07c", 6) +
		box(18, 52, 14, 34, "#8a5a3c", 6),
);
/** He kneels under it. */
const teaTable = picture(
	"tea table",
	250,
	170,
	() =>
		shape("M14 26H236L250 160Q228 172 208 160T166 160T125 160T84 160T42 160T0 160z", "#f3efe6") +
		line("M46 40L36 150M92 44L88 150M158 44L162 150M204 40L214 150", "#d9d0bf", 5) +
		oval(125, 26, 124, 25, "#ffffff") +
		oval(125, 22, 116, 20, "#e9574f"),
);
/** Spilt, and still fizzy. */
const cola = picture(
	"puddle of cola",
	220,
	90,
	() =>
		oval(104, 56, 104, 30, "#5d2f1c") +
		oval(98, 52, 88, 22, "#8a4a2c") +
		dots("#f6dcc0", 12, [
			[40, 50],
			[58, 62],
			[84, 44],
			[110, 64],
			[72, 54],
			[132, 50],
		]) +
		at(128, 84, markup(icon("cup-with-straw", 84)), 1, -80),
);
const door1 = { width: 180, height: 390, color: "#b9674a" };

export default level(Level4101, () => ({
	row: {
		configId: 4101,
		levelName: "老婆回来了",
		title: "老婆提前回来了！收拾好屋子\n把朋友变成家具，再开门",
		time: 120,
		tipType: "E",
	},
	card: { at: [-40, -35], width: 600 },
	...itemScene(Level4101, {
		place: livingRoom({ only: [], wall: "#dcd6f0", time: "dusk" }),
		things: (acts) => [
			twoLooks("hunsha", photo(true), photo(false)).at(-250, 440),
			twoLooks("dong", darts, painting({ width: 130, height: 150, motif: "hills" })).at(-52, 418),
			thing("", niche).at(118, 440),
			thing("gui_men", slidingDoor).at(118, 440),
			twoLooks("men", door(door1), door({ ...door1, open: true }))
				.at(285, 65)
				.inSight(),
			person(
				"lao_po",
				"woman",
				{ clothes: "gown", top: "red", holds: icon("luggage", 90), holdsIn: "left" },
				{ idle: sulk(), "4101_2": think(), "4101_16": laugh() },
			)
				.at(292, -150)
				.scaled(0.8)
				.hidden(),
			thing("", board({ width: 210 })).at(-255, 222),
			thing("panzi", plate(lyingFlat(icon("lobster", 118)))).at(-255, 262),
			thing("shui", cola).at(250, -346),
			thing("tong", icon("wastebasket", 120)).at(322, -250),
			person(
				"nan-1",
				"man-beard",
				{ clothes: "tshirt", top: "orange" },
				{
					idle: posing(
						{ handL: [84, 60], handR: [154, 120], lean: -7 },
						{ face: "laughing", looks: "right" },
					),
					"4101_jiu": shock(),
					jiaju: still({ face: "calm" }),
					...acts(""),
				},
				{
					jiu: { holds: icon("cup-with-straw", 90), holdsIn: "left" },
					dangao: { hat: pulledDown(cream, 40) },
					jiaju: { hat: icon("top-hat", 150), wears: icon("coat", 170) },
				},
			)
				.at(-254, -330)
				.scaled(0.84),
			person(
				"nan-2",
				"man-bald",
				{ clothes: "shirt", top: "green" },
				{
					idle: posing({ handL: [84, 60], handR: [150, 142], lean: -4 }, { mouth: "grin", watches: "right" }),
					"4101_jiu": shock(),
					jiaju: still({ face: "calm" }),
				},
				{
					jiu: { holds: icon("cup-with-straw", 90), holdsIn: "left" },
					dangao: { hat: pulledDown(cream, 40) },
					jiaju: { hat: shade },
				},
			)
				.at(-78, -250)
				.scaled(0.84),
			person(
				"nan-3",
				"man-curly-hair",
				{ clothes: "overalls", top: "pink" },
				{ idle: laugh(), "4101_jiu": shock(), jiaju: kneel({ face: "calm", length: 0.05 }) },
				{ jiaju: { hat: icon("teapot", 130) } },
			)
				.at(70, -386)
				.scaled(0.78),
			thing("cha_ji", teaTable).at(70, -350).hidden(),
			person(
				"lao_gong",
				"man",
				{ clothes: "shirt", top: "blue" },
				{
					idle: posing({ handL: [20, 110], handR: [18, 96], lean: -5 }, { face: "scared", watches: "right" }),
					"4101_13": phone({ face: "tearful" }),
				},
			)
				.at(212, -330)
				.scaled(1),
		],
		tray: { columns: 7, cell: 94 },
		speaker: "lao_gong",
		items: {
			panzi: { by: "tap", hint: "桌上的大餐，点一下收走", says: "吃不下饭的人，哪来的小龙虾！" },
			"mabu>nan-1": { look: "sponge", hint: "抹布擦擦大胡子头上的奶油", says: "别动！家具上可没有奶油！" },
			"mabu>nan-2": { hint: "抹布也擦擦光头", says: [["nan-2", "擦亮点！我靠它省电。"]] },
			jiu1: {
				look: "cup-with-straw",
				onto: "tong",
				hint: "大胡子手里的饮料，扔掉",
				says: [["nan-1", "我的汽水！才喝了第八杯！"]],
			},
			jiu2: {
				look: "cup-with-straw",
				onto: "tong",
				hint: "光头手里的饮料，扔掉",
				says: [["nan-2", "嗝。好，我不喝了。嗝。"]],
			},
			laji: {
				look: "takeout-box",
				onto: "tong",
				hint: "外卖盒是证据",
				says: "外卖盒，扔！我说我只喝了三天水。",
			},
			tuobu: { look: "broom", onto: "shui", hint: "地上洒了可乐", says: "就说是我想她流的泪……泪有气泡吗？" },
			"mabu>hunsha": { hint: "婚纱照上有人画了胡子", says: "谁给我老婆画的胡子？！……还挺像岳父。" },
			nan1zuo: {
				look: "coat",
				onto: "nan-1",
				hint: "擦干净、放下饮料，大胡子站得笔直，像什么？",
				says: [["nan-1", "我是衣架。别挠我，衣架不会笑。"]],
			},
			nan2zuo: {
				look: shade,
				onto: "nan-2",
				hint: "擦干净、放下饮料，光头自己就会发光",
				says: [["nan-2", "我是一盏灯。我亮吗？"]],
			},
			nan3: {
				look: "teapot",
				onto: "nan-3",
				hint: "有位朋友笑得站不住，矮一点也行",
				says: [["nan-3", "茶几就茶几。水别太烫！"]],
			},
			gui_men: { by: "right" },
			chuizi: {
				look: painting({ width: 104, height: 120, motif: "hills" }),
				at: [118, 440],
				onto: "dong",
				hint: "飞镖靶太显眼。右边的墙柜往右一推，里面有什么？",
				says: "飞镖靶挡住了！想老婆的人，只看风景。",
			},
			shouji: {
				look: "mobile-phone",
				onto: "lao_gong",
				hint: "让他先打个电话",
				says: "喂，老婆……我在窗边等你，三天了。",
			},
			men: { by: "tap", hint: "都弄好了，最后点门" },
		},
		voices: { lao_gong: "man", lao_po: "woman", "nan-1": "man", "nan-2": "man", "nan-3": "man" },
		lines: {
			20: ["lao_gong", "老婆回来了！我说我想她想得吃不下饭！"],
			21: ["nan-3", "那我们躲哪儿？这是十八楼！"],
			1: ["lao_po", "吃不下饭？你们四个，谁吃的？"],
			2: ["lao_po", "家里没变……这盏灯怎么在打嗝？"],
			16: ["lao_gong", "新款的！声控的！"],
			17: ["nan-2", "嗝。"],
			30: ["nan-1", "灯罩？我胡子怕烤！给头顶会发光的。"],
			31: ["nan-1", "当茶几？我膝盖不好，只能站着。"],
			32: ["nan-2", "大衣挂我身上？一挂就滑下来！"],
			33: ["nan-2", "我一打嗝，茶壶就翻了！"],
			34: ["nan-3", "我站不住了，只想趴着！"],
			1001: effect("knock", "4101_knock"),
			1002: effect("phone", "4101_phone"),
		},
	}),
}));
