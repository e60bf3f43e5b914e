import type { Skeleton } from "../../../../engine";

/** The animations that a figure may idle in, the first one that it has. */
const IDLE = ["idle", "idle1", "animation"];

/** Lets a figure idle, as it does when its level opens. */
export function idle(skeleton: Skeleton): void {
	const name = IDLE.find((one) => skeleton.has(one));
	if (name) skeleton.play(name, true);
}
