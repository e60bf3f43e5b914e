import type { Picture } from "../../../engine/assets/picture";
import { GLOW } from "../light";
import {
	at,
	box,
	dark,
	disc,
	dots,
	faint,
	hang,
	light,
	line,
	mirrored,
	oval,
	picture,
	shape,
	times,
} from "../shapes";
import { LAMPLIGHT, SCREEN, shining } from "../shining";
import type { Make } from "./make";

export function toilet(options: Make & { open?: boolean } = {}): Picture {
	const { width = 190, height = 270, color = "#ffffff", open = false } = options;
	return picture(
		"toilet",
		width,
		height,
		() =>
			box(30, 0, width - 60, 116, dark(color, 0.06), 14) +
			box(24, 0, width - 48, 20, color, 10) +
			disc(width / 2, 38, 9, "#b8c6d2") +
			shape(`M44 170h${width - 88}l10 ${height - 170}h${68 - width}z`, dark(color, 0.14)) +
			shape(`M10 130h${width - 20}q-4 76 -58 84h${136 - width}q-54 -8 -58 -84z`, dark(color, 0.05)) +
			(open
				? box(26, 40, width - 52, 96, color, 40) +
					oval(width / 2, 134, width / 2 - 4, 22, color) +
					oval(width / 2, 135, width / 2 - 26, 13, "#9fd3ec")
				: box(4, 116, width - 8, 28, color, 14)),
	);
}

/** For hot air out of a socket. */
export function hairDryer(color = "#f06a8b", blows: "left" | "right" = "left"): Picture {
	return picture(`hair dryer ${color} ${blows}`, 120, 110, () => {
		const body =
			shape("M70 56h26l-8 50h-24z", dark(color, 0.2)) +
			box(10, 18, 44, 34, "#4b5163", 6) +
			shape("M36 10H80a28 28 0 0 1 0 54H36z", color) +
			box(46, 18, 34, 8, light(color, 0.45), 4) +
			disc(86, 37, 13, dark(color, 0.25)) +
			box(72, 70, 12, 14, "#ffffff", 4);
		return blows === "left" ? body : mirrored(120, body);
	});
}

export function bathtub(options: Make & { foam?: boolean } = {}): Picture {
	const { width = 460, height = 230, color = "#ffffff", foam = true } = options;
	return picture("bathtub", width, height, () => {
		const bubbles = foam
			? times(11, (i) =>
					disc(
						56 + (i * (width - 112)) / 10,
						46 - (i % 3) * 11,
						25 + (i % 2) * 6,
						i % 2 ? "#e4f6ff" : "#f6fcff",
					),
				)
			: "";
		return (
			[70, width - 94].map((x) => box(x, height - 34, 24, 34, "#f2b05e", 9)).join("") +
			bubbles +
			shape(
				`M12 66h${width - 24}q0 ${height - 84} -92 ${height - 84}h${208 - width}q-92 0 -92 ${84 - height}z`,
				dark(color, 0.1),
			) +
			shape(
				`M12 66h${width - 24}q0 ${height - 104} -92 ${height - 104}h${208 - width}q-92 0 -92 ${104 - height}z`,
				color,
			) +
			box(0, 54, width, 26, dark(color, 0.06), 13) +
			box(0, 54, width, 18, color, 9)
		);
	});
}

/** A television; the screen is free for a picture or a label. */
export function television(options: Make & { on?: boolean } = {}): Picture {
	const { width = 340, height = 240, color = "#4b4f5c", on = false } = options;
	const made = picture(
		"television",
		width,
		height,
		() =>
			box(width / 2 - 12, height - 40, 24, 30, "#7d8798") +
			box(width / 2 - 70, height - 14, 140, 14, "#7d8798", 7) +
			box(0, 0, width, height - 32, color, 18) +
			box(14, 14, width - 28, height - 62, on ? "#BFE9FF" : "#6a7182", 8) +
			faint(
				on ? 0.5 : 0.18,
				shape(`M40 ${height - 60}L${width * 0.42} 24h60L${110} ${height - 60}z`, "#ffffff"),
			) +
			disc(width - 26, height - 40, 4, "#FF7A5A"),
	);
	return on ? shining(made, SCREEN) : made;
}

