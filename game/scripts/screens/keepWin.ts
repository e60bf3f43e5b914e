import { GameApp } from "../app/GameApp";
import { LevelState } from "../data/records";
import type { LevelConfig } from "../data/tables";
import { setMoreGameState } from "./moreGameStates";

/**
 * Records a win: the level is passed, and the next one is open. Nothing is recorded of a level that plays itself again, nor
 * while every result is forced to be a loss.
 */
export function keepWin({ configId, group, isAi }: LevelConfig): void {
	const { dataManager } = GameApp;
	if (dataManager.isSettlement === 1 || (dataManager.isAiPlay && Number(isAi) === 1)) return;
	if (group === dataManager.moreLevelGroup) {
		setMoreGameState(configId, LevelState.passed);
		return;
	}
	dataManager.upadteLevelData(configId, LevelState.passed);
	const next = dataManager.getNextLevelConfig(configId);
	if (next) dataManager.upadteLevelData(next.configId, LevelState.unlocked);
}
