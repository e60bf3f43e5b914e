/*
 * Draws a house from the front in one of four styles, as SVG markup. Most measures are shares of
 * the width and height, rounded to whole units, so the same code serves small and large houses.
 * The house joins windows, courses of brick or boards and a door through local helpers that use
 * its measures. The block and the Chinese house return early; the cottage and the farm go on to a
 * gabled roof. Later parts are painted over earlier ones, so the order wall, front, roof, eaves
 * has to stay.
 */
import type { Picture } from "../../../engine/assets/picture";
import { aslant, fading } from "../gradients";
import { underEdge } from "../joinery";
import { GLOW } from "../light";
import { oldRoof } from "../oldRoof";
import {
	again,
	box,
	boxes,
	dark,
	dim,
	disc,
	dots,
	drawing,
	light,
	line,
	type Markup,
	shape,
} from "../shapes";
import type { Make } from "./make";

const whole = Math.round;

/** Boards or courses of brick across a wall, as the dashes of one broad line. */
const courses = (
	x: number,
	top: number,
	width: number,
	bottom: number,
	step: number,
	color: string,
): Markup =>
	`<path d="M${whole(x + width / 2)} ${whole(top)}V${whole(bottom)}" stroke="${color}" stroke-width="${whole(width)}" stroke-dasharray="3 ${Math.max(9, whole(step)) - 3}" opacity=".55"/>`;

/** A window with its frame, its sill, its bar and the sky in its pane. */
function windowAt(
	x: number,
	y: number,
	w: number,
	h: number,
	wall: string,
	pane: string,
	lit: boolean,
): Markup {
	// Places a piece by its distance from the pane's upper left corner, and rounds only after
	// adding.
	const part = (dx: number, dy: number, wide: number, high: number, fill: string) =>
		box(whole(x + dx), whole(y + dy), whole(wide), whole(high), fill);
	// The shade comes first and goes 4 units beyond the white frame at the right, so the window
	// stands out from the wall. A lit pane has no slanting gleam.
	return (
		part(-2, 2, w + 11, h + 14, dark(wall, 0.24)) +
		part(-5, -5, w + 10, h + 10, "#ffffff") +
		part(0, 0, w, h, pane) +
		(lit
			? ""
			: shape(
					`M${whole(x)} ${whole(y + h * 0.7)}l${whole(w * 0.7)} ${-whole(h * 0.7)}h${whole(w * 0.3)}L${whole(x)} ${whole(y + h)}z`,
					light(pane, 0.4),
				)) +
		part(w / 2 - 2, 0, 4, h, "#ffffff") +
		part(-8, h + 3, w + 16, 6, light(wall, 0.5))
	);
}

