import type { Node } from "../../../engine";
import { type Manner, numberAt } from "./bearing";
import type { Face } from "./faces";
import { type Moment, mirror, type Stance } from "./stance";

/** Hands, face and bent of somebody in trouble. */
export type Worry = Pick<Stance, "handL" | "handR" | "lean"> & { readonly face: Face };

const FACE_IN_HANDS = { handL: [50, 174], handR: [50, 174], lean: 4, face: "shocked" } as const;
const HAND_OVER_MOUTH = { handL: [-14, 76], handR: [8, 174], lean: 6, face: "fearful" } as const;
const WRINGS_HANDS = { handL: [4, 84], handR: [12, 90], lean: -6, face: "worried" } as const;
const ARMS_UP = { handL: [132, 206], handR: [116, 150], lean: 5, face: "wailing" } as const;
const BITES_NAILS = { handL: [-4, 74], handR: [26, 152], lean: 5, face: "scared" } as const;
const TREMBLES = { handL: [-40, 96], handR: [-38, 88], lean: -5, face: "fearful" } as const;
const POINTS = { handL: [50, 174], handR: [168, 132], lean: 6, face: "alarmed" } as const;
const PUFFS = { handL: [14, 56], handR: [62, 14], lean: -9, face: "puffing" } as const;
const LOOSENS_COLLAR = { handL: [77, 3], handR: [26, 124], lean: 5, face: "tired" } as const;
const HAND_ON_HEART = { handL: [70, 36], handR: [12, 100], lean: -6, face: "wailing" } as const;
const PRAYS = { handL: [8, 112], handR: [8, 112], lean: -6, face: "worried" } as const;
const SHRUGS = { handL: [112, 84], handR: [112, 92], lean: 4, face: "desperate" } as const;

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
} as const satisfies Record<Manner, readonly Worry[]>;

/** How somebody is worried there: always the same, and in another way than whoever is beside him. */
export function worryAt(node: Pick<Node, "name" | "x">, manner: Manner, level: number): Worry {
	const ways: readonly Worry[] = WORRIES[manner];
	const way = ways[numberAt(node, level) % ways.length];
	if (node.x <= 0) return way;
	const { handL, handR, lean }: Moment = mirror(way);
	return { handL, handR, lean, face: way.face };
}
