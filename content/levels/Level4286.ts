/*
 * Builds a scene in which a court family has to stand still for a long photograph, and things
 * dragged to its members relieve what troubles each of them. One table of sitters gives the
 * figures, their places and their restless poses, and also the tap entries for asking them. Each
 * item names who may take it, the motion played, often where the thing stays afterwards, and what
 * is said then. The sitters' names tie all of this together: table, items, voices and lines use
 * the same ones, so a renamed sitter has to be renamed in each of them.
 */
import { Level4286 } from "../../game/subLevelCode4/Level4286";
import {
	adore,
	BEHIND,
	breathe,
	drink,
	eat,
	FOLDED_ARMS,
	faint,
	greet,
	type HeadName,
	jump,
	type Look,
	laugh,
	type Motion,
	nod,
	posing,
	shakeHead,
	shock,
	sit,
	sleep,
	watching,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { garden, oldRoom, partOf } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, resized, shape, times } from "../kit/shapes";
import { chair, cucumberSlice } from "../kit/things";
import { consortHat, emperorHat } from "../kit/things/court";
import { toned } from "../kit/toned";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The place does more than put a sitter somewhere. With y above 0, which is the back row, the idle
 * gaze goes down right, otherwise right. With x below -250 the sitter gives up with a shock
 * instead of fainting: that holds for nv1 at -312 and nv4 at -286, but not for nan1 at -174.
 * Whoever moves a sitter across one of these limits changes the behaviour too. The order of the
 * table counts as well, since later sitters are drawn over earlier ones; the boy comes last for
 * that reason.
 */
type Sitter = readonly [
	name: string,
	head: HeadName,
	look: Look,
	x: number,
	y: number,
	size: number,
	/** How it shows that something is missing. */
	restless: Motion,
];

import { grip } from "../kit/handle";

/**
 * Some pictures made here serve twice, and a change to one shows in both places. The headdress is
 * the thing to drag and also the hat nv3 can wear; the burner is dragged by itself and also stands
 * on a head. The signs are made by a function because the word differs: the look for a worn sign
 * gives nv2 the first word and the others the second, whichever of the two signs was dragged. As
 * nv2 stands at x 146 and nv3 at 312, the pair reads correctly from left to right.
 */
