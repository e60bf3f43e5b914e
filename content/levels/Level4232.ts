/*
 * Describes a sinking island from which eight people leave one after another, with the things they
 * may use for it. One list of people feeds the scene: a place in that list, counted from one,
 * becomes a person's name, picks the pose in which he waits, and is what the items accept as a
 * target. The drawings are made first, the palm out of leaves that are computed point by point.
 * The scene, its items and its spoken lines then go through itemScene into the object given back
 * to level. Some items are dragged, while others answer to a tap or an upward swipe, and these
 * share their names with things or areas of the scene.
 */
import { Level4232 } from "../../game/subLevelCode4/Level4232";
import {
	cheer,
	eat,
	type HeadName,
	type Look,
	motion,
	posing,
	pull,
	shock,
	swim,
	walk,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { across } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { sea } from "../kit/places";
import {
	at,
	box,
	dark,
	disc,
	dots,
	drawing,
	faint,
	hang,
	light,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { stockings } from "../kit/things";
import { wornBuoy } from "../kit/things/wornBuoy";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { inTwoRows } from "../scene/queue";
import { area, group, type Thing, thing } from "../scene/thing";

/**
 * The drawing functions handed to picture may mention other constants, which need to exist by the
 * time they are run. Whatever is passed directly, such as around or onHead among the items, must
 * already stand above its use.
 */
export default level(Level4232, () => {
	// The order matters. Entry i becomes the person named i + 1, takes pose IN_NEED[i] and has the
	// voice listed under i + 1 in the cast: the pilot is entry 1, so she is "2" and speaks with a
	// woman's voice. Whoever adds a person has to extend those two lists as well, or the newcomer
	// gets no idle pose and no voice there.
	const STRANDED: readonly (readonly [head: HeadName, look: Look])[] = [
		["man-bald", { clothes: "trunks", top: "red" }],
		["woman-pilot", { clothes: "uniform", top: "navy" }],
		["woman-curly-hair", { clothes: "frock", top: "yellow" }],
		["man-red-hair", { clothes: "shirt", top: "green" }],
		["old-woman", { clothes: "robe", top: "purple" }],
		["boy", { clothes: "trunks", top: "blue", build: "small" }],
		["man-beard", { clothes: "sporty", top: "orange" }],
		["woman-blonde-hair", { clothes: "suit", top: "pink" }],
	];

	/** Somebody sits in it, or on it: it covers his legs. */
	const around = (what: IconName, size: number) =>
		picture(`${what} around the legs`, size, size + 160, () => at(0, 160, markup(icon(what, size))));

	// Drawn along the diagonal, with the grip at the lower left, at right angles to the shaft, and
	// the blade at the upper right. The suitcase boat uses the same drawing at twice the size and
	// turned by 90 degrees, which brings the blade down towards the water.
	const oar = picture(
		"oar",
		92,
		92,
		() =>
			line("M16 76L62 30", "#b5743f", 9) +
			shape("M54 38Q52 14 78 6Q92 4 88 18Q80 42 54 38z", "#d99a5b") +
			line("M64 28L80 13", "#b5743f", 5) +
			line("M10 70L22 82", "#8a5328", 9),
	);

	/** Its wings are up, with their black tips. */
	const gull = picture(
		"gull",
		124,
		104,
		() =>
			shape("M56 62Q46 24 10 8Q18 42 38 66z", "#c3cddf") +
			shape("M10 8Q13 24 21 38L35 26Q24 15 10 8z", "#2f3648") +
			shape("M6 84L22 70Q46 56 82 60Q94 48 108 58Q108 76 88 82Q54 94 26 84z", "#8f9db8") +
			shape("M13 81L26 72Q48 60 84 63Q95 53 105 61Q104 74 86 79Q54 90 28 80z", "#ffffff") +
			shape("M48 66Q60 22 112 4Q100 44 76 68z", "#9fadc8") +
			shape("M112 4Q92 10 78 22L98 34Q107 20 112 4z", "#2f3648") +
			shape("M106 58L123 66L105 69z", "#ff9f2e") +
			disc(97, 62, 3.4, "#2b2b33"),
	);
	// One blade is drawn upwards from the point 0 0 and repeated at turn, turn + 120 and turn +
	// 240 degrees. It has to be drawn round that point, since the turning is done about it; the
	// caller then moves the whole to where the hub is.
	const blades = (turn: number) =>
		times(3, (i) =>
			at(0, 0, shape("M-7 -8Q-24 -34 -15 -48Q2 -58 13 -42Q18 -24 7 -8z", "#f0665a"), 1, turn + i * 120),
		);
	// The hub comes after the blades and covers their inner ends, which start about 11 from the
	// centre, inside its radius of 13. It sits at y 60, below the middle of 110, because one blade
	// points straight up while the other two slant down and reach less far.
	const propeller = picture(
		"propeller",
		110,
		110,
		() => at(55, 60, blades(0)) + disc(55, 60, 13, "#33415c") + disc(52, 57, 5, "#a9b6cd"),
	);
	/** It stands on her head, and turns. */
	const onHead = picture(
		"propeller on a head",
		250,
		84,
		() =>
			box(119, 26, 12, 58, "#33415c", 5) +
			shape("M125 28Q60 2 6 20Q20 38 125 34zM125 28Q190 2 244 20Q230 38 125 34z", "#f0665a") +
			disc(125, 28, 12, "#33415c"),
	);
	/** On a pole, so that it can be stuck into the sand. */
	const flag = picture(
		"pirates' flag on its pole",
		110,
		130,
		() =>
			line("M16 8V126", "#a8703c", 9) +
			disc(16, 8, 8, "#ffcf4a") +
			at(12, 2, markup(icon("pirate-flag", 96))),
	);

	/** Below the arms of somebody so small. */
	const roundWaist = picture("lifebelt below the arms", 270, 230, () => hang(wornBuoy(), 135, 170));

	/** It lies on its side, and he sits in it. */
	const suitcaseBoat = picture("suitcase as a boat", 320, 440, () =>
		[at(275, 210, markup(icon("luggage", 230)), 1, 90), at(196, 176, markup(oar), 2, 90)].join(""),
	);

	/** From where it grows to its tip: it bends down, and its lower edge is feathered. */
	const frond = (x: number, y: number, color: string) => {
		// The point that bends the leaf lies halfway out and above the crown; y grows downwards,
		// so less is higher. A tip below the crown does not pull it down, as Math.min counts such
		// a y as 0. For a tip at 330 50 it is 165 and 0 - 118.8 - 30 = -148.8.
		const [bendX, bendY] = [x * 0.5, Math.min(y, 0) * 0.62 - Math.abs(x) * 0.36 - 30];
		// Ten points along the middle of the leaf, from the crown to the tip; both edges and the
		// rib are derived from them.
		const along = Array.from({ length: 10 }, (_, i) => {
			// Ten points have nine gaps between them: dividing by 9 gives exactly 0 at the crown
			// and 1 at the tip.
			const t = i / 9;
			// A quadratic Bézier curve whose first term drops out because it starts at 0 0. Since
			// bendX is half of x, the points advance evenly sideways: for the tip 330 50, the one
			// at t = 1/3 is at x 110 and y about -61.
			return [2 * t * (1 - t) * bendX + t * t * x, 2 * t * (1 - t) * bendY + t * t * y] as const;
		});
		// Width of the leaf at point i: about 11 at the crown, nearly 40 at i = 5 and 25 at the
		// tip. The shift of 1.2 and the divisor 13 keep the sine above 0 for all ten points, so
		// neither end shrinks to nothing.
		const wide = (i: number) => 40 * Math.sin((Math.PI * (i + 1.2)) / 13);
		// The upper edge runs half the width above the middle, from the crown to the tip. Its
		// pieces all begin with L, so a path needs a starting point in front of them.
		const upper = along.map(([px, py], i) => `L${Math.round(px)} ${Math.round(py - wide(i) * 0.5)}`).join("");
		// Each point gives two corners here, the end of a feather and the notch beside it. The
		// list is reversed so that this edge runs from the tip back to the crown, where the upper
		// edge takes over; in the same direction, the outline would cross itself.
		const lower = along
			.map(([px, py], i) => {
				// Feathers lean 16 towards the tip, to the left on a leaf that grows left. For x =
				// 0 Math.sign would give 0 and no lean, so 1 stands in and they lean to the right.
				const out = Math.sign(x || 1) * 16;
				// The feather hangs 1.7 widths below the middle and the notch 0.8: at i = 5 that
				// is about 68 and 32.
				return `L${Math.round(px + out)} ${Math.round(py + wide(i) * 1.7)}L${Math.round(px)} ${Math.round(py + wide(i) * 0.8)}`;
			})
			.reverse()
			.join("");
		// The first point starts the path with M and the others go on with L. The lit half below
		// takes this text apart again at every L, so it must stay in this form.
		const spine = along.map(([px, py], i) => `${i ? "L" : "M"}${Math.round(px)} ${Math.round(py)}`).join("");
		// Three layers, from back to front. The whole leaf comes first in a darker shade, and the
		// replacement lets its outline begin at the first corner of the lower edge instead of at
		// the crown. The upper half follows in the full colour, out along the upper edge and back
		// along the middle, for which the points of spine are turned round. The pale rib is last
		// and covers the seam between the two.
		return (
			shape(`M0 0${lower.replace(/^L/, "L")}${upper}z`.replace("M0 0L", "M"), dark(color, 0.16)) +
			shape(
				`M0 -4${upper}${spine
					.slice(1)
					.split("L")
					.reverse()
					.map((at) => `L${at}`)
					.join("")}z`,
				color,
			) +
			line(spine, light(color, 0.4), 5)
		);
	};
	/** All its leaves grow from one crown, those behind in the shade; it leans a little. */
	const palm = drawing("palm with a full crown", 760, 860, () =>
		at(
			380,
			250,
			[
				[-250, -60, "#3c8a4a"],
				[250, -70, "#3c8a4a"],
				[-90, -170, "#43944f"],
				[110, -175, "#43944f"],
			]
				.map(([x, y, color]) => frond(x as number, y as number, `${color}`))
				.join("") +
				across(
					[
						[0, "#b98352"],
						[0.4, "#a06a42"],
						[1, "#6f4428"],
					],
					(fill) => shape("M-26 0Q-46 260 -66 590Q-20 610 36 590Q10 300 28 0z", fill),
				) +
				line(
					times(11, (i) => `M${-30 - i * 3} ${50 + i * 48}q30 14 ${58 + i * 2} 0`),
					"#7a4c2e",
					6,
				) +
				[
					[-330, 60, "#4fa557"],
					[330, 50, "#4fa557"],
					[-230, 150, "#5bb461"],
					[240, 140, "#5bb461"],
				]
					.map(([x, y, color]) => frond(x as number, y as number, `${color}`))
					.join("") +
				[
					[-34, 34, "#7d4f30"],
					[34, 38, "#6f4428"],
					[0, 52, "#8f5c38"],
				]
					.map(
						([x, y, color]) =>
							disc(x as number, y as number, 31, `${color}`) +
							disc((x as number) - 9, (y as number) - 10, 8, "#b98358"),
					)
					.join(""),
		),
	);

	/** What the island really is. */
	const whale = picture(
		"whale below the sand",
		760,
		630,
		() =>
			// Its tail stands up behind the island.
			shape("M560 400Q612 300 612 150H668Q668 310 690 430z", "#4d7fb8") +
			shape("M640 176Q560 170 520 70Q604 62 640 118Q676 62 760 70Q720 170 640 176z", "#5b8fca") +
			oval(380, 470, 376, 158, "#4d7fb8") +
			oval(380, 546, 280, 78, "#cfe4f5") +
			[236, 524].map((x) => disc(x, 476, 28, "#ffffff") + disc(x + 4, 482, 14, "#26354a")).join("") +
			line("M320 526Q380 562 440 526", "#26354a", 9),
	);
	// Broad blue jets with thin pale ones over them, and then foam that hides where they start.
	// The drops stand in pairs mirrored about x 130, the middle of the picture: 22 and 238, 52 and
	// 208.
	const spout = picture(
		"spout of a whale",
		260,
		240,
		() =>
			line("M130 236V70M130 90Q126 20 70 26T24 96M130 90Q134 20 190 26T236 96", "#8fd6f5", 22) +
			line("M130 230V76M126 70Q116 34 78 38M134 70Q144 34 182 38", "#e8f8ff", 7) +
			// It breaks out of the sand.
			[104, 130, 156].map((x, i) => oval(x, i % 2 ? 230 : 233, 17, 9, "#e8f8ff")).join("") +
			dots("#8fd6f5", 10, [
				[22, 130],
				[238, 130],
				[52, 158],
				[208, 158],
			]),
	);

	/** Each of them sees the water rise in his own way, round the pilot who gives the orders. */
	const IN_NEED = [
		posing(
			{ handL: [48, 182], handR: [72, 42], lean: -3, head: -3 },
			{ face: "desperate", watches: "down left" },
		),
		posing({ handL: [70, 42], handR: [112, 246], head: 3 }, { face: "alarmed", watches: "down left" }),
		posing(
			{ handL: [88, 34], handR: [88, 34], lean: 3, head: 6, legL: -14 },
			{ face: "scared", watches: "down" },
		),
		posing({ handL: [72, 42], handR: [150, 130], lean: -6 }, { face: "alarmed", watches: "right" }),
		posing({ handL: [52, 174], handR: [52, 174], lean: 4 }, { face: "shocked", watches: "down right" }),
		posing({ handL: [-22, 76], handR: [20, 166], lean: -4 }, { face: "scared", watches: "down right" }),
		posing(
			{ handL: [60, 16], handR: [112, 44], lean: 5, head: 5 },
			{ face: "alarmed", watches: "down right" },
		),
		posing({ handL: [30, 120], handR: [30, 120], lean: -7, head: -5 }, { face: "crying" }),
	];

	/** Somebody waits for the water, too: its mouth is seen when it leaps. */
	const shark = picture(
		"shark that waits",
		210,
		284,
		() =>
			shape("M84 70Q92 22 144 0Q134 40 150 84z", "#4d6078") +
			shape("M10 220Q6 130 62 82Q105 50 148 82Q204 130 200 220Q190 282 105 282Q20 282 10 220z", "#6d829c") +
			shape(
				"M30 222Q34 176 64 164Q105 146 146 164Q176 176 180 222Q166 270 105 270Q44 270 30 222z",
				"#e6ecf2",
			) +
			shape("M44 200Q105 140 166 200Q164 258 105 260Q46 258 44 200z", "#8e2d3c") +
			times(5, (i) => shape(`M${56 + i * 20} ${190 - 5 * (2 - Math.abs(i - 2))}h18l-9 22z`, "#ffffff")) +
			times(4, (i) => shape(`M${68 + i * 19} 252h17l-8 -18z`, "#ffffff")) +
			[68, 142].map((x) => disc(x, 120, 20, "#ffffff") + disc(x + 6, 113, 10, "#26354a")).join("") +
			line("M44 96L84 106M166 96L126 106", "#4d6078", 9),
	);
	// A slow bob of 7 up and 7 down. The sine is 0 at share 0 and again at share 1, so one round
	// joins the next without a jump; at a quarter it is at +7, at three quarters at -7.
	const lurks = motion(3, {}, (share) => ({ up: 7 * Math.sin(share * 2 * Math.PI) }));

	/** The water is at their toes. */
	const surf = picture(
		"surf",
		900,
		260,
		() =>
			// A tongue of it runs up the sand between them.
			faint(
				0.8,
				shape(
					"M0 20Q70 0 140 40T270 74Q330 84 380 40T520 34Q600 70 680 66T800 24Q850 6 900 16V260H0z",
					"#3fa6d2",
				),
			) +
			line("M0 20Q70 0 140 40T270 74Q330 84 380 40T520 34Q600 70 680 66T800 24Q850 6 900 16", "#f2fcff", 12) +
			line("M20 62Q90 50 150 86T290 112Q350 112 400 82T540 84Q620 112 700 104T840 66", "#bfeaf8", 7) +
			line("M90 134q40 -12 80 0M330 146q44 -12 88 0M620 140q40 -12 80 0", "#c9effb", 6),
	);

	/** There the ring hangs on a leaf of the palm. */
	const ON_THE_LEAF = [70, 390] as const;

	/** The palm tree grows out of it. */
	const mound = picture("mound of sand", 190, 70, () =>
		shape("M0 56Q40 0 95 0T190 56Q95 84 0 56z", "#ffe9bd"),
	);

	// The telephone is drawn first and the cloth over it. It is 56 high and the cloth begins at y
	// 36, so 36 of it show and the lower 20 are hidden.
	const pocket = picture(
		"pocket with a telephone",
		76,
		92,
		() =>
			at(10, 0, markup(icon("mobile-phone", 56))) +
			box(4, 36, 68, 54, "#e8608c", 10) +
			box(4, 36, 68, 10, "#c94873", 5),
	);

	/** The screen of the telephone, with the one service that comes this far. */
	const screen = picture(
		"telephone with an app",
		190,
		300,
		() =>
			box(0, 0, 190, 300, "#33415c", 26) +
			box(12, 16, 166, 262, "#eaf6ff", 12) +
			box(40, 70, 110, 110, "#ffcf4a", 26) +
			at(53, 82, markup(icon("motor-scooter", 84))) +
			at(53, 186, markup(icon("backhand-index-pointing-up", 70))),
	);

	/** Whoever is next stands in front of the others: the thing is for him, whoever gets it. */
	const queue = (people: readonly Thing[]) => [
		...inTwoRows(people, [262, -232], -75, 142).filter((one) => one.name !== "1"),
		people[0].at(270, -252).scaled(0.92),
	];

	// Items without an onto of their own rely on the list below, which names all eight people. The
	// cloud is meant for the shark instead, and the stockings add the two areas of the palm to the
	// people. Both entries for the swimming ring share one look and one place on the leaf, but
	// differ in what is played and said. The way out for the last one is a chain of things hidden
	// at first: pocket, telephone, screen, scooter.
	return {
		row: {
			configId: 4232,
			levelName: "荒岛八个人",
			title: "小岛快被淹了！帮大家一个一个离开",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
			isAi: 1,
		},
		card: { at: [0, 20], width: 620 },
		...itemScene(Level4232, {
			place: sea({ seed: 4, only: [] }),
			// The order is from back to front: the whale before the sand that covers it, the
			// people before the surf at their feet. Whale, sand, palm, spout and backpack are in
			// one group, "dao", to be handled together. The two areas give the palm names that can
			// be tapped or used as targets. In each person, acts("") is spread first, so the idle,
			// leaves, fears and walks written after it win over entries of the same name.
			things: (acts) => [
				banner("欢迎度假", 170, 680),
				group(
					"dao",
					thing("jing_yu", whale).at(0, -240).hidden(),
					thing(
						"",
						picture(
							"sand bank",
							760,
							280,
							// Flat above: even whoever is at its edge stands on it.
							() =>
								shape("M6 140Q10 8 90 8H670Q750 8 754 140Q730 272 380 272T6 140z", "#f6dca0") +
								shape("M40 122Q44 24 110 24H650Q716 24 720 122Q690 220 380 220T40 122z", "#ffe9bd"),
						),
					)
						.at(0, -192)
						.scaled(1.16, 1),
					thing("", palm).at(-190, 208).scaled(1, 0.94),
					thing("", mound).at(-218, -160),
					thing("pen_quan", spout).at(60, 5).hidden(),
					thing("beibao", icon("backpack", 120)).at(-312, -205),
				),
				// What is seen of it above their heads.
				area("trunk", -196, 280, 120, 150),
				area("leaves", -190, 400, 440, 160),
				...queue(
					STRANDED.map(([head, look], i) =>
						person(`${i + 1}`, head, look, {
							...acts(""),
							idle: IN_NEED[i],
							leaves: cheer(),
							fears: shock(),
							walks: walk(),
						}).scaled(0.74),
					),
				),
				moving("yu1", shark, { idle: lurks }).at(176, -357).scaled(0.9),
				thing("surf", surf).at(0, -297),
				thing("koudai", pocket).at(266, -205).scaled(0.66).hidden(),
				thing("shouji", flat(icon("mobile-phone", 130), 70))
					.at(112, -160)
					.hidden(),
				thing("dravo", screen).at(20, 40).hidden(),
				thing("paotui", icon("motor-scooter", 150)).at(95, -190).hidden(),
			],
			tray: { columns: 6, cell: 100 },
			onto: STRANDED.map((_, i) => `${i + 1}`),
			speaker: "1",
			items: {
				beibao: { by: "up" },
				yun: {
					look: icon("cloud-with-lightning", 170),
					at: [240, 440],
					onto: "yu1",
					lands: { at: [190, 20], size: 200 },
				},
				koudai: { by: "up" },
				shouji: { by: "tap" },
				trunk: { by: "tap" },
				leaves: { by: "tap" },
				dravo: { by: "tap" },
				qiqiu: { look: "balloon", hint: "气球给最前面的人，抓紧线", says: "飞啦！……生日剩的气球，没白留！" },
				haiou: { look: gull, hint: "海鸥给最前面的人，抓稳", says: "麻烦抓稳！我不是鱼，不是鱼！" },
				hongshu: {
					look: "roasted-sweet-potato",
					at: [-306, -170],
					plays: eat,
					hint: "背包往上划开，烤红薯给最前面的人",
					says: "吃了三斤！后面的人，请让一让——噗！",
				},
				luoxuanjiang: {
					look: propeller,
					plays: cheer({ look: { hat: onHead }, thing: null }),
					hint: "螺旋桨给最前面的人，戴头上",
					says: "转起来了！晕，晕，晕……",
				},
				siwa: {
					look: stockings(),
					// They are tied to the tree.
					onto: ["trunk", "leaves", ...STRANDED.map((_, i) => `${i + 1}`)],
					plays: pull,
					hint: "黑丝袜给最前面的人，弹力很好",
					says: "拉紧，再拉紧……我走啦！嗖——！",
				},
				youyongquan: {
					look: "ring-buoy",
					at: ON_THE_LEAF,
					plays: swim({ look: { wears: roundWaist } }),
					hint: "乌云拖到鲨鱼头上，再把游泳圈给最前面的人",
					says: "有鸭子的那种吗？没有？……好吧。",
				},
				chuanjiang: {
					look: oar,
					plays: cheer({ look: { wears: suitcaseBoat } }),
					hint: "船桨给最前面的人，用力划",
					says: "有桨就行！船？我有行李箱！",
				},
				paotui: {
					by: "tap",
					plays: cheer({ look: { wears: around("motor-scooter", 230) } }),
					hint: "剩一个人时，口袋往上划，再依次点手机、屏幕、摩托车",
					says: "喂，跑腿吗？我要寄一个……我。",
				},
				qigan: { look: flag, says: "插面旗求救！……船怎么全吓跑了？！" },
				youyongquanLose: {
					look: "ring-buoy",
					at: ON_THE_LEAF,
					plays: shock({ look: { wears: roundWaist } }),
					says: "我的圈！……它当甜甜圈吃了！",
				},
			},
			voices: { "1": "man", "2": "woman" },
			cast: {
				"1": { 1: "man", 2: "woman", 3: "woman", 4: "man", 5: "oldWoman", 6: "boy", 7: "man", 8: "woman" },
			},
			lines: {
				1: ["2", "水又涨了！排好队，最前头的先走！"],
				11: ["", "人都走了。小岛松了口气：总算能翻个身了！"],
				17: ["1", "骷髅旗？哪条船见了敢靠过来！"],
				19: ["1", "要是有把大弹弓，把我弹过去……"],
				18: ["1", "水里那位，正等着我下水呢！"],
				20: ["1", "树太硬！光拉它，弹不走人！"],
				22: ["1", "树弹走过一个了，让它歇歇！"],
				21: ["1", "别喂它！它就等我们下水呢！"],
				23: ["1", "还下雨？水还不够多吗！"],
				16: ["1", "就剩我了……咦，我兜里有什么？"],
				12: effect("wind", "4232_gas"),
				13: effect("wind", "4232_turns"),
				14: effect("spring", "4232_shot"),
				24: effect("thunder", "4232_cloud"),
			},
		}),
	};
});
