import { Level4282 } from "../../game/subLevelCode4/Level4282";
import { point, portrait } from "../kit/figures";
import type { IconName } from "../kit/icons";
import { bareWall } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { exchanged } from "../scene/spotScene";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";

const JOBS: readonly (readonly [
	name: string,
	before: IconName,
	after: IconName,
	x: number,
	y: number,
	says: string,
	hint: string,
])[] = [
	["qiangdong", "hole", "framed-picture", -290, 420, "墙洞挂幅画，风也有文化了。", "墙上漏风"],
	["pingfeng", "spider-web", "wind-chime", -150, 420, "蜘蛛网换风铃，蜘蛛改行了。", "角落里结了网"],
	["huangshang", "yawning-face", "smiling-face", -10, 420, "老爷醒醒！……睡得更香了。", "老爷又睡着了"],
	["chuang", "empty-nest", "bed", 130, 420, "床铺好了，我能躺一分钟吗？", "床像个鸟窝"],
	["men", "unlocked", "locked", 280, 420, "门锁好，小偷请排队。", "门没关"],
	["xiangzi", "package", "wrapped-gift", -290, 230, "箱子整理好了，里面还是箱子。", "箱子乱七八糟"],
	["zaotai", "wood", "pot-of-food", -150, 230, "饭煮上了！谁点的糖醋排骨？", "到饭点了"],
	["hua", "wilted-flower", "hibiscus", -10, 230, "花渴了，我也渴了。", "花没精神"],
	["xiyipeng", "socks", "t-shirt", 130, 230, "袜子洗成了衣服，神奇吧？", "一堆脏衣服"],
	["yinger", "crying-face", "baby", 280, 230, "宝宝不哭，姐姐也想哭。", "有人在哇哇哭"],
	["haizi", "boy", "student", -290, 40, "少爷去念书！……别爬树。", "少爷在玩泥巴"],
	["jing", "bucket", "potable-water", -150, 40, "水打满了，胳膊长了一寸。", "水缸空了"],
	["ji", "egg", "chicken", -10, 40, "鸡喂好了，它说今天不下蛋。", "鸡饿了"],
	["chaihuo", "axe", "fire", 130, 40, "柴劈好了，斧头也累了。", "没柴烧了"],
	["caodui", "sheaf-of-rice", "ewe", 280, 40, "稻草堆里有只羊？喂了。", "草堆在动"],
	["saodi", "fallen-leaf", "sparkles", -270, -160, "地扫了三遍，风吹了四遍。", "满地落叶"],
	["gunzi", "broom", "flute", 270, -160, "棍子归位！下班前吹一曲。", "谁把棍子乱扔"],
];

export default level(Level4282, () => ({
	row: {
		configId: 4282,
		levelName: "一个人的大院",
		title: "丫鬟只有一个，活儿有十七样！拖着她去干",
		time: 180,
		tipType: "E",
		lists: ["变身改造"],
	},
	thumb: cover("broom", { beside: "house" }),
	...itemScene(Level4282, {
		place: bareWall(),
		things: () => [
			[385, 195, 5].map((y) => thing(`shelf ${y}`, board({ width: 720 })).at(0, y - 12)),
			JOBS.map(([name, before, after, x, y]) => exchanged(name, before, after, x, y - 45, 92)),
			person("lao_ye", "old-man", { clothes: "robe", top: "gold" }, { idle: point() })
				.at(0, -250)
				.scaled(0.62),
		],
		tray: { columns: 1, cell: 150 },
		speaker: "ya_huan",
		bubbles: [bubble("ya_huan", 0, -215)],
		items: Object.fromEntries(
			JOBS.map(([name, , , , , says, hint], _i) => [
				`nv>${name}`,
				{ hint, says, ...(name === "huangshang" ? { look: portrait("girl", 120) } : {}) },
			]),
		),
		voices: { ya_huan: "girl", lao_ye: "oldMan" },
		lines: {
			1: ["lao_ye", "客人晚上到！家里的活，都交给你了！"],
			19: ["ya_huan", "十七样，全做完了！"],
			22: ["lao_ye", "辛苦了！……客人说，他们明天才来。"],
		},
	}),
}));
