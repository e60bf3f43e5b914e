import type { Play } from "../../support/play";
import { choose } from "../choosing";

const DISHES = [
	[0, 2, 4],
	[0, 3, 4],
	[0, 2, 4],
] as const;

export async function won(play: Play): Promise<void> {
	for (const dish of DISHES) for (const thing of dish) await choose(play, thing);
}

export async function lost(play: Play): Promise<void> {
	for (const thing of [0, 3, 1]) await choose(play, thing);
}

/** The right thing three times is no dish. */
export async function lostByOneThing(play: Play): Promise<void> {
	for (let i = 0; i < 3; i++) await choose(play, 2);
}
