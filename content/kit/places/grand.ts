import { fissure } from "../fissure";
import { across, fading, glow, lit } from "../gradients";
import { groove, plate, underEdge } from "../joinery";
import { oldRoof } from "../oldRoof";
import {
	again,
	at,
	box,
	boxes,
	dark,
	disc,
	dots,
	faint,
	hang,
	light,
	line,
	type Markup,
	mix,
	mount,
	oval,
	shaded,
	shape,
	times,
} from "../shapes";
import {
	carpet,
	door,
	drape,
	fence,
	giftBox,
	house,
	jar,
	lantern,
	rock,
	signboard,
	table,
	tree,
	windowFrame,
} from "../things";
import { throne } from "../things/court";
import { shade } from "./air";
import { floor } from "./floors";
import { boughs } from "./foliage";
import { fretwork } from "./fretwork";
import { stand } from "./furnished";
import { eaves } from "./leaning";
import { FLOOR, GRASS, HILLS, indoors, place, type Site, seenFrom, UP } from "./place";
import { WIDTH } from "./sizes";
import { sky } from "./sky";
import { wall } from "./surfaces";
import { land, peaks, strewn } from "./terrain";
import { woodside } from "./woodside";

const pillar = (x: number, color = "#c8402f", foot = FLOOR + 40) =>
	box(x - 32, 300, 64, foot - 320, color) +
	box(x - 22, 300, 13, foot - 320, light(color, 0.28)) +
	box(x + 14, 300, 18, foot - 320, dark(color, 0.16)) +
	box(x - 46, foot - 30, 92, 30, "#d9cfc2", 8) +
	box(x - 42, 300, 84, 30, "#f2b94a", 4);

/** Places at even steps, half a step from the edge. */
const every = (step: number, width: number) =>
	Array.from({ length: Math.ceil(width / step) }, (_, i) => (i + 0.5) * step);

/** The painted ceiling of a palace and its beams, down to the bells below them. */
const beams = (width: number, y: number, wall: string) => {
	// Paler than the people below.
	const [gold = "", green = "", blue = "", red = ""] = ["#f2c45a", "#4f9a86", "#6488ac", "#c04a3a"].map(
		(color) => mix(color, light(wall, 0.2), 0.3),
	);
	const middles = every(150, width);
	const medals = (top: number, from: number) =>
		every(180, width)
			.map((x) => `M${x + from - 62} ${top}q30 -26 62 -26t62 26q-30 26 -62 26t-62 -26z`)
			.join("");
	return (
		box(0, UP, width, y - UP, dark(red, 0.2)) +
		again(
			boxes(
				gold,
				middles.map((x) => [x - 66, -300, 132, 92]),
			) +
				boxes(
					green,
					middles.map((x) => [x - 58, -292, 116, 76]),
				) +
				dots(
					gold,
					50,
					middles.map((x) => [x, -254]),
				) +
				dots(
					red,
					32,
					middles.map((x) => [x, -254]),
				),
			[104, 208, 312].map((lower) => [0, lower]),
		) +
		shade(width, "#4a1220", UP, 440, [0.6, 0.5], [1, 0]) +
		box(0, y - 190, width, 74, green) +
		shape(medals(y - 153, 0), gold) +
		shape(medals(y - 153, 90), blue) +
		box(0, y - 116, width, 10, gold) +
		box(0, y - 106, width, 70, red) +
		// Brackets, one upon the other.
		shape(
			every(90, width)
				.map((x) => `M${x - 36} ${y - 106}h72v18h-14v18h-12v20h-20v-20h-12v-18h-14z`)
				.join(""),
			blue,
		) +
		boxes(
			gold,
			every(90, width).map((x) => [x - 36, y - 106, 72, 5]),
		) +
		box(0, y - 40, width, 62, dark(green, 0.08)) +
		shape(medals(y - 10, 0), blue) +
		shape(medals(y - 10, 90), gold) +
		shade(width, "#4a2412", y + 48, 130, [0, 0.35], [1, 0]) +
		box(0, y + 22, width, 26, green) +
		dots(
			gold,
			18,
			every(60, width).map((x) => [x, y + 35]),
		)
	);
};

