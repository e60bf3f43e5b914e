/*
 * Draws vehicles and things from street and playground as SVG markup. Each function settles its
 * options first, then hands a name, a size and a callback to drawing or picture; the callback
 * joins its pieces in painting order, so what comes later lies in front. Car and bus have fixed
 * sizes and share the wheel, while the bus stop and the boat reckon their coordinates from width
 * and height. Shades are mostly derived from the main colour with dark and light, so one option
 * recolours the parts that belong together.
 */
import type { Picture } from "../../../engine/assets/picture";
import { aslant, lit } from "../gradients";
import { groove, handles, plate, underEdge } from "../joinery";
import {
	box,
	boxes,
	dark,
	disc,
	doubled,
	drawing,
	faint,
	light,
	line,
	mirrored,
	oval,
	picture,
	shape,
	times,
} from "../shapes";
import type { Make } from "./make";

/**
 * The hub's ring is a dashed circle whose numbers follow from r: for a car's 38 it has radius
 * 12.16, a stroke of 6 and dashes of 8 with gaps of 8, which makes about five dashes around.
 */
const wheel = (x: number, y: number, r: number) =>
	disc(x, y, r, "#37323f") +
	disc(x, y - 1, r * 0.86, "#55505f") +
	disc(x, y, r * 0.58, "#98a3b2") +
	disc(x - 1, y - 1, r * 0.5, "#e3e8ee") +
	`<circle cx="${x}" cy="${y}" r="${r * 0.32}" fill="none" stroke="#98a3b2" stroke-width="${Math.round(r * 0.16)}" stroke-dasharray="${Math.round(r * 0.2)}"/>` +
	disc(x, y, r * 0.14, "#6f7a8a");

