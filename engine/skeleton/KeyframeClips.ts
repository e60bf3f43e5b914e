import { clock } from "../core/clock";
import { Component } from "../core/component";
import { engine } from "../core/engine";
import { held } from "../core/held";
import type { Node } from "../core/node";
import { Roll } from "../core/roll";

/** The values of a node that a clip can move. Positions are places in the parent's space. */
export type KeyframeValue = "x" | "y" | "angle" | "scaleX" | "scaleY" | "opacity";

/** Where a node is at a moment. A value that a frame leaves out runs on from the frame before to the one after. */
export type Keyframe = { readonly time: number } & { readonly [K in KeyframeValue]?: number };

/** A way of a node through time, by straight lines between its frames. */
export interface KeyframeClip {
	readonly name: string;
	/** Seconds. */
	readonly length: number;
	readonly loop?: boolean;
	/** In the order of time. */
	readonly frames: readonly Keyframe[];
}

const VALUES: readonly KeyframeValue[] = ["x", "y", "angle", "scaleX", "scaleY", "opacity"];

function show(node: Node, clip: KeyframeClip, time: number): void {
	for (const key of VALUES) {
		let before: Keyframe | null = null;
		let after: Keyframe | null = null;
		for (const frame of clip.frames) {
			if (frame[key] === undefined) continue;
			if (frame.time <= time) before = frame;
			else {
				after = frame;
				break;
			}
		}
		const start = before?.[key] ?? after?.[key];
		if (start === undefined) continue;
		const end = after?.[key] ?? start;
		const part = before && after ? (time - before.time) / (after.time - before.time) : 0;
		node[key] = start + (end - start) * part;
	}
}

/** Moves its node along named clips. */
export class KeyframeClips extends Component {
	/** What it can play. */
	clips: readonly KeyframeClip[] = [];
	/** The clip that `play` takes when none is named; "" is the first one. */
	defaultClip = "";

	#clip: KeyframeClip | null = null;
	#time = 0;
	#born = 0;

	override onEnable(): void {
		moving.add(this);
	}

	override onDisable(): void {
		moving.remove(this);
	}

	/** Plays a clip from its start; an unknown one changes nothing. */
	play(name = this.defaultClip): void {
		const clip = name === "" ? this.clips[0] : this.clips.find((one) => one.name === name);
		if (!clip || !this.valid) return;
		this.#clip = clip;
		this.#time = 0;
		this.#born = clock.frame;
		show(this.node, clip, 0);
	}

	/** Leaves the node where it is. */
	stop(): void {
		this.#clip = null;
	}

	/** Moves the clip on; the engine calls it in each frame. */
	advance(dt: number): void {
		const clip = this.#clip;
		if (!clip || this.#born === clock.frame) return;
		this.#time += dt;
		if (this.#time >= clip.length) {
			if (clip.loop && clip.length > 0) this.#time %= clip.length;
			else {
				this.#time = clip.length;
				this.#clip = null;
			}
		}
		show(this.node, clip, this.#time);
	}
}

const moving = new Roll<KeyframeClips>();
const advance = (clips: KeyframeClips, dt: number) => {
	if (!held.has(clips.node)) clips.advance(dt);
};

engine.during("animation", (dt) => moving.each(advance, dt));
