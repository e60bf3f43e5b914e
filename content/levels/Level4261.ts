import { Level4261 } from "../../game/subLevelCode4/Level4261";
import { comeIn, posing, shiver, shock } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { at, box, disc, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { carpet, cover, cupboard, drape, tub } from "../kit/things";
import { emperorHat, memorial, officialHat } from "../kit/things/court";
import { foldedQuilt } from "../kit/things/quilt";
import { level } from "../level";
import { cloak, frost, heatSign, wrapped } from "../scene/cold";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

export default level(Level4261, () => {
	const CLOTH = picture(
		"folded cloth",
		120,
		90,
		() =>
			box(4, 46, 112, 40, "#35907a", 14) +
			box(4, 24, 112, 40, "#4fb69a", 14) +
			box(4, 4, 112, 38, "#4fb69a", 14) +
			line("M12 42H108M12 64H108", "#35907a", 5) +
			line("M92 8V40", "#f3d98a", 9),
	);
	const TOWEL = picture(
		"towel on a basin",
		120,
		100,
		() => shape("M8 8Q60 20 112 8L118 86Q60 100 2 86z", "#fdf6ea") + line("M8 70Q60 82 114 70", "#5f9fc4", 8),
	);
	const KERCHIEF = picture(
		"silk handkerchief",
		96,
		90,
		() =>
			shape("M48 2L94 44L48 88L2 44z", "#ffc2d4") +
			line("M48 14L82 44L48 76L14 44z", "#f2809f", 4) +
			disc(48, 45, 9, "#f2557a"),
	);
	/** Long white hair on a stick. */
	const WHISK = picture(
		{ name: "horsehair whisk" },
		80,
		150,
		() =>
			line("M40 4V66", "#8b4f32", 11) +
			box(29, 52, 22, 16, "#f2b940", 5) +
			shape("M28 66H52Q80 112 70 148Q56 138 48 148Q40 138 30 148Q22 138 10 146Q2 108 28 66z", "#ffffff") +
			line("M34 76Q22 112 22 138M46 76Q60 112 58 138M40 76V140", "#cfd6e0", 4),
	);
	/** It has a collar of fur, and hangs open in front. */
	const CAPE = picture(
		"cape",
		130,
		136,
		() =>
			shape("M40 18Q18 30 12 66T2 122Q30 138 65 132T128 122Q122 96 118 66T90 18z", "#c0392b") +
			shape("M56 34L40 130Q65 136 90 130L74 34z", "#7d1d14") +
			line("M32 52Q26 88 22 122M98 52Q104 88 108 122", "#97281c", 5) +
			[
				[30, 30, 15],
				[44, 40, 14],
				[86, 40, 14],
				[100, 30, 15],
				[38, 18, 13],
				[92, 18, 13],
				[54, 12, 12],
				[76, 12, 12],
			]
				.map(([x, y, r]) => disc(x, y, r, "#ffffff"))
				.join("") +
			line("M52 44Q65 54 78 44M62 50L54 78M68 50L76 78", "#f3cf6a", 5) +
			disc(53, 82, 7, "#f3cf6a") +
			disc(77, 82, 7, "#f3cf6a"),
	);
	/** Frozen to the bamboo steamer; once it is cut, only the crumbs stay. */
	const bun = (isCut: boolean) =>
		picture(
			isCut ? "empty bamboo steamer" : "steamed bun in a bamboo steamer",
			130,
			100,
			() =>
				(isCut
					? oval(65, 70, 58, 10, "#a8743c") + disc(46, 68, 5, "#fff4dc") + disc(84, 71, 4, "#fff4dc")
					: shape("M18 76Q2 10 65 8Q128 10 112 76z", "#fff6e2") +
						line("M65 22V10M52 24Q44 18 38 22M78 24Q86 18 92 22", "#dfc493", 5) +
						disc(65, 36, 9, "#e2432f")) +
				shape("M4 68H126L120 98H10z", "#d9a45a") +
				line("M5 72H125M8 88H122", "#8f5f2e", 5),
		);
	const SLICE = picture("halves of a steamed bun", 100, 80, () =>
		[
			shape("M30 66Q26 8 62 8Q98 8 96 66Q62 80 30 66z", "#ecd6a6"),
			shape("M4 68Q2 12 40 12Q78 12 74 68Q40 80 4 68z", "#fff6e2"),
			disc(34, 44, 4, "#e3cb98") + disc(52, 34, 3, "#e3cb98") + disc(48, 56, 4, "#e3cb98"),
		].join(""),
	);
	const feathers = (x: number, y: number) =>
		[
			[-26, -24],
			[0, 0],
			[26, 24],
			[-13, -12],
			[13, 12],
		]
			.map(([dx, turn]) =>
				at(x + dx - 8, y, shape("M8 90Q-18 40 8 0Q34 40 8 90z", dx % 2 ? "#c9733a" : "#8b4f32"), 1, turn),
			)
			.join("");
	const DUSTER = picture(
		"chicken feathers",
		110,
		120,
		() => feathers(55, 8) + line("M55 88V118", "#c99a5a", 9),
	);
	const pot = (isFull: boolean) =>
		picture(
			isFull ? "vase of feathers" : "vase of stubs",
			110,
			190,
			() =>
				(isFull ? feathers(55, 4) : line("M45 96V74M55 96V68M65 96V76", "#c99a5a", 6)) +
				shape("M36 90H74L70 112Q104 140 84 186H26Q6 140 40 112z", "#4f7fc4") +
				line("M24 146Q55 160 86 146", "#eaf3ff", 7),
		);
	/** It reaches into the window from its right edge, and is seen through the lattice, too. */
	const branch = (x: number, y: number) =>
		at(
			x,
			y,
			line("M188 96Q110 80 20 40M120 78L96 30M70 60L40 96", "#7a4f32", 9) +
				[
					[20, 38],
					[52, 24],
					[94, 22],
					[38, 96],
					[74, 88],
					[120, 50],
					[142, 100],
				]
					.map(
						([left, top]) =>
							oval(left, top, 22, 14, "#5fae4f") + line(`M${left - 14} ${top}h28`, "#3f8a38", 3),
					)
					.join(""),
		);
	const BRANCH = picture("branch with leaves", 190, 130, () => branch(0, 0));
	const window = (isOpen: boolean) =>
		picture(
			isOpen ? "open window" : "shut lattice window",
			230,
			270,
			() =>
				box(0, 0, 230, 270, "#7a3f2c", 8) +
				box(14, 14, 202, 242, "#b9d4e8") +
				times(14, (i) => disc(30 + ((i * 67) % 180), 30 + ((i * 43) % 210), 5, "#ffffff")) +
				shape("M14 220Q80 196 130 222T216 214V256H14z", "#ffffff") +
				(isOpen
					? ""
					: branch(26, 40) +
						box(14, 14, 202, 242, "#ffffff55") +
						line("M115 14V256M14 96H216M14 176H216M64 14V96M166 14V96M64 176V256M166 176V256", "#9b5a40", 9)),
		);
	/** The curtain hangs from it. */
	const ROD = picture(
		"curtain rod",
		320,
		22,
		() => box(0, 5, 310, 12, "#7a3f2c", 6) + disc(308, 11, 11, "#5f2f20"),
	);
	const LEAVES = picture("leaves", 100, 90, () =>
		[
			[30, 30],
			[68, 26],
			[48, 60],
		]
			.map(([x, y]) => oval(x, y, 28, 18, "#5fae4f") + line(`M${x - 18} ${y}h36`, "#3f8a38", 4))
			.join(""),
	);
	const STONE = picture(
		"pebble",
		90,
		66,
		() => oval(45, 36, 43, 28, "#7d8798") + oval(34, 26, 18, 8, "#c3ccd8"),
	);
	const chilled = shiver({ face: "freezing" });

	return {
		row: {
			configId: 4261,
			levelName: "冷宫真冷",
			title: "皇上在冷宫冻坏了！\n给他盖上十二样东西",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4261, {
			place: oldRoom({ only: [], plain: true }),
			things: () => [
				heatSign(-100).at(20, 470),
				twoLooks("chuanghu", window(false), window(true)).at(-230, 250),
				thing("", ROD).at(-250, 396),
				thing("shu_zhi", BRANCH).at(-224, 280).hidden(),
				twoLooks(
					"guizi",
					cupboard({ width: 230, height: 200, color: "#b9694a" }),
					cupboard({ width: 230, height: 200, color: "#b9694a", open: true }),
				).at(256, -160),
				twoLooks("mantou", bun(false), bun(true)).at(205, -10),
				twoLooks("huaping", pot(true), pot(false)).at(316, 32),
				thing("", tub({ width: 220, height: 100 })).at(-264, -296),
				frost(),
				person(
					"nan",
					"man-beard",
					{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
					{
						idle: chilled,
						"4261_2": shiver({ length: 0.9, face: "content" }),
						"4261_14": shock({ face: "freezing" }),
						shouts: posing({ handL: [60, 60], handR: [60, 60] }, { face: "angry", talks: true }),
					},
				)
					.at(0, -298)
					.scaled(1.1),
				// The last blanket goes over all of him.
				thing("mengtou", cover({ width: 420, height: 580, kind: "blanket" }))
					.at(-116, 420)
					.hidden(),
				person(
					"taijian",
					"man",
					{ clothes: "robe", top: "navy", hat: officialHat },
					{
						come: comeIn(),
						looks: posing({ handL: [84, 200], handR: [50, 60], lean: 6 }, { face: "sour", looks: "left" }),
					},
				)
					.at(268, -330)
					.hidden(),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				ditan: {
					look: carpet({ width: 360, height: 72, color: "#7a5fb0" }),
					at: [0, -342],
					lands: { at: [0, 44], size: 250, on: "nan", look: wrapped(250, 100, "#7a5fb0") },
					hint: "皇上脚下的地毯，拖给他",
					says: "地毯！踩了它十年，今天抱抱它。",
				},
				maojin: {
					look: TOWEL,
					at: [-256, -262],
					lands: { at: [0, 246], size: 150, on: "nan", look: wrapped(150, 60, "#fdf6ea", "#5f9fc4") },
					hint: "脚盆上的毛巾给皇上",
					says: "毛巾围脖子！……是擦脚的？",
				},
				shoupa: {
					look: KERCHIEF,
					lands: { at: [-92, 220], size: 84, on: "nan" },
					hint: "粉手帕给皇上",
					says: "手帕也算！一层是一层。",
				},
				chuanglian: {
					look: drape({ width: 70, height: 290, color: "#c9374a" }),
					at: [-350, 250],
					lands: { at: [0, 100], size: 240, on: "nan", look: wrapped(240, 100, "#c9374a") },
					hint: "窗边的红帘子给皇上",
					says: "朕穿着窗帘？谁也不许画下来！",
				},
				bu: {
					look: CLOTH,
					lands: { at: [0, 204], size: 210, on: "nan", look: wrapped(210, 70, "#4fb69a", "#f3d98a") },
					hint: "绿布给皇上，裹一圈",
					says: "裁缝说能做三件。朕一次穿完。",
				},
				bin: {
					look: SLICE,
					at: [205, 10],
					lands: { at: [76, 128], size: 70, on: "nan" },
					hint: "点开柜子拿剪刀，剪开馒头，把馒头片给皇上",
					says: "馒头垫肚子！先咬一口……嘎嘣！",
				},
				fuchen: {
					look: WHISK,
					lands: { at: [-128, 176], size: 150, turned: 24, on: "nan" },
					hint: "长毛拂尘给皇上",
					says: "拂尘！白毛也是毛。",
				},
				shuye: {
					look: LEAVES,
					at: [-250, 162],
					lands: { at: [104, 238], size: 90, on: "nan" },
					hint: "点开柜子拿剪刀，点开窗户剪树枝，把树叶给皇上",
					says: "树叶？朕离野人只差一步了。",
				},
				zouzhe: {
					look: memorial(),
					lands: { at: [-66, 126], size: 84, turned: 8, on: "nan" },
					hint: "黄色奏折给皇上",
					says: "奏折塞怀里！头一回觉得它有用。",
				},
				beizi: {
					look: foldedQuilt("#e2657a"),
					lands: { at: [0, 152], size: 256, on: "nan", look: wrapped(256, 110, "#e2657a", "#ffd9de") },
					hint: "粉被子给皇上",
					says: "被子！怎么不早拿出来？",
				},
				jimao: {
					look: DUSTER,
					at: [316, 128],
					lands: { at: [128, 206], size: 130, turned: -24, on: "nan" },
					hint: "点开柜子拿剪刀，剪花瓶里的鸡毛，给皇上",
					says: "一身鸡毛！朕都想下蛋了。",
				},
				pifeng: {
					look: CAPE,
					lands: { at: [0, 150], size: 300, on: "nan", look: cloak("#c0392b") },
					hint: "红披风给皇上",
					says: "披风一披，谁看得出朕在发抖？",
				},
				eruanshi1: {
					look: STONE,
					at: [-286, -238],
					lands: { at: [0, 180], size: 150, on: "nan" },
					says: "石头比朕还冷！……冻、冻住了……",
				},
				eruanshi2: { look: STONE, at: [-270, -270], lands: { at: [0, 180], size: 150, on: "nan" } },
				guizi: { by: "tap" },
				chuanghu: { by: "tap" },
				shu_zhi: { by: "tap" },
				"jiandao>mantou": { look: flat(icon("scissors", 104), 90), at: [256, -196] },
				"jiandao>chuanghu": {},
				"jiandao>huaping": {},
			},
			voices: { nan: "man", taijian: "man" },
			lines: {
				1: ["nan", "朕就来冷宫看一眼……真冷啊！"],
				4: ["nan", "暖和了！连头也蒙上！"],
				5: effect("whoosh", "4261_wind"),
				6: effect("cut", "4261_cut"),
				7: effect("whoosh", "4261_cloth"),
				23: ["taijian", "皇上不在？……谁堆的旧货？抬出去卖了！"],
				24: ["nan", "朕在里面！！"],
				25: ["nan", "窗户关着，剪刀伸不出去！"],
				26: ["nan", "石头？冰得像块冰！"],
				28: ["nan", "树枝冻得硬邦邦，朕掰不断！"],
				29: ["nan", "鸡毛冻在瓶里，不剪可拔不出来！"],
				27: ["nan", "馒头冻得梆硬，不剪可拿不下来！"],
			},
		}),
	};
});
