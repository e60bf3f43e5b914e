/*
 * Draws vessels, boxes and a few kindred things, such as a cage, a hole and a heap, as SVG markup.
 * Options get their defaults first, then lengths are derived from width and height, and a callback
 * joins the pieces from back to front: inside or contents, then the front wall, then edges and
 * highlights. Many paths mix relative steps with width and height so that they close for differing
 * sizes; a changed number usually needs its counterpart changed as well. The closed wooden crate
 * is the one drawing here that is passed on to solid.
 */
import type { Picture } from "../../../engine/assets/picture";
import { across, fading, lit } from "../gradients";
import { icon } from "../icons";
import { groove, inRelief, plate, underEdge } from "../joinery";
import {
	at,
	box,
	dark,
	disc,
	doubled,
	drawing,
	faint,
	hang,
	light,
	line,
	onBothSides,
	oval,
	picture,
	shape,
	times,
} from "../shapes";
import { FIRELIGHT } from "../shining";
import { solid } from "../solid";
import type { Make } from "./make";

/** A brass pan on legs, with glowing coals and a flame. */
export const brazier = (): Picture =>
	picture(
		{ name: "brazier", shines: FIRELIGHT },
		150,
		150,
		() =>
			hang(icon("fire", 92), 75, 52) +
			times(5, (i) => disc(39 + i * 18, 88 - (i % 2) * 8, 13, i % 2 ? "#ff7a2f" : "#4a3a36")) +
			shape("M14 86H136L116 126H34z", "#b98a3c") +
			box(10, 80, 130, 12, "#d9ab55", 6) +
			line("M42 126L32 146M108 126L118 146", "#8f6726", 9),
	);

