import { Level4078 } from "../../game/subLevelCode4/Level4078";
import { eat, posing, rage, run, shake, shock, still } from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, disc, line, picture, shape } from "../kit/shapes";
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
	230,
	170,
	() =>
		shape(
			"M16 8Q115 30 214 8Q230 12 222 34Q206 86 222 136Q230 162 210 162Q115 144 20 162Q0 162 8 136Q24 86 8 34Q0 12 16 8z",
			"#ffffff",
		) +
		line(
			"M22 22Q40 44 62 50M208 22Q190 44 168 50M24 148Q40 128 60 122M206 148Q190 128 170 122",
			"#cfd8ea",
			5,
		),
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
/** They look out at the blanket's end: one sock is missing. */
const FEET = picture(
	"feet with one sock",
	104,
	90,
	() =>
		shape("M12 90Q2 60 3 40Q6 20 26 22Q46 22 46 42Q46 64 40 90z", "#eaa985") +
		shape("M15 90Q6 60 7 42Q10 25 26 26Q42 26 42 43Q42 64 36 90z", "#ffd3b3") +
		[
			[36, 16, 11],
			[22, 13, 8],
			[11, 17, 7],
			[4, 25, 5],
		]
			.map(([x, y, r]) => disc(x + 2, y + 1, r, "#eaa985") + disc(x + 2, y, r - 2, "#ffdcbf"))
			.join("") +
		shape("M56 90V32Q58 4 78 6Q100 8 98 34L92 90z", "#e8604c") +
		line("M58 46Q78 54 97 46M58 66Q76 74 95 66", "#fff3df", 7),
);
/** It is drawn up to his chin, lies over his knees, and hangs down from the mattress in folds. */
const blanket = picture("blanket over the bed's edge", 400, 280, () =>
	[
		shape(
			"M6 142Q6 112 50 106Q102 102 122 66Q140 12 196 10Q248 12 270 66Q296 112 350 126Q380 132 394 142V256Q374 270 350 258Q322 274 294 260Q264 276 234 260Q204 276 174 260Q144 274 116 260Q88 274 60 260Q30 272 6 256z",
			"#6f9bd8",
		),
		// What lies on top is in the light.
		shape(
			"M6 142Q6 112 50 106Q102 102 122 66Q140 12 196 10Q248 12 270 66Q296 112 350 126Q380 132 394 142V168Q300 184 200 180T6 168z",
			"#9cc0ee",
		),
		// Its upper end is turned down.
		shape("M122 66Q138 16 182 10Q152 48 150 92Q120 118 96 116Q86 108 84 100Q110 90 122 66z", "#dbe8fb"),
		line(
			"M60 184V256M116 186Q108 220 116 256M174 186V256M234 186Q244 220 234 256M294 184V256M350 180Q342 220 350 254",
			"#5580bd",
			6,
		),
		line(
			"M206 24Q232 36 238 70M182 40Q198 60 190 96M270 96Q292 122 330 136M160 124Q200 134 236 122",
			"#7fa8de",
			6,
		),
		line(
			"M8 240Q30 256 60 244Q88 258 116 244Q144 258 174 244Q204 260 234 244Q264 260 294 244Q322 258 350 242Q374 254 392 240",
			"#f4f8ff",
			7,
		),
	].join(""),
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
			thing("", windowFrame({ width: 330, height: 210 })).at(-78, 318),
			thing("", road).at(-78, 254),
			thing("gongjiaoche", icon("bus", 124)).at(-150, 290),
			thing("rili", icon("tear-off-calendar", 130)).at(182, 320),
			thing("", bed({ width: 540, height: 270 })).at(-100, -110),
			thing("wazi", icon("socks", 84)).at(-288, -12),
			thing("zhentou", PILLOW).at(-262, 10).turned(8),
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
					idle: posing({ lean: 64, head: 12, handL: [60, 30], handR: [34, 30] }, { face: "asleep" }),
					"4078_2": eat({ thing: icon("toothbrush"), sound: "brush" }),
					"4078_5": shock({ thing: icon("watch") }),
					// He sinks back.
					"4078_7": posing({ lean: 64, head: 12, handL: [60, 30], handR: [34, 30] }, { face: "dazed" }),
				},
			)
				.at(-30, -222)
				.scaled(1.12),
			thing("", FEET).at(108, -20).turned(-8).scaled(1.1),
			thing("", blanket).at(-72, -92).scaled(1.18, 1.04),
			person(
				"nvsheng",
				"woman-curly-hair",
				{ clothes: "frock", top: "rosy" },
				{
					idle: posing(
						{ handL: [112, 120], handR: [70, 60], lean: 6, head: 6 },
						{ face: "angry", watches: "left", carries: true },
					),
					"4078_4": { ...runs, at: (time) => ({ ...runs.at(time), handR: bites.at(time).handR }) },
					"4078_6": rage(),
					"4078_8": shock({ thing: icon("tear-off-calendar") }),
				},
			)
				.at(256, -300)
				.scaled(1.12),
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
