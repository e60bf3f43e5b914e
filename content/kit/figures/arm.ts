import type { Place } from "./stance";

const DEGREES = 180 / Math.PI;

/** How long both halves of an arm are. */
export const ARM = { upper: 60, lower: 60 } as const;

/** A forearm before the body is drawn longer, so that the elbow stays beside it. */
const FOREARMS = [60, 76, 94, 114] as const;
export type Forearm = (typeof FOREARMS)[number];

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
	const [, , hidden] = share < 0.5 ? from : to;
	return [SHOULDER.x + Math.sin(raised) * reach, SHOULDER.y - Math.cos(raised) * reach, hidden];
}

/** Where the elbow is of a hand before the body, from the shoulder: a little out, and down. */
const ELBOW = { x: 10, down: 59 };
/** A hand is before the body or the face up to so far out from the shoulder, and up to this height; a little farther, half. */
const BEFORE = { out: [20, 42], up: [186, 206] } as const;

/** 1 up to the first value, 0 from the second one on. */
const fallen = (value: number, [from, to]: readonly [from: number, to: number]) =>
	Math.max(0, Math.min(1, (to - value) / (to - from)));

const LONGEST = 126;

/** How far an arm is raised when its elbow falls from outside to below, in degrees, and for how long before and after. */
const FALLS = { at: 48, half: 12 } as const;

/** How an arm bends, in degrees, how long its upper half looks, which forearm it has, and how much that is stretched. */
export interface Bent {
	readonly upper: number;
	readonly lower: number;
	readonly long: number;
	readonly forearm: Forearm;
	readonly stretch: number;
}

const angleTo = (across: number, down: number) => Math.atan2(across, down) * DEGREES;

const BESIDE = angleTo(ELBOW.x, ELBOW.down);

/** From -180 to 180. */
function turned(angle: number): number {
	if (angle > 180) return angle - 360;
	return angle < -180 ? angle + 360 : angle;
}

/** Where a hand is, from its shoulder. */
interface Reach {
	readonly across: number;
	readonly down: number;
}

/** The arm whose upper half turns by an angle and looks so long, with its hand there; without it, as far there as it reaches. */
function reaching(upper: number, half: number, { across, down }: Reach, isThere: boolean): Bent {
	const x = across - Math.sin(upper / DEGREES) * half;
	const low = down - Math.cos(upper / DEGREES) * half;
	const lower = isThere ? Math.min(LONGEST, Math.hypot(x, low)) : ARM.lower;
	const forearm = FOREARMS.findLast((one) => lower > one * 0.93) ?? ARM.lower;
	return {
		upper,
		lower: turned(angleTo(x, low) - upper),
		long: half / ARM.upper,
		forearm,
		stretch: lower / forearm,
	};
}

/** So much longer an arm may look that is stretched towards something, and its upper half: nobody measures it. */
const STRETCHES = { whole: 1.4, upper: 1.15 };

/** An arm that is stretched towards something far away; nothing if it is near. */
export function stretchArm([x, y]: Place, shoulder: number): Bent | undefined {
	const to = { across: x - shoulder, down: SHOULDER.y - y };
	const needed = Math.hypot(to.across, to.down) / (ARM.upper + ARM.lower);
	if (needed <= 1) return;
	const share = Math.min(1, STRETCHES.whole / needed);
	const half = ARM.upper * Math.min(STRETCHES.upper, needed);
	const end = { across: to.across * share, down: to.down * share };
	return reaching(raisedBy(to.across, to.down), half, end, true);
}

/**
 * The elbow of a hand at the cheek comes out by so many degrees, and towards us, so that the upper arm looks shorter: one sees
 * both halves of the arm, not one before the other.
 */
const LIFTED = { by: 46, shorter: 0.3, up: [96, 160], in: [-36, -8] } as const;
const liftedBy = (across: number, up: number) =>
	(1 - fallen(up, LIFTED.up)) * (1 - fallen(across, LIFTED.in));

/** How an upper arm so long turns for a hand before the body: its elbow stays beside that, unless the hand is too far away. */
function besideBody({ across, down }: Reach, half: number, lifted: number): number {
	const beside = BESIDE + LIFTED.by * lifted;
	const from = [Math.sin(beside / DEGREES) * half, Math.cos(beside / DEGREES) * half];
	if (Math.hypot(across - from[0], down - from[1]) <= LONGEST) return beside;
	// It follows as little as it can.
	const reach = Math.min(half + LONGEST, Math.hypot(across, down));
	const bend = Math.acos((half ** 2 + reach ** 2 - LONGEST ** 2) / (2 * half * reach)) * DEGREES;
	const [one, other] = [bend, -bend].map((bend) => turned(angleTo(across, down) + bend));
	return Math.abs(one - beside) < Math.abs(other - beside) ? one : other;
}

/**
 * Finds how shoulder and elbow must bend for a hand to reach a place: degrees away from the body, from hanging down.
 * `room` is how much farther out than beside a plain body the hands hang. Before the body the elbow of an empty hand stays
 * beside it; else it points outwards while the arm hangs, and down as soon as the hand is held out or up. On its way from one to
 * the other the hand is a little off, unless it is `isFirm`.
 */
export function bendArm(
	[x, y]: Place,
	shoulder: number,
	room: number,
	{ isEmpty = false, isFirm = false } = {},
): Bent {
	// A stout body moves what hangs beside it, not what lies before it.
	const to = { across: x + room * Math.min(1, x / SHOULDER.x) - shoulder, down: SHOULDER.y - y };
	const { across, down } = to;
	const reach = Math.min(ARM.upper + ARM.lower - 0.5, Math.max(12, Math.hypot(across, down)));
	const raised = raisedBy(across, down);
	const bend = Math.acos((ARM.upper ** 2 + reach ** 2 - ARM.lower ** 2) / (2 * ARM.upper * reach)) * DEGREES;
	const falling = Math.max(-1, Math.min(1, (FALLS.at - raised) / FALLS.half));
	const free = raised + bend * (!isFirm ? falling : falling < 1 ? -1 : 1);
	const isFar = isEmpty && Math.hypot(across - ELBOW.x, down - ELBOW.down) > ARM.lower;
	const before = isFar ? fallen(across, BEFORE.out) * fallen(y, BEFORE.up) : 0;
	if (!before) {
		const there = { across: Math.sin(raised / DEGREES) * reach, down: Math.cos(raised / DEGREES) * reach };
		return reaching(free, ARM.upper, there, false);
	}
	const lifted = liftedBy(across, y);
	const half = ARM.upper * (1 - LIFTED.shorter * lifted * before);
	// On its way up the elbow goes round outside.
	return reaching(free + (besideBody(to, half, lifted) - free) * before, half, to, true);
}
