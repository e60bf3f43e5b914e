import { afterEach, expect, test } from "vitest";
import level from "../../content/levels/Level5013";
import { engine, instantiate, type Node } from "../../engine";

afterEach(() => {
	engine.reset();
	engine.fit(750, 1334);
});

/** Where everything that differs lies within its own picture. */
function places(root: Node) {
	const map = root.find("mask/map") as Node;
	const targets = map.child("click")?.children ?? [];
	return targets.map((target, i) => {
		const seen = map.child(i < targets.length / 2 ? "picture0" : "picture1")?.child("seen") as Node;
		const { x, y } = seen.toLocal(target.toWorld());
		return [Math.round(x), Math.round(y)];
	});
}

test("two pictures grow with the screen, and what is searched stays where it is seen", () => {
	engine.fit(750, 1334);
	const root = instantiate(level().prefabs?.Level5013 ?? { name: "" });
	engine.scene.addChild(root);
	const [usual, upper] = [places(root), root.find("mask/map/picture0/backdrop") as Node];
	const low = upper.height;

	engine.fit(390, 844);
	expect(upper.height).toBeGreaterThan(low + 100);
	expect(places(root)).toEqual(usual);

	engine.fit(768, 1024);
	expect(upper.height).toBe(low);
	expect(places(root)).toEqual(usual);
});
