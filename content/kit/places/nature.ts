import { centred, fading, glow } from "../gradients";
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
	type Markup,
	mix,
	oval,
	shape,
	stand,
	times,
} from "../shapes";
import { bush, cloud, fence, gravestone, house, rock, tent, tree } from "../things";
import { sunbeams } from "./air";
import { countryside } from "./distance";
import { boughs, planted } from "./foliage";
import { firBoughs } from "./leaning";
import { GRASS, HEIGHT, HILLS, place, type Site } from "./place";
import { sky } from "./sky";
import { land, peaks, ripples, strewn, swathes, woods } from "./terrain";
import { aboveVault, lightOnGround, vault } from "./vault";
import { firs } from "./woodside";

/** A forest's trees far away: trunks that fade into the air, under a roof of leaves from `y` up. */
const trunks = (s: Site, y: number, color: string, size: number): Markup =>
	boxes(
		dark(color, 0.1),
		Array.from({ length: Math.ceil(s.width / (84 * size)) }, (_, i) => [
			Math.round(i * 84 * size + s.random() * 40),
			y,
			Math.round((16 + (i % 3) * 7) * size),
			460,
		]),
	) +
	[0, 1]
		.map((row) =>
			dots(
				row ? color : light(color, 0.18),
				Math.round(150 * size),
				Array.from({ length: Math.ceil(s.width / (92 * size)) + 1 }, (_, i) => [
					Math.round(i * 92 * size + row * 40),
					Math.round(y + row * 64 * size + s.random() * 56),
				]),
			),
		)
		.join("");

/** The side of a planet that the sun doesn't reach. */
const night = (x: number, y: number, radius: number): Markup =>
	centred(
		x - radius * 0.5,
		y - radius * 0.5,
		radius * 1.6,
		[
			[0.5, "#1a1440", 0],
			[0.95, "#1a1440", 0.7],
		],
		(fill) => disc(x, y, radius, fill),
	);

const snowball = (x: number, y: number, radius: number): Markup =>
	centred(
		x - radius * 0.3,
		y - radius * 0.4,
		radius * 1.5,
		[
			[0.3, "#ffffff"],
			[1, "#a9c6e8"],
		],
		(fill) => disc(x, y, radius, fill),
	);

export const meadow = place(
	"meadow",
	{ near: ["grass"], wall: HILLS, floor: GRASS },
	(s) =>
		sky(s) +
		countryside(s, 820, s.wall) +
		land(s, 850, s.wall, 44) +
		land(s, 960, s.floor, 16) +
		swathes(s, 1000, s.floor) +
		strewn(s, 1040, light(s.floor, 0.3)) +
		strewn(s, 1060, "#ffffff", "flowers") +
		boughs(s),
	{
		trees: () => planted(tree({ height: 380 }), 120, 950) + stand(bush(), 760, 960),
	},
);

export const forest = place(
	"forest",
	{ near: ["grass"], wall: "#6fae84", floor: "#a5cf86" },
	(s) =>
		sky(s) +
		trunks(s, 500, mix(s.wall, "#cfeecb", 0.42), 0.7) +
		trunks(s, 560, mix(s.wall, "#2f7a68", 0.46), 1) +
		glow(s.width / 2, 860, s.width * 0.36, 280, "#fff3a8", 0.62) +
		land(s, 930, s.floor, 18) +
		swathes(s, 970, s.floor) +
		strewn(s, 1030, light(s.floor, 0.28), "grass", 0.6) +
		sunbeams(s) +
		boughs(s),
	{
		back: () =>
			planted(tree({ style: "pine", height: 520, width: 240 }), 270, 960) +
			planted(tree({ style: "pine", height: 480, width: 230 }), 640, 960),
		front: () =>
			planted(tree({ width: 400, height: 640 }), 44, 1030) +
			planted(tree({ width: 400, height: 640 }), 856, 1030),
		bushes: () =>
			stand(bush(), 210, 1020) +
			stand(bush({ flowers: "#ffffff" }), 690, 1014) +
			boxes("#fff3e0", [
				[562, 1000, 12, 26],
				[592, 992, 12, 26],
				[622, 1000, 12, 26],
			]) +
			shape("M548 1004q20 -36 40 0zM578 996q20 -36 40 0zM608 1004q20 -36 40 0z", "#f0685a"),
	},
);

