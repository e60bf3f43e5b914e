import type { Picture } from "../../../engine/assets/picture";
import { lit, sheen } from "../gradients";
import { box, boxes, dark, disc, drawing, faint, light, line, mirrored, oval, shape, times } from "../shapes";
import type { Make } from "./make";

const WOOD = "#c98752";

/** A bed seen from its side, the pillow at the left. */
export function bed(options: Make & { blanket?: string; style?: "wood" | "sickbed" | "old" } = {}): Picture {
	const {
		width = 480,
		height = 260,
		style = "wood",
		blanket = style === "sickbed" ? "#a8dccb" : "#8fb8f0",
	} = options;
	const color = options.color ?? (style === "sickbed" ? "#c5ced8" : style === "old" ? "#9b4a34" : WOOD);
	return drawing("bed", width, height, () => {
		const top = height * 0.46;
		const leg = (x: number) => box(x, height - 44, 20, 44, dark(color, 0.3), 5);
		return (
			leg(26) +
			leg(width - 46) +
			box(0, 0, 34, height - 16, dark(color, 0.12), 14) +
			box(0, 0, 34, 20, light(color, 0.2), 10) +
			box(width - 32, height * 0.3, 32, height * 0.7 - 16, dark(color, 0.12), 12) +
			lit(color, (fill) => box(20, top + 20, width - 40, height * 0.34, fill, 8)) +
			box(28, top - 6, width - 58, 54, "#fffaf0", 18) +
			box(42, top - 38, 116, 50, "#ffffff", 22) +
			box(42, top - 8, 116, 20, "#eadfd2", 10) +
			lit(blanket, (fill) => box(width * 0.36, top - 22, width * 0.58, 92, fill, 22)) +
			box(width * 0.36, top - 22, width * 0.58, 24, light(blanket, 0.45), 12) +
			faint(
				0.5,
				line(`M${width * 0.55} ${top + 14}v40M${width * 0.74} ${top + 14}v40`, dark(blanket, 0.16), 8),
			)
		);
	});
}

/** Two beds, one above the other, with a ladder. */
export function bunk(options: Make & { blankets?: readonly [string, string] } = {}): Picture {
	const { width = 400, height = 520, color = WOOD, blankets = ["#ffb3a0", "#9cc9f5"] } = options;
	return drawing("bunk", width, height, () => {
		const level = (y: number, blanket: string) =>
			box(14, y, width - 28, 34, color, 6) +
			box(24, y - 30, width - 48, 34, "#fffaf0", 12) +
			box(34, y - 52, 84, 34, "#ffffff", 16) +
			box(width * 0.36, y - 38, width * 0.58, 46, blanket, 14);
		return (
			box(0, 0, 22, height, dark(color, 0.15), 8) +
			box(width - 22, 0, 22, height, dark(color, 0.15), 8) +
			level(height * 0.33, blankets[0]) +
			level(height * 0.83, blankets[1]) +
			box(width * 0.72, 40, 10, height - 40, dark(color, 0.3), 4) +
			box(width * 0.72 + 56, 40, 10, height - 40, dark(color, 0.3), 4) +
			times(7, (i) => box(width * 0.72, 80 + (i * (height - 100)) / 7, 66, 11, dark(color, 0.2), 4))
		);
	});
}

