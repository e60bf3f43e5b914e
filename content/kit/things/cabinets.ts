/*
 * Draws five pieces of furniture from flat coloured shapes. Each function fills in default sizes
 * and colours, works out its measures and joins strings of markup from back to front, since what
 * comes later covers what came before. Plates and arches are mere path data, gathered into one
 * string so that a single shape or groove paints them together. Lighter strips on upper edges and
 * darker ones below give boards their thickness. All but the wall board hand the finished front to
 * solid, with colours for top and side.
 */
import type { Picture } from "../../../engine/assets/picture";
import { sheen } from "../gradients";
import { arched, groove, handles, plate, underEdge } from "../joinery";
import {
	again,
	box,
	boxes,
	dark,
	drawing,
	light,
	line,
	type Markup,
	onBothSides,
	shape,
	times,
} from "../shapes";
import { solid } from "../solid";
import { type Make, WOOD } from "./make";

// Furniture with doors, drawers or shelves.

/** A closed or open wardrobe, full of coats unless it is used for something else. */
export function wardrobe(options: Make & { open?: boolean; coats?: boolean } = {}): Picture {
	const { width = 300, height = 500, color = "#d99a63", open = false, coats = true } = options;
	const made = drawing(
		{ name: "wardrobe", stands: "firmly", carries: "on top", furnishes: true },
		width,
		height,
		() => {
			// A margin of 14 is left on either side: at width 300 each half is 136, and the leaves
			// start at 14 and 150. A leaf is drawn 4 narrower than its half, so that the dark
			// frame shows as a gap between them.
			const half = (width - 28) / 2;
			// The arch between the feet runs from width - 64 back to 64, so the outline would
			// cross itself at widths below 128.
			const foot = `M8 ${height - 30}h${width - 16}v30h-34q-4 -16 -22 -16H64q-18 0 -22 16h-34z`;
			const frame = shape(foot, dark(color, 0.42)) + box(6, 10, width - 12, height - 28, dark(color, 0.2), 6);
			// Both the closed and the open form add this last. It reaches down to 30 and so hides
			// the upper corners of the open doors, which begin at 24.
			const cornice =
				underEdge(14, 30, width - 28, 22) +
				box(5, 12, width - 10, 18, dark(color, 0.3), 6) +
				box(0, 0, width, 18, dark(color, 0.06), 6) +
				box(0, 0, width, 8, light(color, 0.36), 4);
			if (!open) {
				// At height 500 the arched panel runs from 56 to 298 and the lower one from 330 to
				// 440, inside a leaf that ends at 470.
				const tall = height * 0.5;
				const low = height * 0.66;
				return (
					frame +
					shape([14, 14 + half].map((x) => plate(x + 2, 32, half - 4, height - 62, 5)).join(""), color) +
					shape(
						[14, 14 + half]
							.map(
								(x) =>
									arched(x + 20, 56, half - 40, tall - 8) + plate(x + 20, low, half - 40, height * 0.22, 4),
							)
							.join(""),
						light(color, 0.2),
					) +
					groove(
						[14, 14 + half]
							.map(
								(x) =>
									arched(x + 20, 56, half - 40, tall - 8) + plate(x + 20, low, half - 40, height * 0.22, 4),
							)
							.join(""),
					) +
					sheen(6, 10, width - 12, height - 28, 6) +
					handles(`M${width / 2 - 13} ${height * 0.54}v26m26 0v-26`, "#7a4a2c", 8) +
					cornice
				);
			}
			// Without coats the list is empty, so the coats vanish, and the hangers are left out
			// too; the rail and the shelf stay.
			const tints = coats ? ["#ff8f7a", "#7fb5f0", "#ffd166", "#9ad39a", "#c9a0e8"] : [];
			const wide = (width - 68) / 5;
			const lengths = [0.36, 0.44, 0.33, 0.47, 0.38];
			const coat = (tint: string, i: number): Markup => {
				// At width 300 the coats start 46.4 apart, at 34, 80, 127, 173 and 220, but each
				// is 58 wide at its hem, so neighbours overlap. A hem lies at 106 + low: at height
				// 500 the longest ends at 341, clear of the shelf at 380.
				const [x, low] = [Math.round(34 + i * wide), Math.round(height * (lengths[i] ?? 0.4))];
				return (
					shape(`M${x + 14} 90l8 -6l8 6q14 4 18 16l4 ${low}q-30 8 -58 0l4 ${-low}q4 -12 16 -16z`, tint) +
					line(`M${x + 22} 100v${low - 12}`, dark(tint, 0.2), 3)
				);
			};
			return (
				frame +
				box(14, 32, width - 28, height - 62, "#7a4a33", 4) +
				underEdge(14, 32, width - 28, 60) +
				box(14, 66, width - 28, 7, "#e8c9a0") +
				(coats
					? line(tints.map((_, i) => `M${Math.round(34 + i * wide) + 22} 88v-20`).join(""), "#c9ced6", 3)
					: "") +
				tints.map(coat).join("") +
				box(14, height * 0.76, width - 28, 12, light(color, 0.1)) +
				underEdge(14, Math.round(height * 0.76) + 12, width - 28) +
				onBothSides(
					width,
					shape(`M14 32l-14 -8v${height - 30}l14 -14z`, light(color, 0.2)) +
						groove(`M3 56l8 6v${Math.round(height * 0.4)}l-8 4z`, 2),
				) +
				cornice
			);
		},
	);
	return solid(made, { top: color, side: color, inset: 6 });
}

