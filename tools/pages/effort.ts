// Measures what an open level costs the phone while nothing happens in it. Loaded into the game's page by tools/levelEffort.ts.
import { componentName, engine, type Node, Skeleton, touches } from "../../engine";
import { CHANGE, changedNodes } from "../../engine/core/changes";
import { Widget } from "../../engine/widgets/widget";
import { makeYardstick } from "../yardstick";

/** Frames in five seconds. */
const FRAMES = 300;
/** The screen is touched at so many places across and up, and all over again until the browser has compiled it. */
const TOUCHES = { across: 9, up: 15, rounds: 4 };

/** What one level costs. */
export interface PageEffort {
	/** How many of 300 frames were drawn. */
	readonly frames: number;
	/** Who made them necessary, and in how many: a node by its path, and what of it has changed. */
	readonly causes: readonly (readonly [cause: string, frames: number])[];
	/** Milliseconds from a finger's coming down until everybody has heard of it, in the mean of all places. */
	readonly touch: number;
	/** The same against the yardstick. */
	readonly touchRatio: number;
}

declare const drawn: { calls: number };

/** Measures the level that the page shows; afterwards that stands still. */
export async function measure(): Promise<PageEffort> {
	// The page's own frames would mix with the measured ones.
	globalThis.requestAnimationFrame = () => 0;
	await new Promise((done) => setTimeout(done, 100));
	// Somebody may still be talking in one of them.
	const [calmest] = [framesDrawn(), framesDrawn(), framesDrawn()].sort((a, b) => a.frames - b.frames);
	return { ...calmest, ...touched() };
}

function framesDrawn(): Pick<PageEffort, "frames" | "causes"> {
	const causes = new Map<string, number>();
	let changed: string[] = [];
	const stop = engine.during("beforeDraw", () => {
		changed = changedNodes.filter(({ inPlay }) => inPlay).map(causeOf);
	});
	let frames = 0;
	for (let i = 0; i < FRAMES; i++) {
		const before = drawn.calls;
		engine.step(1 / 60);
		if (drawn.calls === before) continue;
		frames++;
		for (const cause of new Set(changed)) causes.set(cause, (causes.get(cause) ?? 0) + 1);
	}
	stop();
	return { frames, causes: [...causes].sort(([, a], [, b]) => b - a) };
}

function causeOf(node: Node): string {
	const path: string[] = [];
	for (let one: Node | null = node; one?.parent; one = one.parent) path.unshift(one.name || "…");
	const { place, scale, look, children, content } = CHANGE;
	const what = [
		node.changes & (place | scale) && "place",
		node.changes & look && "look",
		node.changes & children && "children",
		node.changes & content &&
			node.allComponents
				.filter((one) => one instanceof Widget || one instanceof Skeleton)
				.map((one) => componentName(one.constructor))
				.join(", "),
	];
	return `${path.join("/")}: ${what.filter(Boolean).join(", ")}`;
}

function touched(): Pick<PageEffort, "touch" | "touchRatio"> {
	const yardstick = makeYardstick();
	const { x, y, width, height } = engine.view;
	const { across, up, rounds } = TOUCHES;
	let [time, yard] = [0, 0];
	for (let round = 0; round < rounds; round++) {
		time = yard = 0;
		for (let i = 0; i < across * up; i++) {
			const at = {
				x: x + (width * ((i % across) + 0.5)) / across,
				y: y + (height * (Math.floor(i / across) + 0.5)) / up,
			};
			const start = performance.now();
			touches.down(1, at);
			touches.dispatch();
			time += performance.now() - start;
			touches.cancel(1);
			touches.dispatch();
			yard += yardstick();
		}
	}
	return { touch: time / (across * up), touchRatio: time / yard };
}
