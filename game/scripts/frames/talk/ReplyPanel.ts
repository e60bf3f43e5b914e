import { Button, type Component, callAll, Label, type Node, stopTweens, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { shakeHead } from "../../toolkit/gestures";
import { MathUtil } from "../../utils/MathUtil";

/** How the panel comes: it grows by a little, so that its buttons stay where they can be hit at once. */
const ENTRANCE = { scale: 0.94, seconds: 0.2 };

/** Automatic play: the seconds until it replies, and how often it looks for the right reply. */
const OWN_PLAY = { least: 3, most: 6, skill: 0.8 };

/** The panel with the reply buttons. Each button's first child is its text. */
export class ReplyPanel {
	/** The last button that was planned in automatic play. */
	private plan = 0;
	/** From one button down to the next one. */
	private readonly step: number;

	constructor(private readonly node: Node | null | undefined) {
		const [first, second] = this.buttons;
		this.step = second ? first.y - second.y : 0;
	}

	private get buttons(): Node[] {
		return this.node?.children.filter((one) => one.get(Button)) ?? [];
	}

	/**
	 * Writes the replies to a question on the buttons, `turn` places further down, and opens them; a button without a reply
	 * isn't shown, and the others move up to it.
	 */
	label(texts: readonly string[], turn = 0): void {
		for (const [i, button] of this.buttons.entries()) {
			const place = i < texts.length ? (i + turn) % texts.length : i;
			button.y = ((texts.length - 1) / 2 - place) * this.step;
			const label = button.children[0]?.get(Label);
			if (label) label.text = texts[i] ?? "";
			button.active = i < texts.length;
		}
		this.open(true);
	}

	/** Puts the panel away while somebody is talking: the whole scene is seen. */
	pause(): void {
		this.label([]);
		this.show(false);
	}

	/** Leaves the buttons where they are, but takes no reply. */
	close(): void {
		this.open(false);
	}

	/** Which reply a button stands for, from 0; -1 if it is none of them. */
	placeOf(button: Node | null): number {
		return this.buttons.indexOf(button as Node);
	}

	/** A button that takes no reply shakes its head. */
	refuse(place: number): void {
		shakeHead(this.buttons[place]);
	}

	private open(isOpen: boolean): void {
		for (const node of this.buttons) {
			const button = node.get(Button);
			if (button) button.interactable = isOpen;
		}
	}

	/** Lets the panel come up, or hides it. */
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

	/** In automatic play: taps a button some seconds later, the right one, if it is told, more often than not. */
	playItself(level: Component, right = -1): void {
		if (!GameApp.dataManager.isAiPlay) return;
		GameApp.eventManager.emit("isStartEvent");
		const { least, most, skill } = OWN_PLAY;
		const plan = ++this.plan;
		level.after(MathUtil.randomNum(least, most), () => {
			const shown = this.node?.active ? this.buttons.filter((button) => button.active) : [];
			if (plan !== this.plan || !shown.length) return;
			const any = shown[Math.floor(Math.random() * shown.length)];
			const button = ((Math.random() < skill && shown[right]) || any).get(Button);
			if (button?.interactable) callAll(button.handlers, { target: button.node });
		});
	}
}
