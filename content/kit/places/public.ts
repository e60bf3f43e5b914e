import { lit } from "../gradients";
import { groove } from "../joinery";
import {
	again,
	at,
	box,
	boxes,
	dark,
	disc,
	hang,
	light,
	line,
	type Markup,
	mix,
	mount,
	shaded,
	shape,
	times,
} from "../shapes";
import { STREETLIGHT, shining } from "../shining";
import {
	barrel,
	bars,
	bed,
	bench,
	blackboard,
	board,
	brickWall,
	chair,
	counter,
	crate,
	cupboard,
	desk,
	drape,
	fridge,
	house,
	lamp,
	lantern,
	painting,
	plant,
	shelf,
	signboard,
	table,
	television,
	tree,
	wallClock,
	windowFrame,
} from "../things";
import { floorLight, hungTo, shade, sunbeams } from "./air";
import { floor } from "./floors";
import { boughs } from "./foliage";
import { along, stand } from "./furnished";
import { upstairs } from "./highUp";
import { ownLamp } from "./ownLamp";
import { painted } from "./painted";
import { FLOOR, FOOT, HEIGHT, indoors, place, type Site, seenFrom, UP } from "./place";
import { sky } from "./sky";
import { wall } from "./surfaces";
import { land } from "./terrain";
import { woodside } from "./woodside";

export const classroom = indoors(
	"classroom",
	{
		aloft: ["planets", "kite", "ballNet", "vault", "cranes"],
		light: "lamps",
		hangs: ["map", "drawn", "calendar", "clock", "plants"],
		near: ["chair", "leaves"],
		wall: ["#fdeccb", "#d9ecdf", "#dbe8f5"],
		floor: "#d8a274",
	},
	(s) => wall(s, ["panels", "wood", "linen"], "#b98257") + floor(s, ["boards", "diamonds", "boards"]),
	{
		board: () => mount(blackboard({ width: 440, height: 270 }), 470, 510),
		clock: () => mount(wallClock({ size: 84 }), 760, 420, 42),
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 130, height: 260 }), 160, 510),
		desk: () =>
			stand(desk({ width: 260, height: 190 }), 650, FOOT) +
			box(560, 806, 70, 16, "#f28b74", 3) +
			box(566, 792, 60, 14, "#7fb0e8", 3),
		benches: () => [190, 400].map((x) => stand(table({ width: 180, height: 130 }), x, FOOT + 20)).join(""),
	},
);

export const schoolYard = place(
	"schoolYard",
	{ near: ["shrub"], wall: "#ffd9ae", floor: "#e29a72" },
	(s) =>
		sky(s) +
		woodside(s, 900, "#9bd08a") +
		boughs(s, "#7dbb8a") +
		land(s, 900, "#9bd08a", 20) +
		box(0, FLOOR + 10, s.width, 800, s.floor) +
		floorLight(s) +
		times(4, (i) => box(0, FLOOR + 70 + i * 150, s.width, 7 + i * 2, "#fff3e0")),
	{
		school: (s) =>
			stand(
				house({ style: "block", width: 620, height: 430, floors: 3, color: s.wall, lit: s.dark }),
				450,
				FLOOR + 10,
			) +
			shape("M330 566L450 490L570 566z", "#e0704f") +
			mount(wallClock({ size: 56 }), 450, 540, 28),
		flag: () =>
			box(790, 420, 10, 570, "#c5ced8", 4) + shape("M790 430q-50 -20 -100 0v64q50 -20 100 0z", "#ff6d55"),
		trees: () => stand(tree({ height: 300, width: 210 }), 104, FLOOR + 20),
	},
);