export const mountain = place(
	"mountain",
	{ above: firBoughs, near: ["grass"], wall: "#9db4c6", floor: GRASS },
	(s) =>
		sky(s) +
		peaks(s, 900, 480, s.wall) +
		firs(s, 880, mix(s.floor, "#2f7a72", 0.8)) +
		land(s, 860, mix(s.floor, "#7fae8f", 0.6), 40) +
		land(s, 960, s.floor, 18) +
		swathes(s, 1000, s.floor) +
		strewn(s, 1040, light(s.floor, 0.3), "grass", 0.5),
	{
		trees: () =>
			[44, 190, 790]
				.map((x, i) => planted(tree({ style: "pine", height: 360 - i * 40, width: 190 - i * 10 }), x, 990))
				.join(""),
		rocks: () => stand(rock({ moss: true }), 640, 1010),
		tent: () => stand(tent({ width: 250, height: 180 }), 400, 1010),
	},
);

/** The colour of the nearest stones that hang from the roof of a cave, and of the roof. */
const nearStone = ({ wall }: Site) => mix(wall, "#2a2040", 0.62);

export const cave = place(
	"cave",
	{
		air: { far: 0xb9b4d6, near: 0xffe6c4, living: 0.24, low: 0xa896b0 },
		near: ["rocks"],
		wall: ["#8a789e", "#7488a6", "#a08674"],
		floor: "#a58fae",
		roof: (s, height, things) =>
			things.includes("teeth") ? box(0, 0, s.width, height, nearStone(s)) : aboveVault(s, height),
	},
	(s) =>
		vault(s) + land(s, 960, s.floor, 16) + lightOnGround(s) + strewn(s, 1040, dark(s.floor, 0.1), "pebbles"),
	{
		mouth: (s) =>
			// Its rim has a thickness, and daylight falls through it on the ground.
			shape("M286 990Q250 590 452 556T640 990z", dark(s.wall, 0.34)) +
			shape("M298 988Q266 604 450 574T622 986z", light(s.wall, 0.34)) +
			fading(
				[
					[0, s.sky.top],
					[0.8, s.sky.low],
				],
				(fill) => shape("M310 980Q280 620 450 590T610 980z", fill),
			) +
			glow(400, 700, 96, 96, s.sky.cloud, 0.9) +
			disc(400, 700, 26, s.sky.light) +
			shape("M304 900Q380 800 450 860T612 900V980H304z", "#a9d5b4") +
			shape("M308 980Q370 880 450 920T612 980z", "#8fc98a") +
			fading(
				[
					[0, "#fff8d8", 0.6],
					[1, "#fff8d8", 0],
				],
				(fill) => shape("M312 984H612L860 1420H250z", fill),
			),
		teeth: (s) => {
			const [near, far] = [nearStone(s), mix(s.wall, "#2a2040", 0.34)];
			/** Stones that hang from the roof: where, how wide and how far down. */
			const stones = (list: readonly (readonly [x: number, half: number, low: number])[], side: 0 | 1) =>
				list
					.map(([x, half, low]) =>
						side
							? `M${x - half * 0.5} 40Q${x - half * 0.3} ${low * 0.6} ${x} ${low - 14}Q${x - half * 0.1} ${low * 0.5} ${x - half * 0.1} 40L${x - half * 0.3} 6z`
							: // The same way round as the roof: otherwise they would be holes in it.
								`M${x + half} 0Q${x + half * 0.35} ${low * 0.55} ${x} ${low}Q${x - half * 0.35} ${low * 0.55} ${x - half} 0z`,
					)
					.join("");
			const behind = [
				[150, 70, 250],
				[265, 60, 190],
				[372, 66, 232],
				[520, 74, 206],
				[640, 60, 262],
				[742, 66, 196],
			] as const;
			const before = [
				[40, 90, 400],
				[118, 60, 280],
				[212, 56, 170],
				[318, 62, 140],
				[450, 80, 176],
				[580, 60, 138],
				[690, 60, 186],
				[792, 66, 300],
				[866, 84, 420],
			] as const;
			const sparks = [
				[170, 120, "#7FE0E8"],
				[402, 96, "#FFB0E0"],
				[560, 140, "#7FE0E8"],
				[742, 110, "#FFD98A"],
			] as const;
			return (
				shape(stones(behind, 0), far) +
				shape(stones(behind, 1), light(far, 0.12)) +
				shape(`M0 0H900V70Q760 118 620 78T340 84T0 96z${stones(before, 0)}`, near) +
				shape(stones(before, 1), light(near, 0.14)) +
				sparks
					.map(
						([x, y, color]) =>
							glow(x, y, 46, 46, color, 0.5) + shape(`M${x} ${y - 17}l10 17l-10 20l-10 -20z`, color),
					)
					.join("")
			);
		},
		sides: (s) =>
			shape("M0 300Q150 520 110 720T170 1010H0z", dark(s.wall, 0.26)) +
			shape("M900 300Q750 520 790 720T730 1010H900z", dark(s.wall, 0.26)),
		crystals: () =>
			[
				[190, 1010, "#7FE0E8"],
				[716, 1014, "#FFB0E0"],
			]
				.map(([x, y, color]) =>
					at(
						Number(x),
						Number(y),
						glow(0, -50, 130, 120, String(color), 0.45) +
							shape("M-50 0L-66 -60L-44 -84L-20 -50L-12 0z", String(color)) +
							shape("M-24 0L-22 -110L4 -140L26 -106L24 0z", light(String(color), 0.35).toUpperCase()) +
							shape("M4 -140L26 -106L24 0H6z", String(color)) +
							shape("M18 0L30 -56L54 -74L66 -44L50 0z", String(color)),
					),
				)
				.join(""),
		rocks: () =>
			stand(rock({ width: 150, height: 90, color: "#8f7fa0" }), 90, 1060) +
			stand(rock({ width: 170, height: 100, color: "#8f7fa0" }), 830, 1060),
	},
);

