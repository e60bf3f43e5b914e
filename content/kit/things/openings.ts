import type { Picture } from "../../../engine/assets/picture";
import { fissure, smashed } from "../fissure";
import { aslant, fading, lit, sheen, sheenOn } from "../gradients";
import { arched, groove, handles, inRelief, plate, underEdge } from "../joinery";
import { GLOW, SKY, type Time } from "../light";
import {
	at,
	box,
	boxes,
	cutTo,
	dark,
	disc,
	drawing,
	faint,
	hang,
	light,
	like,
	line,
	type Markup,
	mix,
	oval,
	shape,
	type Title,
	times,
} from "../shapes";
import { LAMPLIGHT } from "../shining";
import { choice, currentHome } from "../variety";

interface Size {
	width?: number;
	height?: number;
}

export type DoorStyle = "panel" | "plain" | "glass" | "palace" | "lift" | "cell";

/** A door in its frame, closed or open. */
export function door(options: Size & { color?: string; style?: DoorStyle; open?: boolean } = {}): Picture {
	const { style = "panel", open = false, width = 220, height = 440 } = options;
	const own = {
		panel: "#c98752",
		plain: "#e9b27c",
		glass: "#7fb7a8",
		palace: "#c8402f",
		lift: "#b9c3cc",
		cell: "#8b94a3",
	};
	const color = options.color ?? own[style];
	const double = style === "palace" || style === "lift";
	const w = width - 32;
	const h = height - 16;
	const lock = Math.round(16 + h * (style === "palace" ? 0.44 : 0.53));
	const leaf = (x: number, wide: number, knob: number): Markup => {
		const left = x + wide * 0.16;
		const inner = wide * 0.68;
		let body = box(x, 16, wide, h, color);
		if (style === "panel") {
			const fields =
				arched(left, 16 + h * 0.08, inner, h * 0.38) + plate(left, 16 + h * 0.56, inner, h * 0.34, 4);
			body += shape(fields, light(color, 0.13)) + groove(fields, 4);
		}
		if (style === "plain") body += groove(plate(left, 16 + h * 0.07, inner, h * 0.84, 6));
		if (style === "glass")
			body +=
				box(left, 16 + h * 0.08, inner, h * 0.46, light(color, 0.6), 10) +
				box(left + 8, 24 + h * 0.08, inner - 16, h * 0.46 - 16, "#c9ecff", 6) +
				faint(
					0.6,
					shape(
						`M${left + 16} ${h * 0.4}l${inner * 0.5} ${-h * 0.24}h24l${-inner * 0.5} ${h * 0.24}z`,
						"#ffffff",
					),
				) +
				groove(plate(left, 16 + h * 0.64, inner, h * 0.27, 5));
		if (style === "palace")
			body +=
				handles(
					times(
						12,
						(i) =>
							`M${Math.round(x + wide * (0.22 + 0.28 * (i % 3)))} ${Math.round(50 + h * 0.24 * Math.floor(i / 3))}h.1`,
					),
					"#f2b632",
					15,
				) + line(`M${x + wide * knob} ${lock + 4}a9 9 0 1 0 .1 0`, "#d99a2b", 5);
		if (style === "cell")
			body +=
				groove(plate(x + 8, 26, wide - 16, h - 18, 5)) +
				box(left, 16 + h * 0.12, inner, h * 0.22, "#3b4152", 6) +
				times(4, (i) => box(left + inner * (0.14 + i * 0.22), 16 + h * 0.12, 9, h * 0.22, "#c3cad6"));
		if (style === "lift")
			return (
				body +
				box(x + (knob > 0.5 ? wide - 4 : 0), 16, 4, h, dark(color, 0.3)) +
				box(x + (knob > 0.5 ? wide - 9 : 5), 16, 4, h, light(color, 0.4))
			);
		return (
			body +
			(double ? "" : box(x + wide * knob - 7, lock - 20, 14, 50, dark(color, 0.34), 7)) +
			disc(x + wide * knob, lock, style === "palace" ? 12 : 10, "#f2b632") +
			disc(x + wide * knob - 2, lock - 3, 4, "#fff0b8")
		);
	};
	return drawing({ name: "door", staysClear: true }, width, height, () => {
		/** Its frame, of which the lintel juts out a little. */
		const frame =
			box(3, 4, width - 6, height - 4, dark(color, 0.26), 4) +
			box(11, 11, width - 22, height - 11, dark(color, 0.52));
		const lintel = box(0, 0, width, 14, dark(color, 0.12), 4) + box(0, 0, width, 5, light(color, 0.28), 2);
		if (!open)
			return (
				frame +
				(double ? leaf(16, w / 2, 0.86) + leaf(16 + w / 2, w / 2, 0.14) : leaf(16, w, 0.9)) +
				sheen(3, 4, width - 6, height - 4, 4) +
				underEdge(11, 14, width - 22, 20) +
				lintel
			);
		const room =
			fading(
				[
					[0, style === "lift" ? "#f4ead8" : "#573325"],
					[1, style === "lift" ? "#e2d3ba" : "#7d4f39"],
				],
				(fill) => box(16, 16, w, h, fill),
			) +
			shape(
				`M16 ${height}l${w * 0.2} ${-h * 0.12}h${w * 0.6}l${w * 0.2} ${h * 0.12}z`,
				style === "lift" ? "#cbb89a" : "#8d5b40",
			) +
			underEdge(16, 16, w, 40);
		if (double)
			return (
				frame +
				room +
				box(16, 16, w * 0.1, h, color) +
				box(16 + w * 0.9, 16, w * 0.1, h, color) +
				box(12 + w * 0.1, 16, 4, h, light(color, 0.3)) +
				box(16 + w * 0.9, 16, 4, h, light(color, 0.3)) +
				lintel
			);
		const edge = Math.round(16 + w * 0.36);
		/** A field of the open leaf: its upper and lower edges run towards the wall. */
		const field = (from: number, to: number) =>
			`M30 ${Math.round(16 + h * from + 6)}L${edge - 14} ${Math.round(16 + h * from + 20)}V${Math.round(16 + h * to - 14)}L30 ${Math.round(16 + h * to)}z`;
		return (
			frame +
			room +
			lintel +
			shape(`M16 16L${edge} 40V${height - 26}L16 ${height}z`, color) +
			shape(`M${edge} 40l7 3V${height - 30}l-7 4z`, dark(color, 0.3)) +
			(style === "panel" || style === "plain" ? groove(field(0.09, 0.47) + field(0.55, 0.9)) : "") +
			disc(edge - 12, lock, 9, "#f2b632") +
			disc(edge - 14, lock - 3, 3, "#fff0b8")
		);
	});
}