export const weddingHall = indoors(
	"weddingHall",
	{
		aloft: ["chandelier"],
		hangs: ["garland", "photographs"],
		near: ["cloth"],
		wall: "#ffd9de",
		floor: "#f3cdb4",
	},
	(s) => wall(s, "stripes", "#ffffff") + floor(s, "checks"),
	{
		drapes: () =>
			hang(drape({ width: 170, height: 1300, color: "#ffb3c0" }), 85, 320) +
			hang(drape({ width: 170, height: 1300, color: "#ffb3c0" }), 815, 320) +
			times(
				4,
				(i) => `<path d="M${i * 225} 310q112 110 225 0" fill="none" stroke="#ffffff" stroke-width="26"/>`,
			),
		aisle: () =>
			shape("M370 1000H530L720 1700H180z", "#f0687a") + shape("M384 1000H516L690 1700H210z", "#f98292"),
		arch: () => {
			const row = [-4, -3, -2, -1].map((i) => [260, 640 - i * 78] as const);
			const curve = Array.from(
				{ length: 13 },
				(_, i) =>
					[450 - Math.cos((Math.PI * i) / 12) * 190, 640 - Math.sin((Math.PI * i) / 12) * 190] as const,
			);
			const all = [...row, ...curve, ...row.map(([x, y]) => [900 - x, y] as const)];
			const some = (part: number) => all.filter((_, i) => i % 3 === part);
			return (
				dots(
					"#9bcf94",
					62,
					all.map(([x, y], i) => [x + (i % 2 ? 14 : -14), y + 20]),
				) +
				dots("#ff9fb0", 58, some(0)) +
				dots("#fff4f0", 58, some(1)) +
				dots("#ffcf9e", 58, some(2)) +
				dots("#ff7a8c", 18, some(1)) +
				dots("#fff4d8", 18, [...some(0), ...some(2)]) +
				line("M450 460V566", "#fff4f0", 6) +
				shape(
					"M450 640q-60 -40 -60 -76q0 -30 30 -30q22 0 30 22q8 -22 30 -22q30 0 30 30q0 36 -60 76z",
					"#ff6d80",
				)
			);
		},
		tables: () =>
			stand(table({ width: 150, height: 150, cloth: "#ffffff" }), 156, FLOOR + 70) +
			stand(table({ width: 150, height: 150, cloth: "#ffffff" }), 744, FLOOR + 70) +
			hang(giftBox(), 156, FLOOR - 130, 0.55) +
			times(3, (i) =>
				box(694 + i * 14, FLOOR - 112 - i * 34, 100 - i * 28, 36, i % 2 ? "#ffb3c0" : "#fff8f2", 8),
			),
	},
);

export const palace = indoors(
	"palace",
	{
		aloft: ["palaceLantern", "parasols"],
		light: "lanterns",
		hangs: ["scroll", "fan", "moon", "parasol"],
		lamps: [-224, 224],
		wall: "#e9a35e",
		floor: "#c87f5a",
	},
	(s) => wall(s, "diamonds", "#a8402f") + fretwork(s, "#9b3f2f") + floor(s, "checks"),
	{
		throne: () =>
			box(250, 400, 400, 560, "#b8392f", 20) +
			box(268, 418, 364, 524, "#f2c45a", 14) +
			box(282, 432, 336, 510, "#c8473a", 8) +
			disc(450, 530, 66, "#f2c45a") +
			disc(450, 530, 50, "#e2583f") +
			line("M424 540q14 -34 30 -10t26 -16", "#f7d888", 10) +
			hang(throne, 450, 760),
		steps: () =>
			times(3, (i) => box(220 - i * 44, 940 + i * 34, 460 + i * 88, 36, i % 2 ? "#f0e2cc" : "#e3d2b8", 4)) +
			shape("M390 940H510L560 1042H340z", "#d9433f"),
		eaves: (s) => beams(900, 310, s.wall),
		pillars: () => again(pillar(120), [[660, 0]]),
		lanterns: () => again(hang(lantern(), 226, 450), [[448, 0]]),
	},
);

