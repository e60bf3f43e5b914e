import { beforeEach, expect, test, vi } from "vitest";
import { engine, type Node } from "../../engine";
import { GameApp } from "../../game/scripts";
import { SceneDragFrame } from "../../game/scripts/frames/move/SceneDragFrame";
import { drag as dragged, onto, use } from "../../game/scripts/frames/shared/touchables";
import { freshScene } from "../engine/stage";
import { openRoot } from "../support/openRoot";
import { drag, lift, moveTo, press, tap } from "../support/touch";

freshScene();
beforeEach(() => {
	vi.spyOn(GameApp.audioManager, "playEffect").mockReturnValue();
});

/** A cap belongs on a head. */
const used: string[] = [];
const cap = () => [
	dragged(
		"cap",
		onto("head", () => used.push("cap")),
	),
];

class Dressing extends SceneDragFrame {
	protected touchables = cap;
	/** Nobody speaks here, and so nobody has warned. */
	override heldSafely(): void {}
}

function open(): { level: Dressing; node: (name: string) => Node } {
	const place = (name: string, x: number) => ({ name, x, width: 80, height: 80 });
	const map = { name: "map", children: [place("head", 200), place("cap", -200), { name: "duihua" }] };
	const root = openRoot({ children: [{ name: "mask", children: [map] }] });
	const level = root.add(Dressing);
	level.mapNode = root.find("mask/map")!;
	return { level, node: (name) => root.find(`mask/map/${name}`)! };
}

test("what is dragged goes back until somebody takes it", () => {
	used.length = 0;
	const { level, node } = open();
	level.registerEvent();
	level.initTouchEvent();
	engine.step(1 / 60);
	const cap = node("cap");
	const seen = () => [cap.active, cap.x, used.length];

	press(cap);
	moveTo(cap, { x: 375, y: 300 });
	expect(cap.x).toBe(0);
	lift({ x: 375, y: 300 });
	expect(seen()).toEqual([true, -200, 0]);

	// Input is closed while the cap is on its way: it is not lost.
	press(cap);
	moveTo(cap, node("head"));
	level.canTouch = false;
	lift(node("head"));
	expect(seen()).toEqual([true, -200, 0]);

	level.canTouch = true;
	drag(cap, node("head"));
	expect([cap.active, used]).toEqual([false, ["cap"]]);
});

test("what has one use only is brought to its taker, or just pressed; brought elsewhere it comes back", () => {
	used.length = 0;
	const { level, node } = open();
	const worn = vi.fn();
	Object.assign(level, { touchables: () => [use("cap", ["head"], worn)] });
	level.registerEvent();
	level.initTouchEvent();
	engine.step(1 / 60);
	const cap = node("cap");
	drag(cap, { x: 375, y: 300 });
	expect([cap.active, worn.mock.calls.length]).toEqual([true, 0]);
	tap(cap);
	expect([cap.active, worn.mock.calls.length]).toEqual([false, 1]);
	cap.active = true;
	drag(cap, node("head"));
	expect(worn).toHaveBeenCalledTimes(2);
});
