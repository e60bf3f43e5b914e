import { box, boxes, disc, dots, light, line, mix, shape } from "../../shapes";
import { type Box, cast, hung, inset, type Tones } from "./tones";

// What hangs in inns, palaces and chambers of old.

/** A painted scroll: mountains in mist, and a red seal. */
export const scroll = (t: Tones) =>
	line("M70 8l-34 24M70 8l34 24", t.wood, 3) +
	hung(t, t.tints[1], [[12, 32, 116, 244]]) +
	box(24, 62, 92, 176, t.paper) +
	shape("M24 178l18 -46l12 20l20 -62l22 54l8 -12l12 28v42h-92z", mix(t.paper, t.metal, 0.7)) +
	shape("M24 202q30 -20 50 -4t42 -6v40h-92z", mix(t.paper, t.metal, 0.36)) +
	disc(92, 88, 10, mix(t.paper, "#c8503c", 0.5)) +
	boxes(t.wood, [
		[4, 28, 132, 10],
		[4, 272, 132, 12],
	]);

/** Tablets of wood, as inns hang them in a row, each with its tassel. */
export const tablets = (t: Tones) => {
	const all = [0, 1, 2, 3, 4].map((i): Box => [6 + i * 58, 26 + ((i * 3 + t.variety) % 2) * 6, 44, 118]);
	return (
		hung(t, t.wood, [[0, 8, 292, 10]]) +
		line(all.map(([x, y]) => `M${x + 22} 14V${y}`).join(""), t.wood, 3) +
		hung(t, mix(t.wood, t.wall, 0.3), all) +
		boxes(mix(t.wood, t.paper, 0.5), inset(all, 7)) +
		line(all.map(([x, y]) => `M${x + 22} ${y + 120}v28`).join(""), mix(t.wall, "#c4503a", 0.6), 8)
	);
};

/** A large fan, painted with a branch. */
export const fan = (t: Tones) =>
	cast(t, "M150 172L6 84Q64 6 150 4T294 84z", t.paper) +
	shape("M150 172L98 140Q118 118 150 118T202 140z", t.wood) +
	line(
		"M150 172L6 84M150 172L50 40M150 172L98 14M150 172V4M150 172L202 14M150 172L250 40M150 172L294 84",
		mix(t.paper, t.wood, 0.4),
		4,
	) +
	line("M52 78q60 -34 104 -20t76 -14M120 58q10 -20 30 -26", t.wood, 6) +
	dots(mix(t.wall, "#d0605a", 0.6), 17, [
		[76, 62],
		[112, 42],
		[152, 32],
		[176, 62],
		[206, 40],
		[232, 50],
	]) +
	line("M150 172q-4 20 6 38", mix(t.wall, "#c4503a", 0.6), 8);

/** A round window of lattice in the wall, closed with paper. */
export const moon = (t: Tones) =>
	disc(127, 131, 118, t.shade) +
	disc(120, 120, 118, t.wood) +
	disc(120, 120, 102, light(t.paper, 0.4)) +
	line("M74 30V210M166 30V210M30 74H210M30 166H210M120 18V74M120 166V222M18 120H74M166 120H222", t.wood, 8) +
	line("M98 98h44v44h-44z", t.wood, 7);

/** An umbrella of oiled paper, open. */
export const parasol = (t: Tones) => {
	const ribs = Array.from({ length: 12 }, (_, i) => {
		const [x, y] = [Math.cos((i * Math.PI) / 6 + 0.2), Math.sin((i * Math.PI) / 6 + 0.2)];
		return `M110 110L${Math.round(110 + x * 106)} ${Math.round(110 + y * 106)}`;
	}).join("");
	return (
		disc(117, 120, 106, t.shade) +
		disc(110, 110, 106, t.tints[0]) +
		disc(110, 110, 84, mix(t.tints[0], t.paper, 0.62)) +
		disc(110, 110, 44, t.tints[0]) +
		line(ribs, mix(t.tints[0], t.wood, 0.45), 4) +
		disc(110, 110, 11, t.wood)
	);
};
