import { type MotionData, type Picture, Skeleton } from "../../engine";
import { type ItemTableEntry, keyOf } from "../../game/scripts/frames/give/itemTable";
import { hide, later, type Step, show } from "./steps";
import { Thing } from "./thing";

const WORK = 1.2;
/** When the work shows. */
const SHOWS = 0.7;

type Names = string | readonly string[];

/** What a tool's work takes away, and what it leaves: things of the scene. */
export function works({ gone = [], left = [] }: { gone?: Names; left?: Names }): Step[] {
	return [later(SHOWS, hide(...[gone].flat()), show(...[left].flat()))];
}

/** Tells of the tools of a tray what they take away, what they leave, and when to use them. */
export const toolItems =
	<K extends string>(pictures: Readonly<Record<K, Picture>>) =>
	(name: K, gone?: Names, left?: Names, hint?: string) => ({
		look: pictures[name],
		steps: works({ gone, left }),
		hint,
	});

const nothing: MotionData = { length: 1 };

/** The tool goes to and fro. */
const atWork = (tool: Picture): MotionData => ({
	length: WORK,
	pose: (time, pose) => {
		pose.picture("tool", tool);
		pose.bone("root", {
			x: 46 * Math.sin(time * 14),
			y: 16 * Math.cos(time * 7),
			scaleX: 1.4,
			scaleY: 1.4,
		});
	},
});

/** A figure that shows each tool of a table at work whose row names it, and nothing while it rests. */
export function worker(
	name: string,
	tools: Readonly<Record<string, ItemTableEntry>>,
	pictures: Readonly<Record<string, Picture>>,
): Thing {
	const motions: Record<string, MotionData> = { idle: nothing };
	for (const [key, { spineName, spineAnim = [] }] of Object.entries(tools)) {
		if (spineName !== name) continue;
		const [work, after] = [spineAnim].flat();
		if (after) motions[after] = nothing;
		if (work) motions[work] = atWork(pictures[keyOf(key)]);
	}
	const data = { name, bones: [{ name: "root" }], slots: [{ name: "tool", bone: "root" }], motions };
	return new Thing(name).with(Skeleton, { data, animation: "idle", loop: true });
}
