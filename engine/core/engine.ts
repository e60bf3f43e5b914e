import { changedNodes } from "./changes";
import { clock } from "./clock";
import type { Rect } from "./geometry";
import { held } from "./held";
import { lifeCycle } from "./lifeCycle";
import { report } from "./log";
import { Node } from "./node";
import { timers } from "./timers";

/** The parts of a frame that other files of the engine fill in, in the order in which they run. */
export type Phase =
	"input" | "tweens" | "animation" | "physics" | "layout" | "beforeDraw" | "draw" | "afterDraw";

/** The design area, portrait. World space begins at its bottom-left corner on every screen. */
export const DESIGN = { width: 750, height: 1334 } as const;

/** What a single frame may last at most, in seconds. */
const LONGEST_FRAME = 0.1;

/** Where the game runs: some rules depend on it. */
export type Host = "desktop-browser" | "mobile-browser" | "android" | "other";

/** The game loop, which runs frame by frame, and the one scene. */
class Engine {
	/** The root of the node tree; its origin is the origin of world space. */
	scene = new Node("Scene");
	/** The part of world space that the screen shows; it may begin below 0. */
	view: Rect = { x: 0, y: 0, width: DESIGN.width, height: DESIGN.height };
	/** Where the game runs; settable in tests. */
	host: Host = "other";
	/**
	 * Set when a new picture comes: whether all that belongs to it is there. Until then, and until it has been drawn, a page shows
	 * the picture before, and no time passes.
	 */
	opening: (() => boolean) | null = null;

	private readonly phases = new Map<Phase, ((dt: number) => void)[]>();
	private readonly resets: (() => void)[] = [];
	private readonly pauses = { scene: 0, all: 0 };

	constructor() {
		this.scene.anchorX = 0;
		this.scene.anchorY = 0;
		this.scene.inPlay = true;
	}

	/** Running time in milliseconds. */
	get runningTime(): number {
		return clock.now;
	}

	/** Adds work to a phase of every frame; the returned function takes it out again. */
	during(phase: Phase, fn: (dt: number) => void): () => void {
		const list = this.phases.get(phase) ?? [];
		this.phases.set(phase, [...list, fn]);
		return () => {
			this.phases.set(
				phase,
				(this.phases.get(phase) ?? []).filter((other) => other !== fn),
			);
		};
	}

	/** Runs one frame; `seconds` have passed since the last one. */
	step(seconds: number): void {
		const dt = Math.min(seconds, LONGEST_FRAME);
		clock.advance(seconds * 1000);
		if (this.stands) return;
		this.run("input", dt);
		if (this.pauses.scene === 0) {
			lifeCycle.runStarts();
			lifeCycle.runUpdates(dt);
			timers.advance(dt);
			this.run("tweens", dt);
			this.run("animation", dt);
			this.run("physics", dt);
			lifeCycle.runLateUpdates();
		}
		this.run("layout", dt);
		this.run("beforeDraw", dt);
		this.run("draw", dt);
		// Where a painter is at work, it has taken the changes.
		for (const node of changedNodes) node.changes = 0;
		changedNodes.length = 0;
		this.run("afterDraw", dt);
	}

	/** Stops scene updates ("scene") or the whole loop ("all"); loads and wall-clock timers go on. */
	pause(what: "scene" | "all"): void {
		this.pauses[what] = 1;
	}

	/** The whole loop stands, as during an advert. */
	get stands(): boolean {
		return this.pauses.all > 0;
	}

	/** The scene stands, whether or not the loop goes on. */
	get isSceneStill(): boolean {
		return this.stands || this.pauses.scene > 0;
	}

	/** Lets go on what `pause` has stopped. */
	resume(what: "scene" | "all"): void {
		this.pauses[what] = 0;
	}

	/**
	 * A node stands still with all that lies beneath it, and the world of bodies and fluids with it: nothing there moves, comes
	 * due or sounds, until it is released and goes on from there. All else goes on, also what sounds without an owner from now on.
	 */
	hold(node: Node): void {
		held.node = node;
	}

	/** Lets go on what `hold` has stopped. */
	release(): void {
		held.node = null;
	}

	/**
	 * Fits the design area into a screen of this size: a taller one keeps the width and shows more height,
	 * any other keeps the height and shows more width. The scene hears "resize".
	 */
	fit(width: number, height: number): void {
		const scale = Math.min(width / DESIGN.width, height / DESIGN.height);
		const w = width / scale;
		const h = height / scale;
		this.view = { x: (DESIGN.width - w) / 2, y: (DESIGN.height - h) / 2, width: w, height: h };
		this.scene.emit("resize");
	}

	/** Adds what another file of the engine forgets when all starts anew. */
	onReset(fn: () => void): void {
		this.resets.push(fn);
	}

	/** Empties the scene and forgets timers, tweens, sounds and touches: a fresh start for a test. */
	reset(): void {
		this.scene.destroyAllChildren();
		for (const fn of this.resets) fn();
		lifeCycle.clear();
		timers.clear();
		clock.clear();
		this.pauses.scene = 0;
		this.pauses.all = 0;
		held.node = null;
		this.opening = null;
	}

	private run(phase: Phase, dt: number): void {
		const list = this.phases.get(phase);
		if (!list) return;
		for (const fn of list) {
			try {
				fn(dt);
			} catch (error) {
				report(`error in the ${phase} of a frame:`, error);
			}
		}
	}
}

export const engine = new Engine();