/** A cardboard or wooden box, closed or open. */
export function crate(options: Make & { style?: "card" | "wood"; open?: boolean } = {}): Picture {
	// The order matters: the default colour reads style, so style has to be unpacked before it.
	const {
		width = 200,
		height = 170,
		style = "card",
		color = style === "card" ? "#dca36b" : "#c07f48",
		open = false,
	} = options;
	const made = drawing({ name: "crate", stands: "firmly", carries: "on top" }, width, height, () => {
		// What lies above this line is lid or opening, what lies below is the front. A height of
		// 170 gives 41 and leaves 129 for the front.
		const top = Math.round(height * 0.24);
		const high = height - top;
		const front = lit(color, (fill) => box(10, top, width - 20, high, fill, 4));
		if (style === "wood") {
			// Left edges of the two posts. They are 24 wide, so the outer sides fall on 10 and
			// width - 10, flush with the front.
			const posts = [10, width - 34];
			// Three nails to a post, in its middle, each a stroke just .1 long and 5 wide. At the
			// default size they sit at y 67, 106 and 144.
			const nails = posts.flatMap((x) =>
				[0.2, 0.5, 0.8].map((y) => `M${x + 12} ${Math.round(top + high * y)}h.1`),
			);
			// Lid or dark inside is painted before the front, which covers its lowest 6 or 8 so
			// that no gap shows. The posts come after the grooves, which would otherwise run
			// across them, and the nails after the posts.
			return (
				(open
					? box(16, top - 16, width - 32, 24, "#6b4230", 4)
					: box(4, top - 20, width - 8, 26, dark(color, 0.12), 4) +
						box(4, top - 20, width - 8, 14, light(color, 0.3), 4)) +
				front +
				groove([1, 2].map((i) => `M12 ${Math.round(top + (high * i) / 3)}H${width - 12}`).join(""), 4) +
				// The boards end in posts, and one lies across them.
				line(`M44 ${height - 12}L${width - 44} ${top + 12}`, dark(color, 0.12), 17) +
				posts.map((x) => box(x, top, 24, high, light(color, 0.12), 3)).join("") +
				posts.map((x) => box(x + 20, top, 4, high, dark(color, 0.24), 2)).join("") +
				line(nails.join(""), dark(color, 0.5), 5) +
				underEdge(10, top, width - 20, 14)
			);
		}
		const x = Math.round(width / 2);
		/** This side up. */
		const mark =
			width < 150
				? ""
				: faint(
						0.3,
						line(
							`M${width - 62} ${height - 22}h32M${width - 54} ${height - 30}v-20l-6 6m6 -6l6 6M${width - 38} ${height - 30}v-20l-6 6m6 -6l6 6`,
							dark(color, 0.7),
							4,
						),
					);
		// The strip of tape over the lid goes below the front's upper edge and is cut off there by
		// the front. Its hanging end is a second shape on top: six steps of -6, going down and up
		// by 5 in turn, lead back across its width of 36 as a torn edge.
		if (!open)
			return (
				shape(`M10 ${top + 6}L34 6H${width - 34}L${width - 10} ${top + 6}z`, light(color, 0.34)) +
				shape(`M${x - 15} 6h30l4 ${top}h-38z`, "#fae7c4") +
				front +
				underEdge(10, top, width - 20, 12) +
				shape(`M${x - 18} ${top}h36v42l-6 5l-6 -5l-6 5l-6 -5l-6 5l-6 -5z`, "#f0d3a0") +
				line(`M12 ${top + 1}H${width - 12}`, light(color, 0.5), 3) +
				mark
			);
		// The left flap, hanging from the upper edge. With a width of 200 it goes from x 10 out to
		// 0, along a curve to 64, then up by 48 to 74 at the edge again, so z closes it along the
		// fold.
		const flap = `M10 ${top}L0 ${top + 42}q${Math.round(width * 0.16)} 8 ${Math.round(width * 0.32)} 6l10 -48z`;
		// The dark inside lies behind the front. The flaps come last, each after its own faint
		// shadow, which is the same shape moved by 2 and 8.
		return (
			fading(
				[
					[0, "#5e3822"],
					[1, "#93603a"],
				],
				(fill) => shape(`M20 ${top}L40 ${Math.round(top * 0.4)}H${width - 40}L${width - 20} ${top}z`, fill),
			) +
			front +
			mark +
			onBothSides(width, faint(0.2, at(2, 8, shape(flap, "#4a2412"))) + shape(flap, light(color, 0.34)))
		);
	});
	// Open crates and card ones are finished here.
	if (style !== "wood" || open) return made;
	// A box of card shows its top by itself.
	return solid(made, { top: color, side: color, from: Math.round(height * 0.24) - 20, round: 4, inset: 10 });
}

/** A present with a ribbon. */
export function giftBox(options: Make & { ribbon?: string; open?: boolean } = {}): Picture {
	const { width = 180, height = 190, color = "#ff7d6b", ribbon = "#ffd45e", open = false } = options;
	return picture("giftBox", width, height, () => {
		const x = width / 2;
		// Both loops start and end at the knot on x, 46, with offsets that mirror each other. The
		// knot is a disc painted over the point where they meet.
		const bow =
			shape(
				`M${x} 46C${x - 70} 40 ${x - 62} -8 ${x - 34} 2C${x - 12} 8 ${x - 4} 28 ${x} 46C${x + 4} 28 ${x + 12} 8 ${x + 34} 2C${x + 62} -8 ${x + 70} 40 ${x} 46z`,
				ribbon,
			) + disc(x, 42, 11, dark(ribbon, 0.14));
		// Shared by the open and the closed box. Its darker band spans y 70 to 90; a lid, which
		// ends at 80, leaves 10 of it visible as a shadow.
		const body =
			box(12, 70, width - 24, height - 70, color, 10) +
			box(12, 70, width - 24, 20, dark(color, 0.2)) +
			box(x - 15, 70, 30, height - 70, ribbon);
		// Open, the inside goes down to 72 and the body, starting at 70, covers its end. Closed,
		// the lid must follow the body and the bow the lid. An open box has no bow.
		return open
			? shape(`M22 72L34 44H${width - 34}L${width - 22} 72z`, "#7a3328") + body
			: body +
					box(0, 44, width, 36, light(color, 0.14), 9) +
					box(x - 17, 44, 34, 36, light(ribbon, 0.25)) +
					bow;
	});
}

