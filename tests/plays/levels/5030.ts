import { expect } from "vitest";
import { Click } from "../../../game/scripts/toolkit/taps";
import type { Play } from "../../support/play";
import { pointOf, tap } from "../../support/touch";
import { clickAll } from "../finding";

/** Whoever presses the pig in its tub, up to its ears, has found the tub. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	const { x, y } = pointOf(play.node("bather"));
	tap({ x, y: y + 32 });
	const tub = play.node("click").children.find((one) => one.get(Click)?.isDisable);
	expect(tub, "the tub").toBeDefined();
	await clickAll(play);
}
