import type { Picture } from "../../../engine/assets/picture";
import { cumulus } from "../clouds";
import { across, aslant, heaped, lit } from "../gradients";
import { icon } from "../icons";
import {
	at,
	box,
	cutTo,
	dark,
	dim,
	disc,
	dots,
	doubled,
	drawing,
	hang,
	light,
	line,
	type Markup,
	mix,
	oval,
	picture,
	shape,
	times,
} from "../shapes";
import type { Make } from "./make";

/** Where a tree bears fruit: shares of its crown's width and of its height. */
const SPOTS = [
	[-0.3, 0.13],
	[0.42, 0.17],
	[-0.95, 0.27],
	[0.06, 0.29],
	[0.95, 0.34],
	[-0.5, 0.41],
	[0.45, 0.45],
] as const;

export type TreeStyle = "round" | "pine" | "palm" | "bare" | "blossom" | "bamboo" | "fruit" | "heart";

/** A circle as a part of an outline. */
const round = (x: number, y: number, radius: number): Markup =>
	`M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0z`;

/** Balls of leaves, each with its sunny and its shaded side. */
const leafage = (
	color: string,
	balls: readonly (readonly [x: number, y: number, radius: number])[],
): Markup =>
	heaped(
		[
			[0.1, light(color, 0.26)],
			[0.5, color],
			[0.95, dim(color)],
		],
		balls,
	);

/** A trunk, which the sun lights from the left. */
const bark = (outline: string): Markup =>
	across(
		[
			[0.2, "#b98052"],
			[0.75, "#80502f"],
		],
		(fill) => shape(outline, fill),
	);

/** The crown of a broad tree: balls of leaves all round, and in front of them those that the sun reaches. */
function crownOf(color: string, half: number, high: number): Markup {
	const middle = high / 2;
	const least = Math.min(half, middle);
	// Small ones stand in the distance, many of them.
	const [many, share] = half > 150 ? [9, 0.39] : [7, 0.45];
	const edge = Array.from({ length: many }, (_, i) => {
		const turn = (i / many) * 2 * Math.PI + 0.3;
		const radius = least * (share + ((i * 5) % 4) * 0.035);
		return [
			half + (half - radius) * Math.cos(turn),
			middle + (middle - radius) * Math.sin(turn),
			radius,
		] as const;
	});
	const inner = (middle > half * 1.1 ? [-0.3, 0.3] : [0]).map(
		(down) => [half, middle + down * middle, least * 0.7] as const,
	);
	const sunny = [...inner, ...edge.filter(([x, y]) => x + y < half + middle * 1.15)].map(
		([x, y, radius]) =>
			[x + (half - x) * 0.2 - least * 0.05, y + (middle - y) * 0.2 - least * 0.07, radius * 0.94] as const,
	);
	return (
		leafage(dim(color), edge) +
		leafage(color, sunny) +
		line(
			sunny
				.slice(many > 7 ? 0 : -2)
				.map(
					([x, y, radius], i) =>
						`M${Math.round(x - radius * (i % 2 ? 0.62 : 0.2))} ${Math.round(y - radius * (i % 2 ? 0.28 : -0.1))}q9 -14 20 -3`,
				)
				.join(""),
			light(color, 0.36),
			5,
		)
	);
}