/** A cooking pot with two handles. */
export function pot(options: Make & { lid?: boolean; soup?: string } = {}): Picture {
	const { width = 200, height = 150, color = "#e8604c", lid = false, soup = "#ffc36b" } = options;
	// The steps of the outline cancel out for differing widths: 20, plus width - 40, minus 44,
	// plus 128 - width, minus 44 is 20 again. Downwards, 46 + (height - 86) + 40 is the height
	// itself. For the sides and the bottom to run the right way, the width must exceed 128 and the
	// height 86. Soup is drawn only without a lid.
	return drawing(
		"pot",
		width,
		height,
		() =>
			box(0, 64, width, 18, dark(color, 0.4), 9) +
			lit(
				color,
				(fill) =>
					shape(`M20 46h${width - 40}v${height - 86}q0 40 -44 40h${128 - width}q-44 0 -44 -40z`, fill) +
					(lid ? shape(`M16 50q${width / 2 - 16} -62 ${width - 32} 0z`, fill) : ""),
			) +
			line(`M38 66v${height - 112}`, light(color, 0.46), 11) +
			(lid
				? box(14, 45, width - 28, 8, dark(color, 0.3), 4) + disc(width / 2, 14, 12, dark(color, 0.34))
				: oval(width / 2, 46, width / 2 - 20, 16, dark(color, 0.25)) +
					oval(width / 2, 48, width / 2 - 32, 11, soup)),
	);
}

/** A brass pot over which people sit together: one sees what boils in it. */
export function hotPot({ soup = "#d9261c", bubbles = 0 }: { soup?: string; bubbles?: number } = {}): Picture {
	// Bubbles stand 17 apart from x 44, alternating between y 33 and 40, with radii of 6, 7 and 8
	// in turn. A seventh is at 146; an eighth at 163 would reach 170, past the soup's edge at 167.
	return picture(
		`hot pot ${soup}`,
		190,
		140,
		() =>
			box(28, 104, 134, 14, "#6b4230", 6) +
			line("M44 116L34 138M146 116L156 138", "#6b4230", 10) +
			shape("M14 34H176Q172 104 126 106H64Q18 104 14 34z", "#c98a3c") +
			oval(95, 34, 84, 22, "#e6b35c") +
			oval(95, 36, 72, 16, soup) +
			times(bubbles, (i) => disc(44 + i * 17, 33 + (i % 2) * 7, 6 + (i % 3), "#ffb199")),
	);
}

