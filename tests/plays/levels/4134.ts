import { ROWS_4134 } from "../../../game/subLevelCode4/Level4134";
import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	for (const name of ROWS_4134.flat()) {
		await play.untilOpen();
		const [one, place] = [play.node(name), play.node(`at ${name}`)];
		if (one.x !== place.x || one.y !== place.y) await play.drag(name, `at ${name}`);
	}
}
