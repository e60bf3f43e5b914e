import { afterEach, expect, test } from "vitest";
import { engine } from "../../engine";
import { Play } from "../support/play";

let play: Play;
afterEach(async () => {
	engine.fit(750, 1334);
	await play.close();
});

test("the bar of a tug-of-war stays under the panel on every screen", async () => {
	play = await Play.open(8031);
	const underTop = async () => {
		await play.wait(0.1);
		const { y, height } = engine.view;
		return Math.round(y + height - play.node("bar").toWorld().y);
	};
	const before = await underTop();
	engine.fit(390, 844);
	expect(await underTop()).toBe(before);
});
