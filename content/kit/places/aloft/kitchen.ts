import { again, boxes, dark, disc, dots, light, line, type Markup, shape } from "../../shapes";
import { choice } from "../../variety";
import type { Site } from "../place";
import { aloft, CEILING, cords, hanging, ring, shadow, solid, twice } from "./parts";

// What hangs over those who cook, eat and sell.

/** A hood of copper, with pans on its rail. */
export function copperHood(site: Site): Markup {
	const copper = aloft(site, "#c4673a", 0.74);
	const iron = aloft(site, "#5a5560", 0.6);
	const pans = [
		[-176, 226, 40],
		[-100, 240, 50],
		[66, 244, 46],
		[148, 226, 36],
	] as const;
	const flare = "M-54 -320H54V-66C60 30 130 84 222 108V146H-222V108C-130 84 -60 30 -54 -66z";
	return (
		hanging(flare, copper) +
		line("M-26 -320V-60C-34 40 -90 84 -150 104", light(copper, 0.45), 11) +
		line("M24 -320V-60C34 36 70 76 118 102", dark(copper, 0.2), 5) +
		boxes(dark(copper, 0.26), [
			[-54, -74, 108, 13],
			[-222, 138, 444, 10],
		]) +
		boxes(light(copper, 0.4), [[-222, 106, 444, 7]]) +
		// A ladle and a skimmer between the pans.
		line("M-18 148V256M18 148V240", iron, 8) +
		solid(`${ring(-18, 268, 24, 19)}${ring(20, 250, 21)}`, iron) +
		line(pans.map(([x, y, size]) => `M${x} 150V${y - size}`).join(""), dark(iron, 0.2), 10) +
		shadow(pans.map(([x, y, size]) => ring(x, y, size)).join("")) +
		[iron, copper]
			.map((color, i) => {
				const some = pans.filter((_, k) => k % 2 === i);
				return (
					solid(some.map(([x, y, size]) => ring(x, y, size)).join(""), dark(color, 0.12)) +
					shape(some.map(([x, y, size]) => ring(x - 2, y - 2, size - 8)).join(""), light(color, 0.16))
				);
			})
			.join("")
	);
}

/** A pole with all that has been hung up to dry: garlic, chillies, sausages, a ham and corn. */
export function larder(site: Site): Markup {
	const [red, meat, corn, straw] = ["#d2452f", "#a8483a", "#efb23a", "#c79a5a"].map((color) =>
		aloft(site, color, 0.72),
	) as [string, string, string, string];
	const garlic = [0, 1, 2, 3, 4, 5, 6].map((i) => [-206 + (i % 2 ? 17 : -15), 76 + i * 27] as const);
	const chillies = Array.from({ length: 15 }, (_, i) => {
		const side = i % 2 ? 1 : -1;
		return `M-126 ${66 + i * 11}q${side * 28} 4 ${side * (34 - (i % 3) * 5)} ${40 - (i % 4) * 3}`;
	}).join("");
	const ham = "M62 66q18 0 18 30q66 56 52 126q-12 66 -66 64q-56 -4 -60 -68q0 -62 38 -122q-2 -30 18 -30z";
	const links = "M-62 70q-20 50 -6 104M-24 66q20 60 4 122M-50 176q14 46 -6 92";
	return (
		cords(site, [
			[-232, 46],
			[226, 56],
		]) +
		shadow(`M-120 70h90v180h-90z${ham}`) +
		line("M-262 46L262 60", aloft(site, "#8a5a34", 0.7), 17) +
		line("M-258 42L258 56", aloft(site, "#d2a468", 0.6), 5) +
		line("M-206 50V80M-126 50V80M62 54V76M186 56V90M222 56V84M154 56V80", straw, 5) +
		twice(
			garlic.map(([x, y]) => `M${x} ${y}h.1`).join(""),
			dark(light(site.wall, 0.7), 0.16),
			46,
			light(site.wall, 0.78),
			34,
		) +
		twice(chillies, dark(red, 0.16), 15, light(red, 0.08), 8) +
		twice(links, dark(meat, 0.2), 31, light(meat, 0.1), 20) +
		solid(ham, meat) +
		shape("M24 226q6 44 44 42q44 -2 48 -52q-24 26 -46 20t-46 -10z", light(meat, 0.5)) +
		again(
			solid(ring(186, 166, 21, 60), corn) +
				dots(
					light(corn, 0.4),
					7,
					[-36, -20, -4, 12, 28].flatMap((up) => [
						[177, 166 + up],
						[189, 173 + up],
					]),
				) +
				shape("M186 92q-34 22 -24 70q14 -14 22 -44q10 26 26 40q6 -46 -24 -66z", straw),
			[
				[36, -18],
				[-30, 16],
			],
		)
	);
}

