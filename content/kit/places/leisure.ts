import { inFolds } from "../folds";
import { fading } from "../gradients";
import {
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
	mix,
	mount,
	oval,
	shape,
	times,
} from "../shapes";
import {
	bars,
	bench,
	counter,
	drape,
	fence,
	heap,
	mirror,
	playTool,
	signboard,
	streetLamp,
	tree,
	windowFrame,
} from "../things";
import { choice } from "../variety";
import { floorLight, shade } from "./air";
import { countryside } from "./distance";
import { floor } from "./floors";
import { boughs } from "./foliage";
import { along, stand } from "./furnished";
import { transoms } from "./highUp";
import { ownLamp } from "./ownLamp";
import { FLOOR, FOOT, GRASS, HILLS, indoors, place, type Site, seenFrom, UP } from "./place";
import { sky } from "./sky";
import { skyline } from "./skyline";
import { stageCurtain } from "./stageCurtain";
import { wall } from "./surfaces";
import { land, strewn, swathes, water } from "./terrain";
import { woodside } from "./woodside";

export const park = place(
	"park",
	{ near: ["grass"], wall: HILLS, floor: GRASS },
	(s) =>
		sky(s) +
		skyline(s, 800, mix("#b5cfe0", s.wall, 0.25)) +
		woodside(s, 800, s.wall) +
		land(s, 790, s.wall, 36) +
		land(s, 930, s.floor, 14) +
		swathes(s, 980, s.floor) +
		strewn(s, 1040, light(s.floor, 0.4)) +
		boughs(s),
	{
		flowers: (s) => strewn(s, 1240, "#ff9fb0", "flowers"),
		path: () => shape("M560 926Q470 1010 570 1120T330 1700H780Q760 1400 800 1210T590 926z", "#f3dfb8"),
		trees: () =>
			stand(tree({ width: 300, height: 460 }), 120, 980) + stand(tree({ width: 250, height: 380 }), 790, 960),
		lamp: ownLamp((on) => streetLamp({ on, height: 440 }), 640, 1000),
		bench: () => stand(bench(), 350, 1030),
	},
);

export const playground = place(
	"playground",
	{ near: ["grass"], wall: HILLS, floor: "#f2d6a0" },
	(s) =>
		sky(s) +
		skyline(s, 840, mix("#b5cfe0", s.wall, 0.25)) +
		woodside(s, 830, s.wall) +
		land(s, 820, s.wall, 30) +
		land(s, FLOOR, s.floor, 10) +
		strewn(s, 1060, dark(s.floor, 0.1), "pebbles") +
		boughs(s),
	{
		fence: () => stand(fence({ width: 900, height: 110 }), 450, FLOOR),
		trees: () => stand(tree({ height: 340 }), 450, 900),
		slide: () => stand(playTool({ style: "slide" }), 300, FLOOR + 50, 0.9),
		swing: () => stand(playTool({ style: "swing" }), 664, FLOOR + 40, 0.8),
		sand: () =>
			oval(640, 1190, 160, 46, "#c98752") +
			oval(640, 1184, 146, 36, "#f9e2ae") +
			hang(heap({ width: 130, height: 60, color: "#f0cf91" }), 650, 1156),
	},
);

/** Many of the same in a row, as one short line. */
const inRow = (x: number, y: number, width: number, step: number, size: number, color: string) =>
	`<path d="M${x} ${y}H${width}" stroke="${color}" stroke-width="${size}" stroke-linecap="round" stroke-dasharray=".1 ${step - 0.1}"/>`;

const SHIRTS = ["#f0785e", "#ffcf6e", "#6fa8dc", "#f7efe4"] as const;