const cactus = (high: number) =>
	at(0, 0, glow(high * 0.42, 2, high * 0.5, 22, "#7a4a2a", 0.45, 0.3), 1, 6) +
	line(`M0 ${-high * 0.35}H-54V${-high * 0.7}M0 ${-high * 0.5}H54V${-high * 0.86}`, "#5fa67e", 30) +
	line(`M-58 ${-high * 0.4}V${-high * 0.7}M48 ${-high * 0.55}V${-high * 0.86}`, "#8fcfa0", 7) +
	line(`M0 0V${-high}`, "#6db58a", 44) +
	line(`M13 -8V${-high + 2}`, "#4f9674", 16) +
	line(`M-8 -14V${-high + 4}`, "#a5dbb0", 7) +
	disc(0, -high - 20, 12, "#ff8f9c");

export const desert = place(
	"desert",
	{ near: ["dune"], wall: "#e2a263", floor: "#f2c884" },
	(s) =>
		sky(s) +
		land(s, 800, mix(s.wall, "#ffe9d0", 0.3), 90, 420) +
		land(s, 890, s.wall, 60, 360) +
		land(s, 980, s.floor, 26, 450) +
		ripples(s, 1050, s.floor) +
		strewn(s, 1060, dark(s.floor, 0.14), "pebbles", 0.5),
	{
		pyramid: () =>
			shape("M420 880L600 640L780 880z", "#f0bd7c") +
			shape("M600 640L780 880H640z", "#c98a55") +
			line("M570 680h48M540 720h86M510 760h122M480 800h156M450 840h188", "#d9a063", 4) +
			stand(rock({ width: 70, height: 34, color: "#d9a67a" }), 800, 890),
		cacti: () => at(152, 1024, cactus(270)) + at(748, 1030, cactus(180)),
		rocks: () => stand(rock({ width: 150, height: 84, color: "#d9a67a" }), 270, 1036),
	},
);

