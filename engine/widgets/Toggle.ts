import { Component } from "../core/component";
import type { Node } from "../core/node";
import { callAll } from "../scene/handler";
import { Button } from "./Button";

/** A button that is on or off. In a group, switching one on switches the others off. Its handlers get the toggle. */
export class Toggle extends Button {
	static override readonly settings: readonly string[] = [...super.settings, "mark", "checked"];

	#mark: Node | null = null;
	#checked = false;

	/** Shown while the toggle is on. */
	get mark(): Node | null {
		return this.#mark;
	}
	set mark(node: Node | null) {
		this.#mark = node;
		if (node) node.active = this.#checked;
	}

	/** Whether the toggle is on. Writing it leaves the others of its group alone. */
	get checked(): boolean {
		return this.#checked;
	}
	set checked(value: boolean) {
		this.#checked = value;
		if (this.#mark) this.#mark.active = value;
	}

	protected override clicked(): void {
		const group = groupOf(this.node);
		if (group && this.#checked) return;
		for (const other of group?.toggles() ?? []) if (other !== this) other.checked = false;
		this.checked = !this.#checked;
		callAll(this.handlers, this);
		this.node.emit("click", this);
	}
}

/** Makes the toggles beneath its node exclude each other. */
export class ToggleGroup extends Component {
	/** All toggles of the group. */
	toggles(): Toggle[] {
		return this.node.descendants().flatMap((node) => node.getAll(Toggle));
	}
}

function groupOf(node: Node): ToggleGroup | null {
	for (let up = node.parent; up; up = up.parent) {
		const group = up.get(ToggleGroup);
		if (group) return group;
	}
	return null;
}
