import { box, boxes, dark, light, line, type Markup, mix, shaded, shape } from "../shapes";
import { choice } from "../variety";
import { floorLight } from "./air";
import { painted } from "./painted";
import { FLOOR, HEIGHT, type Site } from "./place";
import { steps } from "./surfaces";

const perspective = (row: number, rows: number) =>
	Math.round(FLOOR + (HEIGHT - FLOOR) * (row / rows) ** 1.45);

export type FloorStyle =
	"boards" | "checks" | "plain" | "slabs" | "diamonds" | "flagstones" | "carpeted" | "rug";

/** The floor of a room, from the wall to the lower edge. Of several styles a place gets one. */
export const floor = (
	site: Site,
	style: FloorStyle | readonly [FloorStyle, ...FloorStyle[]] = "boards",
): Markup =>
	surface(site, typeof style === "string" ? style : bareUnder(site, choice(site.variety, 47, style))) +
	floorLight(site);

/** Where the scene has a rug of its own, none of the place lies under it. */
const bareUnder = ({ inFront }: Site, style: FloorStyle): FloorStyle =>
	style === "rug" && inFront.some(({ y, width, height }) => y > FLOOR && width > 250 && height < 0.35 * width)
		? "boards"
		: style;

function surface(site: Site, style: FloorStyle): Markup {
	const { width, floor: color } = site;
	const base = box(0, FLOOR, width, HEIGHT - FLOOR, color);
	if (style === "plain") return base;
	const seam = dark(color, 0.13);
	if (style === "rug") return surface(site, "boards") + rug(site);
	if (style === "carpeted") return base + pile(site);
	if (style === "diamonds") return base + diamonds(site);
	if (style === "flagstones") return base + flagstones(site);
	const rows = style === "boards" ? 8 : 7;
	if (style === "boards") {
		const at = (row: number) => perspective(row, rows);
		// Boards of three tints, each row shifted, with their grain.
		const boards = (tint: number) =>
			[0, ...upTo(rows)].flatMap((row) =>
				steps(-((row * 290) % 520), width, 340)
					.map(
						(x, i) =>
							[x, at(row), 340, at(row + 1) - at(row), (i * 2 + row * 3 + ((i * row) % 2)) % 5] as const,
					)
					.filter(([, , , , kind]) => kind === tint)
					.map(([x, y, wide, high]) => [x, y, wide, high] as const),
			);
		// In the foreground, where they are broad.
		const grain = upTo(rows - 2).flatMap((row) =>
			steps(-((row * 290) % 520), width, 340).map(
				(x, i) =>
					`M${x + 40 + ((i * 50 + row * 30) % 90)} ${Math.round((at(row) * 2 + at(row + 1)) / 3) + (i % 3) * 5}q90 -9 180 0`,
			),
		);
		return (
			base +
			boxes(light(color, 0.11), boards(1)) +
			boxes(light(color, 0.05), boards(3)) +
			boxes(dark(color, 0.06), boards(4)) +
			line(grain.join(""), dark(color, 0.09), 3) +
			boxes(
				seam,
				[0, ...upTo(rows)].flatMap((row) => [
					[0, at(row), width, 4] as const,
					...steps(340 - ((row * 290) % 520), width, 340).map(
						(x) => [x, at(row), 4, at(row + 1) - at(row)] as const,
					),
				]),
			)
		);
	}
	const x = (column: number, y: number) => across(site, column, y);
	const columns = columnsOf(site);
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
			if (!isSeen(site, x(column, top), x(column + 1, top))) continue;
			checks += `M${x(column, top)} ${top}H${x(column + 1, top)}L${x(column + 1, low)} ${low}H${x(column, low)}z`;
		}
	return base + shape(checks, light(color, 0.4)) + box(0, FLOOR, width, 10, dark(color, 0.14));
}

/** Where a line that runs away from the eye is at that height, counted in tiles from the middle. */
const across = ({ width }: Site, column: number, y: number) =>
	Math.round(width / 2 + column * 120 * (1 + (y - FLOOR) / 520));

