import { Button, Label, type Node, stopTweens, tween } from "../../../engine";

/** How the panel comes: it grows by a little, so that its buttons stay where they can be hit at once. */
const ENTRANCE = { scale: 0.94, seconds: 0.2 };

/** The panel with the reply buttons. Each button's first child is its text. */
export class ReplyPanel {
	constructor(private readonly node: Node | null | undefined) {}

	/** Writes the replies on the buttons, and opens them; a button without a reply isn't shown. */
	label(texts: readonly string[]): void {
		for (const [i, button] of (this.node?.children ?? []).entries()) {
			const label = button.children[0]?.get(Label);
			if (label) label.text = texts[i] ?? "";
			button.active = i < texts.length;
		}
		this.open(true);
	}

	/** Leaves the buttons where they are, but takes no reply. */
	close(): void {
		this.open(false);
	}

	private open(isOpen: boolean): void {
		for (const node of this.node?.children ?? []) {
			const button = node.get(Button);
			if (button) button.interactable = isOpen;
		}
	}

	show(shown = true): void {
		const { node } = this;
		if (!node || node.active === shown) return;
		node.active = shown;
		stopTweens(node);
		if (!shown) return;
		node.opacity = 0;
		node.scale = ENTRANCE.scale;
		tween(node).to(ENTRANCE.seconds, { opacity: 255, scale: 1 }).start();
	}
}
