/** Values by name; a number and its text are the same name. Levels keep their nodes, places and lines in these. */
export class DictionaryUtil<Value> {
	private items: Record<string, Value> = Object.create(null);

	has(key: string | number): boolean {
		return key in this.items;
	}

	get(key: string | number): Value | undefined {
		return this.items[key];
	}

	set(key: string | number, value: Value): void {
		this.items[key] = value;
	}

	/** Removes a value, and says false whether there was one or not. */
	delete(key: string | number): false {
		delete this.items[key];
		return false;
	}

	/** Whole numbers first, rising; then the others as they came. */
	values(): Value[] {
		return Object.values(this.items);
	}

	/** The values themselves by their names, not a copy. */
	getItem(): Record<string, Value> {
		return this.items;
	}

	clear(): void {
		this.items = Object.create(null);
	}
}