/** A car seen from its side; it drives to the right unless turned. */
export function car(
	options: { color?: string; style?: "car" | "taxi" | "police" | "van" | "ambulance"; left?: boolean } = {},
): Picture {
	// The colour is not taken here, because its default depends on the style.
	const { style = "car", left = false } = options;
	// A given colour wins over the style's own: a taxi without one is #ffcb45, a taxi with one
	// keeps just its sign and chequers.
	const color =
		options.color ??
		{ car: "#ff7d5e", taxi: "#ffcb45", police: "#4f7fd9", van: "#7fc4b4", ambulance: "#ffffff" }[style];
	// Van and ambulance share the high cabin, the upright panes and the door lines.
	const tall = style === "van" || style === "ambulance";
	return drawing("car", 400, 200, () => {
		const glass = "#c5ecfb";
		/** The panes, each with the sky in it. */
		const panes = (d: string, glint: string) =>
			aslant(
				[
					[0, "#e9f8ff"],
					[0.5, glass],
					[1, "#8fc4dc"],
				],
				(fill) => shape(d, fill),
			) + faint(0.6, shape(glint, "#ffffff"));
		// Ends in a closed path of its own, so it can be joined with the plates into one string
		// and filled with one gradient.
		const windscreen = "M296 32q34 8 44 56h-44z";
		// The cabin reaches down to y 100 while the lower body starts at 84, so the two overlap
		// without a seam. Both outlines run clockwise, which keeps the overlap filled under SVG's
		// default nonzero rule.
		const cabin = tall ? "M14 100V40q0 -26 26 -26H290q56 4 70 86z" : "M68 100Q94 18 140 18h104q46 0 82 82z";
		// Where the van has its rear pane, the ambulance has a red cross: both bars are centred on
		// 87 64.
		const windows = tall
			? panes(
					plate(196, 32, 82, 56, 10) + windscreen + (style === "van" ? plate(104, 32, 78, 56, 10) : ""),
					"M208 84l34 -50h18l-34 50z",
				) + (style === "van" ? "" : box(78, 34, 18, 60, "#f0523c", 3) + box(57, 55, 60, 18, "#f0523c", 3))
			: panes(
					"M98 88q16 -52 46 -52h40v52zM198 36h42q28 0 54 52h-96z",
					"M116 84l34 -46h16l-34 46zM222 84l24 -46h10l-20 46z",
				);
		// Comes first in the body, so that the cabin's top edge covers the foot of the sign or
		// lights. The taxi's sign ends at y 22 and the cabin begins at 18, which hides the last 4.
		const roof =
			style === "taxi"
				? box(166, 2, 60, 20, "#e6d3a8", 6) + box(166, 2, 60, 13, "#fff6e0", 6)
				: style === "police" || style === "ambulance"
					? box(164, 2, 34, 18, "#ff5a4a", 6) +
						box(198, 2, 34, 18, "#5bb8ff", 6) +
						box(170, 5, 54, 4, "#ffffff", 2)
					: "";
		// The taxi's twelve boxes are 14 wide and 28 apart, so gaps equal boxes; they run from x
		// 34 to 356.
		const stripe =
			style === "taxi"
				? boxes(
						"#5d4a2c",
						Array.from({ length: 12 }, (_, i) => [34 + i * 28, 112, 14, 12]),
					)
				: style === "police"
					? box(10, 108, 380, 20, "#ffffff")
					: style === "ambulance"
						? box(10, 108, 380, 14, "#ff7d5e")
						: "";
		// Low cars have a curved line at each end where the doors meet the wheel arches; tall ones
		// have two straight lines.
		const doors = tall ? "M188 96v48M288 30V146" : "M190 34V146M298 92q4 30 -14 50M96 92q-6 26 8 40";
		// Wheels go last, over their arches. An arch starting at x 46 with radius 46 has its
		// middle at 92, just where the first wheel stands, and the second pair meets at 306; move
		// a wheel and its arch together. The radius of 38 leaves 8 of dark arch around the tyre.
		const body =
			roof +
			lit(color, (fill) =>
				shape(`${cabin}M36 84H360q34 2 34 34v18q0 24 -30 24H36q-30 0 -30 -24v-24q0 -28 30 -28z`, fill),
			) +
			windows +
			line(tall ? "M30 92H350" : "M30 91H352", light(color, 0.5), 5) +
			stripe +
			groove(doors, 3) +
			box(6, 140, 388, 20, dark(color, 0.34), 9) +
			box(0, 146, 46, 13, "#98a3b2", 6) +
			box(354, 146, 46, 13, "#98a3b2", 6) +
			box(372, 102, 21, 26, "#e8c66a", 8) +
			box(374, 104, 17, 18, "#fff3c4", 7) +
			box(6, 104, 14, 24, "#d9402f", 6) +
			box(8, 106, 6, 10, "#ff8a78", 3) +
			handles("M208 110h22", dark(color, 0.4), 7) +
			// The wheels stand in arches.
			shape("M46 160v-6a46 46 0 0 1 92 0v6zM260 160v-6a46 46 0 0 1 92 0v6z", "#4b4455") +
			box(40, 160, 320, 5, "#37323f", 2) +
			wheel(92, 160, 38) +
			wheel(306, 160, 38);
		// The 400 must stay the same as the drawing's width, or the mirrored car is shifted out of
		// its picture.
		return left ? mirrored(400, body) : body;
	});
}

/** A bus or coach seen from its side. */
export function bus(options: { color?: string; left?: boolean } = {}): Picture {
	const { color = "#ffb545", left = false } = options;
	return drawing("bus", 560, 270, () => {
		// Four windows, two door panes and the windscreen in a single path, so that the same
		// outline serves for the dark frame and for the glass. The windows start at x 28, 126, 224
		// and 322; the last ends at 406, before the doors at 424.
		const panes =
			times(4, (i) => plate(28 + i * 98, 44, 84, 82, 12)) +
			plate(424, 44, 30, 182, 8) +
			plate(460, 44, 30, 182, 8) +
			"M518 44h36q6 4 6 12v78h-42q-12 0 -12 -12v-66q0 -12 12 -12z";
		// The panes are first stroked 7 wide in a dark shade and then filled with glass, which
		// leaves a frame around them. The white band stops at 412, short of the doors, and the
		// dark sill from y 206 covers the lower end of the door panes.
		const body =
			lit(color, (fill) => box(0, 0, 560, 232, fill, 30)) +
			box(16, 6, 528, 9, light(color, 0.5), 5) +
			line("M4 30H556", dark(color, 0.16), 4) +
			`<path d="${panes}" fill="${dark(color, 0.4)}" stroke="${dark(color, 0.4)}" stroke-width="7"/>` +
			aslant(
				[
					[0, "#e9f8ff"],
					[0.5, "#c5ecfb"],
					[1, "#8fc4dc"],
				],
				(fill) => shape(panes, fill),
			) +
			faint(
				0.55,
				shape(
					`${times(4, (i) => `M${40 + i * 98} 122l44 -74h18l-44 74z`)}M428 180l24 -50v26l-24 50z`,
					"#ffffff",
				),
			) +
			box(0, 152, 412, 18, "#ffffff") +
			box(0, 168, 412, 4, dark(color, 0.2)) +
			groove("M118 178v26M216 178v26M314 178v26") +
			box(0, 206, 560, 26, dark(color, 0.34), 11) +
			box(546, 172, 14, 26, "#fff3c4", 6) +
			box(0, 176, 9, 26, "#d9402f", 4) +
			shape("M70 232v-8a50 50 0 0 1 100 0v8zM322 232v-8a50 50 0 0 1 100 0v8z", "#4b4455") +
			wheel(120, 228, 42) +
			wheel(372, 228, 42);
		return left ? mirrored(560, body) : body;
	});
}

