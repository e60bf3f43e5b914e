/*
 * Opens levels by their number and checks the total that each one's panel counts to.
 */
import { expect, test } from "vitest";
import { Play } from "../support/play";

test.each([
	[4032, 7],
	[4043, 8],
	[4053, 6],
	[4078, 7],
	[4080, 7],
	[9015, 0],
	[9016, 0],
])("the panel of level %i counts to %i", async (level, total) => {
	const play = await Play.open(level);
	expect(play.level.layerScript?.totalCount).toBe(total);
	await play.close();
});
