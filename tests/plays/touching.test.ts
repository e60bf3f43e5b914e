import { expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { drawer, SHADE } from "../../content/kit/ui/plates";
import { stage } from "../../content/scene/stage";
import { thing } from "../../content/scene/thing";
import { taps } from "../../content/scene/toolkit";
import { engine, topmost } from "../../engine";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { Play } from "../support/play";
import { drag, pointOf } from "../support/touch";
import { openTrial } from "../support/trial";

class Level9921 extends ItemTableFrame {
	readonly config = {};
	protected override introWaits = false;
}

test("a thing that cannot be touched says what covers it", async () => {
	const things = ["box", "lid"].map((name) =>
		taps(thing(name, icon("package", 100)), Level9921, "clickCall"),
	);
	const play = await openTrial(Level9921, () => stage({ place: bareWall(), things }));
	await play.untilOpen();
	await expect(play.tap("box")).rejects.toThrow('"box" lies under "lid"');
	await play.tap("lid");
	play.level.node.child("Mask")!.active = true;
	await expect(play.tap("lid")).rejects.toThrow("input is closed");
	await play.close();
});

test("whoever only has something to say answers a tap, and a pull at him moves the scene", async () => {
	const play = await Play.open(4088);
	await play.untilOpen();
	const map = play.node("map");
	const says = () => play.node("duihua/timid").active;
	const from = pointOf(play.seen("timid"));
	drag(from, { x: from.x - 120, y: from.y });
	expect([Math.round(map.x), says()]).toEqual([-120, false]);
	await play.tap("timid");
	expect(says()).toBe(true);
	await play.close();
});

test("a finger gets what is drawn there, not what lies over it with an empty corner, nor a drawer's shadow", async () => {
	const slope = { name: "slope", width: 200, height: 200, svg: `<path d="M0 0V200H200z" fill="#00aa00"/>` };
	const box = {
		name: "box",
		width: 200,
		height: 200,
		svg: `<rect width="200" height="200" fill="#aa0000"/>`,
	};
	const wood = drawer(200);
	const play = await openTrial(Level9921, () =>
		stage({
			place: bareWall(),
			things: [
				taps(thing("box", box).at(60, 60), Level9921, "clickCall"),
				taps(thing("slope", slope), Level9921, "clickCall"),
				taps(thing("low", box).at(0, -200), Level9921, "clickCall"),
				thing("drawer", wood).at(0, -200 - wood.height / 2),
			],
		}),
	);
	await play.untilOpen();
	const getsAt = (x: number, y: number) => topmost(engine.scene, play.node("map").toWorld({ x, y }))?.name;
	expect(getsAt(60, 60), "seen beside the slope").toBe("box");
	expect(getsAt(0, -30), "where both are").toBe("slope");
	expect(getsAt(90, -60), "in its corner, where nothing else is").toBe("slope");
	expect(getsAt(0, -200 - SHADE / 2), "through the shadow").toBe("low");
	expect(getsAt(0, -200 - SHADE - 20), "on the wood").toBe("Level9921");
	await play.close();
});
