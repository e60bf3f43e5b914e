import { vi } from "vitest";
import { Skeleton } from "../../../engine";
import { MetalBallLiquid } from "../../../game/scripts/liquid/MetalBallLiquid";
import type { Play } from "../../support/play";
import { onBoard, playBoard } from "../board";

/** Opens the left side: he scrubs again and again while there is water, not only when more of it has come. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	const water = play.node("water1").get(MetalBallLiquid) as MetalBallLiquid;
	const some = vi.spyOn(water, "countWhere").mockReturnValue(150);
	const him = play.node("nan").get(Skeleton);
	for (const motion of ["shower2", "idle2", "shower2"])
		await play.until(`his "${motion}"`, () => him?.animation === motion, 4);
	some.mockRestore();
	await onBoard(4, () => playBoard(play, ({ x, y }) => x * 10 - y));
}

/** Opens the right side. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await onBoard(6, () => playBoard(play, ({ x, y }) => -x * 10 - y));
}
