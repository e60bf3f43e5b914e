/*
 * Builds SVG pictures of furniture and small things for a home. A function settles its sizes and
 * colours, from an options object with defaults or from fixed numbers, and gives picture or
 * drawing a callback that joins strings of markup. What stands later in such a sum is painted over
 * what stands earlier, so the order of the terms decides what hides what. Where a size may be
 * chosen, margins and rounded ends mostly keep fixed units while the middle stretches, so a shape
 * needs a certain least size. The functions share no changing state; only the electric fan takes
 * in another picture from here, its blades.
 */
import type { Picture } from "../../../engine/assets/picture";
import { across, aslant, lit } from "../gradients";
import { groove, underEdge } from "../joinery";
import { GLOW } from "../light";
import {
	at,
	box,
	dark,
	dim,
	disc,
	dots,
	drawing,
	faint,
	hang,
	light,
	line,
	type Markup,
	mirrored,
	oval,
	picture,
	shape,
	type Title,
	times,
} from "../shapes";
import { LAMPLIGHT, SCREEN } from "../shining";
import type { Make } from "./make";

/** A box of one's music, with a small cone over a large one. */
export const loudspeakerBox = (): Picture =>
	picture(
		"loudspeaker box",
		100,
		130,
		() =>
			lit("#e0468a", (fill) => box(0, 0, 100, 130, fill, 14)) +
			box(8, 8, 84, 114, "#3a2f4c", 10) +
			disc(50, 34, 19, "#8a7fa6") +
			disc(50, 34, 9, "#3a2f4c") +
			disc(50, 84, 32, "#8a7fa6") +
			disc(50, 84, 23, "#5b4f78") +
			disc(50, 84, 9, "#ffd45e"),
	);

/**
 * A toilet from the front, its lid shut, or raised when open is set. The outline of the bowl runs
 * back by 136 - width along its bottom, and the foot goes from 170 down to the full height. So the
 * width must be over 136 and the height over 170, or these paths turn inside out.
 */
export function toilet(options: Make & { open?: boolean } = {}): Picture {
	const { width = 190, height = 270, color = "#ffffff", open = false } = options;
	// Half the width is both the middle and the measure of the open rim: at a width of 190 the rim
	// has a radius of 95 - 4 = 91, which leaves 4 units free at either side.
	const x = width / 2;
	// The foot comes before the bowl, which hides its upper end. When open, the raised lid is
	// painted before the rim, so the rim covers its lower edge; the dark hollow and the water then
	// go on top of the rim.
	return drawing(
		"toilet",
		width,
		height,
		() =>
			lit(dark(color, 0.04), (fill) => box(32, 8, width - 64, 112, fill, 12)) +
			underEdge(32, 20, width - 64, 16) +
			box(24, 4, width - 48, 18, dark(color, 0.12), 8) +
			box(24, 0, width - 48, 15, color, 7) +
			disc(x, 44, 10, "#93a3b2") +
			disc(x - 2, 42, 5, "#dde5ec") +
			across(
				[
					[0, dark(color, 0.08)],
					[1, dark(color, 0.3)],
				],
				(fill) =>
					shape(
						`M46 170h${width - 92}q-6 ${Math.round((height - 170) * 0.6)} 14 ${height - 170}h${64 - width}q20 ${Math.round((170 - height) * 0.4)} 14 ${170 - height}z`,
						fill,
					),
			) +
			lit(dark(color, 0.03), (fill) =>
				shape(`M10 130h${width - 20}q-4 76 -58 84h${136 - width}q-54 -8 -58 -84z`, fill),
			) +
			(open
				? box(26, 40, width - 52, 96, dark(color, 0.14), 40) +
					box(30, 43, width - 60, 92, color, 36) +
					oval(x, 138, x - 4, 22, dark(color, 0.16)) +
					oval(x, 134, x - 4, 22, color) +
					oval(x, 134, x - 24, 14, dark(color, 0.3)) +
					oval(x, 137, x - 27, 11, "#9fd3ec")
				: underEdge(12, 142, width - 24, 16) +
					box(4, 118, width - 8, 26, dark(color, 0.14), 13) +
					box(4, 116, width - 8, 17, color, 8)),
	);
}

