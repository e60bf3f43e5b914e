import type { MotionData, Picture, SkeletonData } from "../../engine";

/** Pictures on one bone, "root", for short effects: a slot for each, under its key. */
export function effect(
	name: string,
	pictures: Readonly<Record<string, Picture>>,
	motions: Readonly<Record<string, MotionData>>,
): SkeletonData {
	return {
		name,
		bones: [{ name: "root" }],
		slots: Object.entries(pictures).map(([slot, picture]) => ({ name: slot, bone: "root", picture })),
		motions,
	};
}

/** One of an effect's pictures jumps in; the others stay away. */
export function jumpIn(shown: string, ...others: string[]): MotionData {
	return {
		length: 0.35,
		pose: (time, pose) => {
			const scale = time < 0.2 ? 0.4 + time * 4 : 1.2 - ((time - 0.2) / 0.15) * 0.2;
			pose.bone("root", { scaleX: scale, scaleY: scale });
			pose.fade(shown, Math.min(1, time * 10));
			for (const other of others) pose.fade(other, 0);
		},
	};
}

/** An effect's pictures as they are. */
export const resting: MotionData = { length: 1, pose: () => {} };
