import { tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { LevelBase } from "../shared/LevelBase";

/** Seconds in which what was found gives way, until somebody speaks, and until the result may come. */
const [COMES, SPEAKS, LASTS] = [0.4, 0.7, 4];

/**
 * Lets the level's hidden scene "encore" come out after so many seconds, in the place of the nodes that are named: people
 * who have the last word. Gives the seconds that the result has to wait; none in a level without such a scene.
 */
export function encore(level: LevelBase, pause: number, ...covers: readonly string[]): number {
	const nodes = level.node.descendants();
	const scene = nodes.find(({ name }) => name === "encore");
	if (!scene) return 0;
	level.after(pause, () => {
		for (const one of nodes)
			if (covers.includes(one.name)) tween(one).to(COMES, { opacity: 0 }).set({ active: false }).start();
		scene.active = true;
		scene.opacity = 0;
		tween(scene).wait(COMES).to(COMES, { opacity: 255 }).start();
	});
	level.after(pause + COMES + SPEAKS, () => {
		for (const bubble of scene.child("duihua")?.children ?? []) bubble.active = true;
		GameApp.audioManager.speak(`encore_${level.levelConfig.configId}`, level);
	});
	return pause + LASTS;
}
