import type { Node } from "../../../engine";
import { type Manner, numberAt } from "./bearing";
import type { Face } from "./faces";
import { type Moment, mirror, type Stance } from "./stance";

/** Hands, face and bent of somebody in trouble. */
export type Worry = Pick<Stance, "handL" | "handR" | "lean"> & { readonly face: Face };

const FACE_IN_HANDS = { handL: [72, 192], handR: [72, 192], face: "shocked" } as const;
const HANDS_TO_HEAD = { handL: [76, 238], handR: [76, 238], face: "desperate" } as const;
const WRINGS_HANDS = { handL: [4, 84], handR: [12, 90], lean: 2, face: "worried" } as const;
const ARMS_UP = { handL: [132, 206], handR: [132, 216], face: "wailing" } as const;
const BITES_NAILS = { handL: [-4, 74], handR: [26, 152], lean: 2, face: "scared" } as const;
const TREMBLES = { handL: [24, 134], handR: [24, 140], lean: -4, face: "fearful" } as const;
const POINTS = { handL: [74, 190], handR: [168, 132], lean: 3, face: "alarmed" } as const;
const PUFFS = { handL: [10, 52], handR: [84, 152], lean: -2, face: "puffing" } as const;
const WIPES_BROW = { handL: [88, 14], handR: [76, 232], face: "tired" } as const;
const HAND_ON_HEART = { handL: [70, 36], handR: [12, 100], lean: -4, face: "wailing" } as const;
const PRAYS = { handL: [8, 104], handR: [8, 104], lean: -3, face: "worried" } as const;
const SHRUGS = { handL: [122, 92], handR: [122, 96], lean: -2, face: "desperate" } as const;

/** How people are worried, each as somebody on the left who turns to the others on the right. */
const WORRIES = {
	grownUp: [
		FACE_IN_HANDS,
		PUFFS,
		HANDS_TO_HEAD,
		WRINGS_HANDS,
		POINTS,
		BITES_NAILS,
		ARMS_UP,
		SHRUGS,
		TREMBLES,
		WIPES_BROW,
	],
	child: [TREMBLES, ARMS_UP, BITES_NAILS, FACE_IN_HANDS, POINTS, PUFFS, HANDS_TO_HEAD],
	old: [HAND_ON_HEART, FACE_IN_HANDS, PRAYS, SHRUGS, POINTS, WIPES_BROW],
} as const satisfies Record<Manner, readonly Worry[]>;

/** How somebody is worried there: always the same, and in another way than whoever is beside him. */
export function worryAt(node: Pick<Node, "name" | "x">, manner: Manner, level: number): Worry {
	const ways: readonly Worry[] = WORRIES[manner];
	const way = ways[numberAt(node, level) % ways.length];
	if (node.x <= 0) return way;
	const { handL, handR, lean }: Moment = mirror(way);
	return { handL, handR, lean, face: way.face };
}
