import { type ComponentClass, type MotionData, type Picture, Skeleton } from "../../engine";
import type { ToolTableEntry, ToolTrayFrame } from "../../game/scripts/frames/ToolTrayFrame";
import { hide, later, type Step, show, tell } from "./steps";
import { group, Thing } from "./thing";
import { accepts } from "./toolkit";

/** A tool as a level shows it. */
export interface ToolUse {
	readonly picture: Picture;
	/** What its work takes away, and what it leaves: things of the scene. */
	readonly gone?: string;
	readonly left?: string;
}

/** A place of the scene, with the size of what can be hit there. */
export interface WorkArea {
	readonly x: number;
	readonly y: number;
	readonly width: number;
	readonly height: number;
}

const WORK = 1.2;
/** When the work shows. */
const SHOWS = 0.7;

/**
 * The tools of a tray level: the area that takes them, closed for those that another tool opens; the figures that show
 * them at work, each at its place; and their pictures.
 */
export function toolTray(
	level: ComponentClass<ToolTrayFrame>,
	tools: readonly ToolTableEntry[],
	uses: Readonly<Record<string, ToolUse>>,
	area: WorkArea,
	places: Readonly<Record<string, readonly [x: number, y: number]>>,
	target = "jiao",
): { things: Thing[]; pictures: Record<string, Picture> } {
	const opened = new Set(tools.flatMap((tool) => tool.opens ?? []));
	const taker = new Thing(target).at(area.x, area.y).size(area.width, area.height);
	for (const { name, stays } of tools) {
		const { gone, left } = uses[name];
		const changes: Step[] = [...(gone ? [hide(gone)] : []), ...(left ? [show(left)] : [])];
		const steps = [tell(level, "eventCall"), ...(changes.length ? [later(SHOWS, ...changes)] : [])];
		accepts(taker, name, steps, { isDisenable: opened.has(name), onlyOnce: !stays });
	}
	const workers = Object.entries(places).map(([spine, [x, y]]) =>
		worker(
			spine,
			tools.filter((tool) => tool.spine === spine),
			uses,
		).at(x, y),
	);
	return {
		things: [group("Trigger", taker), ...workers],
		pictures: Object.fromEntries(tools.map(({ name, icon }) => [`img/${icon}`, uses[name].picture])),
	};
}

/** Shows each tool at work, and nothing afterwards. */
function worker(
	name: string,
	tools: readonly ToolTableEntry[],
	uses: Readonly<Record<string, ToolUse>>,
): Thing {
	const motions: Record<string, MotionData> = {};
	for (const tool of tools) {
		if (!tool.anim) continue;
		const [work, after] = tool.anim;
		const { picture } = uses[tool.name];
		motions[after] = { length: 1 };
		motions[work] = {
			length: WORK,
			pose: (time, pose) => {
				pose.picture("tool", picture);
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
