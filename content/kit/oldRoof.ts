import { fading } from "./gradients";
import { underEdge } from "./joinery";
import { box, dark, doubled, light, line, type Markup, shape } from "./shapes";

/** A roof of old, seen from the front: rows of round tiles run down to eaves that turn up at their ends. */
export function oldRoof(x: number, eaves: number, half: number, high: number, color: string): Markup {
	const at = (share: number) => Math.round(x + half * share);
	const ridge = eaves - high;
	const rows = Math.max(4, Math.round(half / 40));
	const ribs = Array.from({ length: 2 * rows + 1 }, (_, i) => {
		const share = (i - rows) / rows;
		return `M${at(share * 0.58)} ${ridge + 4}Q${at(share * 0.66)} ${eaves - 26} ${at(share * 0.9)} ${Math.round(eaves + 16 - share * share * 12)}`;
	});
	return (
		underEdge(at(-0.86), eaves + 12, Math.round(half * 1.72), 34) +
		fading(
			[
				[0, light(color, 0.12)],
				[0.6, color],
				[1, dark(color, 0.24)],
			],
			(fill) =>
				shape(
					`M${at(-1)} ${eaves}Q${at(-0.74)} ${eaves - 20} ${at(-0.6)} ${ridge}H${at(0.6)}Q${at(0.74)} ${eaves - 20} ${at(1)} ${eaves}Q${at(0.8)} ${eaves + 26} ${x} ${eaves + 20}T${at(-1)} ${eaves}z`,
					fill,
				),
		) +
		doubled(
			ribs.join(""),
			`stroke="${dark(color, 0.3)}" stroke-opacity=".6" stroke-width="7"`,
			`x="-3" stroke="${light(color, 0.3)}" stroke-width="3"`,
		) +
		line(
			`M${at(-0.98)} ${eaves + 1}Q${at(-0.8)} ${eaves + 24} ${x} ${eaves + 18}T${at(0.98)} ${eaves + 1}`,
			dark(color, 0.4),
			7,
		) +
		// The ridge, with an ornament at each end.
		line(
			`M${at(-0.6)} ${ridge - 2}q-10 -4 -12 -18M${at(0.6)} ${ridge - 2}q10 -4 12 -18`,
			dark(color, 0.4),
			10,
		) +
		box(at(-0.63), ridge - 12, Math.round(half * 1.26), 18, dark(color, 0.34), 8) +
		box(at(-0.6), ridge - 10, Math.round(half * 1.2), 5, light(color, 0.2), 2)
	);
}
