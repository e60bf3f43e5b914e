import { GameApp } from "../app/GameApp";
import { LevelState } from "../data/records";
import type { LevelConfig } from "../data/tables";
import { setMoreGameState } from "./moreGameStates";

/** Records a win: the level is passed, and the next one is open. */
export function keepWin({ configId, group }: LevelConfig): void {
	const { dataManager } = GameApp;
	if (group === dataManager.moreLevelGroup) {
		setMoreGameState(configId, LevelState.passed);
		return;
	}
	dataManager.upadteLevelData(configId, LevelState.passed);
	const next = dataManager.getNextLevelConfig(configId);
	if (next) dataManager.upadteLevelData(next.configId, LevelState.unlocked);
}
