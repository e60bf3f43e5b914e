import { Level4149 } from "../../game/subLevelCode4/Level4149";
import { type Color, type HeadName, run, sweat, think } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { room } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { board, curtain, door, pliers } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

const HEADS: readonly (readonly [head: HeadName, top: Color])[] = [
	["man", "green"],
	["man-curly-hair", "pink"],
	["woman", "white"],
	["woman-red-hair", "purple"],
	["man-student", "blue"],
	["woman-curly-hair", "rosy"],
	["man-beard", "yellow"],
	["woman-blonde-hair", "red"],
	["man-police-officer", "navy"],
];
/** The back row stands on it, so that everybody is seen. */
const step = picture(
	"long step",
	900,
	100,
	() => box(0, 0, 900, 100, "#a8693f") + box(0, 0, 900, 46, "#e0aa76") + box(0, 46, 900, 6, "#8a5330"),
);
const RIDDLES: readonly (readonly [name: string, look: IconName])[] = [
	["xie_dai", "knot"],
	["tie_lian", "chains"],
	["bing", "ice"],
	["zhi_zhu_wang", "spider-web"],
	["suo", "locked"],
	["pao_pao", "bubbles"],
	["jiao_shui", "honey-pot"],
	["hu_die_jie", "ribbon"],
];

export default level(Level4149, () => ({
	row: {
		configId: 4149,
		levelName: "密室逃脱",
		title: "九个人，十道机关！\n解开的人先跑",
		time: 150,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	...itemScene(Level4149, {
		place: room(),
		things: () => [
			thing("", door({ width: 150, height: 310 })).at(290, 108),
			thing("", icon("page-with-curl", 70)).at(290, 180),
			thing("", step).at(0, -92),
			[372, 222].map((y) => thing("", board({ width: 560 })).at(-70, y)),
			RIDDLES.map(([name, look], i) =>
				thing(name, icon(look, 110)).at(-265 + (i % 4) * 132, i < 4 ? 432 : 282),
			),
			thing("chuang_hu1", curtain({ width: 120, height: 190 })).at(290, 380),
			...HEADS.map(([head, top], i) =>
				person(
					`ren${i + 1}`,
					head,
					{ clothes: i === 8 ? "uniform" : "tshirt", top },
					{ idle: i % 2 ? sweat() : think(), runs: run() },
				)
					.at(i < 5 ? -285 + i * 142 : -215 + (i - 5) * 142, i < 5 ? -65 : -255)
					.scaled(0.52),
			),
		],
		tray: { columns: 4 },
		speaker: "",
		items: {
			cd: {
				look: "musical-notes",
				onto: "ren9",
				hint: "保安大叔一听什么，腿就自己动？",
				says: [["ren9", "这首歌！我的广场舞要迟到了！"]],
			},
			jiandao: {
				look: "scissors",
				onto: "xie_dai",
				hint: "打了死结的，剪",
				says: [["ren2", "谁把大家的鞋带系在一起的？"]],
			},
			hu_die_jie: { by: "down", hint: "蝴蝶结，一拉就开", says: [["ren3", "一拉就开！我看了它半小时！"]] },
			laohupian: {
				look: pliers(),
				onto: "tie_lian",
				hint: "铁的，要用力气",
				says: [["ren8", "咔！……你手劲好大。"]],
			},
			chuang_hu1: { by: "up", hint: "帘子后面是什么？往上划", says: [["ren6", "帘子后面是……一堵墙？！"]] },
			"1": {
				look: "safety-pin",
				onto: "pao_pao",
				hint: "会飘的，戳破它",
				says: [["ren5", "啪！里面掉出张纸条：“加油”。"]],
			},
			taiyang: {
				look: "sun",
				onto: "bing",
				hint: "冻住的，晒一晒",
				says: [["ren1", "冰化了！里面是……老板的西瓜。"]],
			},
			saoba: {
				look: "broom",
				onto: "zhi_zhu_wang",
				hint: "网要扫一扫",
				says: [["ren7", "蜘蛛是真的！这家店好拼！"]],
			},
			qiyou: {
				look: "soap",
				onto: "jiao_shui",
				hint: "粘住了，用点滑的",
				says: [["ren4", "洗掉胶水！……原来是蜂蜜，可惜了。"]],
			},
			yaoshi: {
				look: "key",
				onto: "suo",
				hint: "这个你一定会",
				says: [["ren6", "钥匙一直挂在老板腰上？！"]],
			},
		},
		voices: {
			ren1: "man",
			ren2: "man",
			ren3: "woman",
			ren4: "woman",
			ren5: "man",
			ren6: "woman",
			ren7: "man",
			ren8: "woman",
			ren9: "man",
		},
		lines: {
			1: ["ren9", "我是保安，来救你们的！……门怎么关上了？"],
			3: ["ren9", "别锁门！我跳完就回来！"],
			4: ["", "门上贴着一张纸：“此门没锁，请拉。”"],
			21: ["ren1", "自由啦！下次还来！"],
			22: ["ren2", "跑！……鞋掉了！"],
			23: ["ren3", "我先走，你们慢慢玩！"],
			24: ["ren4", "我的外卖凉了！"],
			25: ["ren5", "一百分！我是天才！"],
			26: ["ren6", "出去第一件事：上厕所！"],
			27: ["ren7", "我其实是来送快递的！"],
			28: ["ren8", "等等我！谁拿了我的包？"],
		},
	}),
}));
