import { afterEach, expect, test } from "vitest";
import { engine } from "../../engine";
import { PANEL } from "../../game/scripts/toolkit/freeScreen";
import { Play } from "../support/play";

let play: Play;
afterEach(async () => {
	engine.fit(750, 1334);
	await play.close();
});

test("the lives of a duel hang right under the title, however tall the screen is", async () => {
	play = await Play.open(8012);
	const lives = play.node("hp");
	for (const height of [667, 812, 844, 870]) {
		engine.fit(375, height);
		const { y, height: own } = lives.worldBox();
		const air = engine.view.y + engine.view.height - PANEL.top - (y + own);
		expect(air, `on 375 × ${height}`).toBeGreaterThan(0);
		expect(air, `on 375 × ${height}`).toBeLessThan(50);
	}
});
