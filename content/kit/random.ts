/** Numbers from 0 to 1 that are the same on every run. */
export function randomFrom(seed: number): () => number {
	let state = (seed * 2654435761 + 12345) >>> 0;
	return () => {
		state = (Math.imul(state ^ (state >>> 15), 2246822519) + 3266489917) >>> 0;
		return ((state ^ (state >>> 13)) >>> 0) / 4294967296;
	};
}
