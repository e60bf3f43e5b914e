import type { Picture } from "../../../engine/assets/picture";
import { lit } from "../gradients";
import { groove, plate, turnedLegs, underEdge } from "../joinery";
import { box, dark, drawing, light, line, type Markup, mirrored, oval, shape, times } from "../shapes";
import { type Make, WOOD } from "./make";

/** A pillow whose corners stand out a little, with a crease. */
const pillow = (x: number, y: number, width: number, height: number): Markup => {
	const [w, h] = [Math.round(width), Math.round(height)];
	return (
		shape(
			`M${x + 8} ${Math.round(y)}q${w / 2 - 8} 8 ${w - 16} 0q12 -2 8 12q-6 ${h / 2 - 12} 0 ${h - 24}q4 14 -10 12h${20 - w}q-14 2 -10 -12q6 ${12 - h / 2} 0 ${24 - h}q-4 -14 8 -12z`,
			"#ffffff",
		) +
		line(
			`M${x + 16} ${Math.round(y + h - 12)}q${w / 2 - 20} 7 ${w - 34} -2M${x + 18} ${Math.round(y + 14)}l12 9`,
			"#dfd3c8",
			5,
		)
	);
};

/** A bed seen from its side, the pillow at the left. */
export function bed(options: Make & { blanket?: string; style?: "wood" | "sickbed" | "old" } = {}): Picture {
	const {
		width = 480,
		height = 260,
		style = "wood",
		blanket = style === "sickbed" ? "#a8dccb" : "#8fb8f0",
	} = options;
	const color = options.color ?? (style === "sickbed" ? "#c5ced8" : style === "old" ? "#9b4a34" : WOOD);
	return drawing({ name: "bed", stands: "on legs" }, width, height, () => {
		const top = Math.round(height * 0.46);
		const rail = top + 20;
		const high = Math.round(height * 0.34);
		const foot = Math.round(height * 0.3);
		const [left, right] = [Math.round(width * 0.36), Math.round(width * 0.94)];
		const middle = Math.round((left + right) / 2);
		/** A post with a knob on top and a foot below. */
		const post = (x: number, y: number) =>
			`M${x + 3} ${y + 26}q-6 -26 14 -26t14 26l-3 4q5 4 3 10V${height - 16}l-5 16h-18l-5 -16V${y + 40}q-2 -6 3 -10z`;
		const low = rail + high - 22;
		return (
			shape(post(0, 0) + post(width - 34, foot), dark(color, 0.14)) +
			line(`M10 46V${height - 24}M${width - 24} ${foot + 46}V${height - 24}`, light(color, 0.26), 4) +
			lit(color, (fill) => box(28, rail, width - 56, high, fill, 4)) +
			groove(plate(44, rail + high - 20, width - 88, 10, 4), 2) +
			box(28, top - 6, width - 58, 54, "#fffaf0", 18) +
			pillow(40, top - 40, 122, 54) +
			// It hangs over the side in a soft curve, and is turned down at the pillow.
			lit(blanket, (fill) =>
				shape(
					`M${left} ${top - 8}q2 -14 20 -14H${right - 20}q20 0 20 20V${low}q-${Math.round((right - middle) / 2)} 16 ${middle - right} 2q${Math.round((left - middle) / 2)} -10 ${left - middle} 4z`,
					fill,
				),
			) +
			line(
				`M${middle - 50} ${top + 8}q12 26 2 ${low - top - 18}M${middle + 56} ${top + 2}q12 30 2 ${low - top - 6}`,
				dark(blanket, 0.12),
				6,
			) +
			lit(light(blanket, 0.55), (fill) =>
				shape(
					`M${left - 5} ${top - 4}q2 -21 19 -21h16q15 0 13 19q-6 ${Math.round((low - top) / 2)} 1 ${low - top + 4}q-10 13 -24 7t-25 -3z`,
					fill,
				),
			)
		);
	});
}

