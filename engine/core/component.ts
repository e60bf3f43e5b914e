import { CHANGE } from "./changes";
import type { Node } from "./node";
import { timers } from "./timers";

/** A class of components, as scenes and look-ups name it. */
export type ComponentClass<C extends Component = Component> = new () => C;

/**
 * A piece of behaviour on a node. The hooks are optional:
 * `onLoad` once, the first time the node is active in the scene; `onEnable` each time it comes into play;
 * `start` before the first `update`; `updateLate` in each frame when all else has moved, for what goes along with others;
 * `onDisable` when it goes out of play; `onDestroy` at the end.
 */
export abstract class Component {
	/** The node that carries the component; it stays readable after the end. */
	node!: Node;
	/** False once the component or its node is destroyed. */
	valid = true;
	/** The keys that the scene has set: what a copy takes along. */
	sceneKeys: string[] = [];

	/** Bookkeeping of the life cycle; not for scripts. */
	life = { loaded: false, on: false, started: false };

	#enabled = true;

	onLoad?(): void;
	onEnable?(): void;
	start?(): void;
	update?(dt: number): void;
	updateLate?(): void;
	onDisable?(): void;
	onDestroy?(): void;

	/** The component's own switch; its node's is `node.active`. */
	get enabled(): boolean {
		return this.#enabled;
	}

	set enabled(value: boolean) {
		if (value === this.#enabled) return;
		this.#enabled = value;
		this.node?.componentSwitched(this);
	}

	/** Calls once after so many seconds; 0 means the next frame. Ends when the component goes out of play. */
	after(seconds: number, fn: () => void): void {
		if (this.valid) timers.add({ owner: this, fn, interval: seconds, first: seconds, calls: 1 });
	}

	/** Calls again and again; `repeat` R makes R + 1 calls; the first comes after `first` seconds (one interval). */
	every(seconds: number, fn: () => void, repeat = Number.POSITIVE_INFINITY, first = seconds): void {
		if (this.valid) timers.add({ owner: this, fn, interval: seconds, first, calls: repeat + 1 });
	}

	/** Forgets every timer of this component that calls this function. */
	cancel(fn: () => void): void {
		timers.cancel(this, fn);
	}

	/** Forgets all timers of this component; those that a service keeps for it run on. */
	cancelAll(): void {
		timers.cancelAll(this);
	}

	/** Tells the painter that what this component shows has changed. */
	protected redraw(): void {
		this.node?.changed(CHANGE.content);
	}
}

// They keep no class: a level that was left takes its own along.
const byName = new Map<string, WeakRef<ComponentClass>>();
const names = new WeakMap<WeakKey, string>();

/** Makes classes known by text: `registerComponents({ Level1001 })`. */
export function registerComponents(classes: Readonly<Record<string, unknown>>): void {
	for (const [name, type] of Object.entries(classes)) {
		if (typeof type !== "function" || !(type.prototype instanceof Component)) continue;
		byName.set(name, new WeakRef(type as unknown as ComponentClass));
		names.set(type, name);
	}
}

/** The class registered under a text, or none. */
export function componentClass(name: string): ComponentClass | undefined {
	return byName.get(name)?.deref();
}

/** The text that a class is registered under, for messages and look-ups. */
export function componentName(type: unknown): string {
	return names.get(type as WeakKey) ?? (type as { name?: string }).name ?? "component";
}
