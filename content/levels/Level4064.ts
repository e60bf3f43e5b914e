import { Level4064 } from "../../game/subLevelCode4/Level4064";
import { faced } from "../kit/faced";
import {
	adore,
	breathe,
	dance,
	drink,
	eat,
	faint,
	posing,
	rage,
	shake,
	sleep,
	talk,
	think,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { study } from "../kit/places";
import { at, box, disc, hang, markup, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, desk, drape, windowFrame } from "../kit/things";
import { ui } from "../kit/ui";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4064, () => {
	const TANK = picture(
		"fish tank",
		130,
		120,
		() =>
			box(0, 0, 130, 120, "#8fb6c9", 22) +
			box(8, 22, 114, 90, "#b7e8ff", 14) +
			hang(icon("fish", 80), 65, 68),
	);

	/** It has hung there for a while. */
	const PLAN = picture(
		"plan",
		240,
		130,
		() => box(0, 4, 240, 126, "#d9c9a0", 8) + box(0, 0, 240, 124, "#fffaf0", 8) + disc(120, 8, 9, "#f0464d"),
	);

	const NIGHT = windowFrame({ width: 230, height: 230, time: "night" });

	/** With both wings open, and somebody on the sill who has no homework either. */
	const OPEN_WINDOW = picture(
		"open window",
		300,
		230,
		() =>
			at(35, 0, markup(NIGHT)) +
			shape("M47 12L6 34V206L47 196zM253 12L294 34V206L253 196z", "#ffffff") +
			shape("M40 28L14 42V194L40 186zM260 28L286 42V194L260 186z", "#5a78b8") +
			hang(icon("owl", 100), 150, 150),
	);

	/** It stands there shut, and knows exactly what he is doing. */
	const WAITING = faced(
		picture(
			"notebook that waits",
			230,
			280,
			() =>
				box(8, 6, 222, 274, "#3f2f78", 14) +
				box(14, 10, 208, 262, "#fff6e4", 10) +
				box(0, 0, 212, 272, "#7a5fd0", 14) +
				box(0, 0, 26, 272, "#5f46b4", 12) +
				box(56, 22, 126, 62, "#fff6e4", 8) +
				hang(icon("pencil", 50), 119, 53),
		),
		"angry",
		-6,
		-40,
		11,
		-1,
	);

	/** It lies on what it has made shine. */
	const SHINING = picture(
		"sponge on a table that shines",
		120,
		120,
		() => hang(icon("sponge", 96), 56, 62) + hang(icon("sparkles", 60), 96, 24),
	);

	return {
		row: {
			configId: 4064,
			levelName: "写作业之前",
			title: "写作业之前，有11件“大事”！\n做完了再翻开本子",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4064, {
			place: study({ only: [], time: "day", wall: "#ffe2a6" }),
			things: (acts) => [
				motto("今日事，明日毕", "wood"),
				twoLooks("chuang", NIGHT, OPEN_WINDOW).at(0, 262),
				thing("chuanghu", drape({ width: 256, height: 250, color: "#8cc6b0", rod: "#9c6d45" })).at(0, 262),
				thing("", board({ width: 230 })).at(262, 195),
				moving("riceBall", TANK, { idle: breathe(), idle2: dance() }).at(220, 205),
				thing("", icon("alarm-clock", 84)).at(326, 242),
				thing("", PLAN).at(-224, 452).turned(-3),
				["今日计划", "1. 写作业"].map((text, i) =>
					words(text, 34, [210, 44], ui.text)
						.at(-224, 475 - i * 46)
						.turned(-3),
				),
				person(
					"chounv",
					"woman-curly-hair",
					{ clothes: "apron", top: "pink" },
					{ idle: talk(), scolds: rage() },
				)
					.at(215, -190)
					.hidden(),
				nearer(
					person(
						"nan",
						"boy",
						{ clothes: "tshirt", top: "green" },
						{
							...acts("nan"),
							idle: posing(
								{ handL: [72, 44], handR: [140, 150], lean: 12, head: 8 },
								{ face: "sly", looks: "left", watches: "up left" },
							),
							"4064_12": think(),
							idle_win: faint({ side: "right" }),
							idle_lose: sleep(),
						},
						{ maozi: { hat: icon("socks", 80) } },
					)
						.at(-110, -285)
						.scaled(1.5),
					1.02,
				),
				thing("", desk({ width: 600, height: 190 })).at(-10, -245),
				twoLooks("zuoye", WAITING, icon("open-book", 190)).at(180, -30).inSight(),
				animal("gou", "poodle", { size: 190, head: -0.25 }, { idle: breathe(), idle2: sleep() }).at(
					-285,
					-320,
				),
			],
			tray: { columns: 5, cell: 100 },
			speaker: "nan",
			items: {
				qianbi: {
					look: "pencil",
					lands: { at: [-165, -118], size: 84 },
					plays: work,
					hint: "笔要削尖",
					says: "削尖了！……断了。再削。",
				},
				shuibei: {
					look: "glass-of-milk",
					plays: drink,
					hint: "渴了，脑子不转",
					says: "先补补脑。……再补一杯。",
				},
				riceBall: {
					look: "rice-ball",
					onto: "riceBall",
					lands: { at: [40, 33], size: 44, on: "riceBall" },
					hint: "谁还没吃晚饭？",
					says: "鱼饿了，我怎么写得下去？",
				},
				mabu: {
					look: "sponge",
					lands: { at: [-30, -118], size: 84, look: SHINING },
					plays: work,
					hint: "桌子要擦",
					says: "桌子擦了八遍，能照镜子了。",
				},
				juzi: { look: "tangerine", plays: eat, hint: "补充维生素", says: "维生素C，写字快！" },
				zhijia: {
					look: "scissors",
					lands: { at: [-232, -115], size: 84 },
					plays: work,
					hint: "指甲长，握不住笔",
					says: "脚上还有十个，也得剪。",
				},
				socks: { look: "socks", plays: dance, hint: "头冷，思路会冻住", says: "袜子当帽子，聪明气跑不掉。" },
				bone: {
					look: "bone",
					onto: "gou",
					lands: { at: [-345, -285], size: 80 },
					hint: "地上那位也没吃饭",
					says: "都说狗会吃作业。……你怎么只吃骨头？",
				},
				chuanghu: { by: "up", hint: "外面有什么热闹？往上拉", says: "看一眼太阳就写。……咦，怎么是月亮？" },
				videoGame: {
					look: "video-game",
					lands: { at: [-100, -110], size: 100 },
					plays: shake,
					hint: "查资料，只查五分钟",
					says: "我在查资料。……资料打我，我当然还手。",
				},
				mirror: {
					look: "mirror",
					lands: { at: [40, -100], size: 110 },
					plays: adore,
					hint: "看看自己瘦了没有",
					says: "你看，都累瘦了。",
				},
				chuang: { by: "tap" },
				zuoye: { by: "tap", hint: "十一件事都做完了，翻开本子" },
			},
			voices: { nan: "boy", chounv: "woman" },
			lines: {
				18: ["nan", "现在就写？大事还没办完呢！"],
				1: ["nan", "马上就写！……先准备一下。"],
				2: ["nan", "第一题……呼……呼……"],
				3: ["nan", "我不急，家里还有两张嘴没吃呢！"],
				15: ["chounv", "才翻开就睡着了？！明天早上五点起来写！"],
				16: ["chounv", "还翻它干吗？你昨天不就写完了吗？"],
				17: ["nan", "……那我今天忙了一晚上，是在忙什么？！"],
				1001: effect("bubble", "4064_fish"),
			},
		}),
	};
});
