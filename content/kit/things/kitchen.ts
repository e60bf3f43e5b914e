/*
 * Each kitchen prop fills in defaults where it takes options, then hands a name, a size and a
 * callback to its drawing helper; the callback joins pieces of markup into one string. In that
 * string the later piece is painted over the earlier one, so the order of the terms is the order
 * of the layers, from the back to the front. Fridge, stove and washing machine pass their finished
 * drawing on through solid, together with the colours for top and side, while the others return
 * theirs directly. Sizes are partly shares of width and height and partly fixed pixels, so a very
 * different size shifts the proportions.
 */
import type { Picture } from "../../../engine/assets/picture";
import { across, fading, lit } from "../gradients";
import { groove, handles, plate, underEdge } from "../joinery";
import { box, boxes, dark, disc, drawing, faint, light, line, oval, shape, times } from "../shapes";
import { FIRELIGHT, SCREEN } from "../shining";
import { solid } from "../solid";
import { tool } from "./handTool";
import type { Make } from "./make";

/**
 * Open and closed share the feet and the darker body, then part ways: the open one returns early
 * with its shelves, the closed one goes on to two doors and their handles. Only the open one is
 * given a shine.
 */
export function fridge(options: Make & { open?: boolean } = {}): Picture {
	const { width = 210, height = 450, color = "#9fd8d2", open = false } = options;
	const made = drawing(
		{ name: "fridge", carries: "on top", shines: open ? SCREEN : undefined },
		width,
		height,
		() => {
			// The upper door takes about a third: at the height of 450 the split lies at 153. The
			// doors end at split - 2 and begin again at split + 4, so a gap of 6 shows the dark
			// body between them.
			const split = Math.round(height * 0.34);
			const body =
				box(20, height - 16, 30, 16, "#5d6470", 4) +
				box(width - 50, height - 16, 30, 16, "#5d6470", 4) +
				box(0, 0, width, height - 8, dark(color, 0.22), 24);
			if (open) {
				// As many as there is room for.
				const shelves = Math.floor((height - 68) / 96);
				// At 210 by 450 this gives floor(162 / 46) = 3 things in a row, on floor(382 / 96)
				// = 3 shelves. Rounding down keeps the last thing and the lowest shelf inside the
				// pale interior.
				const inRow = Math.floor((width - 48) / 46);
				const food = ["#ff8f7a", "#ffd166", "#8fd08a", "#c9a0e8"];
				return (
					body +
					lit(color, (fill) => box(0, 0, width - 10, height - 12, fill, 24)) +
					fading(
						[
							[0, "#ffffff"],
							[1, "#dcebf3"],
						],
						(fill) => box(16, 16, width - 42, height - 46, fill, 12),
					) +
					times(shelves, (i) =>
						times(inRow, (k) => {
							// Every second thing starts 10 lower and is 10 shorter, so the bottoms
							// agree: 70 + 46 and 80 + 36 both make 116, the top of the first
							// shelf. Whoever changes the start or the height must keep that sum,
							// or the food floats.
							const [x, y, high] = [28 + k * 46, 70 + i * 96 + (k % 2) * 10, 46 - (k % 2) * 10];
							// Adding the shelf to the place shifts the colours by one from shelf
							// to shelf, so the same colour never stands right above itself.
							const tint = food[(i + k) % 4] ?? color;
							return box(x, y, 36, high, tint, 8) + box(x + 5, y + 8, 6, high - 16, light(tint, 0.5), 3);
						}),
					) +
					times(
						shelves,
						(i) =>
							box(16, 116 + i * 96, width - 42, 8, "#bcd8e6") +
							box(16, 116 + i * 96, width - 42, 3, "#ffffff"),
					) +
					shape(`M${width - 26} 16l26 16v${height - 70}l-26 14z`, light(color, 0.35)) +
					shape(`M${width - 20} 60l14 8v${Math.round(height * 0.3)}l-14 4z`, light(color, 0.7))
				);
			}
			// Both handles are one path, measured from the split: with 153 the upper runs from 83
			// to 129 and the lower from 187 to 261, so they stay on their own doors when the
			// height changes.
			const grip = `M${width - 36} ${split - 70}v46M${width - 36} ${split + 34}v74`;
			return (
				body +
				lit(color, (fill) =>
					shape(
						plate(0, 0, width - 9, split - 2, 22) + plate(0, split + 4, width - 9, height - 16 - split, 18),
						fill,
					),
				) +
				// The light runs down its rounded edge.
				line(
					`M10 24V${split - 20}M10 ${split + 24}V${height - 34}M24 9H${width - 60}`,
					light(color, 0.55),
					5,
				) +
				handles(grip, "#e3e9ec", 12) +
				disc(48, split + 70, 11, "#ff8f7a") +
				disc(45, split + 67, 4, "#ffc9bd") +
				box(70, split + 54, 34, 40, "#fff3c9", 3) +
				line(`M77 ${split + 66}h20M77 ${split + 76}h14`, "#c9a86a", 3)
			);
		},
	);
	return solid(made, { top: color, side: color, round: 22 });
}

