import type { Clip } from "../../../engine";

/** A clip several times in a row, with so many seconds between. */
export function repeated(clip: Clip, times: number, pause: number): Clip {
	const every = clip.length + pause;
	return {
		name: clip.name,
		length: every * times,
		samples(rate) {
			const all = new Float32Array(Math.round(every * times * rate));
			const once = clip.samples?.(rate) ?? all.subarray(0, 0);
			for (let i = 0; i < times; i++) all.set(once, Math.round(i * every * rate));
			return all;
		},
	};
}