/** A bus stop with a roof, a bench and a sign that is free for a label. */
export function busStop(options: Make = {}): Picture {
	const { width = 440, height = 400, color = "#4f9fd0" } = options;
	// At the default height the glass is 248 high and ends at y 288, above the bench at 304. Under
	// a height of about 358 the two overlap, and the bench, painted later, stands in front.
	const pane = Math.round(height * 0.62);
	// The glints have fixed places up to x 370, while the glass ends at width - 30, so it takes a
	// width of 400 to hold them.
	return drawing(
		"busStop",
		width,
		height,
		() =>
			aslant(
				[
					[0, "#eefaff"],
					[1, "#b9dbe8"],
				],
				(fill) => box(100, 40, width - 130, pane, fill, 6),
			) +
			faint(
				0.6,
				shape(
					`M150 ${40 + pane}L280 44h50L200 ${40 + pane}zM226 ${40 + pane}L356 44h14L240 ${40 + pane}z`,
					"#ffffff",
				),
			) +
			line(`M100 ${40 + pane}H${width - 30}M${Math.round(width / 2 + 36)} 44V${40 + pane}`, "#8d97a6", 6) +
			[92, width - 34]
				.map((x) => box(x, 30, 16, height - 30, "#6f7a8a", 5) + box(x + 3, 40, 4, height - 48, "#aab4c0", 2))
				.join("") +
			[156, width - 100].map((x) => box(x, height - 78, 14, 78, "#6f7a8a", 3)).join("") +
			box(130, height - 96, width - 190, 22, "#a8703f", 7) +
			box(130, height - 96, width - 190, 14, "#dba067", 7) +
			line(`M140 ${height - 92}H${width - 70}`, "#f0c695", 3) +
			underEdge(92, 46, width - 110, 22) +
			box(70, 10, width - 70, 38, dark(color, 0.34), 12) +
			lit(color, (fill) => box(70, 10, width - 70, 30, fill, 12)) +
			line(`M86 17H${width - 16}`, light(color, 0.5), 5) +
			box(24, 60, 12, height - 60, "#6f7a8a", 4) +
			box(26, 70, 3, height - 76, "#aab4c0", 1) +
			disc(30, 44, 30, "#dfe6ec") +
			disc(30, 43, 28, "#ffffff") +
			disc(30, 44, 23, color) +
			// A small bus on its sign.
			box(18, 33, 24, 18, "#ffffff", 4) +
			box(21, 36, 18, 7, color, 1) +
			line("M23 52h.1M37 52h.1", "#ffffff", 5),
	);
}

/**
 * A boat seen from its side. Leaving sail out gives the default one; null, which a default does
 * not replace, leaves out mast and both sails.
 */
