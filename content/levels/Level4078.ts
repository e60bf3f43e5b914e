import { Level4078 } from "../../game/subLevelCode4/Level4078";
import { breathe, eat, keeping, posing, rage, shake, shock, still } from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, disc, hang, line, picture, shape } from "../kit/shapes";
import { bed, board, windowFrame } from "../kit/things";
import { quilt } from "../kit/things/quilt";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { lyrics, sungBy } from "../scene/lyrics";
import { moving, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4078, () => {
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
	/** The street before the house, as the window's two panes show it. */
	const road = picture(
		"road behind the glass",
		300,
		40,
		() =>
			[0, 157].map((x) => box(x, 0, 143, 40, "#8d8b99") + box(x, 0, 143, 6, "#c9c5cf")).join("") +
			line("M14 24H54M86 24H126M172 24H212M244 24H284", "#ffffff", 4),
	);
	/** Both arms are below the blanket. */
	const tucked = { handL: [18, -14], handR: [18, -14] } as const;
	/** He goes on sleeping, whatever is in his face. */
	const chews = (sound: "brush" | "eat") => keeping(eat({ thing: null, face: "asleep", sound }), tucked);
	/** Over the bed's edge in folds. */
	const blanket = quilt(540, 330, "#6f9bd8");
	/** It has found the cheek. */
	const BRUSH = picture(
		"toothbrush on a cheek",
		130,
		110,
		() =>
			[
				[34, 62, 22],
				[58, 72, 26],
				[84, 62, 20],
				[48, 46, 16],
				[72, 48, 18],
			]
				.map(([x, y, r]) => disc(x, y, r, "#cfe6f5") + disc(x, y - 2, r - 2, "#ffffff"))
				.join("") + hang(icon("toothbrush", 96), 74, 48),
	);

	return {
		row: {
			configId: 4078,
			levelName: "星期一之歌",
			title: "一句歌词一件事！\n照着唱的去做",
			time: 0,
			tipType: "E",
			lists: ["音乐连线"],
		},
		...itemScene(Level4078, {
			place: bedroom({ only: [] }),
			things: () => [
				thing("", windowFrame({ width: 330, height: 210 })).at(-150, 318),
				thing("", road).at(-150, 254),
				thing("gongjiaoche", otherWay(icon("bus", 124))).at(-222, 290),
				thing("rili", icon("tear-off-calendar", 130)).at(290, 378),
				// She leans over him from behind the bed, and shouts into his ear.
				person(
					"nvsheng",
					"woman-curly-hair",
					{ clothes: "frock", top: "red" },
					{
						idle: posing(
							{ handL: [64, 190], handR: [84, 60], lean: 17, head: 8 },
							{ face: "angry", watches: "down left", carries: true, talks: true },
						),
						"4078_6": rage(),
						"4078_8": shock({ thing: icon("tear-off-calendar") }),
					},
				)
					.at(120, -232)
					.scaled(1.22),
				thing("", bed({ width: 760, height: 330 })).at(10, -262),
				thing("wazi", icon("socks", 96)).at(-228, -207),
				thing("zhentou", PILLOW).at(-226, -160).scaled(1.1),
				person(
					"nansheng",
					"man-curly-hair",
					{ clothes: "shirt", top: "sky", pattern: "stripes", pose: "lies", legs: false, shadow: false },
					{
						idle: keeping(breathe({ face: "asleep" }), tucked),
						"4078_2": chews("brush"),
						"4078_4": chews("eat"),
						"4078_5": shock({ thing: null }),
						// He sinks back.
						"4078_7": breathe({ face: "dazed" }),
					},
				)
					.at(-10, -278)
					.scaled(1.3),
				moving("beizi", blanket, { idle: still(), runs: shake({ length: 0.3 }) })
					.at(146, -209 - 0.595 * blanket.height)
					.scaled(1, 1.19),
				thing("feng", icon("dashing-away", 170)).at(276, -208).hidden(),
				moving("naozhong", icon("alarm-clock", 140), { idle: shake({ length: 0.4 }), idle2: still() }).at(
					-290,
					32,
				),
				thing("", board({ width: 150 })).at(-290, 24),
				lyrics(SONG),
			],
			tray: { columns: 3, cell: 104 },
			onto: ["nansheng", "nvsheng"],
			items: {
				naozhong: { by: "tap", hint: "什么东西响个不停？点它" },
				yashua: {
					look: "toothbrush",
					lands: { at: [-152, -166], size: 116, look: BRUSH },
					hint: "早上起来第一件事",
				},
				zhentou: { by: "up", hint: "枕头往上一掀" },
				mianbao: {
					look: "bread",
					lands: { at: [-86, -128], size: 104 },
					hint: "来不及坐下吃了，塞他嘴里",
				},
				shoubiao: { look: "watch", lands: { at: [-36, -66], size: 104, turned: 14 }, hint: "他想知道几点" },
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
	};
});
