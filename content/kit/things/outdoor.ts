/*
 * Builds the vector pictures of things that stand or hang outdoors, from fences to gravestones. A
 * builder fills in defaults for its options, works out positions from width and height, and hands
 * `drawing` or `picture` a callback that returns SVG markup as one string. SVG paints in document
 * order, so the order in which the pieces are joined decides what covers what: shadows and hidden
 * parts come first, faces and highlights last. Shades are mostly derived from the one `color` with
 * `dark` and `light`, so a new colour recolours the thing as a whole. The builders keep no state
 * between calls.
 */
import type { Picture } from "../../../engine/assets/picture";
import { across, aslant, fading, lit, sheen } from "../gradients";
import { groove, inRelief, plate, underEdge } from "../joinery";
import { GLOW } from "../light";
import { again, box, boxes, cutTo, dark, drawing, light, line, oval, picture, shape, times } from "../shapes";
import { CANDLELIGHT, STREETLIGHT } from "../shining";
import type { Make } from "./make";

/** A fence of pickets, rails or palace stone. */
export function fence(options: Make & { style?: "picket" | "rail" | "stone" | "wire" } = {}): Picture {
	const { width = 450, height = 130, style = "picket" } = options;
	// The default colour depends on the style, so it can't stand in the destructuring above.
	const color =
		options.color ?? { picket: "#fffaf0", rail: "#b97c4c", stone: "#eee6da", wire: "#9aa5b4" }[style];
	return drawing("fence", width, height, () => {
		const gap = style === "picket" ? 45 : style === "wire" ? 110 : 130;
		// The count is rounded and the step then derived from it, so the bays fill the width
		// exactly. A rail fence of 450 gives 450 / 130 = 3.46, so 3 bays of 150.
		const count = Math.max(2, Math.round(width / gap));
		const step = width / count;
		// Left edges of the bays, such as 0, 150 and 300 for that fence. The right end has no
		// entry, so a style that needs a post there must add it, as the wire does.
		const xs = Array.from({ length: count }, (_, i) => Math.round(i * step));
		// Two bars across the whole width, at 44 and 88 for a height of 130. The nails repeat the
		// same shares and the same rounding, so change them together.
		const rails = [0.34, 0.68]
			.map((y) => Math.round(height * y))
			.map((y) => box(0, y, width, 16, dark(color, 0.2), 5) + box(0, y, width, 6, dark(color, 0.06), 3))
			.join("");
		if (style === "picket") {
			// Leaves 16 between neighbours: at a step of 45 a picket is 29 wide, from 8 to 37, and
			// the next begins at 53.
			const wide = Math.round(step) - 16;
			// Adding 8 puts the nail halfway down the 16 high rail. The stroke is only 0.1 long,
			// so the mark comes from the pen width and not from the length.
			const nail = (y: number) => `M${6 + wide / 2} ${Math.round(height * y) + 8}h.1`;
			return (
				rails +
				again(
					fading(
						[
							[0, light(color, 0.3)],
							[0.6, color],
							[1, dark(color, 0.16)],
						],
						(fill) => shape(`M8 ${height}V26q${wide / 2} -42 ${wide} 0V${height}z`, fill),
					) +
						box(4 + wide, 26, 4, height - 26, dark(color, 0.16)) +
						line(nail(0.34) + nail(0.68), dark(color, 0.34), 5),
					xs.slice(1).map((x) => [x, 0]),
				)
			);
		}
		if (style === "wire")
			return (
				line(
					times(Math.ceil(width / 34), (i) => {
						// Each cross spans 68 but starts 34 after the last, so neighbours overlap
						// by half and form a mesh. The right end is held at the width, which makes
						// the last crosses narrower. The posts are held back in the same way: at a
						// width of 450 the fifth stands at 436 instead of 450.
						const [from, to] = [i * 34, Math.min(width, i * 34 + 68)];
						return `M${from} 14L${to} ${height - 6}M${to} 14L${from} ${height - 6}`;
					}),
					color,
					3,
				) +
				times(count + 1, (i) => box(Math.min(width - 14, i * step), 0, 14, height, dark(color, 0.2), 6)) +
				box(0, 8, width, 10, dark(color, 0.2), 5) +
				box(0, 9, width, 3, light(color, 0.3), 1)
			);
		// Joins one piece of path per bay into a single string, so all posts or panels are drawn
		// as one shape.
		const all = (draw: (x: number) => string) => xs.map(draw).join("");
		const posts = lit(color, (fill) =>
			shape(
				all((x) => `M${x + 5} 15h25V${height}h-25z`),
				fill,
			),
		);
		// Posts follow the rails here so that they cover them. Past this branch only the stone
		// style is left.
		if (style === "rail")
			return (
				rails +
				posts +
				// One sees the rings of each post.
				line(
					all((x) => `M${x + 12} 18h11`),
					light(color, 0.4),
					10,
				) +
				line(
					all((x) => `M${x + 15} 18h5`),
					dark(color, 0.08),
					4,
				)
			);
		// A panel starts 8 past the right side of its post, which ends at x + 30, and stops 16
		// before the next bay. The same path is filled and then grooved, which keeps the edge on
		// the fill.
		const fields = all((x) => plate(x + 38, height * 0.48, step - 54, height * 0.34, 14));
		return (
			box(0, height * 0.3, width, height * 0.7, dark(color, 0.1)) +
			shape(fields, dark(color, 0.2)) +
			groove(fields) +
			underEdge(0, height * 0.26 + 16, width, 12) +
			box(0, height * 0.26, width, 16, color, 5) +
			box(0, height * 0.26, width, 5, light(color, 0.5), 2) +
			posts +
			lit(light(color, 0.2), (fill) =>
				shape(
					all((x) => `M${x + 5} 14a13 13 0 1 1 26 0z`),
					fill,
				),
			) +
			boxes(
				dark(color, 0.12),
				xs.map((x) => [x + 3, 20, 30, 8]),
			)
		);
	});
}

