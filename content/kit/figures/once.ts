import type { Picture } from "../../../engine/assets/picture";
import { inNoLevel } from "../variety";

/** Weakly: when the last figure that shows a picture has left, it is forgotten. A player sees thousands of clothes. */
type Known = Map<string, WeakRef<Picture>>;

const everywhere: Known = new Map();
/** The keys would stay: some are as long as a drawing. */
const forgotten = new FinalizationRegistry<string>((key) => {
	if (!everywhere.get(key)?.deref()) everywhere.delete(key);
});
const homes = new WeakMap<object, Known>();

function knownIn(home: object): Known {
	const known = homes.get(home) ?? new Map();
	homes.set(home, known);
	return known;
}

/** The same key gives the same picture, so that it is drawn but once for all figures, or for those who share a `home`. */
export function once(key: string, make: () => Picture, home?: object): Picture {
	const known = home ? knownIn(home) : everywhere;
	let picture = known.get(key)?.deref();
	if (!picture) {
		picture = home ? make() : inNoLevel(make);
		known.set(key, new WeakRef(picture));
		if (!home) forgotten.register(picture, key);
	}
	return picture;
}

/** Remembers what has been made: a pose is drawn in every frame. */
export function kept<Key, Made>(make: (key: Key) => Made): (key: Key) => Made {
	const made = new Map<Key, Made>();
	return (key) => {
		const known = made.get(key) ?? make(key);
		made.set(key, known);
		return known;
	};
}
