import { Level4248 } from "../../game/subLevelCode4/Level4248";
import { emperorHat } from "../kit/court";
import {
	adore,
	cheer,
	drink,
	laugh,
	nod,
	phone,
	point,
	run,
	shakeHead,
	shock,
	think,
	turnAround,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { board, drape, television, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4248, () => ({
	row: {
		configId: 4248,
		levelName: "皇上穿越了",
		title: "皇上来到现代！教他用用家里的东西",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4248, {
		place: livingRoom({ only: [] }),
		things: (acts) => [
			thing("", windowFrame({ width: 260, height: 230 })).at(-190, 320),
			thing("chuanglianLeft", drape({ width: 140, height: 250 })).at(-255, 320),
			thing("chuanglianRight", drape({ width: 140, height: 250 })).at(-125, 320),
			thing("", board({ width: 290 })).at(215, 205),
			thing("", television({ width: 250, height: 170 })).at(215, 300),
			person(
				"nan",
				"man-beard",
				{ clothes: "robe", top: "gold", hat: emperorHat },
				{ ...acts("nan"), idle: think(), "4248_14": cheer(), "4248_15": run() },
				{
					yifu: { clothes: "tshirt", top: "sky", wears: icon("cat-face", 80) },
					maozi: { clothes: "tshirt", top: "sky", hat: icon("billed-cap", 150) },
				},
			)
				.at(-130, -250)
				.scaled(1.02),
			person("nv", "woman-student", { clothes: "overalls", top: "pink" }, { ...acts("nv"), idle: laugh() })
				.at(195, -250)
				.scaled(0.98),
		],
		tray: { columns: 6 },
		speaker: "nan",
		items: {
			hua1: {
				look: "bouquet",
				plays: adore(),
				hint: "先献上鲜花，有两盆",
				says: "进贡的鲜花？……怎么是塑料的！",
			},
			hua2: { look: "potted-plant", plays: adore() },
			yizi: {
				look: "chair",
				plays: turnAround(),
				hint: "皇上要坐龙椅",
				says: "龙椅会转！朕晕了……再来一圈！",
			},
			chuanglianLeft: { by: "left", hint: "两边的帘子都拉开", says: "外面的宫殿，怎么都有三十层？" },
			chuanglianRight: { by: "right" },
			yifu: {
				look: "t-shirt",
				plays: point(),
				hint: "龙袍不能进洗衣机，换一件",
				says: "胸口这只猫，是哪国的图腾？",
			},
			maozi: { look: "billed-cap", plays: nod(), hint: "皇冠也换了吧", says: "这顶皇冠，怎么只剩半边？" },
			dizi: {
				look: "cup-with-straw",
				plays: drink,
				hint: "有根管子，能吹也能吸",
				says: "这支笛子吹不响……但是甜的！",
			},
			guozi: { look: "pot-of-food", plays: shock, hint: "该做饭了", says: "饭好了会“叮”？有刺客！护驾！" },
			yifuNv: {
				look: "dress",
				plays: shakeHead(),
				hint: "阳台上那件不是他的",
				says: [["nv", "那是我的裙子，不是圣旨！"]],
			},
			touzan: {
				look: "mobile-phone",
				plays: phone,
				hint: "现代人手里都有一块",
				says: "这块玉佩会说话，还管朕叫“主人”！",
			},
			beizi: {
				look: "hot-beverage",
				plays: drink,
				hint: "又黑又苦，提神",
				says: "苦的！有人下毒！……再来一杯。",
			},
			lajitong: { look: "robot", plays: nod(), hint: "会自己打扫的那位", says: "这位公公扫地真勤快，赏！" },
			xiezi: {
				look: "roller-skate",
				plays: run(),
				hint: "带轮子的靴子",
				says: "这靴子自己会走！停！怎么停——！",
			},
		},
		voices: { nan: "man", nv: "girl" },
		lines: {
			1: ["nan", "放肆！你们为何把人关在那个黑匣子里？"],
			2: ["nv", "那是电视……您先坐。"],
			15: ["nan", "好地方！朕不走了！你们几点上朝？"],
			16: ["nv", "早上九点，迟到扣钱，周末加班。"],
			17: ["nan", "龙袍配这个？成何体统！先换衣服。"],
			19: ["nv", "先拉开窗帘，黑乎乎的怎么换？"],
			18: ["nan", "……回宫！马上回宫！"],
		},
	}),
}));