/** A sign on a post, or a board for the wall; its face is free for a label. */
export function signboard(options: Make & { style?: "post" | "wall" | "arrow" | "plaque" } = {}): Picture {
	const { style = "post" } = options;
	// The style is read first because the default height and colour depend on it.
	const {
		width = 260,
		height = style === "wall" || style === "plaque" ? 100 : 220,
		color = style === "plaque" ? "#3f5f9e" : "#dba067",
	} = options;
	return drawing({ name: "signboard", staysClear: true }, width, height, () => {
		// The plaque is a set of nested plates, each inset further than the last. The gold face is
		// 6 shorter than the plate behind it, which stays visible as a lower edge.
		if (style === "plaque")
			return (
				box(0, 0, width, height, "#b8801f", 10) +
				lit("#f2c14e", (fill) => box(0, 0, width, height - 6, fill, 10)) +
				box(4, 3, width - 8, 4, "#ffe9ae", 2) +
				box(9, 9, width - 18, height - 24, "#a8741c", 6) +
				lit(color, (fill) => box(12, 12, width - 24, height - 30, fill, 4))
			);
		// On a post the board is 110 high whatever the height, so a taller sign only gets a longer
		// post. The post starts at 60, hidden behind the board, and shows only where the height
		// goes beyond 110.
		const tall = style === "wall" ? height : 110;
		const post =
			style === "wall"
				? ""
				: box(width / 2 - 12, 60, 24, height - 60, dark(color, 0.32), 5) +
					box(width / 2 - 9, 60, 5, height - 66, dark(color, 0.08), 2) +
					underEdge(width / 2 - 12, tall, 24, 24);
		// Gives the outline of the board, drawn in by `inset`: 0 is the whole face, 10 the pale
		// field and its groove. An arrow 260 wide keeps its shoulder at 210 for both, while the
		// tip moves from 260 to 250. The other boards end 6 above `tall`, so the dark box behind
		// them shows as a lower edge.
		const face =
			style === "arrow"
				? (inset: number) =>
						`M${inset} ${inset}H${width - 50}L${width - inset} ${tall / 2}L${width - 50} ${tall - inset}H${inset}z`
				: (inset: number) => plate(inset, inset, width - 2 * inset, tall - 6 - 2 * inset, inset ? 6 : 12);
		// Nails sit 13 in from the sides. An arrow narrows from width - 50 on, so its right pair
		// moves to width - 62 to stay on the full-height part.
		const corners = [13, style === "arrow" ? width - 62 : width - 13];
		return (
			post +
			(style === "arrow" ? "" : box(0, 4, width, tall - 4, dark(color, 0.4), 12)) +
			lit(color, (fill) => shape(face(0), fill)) +
			// Its field is free for a word, so the wood shows no more than a line or two.
			shape(face(10), light(color, 0.48)) +
			groove(face(10)) +
			line(
				`M24 ${Math.round(tall * 0.3)}q${Math.round(width * 0.1)} 5 ${Math.round(width * 0.22)} 0M${Math.round(width * 0.6)} ${tall - 30}q${Math.round(width * 0.1)} -5 ${Math.round(width * 0.2)} 0`,
				light(color, 0.3),
				3,
			) +
			line(corners.flatMap((x) => [6, tall - 12].map((y) => `M${x} ${y}h.1`)).join(""), dark(color, 0.5), 5)
		);
	});
}