export const hospital = indoors(
	"hospital",
	{
		aloft: ["surgicalLamp", "heartScreens", "cranes"],
		light: "lamps",
		hangs: ["charts", "screen", "calendar", "clock", "bottles", "twoPictures", "smallPicture"],
		near: ["seats", "leaves", "palm"],
		wall: ["#d9f0ea", "#dbe9f6", "#f3ead6"],
		floor: "#c3d8d6",
	},
	(s) => wall(s, ["panels", "tiles"], "#8fc0b4") + floor(s, "slabs"),
	{
		window: (s) => mount(windowFrame({ ...seenFrom(s), width: 240 }), 330, 500),
		cross: () =>
			box(620, 400, 110, 110, "#ffffff", 22) +
			box(662, 418, 26, 74, "#ff6d5e", 5) +
			box(638, 442, 74, 26, "#ff6d5e", 5),
		curtain: (s) =>
			box(0, 330, 200, 12, "#9fb3b0", 5) +
			mount(drape({ width: 130, height: 640, color: painted(s) }), 76, 658),
		monitor: () =>
			along(cupboard({ width: 130, height: 150, color: "#e8f1f0", drawers: true }), 745, FOOT) +
			box(686, 772, 120, 94, "#4b5a68", 10) +
			line("M698 824h24l10 -30l16 48l10 -18h34", "#7BF0A8", 6),
		bed: () => stand(bed({ style: "sickbed", width: 470 }), 400, FOOT + 10),
		drip: () =>
			line("M650 1020V620h-40M620 1020h60", "#9fb0b8", 10) +
			box(590, 620, 40, 66, "#bfe6f7", 10) +
			line("M610 686q0 120 -60 130", "#bfe6f7", 5),
	},
);

export const office = indoors(
	"office",
	{
		aloft: ["duct", "chartScreens", "hallClock"],
		light: "lamps",
		hangs: ["pinboard", "cooler", "calendar", "plants", "twoPictures", "smallPicture"],
		near: ["chair", "leaves"],
		wall: ["#cfe6e0", "#f2e0b8", "#d3e0f0"],
		floor: "#a9b6bf",
	},
	(s) => wall(s, ["plain", "bricks", "panels"], "#7d8c98") + floor(s, "checks"),
	{
		windows: (s) =>
			mount(windowFrame({ ...seenFrom(s), width: 420, height: 300 }), 330, 510) +
			boxes(s.dark ? "#1F2C5C" : "#9fc3d6", [
				[150, 520, 50, 114],
				[210, 480, 60, 154],
				[280, 550, 42, 84],
				[346, 500, 54, 134],
				[410, 540, 48, 94],
				[466, 510, 44, 124],
			]) +
			box(325, 370, 10, 264, "#ffffff"),
		shelf: (s) =>
			along(shelf({ goods: "binders", width: 210, height: 480, color: "#b9c3cc", seed: s.seed }), 720, FOOT),
		desk: () =>
			stand(desk({ width: 420, height: 210, color: "#d9a873" }), 340, FOOT + 10) +
			hang(television({ width: 160, height: 124 }), 280, 764) +
			box(400, 808, 76, 14, "#ffffff", 3),
		plant: () => stand(plant({ height: 240 }), 122, FOOT),
	},
);

export const shop = indoors(
	"shop",
	{
		aloft: ["redLanterns", "wares"],
		hangs: ["goods", "calendar", "cooler", "clock"],
		wall: "#fff0cf",
		floor: "#e6d3ba",
	},
	(s) =>
		wall(s, "plain", "#f2a65a") +
		box(0, 330, s.width, 60, "#ff8f5e") +
		boxes(
			"#fff3e0",
			Array.from({ length: Math.ceil(s.width / 80) }, (_, i) => [i * 80, 330, 40, 60]),
		) +
		floor(s, "checks"),
	{
		shelves: (s) =>
			along(shelf({ goods: "food", width: 290, height: 540, color: painted(s), seed: s.seed }), 200, FOOT) +
			along(
				shelf({ goods: "jars", width: 260, height: 540, color: painted(s), seed: s.seed + 5 }),
				482,
				FOOT,
			),
		fridge: () => along(fridge({ open: true, width: 200, height: 520, color: "#7fb5e0" }), 726, FOOT),
		sign: () => mount(signboard({ style: "wall", width: 300, height: 84 }), 450, 392),
	},
);

/** The till of a shop, a bank or a counter where people are served. */
export const checkout = indoors(
	"checkout",
	{
		aloft: ["wares", "parasols"],
		hangs: ["goods", "calendar", "clock", "cooler"],
		wall: ["#ffe7bf", "#d9ecdf", "#f9d9cd"],
		floor: "#dcc3a4",
	},
	(s) => wall(s, ["linen", "bricks", "wood"]) + floor(s, "checks"),
	{
		shelf: (s) => mount(shelf({ goods: "jars", width: 620, height: 300, rows: 2, seed: s.seed }), 450, 560),
		sign: () => mount(signboard({ style: "wall", width: 360, height: 90 }), 450, 360),
		counter: () =>
			along(counter({ width: 660, height: 240, color: "#ee8f5e" }), 450, FOOT + 30) +
			box(600, 726, 120, 90, "#5d6878", 12) +
			box(612, 738, 96, 42, "#BFF0D0", 6) +
			box(590, 800, 140, 18, "#7d8798", 6),
	},
);

