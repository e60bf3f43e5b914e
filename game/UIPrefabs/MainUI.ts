import { Component, type Node, tween } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { offerAdvertPlaces } from "../scripts/screens/advertPlaces";

/** The title screen. */
export class MainUI extends Component {
	override onLoad(): void {
		GameApp.audioManager.playMusic("bgm");
		for (const [i, letter] of (this.node.child("title")?.children ?? []).entries())
			tween(letter)
				.wait(i * 0.15)
				.call(() => this.bob(letter))
				.start();
	}

	override start(): void {
		offerAdvertPlaces(this, "msg_ad2", [this.node.child("play"), 10], [this.node.child("set"), 2]);
	}

	private bob(letter: Node): void {
		tween(letter)
			.forever(tween().by(0.5, { y: 18 }, "quadOut").by(0.5, { y: -18 }, "quadIn").wait(0.8))
			.start();
	}

	clickPlayBtn(): void {
		GameApp.audioManager.playEffect("click");
		if (GameApp.dataManager.collection_on_off) GameApp.uiManager?.showUI("CollectUI");
		else GameApp.uiManager?.showMainUI();
	}

	/** The settings begin without developer mode. */
	clickSetBtn(): void {
		GameApp.audioManager.playEffect("click");
		if (!GameApp.dataManager.isShowWebBtn) GameApp.dataManager.isOpenGM = false;
		GameApp.uiManager?.showPopup("SetPopup");
	}
}