/** A brick hearth of old: a fire below, over it at the left an iron pan in which fat is melting. */
export function hearth(options: Make = {}): Picture {
	const { width = 420, height = 250, color = "#c9805c" } = options;
	return drawing(
		{ name: "hearth", stands: "firmly", carries: "on top", shines: FIRELIGHT },
		width,
		height,
		() => {
			// The middle of the fire and the pan lies at about a third of the width. The 40 above
			// the hearth's top leave room for the rim of the pan and the fat in it.
			const [x, top] = [width * 0.34, 40];
			// Five rows, 36 apart, are fixed and fit the usual height: the last one runs from 218
			// to 248 of 250. Only the width of the bricks follows the options.
			const bricks = times(5, (row) =>
				times(6, (i) => {
					const wide = (width - 30) / 6;
					// Every third brick is dark, and the row moves the pattern along: bricks 0 and
					// 3 in the first row, 2 and 5 in the next.
					const tint = (row + i) % 3 ? light(color, 0.14) : dark(color, 0.08);
					return box(18 + i * wide, top + 34 + row * 36, wide - 6, 30, tint, 5);
				}),
			);
			// A tongue is 40 wide at its foot and comes to a point high above it. Both curves must
			// rise and fall by the same amount, or the foot slants.
			const tongue = (dx: number, high: number, fill: string) =>
				shape(`M${x + dx - 20} ${height - 8}q-4 -30 20 ${-high}q24 ${high - 30} 20 ${high}z`, fill);
			// The mouth of the hearth comes after the bricks and before the flames, with the
			// tallest flame last, in front. The heights of the bits of fat come from (i * 7) % 16,
			// which looks scattered yet is the same at each drawing.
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
		},
	);
}

