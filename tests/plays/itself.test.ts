import { afterEach, expect, test, vi } from "vitest";
import { GameApp } from "../../game/scripts";
import type { ToolTrayFrame } from "../../game/scripts/frames/give/ToolTrayFrame";
import { PhysicsStageFrame } from "../../game/scripts/frames/pour/PhysicsStageFrame";
import type { ToolkitFrame } from "../../game/scripts/frames/shared/ToolkitFrame";
import { Play } from "../support/play";

afterEach(() => {
	GameApp.dataManager.isAiPlay = false;
});

/** Levels that play by themselves when the game may. They also try what loses. */
const ITEMS = [4001, 4021, 4027, 4033, 4034, 4062, 4063, 4068, 4201];
const TRAYS = [4102, 4103, 4114, 4115];
const DOORS = [4127, 4136, 4145, 4146, 4151, 4183, 4184, 4191, 4193];
const TALKS = [8013, 8023, 8024, 8028, 8032];

async function opened(id: number): Promise<Play> {
	const opening = Play.open(id);
	GameApp.dataManager.isAiPlay = true;
	return opening;
}

test.each([...ITEMS, ...TRAYS, ...DOORS, ...TALKS])("level %i plays by itself up to its end", async (id) => {
	const play = await opened(id);
	// Whoever tries anything may need long.
	await play.until("the result", () => play.results > 0, 1500);
	expect(play.errors).toEqual([]);
	await play.close();
});

/** What must not be tried, and the cards that are right in their turn. */
test.each([
	[4169, [], []],
	[4232, [], []],
	[4239, [], []],
	[4001, [], [0, 2, 1, 1, 2]],
	[4062, [], [2, 1, 2, 0, 2, 0]],
	[4063, [], [0, 0, 2, 0, 2]],
	[4021, ["hanbao", "matongsai"], []],
	[4201, ["jinmoqiang", "hanbao"], []],
	[4033, [], []],
	[4068, [], []],
	[4027, [], []],
] as const)("level %i wins by itself when it tries nothing wrong", async (id, losing, cards) => {
	const play = await opened(id);
	const right = [...cards];
	const level = play.level as ToolkitFrame & { ownChoice?: () => number };
	const { slips } = level["autoPlay"] ?? {};
	if (slips) Object.assign(slips, { chance: 0 });
	if (right.length) level.ownChoice = () => right.shift() ?? 0;
	const give = level.locigCommon;
	level.locigCommon = (dragged, taker, key, data) => {
		if (!(losing as readonly string[]).includes(key)) give.call(level, dragged, taker, key, data);
	};
	await play.until("the result", () => play.results > 0, 200);
	expect((await play.outcome()).won).toBe(true);
	expect(play.errors).toEqual([]);
	await play.close();
});

test("a level without such a mode waits for its player", async () => {
	const play = await opened(4214);
	await play.wait(15);
	expect((play.level as ToolTrayFrame).count).toBe(0);
	await play.close();
});

test.each([
	[9001, true],
	[9002, false],
	[9010, false],
])("when the game may play, the board of level %i plays itself: %s", async (id, does) => {
	const plays = vi.spyOn(PhysicsStageFrame.prototype, "aiLogic").mockReturnValue();
	const play = await opened(id);
	await play.wait(15);
	expect(plays.mock.calls.length > 0).toBe(does);
	plays.mockRestore();
	await play.close();
});
