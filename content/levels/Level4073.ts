/*
 * Sets up a kitchen where a boy has to grow tall enough to reach a biscuit tin on a high bar. His
 * figure is one group that holds all its stages from the start: seven shirts of growing length,
 * boots, soles, a long neck and tall hair, nearly all of them hidden. Most items are given to this
 * group, while others are tapped, pushed or pulled to open a window, a fridge, a bin or a drawer.
 * Things that open have two looks built from the same base, so they do not jump when one replaces
 * the other. The tin's real contents and the sewing box full of biscuits are kept for the end.
 */
import { Level4073 } from "../../game/subLevelCode4/Level4073";
import { combined } from "../kit/combined";
import { portrait, talk } from "../kit/figures";
import { glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { chair, counter, cupboard, fridge, pot, stove, table, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/**
 * The drawings come first and in order of need: hands before the arms that use them, the window
 * frame before its two states, the fridge before the one that stands open.
 */
export default level(Level4073, () => {
	// A shirt of 80 has floor(60 / 23) = 2 stripes, and each step of 46 adds two more, up to 14 at
	// 356. The hem sinks to 8 below the given height, and for that the picture is 10 higher;
	// without it the curve would be cut off. The height is part of the name, so the seven pictures
	// have seven names.
	const shirt = (height: number) =>
		picture(
			`long shirt ${height}`,
			170,
			height + 10,
			() =>
				shape(
					`M52 0H118Q138 4 137 30L140 ${height - 2}Q85 ${height + 18} 30 ${height - 2}L33 30Q32 4 52 0z`,
					"#4fb66a",
				) +
				// The more there is of him, the more stripes.
				times(Math.floor((height - 20) / 23), (i) => box(32, 36 + i * 23, 106, 9, "#f6e27a")) +
				line("M62 4Q85 24 108 4", "#2f8a4a", 8),
		);
	// The neck and the pout write the same colour out again. The pout must match it, as its patch
	// covers the mouth on the face, so change them together.
	const SKIN = "#ffdcbf";
	/** A hand with its fingers spread, as far as they go. */
	const spread = (x: number, y: number, turn: number) =>
		at(
			x,
			y,
			line("M-10 -6L-17 -28M-3 -10L-5 -37M6 -10L8 -36M13 -5L21 -26M-12 6L-27 -3", SKIN, 10.5) +
				oval(1, 1, 17, 18, SKIN) +
				line("M-7 -13l-2 -7M1 -14v-8M9 -13l2 -7M-8 8q6 -6 4 -12", "#eab58f", 2.5),
			1,
			turn,
		);
	/** One arm stretches up to the tin, the other keeps the balance. */
	const REACH = picture(
		"arms that reach up",
		270,
		290,
		() =>
			line("M50 262L40 240", SKIN, 20) +
			line("M82 272Q66 290 50 258", "#3f9f58", 34) +
			line("M82 270Q66 286 50 257", "#4fb66a", 28) +
			line("M36 262L62 248", "#f6e27a", 8) +
			spread(37, 232, -34) +
			line("M232 96L238 62", SKIN, 22) +
			line("M188 272Q224 240 226 176L232 98", "#3f9f58", 34) +
			line("M188 270Q222 238 224 176L230 98", "#4fb66a", 28) +
			line("M216 108L248 111", "#f6e27a", 8) +
			line("M212 214l12 6M215 196l10 2", "#2f8a4a", 4) +
			spread(240, 46, 8),
	);
	/** Promises more than it holds. */
	const shine = picture("shine of the tin", 460, 420, () => glow(230, 210, 230, 210, "#fff0a8", 0.75, 0.2));
	// The legs are painted first, then socks, trousers and shoes over them. In the group the
	// picture reaches up to 74, while the shirts end at 66, so no gap opens at the waist.
	const legs = picture(
		"short legs",
		110,
		76,
		() =>
			box(24, 0, 24, 60, "#f8c8a4") +
			box(62, 0, 24, 60, "#f8c8a4") +
			box(22, 42, 28, 16, "#ffffff", 4) +
			box(60, 42, 28, 16, "#ffffff", 4) +
			shape("M10 0H100L98 30H60L55 20L50 30H12z", "#3f5f9a") +
			shape("M8 74V64Q10 54 24 54H46Q52 54 52 64V74z", "#d8453f") +
			shape("M102 74V64Q100 54 86 54H64Q58 54 58 64V74z", "#d8453f") +
			box(8, 70, 44, 6, "#fff3e0", 2) +
			box(58, 70, 44, 6, "#fff3e0", 2),
	);
	/** They go over his own shoes. */
	const boots = picture("boots from the front", 124, 70, () =>
		[6, 64]
			.map((x) =>
				at(
					x,
					0,
					box(8, 2, 38, 30, "#d67d00", 7) +
						box(6, 0, 42, 10, "#6d3c22", 5) +
						shape("M4 56V42Q4 22 27 22T50 42V56z", "#f9a52b") +
						line("M18 16H36M17 24H37M16 32H38", "#fff3e0", 4) +
						box(0, 50, 54, 20, "#4a2c18", 6) +
						line("M4 53H50", "#7d5433", 4),
				),
			)
			.join(""),
	);
	// One pair serves as the insoles in the drawer and as the layer under the boots, in the same
	// orange. Under the boots they begin at -23, a little above the boots' lower edge at -26, so
	// the two join without a gap.
	const soles = (color: string) =>
		picture(
			`thick soles ${color}`,
			110,
			26,
			() => box(8, 0, 44, 25, color, 6) + box(58, 0, 44, 25, color, 6),
		);
	// Both states of the window are drawn round this frame. The open one sets it 55 to the right
	// in a picture of 350, and 55 + 240 + 55 = 350, so the frame stays in the middle and does not
	// jump when the wings open.
	const PANES = windowFrame({ width: 240, height: 260 });
	/** Hardly any sun comes through its frosted glass. */
	const SHUT_WINDOW = picture("shut window", 240, 260, () =>
		[
			markup(PANES),
			[17, 122]
				.map(
					(x, i) =>
						box(x, 16, 101, 216, "#fffaf2", 5) +
						box(x + 11, 27, 79, 194, "#a9c3cf", 4) +
						faint(0.5, disc(x + (i ? 52 : 40), i ? 72 : 160, i ? 30 : 22, i ? "#ffe9a0" : "#c6dde6")) +
						faint(0.45, line(`M${x + 24} 104L${x + 76} 44M${x + 24} 208L${x + 76} 148`, "#e3f0f5", 9)) +
						box(x + 11, 120, 79, 9, "#fffaf2"),
				)
				.join(""),
			line("M120 20V230", "#d9c9b4", 4),
			box(113, 106, 14, 40, "#d9a64e", 6),
			disc(120, 114, 10, "#f2c25a"),
		].join(""),
	);
	/** Both its wings stand open, and the sun shines in. */
	const OPEN_WINDOW = picture("wide open window", 350, 260, () =>
		[
			at(55, 0, markup(PANES)),
			cutTo(
				72,
				16,
				206,
				216,
				box(0, 0, 206, 216, "#9adcf7") +
					disc(138, 66, 62, "#fff0a8") +
					disc(138, 66, 40, "#ffcf3d") +
					oval(40, 224, 110, 62, "#8fd06a") +
					oval(178, 230, 110, 50, "#6fbf5a"),
			),
			shape("M66 12L4 34V242L66 230zM284 12L346 34V242L284 230z", "#fffaf2"),
			shape(
				"M57 28L14 44V128L57 124zM57 134L14 138V226L57 216zM293 28L336 44V128L293 124zM293 134L336 138V226L293 216z",
				"#a9d3e2",
			),
		].join(""),
	);
	// The hose starts at the foot of the barrel, at 62, 104, and is painted last, so its end lies
	// on the red and not behind it.
	const pump = picture(
		"bicycle pump",
		100,
		130,
		() =>
			box(40, 40, 22, 76, "#f0464d", 6) +
			line("M51 40V12M28 12H74", "#6d7786", 9) +
			box(28, 112, 46, 12, "#3a3340", 4) +
			line("M62 104Q94 100 88 60", "#3a3340", 6),
	);
	/** It has risen in the sun, over the rim of its bowl. */
	const flour = picture(
		"dough",
		124,
		100,
		() =>
			oval(62, 42, 52, 36, "#e2c188") +
			oval(62, 38, 52, 35, "#f7e6c2") +
			oval(46, 24, 18, 9, "#fffaf0") +
			shape("M4 46H120Q118 84 88 98H36Q6 84 4 46z", "#4f86d0") +
			shape("M4 46H120L119 58H5z", "#86b4ee"),
	);
	// The rolling pin is two strokes along one line: a thick short one for the roller and a thin
	// long one that sticks out at both ends as handles. In the scene this thing goes by the name
	// of the pin, not of the board.
	const bakingBoard = picture(
		"baking board",
		170,
		50,
		() =>
			oval(85, 34, 82, 14, "#e6b97c") +
			oval(70, 31, 54, 9, "#fffaf0") +
			line("M118 34L152 18", "#b8773f", 16) +
			line("M108 39L162 13", "#8a5a35", 6),
	);
	// Two tiers with a gap of 6 between them, and a lid that starts where the upper one does. The
	// lid's curve rises to 15, so the knob, which ends at 18, sits in it and does not float. The
	// dough is dropped on this steamer, and the finished bun appears just above it.
	const steamer = picture(
		"steamer",
		200,
		150,
		() =>
			box(10, 40, 180, 46, "#d9a05f", 10) +
			box(10, 92, 180, 50, "#d9a05f", 10) +
			line("M16 62H184M16 116H184", "#b8773f", 6) +
			shape("M20 40Q100 -10 180 40z", "#e8b878") +
			box(88, 4, 24, 14, "#9a6238", 6),
	);
	// Its place in the scene comes from the bar: the two red cords there are 130 and 160 from the
	// bar's left edge, which with the bar at 304 means 269 and 299, and their middle is 284, the x
	// of the tin. The cords run on behind the tin's rim, so it seems to hang. Move the bar, and
	// the tin and its shine have to follow.
	const tin = picture(
		"biscuit tin",
		150,
		120,
		() =>
			box(6, 22, 138, 94, "#3f6fd0", 14) +
			box(0, 8, 150, 28, "#6c94ec", 10) +
			hang(icon("cookie", 64), 75, 76),
	);
	/** Held in both hands, and turned so that one can look into it. */
	const opened = picture(
		"what is in the tin",
		330,
		230,
		() =>
			oval(165, 122, 140, 100, "#3f6fd0") +
			oval(165, 114, 124, 84, "#dfe9ff") +
			hang(icon("thread", 86), 115, 104) +
			hang(icon("sewing-needle", 76), 200, 82) +
			hang(icon("yarn", 76), 190, 146),
	);
	/** Its fingers lie over the rim. */
	const hand = picture("hand on a rim", 56, 56, () =>
		[
			oval(20, 29, 17, 21, SKIN),
			line("M22 12H40M22 23H46M22 34H46M22 45H40", SKIN, 11),
			line("M30 17.5H42M30 28.5H47M30 39.5H42", "#eab58f", 2.5),
		].join(""),
	);
	/** They come from behind the tin, on which his hands lie. */
	const sleeves = picture("arms round the tin", 400, 220, () =>
		[-1, 1]
			.map((side) => {
				// Mirrors a distance about the middle of the picture: 66 gives 134 for the left
				// arm and 266 for the right. Both arms come from one set of numbers and cannot
				// differ.
				const x = (out: number) => 200 + side * out;
				// From the shoulder out and down to the hand; for the left arm the path is M134
				// 50Q58 66 56 152.
				const way = `M${x(66)} 50Q${x(142)} 66 ${x(144)} 152`;
				// The same path is drawn twice, 38 wide in dark green and 32 wide in light, which
				// leaves an edge of 3 on either side. The cuff reaches from 128 to 160, evenly
				// across the sleeve's end at 144, and comes last to cover it.
				return (
					line(way, "#3f9f58", 38) + line(way, "#4fb66a", 32) + line(`M${x(128)} 146H${x(160)}`, "#f6e27a", 8)
				);
			})
			.join(""),
	);
	/** Lies over his smile. */
	const pout = picture(
		"pout",
		84,
		60,
		() => box(3, 0, 78, 58, "#ffdcbf", 24) + line("M26 50Q42 32 58 50", "#990838", 5),
	);
	/** His mouth waters. */
	const yearning = picture(
		"mouth that waters",
		84,
		60,
		() =>
			shape("M22 16Q42 10 62 16Q62 42 42 42T22 16z", "#8a1f33") +
			oval(42, 35, 11, 6, "#f0747c") +
			shape("M58 26Q66 40 60 46Q52 46 54 38z", "#9fdcf7"),
	);
	// With nothing inside it gets a lid; with something inside the lid is left out and the
	// contents show. They are painted before the box, so its front hides their lower part: an icon
	// of 70 at height 48 reaches down to 83, and the front begins at 64. The contents go into the
	// name, joined by commas, so the closed box and the full one are named differently.
	const sewingBox = (...inside: readonly IconName[]) =>
		picture(
			`sewing box ${inside}`,
			150,
			130,
			() =>
				inside.map((name, i) => hang(icon(name, 70), 45 + i * 30, 48 + (i % 2) * 8)).join("") +
				box(8, 64, 134, 62, "#c9657a", 10) +
				(inside.length ? "" : box(2, 50, 146, 24, "#a84a60", 10)) +
				hang(icon("thread", 50), 75, 98),
		);
	/** Nobody sees that the pot is empty. */
	const lid = picture(
		"lid",
		184,
		96,
		() =>
			box(76, 2, 32, 26, "#6d3c22", 9) +
			shape("M10 76Q14 22 92 20T174 76z", "#a3623d") +
			line("M34 60Q46 36 84 32", "#c98a62", 7) +
			box(2, 70, 180, 22, "#8a4f30", 11),
	);
	/** Mother has put it up for him. */
	const bar = picture(
		"horizontal bar",
		330,
		640,
		() =>
			box(14, 16, 20, 606, "#5f7fb8", 8) +
			box(296, 16, 20, 606, "#5f7fb8", 8) +
			box(0, 8, 330, 18, "#c9d3de", 9) +
			box(0, 612, 50, 26, "#3f5f9a", 8) +
			box(280, 612, 50, 26, "#3f5f9a", 8) +
			line("M130 17V70M160 17V70", "#d8323c", 7),
	);
	// Both looks of the drawer are built on this size. The open one changes the colour and lays a
	// dark gap 20 above the middle.
	const chest = { width: 220, height: 150, drawers: true };
	// Also the ground on which the open fridge is painted, so nothing but the upper door differs
	// between the two. The greens lie at 594, 120, within that open compartment, which reaches
	// from about 68 to 172.
	const cold = fridge({ width: 190, height: 340 });
	/** Its upper door stands open. */
	const ajar = picture(
		"fridge with its upper door open",
		190,
		340,
		() =>
			markup(cold) +
			box(8, 8, 166, 104, "#5f9a96", 18) +
			box(16, 16, 150, 90, "#eef7fb", 10) +
			box(16, 96, 150, 10, "#bcd8e6", 4) +
			shape("M174 10L190 0V122L174 110z", "#c6ebe7"),
	);
	// The bare bin is the second look, the opened one; the first is the same bin with a lid laid
	// on top. The wig lies above it and is meant to be taken once the lid has been pushed up.
	const bin = icon("wastebasket", 150);

	// Ten items with a hint make him grow, and nanren, dragged to the bar, is the last step. Some
	// depend on others, and the hints tell how: tap the fridge for the greens, open the window
	// before the dough goes into the steamer, put on the boots and pull the drawer before the
	// insoles. Items without a hint are those that open something or merely get a remark. The
	// soles and the wig are separate pictures from what he wears, so changing one leaves the other
	// as it was.
	return {
		row: {
			configId: 4073,
			levelName: "大儿快长高",
			title: "饼干桶挂在单杠上！\n让他快快长高，够到它",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [70, -50], width: 560 },
		...itemScene(Level4073, {
			place: kitchen({ width: 1650, only: [] }),
			// Later things lie in front. The shine therefore comes before the bar and the tin, and
			// the lid after the pot. In the boy's group the neck comes before shirts and head,
			// which hide its two ends. Hair, mouth and pout are held by the head and go with it;
			// the pout comes after the watering mouth so that it covers it once shown. The size of
			// 180 by 330 is set by hand, as the hidden parts are much taller than the boy at the
			// start.
			things: () => [
				paperMotto("多喝牛奶", 95),
				twoLooks("chuanghu", SHUT_WINDOW, OPEN_WINDOW).at(-340, 280),
				thing("", shine).at(284, 388),
				thing("dangang", bar).at(304, 170),
				thing("tin", tin).at(284, 380).scaled(1.2),
				thing("stove", stove({ width: 230, height: 210 })).at(-360, -70),
				moving("zhenglong", steamer).at(-360, 8),
				twoLooks("fridge", cold, ajar).at(600, 10),
				thing("counter", counter({ width: 260, height: 170 })).at(-640, -80),
				thing("pot", pot({ width: 170, height: 110, soup: "#6d2418" })).at(-640, 55),
				thing("lid", lid).at(-640, 99),
				twoLooks(
					"drawer",
					cupboard(chest),
					combined(cupboard({ ...chest, color: "#d8a070" }), [
						picture("drawer", 150, 40, () => box(0, 0, 150, 40, "#8a5a35", 6)),
						0,
						20,
					]),
				).at(560, -300),
				twoLooks(
					"ljt",
					combined(bin, [picture("bin lid", 150, 30, () => box(0, 6, 150, 22, "#6d7786", 10)), 0, 66]),
					bin,
				).at(-580, -330),
				thing("", table({ width: 330, height: 150, cloth: "#8fc7e8" })).at(-262, -430),
				thing("rolling pin", bakingBoard).at(-330, -350),
				draggable(
					group(
						"nanren",
						thing(
							"",
							drawing("shadow of the boy", 250, 46, () => glow(125, 23, 125, 22, "#3a2020", 0.62, 0.25)),
						).at(8, 0),
						thing("second soles", soles("#ff8a3d")).at(0, -36).hidden(),
						thing("legs", legs).at(0, 36),
						thing("xie", boots).at(0, 9).hidden(),
						thing("reach", REACH).at(0, 254).inSight(),
						thing(
							"neck",
							picture(
								"long neck",
								50,
								110,
								() =>
									box(0, 0, 50, 110, "#ffdcbf", 12) +
									line("M4 6V104M46 6V104", "#d99a72", 5) +
									line("M12 40Q25 48 38 40M12 66Q25 74 38 66", "#eab58f", 4),
							),
						)
							.at(0, 110)
							.hidden(),
						group(
							"bodies",
							[0, 1, 2, 3, 4, 5, 6].map((i) => {
								// A shirt's picture is 10 higher than the shirt, so half of 90 + i
								// * 46 is half its height, and all seven have their lower edge at
								// 66. The first has its middle at 111 and its top at 156, the last
								// has them at 249 and 432. The shirt thus grows upwards by 46 a
								// step while the legs stay; the head's place, 215, suits the first
								// one, so head and arms have to rise with each longer shirt.
								const one = thing(`body${i + 1}`, shirt(80 + i * 46)).at(0, 66 + (90 + i * 46) / 2);
								// Index 0 counts as false, so body1 is the one in view at the
								// start. Just one of the seven should be shown at a time, since a
								// longer shirt covers the shorter ones.
								return i ? one.hidden() : one;
							}),
						),
						thing("tou", portrait("boy", 180, { face: "pondering" }))
							.at(0, 215)
							.turned(-9)
							.mirrored()
							.holding(
								thing(
									"toufa",
									picture("tall hair", 150, 110, () =>
										shape("M10 108Q-6 30 40 24Q75 -16 110 24Q156 30 140 108Q75 70 10 108z", "#3a2a2a"),
									),
								)
									.at(0, 86)
									.hidden(),
								thing("", yearning).at(0, -43),
								thing("pout", pout).at(0, -41).hidden(),
							),
					)
						.size(180, 330)
						.anchor(0.5, 0.1),
					"nanren",
				).at(-30, -360),
				twoLooks("sewing box", sewingBox(), sewingBox("cookie", "cookie", "cookie")).at(300, -440),
				person("mama", "woman", { clothes: "apron", top: "pink" }, { idle: talk }).at(425, -350).hidden(),
				// In a group, since he holds it: it throws no shadow on the floor.
				group(
					"open tin",
					thing("", sleeves).at(0, 60),
					thing("", opened),
					thing("", hand).at(-138, -15),
					thing("", hand).at(138, -15).mirrored(),
				)
					.at(150, -60)
					.scaled(0.84)
					.above(18)
					.hidden(),
			],
			onto: "nanren",
			speaker: "tou",
			items: {
				boots: {
					look: icon("hiking-boot", 120),
					at: [206, -338],
					hint: "地上的厚底鞋给男孩穿",
					says: "厚底鞋！世界高了两厘米。",
				},
				dqt: {
					look: pump,
					at: [400, -330],
					hint: "地上的红色打气筒给男孩",
					says: "噗噗噗！我是不是胖了？长了！",
				},
				nai: {
					look: "glass-of-milk",
					at: [600, 226],
					hint: "冰箱顶上的牛奶给男孩喝",
					says: "咕咚！牛奶往上走！",
				},
				shoot: {
					look: "leafy-green",
					at: [594, 120],
					hint: "点一下冰箱，里面的青菜给男孩吃",
					says: "菜都吃了？妈妈会晕倒的。",
				},
				chuanghu: { by: "tap", hint: "点一下关着的窗户，晒晒太阳", says: "晒太阳！我是一棵小树！" },
				bun: {
					look: "dumpling",
					at: [-360, 118],
					hint: "打开窗户，面团拖进蒸笼，蒸好给男孩吃",
					says: "面团蒸一蒸就大，我也是！",
				},
				wig: {
					look: picture("wig", 110, 90, () =>
						shape("M6 86Q-4 20 40 16Q55 -8 72 16Q112 20 104 86Q55 50 6 86z", "#3a2a2a"),
					),
					at: [-580, -210],
					hint: "垃圾桶盖往上掀，里面的假发给男孩戴",
					says: "头发也算身高！",
				},
				insole: {
					look: soles("#ff8a3d"),
					at: [560, -260],
					hint: "厚底鞋穿好了，右边的抽屉往下拉，鞋垫给男孩",
					says: "再垫一层！脚都不认识地板了。",
				},
				noodles: {
					look: icon("spaghetti", 130),
					at: [-196, -302],
					hint: "桌上的面条给男孩吃，越吃越长",
					says: "吃长长的面，长长的我！",
				},
				tou: { by: "up", hint: "把男孩的头往上一拨，挺胸", says: "挺胸，抬头！咔——" },
				nanren: { onto: "dangang", hint: "别的都做完了，把男孩拖到单杠下", says: "够到了！饼干，我来啦！" },
				stool: {
					look: chair({ width: 130, height: 200 }),
					at: [290, -210],
					onto: ["nanren", "dangang"],
					says: "踩凳子？妈妈说了，不许爬高！",
				},
				lid: { by: "tap" },
				"rolling pin": { by: "tap" },
				pot: { by: "tap" },
				tin: { by: "tap", says: "够到了！饼干，我来啦！" },
				"sewing box": { by: "tap" },
				dangang: { by: "tap" },
				fridge: { by: "tap" },
				dough: { look: flour, at: [-330, 212], onto: "zhenglong" },
				ljt: { by: "up" },
				drawer: { by: "down" },
			},
			voices: { tou: "boy", mama: "woman" },
			lines: {
				1: ["tou", "妈妈把饼干挂那么高！我要长高！"],
				13: ["tou", "让我看看有几块……"],
				14: ["tou", "怎么全是针线？！"],
				15: ["mama", "饼干？在针线盒里呀，就在地上。"],
				16: ["tou", "……我白长了！"],
				29: ["tou", "抱我过去！我看看够不够得着！"],
				23: ["tou", "生的！先蒸一蒸嘛。"],
				25: ["tou", "妈妈的针线盒，有什么好看的！"],
				26: ["tou", "单杠又不能吃！饼干在上头！"],
				27: ["tou", "锅里空了！我又来晚了。"],
				28: ["tou", "擀面杖？别擀我，我会变扁的！"],
				20: ["tou", "得先有双鞋，才能垫鞋垫！"],
				21: ["tou", "还差一点！再长高些！"],
				24: ["tou", "就差一点！……妈妈老说我不抬头。"],
			},
		}),
	};
});
