import type { Picture } from "../../engine";
import { across, fading } from "../kit/gradients";
import { at, box, dark, disc, drawing, faint, light, line, type Markup, mix, times } from "../kit/shapes";

/** So much room a picture has round its thing, for the shadow behind it. */
const ROOM = 22;
/** How far the shadow lies to the right and below: the back of the box is so near. */
const SHADOW = { x: 7, y: 12 } as const;
const SHADE = "#3a1c10";

/** The shadow of something that is turned: the light stays where it is. */
const shadow = (width: number, height: number, angle: number, round: number): Markup => {
	const turn = (angle * Math.PI) / 180;
	const [x, y] = [
		SHADOW.x * Math.cos(turn) - SHADOW.y * Math.sin(turn),
		SHADOW.x * Math.sin(turn) + SHADOW.y * Math.cos(turn),
	];
	return (
		faint(0.13, box(x - 3, y - 3, width + 6, height + 6, SHADE, round + 3)) +
		faint(0.2, box(x, y, width, height, SHADE, round))
	);
};

const nail = (x: number, y: number): Markup =>
	disc(x, y + 1, 5, "#5a3a26") + disc(x, y, 4.4, "#cfa98a") + disc(x - 1.2, y - 1.4, 1.6, "#fff3e0");

/** The grain of a board that lies: long lines, and a knot where there is room. */
const grain = (length: number, thick: number, color: string): Markup => {
	const [deep, knot] = [dark(color, 0.3), length * 0.62];
	const lines = `M26 ${thick * 0.42}H${length * 0.45}m18 0H${length - 34}M40 ${thick * 0.7}H${length * 0.3}m26 0H${length * 0.8}`;
	const eye = disc(knot, thick * 0.55, thick * 0.17, deep) + disc(knot, thick * 0.55, thick * 0.08, color);
	return faint(0.5, line(lines, deep, 2) + (length > 200 ? eye : ""));
};

/** A board seen from its edge: light on top, nailed at its ends, with its shadow on what is behind. */
export const boardPicture = (width: number, height: number, angle: number, color: string): Picture =>
	drawing(
		{ name: `board ${width} ${height} ${angle} ${color}`, flat: true },
		width + 2 * ROOM,
		height + 2 * ROOM,
		() => {
			const stands = height > width;
			const [length, thick] = stands ? [height, width] : [width, height];
			const round = Math.min(7, thick / 3);
			const lying =
				box(0, 0, length, thick, dark(color, 0.34), round) +
				box(0, 0, length, thick - (stands ? 0 : 4), color, round) +
				(thick < 20 ? "" : grain(length, thick, color)) +
				box(3, 2, length - 6, thick * 0.18, light(color, 0.45), thick * 0.09) +
				(length > 80 && thick >= 20 ? nail(13, thick * 0.5) + nail(length - 13, thick * 0.5) : "");
			return at(
				ROOM,
				ROOM,
				shadow(width, height, angle, round) + (stands ? at(0, height, lying, 1, -90) : lying),
			);
		},
	);

/** A steel rod with a ring to pull it by, `ring` wide; it lies in the middle of its picture. */
export const pinPicture = (rod: number, ring: number, angle: number): Picture => {
	const length = rod + ring;
	return drawing({ name: `pin ${length} ${angle}`, flat: true }, length + 2 * ROOM, ring + 2 * ROOM, () => {
		const middle = ring / 2;
		const x = length - middle;
		const hoop = (color: string, width: number, radius = 20, y = middle) =>
			`<circle cx="${x}" cy="${y}" r="${radius}" fill="none" stroke="${color}" stroke-width="${width}"/>`;
		const steel = fading(
			[
				[0, "#f4f8ff"],
				[0.35, "#c2cddd"],
				[0.75, "#7f8da4"],
				[1, "#5b677d"],
			],
			(fill) => box(0, middle - 11, rod + 10, 22, fill, 9),
		);
		return at(
			ROOM,
			ROOM,
			at(0, middle - 11, shadow(rod + 8, 22, angle, 9)) +
				faint(0.2, at(5, 8, hoop(SHADE, 14))) +
				steel +
				// Where it goes into the box, and where the ring is welded on.
				times(2, (i) => faint(0.45, box(14 + i * 9, middle - 10, 3, 20, "#4b566b"))) +
				box(rod - 14, middle - 14, 16, 28, "#e9a33a", 5) +
				box(rod - 14, middle - 14, 16, 9, "#ffe09a", 4) +
				hoop("#ffffff", 20) +
				hoop("#c9431a", 13, 20, middle + 1) +
				hoop("#ff7a3d", 11, 20, middle - 0.5) +
				line(`M${x - 16} ${middle - 12}q7 -9 17 -8`, "#ffd9bd", 5),
		);
	});
};

/** How the back of a box is made. */
export interface BackLook {
	readonly color: string;
	/** Tiles instead of boards. */
	readonly tiled?: boolean;
}

/** The back of a box that is open in front: it lies in the shade of its lid and of its left side. */
export const backOf = (width: number, height: number, { color, tiled = false }: BackLook): Markup => {
	const [seam, step] = [dark(color, 0.2), tiled ? 60 : 72];
	const upright = times(Math.ceil(width / step) - 1, (i) => `M${(i + 1) * step} 0V${height}`);
	const level = tiled ? times(Math.ceil(height / step) - 1, (i) => `M0 ${(i + 1) * step}H${width}`) : "";
	const pale = times(Math.ceil(width / step / 3), (i) =>
		box(i * step * 3 + step, 0, step, height, mix(color, "#ffffff", 0.13)),
	);
	return (
		box(0, 0, width, height, color, 10) +
		(tiled ? "" : pale) +
		faint(0.55, line(upright + level, seam, 3)) +
		across(
			[
				[0, SHADE, 0.38],
				[0.12, SHADE, 0.08],
				[0.5, SHADE, 0],
				[1, SHADE, 0.16],
			],
			(fill) => box(0, 0, width, height, fill, 10),
		) +
		fading(
			[
				[0, SHADE, 0.3],
				[0.1, SHADE, 0.04],
				[0.7, SHADE, 0],
				[1, SHADE, 0.22],
			],
			(fill) => box(0, 0, width, height, fill, 10),
		)
	);
};
