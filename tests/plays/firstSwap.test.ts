import { expect, it } from "vitest";
import { TileManager } from "../../game/scripts/board";
import { Play } from "../support/play";
import { tap } from "../support/touch";

it("shows a first swap beside the last line, until the board is touched", async () => {
	const play = await Play.open(9002);
	await play.untilOpen();
	await play.wait(0.5);
	const [from, to] = TileManager.instance?.exampleMove() ?? [];
	expect(from && to && Math.hypot(from.x - to.x, from.y - to.y)).toBeCloseTo(from?.width ?? 0);
	const isShown = (name: string) => play.has(name) && play.node(name).inPlay;
	expect([isShown("hand"), isShown("duihua/nv1")]).toEqual([true, true]);
	if (from) tap(from);
	await play.wait(0.5);
	expect([isShown("hand"), isShown("duihua/nv1")]).toEqual([false, false]);
	await play.close();
});
