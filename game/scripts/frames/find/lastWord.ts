import { AudioSource, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { CloseUp } from "../../toolkit/CloseUp";
import type { LevelBase } from "../shared/LevelBase";

/** Seconds in which what was found gives way, until somebody speaks then, and until the result may come. */
const [COMES, SPEAKS, LASTS] = [0.4, 1.1, 4];

/**
 * Lets somebody have the last word. Where the level has a hidden scene "afterwards", it comes out before, after a pause of so
 * many seconds, in the place of the nodes that are named. Gives the seconds that the result has to wait; none if nobody speaks.
 */
export function lastWord(level: LevelBase, pause = 0, ...covers: readonly string[]): number {
	const nodes = level.node.descendants();
	const word = nodes.find(({ name }) => name === "last word");
	if (!word) return 0;
	const speak = () => {
		word.active = true;
		GameApp.audioManager.speak(word.get(AudioSource)?.clip, null, level);
	};
	const scene = nodes.find(({ name }) => name === "afterwards");
	if (!scene) speak();
	else {
		level.after(pause, () => {
			for (const one of nodes)
				if (covers.includes(one.name)) tween(one).to(COMES, { opacity: 0 }).set({ active: false }).start();
			scene.active = true;
			scene.opacity = 0;
			tween(scene).wait(COMES).to(COMES, { opacity: 255 }).start();
			scene.get(CloseUp)?.begin(
				() => scene.opacity === 255,
				() => true,
				!level.fillsScreen,
			);
		});
		level.after(pause + SPEAKS, speak);
	}
	return (scene ? pause : 0) + LASTS;
}
