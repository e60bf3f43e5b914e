/** A sound as the engine knows it. Its length drives the game's script, whether or not a device sounds it. */
export interface Clip {
	readonly name: string;
	/** Seconds. */
	readonly length: number;
	/** Makes the mono samples of the clip, from -1 to 1, when it is first heard. Absent: silence. */
	readonly samples?: (rate: number) => Float32Array;
	/** The same in small steps, for a long clip: the game goes on meanwhile, and the clip begins a little later. */
	readonly inSteps?: (rate: number) => Generator<void, Float32Array>;
	/** It is to be listened to: the music steps back meanwhile. */
	readonly alone?: boolean;
	/** A spoken line: the browser's voice says it where it has a Chinese one; elsewhere `samples` sound. */
	readonly speech?: { readonly text: string; readonly pitch: number; readonly rate: number };
}
