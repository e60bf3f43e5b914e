import { expect, it, vi } from "vitest";
import type { Node, Rect } from "../../engine";
import { stepForward } from "../../game/scripts/frames/shared/stepForward";
import { freshScene, put } from "../engine/stage";

/** Everybody has his face in the middle. */
vi.mock("../../game/scripts/toolkit/worthSeeing", async (original) => ({
	...(await original<object>()),
	faceOf: (node: Node): Rect => {
		const { x, y, width, height } = node.ownWorldBox();
		return { x: x + 0.4 * width, y: y + 0.4 * height, width: 0.2 * width, height: 0.2 * height };
	},
}));

freshScene();

it("everybody finds back to his own place, whoever else has stepped forward and back meanwhile", () => {
	const people = ["first", "second", "third"].map((name, i) => {
		const one = put(name, undefined, 100, 100);
		one.setPosition(i * 40, 0);
		return one;
	});
	const [first, second, third] = people;
	const order = () => first.parent?.children.filter((one) => people.includes(one)).map(({ name }) => name);
	const home = order();
	expect(home).toEqual(["first", "second", "third"]);
	for (const forward of [
		[first, second],
		[second, first],
	])
		for (const back of [
			[0, 1],
			[1, 0],
		]) {
			const ways = forward.map(stepForward);
			expect(order()?.[0]).toBe(third.name);
			for (const i of back) ways[i]();
			expect(order()).toEqual(home);
		}
});
