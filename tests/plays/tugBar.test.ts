import { afterEach, expect, test } from "vitest";
import { engine } from "../../engine";
import { Play } from "../support/play";

let play: Play;
afterEach(async () => {
	engine.fit(750, 1334);
	await play.close();
});

test.each([
	[8031, -1],
	[8037, 1],
])("a right reply in %i pulls to its side, and what it stands for grows", async (id, way) => {
	play = await Play.open(id);
	const frame = play.level as unknown as { rightReply(): void };
	const places = () => [play.node("bg2").x, play.node("p1").width, -play.node("p2").width];
	const before = places();
	frame.rightReply();
	await play.wait(0.6);
	expect(places().map((now, i) => now - before[i])).toEqual(Array(3).fill(way * 46.875));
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
