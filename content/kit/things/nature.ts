import type { Picture } from "../../../engine/assets/picture";
import { box, cutTo, dark, disc, light, line, oval, picture, shape, times } from "../shapes";
import type { Make } from "./make";

export type TreeStyle = "round" | "pine" | "palm" | "bare" | "blossom" | "bamboo" | "fruit";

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
	};
	const {
		width = style === "pine" || style === "bamboo" ? 210 : 280,
		height = 420,
		color = own[style],
	} = options;
	return picture("tree", width, height, () => {
		const x = width / 2;
		const trunk =
			shape(`M${x - 15} ${height * 0.4}h30l9 ${height * 0.6}h-48z`, "#a06a42") +
			shape(`M${x + 4} ${height * 0.4}h11l9 ${height * 0.6}h-18z`, "#865434");
		if (style === "pine")
			return (
				trunk +
				times(3, (i) =>
					shape(
						`M${x} ${height * (0.44 - i * 0.22)}L${x + width * (0.5 - i * 0.09)} ${height * (0.84 - i * 0.23)}Q${x} ${height * (0.9 - i * 0.23)} ${x - width * (0.5 - i * 0.09)} ${height * (0.84 - i * 0.23)}z`,
						i === 2 ? light(color, 0.2) : i === 1 ? light(color, 0.08) : color,
					),
				)
			);
		if (style === "palm")
			return (
				line(`M${x + 20} ${height - 8}Q${x - 24} ${height * 0.6} ${x} ${height * 0.26}`, "#b98552", 26) +
				[-150, -110, -60, -25, 20, 200]
					.map(
						(turn, i) =>
							`<path d="M0 0Q${width * 0.28} -46 ${width * 0.5} 18Q${width * 0.26} 2 0 12z" fill="${i % 2 ? color : dark(color, 0.14)}" transform="translate(${x} ${height * 0.25}) rotate(${turn})"/>`,
					)
					.join("") +
				disc(x - 12, height * 0.29, 13, "#a0623a") +
				disc(x + 13, height * 0.3, 13, "#8a5230")
			);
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
		const r = width * 0.27;
		const crown =
			disc(x - r * 0.85, height * 0.42, r, dark(color, 0.12)) +
			disc(x + r * 0.85, height * 0.42, r, dark(color, 0.12)) +
			disc(x, height * 0.42, r * 1.1, dark(color, 0.08)) +
			disc(x - r * 0.5, height * 0.3, r, color) +
			disc(x + r * 0.5, height * 0.32, r, color) +
			disc(x, r + 4, r, light(color, 0.14)) +
			disc(x - r * 0.4, r * 0.9, r * 0.38, light(color, 0.32));
		const spots =
			style === "round"
				? ""
				: times(7, (i) =>
						disc(
							// The crown is narrower at its top.
							x + r * (((i * 0.61) % 1) * 2.6 - 1.3) * (0.5 + 0.5 * ((i * 0.37) % 1)),
							height * (0.16 + ((i * 0.37) % 1) * 0.34),
							style === "fruit" ? 13 : 9,
							style === "fruit" ? "#ff6d55" : "#fff0f4",
						),
					);
		return trunk + crown + spots;
	});
}

export function bush(options: Make & { flowers?: string } = {}): Picture {
	const { width = 200, height = 110, color = "#7cc36a", flowers } = options;
	return picture("bush", width, height, () => {
		const r = height * 0.5;
		return (
			cutTo(
				0,
				0,
				width,
				height,
				disc(width * 0.2, height * 0.72, r * 0.8, dark(color, 0.1)) +
					disc(width * 0.8, height * 0.72, r * 0.8, dark(color, 0.1)) +
					disc(width * 0.5, height * 0.56, r * 1.08, color) +
					disc(width * 0.32, height * 0.66, r * 0.8, color) +
					disc(width * 0.68, height * 0.68, r * 0.8, color) +
					disc(width * 0.44, height * 0.34, r * 0.4, light(color, 0.25)),
			) +
			(flowers
				? times(
						5,
						(i) =>
							disc(width * (0.2 + i * 0.15), height * (0.5 + (i % 2) * 0.24), 8, flowers) +
							disc(width * (0.2 + i * 0.15), height * (0.5 + (i % 2) * 0.24), 3, "#fff3b0"),
					)
				: "")
		);
	});
}

export function rock(options: Make & { moss?: boolean } = {}): Picture {
	const { width = 200, height = 130, color = "#b3aca8", moss = false } = options;
	return picture(
		"rock",
		width,
		height,
		() =>
			shape(
				`M0 ${height}Q${width * 0.02} ${height * 0.5} ${width * 0.2} ${height * 0.34}Q${width * 0.36} 0 ${width * 0.58} ${height * 0.04}Q${width * 0.84} ${height * 0.12} ${width * 0.92} ${height * 0.52}Q${width} ${height * 0.7} ${width} ${height}z`,
				dark(color, 0.16),
			) +
			shape(
				`M${width * 0.06} ${height * 0.72}Q${width * 0.1} ${height * 0.46} ${width * 0.24} ${height * 0.36}Q${width * 0.38} ${height * 0.03} ${width * 0.58} ${height * 0.06}Q${width * 0.74} ${height * 0.1} ${width * 0.7} ${height * 0.34}Q${width * 0.5} ${height * 0.4} ${width * 0.42} ${height * 0.62}Q${width * 0.2} ${height * 0.6} ${width * 0.06} ${height * 0.72}z`,
				moss ? "#8cc07a" : light(color, 0.25),
			),
	);
}

export function cloud(options: Make = {}): Picture {
	const { width = 230, height = 110, color = "#ffffff" } = options;
	return picture(
		"cloud",
		width,
		height,
		() =>
			box(0, height * 0.5, width, height * 0.5, dark(color, 0.05), height * 0.25) +
			disc(width * 0.34, height * 0.5, height * 0.34, color) +
			disc(width * 0.6, height * 0.42, height * 0.42, color) +
			box(4, height * 0.48, width - 8, height * 0.42, color, height * 0.21),
	);
}

/** Water on the ground, where something melts or drips. */
export function puddle(options: Make = {}): Picture {
	const { width = 380, height = 70, color = "#8fd0ee" } = options;
	return picture(
		"puddle",
		width,
		height,
		() =>
			oval(width / 2, height / 2, width / 2, height / 2, color) +
			oval(width * 0.45, height * 0.4, width * 0.32, height * 0.23, light(color, 0.5)),
	);
}

export function haystack(options: Make = {}): Picture {
	const { width = 280, height = 200, color = "#f3c75c" } = options;
	return picture(
		"haystack",
		width,
		height,
		() =>
			shape(
				`M0 ${height}Q6 ${height * 0.3} ${width * 0.34} ${height * 0.08}Q${width / 2} ${-height * 0.06} ${width * 0.66} ${height * 0.08}Q${width - 6} ${height * 0.3} ${width} ${height}z`,
				color,
			) +
			line(
				times(
					9,
					(i) =>
						`M${width * (0.14 + i * 0.09)} ${height * (0.5 + ((i * 3) % 5) * 0.09)}l${i % 2 ? 14 : -12} 24`,
				),
				dark(color, 0.22),
				6,
			) +
			line(
				`M${width * 0.3} ${height * 0.24}l-18 26M${width * 0.48} ${height * 0.14}l6 30M${width * 0.62} ${height * 0.3}l16 24`,
				light(color, 0.5),
				6,
			),
	);
}
