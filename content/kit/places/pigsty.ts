import { box, dark, light, line, mix, oval, shape, times } from "../shapes";
import { HEIGHT, place, type Site } from "./place";
import { sky } from "./sky";
import { land, strewn } from "./terrain";

/** Where the shed's back wall meets the ground. */
const GROUND = 880;
const EAVES = 540;

const thatch = (s: Site) => {
	const straw = "#dfb45c";
	const eaves = times(23, (i) => `q20 ${i % 2 ? 34 : 22} 40 0`);
	return (
		shape(`M-10 ${EAVES}L70 404Q450 384 830 404L910 ${EAVES}H-10z`, straw) +
		shape(`M-10 ${EAVES - 8}${eaves}v-10H-10z`, dark(straw, 0.16)) +
		line(
			times(30, (i) => {
				const x = 76 + ((i * 163) % 760);
				return `M${x} ${424 + ((i * 37) % 86)}l${(x - 450) * 0.05} 22`;
			}),
			mix(straw, s.wall, 0.5),
			6,
		) +
		shape("M56 418Q450 372 844 418L838 396Q450 358 62 396z", light(straw, 0.25))
	);
};

/** A thatched shed with three bays, open to a muddy yard with a low wall in front. */
export const pigsty = place(
	"pigsty",
	{ near: ["grass"], wall: "#c4905f", floor: "#b98d62" },
	(s) =>
		sky(s) +
		land(s, 720, "#a9cfa0", 60) +
		land(s, 800, "#93c284", 30) +
		box(0, GROUND, s.width, HEIGHT - GROUND, s.floor) +
		strewn(s, 960, light(s.floor, 0.35), "pebbles"),
	{
		shed: (s) =>
			box(40, EAVES - 20, 820, GROUND - EAVES + 30, dark(s.wall, 0.42)) +
			times(4, (row) =>
				times(9, (i) =>
					box(
						56 + i * 92 - (row % 2) * 34,
						590 + row * 74,
						62,
						26,
						dark(s.wall, (i + row) % 3 ? 0.36 : 0.48),
						5,
					),
				),
			) +
			shape(`M40 ${GROUND + 12}V850Q450 826 860 850V${GROUND + 12}z`, "#d9b465") +
			times(4, (i) =>
				box(84 + i * 234, EAVES - 10, 30, GROUND - EAVES + 24, i % 2 ? s.wall : light(s.wall, 0.12), 5),
			) +
			box(30, EAVES - 14, 840, 34, light(s.wall, 0.1), 6) +
			thatch(s),
		mud: (s) =>
			oval(450, 1090, 330, 62, dark(s.floor, 0.16)) +
			oval(450, 1086, 290, 46, dark(s.floor, 0.24)) +
			oval(170, 1200, 120, 24, dark(s.floor, 0.14)) +
			oval(760, 1216, 100, 22, dark(s.floor, 0.14)),
		wall: (s) =>
			box(0, 1272, s.width, 150, dark(s.wall, 0.2)) +
			times(3, (row) =>
				times(11, (i) =>
					box(
						i * 92 - (row % 2) * 46 + 4,
						1292 + row * 42,
						84,
						34,
						(i * 5 + row * 3) % 4 ? s.wall : light(s.wall, 0.16),
						9,
					),
				),
			) +
			box(0, 1262, s.width, 26, light(s.wall, 0.35), 8) +
			box(0, 1420, s.width, HEIGHT - 1420, "#93c284"),
	},
);
