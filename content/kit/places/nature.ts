import { glow } from "../gradients";
import { at, box, dark, disc, faint, hang, light, line, mix, oval, shape, stand, times } from "../shapes";
import { bush, cloud, fence, gravestone, house, rock, tent, tree } from "../things";
import { wallShade } from "./air";
import { boughs } from "./foliage";
import { HEIGHT, place, type Site } from "./place";
import { sky } from "./sky";
import { land, peaks, strewn } from "./terrain";

export const meadow = place(
	"meadow",
	{ wall: "#9ccf8f", floor: "#b2db8c" },
	(s) =>
		sky(s) +
		boughs(s) +
		land(s, 760, mix(s.wall, "#8fc0d0", 0.4), 70) +
		land(s, 860, s.wall, 44) +
		land(s, 960, s.floor, 16) +
		strewn(s, 1040, light(s.floor, 0.4)) +
		strewn(s, 1060, "#ffffff", "flowers"),
	{
		trees: () => stand(tree({ height: 380 }), 120, 950) + stand(bush(), 760, 960),
	},
);

export const forest = place(
	"forest",
	{ wall: "#6fae84", floor: "#a5cf86" },
	(s) =>
		sky(s) +
		boughs(s) +
		land(s, 640, mix(s.wall, "#cfeee0", 0.5), 50, 150) +
		land(s, 700, mix(s.wall, "#cfeee0", 0.22), 60, 180) +
		land(s, 930, s.floor, 18) +
		strewn(s, 1030, light(s.floor, 0.35)),
	{
		back: () =>
			stand(tree({ style: "pine", height: 520, width: 240 }), 270, 960) +
			stand(tree({ style: "pine", height: 480, width: 230 }), 640, 960),
		front: () =>
			stand(tree({ width: 400, height: 640 }), 44, 1030) +
			stand(tree({ width: 400, height: 640 }), 856, 1030),
		bushes: () =>
			stand(bush(), 210, 1020) +
			stand(bush({ flowers: "#ffffff" }), 690, 1014) +
			times(
				3,
				(i) =>
					box(562 + i * 30, 1000 - (i % 2) * 8, 12, 26, "#fff3e0", 4) +
					shape(`M${548 + i * 30} ${1004 - (i % 2) * 8}q20 -36 40 0z`, "#f0685a"),
			),
	},
);

export const mountain = place(
	"mountain",
	{ wall: "#9db4c6", floor: "#a9d58f" },
	(s) =>
		sky(s) +
		peaks(s, 900, 480, s.wall) +
		land(s, 860, mix(s.floor, "#7fae8f", 0.6), 40) +
		land(s, 960, s.floor, 18) +
		strewn(s, 1040, light(s.floor, 0.4)),
	{
		trees: () =>
			[44, 190, 790]
				.map((x, i) => stand(tree({ style: "pine", height: 360 - i * 40, width: 190 - i * 10 }), x, 990))
				.join(""),
		rocks: () => stand(rock({ moss: true }), 640, 1010),
		tent: () => stand(tent({ width: 250, height: 180 }), 400, 1010),
	},
);

export const cliff = place(
	"cliff",
	{ wall: "#c29c82", floor: "#a9d58f" },
	(s) =>
		sky(s, 1200) +
		peaks(s, 1240, 200, "#b5cbd8") +
		land(s, 1250, "#cfe5ea", 60) +
		faint(
			0.8,
			hang(cloud({ width: 340, height: 130 }), 720, 1300) +
				hang(cloud({ width: 260, height: 100 }), 560, 1440),
		),
	{
		rock: (s) =>
			shape(
				"M0 1010H590Q640 1020 610 1090Q560 1130 570 1230Q500 1300 510 1440Q440 1520 450 1700H0z",
				s.wall,
			) +
			shape(
				"M480 1010H590Q640 1020 610 1090Q560 1130 570 1230Q500 1300 510 1440Q440 1520 450 1700H350Q350 1520 420 1420Q410 1280 480 1210Q470 1100 520 1060z",
				dark(s.wall, 0.14),
			) +
			line("M80 1180l90 30l-20 70M250 1330l60 -20M120 1480l110 40", dark(s.wall, 0.14), 12) +
			shape("M0 980H570q66 4 54 44q-20 26 -60 8t-70 10t-80 -6t-84 10t-80 -8t-90 10t-70 -6t-90 4z", s.floor) +
			stand(rock({ width: 130, height: 76 }), 330, 1000),
		tree: () => stand(tree({ style: "pine", height: 420 }), 110, 1000),
	},
);