/** For hot air out of a socket. */
export function hairDryer(color = "#f06a8b", blows: "left" | "right" = "left"): Picture {
	return picture(`hair dryer ${color} ${blows}`, 120, 110, () => {
		// Drawn once, with the nozzle to the left. The barrel is painted after the nozzle and the
		// handle and overlaps both, from 36 to 54 across and from 56 to 64 down, so they seem to
		// come out of it.
		const body =
			shape("M70 56h26l-8 50h-24z", dark(color, 0.2)) +
			box(10, 18, 44, 34, "#4b5163", 6) +
			shape("M36 10H80a28 28 0 0 1 0 54H36z", color) +
			box(46, 18, 34, 8, light(color, 0.45), 4) +
			disc(86, 37, 13, dark(color, 0.25)) +
			box(72, 70, 12, 14, "#ffffff", 4);
		// The 120 repeats the picture's width, so that the turned dryer stays within the same
		// frame; change both together.
		return blows === "left" ? body : mirrored(120, body);
	});
}

/**
 * A bathtub on two feet, full of foam unless foam is false. The bottom of the tub runs back by 208
 * - width, 252 units at the default, so the width has to be over 208; the height has to be over 84
 * for the sides to go down at all.
 */
export function bathtub(options: Make & { foam?: boolean } = {}): Picture {
	const { width = 460, height = 230, color = "#ffffff", foam = true } = options;
	return drawing({ name: "bathtub", stands: "firmly" }, width, height, () => {
		// Eleven bubbles from 56 to width - 56, at three heights and in two sizes. The highest is
		// the sixth: its middle is at 50 - 18 = 32 and its radius is 31, so it ends 1 unit below
		// the top of the picture.
		const bubbles = foam
			? times(11, (i) =>
					disc(
						56 + (i * (width - 112)) / 10,
						50 - (i % 3) * 9,
						25 + (i % 2) * 6,
						i % 2 ? "#e4f6ff" : "#f6fcff",
					),
				)
			: "";
		// Feet and bubbles come before the tub, which hides the tops of the feet and the lower
		// part of the foam. The feet begin 44 above the floor and the tub ends 18 above it, so 18
		// units of them show. Placed at 70 and width - 94, they stand 64 units from either side.
		return (
			// Feet like paws.
			shape(
				[70, width - 94]
					.map((x) => `M${x - 6} ${height - 44}h36q2 18 -4 28q10 2 8 16h-44q-2 -14 8 -16q-6 -10 -4 -28z`)
					.join(""),
				"#dd9a48",
			) +
			bubbles +
			lit(color, (fill) =>
				shape(
					`M12 66h${width - 24}q0 ${height - 84} -92 ${height - 84}h${208 - width}q-92 0 -92 ${84 - height}z`,
					fill,
				),
			) +
			faint(
				0.5,
				line(`M34 92q8 ${Math.round(height * 0.28)} 46 ${Math.round(height * 0.34)}`, "#ffffff", 10),
			) +
			underEdge(14, 78, width - 28, 22) +
			box(0, 54, width, 26, dark(color, 0.14), 13) +
			box(0, 54, width, 17, color, 8)
		);
	});
}

/** A television; the screen is free for a picture or a label. */
export function television(options: Make & { on?: boolean } = {}): Picture {
	// The screen is the box at 14, 14 with a size of width - 28 by height - 62, which is 312 by
	// 178 at the defaults. Whatever is laid on it has to keep to that.
	const { width = 340, height = 240, color = "#4b4f5c", on = false } = options;
	// Switching it on changes the title, the tints of the screen and the strength of the gleam,
	// 0.5 instead of 0.14. The outlines stay as they are, so one state can replace the other in
	// place.
	return drawing(
		{ name: "television", shines: on ? SCREEN : null },
		width,
		height,
		() =>
			shape(`M${width / 2 - 14} ${height - 44}h28l4 30q50 0 56 14h-148q6 -14 56 -14z`, "#717b8b") +
			line(`M${width / 2 - 62} ${height - 4}h124`, "#a9b2be", 3) +
			lit(color, (fill) => box(0, 0, width, height - 32, fill, 14)) +
			box(3, 3, width - 6, 5, light(color, 0.26), 3) +
			box(11, 11, width - 22, height - 56, dark(color, 0.4), 7) +
			aslant(
				[
					[0, on ? "#D6F1FF" : "#7f8798"],
					[1, on ? "#A9DFFC" : "#545b6b"],
				],
				(fill) => box(14, 14, width - 28, height - 62, fill, 5),
			) +
			faint(
				on ? 0.5 : 0.14,
				shape(
					`M40 ${height - 48}L${width * 0.42} 14h60L110 ${height - 48}zM124 ${height - 48}L${width * 0.42 + 76} 14h18L146 ${height - 48}z`,
					"#ffffff",
				),
			) +
			disc(width - 24, height - 39, 4, "#FF7A5A"),
	);
}

