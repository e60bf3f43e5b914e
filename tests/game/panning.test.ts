import { beforeEach, expect, test, vi } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall, HEIGHT } from "../../content/kit/places";
import { box, drawing } from "../../content/kit/shapes";
import { items, stage } from "../../content/scene/stage";
import { thing } from "../../content/scene/thing";
import { draggable } from "../../content/scene/toolkit";
import { engine, type Node } from "../../engine";
import { Click, DragAndEnable, GameApp, TriggerManager } from "../../game/scripts";
import { MaskUtils } from "../../game/scripts/utils/MaskUtils";
import { freshScene } from "../engine/stage";
import { openRoot } from "../support/openRoot";
import { drag, lift, moveTo, press } from "../support/touch";

freshScene();
beforeEach(() => {
	vi.spyOn(GameApp.audioManager, "playEffect").mockReturnValue();
});

/** A map of two screens, with a box and a pot on its left one and a key in the tray. */
function open(
	place = bareWall({ width: 1500 }),
	opensAt: [number, number] = [-375, 0],
): (path: string) => Node {
	const square = drawing("box", 90, 90, () => box(0, 0, 90, 90, "#c08040"));
	const { scene, components } = stage({
		place,
		opensAt,
		things: [
			draggable(thing("box", square).at(-375, 0), "box"),
			thing("vase", square).at(-200, 0),
			thing("pot", square).at(-375, -200).with(DragAndEnable).with(Click),
			items([draggable(thing("key", icon("key", 90)), "key")]),
		],
	});
	const root = openRoot({ components, children: scene });
	engine.step(1 / 60);
	root.child("Mask")!.active = false;
	return (path) => root.find(`mask/map${path}`)!;
}

test("the finger moves a map by its free places, as far as it goes; the tray stays", () => {
	const node = open();
	const seen = () => [Math.round(node("/box").toWorld().x), Math.round(node("/Darg/key").toWorld().x)];
	expect(seen()).toEqual([375, 375]);
	drag({ x: 600, y: 1000 }, { x: 400, y: 1000 });
	expect(seen()).toEqual([175, 375]);
	drag({ x: 100, y: 1000 }, { x: 700, y: 1000 });
	expect(seen(), "no gap at its end").toEqual([375, 375]);
	MaskUtils.getInstance().ShowMask();
	drag({ x: 600, y: 1300 }, { x: 400, y: 1300 });
	expect(seen(), "not while a scene plays").toEqual([375, 375]);
});

test("a pull upwards means the thing beneath the finger: the map stays, and the thing is answered for", () => {
	const node = open();
	const answer = vi.spyOn(TriggerManager.Instance!.level, "pressedInVain");
	drag({ x: 550, y: 680 }, { x: 450, y: 1000 });
	expect([node("").x, answer.mock.lastCall?.[0].name]).toEqual([375, "vase"]);
	answer.mockClear();
	drag({ x: 550, y: 680 }, { x: 350, y: 780 });
	expect([node("").x, answer.mock.calls]).toEqual([175, []]);
	drag({ x: 700, y: 800 }, { x: 600, y: 1000 });
	expect(node("").x, "nobody means the wall").toBe(75);
});

test("what is held moves no map, at its edge neither", () => {
	const node = open();
	const box = node("/box");
	press(box);
	moveTo(box.toWorld(), { x: 600, y: 800 });
	moveTo({ x: 600, y: 800 }, { x: 735, y: 800 });
	for (let i = 0; i < 120; i++) engine.step(1 / 60);
	expect([node("").x, Math.round(box.toWorld().x)]).toEqual([375, 735]);
	lift({ x: 735, y: 800 });
	expect(box.x, "back where it lay").toBe(-375);
});

test("what can be held and tapped moves no map either", () => {
	const node = open();
	const pot = node("/pot");
	press(pot);
	moveTo(pot.toWorld(), { x: 200, y: 600 });
	expect([node("").x, Math.round(pot.toWorld().x)]).toEqual([375, 200]);
});

test("a tap on the sign of more leads there", () => {
	const node = open();
	const sign = node("").children.find(({ name, active }) => name === "more" && active)!;
	press(sign);
	lift(sign.toWorld());
	for (let i = 0; i < 30; i++) engine.step(1 / 60);
	expect(node("").x).toBe(0);
});

test("on a map that is two screens high, the signs above and below lead up and down", () => {
	const house = drawing("house", 750, 2 * HEIGHT, () => box(0, 0, 750, 2 * HEIGHT, "#ffe1c4"));
	const node = open(house, [0, 0]);
	const signs = () => node("").children.filter(({ name, active }) => name === "more" && active);
	const press = (sign: Node) => {
		drag(sign, sign.toWorld());
		for (let i = 0; i < 30; i++) engine.step(1 / 60);
	};
	const { y } = node("");
	const [up, down] = signs().sort((a, b) => b.toWorld().y - a.toWorld().y);
	press(up);
	expect(Math.round(node("").y - y), "the map goes down").toBe(-667);
	press(up);
	expect(signs().length, "there is nothing more above").toBe(1);
	expect(down.active).toBe(true);
	press(down);
	expect(up.active).toBe(true);
	for (let i = 0; i < 3; i++) press(down);
	expect([up.active, down.active]).toEqual([true, false]);
});

test("the signs that there is more stay at the edges, one for each way that is left", () => {
	const node = open();
	const signs = () =>
		node("")
			.children.filter(({ name, active }) => name === "more" && active)
			.map((one) => Math.round(one.toWorld().x));
	const [right] = signs();
	expect(signs()).toEqual([right]);
	drag({ x: 600, y: 1000 }, { x: 400, y: 1000 });
	expect(signs()).toEqual([750 - right, right]);
	drag({ x: 600, y: 1000 }, { x: 50.1, y: 1000 });
	drag({ x: 600, y: 1000 }, { x: 50.1, y: 1000 });
	node("").x += 1e-13;
	engine.scene.emit("resize");
	expect(signs(), "rounded").toEqual([750 - right]);
});