export function sofa(options: Make & { cushion?: string } = {}): Picture {
	const { width = 440, height = 230, color = "#5b8def", cushion = "#ffd166" } = options;
	return drawing("sofa", width, height, () => {
		const seats = width > 300 ? 2 : 1;
		const inner = width - 92;
		return (
			box(34, height - 30, 24, 30, "#7a4a2c", 6) +
			box(width - 58, height - 30, 24, 30, "#7a4a2c", 6) +
			box(28, 0, width - 56, height * 0.74, dark(color, 0.2), 34) +
			lit(dark(color, 0.08), (fill) =>
				times(seats, (i) => box(46 + (i * inner) / seats + 4, 14, inner / seats - 8, height * 0.5, fill, 22)),
			) +
			lit(light(color, 0.16), (fill) =>
				times(seats, (i) =>
					box(46 + (i * inner) / seats, height * 0.5, inner / seats, height * 0.26, fill, 14),
				),
			) +
			box(30, height * 0.7, width - 60, height * 0.2, color, 10) +
			lit(color, (fill) => box(0, height * 0.32, 62, height * 0.58, fill, 26)) +
			box(8, height * 0.34, 46, 22, light(color, 0.25), 11) +
			lit(color, (fill) => box(width - 62, height * 0.32, 62, height * 0.58, fill, 26)) +
			box(width - 54, height * 0.34, 46, 22, light(color, 0.25), 11) +
			`<rect x="72" y="${height * 0.24}" width="72" height="72" rx="16" fill="${cushion}" transform="rotate(-10 108 ${height * 0.4})"/>`
		);
	});
}

/** A table; with a cloth it hides what stands below it. */
export function table(options: Make & { cloth?: string; round?: boolean } = {}): Picture {
	const { width = 400, height = 210, color = WOOD, cloth, round = false } = options;
	return drawing("table", width, height, () => {
		const legs = round
			? box(width / 2 - 14, 30, 28, height - 50, dark(color, 0.25)) +
				shape(`M${width / 2 - 74} ${height}q74 -52 148 0z`, dark(color, 0.32))
			: [28, width - 54].map((x) => box(x, 20, 26, height - 20, dark(color, 0.22), 6)).join("") +
				box(28, 30, width - 56, 28, dark(color, 0.32));
		const top = box(0, 0, width, 32, dark(color, 0.1), 14) + box(0, 0, width, 20, light(color, 0.16), 10);
		if (!cloth) return legs + top;
		const scallops = Math.round(width / 50);
		const step = (width - 8) / scallops;
		const fall = height * 0.5;
		return (
			legs +
			box(4, 8, width - 8, fall, cloth) +
			times(
				scallops,
				(i) =>
					disc(4 + step * (i + 0.5), 8 + fall, step / 2, cloth) +
					box(4 + step * (i + 0.92), 26, 5, fall - 6, dark(cloth, 0.12), 2),
			) +
			box(0, 0, width, 24, light(cloth, 0.5), 12)
		);
	});
}

/** A large round table, seen a little from above: there is room on it for many dishes, one behind the other. */
export function roundTable(options: Make & { depth?: number } = {}): Picture {
	const { width = 600, height = 300, color = WOOD, depth = 200 } = options;
	return drawing("roundTable", width, height, () => {
		const x = width / 2;
		const top = (y: number, inset: number, fill: string) =>
			oval(x, depth / 2 + y, x - inset, depth / 2 - inset * 0.5, fill);
		return (
			[0.2, 0.74]
				.map((at) => box(width * at, depth * 0.7, 34, height - depth * 0.7, dark(color, 0.4), 8))
				.join("") +
			top(20, 0, dark(color, 0.3)) +
			top(0, 0, color) +
			top(0, 10, light(color, 0.16))
		);
	});
}

/** A desk with drawers on one side. */
export function desk(options: Make = {}): Picture {
	const { width = 400, height = 220, color = WOOD } = options;
	return drawing(
		"desk",
		width,
		height,
		() =>
			box(16, 20, width - 32, height * 0.42, dark(color, 0.25), 4) +
			box(18, 20, 24, height - 20, dark(color, 0.15), 4) +
			box(width - 152, 20, 134, height - 20, color, 8) +
			times(
				3,
				(i) =>
					box(width - 142, 38 + i * ((height - 48) / 3), 114, (height - 68) / 3, light(color, 0.18), 6) +
					box(width - 104, 52 + i * ((height - 48) / 3), 38, 9, "#7a4a2c", 4),
			) +
			box(0, 0, width, 28, light(color, 0.22), 10) +
			box(0, 20, width, 10, dark(color, 0.1), 5),
	);
}

