/** Which games are played: the environment's SEED tries others. */
const SEED = Number(process.env.SEED ?? 0);

/** What a level's chance begins with. */
export const seedOf = (level: number): number => level + 10_000 * SEED;

/** From here on a level's chance is the same on every run, until the returned function is called. */
export function chanceOf(level: number): () => void {
	const { random } = Math;
	Math.random = chance(seedOf(level));
	return () => {
		Math.random = random;
	};
}

/** Numbers by chance, but the same ones on every run. */
export function chance(seed: number): () => number {
	let state = seed * 2654435761;
	return () => {
		state = (state + 0x6d2b79f5) | 0;
		let t = Math.imul(state ^ (state >>> 15), 1 | state);
		t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
		return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
	};
}
