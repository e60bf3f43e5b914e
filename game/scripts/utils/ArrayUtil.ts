interface Ordered {
	orderId: number;
}

export class ArrayUtil {
	/** Cuts a list into pages of so many entries; the last one holds the rest. */
	static group<T>(list: readonly T[], size: number): T[][] {
		const pages: T[][] = [];
		for (let i = 0; i < list.length; i += Math.max(size, 1)) pages.push(list.slice(i, i + Math.max(size, 1)));
		return pages;
	}

	/** Sorts by `orderId`, highest first. */
	static compareReverseOrder(x: Ordered, y: Ordered): number {
		return y.orderId - x.orderId;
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
}
