import type { Picture } from "../../../engine/assets/picture";

/** Weakly: when the last figure that shows a picture has left, it is forgotten. A player sees thousands of clothes. */
type Known = Map<string, WeakRef<Picture>>;

const everywhere: Known = new Map();
/** After so many new keys it is worth looking for those whose picture is gone. */
const MANY = 300;
let many = MANY;
const homes = new WeakMap<object, Known>();

function knownIn(home: object): Known {
	const known = homes.get(home) ?? new Map();
	homes.set(home, known);
	return known;
}

/** The keys would stay: some are as long as a drawing. */
function sweep(known: Known): void {
	if (known !== everywhere || known.size < many) return;
	for (const [key, picture] of known) if (!picture.deref()) known.delete(key);
	many = known.size + MANY;
}

/** The same key gives the same picture, so that it is drawn but once for all figures, or for those who share a `home`. */
export function once(key: string, make: () => Picture, home?: object): Picture {
	const known = home ? knownIn(home) : everywhere;
	let picture = known.get(key)?.deref();
	if (!picture) {
		picture = make();
		sweep(known);
		known.set(key, new WeakRef(picture));
	}
	return picture;
}