/** Full terraces under a roof that hangs between its masts; whoever sits higher is farther away. */
const terraces = (s: Site): string => {
	const [middle, air] = [s.width / 2, s.sky.low.toLowerCase()];
	return (
		box(0, 540, s.width, 80, mix(dark(s.wall, 0.4), air, 0.2)) +
		times(4, (i) => {
			const [y, far] = [612 + i * 74, 0.42 - i * 0.13];
			return (
				box(0, y - 20, s.width, 80, mix(dark(s.wall, 0.1 + i * 0.05), air, far)) +
				SHIRTS.map((color, k) =>
					inRow(k * 54 + (i % 2) * 27 - 20, y + 42, s.width, 216, 46, mix(color, air, far)),
				).join("") +
				inRow((i % 2) * 27 - 20, y + 8, s.width, 54, 31, mix("#5a4038", air, far)) +
				inRow((i % 2) * 27 - 20, y + 14, s.width, 54, 25, mix("#f2c9a4", air, far))
			);
		}) +
		fading(
			[
				[0, mix("#ffffff", air, 0.2)],
				[1, mix(s.wall, air, 0.3)],
			],
			(fill) => shape(`M0 400Q${middle} 560 ${s.width} 400V520Q${middle} 620 0 520z`, fill),
		) +
		line(
			times(Math.ceil(s.width / 90), (i) => `M${i * 90 + 45} 440V560`),
			mix(s.wall, air, 0.4),
			4,
		) +
		faint(0.3, shape(`M0 520Q${middle} 620 ${s.width} 520V560Q${middle} 660 0 560z`, "#2a3a5a"))
	);
};

export const stadium = place(
	"stadium",
	{ near: ["shrub"], wall: "#7fa8cf", floor: "#8fcf7a" },
	(s) =>
		sky(s, 700) +
		terraces(s) +
		box(0, 896, s.width, 90, "#fff3df") +
		times(Math.ceil(s.width / 300), (i) =>
			box(i * 300 + 10, 910, 280, 62, ["#ff8f5e", "#5f9fd0", "#ffcb5e"][i % 3] ?? s.wall, 6),
		) +
		times(6, (i) => box(0, 980 + i * 120, s.width, 120, i % 2 ? s.floor : light(s.floor, 0.14))),
	{
		lights: () =>
			[152, 748]
				.map(
					(x) =>
						box(x - 8, 420, 16, 190, "#7d8798") +
						box(x - 70, 350, 140, 84, "#5d6878", 10) +
						dots("#FFF6D0", 28, [
							[x - 40, 374],
							[x, 374],
							[x + 40, 374],
							[x - 40, 410],
							[x, 410],
							[x + 40, 410],
						]),
				)
				.join(""),
		goal: () =>
			faint(
				0.5,
				line(
					times(13, (i) => `M${290 + i * 27} 800V1030`) + times(8, (i) => `M280 ${816 + i * 28}H620`),
					"#ffffff",
					3,
				),
			) + line("M276 1040V796H624V1040", "#ffffff", 16),
		lines: () => faint(0.85, line("M0 1044H900M130 1044L60 1250H840L770 1044", "#ffffff", 9)),
	},
);

export const pool = indoors(
	"pool",
	{
		groundless: true,
		aloft: ["ballNet"],
		near: [],
		// It would lie on the water like a sheet.
		sunless: true,
		wall: "#d5eef2",
		floor: "#f3e3c8",
	},
	(s) => wall(s, "tiles", "#7fc0d0") + transoms(s) + floor(s, "slabs") + water(s, 1130, "#6fcbe3"),
	{
		windows: (s) =>
			[233, 667]
				.map((x) => mount(windowFrame({ ...seenFrom(s), width: 300, height: 290, sun: false }), x, 530))
				.join(""),
		edge: () => box(0, 1106, 900, 34, "#ffffff", 6) + box(0, 1136, 900, 10, "#9fcbd6"),
		lanes: () =>
			[1290, 1480]
				.map((y) => times(12, (i) => box(i * 76, y, 68, 18, i % 2 ? "#ffffff" : "#ff7d5e", 9)))
				.join(""),
		ladder: () => line("M650 1230V1050q0 -50 50 -50t50 50V1230M650 1160H750M650 1205H750", "#b5c3cc", 14),
		chairs: () => stand(bench({ width: 260, height: 130, color: "#ffb45e" }), 240, FLOOR + 50),
	},
);

