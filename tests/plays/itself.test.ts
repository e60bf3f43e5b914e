import { afterEach, expect, test } from "vitest";
import { GameApp } from "../../game/scripts";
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
