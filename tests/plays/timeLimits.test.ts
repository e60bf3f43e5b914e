import { expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { stage } from "../../content/scene/stage";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { PhysicsStageFrame } from "../../game/scripts/frames/pour/PhysicsStageFrame";
import { levelOf } from "../support/play";
import { openTrial } from "../support/trial";

class Level9905 extends PhysicsStageFrame {
	protected override stage = { limit: 5 };
	isSafe = false;

	override checkWin(): void {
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

class Level9906 extends ItemTableFrame {
	protected override total = 1;
	protected override intro = [];
	config = itemTable("nan", { hat: right(), nan: { answerId: 0, needs: 1 } });

	protected override allRight(): boolean {
		return super.allRight() && this.given.has("nan");
	}
}

test("the clock stops with the last answer, though the level isn't won yet", async () => {
	const play = await openTrial(Level9906, () => ({
		row: { time: 60 },
		...itemScene(Level9906, {
			place: bareWall(),
			things: () => [person("nan", "man").at(0, -250)],
			tray: {},
			items: { hat: { look: icon("top-hat", 90), hint: "1" }, nan: { by: "tap" } },
			voices: {},
			lines: {},
		}),
	}));
	const time = () => play.level.layerScript?.time ?? 0;
	await play.untilOpen();
	await play.drag("hat", "nan");
	const left = time();
	await play.wait(3);
	expect([left > 0, time(), play.level.isDecided]).toEqual([true, left, false]);
	await play.tap("nan");
	expect(await play.outcome()).toMatchObject({ won: true });
	await play.close();
});
