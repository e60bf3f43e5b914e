import { at, box, dark, faint, hang, light, line, mix, oval, shape, stand, times } from "../shapes";
import { boat, bush, rock, tree } from "../things";
import { shade } from "./air";
import { boughs } from "./foliage";
import { HEIGHT, place, type Site } from "./place";
import { sky } from "./sky";
import { land, strewn, water } from "./terrain";

export const beach = place(
	"beach",
	{ wall: "#6fcbe3", floor: "#fbe2ad" },
	(s) =>
		sky(s, 700) +
		water(s, 720, s.wall) +
		land(s, 960, "#ffffff", 24, 225) +
		land(s, 976, s.floor, 24, 225) +
		strewn(s, 1060, dark(s.floor, 0.1), "pebbles"),
	{
		island: () => shape("M600 726q100 -60 220 0z", "#8fc98a"),
		boat: () => hang(boat(), 420, 700, 0.42),
		palm: () => stand(tree({ style: "palm", height: 560, width: 380 }), 170, 1050),
		umbrella: () =>
			`<g transform="translate(-40 0)">${box(672, 800, 12, 260, "#fffaf0", 5) + shape("M530 830Q678 650 826 830z", "#ff7d5e") + shape("M600 830Q640 740 678 740Q716 740 756 830z", "#fff3e0") + box(560, 1050, 240, 24, "#5fb5d9", 10) + box(630, 1050, 26, 24, "#ffffff") + box(710, 1050, 26, 24, "#ffffff")}</g>`,
		star: () =>
			at(350, 1150, shape("M0 -30L9 -10L30 -8L14 7L19 28L0 17L-19 28L-14 7L-30 -8L-9 -10z", "#ff9e6e")),
	},
);

export const sea = place(
	"sea",
	{ wall: "#5fbfe0", floor: "#4aa9d4" },
	(s) =>
		sky(s, 800) +
		water(s, 820, s.wall) +
		land(s, 1080, mix(s.wall, s.floor, 0.5), 22, 150) +
		land(s, 1280, s.floor, 26, 180) +
		land(s, 1460, dark(s.floor, 0.08), 26, 150),
	{
		island: () => shape("M580 826q110 -80 260 0z", "#8fc98a") + hang(tree({ style: "palm" }), 710, 710, 0.42),
		boat: () => hang(boat(), 250, 770, 0.62),
	},
);

export const underwater = place(
	"underwater",
	{ wall: "#5cc0dd", floor: "#f0d9a5" },
	(s) =>
		box(0, 0, s.width, HEIGHT, s.wall) +
		shade(s.width, "#e8fbff", 0, 900, [0, 0.6], [1, 0]) +
		times(4, (i) => faint(0.16, shape(`M${i * 230 + 40} 0h90L${i * 230 - 80} 1300h-190z`, "#ffffff"))) +
		land(s, 900, mix(s.wall, "#3f8fb5", 0.45), 60) +
		land(s, 1080, s.floor, 24),
	{
		weeds: () =>
			[112, 160, 740, 788]
				.map((x, i) =>
					line(`M${x} 1100q-40 -70 0 -140t0 -140t0 -${80 + (i % 2) * 70}`, i % 2 ? "#7cc98a" : "#4fae8f", 26),
				)
				.join(""),
		coral: () =>
			line("M240 1110V980M240 1050l-50 -50v-40M240 1030l50 -60v-30", "#ff8f8f", 26) +
			line("M650 1110V1010M650 1070l-40 -40v-30M650 1060l44 -50", "#ffb45e", 24),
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
	boughs(s, "#7dbb8a") +
	land(s, far - 210, "#9cc9b0", 60) +
	land(s, far - 110, s.floor, 22) +
	water(s, far, s.wall, near) +
	land(s, near - 14, "#e5cf9f", 20) +
	land(s, near + 6, s.floor, 20) +
	strewn(s, near + 60, light(s.floor, 0.4));

export const river = place("river", { wall: "#6fc4e3", floor: "#a9d58f" }, (s) => banks(s, 930, 1340), {
	trees: () =>
		stand(tree({ height: 380 }), 130, 910) + stand(tree({ height: 330 }), 770, 900) + stand(bush(), 450, 910),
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
});

/** The same river seen by whoever sits there and fishes: the near bank has room for many. */
export const riverside = place(
	"riverside",
	{ wall: "#6fc4e3", floor: "#a9d58f" },
	(s) => banks(s, 650, 970),
	{
		trees: () =>
			stand(tree({ width: 150, height: 210 }), 110, 616) +
			stand(tree({ width: 130, height: 180 }), 790, 606) +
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

/** A river that comes towards us, with a bank on either side. */
export const stream = place(
	"stream",
	{ wall: "#6fc4e3", floor: "#a9d58f" },
	(s) =>
		sky(s) +
		boughs(s, "#7dbb8a") +
		land(s, 740, "#9cc9b0", 60) +
		land(s, 872, s.floor, 10) +
		strewn(s, 960, light(s.floor, 0.4)) +
		shape("M330 872Q300 1000 236 1100T60 1700H840Q700 1220 664 1100T570 872z", "#e5cf9f") +
		shape("M346 872Q316 1000 254 1100T90 1700H810Q682 1220 646 1100T554 872z", s.wall) +
		line(
			times(14, (i) => `M${370 + ((i * 97) % 170) - i * 8} ${920 + i * 52}q16 -11 32 0t32 0`),
			light(s.wall, 0.5),
			6,
		),
	{
		trees: () =>
			stand(tree({ height: 400 }), 104, 930) + stand(tree({ style: "pine", height: 430 }), 796, 930),
	},
);
