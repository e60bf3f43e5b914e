import { afterEach, expect, test } from "vitest";
import { engine, Skeleton } from "../../engine";
import { GameApp } from "../../game/scripts";
import type { LevelBase } from "../../game/scripts/frames/shared/LevelBase";
import { openLevel } from "../../game/scripts/screens/openLevel";
import { run } from "../support/game";
import { Play } from "../support/play";
import { tap } from "../support/touch";

let play: Play;
afterEach(() => play.close());

/** What comes of a touch on the ground while the opening line is said. */
type Touch = "counts" | "starts the clock" | "does nothing";

test.each<[level: number, Touch]>([
	[2010, "counts"],
	[4022, "counts"],
	[4081, "counts"],
	[4086, "counts"],
	[4104, "counts"],
	[4149, "counts"],
	[4189, "counts"],
	[4235, "counts"],
	[4281, "counts"],
	[4069, "starts the clock"],
	[4072, "starts the clock"],
	[4138, "starts the clock"],
	[4155, "starts the clock"],
	[2004, "does nothing"],
	[4003, "does nothing"],
	[4024, "does nothing"],
	[4256, "does nothing"],
	[4278, "does nothing"],
	[4282, "does nothing"],
	[4285, "does nothing"],
	[5040, "does nothing"],
])("while level %i opens, a touch %s, wherever it is", async (level, touch) => {
	play = await Play.open(level);
	const { x, y, width, height } = engine.view;
	const middle = { x: x + width / 2, y: y + height / 2 };
	const foot = { x: x + 5, y: y + 150 };
	for (const at of [middle, foot]) {
		const panel = play.level.layerScript!;
		expect(play.isOpen).toBe(touch === "counts");
		tap(at);
		expect(panel.isStart).toBe(touch !== "does nothing");
		await play.again();
	}
	await play.untilOpen();
	expect(play.level.layerScript!.isStart).toBe(false);
	tap(middle);
	expect(play.level.layerScript!.isStart).toBe(true);
});

test.each<[level: number, thing: string, look: string]>([
	// What the opening only puts in its place:
	[4042, "baobiao", "coat"],
	[4070, "map/Touch", "hidden"],
	[4081, "you_ling", "toufa"],
	[4152, "last life", "shown"],
	[4187, "nan", "neck_towel"],
	[5040, "6", "hidden"],
	[8053, "ques/2", "hidden"],
	// What comes later:
	[4073, "dough", "hidden"],
	[4099, "hair1", "hidden"],
	[4113, "card1", "hidden"],
	[4186, "n1", "hidden"],
	[8025, "Darg", "hidden"],
	[8027, "Darg", "hidden"],
	[8041, "sj", "hidden"],
])("from the first picture of level %i on %s is %s", async (level, thing, look) => {
	play = await Play.open(level);
	openLevel(play.level.levelConfig);
	// The title needs half a second.
	await run(0.1);
	play.level = GameApp.uiManager?.getCurUI()?.get(`Level${level}`) as LevelBase;
	const node = play.node(thing);
	const skin = node.get(Skeleton)?.skin.split(" ") ?? [];
	expect([node.active ? "shown" : "hidden", ...skin]).toContain(look);
});
