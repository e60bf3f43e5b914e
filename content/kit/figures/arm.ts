import type { Place } from "./stance";

const DEGREES = 180 / Math.PI;

/** How long both halves of an arm are. */
export const ARM = { upper: 60, lower: 60 };

/** Of a plain body, counted from the hip. */
export const SHOULDER = { x: 57, y: 118 };

/** The angle of an arm from hanging down, outwards; one that reaches over the head still counts as raised. */
function raisedBy(across: number, down: number): number {
	const raised = Math.atan2(across, down) * DEGREES;
	return raised < -150 ? raised + 360 : raised;
}

/** Moves a hand from place to place around the shoulder of a plain body, as arms do, not straight across. */
export function swingHand(from: Place, to: Place, share: number): Place {
	const [start, end] = [from, to].map(([x, y]) => ({
		raised: raisedBy(x - SHOULDER.x, SHOULDER.y - y),
		reach: Math.hypot(x - SHOULDER.x, y - SHOULDER.y),
	}));
	const raised = (start.raised + (end.raised - start.raised) * share) / DEGREES;
	const reach = start.reach + (end.reach - start.reach) * share;
	return [SHOULDER.x + Math.sin(raised) * reach, SHOULDER.y - Math.cos(raised) * reach];
}

/**
 * Finds how shoulder and elbow must bend for a hand to reach a place: degrees away from the body, from hanging down.
 * `room` is how much farther out than beside a plain body the hands hang.
 * The elbow points outwards while the arm hangs, and down as soon as the hand is held out or up.
 */
export function bendArm([x, y]: Place, shoulder: number, room: number): { upper: number; lower: number } {
	// A stout body moves what hangs beside it, not what lies before it.
	const across = x + room * Math.min(1, x / SHOULDER.x) - shoulder;
	const down = SHOULDER.y - y;
	const reach = Math.min(ARM.upper + ARM.lower - 0.5, Math.max(12, Math.hypot(across, down)));
	const raised = raisedBy(across, down);
	const bend = Math.acos((ARM.upper ** 2 + reach ** 2 - ARM.lower ** 2) / (2 * ARM.upper * reach)) * DEGREES;
	const outwards = Math.max(-1, Math.min(1, (48 - raised) / 12));
	const upper = raised + bend * outwards;
	const elbowX = Math.sin(upper / DEGREES) * ARM.upper;
	const elbowDown = Math.cos(upper / DEGREES) * ARM.upper;
	const reachX = Math.sin(raised / DEGREES) * reach - elbowX;
	const reachDown = Math.cos(raised / DEGREES) * reach - elbowDown;
	let lower = Math.atan2(reachX, reachDown) * DEGREES - upper;
	while (lower > 180) lower -= 360;
	while (lower < -180) lower += 360;
	return { upper, lower };
}
