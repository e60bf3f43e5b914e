import { instantiate, type Node, type NodeSpec } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { Popup } from "../scripts/screens/Popup";
import { tryPlayItem } from "./tryPlayItem";

/** Other programs that give a ticket to those who try them for half a minute. */
export class TryPlayPopup extends Popup {
	propPrefab!: NodeSpec;
	/** Holds the rows. */
	layout!: Node;

	override start(): void {
		GameApp.eventManager.on("tryPlayReward", this.tryPlayReward, this);
		this.showUI();
	}

	override onDisable(): void {
		GameApp.eventManager.forget(this);
	}

	showUI(): void {
		const games = GameApp.dataManager.wonderfulGameArray;
		const add = (i: number) => {
			const row = instantiate(this.propPrefab);
			this.layout.addChild(row);
			row.get(tryPlayItem)?.initData(games[i]);
		};
		GameApp.uiManager?.loadByFrames(this, games.length, add, () => {});
	}

	/** The player is back from a program that was tried for long enough. */
	tryPlayReward(): void {
		const { tryGameId } = GameApp.dataManager;
		const rows = this.layout.children.map((node) => node.get(tryPlayItem));
		rows.find((row) => row?.data?.gameElect === tryGameId)?.tryPlayReward();
	}
}
