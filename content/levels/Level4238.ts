import { Level4238, OTHERS } from "../../game/subLevelCode4/Level4238";
import {
	adore,
	beHit,
	breathe,
	cheer,
	dance,
	eat,
	greet,
	type HeadName,
	type Look,
	laugh,
	phone,
	point,
	pulledDown,
	shock,
	sulk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { cave } from "../kit/places";
import { effect } from "../kit/sounds";
import { crate } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

const HEADS: readonly HeadName[] = [
	"man-beard",
	"man",
	"man-curly-hair",
	"man-bald",
	"boy",
	"man-white-hair",
	"old-man",
	"man-blonde-hair",
	"person",
	"person-beard",
];
const earth = { clothes: "robe", top: "#c9a27a", trim: "#8d6b4c", skin: "tan", hair: "#7d5a3c" } as const;

/** What they put on. */
const given = (): Readonly<Record<string, Look>> => ({
	zuoxie: { shoes: "red" },
	youxie: { hat: pulledDown(icon("sunglasses", 130), 95) },
	xianglian: { wears: icon("necktie", 100) },
	xiezhuang: { skin: "fair" },
	fendi: { top: "rosy", trim: "red" },
	chanzi: { holds: icon("crutch", 170) },
	shiyou: { top: "gold" },
	mogu: { holds: icon("umbrella", 190) },
});

export default level(Level4238, () => ({
	row: {
		configId: 4238,
		levelName: "兵马俑的夜班",
		title: "天亮就要开馆了！听听他们还缺什么",
		time: 150,
		tipType: "E",
	},
	...itemScene(Level4238, {
		place: cave({ only: [] }),
		things: (acts) => [
			thing("", crate({ width: 740, height: 320 })).at(0, -90),
			...HEADS.map((head, i) =>
				person(
					`js${i + 1}`,
					head,
					earth,
					{ ...acts(`js${i + 1}`), idle: breathe({ face: "tired" }), idle4238_12: shock() },
					given(),
				)
					.at(-264 + (i % 5) * 132, i < 5 ? 70 : -245)
					.scaled(0.7),
			),
		],
		tray: { columns: 6 },
		speaker: "",
		items: {
			zuoxie: {
				look: "running-shoe",
				onto: "js1",
				plays: dance(),
				hint: "后排第一个光着脚，站了两千年",
				says: [["js1", "站两千年了，终于有双软底鞋！"]],
			},
			youxie: {
				look: "sunglasses",
				onto: "js2",
				plays: point(),
				hint: "后排第二个怕闪光灯",
				says: [["js2", "闪光灯？现在随便拍！"]],
			},
			xianglian: {
				look: "necktie",
				onto: "js3",
				plays: greet(),
				hint: "后排中间的，明天要见领导",
				says: [["js3", "领带！我是……将军部办公室的。"]],
			},
			xiezhuang: {
				look: "soap",
				onto: "js4",
				plays: adore(),
				hint: "后排第四个，脸上全是土",
				says: [["js4", "洗脸！……坏了，脸洗小了。"]],
			},
			fendi: {
				look: "lipstick",
				onto: "js5",
				plays: laugh(),
				hint: "后排最右的小兵要自拍，先化个妆",
				says: [["js5", "先上点颜色！我出厂时是彩色的。"]],
			},
			shouji: {
				look: "mobile-phone",
				onto: "js5",
				plays: phone,
				hint: "化好妆，再给他拍照的东西",
				says: [["js5", "自拍！发给秦始皇，他一定点赞。"]],
			},
			...Object.fromEntries(OTHERS.map((one) => [`shouji>${one}`, {}])),
			chanzi: {
				look: "crutch",
				onto: "js6",
				plays: cheer(),
				hint: "前排第一个，白头发的腰酸",
				says: [["js6", "拐杖！白天藏到身后就行。"]],
			},
			shitou: {
				look: "hammer",
				onto: "js7",
				plays: beHit(),
				hint: "前排第二个，老人家背上痒",
				says: [["js7", "敲敲背……轻点！我是陶的！"]],
			},
			shiyou: {
				look: "lotion-bottle",
				onto: "js8",
				plays: dance(),
				hint: "前排中间的，关节咔咔响",
				says: [["js8", "抹点油！……两千年了，终于能蹲下。"]],
			},
			yeguo: {
				look: "red-apple",
				onto: "js9",
				plays: eat,
				hint: "前排第四个，肚子咕咕叫",
				says: [["js9", "两千年前点的外卖，终于到了。"]],
			},
			mogu: {
				look: "umbrella",
				onto: "js10",
				plays: sulk(),
				hint: "前排最右的，头顶在漏水",
				says: [["js10", "撑把伞！再淋，我就成泥了。"]],
			},
		},
		voices: {
			js1: "man",
			js2: "man",
			js3: "man",
			js4: "man",
			js5: "boy",
			js6: "oldMan",
			js7: "oldMan",
			js8: "man",
			js9: "man",
			js10: "man",
		},
		lines: {
			1: ["js3", "游客走了！兄弟们，活动活动！"],
			13: ["js5", "没化妆！别拍！……闪光灯亮了！"],
			14: effect("bell", "4238_glint"),
			17: ["js3", "保安来了！谁让你们用闪光灯的？！"],
			15: ["js3", "开门了！全体——不许动！"],
			16: ["js7", "……阿嚏！"],
		},
	}),
}));