export const restaurant = indoors(
	"restaurant",
	{
		aloft: ["redLanterns", "parasols", "larder"],
		light: "lamps",
		hangs: ["tablets", "fan", "scroll", "cups", "strings", "knot", "twoPictures", "smallPicture"],
		near: ["cloth", "chair", "palm"],
		wall: ["#f9d3a8", "#f3dcc0", "#f6cdb8"],
		floor: "#b97d55",
		lamps: [-310, 0, 310],
	},
	(s) =>
		wall(s, ["panels", "wood", "bricks", "leaves"], "#9b4a34") +
		floor(s, ["boards", "diamonds", "flagstones"]),
	{
		lanterns: () =>
			again(hungTo(140, 320, 4) + hang(lantern(), 140, 400), [
				[310, 0],
				[620, 0],
			]),
		window: (s) => mount(windowFrame({ style: "lattice", ...seenFrom(s), width: 260 }), 300, 600),
		picture: () => mount(painting({ motif: "hills", width: 210, height: 170 }), 640, 590),
		tables: () =>
			// The second table is the first once more.
			`<g id="table">${
				[164, 296]
					.map((x) => stand(chair({ width: 104, height: 290, color: "#a8603c", seat: "#ffcf9e" }), x, FOOT))
					.join("") + stand(table({ width: 280, height: 180, cloth: "#e8604c" }), 230, FOOT + 40)
			}</g><use href="#table" x="440"/>` +
			line([164, 296, 604, 736].map((x) => `M${x - 32} ${FOOT - 132}h64`).join(""), "#ffffff", 16),
	},
);

export const cafe = indoors(
	"cafe",
	{
		aloft: ["glasses", "parasols", "paperBalls"],
		light: "lamps",
		hangs: ["cups", "plants", "photographs", "tablets", "sconce", "driedFlowers"],
		near: ["chair", "cloth", "leaves"],
		wall: ["#d8e6cf", "#f5dfc5", "#d3e5e6"],
		floor: "#c08f68",
		lamps: [-220, 0, 220],
	},
	(s) => wall(s, ["wood", "bricks"]) + floor(s, ["boards", "flagstones"]),
	{
		lamps: (s) =>
			[230, 450, 670]
				.map(
					(x) =>
						hungTo(x, 300) +
						hang(
							lamp({ style: "hanging", height: 160, color: dark(painted(s), 0.15), on: s.time !== "day" }),
							x,
							360,
						),
				)
				.join(""),
		menu: () => mount(blackboard({ width: 330, height: 200, color: "#5d5048" }), 290, 570),
		shelf: () =>
			again(hang(board({ width: 290, color: "#a8683c" }), 665, 575), [[0, 130]]) +
			times(
				5,
				(i) =>
					box(540 + i * 54, 518, 34, 42, ["#ffffff", "#ff9e7a", "#ffd98a"][i % 3] ?? "#ffffff", 8) +
					box(540 + i * 54, 640, 36, 50, ["#a8683c", "#7fb5a0", "#e8b070"][i % 3] ?? "#ffffff", 6),
			),
		counter: () =>
			box(560, 706, 150, 110, "#c5ced8", 14) +
			box(580, 724, 110, 30, "#5d6470", 8) +
			box(616, 770, 36, 40, "#ffffff", 6) +
			along(counter({ width: 700, height: 220, color: "#a8724a" }), 450, FOOT + 10) +
			shape("M190 800q60 -70 120 0z", "#d9f0fa") +
			disc(230, 790, 14, "#ff9e7a") +
			disc(266, 790, 14, "#f7c860"),
	},
);