/**
 * A tent seen from the front, with the pole in the middle and one side open.
 */
export function tent(options: Make = {}): Picture {
	const { width = 380, height = 260, color = "#ff9e5e" } = options;
	const [x, foot] = [Math.round(width / 2), height - 6];
	// Turns a share of the width into a whole number. The cloth, seams and doorway use mirrored
	// pairs such as 0.3 and 0.7, which must change together or the tent leans; only the flap is
	// one-sided.
	const at = (share: number) => Math.round(width * share);
	return drawing("tent", width, height, () => {
		// Its sides sag a little between the pole and the pegs.
		const cloth = `M${x} 6Q${at(0.7)} ${Math.round(height * 0.56)} ${width - 14} ${foot}H14Q${at(0.3)} ${Math.round(height * 0.56)} ${x} 6z`;
		return (
			line(
				`M${x} 4v14M18 ${foot - 8}L4 ${foot}M${width - 18} ${foot - 8}L${width - 4} ${foot}`,
				"#8b5a3c",
				7,
			) +
			aslant(
				[
					[0.1, light(color, 0.3)],
					[0.5, color],
					[0.9, dark(color, 0.26)],
				],
				(fill) => shape(cloth, fill),
			) +
			line(
				`M${x} 10Q${at(0.38)} ${Math.round(height * 0.56)} ${at(0.22)} ${foot}M${x} 10Q${at(0.62)} ${Math.round(height * 0.56)} ${at(0.78)} ${foot}`,
				dark(color, 0.24),
				4,
			) +
			fading(
				[
					[0, "#4a2c22"],
					[1, "#7c5038"],
				],
				(fill) => shape(`M${x} ${Math.round(height * 0.28)}L${at(0.66)} ${foot}H${at(0.34)}z`, fill),
			) +
			// One flap is turned back.
			shape(
				`M${x} ${Math.round(height * 0.28)}Q${at(0.43)} ${Math.round(height * 0.7)} ${at(0.4)} ${foot}H${at(0.27)}Q${at(0.42)} ${Math.round(height * 0.7)} ${x} ${Math.round(height * 0.28)}z`,
				"#fff0d8",
			) +
			line(`M${at(0.385)} ${Math.round(height * 0.76)}h${at(0.05)}`, dark(color, 0.3), 6) +
			line(`M16 ${foot}H${width - 16}`, dark(color, 0.34), 5)
		);
	});
}

/** A rope that hangs down, with a knot every so often. */
export function rope(options: Make & { knots?: boolean } = {}): Picture {
	const { width = 30, height = 500, color = "#dcb27a", knots = true } = options;
	// Both counts round down, so nothing runs past the lower end. A rope of 500 gets 22 twist
	// marks, the last starting at 476, and 3 knots at 70, 200 and 330. Below a height of 130 there
	// are no knots.
	return picture(
		"rope",
		width,
		height,
		() =>
			box(width / 2 - 8, 0, 16, height, color, 6) +
			line(
				times(Math.floor(height / 22), (i) => `M${width / 2 - 6} ${i * 22 + 14}l12 -9`),
				dark(color, 0.3),
				4,
			) +
			(knots
				? times(Math.floor(height / 130), (i) =>
						box(width / 2 - 14, 70 + i * 130, 28, 28, light(color, 0.2), 12),
					)
				: ""),
	);
}

