import { Level4078 } from "../../game/subLevelCode4/Level4078";
import { eat, faint, posing, rage, run, shake, shock, sleep, still } from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, line, picture, shape } from "../kit/shapes";
import { bed, board, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { lyrics, sungBy } from "../scene/lyrics";
import { moving, person } from "../scene/people";
import { thing } from "../scene/thing";

const SONG = [
	"星期一的闹钟，响到第八遍",
	"闭着眼睛刷牙，刷到了脸",
	"左脚的袜子，躲在枕头下面",
	"面包叼在嘴里，跑得像支箭",
	"问我几点？别问，问就是晚",
	"公交车开走了，就差一点点",
	"抬头看日历：今天……星期天",
];
const PILLOW = picture(
	"pillow",
	130,
	76,
	() => box(2, 2, 126, 72, "#ffffff", 30) + line("M24 38Q64 52 106 38", "#cfd8ea", 5),
);
/** She runs with the bread in her mouth. */
const runs = run({ thing: icon("bread", 100) });
const bites = eat();

/** The street before the house, as the window's two panes show it. */
const road = picture(
	"road behind the glass",
	300,
	40,
	() =>
		[0, 157].map((x) => box(x, 0, 143, 40, "#8d8b99") + box(x, 0, 143, 6, "#c9c5cf")).join("") +
		line("M14 24H54M86 24H126M172 24H212M244 24H284", "#ffffff", 4),
);
/** He has not got any further than its edge. */
const crumpled = picture(
	"crumpled blanket",
	300,
	120,
	() =>
		shape(
			"M8 70Q0 30 46 26Q80 0 128 18Q176 -2 216 20Q276 16 290 56Q304 104 262 108Q220 122 176 108Q128 124 84 110Q18 116 8 70z",
			"#7fa8e0",
		) +
		line(
			"M40 40Q84 56 96 96M128 22Q120 60 150 100M214 26Q190 60 214 102M262 44Q244 70 256 98",
			"#6389c4",
			6,
		) +
		line("M52 34Q86 14 122 26M150 20Q184 10 212 26", "#b5cff4", 6),
);

export default level(Level4078, () => ({
	row: {
		configId: 4078,
		levelName: "星期一之歌",
		title: "一句歌词一件事！\n照着唱的去做",
		time: 0,
		tipType: "E",
	},
	...itemScene(Level4078, {
		place: bedroom({ only: [] }),
		things: () => [
			thing("", windowFrame({ width: 330, height: 210 })).at(-170, 300),
			thing("", road).at(-170, 236),
			thing("gongjiaoche", icon("bus", 124)).at(-250, 272),
			thing("rili", icon("tear-off-calendar", 130)).at(140, 320),
			thing("", bed({ width: 470, height: 250 })).at(-135, -110),
			thing("wazi", icon("socks", 70)).at(-265, -35),
			thing("zhentou", PILLOW).at(-265, -30),
			moving("naozhong", icon("alarm-clock", 110), { idle: shake({ length: 0.4 }), idle2: still() }).at(
				305,
				158,
			),
			thing("", board({ width: 130 })).at(305, 150),
			person(
				"nansheng",
				"man-curly-hair",
				{ clothes: "shirt", top: "sky", pattern: "stripes", pose: "sits", shoes: "none", shadow: false },
				{
					idle: sleep(),
					"4078_2": eat({ thing: icon("toothbrush"), sound: "brush" }),
					"4078_5": shock({ thing: icon("watch") }),
					"4078_7": faint({ side: "right" }),
				},
			)
				.at(-130, -205)
				.scaled(1.08),
			thing("", crumpled).at(-130, -140).scaled(1.24, 1.36),
			person(
				"nvsheng",
				"woman-curly-hair",
				{ clothes: "frock", top: "rosy" },
				{
					idle: posing(
						{ handL: [178, 150], handR: [72, 42], lean: 9, head: 2 },
						{ face: "angry", watches: "left" },
					),
					"4078_4": { ...runs, at: (time) => ({ ...runs.at(time), handR: bites.at(time).handR }) },
					"4078_6": rage(),
					"4078_8": shock({ thing: icon("tear-off-calendar") }),
				},
			)
				.at(158, -290)
				.scaled(1.15),
			lyrics(SONG),
		],
		tray: { columns: 3, cell: 104 },
		onto: ["nansheng", "nvsheng"],
		items: {
			naozhong: { by: "tap", hint: "什么东西响个不停？点它" },
			yashua: { look: "toothbrush", hint: "早上起来第一件事" },
			zhentou: { by: "up", hint: "枕头往上一掀" },
			mianbao: { look: "bread", hint: "来不及坐下吃了，给她" },
			shoubiao: { look: "watch", hint: "他想知道几点" },
			gongjiaoche: { by: "right", hint: "窗外的车要开走了" },
			rili: { by: "tap", hint: "墙上那张纸，早该看了" },
		},
		voices: { nansheng: "man", nvsheng: "woman", "": "singer" },
		lines: {
			...sungBy("nansheng", SONG),
			10: ["nvsheng", "几点了？！"],
			11: ["nansheng", "别问！跑！"],
			12: ["nvsheng", "急什么，还没唱到呢！"],
		},
	}),
}));
