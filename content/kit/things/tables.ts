/*
 * Draws tables, a desk and a stage, most of them scaled from a width and height that the caller
 * may override. Each one joins pieces of markup from back to front, so a later piece covers an
 * earlier one: legs come before the top that hides their upper ends. The straight table and the
 * desk are drawn flat first and then handed to solid with the colours of their top and side; the
 * others are returned as drawn.
 */
import type { Picture } from "../../../engine/assets/picture";
import { fading, lit, sheen } from "../gradients";
import { groove, handles, plate, turnedLegs, underEdge } from "../joinery";
import { box, dark, drawing, light, line, type Markup, oval, picture, shape, times } from "../shapes";
import { solid } from "../solid";
import { type Make, WOOD } from "./make";

/** The upper edge of a table: what stands on it, stands there. */
const tableTop = (width: number, color: string): Markup =>
	box(7, 18, width - 14, 14, dark(color, 0.34), 6) +
	box(0, 0, width, 25, dark(color, 0.06), 9) +
	box(0, 0, width, 13, light(color, 0.3), 7);

/** A table; with a cloth it hides what stands below it. */
export function table(options: Make & { cloth?: string; round?: boolean } = {}): Picture {
	const { width = 400, height = 210, color = WOOD, cloth, round = false } = options;
	const made = drawing({ name: "table", stands: "on legs", carries: "on top" }, width, height, () => {
		const middle = width / 2;
		// How far the board under the top curves in at each end: 14 percent of the width, but 46
		// at most. A width of 300 gives 42, the default 400 would give 56 and is held at 46.
		const curve = Math.round(Math.min(46, width * 0.14));
		const legs = round
			? turnedLegs([middle], 26, height - 22, 34, dark(color, 0.22)) +
				shape(
					`M${middle - 74} ${height}q6 -18 30 -20q30 -4 34 -22h20q4 18 34 22q24 2 30 20h-20q-6 -8 -26 -8h-56q-20 0 -26 8z`,
					dark(color, 0.3),
				)
			: // Those at the back are seen between the others, higher up.
				(height > 90 && !cloth
					? shape(
							[64, width - 80].map((x) => `M${x} 40h16l-4 ${height - 64}h-8z`).join(""),
							dark(color, 0.42),
						)
					: "") +
				shape(
					`M36 26H${width - 36}V62q${-curve} 0 ${-curve} -16H${36 + curve}q0 16 ${-curve} 16z`,
					dark(color, 0.26),
				) +
				underEdge(36, 30, width - 72, 14) +
				turnedLegs([41, width - 41], 26, height, 28, dark(color, 0.14));
		// The cloth brings its own upper band, so the wooden top is drawn only without one. The
		// front legs stay in both cases and show below the hem.
		if (!cloth) return legs + tableTop(width, color);
		return legs + clothOver(width, height * 0.5, cloth);
	});
	return solid(made, {
		top: cloth ?? color,
		round: 9,
		deep: 0.13,
		side: cloth,
		inset: 5,
		low: height * 0.5 + 18,
	});
}

/** A cloth that falls over the edge of a table, in soft folds with a wavy hem. */
function clothOver(width: number, fall: number, cloth: string): Markup {
	// At least two waves, each about 62 wide. A width of 400 gives 6 waves with a step of 65.33,
	// starting at x 4, 69, 135, 200, 265 and 331.
	const waves = Math.max(2, Math.round(width / 62));
	const step = (width - 8) / waves;
	const hem = Math.round(14 + fall);
	const xs = Array.from({ length: waves }, (_, i) => Math.round(4 + step * i));
	const half = Math.round(step / 2);
	// Runs from left to right, while the hem of the cloth below is traced from right to left and
	// so takes the same steps with a minus.
	const wave = (y: number) => xs.map((x) => `M${x} ${y}q${half} 22 ${Math.round(step)} 0`).join("");
	return (
		lit(cloth, (fill) =>
			shape(
				`M8 4H${width - 8}L${width - 4} ${hem}${xs.map(() => `q${-half} 28 ${-Math.round(step)} 0`).join("")}z`,
				fill,
			),
		) +
		// Each fold is narrow at the edge of the table, and opens towards the hem.
		shape(
			(fall > 60 ? xs.slice(1) : [])
				.map(
					(x) =>
						`M${x} 26q-2 ${Math.round(fall * 0.5)} -13 ${hem - 20}q10 2 15 -6q7 4 13 2q-13 ${-Math.round(fall * 0.5)} -15 ${24 - hem}z`,
				)
				.join(""),
			dark(cloth, 0.14),
		) +
		line(wave(hem - 12), light(cloth, 0.5), 4) +
		underEdge(6, 20, width - 12, 14) +
		box(0, 0, width, 22, light(cloth, 0.5), 10)
	);
}

