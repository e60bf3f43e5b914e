import type { Picture } from "../../../engine/assets/picture";

const known = new Map<string, Picture>();

/** The same key gives the same picture, so that it is drawn but once for all figures. */
export function once(key: string, make: () => Picture): Picture {
	let picture = known.get(key);
	if (!picture) {
		picture = make();
		known.set(key, picture);
	}
	return picture;
}