/** A kennel-sized or full-sized house, seen from the front. */
export function house(
	options: Make & {
		/**
		 * Also tints the door, the barn door and the flower boxes; a block takes nothing from it.
		 */
		roof?: string;
		style?: "cottage" | "block" | "farm" | "chinese";
		/**
		 * Counts for a block only, and has to be at least 1, since the height is divided by it.
		 */
		floors?: number;
		/**
		 * Puts the glow in the panes, whatever panes says.
		 */
		lit?: boolean;
		/** What is seen in the windows: the sky, or a dark room. */
		panes?: string;
	} = {},
): Picture {
	// Read before the other options, because the defaults for height and roof depend on it.
	const { style = "cottage" } = options;
	const {
		width = 300,
		height = style === "block" ? 460 : 300,
		color = "#ffe6c4",
		roof = style === "chinese" ? "#6f7f8c" : "#ec7f5c",
		floors = 4,
		lit = false,
		panes = "#a9dcf2",
	} = options;
	const pane = lit ? GLOW : panes;
	const frontLight = [
		[0, light(color, 0.3)],
		[0.5, color],
		[1, dim(color)],
	] as const;
	return drawing("house", width, height, () => {
		const middle = whole(width / 2);
		/** A door in its frame, with a field and a step before it. */
		const doorOf = (wide: number, high: number, tint: string) => {
			// The door stands on the lower edge of the picture, so its top is the height less its
			// own.
			const [w, h, top] = [whole(wide), whole(high), height - whole(high)];
			const x = middle - whole(w / 2);
			return (
				shape(
					`M${x - 5} ${height}V${top}q${whole(w / 2) + 5} -12 ${w + 10} 0V${height}z`,
					light(color, 0.6),
				) +
				shape(`M${x} ${height}V${top + 5}q${whole(w / 2)} -10 ${w} 0V${height}z`, tint) +
				boxes(dark(tint, 0.22), [
					[x + whole(w * 0.18), top + whole(h * 0.14), whole(w * 0.64), whole(h * 0.3)],
					[x + whole(w * 0.18), top + whole(h * 0.54), whole(w * 0.64), whole(h * 0.3)],
				]) +
				disc(x + whole(w * 0.84), top + whole(h * 0.52), Math.max(2, whole(w * 0.07)), "#f7c548") +
				box(x - 9, height - 7, w + 18, 7, dark(color, 0.34), 3)
			);
		};
		if (style === "block") {
			// The 90 units are kept for the top and the door. At a height of 460 with 4 floors a
			// step is 92.5, and the rows move down by 93, 185 and 278; the last ends near 374,
			// above the door's top at 394.
			const step = (height - 90) / floors;
			return (
				aslant(frontLight, (fill) => box(0, 12, width, height - 12, fill, 6)) +
				courses(0, 38 + step * 0.8, width, height, step, dark(color, 0.3)) +
				box(width - 22, 12, 22, height - 12, dim(color)) +
				underEdge(0, 20, width, 22) +
				box(0, 0, width, 20, dark(color, 0.2), 5) +
				box(0, 0, width, 6, light(color, 0.4), 3) +
				again(
					again(
						windowAt(width * 0.13, 44, width * 0.17, step * 0.56, color, pane, lit),
						[1, 2].map((i) => [whole(i * width * 0.29), 0]),
					),
					Array.from({ length: floors - 1 }, (_, i) => [0, whole((i + 1) * step)]),
				) +
				doorOf(width * 0.15, 66, dark(color, 0.5))
			);
		}
		const eaves = whole(height * 0.44);
		const room = height - eaves;
		const [left, wide] = [whole(width * 0.08), whole(width * 0.84)];
		// The wall begins 10 above the eaves, where roof and eaves are painted over it later, so
		// no gap shows between them.
		const wall =
			aslant(frontLight, (fill) => box(left, eaves - 10, wide, room + 10, fill, 4)) +
			courses(left, eaves, wide, height - 16, room / 9, dark(color, 0.14)) +
			// What the roof throws on the wall.
			fading(
				[
					[0.2, "#4a2412", 0.34],
					[1, "#4a2412", 0],
				],
				(fill) => box(left, eaves - 6, wide, whole(room * 0.26), fill),
			) +
			box(left, height - 16, wide, 16, dark(color, 0.24));
		const [paneWide, paneHigh, paneTop] = [width * 0.16, room * 0.28, eaves + room * 0.24];
		/** Flowers under a window of a house that is near. */
		const flowers = () => {
			// Six heads need five steps. At a width of 500 the box goes from 72 to 168 and the
			// heads from 78 to 162, 6 units in from both ends.
			const [from, under, step] = [
				whole(width * 0.16) - 8,
				whole(paneTop + paneHigh + 9),
				(paneWide + 4) / 5,
			];
			const heads = Array.from(
				{ length: 6 },
				(_, i) => [whole(from + 6 + i * step), under - (i % 2) * 7] as const,
			);
			return (
				dots("#7fb870", 19, heads) +
				dots("#ff9a8f", 9, heads) +
				box(from, under, whole(paneWide) + 16, 17, dark(roof, 0.34), 3)
			);
		};
		// The flowers are inside the repeated part, so both windows get them. The shift of 0.52
		// puts the second window at 0.68 to 0.84 of the width, as far from its side as the first.
		// The smaller of two widths keeps the door slender in a wide, low house: 60 rather than 72
		// at 300 by 300.
		const front = () =>
			again(
				windowAt(width * 0.16, paneTop, paneWide, paneHigh, color, pane, lit) +
					(width > 400 && style === "cottage" ? flowers() : ""),
				[[whole(width * 0.52), 0]],
			) + doorOf(Math.min(width * 0.24, room * 0.36), room * 0.62, dark(roof, 0.2));
		if (style === "chinese")
			return wall + front() + oldRoof(middle, eaves - 12, middle, eaves - 12 - whole(height * 0.11), roof);
		const slope =
			style === "farm"
				? `M0 ${eaves}L${whole(width * 0.16)} ${whole(height * 0.14)}L${middle} 0L${whole(width * 0.84)} ${whole(height * 0.14)}L${width} ${eaves}z`
				: `M0 ${eaves}L${middle} 0L${width} ${eaves}z`;
		/** Rows of tiles, as wide as the roof is there. */
		const rows = [0.28, 0.46, 0.64, 0.82].map((down) => {
			// A plain gable widens evenly from its ridge, so at 0.46 of the way down half a row is
			// 150 * 0.46 - 8 = 61 for a width of 300. The farm's roof is broad sooner, hence its
			// own formula. The 8 keeps the rows off the slanting edge.
			const half = whole((width / 2) * (style === "farm" ? 0.36 + 0.6 * down : down) - 8);
			return `M${middle - half} ${whole(eaves * down)}h${2 * half}`;
		});
		const tile = whole(Math.max(12, width * 0.05));
		// The chimney is painted before the slope, which hides its foot: it goes down to 0.64 of
		// the eaves, and the roof at its outer side begins at about 0.62.
		const [x, y, thick] = [whole(width * 0.7), whole(eaves * 0.14), whole(width * 0.11)];
		const top =
			(style === "farm"
				? ""
				: box(x, y, thick, whole(eaves * 0.5), dark(color, 0.26)) +
					box(x + whole(thick * 0.6), y, whole(thick * 0.4), whole(eaves * 0.5), dark(color, 0.4)) +
					box(x - 4, y, thick + 8, whole(eaves * 0.06), dark(color, 0.5), 3)) +
			aslant(
				[
					[0.1, light(roof, 0.3)],
					[0.5, roof],
					[1, dim(dim(roof))],
				],
				(fill) => shape(slope, fill),
			) +
			`<path d="${rows.join("")}" stroke="${dim(dim(roof))}" stroke-width="${Math.max(2, whole(width * 0.01))}" stroke-dasharray="${tile} ${whole(tile / 4)}" opacity=".45"/>`;
		// Its size is fixed, so a farm lower than about 222 would have a wall too low for its 124
		// units.
		const barnDoor = () =>
			box(middle - 52, height - 124, 104, 124, "#ffffff", 4) +
			box(middle - 44, height - 116, 88, 116, roof) +
			boxes(
				dark(roof, 0.16),
				[-22, 0, 22].map((dx) => [middle + dx - 1, height - 116, 3, 116]),
			) +
			line(`M${middle - 40} ${height - 112}l80 108m0 -108l-80 108`, "#ffffff", 8);
		// The strip at the eaves covers the seam of wall and roof; the round window comes last, on
		// the slope.
		return (
			wall +
			(style === "farm" ? barnDoor() : front()) +
			top +
			box(0, eaves - 8, width, 14, dark(roof, 0.24), 7) +
			box(4, eaves - 7, width - 8, 4, light(roof, 0.2), 2) +
			disc(middle, whole(eaves * 0.6), 20, "#ffffff") +
			disc(middle, whole(eaves * 0.6), 14, pane)
		);
	});
}
