/*
 * Builds a locked circus at night, where a man has to be raised on a pile of things until he can
 * get out through a skylight. Eight items go under his feet and share one climbing motion; the
 * hammer is held instead, and the drum wakes the sleeping clown. Each thing in the pile has a flat
 * picture of its own, made to the size of the slots that are stacked up beneath him. The skylight
 * has two looks, locked and broken, built on the same window frame.
 */
import { Level4082 } from "../../game/subLevelCode4/Level4082";
import { breathe, cheer, cry, hop, keeping, laugh, posing, rage, shock, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { hauntedRoom, stage } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape, faint as sheer } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { clownMakeUp, door, tyre, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

/**
 * Three measures have to agree: the pictures made by layer are 160 by 48, the slots of the pile
 * have that same size, and STEP sets how far apart the slots lie. With 41 for 48, each thing
 * overlaps the one below by 7, so no gap shows between them.
 */
export default level(Level4082, () => {
	/** How a thing looks in the pile: flat, so that all eight can be told apart. */
	const layer = (name: string, draw: () => string) => picture(`${name} in the pile`, 160, 48, draw);
	// The keys are the ids of the items, and each item takes its own entry as worn, while look is
	// the ordinary picture for the tray. The hammer has no entry, because it goes into his hand
	// and not under his feet. Within a drawing later parts cover earlier ones: the stool's legs
	// are drawn first, so that the seat hides their upper ends.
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
		gu: layer(
			"drum",
			() =>
				box(8, 4, 144, 42, "#e5484d", 10) +
				line("M14 10L40 42L66 10L92 42L118 10L146 42", "#ffd95e", 5) +
				oval(80, 6, 72, 8, "#fff6e4"),
		),
	};
	/** The pile stands on the ground, and he no longer does. */
	const shade = picture("shadow of the pile", 210, 30, () => sheer(0.2, oval(105, 15, 104, 14, "#2f3d20")));
	/** So much higher he stands with each thing: a little less than it is high. */
	const STEP = 41;
	/** Whatever he stands on, he keeps his balance, one hand on its way to the skylight. */
	const climbs = keeping(hop({ thing: null }), {
		handL: [112, 210],
		handR: [168, 186],
		lean: -4,
		head: -8,
	});
	// His pose while he waits. The armed pose repeats the left hand at 92 246 and the lean of -6,
	// so that taking the hammer moves his right hand but leaves the left one reaching up. Change
	// these in both places. The const assertion keeps the hands as pairs of numbers rather than
	// arrays of any length.
	const REACHES = { handL: [92, 246], handR: [140, 236], lean: -6, head: -10 } as const;
	// Both looks of the skylight hang this one frame at 105 75, the middle of 210 by 150. The
	// window therefore stays where it is when one look gives way to the other.
	const GLASS = windowFrame({ width: 210, height: 150, time: "night" });
	// The lock is painted after the frame and so lies on top of it. It is centred across at 105
	// but sits 29 below the middle, at 104, towards the lower edge.
	const LOCKED = picture(
		"locked skylight",
		210,
		150,
		() => hang(GLASS, 105, 75) + hang(icon("locked", 62), 105, 104),
	);
	// The hole is a star with twelve corners, whose points lie alternately far out and further in,
	// which reads as broken glass. It stays between x 28 and 182 and between y 22 and 128, so the
	// rim of the picture is left free and the frame still shows round it.
	const HOLE = picture(
		"skylight without glass",
		210,
		150,
		() =>
			hang(GLASS, 105, 75) +
			shape("M30 30L70 44L96 22L120 48L170 28L158 72L182 116L128 104L98 128L72 102L28 120L46 76z", "#141026"),
	);
	/** He looks after the door, as it were. */
	const CLOWN = {
		clothes: "overalls",
		top: "yellow",
		bottom: "red",
		hair: "orange",
		hat: overHead(clownMakeUp()),
	} as const;

	return {
		row: {
			configId: 4082,
			levelName: "逃出马戏团",
			title: "散场了，门口睡着小丑！\n东西垫高，从高窗出去",
			time: 120,
			tipType: "E",
		},
		card: { at: [-60, 30], width: 560 },
		...itemScene(Level4082, {
			place: hauntedRoom({ only: [] }),
			// The ten slots climb from y -258 by STEP and swing between x -136 and -124, so the
			// pile looks hastily built: slot 0 is at -136 -258, slot 1 at -124 -217 and slot 9 at
			// -124 111. The man stands at x -130, midway between the two, and so does the area
			// called pile. If one of them is moved sideways, the others must go along. The shadow
			// starts hidden, as does the stage, which is only needed once he is out.
			things: (acts) => [
				twoLooks("tianchuang", LOCKED, HOLE).at(-100, 500),
				thing("", door({ width: 190, height: 400, color: "#7a4a8c" })).at(255, -110),
				thing("wutai", stage({ only: ["beams", "curtains"] })).hidden(),
				animal("gou", "dog", { size: 170, mirrored: true }, { idle: sleep(), wakes: rage() }).at(85, -325),
				person("xiao_chou", "man-curly-hair", CLOWN, {
					idle: breathe({ face: "asleep" }),
					wakes: shock(),
					catches: cheer(),
					"4082_16": laugh(),
				})
					.at(235, -314)
					.scaled(0.95),
				group(
					"tizi",
					Array.from({ length: 10 }, (_, i) => slotAt(-136 + (i % 2) * 12, -258 + i * STEP).size(160, 48)),
				),
				thing("shade", shade).at(-130, -283).hidden(),
				area("pile", -130, -140, 180, 300),
				person(
					"nv",
					"woman",
					{ clothes: "frock", top: "pink" },
					{
						idle: posing({ handL: [60, 190], handR: [84, 60] }, { face: "alarmed", watches: "up right" }),
						dazed: shock(),
					},
				)
					.at(-290, -318)
					.scaled(0.82),
				person(
					"nan",
					"man",
					{ clothes: "shirt", top: "green" },
					{
						...acts("nan"),
						idle: posing(REACHES, { face: "alarmed", watches: "up right" }),
						armed: posing(
							{ handL: [92, 246], handR: [110, 130], lean: -6 },
							{ face: "sly", watches: "up right" },
						),
						smashes: cheer({ thing: icon("hammer", 110) }),
						dazed: shock(),
						"4082_15": cry(),
					},
					{ chuizi: { holds: icon("hammer", 110) } },
				)
					.at(-130, -280)
					.scaled(0.92),
			],
			tray: { columns: 5, cell: 102 },
			onto: ["nan", "pile"],
			speaker: "nan",
			items: {
				shu: {
					look: "books",
					worn: LAYERS.shu,
					plays: climbs,
					hint: "先给绿衣男人锤子，再给他书垫脚",
					says: "书读得多，站得高。一本没看。",
				},
				xigua: {
					look: "watermelon",
					worn: LAYERS.xigua,
					plays: climbs,
					hint: "有了锤子，再给绿衣男人西瓜垫脚",
					says: "踩西瓜！……踩出汁了，舔一口。",
				},
				yizi: {
					look: "chair",
					worn: LAYERS.yizi,
					plays: climbs,
					hint: "有了锤子，再给绿衣男人椅子垫脚",
					says: "椅子！早拿出来，还爬什么。",
				},
				wugui: {
					look: "turtle",
					worn: LAYERS.wugui,
					plays: climbs,
					hint: "有了锤子，再给绿衣男人乌龟垫脚",
					says: "龟大哥，别走！……哦，你没走。",
				},
				shitou: {
					look: "rock",
					worn: LAYERS.shitou,
					plays: climbs,
					hint: "有了锤子，再给绿衣男人石头垫脚",
					says: "石头，结实。就是有点硌脚。",
				},
				lunzi: {
					look: tyre(),
					worn: LAYERS.lunzi,
					plays: climbs,
					hint: "有了锤子，再给绿衣男人轮胎垫脚",
					says: "轮胎！晃……晃……别看我。",
				},
				xiangzi: {
					look: "package",
					worn: LAYERS.xiangzi,
					plays: climbs,
					hint: "有了锤子，再给绿衣男人纸箱垫脚",
					says: "快递箱！上面写着“轻放”。我很轻。",
				},
				chuizi: {
					look: "hammer",
					// Whoever aims at the glass means him who stands under it.
					onto: ["nan", "pile", "tianchuang"],
					plays: cheer,
					hint: "锤子给绿衣男人，上去有用",
					says: "锤子带上！上面那块，是玻璃。",
				},
				bed: {
					look: "bed",
					worn: LAYERS.bed,
					plays: climbs,
					hint: "有了锤子，再给绿衣男人床垫脚",
					says: "床垫！站着站着……别睡，别睡。",
				},
				gu: {
					look: "drum",
					// It comes under his feet like everything else.
					onto: ["nan", "pile"],
					worn: LAYERS.gu,
					plays: shock({ thing: null }),
					says: [["xiao_chou", "咚？！谁在加演？！"]],
				},
			},
			voices: { nan: "man", nv: "woman", xiao_chou: "man" },
			lines: {
				19: ["nan", "等等！这就到顶了，玻璃还没法砸……"],
				21: ["nv", "别敲！鼓一响，小丑就醒了！"],
				22: ["nan", "这锁，比我的嘴还严！"],
				20: ["nan", "够着窗了！……锁着，推不开！"],
				18: ["nan", "踩鼓？一脚下去……咚！"],
				1: ["nan", "我就上了个厕所，马戏团锁门了！"],
				2: ["nv", "嘘！看门的小丑，睡着了。"],
				3: ["nan", "他抓到谁，谁就得留下来演大象屁股！"],
				8: ["nan", "窗锁着！……锤子，我没带上来！"],
				6: ["xiao_chou", "抓到了！大象屁股，有人演了！"],
				9: ["nan", "出来了！……外面怎么这么亮？"],
				17: ["xiao_chou", "空中飞人！好！明天加演三场！"],
				1001: effect("scream", "4082_ouch"),
			},
		}),
	};
});
