import { guard } from "../../../engine";
import type { GameEvents } from "./GameEvents";

type Callback<Values extends unknown[]> = (...values: Values) => void;

interface Entry {
	callback: Callback<never>;
	owner: unknown;
}

/**
 * The bus by which levels, panel and screens talk without knowing each other. What can be said stands in `GameEvents`.
 * Whoever listens forgets it when he goes, and leaves the others theirs.
 */
export class EventManager<Events extends Record<keyof Events, unknown[]> = GameEvents> {
	// A set shows entries added during a walk and hides removed ones: just what an emit has to do.
	private readonly events = new Map<keyof Events, Set<Entry>>();
	private readonly onceEvents = new Map<keyof Events, Set<Entry>>();

	/** Calls back on every emit; a callback registered twice runs twice. */
	on<Name extends keyof Events>(name: Name, callback: Callback<Events[Name]>, owner?: unknown): void {
		entriesOf(this.events, name).add({ callback, owner });
	}

	/** Calls back on the next emit only, after the lasting listeners. */
	once<Name extends keyof Events>(name: Name, callback: Callback<Events[Name]>, owner?: unknown): void {
		entriesOf(this.onceEvents, name).add({ callback, owner });
	}

	/** Drops a callback: that owner's, or without an owner everybody's. */
	off<Name extends keyof Events>(name: Name, callback: Callback<Events[Name]>, owner?: unknown): void {
		for (const entries of [this.events.get(name), this.onceEvents.get(name)])
			for (const entry of entries ?? [])
				if (entry.callback === callback && (!owner || entry.owner === owner)) entries?.delete(entry);
	}

	/** Drops whatever an owner listens to. */
	forget(owner: object): void {
		for (const entries of [...this.events.values(), ...this.onceEvents.values()])
			for (const entry of entries) if (entry.owner === owner) entries.delete(entry);
	}

	/** Calls the listeners of an event before it returns; an error in one stops no other. */
	emit<Name extends keyof Events>(name: Name, ...values: Events[Name]): void {
		for (const entry of this.events.get(name) ?? []) run(name, entry, values);
		const once = this.onceEvents.get(name);
		for (const entry of once ?? []) {
			once?.delete(entry);
			run(name, entry, values);
		}
	}

	/** Drops every listener of an event, whoever registered it. */
	remove(name: keyof Events): void {
		this.events.get(name)?.clear();
		this.onceEvents.get(name)?.clear();
	}

	/** Drops every listener of every event. */
	removeAll(): void {
		for (const name of [...this.events.keys(), ...this.onceEvents.keys()]) this.remove(name);
	}
}

function entriesOf<Name>(table: Map<Name, Set<Entry>>, name: Name): Set<Entry> {
	let entries = table.get(name);
	if (!entries) table.set(name, (entries = new Set()));
	return entries;
}

function run(name: PropertyKey, entry: Entry, values: unknown[]): void {
	guard(`a listener of "${String(name)}"`, () => entry.callback.apply(entry.owner, values as never));
}
