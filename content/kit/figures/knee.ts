/** How far the knee is below the hip of somebody who stands. */
export const KNEE = 36;

/** The outlines of a leg's halves, which share a knee. */
export interface Halves {
	readonly above: string;
	readonly below: string;
}

/** How far a leg reaches there to both sides. */
type Wide = readonly [out: number, inside: number];

/**
 * Both halves of an outline on the left: from the hip down to the outside of the knee and from its inside up again, and from
 * the outside down and up to the inside. The lower one is round at the knee: so it is there, too, however it bends.
 */
export function joined(
	[down, up]: readonly [down: string, up: string],
	[out, inside]: Wide,
	below: string,
): Halves {
	const half = (out + inside) / 2;
	return {
		above: `${down}A${half} ${half * 0.4} 0 0 0 ${inside} ${KNEE}${up}Z`,
		below: `M${-out} ${KNEE}${below}A${half} ${half} 0 0 0 ${-out} ${KNEE}Z`,
	};
}