/** What lies outside a window, below the sky. */
const VIEWS = ["hills", "town", "sea", "trees", "hills", "town"] as const;
type View = (typeof VIEWS)[number];

/** The sky as a window shows it, over hills, roofs, trees or the sea. `sun` is its share of the way from the left; 0: none. */
function outside(width: number, height: number, time: Time, sun: number, view: View): Markup {
	const sky = SKY[time];
	const hill = { day: "#A5DB8A", dusk: "#D98A5C", night: "#2F4A6B" }[time];
	const of = (side: number, share: number) => Math.round(side * share);
	const size = Math.min(width, height);
	const [x, y, sunY] = [of(width, 0.1), of(height, 0.4), of(height, 0.3)];
	const cloud = `M${x} ${y}a${of(size, 0.07)} ${of(size, 0.07)} 0 0 1 ${of(size, 0.08)} ${-of(size, 0.08)}a${of(size, 0.1)} ${of(size, 0.1)} 0 0 1 ${of(size, 0.19)} 0a${of(size, 0.06)} ${of(size, 0.06)} 0 0 1 ${of(size, 0.09)} ${of(size, 0.08)}z`;
	const hills = (at: number, top: number, wide: number, color: string) =>
		oval(of(width, at), of(height, top), of(width, wide), of(height, 0.3), color);
	const far = mix(hill, sky.low, 0.5).toUpperCase();
	const [walls, roofs] = {
		day: ["#F2D2AE", "#D98A6C"],
		dusk: ["#C97A62", "#9A5060"],
		night: ["#34427C", "#27315F"],
	}[time] as [string, string];
	const below = {
		hills: () => hills(0.75, 1, 0.6, far) + hills(0.2, 1.06, 0.6, hill),
		sea: () =>
			box(
				0,
				of(height, 0.72),
				width,
				of(height, 0.28) + 1,
				{ day: "#5DB7DC", dusk: "#C9788A", night: "#2B4A86" }[time],
			) + hills(0.05, 1.12, 0.5, { day: "#F3DDA4", dusk: "#D99A6C", night: "#4A5480" }[time]),
		trees: () =>
			hills(0.5, 1.08, 0.8, far) +
			[0.06, 0.3, 0.92]
				.map((at, i) => disc(of(width, at), of(height, 0.86 - i * 0.04), of(size, 0.2), hill))
				.join(""),
		town: () => {
			// The left edge, the width and the eaves of each house.
			const houses = (
				[
					[0, 0.3, 0.72],
					[0.3, 0.2, 0.64],
					[0.5, 0.28, 0.78],
					[0.78, 0.22, 0.68],
				] as const
			).map(([at, wide, top]) => [of(width, at), of(width, wide), of(height, top)] as const);
			const [ridge, pane] = [of(height, 0.1), of(width, 0.07)];
			return (
				shape(houses.map(([x, wide, top]) => `M${x} ${top}h${wide}V${height}h${-wide}z`).join(""), walls) +
				shape(
					houses
						.map(([x, wide, top]) => `M${x - 3} ${top}l${wide / 2 + 3} ${-ridge}l${wide / 2 + 3} ${ridge}z`)
						.join(""),
					roofs,
				) +
				shape(
					houses
						.map(([x, wide, top]) => `M${x + wide / 2 - pane / 2} ${top + 8}h${pane}v${pane}h${-pane}z`)
						.join(""),
					time === "day" ? "#8FB8CC" : "#FFD978",
				)
			);
		},
	};
	return (
		fading(
			[
				[0, sky.top],
				[0.8, sky.low],
			],
			(fill) => box(0, 0, width, height, fill),
		) +
		(sun
			? faint(0.3, disc(of(width, sun), sunY, of(size, 0.19), "#FFFFFF")) +
				disc(of(width, sun), sunY, of(size, 0.13), sky.light)
			: "") +
		(time === "night"
			? times(6, (i) =>
					disc(of(width, (i * 0.37 + 0.1) % 1), of(height, (i * 0.23 + 0.12) % 0.6), 3, "#FFFFFF"),
				)
			: faint(0.9, shape(cloud, sky.cloud))) +
		below[view]()
	);
}