export function chair(options: Make & { seat?: string; side?: "front" | "left" | "right" } = {}): Picture {
	const { width = 140, height = 260, color = WOOD, seat = "#ff9e7a", side = "front" } = options;
	return drawing("chair", width, height, () => {
		if (side === "front")
			return (
				[14, width - 32].map((x) => box(x, 20, 18, height - 20, dark(color, 0.22), 6)).join("") +
				box(8, 0, width - 16, height * 0.44, color, 20) +
				box(24, 18, width - 48, height * 0.3, light(color, 0.25), 12) +
				box(0, height * 0.5, width, 36, seat, 14) +
				box(0, height * 0.5, width, 16, light(seat, 0.3), 8)
			);
		const body =
			box(4, 0, 22, height, color, 9) +
			box(width - 26, height * 0.56, 18, height * 0.44, dark(color, 0.2), 6) +
			box(4, height * 0.5, width - 8, 32, seat, 13) +
			box(4, height * 0.5, width - 8, 14, light(seat, 0.3), 7);
		return side === "right" ? body : mirrored(width, body);
	});
}

/** A closed or open wardrobe, full of coats unless it is used for something else. */
export function wardrobe(options: Make & { open?: boolean; coats?: boolean } = {}): Picture {
	const { width = 300, height = 500, color = "#d99a63", open = false, coats = true } = options;
	return drawing("wardrobe", width, height, () => {
		const half = (width - 28) / 2;
		const frame =
			box(20, height - 20, 36, 20, dark(color, 0.45), 4) +
			box(width - 56, height - 20, 36, 20, dark(color, 0.45), 4) +
			box(0, 8, width, height - 20, dark(color, 0.25), 14) +
			box(-0, 0, width, 24, light(color, 0.15), 10);
		if (!open)
			return (
				frame +
				[14, 14 + half]
					.map(
						(x, i) =>
							box(x + 2, 32, half - 4, height - 62, color, 8) +
							box(x + 18, 52, half - 36, height * 0.5, light(color, 0.2), 10) +
							box(x + 18, height * 0.66, half - 36, height * 0.22, light(color, 0.2), 10) +
							disc(i ? x + 13 : x + half - 13, height * 0.56, 8, "#7a4a2c"),
					)
					.join("") +
				sheen(0, 0, width, height - 12, 12)
			);
		const colors = coats ? ["#ff8f7a", "#7fb5f0", "#ffd166", "#9ad39a", "#c9a0e8"] : [];
		return (
			frame +
			box(14, 32, width - 28, height - 62, "#7a4a33", 6) +
			box(14, 64, width - 28, 9, "#e8c9a0") +
			colors
				.map((coat, i) =>
					shape(`M${34 + (i * (width - 68)) / 5} 92q18 -22 36 0l8 ${height * 0.36}h-50z`, coat),
				)
				.join("") +
			box(14, height * 0.76, width - 28, 12, dark(color, 0.1)) +
			shape(`M14 32l-14 -8v${height - 30}l14 -14z`, light(color, 0.2)) +
			shape(`M${width - 14} 32l14 -8v${height - 30}l-14 -14z`, light(color, 0.2))
		);
	});
}

