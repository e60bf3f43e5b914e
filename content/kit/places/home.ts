import { across } from "../gradients";
import { box, boxes, dark, faint, hang, light, line, mirrored, mount, oval, shape, times } from "../shapes";
import {
	basin,
	bathtub,
	bed,
	blackboard,
	bunk,
	carpet,
	chair,
	cupboard,
	curtain,
	door,
	fridge,
	hood,
	lamp,
	mirror,
	painting,
	plant,
	pot,
	shelf,
	sofa,
	stove,
	table,
	television,
	toilet,
	wallClock,
	wardrobe,
	windowFrame,
} from "../things";
import { choice } from "../variety";
import { hungTo } from "./air";
import { floor } from "./floors";
import { along, stand } from "./furnished";
import { upstairs } from "./highUp";
import { ownLamp } from "./ownLamp";
import { painted } from "./painted";
import { FLOOR, FOOT, indoors, place, seenFrom, UP } from "./place";
import { wall } from "./surfaces";

const MOTIFS = ["heart", "flower", "hills"] as const;
/** The walls of rooms without a purpose of their own. */
const LIVED_IN = ["#d9e6da", "#f8dfc4", "#d6e3ef", "#f6d6cf", "#f5eabf", "#e2dbee", "#cfe6e4"];
const LIVED_IN_WALLS = ["leaves", "panels", "wood", "linen", "scallops", "bricks", "diamonds"] as const;
/** Oak, cherry, ash, clay, and grey stone. */
const FLOORS = ["#d79b66", "#c08562", "#d9b891", "#cf9478", "#bcb4ac"] as const;
/** What hangs on their walls, lower down. */
const HOMELY = [
	"photographs",
	"bookshelves",
	"coats",
	"calendar",
	"clock",
	"plants",
	"scroll",
	"trays",
	"sconce",
	"mirror",
	"weaving",
	"knot",
	"driedFlowers",
	"twoPictures",
	"smallPicture",
	"plate",
	"hoops",
] as const;

export const kitchen = indoors(
	"kitchen",
	{
		aloft: ["copperHood", "larder", "plateRack", "glasses"],
		light: "lamps",
		hangs: [
			"kitchenRack",
			"strings",
			"calendar",
			"trays",
			"cups",
			"clock",
			"driedFlowers",
			"twoPictures",
			"smallPicture",
			"plate",
		],
		near: ["cloth", "chair", "swords"],
		wall: ["#fde3c0", "#dfeedd", "#fbd9c8", "#dbe9f0", "#f7ecc0"],
		floor: ["#e0aa78", "#b9c4c4", "#d9b48e", "#cf9a80"],
	},
	(s) => wall(s, ["tiles", "wood", "tiles", "scallops"]) + floor(s, ["checks", "diamonds", "flagstones"]),
	{
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 250, height: 250 }), 220, 520),
		cupboards: (s) =>
			mount(cupboard({ width: 200, height: 190, color: painted(s), top: "#f6dcb8" }), 700, 470) +
			box(410, 470, 160, 14, "#b8773f", 5) +
			box(410, 470, 160, 6, "#dcaa7c", 3) +
			hang(pot({ color: "#f7b84f" }), 490, 426, 0.6),
		hood: () => hang(hood({ width: 200, height: 120 }), 495, 636),
		counter: (s) =>
			along(cupboard({ width: 350, height: 250, doors: 3, color: painted(s), top: "#f6dcb8" }), 190, FOOT) +
			line("M190 770v-46q0 -20 22 -20t22 20", "#a5b0bc", 12),
		stove: () => along(stove({ height: 246 }), 494, FOOT) + hang(pot({ lid: true }), 438, 742, 0.62),
		fridge: () => along(fridge(), 730, FOOT),
	},
);

