import type { Face } from "./faces";
import type { Grasp } from "./hands";
import { heldOn } from "./handsOn";
import { type Moment, type Place, REST } from "./stance";

/** Who looks like that clenches his fists, or rubs his eyes with them. */
const CLENCHED = new Set<Face | undefined>(["angry", "cross", "crying", "sobbing"]);

/** How far out a hand is that points at something, and how high. */
const POINTING = { out: 150, from: 90, to: 185 } as const;

/** On the chest, the belly or the other arm. */
const isOnBody = ([out, up]: Place) => out < 46 && up > 48 && up < 128;

const isOnCheek = ([out, up]: Place) => out > 30 && up > 130;

const isPointing = ([out, up]: Place) => out >= POINTING.out && up >= POINTING.from && up <= POINTING.to;

/** How somebody holds an empty hand: closed while it hangs, flat on the body, and open where it is held out or up. */
export function graspOf(side: "L" | "R", moment: Moment, own?: Face): Grasp {
	const held = heldOn(moment, side);
	if (held) return held;
	const { handL, handR, free, face } = moment;
	const hands = { L: handL ?? free?.handL ?? REST.handL, R: handR ?? free?.handR ?? REST.handR };
	const hand = hands[side];
	// Both arms out are no sign.
	if (isPointing(hand) && !isPointing(hands[side === "L" ? "R" : "L"])) return "points";
	const [out, up] = hand;
	const clenches = CLENCHED.has(face ?? own);
	if (clenches) return "fist";
	if (isOnBody(hand)) return "laid";
	// A hand before the face holds the nose, or is bitten.
	const isAway = (out > 98 && up > 50) || (out > 45 && up > 180);
	if (isAway) return "open";
	return isOnCheek(hand) ? "flat" : "closed";
}
