import { type Level4134, ROWS_4134 } from "../../../game/subLevelCode4/Level4134";
import { levelOf, type Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	// Whoever is brought to a wrong place goes back, though the boy there belongs where he came from.
	await play.untilOpen();
	await play.drag("jiao_dao_zhu_ren", "at nan2");
	await play.wait(1);
	for (const name of ROWS_4134.flat()) {
		// Whoever had to go may have come home by that.
		if (levelOf<Level4134>(play).count === 3) return;
		await play.untilOpen();
		const [one, place] = [play.node(name), play.node(`at ${name}`)];
		if (one.x === place.x && one.y === place.y) continue;
		await play.drag(name, `at ${name}`);
		await play.wait(1);
	}
}