/** The shadow that a frame throws on its pane, and by day the light in the glass. */
function glass(width: number, height: number, time: Time): Markup {
	const [x, y] = [Math.round(width / 10), Math.round(height / 10)];
	const glints = `M${x} ${y * 6}L${x * 4} ${y}h${x}L${x} ${y * 8}zM${x * 6} ${y * 8}L${x * 9} ${y * 3}v${y}L${x * 7} ${y * 8}z`;
	return (
		(time === "night" ? "" : faint(0.32, shape(glints, "#ffffff"))) +
		faint(0.16, shape(`M0 0H${width}V14H12V${height}H0z`, "#1f2b50"))
	);
}

/** What one sees of a hard winter. */
function snowfall(width: number, height: number): Markup {
	return (
		box(0, 0, width, height, "#a9bfd3") +
		oval(width * 0.25, height * 1.02, width * 0.6, height * 0.3, "#e6eff7") +
		oval(width * 0.9, height * 1.06, width * 0.5, height * 0.3, "#ffffff") +
		times(14, (i) => disc(width * ((i * 0.37 + 0.08) % 1), height * ((i * 0.23 + 0.07) % 0.8), 5, "#ffffff"))
	);
}

/** A window with the sky of the hour behind it, or with snow. */
export function windowFrame(
	options: Size & {
		time?: Time;
		/** An open one has no bar: somebody looks in. */
		style?: "plain" | "round" | "lattice" | "barred" | "open";
		frame?: string;
		lit?: boolean;
		snow?: boolean;
		/** There is a hole in its glass. */
		broken?: boolean;
		/** False for one of several in a row: each would have a sun or a moon of its own. */
		sun?: boolean;
		/** What lies outside. Windows of the same number show the same; as a rule it follows from the level. */
		view?: View | number;
		/** False for its frame and bars alone: they lie over who or what passes by outside. */
		pane?: false;
	} = {},
): Picture {
	const { width = 256, height = 286, time = "day", style = "plain", lit = false, snow = false } = options;
	const { sun = true, broken = false, view } = options;
	const its = typeof view === "number" ? { level: view } : currentHome();
	// By day it doesn't stand in the same pane everywhere, and may be behind the house.
	const sunAt = () => (sun ? (time === "day" ? choice(its.level, 12, [0.72, 0.28, 0, 0.72]) : 0.72) : 0);
	const beyond = () => (typeof view === "string" ? view : choice(its.level, 11, VIEWS));
	const frame = options.frame ?? (style === "lattice" ? "#a8583a" : "#ffffff");
	const title: Title = {
		name: time === "night" ? "window at night" : "window",
		window: time === "night" || snow ? "dim" : "bright",
		shines: lit ? { ...LAMPLIGHT, reach: 420 } : undefined,
	};
	const hasPane = options.pane ?? true;
	return drawing(hasPane ? title : { name: "bars of a window", flat: true }, width, height, () => {
		const sky = snow
			? snowfall(width - 24, height - 34)
			: outside(width - 24, height - 34, time, sunAt(), beyond());
		const seen = lit ? box(0, 0, width, height, GLOW) : sky;
		const w = width - 24;
		const h = height - 34;
		if (style === "round") {
			const r = Math.min(width, height) / 2;
			const ring = `M${width / 2} ${height / 2 - r}a${r} ${r} 0 1 0 .1 0zm0 16a${r - 16} ${r - 16} 0 1 1 -.1 0z`;
			const hole = `<mask id="eye${r}"><circle cx="${width / 2}" cy="${height / 2}" r="${r - 8}" fill="#FFFFFF"/></mask>`;
			return `${hole}<g mask="url(#eye${r})">${cutTo(12, 12, w, height - 24, lit ? seen : outside(w, height - 24, time, sunAt(), beyond()))}</g>${shape(ring, frame)}`;
		}
		const hole = broken ? smashed(w, h, `${its.level} ${width}`) : "";
		const pane = cutTo(
			12,
			12,
			w,
			h,
			seen + (lit ? "" : glass(w, h, time)) + (style === "lattice" ? "" : hole),
		);
		const bars: Markup =
			style === "lattice"
				? times(3, (i) => box(12 + (w * (i + 1)) / 4 - 4, 12, 8, h, frame)) +
					times(3, (i) => box(12, 12 + (h * (i + 1)) / 4 - 4, w, 8, frame)) +
					box(12 + w / 4, 12 + h / 4, w / 2, h / 2, frame) +
					cutTo(
						20 + w / 4,
						20 + h / 4,
						w / 2 - 16,
						h / 2 - 16,
						at(-8 - w / 4, -8 - h / 4, seen) + at(-0.04 * w, -0.1 * h, hole, 0.7),
					)
				: style === "barred"
					? times(5, (i) => box(12 + (w * (i + 0.5)) / 5 - 6, 12, 12, h, "#6d7688", 5))
					: style === "open"
						? ""
						: box(width / 2 + 4, 12, 4, h, dark(frame, 0.22)) + box(width / 2 - 5, 12, 10, h, frame);
		const rim = (stroke: string) =>
			`<rect x="8" y="8" width="${width - 16}" height="${height - 26}" rx="8" fill="none" stroke="${stroke}" stroke-width="16"/>`;
		// Its pieces meet in the corners, and the pane lies deeper.
		const joints = `M15 ${height - 28}V15H${width - 15}M3 3L15 15M${width - 3} 3L${width - 15} 15`;
		return (
			(hasPane ? pane : "") +
			bars +
			(style === "plain" ? box(width / 2 - 3, Math.round(height * 0.5), 6, 24, "#a9b4c0", 3) : "") +
			rim(frame) +
			sheenOn(rim) +
			`<path d="${joints}" fill="none" stroke="${dark(frame, 0.18)}" stroke-width="3"/>` +
			box(5, height - 20, width - 10, 14, dark(frame, 0.26), 4) +
			box(0, height - 28, width, 16, frame, 5) +
			box(0, height - 16, width, 4, dark(frame, 0.12), 2)
		);
	});
}

