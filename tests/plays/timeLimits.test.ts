import { expect, test } from "vitest";
import { bareWall } from "../../content/kit/places";
import { stage } from "../../content/scene/stage";
import { PhysicsStageFrame } from "../../game/scripts/frames/pour/PhysicsStageFrame";
import { levelOf } from "../support/play";
import { openTrial } from "../support/trial";

class Level9905 extends PhysicsStageFrame {
	protected stage = { hasLines: false, limit: 5 };
	isSafe = false;

	checkWin(): void {
		if (this.isSafe) this.winCall();
	}
}

test.each([
	["won in time", true],
	["lost when the time is over", false],
])("a stage with a limit is %s, once", async (_name, isSafe) => {
	const play = await openTrial(Level9905, () => stage({ place: bareWall(), things: [] }));
	levelOf<Level9905>(play).isSafe = isSafe;
	expect(await play.outcome()).toMatchObject({ won: isSafe });
	// A lost level begins anew, and would be lost again.
	await play.wait(isSafe ? 8 : 3);
	expect([play.results, play.errors]).toEqual([1, []]);
	await play.close();
});
