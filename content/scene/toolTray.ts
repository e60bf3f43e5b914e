import { type MotionData, type Picture, Skeleton } from "../../engine";
import type { PropTableEntry } from "../../game/scripts/frames/PropBarFrame";
import { hide, later, type Step, show } from "./steps";
import { Thing } from "./thing";

const WORK = 1.2;
/** When the work shows. */
const SHOWS = 0.7;

/** What a tool's work takes away, and what it leaves: things of the scene. */
export function works({ gone, left }: { gone?: string; left?: string }): Step[] {
	return [later(SHOWS, ...(gone ? [hide(gone)] : []), ...(left ? [show(left)] : []))];
}

/** A figure that shows each tool of a table at work that names it, and nothing afterwards. */
export function worker(
	name: string,
	tools: Readonly<Record<string, PropTableEntry>>,
	pictures: Readonly<Record<string, Picture>>,
): Thing {
	const motions: Record<string, MotionData> = {};
	for (const [key, { spineName, spineAnim }] of Object.entries(tools)) {
		if (spineName !== name || typeof spineAnim !== "object") continue;
		const [work, after] = spineAnim;
		motions[after] = { length: 1 };
		motions[work] = {
			length: WORK,
			pose: (time, pose) => {
				pose.picture("tool", pictures[key]);
				pose.bone("root", {
					x: 46 * Math.sin(time * 14),
					y: 16 * Math.cos(time * 7),
					scaleX: 1.4,
					scaleY: 1.4,
				});
			},
		};
	}
	const data = { name, bones: [{ name: "root" }], slots: [{ name: "tool", bone: "root" }], motions };
	return new Thing(name).with(Skeleton, { data });
}
