import { beforeEach, expect, test } from "vitest";
import { doll, faint, headNames, skeleton } from "../../content/kit/figures";
import { engine, Node, Skeleton } from "../../engine";
import { bringIcons } from "../../tools/bringIcons";

bringIcons(headNames);
beforeEach(() => engine.reset());

function stands(x: number, side?: "left" | "right"): Node {
	const node = new Node("somebody", 190, 420);
	node.anchorY = 0;
	node.setPosition(x, 500);
	engine.scene.addChild(node);
	node.add(Skeleton).data = skeleton("somebody", doll("man"), { faints: faint({ side }) });
	return node;
}

test.each([
	["to the left as a rule", 375, [], undefined, 200],
	["away from his neighbour", 375, [220], undefined, 617],
	["as he is told, whoever stands there", 375, [220], "right", 200],
	["wholly onto the screen from its left edge", 60, [], undefined, 330],
	["wholly onto the screen from its right edge", 690, [], undefined, 420],
] as const)("who faints falls %s", (_how, x, others, side, head) => {
	for (const other of others) stands(other);
	const node = stands(x, side);
	const figure = node.get(Skeleton)!;
	figure.play("faints");
	for (let i = 0; i < 120; i++) engine.step(1 / 60);
	const lies = figure.posed().find(({ name }) => name === "head")!;
	expect(Math.abs(node.toWorld(lies).x - head)).toBeLessThan(60);
});
