/** A list whose members may come and go while it is walked: newcomers are met only in the next walk. */
export class Roll<T extends object> {
	private items: (T | null)[] = [];
	private walks = 0;
	private gaps = false;

	/** Whether nobody is on the list. */
	get empty(): boolean {
		return this.items.length === 0;
	}

	/** Puts a member at the end. */
	add(item: T): void {
		this.items.push(item);
	}

	/** Takes a member out; a walk under way no longer meets it. */
	remove(item: T): void {
		const index = this.items.indexOf(item);
		if (index < 0) return;
		if (this.walks === 0) {
			this.items.splice(index, 1);
			return;
		}
		this.items[index] = null;
		this.gaps = true;
	}

	/** Takes all members out. */
	clear(): void {
		this.items.fill(null);
		this.gaps = true;
		this.tidy();
	}

	/** Visits each member in order. The value is handed on, so that a frame needs no new function. */
	each<V>(visit: (item: T, value: V) => void, value: V): void {
		this.walks++;
		try {
			const count = this.items.length;
			for (let i = 0; i < count; i++) {
				const item = this.items[i];
				if (item) visit(item, value);
			}
		} finally {
			this.walks--;
			this.tidy();
		}
	}

	private tidy(): void {
		if (!this.gaps || this.walks > 0) return;
		this.items = this.items.filter((item) => item !== null);
		this.gaps = false;
	}
}
