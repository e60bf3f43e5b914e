/*
 * Opens level 9004 with a fixed amount of water and follows the motions of two figures.
 */
import { expect, it, vi } from "vitest";
import { Skeleton } from "../../engine";
import { MetalBallLiquid } from "../../game/scripts/liquid/MetalBallLiquid";
import { Play } from "../support/play";

it("lets who stands under the water scrub as long as it runs, and who fears it rage", async () => {
	const play = await Play.open(9004);
	await play.untilOpen();
	const water = play.node("water1").get(MetalBallLiquid) as MetalBallLiquid;
	// Answers 150 to whatever is counted, so the result doesn't depend on where the balls fall.
	const some = vi.spyOn(water, "countWhere").mockReturnValue(150);
	const motionOf = (name: string) => play.node(name).get(Skeleton)?.animation;
	// Two rounds show that scrubbing comes back after a rest.
	for (const motion of ["shower2", "idle2", "shower2", "idle2"])
		await play.until(`his "${motion}"`, () => motionOf("nan") === motion, 4);
	expect(motionOf("nv")).toBe("idle2");
	some.mockRestore();
	await play.close();
});
