import { Level4295 } from "../../game/subLevelCode4/Level4295";
import { combined } from "../kit/combined";
import {
	adore,
	cheer,
	drink,
	fret,
	laugh,
	nod,
	phone,
	point,
	posing,
	runOff,
	shock,
	sleep,
	sulk,
	think,
	walk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { office } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, repainted, shape } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4295, () => {
	const screw = picture(
		"screw",
		66,
		66,
		() => disc(33, 33, 32, "#8a6414") + disc(33, 33, 26, "#ffc23d") + line("M20 46L46 20", "#8a6414", 9),
	);
	/** Its eyes glow, and a screw holds its chin: nobody would take it for a man. */
	const ROBOT = picture(
		"robot in its first suit of steel",
		380,
		460,
		() =>
			// One hand at its mouth, the other at its side: it has read that people do that.
			line("M288 262Q352 290 322 350Q312 366 286 368", "#7d8998", 26) +
			line("M104 262Q44 300 66 340Q84 356 108 330", "#7d8998", 26) +
			box(150, 226, 80, 34, "#6c7786", 8) +
			box(96, 246, 188, 178, "#8d97a6", 34) +
			box(96, 246, 188, 166, "#b9b2c4", 34) +
			box(126, 316, 128, 70, "#98a1b0", 14) +
			[146, 174, 202].map((x, i) => disc(x + 8, 340, 10, ["#ff5a4a", "#ffc23d", "#62c46a"][i])).join("") +
			line("M144 366H236", "#6c7786", 6) +
			disc(288, 368, 20, "#c9c3d2") +
			disc(112, 326, 20, "#c9c3d2") +
			at(60, 0, repainted(markup(icon("robot", 260)), { "#00a6ed": "#ff3b30" })) +
			hang(screw, 190, 268, 0.8),
	);
	/** A smile on paper, taped over the slot. */
	const paperSmile = picture(
		"paper smile",
		170,
		86,
		() =>
			box(10, 8, 150, 70, "#ffffff", 6) +
			line("M38 30Q85 78 132 30", "#e8343c", 10) +
			[
				[0, 0],
				[132, 0],
			]
				.map(([x, y]) => box(x, y, 38, 18, "#ffe28a"))
				.join(""),
	);
	/** It keeps on what makes it look like a man. */
	const GLASSES = combined(ROBOT, [icon("sunglasses", 152), 0, 113]);
	const SMILE = combined(GLASSES, [paperSmile, 0, 34, 0.72]);
	/** Its glasses slip when it is surprised. */
	const STUNNED = combined(ROBOT, [paperSmile, 0, 19, 0.72], [icon("sunglasses", 152), 0, 55]);
	const wheels = picture("wheels", 176, 52, () =>
		[30, 146].map((x) => disc(x, 26, 26, "#3a3f4a") + disc(x, 26, 11, "#b4acbc")).join(""),
	);
	const pairOfShoes = picture("pair of shoes", 190, 56, () =>
		[6, 100]
			.map(
				(x) =>
					shape(`M${x} 8H${x + 34}Q${x + 44} 26 ${x + 78} 32Q${x + 86} 36 ${x + 84} 48H${x}z`, "#7a4a2c") +
					box(x, 46, 84, 9, "#3a2418", 4),
			)
			.join(""),
	);
	/** What everybody wears in an office: a photograph, and a name. */
	const BADGE = picture(
		"work card",
		96,
		130,
		() =>
			line("M20 0L46 34L74 0", "#3f7fd0", 9) +
			box(10, 32, 76, 94, "#ffffff", 8) +
			box(10, 32, 76, 18, "#3f7fd0", 8) +
			hang(icon("robot", 44), 48, 76) +
			box(22, 104, 52, 6, "#8b94a3", 3) +
			box(30, 114, 36, 5, "#c3cad6", 2),
	);
	/** She has one, too. */
	const ANTENNA = picture(
		"antenna",
		60,
		120,
		() => line("M30 118V40", "#8b94a3", 9) + disc(30, 26, 20, "#ff3b30") + disc(24, 20, 6, "#ffb3ad"),
	);
	const cable = picture(
		"cable with a plug",
		190,
		90,
		() => line("M4 14Q60 96 96 44T150 62", "#3a3f4a", 9) + hang(icon("electric-plug", 66), 156, 48),
	);
	/** Where it lives. */
	const SOCKET = picture(
		"socket number three",
		96,
		130,
		() =>
			box(0, 34, 96, 96, "#c3cad6", 16) +
			box(4, 36, 88, 88, "#ffffff", 14) +
			box(28, 62, 10, 30, "#3a3f4a", 4) +
			box(58, 62, 10, 30, "#3a3f4a", 4) +
			box(26, 0, 44, 30, "#3f7fd0", 6) +
			line("M36 8H60M38 15H58M34 22H62", "#ffffff", 3),
	);
	const TIE = picture("tie under the chin", 110, 150, () => hang(icon("necktie", 110), 55, 94));

	/** Something about the new one is too shiny. */
	const examines = posing(
		{ lean: -6, head: -7, handL: [70, 42], handR: [112, 150], legL: -10 },
		{ face: "pondering", thing: icon("magnifying-glass-tilted-left", 120) },
	);

	return {
		row: {
			configId: 4295,
			levelName: "机器人上班第一天",
			title: "千万别露馅！帮它装得像个人",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4295, {
			place: office({ only: ["windows", "shelf"] }),
			// A larger robot would hide her lens.
			isFixed: true,
			things: (acts) => [
				motto("以人为本"),
				thing("cable", cable).at(292, -228).scaled(0.8).turned(3),

				person(
					"nainai",
					"old-woman",
					{ clothes: "suit", top: "purple" },
					{ idle: examines, yawns: sleep(), "4295_13": nod() },
					{ charging: { hat: ANTENNA } },
				)
					.at(-205, -250)
					.scaled(1.15),
				// It comes out from under her jacket.
				thing("cable2", cable).at(-78, -150).scaled(1.2).turned(-24).hidden(),
				animal(
					"nv",
					ROBOT,
					{ size: 380, legs: "#9aa7b5", hand: [-0.22, -0.2] },
					{ ...acts("nv"), idle: fret(), "4295_13": shock() },
					{
						glasses: { what: GLASSES },
						smile: { what: SMILE },
						stunned: { what: STUNNED },
						tie: { wears: TIE },
						shoes: { legs: "#5a3322" },
					},
				)
					.at(168, -250)
					.holding(thing("lunzi", wheels).at(0, 14), thing("shoes", pairOfShoes).at(0, 12).hidden()),
			],
			tray: { columns: 6 },
			speaker: "nv",
			items: {
				badge: {
					look: BADGE,
					plays: point(),
					lands: { at: [60, 128], size: 66, on: "nv", part: "body" },
					hint: "上班的人，胸前都有",
					says: "我叫……王电池。不，王建国。",
				},
				mojing: {
					look: "sunglasses",
					plays: nod(),
					hint: "眼睛里红灯在闪",
					says: "戴墨镜，是因为……昨晚没充好。没睡好！",
				},
				necktie: {
					look: "necktie",
					plays: cheer(),
					hint: "脖子上的螺丝露出来了",
					says: "领带挡住螺丝，完美。滴。",
				},
				lian: {
					look: "smiling-face",
					plays: laugh(),
					hint: "眼睛挡住了，还差点表情",
					says: "哈。哈。哈。这是我发自内存的笑。",
				},
				mama: {
					look: "mobile-phone",
					plays: phone,
					hint: "是人，就有妈妈打电话来催吃饭",
					says: "喂，妈妈？我吃过了。吃了三度电。",
				},
				xie: { look: "mans-shoe", plays: walk(), hint: "轮子要藏起来", says: "穿上鞋！左脚……右脚……向左转。" },
				briefcase: {
					look: "briefcase",
					plays: sulk(),
					lands: { at: [306, -212], size: 116 },
					hint: "地上拖着什么？收起来",
					says: "这不是插头！是……我的尾巴。更糟了。",
				},
				wuzi: {
					look: "house",
					plays: think({ thing: null }),
					lands: { at: [-318, 96], size: 96, look: SOCKET },
					hint: "会有人问你住哪儿",
					says: "我住三号插座。……三号楼！",
				},
				yawningFace: {
					look: "yawning-face",
					plays: sleep({ thing: null }),
					hint: "下午两点，同事们都在干什么？",
					says: "学会打哈欠了！现在谁都信了。",
				},
				hotDrink: {
					look: "hot-beverage",
					plays: drink,
					hint: "没有它，没人能上班",
					says: "咖啡！从左耳进，右耳出。",
				},
				oilDrum: {
					look: "oil-drum",
					plays: adore(),
					hint: "关节吱吱响，抹点“护手霜”",
					says: "抹点护手霜。五升装的。",
				},
				hourglass: {
					look: "hourglass-done",
					plays: runOff(),
					hint: "一到六点，该怎么做？",
					says: "六点整！我学会了：下班最快！",
				},
			},
			voices: { nv: "monster", nainai: "oldWoman" },
			lines: {
				13: ["nainai", "新来的？你脸色……怎么是铁青的？"],
				14: ["nv", "我是人。百分之百……正在加载。"],
				15: ["nainai", "不错，像个人样！我先去充电了。"],
				17: ["nainai", "我用不着。我……一直很像人。"],
				16: ["nv", "……经理，您也是？！"],
			},
		}),
	};
});
