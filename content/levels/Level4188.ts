/*
 * Sets up a long bus full of badly behaved passengers, each to be put right with an item or a tap.
 * A table of riders holds looks and motions, and further tables add place, seat, skins and extra
 * motions, all joined by the rider's name. From these, riders builds the figures in two layers,
 * seated and standing, so that the bench, the dimming and the handles can be laid between and
 * around them. The items, voices, bubbles and spoken lines then refer to the same names.
 */
import { Level4188 } from "../../game/subLevelCode4/Level4188";
import { combined } from "../kit/combined";
import {
	adore,
	ail,
	breathe,
	cry,
	dance,
	drink,
	greet,
	type HeadName,
	handsOn,
	type Look,
	laugh,
	type Motion,
	type Motions,
	motion,
	phone,
	posing,
	run,
	shock,
	sleep,
	sweat,
	swing,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { carriage } from "../kit/places";
import { at, box, disc, drawing, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { CANDLELIGHT } from "../kit/shining";
import { effect } from "../kit/sounds";
import { goldChain, loudspeakerBox } from "../kit/things";
import { level } from "../level";
import { dimmed } from "../scene/dimmed";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";

/** Who rides, what he does, what he does once he has got his thing, and how he looks with it. */
type Rider = readonly [
	name: string,
	head: HeadName,
	look: Look,
	does: Motion,
	better: typeof shock,
	given: Parameters<typeof shock>[0],
];

export default level(Level4188, () => {
	/** The bus is more than two screens long. In the front half somebody hangs from two of the handles. */
	const HANDLES = [-520, -350, -260, -90, 0, 90, 180, 270, 360, 450, 540, 630, 720, 810];
	// These two handles are drawn after the man who swings from them, so they are kept out of
	// HANDLES. Their x values are written again in swings, where his hands are fixed; move both
	// together or he lets go of the rings.
	const HELD = [-835, -619];
	// The ring's centre is 29 below the end of the bar, and radius plus half the stroke makes
	// 28.5, so a height of long + 58 just holds it. That gives 133 for a length of 75 and 152 for
	// 94, the numbers halved where the handles are hung.
	const handle = (long: number) =>
		picture(
			`handle ${long}`,
			60,
			long + 58,
			() =>
				box(26, 0, 8, long, "#d9a23c") +
				`<circle cx="30" cy="${long + 29}" r="23" fill="none" stroke="#ffb545" stroke-width="11"/>`,
		);
	/** All along the wall, and wide enough for everybody's bad manners. */
	const bench = drawing(
		"bench along the bus",
		2010,
		300,
		() =>
			times(
				11,
				(i) => box(60 + i * 185, 170, 26, 130, "#7d8ea0") + box(66 + i * 185, 170, 7, 130, "#a9b8c6"),
			) +
			times(11, (i) =>
				lit(i % 2 ? "#5f9cb8" : "#6aa8c4", (fill) => box(4 + i * 182, 0, 174, 150, fill, 24)),
			) +
			// One sees the seat from above, and its front edge.
			box(0, 146, 2010, 46, "#3f6c8c", 14) +
			lit("#86b8d6", (fill) => box(0, 132, 2010, 42, fill, 14)),
	);
	// Worn as a hat through overHead. The burst gum is worn the same way, so giving the girl that
	// hat takes the bubble's place.
	const gum = picture("bubble gum", 100, 100, () => disc(50, 92, 34, "#ff8fc0") + disc(40, 80, 8, "#ffd9ea"));
	const spittoon = picture(
		"spittoon",
		120,
		120,
		() =>
			shape("M34 30Q6 52 10 82Q16 114 60 116Q104 114 110 82Q114 52 86 30z", "#f4f7fb") +
			line("M24 74Q60 88 96 74", "#e2574f", 8) +
			oval(60, 24, 48, 17, "#dfe6ee") +
			oval(60, 24, 36, 11, "#8797a8"),
	);
	// The ring's arc ends one unit beside its start, because SVG draws nothing for an arc whose
	// two ends are the same point. The same picture is the tray item and what the baby gets.
	const pacifier = picture(
		"pacifier",
		110,
		90,
		() =>
			line("M55 60a20 20 0 1 0 1 0", "#f5b730", 9) +
			shape("M8 40Q55 20 102 40Q104 62 55 62Q6 62 8 40z", "#5bb4ec") +
			shape("M42 34Q34 4 55 4Q76 4 68 34z", "#ffd9b8"),
	);
	/** She has caught a cold. */
	const runnyNose = picture(
		"runny nose",
		100,
		100,
		() => hang(icon("droplet", 34), 42, 82) + hang(icon("droplet", 26), 60, 92),
	);
	/** It covers hair and beard; he looks out of it. */
	const foam = picture("foam", 250, 270, () =>
		[
			[60, 50, 40],
			[110, 28, 44],
			[166, 34, 42],
			[204, 72, 32],
			[38, 96, 30],
			[52, 206, 36],
			[100, 232, 40],
			[152, 234, 38],
			[196, 204, 36],
		]
			.map(([x, y, r]) => disc(x, y + 3, r, "#dbe8f2") + disc(x - 3, y - 2, r - 4, "#ffffff"))
			.join(""),
	);
	/** It is all over her nose. */
	const burst = picture("burst gum", 110, 100, () =>
		shape(
			"M20 70Q8 84 24 92Q40 86 50 98Q64 88 78 96Q96 92 92 78Q104 66 86 62Q70 52 54 60Q34 54 20 70z",
			"#ff8fc0",
		),
	);
	/** He has been an astronaut since the first stop, and can't get out of it. */
	const glassHelmet = (broken: boolean) =>
		drawing(`glass bowl ${broken}`, 340, 340, () =>
			broken
				? times(9, (i) => {
						// Nine splinters 40 degrees apart go once round the rim; i = 0 lies at
						// 310, 160.
						const turn = (i * 40 * Math.PI) / 180;
						const [x, y] = [170 + 140 * Math.cos(turn), 160 + 136 * Math.sin(turn)];
						return at(x, y, shape("M-20 -14L18 -20L8 20z", i % 2 ? "#d8f3ff" : "#9fdcf5"), 1, i * 70);
					})
				: faint(0.22, disc(170, 158, 146, "#8fdcff")) +
					`<circle cx="170" cy="158" r="146" fill="none" stroke="#f2fbff" stroke-width="9"/>` +
					line("M58 128Q72 64 128 40M52 164L53 150", "#ffffff", 15) +
					oval(170, 290, 84, 17, "#bfe9fa") +
					oval(170, 288, 62, 9, "#7fb8d0"),
		);
	/** One could read by it. */
	const gleam = drawing(
		"gleam of a bald head",
		400,
		400,
		() =>
			faint(0.85, oval(192, 138, 32, 15, "#ffffff")) +
			times(7, (i) => {
				// SVG's y axis points down, so negative angles lie above the head. The rays run
				// from -165 to -15 degrees, and the middle one, i = 3, points straight up at -90.
				const turn = ((-165 + i * 25) * Math.PI) / 180;
				const [x, y] = [Math.cos(turn), Math.sin(turn)];
				// Long and short rays take turns. All start 138 from the centre, so they measure
				// 54 or 34; for i = 3 the ray goes from 200, 58 to 200, 4.
				const far = i % 2 ? 192 : 172;
				return line(`M${200 + 138 * x} ${196 + 138 * y}L${200 + far * x} ${196 + far * y}`, "#ffe27a", 13);
			}),
	);
	/** Held to the ear it is nearly a telephone. */
	const banana = picture(
		{ name: "banana to talk to", held: grip(0.05, 0.2) },
		100,
		170,
		() =>
			shape("M22 10L38 6Q44 20 46 34Q94 80 60 140L40 164L28 154Q48 96 18 44z", "#ffd23f") +
			line("M38 36Q74 86 42 148", "#e8a91e", 6) +
			shape("M20 8L38 4L42 20L24 24z", "#8a6a2a") +
			disc(34, 158, 8, "#6b4f22"),
	);
	// The head is painted after the handle and overlaps it from 30 to 48, so no gap shows between
	// them.
	const safetyHammer = picture(
		{ name: "safety hammer", held: grip(0, 0.3) },
		120,
		130,
		() =>
			box(48, 30, 24, 98, "#e0362f", 10) +
			box(54, 70, 12, 48, "#a8201c", 5) +
			shape("M22 16H98V48H22z", "#e0362f") +
			shape("M22 20L2 32L22 44zM98 20L118 32L98 44z", "#8d9bab"),
	);
	// Listed before the loudspeaker in the scene, so that the speaker covers the lower end of the
	// post.
	const bracket = picture(
		"bracket",
		70,
		76,
		() => box(0, 0, 70, 18, "#7f93a6", 5) + box(27, 10, 16, 66, "#95a8ba", 5),
	);
	// The same box as she holds at first, with the sign added, so that only the sign seems to
	// appear when her look changes.
	const muted = combined(loudspeakerBox(), [icon("muted-speaker", 70), 34, -26]);

	/** The sleeper has put up his feet between those who stand before him. */
	const soles = picture("bare soles", 104, 84, () =>
		[-1, 1]
			.map((side) =>
				at(
					52 + side * 25,
					46,
					shape("M-19 -14Q-20 -24 0 -24T19 -14Q19 4 13 14Q14 36 0 36T-13 14Q-19 4 -19 -14z", "#ffe0c8") +
						oval(0, -12, 14, 8, "#f5b898") +
						oval(0, 25, 9, 8, "#f5b898") +
						[0, 1, 2, 3, 4]
							.map((i) => disc(side * (i * 8.5 - 16), -30 + i * 1.6, 7 - i * 0.8, "#ffe0c8"))
							.join(""),
					1,
					side * 9,
				),
			)
			.join(""),
	);

	/** He swings with all his weight, and his feet fly into the face of whoever stands there. */
	const swings = handsOn(
		motion(1.8, { face: "laughing" }, (share, _, length) => {
			const sway = swing(share, length, 1.8);
			// Both legs get the same swing and stay 28 apart, so the feet fly together. At a sway
			// of 1 the tilt is 22 and the legs are at 44 and 72; at -1 they are 10, 32 and 60. The
			// hands aren't set here, since handsOn ties them to two points in the scene.
			return {
				up: 34,
				// His hands stay in the rings.
				tilt: 16 + sway,
				legL: 38 + 6 * sway,
				legR: 66 + 6 * sway,
				clings: true,
			};
		}),
		{ left: [-835, 403], right: [-619, 403] },
	);
	/** Where they are, and how large. In each half of the bus two or three stand in front, and the others sit or stand behind. */
	const PLACES: Readonly<Record<string, readonly [x: number, y: number, size: number]>> = {
		ren13: [-468, -112, 0.8],
		ren3: [-814, -112, 0.8],
		ren9: [-8, -112, 0.8],
		ren6: [610, -112, 0.8],
		ren7: [806, -112, 0.8],
		ren14: [-650, -25, 1.15],
		ren4: [114, -60, 0.74],
		ren8: [340, -28, 0.74],
		ren12: [-335, -250, 1.2],
		ying_xiang: [200, -262, 1.04],
		ren11: [500, -262, 0.9],
		ren1: [718, -262, 0.94],
		ren2: [0, -268, 0.86],
		ren5: [-560, -268, 1.05],
	};
	/** All others stand. */
	const SEATED = ["ren13", "ren3", "ren9", "ren6", "ren7"];
	/** In a bus! */
	const sparkler = picture(
		{ name: "lit sparkler", held: grip(0, 0.42), shines: CANDLELIGHT },
		110,
		170,
		() =>
			line("M55 62V166", "#8b94a3", 6) +
			times(12, (i) => {
				const [x, y] = [Math.cos((i * Math.PI) / 6), Math.sin((i * Math.PI) / 6)];
				const far = i % 2 ? 34 : 48;
				// Each spark starts 16 from the centre, and the disc of radius 17 painted
				// afterwards hides that inner end. For i = 0 it runs from 71, 54 to 103, 54.
				return line(`M${55 + 16 * x} ${54 + 16 * y}L${55 + far * x} ${54 + far * y}`, "#ffb627", 6);
			}) +
			disc(55, 54, 17, "#ffd84a") +
			disc(55, 54, 9, "#fffbe0"),
	);
	// The motion in the fourth place is ready made, but the fifth is a function still to be called
	// with the sixth. That sixth entry also goes to shock for the wrong motion, so it has to suit
	// both. The order of rows doesn't decide who stands in front; PLACES does. Pictures and
	// motions used here must be declared above, as the rows are evaluated at once.
	const RIDERS: readonly Rider[] = [
		[
			"ren13",
			"man-beard",
			{ top: "brown" },
			posing({ handL: [50, 60], handR: [112, 262] }, { thing: sparkler, face: "sly" }),
			sweat,
			{ thing: null, look: { hat: overHead(foam) } },
		],
		[
			"ren3",
			"man-curly-hair",
			{ top: "white", shoes: "none", knees: "ahead", legs: false },
			sleep(),
			sleep,
			{ look: { shoes: "blue" } },
		],
		["ren9", "old-man", { clothes: "tunic", top: "grey" }, ail(), greet, { thing: spittoon }],
		[
			"ren14",
			"man-red-hair",
			{ clothes: "sporty", top: "navy", shadow: false },
			swings,
			run,
			{ look: { shoes: "red", face: "happy", shadow: true } },
		],
		[
			"ren5",
			"baby",
			{ clothes: "overalls", top: "yellow", build: "small" },
			cry(),
			drink,
			{ thing: pacifier },
		],
		[
			"ren6",
			"man-bald",
			{ clothes: "suit", top: "navy", hat: overHead(gleam) },
			// He feels the draught.
			posing({ handL: [36, 60], handR: [62, 236], head: 4 }, { face: "sad", watches: "up" }),
			greet,
			{},
		],
		[
			"ren7",
			"woman",
			{ clothes: "frock", top: "purple" },
			posing({ handL: [66, 222], handR: [30, 50], lean: -8, head: -8 }, { face: "laughing", mouth: "wavy" }),
			breathe,
			{ face: "content" },
		],
		[
			"ren1",
			"child",
			{ clothes: "shirt", top: "white", build: "small" },
			posing({ handL: [52, 64], handR: [52, 64], head: -5 }, { face: "sly" }),
			breathe,
			{},
		],
		[
			"ren8",
			"woman-curly-hair",
			{ clothes: "frock", top: "green", hat: overHead(runnyNose) },
			ail(),
			greet,
			{ thing: icon("roll-of-paper", 90), look: { hat: undefined } },
		],
		[
			"ying_xiang",
			"old-woman",
			{ clothes: "sporty", top: "pink", holds: loudspeakerBox() },
			dance({ close: true }),
			dance,
			{ look: { holds: muted } },
		],
		[
			"ren4",
			"woman-white-hair",
			{ clothes: "frock", top: "orange" },
			// Her hand looks for what was there.
			posing({ handL: [16, 142], handR: [92, 176], lean: -4 }, { face: "wailing" }),
			adore,
			{ thing: null, look: { wears: goldChain() } },
		],
		[
			"ren2",
			"boy",
			{ top: "sky", build: "small", hat: overHead(glassHelmet(false)) },
			// However he pulls at it.
			posing({ handL: [112, 150], handR: [112, 150], lean: 5 }, { face: "desperate" }),
			greet,
			{ thing: null, look: { hat: undefined } },
		],
		[
			"ren12",
			"woman-blonde-hair",
			{ clothes: "suit", top: "red" },
			posing(
				{ handR: [96, 196], handL: [96, 120], lean: -9, head: -8, legR: 14 },
				{ face: "angry", watches: "left", thing: banana },
			),
			phone,
			{ face: "happy", thing: icon("mobile-phone", 90) },
		],
		[
			"ren11",
			"girl",
			{ clothes: "uniform", top: "teal", build: "small", hat: overHead(gum) },
			breathe({ face: "sly" }),
			laugh,
			{ thing: null, look: { hat: overHead(burst) } },
		],
	];

	// The small boss has neither hat nor chain in his own look; they come from these skins. The
	// hat has the same size on both heads. The skin is called lianzi, but the tray item is
	// jinlianzi.
	const SKINS: Readonly<Record<string, Parameters<typeof person>[4]>> = {
		ren1: { maozi: { hat: icon("top-hat", 190) }, lianzi: { wears: goldChain() } },
		ren6: { maozi: { hat: icon("top-hat", 190) } },
	};
	// Motions beyond the three that riders gives to everybody. Here the glass breaks while he
	// still wears it; his idle2 then has no hat. A rider without an entry is fine, since spreading
	// undefined adds nothing.
	const MORE: Readonly<Record<string, Motions>> = {
		ren2: { "4188_11": shock({ thing: null, look: { hat: overHead(glassHelmet(true)) } }) },
	};

	/** Those who sit at the back, or all before them, from the back to the front. */
	const riders = (upright: boolean) =>
		RIDERS.filter(([name]) => SEATED.includes(name) !== upright)
			.map(([name, head, look, does, better, given]) => {
				// The filter keeps a rider when being seated differs from upright: ren14 isn't in
				// SEATED, so true keeps him and false drops him. Whoever passes needs an entry in
				// PLACES, or taking it apart throws.
				const [x, y, size] = PLACES[name];
				// The seated pose comes after the look and so overrides it. The figures are sorted
				// afterwards by the order of keys in PLACES, so a later key there means further to
				// the front within the same layer.
				return person(
					name,
					head,
					{ ...look, ...(upright ? {} : ({ pose: "sits", shadow: false } as const)) },
					{ ...MORE[name], idle: does, idle2: better(given), wrong: shock(given) },
					SKINS[name],
				)
					.at(x, y)
					.scaled(size);
			})
			.sort((a, b) => Object.keys(PLACES).indexOf(`${a.name}`) - Object.keys(PLACES).indexOf(`${b.name}`));

	// The card and the opening view share x = -525, so change them together. Every says below
	// names its own speaker, who needs an entry in voices.
	return {
		row: {
			configId: 4188,
			levelName: "文明出行",
			title: "车上没一个老实的！\n送样东西，或者点一点",
			time: 180,
			tipType: "E",
		},
		card: { at: [-525, 236], width: 750 },
		...itemScene(Level4188, {
			place: carriage({ width: 1800, only: ["windows"], wall: "#bfe0e6" }),
			opensAt: [-525, 0],
			// The order is the depth, from back to front. Bench and seated riders come before the
			// dimming and are darkened by it; the bare soles come after it, as a thing of their
			// own, because the sleeper is drawn without legs. A handle's top is at 526: for the
			// held ones the middle is 526 - 76 = 450, and the ring's centre is 526 - 94 - 29 =
			// 403, the height at which swings fixes the hands.
			things: () => [
				motto("文明乘车", "blue", -380),
				HANDLES.map((x) => thing("", handle(75)).at(x, 526 - 133 / 2)),
				thing("", bench).at(0, -64),
				riders(false),
				// The light is on those who stand.
				dimmed(-60, 360, 1950),
				thing("jiao_ya", soles).at(-806, -24).scaled(1.2),
				riders(true),
				// Their rings lie round his fists.
				HELD.map((x) => thing("", handle(94)).at(x, 526 - 152 / 2)),
				thing("", bracket).at(-436, 512),
				thing("si_ji", icon("loudspeaker", 110)).at(-430, 460),
			],
			tray: { columns: 4 },
			speaker: "",
			bubbles: [
				bubble("si_ji", -430, 405, { below: true }),
				// Somebody swings before his face.
				bubble("ren3", -814, -62, { below: true }),
			],
			items: {
				mhq: {
					look: "fire-extinguisher",
					onto: "ren13",
					hint: "灭火器给手里冒火花的人",
					says: [["ren13", "咳咳咳！生日不过了，还不行吗！"]],
				},
				wazi: {
					look: "socks",
					lands: { at: [-826, 6], size: 110 },
					onto: "ren3",
					hint: "袜子给光脚的人，别让脚透气",
				},
				tandong: {
					look: spittoon,
					onto: "ren9",
					hint: "痰盂给想吐痰的大爷",
					says: [["ren9", "呸！……进了！三分！"]],
				},
				shouji: {
					look: "mobile-phone",
					onto: "ren12",
					hint: "手机给拿香蕉打电话的人",
					says: [["ren12", "喂？……妈，我刚才打的是香蕉。"]],
				},
				naizui: {
					look: pacifier,
					onto: "ren5",
					hint: "奶嘴给哭着的宝宝",
				},
				jinlianzi: {
					look: goldChain(),
					onto: "ren4",
					hint: "小老板脖子上的金链子，拖给橙裙子姑娘",
				},
				cezhi: {
					look: "roll-of-paper",
					onto: "ren8",
					hint: "卷纸给绿裙子姑娘，擦鼻涕",
					says: [["ren8", "谢谢！差一点就用你的袖子了。"]],
				},
				yinxiang: {
					by: "tap",
					anyhow: false,
					onto: "ying_xiang",
					hint: "广场舞跳到车上来了，点一下音响",
				},
				maozi: {
					look: "top-hat",
					onto: "ren6",
					hint: "小老板头上的礼帽，拖给光头",
					says: [["ren6", "我的帽子！……怎么，天黑了？"]],
				},
				anquanchui: {
					look: safetyHammer,
					onto: "ren2",
					hint: "红锤子给头卡在玻璃缸里的人",
					says: [["ren2", "地球的空气！……谁吃韭菜了？"]],
				},
				jiao: {
					by: "tap",
					anyhow: false,
					onto: "ren14",
					hint: "点一下脚在飞的人，让他落地",
				},
				paopaotang: {
					by: "tap",
					anyhow: false,
					onto: "ren11",
					hint: "点一下吹泡泡糖的小姑娘",
					says: [["ren11", "啪！……我的鼻子粘住了！"]],
				},
			},
			voices: {
				si_ji: "man",
				ren13: "man",
				ren3: "man",
				ren9: "oldMan",
				ren12: "woman",
				ren5: "baby",
				ren6: "man",
				ren1: "boy",
				ren8: "woman",
				ying_xiang: "oldWoman",
				ren4: "woman",
				ren2: "boy",
				ren14: "man",
				ren11: "girl",
			},
			lines: {
				1: ["si_ji", "各位乘客，本车……已经不想开了。"],
				9: ["si_ji", "谢谢大家！现在我宣布：……我开错路了。"],
				15: ["ying_xiang", "别砸！它又没惹你！"],
				16: ["ren2", "头都出不来，怎么听电话？"],
				17: ["ren5", "哇——！！（这是马桶吗？）"],
				18: ["ren4", "我丢的不是帽子，是脖子上的！"],
				19: ["ren9", "擦嘴？纸可接不住……"],
				20: ["ren6", "链子再粗，也挡不住风啊！"],
				21: ["ren1", "我是老板，什么都不缺！"],
				1001: effect("spray", "4188_foam"),
				1002: effect("laugh", "4188_glad"),
			},
		}),
	};
});
