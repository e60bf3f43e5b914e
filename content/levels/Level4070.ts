import { Level4070 } from "../../game/subLevelCode4/Level4070";
import { cheer, shakeHead, sweat, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { stage } from "../kit/places";
import { counter } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { group, thing } from "../scene/thing";

const THINGS = {
	guo: [
		"cooking",
		"nan",
		"圆圆的，平平的，要放火上",
		"我的锅！刚才我从里面抽出一条手帕。",
		"变！……变成荷包蛋了？",
	],
	mobang: ["magic-wand", "nv", "细细的，一挥就灵", "魔棒回来了！面条筷子也还你。", "用它搅汤？汤不见了！"],
	jidan: ["egg", "nan", "一敲就破", "鸡蛋！正好六个客人。", "我从耳朵后面拿出……破了。"],
	pukepai: ["joker", "nv", "五十四张", "随便抽一张！别看，是红桃。", "我切！……切成扑克丁。"],
	yang: ["onion", "nan", "切它会哭", "洋葱！我是高兴才哭的。", "呜呜……观众以为我演悲剧。"],
	gezi: ["dove", "nv", "袖子里飞出来的", "小白！你怎么在冰箱里？", "今天的主菜会飞？！"],
	yan: ["salt", "nan", "少了它没味道", "一小撮，味道就有了。", "撒点魔粉……咸的！"],
	shoutao: ["gloves", "nv", "白色的，不能沾油", "白手套！手一空，什么都有。", "戴着它炸鸡腿？不行不行。"],
	mao: ["hot-pepper", "nan", "红红的，辣辣的", "灵魂来了！观众席准备水！", "喷火魔术？！……啊——真的喷火！"],
} as const;

export default level(Level4070, () => ({
	row: {
		configId: 4070,
		levelName: "拿错箱子了",
		title: "厨师和魔术师拿错了箱子！\n还给他们，兔子放到最后",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4070, {
		place: stage({ only: ["valance"] }),
		things: (acts) => [
			person(
				"nan",
				"man-cook",
				{ clothes: "apron", top: "white" },
				{ ...acts("nan"), idle: sweat(), "4070_no": shakeHead(), "4070_lose": cheer(), "4070_win": cheer() },
				{
					guo: { wears: icon("cooking", 90) },
					chao: { holds: icon("cooking", 170) },
					jidan: { hat: icon("egg", 70) },
					yang: { face: "tearful" },
					yan: { pattern: "dots" },
					mao: { wears: icon("hot-pepper", 80) },
				},
			)
				.at(-190, -215)
				.scaled(1.12),
			thing("", counter({ width: 330, height: 150 })).at(-190, -235),
			person(
				"nv",
				"woman-curly-hair",
				{ clothes: "suit", top: "purple", hat: icon("top-hat", 120) },
				{ ...acts("nv"), idle: sweat(), "4070_no": shakeHead(), "4070_win": wave() },
				{
					mobang: { holds: icon("magic-wand", 110) },
					pukepai: { wears: icon("joker", 80) },
					gezi: { hat: icon("dove", 120) },
					shoutao: { trim: "white" },
					tuzi: { hat: icon("rabbit", 150) },
				},
			)
				.at(170, -240)
				.scaled(1.12),
			group(
				"xiangzi",
				[-45, 60].map((x) => thing("", icon("luggage", 150)).at(x, -250)),
			),
		],
		tray: { columns: 5, cell: 102 },
		speaker: "nan",
		items: {
			...Object.fromEntries(
				Object.entries(THINGS).flatMap(([key, [look, owner, hint, thanks, wonders]]) => {
					const other = owner === "nan" ? "nv" : "nan";
					return [
						[`${key}>${owner}`, { look, hint, plays: cheer, says: [[owner, thanks]] as const }],
						[`${key}>${other}`, { says: [[other, wonders]] as const }],
					];
				}),
			),
			"tuzi>nv": {
				look: "rabbit",
				hint: "别的都还清了，再请它出场",
				plays: cheer,
				says: [["nv", "三，二，一——变！是活的！没熟！"]],
			},
			"tuzi>nan": { says: [["nan", "今天特价：红烧……它怎么给我鞠躬？"]] },
		},
		voices: { nan: "man", nv: "woman" },
		lines: {
			1: ["nan", "我的锅里怎么有只鸽子？！"],
			25: ["nv", "哎哟，撞到您了！咦，箱子一模一样？"],
			26: ["nan", "没事没事，随便拿一个！要迟到了！"],
			22: ["nan", "演完请大家吃饭！"],
			24: ["nv", "菜呢？……糟了，我刚才顺手变没了。"],
			23: ["nv", "兔子出来了，我手上还拿着锅铲！观众走了……"],
		},
	}),
}));
