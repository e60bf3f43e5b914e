/** How a value runs from its start to its end: its easing. */
export type Ease = "linear" | "quadIn" | "quadOut" | "bounceOutIn";

function bounceOut(t: number): number {
	if (t < 1 / 2.75) return 7.5625 * t * t;
	if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
	if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
	return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
}

/** The share of a change that is done at a share of its time. */
export const eases: Readonly<Record<Ease, (t: number) => number>> = {
	linear: (t) => t,
	quadIn: (t) => t * t,
	quadOut: (t) => t * (2 - t),
	bounceOutIn: (t) => (t < 0.5 ? bounceOut(2 * t) / 2 : 1 - bounceOut(2 - 2 * t) / 2),
};
