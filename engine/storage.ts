/** Keeps texts under texts, at once. */
export interface TextStore {
	getItem(key: string): string | null;
	setItem(key: string, value: string): void;
	removeItem(key: string): void;
	clear(): void;
}

class MemoryStore implements TextStore {
	private readonly items = new Map<string, string>();
	getItem(key: string): string | null {
		return this.items.get(key) ?? null;
	}
	setItem(key: string, value: string): void {
		this.items.set(key, value);
	}
	removeItem(key: string): void {
		this.items.delete(key);
	}
	clear(): void {
		this.items.clear();
	}
}

/** Where unreadable texts are kept: the first ones, which may hold most, and no more than a device has room for. */
const RESCUES = ["", "2", "3", "4"];

/** The device's storage. In memory until the page puts its own beneath; a full or forbidden one loses nothing else. */
class Storage {
	/** What lies beneath; a test or the page replaces it. */
	store: TextStore = new MemoryStore();
	/** Told when somebody else, such as the game in another tab, may have written here. */
	onOutsideChange: () => void = () => {};
	/** Told when a text can't be kept beyond this run. */
	onRefused: () => void = () => {};

	/** The text under a key, or null. */
	get(key: string): string | null {
		return this.store.getItem(key);
	}
	/** Keeps a text under a key. */
	set(key: string, value: string): void {
		this.store.setItem(key, value);
	}
	/** Removes a key; an unknown one does nothing. */
	remove(key: string): void {
		this.store.removeItem(key);
	}
	/** Keeps an unreadable text under another key too, so that writing the first one loses nothing. */
	setAside(key: string): void {
		const text = this.get(key);
		if (!text) return;
		for (const place of RESCUES) {
			const rescued = this.get(`${key}_unreadable${place}`);
			if (rescued === text) return;
			if (rescued !== null) continue;
			this.set(`${key}_unreadable${place}`, text);
			return;
		}
	}
	/** Removes everything. */
	clear(): void {
		this.store.clear();
	}
}

export const storage = new Storage();
