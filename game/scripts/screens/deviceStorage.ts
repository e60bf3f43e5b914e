import { clock, storage } from "../../../engine";
import { GameApp } from "../app/GameApp";

/** What the player reads when nothing can be kept, and when what was kept can't be read. */
const NOT_KEPT = "这里存不下进度，关掉游戏就没了";
const NOT_READ = "以前的进度读不出来，只好从头开始";

/** Keeps the player's data in step with the game in other tabs, and tells him once when the device fails him. */
export function watchStorage(): void {
	storage.onOutsideChange = () => {
		GameApp.dataManager.refresh();
		GameApp.eventManager.emit("updateSelectItem");
	};
	storage.onRefused = () => {
		storage.onRefused = () => {};
		tell(NOT_KEPT);
	};
	GameApp.dataManager.onUnreadable = () => tell(NOT_READ);
}

/** Nobody reads anything while the game is still loading. */
function tell(text: string): void {
	const stop = clock.every(1000, () => {
		const ui = GameApp.uiManager;
		if (!ui || ui.getUI("LoadingUI")) return;
		stop();
		ui.showToast(text);
	});
}