export const cave = place(
	"cave",
	{ wall: "#84729a", floor: "#a58fae" },
	(s) =>
		box(0, 0, s.width, HEIGHT, s.wall) +
		wallShade(s) +
		glow(s.width / 2, 640, s.width / 2, 380, light(s.wall, 0.7), 0.4) +
		times(Math.ceil(s.width / 150), (i) =>
			shape(`M${i * 150 - 10} 0h170l-50 ${170 + ((i * 5) % 3) * 40}q-26 40 -50 0z`, dark(s.wall, 0.3)),
		) +
		land(s, 960, s.floor, 16) +
		strewn(s, 1040, dark(s.floor, 0.12), "pebbles"),
	{
		mouth: (s) =>
			shape("M310 980Q280 620 450 590T610 980z", s.sky.low) +
			disc(520, 700, 30, s.sky.light) +
			shape("M308 980Q370 880 450 920T612 980z", "#8fc98a"),
		teeth: (s) =>
			shape(
				"M0 0H900V380L850 470L800 380L760 570L700 370L640 450L590 350L520 420L450 340L400 390L330 350L290 450L240 370L180 590L120 370L70 480L0 370z",
				dark(s.wall, 0.34),
			),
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
						shape("M-50 0L-66 -60L-44 -84L-20 -50L-12 0z", String(color)) +
							shape("M-24 0L-22 -110L4 -140L26 -106L24 0z", light(String(color), 0.35).toUpperCase()) +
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
	line(`M0 0V${-high}`, "#6db58a", 44) +
	line(`M0 ${-high * 0.35}H-54V${-high * 0.7}M0 ${-high * 0.5}H54V${-high * 0.86}`, "#6db58a", 30) +
	line(`M-8 -14V${-high + 4}`, "#9bd4a8", 7) +
	disc(0, -high - 20, 12, "#ff8f9c");

export const desert = place(
	"desert",
	{ wall: "#f0bf82", floor: "#f9d99b" },
	(s) =>
		sky(s) +
		land(s, 800, mix(s.wall, "#ffe9d0", 0.3), 90, 420) +
		land(s, 890, s.wall, 60, 360) +
		land(s, 980, s.floor, 26, 450) +
		line(
			times(5, (i) => `M${(i * 260 + 60) % s.width} ${1120 + i * 100}q60 -26 120 0t120 0`),
			dark(s.floor, 0.1),
			8,
		),
	{
		pyramid: () => shape("M420 880L600 640L780 880z", "#e5aa68") + shape("M600 640L780 880H640z", "#cf9055"),
		cacti: () => at(152, 1024, cactus(270)) + at(748, 1030, cactus(180)),
		rocks: () => stand(rock({ width: 150, height: 84, color: "#d9a67a" }), 270, 1036),
	},
);

export const snowLand = place(
	"snowLand",
	{ wall: "#b3cfe2", floor: "#f3f9fd" },
	(s) =>
		sky(s) +
		peaks(s, 880, 420, s.wall) +
		land(s, 850, "#dcecf6", 40) +
		land(s, 960, s.floor, 18) +
		line(
			times(
				Math.round(s.width / 20),
				() => `M${Math.round(s.random() * s.width)} ${Math.round(260 + s.random() * 1100)}h.1`,
			),
			"#ffffff",
			13,
		),
	{
		trees: () =>
			[106, 794]
				.map(
					(x) =>
						stand(tree({ style: "pine", height: 460, color: "#7fb5ac" }), x, 1010) +
						shape(`M${x} 548l48 96q-24 -10 -32 4q-16 -14 -32 0q-12 -14 -32 -4z`, "#ffffff"),
				)
				.join(""),
		hut: (s) =>
			stand(
				house({ width: 300, height: 300, color: "#d9a06e", roof: "#f8fcff", lit: s.time !== "day" }),
				330,
				1000,
			),
		snowman: () =>
			disc(610, 970, 62, "#ffffff") +
			disc(610, 884, 44, "#ffffff") +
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
	{ wall: "#fff6f0", floor: "#ffffff" },
	(s) =>
		sky(s, HEIGHT) +
		times(Math.ceil(s.width / 150) + 1, (i) =>
			disc(i * 150, 1080 + (i % 2) * 26, 120, mix(s.sky.cloud, s.sky.top, 0.2)),
		) +
		times(Math.ceil(s.width / 130) + 1, (i) => disc(i * 130 + 30, 1140 + (i % 3) * 18, 110, s.sky.cloud)) +
		box(0, 1150, s.width, 550, s.sky.cloud),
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

export const openSky = place("openSky", { wall: "#9bdcff", floor: "#ffffff" }, (s) => sky(s, HEIGHT), {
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
});

export const space = place(
	"space",
	{ wall: "#2c2a66", floor: "#b9b5d6" },
	(s: Site) =>
		box(0, 0, s.width, HEIGHT, s.wall) +
		faint(
			0.5,
			oval(s.width * 0.3, 500, 420, 170, "#46409a") + oval(s.width * 0.75, 800, 380, 150, "#5a3f9a"),
		) +
		line(
			times(
				Math.round(s.width / 14),
				() => `M${Math.round(s.random() * s.width)} ${Math.round(s.random() * HEIGHT)}h.1`,
			),
			"#FFF6D0",
			6,
		) +
		land(s, 1060, s.floor, 34, 450),
	{
		planet: () =>
			disc(640, 480, 92, "#ffb36e") +
			faint(0.5, oval(616, 450, 56, 14, "#ffdcae") + oval(660, 506, 62, 12, "#e88a4f")) +
			`<ellipse cx="640" cy="486" rx="160" ry="34" fill="none" stroke="#ffe3b0" stroke-width="13" stroke-dasharray="350 106" stroke-dashoffset="-10" transform="rotate(-14 640 486)"/>`,
		earth: () =>
			disc(210, 600, 74, "#6fc4ec") +
			shape("M160 560q30 -30 60 -14t20 40t-40 14t-40 -40zM220 630q30 -20 50 -4q-14 34 -42 40z", "#8fd08a"),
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
						oval(x, y, r, r * 0.34, "#9a95bf") + oval(x, y + 4, r * 0.82, r * 0.22, "#857fae"),
				)
				.join(""),
	},
);

/** Spooky, but nobody needs to be afraid. */
export const graveyard = place(
	"graveyard",
	{ wall: "#5f8f7c", floor: "#8cba8f", time: "night" },
	(s) => sky(s) + land(s, 830, s.wall, 50) + land(s, 960, s.floor, 18) + strewn(s, 1050, light(s.floor, 0.3)),
	{
		church: () =>
			stand(house({ width: 240, height: 330, color: "#b9a8c9", roof: "#7a6a9a", lit: true }), 640, 880),
		tree: () => stand(tree({ style: "bare", height: 520, width: 340 }), 180, 1010),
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