/** A large round table, seen a little from above: there is room on it for many dishes, one behind the other. */
export function roundTable(options: Make & { depth?: number } = {}): Picture {
	const { width = 600, height = 300, color = WOOD, depth = 200 } = options;
	return drawing({ name: "roundTable", stands: "on legs", carries: "on top" }, width, height, () => {
		const x = width / 2;
		// One oval of the board, moved down by y and drawn in by inset, half as much vertically
		// because the round top is seen flattened. Stacked from the lowest up, the darker ovals
		// show only as a rim: at depth 200 the lowest one reaches down to y 220, so the height
		// must be greater for the legs to be seen.
		const top = (y: number, inset: number, fill: string) =>
			oval(x, depth / 2 + y, x - inset, depth / 2 - inset * 0.5, fill);
		return (
			turnedLegs(
				[0.23, 0.77].map((at) => width * at),
				Math.round(depth * 0.7),
				height,
				36,
				dark(color, 0.36),
			) +
			top(22, 4, dark(color, 0.42)) +
			top(12, 0, dark(color, 0.2)) +
			top(0, 0, light(color, 0.34)) +
			lit(light(color, 0.12), (fill) => top(2, 5, fill)) +
			`<ellipse cx="${x}" cy="${depth / 2 + 2}" rx="${x - 34}" ry="${depth / 2 - 19}" fill="none" stroke="${dark(color, 0.1)}" stroke-width="4"/>`
		);
	});
}

/** A desk with drawers on one side. */
export function desk(options: Make = {}): Picture {
	const { width = 400, height = 220, color = WOOD } = options;
	const made = drawing({ name: "desk", stands: "on legs", carries: "on top" }, width, height, () => {
		// Three drawers share what the top and the plinth leave. At height 220 each gets 57.33, of
		// which 7 is the gap, so the last front ends at y 203, above the plinth at 208.
		const each = (height - 48) / 3;
		// Fill and groove use this same outline, so they cannot drift apart; the handles repeat
		// the step to sit at mid-height of each front.
		const fronts = times(3, (i) => plate(width - 142, 38 + i * each, 114, each - 7, 5));
		return (
			fading(
				[
					[0, dark(color, 0.52)],
					[1, dark(color, 0.26)],
				],
				(fill) => box(24, 20, width - 60, height * 0.42, fill, 4),
			) +
			turnedLegs([32], 20, height, 26, dark(color, 0.14)) +
			box(width - 152, 20, 134, height - 20, color, 6) +
			shape(fronts, light(color, 0.18)) +
			groove(fronts, 2) +
			box(width - 156, height - 12, 142, 12, dark(color, 0.35), 4) +
			handles(
				times(3, (i) => `M${width - 102} ${Math.round(34 + (i + 0.5) * each)}q17 7 34 0`),
				"#7a4a2c",
				7,
			) +
			sheen(width - 152, 20, 134, height - 20, 6) +
			underEdge(18, 30, width - 36) +
			tableTop(width, color)
		);
	});
	return solid(made, { top: color, side: color, round: 9, inset: 18 });
}

/** A low stage, seen from the front: whoever stands in the second row stands on it. */
export function dais(options: Make = {}): Picture {
	const { width = 800, height = 190, color = WOOD } = options;
	// One panel for about 160 of width, and at least two. What remains below the floor and its
	// edge is low; at 40 or less, a height of up to 118, the panels are left out.
	const [panels, low] = [Math.max(2, Math.round(width / 160)), height - 78];
	const wide = (width - 20) / panels;
	return drawing(
		{ name: "dais", stands: "firmly" },
		width,
		height,
		() =>
			box(0, 0, width, height, dark(color, 0.12)) +
			fading(
				[
					[0, light(color, 0.12)],
					[1, light(color, 0.32)],
				],
				(fill) => box(0, 0, width, 70, fill),
			) +
			// Boards that come towards us.
			line(
				times(panels * 2 - 1, (i) => {
					// The joints are half a panel apart, without one at either end. Their far ends
					// are drawn 6 percent towards the middle: at width 800 the first runs from x
					// 99 at the back to 80 in front, and the middle one is upright.
					const x = ((i + 1) * width) / panels / 2;
					return `M${Math.round(width / 2 + (x - width / 2) * 0.94)} 3L${Math.round(x)} 64`;
				}),
				dark(color, 0.08),
				3,
			) +
			(low > 40 ? groove(times(panels, (i) => plate(18 + i * wide, 96, wide - 16, low - 30, 5))) : "") +
			underEdge(0, 78, width, 20) +
			box(0, 66, width, 13, dark(color, 0.3)) +
			box(0, 66, width, 4, light(color, 0.4)),
	);
}

export const smallTable = (): Picture =>
	picture(
		"wooden table",
		130,
		100,
		() => shape("M14 22H32L26 98H12zM98 22H116L118 98H104z", "#a5683c") + box(2, 8, 126, 20, "#d99a5b", 6),
	);