/** The ceiling of a carriage, which curves down to its windows: lights, air vents and faded advertisements. */
function carriageCeiling(s: Site): Markup {
	const cards = Array.from({ length: Math.ceil(s.width / 190) }, (_, i) => i * 190 + 24);
	const tints = ["#8fb8d0", "#e0a890", "#a8c8a0", "#d8c088"];
	return (
		box(0, UP, s.width, 330 - UP, dark(s.wall, 0.08)) +
		shade(s.width, shaded(s.wall), UP, 330 - UP, [0.5, 0.9], [0.8, 0], [1, 0.35]) +
		boxes(
			dark(s.wall, 0.16),
			Array.from({ length: 4 }, (_, i) => [110, 118 + i * 12, s.width - 220, 5] as const),
		) +
		[64, 178].map((y) => box(90 - y / 4, y, s.width - 180 + y / 2, 22, "#FFF6D8", 11)).join("") +
		box(0, 214, s.width, 5, dark(s.wall, 0.2)) +
		cards
			.map((x, i) => {
				const tint = mix(s.wall, tints[i % tints.length] ?? s.wall, 0.55);
				return (
					box(x + 3, 233, 172, 78, dark(s.wall, 0.2), 5) +
					box(x, 230, 172, 78, tint, 5) +
					disc(x + 42, 268, 24, light(tint, 0.35)) +
					boxes(light(tint, 0.45), [
						[x + 80, 250, 74, 9],
						[x + 80, 268, 58, 7],
						[x + 80, 283, 66, 7],
					])
				);
			})
			.join("")
	);
}

/** A seat with a handle on its back, for those who stand. */
const carriageSeat =
	lit("#4f93c4", (fill) => box(0, 752, 110, 150, fill, 22)) +
	line("M16 790q0 -24 22 -24h34q22 0 22 24", "#8cc3e6", 5) +
	line("M30 752q0 -12 12 -12h26q12 0 12 12", "#d9a23c", 7) +
	box(-4, 882, 118, 50, "#3f78a3", 16) +
	lit("#6fb0dc", (fill) => box(-4, 876, 118, 44, fill, 16)) +
	box(6, 880, 98, 7, "#a9d5f0", 3);

/** The inside of a bus or an underground train. */
export const carriage = indoors(
	"carriage",
	{ near: [], wall: "#f2ead8", floor: "#a3adb8", sunless: true },
	(s) =>
		wall(s, "plain", "#6f8496") +
		carriageCeiling(s) +
		box(0, 322, s.width, 14, "#9fb0bc") +
		floor(s, "plain"),
	{
		windows: (s) =>
			[150, 750]
				.map((x) =>
					mount(
						windowFrame({ ...seenFrom(s), width: 220, height: 240, frame: "#c5ced8", sun: false }),
						x,
						560,
					),
				)
				.join(""),
		door: () =>
			box(306, 420, 288, 562, "#7fa8bf", 16) +
			[318, 454]
				.map(
					(x) =>
						box(x, 436, 128, 544, "#a9c8d8", 8) +
						box(x, 436, 6, 544, "#cfe3ec", 3) +
						box(x + 14, 462, 100, 258, "#7fa8bf", 14) +
						box(x + 18, 466, 92, 250, "#d9f3ff", 11) +
						shape(`M${x + 18} 640l92 -120v40l-92 120z`, "#f2fbff"),
				)
				.join("") +
			groove("M336 760h92v186h-92zM472 760h92v186h-92z"),
		seats: () =>
			[40, 160, 630, 750].map((x) => at(x, 0, carriageSeat)).join("") +
			[34, 624].map((x) => box(x, 930, 240, 60, "#6c7687", 8) + box(x, 930, 240, 12, "#525b6b", 4)).join(""),
		handles: () =>
			box(0, 352, 900, 14, "#c5ced8", 6) +
			times(
				6,
				(i) =>
					box(96 + i * 140, 360, 8, 60, "#d9a23c") +
					`<circle cx="${100 + i * 140}" cy="442" r="23" fill="none" stroke="#ffb545" stroke-width="11"/>`,
			),
		poles: () =>
			[290, 610]
				.map((x) => box(x - 9, 352, 18, 690, "#e3e8ec", 8) + box(x - 6, 352, 5, 690, "#ffffff"))
				.join(""),
	},
);

