import { storage, type TextStore } from "../storage";

/** The browser's storage. What it refuses is kept in memory, so the game goes on. */
class BrowserStore implements TextStore {
	/** Texts that could not be written, and null for those that could not be removed. */
	private readonly refused = new Map<string, string | null>();

	getItem(key: string): string | null {
		const kept = this.refused.get(key);
		return kept !== undefined ? kept : (this.use((store) => store.getItem(key)) ?? null);
	}

	setItem(key: string, value: string): void {
		const done = this.use((store) => {
			store.setItem(key, value);
			return true;
		});
		if (done) this.refused.delete(key);
		else this.refused.set(key, value);
	}

	removeItem(key: string): void {
		const done = this.use((store) => {
			store.removeItem(key);
			return true;
		});
		if (done) this.refused.delete(key);
		else this.refused.set(key, null);
	}

	clear(): void {
		this.refused.clear();
		this.use((store) => store.clear());
	}

	/** The storage may be forbidden or full: then every access fails, the first one too. */
	private use<T>(fn: (store: globalThis.Storage) => T): T | undefined {
		try {
			return fn(localStorage);
		} catch {
			return undefined;
		}
	}
}

/** Keeps the player's texts in the browser from now on. */
export function useBrowserStorage(): void {
	storage.store = new BrowserStore();
}
