import { fading, glow } from "../gradients";
import {
	box,
	boxes,
	dark,
	disc,
	faint,
	light,
	line,
	type Markup,
	mix,
	shaded,
	shape,
	times,
} from "../shapes";
import { ceiling, floorLight, sunbeams, wallShade } from "./air";
import { FLOOR, HEIGHT, type Site } from "./place";

const steps = (from: number, to: number, step: number) =>
	Array.from({ length: Math.max(0, Math.ceil((to - from) / step)) }, (_, i) => from + i * step);

export type WallStyle = "plain" | "stripes" | "dots" | "tiles" | "diamonds" | "panels" | "bricks" | "planks";

/** A wall from the top of the picture down to the floor, with its skirting. */
export function wall(site: Site, style: WallStyle = "stripes", skirting = dark(site.floor, 0.35)): Markup {
	const { width, wall: color } = site;
	const base = box(0, 0, width, FLOOR + 4, color);
	const pale = light(color, 0.35);
	const deep = dark(color, 0.06);
	const patterns: Record<WallStyle, () => Markup> = {
		plain: () => "",
		stripes: () =>
			boxes(
				pale,
				steps(4, width, 61).map((x, i) => [x, 0, i % 2 ? 26 : 34, FLOOR]),
			),
		dots: () => {
			const d = steps(60, FLOOR - 20, 90)
				.map((y, r) =>
					steps(r % 2 ? 70 : 25, width, 90)
						.map((x) => `M${x} ${y}h.1`)
						.join(""),
				)
				.join("");
			return line(d, pale, 20);
		},
		tiles: () =>
			boxes(pale, [
				...steps(0, width, 75).map((x) => [x, 0, 5, FLOOR] as const),
				...steps(50, FLOOR, 75).map((y) => [0, y, width, 5] as const),
			]),
		diamonds: () =>
			shape(
				steps(-30, FLOOR - 60, 120)
					.map((y) =>
						steps(15, width, 110)
							.map((x) => `M${x} ${y}l26 40l-26 40l-26 -40z`)
							.join(""),
					)
					.join(""),
				pale,
			),
		panels: () =>
			box(0, 690, width, FLOOR - 690, deep) +
			box(0, 678, width, 18, dark(color, 0.16), 4) +
			boxes(
				pale,
				steps(18, width, 150).map((x) => [x, 724, 114, 200]),
			),
		bricks: () =>
			boxes(
				deep,
				steps(0, FLOOR, 46).flatMap((y, r) =>
					steps(r % 2 ? -60 : 0, width, 120)
						.filter((_, i) => (i + r * 2) % 5 < 3)
						.map((x) => [x + 3, y + 3, 114, 40] as const),
				),
			),
		planks: () =>
			boxes(
				deep,
				steps(70, width, 76).map((x) => [x, 0, 6, FLOOR]),
			) +
			boxes(
				pale,
				steps(0, width, 152).map((x) => [x, 0, 70, FLOOR]),
			),
	};
	return (
		base +
		patterns[style]() +
		wallShade(site) +
		(style === "plain" ? "" : sunbeams(site)) +
		(site.indoors ? ceiling(site) : "") +
		box(0, FLOOR - 20, width, 24, skirting) +
		box(0, FLOOR - 20, width, 5, light(skirting, 0.25))
	);
}

const perspective = (row: number, rows: number) =>
	Math.round(FLOOR + (HEIGHT - FLOOR) * (row / rows) ** 1.45);

export type FloorStyle = "boards" | "checks" | "plain" | "slabs";

/** The floor of a room, from the wall to the lower edge. */
export const floor = (site: Site, style: FloorStyle = "boards"): Markup =>
	surface(site, style) + floorLight(site);

