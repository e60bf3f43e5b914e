import { holds, type Point } from "../../engine";
import { freeScreen } from "../../game/scripts/toolkit/freeScreen";
import { chance } from "../support/chance";
import type { Play } from "../support/play";
import { drag, pointOf } from "../support/touch";

/** Somewhere in the scene: a thing that is shown, or any place. */
export function somewhere({ level }: Play, random: () => number): Point {
	const scene = freeScreen(0);
	const any = { x: scene.x + random() * scene.width, y: scene.y + random() * scene.height };
	if (random() < 0.2) return any;
	const shown = level.node.descendants().filter((node) => node.inPlay && node.width > 0 && node.width < 700);
	const point = shown.length ? pointOf(shown[Math.floor(random() * shown.length)]) : any;
	return holds(scene, point) ? point : any;
}

/** Goes on dragging things about when the level is lost already, until its result comes. */
export async function fidget(play: Play): Promise<void> {
	const random = chance(play.level.levelConfig.configId);
	await play.until("the decision", () => play.level.isDecided || play.results, 60);
	for (let time = 0; time < 60 && !play.results; time += 0.3) {
		drag(somewhere(play, random), somewhere(play, random), { steps: 3 });
		await play.wait(0.3);
	}
}