/** A window behind a pair of wooden shutters. */
export function shutters(options: Size & { color?: string } = {}): Picture {
	const { width = 256, height = 286, color = "#b9773c" } = options;
	const wing = (width - 36) / 2;
	return drawing("shutters", width, height, () => {
		const one = (x: number) =>
			box(x, 14, wing, height - 38, color, 5) + slats(x + 12, 28, wing - 24, height - 66, color);
		return (
			box(4, 4, width - 8, height - 14, dark(color, 0.4), 6) +
			one(14) +
			one(width - 14 - wing) +
			sheen(4, 4, width - 8, height - 14, 6) +
			underEdge(10, 14, width - 20) +
			box(0, 0, width, 14, dark(color, 0.14), 5) +
			box(0, 0, width, 5, light(color, 0.3), 2) +
			box(width / 2 - 15, height / 2 - 12, 30, 16, "#d9a64e", 6) +
			box(width / 2 - 12, height / 2 - 10, 24, 5, "#f9e0a4", 2) +
			box(4, height - 14, width - 8, 12, dark(color, 0.4), 4) +
			box(0, height - 23, width, 14, light(color, 0.12), 5)
		);
	});
}

/** Sloping boards with gaps between them, as shutters have. */
function slats(x: number, y: number, width: number, height: number, color: string): Markup {
	const count = Math.max(1, Math.round(height / 26));
	const each = (from: number, high: number) =>
		boxes(
			from ? light(color, 0.22) : dark(color, 0.34),
			Array.from({ length: count }, (_, i) => [x, Math.round(y + (i * height) / count) + from, width, high]),
		);
	return each(0, Math.round(height / count) - 3) + each(7, 5);
}