/** A lamp: on a foot, on a table, or hung from the ceiling by a cord. */
export function lamp(
	options: { style?: "floor" | "table" | "hanging"; color?: string; on?: boolean; height?: number } = {},
): Picture {
	// Capitals and small letters name the same hex colour, so the change of case below alters the
	// text of the markup but not the tint as such.
	const { style = "floor", on = true } = options;
	// A lit shade glows through the night.
	const color = on ? (options.color ?? "#ffb347").toUpperCase() : (options.color ?? "#ffb347");
	// The style decides the height only when none is given. The shade keeps its size in any case,
	// so a taller lamp just gets a longer stem or cord.
	const height = options.height ?? { floor: 400, table: 150, hanging: 260 }[style];
	const width = 130;
	const title: Title = {
		name: "lamp",
		hangs: style === "hanging" ? "on a cord" : undefined,
		shines: on ? { ...LAMPLIGHT, from: style === "hanging" ? 0.1 : 0.8 } : undefined,
	};
	return drawing(title, width, height, () => {
		const bulb = on ? GLOW : "#d9cdb8";
		/** A lit shade glows through the night, with all its colours. */
		const own = (tint: string) => (on ? tint.toUpperCase() : tint);
		// Gives the shade its sideways gradient, whichever outline is passed in. The tints go
		// through own after light and dim, so they end in capitals whatever those return; the
		// plain color has its capitals already when the lamp is on.
		const cloth = (draw: (fill: string) => Markup) =>
			across(
				[
					[0, own(light(color, 0.12))],
					[0.3, own(light(color, 0.42))],
					[0.6, color],
					[1, own(dim(color))],
				],
				draw,
			);
		// The bulb is painted before the shade, so only its lower end shows: it spans height - 35
		// to height - 1, while the shade ends at height - 22 and its rim at height - 19.
		if (style === "hanging")
			return (
				box(width / 2 - 3, 0, 6, height - 70, "#8b5a3c") +
				disc(width / 2, height - 18, 17, bulb) +
				box(width / 2 - 13, height - 92, 26, 14, "#8b5a3c", 5) +
				cloth((fill) => shape(`M${width / 2 - 18} ${height - 82}h36q28 12 29 60h-94q1 -48 29 -60z`, fill)) +
				box(16, height - 28, width - 32, 9, own(dark(color, 0.24)), 4) +
				box(18, height - 27, width - 36, 3, own(light(color, 0.4)), 1)
			);
		// The foot and the shade are painted over the ends of the stem. The light is an oval from
		// 74 to 90, and the shade bends down to 85 in the middle, so a narrow glow is left beneath
		// it. Only a lamp higher than 200 gets the ring on its stem, at 208 for a height of 400.
		return (
			box(width / 2 - 5, 60, 10, height - 70, "#94867c") +
			box(width / 2 - 3, 60, 3, height - 76, "#d3c8bf") +
			(height > 200 ? box(width / 2 - 9, Math.round(height * 0.52), 18, 8, "#a8998d", 4) : "") +
			shape(
				`M${width / 2 - 46} ${height}q0 -9 18 -12q20 -4 22 -20h12q2 16 22 20q18 3 18 12z`,
				dark(color, 0.18),
			) +
			line(`M${width / 2 - 34} ${height - 6}h40`, light(color, 0.3), 3) +
			(on ? oval(width / 2, 82, 34, 8, GLOW) : "") +
			cloth((fill) => shape(`M34 0h${width - 68}l30 78q-${width / 2 - 4} 14 -${width - 8} 0z`, fill)) +
			line(`M36 3h${width - 72}M8 75q${width / 2 - 8} 12 ${width - 16} 0`, own(dark(color, 0.16)), 5)
		);
	});
}

