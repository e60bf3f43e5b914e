import type { Picture } from "../../../engine/assets/picture";
import { sheen } from "../gradients";
import { box, dark, disc, drawing, faint, light, line, oval, picture, shape, times } from "../shapes";
import { SCREEN, shining } from "../shining";
import type { Make } from "./make";

export function fridge(options: Make & { open?: boolean } = {}): Picture {
	const { width = 210, height = 450, color = "#9fd8d2", open = false } = options;
	const made = picture("fridge", width, height, () => {
		const split = height * 0.34;
		const body =
			box(20, height - 16, 30, 16, "#5d6470", 4) +
			box(width - 50, height - 16, 30, 16, "#5d6470", 4) +
			box(0, 0, width, height - 8, dark(color, 0.14), 26) +
			box(0, 0, width - 10, height - 12, color, 26);
		if (open) {
			// As many as there is room for.
			const shelves = Math.floor((height - 68) / 96);
			const inRow = Math.floor((width - 48) / 46);
			const food = ["#ff8f7a", "#ffd166", "#8fd08a", "#c9a0e8"];
			return (
				body +
				box(16, 16, width - 42, height - 46, "#f4fbff", 12) +
				times(
					shelves,
					(i) =>
						box(16, 116 + i * 96, width - 42, 8, "#bcd8e6") +
						times(inRow, (k) =>
							box(
								28 + k * 46,
								70 + i * 96 + (k % 2) * 10,
								36,
								46 - (k % 2) * 10,
								food[(i + k) % 4] ?? color,
								8,
							),
						),
				) +
				shape(`M${width - 26} 16l26 16v${height - 70}l-26 14z`, light(color, 0.35))
			);
		}
		return (
			body +
			box(0, split, width - 10, 7, dark(color, 0.3)) +
			box(16, 14, width - 60, 10, light(color, 0.5), 5) +
			box(width - 42, split - 74, 13, 54, "#ffffff", 6) +
			box(width - 42, split + 28, 13, 84, "#ffffff", 6) +
			disc(48, split + 70, 11, "#ff8f7a") +
			box(70, split + 54, 34, 40, "#fff3c9", 3) +
			sheen(0, 0, width - 10, height - 12, 26)
		);
	});
	return open ? shining(made, SCREEN) : made;
}

/** A brick hearth of old: a fire below, over it at the left an iron pan in which fat is melting. */
export function hearth(options: Make = {}): Picture {
	const { width = 420, height = 250, color = "#c9805c" } = options;
	return drawing("hearth", width, height, () => {
		const [x, top] = [width * 0.34, 40];
		const bricks = times(5, (row) =>
			times(6, (i) => {
				const wide = (width - 30) / 6;
				const tint = (row + i) % 3 ? light(color, 0.14) : dark(color, 0.08);
				return box(18 + i * wide, top + 34 + row * 36, wide - 6, 30, tint, 5);
			}),
		);
		const tongue = (dx: number, high: number, fill: string) =>
			shape(`M${x + dx - 20} ${height - 8}q-4 -30 20 ${-high}q24 ${high - 30} 20 ${high}z`, fill);
		return (
			box(8, top, width - 16, height - top, color, 8) +
			bricks +
			shape(`M${x - 66} ${height}v-60q0 -62 66 -62t66 62v60z`, "#4a2f22") +
			tongue(-26, 62, "#ff8a3c") +
			tongue(26, 66, "#ff8a3c") +
			tongue(0, 84, "#ffc145") +
			box(0, top, width, 24, light(color, 0.5), 8) +
			oval(x, top + 2, 112, 30, "#4b4f5c") +
			oval(x, top, 98, 23, "#f4c65a") +
			times(9, (i) =>
				box(x - 76 + i * 16, top - 12 + ((i * 7) % 16), 20, 11, i % 2 ? "#fff1cf" : "#d98b3a", 5),
			)
		);
	});
}

/** A cooker with an oven; its top is free for a pot. */
export function stove(options: Make & { lit?: boolean } = {}): Picture {
	const { width = 250, height = 240, color = "#f4f1ec", lit = false } = options;
	return picture("stove", width, height, () => {
		const flame = (x: number) =>
			[-18, 0, 18].map((dx) => shape(`M${x + dx - 9} 20q0 -12 9 -20q9 8 9 20z`, "#5BB8FF")).join("");
		const fire = lit ? flame(width * 0.28) + flame(width * 0.72) : "";
		return (
			fire +
			[0.28, 0.72].map((x) => box(width * x - 38, 15, 76, 10, "#4b4f5c", 5)).join("") +
			box(0, 22, width, height - 22, dark(color, 0.12), 14) +
			box(0, 22, width, height - 32, color, 14) +
			box(0, 22, width, 14, "#7d8798", 6) +
			times(
				4,
				(i) =>
					disc(width * (0.2 + i * 0.2), 56, 12, "#7d8798") +
					box(width * (0.2 + i * 0.2) - 2, 46, 4, 11, "#ffffff"),
			) +
			box(24, 80, width - 48, height - 112, "#5d6470", 14) +
			box(36, 108, width - 72, height - 152, lit ? "#FFB45E" : "#8d97a6", 8) +
			box(44, 88, width - 88, 10, "#e8ecf0", 5) +
			sheen(0, 22, width, height - 32, 14)
		);
	});
}

/** The hood over a cooker. */
export function hood(options: Make = {}): Picture {
	const { width = 270, height = 140, color = "#dde4ea" } = options;
	return picture(
		"hood",
		width,
		height,
		() =>
			box(width * 0.35, 0, width * 0.3, height * 0.45, dark(color, 0.12)) +
			shape(`M${width * 0.25} ${height * 0.38}H${width * 0.75}L${width} ${height * 0.86}H0z`, color) +
			box(0, height * 0.84, width, height * 0.16, dark(color, 0.2), 8),
	);
}

/** A wash basin or sink on its stand. */
export function basin(options: Make = {}): Picture {
	const { width = 240, height = 260, color = "#ffffff" } = options;
	return picture(
		"basin",
		width,
		height,
		() =>
			shape(
				`M${width * 0.36} 90h${width * 0.28}l14 ${height - 90}h${-width * 0.28 - 28}z`,
				dark(color, 0.14),
			) +
			shape(`M0 64h${width}q-6 74 -70 80h${140 - width}q-64 -6 -70 -80z`, dark(color, 0.05)) +
			box(0, 56, width, 22, color, 11) +
			line(`M${width / 2} 58V26q0 -16 18 -16t18 16v6`, "#aab6c2", 12) +
			disc(width / 2 - 32, 44, 11, "#aab6c2"),
	);
}

export function washingMachine(options: Make = {}): Picture {
	const { width = 160, height = 200, color = "#f4f6f9" } = options;
	return picture("washingMachine", width, height, () => {
		const [x, y, r] = [width / 2, height * 0.58, width * 0.32];
		return (
			box(0, 0, width, height - 6, dark(color, 0.14), 16) +
			box(0, 0, width - 8, height - 12, color, 16) +
			box(14, 14, width * 0.36, 20, "#c3d4e2", 6) +
			disc(width - 34, 25, 11, "#ffb45e") +
			disc(x, y, r + 12, dark(color, 0.25)) +
			disc(x, y, r, "#7cc4e8") +
			faint(0.5, oval(x - r * 0.35, y - r * 0.4, r * 0.3, r * 0.18, "#ffffff"))
		);
	});
}
