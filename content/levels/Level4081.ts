import { Level4081 } from "../../game/subLevelCode4/Level4081";
import {
	adore,
	breathe,
	cry,
	dance,
	eat,
	greet,
	laugh,
	point,
	pulledDown,
	shake,
	shakeHead,
	shock,
	still,
	wave,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { dressingRoom } from "../kit/places";
import { line, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, electricFan, mirror } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { thing } from "../scene/thing";

const CURTAIN = picture(
	"long hair",
	200,
	330,
	() =>
		shape(
			"M100 0Q196 6 194 120L190 320Q160 300 150 328Q130 300 112 330Q96 300 78 328Q60 300 44 326Q28 300 8 318L6 120Q6 6 100 0z",
			"#2b2430",
		) + line("M60 40Q44 160 52 290M100 20V300M140 40Q156 160 148 290", "#463c4d", 5),
);

export default level(Level4081, () => ({
	row: {
		configId: 4081,
		levelName: "长发女鬼剪头发",
		title: "理发店来了位特别的客人！\n十样东西，都给她试试",
		time: 120,
		tipType: "E",
		lists: ["变身改造"],
	},
	...itemScene(Level4081, {
		place: dressingRoom({ only: [] }),
		things: (acts) => [
			thing("", mirror({ width: 250, height: 290 })).at(110, 245),
			thing("", board({ width: 200 })).at(-235, 190),
			thing("", icon("potted-plant", 90)).at(-285, 248),
			thing("", icon("teapot", 90)).at(-190, 248),
			moving("dian_shan", electricFan(), { idle: still(), "4081_8": shake({ length: 0.2 }) }).at(305, -235),
			person(
				"you_ling",
				"woman",
				{ clothes: "robe", top: "white", skin: "light" },
				{ ...acts("you_ling"), idle: breathe(), "4081_12": adore() },
				{
					toufa: { hat: pulledDown(CURTAIN, 125) },
					meinv: { hat: icon("ribbon", 90), top: "rosy" },
				},
			)
				.at(110, -290)
				.scaled(1.05),
			person(
				"nv",
				"woman-red-hair",
				{ clothes: "apron", top: "teal" },
				{
					idle: breathe(),
					works: work({ thing: icon("scissors") }),
					"4081_11": wave({ thing: icon("selfie") }),
					"4081_12": shock(),
				},
			)
				.at(-190, -290)
				.scaled(1.05),
		],
		tray: { columns: 5, cell: 100 },
		speaker: "you_ling",
		items: {
			rfb: { look: "paintbrush", plays: shock, hint: "染个颜色？", says: "染成白的？我身上已经够白了。" },
			ds: {
				look: "triangular-ruler",
				plays: shakeHead,
				hint: "先量量有多长",
				says: "两米三。每次坐地铁都被门夹。",
			},
			ykq: {
				look: "television",
				plays: point,
				hint: "看会儿电视，别紧张",
				says: "这电视我熟，我常从里面出来。",
			},
			ms: { look: "hair-pick", plays: cry, hint: "梳子，先梳通", says: "轻点！这个结打了两百年！" },
			xfs: {
				look: "lotion-bottle",
				plays: laugh,
				hint: "洗一洗，香香的",
				says: "哈哈哈，好痒！……我好久没笑了。",
			},
			dsj: {
				look: "bread",
				plays: eat,
				hint: "客人饿了，怎么吃东西呢",
				says: "面包呢？……掉头发里了，找不到。",
			},
			dian_shan: { by: "tap", hint: "那边有个会转的，点它", says: "头发吹到你嘴里了？对不起对不起。" },
			pzw: { look: "scissors", plays: shock, hint: "该剪了吧？", says: "等等！……剪一点点，一点点！" },
			ggx: { look: "ribbon", plays: dance, hint: "前面的，扎起来", says: "咦？前面亮了！原来有人在！" },
			sj: { look: "mobile-phone", plays: greet, hint: "拍张照留念", says: "三、二、一——照片里怎么没有我？" },
		},
		voices: { you_ling: "ghost", nv: "woman" },
		lines: {
			1: ["nv", "欢迎光临！您……哪边是脸？"],
			2: ["you_ling", "我也不知道……两百年没剪了……"],
			3: ["nv", "交给我！多少钱都……啊，您没带口袋。"],
			9: ["you_ling", "原来我长这样？！……我不吓人了，我要去拍广告！"],
			10: ["nv", "那……这两米三的头发，谁来扫？！"],
			1002: effect("whoosh", "4081_tape"),
			1004: effect("wind", "4081_fan"),
		},
	}),
}));
