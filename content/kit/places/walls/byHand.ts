import { box, dark, disc, dots, light, line, mix, shape } from "../../shapes";
import { cast, type Tones } from "./tones";

// What somebody has made by hand, to hang it up.

/** Round trays of woven straw. */
export const trays = (t: Tones) =>
	(
		[
			[78, 92, 74],
			[206, 62, 56],
			[196, 176, 44],
		] as const
	)
		.map(([x, y, size], i) => {
			const straw = mix(t.wall, i === 1 ? "#a8683c" : "#c79a5c", 0.55);
			return (
				disc(x + 7, y + 10, size, t.shade) +
				disc(x, y, size, straw) +
				`<circle cx="${x}" cy="${y}" r="${size * 0.66}" fill="none" stroke="${dark(straw, 0.16)}" stroke-width="9" stroke-dasharray="9 6"/>` +
				disc(x, y, size * 0.36, i ? t.tints[i === 1 ? 0 : 1] : light(straw, 0.35))
			);
		})
		.join("");

/** A mirror with rays round it. */
export const mirror = (t: Tones) => {
	const gold = mix(t.wall, "#c99a44", 0.6);
	const rays = Array.from({ length: 16 }, (_, i) => {
		const [x, y] = [Math.cos((i * Math.PI) / 8), Math.sin((i * Math.PI) / 8)];
		const far = i % 2 ? 78 : 96;
		return `M${Math.round(100 + x * 52)} ${Math.round(100 + y * 52)}L${Math.round(100 + x * far)} ${Math.round(100 + y * far)}`;
	}).join("");
	return (
		`<path transform="translate(7 10)" d="${rays}" stroke="${t.shade}" stroke-width="9"/>` +
		line(rays, gold, 9) +
		disc(100, 100, 58, gold) +
		disc(100, 100, 47, mix(t.paper, "#a9cbd8", 0.5)) +
		line("M78 112l34 -40M98 122l26 -30", t.paper, 7)
	);
};

/** A woven hanging with a fringe. */
export const weaving = (t: Tones) =>
	line("M20 36L85 6L150 36", t.wood, 3) +
	cast(t, "M24 36H146V176L85 212L24 176z", mix(t.paper, t.tints[2], 0.2)) +
	shape("M24 66l20 -14l20 14l21 -14l21 14l20 -14l20 14v22h-122z", t.tints[0]) +
	shape("M85 98l34 30l-34 30l-34 -30z", t.tints[1]) +
	shape("M85 112l18 16l-18 16l-18 -16z", t.paper) +
	line("M30 184v34M48 194v34M66 204v34M85 214v34M104 204v34M122 194v34M140 184v34", t.tints[0], 6) +
	box(8, 30, 154, 11, t.wood, 5);

/** Flowers that hang there to dry. */
export const driedFlowers = (t: Tones) =>
	disc(64, 6, 6, t.metal) +
	line("M64 10L24 118M64 10L44 138M64 10L64 146M64 10L84 138M64 10L104 118", t.leaf, 5) +
	shape("M46 44h36l6 18h-48z", t.tints[2]) +
	dots(t.shade, 30, [
		[30, 136],
		[50, 156],
		[72, 164],
		[92, 156],
		[112, 136],
	]) +
	dots(t.tints[0], 30, [
		[24, 126],
		[64, 154],
		[104, 126],
	]) +
	dots(t.tints[3], 28, [
		[44, 146],
		[84, 146],
	]) +
	dots(t.paper, 9, [
		[24, 126],
		[44, 146],
		[64, 154],
		[84, 146],
		[104, 126],
	]);

/** Hoops with embroidery. */
export const hoops = (t: Tones) =>
	(
		[
			[62, 72, 58],
			[126, 160, 44],
		] as const
	)
		.map(
			([x, y, size], i) =>
				disc(x + 6, y + 9, size, t.shade) +
				disc(x, y, size, t.wood) +
				disc(x, y, size - 8, t.paper) +
				box(x - 7, y - size - 8, 14, 14, t.metal, 4) +
				line(
					`M${x} ${y + size * 0.55}V${y - size * 0.1}M${x} ${y + size * 0.3}q-16 -2 -20 -16M${x} ${y + size * 0.2}q16 -2 20 -16`,
					t.leaf,
					5,
				) +
				dots(t.tints[i ? 3 : 0], size * 0.3, [
					[x - 10, y - size * 0.24],
					[x + 10, y - size * 0.24],
					[x, y - size * 0.44],
				]),
		)
		.join("");

/** A knot of red cord, for luck. */
export const knot = (t: Tones) => {
	const red = mix(t.wall, "#c4503a", 0.58);
	const loops =
		"M60 36l46 46l-46 46l-46 -46zM36 60l48 48M84 60l-48 48M60 36l24 24M22 66q-22 -6 -14 -20t26 6M98 66q22 -6 14 -20t-26 6M22 98q-22 6 -14 20t26 -6M98 98q22 6 14 20t-26 -6";
	return (
		line("M60 0V36", red, 5) +
		`<path transform="translate(6 8)" d="${loops}" fill="none" stroke="${t.shade}" stroke-width="10"/>` +
		line(loops, red, 10) +
		disc(60, 140, 11, mix(t.wall, "#d9a23c", 0.6)) +
		line("M60 150v62M48 154l-4 54M72 154l4 54", red, 9)
	);
};

/** Garlands of leaves and blossoms, from nail to nail. */
export const garland = (t: Tones) =>
	`<path d="M10 20Q100 130 190 20Q280 130 370 20M10 20q-6 60 4 96M370 20q6 60 -4 96" fill="none" stroke="${t.leaf}" stroke-width="24" stroke-linecap="round" stroke-dasharray=".1 17"/>` +
	dots(t.tints[0], 26, [
		[10, 20],
		[58, 66],
		[100, 78],
		[190, 20],
		[282, 76],
		[370, 20],
	]) +
	dots(t.paper, 20, [
		[34, 46],
		[142, 66],
		[14, 84],
		[366, 84],
	]);

/** A painted plate. */
export const plate = (t: Tones) =>
	disc(67, 70, 60, t.shade) +
	disc(60, 60, 60, t.paper) +
	`<circle cx="60" cy="60" r="49" fill="none" stroke="${t.tints[3]}" stroke-width="5"/>` +
	dots(t.tints[3], 24, [
		[60, 42],
		[77, 55],
		[71, 75],
		[49, 75],
		[43, 55],
	]) +
	disc(60, 60, 10, t.tints[2]);