/** A low cupboard with doors or drawers; an open one is empty, and one that is hung on a wall has no feet. */
export function cupboard(
	options: Make & { doors?: number; drawers?: boolean; top?: string; open?: boolean; hung?: boolean } = {},
): Picture {
	// The top has no default, because the slab is shaded differently when a colour is given for
	// it; otherwise it is derived from that of the body.
	const { width = 320, height = 240, color = "#e6ae78", doors = 2, drawers = false, top } = options;
	const { open, hung } = options;
	// Both endings close the path that starts at the left, 30 above the bottom: one with two feet
	// and an arch between them, the other with a plain strip that stops 12 above the bottom.
	const feet = hung ? "v18H10z" : "v30h-26q-4 -14 -20 -14H56q-16 0 -20 14h-26z";
	const made = drawing(
		{ name: "cupboard", stands: "firmly", carries: "on top", furnishes: true },
		width,
		height,
		() => {
			const cell = (width - 24) / doors;
			const high = height - 62;
			const pull = dark(color, 0.5);
			const face = light(color, 0.22);
			const front = () => {
				if (drawers) {
					// There are three drawers whatever the number of doors. Above 40 each, which
					// means a height over 182, they get an inner groove and a curved grip; lower
					// ones have no room and get a straight grip.
					const each = high / 3;
					const all = (inset: number) =>
						times(3, (i) =>
							plate(14 + inset, 34 + i * each + inset, width - 28 - 2 * inset, each - 8 - 2 * inset, 5),
						);
					const grip = each > 40 ? "q18 7 36 0" : "h36";
					return (
						shape(all(0), face) +
						(each > 40 ? groove(all(7), 2) : "") +
						handles(
							times(3, (i) => `M${width / 2 - 18} ${Math.round(30 + (i + 0.5) * each)}${grip}`),
							pull,
							7,
						)
					);
				}
				// The margin of the panel shrinks with the door once a cell is narrower than
				// 112.5, so that narrow doors keep a field in the middle.
				const inset = Math.min(18, cell * 0.16);
				const field = arched(16 + inset, 34 + inset, cell - 8 - 2 * inset, high - 6 - 2 * inset, cell / 9);
				// Offsets begin at one cell, as the first door is drawn in its own place; a single
				// door has none. Handles alternate between right and left, so that pairs meet: at
				// width 320 with two doors they are at 146 and 174.
				return (
					again(
						shape(plate(16, 34, cell - 8, high - 6, 6), face) + groove(field),
						Array.from({ length: doors - 1 }, (_, i) => [Math.round((i + 1) * cell), 0]),
					) +
					handles(
						times(
							doors,
							(i) =>
								`M${Math.round(12 + (i % 2 ? i * cell + 14 : (i + 1) * cell - 14))} ${Math.round(34 + high * 0.4)}v24`,
						),
						pull,
						8,
					)
				);
			};
			// A door that stands open, seen from its edge.
			const leaf =
				shape(`M6 26l26 14v${high - 22}l-26 14z`, light(color, 0.3)) +
				groove(`M13 44l12 6v${high - 50}l-12 7z`);
			// One looks over the front of the drawer that has been pulled out, or between the doors.
			const inside = () =>
				box(14, 30, width - 28, high, dark(color, 0.5), 6) +
				underEdge(14, 30, width - 28, 44) +
				(drawers
					? box(6, 30 + high * 0.7, width - 12, high * 0.36, face, 8) +
						handles(`M${width / 2 - 22} ${Math.round(30 + high * 0.87)}q22 8 44 0`, pull)
					: onBothSides(width, leaf));
			// The slab comes last, over its own shadow and the upper edge of the front. Sheen lies
			// on the open inside as well as on closed doors.
			return (
				shape(`M10 ${height - 30}h${width - 20}${feet}`, dark(color, 0.42)) +
				box(4, 12, width - 8, height - 28, color, 6) +
				(open ? inside() : front()) +
				sheen(4, 12, width - 8, height - 28, 6) +
				underEdge(4, 23, width - 8) +
				box(4, 12, width - 8, 12, dark(top ?? color, 0.34), 4) +
				box(0, 0, width, 18, top ? dark(top, 0.1) : dark(color, 0.18), 7) +
				box(0, 0, width, 9, light(top ?? color, 0.36), 4)
			);
		},
	);
	return solid(made, { top: top ?? color, side: color, round: 7, inset: 4 });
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
	const made = drawing(
		{ name: "shelf", stands: "firmly", carries: "on boards", furnishes: true },
		width,
		height,
		() => {
			// The 14 is made up of 2 above and a last board 12 thick, so the lowest board ends
			// exactly at the height: 2 + 446 + 12 = 460.
			const high = (height - 14) / rows;
			const room = high - 34;
			const step = { books: 25, binders: 34, food: 50, jars: 50, none: width }[goods];
			const count = goods === "none" ? 0 : Math.floor((width - 44) / step);
			const tints = ["#f28b74", "#f7c860", "#84c7a5", "#7fb0e8", "#c6a0dc", "#fff6e6"];
			// One list for each tint, so that all goods of a colour are painted by one call.
			const piles = tints.map((): [number, number, number, number][] => []);
			const labels: [number, number, number, number][] = [];
			const lids: [number, number, number, number][] = [];
			for (let row = 0; row < rows; row++)
				for (let i = 0; i < count; i++) {
					// Looks random but is repeatable: the same seed gives the same shelf, and
					// seeds 11 apart are alike. As 7 and 11 share no factor, eleven neighbours get
					// eleven different numbers.
					const pick = (i * 7 + row * 5 + seed * 3) % 11;
					// What is left over after whole steps is halved, which centres the row: at
					// width 320, eleven books of 25 leave 1 of 276.
					const x = Math.round(22 + i * step + ((width - 44) % step) / 2);
					const ground = Math.round(2 + (row + 1) * high);
					const tall = Math.round(room * (goods === "binders" ? 0.92 : 0.68 + (pick % 4) * 0.08));
					// A gap among the books. With seed 1 the second place of the top row is empty:
					// 7 + 0 + 3 = 10.
					if (goods === "books" && pick === 10) continue;
					piles[pick % tints.length]?.push([x, ground - tall, step - 4, tall]);
					if (goods === "books") continue;
					labels.push([x + 7, ground - Math.round(tall * 0.66), step - 18, Math.round(tall * 0.3)]);
					if (goods === "jars" || (goods === "food" && pick % 3 === 0))
						lids.push([x + 5, ground - tall - 7, step - 14, 9]);
				}
			// The same formula as for the ground of the goods, rounded alike, so that things stand
			// on their board without a slit.
			const boards = Array.from({ length: rows }, (_, row) => Math.round(2 + (row + 1) * high));
			return (
				box(4, 4, width - 8, height - 4, dark(color, 0.16), 5) +
				shape(
					times(rows, (row) => plate(14, 14 + row * high, width - 28, high - 10, 3)),
					dark(color, 0.46),
				) +
				// The side that the light from the left doesn't reach, and what each board throws on those below it.
				shape(
					times(rows, (row) => `M14 ${Math.round(14 + row * high)}h12v${Math.round(high - 12)}h-12z`),
					dark(color, 0.6),
				) +
				piles.map((pile, i) => boxes(tints[i] ?? color, pile)).join("") +
				boxes("#fffdf6", labels) +
				boxes("#a8683c", lids) +
				boards.map((y) => underEdge(14, Math.round(y - high + 12), width - 28, 24)).join("") +
				boxes(
					light(color, 0.2),
					boards.map((y) => [10, y, width - 20, 6]),
				) +
				boxes(
					dark(color, 0.06),
					boards.map((y) => [10, y + 6, width - 20, 6]),
				) +
				sheen(4, 4, width - 8, height - 4, 5) +
				box(0, 0, width, 14, dark(color, 0.1), 5) +
				box(0, 0, width, 6, light(color, 0.34), 3)
			);
		},
	);
	return solid(made, { top: color, side: color, inset: 4 });
}

