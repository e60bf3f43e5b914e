import { Level4270 } from "../../game/subLevelCode4/Level4270";
import {
	ail,
	beHit,
	breathe,
	cry,
	eat,
	faint,
	point,
	shiver,
	shock,
	sulk,
	sweat,
	walk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { effect } from "../kit/sounds";
import { fridge, wallClock } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4270, () => ({
	row: {
		configId: 4270,
		levelName: "减肥监督员",
		title: "他又想吃夜宵！让他一口也吃不下",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4270, {
		place: kitchen({ time: "night", only: ["window"] }),
		things: (acts) => [
			thing("", wallClock({ size: 120 })).at(245, 400),
			thing("", fridge({ width: 210, height: 430, open: true })).at(245, 80),
			thing("xian_ren_zhang", icon("cactus", 110)).at(-230, 262).hidden(),
			thing("zu_qiu", icon("soccer-ball", 90)).at(318, -215).hidden(),
			person(
				"nan",
				"man",
				{ clothes: "tunic", top: "sky", build: "fat" },
				{ ...acts("nan"), idle: breathe({ face: "loving" }), leaves: walk({ face: "sad" }) },
				{ mianju: { hat: icon("clown-face", 170) } },
			)
				.at(80, -250)
				.scaled(1.08),
			person(
				"nv",
				"woman-red-hair",
				{ clothes: "tunic", top: "mint", shoes: "none" },
				{ idle: point(), "4270_13": eat({ thing: icon("hamburger", 90) }) },
				{ wazi: { shoes: "sky" }, xie: { shoes: "red" } },
			)
				.at(-210, -250)
				.scaled(0.98),
		],
		tray: { columns: 6 },
		speaker: "nan",
		items: {
			huapen: { look: "cactus", plays: shock, hint: "先给他来点绿色的", says: "凉拌仙人掌？……我喝水吧。" },
			mianju: {
				look: "clown-face",
				plays: sulk(),
				hint: "嘴被挡住，就没法吃",
				says: "戴着面具怎么吃？……哦，就是不让吃。",
			},
			qiu: {
				look: "soccer-ball",
				plays: sweat(),
				hint: "想吃？先跑两圈",
				says: "跑两圈才能吃一口？那我不饿了。",
			},
			xie: {
				look: icon("high-heeled-shoe", 110),
				at: [-210, -225],
				plays: faint(),
				hint: "她脚上穿了一天的",
				says: "这……这是臭豆腐味的？",
			},
			wazi: {
				look: icon("socks", 110),
				at: [-210, -225],
				plays: ail(),
				hint: "脱了鞋，还有更厉害的，一双",
				says: "毛肚！……等等，这是袜子？！",
			},
			shuitong: { look: "bucket", plays: shiver(), hint: "泼醒他", says: "哗——！醒了，醒了！" },
			xcq: { look: "fly", plays: beHit(), hint: "汤里如果有一只……", says: "汤里有苍蝇！还在游泳！" },
			liulian: {
				look: "hedgehog",
				plays: shock,
				hint: "圆圆的、带刺的“水果”",
				says: "榴莲？……它怎么在看我？",
			},
			xiangshui: {
				look: "lotion-bottle",
				plays: ail(),
				hint: "给鸡腿喷一点",
				says: "茉莉花味的鸡腿……我吐了。",
			},
			laji: {
				look: "chart-increasing",
				plays: cry(),
				hint: "让他看看，这个月涨了多少",
				says: "这是股票吗？……是我的体重？！",
			},
			hanbao: { look: "hamburger", plays: eat, says: "就看看，就看看……啊呜！" },
		},
		voices: { nan: "man", nv: "woman" },
		lines: {
			1: ["nan", "就吃一口夜宵，明天再减肥……"],
			13: ["nan", "我不吃了，我去睡觉！"],
			14: effect("pop", "4270_try"),
			15: effect("eat", "4270_bite"),
			16: effect("clap", "4270_won"),
			17: ["nv", "他终于睡了！……冰箱，我来啦！"],
			18: ["nv", "一口？你连盒子都吃了！"],
		},
	}),
}));
