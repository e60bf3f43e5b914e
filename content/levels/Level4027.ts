import { Level4027 } from "../../game/subLevelCode4/Level4027";
import { animalEye } from "../kit/animalEye";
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
	posing,
	rage,
	shake,
	shiver,
	shock,
	sulk,
	sweat,
	watching,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";

import { cave } from "../kit/places";
import { disc, hang, line, oval, faint as pale, picture, shape } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { board, pot, wardrobe } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

export default level(Level4027, () => {
	/** The worse, the darker. */
	const COLORS = [
		"#a8dc4a",
		"#9fd044",
		"#96c43f",
		"#8eb83a",
		"#87ab37",
		"#809e35",
		"#7a9034",
		"#758234",
		"#707434",
		"#6a6636",
		"#645838",
	] as const;
	const POT = { width: 340, height: 250, color: "#5d5675" } as const;
	const soup = (found: number) => pot({ ...POT, soup: COLORS[found] });
	/** The wall of the pot before whatever swims in it. */
	const front = picture(
		"front of the pot",
		340,
		250,
		() =>
			shape("M20 47A150 17 0 0 0 320 47V210Q320 250 276 250H64Q20 250 20 210z", POT.color) +
			line("M39 84V204", "#9a92b5", 14) +
			shape("M170 92Q232 92 232 146Q232 172 210 182V206H130V182Q108 172 108 146Q108 92 170 92z", "#efe6d2") +
			oval(146, 148, 17, 19, POT.color) +
			oval(194, 148, 17, 19, POT.color) +
			shape("M170 164L179 182H161z", POT.color) +
			line("M150 192V206M170 192V206M190 192V206", POT.color, 5),
	);
	/** It runs over the rim, and down the front. */
	const spilt = picture(
		"soup that boils over",
		390,
		170,
		() =>
			shape(
				"M16 40Q10 14 44 18Q62 -2 92 14Q120 0 146 18Q176 6 204 18Q236 2 262 16Q296 0 320 18Q366 8 372 42Q382 84 366 128Q352 146 342 124Q340 78 322 64Q306 62 304 82Q300 104 286 100Q272 92 274 72Q262 58 236 62Q222 66 222 90Q222 62 196 62Q150 66 140 62Q124 66 126 112Q124 152 108 152Q92 148 92 112Q92 70 76 66Q58 68 56 92Q50 118 36 110Q14 90 16 40z",
				"#8fca3c",
			) +
			shape(
				"M30 34Q60 12 92 26Q120 12 146 30Q176 18 204 30Q236 14 262 28Q296 12 320 30Q346 22 358 40Q300 50 196 50T30 34z",
				"#c3ec6a",
			) +
			(
				[
					[60, 22, 16],
					[110, 16, 11],
					[286, 18, 17],
					[330, 26, 11],
					[236, 18, 9],
				] as const
			)
				.map(([x, y, r]) => disc(x, y, r, "#a8dc4a") + disc(x - r / 3, y - r / 3, r / 3, "#f2ffd0"))
				.join(""),
	);
	/** It has been cooked for so long that it looks back. */
	const soupGhost = picture(
		"soup that looks back",
		250,
		290,
		() =>
			shape(
				"M14 286Q40 250 38 190Q30 70 110 34Q170 10 214 52Q250 92 226 142Q206 176 204 206Q208 260 240 286z",
				"#7fbd35",
			) +
			shape(
				"M36 286Q56 250 54 190Q50 90 112 56Q160 34 196 66Q222 96 204 132Q184 170 184 206Q186 256 206 286z",
				"#a8dc4a",
			) +
			animalEye(112, 104, 27, { looks: [0.9, -0.3], iris: "#8a5a1c" }) +
			animalEye(173, 92, 32, { looks: [0.9, -0.3], iris: "#8a5a1c" }) +
			shape("M90 150Q140 168 196 138Q194 190 148 196Q104 194 90 150z", "#3c5a1c") +
			shape("M128 176Q150 160 172 172Q176 226 156 228Q136 226 128 176z", "#f2607d") +
			disc(70, 66, 11, "#c3ec6a") +
			disc(66, 232, 14, "#c3ec6a"),
	);
	/** What has been thrown in looks out of the soup: so many steps from the left, and how high. */
	const swims = (place: number, high = 0, turned = 0) => ({
		at: [-146 + place * 26, 12 + high] as const,
		size: 96,
		turned,
	});
	/** Under the whole pot. */
	const logs = picture("logs under the pot", 330, 66, () =>
		[
			line("M24 20L306 46M30 48L300 18", "#7a4a2a", 26),
			line("M30 16L300 40M36 44L296 14", "#a86d40", 8),
			disc(24, 20, 13, "#e2b27c"),
			disc(300, 18, 13, "#e2b27c"),
		].join(""),
	);
	const steam = picture({ name: "steam", flies: true }, 300, 260, () =>
		pale(
			0.3,
			line(
				"M70 250Q20 190 70 140T60 30M150 250Q200 180 150 120T164 10M232 250Q190 200 236 150T222 50",
				"#e6f5da",
				15,
			),
		),
	);
	const hat = picture(
		"hat of a witch",
		190,
		170,
		() =>
			shape("M44 140Q70 60 92 14Q104 -4 134 18L120 34Q128 90 148 140z", "#4a3a6e") +
			line("M52 122Q96 136 142 122", "#f0b429", 15) +
			oval(95, 146, 94, 19, "#3d2f5c"),
	);
	/** With a stalk in its mouth, until it has spat it out. */
	const frog = (isFull: boolean) =>
		picture(
			`frog ${isFull}`,
			175,
			200,
			() =>
				oval(85, 146, 62, 48, "#00b050") +
				oval(85, 152, 36, 36, "#ffe25a") +
				[38, 132].map((x) => oval(x, 188, 30, 11, "#00903f")).join("") +
				hang(icon("frog", 150), 85, 74) +
				(isFull
					? line("M92 100L138 90", "#8ccf5f", 15) +
						[
							[146, 74],
							[158, 90],
							[146, 104],
						]
							.map(([x, y]) => disc(x, y, 13, "#2f7d3a"))
							.join("")
					: ""),
		);

	return {
		row: {
			configId: 4027,
			orderId: 9901,
			levelName: "女巫期末考",
			title: "考题：煮一锅世界上最难喝的汤！\n千万别放好吃的",
			time: 120,
			tipType: "E",
			isAi: 1,
		},
		card: { at: [-20, 100], width: 740 },
		...itemScene(Level4027, {
			place: cave({ only: [] }),
			things: (acts) => [
				thing("wang", icon("spider-web", 170)).at(10, 440),
				twoLooks(
					"guizi",
					wardrobe({ width: 280, height: 250, color: "#8a6a9e" }),
					wardrobe({ width: 280, height: 250, color: "#8a6a9e", open: true, coats: false }),
				).at(-215, 300),
				thing("", board({ width: 230 })).at(-215, 172),
				person(
					"boy",
					"old-woman",
					{ clothes: "robe", top: "purple", hat },
					{
						...acts("boy"),
						idle: posing(
							{ handL: [126, 170], handR: [8, 176], lean: -15, head: -8 },
							{ watches: "left", face: "fearful" },
						),
						idle3: sweat(),
						idle6: ail(),
						"4027_17": adore(),
					},
				)
					.at(196, -200)
					.scaled(1.24),
				person(
					"nv",
					"girl",
					{ clothes: "robe", top: "green", build: "small", hat: icon("ribbon", 80) },
					{
						idle: watching("down right", work({ thing: icon("magic-wand"), face: "sly" })),
						"4027_14": cry(),
						"4027_17": cheer(),
					},
				)
					.at(-292, -190)
					.scaled(1.12),
				// What boils shines on both of them.
				thing("", softLight("light of the soup", 740, 620, "#b4f04a", 0.5)).at(-40, -10),
				thing("", steam).at(-40, 130),
				animal("tang", soupGhost, { shadow: false }, { idle: shake({ speed: 0.3 }) }).at(-30, -20),
				stages("guo", 10, soup).at(-40, -220),
				thing("", front).at(-40, -95).above(1),
				thing("", spilt).at(-40, -28).above(1),
				[-146, 66, -40].map((x, i) =>
					thing("", icon("fire", 116 + i * 12))
						.at(x, -222)
						.above(1),
				),
				thing("", logs).at(-40, -268).above(1),
				thing("shubao", icon("backpack", 130)).at(-290, -300),
				animal(
					"xiong",
					"teddy-bear",
					{ size: 200 },
					{ ...acts("xiong"), sleeps: breathe({ face: "asleep" }) },
				).at(270, -270),
				animal("qingwa", frog(true), {}, acts("qingwa"), { free: { what: frog(false) } })
					.at(125, -385)
					.above(2),
			],
			tray: { cell: 100 },
			speaker: "boy",
			onto: ["guo", "tang"],
			items: {
				st: {
					look: "socks",
					lands: swims(0, 18, 20),
					plays: shock,
					hint: "爸爸踢完球脱下来的",
					says: "爸爸的袜子！开胃。",
				},
				ctj: {
					look: "alarm-clock",
					lands: swims(2, 22, -12),
					plays: nod,
					hint: "每天早上最讨厌的声音",
					says: "早上六点的闹钟，好苦！",
				},
				pct: {
					look: "memo",
					at: [-285, -255],
					lands: swims(4, 24, 14),
					plays: laugh,
					hint: "书包拉链往上拉，藏着八分",
					says: "八分的卷子，还要家长签字，酸！",
				},
				jm: {
					look: "tooth",
					lands: swims(6, 22, -16),
					plays: shiver,
					hint: "去过牙医那里就懂",
					says: "牙医说“不疼的”，那一秒的味道！",
				},
				lp: {
					look: "cockroach",
					lands: swims(8, 18, 30),
					plays: cheer,
					hint: "半夜厨房里的它",
					says: "会飞的那种？你下本钱了。",
				},
				ljj: {
					look: "megaphone",
					at: [-290, 310],
					lands: swims(1, 34, 24),
					plays: shock,
					hint: "柜子里，妈妈叫你全名用的",
					says: "妈妈喊你全名！我腿都软了。",
				},
				hj: {
					look: "tear-off-calendar",
					at: [-215, 310],
					lands: swims(3, -10, -8),
					plays: cry,
					hint: "柜子里：星期天的后面是……",
					says: "星期一！……孩子，你太狠了。",
				},
				dc: {
					look: "umbrella",
					at: [-140, 310],
					lands: swims(5, -2, 160),
					plays: sulk,
					hint: "柜子里：春游那天总是……",
					says: "春游那天的雨。我想起了童年。",
				},
				mglj: {
					look: "low-battery",
					at: [254, -340],
					lands: swims(7, -10, 18),
					plays: faint,
					hint: "熊爱吃蜂蜜，搬开罐子看看下面",
					says: "只剩百分之一的电！手在抖！",
				},
				px: {
					look: "broccoli",
					at: [-25, -360],
					lands: swims(9, -10, -20),
					plays: rage,
					hint: "青蛙嘴里含着不肯咽，喊它全名",
					says: "凉了的西蓝花！这个最狠！",
				},
				tlj: {
					look: "honey-pot",
					at: [254, -340],
					lands: swims(6, 20, -14),
					plays: ail,
					says: "甜的？！呸呸呸！不及格！",
				},
				shubao: { by: "up" },
				qingwa: { by: "tap" },
				wang: { by: "tap" },
				guizi: { by: "tap" },
				"tlj>xiong": { plays: eat, says: [["nv", "熊，你替我吃掉，千万别掉锅里！"]] },
				"ljj>qingwa": { plays: jump, says: [["nv", "呱·小·绿！把饭咽……啊，吐出来了。"]] },
			},
			voices: { boy: "oldWoman", nv: "girl" },
			lines: {
				21: ["boy", "蜂蜜？好喝可要扣分！"],
				1: ["boy", "期末考：煮一锅世界上最难喝的汤。"],
				14: ["nv", "难喝的？这个我熟！"],
				13: ["boy", "难喝得我哭了！一百分！……再来一碗。"],
				20: ["nv", "蜘蛛网没味道，上回考试用过了！"],
				17: ["nv", "这一嗓子也难喝！先下锅，再拿它吼青蛙。"],
				19: ["nv", "拔不出来！我小声叫它，它装没听见。"],
				15: ["nv", "老师，您是不是没吃午饭？"],
			},
		}),
	};
});
