/*
 * Builds a make-over level as data: path strings become pictures, pictures become named things,
 * and barScene takes them with the items, voices and lines. The drawings in growth turn into
 * things through grown, and their names come back in the items, where a tool names what goes from
 * the man and what comes onto him. One tool often brings what a later one removes, as the shaving
 * foam does for the razor, so the chain depends on these names matching.
 */
import type { Picture } from "../../engine";
import { Level4114, TOOLS_4114 } from "../../game/subLevelCode4/Level4114";
import { adore, posing, wave } from "../kit/figures";
import { across, fading, glow, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { beach, restaurant } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import {
	bathPuff,
	browPencil,
	browRazor,
	compact,
	cottonPads,
	hairWax,
	lipBalm,
	noseStrip,
	noseTrimmer,
	roundTable,
	shavingFoam,
	sheetMask,
} from "../kit/things";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { faceBubble, nearFace, onFace, shoulders } from "../scene/nearFace";
import { person } from "../scene/people";
import { hide, later } from "../scene/steps";
import { group, Thing, thing } from "../scene/thing";
import { words } from "../scene/words";
import { toolItems, worker } from "../scene/worker";

/**
 * Two systems of units meet in here: drawings on the head have their middle at x 16, those on the
 * shoulders at x 350. The order of the constants matters as well, since grown runs its map at once
 * and needs growth, grownLater and TILT above it.
 */
export default level(Level4114, () => {
	const HAIR_COLOR = "#3a2a2a";
	/** In another colour, and so much thicker than the ones he has: these lie below. */
	const browsLike = (color: string, thicker: number) =>
		[-1, 1]
			.map((side) => {
				// The side mirrors the x values only. The ends lie 2.2 and 7.2 from the middle, so
				// after the move by 16 the brows run from 8.8 to 13.8 and from 18.2 to 23.2.
				const brow = `M${side * 2.2} -4.5Q${side * 2.2} -5.4 ${side * 2.9} -5.4Q${side * 4.9} -6.3 ${side * 7.2} -4.3Q${side * 4.9} -4.4 ${side * 2.9} -3.5Q${side * 2.2} -3.5 ${side * 2.2} -4.5z`;
				// Since y grows downwards, the brow on the right lies 0.35 higher. Half of a
				// stroke lies outside its path: a width of 0.9 in the same colour makes the brow
				// 0.45 fatter all round.
				return at(16, side > 0 ? 17.65 : 18, shape(brow, color) + line(brow, color, thicker));
			})
			.join("");
	/** What grows, drips or lies on the face, in the units of the head. */
	const growth = {
		// The sun has been everywhere that nothing grew.
		uneven: () =>
			fading(
				[
					[0, "#b4633a", 0.5],
					[1, "#b4633a", 0.3],
				],
				(fill) =>
					shape(
						"M8.4 11.6Q12 9.4 17 10.6Q18.4 13 14.6 13.4Q10 14 8.4 11.6zM7.6 18.6Q10.4 18 13 20Q13.4 22.6 10 22.8Q7.8 21.4 7.6 18.6zM19.6 20.6Q22 18.4 24.6 19Q24.4 22 22.4 23.6Q19.8 23.4 19.6 20.6zM13 27.6Q16 26.6 18.6 28Q17 29.6 14.4 29.2z",
						fill,
					),
			),
		// As dry as a beach: it flakes.
		dry: () =>
			line(
				"M9 19.4l1.2 1l-.4 1.3l1.6 .9M10.2 20.4l1.6 -.5M22.8 19l-1.4 1.1l.5 1.4l-1.6 1M21.4 20.1l-1.5 -.6M11 11.2l1.4 1l1.2 -.6l1 1.1M19 11.6l1.2 .8l1.3 -.8M14 28l1.2 .8l1.4 -.6l1 .9",
				"#fff4e0",
				0.3,
			) +
			line(
				"M9.2 19.7l1.2 1l-.4 1.3l1.6 .9M22.6 19.3l-1.4 1.1l.5 1.4l-1.6 1M11.2 11.5l1.4 1l1.2 -.6l1 1.1M14.2 28.3l1.2 .8l1.4 -.6",
				"#8a4a2c",
				0.16,
			),
		// Shift and scale belong together: 2 + 16 * 0.875 is 16 again, so the hair stays centred,
		// and changing one means changing the other. The rows of leaves mix numbers with a colour,
		// which the type checker sees as string or number, hence the Number calls; the values stay
		// as they are.
		mane: () =>
			at(
				2,
				2.4,
				// Ten years without a comb: each lock falls as it likes.
				lit(HAIR_COLOR, (fill) =>
					shape(
						"M4 28Q1.6 27 2.4 23.6Q-2 24.4 0 19Q-4.4 16 -0.8 11.6Q-3.4 5.6 2.4 4.4Q2.6 -1.6 8.6 0Q11.6 -3.8 16 -1.6Q21.4 -4 24 -0.4Q30 -1.8 30.4 4Q35.4 6 33.4 11.6Q34.8 16.4 32.6 19.4Q34.4 25.6 30 25.4Q30.4 30 27 29.6Q28.4 20 25.6 13Q25.4 10.6 22.4 9.6Q22.6 12 20.4 13Q20.4 10 17 9.2Q12 8.8 9.6 10.2Q9.4 12.4 7 13.6Q4 20 5.4 28.4Q4.8 28.8 4 28z",
						fill,
					),
				) +
					// Its ends are matted.
					shape(
						"M2.4 23Q0.4 27 -1.6 28.4Q2 29 3.6 26.4Q3.4 30 1.6 32Q5.6 31 5.4 27zM29.8 24Q31.6 27.6 34 28.4Q30.8 29.6 29 27.4Q29 30.6 30.8 32.2Q26.8 31.4 27.2 27.6z",
						HAIR_COLOR,
					) +
					line(
						"M9 8Q4 6 4.6 2.6M13 7Q9.6 3 11.4 -0.6M17 7Q16 2 19.6 -1M21.4 7.6Q22 3 26.4 2.4M25.4 10Q27 6 31 6.6M5.6 13Q2 12 1.2 8.8M4.4 18Q1.6 18 0.6 14.6M4 24Q2.2 22 2.8 20M27.6 14Q30 15 32 13M28.6 20Q31 20 31.4 17M28.8 26Q30.4 24 30.6 22",
						"#7a5a4a",
						0.75,
					) +
					// What the wind has blown in.
					[
						[1.2, 15.6, 30, "#7fbf5a"],
						[7.4, 3.6, -40, "#d99a3c"],
						[25.6, 2.2, 50, "#7fbf5a"],
						[32, 10.4, -20, "#d99a3c"],
						[30, 23, 70, "#7fbf5a"],
					]
						.map(([x, y, turn, color]) =>
							at(
								Number(x),
								Number(y),
								shape("M-2 0Q0 -1.8 2.2 0Q0 1.8 -2 0z", `${color}`) + line("M-2.6 0H1.4", "#4f6b34", 0.25),
								1,
								Number(turn),
							),
						)
						.join(""),
				0.875,
			),
		dirt: () =>
			oval(10.4, 21, 1.8, 1.1, "#9a7350") +
			oval(21.8, 20.4, 1.5, 1, "#9a7350") +
			oval(17.5, 11.6, 1.7, 0.8, "#9a7350"),
		// Nine bubbles in an arch from x 8 to 24. The last angle is 8 * 0.39 = 3.12, almost pi, so
		// both ends lie near 7.4, while the fifth bubble, at 1.56, rises to about 4.2.
		lather: () =>
			times(9, (i) => disc(8 + i * 2, 7.4 - 3.2 * Math.sin(i * 0.39), 2.3, i % 2 ? "#ffffff" : "#e3f2fb")),
		unibrow: () => line("M8.4 14.6Q12 12.4 16 12.9Q20 12.4 23.6 14.6", "#2b1f1c", 1.9),
		// It has grown up to the hair on both sides, and down as it liked.
		beard: () =>
			lit(HAIR_COLOR, (fill) =>
				shape(
					"M6 12.4Q7 14 7.4 17Q8.2 20.2 11.4 20.9Q13.6 20.7 16 21.3Q18.4 20.7 20.6 20.9Q23.8 20.2 24.6 17Q25 14 26 12.4Q26.6 18 26 22Q27 25.4 25.2 27.4Q25.2 30 22.6 30.6Q21.8 33 19.4 32.4Q17.8 34.6 16.2 33Q14.2 34.8 12.8 32.5Q10 33.2 9.4 30.6Q6.8 30 6.9 27.4Q5 25.4 6 22Q5.4 18 6 12.4z",
					fill,
				),
			) +
			line(
				"M7.4 17Q7.2 20 8.2 23M24.6 17Q24.8 20 23.8 23M11.6 21.6Q13.6 21.4 15.6 22.2M20.4 21.6Q18.4 21.4 16.4 22.2M13.6 28.8Q13.6 30.6 14.6 32M18.6 28.8Q18.6 30.6 17.6 32",
				"#6a5048",
				0.45,
			) +
			line(
				"M9 22.6Q9.4 26 11.6 28.4M23 22.6Q22.6 26 20.4 28.4M13.4 28.4Q14 30 15 30.6M18.4 28.6Q18 30 17.2 30.6M10.8 23.4Q11 26 12.6 27.8M21.2 23.4Q21 26 19.6 27.8",
				"#6a5048",
				0.45,
			) + // He smiles as one does who has forgotten how.
			shape("M12.2 23.6Q16 24.8 19.8 23.6Q19.4 27 16 27Q12.6 27 12.2 23.6z", "#8f2f35") +
			shape("M12.6 23.8Q16 24.9 19.4 23.8L19 25.2Q16 26 13 25.2z", "#fff6e4") +
			line("M15 24.4v1.2M17.6 24.2v1.2", "#8f2f35", 0.35),
		// The arch of the lather turned over: here the sine is added, so the row sags along the
		// jaw and the sixth of eleven bubbles hangs lowest, near 28.6.
		foam: () =>
			times(11, (i) =>
				disc(8.4 + i * 1.52, 23.6 + 5 * Math.sin(i * 0.314), 2.3, i % 2 ? "#ffffff" : "#e3f2fb"),
			),
		lips: () => line("M12.9 24.3l1 -.7l1 .9l1 -.9l1 .9l1 -.9l1.2 .7", "#a8505a", 0.7),
		balm: () => line("M13 24.1Q16 26.3 19 24.1", "#e8788a", 1.1),
		nose: () => line("M14.9 21.9v1.7M15.5 22v2M16.5 22v2M17.1 21.9v1.7", "#2b1f1c", 0.28),
		// Three by three, with the remainder as column and the quotient as row: i = 5 lands at x
		// 14.9 + 2.2 = 17.1 and y 18.6 + 1 = 19.6.
		dots: () => times(9, (i) => disc(14.9 + (i % 3) * 1.1, 18.6 + Math.floor(i / 3) * 1, 0.2, "#a9745a")),
		// It spans 13.1 to 18.9 across and 18.4 to 21.2 down, which covers the whole grid of dots.
		// If the dots move, the strip must follow.
		strip: () => box(13.1, 18.4, 5.8, 2.8, "#ffffff", 1.2),
		// Under the even-odd rule the three ellipses inside the outline become holes for the eyes
		// and the mouth. The left one starts at 9 and is 5.4 wide, so its middle is 11.7; the
		// right one has its middle at 20.3, just as far from 16.
		pack: () =>
			`<path fill-rule="evenodd" fill="#f4f8fb" d="M8 14Q8 8.6 16 8.6T24 14V22Q23 29.6 16 29.8Q9 29.6 8 22zM9 16.6a2.7 2.2 0 1 0 5.4 0a2.7 2.2 0 1 0 -5.4 0M17.6 16.6a2.7 2.2 0 1 0 5.4 0a2.7 2.2 0 1 0 -5.4 0M13 24.6a3 1.3 0 1 0 6 0a3 1.3 0 1 0 -6 0"/>`,
		powder: () =>
			oval(11, 21, 2.4, 1.7, "#fff1e2") +
			oval(21, 21, 2.4, 1.7, "#fff1e2") +
			oval(16, 11.4, 3, 1.1, "#fff1e2"),
		// Hardly to be seen any more, but still his own.
		faint: () => browsLike("#dfae88", 0.35),
		brows: () => browsLike("#2b1f1c", 0.9),
		quiff: () =>
			lit(
				HAIR_COLOR,
				(fill) =>
					shape(
						"M8.6 5Q3 5.6 3 10L3.4 14.4L6 15.4L7.4 10.8zM24.6 5Q27.4 6.6 27.2 10.4L26.8 15.8L25 15.2L24.6 10.8z",
						fill,
					) +
					shape(
						"M7.2 10.8Q5.4 6 8.8 4Q9 1.8 12.4 1.6Q13.4 0.2 16.8 0.6Q19.4 -0.2 21.6 1.2Q25 1.4 25.2 4.2Q27.4 6.8 24.8 10.8Q21.4 7.6 16.6 8Q11 8.6 7.2 10.8z",
						fill,
					),
			) +
			line(
				"M9.6 8.9Q8.8 6.2 11.6 3.8M13 8Q12.4 4.6 15.6 2.4M16.8 7.6Q16.4 4.4 19.6 2.4M20.8 7.8Q20.8 5 23.4 3.6",
				"#644a40",
				0.5,
			),
		// The lenses leave a gap from 15.2 to 16.8 and the bridge runs from 15 to 17, so it
		// overlaps both by 0.2 and no slit shows.
		shades: () =>
			box(8.2, 14.8, 7, 4.6, "#1f2433", 1.7) +
			box(16.8, 14.8, 7, 4.6, "#1f2433", 1.7) +
			line("M15 16h2M8.2 16L6.6 15.4M23.8 16l1.6 -.6", "#1f2433", 0.8) +
			line("M10 18.2l2.6 -2.6M18.6 18.2l2.6 -2.6", "#5b6b8a", 0.6),
	};
	/** What the hair above and the light from the left do to a round face. */
	const shade = () =>
		fading(
			[
				[0, "#7a3f24", 0.62],
				[1, "#7a3f24", 0],
			],
			(fill) => shape("M7.6 9Q16 6 24.4 9L25 15Q16 11.6 7 15z", fill),
		) +
		across(
			[
				[0, "#8a4a2c", 0],
				[0.55, "#8a4a2c", 0],
				[1, "#8a4a2c", 0.3],
			],
			(fill) => shape("M7 10H25.2V22Q24 29.4 16 30Q8 29.4 7 22z", fill),
		) +
		glow(11, 19.4, 3.4, 2.6, "#fff0d8", 0.42) +
		shape("M16.2 16Q18.6 19.6 18 21.4Q17 22.2 16 22z", "#c9774e50");
	type Growth = keyof typeof growth;
	// These start hidden, and each is brought by a tool in the items. The other names of growth
	// are on him from the start and get taken off. A new drawing that a tool is to bring must be
	// listed here, or it shows too early.
	const grownLater: readonly Growth[] = [
		"lather",
		"foam",
		"balm",
		"strip",
		"pack",
		"powder",
		"faint",
		"brows",
		"quiff",
		"shades",
	];
	/** He holds his head a little aside, so that nothing falls out of the nest. */
	const TILT = 5;
	// Object.keys gives plain strings, hence the cast, and keeps the order in which growth is
	// written, so moving an entry there also moves it among the things. The key becomes the name
	// that items and hide refer to.
	const grown = (Object.keys(growth) as Growth[]).map((name) => {
		const one = onFace(name, growth[name]).turned(TILT);
		return grownLater.includes(name) ? one.hidden() : one;
	});

	/** Leaf over leaf, as far as they reach, and a cord of grass. */
	const leaves = () => {
		const leaf = "M0 -16Q62 20 50 92Q34 150 0 186Q-34 150 -50 92Q-62 20 0 -16z";
		// The lowest row is drawn first, so each row covers the stems of the one beneath it, and
		// the cord comes last. Its ends, 196 and 504, are 350 minus and plus 154, the numbers used
		// for aside: change them together.
		return (
			[3, 2, 1, 0]
				.map((row) =>
					times(8, (i) => {
						// Odd rows move 30 to the side, so their leaves show between those above:
						// row 0 runs from 86 to 611, row 1 from 116 to 641.
						const x = (row % 2) * 30 + 86 + i * 75;
						// It is 0 in the middle and 1 or -1 at the ends of the cord. Inside, the
						// row sags as a parabola; outside, it falls in a straight line; at 1 both
						// add 0, so there is no jump. In row 0 the leaf at 611 has about 1.69 and
						// lies near 110 + 74 * 0.69, or 161.
						const aside = (x - 350) / 154;
						// From the cord at the neck, and from there over the shoulders.
						const y =
							110 + row * 96 + (Math.abs(aside) < 1 ? 58 * (1 - aside ** 2) : 74 * (Math.abs(aside) - 1));
						const green = ["#4f9a4c", "#6bb35a", "#3f8548", "#86bf5e"][(i + row * 2) % 4];
						const veins = line("M0 -6V168M0 50L28 26M0 50L-28 26M0 96L30 70M0 96L-30 70", "#2f6a3a", 4);
						// The turn has two parts: aside spreads the tips outwards, and the rest
						// adds something from -4 to 5. For i = 7 in row 0 that is about -23.7 + 9
						// - 4 = -18.7, with a size of 0.74. Nothing is random, so the leaves fall
						// alike each time.
						return at(
							x,
							y,
							shape(leaf, green) + veins,
							[0.96, 0.74, 1.04, 0.82, 0.7][(i * 3 + row) % 5],
							-aside * 14 + ((i * 5) % 4) * 3 - 4,
						);
					}),
				)
				.join("") + line("M196 96Q350 226 504 96", "#c9a25a", 13)
		);
	};
	/** It has sunk in, locks have grown round it, and somebody sits on the edge as if she paid rent. */
	const nest = picture(
		"nest in the hair",
		260,
		250,
		() =>
			hang(icon("nest-with-eggs", 196), 122, 150) +
			hang(icon("bird", 124), 150, 66) +
			lit(HAIR_COLOR, (fill) =>
				shape(
					"M0 214Q0 176 26 148Q34 176 56 184Q66 168 84 166Q94 190 116 194Q128 172 148 168Q158 190 180 188Q206 172 226 142Q248 170 244 204Q190 232 120 232Q50 232 0 214z",
					fill,
				),
			) +
			line(
				"M24 168Q24 192 40 212M76 182Q80 204 96 222M146 184Q150 204 136 222M224 164Q226 190 206 212",
				"#7a5a4a",
				5,
			),
	);
	/** They needn't go far. */
	const newHome = picture(
		"new home of the birds",
		210,
		620,
		() =>
			line("M104 190Q112 400 100 620", "#8a5f3c", 26) +
			line("M98 200Q106 400 94 620", "#b98352", 7) +
			box(12, 206, 186, 66, "#8a5f3c", 10) +
			box(18, 212, 174, 54, "#f0cf98", 7) +
			hang(icon("nest-with-eggs", 190), 104, 112) +
			hang(icon("bird", 116), 120, 50),
	);
	const tie = () =>
		shape("M290 110L350 150L410 110L380 330V700H320V330z", "#ffffff") +
		shape("M336 146h28l10 20l-6 164l-18 60l-18 -60l-6 -164z", "#f0464d");

	/** The same, as large as he is among his classmates. */
	const redTie = picture("red tie", 40, 110, () =>
		shape("M12 6H28L25 20L31 74L20 94L9 74L15 20z", "#f0464d"),
	);

	/** As it comes from the cleaner's. */
	const suit = picture(
		"suit with a tie",
		104,
		104,
		() =>
			shape("M30 12L74 12L94 24L102 84L86 88L80 52V100H24V52L18 88L2 84L10 24z", "#2f3e57") +
			line("M24 52L22 34M80 52L82 34M52 66V98", "#1d293d", 4) +
			shape("M36 10H68L52 62z", "#ffffff") +
			shape("M46 12H58L55 22L60 46L52 58L44 46L49 22z", "#f0464d") +
			shape("M36 8L52 64L32 38L38 34L28 28L30 12zM68 8L52 64L72 38L66 34L76 28L74 12z", "#4a5f82") +
			disc(52, 74, 3.5, "#f2b84b") +
			disc(52, 88, 3.5, "#f2b84b") +
			shape("M64 52L76 50V56L64 58z", "#ffffff"),
	);
	// The Record makes the compiler ask for a picture for each key of TOOLS_4114. toolItems and
	// the four workers share this one set.
	const pictures: Readonly<Record<keyof typeof TOOLS_4114, Picture>> = {
		剪刀: icon("scissors"),
		泡泡球: bathPuff(),
		花洒: icon("shower"),
		刮眉刀: browRazor(),
		剃须泡沫: shavingFoam(),
		剃刀: icon("razor"),
		润唇膏: lipBalm(),
		修剪器: noseTrimmer(),
		黑头贴: noseStrip(),
		面膜: sheetMask(),
		粉底: compact(),
		化妆棉: cottonPads(),
		眉笔: browPencil(),
		发蜡: hairWax(),
		西装: suit,
		墨镜: icon("sunglasses"),
	};
	// After the tool's name come what goes, what comes and the hint; the middle two can be a name,
	// a list or undefined. Names in the third place belong to things that start hidden. The mask
	// and the strip are made ahead because their items add a step: the existing steps are spread
	// first and a delayed hide follows, so neither needs another tool to remove it.
	const tool = toolItems(pictures);
	/** He takes it off by himself when his face has had enough. */
	const mask = tool("面膜", "dry", "pack", "脸太干，用面膜敷一敷");
	/** It is pulled off, and the dots with it. */
	const strip = tool("黑头贴", "dots", "strip", "鼻子上的小黑点，用黑头贴粘下来");
	/** What bothers him after each tool: the next one helps. */
	const WISHES = [
		"鸟搬走了！可头皮痒了十年……",
		"啊！泡沫流进眼睛，看不见了！",
		"舒服！咦，我怎么只有一条眉毛？",
		"两条了！这胡子，硬得能刷锅。",
		"软了！可我像圣诞老人！",
		"十年没见的下巴！嘴唇裂得疼……",
		"嘴好了。谁在鼻孔里跟我招手？",
		"阿嚏！鼻子上怎么还有黑点？",
		"嘶——！脸干得像沙滩。",
		"喝饱了！脸色还是一块深一块浅。",
		"我像偷吃了面粉！",
		"匀了！可眉毛也擦淡了。",
		"浓眉大眼！头发怎么还趴着？",
		"发型立正！就剩这身树叶了。",
		"太帅了！得遮着点，怕同学自卑。",
	];
	// Without "as const" both values would widen to string. The curly-haired classmate spreads
	// this and then sets top again; the later key wins.
	const guest = { clothes: "shirt", top: "mint" } as const;

	// The wishes take line numbers from 21 up, in the order of the tools: fifteen of them fill 21
	// to 35. There is room for four more before one lands on 40, where the fixed entry after the
	// spread would replace it. The suit's onto likewise stands after its spread, so that it wins,
	// and it reads the keys of growth, so a new drawing on his face counts as part of him without
	// being added there.
	return {
		row: {
			configId: 4114,
			levelName: "荒岛归来",
			title: "荒岛十年，明天同学聚会！\n他嫌哪儿先弄哪儿，西装别急",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
			isAi: 1,
		},
		...barScene(Level4114, {
			place: beach({ only: ["palm"] }),
			things: [
				thing("new home", newHome)
					.at(277, -80)
					.holding(words("乔迁之喜", 36, [164, 46], 0xb5403a).at(0, 71))
					.hidden(),
				shoulders("rags", "#c9a27a", leaves),
				shoulders("suit", "#2f3e57", tie).hidden(),
				nearFace("face", "man").turned(TILT),
				onFace("shade", shade).turned(TILT),
				grown,
				thing("nest", nest).at(-134, 268).turned(24),
				worker("toufa", TOOLS_4114, pictures).at(0, 290),
				worker("lian", TOOLS_4114, pictures).at(60, 20),
				worker("bizi", TOOLS_4114, pictures).at(30, 10),
				worker("mojing", TOOLS_4114, pictures).at(0, 60),
				new Thing("jiao").at(0, 0).size(560, 700),
				new Thing("chest").at(0, -275).size(420, 170),
				new Thing("sleeves").at(0, -310).size(620, 100),
				group(
					"win",
					thing("", restaurant({ only: ["lanterns", "window"] })),
					person("tong_xue", "woman-curly-hair", { ...guest, top: "pink" }, { idle: adore() })
						.at(-246, -270)
						.scaled(1.1),
					person(
						"da_zhuang",
						"man",
						{ clothes: "suit", top: "navy", wears: redTie, hat: overHead(icon("sunglasses", 110)) },
						{ idle: wave({ look: { face: "happy" } }) },
					)
						.at(2, -285)
						.scaled(1.28),
					person("lao_tong_xue", "man-bald", guest, {
						idle: posing(
							{ handL: [50, 190], handR: [50, 190], lean: -8, head: -6 },
							{ face: "shocked", watches: "left" },
						),
					})
						.at(242, -270)
						.scaled(1.1),
					thing("", roundTable({ width: 660, height: 290, depth: 220 })).at(0, -325),
					thing("", icon("steaming-bowl", 130)).at(-165, -248),
					thing("", icon("beer-mug", 110)).at(178, -242),
					thing("", icon("pot-of-food", 215)).at(10, -268),
				)
					.above(16)
					.hidden(),
			],
			onto: "jiao",
			items: {
				nest: { by: "tap" },
				剪刀: tool("剪刀", ["mane", "nest"], "new home", "用剪刀剪掉头上的鸟窝"),
				泡泡球: tool("泡泡球", undefined, "lather", "用泡泡球在头上搓泡泡"),
				花洒: tool("花洒", ["lather", "dirt"], undefined, "用花洒把泡泡冲掉"),
				刮眉刀: tool("刮眉刀", "unibrow", undefined, "用刮眉刀把连着的眉毛分开"),
				剃须泡沫: tool("剃须泡沫", undefined, "foam", "胡子太硬，先抹剃须泡沫"),
				剃刀: tool("剃刀", ["foam", "beard"], undefined, "用剃刀把泡沫和胡子刮掉"),
				润唇膏: tool("润唇膏", "lips", "balm", "给裂开的嘴唇涂润唇膏"),
				修剪器: tool("修剪器", "nose", undefined, "用修剪器剪掉鼻毛"),
				黑头贴: { ...strip, steps: [...strip.steps, later(1.6, hide("strip"))] },
				面膜: { ...mask, steps: [...mask.steps, later(1.6, hide("pack"))] },
				粉底: tool("粉底", "uneven", "powder", "用粉底把脸色抹匀"),
				化妆棉: tool("化妆棉", "powder", "faint", "用化妆棉把粉底推匀"),
				眉笔: tool("眉笔", "faint", "brows", "用眉笔画眉毛"),
				发蜡: tool("发蜡", undefined, "quiff", "用发蜡抹头发，叫它立正"),
				// What can lose does so on him, whatever grows on his head, and not on the sea behind him.
				西装: {
					...tool("西装", "rags", "suit", "头上脸上都好了，再把西装给他"),
					onto: ["face", "shade", ...Object.keys(growth), "nest", "chest", "sleeves"],
				},
				墨镜: tool("墨镜", undefined, "shades", "穿好西装，再把墨镜给他"),
			},
			bubbles: [faceBubble("ye_ren")],
			voices: { ye_ren: "man", tong_xue: "woman", da_zhuang: "man", lao_tong_xue: "man" },
			lines: {
				43: ["ye_ren", "还没收拾完，先别穿西装！"],
				1: ["ye_ren", "呜嗷！……啊不，你好，我叫大壮。"],
				2: ["ye_ren", "明天同学聚会！先请头上这窝鸟搬家？"],
				20: ["ye_ren", "先请头上这窝鸟搬家？"],
				...Object.fromEntries(WISHES.map((wish, i) => [21 + i, ["ye_ren", wish]])),
				40: ["ye_ren", "哎哟！它们跟头发长一块儿了！"],
				41: ["ye_ren", "光冲水？十年的油，水都打滑！"],
				3: ["tong_xue", "帅哥，你走错包间了吧？"],
				4: ["da_zhuang", "我是大壮！坐你后面的大壮！"],
				5: ["lao_tong_xue", "大壮？！那么多头发，也不给我留点！"],
				6: ["", "路人：快来人！有个野人偷了套西装！"],
				7: ["ye_ren", "这是我自己的！……你看我像坏人吗？"],
			},
		}),
	};
});