/** A window whose wooden shutters stand open, one to each side. */
export function betweenShutters(window = windowFrame(), color = "#b9773c"): Picture {
	const wing = Math.round(window.width * 0.28);
	const [width, height] = [window.width + 2 * wing, window.height];
	const one = (x: number) =>
		box(x, 6, wing - 4, height - 22, color, 5) +
		box(x, 6, wing - 4, 5, light(color, 0.3), 2) +
		slats(x + 10, 20, wing - 24, height - 52, color);
	return drawing(
		like(window, `${window.name} between shutters`),
		width,
		height,
		() => one(0) + one(width - wing + 4) + hang(window, width / 2, height / 2),
	);
}

/** A mirror in a frame, for the wall. */
export function mirror(options: Size & { frame?: string; round?: boolean } = {}): Picture {
	const { width = 200, height = 250, frame = "#f2b05e", round = false } = options;
	const corner = round ? Math.min(width, height) / 2 : 26;
	return drawing(
		{ name: "mirror", furnishes: true },
		width,
		height,
		() =>
			box(0, 0, width, height, dark(frame, 0.34), corner) +
			lit(frame, (fill) => box(0, 0, width, height - 5, fill, corner)) +
			box(10, 10, width - 20, height - 26, dark(frame, 0.34), corner - 9) +
			aslant(
				[
					[0, "#e4f7ff"],
					[0.5, "#c4e8f6"],
					[1, "#a9d3e6"],
				],
				(fill) => box(14, 14, width - 28, height - 34, fill, corner - 12),
			) +
			faint(
				0.65,
				line(
					`M${width * 0.3} ${height * 0.55}L${width * 0.6} ${height * 0.25}M${width * 0.42} ${height * 0.66}L${width * 0.7} ${height * 0.38}`,
					"#ffffff",
					14,
				),
			),
	);
}

/** Upright iron bars: a cell front or one side of a cage. The one that is `broken` ends in the middle. */
export function bars(options: Size & { color?: string; broken?: number } = {}): Picture {
	const { width = 400, height = 500, color = "#7d8798", broken } = options;
	const count = Math.max(2, Math.round(width / 62));
	const xs = Array.from({ length: count }, (_, i) => Math.round(((i + 0.5) * width) / count));
	const long = (i: number) => (i === broken ? height / 2 : height);
	return drawing(
		broken === undefined ? "bars" : "broken bars",
		width,
		height,
		() =>
			boxes(
				color,
				xs.map((x, i) => [x - 9, 0, 18, long(i)]),
			) +
			boxes(
				light(color, 0.46),
				xs.map((x, i) => [x - 6, 0, 5, long(i)]),
			) +
			boxes(
				dark(color, 0.26),
				xs.map((x, i) => [x + 5, 0, 4, long(i)]),
			) +
			[0, Math.round(height * 0.5), height - 22]
				.map(
					(y) =>
						underEdge(0, y + 20, width, 10) +
						box(0, y, width, 22, dark(color, 0.22), 6) +
						box(0, y, width, 7, light(color, 0.2), 4),
				)
				.join("") +
			// Rivets hold them together.
			line(
				xs
					.flatMap((x) => [11, Math.round(height * 0.5) + 11, height - 11].map((y) => `M${x} ${y}h.1`))
					.join(""),
				dark(color, 0.46),
				8,
			),
	);
}