export const gym = indoors(
	"gym",
	{
		aloft: ["ballNet", "duct"],
		near: ["swords"],
		wall: "#cfdcea",
		floor: "#7f93a8",
	},
	(s) =>
		wall(s, "plain", "#ff8f5e") +
		transoms(s) +
		box(0, 640, s.width, 310, mix(s.wall, "#4f6f9e", 0.36)) +
		boxes(
			mix(s.wall, "#4f6f9e", 0.5),
			Array.from({ length: Math.ceil(s.width / 150) }, (_, i) => [i * 150 - 4, 646, 7, 300] as const),
		) +
		box(0, 620, s.width, 26, mix(s.wall, "#ff8f5e", 0.7)) +
		floor(s, "slabs"),
	{
		mirror: () => mount(mirror({ width: 420, height: 300, frame: "#ffffff" }), 310, 500),
		rack: () => {
			const weights = Array.from(
				{ length: 8 },
				(_, i) => [122 + (i % 4) * 72, 858 + Math.floor(i / 4) * 90] as const,
			);
			return (
				box(96, 830, 14, 192, "#5d6878", 5) +
				box(394, 830, 14, 192, "#5d6878", 5) +
				box(90, 884, 324, 14, "#7f8c9c", 6) +
				box(90, 974, 324, 14, "#7f8c9c", 6) +
				boxes(
					"#e3e8ec",
					weights.map(([x, y]) => [x, y, 48, 10]),
				) +
				boxes(
					"#4f6f9e",
					weights.flatMap(
						([x, y]) =>
							[
								[x, y - 16, 14, 42],
								[x + 36, y - 16, 14, 42],
							] as const,
					),
				)
			);
		},
		treadmill: () =>
			line("M690 990L740 720", "#5d6878", 18) +
			box(664, 700, 120, 50, "#4b5160", 14) +
			box(682, 712, 70, 24, "#8FE0FF", 5) +
			box(480, 976, 330, 44, "#4b5160", 18) +
			box(500, 970, 250, 16, "#2f3542", 8),
		ball: () => disc(440, 976, 52, "#ffb545") + disc(424, 956, 14, "#ffd890"),
	},
);

const beam = (x: number, to: number, color: string, from = 300) =>
	faint(
		0.22,
		shape(`M${x - 24} ${from}L${to - 130} ${FLOOR + 110}a130 26 0 0 0 260 0L${x + 24} ${from}z`, color),
	);

export const studio = indoors(
	"studio",
	{
		aloft: ["spotlights"],
		near: ["seats"],
		sunless: true,
		wall: ["#5a5fa8", "#46689e", "#7a569c"],
		floor: "#7c76c0",
	},
	(s) =>
		wall(s, "plain", "#ffb545") +
		floor(s, "plain") +
		oval(s.width / 2, 1150, 430, 130, light(s.floor, 0.16)) +
		oval(s.width / 2, 1142, 400, 112, light(s.floor, 0.3)),
	{
		screen: () =>
			box(200, 400, 500, 320, "#FFD45E", 28) +
			box(216, 416, 468, 288, "#7FD0F5", 18) +
			times(9, (i) =>
				shape(
					`M450 560L${450 + Math.cos(i * 0.7) * 330} ${560 + Math.sin(i * 0.7) * 330}L${450 + Math.cos(i * 0.7 + 0.3) * 330} ${560 + Math.sin(i * 0.7 + 0.3) * 330}z`,
					"#97DBF9",
				),
			).replace(/^/, '<svg x="216" y="416" width="468" height="288" viewBox="216 416 468 288">') +
			"</svg>",
		lights: () =>
			box(0, 318, 900, 16, "#3d4080") +
			[130, 320, 580, 770]
				.map((x) => box(x - 26, 330, 52, 46, "#3d4080", 10) + oval(x, 378, 24, 9, "#FFF0B0"))
				.join(""),
		beams: () => beam(130, 300, "#FFF3C0") + beam(770, 600, "#FFF3C0"),
		camera: () =>
			at(
				46,
				0,
				line("M100 1020L134 850L170 1020M134 850V1010", "#3a3c5e", 12) +
					box(70, 760, 130, 86, "#3a3c5e", 16) +
					box(196, 780, 40, 46, "#52557e", 8) +
					disc(104, 748, 26, "#52557e") +
					disc(160, 748, 26, "#52557e") +
					disc(90, 784, 7, "#FF5A4A"),
			),
		desk: () => along(counter({ width: 250, height: 160, color: "#ff8f5e", panels: 2 }), 735, FOOT + 20),
	},
);

