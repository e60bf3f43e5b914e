import { afterEach, expect, test } from "vitest";
import { Play } from "../support/play";

let play: Play;

afterEach(() => play.close());

test("people who have changed places speak from where they stand", async () => {
	play = await Play.open(4107);
	await play.untilOpen();
	await play.drag("xn", "bn2");
	await play.wait(0.6);
	const bubbles = play.node("duihua").children.filter((bubble) => bubble.active);
	expect(bubbles.map(({ name, x }) => [name, Math.round(x)])).toEqual([["xn", play.node("xn").x]]);
});
