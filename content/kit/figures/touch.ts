import type { Dressed } from "./figure";
import type { Moment, Place } from "./stance";

/** Where the palm of a hand lies on a cheek, below the eye. */
const CHEEK: Place = [52, 174];
/** A hand that comes so near to a cheek is drawn to it, the more the nearer it is. */
const NEAR = { out: [40, 48, 84, 100], up: [158, 170, 204, 222] } as const;

/** It can still stroke the cheek. */
const DRAWN = 0.85;

type Reach = readonly [from: number, near: number, still: number, to: number];

/** 1 between the middle two, and less towards the outer ones. */
const within = (value: number, [from, near, still, to]: Reach) =>
	Math.max(0, Math.min(1, (value - from) / (near - from), (to - value) / (to - still)));

function onCheek(hand: Place): Place {
	const [out, up] = hand;
	if (up < NEAR.up[0]) return hand;
	const pull = DRAWN * within(up, NEAR.up) * within(out, NEAR.out);
	return pull ? [out + (CHEEK[0] - out) * pull, up + (CHEEK[1] - up) * pull] : hand;
}

/** An empty hand beside the face touches it. */
export function touching(moment: Moment, dressed: Dressed): Moment {
	const { handL, handR, thing, thingSide, clings, back } = moment;
	if (clings || back) return moment;
	const isFree = (side: typeof thingSide) =>
		!(thing && (thingSide ?? "right") === side) && !dressed.worn(side === "left" ? "thingL" : "thingR");
	const left = handL && onCheek(handL);
	const right = handR && onCheek(handR);
	const [moveL, moveR] = [left !== handL && isFree("left"), right !== handR && isFree("right")];
	if (!moveL && !moveR) return moment;
	return { ...moment, ...(moveL && { handL: left }), ...(moveR && { handR: right }) };
}
