/*
 * Touches the widgets of the demonstration scene one after the other and reads the answers from
 * its notebook and from the nodes themselves.
 */
import { expect, it } from "vitest";
import { demo } from "../../content/demo";
import { Notebook } from "../../content/demo/Notebook";
import { engine, instantiate, Sprite, Toggle } from "../../engine";
import { freshScene, seconds } from "../engine/stage";
import { drag, pointOf, tap } from "../support/touch";

freshScene();

it("every widget of the demonstration scene answers a finger", () => {
	const node = instantiate(demo);
	node.setPosition(375, 667);
	engine.scene.addChild(node);
	seconds(0.1);
	const find = (name: string) => node.descendants().find((one) => one.name === name)!;
	const notebook = node.get(Notebook)!;

	tap(find("按钮"));
	tap(find("甲"));
	tap(find("丙"));
	expect(notebook.entries).toEqual(["按钮", "选了甲", "选了丙"]);
	// The three exclude one another, so choosing the last has cleared the first.
	expect(["甲", "乙", "丙"].filter((name) => find(name).get(Toggle)?.checked)).toEqual(["丙"]);

	const { x, y } = pointOf(find("knob"));
	// The finger goes 500 units to the right, yet the slider stops at its end with 100%.
	drag({ x, y }, { x: x + 500, y });
	expect(notebook.entries.at(-1)).toBe("滑到 100%");
	expect(find("slider").child("fill")?.get(Sprite)?.fillAmount).toBe(1);

	const list = find("list");
	const before = list.x;
	// Dragging to the left must take the list along.
	drag(pointOf(find("scroller")), { x: 0, y: pointOf(find("scroller")).y });
	expect(list.x).toBeLessThan(before);
});