/** A lady's or prince's chamber of old. */
export const oldRoom = indoors(
	"oldRoom",
	{
		aloft: ["palaceLantern", "parasols", "drape"],
		light: "lanterns",
		hangs: ["scroll", "fan", "moon", "trays", "parasol", "knot"],
		wall: "#f3d9ae",
		floor: "#a86b4a",
	},
	(s) => wall(s, "panels", "#7a3f2c") + fretwork(s, "#9b5a40") + floor(s),
	{
		window: (s) =>
			mount(windowFrame({ style: "lattice", ...seenFrom(s), width: 270, height: 290 }), 260, 540),
		bed: () =>
			// A roof on posts, with curtains to draw together.
			lit("#8b3f2c", (fill) => box(480, 470, 330, 540, fill, 6)) +
			fading(
				[
					[0, "#5c2c24"],
					[1, "#93503c"],
				],
				(fill) => box(500, 520, 290, 420, fill),
			) +
			box(520, 826, 90, 44, "#fff4e0", 18) +
			lit("#f28b74", (fill) => box(500, 860, 290, 90, fill, 16)) +
			line("M512 872H778", "#ffc2ae", 6) +
			hang(drape({ width: 80, height: 430, color: "#e8907a" }), 540, 730) +
			hang(drape({ width: 80, height: 430, color: "#e8907a" }), 750, 730) +
			boxes("#f2c45a", [
				[500, 790, 80, 13],
				[710, 790, 80, 13],
			]) +
			box(480, 940, 330, 70, "#9b4a34", 6) +
			groove(times(3, (i) => plate(494 + i * 104, 954, 94, 42, 8))) +
			underEdge(480, 518, 330, 26) +
			lit("#a8533a", (fill) =>
				shape("M470 520V474q0 -14 14 -14H806q14 0 14 14v46q-20 0 -26 -12H496q-6 12 -26 12z", fill),
			) +
			line("M484 467H806", "#cf8a6a", 5) +
			times(5, (i) => disc(515 + i * 65, 489, 12, "#f2c45a")),
		table: () =>
			stand(table({ width: 230, height: 160, color: "#9b4a34" }), 230, FLOOR + 42) +
			shape("M200 862q-10 -70 14 -80h28q24 10 14 80z", "#7fb5c8"),
		pillars: () => pillar(20, "#a8402f"),
	},
);

