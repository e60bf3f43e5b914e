import { fading } from "../gradients";
import {
	at,
	box,
	dark,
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
import { boat, bush, rock, tree } from "../things";
import { countryside, shores } from "./distance";
import { boughs, planted } from "./foliage";
import { firBoughs, palmLeaves } from "./leaning";
import { GRASS, HEIGHT, place, type Site } from "./place";
import { sky } from "./sky";
import { land, ripples, strewn, swathes, water } from "./terrain";

/** A wave with foam on its crest. */
const billow = (s: Site, y: number, color: string, swing: number, stretch: number): Markup => {
	const crest = `M0 ${y}${times(Math.ceil(s.width / stretch), (i) => `q${stretch / 2} ${i % 2 ? swing : -swing} ${stretch} 0`)}`;
	return (
		fading(
			[
				[0, light(color, 0.34)],
				[0.18, color],
				[0.6, mix(color, "#1f5f9a", 0.34)],
			],
			(fill) => shape(`${crest}V${HEIGHT}H0z`, fill),
		) +
		faint(0.8, line(crest, "#ffffff", 7)) +
		faint(0.35, at(14, 22, line(crest, "#ffffff", 4)))
	);
};

/** Where the sea runs out on the sand: foam, wet sand, dry sand. */
const surf = (s: Site, y: number, sand: string): Markup =>
	faint(0.5, land(s, y - 34, "#e8fbff", 18, 300)) +
	land(s, y, "#ffffff", 24, 225) +
	land(s, y + 14, dark(sand, 0.2), 24, 225) +
	land(s, y + 52, sand, 20, 300);

/** Fish far away in the blue. */
const shoal = (x: number, y: number, color: string): Markup =>
	faint(
		0.45,
		shape(
			times(7, (i) => {
				const [left, top] = [Math.round(x + ((i * 61) % 170)), y + ((i * 47) % 120)];
				return `M${left} ${top}q14 -12 30 0l10 -8v16l-10 -8q-16 12 -30 0z`;
			}),
			color,
		),
	);

/** Sand under snow is more blue than red: no palm grows there. */
const isSnowy = ({ floor }: Site): boolean => floor.slice(5) > floor.slice(1, 3);

export const beach = place(
	"beach",
	{
		above: (s) => (isSnowy(s) ? firBoughs(s, true) : palmLeaves(s)),
		near: ["dune"],
		wall: "#3fb2d0",
		floor: ["#f6d493", "#f3d8a8", "#efc998"],
	},
	(s) =>
		sky(s, 700) +
		shores(s, 722) +
		water(s, 720, s.wall) +
		surf(s, 946, s.floor) +
		ripples(s, 1080, s.floor) +
		strewn(s, 1080, "#fff3dc", "pebbles", 0.7),
	{
		island: () =>
			shape("M560 726q60 -70 120 -46t150 46z", "#a9d3b0") + shape("M600 726q100 -60 220 0z", "#8fc98a"),
		boat: () => faint(0.4, line("M380 742h84M396 752h44", "#ffffff", 5)) + hang(boat(), 420, 700, 0.42),
		palm: () => planted(tree({ style: "palm", height: 560, width: 380 }), 170, 1050),
		umbrella: () =>
			`<g transform="translate(-40 0)">${box(672, 800, 12, 260, "#fffaf0", 5) + shape("M530 830Q678 650 826 830z", "#ff7d5e") + shape("M600 830Q640 740 678 740Q716 740 756 830z", "#fff3e0") + box(560, 1050, 240, 24, "#5fb5d9", 10) + box(630, 1050, 26, 24, "#ffffff") + box(710, 1050, 26, 24, "#ffffff")}</g>`,
		star: () =>
			at(350, 1150, shape("M0 -30L9 -10L30 -8L14 7L19 28L0 17L-19 28L-14 7L-30 -8L-9 -10z", "#ff9e6e")),
	},
);

export const sea = place(
	"sea",
	{ groundless: true, wall: "#5fbfe0", floor: "#4aa9d4" },
	(s) =>
		sky(s, 800) +
		shores(s, 822) +
		water(s, 820, s.wall) +
		billow(s, 1020, mix(s.wall, s.floor, 0.4), 18, 150) +
		billow(s, 1180, mix(s.wall, s.floor, 0.75), 24, 180) +
		billow(s, 1340, s.floor, 30, 225) +
		billow(s, 1500, mix(s.floor, "#2a6fa8", 0.3), 34, 300),
	{
		island: () => shape("M580 826q110 -80 260 0z", "#8fc98a") + hang(tree({ style: "palm" }), 710, 710, 0.42),
		boat: () => hang(boat(), 250, 770, 0.62),
	},
);

export const underwater = place(
	"underwater",
	{
		groundless: true,
		air: { far: 0xf0fafc, near: 0xffffff, living: 0.24, low: 0xd0cfe2 },
		wall: "#5cc0dd",
		floor: "#f0d9a5",
	},
	(s) =>
		fading(
			[
				[0, light(s.wall, 0.6)],
				[0.3, s.wall],
				[0.62, mix(s.wall, "#23609a", 0.62)],
			],
			(fill) => box(0, 0, s.width, HEIGHT, fill),
		) +
		// Rays from the upper left, and the surface with its ripples high above.
		fading(
			[
				[0, "#ffffff", 0.42],
				[1, "#ffffff", 0],
			],
			(fill) =>
				shape(
					times(Math.ceil(s.width / 190), (i) => {
						const [x, wide] = [i * 190 - 120, 46 + ((i * 3) % 4) * 22];
						return `M${x} 0h${wide}L${x + wide * 2 + 330} 1180h${-wide * 1.7}z`;
					}),
					fill,
				),
		) +
		faint(
			0.5,
			line(
				times(Math.ceil(s.width / 75), (i) => `M${i * 75} ${150 + ((i * 37) % 90)}q18 -12 36 0t36 0`),
				"#ffffff",
				6,
			),
		) +
		shoal(s.width * 0.62, 560, mix(s.wall, "#2a6fa8", 0.5)) +
		land(s, 800, mix(s.wall, "#3b82b5", 0.55), 190, 225) +
		land(s, 920, mix(s.wall, "#2f6f9f", 0.72), 110, 300) +
		land(s, 1080, s.floor, 24) +
		ripples(s, 1130, s.floor) +
		strewn(s, 1120, "#fff0dc", "pebbles", 0.6),
	{
		weeds: () =>
			[112, 160, 740, 788]
				.map(
					(x, i) =>
						line(
							`M${x} 1100q-40 -70 0 -140t0 -140t0 -${80 + (i % 2) * 70}`,
							i % 2 ? "#6dbb86" : "#45a088",
							26,
						) +
						line(
							`M${x - 6} 1096q-40 -70 0 -140t0 -140t0 -${76 + (i % 2) * 70}`,
							i % 2 ? "#a5dfa0" : "#7cceaa",
							7,
						),
				)
				.join(""),
		coral: () =>
			line("M240 1110V980M240 1050l-50 -50v-40M240 1030l50 -60v-30", "#f07f86", 26) +
			line("M234 1100V984M184 998v-36M284 972v-30", "#ffc0b8", 7) +
			line("M650 1110V1010M650 1070l-40 -40v-30M650 1060l44 -50", "#f2a250", 24) +
			line("M644 1100V1014M604 1028v-26M688 1006v-6", "#ffdca0", 7),
		bubbles: () =>
			times(
				9,
				(i) =>
					`<circle cx="${150 + ((i * 277) % 620)}" cy="${380 + ((i * 173) % 540)}" r="${10 + (i % 3) * 7}" fill="#ffffff" fill-opacity=".35" stroke="#ffffff" stroke-width="4"/>`,
			),
	},
);

/** A river between its far and its near bank. */
const banks = (s: Site, far: number, near: number) =>
	sky(s) +
	countryside(s, far - 90, "#9ccf8f") +
	land(s, far - 80, s.floor, 22) +
	box(0, far - 12, s.width, 14, "#c9b488") +
	water(s, far, s.wall, near + 20) +
	// The far bank is mirrored there.
	fading(
		[
			[0, dark(s.floor, 0.3), 0.5],
			[1, s.floor, 0],
		],
		(fill) => box(0, far, s.width, 90, fill),
	) +
	land(s, near - 14, "#e5cf9f", 20) +
	land(s, near + 6, s.floor, 20) +
	swathes(s, near + 40, s.floor) +
	strewn(s, near + 60, light(s.floor, 0.3), "grass", 0.6) +
	boughs(s, "#7dbb8a");

export const river = place(
	"river",
	{ groundless: true, watery: true, near: ["grass"], wall: "#6fc4e3", floor: GRASS },
	(s) => banks(s, 930, 1340),
	{
		trees: () =>
			// Their long shadows would lie on the water.
			stand(tree({ height: 380 }), 130, 910) +
			stand(tree({ height: 330 }), 770, 900) +
			stand(bush(), 450, 910),
		reeds: () =>
			[94, 124, 776, 806]
				.map(
					(x, i) =>
						line(`M${x} 1380V${1210 + (i % 2) * 30}`, "#6dae72", 8) +
						box(x - 9, 1176 + (i % 2) * 30, 18, 56, "#a8683c", 9),
				)
				.join(""),
		stones: () =>
			stand(rock({ width: 110, height: 60 }), 300, 1336) +
			oval(560, 1120, 54, 15, "#8fcf8a") +
			oval(640, 1150, 40, 11, "#7cc078"),
	},
);

/** The same river seen by whoever sits there and fishes: the near bank has room for many. */
export const riverside = place(
	"riverside",
	{ near: ["grass"], wall: "#6fc4e3", floor: GRASS },
	(s) => banks(s, 650, 970),
	{
		trees: () =>
			planted(tree({ width: 150, height: 210 }), 110, 616) +
			planted(tree({ width: 130, height: 180 }), 790, 606) +
			stand(bush({ width: 130, height: 70 }), 590, 610),
		reeds: () =>
			[760, 786, 810]
				.map(
					(x, i) =>
						line(`M${x} 1000V${860 + (i % 2) * 30}`, "#6dae72", 8) +
						box(x - 9, 830 + (i % 2) * 30, 18, 50, "#a8683c", 9),
				)
				.join(""),
	},
);

/** A river that comes towards us round a bend, with a bank on either side. */
export const stream = place(
	"stream",
	{ groundless: true, watery: true, near: ["grass"], wall: "#6fc4e3", floor: GRASS },
	(s) =>
		sky(s) +
		countryside(s, 810, "#9ccf8f") +
		land(s, 830, s.floor, 10) +
		swathes(s, 900, s.floor) +
		strewn(s, 960, light(s.floor, 0.3)) +
		// In a wide place it flows through the middle.
		at(
			s.width / 2 - 450,
			0,
			shape(
				"M562 836Q352 866 348 930Q330 1020 236 1100T60 1700H840Q700 1220 664 1100Q620 990 574 946Q516 884 660 836z",
				"#e5cf9f",
			) +
				shape("M572 837Q360 866 357 930Q338 1022 247 1100T78 1700H100L380 930z", "#a98f62") +
				fading(
					[
						[0, light(s.wall, 0.5)],
						[0.3, s.wall],
						[1, mix(s.wall, "#2a7fb5", 0.6)],
					],
					(fill) =>
						shape(
							"M580 838Q368 868 364 930Q346 1024 254 1100T90 1700H810Q682 1220 646 1100Q604 996 560 950Q498 886 640 838z",
							fill,
						),
				) +
				line(
					times(14, (i) => `M${370 + ((i * 97) % 170) - i * 8} ${920 + i * 52}q16 -11 32 0t32 0`),
					light(s.wall, 0.5),
					6,
				),
		) +
		boughs(s, "#7dbb8a"),
	{
		trees: () =>
			planted(tree({ height: 400 }), 104, 930) + planted(tree({ style: "pine", height: 430 }), 796, 930),
	},
);
