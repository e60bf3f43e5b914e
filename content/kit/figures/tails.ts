import { lit } from "../gradients";
import { dark, disc, light, line, type Markup, shape } from "../shapes";
import type { Cloth } from "./clothes";

/** What an animal has behind its hip, to our right. */
const TAILS = {
	none: () => "",
	/** A short round one. */
	stub: (hip: number, color: string) => lit(color, (fill) => disc(hip + 4, -8, 17, fill)),
	long: (hip: number, color: string) =>
		line(
			`M${hip - 20} 4C${hip + 34} 20 ${hip + 46} -18 ${hip + 30} -44Q${hip + 22} -62 ${hip + 36} -72`,
			dark(color, 0.1),
			13,
		),
	/** With a tuft at its end. */
	tuft: (hip: number, color: string) =>
		line(`M${hip - 20} 4C${hip + 30} 18 ${hip + 44} -14 ${hip + 30} -48`, dark(color, 0.1), 10) +
		shape(
			`M${hip + 30} -42Q${hip + 12} -62 ${hip + 28} -84Q${hip + 50} -66 ${hip + 30} -42`,
			dark(color, 0.45),
		),
	/** Thick and soft, with a light tip. */
	brush: (hip: number, color: string) =>
		lit(color, (fill) =>
			shape(
				`M${hip - 24} 8C${hip + 26} 28 ${hip + 60} -2 ${hip + 44} -62C${hip + 38} -78 ${hip + 26} -84 ${hip + 24} -88C${hip + 14} -62 ${hip + 14} -40 ${hip - 16} -26Z`,
				fill,
			),
		) +
		shape(
			`M${hip + 24} -88C${hip + 34} -82 ${hip + 42} -72 ${hip + 45} -56Q${hip + 34} -62 ${hip + 30} -52Q${hip + 24} -62 ${hip + 17} -58Q${hip + 19} -76 ${hip + 24} -88`,
			light(color, 0.75),
		),
	curl: (hip: number, color: string) =>
		line(`M${hip - 10} -6q18 4 22 -8q2 -12 -8 -11q-8 2 -3 11q8 10 24 -2`, dark(color, 0.14), 7),
} as const;

export type Tail = keyof typeof TAILS;

/** The tail of an animal, beside its hip; from behind, before it. */
export const drawTail = ({ tail = "none", top, form }: Cloth, isBack = false): Markup =>
	TAILS[tail](isBack ? 8 : form.hips, top);