export const temple = place(
	"temple",
	{ above: eaves, near: ["shrub"], wall: "#e9b25e", floor: "#cfc4b2" },
	(s) => sky(s) + peaks(s, 820, 360, "#9cc4b4", "#dcebe2") + land(s, 830, "#8fbf8a", 24) + floor(s, "slabs"),
	{
		trees: () =>
			stand(tree({ style: "pine", height: 480 }), 60, FLOOR) +
			stand(tree({ style: "pine", height: 480 }), 845, FLOOR),
		hall: (s) => {
			const post = across(
				[
					[0, "#e2604a"],
					[0.4, "#c8402f"],
					[1, "#96291f"],
				],
				(fill) =>
					box(176, 640, 34, 330, fill) +
					box(170, 640, 46, 18, "#f2b94a", 4) +
					box(170, 950, 46, 20, "#d9cfc2", 5),
			);
			return (
				box(270, 480, 360, 130, "#c8402f") +
				groove(times(6, (i) => plate(282 + i * 58, 520, 46, 60, 4))) +
				oldRoof(450, 500, 280, 110, "#54808a") +
				lit(s.wall, (fill) => box(170, 620, 560, 350, fill)) +
				// Carved screens between the pillars.
				groove(
					[222, 606]
						.map((x) => `${plate(x, 700, 72, 170, 6)}M${x + 36} 700v170M${x} 742h72M${x} 785h72M${x} 828h72`)
						.join(""),
					5,
				) +
				again(
					post,
					[128, 256, 384, 512].map((x) => [x, 0]),
				) +
				hang(door({ style: "palace", width: 190, height: 280 }), 450, 834) +
				oldRoof(450, 650, 390, 110, "#54808a") +
				mount(signboard({ style: "plaque", width: 170, height: 64 }), 450, 600) +
				[
					[130, 960, 640, "#e8dcc8"],
					[100, 990, 700, "#d8cab2"],
				]
					.map(
						([x, y, wide, color]) =>
							box(Number(x), Number(y), Number(wide), 34, String(color), 5) +
							box(Number(x), Number(y), Number(wide), 8, "#f7eedd", 4),
					)
					.join("")
			);
		},
		burner: () =>
			faint(0.5, line("M450 850q-30 -40 0 -80t0 -80", "#ffffff", 16)) +
			shape("M380 900h140q-4 86 -44 92h-52q-40 -6 -44 -92z", "#b98a3c") +
			box(366, 886, 168, 24, "#d9a84a", 8) +
			line("M404 986l-16 50M496 986l16 50", "#96702f", 18) +
			line("M430 886v-44M450 886v-52M470 886v-44", "#d9583f", 7),
	},
);

export const oldStreet = place(
	"oldStreet",
	{ above: eaves, near: ["shrub"], wall: ["#ecc088", "#e6c49a", "#e0ae90"], floor: "#cbb18a" },
	(s) => sky(s) + land(s, 850, "#a9cba2", 40) + floor(s, "slabs"),
	{
		shops: (s) =>
			[
				[140, "#6f8794"],
				[760, "#7d7f8f"],
			]
				.map(([x, roof]) =>
					stand(
						house({
							style: "chinese",
							width: 380,
							height: 520,
							roof: String(roof),
							color: s.wall,
							lit: s.dark,
						}),
						Number(x),
						FLOOR + 10,
					),
				)
				.join(""),
		gate: () =>
			again(
				box(330, 620, 26, 380, "#b8442f") +
					box(334, 640, 7, 350, "#de735c", 3) +
					box(322, 970, 42, 30, "#b8ad9c", 5),
				[[214, 0]],
			) +
			box(306, 640, 288, 50, "#a63d2b", 5) +
			box(306, 640, 288, 38, "#c8503a", 5) +
			mount(signboard({ style: "plaque", width: 170, height: 64 }), 450, 666) +
			oldRoof(450, 622, 172, 66, "#54808a"),
		lanterns: (s) => {
			const places = [130, 290, 450, 610, 770].map((x, i) => [x, 426 + [0, 22, 30, 22, 0][i]!] as const);
			return (
				line("M0 330Q450 440 900 330", "#8b5a3c", 6) +
				line(places.map(([x, y]) => `M${x} ${y}v-85`).join(""), "#8b5a3c", 4) +
				// They are lit in the evening.
				(s.time === "day" ? "" : places.map(([x, y]) => glow(x, y, 190, 180, "#FFC062", 0.9)).join("")) +
				again(
					hang(lantern(), 130, 426, 0.72),
					places.slice(1).map(([x, y]) => [x - 130, y - 426]),
				)
			);
		},
		flags: () =>
			(
				[
					[90, 1],
					[810, -1],
				] as const
			)
				.map(
					([x, side]) =>
						shape(`M${x} 634h${70 * side}l${-14 * side} 50l${14 * side} 50h${-70 * side}z`, "#f2a24a") +
						box(x - 4, 620, 8, 370, "#8b5a3c", 4),
				)
				.join(""),
		jars: () =>
			stand(jar({ water: false }), 330, FLOOR + 46, 0.5) +
			stand(jar({ water: false }), 246, FLOOR + 52, 0.62),
	},
);