/** Two beds, one above the other, with a ladder. */
export function bunk(options: Make & { blankets?: readonly [string, string] } = {}): Picture {
	const { width = 400, height = 520, color = WOOD, blankets = ["#ffb3a0", "#9cc9f5"] } = options;
	return drawing({ name: "bunk", stands: "on legs" }, width, height, () => {
		const left = Math.round(width * 0.36);
		const wide = Math.round(width * 0.58);
		const level = (at: number, blanket: string) => {
			const y = Math.round(height * at);
			return (
				box(24, y - 30, width - 48, 34, "#fffaf0", 12) +
				pillow(32, y - 54, 88, 38) +
				box(14, y, width - 28, 34, color, 4) +
				box(14, y, width - 28, 7, light(color, 0.3)) +
				lit(blanket, (fill) =>
					shape(
						`M${left} ${y - 26}q0 -12 14 -12h${wide - 28}q14 0 14 14v36q${-Math.round(wide / 4)} 12 ${-Math.round(wide / 2)} 2t${Math.round(wide / 2) - wide} 2z`,
						fill,
					),
				) +
				box(left - 3, y - 40, 30, 58, light(blanket, 0.55), 9)
			);
		};
		const [from, to] = [Math.round(width * 0.72) + 5, Math.round(width * 0.72) + 61];
		const rungs = times(7, (i) => `M${from} ${Math.round(86 + (i * (height - 100)) / 7)}H${to}`);
		const post = (x: number) => `M${x} 12q0 -12 11 -12t11 12V${height}h-22z`;
		return (
			shape(post(0) + post(width - 22), dark(color, 0.15)) +
			line(`M6 16V${height - 8}M${width - 16} 16V${height - 8}`, light(color, 0.24), 4) +
			level(0.33, blankets[0]) +
			level(0.83, blankets[1]) +
			line(rungs, dark(color, 0.2), 11) +
			line(`M${from} 46V${height - 5}M${to} 46V${height - 5}`, dark(color, 0.32), 10) +
			line(`M${from - 2} 48V${height - 8}M${to - 2} 48V${height - 8}`, light(color, 0.06), 3)
		);
	});
}

export function sofa(options: Make & { cushion?: string } = {}): Picture {
	const { width = 440, height = 230, color = "#5b8def", cushion = "#ffd166" } = options;
	return drawing({ name: "sofa", stands: "firmly" }, width, height, () => {
		const seats = width > 300 ? 2 : 1;
		const inner = (width - 92) / seats;
		const [back, seat, low] = [0.5, 0.5, 0.7].map((share) => Math.round(height * share)) as [
			number,
			number,
			number,
		];
		const arm = Math.round(height * 0.32);
		const each = (draw: (x: number) => string) => times(seats, (i) => draw(Math.round(46 + i * inner)));
		const wide = Math.round(inner);
		const armAt = (x: number) =>
			lit(color, (fill) => box(x, arm, 62, Math.round(height * 0.58), fill, 22)) +
			`<ellipse cx="${x + 31}" cy="${arm + 28}" rx="22" ry="20" fill="${light(color, 0.2)}" stroke="${dark(color, 0.2)}" stroke-width="3"/>`;
		return (
			shape(`M36 ${height - 32}h26l-5 32h-14zM${width - 62} ${height - 32}h26l-7 32h-14z`, "#7a4a2c") +
			// Its back curves up to the middle.
			shape(
				`M28 ${low}V34q0 -26 30 -28q${width / 2 - 58} -12 ${width - 116} 0q30 2 30 28V${low}z`,
				dark(color, 0.22),
			) +
			lit(dark(color, 0.06), (fill) =>
				shape(
					each((x) => plate(x + 4, 14, wide - 8, back, 22)),
					fill,
				),
			) +
			line(
				each((x) => `M${x + Math.round(wide * 0.34)} 54h.1M${x + Math.round(wide * 0.7)} 54h.1`),
				dark(color, 0.3),
				9,
			) +
			lit(light(color, 0.16), (fill) =>
				shape(
					each((x) => plate(x, seat, wide, height * 0.24, 13)),
					fill,
				),
			) +
			line(
				each((x) => `M${x + 14} ${seat + 9}h${wide - 28}`),
				light(color, 0.45),
				4,
			) +
			box(30, low, width - 60, Math.round(height * 0.2), color, 10) +
			underEdge(46, low + 4, width - 92, 14) +
			armAt(0) +
			armAt(width - 62) +
			`<rect x="72" y="${Math.round(height * 0.24)}" width="72" height="72" rx="16" fill="${cushion}" stroke="${dark(cushion, 0.14)}" stroke-width="4" transform="rotate(-10 108 ${Math.round(height * 0.4)})"/>`
		);
	});
}

