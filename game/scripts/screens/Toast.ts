import { Component, type Label, tween } from "../../../engine";

/** Seconds that it stands for each of its letters; at least a second. */
const READING = 0.2;

/** A short message that rises and fades. */
export class Toast extends Component {
	msglab: Label | null = null;

	show(text: string, onFaded?: () => void): void {
		if (this.msglab) this.msglab.text = text;
		tween(this.node)
			.wait(Math.max(1, text.length * READING))
			.together(tween().by(0.5, { y: 150 }), tween().to(0.5, { opacity: 0 }))
			.call(() => onFaded?.())
			.start();
	}

	/** Makes room for the next one. */
	moveUp(): void {
		tween(this.node).by(0.1, { y: this.node.height }).start();
	}
}
