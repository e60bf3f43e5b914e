import type { Sprite } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { HintButton } from "./HintButton";
import { Popup } from "./Popup";

/** Shows the picture that answers the current step. */
export class TipPopupF extends Popup {
	daanSprite!: Sprite;

	init(panel: HintButton): void {
		const level = panel.uiScript;
		GameApp.assetsManager.loadSpriteFrame2(
			level.node.name,
			`answer/daan${level.stepIndex ?? 0}`,
			(picture) => {
				if (picture && this.daanSprite.valid) this.daanSprite.picture = picture;
			},
		);
	}

	override clickCloseBtn(): void {
		GameApp.eventManager.emit("resumeLevel");
		super.clickCloseBtn();
	}
}
