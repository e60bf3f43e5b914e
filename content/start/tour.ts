import { engine } from "../../engine";
import { GameApp } from "../../game/scripts";
import { openLevel } from "../../game/scripts/screens/openLevel";
import { seconds } from "./firstScreen";

/** What `tour` says in the console after each level, for whoever measures. */
const TOLD = "toured";

/** So long a player looks at the level select before he has chosen one. Meanwhile comes what every level needs. */
const CHOICE = 3;

/**
 * Opens every level, one after the other and round again, so many in all, and tells how long each took to show. Ends
 * in the level select.
 */
export async function tour(count: number): Promise<void> {
	await seconds(CHOICE);
	const levels = GameApp.dataManager.getLevelConfigByType();
	for (let i = 0; i < count; i++) {
		const level = levels[i % levels.length];
		const start = performance.now();
		openLevel(level);
		await drawn(`Level${level.configId}`);
		console.info(TOLD, level.configId, Math.round(performance.now() - start));
		for (let rest = 0; rest < 20; rest++) await frame();
	}
	GameApp.uiManager?.showMainUI();
	for (let rest = 0; rest < 20; rest++) await frame();
}

/** Resolves when the first frame with that level has been drawn. */
async function drawn(name: string): Promise<void> {
	while (GameApp.uiManager?.getCurUI()?.name !== name) await frame();
}

function frame(): Promise<void> {
	return new Promise((done) => {
		const stop = engine.during("afterDraw", () => {
			stop();
			done();
		});
	});
}
