import { callAll, type Handler } from "../scene/handler";
import { Blocker } from "../touch/Blocker";
import type { Label } from "./Label";

/** A line of text that the player types. The page lays a field of its own over it while it is shown. */
export class EditBox extends Blocker {
	static readonly settings: readonly string[] = [
		"label",
		"placeholder",
		"text",
		"changeHandlers",
		"returnHandlers",
		"endHandlers",
	];

	/** Called with the box after each change by the player. */
	changeHandlers: Handler[] = [];
	/** Called with the box when the player presses return. */
	returnHandlers: Handler[] = [];
	/** Called with the box when the player leaves it. */
	endHandlers: Handler[] = [];

	#text = "";
	#placeholder = "";
	#label: Label | null = null;

	/** What the player has typed. Writing it calls no handler. */
	get text(): string {
		return this.#text;
	}
	set text(value: string) {
		this.#text = value;
		this.show();
	}

	/** What stands there while the box is empty. */
	get placeholder(): string {
		return this.#placeholder;
	}
	set placeholder(value: string) {
		this.#placeholder = value;
		this.show();
	}

	/** Shows the text. */
	get label(): Label | null {
		return this.#label;
	}
	set label(value: Label | null) {
		this.#label = value;
		this.show();
	}

	/** The player has typed: the whole new text. */
	type(text: string): void {
		this.text = text;
		callAll(this.changeHandlers, this);
	}

	/** The player has pressed return. */
	pressReturn(): void {
		callAll(this.returnHandlers, this);
	}

	/** The player has left the box. */
	leave(): void {
		callAll(this.endHandlers, this);
	}

	private show(): void {
		if (this.#label) {
			this.#label.text = this.#text || this.#placeholder;
			this.#label.node.opacity = this.#text ? 255 : 140;
		}
		this.redraw();
	}
}