export default level(Level4286, () => {
	/** It is painted on a cloth that hangs from a rod. */
	const frame = picture(
		"cloth with the view",
		700,
		670,
		() =>
			box(10, 20, 680, 640, "#f3e3c2", 4) +
			box(0, 0, 700, 26, "#8b5a3c", 13) +
			box(8, 5, 684, 6, "#b98258", 3),
	);

	/** Cucumber on both eyes. */
	const slices = picture("slices of cucumber", 110, 46, () =>
		[24, 86].map((x) => hang(cucumberSlice(), x, 23, 0.94)).join(""),
	);

	/** The wind has been at it. */
	const wisps = picture(
		"wisps of hair",
		200,
		90,
		() =>
			shape(
				"M22 88Q14 40 54 34Q30 30 18 40Q38 4 92 20Q74 2 56 4Q112 -10 138 22Q138 6 128 0Q170 6 172 40Q184 36 198 44Q178 50 180 88Q150 48 100 52Q50 50 22 88z",
				"#f8f3c2",
			) + line("M44 64Q60 36 96 32M84 46Q112 26 144 38M128 50Q150 42 166 60", "#d9cd84", 4),
	);

	// The size is tied to the picture below, which takes this drawing in at 1.1 from the upper
	// left corner: 100 wide becomes 110, just the width there, and 120 high becomes 132 of 172,
	// which leaves 40 free underneath. A wider burner would be too wide for that picture unless
	// its numbers are changed along with these. The smoke starts at y 34 and 36 and rises by 28
	// and 24, so it ends at 6 and 12, still below the upper edge.
	const BURNER = picture(
		"incense burner",
		100,
		120,
		() =>
			line("M50 34q-12 -14 0 -28M64 36q-10 -12 0 -24", "#b9b2c4", 5) +
			box(38, 34, 24, 10, "#c9922c", 5) +
			shape("M14 50H86Q92 92 50 94T14 50z", "#d9a23c") +
			shape("M20 50Q50 30 80 50z", "#f0c25a") +
			line("M8 54Q0 66 12 72M92 54Q100 66 88 72", "#c9922c", 7) +
			line("M28 90L22 112M72 90L78 112M50 94V114", "#a8741c", 9),
	);
	/** Whoever has it on her head stands still. */
	const BALANCED = picture("burner on her head", 110, 172, () => at(0, 0, markup(BURNER), 1.1));
	/** It gets to where one's own doesn't. */
	const WOODEN_HAND = picture({ name: "wooden hand on a stick", held: grip(-0.2, 0.24) }, 110, 110, () =>
		at(
			55,
			55,
			[
				line("M0 0V60", "#a8642c", 13) + line("M-2 4V56", "#d9975a", 4),
				line("M13 -18L27 -32", "#b9743c", 11) + line("M13 -18L27 -32", "#e8b37c", 7),
				[-14, -5, 4, 13]
					.map((x, i) => {
						// The index pairs each finger with its tip: the first, at x -14, runs from
						// -22 up to -50 and is 28 long, the two in the middle reach -57 and are 35
						// long. Both lists need the same length, because a missing tip would be
						// written into the path as the word undefined, without a type error. The
						// fingers begin at -22, inside the palm that reaches up to -30, and the
						// palm is drawn after them and so hides their roots. The wider dark line
						// leaves an edge of 2 on each side of the light one.
						const top = [-50, -57, -57, -49][i];
						return line(`M${x} -22V${top}`, "#b9743c", 10) + line(`M${x} -22V${top}`, "#e8b37c", 6);
					})
					.join(""),
				box(-19, -30, 38, 34, "#b9743c", 13) + box(-17, -28, 34, 30, "#e8b37c", 11),
				line("M-9 -14Q0 -8 9 -15", "#c98a52", 3),
			].join(""),
			1,
			40,
		),
	);
	/** Broad and curved, with a red cloth at its ring. */
	const BROADSWORD = picture({ name: "broadsword", held: grip(-0.27, 0.31) }, 130, 130, () =>
		at(
			65,
			65,
			[
				shape("M0 64Q-16 62 -28 80L-16 78L-18 90Q2 84 6 68z", "#e0463f"),
				shape("M-8 26Q-8 -20 -16 -66Q24 -48 22 -8Q20 14 10 26z", "#aab4c2"),
				shape("M-8 26Q-8 -20 -16 -66Q-2 -60 4 -46Q6 -10 2 26z", "#e6ecf3"),
				box(-6, 30, 13, 30, "#8a3a2c", 4),
				line("M-6 38H7M-6 46H7M-6 54H7", "#c98a52", 3),
				box(-18, 24, 38, 9, "#f0b94a", 4),
				disc(0, 64, 8, "#f0b94a"),
				disc(0, 64, 3.5, "#8a5a1c"),
			].join(""),
			1,
			40,
		),
	);
	/** Narrow enough for a place at the edge. */
	const HEADDRESS = resized(consortHat, 0.7);
	/** It hangs round somebody's neck; two of them make a word. */
	const sign = (text: "别" | "动") =>
		picture({ name: `sign ${text}`, tells: true }, 120, 130, () =>
			[
				line("M18 44L60 4L102 44", "#8a5b33", 5),
				box(6, 40, 108, 86, "#b5713f", 8),
				box(13, 47, 94, 72, "#fff3d6", 5),
				written(text, 60, 84, 62, "#c9302c"),
			].join(""),
		);
	/** It waves for whoever is tired of it. */
	const ARM = icon("flexed-biceps-medium-light", 120);

	/** In the colours of an old photograph, but for the aunt. */
	const FAMILY: readonly Sitter[] = [
		[
			"nv1",
			"old-woman",
			{ clothes: "robe", top: "#a98fc0" },
			-312,
			20,
			0.82,
			posing({ handL: BEHIND, handR: [40, 70], lean: 2, head: -10 }, { face: "sour" }),
		],
		[
			"nan1",
			"man-white-hair",
			{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
			-174,
			84,
			0.88,
			posing({ handL: [70, 40], handR: [70, 40], head: 4 }, { face: "pondering" }),
		],
		[
			"nv2",
			"woman-curly-hair",
			{ clothes: "robe", top: "#6fb08a" },
			146,
			70,
			0.88,
			posing({ handL: [30, 120], handR: [104, 250], lean: -4, head: 6 }, { face: "tired" }),
		],
		[
			"nv3",
			"woman-blonde-hair",
			{ clothes: "robe", top: "#8fc4e6" },
			312,
			34,
			0.82,
			posing({ ...FOLDED_ARMS, lean: 7, head: 8 }, { face: "cross" }),
		],
		[
			"nv4",
			"girl",
			{ clothes: "robe", top: "#d9574f" },
			-286,
			-290,
			0.84,
			posing({ handL: [20, 60], handR: [88, 138], lean: -4, head: -12 }, { face: "asleep" }),
		],
		[
			"nv5",
			"woman",
			{ clothes: "robe", top: "#f0a83c" },
			284,
			-284,
			0.9,
			posing({ handL: [74, 46], handR: [20, 130], lean: 8, head: 10 }, { face: "sly" }),
		],
		[
			"nv6",
			"woman-red-hair",
			{ clothes: "robe", top: "#ef8fa4", hair: "#d9622f" },
			0,
			-292,
			1.4,
			posing({ handL: [74, 56], handR: [80, 34], lean: 3, head: 4 }, { face: "straining", carries: true }),
		],
		// He stands in the very front, or nobody would see him.
		[
			"nan2",
			"boy",
			{ clothes: "robe", top: "#c9922c", build: "small" },
			92,
			-306,
			0.76,
			jump({ face: "puffing" }),
		],
	];

	/** The second row stands on it, as in any good studio. */
	const podium = picture("podium with a cloth", 790, 314, () =>
		[
			box(0, 0, 790, 314, "#4f9a98", 6),
			times(17, (i) =>
				shape(
					`M${18 + i * 47} 34Q${30 + i * 47} 170 ${12 + i * 47} 302h20Q${46 + i * 47} 170 ${30 + i * 47} 34z`,
					"#438786",
				),
			),
			box(0, 0, 790, 30, "#7a4a34", 6),
			box(0, 30, 790, 10, "#e2b04a"),
			box(0, 300, 790, 14, "#7a4a34", 4),
		].join(""),
	);

	/** From behind, under the cloth of his camera, with a flash in his hand. */
	const photographer = picture("photographer under his cloth", 200, 480, () =>
		[
			line("M52 180L14 474M112 180L150 474", "#7a4a2c", 10),
			line("M62 350L56 456M100 350L108 456", "#4a4250", 34),
			oval(52, 468, 24, 10, "#2f2a36") + oval(112, 468, 24, 10, "#2f2a36"),
			// The powder for the flash.
			line("M158 176V44", "#5b6b82", 8) + shape("M126 32Q136 4 156 14Q178 4 190 32z", "#fff3c2"),
			box(120, 30, 76, 15, "#b9c4d0", 5),
			line("M118 262L160 236L158 186", "#8a6a52", 30) + disc(158, 172, 16, "#f3c7a0"),
			shape("M34 250Q80 230 128 250L130 370H32z", "#8a6a52"),
			box(18, 74, 126, 80, "#a5653a", 8) + box(18, 74, 126, 13, "#c98a52", 6),
			[32, 130].map((x) => disc(x, 100, 6, "#f0c25a")).join(""),
			// His head is under there.
			shape(
				"M30 108Q80 92 132 108L138 150Q156 196 146 274Q114 292 80 282Q42 292 14 272Q4 196 24 150z",
				"#3a3340",
			),
			oval(81, 186, 50, 54, "#514962") + oval(72, 172, 32, 34, "#655c78"),
			line("M34 130Q20 190 26 262M128 130Q142 190 134 262M62 244L56 276M100 244L106 276", "#28222e", 5),
		].join(""),
	);

	// In the items, lands is where a thing stays once it has been given. With on, it belongs to a
	// sitter, as the slices do, which also replace the whole cucumber there; the burner has no on
	// and gets a place in the scene itself. The second sign has no hint of its own, since the hint
	// of the first speaks of both. The entries made from the family come last: nv1 gives the key
	// "asks nv1" with nv1 as its target. The prefix keeps these eight keys apart from those of the
	// things to drag.
	return {
		row: {
			configId: 4286,
			levelName: "别动，拍照呢",
			title: "一百年前，皇宫拍合影要站一个钟头！\n帮大家撑住",
			time: 120,
			tipType: "E",
		},
		card: { at: [0, 118], width: 740 },
		...itemScene(Level4286, {
			place: oldRoom({ only: [] }),
			// The list runs from back to front: cloth, painted garden, podium, family, mosquito
			// and at last the photographer, who is hidden at first, like the chair. Cloth and
			// garden share x -30 and have to be moved together. For each sitter the motions from
			// acts are spread first, so idle, calm and gives_up win over any of the same name.
			// Only nv3 gets the loose hair; it is joined to her before place and scale are set, so
			// that it follows her.
			things: (acts) => [
				motto("一动不动", "old"),
				// The photographer's painted view.
				thing("", frame).at(-30, 196),
				thing("", toned(partOf(garden(), 0, 130, 660, 610), "#ffeec8", 0.2)).at(-30, 185),
				thing("", podium).at(20, -83),
				thing("yizi", chair({ width: 130, height: 230 }))
					.at(-312, 194)
					.scaled(1.3)
					.hidden(),
				FAMILY.map(([name, head, look, x, y, size, restless]) =>
					wearing(
						person(
							name,
							head,
							look,
							{
								...acts(name),
								idle: watching(y > 0 ? "down right" : "right", restless),
								calm: breathe({ face: "content" }),
								gives_up: x < -250 ? shock() : faint(),
							},
							{
								huanggua: { holds: icon("cucumber", 92), holdsIn: "left" },
								xianglu: { hat: BALANCED },
								beizi: { holds: icon("teacup-without-handle", 130) },
								qitou: { hat: HEADDRESS },
								paizi: { wears: sign(name === "nv2" ? "别" : "动") },
							},
						),
						...(name === "nv3" ? [thing("messy", wisps).at(0, 400)] : []),
					)
						.at(x, y)
						.scaled(size),
				),
				thing("wenzi", icon("mosquito", 74)).at(-12, 150),
				thing("paizhao", photographer).at(-24, -780).hidden(),
			],
			bubbles: ["paizhao"],
			tray: { columns: 6 },
			speaker: "",
			items: {
				huanggua: {
					look: "cucumber",
					onto: "nv6",
					plays: adore(),
					lands: { at: [0, 340], size: 143, on: "nv6", part: "face", look: slices },
					hint: "中间红发娘娘手里的黄瓜，拖到她脸上",
					says: [["nv6", "一个钟头，正好敷个脸。"]],
				},
				xianglu: {
					look: BURNER,
					onto: "nv6",
					plays: shock({ thing: null }),
					lands: { at: [-150, -222], size: 120 },
					hint: "中间红发娘娘头上的香炉，拖到她身上，熏蚊子",
					says: [["nv6", "蚊子熏跑了！……我也快熏熟了。"]],
				},
				xie: {
					look: "high-heeled-shoe",
					onto: "nan2",
					plays: wave(),
					lands: { at: [18, -24], size: 111, on: "nan2" },
					hint: "高跟鞋给前排的小男孩",
					says: [["nan2", "我高了！……脚也疼了！"]],
				},
				dao: {
					look: BROADSWORD,
					onto: "nv5",
					plays: posing({ handL: [74, 46], handR: [48, 196], lean: 4 }, { face: "straining", side: "right" }),
					hint: "大刀给前排穿橙衣服的娘娘",
					says: [["nv5", "女侠的大刀，好重！"]],
				},
				shou: {
					look: WOODEN_HAND,
					onto: "nv4",
					plays: laugh(),
					lands: { at: [86, 173], size: 143, on: "nv4", part: "body" },
					hint: "木头小手给红衣服的姑娘，挠背",
					says: [["nv4", "左边……再左边……"]],
				},
				tou: {
					look: "moai",
					onto: "nan1",
					plays: breathe({ face: "dazed", side: "left" }),
					hint: "石像给戴高帽的皇上，学它不动",
					says: [["nan1", "跟它学，三千年没动过！"]],
				},
				beizi: {
					look: "teacup-without-handle",
					onto: "nv4",
					plays: drink,
					hint: "红衣服姑娘手里的茶，拖到她嘴边",
					says: [["nv4", "含着，不许咽！咕……咽了。"]],
				},
				yan: {
					look: "eyes",
					onto: "nv4",
					plays: sleep(),
					lands: { at: [0, 346], size: 117, on: "nv4", part: "face" },
					hint: "一双假眼睛给红衣服的姑娘，贴脸上",
					says: [["nv4", "眼睛是画的，我睡了。"]],
				},
				qitou: {
					look: HEADDRESS,
					onto: "nv3",
					plays: shakeHead(),
					hint: "带花的黑头饰给金发娘娘，压住头发",
					says: [["nv3", "旗头一压，一根头发也不许动！"]],
				},
				gebo: {
					look: ARM,
					onto: "nv2",
					plays: greet(),
					lands: { at: [-90, 296], size: 130, on: "nv2" },
					hint: "肉色的胳膊给卷发娘娘，替她举着",
					says: [["nv2", "多条胳膊真好！……肚子也饿得更快。"]],
				},
				guatou: {
					look: "melon",
					onto: "nv2",
					plays: eat,
					hint: "先把肉色的胳膊给卷发娘娘，再给她瓜吃",
					says: [["nv2", "就啃一口……照片上会有三个头？"]],
				},
				anshou: {
					look: "chair",
					onto: "nv1",
					plays: sit(),
					hint: "椅子给白发的老太后坐",
					says: [["nv1", "有椅子早说呀！哀家都站到民国了。"]],
				},
				naicha: {
					look: "bubble-tea",
					onto: "nan2",
					plays: drink,
					hint: "奶茶给前排的小男孩",
					says: [["nan2", "百年前有奶茶？管它呢！"]],
				},
				paizi1: {
					look: sign("动"),
					onto: ["nv3", "nv2"],
					plays: nod({ side: "left" }),
					hint: "写着“别”或“动”的牌子，给金发娘娘一块",
					says: [["nv3", "一人一块：“别”“动”！……风也算！"]],
				},
				paizi2: {
					look: sign("别"),
					onto: ["nv3", "nv2"],
					plays: nod({ side: "left" }),
					says: [["nv3", "你挂“别”，我挂“动”。……谁动谁先请客！"]],
				},
				...Object.fromEntries(FAMILY.map(([name]) => [`asks ${name}`, { by: "tap", onto: name }])),
			},
			voices: {
				paizhao: "man",
				nan1: "oldMan",
				nan2: "boy",
				nv1: "oldWoman",
				nv2: "woman",
				nv3: "woman",
				nv4: "girl",
				nv5: "woman",
				nv6: "woman",
			},
			lines: {
				1: ["nv6", "鼻子上有蚊子……还得站五十九分钟！"],
				21: ["nv1", "我的老腰……能坐会儿吗？"],
				22: ["nan1", "怎么才能一动不动？谁来教教我？"],
				23: ["nv3", "她们老是动来动去！得写个牌子！"],
				24: ["nv2", "胳膊举酸了！谁借我一条？"],
				25: ["nv2", "站饿了！有没有甜瓜，能啃一口？"],
				26: ["nan2", "我太矮！照片里只有头发！"],
				27: ["nan2", "再不给喝甜的，我哭了！"],
				28: ["nv3", "风把我头发吹乱了！"],
				29: ["nv4", "背上好痒，我够不着！"],
				30: ["nv4", "茶就在我手里，可手不许动……谁来喂喂我？"],
				31: ["nv4", "好困……眼睛闭上，会被发现吗？"],
				32: ["nv5", "就这么站着？我想当女侠！"],
				33: ["nv6", "蚊子还在我鼻子上！谁拿烟熏熏它？"],
				34: ["nv6", "脸都晒干了，想敷一敷！可手不许动……"],
				35: ["nv1", "站得挺好的，都别动！"],
				16: ["paizhao", "还有三、二、一……好！辛苦了！"],
				17: ["paizhao", "试拍好了！现在，正式开始！"],
				37: ["nan2", "椅子得让太后坐！我站着，还能长高！"],
				36: ["nv1", "再来一个钟头？我有椅子，我可以！"],
			},
		}),
	};
});