/** A wooden tub of water, seen a little from above. */
export function tub(options: Make = {}): Picture {
	const { width = 520, height = 230, color = "#b8773f" } = options;
	// Half the height of the ellipses that stand for the round rim and foot: 57.2 for a width of
	// 520. The rim's middle lies this far below the upper edge and the foot's this far above the
	// lower one, so both just touch the picture's edges. The height has to be more than twice this
	// for the sides to have any length.
	const deep = width * 0.11;
	const foot = height - deep;
	/** A hoop around the outside: how far down it lies, 0 to 1. */
	const hoop = (share: number) => {
		// The tub narrows by 7 percent of its width on each side towards the foot, which matches
		// the 0.07 and 0.93 of the outline. At a share of 0.42 and the default size, the hoop is
		// 15.3 in and lies at y 105.8.
		const inset = width * 0.07 * share;
		const y = deep + (foot - deep) * share;
		// With a sweep of 0 from left to right the arc passes below its ends, which is the front
		// half of the ellipse.
		return `M${inset} ${y}A${width / 2 - inset} ${deep} 0 0 0 ${width - inset} ${y}`;
	};
	// Lines between the staves. The root puts both ends on the curves of rim and foot: the middle
	// one, aside 0, drops by the full depth, the first, aside -0.8, by 0.6 of it. Dividing by 5
	// rather than 4 keeps the outermost lines off the sides.
	const staves = times(9, (i) => {
		const aside = (i - 4) / 5;
		const drop = deep * Math.sqrt(1 - aside * aside);
		return `M${width * (0.5 + aside * 0.5)} ${deep + drop}L${width * (0.5 + aside * 0.43)} ${foot + drop}`;
	});
	const rim = width * 0.03;
	return picture(
		"tub",
		width,
		height,
		() =>
			shape(
				`${hoop(0)}L${width * 0.93} ${foot}A${width * 0.43} ${deep} 0 0 1 ${width * 0.07} ${foot}z`,
				color,
			) +
			line(staves, dark(color, 0.16), width * 0.008) +
			line(hoop(0.42) + hoop(0.8), "#8a95a3", width * 0.02) +
			oval(width / 2, deep, width / 2, deep, light(color, 0.3)) +
			oval(width / 2, deep, width / 2 - rim, deep - rim * 0.7, dark(color, 0.3)) +
			oval(width / 2, deep + rim * 0.4, width / 2 - rim * 1.3, deep - rim * 1.3, "#7fc8ea"),
	);
}

/**
 * A barrel standing upright, bound by two hoops, with its top seen a little from above.
 */
export function barrel(options: Make = {}): Picture {
	const { width = 150, height = 190, color = "#c07f48" } = options;
	// Half the length of the sides, and the height of the control point that makes them bulge: 85
	// for a height of 190. The side steps out by 34 there, but a quadratic curve goes half as far,
	// so the barrel is 17 wider on each side than its top outline and spans 5 to 145 at a width of
	// 150.
	const belly = Math.round(height / 2 - 10);
	// Here y is a share of the height and x the distance from each side. The control point is 12
	// down, so the hoop sags by 6 in the middle.
	const hoop = (y: number, x: number) =>
		`M${x} ${Math.round(height * y)}q${width / 2 - x} 12 ${width - 2 * x} 0`;
	const hoops = hoop(0.26, 9) + hoop(0.7, 10);
	/** Where two staves meet: a line that bulges with the barrel. */
	const joint = (x: number, out: number) =>
		`M${Math.round(width * x)} 22q${out} ${belly} 0 ${2 * belly - 12}`;
	return drawing(
		"barrel",
		width,
		height,
		() =>
			across(
				[
					[0, dark(color, 0.12)],
					[0.3, light(color, 0.24)],
					[0.6, color],
					[1, dark(color, 0.4)],
				],
				(fill) =>
					shape(
						`M22 10h${width - 44}q34 ${belly} 0 ${2 * belly}q${22 - width / 2} 10 ${44 - width} 0q-34 ${-belly} 0 ${-2 * belly}z`,
						fill,
					),
			) +
			groove(joint(0.3, -12) + joint(0.44, -4) + joint(0.58, 4) + joint(0.72, 12), 3) +
			doubled(hoops, 'stroke="#646e7e" stroke-width="15"', 'y="-4" stroke="#a4aebb" stroke-width="4"') +
			oval(width / 2, 14, width / 2 - 18, 13, light(color, 0.34)) +
			oval(width / 2, 15, width / 2 - 27, 8, dark(color, 0.3)),
	);
}

/** A big earthenware jar. */
export function jar(options: Make & { water?: boolean } = {}): Picture {
	// Everything is drawn on a square of 190 and scaled separately in width and height, so other
	// proportions stretch the jar and its highlight. Without water, the mouth shows a dark inside.
	const { width = 190, height = 190, color = "#a8643f", water = true } = options;
	// One drawing for all sizes.
	return picture(
		"jar",
		width,
		height,
		() =>
			`<g transform="scale(${width / 190} ${height / 190})">` +
			shape("M28 20h134q54 60 6 150q-6 20 -30 20h-86q-24 0 -30 -20q-48 -110 6 -150z", color) +
			oval(95, 22, 75, 18, light(color, 0.2)) +
			oval(95, 24, 61, 11, water ? "#7cc6e8" : "#5b3324") +
			oval(51, 87, 11, 28, light(color, 0.3)) +
			"</g>",
	);
}