function surface(site: Site, style: FloorStyle): Markup {
	const { width, floor: color } = site;
	const base = box(0, FLOOR, width, HEIGHT - FLOOR, color);
	if (style === "plain") return base;
	const seam = dark(color, 0.13);
	const rows = style === "boards" ? 8 : 7;
	if (style === "boards") {
		const boards = [0, ...upTo(rows)].flatMap((row) => {
			const [top, low] = [perspective(row, rows), perspective(row + 1, rows)];
			return steps((row * 290) % 500, width, 900).map((x) => [x, top, 340, low - top] as const);
		});
		return (
			base +
			boxes(light(color, 0.09), boards) +
			boxes(
				seam,
				upTo(rows).map((row) => [0, perspective(row, rows), width, 4]),
			)
		);
	}
	const x = (column: number, y: number) => Math.round(width / 2 + column * 120 * (1 + (y - FLOOR) / 520));
	const columns = Math.ceil(width / 240) + 1;
	if (style === "slabs")
		return (
			base +
			boxes(
				seam,
				upTo(rows).map((row) => [0, perspective(row, rows), width, 4]),
			) +
			line(
				steps(-columns, columns + 1, 1)
					.map((column) => `M${x(column, FLOOR)} ${FLOOR + 8}L${x(column, HEIGHT)} ${HEIGHT}`)
					.join(""),
				seam,
				4,
			)
		);
	let checks = "";
	for (let row = 0; row < rows; row++)
		for (let column = -columns; column < columns; column++) {
			if ((row + column) % 2) continue;
			const [top, low] = [perspective(row, rows), perspective(row + 1, rows)];
			checks += `M${x(column, top)} ${top}H${x(column + 1, top)}L${x(column + 1, low)} ${low}H${x(column, low)}z`;
		}
	return base + shape(checks, light(color, 0.4)) + box(0, FLOOR, width, 10, dark(color, 0.14));
}

const upTo = (rows: number) => Array.from({ length: rows - 1 }, (_, i) => i + 1);

/** The sky behind a place in the open, with sun or moon, clouds or stars. */
export function sky(site: Site, low = FLOOR): Markup {
	const { width, time, sky: hue, random, lowSky } = site;
	const air = fading(
		[
			[0, hue.top],
			[0.85, hue.low],
		],
		(fill) => box(0, 0, width, low + 40, fill),
	);
	const [x, y] = [width - 240, 420 + lowSky];
	const sun =
		glow(x, y, 300, 300, mix(hue.light, hue.cloud, 0.6).toUpperCase(), 0.6) +
		disc(x, y, 66, hue.light) +
		(time === "night" ? disc(x - 22, y - 16, 12, "#F0DFA0") + disc(x + 20, y + 20, 17, "#F0DFA0") : "");
	const stars =
		time === "night"
			? line(
					times(
						Math.round(width / 26),
						() => `M${Math.round(random() * width)} ${Math.round(random() * low * 0.8)}h.1`,
					),
					"#FFF6D0",
					6,
				)
			: "";
	const puff = (cx: number, cy: number, size: number) =>
		`M${Math.round(cx - size)} ${Math.round(cy)}a${size * 0.3} ${size * 0.3} 0 0 1 ${size * 0.3} ${-size * 0.32}a${size * 0.42} ${size * 0.42} 0 0 1 ${size * 0.78} ${-size * 0.12}a${size * 0.34} ${size * 0.34} 0 0 1 ${size * 0.6} ${size * 0.18}a${size * 0.2} ${size * 0.2} 0 0 1 0 ${size * 0.26}z`;
	const count = Math.round(width / 300);
	const near = times(count, (i) =>
		puff(
			150 + i * 310 + random() * 60,
			350 + lowSky + ((i * 2) % 3) * 110 + random() * 50,
			80 + Math.round(random() * 4) * 10,
		),
	);
	const far = times(count - 1, (i) =>
		puff(190 + i * 420, low * 0.62 + ((i * 2) % 3) * 40, 150 + (i % 2) * 50),
	);
	const high = times(count - 1, (i) => puff(290 + i * 420, 100 + (i % 2) * 110, 150 - (i % 2) * 50));
	const seen = time === "night" ? 0.5 : 0.92;
	return (
		air + stars + sun + faint(seen * 0.45, shape(far + high, hue.cloud)) + faint(seen, shape(near, hue.cloud))
	);
}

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