export const bedroom = indoors(
	"bedroom",
	{
		aloft: ["canopy", "mobile", "attic", "gable", "paperBalls", "drape", "cranes", "coneLamp"],
		light: "lamps",
		hangs: [
			"photographs",
			"bookshelves",
			"sconce",
			"plants",
			"weaving",
			"mirror",
			"hoops",
			"driedFlowers",
			"twoPictures",
			"smallPicture",
			"plate",
		],
		near: ["armchair", "palm", "leaves"],
		wall: ["#ffdcd2", "#dfe3f5", "#dcedda", "#fbe8bf", "#ead9ec"],
		floor: ["#dca577", "#c9967a", "#d8bb98"],
	},
	(s) => wall(s, ["leaves", "dots", "linen", "scallops", "stripes"]) + floor(s, ["boards", "carpeted"]),
	{
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 250, height: 290 }), 620, 520),
		curtain: (s) => hang(curtain({ width: 380, height: 370, color: painted(s), open: true }), 620, 540),
		picture: (s) => mount(painting({ motif: choice(s.variety, 31, MOTIFS) }), 240, 500),
		table: (s) =>
			along(cupboard({ width: 130, height: 140, drawers: true }), 740, FOOT) +
			stand(lamp({ style: "table", on: s.time !== "day" }), 740, FOOT - 138),
		bed: () => stand(bed({ width: 520, height: 280 }), 370, FOOT + 20),
		carpet: (s) => hang(carpet({ color: painted(s) }), 450, 1180),
	},
);

/** Bunks for many sleepers. */
export const dormitory = indoors(
	"dormitory",
	{
		aloft: ["laundry", "ceilingFan", "ballNet"],
		light: "lamps",
		hangs: ["towels", "coats", "calendar", "photographs", "map"],
		wall: ["#d8ecf2", "#e6ecd0", "#f6e2cc"],
		floor: "#d5a57c",
	},
	(s) => wall(s, ["panels", "planks"]) + floor(s),
	{
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 230, height: 270 }), 450, 520),
		bunks: () =>
			stand(bunk({ width: 260 }), 216, FOOT) +
			stand(bunk({ width: 260, blankets: ["#b5dba0", "#ffd98a"] }), 684, FOOT),
		table: () => stand(table({ width: 180, height: 150 }), 450, FOOT),
	},
);

export const bathroom = indoors(
	"bathroom",
	{
		aloft: ["boiler", "laundry", "attic"],
		light: "lamps",
		hangs: ["towels", "bottles", "plants", "sconce", "hoops"],
		wall: ["#c3e6ea", "#d3ecd6", "#f8dcd6", "#dcdff4"],
		floor: "#a9cfd6",
	},
	(s) => wall(s, "tiles", "#ffffff") + floor(s, ["checks", "diamonds"]),
	{
		mirror: () => mount(mirror({ round: true, width: 190, height: 230 }), 230, 560, 95),
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 170, height: 180 }), 450, 440),
		basin: () => stand(basin(), 230, FOOT),
		toilet: () => stand(toilet({ width: 150, height: 220 }), 428, FOOT),
		bathtub: () =>
			line("M560 800V420q0 -40 40 -40h40", "#a5b0bc", 12) +
			shape("M610 380h60l14 34h-88z", "#c5ced8") +
			stand(bathtub({ width: 314 }), 666, FOOT + 8),
		mat: (s) => hang(carpet({ width: 340, height: 96, color: painted(s) }), 450, 1160),
	},
);

export const livingRoom = indoors(
	"livingRoom",
	{
		aloft: [
			"gable",
			"attic",
			"ceilingFan",
			"paperBalls",
			"vault",
			"parasols",
			"drape",
			"cranes",
			"chandelier",
		],
		light: "lamps",
		hangs: HOMELY,
		near: ["armchair", "leaves", "palm"],
		wall: LIVED_IN,
		floor: FLOORS,
	},
	(s) => wall(s, LIVED_IN_WALLS) + floor(s, ["boards", "carpeted", "diamonds", "boards"]),
	{
		window: (s) => mount(windowFrame({ ...seenFrom(s) }), 650, 528),
		picture: (s) => mount(painting({ motif: choice(s.variety, 31, MOTIFS) }), 220, 538),
		plant: () => stand(plant(), 130, FOOT),
		sofa: () => stand(sofa(), 420, FOOT),
		lamp: (s) => stand(lamp({ on: s.time !== "day" }), 744, FOOT),
		carpet: (s) => hang(carpet({ width: 620, color: painted(s) }), 450, 1190),
	},
);

