import type { Node } from "../../../engine";
import type { Manner } from "./bearing";
import type { Face } from "./faces";
import { numberAt, placeOf } from "./neighbours";
import { mirror, type Stance } from "./stance";

/** How somebody in trouble stands, with his whole body: he shrinks back, or bends over his grief. */
export interface Worry {
	readonly face: Face;
	readonly stance: Stance;
}

const worry = (face: Face, stance: Stance): Worry => ({ face, stance });

const FACE_IN_HANDS = worry("shocked", {
	handL: [50, 174],
	handR: [50, 174],
	lean: 11,
	head: -6,
	crouch: 10,
	legL: -10,
});
const HAND_OVER_MOUTH = worry("fearful", {
	handL: [-36, 62],
	handR: [8, 174],
	lean: 12,
	head: -5,
	crouch: 8,
	legL: -10,
});
const WRINGS_HANDS = worry("worried", {
	handL: [4, 84],
	handR: [12, 90],
	lean: -12,
	head: 8,
	crouch: 6,
	legR: 9,
});
const ARMS_UP = worry("wailing", {
	handL: [132, 206],
	handR: [116, 150],
	lean: 12,
	head: 4,
	legL: -12,
	legR: 8,
});
const BITES_NAILS = worry("scared", {
	handL: [-32, 58],
	handR: [22, 168],
	lean: 12,
	head: -8,
	crouch: 12,
	legL: -8,
});
const TREMBLES = worry("fearful", {
	handL: [-40, 96],
	handR: [-38, 88],
	lean: -6,
	head: 6,
	crouch: 20,
	legL: 8,
	legR: -8,
});
const POINTS = worry("alarmed", {
	handL: [50, 174],
	handR: [168, 132],
	lean: 13,
	head: -4,
	legL: -13,
	legR: 6,
});
const PUFFS = worry("puffing", {
	handL: [14, 56],
	handR: [62, 14],
	lean: -16,
	head: 10,
	crouch: 14,
	legR: 10,
});
const LOOSENS_COLLAR = worry("tired", {
	handL: [77, 3],
	handR: [26, 124],
	lean: 10,
	head: 6,
	crouch: 5,
	legL: -9,
});
const HAND_ON_HEART = worry("wailing", { handL: [70, 36], handR: [12, 100], lean: -11, head: 8, crouch: 6 });
const PRAYS = worry("worried", { handL: [8, 112], handR: [8, 112], lean: -10, head: -4, crouch: 22 });
const SHRUGS = worry("desperate", {
	handL: [112, 84],
	handR: [112, 92],
	lean: 8,
	head: 10,
	crouch: 6,
	legL: -9,
});

/** How people are worried, each as somebody on the left who turns to the others on the right. */
const WORRIES = {
	grownUp: [
		FACE_IN_HANDS,
		WRINGS_HANDS,
		POINTS,
		BITES_NAILS,
		PUFFS,
		HAND_OVER_MOUTH,
		SHRUGS,
		TREMBLES,
		LOOSENS_COLLAR,
		PRAYS,
		ARMS_UP,
	],
	child: [TREMBLES, HAND_OVER_MOUTH, ARMS_UP, BITES_NAILS, FACE_IN_HANDS, POINTS, PRAYS],
	old: [HAND_ON_HEART, FACE_IN_HANDS, PRAYS, SHRUGS, HAND_OVER_MOUTH, WRINGS_HANDS],
} satisfies Record<Manner, readonly Worry[]>;

/** How somebody is worried there: always the same, and in another way than whoever is beside him. */
export function worryAt(node: Node, manner: Manner, level: number): Worry {
	const ways = WORRIES[manner];
	const { face, stance } = ways[numberAt(node, level) % ways.length];
	return { face, stance: placeOf(node) > 0 ? mirror(stance) : stance };
}
