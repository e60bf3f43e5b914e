import type { Changes } from "../figure";
import { AHEAD, facingOf, GLANCES } from "../gaze";
import type { Physique } from "../physique";
import { REST } from "../stance";
import type { Posture } from "./posture";

/** How far the middle of a face and of a chest turns to where somebody looks, and a face goes up. */
const ASIDE = { face: 26, muzzle: 12, chest: 16 };
const RAISED = 7;
/** By how many degrees he bends and leans there. */
const BENT = 5.5;
const LEANT = 3;

/** Whoever leans also bows: his chest bends farther, and his hip goes out against it by so many units for each degree. */
export const BOW = { hip: 2.2, most: 16, half: 7 } as const;

/** How far a value has come from one to another, 0 to 1. */
export const share = (value: number, from: number, to: number) =>
	Math.min(1, Math.max(0, (value - from) / (to - from)));

/** Whoever leans far already bows hardly more. */
const bowOf = (lean: number) =>
	((BOW.most * lean) / (Math.abs(lean) + BOW.half)) * (1 - 0.6 * share(Math.abs(lean), 8, 22));

/** Half the width of a chest, which is round: its middle turns aside, and less of it the farther out. */
export const roundOf = ({ chest }: Physique) => chest + 8;

/** How somebody holds his body and his head. Angles count in degrees. */
export interface Trunk {
	/** He stands on his feet. */
	readonly stands: boolean;
	/** How far the hip is out to a side. */
	readonly sway: number;
	readonly lean: number;
	/** The part of that by which he bows. */
	readonly bowed: number;
	readonly nod: number;
	/** How far he is turned to where he looks: -1 is left, 1 right. */
	readonly ahead: number;
	/** How far that moves his shoulders to the side. */
	readonly shoulders: number;
	/** The same of the middle of his face, and how far it goes up. */
	readonly face: { readonly aside: number; readonly up: number };
}

export function trunkOf({ person, moment, dressed }: Posture): Trunk {
	const { seat, tilt, turn = REST.turn, free = {} } = moment;
	const { lean = REST.lean, sway = REST.sway, head = REST.head } = moment;
	const stands = !seat && !tilt;
	const bowed = stands ? bowOf(lean) : 0;
	const own = GLANCES[free.glance ?? "ahead"];
	const to = tilt || moment.back === true ? AHEAD : facingOf(free, dressed);
	const facing = to?.x ?? 0;
	const ahead = (facing || own.x) * Math.sign(turn);
	return {
		stands,
		sway: sway + BOW.hip * bowed,
		lean: lean + bowed - LEANT * facing,
		bowed,
		nod: head - BENT * facing,
		ahead,
		shoulders: ASIDE.chest * ahead * Math.max(0, 1 - (person.form.shoulders / roundOf(person.form)) ** 2),
		// A muzzle stands out, and would slide off its face.
		face: { aside: (person.look.animal ? ASIDE.muzzle : ASIDE.face) * ahead, up: RAISED * (to ?? own).y },
	};
}

export const trunkBones = ({ moment }: Posture, { lean, nod, ahead, face }: Trunk): Changes => ({
	body: { angle: lean, aside: ASIDE.chest * ahead },
	head: { y: moment.headUp ?? REST.headUp, angle: nod, aside: face.aside },
	face: { y: face.up, aside: face.aside },
	// It is so narrow that it only moves.
	mouth: { x: face.aside },
});
