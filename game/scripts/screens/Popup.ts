import { Component, type Node, tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { TweenUtil } from "../utils/TweenUtil";

/** What all popups share: they come in with a short bounce, click, and close themselves by their name. */
export abstract class Popup extends Component {
	override onLoad(): void {
		this.bounceIn(this.node.child("pop_bd"));
	}

	protected get closeBtn(): Node | null {
		return this.node.find("pop_bd/closeBtn");
	}

	protected bounceIn(panel: Node | null): void {
		if (!panel) return;
		panel.scale = 0.7;
		tween(panel).to(0.12, { scale: 1.05 }, "quadOut").to(0.08, { scale: 1 }).start();
	}

	/** The close button. */
	clickCloseBtn(): void {
		this.click();
		this.close();
	}

	protected click(): void {
		GameApp.audioManager.playEffect("click");
	}

	protected close(): void {
		GameApp.uiManager?.clearPopup(this.node.name);
	}

	/** Draws the eye to a button for as long as it is there. */
	protected shakeForever(node: Node | null): void {
		if (node) TweenUtil.shakeAction(0, 10, 0.5).on(node).start();
	}
}
