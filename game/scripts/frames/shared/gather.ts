import { type Node, Skeleton, tween } from "../../../../engine";
import type { Cue } from "./cues";

/** Seconds until all stand there, and what they do meanwhile; every figure on legs can. */
const [SECONDS, WALK] = [0.8, "walk"];
/** Between the boxes of two who stand side by side. */
const GAP = 30;

const widthOf = ({ width, scaleX }: Node) => width * Math.abs(scaleX);

/**
 * Brings people together: they walk up to each other until they stand side by side round `x`, in the order in which they
 * stood, each on its own ground. Then all go on with what they did. The scene waits for it.
 */
export const gather =
	(x: number, ...names: readonly string[]): Cue =>
	(stage, next) => {
		const people = names
			.map((name) => stage.thing(name))
			.filter((one): one is Node => !!one?.active)
			.sort((a, b) => a.x - b.x);
		// Figures that stand closer already stay so.
		const steps = people.map((one, i) => {
			const before = people[i - 1];
			return before ? Math.min(one.x - before.x, (widthOf(before) + widthOf(one)) / 2 + GAP) : 0;
		});
		let place = x - steps.reduce((sum, step) => sum + step, 0) / 2;
		const rest = people.map((one, i) => {
			place += steps[i];
			tween(one).to(SECONDS, { x: place }).start();
			return walking(one.get(Skeleton));
		});
		stage.after(SECONDS, () => {
			for (const stands of rest) stands();
			next();
		});

		/** Lets a figure walk. Gives what ends that, unless the figure has begun something else meanwhile. */
		function walking(skeleton: Skeleton | null): () => void {
			if (!skeleton?.has(WALK)) return () => {};
			const before = skeleton.loop ? skeleton.animation : "idle";
			stage.playSpine(skeleton, WALK, true);
			return () => {
				if (skeleton.animation === WALK) stage.playSpine(skeleton, before, true);
			};
		}
	};
