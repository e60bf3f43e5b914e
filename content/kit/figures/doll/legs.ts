import type { Changes } from "../figure";
import { TURNED } from "../gaze";
import { ANKLE } from "../legs";
import { legAt } from "../physique";
import { type Change, REST } from "../stance";
import type { Posture, Side } from "./posture";
import { share, type Trunk } from "./trunk";

/** Height of the hip. */
export const HIP = 88;
const RADIANS = Math.PI / 180;
/** Degrees by which a leg turns while its foot moves by one unit. */
const PER_UNIT = 1 / RADIANS / HIP;

/** The feet of whoever stands are apart: each leg stands so much aslant. */
const APART = 6;
/** Whose leg stands so much aslant takes a step: the foot no longer lies flat. */
const STRIDE = [14, 24] as const;
const strideOf = (step: number) => share(Math.abs(step), ...STRIDE);

/** How far a knee comes out over the toes when the hip goes down, and of the leg that carries nothing. */
const kneeOut = (down: number, free: number) =>
	Math.sqrt(Math.max(0, 33 ** 2 - (33 - Math.min(33, Math.max(0, down) / 2)) ** 2)) + 8 * free;
/** A leg is free once the hip is so far over the other one; it isn't all at once, or the knee would jump. */
const FREE = [0, 5] as const;
/** So much farther out is the knee of a leg that takes a step. */
const STEPS = 9;

/** … and so far the shins of somebody who sits. */
const DANGLES = 5;

/** A leg aslant would end above the ground: its foot stands upright, whatever the leg does. */
const shorterBy = (angle: number) => ANKLE * (1 - Math.cos(angle * RADIANS));

/** One leg and its foot: `step` is how far the leg is set aside, `over` how far the hip is over the other one. */
function legOf({ moment }: Posture, { sway, stands, ahead }: Trunk, side: Side): [leg: Change, foot: Change] {
	const { crouch = REST.crouch, seat } = moment;
	const isLeft = side === "L";
	const asked = (isLeft ? moment.legL : moment.legR) ?? 0;
	// Whoever sits has his shins at his knees: they can only dangle.
	const step = seat === "sits" ? Math.max(-DANGLES, Math.min(DANGLES, asked)) : asked;
	const over = isLeft ? sway : -sway;
	// The feet stay below the hip that moves aside.
	const slant = step - sway * PER_UNIT + (stands ? (isLeft ? -APART : APART) : 0);
	// Both toes point to where somebody looks.
	const isTurned = !seat && (isLeft ? ahead > TURNED : ahead < -TURNED);
	const knee = -kneeOut(crouch, share(over, ...FREE)) - STEPS * strideOf(step);
	return [
		{
			y: crouch - shorterBy(slant - step),
			angle: slant,
			scaleX: isTurned ? -1 : 1,
			bow: seat ? 0 : knee,
		},
		{ angle: (isTurned === isLeft ? slant : -slant) * (1 - strideOf(step)) },
	];
}

export function legBones(posture: Posture, trunk: Trunk): Changes {
	const [legL, footL] = legOf(posture, trunk, "L");
	const [legR, footR] = legOf(posture, trunk, "R");
	return { legL, legR, footL, footR, skirt: { angle: -0.55 * trunk.sway * PER_UNIT } };
}

/** How far a foot is out that hangs from a knee, or lies behind one. */
const SEATED_FOOT = { sits: 26, kneels: 36 } as const;
/** From an ankle to beyond the toes, and half the width of what is dark in a shadow. */
const [TOES, DARK] = [44, 64];
/** How far aside the feet are of somebody whose knees point there. */
const FEET_ASIDE = { left: -76, ahead: 0, right: 76 } as const;

/** The dark of a shadow reaches from one foot to the other, wherever they stand. */
export function belowFeet(shadow: Change, { person, moment, knees = "ahead" }: Posture): Change {
	const { legL = REST.legL, legR = REST.legR, tilt = REST.tilt, seat } = moment;
	if (tilt) return shadow;
	const aside = FEET_ASIDE[knees] * person.size;
	if (seat === "sits" && aside) {
		// Whoever sits lower than he would stand has his feet there.
		const down = Math.min(0, moment.up ?? REST.up);
		return { ...shadow, x: (shadow.x ?? 0) + aside, y: (shadow.y ?? 0) + down };
	}
	const out = legAt(person.form) + (seat ? SEATED_FOOT[seat] : 0);
	const farthest = out + Math.max(0, -legL, legR) / PER_UNIT;
	return { ...shadow, scaleX: (shadow.scaleX ?? 1) * Math.max(1, (farthest + TOES) / DARK) };
}