/** A well with a roof and a bucket's beam. */
export function well(options: Make & { roof?: boolean } = {}): Picture {
	const { width = 280, height = 380, color = "#b9b0a6", roof = true } = options;
	return drawing("well", width, height, () => {
		// The stone ring takes the lowest 140 whatever the height; a taller well just gets longer
		// posts.
		const top = height - 140;
		const third = (width - 52) / 3;
		// Nine stones in three rows, split by odd and even so that the two halves can have
		// different shades. As a row holds three, the split gives a chequered pattern: 0, 2, 4, 6,
		// 8 against 1, 3, 5, 7. The middle row is moved by 12; at the default size stone 4 starts
		// at 114 308.
		const stones = (from: number) =>
			times(9, (i) => {
				const row = Math.floor(i / 3);
				return i % 2 === from
					? plate(26 + (i % 3) * third + (row % 2 ? 12 : 0), top + 32 + row * 36, third - 16, 28, 9)
					: "";
			});
		// At a share down of its height the roof is that share of its width, and each row of tiles
		// ends 8 before the slope. For 0.56 and a width of 280 the row lies at y 44 and runs from
		// 70 to 210.
		const tiles = [0.34, 0.56, 0.78].map((down) => {
			const half = Math.round((width / 2) * down) - 8;
			return `M${width / 2 - half} ${Math.round(78 * down)}h${2 * half}`;
		});
		const frame = roof
			? [44, width - 62]
					.map((x) => box(x, 60, 18, top - 40, "#96592f", 4) + box(x + 3, 84, 5, top - 70, "#c98d58", 2))
					.join("") +
				box(34, 116, width - 68, 16, "#7a4a2c", 7) +
				box(34, 116, width - 68, 6, "#b07a4c", 3) +
				box(width / 2 - 22, 112, 44, 24, "#d9b27c", 6) +
				line(`M${width / 2} 126v50`, "#e0bd84", 6) +
				lit("#c98752", (fill) => shape(`M${width / 2 - 28} 172h56l-8 44h-40z`, fill)) +
				line(`M${width / 2 - 26} 180h52M${width / 2 - 22} 204h44`, "#7d8798", 5) +
				lit("#d9694c", (fill) => shape(`M${width / 2} 0L${width} 78H0z`, fill)) +
				`<path d="${tiles.join("")}" stroke="#9c3f2c" stroke-width="4" stroke-dasharray="15 4" opacity=".5"/>` +
				box(0, 70, width, 14, "#a84a35", 7) +
				box(4, 71, width - 8, 5, "#e58a70", 2)
			: "";
		// The frame goes between the dark opening and the front wall, so that the feet of the
		// posts disappear behind the stones. The wall's sides are 106 long, and its lower curve
		// sags by 19, which ends it 1 above the picture's edge.
		return (
			oval(width / 2, top + 14, width / 2 - 12, 24, dark(color, 0.2)) +
			oval(width / 2, top + 14, width / 2 - 34, 14, "#3f4d68") +
			frame +
			lit(color, (fill) =>
				shape(
					`M12 ${top + 14}q${width / 2 - 12} 44 ${width - 24} 0v${height - top - 34}q${12 - width / 2} 38 ${24 - width} 0z`,
					fill,
				),
			) +
			inRelief(stones(0), dark(color, 0.04), dark(color, 0.34)) +
			inRelief(stones(1), light(color, 0.24), dark(color, 0.34)) +
			line(`M16 ${top + 18}q${width / 2 - 16} 40 ${width - 32} 0`, light(color, 0.44), 8)
		);
	});
}