/** Scenery painted on canvas, far to near; on some stages only the curtain hangs. */
const SCENERY = [
	{
		air: ["#34457e", "#6a78ac"],
		far: "M0 980V720Q120 600 260 690T520 650T760 690T900 640V980z",
		near: "M0 980V830Q160 760 330 830T660 810T900 840V980z",
		moon: [250, 540, 44],
	},
	{
		air: ["#7a4a66", "#c98a78"],
		far: "M0 980V740h70v-70h56v110h44v-190h76v130h60v-60h66v110h54v-230h30l20 -40l20 40h30v170h60v-90h76v110h66v-150h66v90h52v70h54v140z",
		near: "M0 980V850h110v-40h90v60h130v-90h100v70h150v-50h110v70h120v-40h90v150z",
		moon: [640, 620, 58],
	},
	{
		air: ["#2f6270", "#7aa79c"],
		far: "M0 980V760l50 -150l50 150l46 -200l54 200l60 -130l56 130l50 -220l58 220l60 -150l54 150l50 -190l60 190l56 -130l50 130l60 -210l60 210l26 -80V980z",
		near: "M0 980V850Q200 790 420 840T900 820V980z",
		moon: [320, 520, 38],
	},
	undefined,
] as const;

/** A painted canvas at the back, paler and darker than whoever plays before it. */
function scenery(s: Site): string {
	const set = choice(s.variety, 75, SCENERY);
	if (!set) return "";
	const [top, low] = set.air;
	const [x, y, radius] = set.moon;
	const left = (s.width - 900) / 2;
	return (
		fading(
			[
				[0, top],
				[1, low],
			],
			(fill) => box(0, 380, s.width, FLOOR - 380, fill),
		) +
		at(
			left,
			0,
			disc(x, y, radius, mix(low, "#fff0c8", 0.5)) +
				shape(set.far, mix(low, "#fff0e0", 0.1)) +
				shape(set.near, dark(top, 0.05)),
		)
	);
}

export const stage = indoors(
	"stage",
	{
		// Whoever is near is on the stage, too: the seats are behind us.
		near: [],
		sunless: true,
		wall: ["#a8324a", "#a8324a", "#2f7480", "#6b4a94"],
		floor: "#c98a55",
	},
	(s) =>
		inFolds(0, 75, s.wall, (fill) => box(0, UP, s.width, FLOOR - UP, fill)) +
		scenery(s) +
		shade(s.width, dark(s.wall, 0.56), UP, 660 - UP, [0.6, 0.5], [1, 0]) +
		box(0, FLOOR - 16, s.width, 20, "#f2c45a") +
		floor(s),
	{
		beams: () =>
			beam(250, 330, "#FFF3C0", UP) + beam(650, 570, "#FFF3C0", UP) + oval(450, 1056, 330, 76, "#e8b47c"),
		curtains: (s) =>
			[60, 840]
				.map(
					(x) =>
						hang(drape({ width: 170, height: 1040 - UP, color: light(s.wall, 0.16) }), x, 520 + UP / 2) +
						box(x - 85, 760, 170, 22, "#f2c45a", 9),
				)
				.join(""),
		valance: stageCurtain,
		footlights: () =>
			times(8, (i) => shape(`M${72 + i * 100} 1400a28 28 0 0 1 56 0z`, "#FFE9A0")) +
			box(0, 1398, 900, 26, "#8b4a2c"),
	},
);

/** Enclosures behind a fence, under trees. */
export const zoo = place(
	"zoo",
	{ near: ["grass"], wall: "#a8d89b", floor: "#ecd2a0" },
	(s) =>
		sky(s) +
		countryside(s, 800, s.wall) +
		land(s, 800, s.wall, 30) +
		box(0, FLOOR + 20, s.width, 720, s.floor) +
		floorLight(s) +
		strewn(s, 1060, dark(s.floor, 0.12), "pebbles") +
		boughs(s),
	{
		trees: () => stand(tree({ width: 260 }), 150, 930) + stand(tree({ style: "palm" }), 740, 930),
		cage: () =>
			shape("M250 600Q450 460 650 600z", "#ee8f5e") +
			box(262, 596, 376, 400, "#7c8f6a") +
			box(262, 900, 376, 96, "#b8a06a") +
			hang(bars({ width: 390, height: 410, color: "#8a8f8a" }), 450, 796),
		fence: () =>
			stand(fence({ style: "rail", width: 250, height: 110 }), 120, FLOOR + 30) +
			stand(fence({ style: "rail", width: 250, height: 110 }), 780, FLOOR + 30),
		sign: () => stand(signboard({ width: 150, height: 170 }), 726, FLOOR + 70),
	},
);