export const snowLand = place(
	"snowLand",
	{ above: (s) => firBoughs(s, true), near: ["snow"], wall: "#b3cfe2", floor: "#f3f9fd" },
	(s) =>
		sky(s) +
		peaks(s, 880, 420, s.wall) +
		firs(s, 870, "#4f8799", true) +
		land(s, 850, mix(s.floor, "#b5cfe8", 0.6), 60) +
		land(s, 960, mix(s.floor, "#bcd3ee", 0.5), 34, 450) +
		swathes(s, 1010, mix(s.floor, "#bcd3ee", 0.4)) +
		// Footprints lead to where everybody is.
		faint(
			0.5,
			dots(
				"#9dbbdc",
				15,
				Array.from({ length: 9 }, (_, i) => [
					s.width / 2 + 250 - i * 26 + (i % 2) * 20,
					1060 + i * i * 5 + i * 8,
				]),
			),
		) +
		[7, 11, 16]
			.map((size) =>
				faint(
					size > 11 ? 0.7 : 0.95,
					dots(
						"#ffffff",
						size,
						Array.from(
							{ length: Math.round(s.width / 50) },
							() => [Math.round(s.random() * s.width), Math.round(260 + s.random() * 1100)] as const,
						),
					),
				),
			)
			.join(""),
	{
		trees: () =>
			[106, 794]
				.map(
					(x) =>
						planted(tree({ style: "pine", height: 460, color: "#7fb5ac" }), x, 1010) +
						shape(
							`M${x} 546q12 54 50 92q-20 -8 -32 6q-16 -14 -32 0q-12 -14 -36 -4q38 -40 50 -94zM${x - 62} 752q20 -24 30 -44q22 20 50 14q-10 28 -32 20q-18 20 -48 10zM${x - 78} 862q22 -24 30 -42q26 24 60 16q-14 28 -38 18q-22 22 -52 8z`,
							"#ffffff",
						),
				)
				.join(""),
		hut: (s) =>
			stand(
				house({ width: 300, height: 300, color: "#d9a06e", roof: "#f8fcff", lit: s.time !== "day" }),
				330,
				1000,
			),
		snowman: () =>
			at(610, 1024, glow(70, 2, 120, 20, "#5f7fae", 0.5, 0.3), 1, 6) +
			snowball(610, 970, 62) +
			snowball(610, 884, 44) +
			disc(596, 876, 5, "#5a4a4a") +
			disc(624, 876, 5, "#5a4a4a") +
			shape("M610 886l34 9l-34 5z", "#ff8f4a") +
			box(572, 910, 76, 16, "#f0685a", 8) +
			box(582, 826, 56, 26, "#5f6f8f", 5) +
			box(568, 846, 84, 11, "#5f6f8f", 5) +
			disc(610, 950, 5, "#5a4a4a") +
			disc(610, 974, 5, "#5a4a4a"),
	},
);

/** High above the clouds. */
export const heaven = place(
	"heaven",
	{ groundless: true, wall: "#fff6f0", floor: "#ffffff" },
	(s) =>
		sky(s, HEIGHT) +
		times(Math.ceil(s.width / 150) + 1, (i) =>
			disc(i * 150, 1080 + (i % 2) * 26, 120, mix(s.sky.cloud, s.sky.top, 0.2)),
		) +
		times(Math.ceil(s.width / 130) + 1, (i) => disc(i * 130 + 30, 1140 + (i % 3) * 18, 110, s.sky.cloud)) +
		fading(
			[
				[0, s.sky.cloud],
				[1, mix(s.sky.cloud, s.sky.top, 0.34).toUpperCase()],
			],
			(fill) => box(0, 1150, s.width, 550, fill),
		),
	{
		puffs: (s) =>
			[
				[180, 1300, 150],
				[640, 1260, 120],
				[420, 1420, 190],
				[800, 1470, 150],
			]
				.map(([x = 0, y = 0, r = 0]) =>
					faint(
						0.2,
						shape(
							`M${x - r} ${y}q0 -40 40 -40q20 -44 ${r * 0.5} -40q60 0 ${r * 0.6} 40q50 0 60 40z`,
							s.sky.top,
						),
					),
				)
				.join(""),
		rainbow: () =>
			faint(
				0.75,
				["#ff9e9e", "#ffc98a", "#fff09e", "#b5e8a8", "#a8d4f5"]
					.map(
						(color, i) =>
							`<path d="M${90 + i * 26} 1060a${360 - i * 26} ${360 - i * 26} 0 0 1 ${720 - i * 52} 0" fill="none" stroke="${color}" stroke-width="27"/>`,
					)
					.join(""),
			) +
			hang(cloud({ width: 290, height: 130 }), 140, 1050) +
			hang(cloud({ width: 290, height: 130 }), 780, 1050),
	},
);

export const openSky = place(
	"openSky",
	{ groundless: true, wall: "#9bdcff", floor: "#ffffff" },
	(s) => sky(s, HEIGHT),
	{
		clouds: (s) =>
			[
				[170, 820, 280],
				[720, 960, 320],
				[260, 1220, 340],
				[700, 1420, 260],
			]
				.map(([x = 0, y = 0, wide = 0]) =>
					faint(s.dark ? 0.4 : 0.9, hang(cloud({ width: wide, height: wide * 0.42 }), x, y)),
				)
				.join(""),
	},
);

