import { fading, fadingFrom } from "../gradients";
import { dark, faint, light, line, type Markup, mix, shaded, shape } from "../shapes";
import { choice } from "../variety";
import { type Site, WIDTH } from "./place";
import { farAir, land, SHADE, woods } from "./terrain";
import { woodside } from "./woodside";

// What lies behind a place in the country. It rises high, in layers that grow paler and bluer, and differs from level to level.

/** Draws what stands at some places, each by its x, again and again across the view. */
function across<T extends readonly [x: number, ...more: number[]]>(
	{ width }: Site,
	list: readonly T[],
	draw: (one: T, x: number) => string,
	shift = 0,
) {
	let all = "";
	for (let from = (width % WIDTH) / 2 - WIDTH; from < width + WIDTH; from += WIDTH)
		for (const one of list) {
			const x = Math.round(from + one[0] + shift);
			if (x > -130 && x < width + 130) all += draw(one, x);
		}
	return all;
}

type Peak = readonly [x: number, high: number, half: number];

/** Steep rocks with round tops, as they stand along rivers in the south: far ones, then near ones. */
const ROCKS: readonly (readonly Peak[])[] = [
	[
		[120, 330, 100],
		[300, 430, 90],
		[420, 300, 90],
		[640, 390, 110],
		[800, 450, 100],
	],
	[
		[30, 290, 130],
		[560, 250, 110],
		[730, 320, 130],
	],
];

function rocks(site: Site, y: number, color: string): Markup {
	const air = farAir(site);
	return ROCKS.map((row, near) => {
		const tone = mix(color, air, near ? 0.42 : 0.72);
		/** Its outline, or that of the side that lies in the shade. */
		const draw = (shade: boolean) =>
			across(site, row, ([, high, half], x) => {
				const up = (share: number) => Math.round(high * share);
				const out = (share: number) => Math.round(half * share);
				const start = `M${x + out(shade ? 0.1 : -1)} ${shade ? y - high : y + 110}`;
				return shade
					? `${start}c${out(0.5)} 0 ${out(0.6)} ${up(0.5)} ${out(0.9)} ${high + 110}h${out(-0.9)}q${out(0.5)} ${-up(0.6)} 0 ${-high - 110}z`
					: `${start}c${out(0.3)} ${-up(0.7)} ${out(0.4)} ${-high - 110} ${half} ${-high - 110}s${out(0.8)} ${up(0.5)} ${half} ${high + 110}z`;
			});
		return (
			fadingFrom(
				y - 420,
				y + 20,
				[
					[0, tone],
					[1, light(mix(tone, air, 0.6), 0.4)],
				],
				(fill) => shape(draw(false), fill),
			) +
			fadingFrom(
				y - 420,
				y,
				[
					[0, SHADE, 0.22],
					[1, SHADE, 0],
				],
				(fill) => shape(draw(true), fill),
			)
		);
	}).join("");
}

/** Mountains, one range before the other: how high, how wide a mountain is, how much air lies before it. */
const RANGES = [
	[400, 520, 0.84],
	[290, 380, 0.62],
] as const;

function ranges(site: Site, y: number, color: string): Markup {
	const air = farAir(site);
	const start = choice(site.variety, 62, [0, 0.3, 0.6]);
	return RANGES.map(([high, wide, far], row) => {
		const tone = mix(mix(color, "#5f8fae", 0.3), air, far);
		let [crest, back] = ["", ""];
		for (let i = -1, x = -wide * (start + row * 0.4); x < site.width; x += wide, i++) {
			const top = y - high * (i % 2 ? 0.72 : 1);
			const at = (share: number, up: number) =>
				`${Math.round(x + wide * share)} ${Math.round(y - (y - top) * up)}`;
			crest += `L${at(0, 0.34)}L${at(0.16, 0.56)}L${at(0.24, 0.6)}L${at(0.42, 0.97)}Q${at(0.46, 1.03)} ${at(0.5, 0.96)}L${at(0.66, 0.66)}L${at(0.76, 0.6)}`;
			back += `M${at(0.46, 1)}L${at(0.66, 0.66)}L${at(0.76, 0.6)}L${at(1, 0.34)}V${y}L${at(0.7, 0.2)}L${at(0.6, 0.42)}L${at(0.5, 0.5)}L${at(0.52, 0.76)}z`;
		}
		return (
			fadingFrom(
				y - high,
				y,
				[
					[0, tone],
					[1, light(mix(tone, air, 0.6), 0.34)],
				],
				(fill) => shape(`M0 ${y + 110}${crest}V${y + 110}z`, fill),
			) +
			fadingFrom(
				y - high,
				y,
				[
					[0, SHADE, 0.24],
					[1, SHADE, 0],
				],
				(fill) => shape(back, fill),
			)
		);
	}).join("");
}

