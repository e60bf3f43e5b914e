import { at, dark, line, type Markup } from "../shapes";
import type { Dressed } from "./figure";
import { outlined } from "./hands";
import type { Moment, Place } from "./stance";

/** Two hands that hold each other, or lie on each other with the fingers up. */
export type Clasp = "folds" | "prays";

/** Hands that come so near to each other meet; from this height on they pray. */
const NEAR = { out: 32, up: 12 };
const PRAYING = 98;
/** Not before the mouth. */
const CHIN = 112;

/** How far the middle of each hand is from where they meet, aside and down: the wrists come from there. */
const FROM: Readonly<Record<Clasp, Place>> = { folds: [13, 4], prays: [6, 12] };

/** Both hands if they are free to do something together. */
function freeHands({ handL, handR, free, clings, back, thing }: Moment, dressed: Dressed) {
	if (clings || back || thing || dressed.worn("thingL") || dressed.worn("thingR")) return;
	// What hangs on the chest stays to be seen.
	if (dressed.worn("chest") && !(handL && handR)) return;
	const [left, right] = [handL ?? free?.handL, handR ?? free?.handR];
	return left && right && !left[2] && !right[2] && { handL: left, handR: right };
}

/** Whether a hand lies on the other arm. */
const isAcross = ([out, up]: Place) => out < -10 && out > -70 && up > 50 && up < 112;

/** Whether the arms are folded: then they are drawn as a whole, and no knot of two hands. */
export function isFolded(moment: Moment, dressed: Dressed): boolean {
	const hands = freeHands(moment, dressed);
	return !!hands && isAcross(hands.handL) && isAcross(hands.handR);
}

/** Where both hands go that meet before the body, and how; nothing if they are elsewhere, or busy. */
export function meetingOf(moment: Moment, dressed: Dressed) {
	const hands = freeHands(moment, dressed);
	if (!hands) return;
	const { handL, handR } = hands;
	if (Math.abs(handL[0] + handR[0]) > NEAR.out || Math.abs(handL[1] - handR[1]) > NEAR.up) return;
	const [x, y] = [(handR[0] - handL[0]) / 2, Math.min(CHIN, (handL[1] + handR[1]) / 2)];
	const clasp: Clasp = y < PRAYING ? "folds" : "prays";
	const [aside, down] = FROM[clasp];
	return { clasp, handL: [aside - x, y - down] as Place, handR: [aside + x, y - down] as Place };
}

/** Its middle is that of the right hand. */
export const CLASP_BOX = { width: 92, height: 104, x: 46, y: 52 };

/** A finger that lies across, from its root to its tip. */
const across = (y: number, tip: number, half: number) =>
	`M8 ${y - half}H${tip}A${half} ${half} 0 0 0 ${tip} ${y + half}H8Z`;

const DRAWN: Readonly<Record<Clasp, (skin: string) => Markup>> = {
	folds: (skin) =>
		outlined("M2 -17Q-16 -19 -23 -6Q-26 8 -14 15Q-6 18 4 16Z", skin) +
		[
			[12.5, -8],
			[4.5, -12],
			[-4, -11],
		]
			.map(([y, tip]) => outlined(across(y, tip, 4.6), skin))
			.join("") +
		outlined("M3 -9Q-4 -9 -8 -13Q-9 -20 -1 -19Q18 -20 23 -7Q26 9 14 16Q8 18 6 16Q11 3 3 -9Z", skin),
	prays: (skin) =>
		outlined("M0 -31Q-8 -36 -10 -26L-15 -2Q-19 12 -14 22Q0 27 14 22Q19 12 15 -2L10 -26Q8 -36 0 -31Z", skin) +
		line("M0 -30V23M-9 6Q-4 -2 -3 -12M9 6Q4 -2 3 -12", dark(skin, 0.22), 2),
};

export const drawClasp = (clasp: Clasp, skin: string): Markup => {
	const [aside, down] = FROM[clasp];
	return at(-aside, -down, DRAWN[clasp](skin));
};
