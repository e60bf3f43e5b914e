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

	on(type: string, fn: Listener, owner?: unknown): void {
		this.lists ??= new Map();
		const list = this.lists.get(type);
		if (list) list.push({ fn, owner, gone: false });
		else this.lists.set(type, [{ fn, owner, gone: false }]);
	}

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

	emit(type: string, values: unknown[]): void {
		const list = this.lists?.get(type);
		if (!list) return;
		for (const entry of [...list])
			if (!entry.gone) guard(`a listener of "${type}"`, () => entry.fn.apply(entry.owner, values));
	}

	has(types: readonly string[]): boolean {
		return this.lists !== null && types.some((type) => this.lists?.has(type));
	}
}