/**
 * Rungs between two side rails, spaced to suit the height.
 */
export function ladder(options: Make = {}): Picture {
	const { width = 120, height = 480, color = "#d4935a" } = options;
	const steps = Math.max(2, Math.round(height / 64));
	// Rungs sit in the middle of equal shares, with half a gap at either end, so ladders of the
	// same height stacked on each other keep an even spacing. A height of 480 gives 8 rungs, from
	// 30 to 450 in steps of 60.
	const ys = Array.from({ length: steps }, (_, i) => Math.round(((i + 0.5) * height) / steps));
	// The rungs reach 10 under each side rail, and the rails are drawn later to hide their ends.
	// The nails come last, at the middle of the rails.
	return drawing(
		{ name: "ladder", tells: true },
		width,
		height,
		() =>
			boxes(
				light(color, 0.26),
				ys.map((y) => [10, y - 8, width - 20, 12]),
			) +
			boxes(
				dark(color, 0.3),
				ys.map((y) => [10, y + 4, width - 20, 5]),
			) +
			across(
				[
					[0, light(color, 0.3)],
					[0.5, color],
					[1, dark(color, 0.26)],
				],
				(fill) => box(0, 0, 20, height, fill, 7) + box(width - 20, 0, 20, height, fill, 7),
			) +
			line(ys.map((y) => `M10 ${y}h.1M${width - 10} ${y}h.1`).join(""), dark(color, 0.46), 7),
	);
}

/**
 * A wall of staggered bricks in three tints over a ground of `joint` colour, which shows through
 * the gaps as mortar.
 */
export function brickWall(options: Make & { joint?: string } = {}): Picture {
	const { width = 420, height = 240, color = "#d98763", joint = "#f2cdb0" } = options;
	// Rows are about 40 high and stretch to fill the height exactly. A height of at least 20 gives
	// one row or more.
	const rows = Math.round(height / 40);
	const step = height / rows;
	/** Some are darker, some lighter than the rest. */
	const tints = [color, dark(color, 0.12), light(color, 0.16)];
	// Makes one path per tint by walking the whole grid and keeping the bricks whose remainder
	// picks that tint: 1 is darker, 4 lighter, the rest plain. In the first row brick 3 gives 15 %
	// 7 = 1 and brick 5 gives 25 % 7 = 4. No chance is involved, so the same options give the same
	// wall. Odd rows shift left by 45, and the extra brick per row fills the space this leaves on
	// the right.
	const bricks = tints.map((_, tint) =>
		times(rows, (r) =>
			times(Math.ceil(width / 90) + 1, (i) =>
				((i * 5 + r * 3) % 7 === 1 ? 1 : (i * 5 + r * 3) % 7 === 4 ? 2 : 0) === tint
					? `M${i * 90 - (r % 2 ? 45 : 0) + 3} ${Math.round(r * step) + 3}h83v${Math.round(step) - 7}h-83z`
					: "",
			),
		),
	);
	// The cut trims bricks that stick out on either side. A small wall may have no brick of some
	// tint, and its empty path is skipped.
	return drawing("brickWall", width, height, () =>
		cutTo(
			0,
			0,
			width,
			height,
			box(0, 0, width, height, joint, 8) +
				bricks.map((d, i) => (d ? inRelief(d, tints[i] ?? color, dark(joint, 0.3)) : "")).join("") +
				sheen(0, 0, width, height, 8),
		),
	);
}