/** A cage with a floor and a ring on top; open, its door stands aside. */
export function cage(options: Make & { open?: boolean } = {}): Picture {
	const { width = 280, height = 320, color = "#8d97a8", open = false } = options;
	// The rods divide the space between the sides into six; for a width of 280 they stand at x 56,
	// 98, 140, 182 and 224. Their tops follow the arch with fixed heights, so changing the arch
	// means changing this list. Open, the second and third are left out, which makes a gap from 56
	// to 182.
	const rods = times(5, (i) =>
		open && (i === 1 || i === 2)
			? ""
			: `M${Math.round(14 + ((width - 28) * (i + 1)) / 6)} ${height - 34}V${[78, 50, 38, 50, 78][i]}`,
	);
	// T mirrors the control point 14 32 around the middle to width - 14, 32, so the arch is
	// symmetrical at differing widths.
	const frame = `M14 ${height - 30}V120Q14 32 ${width / 2} 32T${width - 14} 120V${height - 30}`;
	return drawing(
		"cage",
		width,
		height,
		() =>
			`<circle cx="${width / 2}" cy="18" r="13" fill="none" stroke="${dark(color)}" stroke-width="8"/>` +
			doubled(
				rods,
				`stroke="${dark(color, 0.1)}" stroke-width="9"`,
				`x="-2" stroke="${light(color, 0.5)}" stroke-width="3"`,
			) +
			doubled(
				frame,
				`stroke="${color}" stroke-width="12"`,
				`x="-2" y="-2" stroke="${light(color, 0.5)}" stroke-width="3"`,
			) +
			box(14, 124, width - 28, 10, dark(color, 0.2), 4) +
			box(14, 124, width - 28, 4, light(color, 0.3), 2) +
			box(0, height - 36, width, 36, dark(color, 0.34), 10) +
			box(0, height - 36, width, 15, color, 7) +
			box(4, height - 35, width - 8, 5, light(color, 0.46), 3),
	);
}

/** A hole in the ground; a broken one is in a wall, a floor or a pane, and a room behind it may be lit. */
export function hole(options: Make & { broken?: boolean; lit?: boolean } = {}): Picture {
	// The default colour reads broken, which is therefore unpacked first. Inside this function lit
	// is the option and hides the gradient helper of the same name.
	const {
		width = 240,
		height = 80,
		broken = false,
		lit = false,
		color = broken ? "#e9ddcf" : "#a87850",
	} = options;
	// They serve both as the middle and as the radii, so the outermost shape fills the picture.
	const [x, y] = [width / 2, height / 2];
	const [inside, depth] = lit ? ["#e0a765", "#ffd98f"] : ["#33201a", "#1f1210"];
	/** An edge with teeth, as stone and glass break. */
	const jagged = (size: number) =>
		`M${times(14, (i) => {
			const far = size * ([0.98, 0.8, 0.92, 0.74, 1, 0.84, 0.78][i % 7] ?? 1);
			const turn = (i * Math.PI) / 7;
			return `${i ? "L" : ""}${Math.round(x + Math.cos(turn) * x * far)} ${Math.round(y + Math.sin(turn) * y * far)}`;
		})}z`;
	// The broken edge has 14 corners, a seventh of half a turn apart, whose seven reaches repeat
	// once. None is above 1, so the teeth stay inside the picture, and the smaller sizes repeat
	// the same teeth further in. With the default size the first corner is at 238 40.
	return picture({ name: "hole", flat: true }, width, height, () =>
		broken
			? shape(jagged(1), dark(color, 0.25)) +
				shape(jagged(0.94), color) +
				shape(jagged(0.82), inside) +
				faint(0.5, shape(jagged(0.66), depth))
			: oval(x, y, x, y, color) +
				oval(x, y + 5, x - 16, y - 11, "#4a2f22") +
				oval(x, y + 12, x - 30, y - 20, "#33201a"),
	);
}