export const policeStation = indoors(
	"policeStation",
	{
		aloft: ["coneLamp", "duct"],
		light: "lamps",
		hangs: ["keys", "pinboard", "map", "clock", "calendar"],
		wall: "#d3e0f0",
		floor: "#b0b6c2",
	},
	(s) => wall(s, ["panels", "plain"], "#4f6fa8") + floor(s, "checks"),
	{
		badge: () =>
			shape("M450 356q50 34 96 30q6 130 -96 180q-102 -50 -96 -180q46 4 96 -30z", "#f2b94a") +
			shape("M450 384q38 24 72 24q2 92 -72 130q-74 -38 -72 -130q34 0 72 -24z", "#4f6fa8") +
			shape("M450 414l14 30l33 4l-24 23l6 33l-29 -16l-29 16l6 -33l-24 -23l33 -4z", "#ffe08a"),
		cell: () => box(600, 500, 270, 480, "#8a93a6") + hang(bars({ width: 270, height: 480 }), 735, 740),
		board: () =>
			mount(painting({ motif: "free", width: 220, height: 160, ground: "#e6c08f" }), 205, 480) +
			[
				[120, 430],
				[190, 446],
				[236, 420],
			]
				.map(([x = 0, y = 0]) => box(x, y, 42, 54, "#ffffff", 3) + disc(x + 21, y + 4, 6, "#ff6d55"))
				.join(""),
		desk: () => along(counter({ width: 470, height: 220, color: "#5f82b8" }), 310, FOOT + 14),
		lamp: () => box(120, 792, 50, 24, "#4b5160", 5) + shape("M124 792q0 -46 21 -46t21 46z", "#5B9BFF"),
	},
);

/** Rows of seats before a big window: an airport, a station. */
export const waitingHall = indoors(
	"waitingHall",
	{
		aloft: ["hallClock", "vault"],
		light: "lamps",
		hangs: ["routes", "clock", "cooler"],
		near: ["seats", "palm"],
		wall: "#d6e8ee",
		floor: "#c9cfd6",
	},
	(s) => wall(s, "plain", "#7fa0b8") + floor(s, "checks"),
	{
		windows: (s: Site) =>
			[170, 450, 730]
				.map((x) =>
					mount(
						windowFrame({ ...seenFrom(s), width: 270, height: 360, frame: "#9fb4c2", sun: false }),
						x,
						590,
					),
				)
				.join(""),
		board: () =>
			box(250, 336, 400, 84, "#4b5a70", 12) +
			boxes("#FFC85E", [
				[274, 356, 90, 12],
				[274, 382, 120, 12],
				[440, 356, 60, 12],
				[440, 382, 60, 12],
				[560, 356, 60, 12],
				[560, 382, 44, 12],
			]),
		seats: (s) =>
			stand(bench({ width: 350, color: dark(painted(s), 0.15) }), 220, FOOT) +
			stand(bench({ width: 350, color: dark(painted(s), 0.15) }), 680, FOOT),
	},
);

/** A bare wall that fills the picture, for close looks and puzzles without a floor. */
export const bareWall = indoors(
	"bareWall",
	{ groundless: true, near: [], wall: "#ffe1c4", floor: "#d79b66", floorless: true },
	(s) => box(0, UP, s.width, HEIGHT - UP, s.wall) + sunbeams(s),
	{},
);

/** Behind the houses: bricks, a pipe and old boxes. */
export const alley = place(
	"alley",
	{ wall: "#e0a27e", floor: "#b9a898" },
	(s) => wall(s, "bricks") + upstairs(s) + floor(s, "slabs"),
	{
		pipe: () =>
			box(160, 0, 26, 940, "#8fa0a8") +
			box(160, 0, 8, 940, "#b5c3c8") +
			[420, 700].map((y) => box(150, y, 46, 20, "#7a8a92", 5)).join(""),
		patch: () => hang(brickWall({ width: 200, height: 120 }), 560, 520),
		boxes: () =>
			stand(crate({ style: "wood" }), 250, FOOT) +
			hang(crate({ width: 150, height: 130 }), 240, FOOT - 202) +
			stand(barrel(), 700, FOOT),
		lamp: ownLamp(
			(on) => {
				const hanging = lamp({ style: "hanging", height: 150, on });
				return on ? shining(hanging, { ...STREETLIGHT, from: 0.1 }) : hanging;
			},
			660,
			461,
			// An iron arm holds it away from the bricks.
			line("M744 300H660V330M744 336Q700 334 690 302", "#5b5466", 8) + box(738, 276, 16, 84, "#5b5466", 5),
		),
	},
);
