import type { Point } from "../../../../engine/core/geometry";
import type { Changes } from "../figure";
import { TURNED } from "../gaze";
import { KNEE } from "../knee";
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

/** A leg aslant would end above the ground: its foot stands upright, whatever the leg does. */
const shorterBy = (angle: number) => ANKLE * (1 - Math.cos(angle * RADIANS));

/** By how many degrees a shin leans outwards when the hip goes down: at most, and from which depth on half of that. */
const BENT = { most: 40, half: 14 } as const;
/** The same of the leg that carries nothing, and of one that takes a step. */
const [LOOSE, STEPS] = [12, 8];
/** A leg is free once the hip is so far over the other one; it isn't all at once, or the knee would jump. */
const FREE = [0, 5] as const;

/** … and so far the shins of somebody who sits. */
const DANGLES = 5;

/** So much of a thigh is seen at least, however deep somebody crouches: its upper end is behind the body. */
const SHORTEST = 24;
/** By how many degrees a thigh leans over and stays level at its ends, as the hips are; beyond that it turns, soon if one sees a hem. */
const LEANS = { long: 46, short: 22 } as const;

/** How much the cloth below the hips turns when they move aside. */
const levelOf = (sway: number) => -0.55 * sway * PER_UNIT;

/** Hips and thigh share an edge that doesn't turn: so trousers are closed there, whatever the leg does. */
function thighTo(knee: Readonly<Point>, hip: Readonly<Point>, level: number, most: number): Change {
	const x = knee.x - hip.x;
	const down = Math.max(SHORTEST, hip.y - knee.y);
	const lean = Math.atan2(x, down) / RADIANS - level;
	const skew = Math.max(-most, Math.min(most, lean));
	return {
		x: hip.x,
		y: knee.y + down,
		angle: level + lean - skew,
		skew,
		scaleY: Math.hypot(x, down) / KNEE,
	};
}

/** The bones of a leg, as the hips see them: `step` is how far it is set aside, `over` how far the hip is over the other one. */
function legOf({ person, moment }: Posture, { sway, stands, ahead }: Trunk, side: Side) {
	const { crouch = REST.crouch, seat } = moment;
	const isLeft = side === "L";
	const asked = (isLeft ? moment.legL : moment.legR) ?? 0;
	// Whoever sits has his shins at his knees: they can only dangle.
	const step = seat === "sits" ? Math.max(-DANGLES, Math.min(DANGLES, asked)) : asked;
	const over = isLeft ? sway : -sway;
	// The feet stay below the hip that moves aside.
	const slant = step - sway * PER_UNIT + (stands ? (isLeft ? -APART : APART) : 0);
	// Both toes point to where somebody looks, and so do his knees.
	const isTurned = !seat && (isLeft ? ahead > TURNED : ahead < -TURNED);
	const scaleX = isTurned ? -1 : 1;
	const stride = strideOf(step);

	const x = isLeft ? -legAt(person.form) : legAt(person.form);
	const ground = crouch - shorterBy(slant - step);
	const ankle = {
		x: x + ANKLE * Math.sin(slant * RADIANS),
		y: ground - ANKLE * Math.cos(slant * RADIANS),
	};
	const level = levelOf(sway);
	const hip = { x, y: seat ? ground : x * Math.sin(level * RADIANS) };
	const bent = seat
		? 0
		: (BENT.most * crouch) / (crouch + BENT.half) + LOOSE * share(over, ...FREE) + STEPS * stride;
	const shin = Math.atan2(ankle.x - x, hip.y - ankle.y) + bent * RADIANS * (isLeft === isTurned ? -1 : 1);
	const [aside, up] = [-Math.sin(shin), Math.cos(shin)];
	const knee = { x: ankle.x + (ANKLE - KNEE) * aside, y: ankle.y + (ANKLE - KNEE) * up };
	return {
		thigh: thighTo(knee, hip, level, person.isInShorts ? LEANS.short : LEANS.long),
		// It is drawn from where the hip would be.
		leg: { x: ankle.x + ANKLE * aside, y: ankle.y + ANKLE * up, angle: shin / RADIANS, scaleX },
		foot: { ...ankle, angle: slant * stride, scaleX },
	};
}

export function legBones(posture: Posture, trunk: Trunk): Changes {
	const [left, right] = [legOf(posture, trunk, "L"), legOf(posture, trunk, "R")];
	return {
		thighL: left.thigh,
		legL: left.leg,
		footL: left.foot,
		thighR: right.thigh,
		legR: right.leg,
		footR: right.foot,
		skirt: { angle: levelOf(trunk.sway) },
	};
}

/** How far a foot is out that hangs from a knee, or lies behind one. */
const SEATED_FOOT = { sits: 26, kneels: 36 } as const;
/** From an ankle to beyond the toes, and half the width of what is dark in a shadow. */
const [TOES, DARK] = [44, 64];
/** A leg that is lifted so far isn't on the ground any more. */
const KICK = 45;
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
	const farthest = out + Math.min(KICK, Math.max(0, -legL, legR)) / PER_UNIT;
	return { ...shadow, scaleX: (shadow.scaleX ?? 1) * Math.max(1, (farthest + TOES) / DARK) };
}
