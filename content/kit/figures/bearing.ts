import type { Node } from "../../../engine";
import type { Mouth } from "./faces";
import type { HeadName } from "./heads";
import type { Look } from "./look";
import { type Moment, mirror, type Stance } from "./stance";
import { worryAt } from "./worries";

type Way = Stance & { readonly mouth?: Mouth };

/** How people carry themselves: children fidget, old people stoop. */
export type Manner = keyof typeof BEARINGS;

/**
 * How they stand while nothing happens, each as somebody on the left would who turns to the others on the right. Who stands
 * side by side gets those that follow each other.
 */
const BEARINGS = {
	grownUp: [
		// A hand on the hip, the weight on the other leg.
		{ handL: [72, 42], sway: 9, lean: 3.2, head: -5, legL: -9, mouth: "smirk" },
		// Explains something to the others.
		{ handR: [112, 78], sway: -7, lean: -7.2, head: 3, legR: 9 },
		// Folded arms.
		{ handL: [-22, 76], handR: [-18, 88], sway: 8, lean: 6.4, head: -7, legL: -8, mouth: "flat" },
		// A hand at the chin.
		{ handR: [30, 138], handL: [-6, 70], sway: -6, lean: -6.4, head: -2, legR: 8, mouth: "small" },
		// The hands before the body.
		{ handL: [8, 40], handR: [8, 46], sway: 6, lean: 2.4, head: -6, legL: -5 },
		// Asks the others with an open hand.
		{ handL: [88, 14], handR: [122, 112], sway: -6, lean: -8, head: 2, legR: 8, mouth: "small" },
		// A hand on the heart.
		{ handL: [12, 98], handR: [88, 14], sway: 8, lean: 6.4, head: 1, legL: -9 },
	],
	child: [
		{ handL: [8, 44], handR: [8, 50], sway: 8, lean: 3.2, head: 3, legL: -7 },
		{ handL: [100, 42], handR: [104, 54], sway: -6, lean: -8, head: -1, legR: 8 },
		{ handR: [34, 150], handL: [4, 62], sway: 7, lean: 3.2, head: -8, legL: -7 },
		{ handL: [72, 42], handR: [118, 92], sway: -7, lean: -8, head: 5, legR: 9 },
		{ handL: [92, 20], handR: [146, 128], sway: -6, lean: -6.4, head: 4, legR: 8 },
	],
	old: [
		{ handL: [70, 36], handR: [14, 56], sway: -4, lean: -9.6, head: 4 },
		{ handL: [10, 46], handR: [10, 54], sway: -3, lean: -8, head: -1 },
		{ handR: [106, 70], handL: [70, 36], sway: -4, lean: -9.6, head: 3 },
		{ handR: [30, 138], handL: [-6, 70], sway: -3, lean: -8, head: -1, legR: 5 },
	],
} as const satisfies Record<string, readonly Way[]>;

/** Who stands so near the middle looks at the player. */
const MIDDLE = 50;
/** Neighbours stand at least so far apart. */
const APART = 90;

export const mannerOf = (name: HeadName, { build, animal }: Look): Manner =>
	build === "small" || build === "tiny" || animal
		? "child"
		: /^(old|mrs-claus|santa)/.test(name)
			? "old"
			: "grownUp";

/** What somebody is called without the place or the number that tells him from the others. */
const calling = (name: string) => name.match(/^[^\d ]*/)![0];

/** A number for whoever stands there in a level; those who stand side by side have others, which follow each other. */
export function numberAt({ name, x }: Pick<Node, "name" | "x">, level: number): number {
	let number = Math.floor((x + 7 * APART * 20) / APART) + level;
	for (const letter of calling(name)) number += letter.charCodeAt(0);
	return number;
}

/** How somebody stands there: always the same, and another way than whoever is beside him. */
export function bearingAt(node: Pick<Node, "name" | "x">, manner: Manner, level: number): Moment {
	const { x } = node;
	const ways: readonly Way[] = BEARINGS[manner];
	const { mouth, ...way } = ways[numberAt(node, level) % ways.length];
	const { handL, handR, ...stance } = x > 0 ? mirror(way) : way;
	const glance = x < -MIDDLE ? "right" : x > MIDDLE ? "left" : undefined;
	return { ...stance, free: { handL, handR, glance, mouth, worry: worryAt(node, manner, level) } };
}
