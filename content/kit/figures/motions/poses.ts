import { type Motion, type MotionOptions, motion, swing } from "../motion";
import type { Stance } from "../stance";

/** A stance that lasts, and to which side somebody looks meanwhile. */
interface Pose extends Stance, MotionOptions {
	readonly looks?: "left" | "right";
}

/** Stays as it is, and breathes: for a stance that belongs to one scene, `poses({ handR: [168, 120], lean: 8, face: "cross" })`. */
export const poses = ({ looks, ...pose }: Pose = {}): Motion => ({
	...motion(3, pose, (share, _, length) => {
		const breath = swing(share, length, 3);
		return {
			...pose,
			squash: (pose.squash ?? 0) - 0.008 * breath,
			head: (pose.head ?? 0) + 1.2 * breath,
			free: { glance: looks },
		};
	}),
	every: 1 / 15,
});
