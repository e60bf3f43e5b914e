/*
 * Makes `records.open` keep its records in IndexedDB, loading `idb` only when called.
 */
import { records } from "../records";

/** Keeps records in the browser's database from now on. */
export function useBrowserRecords(): void {
	records.open = async (name, list) => {
		const { openDB } = await import("idb");
		const database = await openDB(name, 1, {
			// Runs only for a new database: a second list under the same name would lack its
			// store.
			upgrade: (fresh) => void fresh.createObjectStore(list, { keyPath: "id", autoIncrement: true }),
		});
		return {
			add: async (record) => Number(await database.add(list, record)),
			clear: () => database.clear(list),
		};
	};
}
