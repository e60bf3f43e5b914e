import type { Clip } from "../../../engine";
import { balance } from "./synth";

const LOUDNESS = 0.12;

/** Clips to be recognised: one after the other, each followed by so many seconds of silence, all equally loud. */
export function listenTo(name: string, clips: readonly Clip[], pause = 0): Clip {
	const length = clips.reduce((sum, clip) => sum + clip.length + pause, 0);
	return {
		name,
		length,
		alone: true,
		samples(rate) {
			const all = new Float32Array(Math.round(length * rate));
			let at = 0;
			for (const clip of clips) {
				if (clip.samples) all.set(balance(clip.samples(rate), LOUDNESS, rate), Math.floor(at * rate));
				at += clip.length + pause;
			}
			return all;
		},
	};
}
