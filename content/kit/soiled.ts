import type { Picture } from "../../engine";
import {
	at,
	dark,
	disc,
	drawing,
	faint,
	light,
	like,
	line,
	type Markup,
	markup,
	randomFrom,
	recolored,
	shape,
	times,
} from "./shapes";
import { toned } from "./toned";

/** Places all over a picture, the same on every run. */
function spread(
	{ width, height }: Picture,
	count: number,
	draw: (x: number, y: number, i: number) => string,
): string {
	const random = randomFrom(count);
	return times(count, (i) => draw(width * (0.14 + 0.72 * random()), height * (0.42 + 0.42 * random()), i));
}

/** What sticks to a thing ends where the thing does. */
function within(source: Picture, name: string, dirt: Markup): Markup {
	const id = `${name}${source.name}${source.width}`.replace(/\W/g, "");
	const whole = recolored(markup(source), () => "#ffffff");
	return `<mask id="${id}">${whole}</mask><g mask="url(#${id})">${dirt}</g>`;
}

/** The same thing with old grease on it, which drips. */
export const greasy = (source: Picture): Picture =>
	drawing(
		like(source, `greasy ${source.name}`),
		source.width,
		source.height,
		() =>
			markup(source) +
			within(
				source,
				"grease",
				spread(source, 7, (x, y, i) => {
					// A small thing has small spots.
					const size = Math.min(1, source.width / 180);
					const spot = (10 + (i % 3) * 4) * size;
					// What drips ends where the thing does.
					const end = source.height - 5 * size;
					const high = Math.min(y, end - spot);
					const low = Math.min(high + (44 + (i % 3) * 22) * size, end);
					return (
						faint(0.4, disc(x, high - 3 * size, spot * 1.25, "#b98d2a")) +
						// It runs down, and gathers in a drop.
						shape(
							`M${x - spot} ${high}Q${x - spot} ${high - spot} ${x} ${high - spot * 0.9}T${x + spot} ${high}Q${x + spot * 0.5} ${high + spot * 0.5} ${x + 5 * size} ${low - 6 * size}A${6 * size} ${6 * size} 0 0 1 ${x - 5 * size} ${low - 6 * size}Q${x - spot * 0.5} ${high + spot * 0.5} ${x - spot} ${high}z`,
							"#a07a22",
						) +
						line(
							`M${x - spot * 0.5} ${high - spot * 0.2}Q${x - spot * 0.3} ${high - spot * 0.6} ${x + spot * 0.1} ${high - spot * 0.6}`,
							"#e0c05e",
							4 * size,
						)
					);
				}),
			),
	);

/** The same thing under foam. */
export const lathered = (source: Picture): Picture =>
	drawing(
		like(source, `lathered ${source.name}`),
		source.width,
		source.height,
		() =>
			markup(source) +
			spread(
				source,
				18,
				(x, y, i) =>
					disc(x, y, 17 + (i % 3) * 6, "#d6eefb") + disc(x - 2, y - 3, 13 + (i % 3) * 6, "#ffffff"),
			),
	);

/** A flat splash of something dirty: ragged, thinner at its edge, with some drops beside it. */
export function splash(x: number, y: number, size: number, color: string): Markup {
	const random = randomFrom(Math.round(x * 3 + y));
	const corners = 11;
	const reach = Array.from({ length: corners }, () => 0.66 + 0.52 * random());
	const corner = (i: number, far: number) => {
		const angle = (2 * Math.PI * i) / corners;
		const r = size * far * reach[i % corners];
		return [Math.round(x + r * Math.cos(angle)), Math.round(y + 0.74 * r * Math.sin(angle))] as const;
	};
	const blot = (far: number) => {
		const middle = (i: number) => {
			const [[ax, ay], [bx, by]] = [corner(i, far), corner(i + 1, far)];
			return `${Math.round((ax + bx) / 2)} ${Math.round((ay + by) / 2)}`;
		};
		const round = times(corners, (i) => `Q${corner(i + 1, far).join(" ")} ${middle(i + 1)}`);
		return shape(`M${middle(0)}${round}z`, color);
	};
	const drops = times(3, (i) => {
		const [dropX, dropY] = corner(i * 4 + 1, 1.75);
		return disc(dropX, dropY, Math.round(size * (0.06 + 0.05 * random())), color);
	});
	return faint(0.55, blot(1.12) + drops) + blot(0.86);
}

/** Spots of mud, the largest first, to be worn on the chest. */
export const mud = (spots = 4): Picture =>
	drawing(`mud ${spots}`, 120, 120, () =>
		[
			[80, 50, 20],
			[40, 46, 15],
			[42, 90, 13],
			[92, 96, 10],
		]
			.slice(0, spots)
			.map(([x, y, size]) => splash(x, y, size * 1.35, "#7a5a35"))
			.join(""),
	);

const MOULD = "#7d8f4a";

/** The same food after far too long: it has lost its colour, and moulds grow on it. */
export const mouldy = (source: Picture): Picture =>
	drawing(
		like(source, `mouldy ${source.name}`),
		source.width,
		source.height,
		() =>
			markup(toned(source, MOULD, 0.3)) +
			spread(source, 7, (x, y, i) => {
				const size = source.width * (0.05 + (i % 3) * 0.025);
				return disc(x, y, size, i % 2 ? "#5c8f45" : "#7fae5a") + disc(x, y, size * 0.45, "#c9dba0");
			}),
	);

/** Mud that has caked: lumps with round edges that run into each other, with some light on them. */
export function caked(
	places: readonly (readonly [x: number, y: number, size: number])[],
	color: string,
): Markup {
	const random = randomFrom(places.length);
	const edges = 8;
	const lumps = places.map(([x, y, size]) => {
		const corners = Array.from({ length: edges }, (_, i) => {
			const [angle, far] = [(2 * Math.PI * i) / edges, size * (0.8 + 0.36 * random())];
			return `${Math.round(x + 1.2 * far * Math.cos(angle))} ${Math.round(y + 0.84 * far * Math.sin(angle))}`;
		});
		const round = Math.round(size * 0.48);
		return `M${corners[edges - 1]}${corners.map((corner) => `A${round} ${round} 0 0 1 ${corner}`).join("")}`;
	});
	const gleams = places.map(
		([x, y, size]) =>
			`M${Math.round(x - size * 0.5)} ${Math.round(y - size * 0.4)}h${Math.round(size * 0.5)}`,
	);
	return (
		faint(0.5, at(3, 7, shape(lumps.join(""), dark(color, 0.6)))) +
		shape(lumps.join(""), color) +
		line(gleams.join(""), light(color, 0.14), 10)
	);
}
