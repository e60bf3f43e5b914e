import { afterEach, expect, test } from "vitest";
import { audio, Label } from "../../engine";
import { GameApp } from "../../game/scripts";
import type { LevelBase } from "../../game/scripts/frames/shared/LevelBase";
import { layer } from "../../game/scripts/screens/layer";
import { PausePopup } from "../../game/scripts/screens/PausePopup";
import { popup } from "../support/game";
import { levelOf, Play } from "../support/play";

let play: Play;

afterEach(() => play.close());

async function pause(): Promise<PausePopup> {
	play.level.layerScript?.clickBackBtn();
	await play.until("the pause popup", () => popup("PausePopup"));
	await play.wait(0.1);
	return popup("PausePopup")?.get(PausePopup) as PausePopup;
}

/** All that can be seen of the level. */
const scene = () =>
	play.level.node
		.descendants()
		.filter(({ inPlay }) => inPlay)
		.map((one) => [one.name, one.x, one.y, one.angle, one.scaleX, one.opacity, one.get(Label)?.text]);

test.each([
	[4255, "things fall"],
	[4189, "somebody comes to the window now and then"],
	[9011, "a way out is closing"],
	[9013, "a dragon crawls on"],
])("whoever pauses level %i, where %s, finds it as he left it", async (id) => {
	play = await Play.open(id);
	await play.wait(3);
	const menu = await pause();
	const left = scene();
	await play.wait(100);
	expect(scene()).toEqual(left);
	expect([play.results, play.level.isDecided, popup("PausePopup") === menu.node]).toEqual([0, false, true]);
	menu.clickCloseBtn();
	await play.wait(1.5);
	expect(scene()).not.toEqual(left);
});

test("a line goes on after the menu, also after a second one, and the result waits for it", async () => {
	play = await Play.open(4251);
	const level = levelOf<LevelBase & { endLevel(won: boolean, seconds: number): void }>(play);
	let ended = 0;
	const id = audio.play({ name: "line", length: 2 }, { owner: level });
	audio.onEnd(id, () => ended++);
	await pause();
	await play.wait(5);
	GameApp.uiManager?.showPopup("PausePopup");
	await play.wait(5);
	expect(ended).toBe(0);
	popup("PausePopup")?.get(PausePopup)?.clickCloseBtn();
	await play.wait(2);
	expect(ended).toBe(1);

	level.layerScript?.clickBackBtn();
	level.endLevel(false, 1);
	await play.wait(5);
	expect([play.results, !!popup("PausePopup")]).toEqual([0, true]);
	popup("PausePopup")?.get(PausePopup)?.clickCloseBtn();
	await play.wait(1.5);
	expect(play.results).toBe(1);
});

test("a level that is begun anew from the menu moves", async () => {
	play = await Play.open(9011);
	const old = play.level.node;
	(await pause()).clickReplayBtn();
	await play.until("the new level", () => !old.valid);
	const panel = () => GameApp.uiManager?.getCurUI()?.child("layer")?.get(layer);
	await play.until("its title", () => panel()?.titleMaskNode.width, 5);
});
