/*
 * Shows the first program of the list as a shaking icon and opens it on a click. The list is read
 * at the start and again on each "otherGames" event, and the node hides itself while the list is
 * empty or the host isn't WeChat.
 */
import { Component, type Label, type Sprite } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import type { TryPlayGame } from "../scripts/data/records";
import { hosts } from "../scripts/platform/hosts";
import { PlatformJudge } from "../scripts/platform/PlatformJudge";
import { TweenUtil } from "../scripts/utils/TweenUtil";
import { shortName, showGameIcon } from "./otherGames";

/** Leads to another program on WeChat, without a reward. */
export class tryPlayIcon extends Component {
	iconSprite!: Sprite;
	nameLabel!: Label;
	data: TryPlayGame | null = null;

	override start(): void {
		GameApp.eventManager.on("otherGames", this.showFirst, this);
		this.showFirst();
	}

	/**
	 * The listener must outlast a hidden node, because the event is what brings the node back; so
	 * it goes here and not when the node is disabled.
	 */
	override onDestroy(): void {
		GameApp.eventManager.forget(this);
	}

	/** The list may come later than the screen. */
	private showFirst(): void {
		const game = GameApp.dataManager.wonderfulGameArray[0];
		const [icon, name] = [this.iconSprite.node, this.nameLabel.node];
		// Both stay hidden until the picture has come, so no name stands under an empty place.
		icon.active = false;
		name.active = false;
		this.node.active = game !== undefined && PlatformJudge.isWX;
		if (!this.node.active) return;
		this.data = game;
		showGameIcon(this.iconSprite, game, () => {
			icon.active = true;
			name.active = true;
			this.nameLabel.text = shortName(game.gameName);
		});
		TweenUtil.shakeAction(0, 10, 0.5).on(this.node).start();
	}

	clickBtn(): void {
		if (this.data) hosts.openProgram(this.data.gameElect, this.data.gamePath);
	}
}