/** A low cupboard with doors or drawers; an open one is empty. */
export function cupboard(
	options: Make & { doors?: number; drawers?: boolean; top?: string; open?: boolean } = {},
): Picture {
	const { width = 320, height = 240, color = "#e6ae78", doors = 2, drawers = false, top, open } = options;
	return drawing("cupboard", width, height, () => {
		const cell = (width - 24) / doors;
		const high = height - 62;
		const front = drawers
			? times(
					3,
					(i) =>
						box(14, 34 + (i * high) / 3, width - 28, high / 3 - 8, light(color, 0.22), 8) +
						box(width / 2 - 26, 34 + (i * high) / 3 + high / 6 - 8, 52, 9, dark(color, 0.45), 4),
				)
			: times(
					doors,
					(i) =>
						box(12 + i * cell + 4, 34, cell - 8, high - 6, light(color, 0.22), 10) +
						box(
							i % 2 ? 12 + i * cell + 14 : 12 + (i + 1) * cell - 23,
							34 + high * 0.36,
							9,
							34,
							dark(color, 0.45),
							4,
						),
				);
		// A door that stands open, seen from its edge.
		const leaf =
			shape(`M6 26l26 14v${high - 22}l-26 14z`, light(color, 0.3)) +
			shape(`M13 44l12 6v${high - 50}l-12 7z`, light(color, 0.08));
		// One looks over the front of the drawer that has been pulled out, or between the doors.
		const inside =
			box(14, 30, width - 28, high, dark(color, 0.5), 6) +
			box(14, 30, width - 28, 16, dark(color, 0.64), 6) +
			(drawers
				? box(6, 30 + high * 0.7, width - 12, high * 0.36, light(color, 0.22), 8) +
					box(width / 2 - 26, 30 + high * 0.84, 52, 9, dark(color, 0.45), 4)
				: leaf + mirrored(width, leaf));
		return (
			box(14, height - 26, width - 28, 26, dark(color, 0.45), 4) +
			box(4, 12, width - 8, height - 28, color, 8) +
			(open ? inside : front) +
			sheen(4, 12, width - 8, height - 28) +
			box(0, 0, width, 24, top ?? dark(color, 0.25), 8) +
			box(0, 0, width, 9, light(top ?? color, 0.3), 4)
		);
	});
}

/** Open shelves with things on them. */
export function shelf(
	options: Make & {
		rows?: number;
		goods?: "books" | "food" | "binders" | "jars" | "none";
		seed?: number;
	} = {},
): Picture {
	const { width = 320, height = 460, color = WOOD, rows = 4, goods = "books", seed = 1 } = options;
	return drawing("shelf", width, height, () => {
		const high = (height - 14) / rows;
		const room = high - 34;
		const step = { books: 25, binders: 34, food: 50, jars: 50, none: width }[goods];
		const count = goods === "none" ? 0 : Math.floor((width - 44) / step);
		const tints = ["#f28b74", "#f7c860", "#84c7a5", "#7fb0e8", "#c6a0dc", "#fff6e6"];
		const piles = tints.map((): [number, number, number, number][] => []);
		const labels: [number, number, number, number][] = [];
		const lids: [number, number, number, number][] = [];
		for (let row = 0; row < rows; row++)
			for (let i = 0; i < count; i++) {
				const pick = (i * 7 + row * 5 + seed * 3) % 11;
				const x = 22 + i * step + ((width - 44) % step) / 2;
				const ground = 2 + (row + 1) * high;
				const tall = room * (goods === "binders" ? 0.92 : 0.68 + (pick % 4) * 0.08);
				if (goods === "books" && pick === 10) continue;
				piles[pick % tints.length]?.push([x, ground - tall, step - 4, tall]);
				if (goods === "books") continue;
				labels.push([x + 7, ground - tall * 0.66, step - 18, tall * 0.3]);
				if (goods === "jars" || (goods === "food" && pick % 3 === 0))
					lids.push([x + 5, ground - tall - 7, step - 14, 9]);
			}
		return (
			box(0, 0, width, height, dark(color, 0.2), 10) +
			boxes(
				dark(color, 0.42),
				Array.from({ length: rows }, (_, row) => [14, 14 + row * high, width - 28, high - 10]),
			) +
			piles.map((pile, i) => boxes(tints[i] ?? color, pile)).join("") +
			boxes("#fffdf6", labels) +
			boxes("#a8683c", lids) +
			boxes(
				light(color, 0.16),
				Array.from({ length: rows }, (_, row) => [10, 2 + (row + 1) * high, width - 20, 12]),
			) +
			sheen(0, 0, width, height, 10)
		);
	});
}

