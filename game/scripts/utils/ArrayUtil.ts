interface Ordered {
	orderId: number;
}

/** A number and its text count as the same value. */
const keyOf = (value: unknown) => (typeof value === "number" ? `${value}` : value);

export class ArrayUtil {
	/** Cuts a list into pages of so many entries; the last one holds the rest. */
	static group<T>(list: readonly T[], size: number): T[][] {
		const pages: T[][] = [];
		for (let i = 0; i < list.length; i += Math.max(size, 1)) pages.push(list.slice(i, i + Math.max(size, 1)));
		return pages;
	}

	/** Halves a list until no piece has more than so many entries. */
	static splitArray<T>(list: readonly T[], most: number): T[][] {
		if (list.length <= Math.max(most, 1)) return [[...list]];
		const middle = Math.ceil(list.length / 2);
		return [list.slice(0, middle), list.slice(middle)].flatMap((half) => ArrayUtil.splitArray(half, most));
	}

	/** Sorts by `orderId`, highest first. */
	static compareReverseOrder(x: Ordered, y: Ordered): number {
		return Math.sign(y.orderId - x.orderId);
	}

	/** Sorts by `orderId`, lowest first. */
	static compareOrder(x: Ordered, y: Ordered): number {
		return ArrayUtil.compareReverseOrder(y, x);
	}

	static combineArrays<T>(a: readonly T[], b: readonly T[]): T[] {
		return [...a, ...b];
	}

	/** Copies each row; the entries stay the same ones. */
	static copy2DArray<T>(rows: readonly (readonly T[])[]): T[][] {
		return rows.map((row) => [...row]);
	}

	/** Each value once, where it comes first. */
	static noRepeated<T>(list: readonly T[]): T[] {
		const keys = list.map(keyOf);
		return list.filter((_, i) => keys.indexOf(keys[i]) === i);
	}

	/** The entries of the first list, each as often as the second one has it. */
	static getSameValue<T>(a: readonly T[], b: readonly T[]): T[] {
		return a.flatMap((one) => b.filter((other) => keyOf(other) === keyOf(one)).map(() => one));
	}

	/** The same entries in random order. */
	static randomDaLuan<T>(list: readonly T[]): T[] {
		const rest = [...list];
		const mixed: T[] = [];
		while (rest.length) mixed.push(...rest.splice(Math.floor(Math.random() * rest.length), 1));
		return mixed;
	}

	/** So many entries from different places of the list; all of them when it is shorter. */
	static getRandomUniqueElements<T>(list: readonly T[], count: number): T[] {
		return ArrayUtil.randomDaLuan(list).slice(0, count);
	}

	/** Any entry of the list. */
	static getRandomValueInArray<T>(list: readonly T[]): T {
		return list[Math.floor(Math.random() * list.length)];
	}

	/** Any entry but this one. */
	static getRandomValueInArray2<T>(list: readonly T[], excluded: T): T {
		return ArrayUtil.getRandomValueInArray(list.filter((one) => keyOf(one) !== keyOf(excluded)));
	}

	/** Draws the `id` of an entry, each as often as its `percent` says. */
	static get_weight_random<Id>(entries: readonly { id: Id; percent?: number }[]): Id | undefined {
		const weights = entries.map(({ percent = 0 }) => Math.trunc(percent));
		let left = Math.random() * weights.reduce((sum, weight) => sum + weight, 0);
		return entries.find((_, i) => {
			left -= weights[i];
			return left < 0;
		})?.id;
	}
}
