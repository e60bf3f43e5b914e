/** A backdrop is larger than the screen's 750 × 1334, which lies in its middle: other screens show more. */
export const WIDTH = 900;
export const HEIGHT = 1700;
/** Rooms are drawn from here on: a view that comes down shows more of their ceiling. */
export const UP = -320;
/** Where the floor meets the wall, or the ground the view behind it. People stand some 120 below it. */
export const FLOOR = 980;
/** Where furniture along the wall stands. */
export const FOOT = FLOOR + 42;
/** The screens that a place spans, counted from the one in its middle, where a scene opens: no seam may be there. */
export const screensOf = (width: number): number[] => {
	const beside = Math.max(0, Math.ceil((width / WIDTH - 1.4) / 2));
	return Array.from({ length: beside * 2 + 1 }, (_, i) => i - beside);
};
