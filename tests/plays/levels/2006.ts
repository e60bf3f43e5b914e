import { AGES } from "../../../game/subLevelCode2/Level2006";
import type { Play } from "../../support/play";
import { useTools } from "../tools";

/** Whoever has everything makes room for the next one. */
export async function won(play: Play): Promise<void> {
	for (const [i, things] of AGES.entries()) {
		await useTools(play, things, `${i + 1}`);
		await play.wait(6);
	}
}
