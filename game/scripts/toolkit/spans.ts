import { boxAround, type Point } from "../../../engine";

/** From left to right, from bottom to top. */
export interface Span {
	readonly left: number;
	readonly right: number;
	readonly bottom: number;
	readonly top: number;
}

/** The least span that has these points. */
export function around(points: readonly Point[]): Span {
	const { x, y, width, height } = boxAround(points);
	return { left: x, right: x + width, bottom: y, top: y + height };
}

/** The least span that has all of these. */
export const joined = (...spans: readonly Span[]): Span => ({
	left: Math.min(...spans.map(({ left }) => left)),
	right: Math.max(...spans.map(({ right }) => right)),
	bottom: Math.min(...spans.map(({ bottom }) => bottom)),
	top: Math.max(...spans.map(({ top }) => top)),
});

/** Halfway from left to right. */
export const middleOf = ({ left, right }: Span): number => (left + right) / 2;
