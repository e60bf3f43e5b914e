/*
 * Shows a program in a row and pays one ticket for trying it. A click opens the program and notes
 * its id in the data manager; the list's popup later uses that id to find the row and calls its
 * reward method. The state, 0 while the reward is still open, decides which of the two nodes is
 * seen.
 */
import { Component, type Label, type Node, type Sprite } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import type { TryPlayGame } from "../scripts/data/records";
import { hosts } from "../scripts/platform/hosts";
import { shortName, showGameIcon } from "./otherGames";

/** The reward is taken. */
const TAKEN = 2;

/** A program to try. */
export class tryPlayItem extends Component {
	iconSprite!: Sprite;
	nameLabel!: Label;
	/** What trying it gives. */
	rewardNode!: Node;
	/** "奖励已领取" */
	tipsNode!: Node;
	data: TryPlayGame | null = null;
	state = 0;

	initData(data: TryPlayGame | undefined): void {
		this.node.active = data !== undefined;
		if (!data) return;
		this.data = data;
		showGameIcon(this.iconSprite, data);
		this.nameLabel.text = shortName(data.gameName);
		this.showState(GameApp.dataManager.getTryPlayData(data.gameElect));
	}

	private showState(state: number): void {
		this.state = state;
		this.rewardNode.active = state === 0;
		this.tipsNode.active = state !== 0;
	}

	/** "试玩" */
	clickBtn(): void {
		const { data } = this;
		if (!data) return;
		hosts.openProgram(data.gameElect, data.gamePath, (isOpen) => {
			// A program that didn't open leaves no trial noted, so nothing can be paid for it.
			if (!isOpen) return;
			GameApp.dataManager.tryGameId = data.gameElect;
			GameApp.dataManager.hideAppType = "shiwan";
		});
	}

	tryPlayReward(): void {
		const { dataManager, uiManager } = GameApp;
		// Keeps a row from paying twice.
		if (this.state === TAKEN) return;
		dataManager.updateTryPlayData(dataManager.tryGameId, TAKEN);
		dataManager.updateLockCount(1);
		uiManager?.showToast("恭喜获得免费解锁+1");
		// Cleared only now, since the id was needed above as the key of the stored state.
		dataManager.tryGameId = "";
		dataManager.hideAppType = "";
		this.showState(TAKEN);
	}
}
