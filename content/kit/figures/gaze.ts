import type { Point } from "../../../engine/core/geometry";
import type { Dressed } from "./figure";
import type { Leisure, Moment } from "./stance";

/** Where somebody looks, from straight ahead: -1 is to the left or down, 1 to the right or up. */
export type Gaze = Readonly<Point>;

export const AHEAD: Gaze = { x: 0, y: 0 };

/** Where somebody looks while nobody speaks. */
export const GLANCES = {
	left: { x: -0.7, y: 0 },
	right: { x: 0.7, y: 0 },
	up: { x: 0, y: 0.7 },
	down: { x: 0, y: -0.7 },
	"up left": { x: -0.7, y: 0.7 },
	"up right": { x: 0.7, y: 0.7 },
	"down left": { x: -0.7, y: -0.7 },
	"down right": { x: 0.7, y: -0.7 },
	ahead: AHEAD,
} as const satisfies Record<string, Gaze>;

/** Whoever looks so far aside is turned to that side. */
export const TURNED = 0.3;

/** How far somebody has turned: to whoever speaks, or to what he watches. */
export const facingOf = ({ fixed, glance }: Leisure, { facing }: Dressed): Gaze | undefined =>
	fixed ? GLANCES[glance ?? "ahead"] : facing;

const whole = (far: number) => (Math.abs(far) > TURNED ? Math.sign(far) : 0);

/** Where his eyes go: there are pictures for the sides, not for all between them. */
export function gazeOf({ free = {}, turn = 1 }: Moment, dressed: Dressed): Gaze {
	const { x, y } = facingOf(free, dressed) ?? GLANCES[free.glance ?? "ahead"];
	return { x: whole(x * Math.sign(turn)), y: whole(y) };
}