export const diningRoom = indoors(
	"diningRoom",
	{
		aloft: ["glasses", "plateRack", "larder", "gable", "vault"],
		light: "lamps",
		hangs: ["photographs", "trays", "cups", "clock", "plants", "scroll"],
		near: ["chair", "palm"],
		wall: ["#fbe0b6", "#dcebd4", "#f9d8cb"],
		floor: "#cf9665",
		lamps: [0],
	},
	(s) => wall(s, ["panels", "wood", "leaves"]) + floor(s, ["boards", "diamonds"]),
	{
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 210 }), 210, 500),
		clock: () => mount(wallClock(), 690, 440, 55),
		cabinet: () => along(shelf({ width: 200, height: 330, rows: 3, goods: "jars" }), 712, FOOT),
		lamp: (s) => hungTo(450, 330) + hang(lamp({ style: "hanging", on: s.time !== "day" }), 450, 430, 1.1),
		table: (s) =>
			// The others are the first chair once more.
			`<g id="seat">${stand(chair({ width: 116, height: 290, seat: painted(s) }), 250, FOOT + 4)}</g><use href="#seat" x="140"/><use href="#seat" x="280"/>` +
			stand(table({ width: 480, height: 200, cloth: painted(s) }), 390, FOOT + 60) +
			line(`M214 ${FOOT - 132}h72M354 ${FOOT - 132}h72M494 ${FOOT - 132}h72`, "#ffffff", 15),
	},
);

export const corridor = indoors(
	"corridor",
	{
		aloft: ["vault", "laundry", "boiler", "duct"],
		light: "lamps",
		hangs: [
			"coats",
			"photographs",
			"calendar",
			"keys",
			"sconce",
			"twoPictures",
			"smallPicture",
			"plate",
			"knot",
		],
		wall: ["#d6e8dc", "#f3e0c8", "#dbe5f0", "#e4ecd2"],
		floor: "#c9a07e",
		lamps: [-250, 250],
	},
	(s) => wall(s, ["panels", "wood", "linen"]) + floor(s, ["slabs", "checks", "diamonds"]),
	{
		lamps: (s) =>
			[200, 700]
				.map(
					(x) => hungTo(x, 280) + hang(lamp({ style: "hanging", height: 170, on: s.time !== "day" }), x, 360),
				)
				.join(""),
		sides: () =>
			along(door({ color: "#b6805a", width: 170 }), 140, FLOOR) +
			along(door({ color: "#b6805a", width: 170 }), 760, FLOOR),
		door: () => along(door({ width: 230, height: 470 }), 450, FLOOR),
		plant: () =>
			stand(plant({ width: 90, height: 170 }), 280, FOOT) +
			stand(plant({ width: 90, height: 170 }), 620, FOOT),
	},
);

/** In front of a flat's or house's own door. */
export const doorFront = place(
	"doorFront",
	{ near: ["shrub"], wall: "#f2c9a1", floor: "#c4b5a6" },
	(s) => wall(s, "bricks") + upstairs(s) + floor(s, "slabs"),
	{
		door: () =>
			box(292, 448, 316, 20, "#b0623f", 8) +
			stand(door({ width: 270, height: 510, color: "#d9634a" }), 450, FLOOR) +
			box(420, 520, 60, 34, "#ffd98a", 6),
		lamp: ownLamp(
			(on) => lamp({ style: "hanging", height: 150, on }),
			690,
			555,
			box(660, 398, 60, 12, "#8b5a3c", 5),
		),
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 160, height: 210, lit: s.dark }), 190, 620),
		bell: () => box(642, 720, 34, 56, "#fffaf0", 8) + oval(659, 742, 9, 9, "#ff7a3d"),
		mat: () =>
			hang(carpet({ width: 320, height: 70, color: "#8fae7a", trim: "#d7e3b8", round: false }), 450, 1046),
		plants: () => stand(plant({ height: 220 }), 205, FOOT) + stand(plant({ height: 220 }), 735, FOOT),
	},
);