/** One piece of a bridge; pieces side by side make a longer one. */
export function bridgePiece(options: Make & { style?: "plank" | "stone" | "rope" } = {}): Picture {
	const { width = 300, height = 120, style = "plank" } = options;
	const color = options.color ?? (style === "stone" ? "#d9d0c4" : "#c98752");
	// Planks are about 50 wide and posts about 140 apart; at least one post remains on a short
	// piece.
	const planks = Math.round(width / 50);
	const posts = Math.max(1, Math.round(width / 140));
	return drawing("bridgePiece", width, height, () => {
		if (style === "stone") {
			// The arch is 0.72 of the width with 0.14 on either side, and its radius is half its
			// span. It is painted over the wall, not cut out, so nothing behind the picture shows
			// through. The seams in the wall are one thick horizontal stroke whose dashes are 3
			// long, which makes them look like upright lines.
			const arch = `M${Math.round(width * 0.14)} ${height}a${Math.round(width * 0.36)} ${Math.round(height * 0.6)} 0 0 1 ${Math.round(width * 0.72)} 0`;
			return (
				lit(dark(color, 0.08), (fill) => box(0, 20, width, height - 20, fill)) +
				`<path d="M0 ${Math.round(height * 0.66)}H${width}" stroke="${dark(color, 0.24)}" stroke-width="${Math.round(height * 0.66)}" stroke-dasharray="3 ${Math.round(width / 7)}" opacity=".5"/>` +
				line(`M0 ${Math.round(height * 0.56)}H${width}`, dark(color, 0.2), 3) +
				shape(`${arch}z`, "#8fc7e0") +
				line(arch, light(color, 0.24), 11) +
				underEdge(0, 34, width, 16) +
				box(0, 12, width, 24, dark(color, 0.06), 5) +
				box(0, 12, width, 9, light(color, 0.5), 4)
			);
		}
		// The hangers of the rope start at 24 because the sagging rope, 9 thick, is at about 21 a
		// quarter of the way along. Wooden posts stand in the middle of equal shares, at 75 and
		// 225 for a width of 300, so the spacing carries on into a neighbouring piece of the same
		// width.
		const rail =
			style === "rope"
				? line(
						`M0 10Q${width / 2} 40 ${width} 10M${width * 0.25} 24V${height - 30}M${width * 0.75} 24V${height - 30}`,
						"#c99f62",
						9,
					) + line(`M0 8Q${width / 2} 38 ${width} 8`, "#f0d5a4", 3)
				: times(posts, (i) => {
						const x = Math.round(((i + 0.5) * width) / posts);
						return (
							box(x - 9, 2, 18, height - 34, dark(color, 0.2), 5) +
							box(x - 6, 5, 5, height - 42, light(color, 0.1), 2)
						);
					}) +
					box(0, 8, width, 14, dark(color, 0.08), 5) +
					box(0, 8, width, 5, light(color, 0.34), 2);
		// Path of every second plank, starting at 0 or 1, so that neighbours can differ in tint. A
		// plank 50 wide is drawn 46 wide, which leaves a gap of 4. With a single plank the odd
		// path is empty and is not drawn.
		const boards = (from: number) =>
			times(planks, (i) =>
				i % 2 === from
					? `M${Math.round((i * width) / planks) + 2} ${height - 40}h${Math.round(width / planks) - 4}v28h${4 - Math.round(width / planks)}z`
					: "",
			);
		return (
			rail +
			box(0, height - 16, width, 14, dark(color, 0.42), 4) +
			inRelief(boards(0), light(color, 0.14), dark(color, 0.34)) +
			(planks > 1 ? inRelief(boards(1), color, dark(color, 0.34)) : "") +
			line(`M4 ${height - 37}H${width - 4}`, light(color, 0.4), 3)
		);
	});
}

/**
 * A lamp on an iron post. `on` changes only the colours of the glass; the `shines` setting is
 * passed either way.
 */