/** A board on the wall; with hooks, things hang from it. Its upper edge is that of the picture. */
export function board(options: Make & { hooks?: number } = {}): Picture {
	const { width = 300, height = 30, color = WOOD, hooks = 0 } = options;
	return drawing({ name: "board", carries: "on top", furnishes: true }, width, height, () => {
		// At least 1, so that a board without hooks doesn't divide by zero. Three hooks on 300
		// hang at 50, 150 and 250.
		const step = width / Math.max(1, hooks);
		// A hook is let into its board, and a bracket curves up to the wall.
		const bracket = (x: number) =>
			`M${Math.round(x * width) - 10} 10h20v4q-3 12 -10 ${Math.min(16, height - 14)}q-7 -4 -10 ${-Math.min(16, height - 14)}z`;
		const under = hooks
			? line(
					times(hooks, (i) => `M${Math.round((i + 0.5) * step)} 12v12q0 5 6 4`),
					dark(color, 0.5),
					5,
				)
			: shape(bracket(0.14) + bracket(0.86), dark(color, 0.35));
		// Hooks or brackets go first: the board then covers their upper ends.
		return (
			under +
			box(5, 10, width - 10, 7, dark(color, 0.36), 3) +
			box(0, 0, width, 14, dark(color, 0.08), 4) +
			box(0, 0, width, 6, light(color, 0.34), 3)
		);
	});
}