export function boat(options: Make & { sail?: string | null } = {}): Picture {
	const { width = 380, height = 330, color = "#c9774a", sail = "#fff6e6" } = options;
	// The hull's curves go down by 104, so a deck at height - 104 puts the keel exactly on the
	// lower edge. The hull's bottom runs from width - 96 back to 96, which asks for a width above
	// 192.
	const [x, deck] = [width / 2, height - 104];
	const at = (share: number) => Math.round(width * share);
	// The lower edge of both sails, 24 above the deck. The mast goes on to height - 80, where the
	// hull, painted later, hides its foot.
	const boom = height - 128;
	return drawing(
		"boat",
		width,
		height,
		() =>
			(sail
				? box(x - 7, 0, 14, height - 80, "#8b5a3c", 5) +
					box(x - 4, 4, 4, height - 90, "#c08a5c", 2) +
					lit(sail, (fill) =>
						shape(
							`M${x + 14} 16Q${at(0.96)} ${Math.round(height * 0.4)} ${at(0.86)} ${boom}Q${at(0.7)} ${boom - 12} ${x + 14} ${boom}z`,
							fill,
						),
					) +
					line(
						`M${x + 16} ${Math.round(height * 0.24)}Q${at(0.7)} ${Math.round(height * 0.22)} ${at(0.8)} ${Math.round(height * 0.3)}M${x + 16} ${Math.round(height * 0.42)}Q${at(0.72)} ${Math.round(height * 0.4)} ${at(0.87)} ${Math.round(height * 0.46)}`,
						dark(sail, 0.14),
						4,
					) +
					lit("#ff9e7a", (fill) =>
						shape(
							`M${x - 14} 50Q${at(0.2)} ${Math.round(height * 0.4)} ${at(0.18)} ${boom}Q${at(0.3)} ${boom - 10} ${x - 14} ${boom}z`,
							fill,
						),
					)
				: "") +
			lit(color, (fill) => shape(`M0 ${deck}h${width}q-22 104 -96 104H96q-74 0 -96 -104z`, fill)) +
			// Planks run along its side.
			groove(
				`M8 ${deck + 32}Q${x} ${deck + 40} ${width - 8} ${deck + 32}M22 ${deck + 70}Q${x} ${deck + 78} ${width - 22} ${deck + 70}`,
			) +
			shape(
				`M12 ${deck + 42}Q${x} ${deck + 50} ${width - 12} ${deck + 42}l-8 20Q${x} ${deck + 70} 20 ${deck + 62}z`,
				light(color, 0.44),
			) +
			underEdge(4, height - 92, width - 8, 14) +
			box(0, height - 110, width, 18, dark(color, 0.3), 9) +
			box(5, height - 109, width - 10, 6, light(color, 0.24), 3),
	);
}

/** A traffic light on its pole. */
export function trafficLight(options: { light?: "red" | "amber" | "green" } = {}): Picture {
	const shown = options.light ?? "green";
	// From top to bottom, each with its colour when lit and when not. The index sets the place:
	// the centres lie at y 38, 95 and 152.
	const lamps = [
		["red", "#FF5A4A", "#8d4a48"],
		["amber", "#FFC53D", "#8d7848"],
		["green", "#5BD67A", "#4a7d5c"],
	] as const;
	return picture(
		"trafficLight",
		90,
		420,
		() =>
			box(38, 170, 14, 250, "#7d8798", 5) +
			box(4, 0, 82, 190, "#4b5160", 24) +
			lamps.map(([name, on, off], i) => disc(45, 38 + i * 57, 22, name === shown ? on : off)).join(""),
	);
}

