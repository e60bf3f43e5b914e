/*
 * Describes a scene in which a window cleaner hangs in a gondola at the corner of a tall house and
 * answers whoever sits behind eight windows, one storey after another. The drawings are made
 * first, then a helper stacks a room, its resident and a wall for each storey, and the returned
 * object hands them to replyScene with the dialogue. Things are tied together by their names: s1
 * to s8, girl, dirt and haimian appear among the things and again in the voices, rounds, lines or
 * uses, so a renamed thing has to be renamed there too.
 */
import { Level8023 } from "../../game/subLevelCode8/Level8023";
import {
	breathe,
	cheer,
	cry,
	doll,
	eat,
	hop,
	inStance,
	laugh,
	nod,
	pictureOf,
	posing,
	runOff,
	sleep,
	sneak,
	talk,
	work,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { openSky } from "../kit/places";
import { at, box, cutTo, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bush, cloud, fanBlades, longArm, signboard } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { animal, person } from "../scene/people";
import { listening, pricksEars } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { group, type Thing, thing } from "../scene/thing";
import { item } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * Two coordinate systems meet here. Inside a picture y grows downward from the top left corner, as
 * in SVG paths, while in the scene y grows upward, so lower storeys have ever smaller y. Things
 * later in a list are painted over earlier ones, which is why the girl stands between the ropes
 * and the gondola, and the eaves come after both.
 */
export default level(Level8023, () => {
	// Fills the plain face of both kinds of wall. The bricks, ledges and corner strip carry their
	// own shades of it, so a new tone here has to be matched there by hand.
	const WALL = "#dc9a74";
	// Serves both as the height of a wall picture and as the distance from one storey to the next,
	// so the walls meet without a gap. The fixed offsets fit 800: storey 1 has its centre at 110 -
	// 800 = -690 and its top at -290, just where the top wall, 800 * 0.925 = 740 high around y 80,
	// ends.
	const STOREY = 800;
	// Measured inside the wall picture, not in the scene. Its middle is x 400 + 190 = 590 and y
	// 190 + 210 = 400, which is 140 to the right of the middle of a picture 900 wide and exactly
	// halfway down a storey. The 140 in the storey helper comes from this, so moving the opening
	// means changing that number as well.
	const OPENING = { x: 400, y: 190, width: 380, height: 420 };
	// Short names for the window's corner and size. The wall, the room behind it and the dirt on
	// the pane take their measures from these, so they stay in step when the window is resized.
	const { x: LEFT, y: TOP, width: WIDE, height: HIGH } = OPENING;
	/** Where the house ends: she hangs at its corner. */
	const EDGE = 318;
	/** So deep is it below her: the town, and a street with cars like crumbs. */
	const depths = picture(
		"town far below",
		900,
		1700,
		() =>
			markup(openSky({ width: 900, lowSky: 60, only: [] })) +
			// Hills in the haze, then roofs, the larger the nearer.
			shape("M0 700Q120 640 240 690T480 670T900 690V1700H0z", "#a9cfe0") +
			shape("M0 740Q200 700 420 738T900 730V1700H0z", "#9ccf9f") +
			times(11, (row) =>
				times(9, (i) => {
					// Grows from 26 in the farthest row to 116 in the nearest, and the other
					// measures of a house are fractions of it. Rows are painted from far to near,
					// so a nearer house covers the foot of the one behind.
					const size = 26 + row * 9;
					// Odd rows move sideways by 0.8 of a house, so that their roofs show in the
					// gaps of the row before. The fifth house of an even row stays at x 290, close
					// to the far end of the road, and the others spread out from there as size
					// grows. The square term widens the steps between rows: y is 752, 786 and 828
					// for the first three and 1452 for the last.
					const [x, y] = [
						(i - 4) * size * 1.75 + 290 + (row % 2) * size * 0.8,
						752 + row * row * 4 + row * 30,
					];
					// A step to the right changes the index by 3 and a step to the next row by 1,
					// so neighbours never share a colour: row 0 starts 0, 3, 2, 1. The remainder
					// stays within the four entries, so the empty string merely satisfies the
					// type.
					const roof = ["#e98a6b", "#f2b76a", "#7fb0cf", "#d97f86"][(i * 3 + row) % 4] ?? "";
					return (
						box(x - size / 2, y, size, size * 0.72, "#fff3de") +
						box(x + size * 0.14, y, size * 0.36, size * 0.72, "#e3cdb6") +
						shape(
							`M${x - size * 0.6} ${y + 2}L${x - size * 0.3} ${y - size * 0.42}H${x + size * 0.3}L${x + size * 0.6} ${y + 2}z`,
							roof,
						)
					);
				}),
			) +
			shape("M262 740H274L209 1700H-84z", "#8a8f9c") +
			line("M268 744L62 1700", "#f4f0e4", 3) +
			[
				[262, 790, 7, "#e5483f"],
				[250, 850, 10, "#ffd23e"],
				[214, 890, 13, "#3f8fe0"],
				[222, 964, 17, "#ffffff"],
				[176, 1010, 20, "#e5483f"],
			]
				.map(([x, y, size, color]) => box(+x!, +y!, +size!, +size! * 1.5, `${color}`, 4))
				.join(""),
	);
	/** What one sees of an air conditioner from outside, on its two brackets. */
	const outdoorUnit =
		line("M34 104V116H20M156 104V116H170", "#8b95a3", 7) +
		box(0, 0, 190, 108, "#a9b5c2", 10) +
		box(4, 3, 182, 98, "#eef2f5", 9) +
		at(14, 10, markup(fanBlades()), 0.8) +
		line("M118 28H172M118 42H172M118 56H172M118 70H172M118 84H172", "#b9c4cf", 5);
	/** A storey of the house. Whoever lives there stands behind it, and is seen through its window. */
	const storeyWall = (hasWindow: boolean) =>
		picture(`storey ${hasWindow}`, 900, STOREY, () => {
			// Takes the top left corner of a brick and keeps it off the corner strip and away from
			// the window. The margins leave room for the brick's own size of 90 by 26, for the
			// frame and for the sill below. With a window, a brick passes above it when y is under
			// 140, below it when y is over 660, and to its right when x is over 804.
			const isFree = (x: number, y: number) =>
				x > EDGE + 20 &&
				(!hasWindow || x + 110 < LEFT || x > LEFT + WIDE + 24 || y + 50 < TOP || y > TOP + HIGH + 50);
			// Becomes M400 190V610H780V190z, which runs down first and so turns the opposite way
			// to the wall's outline. Joined into one path, the two leave a hole under the nonzero
			// fill rule; drawn in the same direction, the window would be filled in. The same path
			// is stroked later as the frame.
			const opening = `M${LEFT} ${TOP}V${TOP + HIGH}H${LEFT + WIDE}V${TOP}z`;
			return (
				shape(`M${EDGE} 0H900V${STOREY}H${EDGE}z${hasWindow ? opening : ""}`, WALL) +
				times(38, (i) => {
					// Scatters the bricks the same way on each drawing, without random numbers.
					// There are 19 rows, 40 apart, and 38 tries, so two fall into each row before
					// the unsuitable ones are dropped.
					const [x, y] = [(i * 197) % 840, 24 + (i % 19) * 40];
					// For i = 2 the place is 394, 104, above the window, so the brick is drawn.
					// For i = 4 it is 788, 184, which touches the frame, so it appears only on the
					// wall without a window. For i = 5, x is 145, beyond the corner of the house,
					// and nothing is drawn on either. Each third brick is the lighter one.
					return isFree(x, y) ? box(x, y, 90, 26, i % 3 ? "#cf8a64" : "#e3a884", 4) : "";
				}) +
				box(EDGE, 0, 22, STOREY, "#b9724e") +
				box(EDGE - 10, STOREY - 16, 910 - EDGE, 16, "#c27d58") +
				box(EDGE - 10, STOREY - 20, 910 - EDGE, 7, "#ecb592") +
				(hasWindow
					? line(opening, "#fff4e2", 16) +
						box(LEFT - 44, TOP + HIGH + 22, WIDE + 88, 16, "#b9724e", 6) +
						box(LEFT - 46, TOP + HIGH - 6, WIDE + 92, 32, "#fff4e2", 6) +
						// What has moved in over each window.
						at(LEFT + 70, 62, outdoorUnit) +
						at(LEFT + 138, 2, markup(icon("dove", 76)))
					: "")
			);
		});
	// Pavement, kerb and road, from the top down. The joints fan out towards the viewer: the first
	// runs from x -40 to -100, the fourth stays upright at 410, the last goes from 860 to 920. The
	// picture is 900 high and is placed with its middle 450 below the foot of storey 8, so the
	// pavement starts right at the wall.
	const street = picture(
		"street",
		900,
		900,
		() =>
			box(0, 0, 900, 900, "#d8cfc6") +
			times(7, (i) => line(`M${i * 150 - 40} 0L${i * 170 - 100} 210`, "#c4b9ae", 4)) +
			line("M0 96H900", "#c4b9ae", 4) +
			box(0, 210, 900, 22, "#efe8e0") +
			box(0, 232, 900, 668, "#8a8f9c"),
	);
	// Builds storey i from back to front: the room, the resident, any extra things, and the wall
	// last, so that its hole frames what is behind. The room is 8 larger than the opening each
	// way, which tucks its edges under the frame. A resident takes -255 as height unless a y was
	// set before, as for the cat; an explicit 0 would count as set. Residents start hidden, while
	// extras stay visible unless hidden by the caller, as the splash is. Extras keep their own
	// offsets, measured from the middle of the window.
	const storey = (i: number, color: string, who: Thing, ...more: Thing[]): Thing[] => [
		thing(
			"",
			picture(`room ${color}`, WIDE + 8, HIGH + 8, () => box(0, 0, WIDE + 8, HIGH + 8, color)),
		).at(140, 110 - STOREY * i),
		who.at(140, (who.y ?? -255) - STOREY * i).hidden(),
		...more.map((one) => one.at((one.x ?? 0) + 140, (one.y ?? 0) - STOREY * i)),
		thing("", storeyWall(true)).at(0, 110 - STOREY * i),
	];
	/** She leans out between them. */
	const ropes = picture("ropes of the gondola", 300, 1300, () => line("M24 0V1160M276 0V1160", "#7d8797", 8));
	// Has the same size, position and scale as the ropes, so the two fit together although the
	// girl and her sponge are painted between them. The ropes end at 1160, ten below the rim at
	// 1150, and so vanish behind the basket. The hook's lowest point lands near x -281, y -24 in
	// the scene, where the handle of the pail lies; moving one means moving the other.
	const gondola = picture(
		"gondola",
		300,
		1300,
		() =>
			box(0, 1150, 300, 140, "#ffc24a", 12) +
			box(0, 1150, 300, 22, "#e0982a", 8) +
			times(5, (i) => box(26 + i * 54, 1190, 30, 80, "#f0a92f", 6)) +
			// The bucket's hook.
			line("M72 1146V1164Q72 1176 84 1174", "#5d6675", 7),
	);
	/** The edge of the roof. */
	const eaves = picture(
		"eaves",
		900,
		480,
		() =>
			// Nothing else is as high as this house.
			[
				[440, 384, 70],
				[800, 380, 96],
			]
				.map(
					([x, y, wide]) => oval(x, y, wide, 30, "#ffffff") + oval(x + 20, y - 20, wide * 0.5, 28, "#ffffff"),
				)
				.join("") +
			// Two who live up there.
			hang(icon("bird", 104), 626, 352) +
			[704, 730, 756]
				.map((x, i) => oval(x, 364 - (i % 2) * 5, 14, 18, i % 2 ? "#d9f3fb" : "#a9dff0"))
				.join("") +
			shape("M676 366Q730 384 784 366Q782 402 752 404H708Q678 402 676 366z", "#a8713f") +
			line(
				"M672 368L790 364M682 380Q730 398 780 378M694 394L770 390M684 370L712 400M776 370L744 400M724 378L736 402",
				"#7a4c28",
				4,
			) +
			line("M678 372Q730 390 786 370", "#d9a468", 4) +
			box(EDGE - 22, 400, 600, 26, "#fff4e2") +
			box(EDGE - 12, 426, 600, 34, "#c27d58") +
			times(10, (i) => box(EDGE + i * 62, 426, 26, 46, "#ecb592", 4)),
	);
	// As large as the opening and half transparent, so the old woman can be made out behind it. It
	// is an extra of storey 8, painted after her and before the wall, so the frame covers its
	// border. The blotches follow fixed multiples: the second sits at 137, 101 with a radius of
	// 36.
	const dirt = picture(
		"dirt",
		WIDE,
		HIGH,
		() =>
			box(0, 0, WIDE, HIGH, "#8a6a45aa") +
			times(12, (i) => disc(40 + ((i * 97) % 310), 40 + ((i * 61) % 340), 26 + (i % 3) * 10, "#6d4f2fcc")),
	);
	/** It hangs by its handle. */
	const pail = picture("pail on its handle", 110, 140, () =>
		[
			line("M14 66Q18 6 55 6Q92 6 96 66", "#8b97a8", 7),
			lit("#2f8fe0", (fill) => shape("M8 62H102L90 132Q55 142 20 132z", fill)),
			oval(55, 62, 48, 11, "#1f6fb8"),
			oval(55, 64, 40, 7, "#bfe9fb"),
			[30, 52, 74].map((x, i) => disc(x, 58 - (i % 2) * 6, 11, "#ffffff")).join(""),
			line("M16 92Q55 104 94 92", "#7cc0f5", 5),
		].join(""),
	);
	// Drops alternate between white and blue and have radii of 12, 21 or 30. The offset of 30
	// equals the largest radius, so none is cut at the left or top edge. The fourth, for example,
	// is blue and sits at 279, 207 with radius 12.
	const drops = picture("splash", 330, 330, () =>
		times(14, (i) =>
			disc(30 + ((i * 83) % 280), 30 + ((i * 59) % 280), 12 + (i % 3) * 9, i % 2 ? "#9fdcff" : "#ffffff"),
		),
	);
	// Common motions for the girl and for the residents other than the cat. They are spread first
	// and the special ones follow, because the later key wins: the boss gets sleep as his idle and
	// keeps say from here. Spreading this last would undo those changes.
	const moves = { idle: breathe, say: talk, ...listening, happy: nod({ length: 0.8 }) };

	/** One hand has the sponge, the other one keeps her from laughing out loud. */
	const STIFLES = { handL: [-4, 158], handR: [134, 142], lean: 5, head: 6 } as const;

	/** The boss at his desk. */
	const dozing = pictureOf(
		"boss asleep",
		inStance(doll("man-bald", { clothes: "suit", top: "navy", face: "asleep" }), {
			handL: [56, 74],
			handR: [44, 186],
			lean: -6,
			head: -14,
		}),
		340,
		470,
	);
	/** Nobody has cleaned it for years, and somebody has drawn into the dust. Where she has begun one sees who sleeps in there. */
	const dusty = picture("dusty window", 420, 400, () =>
		[
			box(0, 0, 420, 400, "#fff4e2", 10),
			cutTo(
				18,
				18,
				384,
				364,
				[
					box(18, 18, 384, 364, "#fff1cf"),
					box(18, 18, 384, 150, "#ffe3a8"),
					at(-8, 22, markup(dozing), 1.06),
					box(18, 314, 384, 70, "#b5794a"),
					box(18, 314, 384, 10, "#dba473"),
					hang(icon("potted-plant", 96), 66, 276),
					// A stack of work that nobody has done.
					...[0, 1, 2, 3].map((i) =>
						box(208 + (i % 2) * 6, 300 - i * 11, 74, 10, i % 2 ? "#fffaf0" : "#e8dcc4", 3),
					),
				].join(""),
			),
			shape(
				"M18 18V382H402V18zM24 340Q18 240 22 130Q20 40 70 40Q110 20 170 30Q250 18 300 46Q344 70 334 170Q350 270 318 340Q240 374 160 362Q60 374 24 340z",
				"#b3a284",
			),
			[
				[372, 60],
				[374, 190],
				[368, 320],
			]
				.map(([x, y], i) => disc(x, y, 15 + (i % 3) * 6, "#a3906f"))
				.join(""),
			faint(0.6, line("M46 120Q40 190 48 290M244 120Q254 200 244 300", "#ffffff", 8)),
			box(0, 376, 420, 24, "#fff4e2", 6),
		].join(""),
	);

	// Rounds go down the house in the order s1 to s8, followed by one without a speaker. A full
	// reply holds three texts: the short choice, the sentence the girl says and the resident's
	// answer. The rounds of s7 and s8 offer a single reply without an answer, and a hint that
	// points to an object instead: the pail goes to s7, the sponge to the dirty window. Both
	// objects also accept the girl as a target. Among the lines, 71 to 78 belong to s1 to s8 in
	// turn, so a resident's number is 70 plus his storey.
	return {
		row: {
			configId: 8023,
			levelName: "擦窗户的姑娘",
			title: "她在高楼外面擦窗户\n看见什么，都别说破！",
			time: 0,
			tipType: "E",
			isAi: 1,
		},
		card: { at: [10, 110], width: 730, after: 1 },
		...replyScene(Level8023, {
			place: depths,
			things: [
				group(
					"bg1",
					// It ends below the roof.
					thing("", storeyWall(false)).at(0, 80).scaled(1, 0.925),
					thing("", dusty).at(160, 156),
					thing("", signboard({ width: 380, height: 100, style: "plaque" }))
						.at(165, -105)
						.holding(words("八层大楼", 50, [340, 70])),
					// So high up is she.
					thing("", cloud({ width: 330, height: 130 })).at(-20, -214),
					thing("", cloud({ width: 260, height: 100 })).at(270, -222),
					storey(
						1,
						"#bcd4e8",
						person(
							"s1",
							"man-bald",
							{ clothes: "suit", top: "navy" },
							{ ...moves, idle: sleep, happy: cheer({ length: 0.9 }) },
						),
					),
					storey(
						2,
						"#ffe1ec",
						person(
							"s2",
							"woman",
							{ clothes: "sporty", top: "mint" },
							{ ...moves, idle: eat({ thing: icon("poultry-leg", 110) }), happy: laugh({ length: 0.9 }) },
						),
					),
					storey(
						3,
						"#e4dcc6",
						person(
							"s3",
							"man-beard",
							{ clothes: "tshirt", top: "black", build: "fat", holds: icon("yarn", 110) },
							{ ...moves, idle: work({ thing: icon("yarn", 110) }) },
						),
					),
					storey(
						4,
						"#cfe8d2",
						animal(
							"s4",
							"cat-face",
							{ size: 250 },
							{ say: talk, ...pricksEars, happy: hop({ length: 0.8 }) },
						).at(-50, -95),
						thing("", icon("laptop", 150)).at(105, -50),
					),
					storey(
						5,
						"#d9cff0",
						person(
							"s5",
							"man-juggling",
							{ clothes: "suit", top: "purple" },
							{ ...moves, happy: cheer({ length: 0.9 }) },
						),
						thing("", icon("rabbit", 120)).at(130, -60),
					),
					storey(
						6,
						"#cfe4ff",
						person(
							"s6",
							"boy",
							{ clothes: "tshirt", top: "orange", build: "small", holds: icon("video-game", 110) },
							{ ...moves, idle: work({ thing: icon("video-game", 110) }) },
						).scaled(1.25),
					),
					storey(
						7,
						"#4c5578",
						person(
							"s7",
							"ninja",
							{ clothes: "shirt", top: "black", holds: icon("money-bag", 120) },
							{ ...moves, idle: sneak, soaked: runOff({ length: 1.4 }) },
						),
						thing("splash", drops).at(0, 90).hidden(),
					),
					storey(
						8,
						"#fff0c9",
						person(
							"s8",
							"old-woman",
							{ clothes: "tunic", top: "red", pattern: "flowers" },
							{
								...moves,
								spies: talk({ thing: icon("telescope", 150), side: "left", face: "happy" }),
							},
						),
						thing("dirt", dirt).at(0, 108),
					),
					thing("", street).at(0, -290 - 450 - STOREY * 8),
					[-330, -190].map((x) => thing("", bush({ width: 230, height: 120 })).at(x, -250 - STOREY * 8)),
					// The thief didn't get far.
					person("thief", "ninja", { clothes: "shirt", top: "black" }, { idle: cry })
						.at(85, -486 - STOREY * 8)
						.scaled(0.5),
					person(
						"officer",
						"man-police-officer",
						{ clothes: "uniform", top: "navy", holds: icon("money-bag", 130) },
						{ idle: breathe },
					)
						.at(200, -486 - STOREY * 8)
						.scaled(0.5),
				),
				thing("", ropes).at(-212, 555).scaled(1.05, 1.1),
				person(
					"girl",
					"woman-construction-worker",
					{ clothes: "overalls", top: "sky", shadow: false },
					{
						...moves,
						idle: posing(STIFLES, { face: "laughing", watches: "right", carries: true }),
						say: posing(STIFLES, { face: "laughing", talks: true, carries: true }),
						wipes: posing(STIFLES, { face: "happy", carries: true }),
						cheers: cheer,
					},
				)
					.at(-212, -140)
					.scaled(1.18),
				// Before her hand: a finger takes it wherever it is seen.
				item("haimian", icon("sponge", 110)).at(-36, 186),
				thing("", gondola).at(-212, 555).scaled(1.05, 1.1),
				thing("eaves", eaves).at(0, 610),
				grabber(longArm("#ffdcbf", "smooth", "#6a9fd8")),
			],
			uses: {
				tong: { look: pail, at: [-285, -91], onto: ["s7", "girl"] },
				haimian: { onto: ["dirt", "s8", "girl"] },
			},
			voices: {
				girl: "girl",
				s1: "man",
				s2: "woman",
				s3: "man",
				s4: "animal",
				s5: "man",
				s6: "boy",
				s7: "monster",
				s8: "oldWoman",
			},
			replies: "girl",
			rounds: [
				{
					by: "s1",
					ask: "呼……啊！你看见我上班睡觉了？",
					replies: [
						["您在梦里加班", "没有！您在梦里加班！", "对！还没有加班费！"],
						["口水流了一桌", "口水流了一桌，要我擦擦吗？", "……你进来擦！"],
						["我拍下来了", "看见了，还拍了三张！", "手机给我！人也留下！"],
					],
					smile: "还拿加班费",
				},
				{
					by: "s2",
					ask: "我在减肥！这鸡腿……自己来的！",
					replies: [
						["这是第几只了？", "骨头堆成山了，这是第几只？", "第九只！你数那么清楚干吗！"],
						["它迷路了吧", "对，它迷路了，您在给它指路！", "没错！往这边走……啊呜！"],
						["您肚子知道", "您肚子最清楚！", "我肚子什么都不会说！"],
					],
					smile: "送它回家",
				},
				{
					by: "s3",
					ask: "咳！大男人织毛衣，你笑什么！",
					replies: [
						["您在练手指头", "没笑！您在练手指头的力气！", "对！每天练到袖子！"],
						["蓝色真衬您", "蓝色真衬您的胡子！", "那是给我自己织的！……糟了。"],
						["我奶奶也织", "我奶奶也这么织，还比您快！", "比我快？！让她来！"],
					],
					smile: "手指也要健身",
				},
				{
					by: "s4",
					ask: "喵？（它在用主人的电脑买鱼）",
					replies: [
						["我告诉你主人", "好呀，我告诉你主人去！", "喵！！（它合上了电脑）"],
						["帮我也买一条", "帮我也买一条，我给你钱！", "喵。（它要收跑腿费）"],
						["喵。", "喵。（我什么都没看见）", "喵～（它下单了一百条）"],
					],
					smile: "一个字就够",
				},
				{
					by: "s5",
					ask: "你在我背后！兔子藏哪儿，看见了？",
					replies: [
						["在您裤腿里", "看见了，在您裤腿里！", "嘘！台下还有人呢！"],
						["您帽子是漏的", "您的帽子，底下是漏的！", "我三十年的秘密啊！"],
						["我看见了奇迹", "我只看见了……奇迹！", "好！送你一张票！"],
					],
					smile: "兔子也鼓掌",
				},
				{
					by: "s6",
					ask: "姐姐，别告诉我妈我在打游戏！",
					replies: [
						["她就在你后面", "不用告诉，她就在你后面。", "啊——！妈！"],
						["带我一个", "带我一个，我打得可好了！", "那你进来，替我写作业！"],
						["你在算数学", "我看见你在算数学，算得满头汗！", "对！二加二……等于通关！"],
					],
					smile: "打怪也得算",
				},
				{
					by: "s7",
					ask: "嘿嘿，我是来搬家的。你看见什么了？",
					replies: [["什么也没看见", "我什么也没看见！"]],
					hint: "旁边的水桶，拖给窗里的小偷",
				},
				{
					by: "s8",
					ask: "姑娘，我这扇窗，你擦干净了吗？",
					replies: [["擦干净了", "擦干净了！"]],
					hint: "手里的海绵，拖到脏窗户上擦一擦",
				},
				{ replies: [["擦干净了", "擦干净了！"]], smile: "这回是真的" },
			],
			lines: {
				1: ["girl", "噗……老板睡着了！"],
				80: ["s8", "真亮！这下，对面的热闹全看得见！"],
				49: ["s7", "哎呀！我的地还没拖，我先走了！"],
				71: ["s1", "进来！替我开会！"],
				72: ["s2", "进来！帮我把骨头藏好！"],
				73: ["s3", "进来！给我缠毛线！"],
				74: ["s4", "喵！（它要你进去铲屎）"],
				75: ["s5", "进来！我正缺一只兔子！"],
				76: ["s6", "进来！帮我挡住我妈！"],
				77: ["s7", "没看见？那帮我抬冰箱！"],
				78: ["s8", "骗人！进来帮我擦地板！"],
				1001: effect("splash", "8023_splash"),
				1002: effect("brush", "8023_brush"),
			},
		}),
	};
});