/** A judge's or shop's counter with a panelled front. */
export function counter(options: Make & { top?: string; panels?: number } = {}): Picture {
	const { width = 500, height = 230, color = "#c07a4a", top = "#f6dcb8", panels = 4 } = options;
	const wide = (width - 40) / panels;
	// The last panel ends as far from the edge as the first begins: at width 500 they run from 26
	// to 474. The larger inset gives the inner groove, which is dropped at heights of 150 or less.
	const fields = (inset: number) =>
		times(panels, (i) =>
			plate(26 + i * wide + inset, 50 + inset, wide - 12 - 2 * inset, height - 92 - 2 * inset, 6),
		);
	const made = drawing(
		{ name: "counter", stands: "firmly", carries: "on top" },
		width,
		height,
		() =>
			box(10, 16, width - 20, height - 16, color, 6) +
			shape(fields(0), light(color, 0.16)) +
			groove(fields(0) + (height > 150 ? fields(12) : "")) +
			box(10, height - 24, width - 20, 24, dark(color, 0.35), 4) +
			box(10, height - 26, width - 20, 5, light(color, 0.2), 2) +
			sheen(10, 16, width - 20, height - 16, 6) +
			underEdge(10, 28, width - 20, 24) +
			box(5, 20, width - 10, 11, dark(top, 0.34), 4) +
			box(0, 0, width, 24, dark(top, 0.1), 8) +
			box(0, 0, width, 15, light(top, 0.2), 7),
	);
	return solid(made, { top, side: color, round: 8, inset: 10 });
}
