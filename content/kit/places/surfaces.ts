import { box, boxes, dark, light, line, type Markup, shape } from "../shapes";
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
