import { Level4262 } from "../../game/subLevelCode4/Level4262";
import {
	aside,
	dance,
	drink,
	eat,
	type Face,
	FOLDED_ARMS,
	fret,
	type HeadName,
	keeping,
	type Look,
	type Motion,
	motion,
	pulledDown,
	rage,
	shake,
	shock,
	sweat,
	swing,
} from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { door, smallTable, windowFrame } from "../kit/things";
import { mop } from "../kit/things/cleaners";
import { glassOfWater } from "../kit/things/glassOfWater";
import { thermos } from "../kit/things/thermos";
import { level } from "../level";
import { frost } from "../scene/cold";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { thermometer } from "../scene/thermometer";
import { area, group, nearestLast, thing } from "../scene/thing";

export default level(Level4262, () => {
	/** Who is there, how she looks, and what is the matter with her. */
	const PEOPLE: readonly (readonly [HeadName, Look, IconName])[] = [
		["woman-red-hair", { top: "red" }, "construction"],
		["woman-curly-hair", { top: "yellow" }, "musical-notes"],
		["woman", { clothes: "tunic", top: "brown" }, "speaking-head"],
		["woman", { clothes: "tunic", top: "pink", hair: "brown" }, "microbe"],
		["girl", { top: "sky", build: "small" }, "cactus"],
		["woman-blonde-hair", { top: "purple" }, "shopping-cart"],
		["woman-curly-hair", { top: "green", hair: "black" }, "anger-symbol"],
	];
	/** Four sit in front, and three look over their shoulders: each where he fits in, with his head at a neighbour's. */
	const isBehind = (i: number) => i % 2 === 1;
	const PLACES = [
		[-300, -304, -8, 2],
		[-248, -84, -6, 3],
		[-146, -280, 4, 0],
		[-38, -36, -3, 2],
		[22, -262, 3, 1],
		[158, -92, 6, 2],
		[222, -296, 6, 1],
	] as const;

	/** Each has his own way of keeping warm, and none helps. */
	const WARMING = [
		{ handL: [18, 66], handR: [26, 88], crouch: 8 },
		{ handL: [16, 168], handR: [16, 164] },
		{ ...FOLDED_ARMS, lean: 5 },
		{ handL: [74, 190], handR: [74, 190] },
	] as const;
	const icicles = pulledDown(
		picture(
			"icicles on a nose",
			250,
			290,
			() =>
				shape("M114 194H136L132 208L129 200L125 220L121 200L117 206z", "#a9e2ff") +
				line("M125 198V210", "#ffffff", 3),
		),
		92,
	);
	/** A corner of the blanket with what he dreams of. */
	const embroidered = (of: IconName) =>
		picture(
			{ name: `patch with ${of}`, flat: true },
			96,
			96,
			() =>
				box(0, 0, 96, 96, "#fffaf0", 16) +
				line("M16 10H80M86 16V80M80 86H16M10 80V16", "#d9a45c", 4) +
				hang(icon(of, 64), 48, 48),
		);
	const FACES = ["freezing", "straining", "freezing", "fearful", "freezing", "scared", "straining"] as const;
	const freezes = (i: number): Motion => {
		const [, , tilt, warming] = PLACES[i];
		return motion(
			0.8,
			{ face: FACES[i], look: isBehind(i) ? undefined : { hat: icicles } },
			(share, _, length) => ({
				...WARMING[warming],
				x: 3 * swing(share, length, 0.1, i / 7),
				head: tilt + 1.5 * swing(share, length, 0.2),
			}),
		);
	};

	/** Wool, lit from above. */
	const woollen = (outline: string, top: string, foot: string) =>
		fading(
			[
				[0, top],
				[1, foot],
			],
			(fill) => shape(outline, fill),
		);
	/** From one shoulder to the next, and down under each chin. */
	const HEM =
		"M6 76Q28 30 66 44Q96 74 134 52Q176 14 214 54Q246 92 286 62Q326 30 362 66Q396 98 430 66Q470 22 520 46Q556 76 590 52Q634 40 652 84";
	/** The only one they have, round all seven of them: it hangs in folds from their shoulders. */
	const blanket = picture(
		"blanket",
		660,
		300,
		() =>
			woollen(
				`${HEM}Q668 190 650 290Q560 306 480 292T320 294T160 294T8 290Q-8 180 6 76z`,
				"#ee8577",
				"#b23f43",
			) +
			[
				[96, 170, 34],
				[250, 180, 40],
				[396, 184, 36],
				[556, 170, 36],
			]
				.map(([x, y, wide]) => glow(x, y, wide, 118, "#6b1430", 0.5))
				.join("") +
			[36, 174, 324, 476, 620].map((x) => glow(x, 150, 34, 84, "#ffc2ae", 0.55)).join("") +
			line(
				"M92 76Q76 170 104 280M110 74Q132 170 122 284M244 92Q216 180 238 288M262 88Q290 180 272 286M392 96Q366 190 388 288M410 92Q436 190 420 288M548 78Q526 170 544 286M566 76Q592 170 576 284",
				"#a1363f",
				6,
			) +
			line(HEM, "#b9474a", 26) +
			line(HEM, "#ffd9c4", 19),
	);
	/** It lies on the heads of those behind, and comes down at both sides. */
	const OVER =
		"M0 640Q-10 310 38 256Q90 226 112 186Q134 92 212 84Q262 82 284 62Q318 28 352 30Q392 34 412 64Q440 84 482 88Q548 102 560 190Q574 240 606 258Q648 310 640 640z";
	const hood = picture(
		"blanket over their heads",
		640,
		640,
		() =>
			woollen(OVER, "#ee8577", "#c4504c") +
			line(
				"M62 250Q40 330 46 560M152 120Q140 160 146 200M288 66Q282 84 290 100M408 70Q416 88 408 104M528 118Q540 160 534 200M592 258Q606 340 600 560",
				"#a1363f",
				6,
			) +
			at(
				26,
				56,
				woollen(OVER, "#7c3550", "#4e2140") + line(OVER, "#b9474a", 26) + line(OVER, "#ffd9c4", 19),
				0.92,
			),
	);
	/** As long as her arm, and what stands at its end is red, and long as well. */
	const bill = picture(
		"long bill",
		120,
		210,
		() =>
			shape("M6 4H114V200L102 190L90 204L78 190L66 204L54 190L42 204L30 190L18 204L6 192z", "#fffdf4") +
			hang(icon("shopping-bags", 46), 60, 30) +
			line(
				times(5, (i) => `M18 ${66 + i * 14}h${[46, 34, 52, 40, 48][i]}M84 ${66 + i * 14}h18`),
				"#9aa3b5",
				5,
			) +
			line("M14 138H106", "#5f6b80", 4) +
			// Nines, one after the other.
			line(
				times(5, (i) => `M${27 + i * 18} 160a6 7 0 1 1 0 -5q2 14 -7 21`),
				"#e0263a",
				5,
			),
	);
	/** Beside her head, where it is seen over her neighbour. */
	const holdsUp = (face?: Face) =>
		keeping(sweat({ face, side: "right", thing: bill }), { handR: [104, 232] });
	const board = picture(
		"board on the wall",
		130,
		40,
		() => shape("M22 14H34V38zM108 14H96V38z", "#6f4526") + box(0, 0, 130, 16, "#c98a52", 5),
	);
	const EMPTY_GLASS = picture(
		"empty glass",
		92,
		92,
		() => shape("M16 6H76L68 88H24z", "#cfeeff") + line("M16 6H76L68 88H24zM62 18L57 74", "#ffffff", 6),
	);
	const HOT_WATER = picture(
		"glass of hot water",
		92,
		130,
		() => hang(glassOfWater, 46, 84) + line("M34 32q-9 -8 0 -16t0 -14M58 32q9 -8 0 -16t0 -14", "#ffffff", 6),
	);
	/** It is still hot. */
	const pouring = picture("thermos pouring into a glass", 190, 200, () =>
		[
			line("M62 70V130", "#8fd0f2", 11),
			hang(glassOfWater, 62, 152),
			at(118, 52, hang(thermos, 0, 0), 1, -115),
			line("M40 92q-10 -12 0 -24t0 -24M88 98q10 -12 0 -24", "#ffffff", 5),
		].join(""),
	);
	/** It blows in under the door. */
	const draught = picture(
		"draught",
		230,
		130,
		() =>
			line("M220 96Q150 112 96 92Q44 74 60 46Q78 26 92 48Q94 62 80 62", "#8fd0f2", 9) +
			line("M214 72Q176 76 150 60Q128 40 146 24Q164 14 170 34", "#c4e8fa", 8) +
			line("M216 114Q120 132 30 108", "#c4e8fa", 7) +
			hang(icon("snowflake", 32), 112, 24),
	);
	/** What the draught comes through: the sign tells whose room it is. */
	const entrance = picture(
		"entrance",
		180,
		400,
		() =>
			markup(door({ width: 180, height: 400, color: "#8a5a35" })) +
			box(66, 262, 76, 76, "#e8f6ff", 12) +
			hang(icon("snowflake", 62), 104, 300),
	);

	return {
		row: {
			configId: 4262,
			levelName: "雪山小木屋",
			title: "七个姑娘冻得直抖！\n给每人一样能发热的",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-40, 110], width: 740 },
		...itemScene(Level4262, {
			place: room({ wall: "#a8733f", floor: "#7a5230", only: [], time: "night", ownLamp: true }),
			things: (acts) => [
				paperMotto("抱团取暖"),
				// There is no other light, and no warmth.
				thing(
					"",
					shining(windowFrame({ width: 170, height: 180, time: "night" }), { ...SCREEN, reach: 1350 }),
				).at(196, 470),
				thing("", board).at(-304, 416),
				thing("beizi", EMPTY_GLASS).at(-304, 472),
				thermometer("wenduji", 8, { full: 10 }).at(328, 245).scaled(0.85),
				thing("men_kou", door({ width: 180, height: 400, color: "#8a5a35", open: true }))
					.at(295, 42)
					.scaled(0.86)
					.hidden(),
				// It is low down that something blows in: above, a girl sits before it.
				moving("men", entrance, acts("men"))
					.holding(area("rect", 20, -130, 120, 130))
					.at(295, -130)
					.scaled(0.86),
				thing("", hood).at(-62, 134).scaled(1.04, 1),
				nearestLast(
					PEOPLE.map(([head, look], i) =>
						person(`nv${i + 1}`, head, look, {
							idle: freezes(i),
							idle2: acts(`nv${i + 1}`).idle2,
							// Those at the ends keep off their neighbours' faces.
							"4262_11": i === 5 ? holdsUp("shocked") : aside([-9, 0, 0, 0, 0, 0, 30][i], shock()),
						})
							// Whose face is nearer to a thing, hers it is: the rest of them is under the blanket.
							.holding(area("rect", 0, 290, 180, 210))
							.at(PLACES[i][0], PLACES[i][1])
							.scaled(look.build ? 1.24 : isBehind(i) ? 0.96 : 1.08),
					),
				),
				thing("", blanket).at(-54, -184).scaled(1.13, 1.04).inSight(),
				person(
					"xiong",
					"man-bald",
					{
						animal: "polar-bear",
						skin: "grey",
						build: "fat",
						clothes: "tshirt",
						top: "orange",
						holds: icon("luggage", 150),
						holdsIn: "left",
					},
					{ idle: fret() },
				)
					.at(272, -478)
					.scaled(1.15)
					.hidden(),
				animal("qi_e", "penguin", { size: 270 }, { idle: shock() }).at(-215, -470).hidden(),
				thing("dao_shui", pouring).at(-271, 524).hidden(),
				frost(50),
				group(
					"xiang_fa",
					PEOPLE.map(([, , of], i) => {
						const [x, y] = PLACES[i];
						return isBehind(i)
							? thing(`${i + 1}`, embroidered(of))
									.at(x, y + 448)
									.scaled(0.84)
									.inSight()
							: thing(`${i + 1}`, embroidered(of)).at(x, -222);
					}),
					thing("8", draught).at(300, -226).scaled(0.66),
				),
				// Where it blows, something is missing.
				area("at men", 300, -226, 170, 130),
			],
			tray: { columns: 5 },
			// All round her are faces: there is room on the blanket.
			bubbles: [bubble("nv5", -4, -76, { below: true })],
			speaker: "nv1",
			items: {
				zhuantou: {
					look: "brick",
					plays: sweat,
					hint: "砖头给前排最左边的红发姑娘",
					says: [["nv1", "搬砖！一搬就出汗！"]],
				},
				tuoba: {
					look: mop(),
					lands: { at: [-85, 348], size: 170, turned: 20, on: "nv2" },
					plays: dance,
					hint: "拖把给后排左边的卷发姑娘，当舞伴",
					says: [["nv2", "跟拖把跳舞！它还不踩我脚！"]],
				},
				gua: {
					look: "watermelon",
					plays: eat,
					hint: "西瓜给前排黑直发的姑娘",
					says: [["nv3", "吃瓜！这瓜太劲爆，\n脸都热了！"]],
				},
				yao: {
					look: "pill",
					plays: sweat(),
					hint: "药片给后排中间的姑娘，治感冒",
					says: [["nv4", "药好苦！苦得我直冒汗！"]],
				},
				ping: { look: thermos, onto: "beizi", takesPress: true },
				shui: {
					look: HOT_WATER,
					at: [-304, 490],
					plays: drink({ thing: glassOfWater }),
					hint: "热水瓶拖到墙上的空杯子，倒满再给前排的小女孩",
					says: [["nv5", "“多喝热水”，原来真有用！"]],
				},
				zi: {
					look: bill,
					plays: holdsUp(),
					hint: "长账单给后排的金发姑娘，看完冒汗",
				},
				zhuozi: {
					look: smallTable(),
					lands: { at: [112, 225], size: 105, turned: -25, on: "nv7", part: "body" },
					plays: rage(),
					hint: "桌子给前排右边的黑卷发姑娘",
					says: [["nv7", "掀桌子！火一上来，不冷了！"]],
				},
				shu: {
					look: "books",
					onto: ["men", "at men"],
					lands: { at: [318, -96], size: 84 },
					plays: shake({ length: 0.5 }),
					hint: "书拖到右边的门底下，堵住风",
					says: [["nv1", "《如何取暖》正好塞门缝！"]],
				},
			},
			voices: {
				nv1: "woman",
				nv2: "woman",
				nv3: "woman",
				nv4: "girl",
				nv5: "girl",
				nv6: "woman",
				nv7: "woman",
				xiong: "monster",
			},
			lines: {
				1: ["nv6", "暖气？这里只有“冷气”……"],
				9: ["xiong", "我订的是冷气房！怎么这么热？"],
				10: effect("wind", "4262_storm"),
				12: ["nv6", "……怪不得没有暖气！"],
				21: ["nv1", "我想干点力气活！"],
				22: ["nv2", "我想跳舞，谁陪我？"],
				23: ["nv3", "有没有八卦？快说！"],
				24: ["nv4", "头疼，嗓子也疼……"],
				25: ["nv5", "嗓子干得冒烟！"],
				26: ["nv6", "让我看点心跳的！"],
				27: ["nv7", "气死我了！我要掀点什么！"],
				28: ["nv7", "现在谁看得进书！"],
				31: ["nv5", "烫嘴！先倒进杯子里！"],
				30: ["nv5", "原来书是这么用的！"],
				29: ["nv4", "都暖和了！……咦，谁在吹我的脚？"],
			},
		}),
	};
});