export function tree(options: Make & { style?: TreeStyle } = {}): Picture {
	const { style = "round" } = options;
	const own = {
		round: "#7cc36a",
		pine: "#4f9d74",
		palm: "#5fb86a",
		bare: "#8b6a55",
		blossom: "#ffb0c0",
		bamboo: "#7fc16b",
		fruit: "#7cc36a",
		heart: "#7cc36a",
	};
	const {
		width = style === "pine" || style === "bamboo" ? 210 : 280,
		height = 420,
		color = own[style],
	} = options;
	return drawing("tree", width, height, () => {
		const x = width / 2;
		const thick = Math.round(Math.max(14, width / 20));
		// Round below, where it stands in the grass.
		const sag = thick * 0.4;
		const [from, down, root] = [height * 0.4, height * 0.6 - sag, thick * 1.3].map(Math.round);
		const trunk = bark(
			`M${x - thick} ${from}h${2 * thick}q0 ${from} ${root} ${down}q${-thick - root} ${2 * sag} ${-2 * (thick + root)} 0q${root} ${-Math.round(down * 0.3)} ${root} ${-down}z`,
		);
		if (style === "pine")
			return (
				trunk +
				times(3, (i) => {
					const [top, low] = [height * (0.44 - i * 0.22), height * (0.86 - i * 0.23)];
					const half = width * (0.5 - i * 0.09);
					const tone = light(color, i * 0.08);
					/** The hem of a tier hangs in points. */
					const hem = times(6, (k) => `l${-half / 6} ${k % 2 ? -15 : 9}l${-half / 6} ${k % 2 ? 9 : -3}`);
					return (
						shape(
							`M${x} ${top}Q${x + half * 0.34} ${low - 60} ${x + half} ${low}${hem}Q${x - half * 0.34} ${low - 60} ${x} ${top}z`,
							tone,
						) +
						shape(
							`M${x} ${top}Q${x + half * 0.34} ${low - 60} ${x + half} ${low}L${x + half * 0.3} ${low + 4}Q${x + half * 0.3} ${low - 70} ${x} ${top}z`,
							dim(tone),
						) +
						line(
							`M${x - half * 0.2} ${top + (low - top) * 0.5}q${-half * 0.1} 18 ${-half * 0.3} 32M${x - half * 0.08} ${top + (low - top) * 0.7}l-14 20`,
							light(tone, 0.3),
							5,
						)
					);
				})
			);
		if (style === "palm") {
			// Its leaves are as long upwards as they are to the sides.
			const crown = Math.max(height * 0.25, width * 0.5);
			return (
				line(`M${x + 20} ${height - 8}Q${x - 24} ${height * 0.6} ${x} ${crown + 4}`, "#b98552", 26) +
				[-150, -110, -60, -25, 20, 200]
					.map(
						(turn, i) =>
							`<path d="M0 0Q${width * 0.28} -46 ${width * 0.5} 18Q${width * 0.26} 2 0 12z" fill="${i % 2 ? color : dark(color, 0.14)}" transform="translate(${x} ${crown}) rotate(${turn})"/>`,
					)
					.join("") +
				disc(x - 12, crown + 17, 13, "#a0623a") +
				disc(x + 13, crown + 21, 13, "#8a5230")
			);
		}
		if (style === "bare")
			return (
				line(
					`M${x} ${height - 8}V${height * 0.4}M${x} ${height * 0.62}Q${x - 50} ${height * 0.5} ${x - 78} ${height * 0.22}M${x} ${height * 0.52}Q${x + 56} ${height * 0.42} ${x + 84} ${height * 0.16}`,
					color,
					24,
				) +
				line(
					`M${x} ${height * 0.42}L${x - 16} ${height * 0.08}M${x - 58} ${height * 0.4}L${x - 112} ${height * 0.32}M${x + 58} ${height * 0.36}l52 -4M${x + 6} ${height * 0.3}l34 -62`,
					color,
					12,
				)
			);
		if (style === "bamboo")
			return [0.16, 0.4, 0.66, 0.88]
				.map(
					(place, i) =>
						box(width * place - 9, i * 22, 18, height - i * 22, i % 2 ? color : dark(color, 0.12), 8) +
						times(4, (k) => box(width * place - 11, i * 22 + 60 + k * 92, 22, 6, light(color, 0.4), 3)) +
						shape(
							`M${width * place} ${70 + i * 40}q34 -38 62 -16q-30 22 -62 16zM${width * place} ${150 + i * 30}q-34 -38 -62 -16q30 22 62 16z`,
							dark(color, 0.06),
						),
				)
				.join("");
		if (style === "heart") {
			const unit = width / 38;
			/** Balls of leaves along the outline of a heart, so large. */
			const hearts = (size: number, radius: number) =>
				Array.from({ length: 26 }, (_, i) => {
					const turn = (i * Math.PI) / 13;
					const up =
						13 * Math.cos(turn) - 5 * Math.cos(2 * turn) - 2 * Math.cos(3 * turn) - Math.cos(4 * turn);
					return [
						Math.round(x + 16 * Math.sin(turn) ** 3 * unit * size),
						Math.round((15 - up * size) * unit),
						radius * unit,
					] as const;
				});
			const crown = hearts(0.88, 2.4);
			return (
				trunk +
				leafage(dim(color), hearts(1, 2.6)) +
				aslant(
					[
						[0.1, light(color, 0.26)],
						[0.5, color],
						[0.95, dim(color)],
					],
					(fill) =>
						shape(
							`M${crown.map(([ballX, ballY]) => `${ballX} ${ballY}`).join("L")}z${crown.map((ball) => round(...ball)).join("")}`,
							fill,
						),
				) +
				line(
					[
						[-10, 9],
						[-4, 14],
						[5, 10],
						[9, 17],
						[-1, 22],
					]
						.map(([aside = 0, down = 0]) => `M${x + aside * unit - 9} ${down * unit}q9 -14 20 -3`)
						.join(""),
					light(color, 0.42),
					4,
				)
			);
		}
		const r = width * 0.27;
		const crown = crownOf(color, x, Math.min(height * 0.66, width * 1.25));
		const spots =
			style === "round"
				? ""
				: ((places) =>
						style === "fruit"
							? dots("#f0563f", 30, places) +
								dots(
									"#ffc2b0",
									8,
									places.map(([spotX, spotY]) => [spotX - 5, spotY - 5]),
								)
							: dots("#fff0f4", 18, places))(
						SPOTS.map(([aside, down]) => [Math.round(x + r * aside), Math.round(height * down)] as const),
					);
		return trunk + crown + spots;
	});
}

