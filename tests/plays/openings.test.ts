import { afterEach, expect, test } from "vitest";
import { engine } from "../../engine";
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
