import { storage, type TextStore } from "../storage";

/** The browser's storage. What it refuses is kept in memory, so the game goes on, and is offered to it again. */
class BrowserStore implements TextStore {
	/** Texts that could not be written, and null for those that could not be removed. */
	private readonly refused = new Map<string, string | null>();

	getItem(key: string): string | null {
		const kept = this.refused.get(key);
		return kept !== undefined ? kept : (this.use((store) => store.getItem(key)) ?? null);
	}

	setItem(key: string, value: string): void {
		this.refused.set(key, value);
		this.write();
		if (this.refused.has(key)) storage.onRefused();
	}

	removeItem(key: string): void {
		this.refused.set(key, null);
		this.write();
	}

	clear(): void {
		this.refused.clear();
		this.use((store) => store.clear());
	}

	/** Writes whatever has not been taken yet: there may be room now. */
	write(): void {
		for (const [key, value] of this.refused) {
			const done = this.use((store) => {
				if (value === null) store.removeItem(key);
				else store.setItem(key, value);
				return true;
			});
			if (done) this.refused.delete(key);
		}
	}

	/** Another tab has been able to write: its text is the newer one. */
	forget(key: string | null): void {
		if (key !== null) this.refused.delete(key);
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
	const store = new BrowserStore();
	storage.store = store;
	addEventListener("storage", ({ key }) => {
		store.forget(key);
		storage.onOutsideChange();
	});
	document.addEventListener("visibilitychange", () => {
		store.write();
		// A page that was asleep may have missed what happened.
		if (!document.hidden) storage.onOutsideChange();
	});
}