export function streetLamp(options: Make & { on?: boolean } = {}): Picture {
	const { width = 110, height = 520, color = "#5f6f80", on = false } = options;
	const x = width / 2;
	// The 170 taken from the height is the sum of the fixed parts of the outline: 84 above the
	// pole, then 9, 42, 15 and 20 for the foot. Change one of them and 170 must follow, or the
	// foot misses the lower edge.
	return drawing(
		{ name: "streetLamp", shines: STREETLIGHT },
		width,
		height,
		() =>
			across(
				[
					[0, light(color, 0.34)],
					[0.5, color],
					[1, dark(color, 0.34)],
				],
				(fill) =>
					// Iron, with rings on it and a broad foot.
					shape(
						`M${x - 6} 84h12l2 ${height - 170}h5v9h-3l4 42q2 12 14 15v20h-56v-20q12 -3 14 -15l4 -42h-3v-9h5z`,
						fill,
					) +
					box(x - 12, 88, 24, 8, fill, 4) +
					box(x - 11, Math.round(height * 0.4), 22, 8, fill, 4),
			) +
			shape(`M${x - 30} 26h60l-12 62h-36z`, on ? GLOW : "#d5e6ee") +
			shape(`M${x - 22} 28h16l-2 56h-8z`, on ? "#FFF8DC" : "#ffffff") +
			line(`M${x - 29} 28l11 60h36l11 -60`, dark(color, 0.1), 4) +
			shape(`M${x - 40} 28q40 -46 80 0z`, dark(color, 0.2)) +
			line(`M${x - 24} 18q12 -9 24 -9`, light(color, 0.3), 4),
	);
}

/** The striped roof of a market stall on its two poles: the seller stands under it, behind a table. */
export function stallRoof(options: Make = {}): Picture {
	const { width = 400, height = 530, color = "#f0685a" } = options;
	return drawing("stallRoof", width, height, () => {
		// Eight stripes cover the roof, and a width that is a multiple of 8 makes them end exactly
		// at its edge.
		const stripe = Math.round(width / 8);
		// Draws every second stripe, from 0 or from 1, so that two calls fill the roof. A stripe
		// falls straight to 106 and ends in a half circle: 50 wide, it reaches 131. The poles are
		// drawn before the cloth, which hides their tops.
		const cloth = (from: number, fill: string) =>
			shape(
				[0, 2, 4, 6]
					.map(
						(i) => `M${(i + from) * stripe} 10h${stripe}v96a${stripe / 2} ${stripe / 2} 0 0 1 ${-stripe} 0z`,
					)
					.join(""),
				fill,
			);
		return (
			[24, width - 40]
				.map(
					(pole) =>
						box(pole, 60, 16, height - 60, "#a86c40", 4) + box(pole + 3, 110, 4, height - 116, "#d39a66", 2),
				)
				.join("") +
			fading(
				[
					[0, dark(color, 0.12)],
					[0.6, color],
					[1, light(color, 0.2)],
				],
				(fill) => cloth(0, fill),
			) +
			fading(
				[
					[0, "#e9ddcc"],
					[0.6, "#fffaf0"],
				],
				(fill) => cloth(1, fill),
			) +
			line(`M6 92H${width - 6}`, dark(color, 0.18), 3) +
			underEdge(0, 20, width, 16) +
			box(0, 0, width, 22, dark(color, 0.28), 8) +
			box(4, 2, width - 8, 6, light(color, 0.3), 3)
		);
	});
}

/** A paper lantern; it glows at night. */
export function lantern(options: Make = {}): Picture {
	const { width = 110, height = 190, color = "#f0523c" } = options;
	// The three ovals share their height and differ in width, which makes the paper look round.
	// The gold caps come later to cover the tips at 34 and 134. Upright positions are fixed and
	// don't follow the height: the tassel ends at 156 + 34 = 190, the default. Upper case changes
	// only the spelling of a hex colour, not how SVG shows it.
	return picture(
		{ name: "lantern", hangs: "on a cord", shines: CANDLELIGHT },
		width,
		height,
		() =>
			box(width / 2 - 2, 0, 4, 40, "#8b5a3c") +
			oval(width / 2, 84, width / 2, 50, color.toUpperCase()) +
			oval(width / 2, 84, width * 0.28, 50, light(color, 0.2).toUpperCase()) +
			oval(width / 2, 84, width * 0.09, 50, light(color, 0.36).toUpperCase()) +
			box(width / 2 - 26, 30, 52, 12, "#f7c548", 5) +
			box(width / 2 - 26, 126, 52, 12, "#f7c548", 5) +
			box(width / 2 - 3, 136, 6, 24, "#f7c548") +
			shape(`M${width / 2 - 9} 156h18l5 34h-28z`, color),
	);
}

/**
 * A park bench seen from the front: two boards for the back, one for the seat, on iron legs.
 */
