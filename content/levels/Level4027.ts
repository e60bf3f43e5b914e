import { Level4027 } from "../../game/subLevelCode4/Level4027";
import {
	adore,
	ail,
	cheer,
	cry,
	faint,
	laugh,
	nod,
	rage,
	shiver,
	shock,
	sulk,
	think,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { cave } from "../kit/places";
import { board, pot } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person, stages } from "../scene/people";
import { thing } from "../scene/thing";

const COLORS = [
	"#9fd8ff",
	"#a9dfc4",
	"#b4dc8a",
	"#c3cf5e",
	"#cdb64d",
	"#c99a4a",
	"#b87a55",
	"#a3607a",
	"#8a4d8f",
	"#6c4aa0",
	"#4d3f8f",
] as const;
const soup = (found: number) => pot({ width: 340, height: 250, soup: COLORS[found] });

export default level(Level4027, () => ({
	row: {
		configId: 4027,
		levelName: "女巫期末考",
		title: "考题：煮一锅世界上最难喝的汤！\n千万别放好吃的",
		time: 120,
		tipType: "E",
	},
	thumb: cover("magic-wand", { beside: "pot-of-food" }),
	...itemScene(Level4027, {
		place: cave({ only: [] }),
		things: (acts) => [
			[-255, 255].flatMap((x) => [
				thing("", board({ width: 190 })).at(x, 330),
				thing("", icon("candle", 110)).at(x, 390),
			]),
			thing("", icon("spider-web", 190)).at(0, 420),
			person(
				"boy",
				"old-woman",
				{ clothes: "robe", top: "purple", hat: icon("top-hat", 110) },
				{ ...acts("boy"), idle: think(), "4027_17": adore() },
			)
				.at(165, -170)
				.scaled(1.15),
			person(
				"nv",
				"girl",
				{ clothes: "robe", top: "green", build: "small" },
				{ idle: work({ thing: icon("magic-wand") }), "4027_14": cry(), "4027_17": cheer() },
			)
				.at(-225, -240)
				.scaled(1.15),
			thing("", icon("fire", 150)).at(-10, -280),
			stages("guo", 10, soup).at(-10, -270),
		],
		tray: { columns: 6, cell: 100 },
		speaker: "boy",
		onto: "guo",
		items: {
			st: { look: "socks", plays: shock, hint: "爸爸踢完球脱下来的", says: "爸爸的袜子！开胃。" },
			ctj: { look: "alarm-clock", plays: nod, hint: "每天早上最讨厌的声音", says: "早上六点的闹钟，好苦！" },
			pct: { look: "memo", plays: laugh, hint: "考了八分的那张", says: "八分的卷子，还要家长签字，酸！" },
			jm: { look: "tooth", plays: shiver, hint: "去过牙医那里就懂", says: "牙医说“不疼的”，那一秒的味道！" },
			lp: { look: "cockroach", plays: cheer, hint: "半夜厨房里的它", says: "会飞的那种？你下本钱了。" },
			ljj: {
				look: "megaphone",
				plays: shock,
				hint: "妈妈叫你全名的时候",
				says: "妈妈喊你全名！我腿都软了。",
			},
			hj: {
				look: "tear-off-calendar",
				plays: cry,
				hint: "星期天的后面是……",
				says: "星期一！……孩子，你太狠了。",
			},
			dc: { look: "umbrella", plays: sulk, hint: "春游那天总是……", says: "春游那天的雨。我想起了童年。" },
			mglj: { look: "low-battery", plays: faint, hint: "手机最怕什么？", says: "只剩百分之一的电！手在抖！" },
			px: { look: "broccoli", plays: rage, hint: "“吃完才能下桌”", says: "凉了的西蓝花！这个最狠！" },
			tlj: { look: "honey-pot", plays: ail, says: "甜的？！呸呸呸！不及格！" },
		},
		voices: { boy: "oldWoman", nv: "girl" },
		lines: {
			1: ["boy", "期末考：煮一锅世界上最难喝的汤。"],
			14: ["nv", "难喝的？这个我熟！"],
			13: ["boy", "难喝得我哭了！一百分！……再来一碗。"],
			15: ["nv", "老师，您是不是没吃午饭？"],
		},
	}),
}));
