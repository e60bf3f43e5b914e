import { Level4027 } from "../../game/subLevelCode4/Level4027";
import {
	adore,
	ail,
	breathe,
	cheer,
	cry,
	eat,
	faint,
	jump,
	laugh,
	nod,
	rage,
	shiver,
	shock,
	sleep,
	sulk,
	sweat,
	think,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { cave } from "../kit/places";
import { board, pot, wardrobe } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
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
	...itemScene(Level4027, {
		place: cave({ only: [] }),
		things: (acts) => [
			thing("", icon("spider-web", 170)).at(10, 440),
			twoLooks(
				"guizi",
				wardrobe({ width: 280, height: 250, color: "#8a6a9e" }),
				wardrobe({ width: 280, height: 250, color: "#8a6a9e", open: true }),
			).at(-215, 300),
			thing("", board({ width: 230 })).at(-215, 172),
			person(
				"boy",
				"old-woman",
				{ clothes: "robe", top: "purple", hat: icon("top-hat", 110) },
				{ ...acts("boy"), idle: think(), idle3: sweat(), idle6: ail(), "4027_17": adore() },
			)
				.at(150, -130)
				.scaled(1.08),
			person(
				"nv",
				"girl",
				{ clothes: "robe", top: "green", build: "small" },
				{ idle: work({ thing: icon("magic-wand") }), "4027_14": cry(), "4027_17": cheer() },
			)
				.at(-240, -190)
				.scaled(1.05),
			thing("", icon("fire", 150)).at(-40, -230),
			stages("guo", 10, soup).at(-40, -220),
			thing("shubao", icon("backpack", 130)).at(-290, -300),
			animal("xiong", "bear", { size: 170 }, { idle: breathe(), ...acts("xiong"), sleeps: sleep() }).at(
				290,
				-250,
			),
			animal("qingwa", "frog", { size: 150 }, { idle: breathe(), ...acts("qingwa") }).at(95, -385),
		],
		tray: { cell: 100 },
		speaker: "boy",
		onto: "guo",
		items: {
			st: { look: "socks", plays: shock, hint: "爸爸踢完球脱下来的", says: "爸爸的袜子！开胃。" },
			ctj: { look: "alarm-clock", plays: nod, hint: "每天早上最讨厌的声音", says: "早上六点的闹钟，好苦！" },
			pct: {
				look: "memo",
				at: [-285, -255],
				plays: laugh,
				hint: "书包拉链往上拉，藏着八分",
				says: "八分的卷子，还要家长签字，酸！",
			},
			jm: { look: "tooth", plays: shiver, hint: "去过牙医那里就懂", says: "牙医说“不疼的”，那一秒的味道！" },
			lp: { look: "cockroach", plays: cheer, hint: "半夜厨房里的它", says: "会飞的那种？你下本钱了。" },
			ljj: {
				look: "megaphone",
				at: [-290, 310],
				plays: shock,
				hint: "柜子里，妈妈叫你全名用的",
				says: "妈妈喊你全名！我腿都软了。",
			},
			hj: {
				look: "tear-off-calendar",
				at: [-215, 310],
				plays: cry,
				hint: "柜子里：星期天的后面是……",
				says: "星期一！……孩子，你太狠了。",
			},
			dc: {
				look: "umbrella",
				at: [-140, 310],
				plays: sulk,
				hint: "柜子里：春游那天总是……",
				says: "春游那天的雨。我想起了童年。",
			},
			mglj: {
				look: "low-battery",
				at: [225, -335],
				plays: faint,
				hint: "蜂蜜罐下面压着什么？给熊吃",
				says: "只剩百分之一的电！手在抖！",
			},
			px: {
				look: "broccoli",
				at: [-25, -360],
				plays: rage,
				hint: "青蛙嘴里含着不肯咽，喊它全名",
				says: "凉了的西蓝花！这个最狠！",
			},
			tlj: { look: "honey-pot", at: [225, -335], plays: ail, says: "甜的？！呸呸呸！不及格！" },
			shubao: { by: "up" },
			guizi: { by: "tap" },
			"tlj>xiong": { plays: eat, says: [["nv", "熊，你替我吃掉，千万别掉锅里！"]] },
			"ljj>qingwa": { plays: jump, says: [["nv", "呱·小·绿！把饭咽……啊，吐出来了。"]] },
		},
		voices: { boy: "oldWoman", nv: "girl" },
		lines: {
			1: ["boy", "期末考：煮一锅世界上最难喝的汤。"],
			14: ["nv", "难喝的？这个我熟！"],
			13: ["boy", "难喝得我哭了！一百分！……再来一碗。"],
			17: ["nv", "先让这一声在汤里炖炖。"],
			15: ["nv", "老师，您是不是没吃午饭？"],
		},
	}),
}));