/** High hills with fields in steps on them, lit along each edge. */
function terraces(site: Site, y: number, color: string): Markup {
	const air = farAir(site);
	const [far, near] = [mix(color, air, 0.66), mix(mix(color, "#d8c878", 0.3), air, 0.24)];
	const side = choice(site.variety, 62, [-160, 60, 250]);
	let [body, steps] = ["", ""];
	for (let x = side - 900; x < site.width; x += 900) {
		body += `M${x - 60} ${y + 110}C${x + 150} ${y - 60} ${x + 240} ${y - 300} ${x + 400} ${y - 300}S${x + 700} ${y - 40} ${x + 900} ${y + 110}z`;
		for (let i = 1; i < 7; i++) {
			const [half, up] = [60 + i * 44, 300 - i * 38];
			steps += `M${x + 410 - half} ${y - up}q${half * 0.5} ${26 + i * 3} ${half} ${8 + i}t${half * 0.9} ${4 + i}`;
		}
	}
	return (
		land(site, y - 190, far, 120, 450) +
		fading(
			[
				[0, light(near, 0.2)],
				[1, mix(near, air, 0.3)],
			],
			(fill) => shape(body, fill),
		) +
		faint(0.4, `<g transform="translate(0 8)">${line(steps, shaded(near), 9)}</g>`) +
		faint(0.9, line(steps, light(near, 0.45), 6))
	);
}

/** Houses of a village on a slope: where, how far above its foot, how wide and high. */
const HOUSES = [
	[60, 70, 84, 70],
	[170, 104, 70, 62],
	[250, 60, 96, 76],
	[372, 110, 74, 60],
	[470, 150, 64, 110],
	[560, 90, 90, 70],
	[676, 128, 74, 64],
	[770, 66, 92, 76],
] as const;

function village(site: Site, y: number, color: string): Markup {
	const air = farAir(site);
	const walls = mix("#fff0dc", air, 0.16);
	const roofs = mix(choice(site.variety, 62, ["#c9654a", "#5f7f98", "#b98a4a"]), air, 0.2);
	const shift = choice(site.variety, 63, [0, 130, -120]);
	const each = (draw: (x: number, y: number, wide: number, high: number) => string) =>
		across(site, HOUSES, ([, up, wide, high], x) => draw(x, y - up, wide, high), shift);
	return (
		land(site, y - 230, mix(color, air, 0.72), 130, 450) +
		land(site, y - 110, mix(color, air, 0.4), 70, 450) +
		woods(site, y - 120, mix(mix(color, "#3f8f78", 0.42), air, 0.3), 1.1) +
		shape(
			each((x, low, wide, high) => `M${x} ${low}v${-high}h${wide}v${high + 40}h${-wide}z`),
			walls,
		) +
		shape(
			each(
				(x, low, wide, high) => `M${x + wide * 0.66} ${low + 40}v${-high - 40}h${wide * 0.34}v${high + 40}z`,
			),
			mix(walls, shaded(walls), 0.5),
		) +
		shape(
			each(
				(x, low, wide, high) =>
					`M${x - 9} ${low - high + 3}l${wide * 0.26} -34h${wide * 0.62}l${wide * 0.12 + 18} 34z`,
			),
			roofs,
		) +
		shape(
			each(
				(x, low, wide, high) =>
					`M${x + wide * 0.2} ${low - high + 20}h11v17h-11zM${x + wide * 0.42} ${low - high + 20}h11v17h-11z`,
			),
			site.dark ? "#FFE08A" : dark(roofs, 0.2),
		)
	);
}

/** Rolling hills, higher than the people, and woods before them. */
const hills = (site: Site, y: number, color: string): Markup =>
	land(site, y - 270, mix(color, farAir(site), 0.74), 150, 450) +
	land(site, y - 160, mix(color, farAir(site), 0.5), 110, 330);

const VIEWS = [rocks, ranges, terraces, village, hills];

/** So much higher lies what is seen over the edge of a wood. */
const OVER_WOODS = 70;

/** The view over open country. What comes next hides its feet at `y`. */
export function countryside(site: Site, y: number, color: string): Markup {
	const view = choice(site.variety, 61, VIEWS);
	return view === village
		? view(site, y, color)
		: view(site, y - OVER_WOODS, color) + woodside(site, y, color);
}

/** Land on the other side of the water, which ends in the sea: where each piece begins, how far it reaches and how high. */
const SHORES = [
	[
		[-60, 620, 190],
		[-40, 400, 120],
	],
	[
		[960, -560, 170],
		[940, -330, 250],
	],
	[
		[-60, 300, 110],
		[960, -430, 150],
	],
] as const;

/** What is seen over open water, at its far edge. */
export function shores(site: Site, y: number): Markup {
	const air = farAir(site);
	return choice(site.variety, 69, SHORES)
		.map(([from, reach, high], i) => {
			const x = reach > 0 ? from : site.width - WIDTH + from;
			const tone = mix("#6fa88f", air, i ? 0.5 : 0.72);
			return fadingFrom(
				y - high,
				y,
				[
					[0, tone],
					[1, light(mix(tone, air, 0.6), 0.3)],
				],
				(fill) =>
					shape(
						`M${x} ${y + 6}V${y - high}q${reach * 0.2} ${-high * 0.1} ${reach * 0.36} ${high * 0.3}t${reach * 0.3} ${high * 0.36}t${reach * 0.34} ${high * 0.44}z`,
						fill,
					),
			);
		})
		.join("");
}
