/*
 * Builds a level in which a woman climbs down a nine-storey house, one storey at a time, on a
 * different makeshift rope each time. The callback fixes the measures of the house, draws rooms,
 * smoke and ropes as strings of shapes, and returns the data row, the card and the scene. Heights
 * come from ground, which counts storeys from the top, so the house, the people and the items stay
 * in line. An item's key is also the name of its rope, and the speakers in lines and voices are
 * the names of figures.
 */
import { Level4126 } from "../../game/subLevelCode4/Level4126";
import {
	breathe,
	cheer,
	climb,
	eat,
	give,
	keeping,
	laugh,
	motion,
	posing,
	shiver,
	shock,
	swing,
	walk,
} from "../kit/figures";
import { across, fading, glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import {
	box,
	dark,
	disc,
	drawing,
	faint,
	hang,
	light,
	line,
	oval,
	picture,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { swaddled } from "../kit/swaddled";
import { bathtub, bed, cloud, crate, door, painting, sofa, stove, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The centre of a puff and its radius. It is readonly so that the constant PLUME can be passed as
 * well.
 */
type Puff = readonly [x: number, y: number, size: number];

/**
 * Smoke is painted shade by shade over all puffs, not puff by puff: otherwise the dark rim of one
 * would cut into its neighbour. A puff of 50 at (300, 226) gets a dark disc of 58 at (302, 231)
 * and ends with a light one of 32 at (291, 208). Curls are drawn only on puffs larger than 35,
 * which makes eight of them in PLUME.
 */
export default level(Level4126, () => {
	// The height of a storey, and the step on which the whole house is built. HEIGHT comes to
	// 6810, so ground(1) is 2245 and ground(9) is -3035. A room's picture reaches 34 below its
	// ground, which is the thickness of its floorboards.
	const FLOOR = 660;
	/** Ten storeys, with the roof above them and the pavement below. */
	const HEIGHT = 9 * FLOOR + 870;
	/** Where people stand on a floor, counted from above. */
	const ground = (floor: number) => HEIGHT / 2 - 500 - floor * FLOOR;
	/** Smoke that rolls: one mass, dark below, and light where the sun falls on it. */
	const puffs = (all: readonly Puff[]) =>
		[
			[0.04, 0.1, 1.16, "#5d4d66"],
			[0, -0.02, 1.08, "#7d6d88"],
			[-0.08, -0.16, 0.94, "#9a8ca4"],
			[-0.18, -0.36, 0.64, "#bcb0c2"],
		]
			.map(([aside, down, size, color]) =>
				all
					.map(([x, y, r]) => disc(x + r * Number(aside), y + r * Number(down), r * Number(size), `${color}`))
					.join(""),
			)
			.join("") +
		// It turns and turns.
		line(
			all
				.filter(([, , r]) => r > 35)
				.map(
					([x, y, r]) =>
						`M${x - r * 0.5} ${y + r * 0.3}a${r * 0.5} ${r * 0.5} 0 1 1 ${r * 0.8} ${r * 0.2}a${r * 0.3} ${r * 0.3} 0 1 1 ${-r * 0.45} ${-r * 0.3}`,
				)
				.join(""),
			"#7d6d88",
			4,
		);
	// The rooms' sky and the lower end of the roof's gradient share this colour, so no seam shows
	// where the roof meets the top storey.
	const SKY = "#d3ecf6";
	/** The towers opposite, as far as they are seen beside the house. */
	const towers = (from: readonly [number, number], height: number) =>
		[720, 806]
			.map((x, i) => {
				// Rooms pass 0 for both towers, which lets them run on from storey to storey; the
				// roof passes 330 and 420, where they end.
				const top = from[i];
				// The right-hand tower is paler, and so looks farther away.
				const color = i ? "#b7d9e8" : "#a5cee2";
				// Rounded up, so the last row may not fit: a room gives 660 / 46, about 14.3, and
				// so 15 rows. The check on each window drops what is too many.
				const rows = Math.ceil((height - top) / 46);
				// The wall goes first and the windows on top of it, two to a row.
				return (
					box(x, top, i ? 94 : 74, height - top, color) +
					times(rows * 2, (n) => {
						// Halving n gives the row, its remainder the column: n = 5 is the right
						// window of the third row, 108 below the top.
						const y = top + 16 + (n >> 1) * 46;
						// A window that would touch or cross the lower edge is left out. In a room
						// the fifteenth row would start at 660, so 14 remain.
						return y + 22 < height ? box(x + 14 + (n % 2) * 28, y, 16, 22, "#e9f6fb") : "";
					})
				);
			})
			.join("");

	/** What the wallpaper shows: each family has another taste. */
	const PAPERS = {
		// Five rows of eight blossoms, three dots each. They end far above the panelling, which
		// starts at 530.
		flower: (color: string) =>
			times(40, (i) => {
				// The remainder by 16 tells even rows from odd ones, and odd rows move by half a
				// step: i = 9 lands at (36 + 88 + 44, 124), which is (168, 124).
				const [x, y] = [36 + (i % 8) * 88 + (i % 16 < 8 ? 0 : 44), 40 + Math.floor(i / 8) * 84];
				// The wall is 690 wide. The last blossom of a shifted row would sit at 696, out on
				// the balcony, so those rows have seven.
				return x < 680
					? disc(x, y - 9, 7, color) + disc(x - 8, y + 5, 7, color) + disc(x + 8, y + 5, 7, color)
					: "";
			}),
		// Twelve humps of 57.5 make exactly 690, the width of the wall. A change to one number
		// needs a change to the other.
		hills: (color: string) =>
			line(
				Array.from({ length: 5 }, (_, row) => `M0 ${56 + row * 64}${"q29 -34 57.5 0".repeat(12)}`).join(""),
				color,
				5,
			),
		// Draws lozenges, 30 wide and 44 high. The key has to be a motif that painting knows too,
		// because roomOf passes it on for the picture on the wall.
		heart: (color: string) =>
			times(28, (i) => {
				// Staggered like the blossoms, but with seven to a row, hence the remainder by 14.
				const [x, y] = [50 + (i % 7) * 98 + (i % 14 < 7 ? 0 : 49), 50 + Math.floor(i / 7) * 92];
				// The last one of a shifted row would be centred at 687 and stick out over the
				// wall's edge, so it is skipped.
				return x < 670 ? shape(`M${x} ${y - 22}l15 22l-15 22l-15 -22z`, color) : "";
			}),
	};
	/** A room without its front wall, and its balcony. */
	const roomOf = (wall: string, motif: keyof typeof PAPERS) =>
		picture(
			`room ${wall}`,
			900,
			FLOOR,
			() =>
				box(0, 0, 900, FLOOR, SKY) +
				towers([0, 0], FLOOR) +
				fading(
					[
						[0, dark(wall, 0.16)],
						[0.3, wall],
						[1, light(wall, 0.25)],
					],
					(fill) => box(0, 0, 690, FLOOR, fill),
				) +
				PAPERS[motif](light(wall, 0.4)) +
				faint(0.12, box(0, 0, 690, 26, "#4a2412") + box(664, 0, 26, FLOOR, "#4a2412")) +
				box(0, FLOOR - 124, 690, 90, light(wall, 0.55)) +
				box(0, FLOOR - 130, 690, 10, dark(wall, 0.14)) +
				times(6, (i) => box(14 + i * 114, FLOOR - 106, 92, 56, light(wall, 0.25), 5)) +
				// The sun falls in.
				faint(0.3, shape(`M240 90L420 ${FLOOR - 34}H590L250 200z`, "#fff6d8")) +
				hang(windowFrame({ width: 130, height: 130 }), 170, 150) +
				hang(painting({ motif }), 350, 125, 0.55) +
				box(0, FLOOR - 34, 900, 34, "#a8805e") +
				box(0, FLOOR - 34, 900, 11, "#d7b08a") +
				times(6, (i) => box(726 + i * 30, FLOOR - 124, 9, 90, "#8a6a52", 4)) +
				box(712, FLOOR - 132, 188, 14, "#8a6a52", 6),
		);
	// Three pictures serve nine storeys in turn: storeys 1, 4 and 7 have flowers. In a room the
	// wall covers the left 690 of 900; the rest stays open for the sky, the towers and the
	// balcony's railing, which is drawn last to stand in front of them.
	const ROOMS = [roomOf("#ffd9b8", "flower"), roomOf("#cfe8c4", "hills"), roomOf("#f7c6d0", "heart")];
	/** The smoke over the roof, puff by puff: where, and how large. */
	const PLUME = [
		[154, 398, 26],
		[148, 360, 34],
		[186, 336, 36],
		[178, 292, 50],
		[240, 276, 40],
		[232, 226, 56],
		[300, 226, 50],
		[318, 172, 60],
		[392, 188, 50],
		[400, 140, 48],
		[462, 158, 34],
		[508, 146, 20],
		[540, 152, 11],
	] as const;
	// The smoke follows the chimney in the drawing, so it covers the opening; its first puff sits
	// at x 154, the middle of the chimney. The roof's edge comes last and juts out 30 beyond the
	// wall below.
	const roof = picture(
		"roof",
		900,
		534,
		() =>
			fading(
				[
					[0, "#6db7e8"],
					[1, SKY],
				],
				(fill) => box(0, 0, 900, 534, fill),
			) +
			hang(cloud({ width: 240 }), 660, 130) +
			towers([330, 420], 534) +
			box(112, 420, 84, 80, "#b9745a") +
			box(104, 410, 100, 18, "#94553f", 4) +
			puffs(PLUME) +
			box(0, 494, 720, 40, "#a8654a") +
			box(0, 494, 720, 11, "#c9866a"),
	);
	/** What hangs below the ceiling up there, and the fire's light on it. */
	const haze = drawing(
		"haze and firelight",
		690,
		252,
		() =>
			fading(
				[
					[0, "#4f4766", 0.82],
					[0.5, "#6a5a74", 0.46],
					[1, "#8a6a72", 0],
				],
				(fill) => box(0, 0, 690, 252, fill),
			) + glow(110, 210, 200, 130, "#ff9a3c", 0.5),
	);
	/** He has them in his hand already. */
	const chopsticks = picture(
		"pair of chopsticks",
		60,
		170,
		() => line("M12 8L28 162M46 8L34 162", "#8c2f3f", 10) + line("M12 8L15 38M46 8L43 38", "#e8b84a", 10),
	);
	/** Which floor it is. */
	const plate = picture("floor plate", 112, 60, () => box(0, 0, 112, 60, "#3d63c9", 12));
	// Placed with its upper edge at -3035, which is ground(9). It therefore covers the 34 of
	// floorboards under the lowest room, and the fireman stands level with the street.
	const pavement = picture(
		"pavement",
		900,
		370,
		() =>
			box(0, 0, 900, 370, "#b9bcc6") +
			box(0, 0, 900, 20, "#8f93a0") +
			times(5, (i) => box(i * 200 + 20, 190, 120, 16, "#ffffff", 4)),
	);
	/** On the flame, with a sweet potato that has seen better days. */
	const fryingPan = picture(
		"frying pan on the flame",
		190,
		60,
		() =>
			line("M120 32L182 20", "#2c2a38", 12) +
			shape("M4 26H128Q122 56 100 56H32Q10 56 4 26z", "#3f3c50") +
			oval(66, 26, 62, 13, "#5d5970") +
			oval(66, 27, 53, 9, "#2c2a38") +
			hang(icon("roasted-sweet-potato", 84), 64, 6),
	);
	/** It comes from an oven: nobody has to fear for her. */
	const smoke = picture(
		{ name: "smoke", flies: true },
		760,
		400,
		() =>
			stand(stove({ width: 190, height: 190, lit: true }), 380, 400) +
			hang(fryingPan, 384, 200) +
			// The further it drifts, the thinner it is.
			across(
				[
					[0, "#8d7f98", 0.95],
					[0.4, "#a395ac", 0.7],
					[1, "#c4b8c8", 0],
				],
				(fill) =>
					shape(
						"M450 24Q492 20 512 44Q548 34 566 56Q606 50 622 68Q654 64 668 84Q640 92 622 88Q604 108 572 98Q552 122 516 108Q490 126 450 108z",
						fill,
					),
			) +
			// It rolls up from the pan, and reaches for her.
			puffs([
				[374, 186, 13],
				[366, 164, 22],
				[378, 134, 32],
				[344, 112, 38],
				[398, 94, 50],
				[336, 66, 40],
				[452, 66, 44],
			]),
	);
	// The factor keeps the squash to about a hundredth of what swing gives, so the stove in the
	// same picture hardly seems to move.
	const billows = motion(1.6, {}, (share, _, length) => ({ squash: 0.012 * swing(share, length, 1.6) }));
	// Serves as the item's look, as what is held while dragging, and as the hat when the baby has
	// climbed onto her head.
	const baby = icon("baby-light", 110);
	// Grandmother holds it in her carrier skin and the woman wears it in her baby skin, so the
	// bundle looks the same before and after it changes hands.
	const carried = picture(
		"carried baby",
		130,
		130,
		() => box(14, 50, 102, 70, "#5087ff", 30) + hang(icon("baby-light", 100), 65, 56),
	);
	/** It has been knitted for a long winter. */
	const knitted = picture(
		"knitted hat",
		130,
		120,
		() =>
			disc(65, 20, 19, "#fff6e4") +
			shape("M16 92Q14 32 65 30T114 92z", "#8f6fd0") +
			line("M40 84Q36 50 56 34M65 84V32M90 84Q94 50 74 34", "#b79cec", 7) +
			box(8, 78, 114, 32, "#fff6e4", 14) +
			line("M26 84V104M46 84V104M65 84V104M84 84V104M104 84V104", "#d9c9ae", 4),
	);
	// Uses the two pinks of the gum rope, so that the rope looks like this lump pulled long.
	const gum = picture(
		"chewing gum",
		120,
		90,
		() =>
			shape("M12 60Q4 24 44 22Q60 -2 84 16Q118 18 110 56Q116 84 76 78Q30 92 12 60z", "#ff8fb8") +
			line("M34 40Q46 30 58 36M78 32Q90 34 94 44", "#ffd0e2", 8),
	);
	// Gives bare markup around a centre, not a picture, so that the pack and the rope can both
	// build it in. It reaches 44 to either side, 30 up and 34 down; the rope's spacing depends on
	// that.
	const nappy = (x: number, y: number) =>
		shape(
			`M${x - 44} ${y - 30}H${x + 44}L${x + 34} ${y + 4}Q${x + 12} ${y + 10} ${x + 10} ${y + 34}H${x - 10}Q${x - 12} ${y + 10} ${x - 34} ${y + 4}z`,
			"#ffffff",
		) +
		line(
			`M${x - 38} ${y + 6}Q${x - 12} ${y + 12} ${x - 10} ${y + 34}H${x + 10}Q${x + 12} ${y + 12} ${x + 38} ${y + 6}`,
			"#a9c2d8",
			4,
		) +
		line(`M${x - 42} ${y - 22}H${x + 42}`, "#6fb0ea", 8) +
		disc(x, y - 2, 6, "#ffb3c7");
	// The nappy on the front spans 52 to 116: it starts below the dark band and ends with the
	// pack's lower edge.
	const nappies = picture(
		{ name: "pack of nappies", tells: true },
		130,
		120,
		() => box(4, 24, 122, 92, "#8fd0f2", 14) + box(4, 24, 122, 24, "#5aa9d6", 12) + nappy(65, 82),
	);
	/** From the railing down to the next floor. */
	const LONG = 690;
	/** A strand that winds from side to side, down to its round end. */
	const strand = (x: number, color: string, width: number, from = 16, swing = 16) => {
		// Six turns share what is left, so a strand ends at 680 wherever it starts: from 16 a turn
		// is about 110.7, from 70 about 101.7. The spare 10 is for the round end, which on a
		// strand 19 wide adds 9.5.
		const turn = (LONG - 10 - from) / 6;
		// The first curve sets the side, and each t mirrors the one before, so the bends
		// alternate. The line strays half of swing, 8 for 16, and a negative swing starts on the
		// other side.
		return line(`M${x} ${from}q${swing} ${turn / 2} 0 ${turn}${`t0 ${turn}`.repeat(5)}`, color, width);
	};
	/** What she climbs down on: each of them hangs from a railing. */
	const ROPES: Readonly<Record<string, () => string>> = {
		// The keys must match those in items, and the type, with its plain string keys, won't
		// point out a slip. Here the fringe starts at 666, a little above the scarf's end at 670,
		// so that no gap shows.
		scarf: () =>
			box(34, 6, 52, LONG - 26, "#e0463f", 10) +
			times(9, (i) => box(34, 46 + i * 70, 52, 22, "#fff6e4")) +
			times(5, (i) => line(`M${40 + i * 10} ${LONG - 24}V${LONG - 4}`, "#e0463f", 5)),
		// One string drawn twice: the thinner, lighter line on top leaves a dark rim. The kite
		// goes last and hides where it begins.
		kite: () =>
			line(`M60 70V${LONG - 6}`, "#b5322c", 11) +
			line(`M60 70V${LONG - 6}`, "#ff8a6a", 5) +
			hang(icon("kite", 112), 60, 58),
		// The arms start at 70, behind the head that is drawn over them. The middle one bends the
		// other way, so they cross instead of running side by side.
		octopus: () =>
			strand(40, "#c9502f", 19, 70) +
			strand(62, "#e8694a", 19, 70, -16) +
			strand(82, "#f58d70", 17, 70) +
			hang(icon("octopus", 116), 60, 60),
		// Two yarns with opposite bends look twisted together. They come out from under the hat,
		// which is drawn after them.
		hat: () => strand(54, "#8f6fd0", 11) + strand(68, "#b79cec", 9, 16, -16) + hang(knitted, 60, 50, 0.8),
		// All four bend the same way, so they keep their distance of 18 and don't merge. The bar
		// on top covers their upper ends.
		noodles: () =>
			times(4, (i) => strand(30 + i * 18, "#f3c55b", 9, 12, -14)) + box(16, 2, 88, 28, "#e0a93c", 12),
		// Broad where it sticks to the railing, 92 across, it narrows to 32 at 110 and hangs down
		// to a drop at the very end.
		gum: () =>
			shape(
				`M14 8Q60 -6 106 8Q104 60 76 110Q66 300 74 ${LONG - 70}Q96 ${LONG} 60 ${LONG}T46 ${LONG - 70}Q54 300 44 110Q16 60 14 8z`,
				"#ff8fb8",
			) + line(`M52 40Q62 200 58 ${LONG - 60}`, "#ffd0e2", 8),
		// Its tail is tied round the railing, and it looks who is coming.
		snake: () =>
			strand(58, "#4f9a3f", 34, 20, 24) +
			strand(58, "#8fd06a", 12, 20, 24) +
			line("M30 24Q60 4 90 24", "#4f9a3f", 24) +
			oval(60, LONG - 26, 34, 25, "#6fbf4f") +
			[46, 74].map((x) => disc(x, LONG - 34, 9, "#ffffff") + disc(x, LONG - 37, 4.5, "#2b2040")).join("") +
			line(`M50 ${LONG - 14}Q60 ${LONG - 6} 70 ${LONG - 14}`, "#2f6b2a", 4),
		// Nappies are 64 high and 74 apart, so 10 stays open between two of them. The discs, 18
		// across, bridge those gaps: the first covers 69 to 87, between a foot at 72 and a top at
		// 82. Nine nappies need eight discs.
		nappies: () =>
			times(9, (i) => nappy(60, 38 + i * 74)) + times(8, (i) => disc(60, 78 + i * 74, 9, "#d9e6f0")),
	};
	// Counts up from the ground of a storey, so a larger value lays an item on furniture: the pack
	// on the bed has 146. The return type is written out because an array literal would otherwise
	// widen to number[], which is no longer a pair.
	const spot = (floor: number, x: number, up = 70): [number, number] => [x, ground(floor) + up];

	// The first eight items are the ropes, in the order of the storeys from the top; the ninth
	// storey needs none. Just these have a hint. The baby has no place of its own here, the
	// carrier goes onto grandmother, and the doors are tapped. Lines are keyed by number, so their
	// mixed order does no harm.
	return {
		row: {
			configId: 4126,
			levelName: "九楼冒烟了",
			title: "电梯不能坐！一层找一根“绳子”，\n带她下九楼",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-20, 2540], width: 720 },
		...itemScene(Level4126, {
			place: { name: "house of nine floors", width: 900, height: HEIGHT },
			opensAt: [0, ground(1) + 330],
			// What acts gives is spread first, so the motions written after it win. The nine
			// plates read 9 - i: storey 1 in the code is the ninth floor to the player. Ropes are
			// hidden and all placed for the top storey, from 14 above its railing to 82 above the
			// next ground; for a lower storey they have to be moved. Neighbours with an empty name
			// merely idle.
			things: (acts) => [
				thing("", roof).at(0, HEIGHT / 2 - 267),
				Array.from({ length: 9 }, (_, i) => thing("", ROOMS[i % 3]).at(0, ground(i + 1) + FLOOR / 2 - 34)),
				thing("", haze).at(-105, ground(1) + 500),
				group(
					"plates",
					Array.from({ length: 9 }, (_, i) =>
						thing("", plate)
							.at(190, ground(i + 1) + 600)
							.holding(words(`${9 - i}楼`, 38, [100, 50], 0xffffff, "")),
					),
				),
				thing("", pavement).at(0, -HEIGHT / 2 + 185),
				moving("smoke", smoke, { shakes: billows }).at(-236, ground(1)).scaled(1.4),
				thing("", sofa({ width: 340, height: 190, color: "#e07a5f" }))
					.at(-200, ground(2) + 92)
					.scaled(1.1),
				// He smells his neighbour's dinner, and is ready for it.
				person(
					"",
					"man-bald",
					{ clothes: "robe", top: "rosy", pose: "sits", shadow: false },
					{
						idle: posing(
							{ handL: [106, 200], handR: [24, 50], lean: -4, head: -6 },
							{ face: "content", watches: "up", thing: chopsticks, side: "left" },
						),
					},
				)
					.at(-200, ground(2) + 4)
					.scaled(1.2),
				twoLooks("men", door({ width: 250, height: 400 }), door({ width: 250, height: 400, open: true })).at(
					-240,
					ground(3) + 200,
				),
				person(
					"nainai",
					"old-woman",
					{ clothes: "tunic", top: "purple", holds: swaddled("#5087ff", icon("baby-light", 104)) },
					{
						...acts("nainai"),
						idle: breathe(),
						without: breathe({ look: { holds: undefined } }),
					},
					{ carrier: { holds: carried }, free: { holds: undefined } },
				).at(-200, ground(4)),
				person(
					"",
					"man-cook",
					{ clothes: "apron", top: "white" },
					{ idle: posing({ handL: [20, 110], handR: [96, 176] }, { thing: icon("salt", 76) }) },
				).at(-290, ground(5)),
				thing("", crate({ width: 130, height: 74, style: "wood" })).at(-92, ground(5) + 37),
				person("", "boy", { build: "small", clothes: "tshirt", top: "green" }, { idle: laugh() })
					.at(-270, ground(6))
					.scaled(1.2),
				thing("", bathtub({ width: 280, height: 160 }))
					.at(-215, ground(7) + 90)
					.scaled(1.2),
				thing("bed", bed({ width: 300, height: 170 }))
					.at(-205, ground(8) + 96)
					.scaled(1.2),
				person(
					"fireman",
					"man-firefighter",
					{ clothes: "uniform", top: "red" },
					{ speaks: eat({ thing: icon("roasted-sweet-potato", 90) }) },
				)
					.at(-190, ground(9))
					.scaled(1.1),
				group(
					"ropes",
					Object.entries(ROPES).map(([key, draw]) =>
						thing(key, picture(`rope of ${key}`, 120, LONG, draw))
							.at(282, ground(1) + 112 - LONG / 2)
							.hidden(),
					),
				),
				person(
					"nz",
					"woman-red-hair",
					{ clothes: "tunic", top: "mint", face: "scared" },
					{
						...acts("nz"),
						walks: walk(),
						climbs: climb(),
						forgets: shock(),
						isClimbed: shiver({ face: "shocked", look: { hat: baby } }),
						lands: breathe({ face: "dazed" }),
						// No hand on the baby.
						laughs: keeping(laugh(), { handL: [64, 20] }),
						idle: posing(
							{ handL: [112, 214], handR: [84, 80], lean: -17, head: 6, crouch: 10, legL: -20, legR: 26 },
							{ face: "scared", watches: "down left" },
						),
					},
					{ baby: { wears: carried }, aloft: { shadow: false } },
				)
					// What she says stands clear of her when she climbs.
					.size(190, 460)
					.at(136, ground(1))
					.scaled(1.4),
			],
			speaker: "nz",
			items: {
				scarf: {
					look: icon("scarf", 140),
					at: spot(1, -40, 66),
					hint: "炉子边的围巾给红发姑娘，当绳子",
					says: "围巾织了三年，总算够长了！",
				},
				kite: {
					look: icon("kite", 120),
					at: spot(2, -48),
					hint: "沙发边的风筝给她，线够长",
					says: "小时候我放风筝，现在风筝放我！",
				},
				octopus: {
					look: icon("octopus", 120),
					at: spot(3, -240, 146),
					hint: "点开房门，把里面的章鱼给她",
					says: "章鱼拉住我！它吸墙，我吸气。",
				},
				hat: {
					look: knitted,
					// Held out, it would hide grandmother.
					plays: cheer({ thing: null }),
					// A hand's breadth from her shoe: who lays it down again doesn't give it to her.
					at: spot(4, -98, 50),
					hint: "蓝背带给奶奶，宝宝给姑娘，再给她毛线帽",
					says: "毛线帽一拆，全是绳！奶奶别冻着！",
				},
				noodles: {
					look: icon("spaghetti", 120),
					// In the hand that is farther from the cook: it would hide his face.
					plays: cheer({ thing: icon("spaghetti", 84) }),
					at: spot(5, -92, 114),
					hint: "箱子上那盘面条给她，越拉越长",
					says: "师傅，这面真劲道！不要香菜！",
				},
				gum: {
					look: gum,
					at: spot(6, -130),
					hint: "小男孩旁边的泡泡糖给她，拉成丝",
					says: "泡泡糖当绳子！……你嚼过的？！",
				},
				snake: {
					look: icon("snake", 130),
					at: spot(7, -76),
					hint: "浴缸边的蛇给她，别吵醒它",
					says: "这根绳子……怎么在看我？！",
				},
				nappies: {
					look: nappies,
					at: spot(8, -225, 146),
					hint: "床上的纸尿裤给她，接起来",
					says: "纸尿裤接成绳！都是干净的……吧？",
				},
				baby: { look: baby, held: baby },
				bei_dai: {
					look: picture(
						"carrier",
						130,
						130,
						// Whom it carries is seen on it.
						() =>
							line("M34 56Q0 8 38 8Q58 10 50 50M96 56Q130 8 92 8Q72 10 80 50", "#3d63c9", 10) +
							line("M22 112Q4 126 10 104M108 112Q126 126 120 104", "#3d63c9", 9) +
							box(22, 42, 86, 80, "#5087ff", 24) +
							disc(65, 82, 31, "#ffffff") +
							hang(icon("baby-light", 52), 65, 82),
					),
					at: spot(4, -315, 58),
					onto: "nainai",
					says: "背带系好，娃就跑不掉了。",
				},
				anchor: {
					look: icon("anchor", 120),
					at: spot(8, -105, 48),
					plays: give({ face: "shocked", thing: icon("anchor", 140) }),
					says: "抱着它，下得快……太快了！！",
				},
				men: { by: "tap" },
			},
			voices: { nz: "woman", nainai: "oldWoman", fireman: "man" },
			lines: {
				28: ["nz", "床单两米，楼高三米。剩下一米，用跳的？"],
				25: ["nainai", "他一刻也坐不住，你抱得稳吗？"],
				26: ["nz", "娃还没系上呢，先绑我干什么？"],
				24: ["nz", "船锚？那是往下沉的！"],
				23: ["nainai", "现在就走？那我孙子呢？"],
				1: ["nz", "九楼冒烟了！电梯不能坐……谁有绳子？"],
				5: ["nainai", "姑娘！把我孙子也捎下去！"],
				6: ["nainai", "绳子有了，娃呢？！"],
				7: ["nz", "救——命——啊——！"],
				13: ["fireman", "大姐，着火的是你家烤红薯。真香！"],
				14: effect("alarm", "4126_alarm"),
				16: ["nz", "宝宝乖，姐姐带你坐……不知道什么。"],
				18: ["nz", "……给我留一块！"],
				19: ["nainai", "我不走，我孙子走！你拿着用！"],
				31: ["nainai", "光往里塞不行！背带递给我，我来系！"],
				21: ["nainai", "没系背带，娃爬你头上去啦！"],
				20: ["nz", "楼下的东西，到了楼下再用！"],
				30: ["nz", "宝宝在楼下！到了楼下再抱！"],
				27: ["nz", "太高了！这几片接起来，只够一层！"],
				22: ["nz", "门板当不了绳子！……门里谁在招手？"],
				29: ["nz", "门板当不了绳子！"],
			},
		}),
	};
});
