import { beforeEach, expect, test, vi } from "vitest";
import { engine, instantiate, type Node } from "../../engine";
import { GameApp } from "../../game/scripts";
import { SceneDragFrame } from "../../game/scripts/frames/move/SceneDragFrame";
import { onto, takeOut } from "../../game/scripts/frames/shared/touchables";
import { freshScene } from "../engine/stage";
import { drag, lift, moveTo, press } from "../support/touch";

freshScene();
beforeEach(() => {
	vi.spyOn(GameApp.audioManager, "playEffect").mockReturnValue();
});

/** A cap lies hidden in a box and belongs on a head. */
const used: string[] = [];
const cap = () => [
	takeOut(
		"box",
		"cap",
		onto("head", () => used.push("cap")),
	),
];

class Hidden extends SceneDragFrame {
	protected touchables = cap;
}

function open(): { level: Hidden; node: (name: string) => Node } {
	const place = (name: string, x: number) => ({ name, x, width: 80, height: 80 });
	const things = [place("head", 200), place("box", -200), { ...place("cap", 0), active: false }];
	const map = { name: "map", children: [...things, { name: "duihua" }] };
	const root = instantiate({
		name: "Level1",
		x: 375,
		y: 667,
		width: 750,
		height: 1334,
		children: [{ name: "mask", children: [map] }],
	});
	engine.scene.addChild(root);
	const level = root.add(Hidden);
	level.mapNode = root.find("mask/map")!;
	return { level, node: (name) => root.find(`mask/map/${name}`)! };
}

test("what is taken out goes back until somebody takes it", () => {
	used.length = 0;
	const { level, node } = open();
	level.registerEvent();
	level.initTouchEvent();
	engine.step(1 / 60);

	press(node("box"));
	moveTo(node("box"), { x: 375, y: 300 });
	expect(node("cap").active).toBe(true);
	lift({ x: 375, y: 300 });
	expect([node("cap").active, used]).toEqual([false, []]);

	// Input is closed while the cap is on its way: it is not lost.
	press(node("box"));
	moveTo(node("box"), node("head"));
	level.canTouch = false;
	lift(node("head"));
	expect([node("cap").active, used]).toEqual([false, []]);

	level.canTouch = true;
	drag(node("box"), node("head"));
	expect([node("cap").active, used]).toEqual([false, ["cap"]]);
});