/** A lamp: on a foot, on a table, or hung from the ceiling by a cord. */
export function lamp(
	options: { style?: "floor" | "table" | "hanging"; color?: string; on?: boolean; height?: number } = {},
): Picture {
	const { style = "floor", on = true } = options;
	// A lit shade glows through the night.
	const color = on ? (options.color ?? "#ffb347").toUpperCase() : (options.color ?? "#ffb347");
	const height = options.height ?? { floor: 400, table: 150, hanging: 260 }[style];
	const width = 130;
	const made = picture("lamp", width, height, () => {
		const bulb = on ? GLOW : "#d9cdb8";
		if (style === "hanging")
			return (
				box(width / 2 - 3, 0, 6, height - 70, "#8b5a3c") +
				disc(width / 2, height - 18, 17, bulb) +
				shape(`M${width / 2 - 18} ${height - 82}h36q28 12 29 60h-94q1 -48 29 -60z`, color) +
				box(18, height - 28, width - 36, 8, dark(color, 0.2), 4)
			);
		const shade =
			shape(`M34 0h${width - 68}l30 78q-${width / 2 - 4} 14 -${width - 8} 0z`, color) +
			shape("M40 6h20l-14 70q-18 0 -34 -4z", light(color, 0.35));
		return (
			box(width / 2 - 5, 60, 10, height - 70, "#9c8f85") +
			shape(`M${width / 2 - 44} ${height}q4 -24 44 -24t44 24z`, dark(color, 0.12)) +
			(on ? oval(width / 2, 82, 34, 8, GLOW) : "") +
			shade
		);
	});
	return on ? shining(made, { ...LAMPLIGHT, from: style === "hanging" ? 0.1 : 0.8 }) : made;
}

/** Goes on above a hanging lamp, up to where the tallest screen ends. */
export const cord = (color = "#8b5a3c"): Picture => picture("cord", 6, 500, () => box(0, 0, 6, 500, color));

/** A framed picture for the wall: a flower, a landscape, a poster, or left free. */
export function painting(
	options: Make & { motif?: "flower" | "hills" | "heart" | "free"; ground?: string } = {},
): Picture {
	const { width = 170, height = 200, color = "#b8773f", motif = "flower", ground = "#fff8e8" } = options;
	return picture("painting", width, height, () => {
		const x = width / 2;
		const y = height / 2;
		const motifs = {
			free: "",
			flower:
				line(`M${x} ${y}v${height * 0.26}M${x} ${y + height * 0.2}q16 -4 24 -18`, "#7cb866", 7) +
				times(
					8,
					(i) =>
						`<ellipse cx="${x}" cy="${y - 32}" rx="10" ry="17" fill="#ffc93c" transform="rotate(${i * 45} ${x} ${y - 10})"/>`,
				) +
				disc(x, y - 10, 14, "#9b5a33"),
			hills:
				box(14, 14, width - 28, height * 0.5, "#bfe6f7") +
				disc(width * 0.68, height * 0.3, 15, "#ffc93c") +
				shape(
					`M14 ${height * 0.66}L${width * 0.36} ${height * 0.34}L${width * 0.6} ${height * 0.62}L${width * 0.74} ${height * 0.48}L${width - 14} ${height * 0.66}V${height - 14}H14z`,
					"#86bf8c",
				) +
				box(14, height * 0.74, width - 28, height * 0.26 - 14, "#a8d89b"),
			heart: shape(
				`M${x} ${y + 36}q-46 -30 -46 -58q0 -24 24 -24q16 0 22 16q6 -16 22 -16q24 0 24 24q0 28 -46 58z`,
				"#ff8f9c",
			),
		};
		return (
			box(0, 4, width, height - 4, dark(color, 0.3), 10) +
			box(0, 0, width, height - 5, color, 10) +
			box(14, 14, width - 28, height - 33, ground, 3) +
			motifs[motif]
		);
	});
}

/** A wall clock at a full hour, or at ten past ten. */
export function wallClock(options: { size?: number; color?: string; hour?: number } = {}): Picture {
	const { size = 110, color = "#ff9e5e", hour } = options;
	const r = size / 2;
	const turn = (hour ?? 0) * 0.5236;
	/** A mark for each hour, or for every third one. */
	const marks = (each: number) =>
		Array.from({ length: 12 / each }, (_, i) => {
			const angle = i * each * 0.5236;
			return [
				Math.round(r + Math.sin(angle) * r * 0.64),
				Math.round(r - Math.cos(angle) * r * 0.64),
			] as const;
		});
	const hands =
		hour === undefined
			? `M${r} ${r}l${-r * 0.34} ${-r * 0.24}M${r} ${r}l${r * 0.36} ${-r * 0.34}`
			: `M${r} ${r}l${Math.sin(turn) * r * 0.34} ${-Math.cos(turn) * r * 0.34}M${r} ${r}v${-r * 0.54}`;
	return picture(
		"wallClock",
		size,
		size,
		() =>
			disc(r, r, r, dark(color, 0.2)) +
			disc(r, r - 2, r - 2, color) +
			disc(r, r, r * 0.78, "#fffaf0") +
			dots("#7a4a21", 4, marks(1)) +
			dots("#7a4a21", 8, marks(3)) +
			line(hands, "#7a4a21", size * 0.05) +
			disc(r, r, size * 0.045, "#ff5a00"),
	);
}

