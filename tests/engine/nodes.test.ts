/*
 * Checks the node tree: the order of children, lookup, changes of parent, destruction, listeners,
 * and the conversion between a node's own coordinates and the world's. Nodes are made with put,
 * under a given parent or in the scene, changed through their public members and then read back.
 * The errors list is shared by the tests, so one that expects an entry takes it out again with
 * splice.
 */
import { describe, expect, test } from "vitest";
import { engine, holds, type Node } from "../../engine";
import { errors, freshScene, Plain, put } from "./stage";

freshScene();

/**
 * Child names are single letters in most of these tests, so the drawing order reads as one word,
 * first drawn to last.
 */
const names = (node: Node) => node.children.map((child) => child.name).join("");

function family(): Node {
	const parent = put("parent");
	for (const name of "abcd") put(name, parent);
	return parent;
}

describe("order of children", () => {
	test.each<[string, (parent: Node) => void, string]>([
		["as added", () => {}, "abcd"],
		["a raised node is drawn last", (p) => (p.child("b")!.zIndex = 1), "acdb"],
		["a lowered node is drawn first", (p) => (p.child("c")!.zIndex = -1), "cabd"],
		[
			"a node that comes down again finds its old place among its equals",
			(p) => {
				const b = p.child("b")!;
				b.zIndex = 99;
				b.zIndex = 0;
			},
			"abcd",
		],
		["a place can be set", (p) => (p.child("d")!.siblingIndex = 1), "adbc"],
		["a place past the end means last", (p) => (p.child("a")!.siblingIndex = 100), "bcda"],
		[
			"a place among higher siblings is the last among its equals",
			(p) => {
				p.child("a")!.zIndex = 5;
				p.child("b")!.siblingIndex = 2;
			},
			"cdba",
		],
		["added once more, a child becomes the last", (p) => p.addChild(p.child("b")!), "acdb"],
		["a child can be inserted", (p) => p.insertChild(put("x"), 1), "axbcd"],
		["a node cannot hold its own ancestor", (p) => p.child("a")!.addChild(p), "abcd"],
	])("%s", (_, change, expected) => {
		const parent = family();
		change(parent);
		expect(names(parent)).toBe(expected);
	});

	test("a walk goes on over the list as it was, whatever is taken out or added", () => {
		const parent = family();
		let met = "";
		// The loop changes the list it walks over: each turn takes a child out and adds an x. A
		// walk over the changing list would skip letters or meet the new nodes.
		for (const child of parent.children) {
			met += child.name;
			child.removeFromParent();
			put("x", parent);
		}
		expect(met).toBe("abcd");
		expect(names(parent)).toBe("xxxx");
	});
});

test("nodes are found by exact name, hidden ones too, and by path", () => {
	const parent = family();
	const odd = put("BONE:a (1)", parent.child("c")!);
	odd.active = false;
	expect(parent.child("c")?.child("BONE:a (1)")).toBe(odd);
	expect(engine.scene.find("parent/c/BONE:a (1)")).toBe(odd);
	// A step that is missing halfway gives null and doesn't throw.
	expect(engine.scene.find("parent/x/y")).toBeNull();
});

test("a new parent leaves a node its own values", () => {
	const [old, other] = [put("old"), put("other")];
	old.setPosition(100, 0);
	const node = put("node", old);
	node.setPosition(5, 6);
	// An angle beyond a full turn is kept as written; it must not come back as 40.
	node.angle = 400;
	other.addChild(node);
	expect([node.x, node.y, node.angle, node.parent]).toEqual([5, 6, 400, other]);
	expect(old.children).toEqual([]);
});

test("a destroyed node stays readable, and every call on it does nothing", () => {
	const parent = family();
	const a = parent.child("a")!;
	put("inner", a);
	parent.destroy();
	expect([parent.valid, a.valid, names(parent), a.child("inner")?.name]).toEqual([
		false,
		false,
		"abcd",
		"inner",
	]);
	// A second destroy and the calls after it must neither throw nor change the tree. The listener
	// writes to the shared error list, so a size change that was still announced would leave a
	// trace there.
	parent.destroy();
	parent.active = false;
	a.removeFromParent();
	a.siblingIndex = 2;
	a.on("size", () => errors.push("heard"));
	a.width = 5;
	expect(a.add(Plain).valid).toBe(false);
	parent.addChild(put("late"));
	engine.scene.addChild(parent);
	expect([names(parent), engine.scene.children.includes(parent)]).toEqual(["abcd", false]);
});

test("a node destroyed by its own listener is invalid at once, yet the listener reaches its last line", () => {
	const node = put("node");
	const heard: unknown[] = [];
	node.on("tap", () => {
		node.destroy();
		// Runs after the node is gone: valid is already false, while the name can still be read.
		heard.push(node.valid, node.name);
	});
	node.emit("tap");
	expect(heard).toEqual([false, "node"]);
});

test("an error in a listener is logged and stops no other", () => {
	const node = put("node");
	let calls = 0;
	node.on("tap", () => {
		throw new Error("broken");
	});
	node.on("tap", () => calls++);
	node.emit("tap");
	expect(calls).toBe(1);
	expect(errors.splice(0)).toEqual([expect.stringContaining("broken")]);
});

describe("boxes and conversions", () => {
	test("the world box follows anchor and scale", () => {
		const node = put("node", engine.scene, 100, 40);
		// With both anchors at 0 the position is the lower left corner, so the box starts at 200,
		// 300 and 100 by 40 doubles to 200 by 80.
		node.anchorX = node.anchorY = 0;
		node.setPosition(200, 300);
		node.scale = 2;
		expect(node.worldBox()).toEqual({ x: 200, y: 300, width: 200, height: 80 });
	});

	test("the world box grows by shown children that have a size", () => {
		const node = put("node", engine.scene, 100, 100);
		const child = put("child", node, 20, 20);
		child.x = 100;
		// The node spans -50 to 50 and the child 90 to 110, so the box runs from -50 to 110, which
		// is 160 wide.
		expect(node.worldBox()).toEqual({ x: -50, y: -50, width: 160, height: 100 });
		child.scale = 0;
		expect(node.worldBox().width).toBe(100);
		child.scale = 1;
		child.active = false;
		expect(node.worldBox().width).toBe(100);
	});

	test("a view scaled to nothing holds no point", () => {
		const node = put("node", engine.scene, 100, 100);
		node.scale = 0;
		// The point is the very place of the node, so even a box of no size that lies exactly
		// there must not count as holding it.
		expect(holds(node.worldBox(), { x: 0, y: 0 })).toBe(false);
		expect(node.holdsPoint({ x: 0, y: 0 })).toBe(false);
	});

	test("points go to the world and back through turned, scaled and hidden parents", () => {
		const parent = put("parent");
		parent.setPosition(100, 50);
		parent.angle = 90;
		parent.scaleX = -2;
		parent.active = false;
		const node = put("node", parent);
		node.setPosition(10, 0);
		// The point 0, 3 is 10, 3 in the parent. The scale makes it -20, 3, the quarter turn -3,
		// -20, and the shift by 100, 50 gives 97, 30. Scaling has to come before turning, and
		// turning before moving.
		const world = node.toWorld({ x: 0, y: 3 });
		expect(world.x).toBeCloseTo(97);
		expect(world.y).toBeCloseTo(30);
		const back = node.toLocal(world);
		expect(back.x).toBeCloseTo(0);
		expect(back.y).toBeCloseTo(3);
	});
});
