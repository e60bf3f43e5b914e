import { afterEach, expect, test } from "vitest";
import { kitchen } from "../../content/kit/places";
import { box, picture } from "../../content/kit/shapes";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { engine } from "../../engine";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { Collision } from "../../game/scripts/toolkit/Collision";
import { Level4141 } from "../../game/subLevelCode4/Level4141";
import { Play } from "../support/play";
import { lift, moveTo, pointOf, press } from "../support/touch";
import { openTrial } from "../support/trial";
import { give } from "./giving";
import { inSight, useTools } from "./tools";

let play: Play;
afterEach(async () => {
	engine.fit(750, 1334);
	await play.close();
});

/** A letter comes when the bell has been given, and either of two may have it. */
class Level9936 extends ItemTableFrame {
	protected override total = 3;
	protected override intro = [];
	config = itemTable("nan", {
		letter: right(undefined, undefined, { appears: ["bell"], either: true }),
		bell: right(),
		hat: right(),
		"letter>nv": right(undefined, undefined, { answerId: 1, either: true }),
	});
}

const item = { look: picture("look", 60, 60, () => box(0, 0, 60, 60, "#ffffff")), hint: "1" };
const open = () =>
	openTrial(Level9936, () =>
		itemScene(Level9936, {
			place: kitchen(),
			things: () => [person("nan", "man").at(0, -200), person("nv", "woman").at(250, -200)],
			tray: {},
			items: { letter: item, bell: item, hat: item, "letter>nv": {} },
			voices: {},
			lines: {},
		}),
	);

test("a tray shows the places of what is there, and grows with what comes", async () => {
	play = await open();
	const places = () => {
		const shown = play.node("Touch").children.filter((one) => one.active && one.opacity);
		const widths = shown.filter(({ name }) => name === "tray").map(({ width }) => width);
		return [shown.filter(({ name }) => name === "slot").length, Math.max(...widths)];
	};
	const [count, width] = places();
	expect(count).toBe(2);
	await play.untilOpen();
	await play.drag("bell", "nan");
	await play.untilOpen();
	expect(places()).toEqual([3, width + 112]);
	play.seen("letter");
	await play.drag("letter", "nv");
	await play.untilOpen();
	await play.drag("hat", "nan");
	expect(play.node("letter").active, "she keeps it").toBe(false);
});

test("on a tall screen people and tray stand as high over the lower edge as on a short one", async () => {
	play = await open();
	const heights = () => ["nan", "tray"].map((name) => play.node(name).toWorld().y - engine.view.y);
	const before = heights();
	engine.fit(390, 844);
	expect(heights().map(Math.round)).toEqual(before.map(Math.round));
});

test("things that come one after the other share their places, but never at once", async () => {
	play = await Play.open(4220);
	const there = () => play.node("Touch").children.filter((one) => one.get(Collision) && one.active);
	const [cup] = there();
	await give(play, "beizi");
	await play.until("the next stop", () => there().length === 2);
	const [one, other] = there();
	expect(one.x).not.toBe(other.x);
	expect([one.x, other.x]).toContain(cup.x);
});

test("a bar comes when the opening is over, and shows its first things again when one has been used", async () => {
	play = await Play.open(4141);
	expect(play.node("propScrollView").active).toBe(false);
	await play.untilOpen();
	await play.wait(0.5);
	const list = play.node("propList");
	const { x } = list;
	const { iconName = "", spineName } = new Level4141().config.coffee;
	const slot = await inSight(play, iconName);
	// It lies at the end, so that one has to scroll.
	slot.zIndex = 99;
	await play.wait(0.1);
	await useTools(play, [iconName], `at ${spineName}`);
	expect(slot.valid).toBe(false);
	expect(list.x).toBe(x);
});

test("in a queue nothing that is carried lies under the finger, and it goes back where nobody takes it", async () => {
	play = await Play.open(4002);
	await play.untilOpen();
	const bottle = play.seen("jiuping");
	const home = bottle.toWorld();
	const from = pointOf(bottle);
	const sky = { x: from.x, y: from.y + 900 };
	press(from);
	moveTo(from, sky);
	expect(bottle.worldBox().y).toBeGreaterThan(sky.y - 1);
	lift(sky);
	await play.wait(1);
	expect(bottle.toWorld()).toEqual(home);
});
