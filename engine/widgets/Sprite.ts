import type { Picture } from "../assets/picture";
import { widget } from "./widget";

/** Which part of a picture is shown: from `start` (0 left, 1 right) over `amount` of its width; negative runs to the left. */
export interface Fill {
	readonly start: number;
	readonly amount: number;
}

/** Shows a picture in its node's rectangle, tinted by the node's colour. */
export class Sprite extends widget({
	/** What is shown. The node takes its size at once, unless that is fixed. */
	picture: null as Picture | null,
	/** Keeps the node's size whatever picture comes. */
	fixedSize: false,
	/** Shows the picture without its colours. */
	gray: false,
	/** Shows a part of the picture's width; null shows all of it. */
	fill: null as Fill | null,
}) {
	/** The amount of `fill` by itself, for tweens. */
	get fillAmount(): number {
		return this.fill?.amount ?? 1;
	}
	set fillAmount(amount: number) {
		this.fill = { start: this.fill?.start ?? 0, amount };
	}

	protected override settingChanged(key: string): void {
		const { picture, node } = this;
		if (key === "picture" && picture && !this.fixedSize) node?.setSize(picture.width, picture.height);
		this.redraw();
	}
}