export const stairs = indoors(
	"stairs",
	{
		aloft: ["vault", "attic"],
		light: "lamps",
		hangs: ["photographs", "sconce"],
		wall: ["#f6dfc2", "#d9e8e6", "#f3d9d3"],
		floor: "#c99a70",
	},
	(s) => wall(s, ["panels", "bricks", "leaves"]) + floor(s),
	{
		window: (s) =>
			mount(windowFrame({ ...seenFrom(s), style: "round", width: 170, height: 170 }), 250, 470, 85),
		steps: (s) => {
			const wood = dark(s.floor, 0.05);
			const step = (i: number) =>
				box(250 + i * 72, 970 - i * 62, 650 - i * 72, 66, i % 2 ? wood : light(wood, 0.1)) +
				box(242 + i * 72, 966 - i * 62, 658 - i * 72, 14, light(wood, 0.5), 5);
			return (
				times(9, step) +
				times(9, (i) => box(282 + i * 72, 790 - i * 62, 12, 180, "#fffaf0", 4)) +
				line("M262 800L880 268", "#a8603c", 24) +
				box(238, 770, 34, 264, "#a8603c", 8) +
				oval(255, 766, 26, 26, "#c98752")
			);
		},
	},
);

export const lift = indoors(
	"lift",
	{ near: [], wall: "#c6d6e4", floor: "#a8a0a0", sunless: true },
	(s) => wall(s, "plain", "#8d97a4") + floor(s, "checks") + box(0, UP, 900, 200 - UP, dark(s.wall, 0.12)),
	{
		walls: (s) =>
			[0, 1]
				.map((right) => {
					const side =
						across(
							[
								[0, dark(s.wall, 0.3)],
								[1, dark(s.wall, right ? 0.2 : 0.06)],
							],
							(fill) => shape(`M0 0L130 200V${FLOOR}L0 1260z`, fill),
						) +
						line(`M0 500L130 470M0 960L130 830M66 104V1110`, dark(s.wall, 0.34), 4) +
						line("M18 910L116 800", "#8d97a4", 15) +
						line("M18 905L116 795", "#e3e8ec", 5);
					return right ? mirrored(900, side) : side;
				})
				.join("") +
			// Sheets of steel, in which the light shimmers.
			faint(
				0.3,
				shape(
					"M150 420l70 -90v190l-70 90zM150 660l70 -90v60l-70 90zM690 470l70 -90v110l-70 90zM690 700l70 -90v190l-70 90z",
					"#ffffff",
				),
			) +
			boxes(dark(s.wall, 0.24), [
				[130, 560, 120, 4],
				[650, 560, 120, 4],
				[130, 200, 640, 5],
			]),
		lights: (s) =>
			shape("M-120 -320H1020L740 178H160z", dark(s.wall, 0.2)) +
			shape("M178 -320H722L610 178H290z", light(s.wall, 0.3)) +
			[210, 690].map((x) => oval(x, 96, 40, 14, "#FFF6D8")).join("") +
			shape("M296 24H604L584 150H316z", "#FFF6D8") +
			boxes(
				dark(s.wall, 0.24),
				Array.from({ length: 7 }, (_, i) => [340 + i * 33, 240, 20, 8] as const),
			),
		door: () =>
			along(door({ style: "lift", width: 400, height: 600 }), 450, FLOOR) +
			box(380, 318, 140, 50, "#4b5160", 10) +
			shape("M432 354l18 -24l18 24z", "#FF8A4A"),
		buttons: () =>
			box(676, 580, 66, 210, "#eef1f4", 12) +
			times(8, (i) =>
				oval(694 + (i % 2) * 30, 612 + Math.floor(i / 2) * 42, 11, 11, i === 3 ? "#FF8A4A" : "#aab4c0"),
			),
	},
);

