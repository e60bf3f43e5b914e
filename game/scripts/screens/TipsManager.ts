import { Component, clock, type Label, type Sprite, tween } from "../../../engine";

/** Shows a text for a while, and then hides itself. */
export class TipsManager extends Component {
	tipsTalk: Label | null = null;
	BackSprite: Sprite | null = null;

	init(text: string, seconds: number, onDone?: () => void): void {
		if (this.BackSprite) tween(this.BackSprite.node).to(0.5, { opacity: 255 }).start();
		if (this.tipsTalk) this.tipsTalk.text = text;
		clock.after(seconds * 1000, () => {
			if (!this.valid) return;
			onDone?.();
			this.node.active = false;
		});
	}
}