/** A cooker with an oven; its top is free for a pot. */
export function stove(options: Make & { lit?: boolean } = {}): Picture {
	// The option is renamed because lit is also the imported gradient helper, which is called for
	// the casing below.
	const { width = 250, height = 240, color = "#f4f1ec", lit: burns = false } = options;
	const made = drawing("stove", width, height, () => {
		// Three tongues side by side, from 20 up to the very top of the picture; the burner is
		// painted over their feet.
		const flame = (x: number) =>
			[-18, 0, 18].map((dx) => shape(`M${x + dx - 9} 20q0 -12 9 -20q9 8 9 20z`, "#5BB8FF")).join("");
		const fire = burns ? flame(width * 0.28) + flame(width * 0.72) : "";
		const burner = (x: number) => `M${Math.round(width * x) - 38} 24v-5q0 -4 5 -4h66q5 0 5 4v5h-8v-4h-60v4z`;
		// A stroke of almost no length marks the middle of each knob: 50, 100, 150 and 200 at a
		// width of 250. The white marks use the same shares of the width and must move along with
		// them.
		const knobs = times(4, (i) => `M${Math.round(width * (0.2 + i * 0.2))} 56h.1`);
		const low = height - 32;
		return (
			fire +
			shape(burner(0.28) + burner(0.72), "#434755") +
			box(14, height - 14, width - 28, 14, "#4b4f5c", 4) +
			lit(color, (fill) => box(0, 22, width, height - 30, fill, 10)) +
			handles(knobs, "#76808f", 25) +
			boxes(
				"#ffffff",
				[0.2, 0.4, 0.6, 0.8].map((x) => [Math.round(width * x) - 2, 45, 4, 10]),
			) +
			box(20, 78, width - 40, low - 76, dark(color, 0.3), 12) +
			fading(
				[
					[0, burns ? "#8a5a3c" : "#4f5563"],
					[1, burns ? "#FFB45E" : "#767f8f"],
				],
				(fill) => box(24, 80, width - 48, low - 80, fill, 10),
			) +
			line(
				`M44 ${Math.round(80 + (low - 80) * 0.58)}H${width - 44}M44 ${Math.round(80 + (low - 80) * 0.76)}H${width - 44}`,
				burns ? "#ffe0a8" : "#949dab",
				3,
			) +
			faint(0.16, shape(`M${width * 0.3} ${low}L${width * 0.48} 80h34L${width * 0.46} ${low}z`, "#ffffff")) +
			box(38, 90, width - 76, 11, "#aeb7c2", 5) +
			box(40, 91, width - 80, 4, "#e8edf1", 2) +
			box(16, height - 27, width - 32, 3, dark(color, 0.26)) +
			underEdge(0, 34, width, 12) +
			box(0, 22, width, 13, "#7d8798", 5) +
			box(0, 22, width, 5, "#b4bcc8", 2)
		);
	});
	// The casing begins at 22, below the flames and burners, so from must match the y of the top
	// plate.
	return solid(made, { top: "#9aa3b0", side: color, from: 22, round: 5 });
}

/** The hood over a cooker. */
export function hood(options: Make = {}): Picture {
	const { width = 270, height = 140, color = "#dde4ea" } = options;
	const [neck, low] = [Math.round(height * 0.4), Math.round(height * 0.82)];
	// The canopy flares by 0.3 of the width on either side, from the neck down to low, and the
	// last curve undoes the first, so the outline closes. The duct reaches 8 below the neck, and a
	// band covers the joint.
	return drawing(
		"hood",
		width,
		height,
		() =>
			across(
				[
					[0, light(color, 0.4)],
					[0.4, color],
					[1, dark(color, 0.32)],
				],
				(fill) =>
					box(width * 0.35, 0, width * 0.3, neck + 8, fill) +
					shape(
						`M${width * 0.3} ${neck}H${width * 0.7}q${width * 0.02} ${low - neck - 14} ${width * 0.3} ${low - neck}H0q${width * 0.28} -14 ${width * 0.3} ${neck - low}z`,
						fill,
					),
			) +
			box(width * 0.3, neck - 4, width * 0.4, 8, dark(color, 0.18), 3) +
			box(0, low - 2, width, height - low, dark(color, 0.26), 6) +
			box(0, low - 2, width, 6, light(color, 0.5), 3),
	);
}

