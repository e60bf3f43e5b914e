import { type Leisure, type Place, REST, type Stance } from "./stance";

/** How far the hip goes out over the leg that carries, how far the other foot is set aside, and how far the head bends back. */
const HIP = 11;
const FOOT = 9;
const NOD = 5;
/** How far somebody leans who only raises a hand, or looks somewhere. */
const LEAN = 6;
/** A hand that is farther out than this holds or shows something beside the body. */
const BESIDE = 95;

/** To which side somebody's shoulders sink: 1 is the left, and that of whoever has no reason for either. */
function bent({ lean = 0, handL, handR }: Stance, glance: Leisure["glance"] = "up"): number {
	const raised = (handR?.[1] ?? 0) - (handL?.[1] ?? 0);
	return Math.sign(lean || (glance.endsWith("left") ? 1 : glance.endsWith("right") ? -1 : 0) || raised || 1);
}

/** What he touches beside him stays where it is. */
const staying = (hand: Place | undefined, moved: number): Place | undefined =>
	hand && hand[0] > BESIDE ? [hand[0] + moved, hand[1]] : hand;

const isOnHip = ([out, up]: Place = REST.handL) => out > 56 && out < 82 && up > 26 && up < 52;

/** A single hand rests on the hip that is out; on the other side it hangs. */
function hanging({ handL, handR }: Stance, side: number): Stance {
	if (isOnHip(handL) === isOnHip(handR)) return {};
	if (side > 0 && isOnHip(handL)) return { handL: REST.handL };
	return side < 0 && isOnHip(handR) ? { handR: REST.handR } : {};
}

/**
 * Nobody stands like a post: the hip goes out against the shoulders, over the leg that carries, the other foot is free, and
 * the head stays upright. Whoever has been told what his legs do keeps to that.
 */
export function onOneLeg(stance: Stance, glance?: Leisure["glance"]): Stance {
	const isTold = (["sway", "legL", "legR", "crouch", "tilt", "up"] as const).some(
		(key) => stance[key] !== undefined,
	);
	const side = bent(stance, glance);
	if (isTold) return stance;
	const { handL, handR, lean = side * LEAN, head = -side * NOD } = stance;
	const stands: Stance = {
		...stance,
		lean,
		head,
		sway: side * HIP,
		...(side > 0 ? { legL: -FOOT } : { legR: FOOT }),
	};
	const [left, right] = [staying(handL, side * HIP), staying(handR, -side * HIP)];
	return {
		...stands,
		...(left && { handL: left }),
		...(right && { handR: right }),
		...hanging(stance, side),
	};
}