/** A seesaw, slide or swing for a playground. */
export function playTool(options: { style?: "slide" | "swing" | "seesaw"; color?: string } = {}): Picture {
	const { style = "slide", color = "#ff8f5e" } = options;
	// Fixed for the frames: the colour option reaches the plank, the seat or the chute, not the
	// pipes.
	const steel = "#5b9be0";
	// Gives one path two strokes: the steel one and a lighter one moved 3 to the left. The light
	// one stays 4 wide whatever the width, so thin pipes look shinier.
	const pipe = (d: string, width = 16) =>
		doubled(
			d,
			`stroke="${steel}" stroke-width="${width}" stroke-linecap="round"`,
			`x="-3" stroke="${light(steel, 0.5)}" stroke-width="4"`,
		);
	// Plank, seats and handles are drawn level and turned together by -8 degrees around 210 60,
	// which lowers the left end by about 29. The stand and the bolt stay outside the group and so
	// remain upright.
	if (style === "seesaw")
		return drawing(
			"seesaw",
			420,
			150,
			() =>
				lit(steel, (fill) => shape("M198 66q12 -12 24 0l40 84h-104z", fill)) +
				`<g transform="rotate(-8 210 60)">${box(0, 54, 420, 20, dark(color, 0.3), 9)}${box(0, 50, 420, 17, color, 8)}${box(8, 52, 404, 5, light(color, 0.4), 2)}${box(20, 28, 50, 25, "#e0ac36", 8)}${box(20, 24, 50, 20, "#ffd45e", 8)}${box(350, 28, 50, 25, "#e0ac36", 8)}${box(350, 24, 50, 20, "#ffd45e", 8)}${line("M92 50V22h16M328 50V22h-16", "#6f7a8a", 7)}</g>` +
				disc(210, 68, 9, dark(steel, 0.3)),
		);
	// The ropes start at y 24, behind the crossbar that spans 10 to 30 and is painted after them.
	if (style === "swing")
		return drawing(
			"swing",
			400,
			380,
			() =>
				pipe("M30 372L80 20M130 372L80 20M270 372L320 20M370 372L320 20") +
				pipe("M50 232H110M290 232H350", 11) +
				`<path d="M150 24V250M250 24V250" stroke="#c99a5c" stroke-width="7" stroke-dasharray="9 2"/>` +
				box(134, 250, 132, 18, dark(color, 0.32), 8) +
				box(134, 246, 132, 15, color, 7) +
				box(142, 248, 116, 4, light(color, 0.5), 2) +
				lit("#4a86c8", (fill) => box(60, 10, 280, 20, fill, 10)) +
				line("M72 15H326", "#9cc6f0", 4),
		);
	// What remains is the slide, which is the default too. Its ladder has five rungs, 50 apart,
	// from y 120 to 320, painted over the two pipes that carry them.
	return drawing(
		"slide",
		460,
		380,
		() =>
			pipe("M40 372V60M120 372V60M330 372V336") +
			times(
				5,
				(i) => box(40, 120 + i * 50, 80, 13, "#6fa6dc", 5) + box(40, 120 + i * 50, 80, 5, "#b5d6f5", 2),
			) +
			lit(color, (fill) => shape("M110 130Q190 130 250 240T440 330h8v42h-8Q290 372 216 262T110 176z", fill)) +
			line("M112 150Q186 150 236 250T440 352", dark(color, 0.24), 6) +
			line("M112 128Q192 130 252 238T444 328", light(color, 0.5), 11) +
			box(28, 124, 104, 18, "#d9a23c", 8) +
			box(28, 120, 104, 15, "#ffd45e", 7) +
			lit("#f0685a", (fill) => shape("M18 64Q60 46 80 0Q100 46 142 64Q80 76 18 64z", fill)) +
			line("M80 8Q74 44 62 66M80 8Q86 44 98 66", "#b8453c", 3),
	);
}

/** A drone with a camera below, seen from the front. */
export const drone = (): Picture =>
	picture({ name: "drone", flies: true }, 100, 62, () =>
		[
			line("M14 16L36 30M86 16L64 30M38 38L28 56M62 38L72 56", "#4b5563", 5),
			[14, 86].map((x) => oval(x, 9, 14, 3, "#9fb0c0") + box(x - 3, 9, 6, 10, "#2f3845", 2)).join(""),
			box(30, 22, 40, 18, "#ff6b4a", 9),
			box(36, 25, 28, 4, "#ffb199", 2),
			disc(50, 44, 8, "#2f3845"),
			disc(50, 44, 4, "#7fd3ff"),
		].join(""),
	);

/** A car's wheel, off its car. */
export const tyre = (): Picture =>
	picture(
		"tyre",
		110,
		110,
		() =>
			disc(55, 55, 54, "#3a3f4b") +
			disc(55, 55, 42, "#555c6b") +
			disc(55, 55, 29, "#d5dbe3") +
			times(5, (i) => disc(55 + 17 * Math.cos(i * 1.257), 55 + 17 * Math.sin(i * 1.257), 5, "#7d8896")) +
			disc(55, 55, 8, "#7d8896"),
	);