/** The shadow that the next house throws on a wall: its eaves, and the edge of its roof, unless the wall goes on beside the screen. */
const roofShadow = ({ width }: Site): Markup =>
	faint(0.2, shape(`M0 520H900V566${width > WIDTH ? "" : "H372L350 590L338 584L196 990"}H0z`, "#3a3a7a"));

export const courtyard = place(
	"courtyard",
	{ above: eaves, near: ["shrub"], wall: ["#f8e2ba", "#f4cfb8", "#d8e2d0"], floor: "#cbb898" },
	(s) => sky(s, 760) + woodside(s, 640, "#9cc99a") + land(s, 650, "#9cc99a", 20) + floor(s, "slabs"),
	{
		wall: (s) =>
			fading(
				[
					[0, mix(s.wall, shaded(shaded(s.wall)), 0.9)],
					[0.24, mix(s.wall, shaded(s.wall), 0.8)],
					[1, mix(s.wall, shaded(shaded(s.wall)), 0.8)],
				],
				(fill) => box(0, 520, 900, 470, fill),
			) +
			roofShadow(s) +
			// Where the rain has run down, and bricks show through the plaster.
			boxes(dark(s.wall, 0.13), [
				[716, 640, 44, 17],
				[766, 640, 44, 17],
				[740, 662, 44, 17],
				[200, 880, 44, 17],
				[176, 902, 44, 17],
			]) +
			box(0, 930, 900, 60, "#a89d8c") +
			groove(
				"M0 958H900M70 930v28M210 930v28M350 930v28M690 930v28M830 930v28M140 958v30M280 958v30M620 958v30M760 958v30",
			) +
			times(18, (i) => disc(i * 50 + 25, 520, 25, "#6f8794") + disc(i * 50 + 25, 520, 12, "#566b78")) +
			`<path d="M0 495H900" stroke="#7d95a2" stroke-width="42"/><path d="M12 495H900" stroke="#627986" stroke-width="42" stroke-dasharray="7 43"/>` +
			box(0, 466, 900, 18, "#566b78", 8) +
			box(0, 468, 900, 5, "#9db2bd", 2),
		gate: (s) =>
			lit("#8a9da8", (fill) => disc(450, 770, 206, fill)) +
			disc(450, 770, 190, "#5f737f") +
			disc(450, 770, 184, s.dark ? "#44549B" : "#bfe6ee") +
			`<svg x="266" y="586" width="368" height="374" viewBox="266 586 368 374">${disc(350, 1010, 190, "#8fc98a")}${disc(580, 1020, 170, "#7dbb80")}</svg>` +
			shape(`M266 ${770}A184 184 0 0 0 634 770V994H266z M266 770`, "none") +
			box(330, 952, 240, 42, "#b8ad9c", 6),
		tree: () => stand(tree({ style: "blossom", height: 520, width: 340 }), 130, FLOOR + 46),
		rocks: () =>
			stand(rock({ width: 160, height: 150 }), 770, FLOOR + 30) +
			stand(tree({ style: "bamboo", width: 170, height: 400 }), 800, FLOOR + 24),
		jar: () => stand(jar(), 660, FLOOR + 60, 0.8),
	},
);

