import { type Node, tween } from "../../../engine";
import { Popup } from "./Popup";

/** Shows how to keep the game on the phone's desktop. */
export class WXAddShortcut extends Popup {
	img!: Node;

	override onEnable(): void {
		this.img.scaleX = 0;
		tween(this.img).to(0.15, { scaleX: 1 }).start();
	}

	hideAddShortcutBtnNode(): void {
		tween(this.img)
			.to(0.15, { scaleX: 0 })
			.call(() => this.close())
			.start();
	}
}
