import { afterEach, expect, test, vi } from "vitest";
import { GameApp } from "../../game/scripts";
import { PhysicsStageFrame } from "../../game/scripts/frames/pour/PhysicsStageFrame";
import { Play } from "../support/play";

afterEach(() => {
	GameApp.dataManager.isAiPlay = false;
});

test.each([4169, 4232, 4239])("level %i wins by itself when the game may play", async (id) => {
	const opened = Play.open(id);
	GameApp.dataManager.isAiPlay = true;
	const play = await opened;
	await play.until("the result", () => play.results > 0, 200);
	expect((await play.outcome()).won).toBe(true);
	expect(play.errors).toEqual([]);
	await play.close();
});

test.each([
	[9001, true],
	[9002, false],
	[9010, false],
])("when the game may play, the board of level %i plays itself: %s", async (id, does) => {
	const plays = vi.spyOn(PhysicsStageFrame.prototype, "aiLogic").mockReturnValue();
	const opened = Play.open(id);
	GameApp.dataManager.isAiPlay = true;
	const play = await opened;
	await play.wait(15);
	expect(plays.mock.calls.length > 0).toBe(does);
	plays.mockRestore();
	await play.close();
});