/** An emperor's garden with a pavilion by a pond. */
export const garden = place(
	"garden",
	{ near: ["shrub"], wall: HILLS, floor: GRASS },
	(s) =>
		sky(s) +
		boughs(s) +
		woodside(s, 780, s.wall) +
		land(s, 760, s.wall, 40) +
		land(s, 930, s.floor, 14) +
		strewn(s, 1060, light(s.floor, 0.4)),
	{
		pavilion: () =>
			[300, 420, 540, 640].map((x) => box(x - 30, 620, 22, 350, "#c8402f")).join("") +
			box(250, 880, 400, 22, "#d9634a", 5) +
			lit("#54a08a", (fill) =>
				shape("M190 640Q270 620 330 540L450 430L570 540Q630 620 710 640Q450 690 190 640z", fill),
			) +
			line(
				"M450 440Q400 560 300 650M450 440Q430 560 396 660M450 440Q470 560 504 660M450 440Q500 560 600 650",
				"#3c7f6c",
				6,
			) +
			disc(450, 428, 20, "#f2c45a") +
			box(230, 960, 440, 36, "#e8dcc8", 6),
		pond: () =>
			oval(450, 1060, 390, 62, "#d8cdb8") +
			oval(450, 1060, 366, 48, "#7fcbe0") +
			oval(300, 1060, 40, 10, "#7cbf78") +
			oval(590, 1074, 46, 11, "#7cbf78") +
			disc(590, 1062, 13, "#ff9fb0"),
		trees: () => stand(tree({ style: "blossom" }), 110, 980) + stand(tree(), 800, 980),
		fence: () =>
			stand(fence({ style: "stone", width: 200, height: 90 }), 90, 1040) +
			stand(fence({ style: "stone", width: 200, height: 90 }), 810, 1040),
	},
);

export const hauntedRoom = indoors(
	"hauntedRoom",
	{
		air: { far: 0xa79ae0, near: 0xffe2bd, living: 0.12, low: 0xa48cc0 },
		aloft: ["chandelier"],
		hangs: ["askew", "clock"],
		near: ["armchair"],
		sunless: true,
		wall: "#8a74bd",
		floor: "#6b58a0",
	},
	(s) => wall(s, "stripes", "#584a70") + floor(s),
	{
		window: () =>
			mount(windowFrame({ time: "night", width: 270, height: 330, frame: "#6a5a80" }), 620, 540) +
			shape(
				"M500 470q20 -20 40 0q10 -8 20 4q10 -12 20 -4q20 -20 40 0q-24 0 -32 20q-10 -10 -28 -10t-28 10q-8 -20 -32 -20z",
				"#2A2050",
			),
		cracks: () =>
			at(350, 360, fissure(130, 190, "high crack")) + at(690, 740, fissure(100, 130, "low crack")),
		web: () => {
			const knot = (turn: number, far: number) => {
				const angle = (turn * Math.PI) / 4 + 0.2;
				return `${Math.round(144 + far * Math.cos(angle))} ${Math.round(392 + far * Math.sin(angle))}`;
			};
			const threads = times(8, (i) => `M144 392L${knot(i, 60)}`);
			const rings = [20, 38, 54].map((far) =>
				times(8, (i) => `M${knot(i, far)}Q${knot(i + 0.5, far * 0.78)} ${knot(i + 1, far)}`),
			);
			return faint(0.6, line(threads + rings.join(""), "#ffffff", 4));
		},
		portrait: () =>
			`<g transform="rotate(-7 250 560)">${box(160, 450, 180, 230, "#5d4468", 10)}${box(176, 466, 148, 198, "#a899b8", 4)}${disc(250, 550, 42, "#e8e0ee")}${box(212, 600, 76, 64, "#5f527a", 24)}${disc(236, 548, 7, "#FFE08A")}${disc(264, 548, 7, "#FFE08A")}</g>`,
		candles: () =>
			stand(table({ width: 260, height: 150, color: "#6d4a60" }), 230, FLOOR + 42) +
			[160, 230, 300]
				.map(
					(x, i) =>
						box(x - 11, 816 - i * 14, 22, 58 + i * 14, "#f3ead8", 5) +
						shape(`M${x - 10} ${808 - i * 14}q0 -18 10 -32q10 14 10 32q-10 10 -20 0z`, "#FFB84A"),
				)
				.join(""),
		carpet: () => hang(carpet({ color: "#a8607c", trim: "#c9a0a8" }), 450, 1180),
	},
);
