/*
 * Plays level 5008 to check how its knife moves: slowed by adverts, unmoved by hasty clicks, and
 * halted with its key while the pause menu is open. Positions of the knife are compared before and
 * after a known wait.
 */
import { afterEach, expect, test, vi } from "vitest";
import { engine, Label } from "../../engine";
import { GameApp, PlatformManager } from "../../game/scripts";
import type { SliceFrame } from "../../game/scripts/frames/move/SliceFrame";
import { popup } from "../support/game";
import { levelOf, Play } from "../support/play";

let play: Play;
afterEach(() => {
	vi.restoreAllMocks();
	return play.close();
});

test("each advert halves the speed of a knife, which never hurries, and the next try begins as the first one", async () => {
	// Each advert counts as watched at once, so every tap on the button takes effect.
	vi.spyOn(PlatformManager.getInstance(), "showVideo").mockImplementation((_options, done) => done(true));
	play = await Play.open(5008);
	await play.until("the countdown", () => play.node("Countdown").get(Label)?.text === "2");
	const speeds: unknown[] = [];
	for (let i = 0; i < 4; i++) {
		await play.tap("0.5x");
		speeds.push(play.node("0.5x").get(Label)?.text);
	}
	// The labels are 1/4, 1/8, 1/12 and 1/16, rounded. At 1/16 the usual 8 seconds become 128.
	expect(speeds).toEqual(["刀速度0.25x", "刀速度0.125x", "刀速度0.083x", "刀速度0.063x"]);
	await play.until("the knife", () => levelOf<SliceFrame>(play).isStart);
	for (let i = 0; i < 120; i++) levelOf<SliceFrame>(play).click();
	const from = play.node("dao").x;
	await play.wait(4);
	// A way of 445 in 128 seconds makes 445 / 32, about 13.9, in 4 seconds; precision 0 allows
	// less than 0.5 either way.
	expect(play.node("dao").x - from, "4 of 128 seconds").toBeCloseTo(445 / 32, 0);
	// The hook closes only the play that the variable holds last, so this one is closed here.
	await play.close();
	play = await Play.open(5008);
	expect(levelOf<SliceFrame>(play).duration).toBe(8);
});

test("under the menu the knife stands, and no key chops", async () => {
	play = await Play.open(5008);
	const level = levelOf<SliceFrame>(play);
	await play.until("the knife", () => level.isStart);
	GameApp.uiManager?.showPopup("PausePopup");
	await play.until("the menu", () => popup("PausePopup"));
	const from = play.node("dao").x;
	engine.scene.emit("keydown", " ");
	await play.wait(10);
	expect([play.node("dao").x, level.sliceCount]).toEqual([from, 0]);
	popup("PausePopup")?.destroy();
	engine.scene.emit("keydown", " ");
	await play.wait(1);
	expect(play.node("dao").x).toBeGreaterThan(from + 40);
	expect(level.sliceCount).toBe(1);
});
