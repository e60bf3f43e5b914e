/*
 * Builds a freezing palace room in which a lady is warmed up, with a thermometer and a reading
 * that starts at -100°C. The callback draws the props, several of them in a cold and a mended
 * look, and barScene receives them with the items and the spoken lines. Items lead to one another:
 * the tinder leaves a fire that thaws the cupboard with the coat, and the axe turns the chest into
 * boards for the door. Names join it all, since `onto` and `on` repeat those given in `things`.
 */
import { Level4289 } from "../../game/subLevelCode4/Level4289";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	cheer,
	dance,
	greet,
	hit,
	hug,
	keeping,
	phone,
	shakeHead,
	shiver,
	sit,
	watching,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { at, box, disc, faint, hang, line, type Markup, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, SCREEN, shining, unlit } from "../kit/shining";
import { brazier, cupboard, door, handWarmer, shelf } from "../kit/things";
import { consortHat, officialHat } from "../kit/things/court";
import { foldedQuilt } from "../kit/things/quilt";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { motto } from "../scene/motto";
import { meter, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";
import { words } from "../scene/words";

/**
 * Heights run two ways here. Inside a picture y grows downwards from the top; in `combined`, as in
 * the scene, offsets count upwards from the middle. The snowman, 96 high at -66, ends at -114. The
 * snow's crest, at 275 of 330 in a picture shifted by -8, lies at 165 - 275 - 8 = -118, so he
 * stands on it.
 */
export default level(Level4289, () => {
	// Both looks of the door are made from this, the open one by adding `open` to a copy, so the
	// frame doesn't jump when the boards go up. `as const` keeps the style as the literal
	// "palace"; widened to string, it would be refused by a parameter that takes certain style
	// names.
	const gate = { style: "palace", width: 180, height: 360 } as const;
	/** A night in the snow, and somebody who likes it. */
	const OUTSIDE = combined(
		door({ ...gate, open: true }),
		[
			picture(
				"snowy night",
				120,
				330,
				() =>
					box(0, 0, 120, 330, "#101638") +
					times(14, (i) => disc(10 + ((i * 47) % 102), 14 + ((i * 83) % 250), 2 + (i % 2), "#ffffff")) +
					shape("M0 286Q60 264 120 286V330H0z", "#eef5ff"),
			),
			0,
			-8,
		],
		[icon("snowman", 96), 0, -66],
	);

	/** Through the ice one sees what hangs in it. */
	const inIce = picture(
		"coat in the ice",
		96,
		112,
		() =>
			box(0, 0, 96, 112, "#6f9fc4", 8) +
			box(5, 5, 86, 102, "#cfeaf9", 6) +
			hang(icon("coat", 84), 48, 58) +
			faint(0.38, box(5, 5, 86, 102, "#dff4ff", 6)) +
			line("M12 40L36 12M14 60L54 14M70 98L86 78", "#ffffff", 5) +
			shape("M0 0H96V10L88 30L80 12L70 22L62 12L50 36L40 12L30 20L20 12L10 34L0 12z", "#f4fcff"),
	);
	/** Nothing opens it but fire. */
	const frozen = combined(
		cupboard({ width: 130, height: 150, doors: 1, color: "#a9d4ee" }),
		[inIce, 0, 8],
		[icon("snowflake", 44), 38, -42],
	);

	/** Old and dry: it is worth no more than its boards. */
	const CHEST = picture(
		"old chest",
		150,
		100,
		() =>
			box(4, 34, 142, 64, "#9a5a34", 6) +
			line("M8 66H142", "#7d4526", 4) +
			shape("M0 40V24Q0 4 24 4H126Q150 4 150 24V40z", "#b9743c") +
			box(0, 34, 150, 8, "#7d4526") +
			box(22, 4, 12, 94, "#d9a441") +
			box(116, 4, 12, 94, "#d9a441") +
			box(62, 28, 26, 28, "#f2c45a", 5) +
			disc(75, 42, 5, "#5b4238"),
	);

	// `reach` stands after the spread, so it wins over one in LAMPLIGHT. It equals the reach of
	// the light from the open door.
	const BRAZIER = shining(brazier(), { ...LAMPLIGHT, reach: 1250 });

	/** What is left of the chest. */
	const board = (y: number, angle: number) =>
		at(
			10,
			y,
			box(0, 0, 170, 32, "#b9743c", 5) +
				box(0, 0, 170, 8, "#d9975a", 4) +
				line("M24 20H92M112 18H150", "#8a5427", 3) +
				disc(12, 16, 5, "#5b5568") +
				disc(158, 16, 5, "#5b5568"),
			1,
			angle,
		);
	// The lowest board is drawn first and the highest last, so that they lie on one another: at
	// 62, 34 and 12, with a height of 32, they overlap by 4 and by 10 before they are tilted. The
	// tilts alternate to look like a heap. The nailed-up door uses the same `board`, so the wood
	// is recognised there.
	const BOARDS = picture("boards", 190, 100, () => board(62, -3) + board(34, 4) + board(12, -4));
	const nailedUp = combined(
		door(gate),
		[picture("upper board", 190, 60, () => board(20, -6)), 0, -60],
		[picture("lower board", 190, 60, () => board(8, 6)), 0, 50],
	);

	/** A bed of bricks, with a hole for the fire below. */
	const KANG = picture(
		"brick bed",
		330,
		164,
		() =>
			box(0, 36, 330, 128, "#b58a70", 6) +
			line(
				"M0 78H330M0 120H330M58 36V78M190 36V78M264 36V78M24 78V120M148 78V120M226 78V120M190 120V164",
				"#8d6650",
				4,
			) +
			shape("M52 164V122Q52 92 87 92T122 122V164z", "#2b2733") +
			box(-4, 18, 338, 28, "#d9b99c", 10) +
			line("M10 24H150M176 24H300", "#eef7ff", 6),
	);
	// The width decides how many seams there are, one for each full 44: 322 gives seven, from 30
	// to 294, and 150 gives three, at 30, 74 and 118. The last stays at least 14 from the right
	// edge. The width is part of the name too, so that the large one on the bed and the small one
	// to drag are told apart. At 322 it leaves 4 of the bed free on either side.
	const mattress = (width: number) =>
		picture(
			`mattress ${width}`,
			width,
			58,
			() =>
				box(0, 4, width, 52, "#7f9fe0", 20) +
				line(
					times(Math.floor(width / 44), (i) => `M${30 + i * 44} 8V52`),
					"#dfe8ff",
					7,
				) +
				line(`M16 44H${width - 16}`, "#6483c6", 5),
		);

	// What the folded quilt turns into when it lands. It is put on her body and not in the room,
	// so its place is counted from her. The pale border repeats the curve of the upper edge, point
	// for point, and comes last to cover the ends of the folds: whoever changes the neckline must
	// change both.
	const WRAPPED = picture(
		"quilt round her",
		250,
		240,
		() =>
			shape(
				"M52 22Q6 90 10 200Q60 244 125 232Q190 244 240 200Q244 90 198 22Q160 60 125 62Q90 60 52 22z",
				"#e5525f",
			) +
			line("M125 64Q112 140 125 230M70 60Q40 130 48 214M180 60Q210 130 202 214", "#b93449", 6) +
			line("M52 22Q90 60 125 62Q160 60 198 22", "#fff3e0", 20),
	);
	/** A tube that only smoulders until somebody blows at it. */
	const smoulders = picture(
		"smouldering tinder",
		110,
		110,
		() =>
			line("M82 26q-10 -9 0 -14t2 -11", "#aab4c4", 5) +
			disc(74, 40, 11, "#3b2a26") +
			disc(75, 39, 6, "#ff7a2f") +
			line("M24 92L70 44", "#b97a3e", 24) +
			line("M30 86L40 76", "#8a5427", 24),
	);
	/** It lies on the floor then. */
	const burns = picture(
		"tinder",
		124,
		92,
		() =>
			faint(0.3, oval(60, 80, 56, 9, "#1c2a4a")) +
			hang(icon("fire", 58), 94, 32) +
			line("M18 74L84 62", "#b97a3e", 24) +
			line("M26 73L40 70", "#8a5427", 24),
	);

	/** The moon is full: its light falls in through the door. */
	const moonlight = unlit(
		picture(
			"moonlight on the floor",
			630,
			200,
			() =>
				faint(0.5, shape("M460 0H630L500 196H20z", "#c9ecff")) +
				faint(0.3, shape("M490 0H610L420 196H150z", "#f2fbff")),
		),
	);
	/** What her breath has left of the pane: the wind comes in. */
	const hole = (): Markup =>
		shape(
			"M96 120L134 132L150 92L176 126L214 108L206 146L244 166L204 182L208 220L172 200L142 226L136 190L92 186L120 158z",
			"#0b1026",
		) +
		line(
			"M96 120L50 92M150 92L142 40M214 108L250 62M244 166L300 172M208 220L236 268M142 226L122 276M92 186L40 210",
			"#dff0ff",
			4,
		);
	/** Rice paper, with the folds of the scroll that it was. */
	const paper = (): Markup =>
		disc(215, 215, 190, "#f3e6c8") +
		line("M120 52V378M215 26V404M310 52V378", "#e0cda3", 5) +
		line("M52 120H378M26 215H404M52 310H378", "#b0664a", 9);
	/** Rice paper with its lattice, and one corner curls. */
	const SHEET = picture(
		"window paper",
		110,
		116,
		() =>
			shape("M6 6H104V84L78 110H6z", "#c9b383") +
			shape("M6 4H104V82L76 108H6z", "#fbf2dc") +
			line("M38 4V108M72 4V108M6 38H104M6 73H104", "#b0664a", 5) +
			shape("M104 82L76 108Q82 92 76 80Q92 88 104 82z", "#e0cda3"),
	);
	/** A round window, and behind it a tree in the snow. */
	const moonGate = (isPapered: boolean) =>
		picture(
			{ name: `moon window ${isPapered}`, window: "bright" },
			430,
			430,
			() =>
				disc(215, 215, 212, "#8a4a3a") +
				disc(215, 215, 198, "#e7c37a") +
				disc(215, 215, 190, "#1b2450") +
				times(26, (i) => disc(60 + ((i * 97) % 310), 60 + ((i * 61) % 230), 2 + (i % 3), "#dfe9ff")) +
				shape("M45 300Q130 262 215 284T385 300A190 190 0 0 1 45 300z", "#c9d3e6") +
				line("M318 300Q306 226 318 150M314 222Q342 196 350 160M312 240Q282 206 274 166", "#5b4238", 13) +
				disc(312, 130, 42, "#f4f8ff") +
				disc(268, 152, 32, "#dbe6f5") +
				disc(346, 160, 30, "#ffffff") +
				(isPapered ? paper() : hole()) +
				line("M66 96Q140 14 250 28", "#f4fcff", 8),
		);
	/** What warms her bed warms her. */
	const HER_BED = ["huanhuan", "chuang"];
	// Gives the trembling and the face; the arms are settled in the next step.
	const shivers = shiver({ face: "freezing" });
	// Lays a fixed posture over the shivering: both hands close to the middle of her body, and a
	// slight lean. `things` wraps this once more in `watching("right", …)`, so her rest has three
	// layers, and a change to the shiver shows through all of them.
	const huddles = keeping(shivers, { handL: [24, 84], handR: [16, 112], lean: 5 });

	/** They have grown down from the beams since she moved in. */
	const icicles = picture(
		"icicles",
		760,
		190,
		() =>
			// The beam that they hang from.
			box(0, 0, 760, 34, "#8a5a4a") +
			box(0, 0, 760, 9, "#a9735e") +
			shape(
				`M0 24H760V40${times(19, (i) => {
					const right = 760 - i * 40;
					return `Q${right - 12} 46 ${right - 20} ${64 + ((i * 53) % 7) * 20}Q${right - 28} 46 ${right - 40} 36`;
				})}z`,
				"#bfe6fb",
			) +
			line(
				times(19, (i) => `M${12 + i * 40} 18V${40 + ((i * 37) % 5) * 9}`),
				"#f4fcff",
				6,
			),
	);

	// The card leaves out the veil, which would darken it. In `items` and `lines` the order of
	// writing doesn't matter for the numbered keys: JavaScript lists whole-number keys first and
	// ascending, so items 1 to 8 come before `yifu` although it is written above them. The hints
	// for the coat and the boards tell the whole chain that leads to them, and so the fire and the
	// axe have none of their own.
	return {
		row: {
			configId: 4289,
			levelName: "冷宫真冷",
			title: "冷宫零下一百度！\n让娘娘暖和过来",
			time: 120,
			tipType: "E",
		},
		card: { without: ["hei"] },
		...barScene(Level4289, {
			place: palace({ only: [], wall: "#9db8dc", floor: "#a9c3dd", ownLamp: true }),
			// A larger robe would hide the wardrobe.
			isFixed: true,
			// Places depend on the drawings. The fire under the bed is at (-286, -246) because the
			// opening's middle, 87 from the left of a picture 330 wide at -208, falls on -208 -
			// 165 + 87 = -286; if the bed moves, the fire and the mattress must move with it. The
			// eunuch waits hidden at -560, far left of the bed, whose edge is at -373. Her own
			// `idle` follows `acts("huanhuan")` so that it wins over an equal name. The veil comes
			// last, to lie over the rest.
			things: (acts) => [
				motto("冷宫", "old", -70),
				twoLooks("chuanghu", moonGate(false), moonGate(true)).at(-140, 196).scaled(1.08),
				thing("icicles", icicles).at(0, 512),
				// The moon shines in.
				twoLooks("men", shining(OUTSIDE, { ...SCREEN, reach: 1250 }), nailedUp).at(284, -60),
				thing("", moonlight).at(30, -338),
				meter("heatLabel", 10, "thermometer").at(228, 334).scaled(0.56),
				words("温度：-100°C", 28, [218, 48], 0x5a4a3a, "degrees").at(245, 358),
				twoLooks("guizi", frozen, shelf({ width: 130, height: 150, rows: 1, goods: "none" })).at(150, -185),
				thing("xiangzi", CHEST).at(286, -308),
				thing("chuang", KANG).at(-208, -196),
				thing("lu", icon("fire", 62)).at(-286, -246).hidden(),
				thing("dian_zi", mattress(322)).at(-208, -92).hidden(),
				person(
					"huanhuan",
					"woman",
					{ clothes: "robe", top: "pink", trim: "gold", hat: consortHat },
					{
						...acts("huanhuan"),
						idle: watching("right", huddles),
						"4289_12": dance(),
						stays: shakeHead({ face: "happy" }),
					},
					{ yifu: { top: "beige" } },
				)
					.at(-62, -272)
					.scaled(1.3),
				person(
					"taijian",
					"man-bald",
					{ clothes: "robe", top: "blue", trim: "gold", hat: officialHat },
					{ idle: breathe({ face: "happy" }), calls: greet({ side: "right" }) },
				)
					.at(-560, -330)
					.scaled(0.92)
					.hidden(),
				veil("hei", "#141a33", 80),
			],
			speaker: "huanhuan",
			items: {
				yifu: {
					look: "coat",
					at: [152, -190],
					onto: "huanhuan",
					plays: adore(),
					hint: "火折子给娘娘，再把地上的火拖到结冰的柜子，棉袄给她",
					says: "棉袄！胖就胖吧，反正皇上不来。",
				},
				beizi: {
					look: foldedQuilt(),
					at: [286, -240],
					onto: HER_BED,
					lands: { at: [0, 116], size: 236, on: "huanhuan", part: "body", look: WRAPPED },
					plays: hug({ thing: null }),
					hint: "右边箱子上的红被子，拖给娘娘",
					says: "被子裹三圈，贵妃变粽子。",
				},
				huo: { look: burns, at: [60, -325], onto: "guizi" },
				guizi: { by: "tap" },
				men: { by: "tap" },
				muban: {
					look: BOARDS,
					at: [280, -318],
					onto: "men",
					hint: "红被子给娘娘，再用斧头劈右边的箱子，木板拖到门上",
					says: "门钉好了！……那我从哪儿出去？",
				},
				1: {
					look: "candle",
					onto: HER_BED,
					lands: { at: [188, -69], size: 96 },
					plays: adore({ thing: null }),
					hint: "蜡烛给娘娘，先有点光",
					says: "有光了！……墙上是谁？哦，是我的影子。",
				},
				2: {
					look: "mobile-phone",
					onto: "huanhuan",
					plays: phone,
					lands: { at: [48, 92], size: 66, on: "huanhuan", part: "body", look: handWarmer() },
					hint: "手机给娘娘，她会叫人来",
					says: "喂，小李子？本宫快冻成冰棍了！",
				},
				3: {
					look: smoulders,
					onto: HER_BED,
					plays: cheer({ thing: null }),
					hint: "火折子给娘娘，烧热她的砖炕",
					says: "炕烧热了！屁股先过上春天了！",
				},
				4: {
					look: mattress(150),
					onto: HER_BED,
					plays: sit({ face: "asleep" }),
					hint: "床垫给娘娘，铺在砖炕上",
					says: "床垫！睡了三年砖头，腰都直了。",
				},
				5: {
					look: SHEET,
					onto: "chuanghu",
					hint: "窗户纸拖到破了的圆窗上",
					says: "窗户糊好！雪花，下次请走正门。",
				},
				6: {
					look: BRAZIER,
					onto: HER_BED,
					lands: { at: [160, -322], size: 128 },
					plays: cheer({ thing: null }),
					hint: "火盆给娘娘，烤烤火",
					says: "火盆！有红薯吗？……本宫就问问。",
				},
				7: {
					look: "flute",
					onto: "huanhuan",
					plays: dance(),
					hint: "笛子给娘娘，跳舞不冷",
					says: "吹笛子，跳支舞！全身都热了！",
				},
				8: {
					look: "axe",
					onto: "xiangzi",
					plays: hit({ face: "happy", thing: icon("axe", 120) }),
					says: "哈！本宫进宫以前，是劈柴的！",
				},
			},
			voices: { huanhuan: "woman", taijian: "man" },
			lines: {
				1: ["huanhuan", "都说冷宫冷……没……没说这么冷！"],
				34: ["taijian", "来了！暖宝宝，奴才用肚皮捂热的！"],
				13: ["huanhuan", "二十六度！春天来啦！"],
				16: ["taijian", "娘娘大喜！皇上请您搬出冷宫！"],
				19: ["huanhuan", "不搬！外面多冷啊！"],
				17: ["huanhuan", "柜子解冻了！我的棉袄！"],
				18: ["huanhuan", "别劈柜子！衣服总得有地方挂！"],
				20: ["huanhuan", "别敲冰柱！掉下来砸着本宫！"],
				21: ["huanhuan", "等等！箱子上还有被子呢！"],
				22: ["huanhuan", "冻得死死的，拉不开！棉袄还在里面！"],
				23: ["huanhuan", "窗户已经破了，你还劈？！"],
				24: ["huanhuan", "我冻硬了，可不是柴火！"],
				25: ["huanhuan", "这门关不上，风呼呼的！"],
				26: ["huanhuan", "堵门？那我睡哪儿？"],
				27: ["huanhuan", "纸糊的门，打个喷嚏就飞了！"],
				28: ["huanhuan", "冰柱自己会化！"],
				29: ["huanhuan", "别劈门！本来就漏风！"],
				30: ["huanhuan", "砖炕你也劈？斧头先哭！"],
				32: ["huanhuan", "柜子都有火烤，我呢？"],
				33: ["huanhuan", "冰水一滴，蜡烛就灭了！"],
				35: ["huanhuan", "火折子还没吹着呢！拿来，我吹！"],
				36: ["huanhuan", "这盆火我烤着呢，不许搬！"],
			},
		}),
	};
});
