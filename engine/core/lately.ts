/**
 * Remembers what has been made lately: when so many are known, it begins anew. A player sees hundreds of scenes, and what
 * only the first ones needed would stay.
 */
export function lately<Key, Made>(most: number, make: (key: Key) => Made): (key: Key) => Made {
	const known = new Map<Key, Made>();
	return (key) => {
		let made = known.get(key);
		if (made === undefined) {
			made = make(key);
			if (known.size === most) known.clear();
			known.set(key, made);
		}
		return made;
	};
}