export const study = indoors(
	"study",
	{
		aloft: ["gable", "planets", "vault", "attic", "coneLamp"],
		light: "lamps",
		hangs: [
			"bookshelves",
			"scroll",
			"map",
			"clock",
			"fan",
			"calendar",
			"twoPictures",
			"smallPicture",
			"plate",
		],
		near: ["armchair", "palm", "chair"],
		wall: ["#e5dfc0", "#d5e4dc", "#f0d9c4"],
		floor: "#bf8a5e",
	},
	(s) => wall(s, ["wood", "panels", "scallops"]) + floor(s, ["rug", "boards"]),
	{
		shelves: (s) =>
			along(shelf({ width: 220, height: 560, rows: 5, seed: s.seed }), 196, FOOT) +
			along(shelf({ width: 170, height: 560, rows: 5, seed: s.seed + 4 }), 732, FOOT),
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 230 }), 480, 520),
		desk: (s) =>
			stand(table({ width: 320, height: 190 }), 478, FOOT + 20) +
			stand(lamp({ style: "table", on: s.time !== "day" }), 386, FLOOR - 128),
	},
);

export const dressingRoom = indoors(
	"dressingRoom",
	{
		aloft: ["canopy", "parasols", "paperBalls", "drape"],
		light: "lamps",
		hangs: ["dresses", "photographs", "sconce", "fan"],
		near: ["armchair", "palm"],
		wall: "#ffd5dc",
		floor: "#dba98a",
	},
	(s) => wall(s, ["leaves", "scallops", "dots"]) + floor(s),
	{
		wardrobe: () => along(wardrobe({ open: true, width: 290, height: 540 }), 224, FOOT),
		mirror: () =>
			mount(mirror({ width: 230, height: 360 }), 620, 620) +
			times(
				5,
				(i) => oval(500, 470 + i * 72, 11, 11, "#FFF0B0") + oval(740, 470 + i * 72, 11, 11, "#FFF0B0"),
			),
		table: () => along(cupboard({ width: 330, height: 190, drawers: true, color: "#ffb6a3" }), 620, FOOT),
		carpet: () => hang(carpet({ color: "#ff9fae" }), 450, 1180),
	},
);

/** A plain wall and floor, to be furnished by the scene. */
export const room = indoors(
	"room",
	{
		aloft: [
			"gable",
			"attic",
			"ceilingFan",
			"paperBalls",
			"laundry",
			"vault",
			"parasols",
			"drape",
			"cranes",
			"coneLamp",
		],
		light: "lamps",
		hangs: HOMELY,
		near: ["armchair", "leaves", "chair", "palm", "swords"],
		wall: LIVED_IN,
		floor: FLOORS,
	},
	(s) => wall(s, LIVED_IN_WALLS) + floor(s, ["rug", "boards", "diamonds", "carpeted", "flagstones"]),
	{},
);

/** A child's room with toys and a board. */
export const nursery = indoors(
	"nursery",
	{
		aloft: ["mobile", "kite", "planets", "cranes"],
		light: "lamps",
		hangs: ["drawn", "bookshelves", "plants", "clock"],
		wall: ["#cfe9f7", "#fbe6b8", "#d9efd0", "#fbd9dc"],
		floor: "#e3b98a",
	},
	(s) => wall(s, ["dots", "scallops", "leaves"]) + floor(s, ["boards", "carpeted"]),
	{
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 220, height: 250 }), 210, 500),
		board: () => mount(blackboard({ width: 260, height: 180 }), 620, 480),
		television: () =>
			along(cupboard({ width: 250, height: 130, color: "#ffd07a" }), 640, FOOT) +
			along(television({ width: 210, height: 160 }), 640, FOOT - 128),
		bed: () => stand(bed({ width: 370, height: 220, blanket: "#ffb45e" }), 280, FOOT),
	},
);
