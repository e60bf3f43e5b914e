import type { Component } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";
import { PlatformManager } from "../platform/PlatformManager";

/** Opens a level and hands it its record; `before` runs between the two, and `begun` when the level has taken it. */
export function openLevel(config: LevelConfig, before?: () => void, begun?: () => void): void {
	const name = `Level${config.configId}`;
	GameApp.uiManager?.showLevelUI(name, (node) => {
		before?.();
		(node.get(name) as (Component & { init(config: LevelConfig): void }) | null)?.init(config);
		begun?.();
		reportLevel(config, "进入游戏");
	});
}

/** Opens a level anew, as after a loss. */
export function restartLevel(config: LevelConfig): void {
	reportLevel(config, "重新开始");
	openLevel(config);
}

/** Reports what has become of a level. */
export function reportLevel(config: LevelConfig, state: string): void {
	PlatformManager.getInstance().reportAnalytics("level", config.levelName, state);
}