/** A board on the wall; with hooks, things hang from it. Its upper edge is that of the picture. */
export function board(options: Make & { hooks?: number } = {}): Picture {
	const { width = 300, height = 30, color = WOOD, hooks = 0 } = options;
	return drawing("board", width, height, () => {
		const step = width / Math.max(1, hooks);
		const under = hooks
			? times(hooks, (i) => line(`M${(i + 0.5) * step} 12v12q0 5 6 4`, dark(color, 0.5), 5))
			: [0.14, 0.86].map((x) => shape(`M${x * width - 9} 10h18l-9 20z`, dark(color, 0.35))).join("");
		return under + box(0, 0, width, 15, dark(color, 0.15), 5) + box(0, 0, width, 9, light(color, 0.16), 4);
	});
}

/** A carpet that lies on the floor. */
export function carpet(options: Make & { trim?: string; round?: boolean } = {}): Picture {
	const { width = 520, height = 150, color = "#f28b74", trim = "#ffe3b8", round = true } = options;
	return drawing("carpet", width, height, () => {
		const [x, y] = [width / 2, height / 2];
		const ring = (size: number, stroke: string, wide: number, dashes: string) =>
			`<ellipse cx="${x}" cy="${y - 3}" rx="${x * size}" ry="${y * size}" fill="none" stroke="${stroke}" stroke-width="${wide}" stroke-dasharray="${dashes}"/>`;
		if (round)
			return (
				ring(0.97, dark(trim, 0.1), 11, "4 5") +
				oval(x, y, x * 0.96, y * 0.95, dark(color, 0.18)) +
				oval(x, y - 3, x * 0.96, y * 0.93, color) +
				oval(x, y - 3, x * 0.84, y * 0.78, trim) +
				oval(x, y - 3, x * 0.79, y * 0.7, light(color, 0.2)) +
				ring(0.6, light(color, 0.42), 7, "22 14") +
				oval(x, y - 3, x * 0.36, y * 0.3, light(color, 0.32)) +
				ring(0.88, light(color, 0.3), 5, "10 10")
			);
		const slope = width * 0.08;
		const sheet = (inset: number, fill: string) =>
			shape(
				`M${slope + inset} ${inset * 0.5}H${width - slope - inset}L${width - inset * 1.4} ${height - inset * 0.6}H${inset * 1.4}z`,
				fill,
			);
		return (
			sheet(0, color) +
			sheet(18, trim) +
			sheet(27, light(color, 0.16)) +
			`<path d="M${slope + 9} 5H${width - slope - 9}M12 ${height - 6}H${width - 12}" stroke="${light(color, 0.45)}" stroke-width="7" stroke-dasharray="4 6"/>`
		);
	});
}

/** A low stage, seen from the front: whoever stands in the second row stands on it. */
export function dais(options: Make = {}): Picture {
	const { width = 800, height = 190, color = WOOD } = options;
	return drawing(
		"dais",
		width,
		height,
		() =>
			box(0, 0, width, height, dark(color, 0.12)) +
			box(0, 0, width, 70, light(color, 0.22)) +
			box(0, 66, width, 12, dark(color, 0.3)),
	);
}

/** A judge's or shop's counter with a panelled front. */
export function counter(options: Make & { top?: string; panels?: number } = {}): Picture {
	const { width = 500, height = 230, color = "#c07a4a", top = "#f6dcb8", panels = 4 } = options;
	const wide = (width - 40) / panels;
	return drawing(
		"counter",
		width,
		height,
		() =>
			box(10, 16, width - 20, height - 16, color, 6) +
			times(panels, (i) => box(20 + i * wide + 6, 50, wide - 12, height - 92, light(color, 0.16), 10)) +
			box(10, height - 24, width - 20, 24, dark(color, 0.35), 4) +
			sheen(10, 16, width - 20, height - 16, 6) +
			box(0, 0, width, 30, dark(top, 0.14), 10) +
			box(0, 0, width, 20, top, 10),
	);
}