/** All that a shop sells and has no room for: baskets, buckets, a basin with a flower, brooms. */
export function wares(site: Site): Markup {
	const [blue, red, straw] = ["#4f8fc0", "#d8583f", "#cf9c52"].map((color) => aloft(site, color)) as [
		string,
		string,
		string,
		string,
	];
	const basket = "M-236 96h150l-22 106q-52 26 -106 0z";
	const bucket = "M108 40h110l-16 116q-38 18 -78 0z";
	return (
		cords(site, [
			[-161, 30],
			[-20, 40],
			[163, -20],
			[60, 20],
			[236, 60],
		]) +
		// The brooms hang farther back.
		line("M60 0V190M236 20V150", aloft(site, "#a8774a"), 10) +
		solid("M46 150h28l26 132h-80zM224 116h24l24 120h-72z", straw) +
		line("M52 176l-14 98M60 176v100M68 176l14 98", dark(straw, 0.2), 4) +
		hanging(basket, straw) +
		line("M-232 96q70 -130 142 0M-228 124h134M-222 150h122M-216 176h110", dark(straw, 0.2), 9) +
		shape(ring(-161, 96, 76, 15), dark(straw, 0.3)) +
		hanging(bucket, blue) +
		line("M112 40q50 -116 102 0", dark(blue, 0.2), 6) +
		shape(ring(163, 40, 56, 12), dark(blue, 0.3)) +
		// The basin shows its inside.
		hanging(ring(-20, 160, 104, 98), red) +
		solid(ring(-20, 160, 92, 86), light(site.wall, 0.7)) +
		dots(light(red, 0.24), 46, [
			[-20, 128],
			[-50, 152],
			[-38, 186],
			[-2, 186],
			[10, 152],
		]) +
		disc(-20, 160, 17, aloft(site, "#efb640"))
	);
}

/** Glasses over a bar: they hang by their feet, and bottles stand on top. */
export function glasses(site: Site): Markup {
	const wood = aloft(site, "#8a5638");
	const glass = light(site.wall, 0.72);
	const tints = ["#4f8a64", "#a84a4a", "#cf963c", "#5a7fa8"].map((color) => aloft(site, color));
	const bottle = (x: number, high: number) =>
		`M${x - 21} 62v${-high}q0 -20 13 -28v-40h16v40q13 8 13 28v${high}z`;
	const hung = [-196, -132, -66, 0, 70, 134, 198];
	return (
		cords(
			site,
			[
				[-236, 60],
				[236, 60],
			],
			7,
		) +
		tints
			.map((color, i) =>
				solid(bottle(-186 + i * 50, 66 + ((i * 17) % 30)) + bottle(44 + i * 48, 60 + ((i * 23) % 36)), color),
			)
			.join("") +
		boxes(
			light(site.wall, 0.6),
			[-186, -86, 44, 140].map((x) => [x - 21, 22, 42, 24] as const),
		) +
		hanging("M-258 60H258V92H-258z", wood) +
		line("M-254 66H254", light(wood, 0.4), 6) +
		line(hung.map((x) => `M${x} 100v58M${x - 22} 100h44`).join(""), glass, 7) +
		solid(
			hung
				.map(
					(x, i) =>
						`M${x - 5} 156h10q26 22 ${i % 2 ? 22 : 28} 84h-${i % 2 ? 54 : 66}q2 -62 ${i % 2 ? 22 : 28} -84z`,
				)
				.join(""),
			glass,
		) +
		line(hung.map((x) => `M${x - 12} 184q-7 18 -8 40`).join(""), "#ffffff", 6)
	);
}

/** A rack with the good plates, and cups on its hooks. */
export function plateRack(site: Site): Markup {
	const wood = aloft(site, "#9a6440");
	const white = light(site.wall, 0.76);
	const blue = aloft(site, choice(site.variety, 78, ["#4f7fb8", "#c8604a", "#4f8f78"]), 0.72);
	const plates = [
		[-176, 64, 62],
		[-84, 58, 70],
		[12, 62, 64],
		[170, 66, 58],
	] as const;
	const cups = [-196, -112, -28, 56, 140, 208];
	const rings = (by: number) => plates.map(([x, y, size]) => ring(x, y, Math.round(size * by))).join("");
	return (
		line(`M-226 ${CEILING}V150M226 ${CEILING}V150`, wood, 15) +
		shadow(rings(1)) +
		plates.map(([x, y, size]) => solid(ring(x, y, size), white)).join("") +
		`<path d="${rings(0.84)}" fill="none" stroke="${blue}" stroke-width="8"/>` +
		shape(rings(0.3), light(blue, 0.3)) +
		// A pot stands between them.
		solid("M74 124q-24 -62 4 -84h44q26 22 2 84zM92 34q0 -14 10 -14t10 14z", blue) +
		line("M-244 96H244", light(wood, 0.2), 8) +
		hanging("M-252 122H252V148H-252z", wood) +
		line("M-248 126H248", light(wood, 0.4), 5) +
		line(cups.map((x) => `M${x} 148v26`).join(""), dark(wood, 0.3), 6) +
		line(cups.map((x) => `M${x + 26} 204q26 -4 20 20t-28 16`).join(""), dark(white, 0.08), 9) +
		[white, blue]
			.map((color, i) =>
				solid(
					cups
						.filter((_, k) => k % 2 === i)
						.map((x) => `M${x - 32} 184h64q2 66 -20 76h-24q-22 -10 -20 -76z`)
						.join(""),
					color,
				),
			)
			.join("")
	);
}
