import { beforeEach, expect, it } from "vitest";
import { doll, skeleton } from "../../content/kit/figures";
import { engine, Node, Skeleton } from "../../engine";
import { listenTo, lookAround } from "../../game/scripts/toolkit/attention";
import { bringIcons } from "../../tools/bringIcons";

bringIcons(["man"]);

beforeEach(() => engine.reset());

function somebody(name: string, x: number, height = 420): Node {
	const node = new Node(name, 190, height);
	node.anchorY = 0;
	node.add(Skeleton).data = skeleton(name, doll("man"), {});
	node.setPosition(x, 0);
	engine.scene.addChild(node);
	return node;
}

it("everybody looks at whoever speaks, and he at the one whom he answers, or at his neighbour", () => {
	const [left, middle, right] = [somebody("left", -250), somebody("middle", 0), somebody("right", 200)];
	const looks = () => [left, middle, right].map((one) => Math.sign(one.get(Skeleton)?.facing?.x ?? 0));
	lookAround(engine.scene);
	expect(looks(), "until somebody speaks, each looks at his neighbour").toEqual([1, 1, -1]);
	listenTo(engine.scene, middle, null);
	expect(looks(), "the one on the right is nearer").toEqual([1, 1, -1]);
	listenTo(engine.scene, middle, left);
	expect(looks()).toEqual([1, -1, -1]);
	middle.active = false;
	listenTo(engine.scene, right, middle);
	expect(looks()[2], "who has gone is answered no more").toBe(-1);
	expect(looks()[0]).toBe(1);
});

it("a child looks up at a grown-up beside him, who looks down; equals look straight at each other", () => {
	const [father, child, mother] = [
		somebody("father", 0),
		somebody("child", 180, 285),
		somebody("mother", -180),
	];
	const looksUp = (one: Node) => one.get(Skeleton)?.facing?.y ?? 0;
	listenTo(engine.scene, father, child);
	expect(looksUp(child)).toBeGreaterThan(0.3);
	expect(looksUp(father)).toBeLessThan(-0.3);
	expect(looksUp(mother)).toBeCloseTo(0);
});
