import type { Picture } from "../../../engine/assets/picture";

type Known = Map<string, Picture>;

const everywhere: Known = new Map();
const homes = new WeakMap<object, Known>();

/** What has been made for a level goes with it. */
function knownIn(home: object): Known {
	const known = homes.get(home) ?? new Map();
	homes.set(home, known);
	return known;
}

/** The same key gives the same picture, so that it is drawn but once for all figures, or for those who share a `home`. */
export function once(key: string, make: () => Picture, home?: object): Picture {
	const known = home ? knownIn(home) : everywhere;
	let picture = known.get(key);
	if (!picture) {
		picture = make();
		known.set(key, picture);
	}
	return picture;
}
