import { expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { stage } from "../../content/scene/stage";
import { thing } from "../../content/scene/thing";
import { taps } from "../../content/scene/toolkit";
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