export function bench(options: Make = {}): Picture {
	const { width = 340, height = 160, color = "#cf8d55" } = options;
	const legs = [43, width - 43];
	return drawing({ name: "bench", stands: "on legs", carries: "on top" }, width, height, () => {
		// One board: a dark box down to y + high, and a face that stops 5 earlier so the dark
		// shows as its lower edge. The bolts at 12 and 46 are 12 below the tops of the back boards
		// at 0 and 34, so they move with them.
		const board = (y: number, high: number, tint: string) =>
			box(0, y + 4, width, high - 4, dark(tint, 0.3), 8) +
			lit(tint, (fill) => box(0, y, width, high - 5, fill, 8)) +
			box(6, y + 2, width - 12, 4, light(tint, 0.4), 2);
		return (
			// Iron feet that curve outwards.
			line(
				legs
					.map(
						(x, i) =>
							`M${x} 14V${height - 34}q0 18 ${i ? 14 : -14} 28M${x} ${height - 34}q0 18 ${i ? -10 : 10} 28`,
					)
					.join(""),
				"#5d6675",
				13,
			) +
			line(legs.map((x) => `M${x - 2} 66V${height - 36}`).join(""), "#98a2b0", 3) +
			board(0, 27, light(color, 0.06)) +
			board(34, 27, light(color, 0.06)) +
			line(legs.flatMap((x) => [12, 46].map((y) => `M${x} ${y}h.1`)).join(""), dark(color, 0.5), 7) +
			board(82, 32, light(color, 0.2))
		);
	});
}

/** A round-topped or cross-shaped stone of a friendly graveyard. */
export function gravestone(options: Make & { style?: "round" | "cross" } = {}): Picture {
	const { width = 130, height = 170, color = "#aab2c2", style = "round" } = options;
	return drawing("gravestone", width, height, () => {
		// The stone is drawn 50 taller than the picture and cut off 4 above its foot, so its
		// rounded lower corners never show and it seems to go into the ground.
		const tall = height + 50;
		// A dark copy comes first and the lit face over it. The cross shifts its face by 4 both
		// ways; the round stone makes its face 10 narrower, leaving a dark strip on the right.
		// Each round box has a radius of half its own width, 55 for 110, which gives the full arch
		// on top.
		const stone =
			style === "cross"
				? box(width / 2 - 16, 4, 40, tall, dark(color, 0.3), 9) +
					box(14, 44, width - 20, 38, dark(color, 0.3), 9) +
					lit(
						color,
						(fill) => box(width / 2 - 20, 0, 40, tall, fill, 9) + box(10, 40, width - 20, 38, fill, 9),
					) +
					line(`M${width / 2 - 12} 10v26M18 48h${width / 2 - 34}`, light(color, 0.5), 4)
				: box(10, 0, width - 20, tall, dark(color, 0.3), width / 2 - 10) +
					lit(color, (fill) => box(10, 0, width - 30, tall, fill, width / 2 - 15)) +
					line(`M18 70q2 -50 ${width / 2 - 30} -60`, light(color, 0.46), 4) +
					groove(
						`M${Math.round(width * 0.36)} 62h${Math.round(width * 0.24)}M${Math.round(width * 0.3)} 86h${Math.round(width * 0.36)}`,
						7,
					) +
					line(`M${width - 34} ${height - 66}l-10 14l6 10l-12 16`, dark(color, 0.26), 3);
		return (
			cutTo(0, 0, width, height - 4, stone) +
			shape(
				times(5, (i) => {
					// Tufts stand at 0.1, 0.3 and so on to 0.9 of the width, 26 apart for a width
					// of 130. Each is 25 wide, so they nearly touch and hide the cut edge; a wider
					// stone shows gaps between them. Every second tuft is taller.
					const x = Math.round(width * (0.1 + i * 0.2));
					return `M${x - 13} ${height}q0 -14 6 -${16 + (i % 2) * 8}q2 8 5 10q3 -10 10 -${12 + (i % 2) * 4}q4 10 4 ${18 + (i % 2) * 4}z`;
				}),
				"#7fb36e",
			)
		);
	});
}
