import { guard } from "./log";

// biome-ignore lint/suspicious/noExplicitAny: a listener takes whatever its event carries
export type Listener = (...values: any[]) => void;

interface Entry {
	fn: Listener;
	owner: unknown;
	gone: boolean;
}

/** The listeners of one node, called in order of registration. */
export class Listeners {
	private lists: Map<string, Entry[]> | null = null;

	/** Adds a listener. */
	on(type: string, fn: Listener, owner?: unknown): void {
		this.lists ??= new Map();
		const list = this.lists.get(type);
		if (list) list.push({ fn, owner, gone: false });
		else this.lists.set(type, [{ fn, owner, gone: false }]);
	}

	/** Takes out the listeners that match what is named. */
	off(type: string, fn?: Listener, owner?: unknown): void {
		const list = this.lists?.get(type);
		if (!list) return;
		const left: Entry[] = [];
		for (const entry of list) {
			if ((fn === undefined || entry.fn === fn) && (owner === undefined || entry.owner === owner))
				entry.gone = true;
			else left.push(entry);
		}
		if (left.length) this.lists?.set(type, left);
		else this.lists?.delete(type);
	}

	/** Calls the listeners of an event; one that was taken out meanwhile is left out. */
	emit(type: string, values: unknown[]): void {
		const list = this.lists?.get(type);
		if (!list) return;
		for (const entry of [...list])
			if (!entry.gone) guard(`a listener of "${type}"`, () => entry.fn.apply(entry.owner, values));
	}

	/** Whether anybody listens to one of these events. */
	has(types: readonly string[]): boolean {
		return this.lists !== null && types.some((type) => this.lists?.has(type));
	}
}
