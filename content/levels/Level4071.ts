import type { Picture } from "../../engine";
import { Level4071 } from "../../game/subLevelCode4/Level4071";
import { type HeadName, type Look, rage, shock, talk, think } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { alley } from "../kit/places";
import { line, picture } from "../kit/shapes";
import { apron, table } from "../kit/things";
import { slot, ui } from "../kit/ui";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { area, group, thing } from "../scene/thing";
import { words } from "../scene/words";

type Clue = readonly [
	name: string,
	x: number,
	y: number,
	caption: string,
	look: IconName | Picture,
	onlySeen?: boolean,
];
const GUESTS: readonly (readonly [head: HeadName, look: Look, clues: readonly Clue[]])[] = [
	[
		"woman-curly-hair",
		{ clothes: "apron", top: "red" },
		[
			["weiqun", 120, -75, "围裙", apron(), true],
			["duanxiu", 10, -60, "护袖", "gloves"],
			["guochan", 245, -70, "锅铲", "cooking"],
		],
	],
	[
		"man-bald",
		{ clothes: "shirt", top: "sky", pattern: "checks" },
		[
			["tutou", 120, 250, "秃头", "man-bald", true],
			["gezishan", 120, -55, "格子衬衫", "t-shirt", true],
			["yanjing", 120, 140, "近视眼镜", "glasses"],
			["bl2", 255, -70, "病历", "clipboard"],
		],
	],
	[
		"man-white-hair",
		{ clothes: "tunic", top: "green" },
		[
			["baitoufa", 120, 235, "白发", "man-white-hair", true],
			["yugan", 245, 20, "鱼竿", "fishing-pole"],
			["yuwang", 0, -80, "渔网", "goal-net"],
			["sj", 235, -130, "短信", "mobile-phone-with-arrow"],
		],
	],
	[
		"ninja",
		{ clothes: "robe", top: "black" },
		[
			["mengmian", 120, 130, "蒙面", "ninja", true],
			["bishou", 250, -50, "匕首", "dagger"],
			["xueji", 60, -130, "血迹", "drop-of-blood"],
		],
	],
];
const ring = picture("red ring", 130, 130, () => line("M65 8A57 57 0 1 1 40 14", "#e8343c", 9));
const drawn = (look: IconName | Picture, size: number) =>
	typeof look === "string" ? icon(look, size) : look;
const found = ([name, x, y, caption, look]: Clue, place: number) =>
	group(
		`${name} found`,
		thing("", ring).at(x, y),
		thing("", drawn(look, 84)).at(place, 408),
		words(caption, 26, [120, 36], ui.text).at(place, 350),
	).hidden();
const guest = (number: number) => {
	const [head, look, clues] = GUESTS[number - 1];
	const place = (i: number) => (i - (clues.length - 1) / 2) * 140;
	const one = group(
		`ke${number}`,
		clues.map((_, i) => thing("", slot(124, 140)).at(place(i), 390)),
		person(`ren${number}`, head, look, { idle: talk({ length: 4 }), right: shock(), wrong: rage() })
			.at(120, -250)
			.scaled(1.2),
		clues.map(([name, x, y, , look, onlySeen]) =>
			onlySeen ? area(name, x, y, 130, 110) : thing(name, drawn(look, 110)).at(x, y),
		),
		clues.map((clue, i) => found(clue, place(i))),
	);
	return number > 1 ? one.hidden() : one;
};
const paper = (name: string, look: IconName) =>
	thing(name, icon("newspaper", 420))
		.at(0, 60)
		.holding(thing("", icon(look, 150)).at(70, 10))
		.hidden();

export default level(Level4071, () => ({
	row: {
		configId: 4071,
		levelName: "半仙算命",
		title: "点出客人身上的线索，\n再把签放到水晶球上",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4071, {
		place: alley({ only: [] }),
		things: () => [
			person("xian", "man-beard", { clothes: "robe", top: "purple" }, { idle: think() }).at(-235, -250),
			[1, 2, 3, 4].map(guest),
			thing("", table({ width: 330, height: 110, cloth: "#c8402f" })).at(-120, -255),
			thing("shuijing", icon("crystal-ball", 130)).at(-110, -150),
			thing("baojing", icon("telephone", 110)).at(-235, -165),
			paper("xinwen", "man-police-officer"),
			paper("xinwen2", "trophy"),
		],
		tray: { columns: 4, cell: 112 },
		onto: "shuijing",
		items: {
			...Object.fromEntries(
				GUESTS.flatMap(([, , clues]) => clues.map(([name]) => [name, { by: "tap" as const }])),
			),
			jcc: {
				look: "pot-of-food",
				hint: "第一位客人，像从哪儿跑出来的？",
				says: [
					["xian", "我算到……你家锅里糊了！"],
					["ren1", "哎呀！我忘了关火！神仙啊！"],
				],
			},
			ysmj: {
				look: "keyboard",
				hint: "第二位客人，整天对着什么？",
				says: [
					["xian", "我算到……你昨晚改到三点。"],
					["ren2", "第四十七版！您怎么知道？！"],
				],
			},
			mhdq: {
				look: "fish",
				hint: "第三位客人，手里拿着什么？",
				says: [
					["xian", "我算到……你今天一条没钓着。"],
					["ren3", "老伴发短信问，我还没敢回！"],
				],
			},
			baojing: {
				by: "tap",
				hint: "第四位客人，别给他算，打电话",
				says: [["xian", "我算到……警察五分钟就到。"]],
			},
			jb: { look: "money-bag", says: [["xian", "算得准，要加倍收钱！"]] },
		},
		voices: { xian: "man", ren1: "woman", ren2: "man", ren3: "oldMan", ren4: "man" },
		lines: {
			1: ["xian", "我什么都不会算……先看仔细，再开口！"],
			3: ["ren1", "胡说！退钱！"],
			4: ["ren2", "大师，我最近……有点掉头发。"],
			6: ["ren2", "逻辑不通！你有漏洞！"],
			7: ["ren3", "大师，你猜我今天干什么去了？"],
			9: ["ren3", "我家的鱼都比你算得准！"],
			10: ["ren4", "大师，算算哪家银行……中午没人？"],
			11: ["ren4", "不对。……你算算自己能跑多快？"],
			17: ["xian", "等等，我还没看仔细！"],
			15: ["", "今日新闻：“半仙”没算到自己今天被抓。"],
			16: ["", "今日新闻：半仙抓住劫匪。怎么算的？“他蒙着面。”"],
		},
	}),
}));