/** A potted plant. */
export function plant(options: Make & { pot?: string } = {}): Picture {
	const { width = 150, height = 260, color = "#6dbb6a", pot = "#e98f5e" } = options;
	return picture("plant", width, height, () => {
		const x = width / 2;
		const y = height - 92;
		const leaf = (turn: number, long: number, fill: string) =>
			`<path d="M0 0C-34 ${-long * 0.4} -24 ${-long * 0.85} 0 ${-long}C24 ${-long * 0.85} 34 ${-long * 0.4} 0 0z" fill="${fill}" transform="translate(${x} ${y + 6}) rotate(${turn})"/>`;
		const long = y * 0.96;
		// The outer leaves lean as far as there is room, and rise where there is none.
		const lean = Math.min(52, (Math.asin(Math.min(1, (x - 18) / (long * 0.74))) * 180) / Math.PI);
		return (
			leaf(-lean, long * 0.74, dark(color, 0.12)) +
			leaf(lean, long * 0.74, dark(color, 0.12)) +
			leaf(-lean / 2, long * 0.92, color) +
			leaf(lean / 2, long * 0.92, color) +
			leaf(0, long, light(color, 0.2)) +
			shape(`M${x - 46} ${y}h92l-13 92h-66z`, pot) +
			box(x - 54, y - 6, 108, 26, light(pot, 0.2), 8) +
			box(x - 46, y + 20, 92, 7, dark(pot, 0.2))
		);
	});
}

/** A board on the wall to write on; black, green or white, with its chalk tray. */
export function blackboard(options: Make & { frame?: string } = {}): Picture {
	const { width = 520, height = 280, color = "#4f8f78", frame = "#c98752" } = options;
	return picture(
		"blackboard",
		width,
		height,
		() =>
			box(0, 0, width, height - 10, frame, 12) +
			box(16, 16, width - 32, height - 42, color, 4) +
			faint(
				0.12,
				shape(
					`M${width * 0.1} ${height - 26}L${width * 0.4} 16h${width * 0.14}L${width * 0.24} ${height - 26}z`,
					"#ffffff",
				),
			) +
			box(20, height - 18, width - 40, 16, dark(frame, 0.2), 6) +
			box(width * 0.14, height - 25, 46, 9, "#ffffff", 3) +
			box(width * 0.26, height - 25, 30, 9, "#ffd98a", 3) +
			box(width * 0.76, height - 31, 62, 15, "#f28b74", 4),
	);
}

/** A cloth that covers a thing; the folds fall to the ground. */
export function cover(options: Make & { kind?: "sheet" | "blanket" } = {}): Picture {
	const { width = 320, height = 220, color = "#f6e3c8", kind = "sheet" } = options;
	return picture("cover", width, height, () => {
		const sheet = shape(
			`M0 ${height - 18}C20 ${height * 0.5} ${width * 0.12} 0 ${width * 0.32} 0H${width * 0.68}C${width * 0.88} 0 ${width - 20} ${height * 0.5} ${width} ${height - 18}q-${width / 12} 26 -${width / 6} 4t-${width / 6} 2t-${width / 6} 0t-${width / 6} 2t-${width / 6} -2t-${width / 6} -6z`,
			color,
		);
		const patches =
			kind === "blanket"
				? times(4, (i) =>
						disc(width * (0.26 + i * 0.16), height * (0.36 + (i % 2) * 0.26), 15, light(color, 0.55)),
					)
				: "";
		return (
			sheet +
			line(
				`M${width * 0.28} 26Q${width * 0.2} ${height * 0.5} ${width * 0.17} ${height - 40}M${width * 0.5} 40V${height - 44}M${width * 0.72} 26Q${width * 0.8} ${height * 0.5} ${width * 0.83} ${height - 40}`,
				dark(color, 0.12),
				8,
			) +
			patches
		);
	});
}

/** Hangs on the wall and blows cool air. */
export function airConditioner(options: Make = {}): Picture {
	const { width = 210, height = 90, color = "#f7f9fb" } = options;
	return picture("airConditioner", width, height, () => {
		const low = height * 0.62;
		return (
			box(0, 0, width, height - 8, dark(color, 0.14), 18) +
			box(0, 0, width, height - 14, color, 18) +
			box(14, low, width - 28, 10, dark(color, 0.4), 5) +
			box(width - 58, 18, 36, 12, "#8fd08a", 5) +
			times(3, (i) => box(width * 0.25 * (i + 1) - 3, height - 6, 6, 6, "#9bdcff", 3))
		);
	});
}

/** Stands on a table or on the floor. */
/** The blades of the electric fan alone, to turn before it. */
export function fanBlades(): Picture {
	return picture(
		"fan blades",
		108,
		108,
		() =>
			disc(54, 54, 54, "#e8f6fa") +
			times(3, (i) => at(54, 54, oval(0, -27, 17, 26, "#5aa3bd"), 1, i * 120)) +
			disc(54, 54, 11, "#3f6f85"),
	);
}

export function electricFan(): Picture {
	return picture(
		"electric fan",
		130,
		230,
		() =>
			box(56, 110, 18, 105, "#8d97a4") +
			oval(65, 216, 52, 13, "#6f7a88") +
			disc(65, 65, 64, "#7fb7c9") +
			hang(fanBlades(), 65, 65),
	);
}

export const skippingRope = (): Picture =>
	picture(
		"skipping rope",
		120,
		110,
		() => line("M20 30Q20 108 60 100T100 30", "#ff8a3d", 8) + line("M20 8V34M100 8V34", "#5087ff", 15),
	);