/** Whether any of a tile lies in the picture. */
const isSeen = ({ width }: Site, left: number, right: number) => right > 0 && left < width;

const columnsOf = ({ width }: Site) => Math.ceil(width / 240) + 1;

/** Tiles that stand on their corners, with a small dark one between four of them. */
function diamonds(site: Site): Markup {
	const { floor: color } = site;
	const rows = 6;
	const columns = columnsOf(site);
	let [tiles, corners] = ["", ""];
	for (let row = 0; row < rows; row++)
		for (let column = -columns; column <= columns; column++) {
			const [top, low] = [perspective(row, rows), perspective(row + 1, rows)];
			const middle = Math.round(top * 0.55 + low * 0.45);
			const [left, at, right] = [column - 0.5, column, column + 0.5].map((one) => across(site, one, middle));
			if (!isSeen(site, left, right)) continue;
			const isTile = (row + column) % 2 === 0;
			// Far away the small ones can't be seen.
			if (!isTile && !row) continue;
			const share = isTile ? 1 : 0.13;
			const [wide, up, down] = [right - at, middle - top, low - middle].map((one) => Math.round(one * share));
			const tile = `M${at} ${middle - up}l${wide} ${up}l-${wide} ${down}l-${wide}-${down}z`;
			if (isTile) tiles += tile;
			else corners += tile;
		}
	return shape(tiles, light(color, 0.34)) + shape(corners, dark(color, 0.3));
}

/** Stones of several tints, each row shifted. */
function flagstones(site: Site): Markup {
	const { floor: color } = site;
	const rows = 5;
	const columns = columnsOf(site);
	const stones = ["", "", ""];
	for (let row = 0; row < rows; row++)
		for (let column = -columns; column < columns; column++) {
			const [top, low] = [perspective(row, rows) + 3, perspective(row + 1, rows) - 3];
			const [from, to] = [column * 1.3 + (row % 2) * 0.6, column * 1.3 + 1.3 + (row % 2) * 0.6];
			if (!isSeen(site, across(site, from, low), across(site, to, low))) continue;
			stones[Math.abs(column * 5 + row * 7) % 3] +=
				`M${across(site, from, top) + 4} ${top}H${across(site, to, top) - 4}L${across(site, to, low) - 4} ${low}H${across(site, from, low) + 4}z`;
		}
	const tints = [light(color, 0.1), light(color, 0.2), light(color, 0.3)];
	return stones.map((some, i) => shape(some, tints[i] ?? color)).join("");
}

/** What a carpet from wall to wall looks like: soft, with short strokes that grow towards the eye. */
const pile = ({ width, floor: color }: Site): Markup =>
	[0, ...upTo(9)]
		.map((row) => {
			const y = perspective(row + 0.5, 9);
			const size = 5 + row * 1.5;
			return `<path d="M${(row % 2) * 30 - 40} ${y}H${width}" stroke="${row % 3 ? dark(color, 0.09) : light(color, 0.22)}" stroke-width="${size}" stroke-linecap="round" stroke-dasharray="${12 + row * 4} ${48 + row * 7}"/>`;
		})
		.join("");

/** A large quiet rug, on which people stand. */
function rug(site: Site): Markup {
	const color = mix(painted(site), site.floor, 0.35);
	const [top, low] = [FLOOR + 66, FLOOR + 330];
	const piece = (inset: number, fill: string) => {
		const [from, to] = [top + inset * 0.5, low - inset];
		const x = (side: number, y: number) =>
			Math.round(site.width / 2 + side * (300 + (y - top) * 0.34 - inset));
		return shape(`M${x(-1, from)} ${from}H${x(1, from)}L${x(1, to)} ${to}H${x(-1, to)}z`, fill);
	};
	return (
		piece(-7, dark(site.floor, 0.3)) +
		piece(0, light(color, 0.5)) +
		piece(16, color) +
		piece(34, light(color, 0.34)) +
		piece(42, mix(color, shaded(color), 0.3))
	);
}

const upTo = (rows: number) => Array.from({ length: rows - 1 }, (_, i) => i + 1);
