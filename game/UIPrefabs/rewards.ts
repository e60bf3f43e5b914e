import { GameApp } from "../scripts/app/GameApp";
import { SignInType } from "../scripts/screens/signDays";

/** Gives the player a reward, at once. */
export function giveReward(type: SignInType, amount: number): void {
	const { dataManager, eventManager } = GameApp;
	if (type === SignInType.TIP) {
		dataManager.getTipRoll();
		dataManager.setTipRoll(dataManager.isTipRoll + amount);
	} else if (type === SignInType.UNLOCKLEVEITES) dataManager.updateLockCount(amount);
	else {
		// Three steps begin a day on which all levels are open, however far the player has come with the videos.
		dataManager.getGroupData();
		for (let i = 0; i < 3; i++) dataManager.updateGroupData();
		eventManager.emit("updateUnlockAll");
		eventManager.emit("updateSelectItem");
	}
}
