import type { Node } from "../core/node";
import { callAll, type Handler } from "../scene/handler";
import type { TouchEvent } from "../touch/TouchEvent";
import { widget } from "./widget";

/** A handle that the finger moves along its node, from the left or bottom end (0) to the other one (1). */
export class Slider extends widget({
	vertical: false,
	/** The node that is moved, a child of the slider's. */
	handle: null as Node | null,
	/** 0 to 1. */
	value: 0,
}) {
	static override readonly settings: readonly string[] = [...super.settings, "handlers"];

	/** Called with the slider when the finger has moved the handle. */
	handlers: Handler[] = [];

	/** How far the finger is from the handle's place: it never jumps to the finger. */
	#grip = 0;

	override onEnable(): void {
		this.node.on("touchstart", this.grip, this);
		this.node.on("touchmove", this.slide, this);
		// A handle that sticks out at an end can be taken there, too: its touches rise to the slider.
		this.handle?.on("touchstart", () => {}, this);
		this.placeHandle();
	}

	override onDisable(): void {
		this.node.off("touchstart", this.grip, this);
		this.node.off("touchmove", this.slide, this);
		this.handle?.off("touchstart", undefined, this);
	}

	protected override settingChanged(): void {
		if (this.node) this.placeHandle();
	}

	private grip(event: TouchEvent): void {
		this.#grip = this.fractionAt(event) - this.value;
	}

	private slide(event: TouchEvent): void {
		const value = Math.max(0, Math.min(1, this.fractionAt(event) - this.#grip));
		if (value === this.value) return;
		this.value = value;
		callAll(this.handlers, this);
	}

	private fractionAt({ location }: TouchEvent): number {
		const { x, y } = this.node.toLocal(location);
		return this.vertical ? y / this.node.height : x / this.node.width;
	}

	private placeHandle(): void {
		const { node, handle, value } = this;
		if (!handle) return;
		if (this.vertical) handle.y = (value - node.anchorY) * node.height;
		else handle.x = (value - node.anchorX) * node.width;
	}
}