/** A heap of sand, earth or snow. */
export function heap(options: Make = {}): Picture {
	const { width = 260, height = 130, color = "#f0cf91" } = options;
	// It lies on the ground, which is seen a little from above.
	const foot = height * 0.93;
	// The lower edge bulges to exactly the picture's height: its control point lies as far below
	// the height as foot lies above it, and the curve goes half the way. The peak's control point
	// is above the picture, yet the curve itself turns about 0.01 of the height below the upper
	// edge.
	return picture(
		"heap",
		width,
		height,
		() =>
			shape(
				`M0 ${foot}Q${width * 0.2} ${height * 0.7} ${width * 0.36} ${height * 0.24}Q${width * 0.48} ${-height * 0.2} ${width * 0.62} ${height * 0.2}Q${width * 0.8} ${height * 0.72} ${width} ${foot}Q${width / 2} ${2 * height - foot} 0 ${foot}z`,
				color,
			) +
			shape(
				`M${width * 0.56} ${height * 0.08}q${width * 0.16} ${height * 0.3} ${width * 0.08} ${height * 0.914}Q${width * 0.83} ${height * 0.985} ${width} ${foot}Q${width * 0.8} ${height * 0.72} ${width * 0.62} ${height * 0.2}z`,
				dark(color, 0.1),
			) +
			times(6, (i) => disc(width * (0.24 + i * 0.1), height * (0.86 - (i % 3) * 0.16), 4, dark(color, 0.22))),
	);
}

/** A long trough of planks that animals eat from, full of mash. */
export function trough(options: Make = {}): Picture {
	const { width = 420, height = 90, color = "#a8714a" } = options;
	// Height of the groove between the two planks of the front: 50 of 90.
	const board = Math.round(height * 0.56);
	// Legs, back and mash come before the front board, which hides the lower part of the mash.
	// Each leg widens by 8 on both sides, from 28 to 44, and ends on the ground at the full
	// height.
	return drawing(
		"trough",
		width,
		height,
		() =>
			shape(
				[0.15, 0.85]
					.map(
						(x) =>
							`M${Math.round(width * x) - 14} ${Math.round(height * 0.6)}h28l8 ${Math.round(height * 0.4)}h-44z`,
					)
					.join(""),
				dark(color, 0.42),
			) +
			box(0, 0, width, height * 0.3, dark(color, 0.3), 6) +
			box(12, 8, width - 24, height * 0.26, "#e6cf8a", 8) +
			line(`M40 16q20 -6 40 0M${width / 2} 15q24 -6 50 1M${width - 110} 17q20 -6 44 -1`, "#f7e6b0", 6) +
			lit(color, (fill) =>
				shape(
					`M0 ${Math.round(height * 0.26)}H${width}L${width - 22} ${Math.round(height * 0.86)}H22z`,
					fill,
				),
			) +
			groove(`M12 ${board}H${width - 12}`) +
			underEdge(6, Math.round(height * 0.24) + 11, width - 12, 12) +
			box(0, height * 0.24, width, 12, light(color, 0.2), 5) +
			box(4, height * 0.24, width - 8, 4, light(color, 0.5), 2),
	);
}

/** A round glass with water, and with whoever lives in it. */
export const fishBowl = (fish?: Picture): Picture =>
	picture(
		`fish bowl ${fish?.name ?? ""}`,
		100,
		92,
		() =>
			disc(50, 48, 44, "#d9f1fb") +
			shape("M8 42H92Q90 90 50 90Q10 90 8 42z", "#6cc4f5") +
			(fish ? hang(fish, 50, 56) : "") +
			oval(50, 10, 30, 8, "#ffffff"),
	);

/** For savings: a pig with a slot. */
export const piggyBank = (): Picture =>
	picture("piggy bank", 110, 92, () => hang(icon("pig-face", 92), 55, 46) + box(42, 13, 26, 7, "#8f2f49", 3));
