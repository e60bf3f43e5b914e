import { clock, storage } from "../../../engine";
import { GameApp } from "../app/GameApp";

/** What the player reads when nothing can be kept. */
export const NOT_KEPT = "这里存不下进度，关掉游戏就没了";

/** Keeps the player's data in step with the game in other tabs, and tells him once when the device keeps nothing. */
export function watchStorage(): void {
	storage.onOutsideChange = () => {
		GameApp.dataManager.refresh();
		GameApp.eventManager.emit("updateSelectItem");
	};
	storage.onRefused = () => {
		storage.onRefused = () => {};
		const stop = clock.every(1000, () => {
			const ui = GameApp.uiManager;
			// Nobody reads it while the game is still loading.
			if (!ui || ui.getUI("LoadingUI")) return;
			stop();
			ui.showToast(NOT_KEPT);
		});
	};
}
