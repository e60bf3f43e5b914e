import type { Picture } from "../../../engine/assets/picture";
import { fading } from "../gradients";
import { GLOW, type Time } from "../light";
import {
	box,
	cutTo,
	dark,
	disc,
	dots,
	drawing,
	faint,
	hang,
	light,
	line,
	type Markup,
	oval,
	shape,
} from "../shapes";
import { LAMPLIGHT } from "../shining";
import { sausages } from "./food";

/** What one sees of those who live behind a window. */
const LIVES = {
	curtains: () => "",
	plant: (w: number, h: number) =>
		line(
			`M${w * 0.3} ${h * 0.8}q-24 -30 -26 -64M${w * 0.3} ${h * 0.8}q0 -40 6 -78M${w * 0.3} ${h * 0.8}q26 -26 34 -56`,
			"#6fae78",
			13,
		) + shape(`M${w * 0.3 - 24} ${h * 0.76}h48l-8 ${h * 0.26}h-32z`, "#c9785a"),
	lamp: (w: number, h: number) =>
		line(`M${w * 0.7} 0V${h * 0.2}`, "#4b4455", 4) +
		faint(0.35, disc(w * 0.7, h * 0.34, h * 0.24, "#FFE9A0")) +
		shape(`M${w * 0.7 - 14} ${h * 0.2}h28l18 ${h * 0.14}h-64z`, "#f0a85e"),
	cat: (w: number, h: number) =>
		oval(w * 0.7, h * 0.96, 27, 42, "#3d3643") +
		shape(`M${w * 0.7 - 22} ${h * 0.66}l2 -28l15 12h10l15 -12l2 28q-4 18 -22 18t-22 -18z`, "#3d3643") +
		dots("#ffd45e", 7, [
			[w * 0.7 - 9, h * 0.655],
			[w * 0.7 + 9, h * 0.655],
		]),
	sausages: (w: number, h: number) => hang(sausages(), w * 0.5, h * 0.6),
} as const satisfies Record<string, (width: number, height: number) => Markup>;

/** A window as it is seen from the street: a room behind curtains, and the sky in its panes. */
export function houseWindow(
	options: {
		width?: number;
		height?: number;
		time?: Time;
		lit?: boolean;
		behind?: keyof typeof LIVES;
		/** The colour of the curtains. */
		color?: string;
		/** A box of flowers on the sill. */
		flowers?: boolean;
	} = {},
): Picture {
	const {
		width = 180,
		height = 210,
		time = "day",
		lit = false,
		behind = "curtains",
		color = "#f6d9c0",
	} = options;
	const { flowers = false } = options;
	const [w, h] = [width - 28, height - 44];
	const room = { day: ["#47688a", "#86a9bd"], dusk: ["#5f4a70", "#b87f86"], night: ["#141b45", "#27356c"] }[
		time
	];
	const curtain = time === "night" && !lit ? "#4a5690" : color;
	const side = (out: number, by: number) =>
		shape(
			`M${out} 0h${by * 0.34}q${-by * 0.02} ${h * 0.46} ${-by * 0.24} ${h * 0.66}q${by * 0.06} ${h * 0.2} ${by * 0.05} ${h * 0.34}H${out}z`,
			curtain,
		) +
		line(`M${out + by * 0.12} 8q${by * 0.03} ${h * 0.4} ${-by * 0.06} ${h * 0.58}`, dark(curtain, 0.13), 5);
	return drawing(
		{
			name: `window from outside ${width} ${height} ${time} ${lit} ${behind} ${color} ${flowers}`,
			shines: lit ? { ...LAMPLIGHT, reach: 420 } : undefined,
		},
		width,
		height,
		() =>
			faint(0.18, box(6, 12, width - 6, height - 20, "#3a1c20", 8)) +
			box(0, 0, width, height - 14, "#fffaf0", 8) +
			cutTo(
				14,
				14,
				w,
				h,
				(lit
					? box(0, 0, w, h, GLOW)
					: fading(
							[
								[0, room[0] as string],
								[1, room[1] as string],
							],
							(fill) => box(0, 0, w, h, fill),
						)) +
					LIVES[behind](w, h) +
					side(0, w) +
					side(w, -w) +
					faint(0.2, shape(`M0 0H${w}V12H10V${h}H0z`, "#1f2b50")) +
					(lit || time === "night"
						? ""
						: faint(
								0.26,
								shape(`M${w * 0.16} ${h}L${w * 0.8} 0h${w * 0.2}v${h * 0.1}L${w * 0.42} ${h}z`, "#ffffff"),
							)),
			) +
			box(width / 2 - 5, 12, 10, h + 4, "#fffaf0") +
			box(12, 14 + h * 0.3, w + 4, 8, "#fffaf0") +
			box(-0, height - 32, width, 20, "#fffaf0", 5) +
			box(4, height - 14, width - 8, 9, "#cdb9ac", 4) +
			(flowers
				? dots(
						"#5f9f68",
						40,
						[0.14, 0.32, 0.5, 0.68, 0.86].map((at) => [width * at, height - 46] as const),
					) +
					dots(
						"#f0788a",
						17,
						[0.1, 0.24, 0.42, 0.6, 0.78, 0.9].map(
							(at, i) => [width * at, height - 54 - (i % 2) * 12] as const,
						),
					) +
					dots(
						"#fff3d8",
						7,
						[0.1, 0.24, 0.42, 0.6, 0.78, 0.9].map(
							(at, i) => [width * at, height - 54 - (i % 2) * 12] as const,
						),
					) +
					box(6, height - 40, width - 12, 32, "#b8704a", 5) +
					box(6, height - 40, width - 12, 9, light("#b8704a", 0.25), 5)
				: ""),
	);
}