/** Goes on above a hanging lamp, up to where the tallest screen ends. */
export const cord = (color = "#8b5a3c"): Picture =>
	picture({ name: "cord", flies: true }, 6, 500, () => box(0, 0, 6, 500, color));

/** A nail with the cord of a picture, whose ends go down behind the frame. */
export const nail = (): Picture =>
	picture(
		"nail",
		90,
		34,
		() => line("M4 34L45 7L86 34", "#7a5236", 4) + disc(47, 10, 6, "#4a2412") + disc(45, 7, 6, "#d9b36a"),
	);

/** A framed picture for the wall: a flower, a landscape, a poster, or left free. */
export function painting(
	options: Make & { motif?: "flower" | "hills" | "heart" | "free"; ground?: string } = {},
): Picture {
	const { width = 170, height = 200, color = "#b8773f", motif = "flower", ground = "#fff8e8" } = options;
	return drawing({ name: "painting", hangs: "on a nail", furnishes: true }, width, height, () => {
		const x = width / 2;
		const y = height / 2;
		// The four motifs are made together and one is taken by name. The petals turn in steps of
		// 45 degrees about y - 10, the middle of the brown disc; they reach from 5 to 39 units
		// away from it, and the disc, with its radius of 14, hides their inner ends. The hills
		// stretch with the frame, and their meadow ends at height - 19, just where the ground
		// ends.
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
				box(14, 14, width - 28, height * 0.62, "#bfe6f7") +
				disc(width * 0.68, height * 0.3, 15, "#ffc93c") +
				shape(
					`M14 ${height * 0.66}L${width * 0.36} ${height * 0.34}L${width * 0.6} ${height * 0.62}L${width * 0.74} ${height * 0.48}L${width - 14} ${height * 0.66}V${height - 19}H14z`,
					"#86bf8c",
				) +
				box(14, height * 0.74, width - 28, height * 0.26 - 19, "#a8d89b"),
			heart: shape(
				`M${x} ${y + 36}q-46 -30 -46 -58q0 -24 24 -24q16 0 22 16q6 -16 22 -16q24 0 24 24q0 28 -46 58z`,
				"#ff8f9c",
			),
		};
		// The ground lies 14 units in from the sides and the top. The thin shade along its upper
		// and left edges is painted last, so it falls on the motif too and the picture seems to
		// lie deeper than its frame.
		return (
			box(0, 4, width, height - 4, dark(color, 0.4), 7) +
			lit(color, (fill) => box(0, 0, width, height - 5, fill, 7)) +
			box(4, 3, width - 8, 4, light(color, 0.4), 2) +
			// Its moulding goes down towards the picture.
			box(10, 10, width - 20, height - 25, dark(color, 0.42), 3) +
			box(14, 14, width - 28, height - 33, ground, 2) +
			motifs[motif] +
			faint(0.16, shape(`M14 14h${width - 28}v6H20V${height - 19}h-6z`, "#4a2412"))
		);
	});
}

