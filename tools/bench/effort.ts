import type { Bench } from "../bench.mjs";
import { effortsOf } from "../levelEffort.ts";

/** Twelve classmates on a wide street: none holds more pictures, or has more people who feel a touch. */
const LEVEL = 4111;

/** Whether a phone stays cool while nobody does anything, answers a touch at once, and has room for the pictures. */
const effort: Bench = async ({ browser }) => {
	for await (const { frames, touch, touchRatio, textures, largest } of effortsOf([LEVEL], browser))
		return [
			{ name: `frames drawn in five still seconds of ${LEVEL}, of 300`, value: frames, bound: 160 },
			{ name: "a touch there, ms", value: touch },
			{ name: "the same against the yardstick", value: touchRatio, bound: 2 },
			{ name: "memory of textures there with three pixels to one, MB", value: textures, bound: 130 },
			{ name: "the longest side of a texture", value: Math.max(...largest), bound: 4096 },
		];
	throw new Error("no level has been measured");
};
export default effort;
