import { Level4117 } from "../../game/subLevelCode4/Level4117";
import { animalEye } from "../kit/animalEye";
import {
	cheer,
	eat,
	give,
	inTwoHands,
	jump,
	type Look,
	motion,
	nod,
	posing,
	rage,
	shiver,
	shock,
} from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bareWall, beach, forest, hauntedRoom, underwater } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { curtain, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { IN_LIFT, IN_ROOM, storeys } from "../scene/storeys";
import { thing } from "../scene/thing";
import { towed } from "../scene/towed";

type Skins = Readonly<Record<string, Look>>;

export default level(Level4117, () => {
	const dinner = picture(
		"bucket of fried chicken",
		120,
		130,
		() =>
			hang(icon("poultry-leg", 70), 38, 36) +
			hang(icon("poultry-leg", 70), 84, 32) +
			shape("M10 50H110L98 126H22z", "#ffffff") +
			[14, 50, 86].map((x) => shape(`M${x} 50h18l${(50 - x) / 8} 76h-16z`, "#f0464d")).join("") +
			box(4, 42, 112, 16, "#f0464d", 8),
	);
	/** It has smelled the chicken. */
	const shark = picture(
		"hungry shark",
		464,
		250,
		() =>
			shape("M392 84Q430 62 452 10Q464 60 436 98Q458 130 450 178Q424 134 388 114z", "#6b7385") +
			shape("M204 52Q236 4 284 0Q270 30 292 58z", "#6b7385") +
			shape(
				"M12 108Q50 44 180 42Q310 40 408 84Q412 100 400 112Q320 160 220 186Q140 204 74 200Q46 198 46 186L132 152L40 136Q12 128 12 108z",
				"#8c95a6",
			) +
			shape("M46 186L132 150Q260 152 402 108Q320 160 220 186Q140 204 74 200Q46 198 46 186z", "#e6ecf2") +
			shape("M38 135L138 150L46 187Q62 160 38 135z", "#8e2d3c") +
			times(5, (i) => shape(`M${46 + i * 16} ${136 + i * 2.4}l7 16l8 -14z`, "#ffffff")) +
			times(4, (i) => shape(`M${56 + i * 16} ${183 - i * 6.6}l5 -15l9 10z`, "#ffffff")) +
			animalEye(112, 93, 17, { looks: [-0.9, 0.5], iris: "#5b6470" }) +
			line("M92 74L130 82", "#4f586b", 7) +
			line("M184 100q10 20 0 42M204 98q10 20 0 42M224 96q10 20 0 40", "#6b7385", 6) +
			shape("M196 168Q206 222 258 246Q262 200 240 160z", "#6b7385"),
	);
	const swims = motion(4, {}, (share) => ({
		x: 24 * Math.sin(share * 2 * Math.PI),
		up: 10 * Math.cos(share * 2 * Math.PI),
	}));
	/** What is left of the room above the water. */
	const ceiling = picture("wall above the water", 900, 240, () => {
		const surface = `M0 196${times(6, () => "q37 -26 75 0t75 0")}`;
		const wall = `${surface}V0H0z`;
		return (
			shape(wall, "#e9c98f") +
			times(18, (i) => box(i * 50, 0, 20, 176, "#f3dcae")) +
			box(0, 0, 900, 26, "#fff4dc") +
			line(surface, "#ffffff", 8)
		);
	});
	/** Whoever lives here has a door in it. */
	const reef = picture("reef with a door", 330, 560, () =>
		[
			shape(
				"M62 560V150Q56 96 76 70Q90 20 140 30Q180 -8 222 26Q272 24 276 80Q326 140 304 240Q334 350 300 430Q330 500 322 542Q288 566 250 554V76H80V560z",
				"#8d6f9a",
			),
			shape(
				"M62 130Q60 90 76 70Q90 20 140 30Q180 -8 222 26Q272 24 276 80Q260 58 228 60Q180 40 140 62Q90 62 62 130z",
				"#b08cba",
			),
			// The door's steps end on it.
			shape("M70 520H256V552Q160 568 70 556z", "#8d6f9a"),
			disc(280, 150, 14, "#74587f") + disc(274, 290, 15, "#74587f"),
			hang(icon("coral", 90), 116, 46) +
				hang(icon("coral", 70), 268, 50) +
				hang(icon("spiral-shell", 44), 190, 40),
		].join(""),
	);
	const courier = (floor: number, skins: Skins) =>
		person(
			`ren${floor}`,
			"man",
			{
				clothes: "tshirt",
				top: "yellow",
				hat: billedCap(),
				holds: inTwoHands(dinner, 0.42, 0.2),
				holdsIn: "left",
			},
			{
				idle: posing({ handL: [14, 84], lean: -3, head: -6 }, { face: "fearful", watches: "up" }),
				"4117_16": cheer(),
				"4117_10": jump(),
				"4117_17_1": shock(),
				"4117_17_2": give(),
				caught: shiver(),
				delivered: shock({ look: { holds: undefined } }),
			},
			skins,
		)
			.at(IN_ROOM.x, IN_ROOM.y)
			.scaled(1.05);

	/** Reaches from the belt to the ground. */
	const tail = picture(
		"mermaid's tail",
		230,
		424,
		() =>
			shape(
				"M52 286Q115 268 178 286Q176 344 150 372L214 418Q150 404 115 414Q80 404 16 418L80 372Q54 344 52 286z",
				"#3f9fd0",
			) +
			times(3, (row) =>
				times(4 - row, (i) =>
					oval(76 + row * 13 + i * 26, 306 + row * 24, 12, 13, i % 2 ? "#7fd0e8" : "#5bb6dc"),
				),
			) +
			line("M84 396L60 406M146 396L170 406M115 384V404", "#2f7fb0", 5),
	);
	/** A twig as it lies in the tray, thirsty; two of them, with or without blossom, on the head of a tree. */
	const twig = (hasBlossom = false) =>
		line("M10 92Q40 70 88 10M40 66L22 40M58 48L86 44", "#8a5a35", 9) +
		[
			[20, 34],
			[88, 10],
			[92, 44],
			[62, 26],
			[38, 62],
		]
			.map(([x, y], i) =>
				hasBlossom && i % 2 === 0
					? hang(icon("cherry-blossom", 46), x, y)
					: oval(x, y, 17, 11, hasBlossom ? "#4fae5a" : "#a9a44a"),
			)
			.join("");
	const crown = (hasBlossom: boolean) =>
		picture(
			`crown with ${hasBlossom ? "blossom" : "leaves"}`,
			260,
			120,
			() =>
				at(140, 0, twig(hasBlossom), 1.1) +
				`<g transform="matrix(-1 0 0 1 260 0)">${at(140, 0, twig(hasBlossom), 1.1)}</g>`,
		);
	/** Once it is watered, it winds round him from his neck to his knees. */
	const vines = picture("vines", 190, 250, () => {
		const leaf = (x: number, y: number, turn: number) =>
			at(x, y, shape("M0 0Q4 -22 26 -20Q26 2 0 0z", "#4fae5a") + line("M3 -3L19 -15", "#8fd86a", 3), 1, turn);
		return (
			line("M30 6Q150 30 156 74Q40 88 34 136Q150 146 152 196Q90 210 70 244", "#2f7a3f", 12) +
			line("M30 4Q150 28 156 72Q40 86 34 134Q150 144 152 194Q90 208 70 242", "#5fb25a", 6) +
			leaf(74, 16, -20) +
			leaf(128, 42, 80) +
			leaf(110, 82, 170) +
			leaf(50, 104, -80) +
			leaf(88, 142, 10) +
			leaf(146, 170, 60) +
			leaf(104, 208, 190) +
			hang(icon("cherry-blossom", 34), 152, 66) +
			hang(icon("cherry-blossom", 34), 38, 138)
		);
	});
	/** Around the mouth, in the units of the head. */
	const juice = overHead(
		picture("tomato juice and teeth", 230, 230, () =>
			at(
				0,
				0,
				oval(12.3, 25, 1, 0.7, "#d92b3a") +
					line("M12.1 25.2v3.2M19.9 24.9v2", "#d92b3a", 0.8) +
					shape("M13.7 24.6h1.3l-.6 2zM17 24.6h1.3l-.7 2z", "#ffffff"),
				7.2,
			),
		),
	);
	/** A headband with two of them. */
	const feelers = picture(
		"headband with feelers",
		230,
		170,
		() =>
			line("M84 150Q72 60 18 34M146 150Q158 60 212 34", "#b8433a", 11) +
			line("M84 150Q72 60 18 34M146 150Q158 60 212 34", "#ff8a6b", 5) +
			disc(18, 32, 15, "#ff6f5a") +
			disc(212, 32, 15, "#ff6f5a") +
			line("M36 166Q115 130 194 166", "#b8433a", 16) +
			line("M36 166Q115 130 194 166", "#ff8a6b", 8),
	);
	const pomegranate = picture(
		"pomegranate",
		110,
		120,
		() =>
			shape("M40 26L34 4L48 14L56 0L64 14L78 4L72 26z", "#c9303d") +
			disc(56, 70, 48, "#d9384a") +
			shape("M34 48Q56 32 80 46Q90 74 70 98Q44 100 32 78z", "#fff0d8") +
			[
				[48, 54],
				[64, 50],
				[74, 64],
				[44, 70],
				[59, 68],
				[72, 80],
				[52, 84],
				[64, 92],
			]
				.map(([x, y]) => oval(x, y, 7, 8, "#b3122c"))
				.join(""),
	);
	const bottle = (name: string, ink: string, shade: string, more = "") =>
		picture(
			name,
			110,
			120,
			() =>
				box(38, 4, 34, 22, shade, 6) +
				box(10, 24, 90, 90, "#e6f4f8", 20) +
				shape("M16 52H94V94Q94 108 80 108H30Q16 108 16 94z", ink) +
				line("M24 40V88", "#ffffff", 7) +
				more,
		);
	const greenInk = bottle(
		"green ink",
		"#6fae3a",
		"#4c7f28",
		shape("M58 62Q78 84 58 98Q38 84 58 62z", "#d6f0b4"),
	);
	const goldPaint = bottle(
		"gold paint",
		"#f4b92e",
		"#b9791a",
		[
			[36, 64],
			[55, 64],
			[74, 64],
			[45, 80],
			[64, 80],
			[55, 96],
		]
			.map(
				([x, y]) =>
					shape(`M${x - 10} ${y - 8}h20v5q0 13 -10 13t-10 -13z`, "#fff0a8") +
					line(`M${x - 10} ${y - 3}q0 13 10 13t10 -13`, "#a8660f", 3),
			)
			.join("") + hang(icon("paintbrush", 78), 74, 34),
	);
	const wateringCan = picture(
		"watering can",
		130,
		110,
		() =>
			line("M84 44Q128 30 122 68Q116 92 88 90", "#2f8f86", 10) +
			shape("M40 66L10 30L20 24L52 50z", "#2f8f86") +
			shape("M2 34L24 14L30 22L10 42z", "#8fd8cf") +
			box(36, 38, 56, 66, "#45b0a5", 10) +
			box(36, 38, 56, 12, "#8fd8cf", 6),
	);
	const cape = picture(
		"cape",
		210,
		200,
		() =>
			// It falls from his shoulders, open in front, with a bat's hem.
			shape(
				"M38 4Q62 8 80 32L105 56L130 32Q148 8 172 4Q190 24 194 66Q198 130 208 180Q192 170 180 188Q166 172 152 190Q140 174 126 186Q116 124 122 72H88Q94 124 84 186Q70 174 58 190Q44 172 30 188Q18 170 2 180Q12 130 16 66Q20 24 38 4z",
				"#2b2230",
			) +
			line("M86 72Q92 124 82 180M124 72Q118 124 128 180", "#b3263a", 7) +
			shape("M78 44L105 58L132 44V80L105 66L78 80z", "#e2342d") +
			hang(icon("bat", 84), 178, 24),
	);

	const dark1 = picture("curtain before the moon", 200, 240, () =>
		markup(curtain({ width: 200, height: 240, color: "#5a3a6b" })),
	);
	const moon = picture(
		{ name: "moon", shines: null, flies: true },
		200,
		240,
		() =>
			at(10, 16, markup(windowFrame({ width: 180, height: 210, time: "night", sun: false }))) +
			at(109, 40, markup(icon("full-moon", 62))),
	);

	return {
		row: {
			configId: 4117,
			levelName: "幸存挑战",
			title: "把炸鸡送到怪物公寓四楼！\n先装成这层的怪物，再开门",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4117, {
			place: bareWall({ wall: "#6b4a38" }),
			things: () => [
				storeys([
					[
						underwater({ without: ["coral"] }),
						thing("", ceiling).at(0, 690),
						// Somebody here eats what is brought to others, and comes round the corner.
						moving("", shark, { idle: swims }).at(46, 246).scaled(-1.2, 1.2).turned(-24),
						thing("", reef).at(-62, 20),
						courier(1, { chu_jiao: { hat: feelers }, yan: { skin: "green", top: "green" } }),
					],
					[
						beach({ only: ["boat"] }),
						towed("本层住鱼", 118, 650),
						courier(2, {
							wei_ba: { wears: tail, hat: undefined, legs: false },
							lin_pian: { top: "teal", trim: "gold", pattern: "dots" },
						}),
					],
					[
						forest({ time: "dusk" }),
						courier(3, {
							shu_gan: { hat: crown(false), top: "brown", bottom: "brown" },
							teng_man: { wears: vines, hat: crown(true), top: "green", trim: "pink", pattern: "flowers" },
						}),
					],
					[
						hauntedRoom({ only: ["cracks", "web", "candles"] }),
						twoLooks("yueliang", dark1, moon).at(-22, 395),
						courier(4, {
							yan_jiang1: { skin: "grey", hat: juice },
							yan_jiang2: { wears: cape, top: "white", bottom: "black" },
						}),
					],
				]),
				person(
					"huai_ren",
					"man-bald",
					{ clothes: "uniform", top: "navy", build: "fat", skin: "red", hat: overHead(icon("ogre", 222)) },
					{
						idle: posing({ handL: [8, 96], handR: [14, 84] }, { watches: "right" }),
						passes: nod(),
						catches: rage(),
						"4117_17": eat({ thing: dinner }),
					},
				)
					.at(IN_LIFT.x, IN_LIFT.y)
					.scaled(0.8),
			],
			tray: { columns: 4 },
			items: {
				fa_gu: { look: feelers, says: "发箍一戴，两根长须！别戳到鸡腿。" },
				mo_shui: { look: greenInk, says: "青墨水一抹，全身都青了！……洗得掉吧？" },
				men1: {
					by: "tap",
					hint: "长须发箍和青墨水都给送餐小哥，再点门",
					says: [["huai_ren", "青虾先生，今天真精神。请！"]],
				},
				yu: { look: "fish", says: "尾巴穿好了！走路全靠蹦。" },
				yan_liao: { look: goldPaint, says: "金粉画鳞片！一片，两片……" },
				men2: {
					by: "tap",
					hint: "鱼和金粉都给送餐小哥，再点门",
					says: [["huai_ren", "美人鱼小姐，怎么有股鸡腿味？请！"]],
				},
				shu_zhi: { look: picture("twig", 114, 100, () => twig()), says: "头上长树了！就是叶子有点蔫……" },
				shui_hu: { look: wateringCan, says: "浇点水……哇，长藤了，还开花！" },
				men3: {
					by: "tap",
					hint: "先给送餐小哥树枝，再给他洒水壶，最后点门",
					says: [["huai_ren", "树爷爷，叶子别掉电梯里。请！"]],
				},
				shiliu: { look: pomegranate, says: "石榴汁抹嘴上。吸血鬼嘛，懂的。" },
				"asks ren1": { by: "tap", onto: "ren1" },
				"asks ren2": { by: "tap", onto: "ren2" },
				"asks ren3": { by: "tap", onto: "ren3" },
				"asks ren4": { by: "tap", onto: "ren4" },
				yueliang: { by: "tap", says: "月亮！我的牙……突然好痒！" },
				men4: {
					by: "tap",
					hint: "石榴给送餐小哥，点开窗帘，再点门",
					says: [["huai_ren", "伯爵大人！您请，您请！"]],
				},
			},
			voices: { huai_ren: "monster", ren1: "man", ren2: "man", ren3: "man", ren4: "man" },
			lines: {
				1: ["huai_ren", "怪物公寓！\n只许怪物进！"],
				2: ["ren1", "一楼住青虾？那我就是虾！"],
				3: ["ren2", "二楼是人鱼？我会狗刨！"],
				4: ["ren3", "三楼全是树精？我先站着不动。"],
				5: ["ren4", "四楼是吸血鬼……炸鸡，别凉啊！"],
				8: ["ren4", "四零四！谁点的炸鸡？"],
				9: ["huai_ren", "我点的！……你怎么不早说？！"],
				39: ["ren3", "还没有树枝，浇了也只是洗头。"],
				51: ["ren1", "青虾哪用得着这个？"],
				52: ["ren2", "美人鱼带这个？一下水就露馅了！"],
				53: ["ren3", "树上长这个？谁信啊！"],
				54: ["ren4", "吸血鬼只爱红的，还有晚上！"],
				55: ["huai_ren", "我是真怪物，不用打扮！"],
				56: ["ren1", "涂成金的？我是青虾，不是金鱼！"],
				101: ["ren1", "我是青虾！跟鱼没亲戚！"],
				102: ["ren1", "青虾！煮熟了才会红！"],
				103: ["ren1", "虾头上长叶子？那是沙拉！"],
				104: ["ren1", "海底还用浇水？"],
				105: ["ren2", "我是人鱼，又不是盆栽！"],
				106: ["ren2", "石榴汁？人鱼又不涂口红！"],
				107: ["ren3", "树精不结石榴！苹果也不结！"],
				71: ["ren1", "我这样像青虾吗？自己都不信！"],
				73: ["ren2", "我这样像人鱼吗？鱼都不信！"],
				75: ["ren3", "我这样像树精吗？鸟都不信！"],
				77: ["ren4", "我这样像吸血鬼吗？蚊子都不信！"],
				72: ["ren1", "像极了！我都想躲进石头缝！"],
				74: ["ren2", "像极了！快走，尾巴要干了！"],
				76: ["ren3", "像极了！头上好像来了只鸟。"],
				78: ["ren4", "像极了！……有点怕我自己。"],
				81: ["huai_ren", "虾怎么没有长须？抓住！"],
				82: ["huai_ren", "青虾怎么一点也不青？抓住！"],
				83: ["huai_ren", "人鱼怎么有两条腿？抓住！"],
				84: ["huai_ren", "人鱼身上怎么没有鳞？抓住！"],
				85: ["huai_ren", "树精头上怎么没树枝？抓住！"],
				86: ["huai_ren", "春天了，你怎么不开花？抓住！"],
				87: ["huai_ren", "吸血鬼的嘴怎么不红？抓住！"],
				88: ["huai_ren", "大白天的，哪来的吸血鬼？抓住！"],
				61: ["ren1", "虾有两根长须，我头上光光的！"],
				62: ["ren1", "青虾青虾，我的脸也太白了！"],
				63: ["ren2", "人鱼哪来的两条腿？"],
				64: ["ren2", "尾巴亮闪闪，身上一片鳞都没有！"],
				65: ["ren3", "头顶光秃秃的，鸟都不来！"],
				66: ["ren3", "枝条干巴巴的，渴死树了！"],
				67: ["ren4", "吸血鬼的嘴，哪有这么干净？"],
				68: ["ren4", "吸血鬼晚上才出门。外面天黑了没有？"],
				91: ["ren1", "长须有了！……怎么还像送外卖的？"],
				92: ["ren1", "全身都青了！怎么更像黄瓜？"],
				93: ["ren2", "尾巴有了！可身上光溜溜，鱼都笑我。"],
				94: ["ren2", "身上都是鳞片！怎么像舞厅的灯？"],
				97: ["ren4", "嘴红了！怎么像刚啃完西瓜？"],
				98: ["ren4", "月亮！我的牙好痒，嘴好渴……"],
				2001: effect("pour", "4117_water"),
			},
		}),
	};
});