/** A wall clock at a full hour, or at ten past ten; `long` are the hands that somebody takes hold of. */
export function wallClock(
	options: { size?: number; color?: string; hour?: number; long?: number } = {},
): Picture {
	// The factor long counts only when an hour is given. Up to about 1.4 the minute hand stays on
	// the pale face: 0.54 * 1.4 is 0.756 of the radius, and the face ends at 0.78.
	const { size = 110, color = "#ff9e5e", hour, long = 1 } = options;
	const r = size / 2;
	// 0.5236 is a twelfth of a full turn in radians, 30 degrees. Hour 3 gives 1.5708, whose sine
	// is 1 and cosine almost 0, so the hour hand points right. The 0 for a missing hour only keeps
	// the sum valid; the choice of hands below asks for undefined, so that a real hour 0 still
	// shows twelve o'clock.
	const turn = (hour ?? 0) * 0.5236;
	/** A mark for each hour, or for every third one. */
	const marks = (each: number) =>
		Array.from({ length: 12 / each }, (_, i) => {
			// Counted clockwise from the top. With every third hour and i at 1, on a clock of 110,
			// the mark falls at 55 + 35.2, rounded to 90, and 55 down. The step has to divide 12.
			const angle = i * each * 0.5236;
			return [
				Math.round(r + Math.sin(angle) * r * 0.64),
				Math.round(r - Math.cos(angle) * r * 0.64),
			] as const;
		});
	// The cosine is taken off because y grows downwards. With an hour given the minute hand points
	// straight up, so a fraction such as 3.5 would move the hour hand alone.
	const hands =
		hour === undefined
			? `M${r} ${r}l${-r * 0.34} ${-r * 0.24}M${r} ${r}l${r * 0.36} ${-r * 0.34}`
			: `M${r} ${r}l${Math.sin(turn) * r * 0.34 * long} ${-Math.cos(turn) * r * 0.34 * long}M${r} ${r}v${-r * 0.54 * long}`;
	return picture(
		{ name: "wallClock", tells: true, furnishes: true },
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
	return picture({ name: "plant", furnishes: true }, width, height, () => {
		const x = width / 2;
		// The top of the pot, which is 92 high and so ends at the lower edge of the picture. Only
		// what the height has above 92 is left for the leaves.
		const y = height - 92;
		const leaf = (turn: number, long: number, fill: string) =>
			`<path d="M0 0C-34 ${-long * 0.4} -24 ${-long * 0.85} 0 ${-long}C24 ${-long * 0.85} 34 ${-long * 0.4} 0 0z" fill="${fill}" transform="translate(${x} ${y + 6}) rotate(${turn})"/>`;
		// At a height of 260 the middle leaf is 161 units long and the outer ones 0.74 of that,
		// 119. With a width of 150 their tips may go 75 - 18 = 57 sideways, and the arcsine of 57
		// / 119 gives a lean of about 28.5 degrees, under the cap of 52. The inner Math.min keeps
		// the arcsine from being NaN where there is more room than the leaf is long.
		const long = y * 0.96;
		// The outer leaves lean as far as there is room, and rise where there is none.
		const lean = Math.min(52, (Math.asin(Math.min(1, (x - 18) / (long * 0.74))) * 180) / Math.PI);
		// From back to front: the outer leaves, the pair at half their lean, the upright one, then
		// the pot, whose rim hides the roots at y + 6.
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
	// The chalks have fixed lengths, but their places go with the width. The first is 46 long and
	// the second begins 0.12 of the width further on, so under a width of about 384 they would
	// overlap.
	const { width = 520, height = 280, color = "#4f8f78", frame = "#c98752" } = options;
	// The tray is painted after the writing surface and the chalks after the tray. They end at
	// height - 16, 2 units below the tray's upper edge, and so seem to lie on it.
	return drawing(
		{ name: "blackboard", furnishes: true },
		width,
		height,
		() =>
			box(0, 2, width, height - 12, dark(frame, 0.3), 7) +
			lit(frame, (fill) => box(0, 0, width, height - 14, fill, 7)) +
			box(5, 3, width - 10, 4, light(frame, 0.4), 2) +
			box(13, 13, width - 26, height - 36, dark(frame, 0.4), 4) +
			lit(color, (fill) => box(16, 16, width - 32, height - 42, fill, 2)) +
			// Yesterday's chalk isn't quite gone.
			faint(
				0.1,
				line(
					`M${Math.round(width * 0.16)} ${Math.round(height * 0.5)}q${Math.round(width * 0.12)} -50 ${Math.round(width * 0.2)} -24M${Math.round(width * 0.58)} ${Math.round(height * 0.62)}q${Math.round(width * 0.12)} 26 ${Math.round(width * 0.24)} -12`,
					"#ffffff",
					34,
				),
			) +
			faint(0.2, shape(`M16 16h${width - 32}v8H24V${height - 26}h-8z`, "#1f2b26")) +
			box(20, height - 18, width - 40, 17, dark(frame, 0.34), 5) +
			box(20, height - 18, width - 40, 6, light(frame, 0.16), 3) +
			box(width * 0.14, height - 25, 46, 9, "#ffffff", 3) +
			box(width * 0.26, height - 25, 30, 9, "#ffd98a", 3) +
			box(width * 0.76, height - 31, 62, 15, "#f28b74", 4) +
			box(width * 0.76, height - 22, 62, 6, "#8f5a4a", 2),
	);
}

/** A cloth that covers a thing; the folds fall to the ground. */
export function cover(options: Make & { kind?: "sheet" | "blanket" } = {}): Picture {
	const { width = 320, height = 220, color = "#f6e3c8", kind = "sheet" } = options;
	return drawing("cover", width, height, () => {
		// Turns shares of the width and height into a rounded pair for a path: 0.32 and 0 give
		// "102 0" at the default size. Within this function it hides the at that is imported from
		// shapes.
		const at = (x: number, y: number) => `${Math.round(width * x)} ${Math.round(height * y)}`;
		const low = height - 18;
		const wave = Math.round(width / 6);
		// Up one side, along the top, down the other, then back along the hem in six waves. A t
		// mirrors the bend before it, so a single q is enough for the swing up and down. The steps
		// 4, 2, 0, 2, -2 and -6 add up to 0, which brings the hem back to low; whoever changes one
		// has to balance it with another. At a width of 320 the rounded waves leave 2 units over,
		// which z closes.
		const sheet = `M0 ${low}C20 ${Math.round(height * 0.5)} ${at(0.12, 0)} ${at(0.32, 0)}H${Math.round(width * 0.68)}C${at(0.88, 0)} ${width - 20} ${Math.round(height * 0.5)} ${width} ${low}q-${Math.round(wave / 2)} 26 -${wave} 4t-${wave} 2t-${wave} 0t-${wave} 2t-${wave} -2t-${wave} -6z`;
		/** A fold that is narrow where the cloth lies on the thing, and opens towards the ground. */
		const fold = (top: number, foot: number, wide: number) =>
			`M${at(top, 0.14)}Q${at((top + foot) / 2 + (foot - top) * 0.3, 0.5)} ${at(foot, 0.9)}h${Math.round(width * wide)}Q${at((top + foot) / 2 + (foot - top) * 0.3 + wide * 0.3, 0.5)} ${at(top, 0.14)}z`;
		// Four patches at 0.26, 0.42, 0.58 and 0.74 of the width, by turns 0.36 and 0.62 of the
		// way down.
		const patches =
			kind === "blanket"
				? line(
						times(4, (i) => `M${at(0.26 + i * 0.16, 0.36 + (i % 2) * 0.26)}h.1`),
						light(color, 0.55),
						30,
					)
				: "";
		// The patches come before the folds, so a fold that crosses a patch lies over it.
		return (
			lit(color, (fill) => shape(sheet, fill)) +
			patches +
			shape(fold(0.3, 0.14, 0.07) + fold(0.48, 0.45, 0.07) + fold(0.68, 0.76, 0.07), dark(color, 0.16)) +
			line(
				`M${at(0.26, 0.2)}Q${at(0.16, 0.5)} ${at(0.1, 0.84)}M${at(0.56, 0.22)}Q${at(0.58, 0.5)} ${at(0.6, 0.84)}`,
				light(color, 0.5),
				5,
			)
		);
	});
}

/** Hangs on the wall and blows cool air. */
export function airConditioner(options: Make = {}): Picture {
	const { width = 210, height = 90, color = "#f7f9fb" } = options;
	return drawing({ name: "airConditioner", furnishes: true }, width, height, () => {
		// The slot for the air begins here, at 56 of 90, with the groove 8 above it. The little
		// display keeps its place down to 31, so a height under about 63 would bring the groove
		// into it.
		const low = Math.round(height * 0.62);
		return (
			box(0, 0, width, height - 8, dark(color, 0.3), 14) +
			lit(color, (fill) => box(0, 0, width, height - 14, fill, 14)) +
			line(`M16 6H${width - 16}`, "#ffffff", 4) +
			groove(`M8 ${low - 8}H${width - 8}`, 2) +
			box(14, low, width - 28, 12, dark(color, 0.55), 5) +
			box(18, low + 5, width - 36, 4, dark(color, 0.16), 2) +
			box(width - 60, 17, 38, 14, dark(color, 0.2), 5) +
			box(width - 57, 20, 20, 8, "#8fd08a", 3) +
			times(3, (i) => box(width * 0.25 * (i + 1) - 3, height - 6, 6, 6, "#9bdcff", 3))
		);
	});
}

/** The blades of the electric fan alone, to turn before it. */
export function fanBlades(): Picture {
	// A blade has its middle 27 above the hub and goes 26 further, so it ends at 53, just within
	// the disc of 54 at any turn.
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

/** Stands on a table or on the floor. */
export function electricFan(): Picture {
	// The blades share their middle, 65, 65, with the cage and leave a ring of 64 - 54 = 10 units.
	// A turning picture of the blades laid there in the same size covers the still ones, because
	// its disc is filled.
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

/** A dustbin; open, its lid hangs at its side. */
export const dustbin = (isOpen = false): Picture =>
	picture(
		isOpen ? "open dustbin" : "closed dustbin",
		130,
		170,
		() =>
			(isOpen
				? `<g transform="rotate(4 12 56)">${box(4, 52, 16, 98, "#3f8f6a", 8)}</g>`
				: box(10, 36, 110, 22, "#3f8f6a", 9) + box(50, 26, 30, 14, "#2f7152", 6)) +
			(isOpen ? box(20, 50, 90, 20, "#24503c", 6) : "") +
			shape("M16 58H114L106 166H24z", "#55ae82") +
			line("M42 76L46 150M65 76V150M88 76L84 150", "#3f8f6a", 7),
	);

/**
 * The yellow fills the upper 28 of the 56 units of the rocker.
 */
export const lightSwitch = (): Picture =>
	picture(
		{ name: "light switch", flat: true },
		84,
		84,
		() =>
			box(0, 0, 84, 84, "#ffffff", 14) +
			box(24, 14, 36, 56, "#dfe6ee", 8) +
			box(24, 14, 36, 28, "#ffcf4a", 8),
	);

/**
 * The rope starts at 30 and the handles, painted after it, reach down to 34, so no gap shows
 * between them.
 */
export const skippingRope = (): Picture =>
	picture(
		"skipping rope",
		120,
		110,
		() => line("M20 30Q20 108 60 100T100 30", "#ff8a3d", 8) + line("M20 8V34M100 8V34", "#5087ff", 15),
	);

export const dentures = (): Picture =>
	picture(
		"dentures",
		120,
		110,
		() =>
			shape("M8 44Q10 4 60 4T112 44L104 50H16z", "#f0718a") +
			shape("M8 62Q10 106 60 106T112 62L104 58H16z", "#f0718a") +
			times(6, (i) => {
				// The distance from 2.5, the middle of the six teeth, gives 7.5, 4.5, 1.5, 1.5,
				// 4.5 and 7.5, so the rows follow the curve of the gums.
				const bend = Math.abs(i - 2.5) * 3;
				// The upper teeth begin lower by the bend and are shorter by as much, so they end
				// together at 52. The lower ones begin together at 57 and end at 83 - bend, which
				// keeps the bite an even 5 units open.
				return (
					box(17 + i * 15, 24 + bend, 13, 28 - bend, "#ffffff", 4) +
					box(17 + i * 15, 57, 13, 26 - bend, "#fffaf0", 4)
				);
			}),
	);

export const remoteControl = () =>
	drawing(
		"remote control",
		60,
		110,
		() =>
			box(2, 0, 56, 110, "#9aa5b5", 14) +
			box(6, 4, 48, 102, "#ffffff", 10) +
			box(12, 12, 36, 24, "#9fd4ee", 5) +
			disc(20, 54, 7, "#f0464d") +
			disc(40, 54, 7, "#4fb66a") +
			line("M18 78H42", "#9aa5b5", 8),
	);

/** Whoever comes in hangs his coat on it. */
export const clothesStand = (): Picture =>
	picture(
		"clothes stand",
		150,
		330,
		() =>
			line("M75 24V300M34 318L75 290L116 318", "#8a5230", 12) +
			line("M30 62Q75 34 120 62", "#a9673c", 12) +
			disc(75, 20, 12, "#a9673c"),
	);