export function bush(options: Make & { flowers?: string } = {}): Picture {
	const { width = 200, height = 110, color = "#7cc36a", flowers } = options;
	return drawing("bush", width, height, () => {
		const r = height * 0.5;
		const blossoms = Array.from(
			{ length: 5 },
			(_, i) => [width * (0.2 + i * 0.15), height * (0.5 + (i % 2) * 0.24)] as const,
		);
		return (
			cutTo(
				0,
				0,
				width,
				height,
				leafage(dim(color), [
					[r * 0.72, height * 0.64, r * 0.72],
					[width - r * 0.72, height * 0.64, r * 0.72],
				]) +
					leafage(color, [
						[width * 0.68, height * 0.62, r * 0.76],
						[width * 0.5, height * 0.5, r],
						[width * 0.32, height * 0.62, r * 0.76],
					]) +
					line(
						`M${width * 0.28} ${height * 0.5}q8 -12 18 -2M${width * 0.44} ${height * 0.24}q9 -12 20 -2M${width * 0.5} ${height * 0.56}q8 -12 18 -2`,
						light(color, 0.42),
						5,
					),
			) + (flowers ? dots(flowers, 16, blossoms) + dots("#fff3b0", 6, blossoms) : "")
		);
	});
}

export function rock(options: Make & { moss?: boolean } = {}): Picture {
	const { width = 200, height = 130, color = "#b3aca8", moss = false } = options;
	return drawing("rock", width, height, () => {
		const spot = (x: number, y: number) => `${Math.round(width * x)} ${Math.round(height * y)}`;
		const top = `M${spot(0.06, 0.72)}Q${spot(0.1, 0.46)} ${spot(0.24, 0.36)}Q${spot(0.38, 0.03)} ${spot(0.58, 0.06)}Q${spot(0.74, 0.1)} ${spot(0.7, 0.34)}Q${spot(0.5, 0.4)} ${spot(0.42, 0.62)}Q${spot(0.2, 0.6)} ${spot(0.06, 0.72)}z`;
		return (
			lit(dark(color, 0.08), (fill) =>
				shape(
					`M${spot(0, 0.93)}Q${spot(0.02, 0.5)} ${spot(0.2, 0.34)}Q${spot(0.36, 0)} ${spot(0.58, 0.04)}Q${spot(0.84, 0.12)} ${spot(0.92, 0.52)}Q${spot(1, 0.7)} ${spot(1, 0.93)}Q${spot(0.5, 1.07)} ${spot(0, 0.93)}z`,
					fill,
				),
			) +
			shape(
				`M${spot(0.7, 0.34)}L${spot(0.66, 0.7)}L${spot(0.74, 0.98)}Q${spot(0.88, 0.97)} ${spot(1, 0.93)}Q${spot(1, 0.7)} ${spot(0.92, 0.52)}Q${spot(0.86, 0.2)} ${spot(0.68, 0.08)}Q${spot(0.74, 0.16)} ${spot(0.7, 0.34)}z`,
				dim(dim(color)),
			) +
			lit(moss ? "#8cc07a" : light(color, 0.3), (fill) => shape(top, fill)) +
			line(`M${spot(0.42, 0.62)}L${spot(0.46, 0.82)}L${spot(0.4, 0.95)}`, dim(dim(color)), 4)
		);
	});
}

