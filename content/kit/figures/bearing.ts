import type { Node } from "../../../engine";
import type { Mouth } from "./faces";
import type { HeadName } from "./heads";
import type { Look } from "./look";
import { numberAt, placeOf } from "./neighbours";
import { BEHIND, FOLDED_ARMS, type Moment, mirror, type Stance } from "./stance";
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
		// The hand on the hip that is out.
		{ handR: [70, 42], sway: 12, lean: 5, head: -6, legL: -9, mouth: "smirk" },
		// A hand at the chin, the other one under its elbow.
		{ handR: [24, 148], handL: [-36, 62], sway: -10, lean: -7, head: 3, legR: 9, mouth: "small" },
		// Folded arms.
		{ ...FOLDED_ARMS, sway: 12, lean: 7, head: -8, legL: -9, mouth: "flat" },
		// Explains something to the others.
		{ handR: [112, 78], sway: -11, lean: -8, head: 3, legR: 9 },
		// The hands before the body.
		{ handL: [8, 40], handR: [8, 46], sway: 11, lean: 4, head: -7, legL: -8 },
		// Behind the back.
		{ handL: BEHIND, handR: BEHIND, sway: -10, lean: -6, head: 4, legR: 8, mouth: "small" },
		// At ease: both arms hang.
		{ handL: [72, 8], handR: [80, 2], sway: 11, lean: 7, head: -4, legL: -9 },
		// Holds the other arm.
		{ handR: [-44, 54], sway: -11, lean: -9, head: 4, legR: 9 },
	],
	child: [
		{ handL: [8, 44], handR: [8, 50], sway: 10, lean: 5, head: 3, legL: -8 },
		{ handL: [100, 42], handR: [104, 54], sway: -9, lean: -9, head: -1, legR: 9 },
		{ handR: [10, 148], handL: [-32, 58], sway: 10, lean: 5, head: -9, legL: -8 },
		{ handL: BEHIND, handR: BEHIND, sway: -10, lean: -7, head: 7, legR: 9 },
		{ handR: [-44, 54], sway: 9, lean: 6, head: -5, legL: -9 },
	],
	old: [
		{ handL: BEHIND, handR: BEHIND, sway: -6, lean: -9.6, head: 4 },
		{ handL: [10, 46], handR: [10, 54], sway: 6, lean: -3, head: -5, legL: -6 },
		{ handR: [106, 70], handL: BEHIND, sway: -6, lean: -9.6, head: 3 },
		{ handR: [24, 146], handL: [-34, 60], sway: 5, lean: -4, head: -5, legL: -5 },
	],
} as const satisfies Record<string, readonly Way[]>;

/** Who stands so near the middle looks at the player. */
const MIDDLE = 50;

export const mannerOf = (name: HeadName, { build, animal }: Look): Manner =>
	build === "small" || build === "tiny" || animal
		? "child"
		: /^(old|mrs-claus|santa)/.test(name)
			? "old"
			: "grownUp";

/** How somebody stands there: always the same, and another way than whoever is beside him. */
export function bearingAt(node: Node, manner: Manner, level: number): Moment {
	const x = placeOf(node);
	const ways: readonly Way[] = BEARINGS[manner];
	const { mouth, ...way } = ways[numberAt(node, level) % ways.length];
	const { handL, handR, ...stance } = x > 0 ? mirror(way) : way;
	const glance = x < -MIDDLE ? "right" : x > MIDDLE ? "left" : undefined;
	return { ...stance, free: { handL, handR, glance, mouth, worry: worryAt(node, manner, level) } };
}
