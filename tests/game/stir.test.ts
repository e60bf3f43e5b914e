import { beforeEach, expect, test, vi } from "vitest";
import { bareWall } from "../../content/kit/places";
import { box, picture } from "../../content/kit/shapes";
import { items, stage } from "../../content/scene/stage";
import { thing } from "../../content/scene/thing";
import { draggable } from "../../content/scene/toolkit";
import { engine, type Node, stopTweens } from "../../engine";
import { GameApp } from "../../game/scripts";
import { freshScene } from "../engine/stage";
import { openRoot } from "../support/openRoot";
import { lift, press } from "../support/touch";

freshScene();
beforeEach(() => {
	vi.spyOn(GameApp.audioManager, "playEffect").mockReturnValue();
});

const parcel = picture("parcel", 90, 90, () => box(5, 5, 80, 80, "#b98a5a"));
const counter = picture("counter", 600, 100, () => box(0, 0, 600, 100, "#b98a5a"));

test("what is pressed in vain stirs, and rests again; what waits for the finger, holds others or lies in a tray keeps still", () => {
	const { scene, components } = stage({
		place: bareWall(),
		things: [
			thing("counter", counter).at(0, -200),
			thing("box", parcel).at(-200, 300),
			thing("turned", parcel).at(0, 300).turned(30),
			draggable(thing("ball", parcel).at(200, 300), "ball"),
			items([draggable(thing("key", parcel), "key")]),
		],
	});
	const root = openRoot({ components, children: scene });
	engine.step(1 / 60);
	root.child("Mask")!.active = false;
	const map = root.find("mask/map")!;
	const tray = map.find("Darg/tray")!;
	/** How far it turns at a press, and how it stands after that. */
	const pressed = (one: Node) => {
		const before = one.angle;
		press(one);
		let most = 0;
		for (let i = 0; i < 40; i++) {
			engine.step(1 / 60);
			most = Math.max(most, Math.abs(one.angle - before));
		}
		lift(one);
		return [most > 2, Math.round(one.angle)];
	};
	const answers = ["box", "turned", "ball", "counter"].map((name) => [name, ...pressed(map.child(name)!)]);
	expect([...answers, ["tray", ...pressed(tray)]]).toEqual([
		["box", true, 0],
		["turned", true, 30],
		["ball", false, 0],
		["counter", false, 0],
		["tray", false, 0],
	]);

	const box = map.child("box")!;
	press(box);
	stopTweens(box);
	box.angle = 0;
	lift(box);
	expect(pressed(box), "a scene that is taken back ends all that moves").toEqual([true, 0]);
});
