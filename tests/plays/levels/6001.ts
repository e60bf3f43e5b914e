import { expect } from "vitest";
import { engine } from "../../../engine";
import { GameApp } from "../../../game/scripts";
import type { Play } from "../../support/play";
import { drag, pointOf } from "../../support/touch";

/** Scrolls with the finger at the wall, where nothing can be found. */
async function scrollTo(play: Play, path: string): Promise<void> {
	const lowest = () => pointOf(play.node(path)).y - engine.view.y;
	for (let pulls = 0; lowest() < 200 && pulls < 60; pulls++) {
		const x = engine.view.x + 4;
		const y = engine.view.y + 250;
		drag({ x, y }, { x, y: y + 250 }, { steps: 20 });
		await play.wait(0.5);
	}
}

/** Puts right what is wrong from the first painting to the last; a hint shows the last one first. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	const mistakes = play.node("wrong").children;
	GameApp.eventManager.emit("ShowDTips");
	await play.wait(0.5);
	const last = mistakes[mistakes.length - 1].name;
	expect(play.node(`wrong/${last}`).child("circle"), "a ring round the last one").not.toBeNull();
	await play.tap(`wrong/${last}`);
	drag({ x: engine.view.x + 4, y: 0 }, { x: engine.view.x + 4, y: -8000 }, { steps: 10 });
	await play.wait(1);
	for (const { name } of mistakes.slice(0, -1)) {
		await scrollTo(play, `wrong/${name}`);
		await play.tap(`wrong/${name}`);
		expect(play.node(`correct/${name}`).active, name).toBe(true);
	}
}