/** A wash basin or sink on its stand. */
export function basin(options: Make = {}): Picture {
	const { width = 240, height = 260, color = "#ffffff" } = options;
	const x = width / 2;
	// The foot's two sides mirror each other: 0.6 of the way down on the right and 0.4 back up on
	// the left are the same height. The bowl's bottom is width - 156 long, so the width must stay
	// above 156. The rim comes last and hides the upper edge of the bowl and the end of the tap.
	return drawing(
		"basin",
		width,
		height,
		() =>
			across(
				[
					[0, dark(color, 0.06)],
					[1, dark(color, 0.3)],
				],
				(fill) =>
					shape(
						`M${x - 34} 90h68q-4 ${Math.round((height - 90) * 0.6)} 20 ${height - 90}h-108q24 ${Math.round((90 - height) * 0.4)} 20 ${90 - height}z`,
						fill,
					),
			) +
			underEdge(x - 34, 140, 68, 26) +
			lit(dark(color, 0.04), (fill) =>
				shape(`M4 66h${width - 8}q-6 78 -74 82h${156 - width}q-68 -4 -74 -82z`, fill),
			) +
			line(`M${x} 58V26q0 -16 18 -16t18 16v6`, "#93a0ae", 13) +
			line(`M${x - 2} 54V27q0 -15 16 -17`, "#dfe6ec", 4) +
			disc(x - 32, 46, 12, "#93a0ae") +
			disc(x - 34, 43, 5, "#dfe6ec") +
			underEdge(8, 76, width - 16, 14) +
			box(0, 56, width, 22, dark(color, 0.08), 11) +
			box(4, 56, width - 8, 13, color, 6),
	);
}

export function washingMachine(options: Make = {}): Picture {
	const { width = 160, height = 200, color = "#f4f6f9" } = options;
	const made = drawing("washingMachine", width, height, () => {
		// The 4 to the left centres the door on the front, which is 9 narrower than the whole. At
		// 160 by 200 this gives 76, 116 and 51; the outer ring then starts at 53, just below the
		// groove at 46. The radius follows the width alone, so a wider machine needs more height
		// too.
		const [x, y, r] = [Math.round(width / 2 - 4), Math.round(height * 0.58), Math.round(width * 0.32)];
		return (
			box(12, height - 12, width - 30, 12, "#5d6470", 4) +
			box(0, 0, width, height - 6, dark(color, 0.26), 14) +
			lit(color, (fill) => box(0, 0, width - 9, height - 10, fill, 14)) +
			box(12, 12, width * 0.36, 22, dark(color, 0.14), 5) +
			box(16, 20, width * 0.36 - 8, 5, light(color, 0.3), 2) +
			disc(width - 36, 25, 12, "#e08f3a") +
			disc(width - 37, 23, 9, "#ffc27a") +
			groove(`M4 46H${width - 14}`) +
			disc(x + 2, y + 3, r + 13, dark(color, 0.36)) +
			disc(x, y, r + 12, light(color, 0.4)) +
			disc(x, y, r + 5, "#7d8798") +
			lit("#6db8de", (fill) => disc(x, y, r, fill)) +
			// Water stands in it, with a little foam.
			faint(
				0.55,
				shape(`M${x - r} ${y + 6}q${r / 2} -14 ${r} 0t${r} 0a${r} ${r} 0 0 1 ${-2 * r} 0z`, "#e6f7ff"),
			) +
			faint(0.7, oval(x - r * 0.35, y - r * 0.45, r * 0.32, r * 0.16, "#ffffff"))
		);
	});
	return solid(made, { top: color, side: color, round: 14 });
}

export const spatula = () =>
	drawing(
		"spatula",
		100,
		110,
		() =>
			line("M12 104L52 52", "#8a5a35", 13) +
			line("M46 60L62 40", "#6d7786", 8) +
			shape("M50 38L72 56L96 30Q94 8 72 6z", "#aab4c2") +
			line("M66 34L80 20M72 42L88 26", "#6d7786", 5),
	);

/**
 * The neck loop and the ties come first, so that the cloth covers their ends.
 */
export const apron = tool(
	"apron",
	() =>
		line("M37 24C30 0 70 0 63 24M22 50Q6 50 4 68M78 50Q94 50 96 68", "#e0607c", 4) +
		shape("M35 18H65Q66 38 80 46L88 92Q50 104 12 92L20 46Q34 38 35 18z", "#ff8fa8") +
		line("M20 50Q50 56 80 50", "#e0607c", 5) +
		box(36, 64, 28, 20, "#ffd0da", 5),
);
