import { Level4263 } from "../../game/subLevelCode4/Level4263";
import { breathe, greet, portrait, posing, push, rage, run, shock } from "../kit/figures";
import { across } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	line,
	type Markup,
	markup,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { electricFan, fanBlades, fanHeater, fence, hairDryer, towel } from "../kit/things";
import { vacuumCleaner } from "../kit/things/cleaners";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";

import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4263, () => {
	/** The colour of what lies behind, where the mist is wiped off. */
	const DRAWN = "#8fb899";
	/** Somebody has waited here before, with a finger on the wet pane: who is drawn on which patch. */
	const DRAWINGS: Readonly<Record<number, () => Markup>> = {
		1: () => at(40, 26, line("M78 150Q-10 90 14 36Q44 0 78 46Q112 0 142 36Q166 90 78 150z", DRAWN, 13)),
		3: () => at(26, 50, line("M16 38Q18 8 46 10Q76 14 70 42Q64 58 46 66V86M46 108v3M70 50V84", DRAWN, 10)),
	};
	/** How much of what is behind a patch can't be seen: something pink shows through the lower ones. */
	const [DENSE, THIN] = [0.97, 0.72];
	const LOWER: readonly number[] = [5, 6];
	/** How far each patch runs into its neighbour. */
	const RUNS = 26;
	/** Two that overlap like that are together as dense as one. */
	const gone = (thick: number, share: number) => 1 - (1 - thick) ** share;
	/** A patch without an edge: beside it the mist goes on. The upper ones have run down in drops. */
	const mist = (width: number, number: number) =>
		drawing({ name: `mist ${number}`, flies: true }, width, LOWER.includes(number) ? 200 : 240, () => {
			const isLow = LOWER.includes(number);
			const thick = isLow ? THIN : DENSE;
			const edge = (2 * RUNS) / width;
			const rim = [0, 0.25, 0.5, 0.75, 1].map((share) => [share, gone(thick, share)] as const);
			const drops = times(
				Math.floor(width / 30),
				(i) => `q-5 ${6 + ((i * 17 + number * 11) % 4) * 5} -15 6t-15 -6`,
			);
			return (
				across(
					[
						...rim.map(([share, opacity]) => [edge * share, "#d3e3e4", opacity] as const),
						...rim.map(([share, opacity]) => [1 - edge * share, "#d3e3e4", opacity] as const).reverse(),
					],
					(fill) => (isLow ? box(0, 0, width, 200, fill) : shape(`M0 0H${width}V224${drops}L0 224z`, fill)),
				) + (DRAWINGS[number]?.() ?? "")
			);
		});
	/** It hides where the mist ends. */
	const frame = drawing({ name: "frame of the pane", furnishes: true }, 600, 400, () =>
		line("M10 10H590V390H10z", "#7a4a21", 20),
	);
	const bamboo = (x: number) =>
		box(x, 16, 22, 368, "#6fb04f", 4) + times(5, (i) => box(x - 3, 40 + i * 76, 28, 7, "#4d8f3a", 3));
	const pane = picture(
		"pane",
		600,
		400,
		() =>
			box(0, 0, 600, 400, "#7a4a21", 16) +
			box(16, 16, 568, 368, "#d6f0c8", 8) +
			[50, 96, 490, 536].map(bamboo).join("") +
			box(16, 350, 568, 34, "#9ccb7e", 8),
	);

	/** What the mist leaves behind. */
	const drops = picture({ name: "drops on a pane", flies: true }, 560, 360, () =>
		times(22, (i) => {
			const [x, y] = [24 + ((i * 137) % 512), 24 + ((i * 83) % 300)];
			return (
				shape(`M${x - 9} ${y}L${x} ${y - 22}L${x + 9} ${y}z`, "#5fb6e8") +
				disc(x, y + 2, 9, "#5fb6e8") +
				disc(x - 3, y, 3, "#ffffff")
			);
		}),
	);
	const smears = picture({ name: "smears on a pane", flies: true }, 560, 360, () =>
		// As a cloth leaves them.
		faint(
			0.6,
			times(3, (i) =>
				at(
					0,
					i * 13 - 13,
					line(
						"M60 80Q160 40 240 90M320 250Q420 210 500 270M90 270Q150 300 230 260M360 90Q430 60 500 100",
						"#ffffff",
						5,
					),
				),
			),
		),
	);
	const cardboard = picture({ name: "cardboard on the pane", flat: true }, 178, 100, () =>
		[
			shape("M4 8L92 4L174 10L170 92L94 97L6 90z", "#c98f52"),
			line("M12 22L166 23M12 78L164 80", "#b57b3f", 3),
			box(70, 0, 38, 15, "#f5e6b0", 2),
		].join(""),
	);
	const oxygen = picture(
		"oxygen bottle",
		70,
		150,
		() =>
			box(26, 2, 18, 20, "#f2c23a", 4) +
			line("M12 12H58", "#59606b", 7) +
			box(10, 22, 50, 126, "#4f8fc4", 22) +
			box(18, 32, 10, 100, "#a8d0f0", 5) +
			box(10, 74, 50, 34, "#ffffff"),
	);
	const spray = picture(
		{ name: "spray against mist", held: grip() },
		90,
		140,
		() =>
			shape("M26 6H70L80 22H58L54 44H34V26H18z", "#e2574c") +
			box(18, 44, 52, 92, "#7fd0c4", 14) +
			box(26, 70, 36, 40, "#ffffff", 6) +
			line("M4 8L12 12M0 22H10M4 36L12 32", "#8fd0ff", 5),
	);
	const lighter = picture(
		{ name: "lighter", held: grip() },
		70,
		140,
		() =>
			shape("M34 44Q10 28 34 2Q58 28 34 44z", "#ff9a3d") +
			shape("M34 42Q22 30 34 16Q46 30 34 42z", "#ffe27a") +
			box(18, 44, 36, 20, "#9aa5b5", 4) +
			box(12, 62, 48, 76, "#e2374a", 9) +
			box(20, 70, 9, 58, "#ff8a94", 4),
	);
	/**
	 * The last one goes first. Two are below, over the whole width, and five above: these stay longest, since no visitor hides
	 * them, and nobody thinks that the mist has gone.
	 */
	const PATCHES = [
		[0, 389, 222],
		[-235, 389, 152],
		[235, 389, 152],
		[-135, 389, 152],
		[-142, 234, 337],
		[142, 234, 337],
		[135, 389, 152],
	] as const;

	/** What he has heard of her! */
	const longs = posing(
		{ lean: -6, head: -6, handL: [20, 112], handR: [124, 176] },
		{ face: "loving", watches: "up right" },
	);
	const peers = posing(
		{ lean: 0, head: 5, handL: [104, 262], handR: [72, 42] },
		{ face: "pondering", watches: "up left" },
	);

	const towelLook = drawing("small towel", 120, 130, () =>
		at(0, 0, markup(towel("#ffffff", "#5f9fc4")), 0.16),
	);

	return {
		row: {
			configId: 4263,
			levelName: "雾里的美人",
			title: "玻璃后面有位美人！\n可是全是雾，想想办法",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 225], width: 750 },
		...itemScene(Level4263, {
			place: room({ wall: "#e3edd0", floor: "#c99f6c", only: [], seed: 5 }),
			things: (acts) => [
				motto("请勿触摸"),
				thing("bo_li", pane).at(0, 325),
				person(
					"nv1",
					"woman-blonde-hair",
					{ clothes: "gown", top: "pink", shadow: false },
					{
						idle: breathe(),
						"4263_14": posing({ handL: [60, 60], handR: [60, 60] }, { face: "angry", talks: true }),
					},
				)
					.at(0, 142)
					.scaled(0.88)
					.inSight(),
				thing("shuizhu", drops).at(0, 325),
				thing("boli", smears).at(0, 325),
				area("glass", 0, 250, 600, 420),
				thing(
					"lian_zi",
					picture(
						"blind",
						560,
						212,
						() =>
							box(0, 0, 560, 212, "#ffb545", 6) +
							line(
								times(6, (i) => `M0 ${20 + i * 34}H560`),
								"#e0982a",
								6,
							),
					),
				).at(0, 399),
				PATCHES.map(([x, y, width], i) => thing(`wu_${i + 1}`, mist(width, i + 1)).at(x, y)),
				thing("zhi_ban", cardboard)
					.at(-192, 452)
					.turned(-3)
					.holding(words("闲人免看", 36, [150, 60], 0x5a3415)),
				thing("huo", icon("fire", 130)).at(-192, 470).hidden(),
				thing("", frame).at(0, 325),
				thing("", fence({ width: 760, height: 150, style: "rail" })).at(0, -70),
				person(
					"nan3",
					"man-red-hair",
					{ clothes: "shirt", top: "purple" },
					{ idle: longs, "4263_16": shock(), flees: run({ face: "scared", side: "left" }) },
				)
					.at(-246, -268)
					.scaled(1.16),
				person(
					"nan2",
					"man-bald",
					{ clothes: "tshirt", top: "yellow", build: "fat" },
					{
						idle: posing({ handL: [50, 60], handR: [80, 230] }, { face: "happy", watches: "up" }),
						"4263_16": shock(),
					},
				)
					.at(-6, -300)
					.hidden(),
				person("baoan", "man-police-officer", { clothes: "uniform", top: "navy" }, { idle: rage() })
					.at(0, -290)
					.scaled(1.2)
					.above(2)
					.hidden(),
				person(
					"nan1",
					"man-curly-hair",
					{ clothes: "tshirt", top: "green" },
					{
						...acts("nan1"),
						idle: peers,
						flees: run({ face: "scared", side: "right" }),
						"4263_17": posing({ handL: [80, 200], handR: [80, 200] }, { face: "shy", talks: true }),
					},
				)
					.at(236, -268)
					.scaled(1.2),
			],
			tray: { columns: 6 },
			speaker: "nan1",
			onto: ["nan1", "bo_li", "nv1"],
			items: {
				xichenqi: {
					look: vacuumCleaner(170, true),
					plays: push,
					hint: "吸尘器给右边的卷发小伙，吸雾",
					says: "吸尘器一吸！雾也算灰尘吧？",
				},
				yangqipin: {
					look: oxygen,
					plays: push,
					hint: "蓝色气瓶给右边的卷发小伙，喷雾",
					says: "氧气一喷，亮了一块！……我头好晕。",
				},
				fengshan: {
					look: electricFan(),
					// Clear of the face of whoever stands beside him.
					plays: posing(
						{ handL: [96, 240], lean: -9 },
						{ face: "happy", side: "left", thing: resized(electricFan(), 0.66) },
					),
					hint: "电风扇给右边的卷发小伙，吹雾",
					says: "风扇吹散一块！我的卷发没散！",
				},
				chuwuji: {
					look: spray,
					plays: push,
					hint: "绿色喷瓶给右边的卷发小伙，除雾",
					says: "除雾剂！总算来个专业的！",
				},
				dahuoji: {
					look: lighter,
					plays: greet,
					hint: "打火机给右边的卷发小伙，烧掉纸板",
					says: "纸板烧掉了！……谁家在烤红薯？",
				},
				nuanfengji: {
					look: fanHeater(),
					plays: push,
					hint: "暖风机给右边的卷发小伙，烘玻璃",
					says: "暖风机！雾怕热，我也怕。",
				},
				nan: {
					look: portrait("man-bald", 100),
					onto: ["nan1", "bo_li", "nv1"],
					hint: "光头大哥的头像给右边的卷发小伙",
					says: [["nan2", "我用头擦！又圆又亮！"]],
				},
				chuifengji: {
					look: hairDryer(),
					plays: greet,
					hint: "雾散完了，吹风机给右边的卷发小伙",
					says: "水珠吹干了！顺便做了个头发。",
				},
				maojin: {
					look: towelLook,
					plays: push,
					hint: "吹干水珠后，毛巾给右边的卷发小伙",
					says: "擦得锃亮！……怎么还有帘子？！",
				},
				shouji: {
					look: "mobile-phone",
					plays: greet(),
					hint: "玻璃擦亮后，手机给右边的卷发小伙",
					says: "智能帘子！手机一点，开！",
				},
				lian_zi: { by: "tap" },
				glass: { by: ["left", "right", "up", "down"] },
				choufengji: {
					look: fanBlades(),
					onto: ["nan1", "bo_li", "nv1"],
					plays: shock,
					says: [["baoan", "轰隆隆的，吵什么？！都跟我走！"]],
				},
			},
			voices: { nan1: "man", nan2: "man", nan3: "man", nv1: "woman", baoan: "man" },
			lines: {
				1: ["nan3", "听说玻璃后面，有位大美人！"],
				2: ["nan1", "全是雾！我今晚“加班”，慢慢擦！"],
				14: ["nv1", "老公？！你不是说在加班吗？！"],
				16: ["nan1", "是……是在加班啊！擦玻璃呢！"],
				17: ["nan3", "雾没了！……全是水珠！"],
				18: ["nan3", "给他！他个子高！"],
				21: ["nan1", "排风扇？声音太大，保安会来的！"],
				22: ["nan1", "帘子拉不动，是智能的！"],
				23: ["nan1", "手越抹越花！得用点什么！"],
				24: ["nan1", "雾还没散呢，先不吹水珠！"],
				25: ["nan1", "还湿着呢，越擦越花！"],
				26: ["nan1", "求您了，别告诉我老婆！"],
			},
		}),
	};
});