/** The grating of an air shaft. */
export function vent(options: Size & { color?: string } = {}): Picture {
	const { width = 150, height = 110, color = "#b9c3cc" } = options;
	return drawing("vent", width, height, () => {
		const slats = Math.floor((height - 30) / 18);
		const rows = Array.from({ length: slats }, (_, i) => 16 + i * 18);
		return (
			box(0, 0, width, height, dark(color, 0.34), 10) +
			lit(color, (fill) => box(0, 0, width, height - 5, fill, 10)) +
			box(12, 11, width - 24, height - 28, dark(color, 0.3), 5) +
			box(14, 13, width - 28, height - 32, "#3d3744", 4) +
			boxes(
				light(color, 0.3),
				rows.map((y) => [14, y, width - 28, 5]),
			) +
			boxes(
				dark(color, 0.16),
				rows.map((y) => [14, y + 5, width - 28, 4]),
			) +
			line(
				`M8 8h.1M${width - 8} 8h.1M8 ${height - 13}h.1M${width - 8} ${height - 13}h.1`,
				dark(color, 0.46),
				6,
			)
		);
	});
}

/** A crack in a wall; those of each level, and of each size, run in a way of their own. */
export function crack(options: Size & { color?: string } = {}): Picture {
	const { width = 90, height = 130, color } = options;
	const its = currentHome();
	return drawing({ name: "crack", flat: true }, width, height, () =>
		fissure(width, height, `${its.level} ${width} ${height}`, color),
	);
}

/** A small balcony from the front; whoever is on it stands behind its railing. */
export function balcony(options: Size & { color?: string } = {}): Picture {
	const { width = 190, height = 100, color = "#fff3e0" } = options;
	const posts = Math.round(width / 24);
	/** Turned posts: each is broad in the middle. */
	const post = (x: number) =>
		`M${x} 10h10q-4 ${Math.round((height - 32) * 0.3)} 2 ${Math.round((height - 32) * 0.55)}q2 10 -2 ${Math.round((height - 32) * 0.45)}h-10q-4 ${-Math.round((height - 32) * 0.2)} -2 ${-Math.round((height - 32) * 0.45)}q6 ${-Math.round((height - 32) * 0.25)} 2 ${-Math.round((height - 32) * 0.55)}z`;
	return drawing(
		"balcony",
		width,
		height,
		() =>
			shape(`M16 ${height - 12}h${width - 32}l-12 12h${56 - width}z`, dark(color, 0.5)) +
			inRelief(
				times(posts, (i) => post(Math.round(6 + (i * (width - 24)) / (posts - 1)))),
				color,
				dark(color, 0.24),
				2,
			) +
			box(0, height - 24, width, 16, dark(color, 0.3), 4) +
			box(0, height - 24, width, 6, light(color, 0.2), 3) +
			box(0, 0, width, 13, dark(color, 0.16), 5) +
			box(0, 0, width, 7, light(color, 0.4), 4),
	);
}

/** What carries a balcony: its thick floor, seen from below. Its upper edge is the foot of the railing. */
export function balconySlab(options: Size & { color?: string } = {}): Picture {
	const { width = 210, height = 62, color = "#f3dfc6" } = options;
	return drawing(
		"balcony slab",
		width,
		height,
		() =>
			shape(`M4 24H${width - 4}L${width - 40} ${height}H40z`, dark(color, 0.5)) +
			box(0, 0, width, 32, dark(color, 0.2), 5) +
			box(0, 0, width, 9, light(color, 0.5), 4),
	);
}