export function chair(options: Make & { seat?: string; side?: "front" | "left" | "right" } = {}): Picture {
	const { width = 140, height = 260, color = WOOD, seat = "#ff9e7a", side = "front" } = options;
	return drawing({ name: "chair", stands: "on legs" }, width, height, () => {
		const sits = Math.round(height * 0.5);
		const cushion = (x: number, wide: number, high: number) =>
			box(x, sits + 6, wide, high - 4, dark(seat, 0.2), 12) +
			box(x, sits, wide, high - 8, seat, 12) +
			box(x + 5, sits + 3, wide - 10, 7, light(seat, 0.4), 4);
		if (side === "front") {
			const high = Math.round(height * 0.44);
			const w = width - 16;
			const rest = (inset: number) =>
				`M${8 + inset} ${26 + inset / 2}q${w / 2 - inset} ${-42 + inset / 2} ${w - 2 * inset} 0l-6 ${high - 26 - inset * 1.5}q${6 + inset - w / 2} 10 ${12 + 2 * inset - w} 0z`;
			return (
				turnedLegs([23, width - 23], sits - 20, height, 22, dark(color, 0.2)) +
				box(20, sits - 24, width - 40, 40, dark(color, 0.36)) +
				lit(color, (fill) => shape(rest(0), fill)) +
				shape(rest(16), light(color, 0.28)) +
				groove(rest(16), 2) +
				cushion(0, width, 38)
			);
		}
		const body =
			shape(`M6 6q8 -10 16 0l4 ${sits}l-4 ${height - sits - 6}h-12l-6 ${sits - height}z`, color) +
			line(`M11 12l3 ${sits - 16}`, light(color, 0.34), 4) +
			turnedLegs([width - 17], sits + 16, height, 20, dark(color, 0.16)) +
			line(`M14 ${Math.round(height * 0.8)}H${width - 18}`, dark(color, 0.3), 8) +
			cushion(4, width - 8, 36);
		return side === "right" ? body : mirrored(width, body);
	});
}

/** A carpet that lies on the floor. */
export function carpet(options: Make & { trim?: string; round?: boolean } = {}): Picture {
	const { width = 520, height = 150, color = "#f28b74", trim = "#ffe3b8", round = true } = options;
	return drawing({ name: "carpet", flat: true, carpet: true }, width, height, () => {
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
		const middle = height / 2;
		const lozenge = (wide: number, high: number) =>
			`M${x - wide} ${middle}L${x} ${middle - high}L${x + wide} ${middle}L${x} ${middle + high}z`;
		return (
			sheet(0, dark(color, 0.12)) +
			sheet(6, color) +
			sheet(18, trim) +
			sheet(27, light(color, 0.16)) +
			shape(lozenge(width * 0.26, height * 0.3), light(color, 0.36)) +
			shape(lozenge(width * 0.18, height * 0.2), color) +
			shape(lozenge(width * 0.08, height * 0.09), trim) +
			// Its fringe lies at the near and at the far edge.
			`<path d="M${slope + 9} 5H${width - slope - 9}M12 ${height - 6}H${width - 12}" stroke="${light(color, 0.45)}" stroke-width="7" stroke-dasharray="4 6"/>`
		);
	});
}