export function cloud(options: Make = {}): Picture {
	const { width = 230, height = 110, color = "#ffffff" } = options;
	// A long one has several heads.
	const count = Math.max(1, Math.round(width / height / 2));
	const size = Math.min((width / count) * 0.56, height * 1.08);
	const sky = { cloud: color, top: mix(color, "#5f9fd4", 0.7) };
	return drawing({ name: "cloud", flies: true }, width, height, () =>
		times(count, (i) =>
			cumulus(sky, "heap", (width * (i + 0.5)) / count, height - size * 0.15, size, i % 2 ? -1 : 1),
		),
	);
}

/** Water on the ground, where something melts or drips. */
export function puddle(options: Make = {}): Picture {
	const { width = 380, height = 70, color = "#8fd0ee" } = options;
	return drawing(
		{ name: "puddle", flat: true },
		width,
		height,
		() =>
			oval(width / 2, height / 2, width / 2, height / 2, color) +
			oval(width * 0.45, height * 0.4, width * 0.32, height * 0.23, light(color, 0.5)),
	);
}

export function haystack(options: Make = {}): Picture {
	const { width = 280, height = 200, color = "#f3c75c" } = options;
	return drawing(
		"haystack",
		width,
		height,
		() =>
			lit(color, (fill) =>
				shape(
					`M0 ${height}Q6 ${Math.round(height * 0.3)} ${Math.round(width * 0.34)} ${Math.round(height * 0.08)}Q${width / 2} ${-Math.round(height * 0.06)} ${Math.round(width * 0.66)} ${Math.round(height * 0.08)}Q${width - 6} ${Math.round(height * 0.3)} ${width} ${height}z`,
					fill,
				),
			) +
			// Layer upon layer of straw, each with its loose ends.
			doubled(
				[0.34, 0.6, 0.86]
					.map((down, row) => {
						const [count, half] = [6 + row, width * (0.3 + row * 0.08)];
						return times(count, (i) => {
							const x = width / 2 - half + ((i + 0.5) * 2 * half) / count;
							const lean = Math.round((x - width / 2) / 12) + (i % 2 ? 4 : -4);
							return `M${Math.round(x)} ${Math.round(height * down + ((i * 5) % 3) * 4 - 8)}l${lean} 20`;
						});
					})
					.join(""),
				`stroke="${dark(color, 0.26)}" stroke-width="6" stroke-linecap="round"`,
				`x="9" y="-9" stroke="${light(color, 0.5)}" stroke-width="5"`,
			),
	);
}

/** Broken off a tree, with its leaves. */
export const branch = (): Picture =>
	picture(
		"branch",
		150,
		76,
		() =>
			line("M146 62Q96 58 18 24M84 48L58 70", "#8a5a3c", 12) +
			[
				[16, 18, -20],
				[48, 18, 40],
				[54, 66, -40],
				[92, 34, 60],
			]
				.map(([x, y, turn]) =>
					at(x, y, oval(0, 0, 19, 11, "#5fae54") + line("M-12 0H12", "#8ccb6a", 3), 1, turn),
				)
				.join(""),
	);

export const waspsNest = (): Picture =>
	picture(
		"wasps' nest",
		92,
		92,
		() =>
			line("M46 10V0", "#7a5a3a", 9) +
			shape("M46 4Q82 8 82 42Q80 76 46 88Q12 76 10 42Q10 8 46 4z", "#c79a5f") +
			line("M20 22Q46 34 72 22M11 42Q46 58 81 42M17 62Q46 78 75 62", "#96693a", 5) +
			oval(38, 66, 12, 10, "#4a3122") +
			hang(icon("honeybee", 44), 68, 44),
	);
