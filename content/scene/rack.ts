import type { Picture } from "../../engine";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { box, dark, disc, drawing, faint, hang, light, line, type Markup, shape, times } from "../kit/shapes";

/** How a piece of furniture with compartments looks: a house for hens, with straw and a roof, or a cupboard. */
export interface RackLook {
	readonly wood: string;
	/** What is seen behind the things. */
	readonly back: string;
	/** In a house for hens each lies on straw, and there is a roof. */
	readonly nests?: boolean;
}

/** Above the compartments there is a roof or a board, which tall screens show whole. */
export const ROOF = 150;
const EDGE = 10;

const straw = (x: number, y: number, width: number): Markup =>
	shape(
		`M${x} ${y}q${width * 0.1} -26 ${width * 0.24} -20q${width * 0.26} 14 ${width * 0.52} 0q${width * 0.14} -6 ${width * 0.24} 20z`,
		"#e0ae4c",
	) +
	line(
		times(6, (i) => `M${x + width * (0.08 + i * 0.15)} ${y - 3}l${i % 2 ? 16 : -12} -${16 + (i % 3) * 5}`),
		"#f5d283",
		5,
	);

const tiles = (width: number): Markup =>
	shape(`M60 0H${width - 60}L${width} ${ROOF - 14}H0z`, "#b8483c") +
	times(3, (row) => {
		const y = 30 + row * 38;
		const inset = 60 - (60 * y) / (ROOF - 14);
		return line(
			`M${inset} ${y}${times(9, () => `q${(width - 2 * inset) / 18} 16 ${(width - 2 * inset) / 9} 0`)}`,
			"#d9705c",
			7,
		);
	}) +
	box(0, ROOF - 22, width, 22, "#8f332b", 8);

const cornice = (width: number, wood: string): Markup =>
	box(14, ROOF - 42, width - 28, 42, dark(wood, 0.12), 6) +
	box(0, ROOF - 56, width, 24, wood, 8) +
	box(8, ROOF - 54, width - 16, 6, light(wood, 0.45), 3) +
	// Paper flags from one end to the other.
	line(`M20 ${ROOF - 32}Q${width / 2} ${ROOF + 6} ${width - 20} ${ROOF - 32}`, "#fffaf0", 4) +
	times(11, (i) => {
		const x = 44 + (i * (width - 88)) / 10;
		const y = ROOF - 30 + 19 * (1 - ((x - width / 2) / (width / 2)) ** 2);
		return shape(`M${x - 18} ${y}h36l-18 30z`, ["#ff7d6b", "#ffd34e", "#5fb4e8"][i % 3]);
	});

/** Compartments in which things lie row by row, of such a size each. */
export const rack = (
	[columns, rows]: readonly [columns: number, rows: number],
	[wide, high]: readonly [wide: number, high: number],
	{ wood, back, nests = false }: RackLook,
): Picture => {
	const [width, height] = [columns * wide + 2 * EDGE, rows * high + ROOF + 16];
	return drawing(`rack of ${columns} ${wood} ${back}`, width, height, () => {
		const cells = Array.from({ length: columns * rows }, (_, i) => ({
			x: EDGE + (i % columns) * wide + 5,
			y: ROOF + Math.floor(i / columns) * high + 5,
		}));
		const [w, h] = [wide - 10, high - 12];
		return (
			box(0, ROOF - 12, width, height - ROOF + 12, dark(wood, 0.22), 10) +
			box(0, ROOF - 12, width - 3, height - ROOF + 6, wood, 10) +
			fading(
				[
					[0, dark(back, 0.34)],
					[0.3, back],
					[1, light(back, 0.25)],
				],
				(fill) => cells.map(({ x, y }) => box(x, y, w, h, fill, 8)).join(""),
			) +
			cells
				.map(
					({ x, y }) =>
						(nests
							? straw(x + 6, y + h, w - 12)
							: faint(0.3, box(x + 8, y + h - 10, w - 16, 8, "#4a2412", 4))) +
						box(x, y + h, w, 5, light(wood, 0.4), 2),
				)
				.join("") +
			(nests ? tiles(width) : cornice(width, wood)) +
			(nests ? disc(width / 2, 60, 46, "#fff3dc") + hang(icon("hatching-chick", 70), width / 2, 58) : "")
		);
	});
};
