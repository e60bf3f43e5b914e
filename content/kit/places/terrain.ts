import { fading } from "../gradients";
import { box, boxes, dark, disc, light, line, type Markup, mix, shaded, shape, times } from "../shapes";
import { HEIGHT, type Site } from "./place";

const steps = (from: number, to: number, step: number) =>
	Array.from({ length: Math.max(0, Math.ceil((to - from) / step)) }, (_, i) => from + i * step);

/** Rolling land from its crest down to the lower edge. */
export function land(site: Site, y: number, color: string, swing = 40, stretch = 300): Markup {
	let d = `M0 ${y}`;
	const shift = site.random() < 0.5 ? -1 : 1;
	for (let x = 0, i = 0; x < site.width; x += stretch, i++)
		d += `q${stretch / 2} ${(i % 2 ? swing : -swing) * shift} ${stretch} 0`;
	return fading(
		[
			[0, light(color, 0.3)],
			[0.35, color],
			[1, mix(color, shaded(color), 0.5)],
		],
		(fill) => shape(`${d}V${HEIGHT}H0z`, fill),
	);
}

/** Peaks with snow on them. */
export function peaks(site: Site, y: number, high: number, color: string, snow = "#ffffff"): Markup {
	return times(Math.ceil(site.width / 260) + 1, (i) => {
		const x = i * 260 - 20;
		const top = y - high * (0.62 + ((i * 3 + site.seed) % 4) * 0.13);
		const tall = y - top;
		return (
			shape(
				`M${x - 240} ${y}L${x - 14} ${top + 12}Q${x} ${top - 6} ${x + 14} ${top + 12}L${x + 240} ${y}z`,
				color,
			) +
			shape(
				`M${x} ${top}Q${x + 8} ${top} ${x + 14} ${top + 12}L${x + 240} ${y}H${x + 60}L${x + 24} ${top + tall * 0.5}z`,
				dark(color, 0.12),
			) +
			shape(
				`M${x - 14} ${top + 12}Q${x} ${top - 6} ${x + 14} ${top + 12}L${x + 62} ${top + tall * 0.25}l-28 -12l-26 26l-30 -24l-38 14z`,
				snow,
			)
		);
	});
}

/** Open water from a shore line down, with glints. */
export function water(site: Site, y: number, color = "#6fc4e6", low = HEIGHT): Markup {
	const glints = times(Math.round((site.width * (low - y)) / 30000), () => {
		const x = Math.round(site.random() * site.width);
		const high = Math.round(y + 24 + site.random() * (low - y - 40));
		return `M${x} ${high}q16 -11 32 0t32 0`;
	});
	return (
		fading(
			[
				[0, color],
				[1, mix(color, shaded(color), 0.5)],
			],
			(fill) => box(0, y, site.width, low - y, fill),
		) +
		box(0, y, site.width, 10, light(color, 0.4)) +
		line(glints, light(color, 0.5), 6)
	);
}

/** Blades of grass, small flowers or pebbles, strewn over the ground. */
export function strewn(
	site: Site,
	from: number,
	color: string,
	kind: "grass" | "flowers" | "pebbles" = "grass",
	dense = 1,
): Markup {
	const spot = () =>
		[Math.round(site.random() * site.width), Math.round(from + site.random() * (HEIGHT - from))] as const;
	const count = Math.round((site.width / 45) * dense);
	if (kind === "grass")
		return line(
			times(count, () => {
				const [x, y] = spot();
				return `M${x - 10} ${y - 12}l6 12l5 -18l5 18l8 -12`;
			}),
			color,
			5,
		);
	if (kind === "pebbles")
		return line(
			times(count, () => {
				const [x, y] = spot();
				return `M${x} ${y}h14`;
			}),
			color,
			11,
		);
	return times(Math.round(count / 2), () => {
		const [x, y] = spot();
		return disc(x, y, 9, color) + disc(x, y, 4, "#fff3b0");
	});
}

/** Roofs and towers far away, with higher and paler ones behind them. */
export function skyline(site: Site, y: number, color: string): Markup {
	const { random, width } = site;
	const behind = steps(-30, width, 108).map((x, i) => {
		// No higher than the sun.
		const top = 510 + ((i * 5 + site.seed) % 4) * 45;
		return [x, top, 84, y - top] as const;
	});
	const houses: [number, number, number, number][] = [];
	let eyes = "";
	for (let x = -10; x < width; ) {
		const wide = 70 + Math.round(random() * 60);
		const tall = 130 + Math.round(random() * 240);
		houses.push([x, y - tall, wide - 8, tall + 4]);
		const rows = Math.ceil(tall / 48 - 1);
		for (const eye of [x + 21, x + wide - 31]) eyes += `M${eye} ${y - tall + 18}v${rows * 46 - 26}`;
		x += wide;
	}
	return (
		boxes(mix(color, site.sky.low.toLowerCase(), 0.6), behind) +
		boxes(color, houses) +
		`<path d="${eyes}" stroke="${site.dark ? "#FFE08A" : light(color, 0.4)}" stroke-width="14" stroke-dasharray="20 26"/>`
	);
}

/** A road from left to right with its kerbs and a broken line. */
export function road(site: Site, y: number, high: number, color = "#8b8fa0"): Markup {
	return (
		box(0, y - 16, site.width, 20, "#e9e2d8") +
		box(0, y, site.width, high, color) +
		boxes(
			"#fff6dc",
			steps(20, site.width, 150).map((x) => [x, y + high / 2 - 7, 84, 14]),
		) +
		box(0, y + high, site.width, 20, "#f0e9df") +
		box(0, y + high + 16, site.width, 8, "#cfc4b6")
	);
}
