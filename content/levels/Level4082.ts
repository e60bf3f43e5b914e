import { Level4082 } from "../../game/subLevelCode4/Level4082";
import { cheer, eat, faint, hop, keeping, laugh, posing, rage, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { forest } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape, faint as sheer, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { tree } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal } from "../scene/people";
import { area, group, thing } from "../scene/thing";

export default level(Level4082, () => {
	/** A hat with a net before the face. */
	const netted = picture(
		"beekeeper's hat",
		190,
		190,
		() =>
			sheer(0.35, shape("M34 66H156L168 176Q95 196 22 176z", "#ffffff")) +
			line("M52 70L42 180M80 70L76 186M110 70L114 186M138 70L148 180M30 100H160M28 136H164", "#b9a98a", 3) +
			oval(95, 62, 92, 17, "#e0b45f") +
			shape("M48 60Q50 8 95 8T142 60z", "#f0ca78") +
			box(48, 46, 94, 13, "#8a5a35", 5),
	);
	const branch = picture(
		"branch",
		370,
		290,
		() =>
			shape("M330 250L300 250Q250 90 6 36Q0 26 8 20Q270 44 330 180z", "#8a5a35") +
			line("M16 26Q190 54 262 120", "#a8744a", 5) +
			line("M66 38V104", "#c9a27a", 7) +
			[
				[300, 196, 40],
				[322, 232, 44],
				[282, 232, 36],
			]
				.map(([x, y, size]) => disc(x, y, size, "#86c473"))
				.join("") +
			shape("M8 28Q-10 4 14 0Q30 12 8 28z", "#7fc46f") +
			shape("M118 42Q120 8 156 8Q156 36 118 42z", "#8fd07f"),
	);
	/** How a thing looks in the pile: flat, so that all eight can be told apart. */
	const layer = (name: string, draw: () => string) => picture(`${name} in the pile`, 160, 48, draw);
	const LAYERS = {
		shu: layer(
			"books",
			() =>
				box(10, 0, 138, 16, "#4f7fd9", 4) +
				box(16, 4, 132, 8, "#ffffff") +
				box(2, 16, 146, 16, "#f0464d", 4) +
				box(2, 20, 138, 8, "#ffffff") +
				box(14, 32, 138, 16, "#4fb66a", 4) +
				box(20, 36, 132, 8, "#ffffff"),
		),
		xigua: layer(
			"half a melon",
			() =>
				shape("M2 8H158Q150 48 80 48T2 8z", "#3f9a55") +
				line("M40 14Q44 32 56 42M80 14V46M120 14Q116 32 104 42", "#2c7a41", 7) +
				oval(80, 9, 78, 9, "#f3f7d9") +
				oval(80, 9, 71, 6.5, "#f0464d"),
		),
		yizi: layer(
			"stool",
			() => line("M30 12L18 44M130 12L142 44M26 32H134", "#a8683a", 10) + box(6, 0, 148, 16, "#d9935a", 7),
		),
		wugui: layer(
			"turtle",
			() =>
				box(30, 34, 22, 14, "#86c440", 6) +
				box(98, 34, 22, 14, "#86c440", 6) +
				oval(140, 28, 17, 13, "#9bd35a") +
				disc(146, 25, 3, "#3a3340") +
				shape("M10 40Q16 0 72 0T132 40z", "#3f8f5a") +
				line("M46 8L40 36M72 4V38M98 8L104 36", "#2f6f45", 5),
		),
		shitou: layer(
			"rock",
			() =>
				shape("M4 48Q-2 18 34 6L104 0Q164 8 156 48z", "#8d92a3") +
				shape("M22 20Q40 8 96 8Q60 16 44 30z", "#b4b9c6"),
		),
		lunzi: layer(
			"tyre",
			() =>
				box(2, 2, 156, 46, "#3a3340", 22) +
				line("M30 18V44M50 18V46M70 18V46M90 18V46M110 18V46M130 18V44", "#5d5668", 6) +
				oval(80, 9, 62, 8, "#5d5668") +
				oval(80, 10, 40, 5, "#201b26"),
		),
		xiangzi: layer(
			"parcel",
			() =>
				box(4, 0, 152, 48, "#d9a066", 4) +
				box(68, 0, 24, 48, "#f3dfb4") +
				box(106, 14, 38, 24, "#ffffff", 3) +
				line("M112 22H136M112 30H128", "#8d92a3", 3),
		),
		bed: layer(
			"mattress",
			() =>
				box(0, 4, 160, 42, "#f3f7ff", 16) +
				line("M24 6V44M52 6V44M80 6V44M108 6V44M136 6V44", "#8fb4e8", 8) +
				line("M10 25H150", "#c9d6ea", 3),
		),
		ciwei: layer("hedgehog", () => hang(icon("hedgehog", 68), 80, 20)),
	};
	const tyre = picture(
		"tyre",
		100,
		100,
		() =>
			disc(50, 50, 48, "#3a3340") +
			disc(50, 50, 30, "#8d92a3") +
			disc(50, 50, 22, "#dfe4ea") +
			disc(50, 50, 8, "#6d7786"),
	);
	/** The pile stands on the ground, and he no longer does. */
	const shade = picture("shadow of the pile", 210, 30, () => sheer(0.2, oval(105, 15, 104, 14, "#2f3d20")));
	/** Grass at the foot of the tree. */
	const tuft = picture("tuft", 190, 50, () =>
		times(12, (i) =>
			shape(
				`M${i * 15} 50Q${i * 15 + 6} 24 ${i * 15 + (i % 2 ? 20 : 2)} ${i % 3 ? 6 : 14}Q${i * 15 + 22} 28 ${i * 15 + 24} 50z`,
				i % 2 ? "#7dbb62" : "#8fca70",
			),
		),
	);
	/** So much higher he stands with each thing: a little less than it is high. */
	const STEP = 41;
	/** Whatever he stands on, he keeps his balance, one paw on its way to the honey. */
	const climbs = keeping(hop({ thing: null }), {
		handL: [128, 128],
		handR: [168, 186],
		lean: -4,
		head: -8,
	});
	const pot = icon("honey-pot", 150);

	/** He can nearly taste it. */
	const tongue = picture(
		"tongue that hangs out",
		190,
		190,
		() =>
			shape("M82 146H122Q128 186 104 188Q78 188 82 146z", "#f5738c") +
			line("M103 150V170", "#d9506e", 4) +
			shape("M132 150Q142 168 132 174Q121 168 132 150z", "#a9dcf7"),
	);
	const REACHES = { handL: [92, 246], handR: [140, 236], lean: -12, head: -14, legL: -10 } as const;
	const LONGS = { face: "alarmed", watches: "up right" } as const;

	/** It nearly reaches him. */
	const DRIP = picture(
		"thread of honey",
		30,
		270,
		() =>
			shape("M0 0Q15 -8 30 0Q28 30 19 60L18 230H13L11 60Q2 30 0 0z", "#f2a52e") +
			shape("M15 214Q28 242 24 254A11 11 0 0 1 6 254Q3 242 15 214", "#f2a52e"),
	);

	return {
		row: {
			configId: 4082,
			levelName: "熊掏蜂蜜",
			title: "蜂蜜挂得太高！\n垫高八层，小心蜜蜂",
			time: 120,
			tipType: "E",
		},
		card: { at: [-60, 30], width: 560 },
		...itemScene(Level4082, {
			place: forest({ only: [] }),
			things: (acts) => [
				// It grows out of the crown.
				thing("", branch).at(179, 412),
				thing("", tree({ width: 420, height: 860 })).at(190, 60),
				thing("", tuft).at(190, -352),
				thing("guanzi", pot).at(60, 435).holding(thing("", DRIP).at(-22, -98).inSight()),
				animal(
					"feng",
					"honeybee",
					{ size: 190, shadow: false },
					{ idle: laugh(), "4082_14": rage(), "4082_16": laugh() },
				).at(216, 335),
				group(
					"tizi",
					Array.from({ length: 10 }, (_, i) => slotAt(-136 + (i % 2) * 12, -258 + i * STEP).size(160, 48)),
				),
				thing("shade", shade).at(-130, -283).hidden(),
				area("pile", -130, -140, 180, 300),
				animal(
					"nan",
					"bear",
					{ size: 260 },
					{
						...acts("nan"),
						idle: posing(REACHES, { ...LONGS, look: { hat: overHead(tongue) } }),
						// The net hides his tongue.
						veiled: posing(REACHES, LONGS),
						idle2: cheer(),
						"4082_16": eat({ thing: pot }),
						"4082_17": shock({ thing: pot }),
						"4082_15": faint(),
					},
					{ maozi: { hat: overHead(netted) } },
				)
					.at(-130, -280)
					.scaled(1.6),
			],
			tray: { columns: 5, cell: 102 },
			onto: ["nan", "pile"],
			speaker: "nan",
			items: {
				shu: {
					look: "books",
					worn: LAYERS.shu,
					plays: climbs,
					hint: "读过的书，站在上面",
					says: "书读得多，站得高。一本没看。",
				},
				xigua: {
					look: "watermelon",
					worn: LAYERS.xigua,
					plays: climbs,
					hint: "半圆的也行",
					says: "踩西瓜！……踩出汁了，舔一口。",
				},
				yizi: {
					look: "chair",
					worn: LAYERS.yizi,
					plays: climbs,
					hint: "本来就是坐的",
					says: "椅子！早拿出来，还爬什么。",
				},
				wugui: {
					look: "turtle",
					worn: LAYERS.wugui,
					plays: climbs,
					hint: "它背上很平",
					says: "龟大哥，别走！……哦，你没走。",
				},
				shitou: {
					look: "rock",
					worn: LAYERS.shitou,
					plays: climbs,
					hint: "最稳的一块",
					says: "石头，结实。就是有点硌脚。",
				},
				lunzi: {
					look: tyre,
					worn: LAYERS.lunzi,
					plays: climbs,
					hint: "圆的，能滚",
					says: "轮胎！晃……晃……别看我。",
				},
				xiangzi: {
					look: "package",
					worn: LAYERS.xiangzi,
					plays: climbs,
					hint: "邮递员刚送来的",
					says: "快递箱！上面写着“轻放”。我很轻。",
				},
				maozi: { look: netted, hint: "碰蜂窝以前，先护住脸", says: "戴上防蜂帽！谁也认不出我。" },
				bed: {
					look: "bed",
					worn: LAYERS.bed,
					plays: climbs,
					hint: "还差最后一层",
					says: "床垫！站着站着……有点想睡。",
				},
				ciwei: {
					look: "hedgehog",
					worn: LAYERS.ciwei,
					plays: shock({ thing: null }),
					says: "这个垫子好……扎扎扎扎扎！",
				},
			},
			voices: { nan: "monster", feng: "animal" },
			lines: {
				18: ["nan", "刺猬？踩上去……嘶！"],
				1: ["nan", "一罐蜂蜜！就在……那么高的地方。"],
				2: ["feng", "嗡！（想吃？爬上来再说）"],
				8: ["feng", "脸都不挡就来？姐妹们，上！"],
				9: ["nan", "够到了！好甜！谢谢蜜蜂妹妹！"],
				17: ["feng", "嗡……（那罐是我们泡脚用的）"],
				1001: effect("scream", "4082_ouch"),
			},
		}),
	};
});