export const space = place(
	"space",
	{ groundless: true, wall: "#2c2a66", floor: "#b9b5d6" },
	(s: Site) =>
		fading(
			[
				[0, mix(s.wall, "#0c0a2c", 0.6)],
				[0.4, s.wall],
				[0.66, mix(s.wall, "#8a4fb0", 0.5)],
			],
			(fill) => box(0, 0, s.width, HEIGHT, fill),
		) +
		// A nebula across the sky.
		at(
			s.width / 2,
			640,
			glow(-60, 0, 620, 170, "#8f5fd0", 0.6) +
				glow(-210, -36, 300, 100, "#e07fc0", 0.5) +
				glow(190, 40, 330, 90, "#5f9fe8", 0.5) +
				glow(20, -6, 170, 44, "#ffd8e8", 0.5),
			1,
			-24,
		) +
		[4, 6, 10]
			.map((size) =>
				dots(
					size > 4 ? "#FFF6D0" : "#B9BDF0",
					size,
					Array.from(
						{ length: Math.round(s.width / (size * size * 0.8)) },
						// None on the upper edge, which goes on above where a view steps back.
						() => [Math.round(s.random() * s.width), Math.round(12 + s.random() * 1048)] as const,
					),
				),
			)
			.join("") +
		land(s, 1020, mix(s.floor, s.wall, 0.55), 90, 260) +
		land(s, 1060, s.floor, 34, 450) +
		strewn(s, 1100, dark(s.floor, 0.08), "pebbles", 0.8),
	{
		planet: () =>
			glow(640, 480, 190, 190, "#ffb36e", 0.35) +
			disc(640, 480, 92, "#ffb36e") +
			faint(0.5, oval(616, 450, 56, 14, "#ffdcae") + oval(660, 506, 62, 12, "#e88a4f")) +
			night(640, 480, 92) +
			`<ellipse cx="640" cy="486" rx="160" ry="34" fill="none" stroke="#ffe3b0" stroke-width="13" stroke-dasharray="503 173" stroke-dashoffset="80" transform="rotate(-14 640 486)"/>`,
		earth: () =>
			glow(210, 600, 124, 124, "#8fe0ff", 0.6) +
			disc(210, 600, 74, "#6fc4ec") +
			shape("M160 560q30 -30 60 -14t20 40t-40 14t-40 -40zM220 630q30 -20 50 -4q-14 34 -42 40z", "#8fd08a") +
			faint(0.75, line("M164 584q26 -12 52 -2M196 650q24 8 48 -6M200 546q20 -6 34 4", "#ffffff", 9)) +
			night(210, 600, 74),
		craters: () =>
			[
				[180, 1160, 70],
				[660, 1130, 50],
				[480, 1300, 90],
				[780, 1420, 70],
				[160, 1480, 60],
			]
				.map(
					([x = 0, y = 0, r = 0]) =>
						oval(x + 3, y + 5, r * 1.06, r * 0.38, "#dcd8f0") +
						oval(x, y, r, r * 0.34, "#9a95bf") +
						fading(
							[
								[0, "#615a92"],
								[1, "#a49fca"],
							],
							(fill) => oval(x + 3, y + 3, r * 0.86, r * 0.25, fill),
						),
				)
				.join(""),
	},
);

/** Spooky, but nobody needs to be afraid. */
export const graveyard = place(
	"graveyard",
	{ near: ["grass"], wall: "#5f8f7c", floor: "#8cba8f", time: "night" },
	(s) =>
		sky(s) +
		land(s, 800, mix(s.wall, "#8fa5c0", 0.4), 90, 420) +
		woods(s, 830, mix(s.wall, "#3f5f78", 0.4)) +
		land(s, 840, s.wall, 50) +
		land(s, 960, s.floor, 18) +
		swathes(s, 1000, s.floor) +
		strewn(s, 1050, light(s.floor, 0.2)) +
		// Mist over the graves.
		glow(s.width * 0.28, 960, 420, 50, "#dfe8ff", 0.5) +
		glow(s.width * 0.8, 1010, 380, 44, "#dfe8ff", 0.4),
	{
		church: () =>
			planted(house({ width: 240, height: 330, color: "#b9a8c9", roof: "#7a6a9a", lit: true }), 640, 880),
		tree: () => planted(tree({ style: "bare", height: 520, width: 340 }), 180, 1010),
		fence: () => stand(fence({ style: "rail", width: 900, height: 100, color: "#7d7290" }), 450, 970),
		stones: () =>
			stand(gravestone(), 300, 1040) +
			stand(gravestone({ style: "cross" }), 480, 1016) +
			stand(gravestone({ width: 150 }), 700, 1050),
		pumpkin: () =>
			at(
				770,
				1110,
				oval(0, -38, 52, 40, "#F08F3C") +
					oval(0, -38, 26, 40, "#FFA94F") +
					box(-6, -92, 12, 20, "#6d9a5c", 4) +
					shape(
						"M-28 -46l12 -16l12 16zM4 -46l12 -16l12 16zM-30 -32q30 26 60 0q-8 22 -30 22t-30 -22z",
						"#FFE98A",
					),
			),
	},
);
