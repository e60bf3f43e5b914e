import { afterEach, expect, test } from "vitest";
import { Play } from "../support/play";

let play: Play;

afterEach(() => play.close());

const bubbles = () => play.node("duihua").children.filter((bubble) => bubble.active);

test("who speaks while somebody else's bubble is still up covers it", async () => {
	play = await Play.open(4039);
	await play.untilOpen();
	await play.drag("zx/1", "ka_pian");
	await play.drag("zx/2", "la_zhu_1");
	expect(bubbles().map(({ name }) => name)).toEqual(["spine_nv", "spine_nan"]);
});

test("people who have changed places speak from where they stand", async () => {
	play = await Play.open(4107);
	await play.untilOpen();
	await play.drag("xn", "bn2");
	expect(bubbles().map(({ name, x }) => [name, x])).toEqual([["xn", play.node("xn").x]]);
});
