import { Level4287 } from "../../game/subLevelCode4/Level4287";
import { combined } from "../kit/combined";
import {
	adore,
	ail,
	type Color,
	cheer,
	doll,
	eat,
	fingersRound,
	give,
	type HeadName,
	inStance,
	laugh,
	type Motion,
	motion,
	nod,
	pictureOf,
	point,
	push,
	rage,
	shake,
	shakeHead,
	shiver,
	shock,
	still,
	sulk,
	sweat,
	swing,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { garden } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { brickWall, hole, table } from "../kit/things";
import { blossomBranch } from "../kit/things/blossomBranch";
import { consortHat, emperorHat } from "../kit/things/court";
import { incenseBurner } from "../kit/things/incense";
import { level } from "../level";
import { banner } from "../scene/banner";
import { hillside } from "../scene/hillside";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { bubble, twoLooks } from "../scene/stage";
import { type Thing, thing } from "../scene/thing";

type Hidden = readonly [
	name: string,
	as: IconName,
	size: number,
	head: HeadName,
	top: Color,
	x: number,
	y: number,
	found: Motion,
];

export default level(Level4287, () => {
	/** All but one of them have thought of the same place. */
	const BEHIND_THE_HEDGE: readonly Hidden[] = [
		["nv1", "evergreen-tree", 210, "woman", "green", -306, 254, shakeHead()],
		["nv4", "package", 158, "woman-curly-hair", "orange", 98, 254, shiver()],
		["nv3", "moai", 176, "old-woman", "grey", -92, 254, ail()],
		["nv6", "snowman-without-snow", 168, "girl", "sky", 284, 230, rage()],
	];
	const PANDA: Hidden = ["nv5", "panda", 232, "woman-blonde-hair", "purple", 284, -290, adore()];
	/** He has walked past her twice. */
	const PLANT: Hidden = ["nv2", "potted-plant", 236, "woman-red-hair", "pink", -262, -290, sulk()];
	const LADIES = [...BEHIND_THE_HEDGE, PANDA, PLANT];

	/** How far above the middle of each disguise its eyes are, as a share of its size. */
	const EYES: Readonly<Record<string, number>> = { nv1: 0.04, nv2: -0.21, nv3: 0.14, nv4: 0.05, nv6: 0.18 };

	/**
	 * How she peeps out: how far beside its middle, as a share of its size, how she leans, how low she crouches, and where her
	 * fingers hold on to it.
	 */
	const BEHIND: Readonly<
		Record<
			string,
			readonly [aside: number, lean: number, low: number, ...fingers: [x: number, y: number, turn: number][]]
		>
	> = {
		nv1: [0.24, 6, 24, [0.72, 0.56, 60]],
		nv2: [0, 0, -6, [0.24, 0.72, -70], [0.76, 0.72, 70]],
		nv3: [0.04, 0, 2, [0.24, 0.17, -20], [0.84, 0.24, 30]],
		nv4: [0, 0, 34, [0.16, 0.2, 0], [0.84, 0.2, 0]],
		nv6: [0, -6, -4, [0.2, 0.44, -30], [0.8, 0.44, 30]],
	};
	/** Room beside and above it: whoever stands behind is larger. */
	const [BESIDE, ABOVE] = [150, 300];
	/** How large the ladies are: those behind the hedge are smaller. */
	const lady = (y: number) => (y > 0 ? 0.6 : 0.9);

	/** What teases her stays on her: so far from the middle of what she hides as, and how large, as shares of its size. */
	const teasing = (name: string, across: number, up: number, large: number) => {
		const [, , size] = LADIES.find(([one]) => one === name) ?? LADIES[0];
		return { at: [across * size, up * size] as const, size: large * size, on: `${name}_1` };
	};

	const hedge = drawing("hedge", 1140, 110, () =>
		[
			times(20, (i) => disc(28 + i * 57, 42 + (i % 3) * 5, 38, "#4d9a58")),
			box(0, 44, 1140, 66, "#4d9a58"),
			times(38, (i) => disc(14 + i * 30, 46 + ((i * 17) % 44), 11, i % 2 ? "#6cb86c" : "#3f8650")),
		].join(""),
	);

	/** Something in the garden, and who is behind it: anybody but him would see her. When it is teased, it looks back. */
	const disguise = ([name, as, size, head, top, , y]: Hidden) => {
		const scale = lady(y);
		const [aside, lean, low, ...holds] = BEHIND[name] ?? [0, 0, 0];
		const behind = pictureOf(
			`${head} behind ${as}`,
			inStance(doll(head, { clothes: "robe", top, hat: consortHat, face: "sly", shadow: false }), {
				lean: -lean,
				// Behind the fingers that are seen.
				handL: [66, -20],
				handR: [66, -20],
			}),
			340,
			540,
		);
		const hides = drawing(
			`${as} with somebody behind it`,
			size + 2 * BESIDE * scale,
			size + ABOVE * scale,
			() =>
				at(
					BESIDE * scale,
					ABOVE * scale,
					hang(behind, size * (0.5 + aside), size - 270 * scale + 6 + low, scale) +
						hang(icon(as, size), size / 2, size / 2) +
						holds.map(([x, up, turn]) => at(x * size, up * size, fingersRound(), 1.25, turn)).join(""),
				),
		);
		const shows = combined(hides, [
			icon("eyes", size * 0.39),
			0,
			size * (EYES[name] ?? 0) - (ABOVE * scale) / 2,
		]);
		return moving(`${name}_1`, hides, {
			starts: shake({ length: 0.6, shows }),
			peeps: still({ shows }),
		});
	};

	/** Nobody would ever guess who that is. */
	const TREE = picture(
		"tree with a crown",
		330,
		430,
		() =>
			hang(icon("evergreen-tree", 300), 165, 265) +
			hang(icon("eyes", 84), 165, 250) +
			hang(emperorHat, 165, 150),
	);

	/** The tiles stand on it, higher than its edge. */
	const TABLE = picture(
		"table with tiles",
		420,
		180,
		() =>
			at(0, 30, markup(table({ width: 420, height: 150, cloth: "#3d9a6a" }))) +
			times(6, (i) => hang(icon("mahjong-red-dragon", 50), 75 + i * 54, i % 2 ? 25 : 31)),
	);
	/** The garden's wall, with tiles on it. It goes on beside the picture. */
	const WALL = picture(
		"garden wall",
		330,
		116,
		() =>
			hang(brickWall({ width: 322, height: 94 }), 169, 69) +
			box(0, 8, 330, 18, "#2f7a68", 6) +
			times(12, (i) => disc(13 + i * 24, 18, 11, "#4fa48c") + disc(13 + i * 24, 18, 5, "#2f7a68")) +
			// The pier at its end.
			box(290, 14, 36, 102, "#b8654a", 3) +
			box(294, 14, 10, 102, "#d98a6a", 3) +
			box(284, 2, 46, 20, "#2f7a68", 6),
	);

	const BRICK = picture(
		"brick",
		88,
		48,
		() => box(0, 4, 88, 44, "#9c5238", 6) + box(0, 2, 88, 35, "#eba27c", 6) + box(8, 7, 50, 6, "#f6c3a2", 3),
	);
	/** One of the wall's bricks has worked loose. */
	const LOOSE = picture(
		"loose brick",
		90,
		64,
		() => box(3, 12, 84, 40, "#5f3a30", 4) + at(45, 34, hang(BRICK, 0, 0), 0.92, -9),
	);

	/** To be worn: a big one of red ribbon, as heroes and bridegrooms have. */
	const RED_FLOWER = picture("flower to wear", 104, 120, () =>
		[
			shape("M40 62L18 116L38 106L50 118L56 66zM64 62L86 116L66 106L54 118L48 66z", "#c92f2f"),
			times(8, (i) => {
				const turn = (i * Math.PI) / 4;
				return disc(
					52 + Math.round(28 * Math.cos(turn)),
					42 + Math.round(26 * Math.sin(turn)),
					16,
					"#ee4a3f",
				);
			}),
			times(6, (i) => {
				const turn = (i * Math.PI) / 3;
				return disc(
					52 + Math.round(14 * Math.cos(turn)),
					42 + Math.round(13 * Math.sin(turn)),
					12,
					"#ff7a66",
				);
			}),
			disc(52, 42, 10, "#ffc94d"),
		].join(""),
	);
	const SEAL = picture(
		"jade seal",
		96,
		104,
		() =>
			shape("M30 42Q20 14 40 12Q48 2 60 10Q78 12 68 42z", "#6fc79a") +
			disc(42, 24, 4, "#2f6b4e") +
			box(10, 40, 76, 40, "#5ab88a", 8) +
			box(10, 40, 76, 12, "#9be0be", 6) +
			box(14, 78, 68, 20, "#e0463f", 4),
	);
	/** On a cord, since he needs both hands to look for them. */
	const ROUND_HIS_NECK = picture(
		"jade seal on a cord",
		110,
		170,
		() => line("M22 6L52 62L88 6", "#c9372c", 6) + hang(SEAL, 55, 92, 0.8),
	);
	const SACHET = picture(
		"sachet",
		80,
		110,
		() =>
			line("M40 24V4", "#f0b429", 5) +
			shape("M24 26H56L52 38Q78 54 68 80Q40 98 12 80Q2 54 28 38z", "#b06fd0") +
			line("M24 36H56", "#f0b429", 7) +
			hang(icon("cherry-blossom", 34), 40, 64) +
			line("M32 90V108M40 92V110M48 90V108", "#f0b429", 4),
	);
	/** They help him, in their way. */
	const prince = (name: string, x: number) =>
		person(
			name,
			"boy",
			{ clothes: "robe", top: "yellow", build: "small" },
			{
				idle: nod({ thing: null }),
				gaodian: eat({ thing: icon("moon-cake", 90) }),
				yuxi: laugh({ thing: icon("package", 90) }),
			},
		)
			.at(x, -308)
			.scaled(0.66);

	/** His eyes miss nothing but what is before them. */
	const searches = motion(3, { face: "sly" }, (share, _, length) => ({
		lean: -6 + 3 * swing(share, length, 3),
		head: -6,
		handL: [60, 228],
		handR: [62, 104],
		free: { glance: "left", fixed: true },
	}));

	/** What she hides as, and she herself once she is found. */
	const hiding = ([name, , , head, top, x, y, found]: Hidden, as: Thing) => [
		as.at(x, y).inSight(),
		person(
			`${name}_2`,
			head,
			{ clothes: "robe", top, hat: consortHat },
			{ idle: found, plays: cheer() },
			{ majiang: { holds: icon("mahjong-red-dragon", 116) } },
		)
			.at(x, y)
			.scaled(lady(y))
			.hidden(),
	];

	return {
		row: {
			configId: 4287,
			levelName: "皇上捉迷藏",
			title: "六位娘娘变了装躲起来！逗她们露馅",
			time: 120,
			tipType: "E",
		},
		card: { at: [0, 40], width: 750 },
		...itemScene(Level4287, {
			place: garden({ only: ["pavilion"], seed: 2 }),
			// Larger, their hats would hide their faces.
			isFixed: true,
			things: (acts) => [
				banner("躲猫猫大赛", -66, 680, "#7a4fa8"),
				hillside("#8fc98a", [286, -30]),
				BEHIND_THE_HEDGE.flatMap((one) => hiding(one, disguise(one))),
				thing("", hedge).at(0, 234),
				twoLooks(
					"qiang",
					combined(WALL, [LOOSE, 44, -14]),
					combined(WALL, [hole({ broken: true, width: 60, height: 44 }), 44, -14]),
				).at(-196, 143),
				hiding(PLANT, disguise(PLANT)),
				hiding(
					PANDA,
					animal(
						"nv5_1",
						"panda",
						{ size: PANDA[2], hat: consortHat },
						{ idle: sweat(), starts: adore(), peeps: shiver() },
					),
				),
				person(
					"huang",
					"man-beard",
					{ clothes: "robe", top: "gold", hat: emperorHat },
					{ ...acts("huang"), idle: searches },
					{ yuxi: { wears: ROUND_HIS_NECK }, xiangn: { holds: SACHET } },
				)
					.at(-14, -276)
					.scaled(1.02),
				twoLooks("xianglu", incenseBurner(false), incenseBurner()).at(215, 205),
				prince("boy1", 138),
				prince("boy2", -150),
				thing("zhuo", TABLE).at(0, -435).scaled(1.3).hidden(),
				animal("shu", TREE, { face: false }, { idle: still() }).at(0, -120).scaled(1.25).hidden(),
			],
			// Beside him his words would lie over somebody's face.
			bubbles: [bubble("huang", 0, 206, { over: true })],
			tray: { columns: 5 },
			speaker: "huang",
			items: {
				chuizi: { look: "hammer", onto: "qiang" },
				qiang: { by: "tap" },
				zhuan: {
					look: BRICK,
					at: [-150, 124],
					onto: "nv3_1",
					plays: push(),
					lands: teasing("nv3", 0.23, 0.23, 0.37),
					hint: "锤子拖到矮砖墙，掉下的砖给石像",
					says: "石像，帮朕拿块砖。……怎么在抖？",
				},
				hua: {
					look: RED_FLOWER,
					onto: "nv5_1",
					plays: adore(),
					lands: teasing("nv5", 0.17, 0.56, 0.36),
					hint: "大红花给熊猫戴上",
					says: "给熊猫戴朵大红花。……它臭美了？",
				},
				gaodian: {
					look: "moon-cake",
					onto: ["nv5_1", "boy1", "boy2"],
					plays: laugh(),
					lands: teasing("nv5", 0, 0.3, 0.32),
					hint: "月饼给熊猫，它忍不住",
					says: "皇儿先尝。……熊猫怎么流口水了？",
				},
				huanggua: {
					look: "cucumber",
					onto: "nv6_1",
					plays: point(),
					lands: teasing("nv6", 0, 0.5, 0.26),
					hint: "黄瓜给雪人，换个鼻子",
					says: "雪人换个黄瓜鼻子！……它翻白眼了。",
				},
				lazhu: {
					look: "candle",
					onto: ["xianglu", "nv6_1"],
					plays: give(),
					hint: "蜡烛拖到金色香炉，雪人怕热",
					says: "点上香炉。雪人，你怎么往后退？",
				},
				niao: {
					look: "bird",
					onto: "nv1_1",
					plays: nod(),
					lands: teasing("nv1", 0.11, 0.87, 0.33),
					hint: "红色小鸟给左上的松树",
					says: "小鸟，去树上做窝！……树在笑？",
				},
				laba: {
					look: "trumpet",
					onto: "nv1_1",
					plays: shock,
					lands: teasing("nv1", -0.18, 0.35, 0.3),
					hint: "喇叭给左上的松树，吹一声",
					says: "嘀嘀嗒！……树自己吹上了！",
				},
				yuxi: {
					look: SEAL,
					onto: ["nv4_1", "boy1", "boy2"],
					plays: push(),
					lands: teasing("nv4", 0.02, 0.3, 0.46),
					hint: "皇上胸前的绿色玉玺，拖到纸箱上",
					says: "盖上玉玺，这箱子归朕了！",
				},
				meihua: {
					look: blossomBranch,
					onto: "nv2_1",
					plays: give(),
					lands: teasing("nv2", -0.1, 0.6, 0.4),
					hint: "梅花枝拖到左下的盆栽",
					says: "盆栽里再插一枝。……它嫌挤？",
				},
				xiangn: {
					look: SACHET,
					onto: "nv2_1",
					plays: laugh(),
					lands: teasing("nv2", 0.18, 0.28, 0.38),
					hint: "皇上身上的紫色香囊，拖到左下的盆栽",
					says: "挂个香囊。……花打喷嚏了？",
				},
			},
			voices: {
				huang: "man",
				shu: "man",
				nv1_2: "woman",
				nv2_2: "woman",
				nv3_2: "oldWoman",
				nv4_2: "woman",
				nv5_2: "woman",
				nv6_2: "girl",
			},
			lines: {
				1: ["huang", "咦？多了只熊猫？"],
				2: ["huang", "皇儿，帮父皇找！六位娘娘都在这儿！"],
				13: ["huang", "都找到了！现在换朕躲，你们来找！"],
				14: ["nv1_2", "好，您慢慢躲。姐妹们，打麻将去！"],
				15: ["shu", "……怎么还没人来找朕？"],
				27: ["huang", "朕的墙！……掉了块砖，正好用。"],
				31: ["huang", "这棵树不理朕。"],
				32: ["huang", "这盆花一动不动。"],
				33: ["huang", "没反应，真像块石头！"],
				34: ["huang", "这箱子，纹丝不动！"],
				35: ["huang", "这熊猫，看都不看！"],
				36: ["huang", "雪人还站得稳稳的！"],
				37: ["huang", "别砸它！要砸，砸那堵破墙！"],
				39: ["huang", "大红花是戴的，不是种的！"],
				40: ["huang", "梅枝扎手，得找个地方插好。"],
				38: ["huang", "砖松了，可手抠不下来！"],
				21: ["nv1_2", "又放鸟，又吹喇叭，树皮都起来了！"],
				22: ["nv2_2", "阿嚏！您这香囊装的是胡椒吧！"],
				23: ["nv3_2", "拿不动啦！哀家的腰！"],
				24: ["nv4_2", "别盖了！盖我脑门上了！"],
				25: ["nv5_2", "这月饼哪家的？\n再来一个！"],
				26: ["nv6_2", "别闹了！这是我的新棉袄！"],
			},
		}),
	};
});
