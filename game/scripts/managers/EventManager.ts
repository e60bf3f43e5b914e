import { guard } from "../../../engine";

// biome-ignore lint/suspicious/noExplicitAny: a listener takes whatever its event carries
export type EventCallback = (...values: any[]) => void;

interface Entry {
	callback: EventCallback;
	owner: unknown;
}

/** The bus by which levels, panel and screens talk without knowing each other. */
export class EventManager {
	// A set shows entries added during a walk and hides removed ones: just what an emit has to do.
	private readonly events = new Map<string, Set<Entry>>();
	private readonly onceEvents = new Map<string, Set<Entry>>();

	/** Calls back on every emit; a callback registered twice runs twice. */
	on(name: string, callback: EventCallback, owner?: unknown): void {
		entriesOf(this.events, name).add({ callback, owner });
	}

	/** Calls back on the next emit only, after the lasting listeners. */
	once(name: string, callback: EventCallback, owner?: unknown): void {
		entriesOf(this.onceEvents, name).add({ callback, owner });
	}

	/** Drops a callback: that owner's, or without an owner everybody's. */
	off(name: string, callback: EventCallback, owner?: unknown): void {
		for (const entries of [this.events.get(name), this.onceEvents.get(name)])
			for (const entry of entries ?? [])
				if (entry.callback === callback && (!owner || entry.owner === owner)) entries?.delete(entry);
	}

	/** Calls the listeners of an event before it returns; an error in one stops no other. */
	emit(name: string, ...values: unknown[]): void {
		for (const entry of this.events.get(name) ?? []) run(name, entry, values);
		const once = this.onceEvents.get(name);
		for (const entry of once ?? []) {
			once?.delete(entry);
			run(name, entry, values);
		}
	}

	/** Drops every listener of an event, whoever registered it. */
	remove(name: string): void {
		this.events.get(name)?.clear();
		this.onceEvents.get(name)?.clear();
	}

	/** Drops every listener of every event. */
	removeAll(): void {
		for (const name of [...this.events.keys(), ...this.onceEvents.keys()]) this.remove(name);
	}
}

function entriesOf(table: Map<string, Set<Entry>>, name: string): Set<Entry> {
	let entries = table.get(name);
	if (!entries) table.set(name, (entries = new Set()));
	return entries;
}

function run(name: string, entry: Entry, values: unknown[]): void {
	guard(`a listener of "${name}"`, () => entry.callback.apply(entry.owner, values));
}
