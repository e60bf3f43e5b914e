import { callAll, type Handler } from "../scene/handler";
import { Blocker } from "../touch/Blocker";
import type { TouchEvent } from "../touch/TouchEvent";

const TOUCHES = {
	touchstart: "pressed",
	touchmove: "moved",
	touchend: "released",
	touchcancel: "letGo",
} as const;

/** How a button looks that cannot be pressed. */
const FADED = 0.5;

/** Pressed and released inside, it calls its handlers; then its node says "click", with the button. */
export class Button extends Blocker {
	static readonly settings: readonly string[] = ["handlers", "interactable", "pressScale"];

	/** Called with an event whose `target` is the button's node. */
	handlers: Handler[] = [];
	/** How much smaller the button looks under a finger. */
	pressScale = 0.92;

	#interactable = true;
	#held = false;

	/** Whether it can be pressed. It keeps its touches in any case. */
	get interactable(): boolean {
		return this.#interactable;
	}
	set interactable(value: boolean) {
		this.#interactable = value;
		if (this.node) this.node.shownOpacity = value ? 1 : FADED;
	}

	override onEnable(): void {
		super.onEnable();
		for (const [type, method] of Object.entries(TOUCHES)) this.node.on(type, this[method], this);
	}

	override onDisable(): void {
		super.onDisable();
		for (const [type, method] of Object.entries(TOUCHES)) this.node.off(type, this[method], this);
		this.letGo();
	}

	/** What a click does. */
	protected clicked(event: TouchEvent): void {
		callAll(this.handlers, event);
		this.node.emit("click", this);
	}

	private pressed(): void {
		this.#held = this.#interactable;
		this.look(this.#held);
	}

	private moved(event: TouchEvent): void {
		if (this.#held) this.look(this.node.holdsPoint(event.location));
	}

	private released(event: TouchEvent): void {
		const clicks = this.#held && this.#interactable;
		this.letGo();
		if (clicks) this.clicked(event);
	}

	private letGo(): void {
		this.#held = false;
		this.look(false);
	}

	private look(pressed: boolean): void {
		this.node.shownScale = pressed ? this.pressScale : 1;
	}
}
