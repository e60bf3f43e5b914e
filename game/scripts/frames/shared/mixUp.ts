import type { Node } from "../../../../engine";

/** Lets things change places by chance, so that no start of a level is like the last one. */
export function mixUp(things: readonly Node[]): void {
	const places = things.map(({ position }) => position);
	for (const one of things) {
		const [place] = places.splice(Math.floor(Math.random() * places.length), 1);
		one.position = place;
	}
}
