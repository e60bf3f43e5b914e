import { type Component, type ComponentClass, componentName } from "../core/component";
import { guard, report } from "../core/log";
import type { Node } from "../core/node";

/** A call that a scene has wired: a method of a component on a node, with a text of its own. */
export class Handler {
	constructor(
		readonly node: Node,
		readonly component: ComponentClass | string,
		readonly method: string,
		/** Handed over after the caller's values when it is not empty. */
		readonly data = "",
	) {}

	/** Calls the method with the caller's values and, when there is one, the data text. */
	call(...values: unknown[]): void {
		if (!this.node.valid) return;
		const target = this.node.get(this.component as string) as (Component & Record<string, unknown>) | null;
		const method = target?.[this.method];
		if (!target || typeof method !== "function") {
			const name = typeof this.component === "string" ? this.component : componentName(this.component);
			report(`no method "${this.method}" of ${name} on node "${pathOf(this.node)}"`);
			return;
		}
		const all = this.data === "" ? values : [...values, this.data];
		guard(`${this.method} on "${this.node.name}"`, () => method.apply(target, all));
	}
}

/** Makes wired calls in their order. A scene that names a node in vain leaves a gap in the list. */
export function callAll(handlers: readonly (Handler | null)[], ...values: unknown[]): void {
	for (const handler of [...handlers]) handler?.call(...values);
}

function pathOf({ parent, name }: Node): string {
	return parent?.parent ? `${pathOf(parent)}/${name}` : name;
}
