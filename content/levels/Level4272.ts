import { Level4272 } from "../../game/subLevelCode4/Level4272";
import { cheer, dance, eat, give, hit, jump, push, rage, shock, think, wave } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { cave } from "../kit/places";
import { effect } from "../kit/sounds";
import { board } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { thing } from "../scene/thing";

const INVENTIONS: Readonly<Record<number, IconName>> = {
	2: "wheel",
	4: "fire",
	6: "toothbrush",
	8: "cooking",
	10: "hook",
	12: "baseball",
	14: "drum",
	16: "hut",
};

export default level(Level4272, () => ({
	row: {
		configId: 4272,
		levelName: "原始人发明家",
		title: "一万年前，什么都没有！帮他们发明",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4272, {
		place: cave(),
		things: (acts) => [
			moving(
				"daoju",
				icon("rock", 200),
				Object.fromEntries(
					Object.entries(INVENTIONS).map(([line, look]) => [
						`4272_${line}`,
						jump({ shows: icon(look, 200) }),
					]),
				),
			).at(0, 322),
			thing("", board({ width: 260 })).at(0, 320),
			person(
				"nan2",
				"man-bald",
				{ clothes: "robe", top: "brown" },
				{ idle: think(), cheers: cheer(), fails: shock() },
			)
				.at(245, -250)
				.scaled(0.85),
			person(
				"nv",
				"woman-curly-hair",
				{ clothes: "frock", top: "orange", pattern: "dots" },
				{ ...acts("nv"), idle: wave(), cheers: cheer() },
			)
				.at(-245, -250)
				.scaled(0.85),
			person(
				"nan1",
				"man-beard",
				{ clothes: "tunic", top: "brown", pattern: "dots" },
				{ ...acts("nan1"), idle: think(), fails: shock() },
			)
				.at(0, -250)
				.scaled(0.92),
		],
		tray: { columns: 5 },
		speaker: "nan1",
		items: {
			fangliang: {
				look: "hollow-red-circle",
				plays: push(),
				hint: "搬石头太累，要圆圆的",
				says: [
					["nan1", "圆的！会滚！叫它“轮子”！"],
					["nv", "滚下山了。叫它“再见”。"],
				],
			},
			huoba: {
				look: "high-voltage",
				plays: shock,
				hint: "天上劈下来的",
				says: [
					["nan1", "闪电点着了树！热乎乎！"],
					["nan2", "我的眉毛也热乎乎……"],
				],
			},
			gutou: {
				look: "bone",
				plays: cheer,
				hint: "吃完肉，剩下的别扔",
				says: [
					["nan1", "骨头加猪毛，刷牙！"],
					["nv", "难怪昨天你亲了野猪。"],
				],
			},
			kaojia: {
				look: "meat-on-bone",
				plays: eat,
				hint: "生肉咬不动，放火上试试",
				says: [
					["nan1", "肉掉进火里……好香！"],
					["nan2", "快多掉几块！"],
				],
			},
			changmao: {
				look: "fish",
				plays: give,
				hint: "水里游的抓不住，得钩",
				says: [
					["nan1", "弯弯的骨头，钩住鱼！"],
					["nv", "你钩住的是我的裙子。"],
				],
			},
			mubang: {
				look: "wood",
				plays: hit(),
				hint: "石头飞过来，挡一下",
				says: [
					["nan1", "石头飞来，木棒一挥——！"],
					["nan2", "全垒打！虽然不知道那是什么。"],
				],
			},
			banggu: {
				look: "coconut",
				plays: dance(),
				hint: "敲一敲，有节奏",
				says: [
					["nan1", "咚，咚咚！音乐！"],
					["nv", "隔壁山洞来投诉了。"],
				],
			},
			pengwu: {
				look: "herb",
				plays: cheer,
				hint: "晚上漏风，搭个顶",
				says: [
					["nan1", "搭个草棚！有家了！"],
					["nan2", "一平方多少贝壳？"],
				],
			},
			hongshu: { look: "roasted-sweet-potato", plays: shock, says: [["nv", "吃了红薯，又对着火……轰！"]] },
			yingwu: { look: "parrot", plays: rage(), says: [["nv", "它学会了老虎叫，真老虎来了！"]] },
		},
		voices: { nan1: "monster", nan2: "man", nv: "woman" },
		lines: {
			1: ["nan1", "呜嘎！我要让生活更美好！"],
			20: ["nan1", "什么都有了！还缺什么？"],
			21: effect("roar", "4272_tiger"),
			22: effect("magic", "4272_home"),
			23: ["nv", "缺一个洗碗的。"],
		},
	}),
}));
