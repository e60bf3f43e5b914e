/*
 * Ends levels, mostly by winning them, and measures how the scene is moved and enlarged for its
 * last picture. The node "map" carries the whole scene, so its place and scale tell how near the
 * picture has come, while the boxes of single things tell what is still on the screen. The small
 * levels declared here close with a long wait, which keeps the picture standing while it is
 * measured. The screen's size belongs to the engine and outlasts a game, so a test that needs
 * another one sets it before opening.
 */
import { afterEach, expect, test } from "vitest";
import { icon } from "../../content/kit/icons";
import { kitchen, park } from "../../content/kit/places";
import { differs, somebody } from "../../content/scene/differences";
import { itemScene } from "../../content/scene/itemScene";
import { pairScene } from "../../content/scene/pairScene";
import { person } from "../../content/scene/people";
import { group, type Thing, thing } from "../../content/scene/thing";
import { engine, holds, Skeleton } from "../../engine";
import { ClickFindFrame } from "../../game/scripts/frames/find/ClickFindFrame";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../../game/scripts/frames/give/itemTable";
import { moveBy, show, wait } from "../../game/scripts/frames/shared/cues";
import { freeScreen, PANEL } from "../../game/scripts/toolkit/freeScreen";
import { Play } from "../support/play";
import { openTrial } from "../support/trial";
import { clickAll } from "./finding";
import { reply } from "./replying";

let play: Play;
afterEach(async () => {
	// Some tests fit a narrower or wider screen; without this the following ones would be measured
	// on it.
	engine.fit(750, 1334);
	await play.close();
});

/**
 * Won by a single move, the hat given to "nan". The levels below extend it and change only what
 * happens on the way to the last picture.
 */
class Level9935 extends ItemTableFrame {
	protected override total = 1;
	config = itemTable("nan", { hat: right() });
	protected override intro = [];
	/**
	 * Longer than the four or five seconds after which the tests measure, so the picture is still
	 * there.
	 */
	protected override closing = [wait(6)];
}

/** Wins a level with these things in it, and waits for its last picture. */
async function win(type: typeof Level9935, things: readonly Thing[]): Promise<void> {
	// Takes any subclass as well, and leaves the game in the shared variable, where the caller
	// reads it.
	play = await openTrial(type, () =>
		itemScene(type, {
			place: kitchen(),
			things: () => things,
			tray: {},
			items: { hat: { look: icon("top-hat", 90), hint: "1" } },
			voices: {},
			lines: {},
		}),
	);
	await play.untilOpen();
	await play.drag("hat", "nan");
	await play.wait(5);
}

// The numbers are how far each person stands from the middle and where the hat lands. With half a
// screen of 375, people at 330 leave no room to come nearer, and neither does a hat at 320, though
// the people stand at only 190.
test.each([
	["comes near to people who stand together", 165, 0, true],
	["stays where it is when people stand at both edges", 330, 0, false],
	["stays where it is when a gift has landed at the edge", 190, 320, false],
])("the scene of a won level loses its tray and %s", async (_, aside, landsAt, isNear) => {
	play = await openTrial(Level9935, () =>
		itemScene(Level9935, {
			place: kitchen(),
			things: () => [person("nan", "man").at(-aside, -250), person("nv", "woman").at(aside, -250)],
			tray: {},
			items: { hat: { look: icon("top-hat", 90), hint: "1", lands: { at: [landsAt, -200] } } },
			voices: {},
			lines: {},
		}),
	);
	await play.untilOpen();
	// Kept from before the move, so that it can still be asked once it has left the scene.
	const tray = play.node("tray");
	await play.drag("hat", "nan");
	await play.wait(4);
	const people = ["nan", "nv"].map((name) => play.node(name));
	expect(tray.inPlay).toBe(false);
	expect(people.map((one) => one.get(Skeleton)?.skin.split(" ")[0])).toEqual(["glad", "glad"]);
	expect(play.node("map").scaleX > 1.1).toBe(isNear);
	// The middle of each person must stay at least 40 inside the screen of 750, hence 40 and 710.
	for (const { x, width } of people.map((one) => one.ownWorldBox())) {
		expect(x + width / 2).toBeGreaterThan(40);
		expect(x + width / 2).toBeLessThan(710);
	}
});

class Level9934 extends ClickFindFrame {
	protected override closing = [wait(6)];
}

test("pictures with frames stay in the middle, whoever reaches over the edge of one", async () => {
	// Hides the engine's function of the same name within this test. The broom is wide enough to
	// reach over the picture's edge from a hand at 320.
	const holds = icon("broom", 300);
	play = await openTrial(Level9934, () =>
		pairScene(Level9934, {
			place: park(),
			ground: park(),
			things: [somebody("nan", "man", 320, -150, { holds }), differs("cat", null, "cat")],
		}),
	);
	await clickAll(play);
	await play.wait(4);
	expect(play.node("map").x).toBeCloseTo(0);
});

test.each([
	["a room", kitchen()],
	["a room larger than the screen", kitchen({ width: 1500 })],
	["a place under the sky", park()],
])(
	"on a tall screen people come down to where the tray was, and %s still reaches up to the title",
	async (_, place) => {
		engine.fit(390, 844);
		play = await openTrial(Level9935, () =>
			itemScene(Level9935, {
				place,
				things: () => [-300, 300].map((x, i) => person(i ? "nv" : "nan", "man").at(x, -215)),
				tray: {},
				items: { hat: { look: icon("top-hat", 90), hint: "1" } },
				voices: {},
				lines: {},
			}),
		);
		await play.untilOpen();
		// Height above the lower edge of the view, so that it can be compared with the panel's
		// height whatever the screen.
		const feet = () => play.node("nan").toWorld().y - engine.view.y;
		const before = feet();
		await play.drag("hat", "nan");
		await play.wait(5);
		expect(feet()).toBeLessThan(before - 60);
		expect(feet()).toBeGreaterThan(PANEL.bottom);
		// Moving the scene down could bare a strip under the title, so the highest edge of all
		// that is in it must still reach that line.
		const tops = play
			.node("map")
			.descendants()
			.map((one) => one.ownWorldBox())
			.map(({ y, height }) => y + height);
		expect(Math.max(...tops)).toBeGreaterThanOrEqual(engine.view.y + engine.view.height - PANEL.top);
	},
);

class Level9936 extends Level9935 {
	/**
	 * The gift is hidden until the hat is given, so it comes into the scene during play, unlike
	 * the package.
	 */
	override config = itemTable("nan", { hat: right(undefined, undefined, { before: [show("new")] }) });
}

test("a scene that comes near may cut off furniture, but nothing that has come into it", async () => {
	await win(Level9936, [
		thing("old", icon("package", 180)).at(-245, -190),
		thing("new", icon("wrapped-gift", 180)).at(245, -190).hidden(),
		person("nan", "man").at(0, -250),
	]);
	// Both lie 245 from the middle, on opposite sides. Only the package may be cut off, so the
	// picture can't just grow around its middle.
	const { x, width } = engine.view;
	const [old, come] = ["old", "new"].map((name) => play.node(name).ownWorldBox());
	expect(old.x).toBeLessThan(x);
	expect(come.x + come.width).toBeLessThan(x + width);
});

class Level9937 extends Level9935 {
	/**
	 * Takes the cart from 145 to 245, as far out as the package is on the other side, before the
	 * wait begins.
	 */
	protected override closing = [moveBy("cart", 0.5, { x: 100 }), wait(6)];
}

test("what has driven up in the closing scene isn't cut off, though it stood there before", async () => {
	await win(Level9937, [
		thing("old", icon("package", 180)).at(-245, -190),
		thing("cart", icon("shopping-cart", 180)).at(145, -190),
		person("nan", "man").at(0, -250),
	]);
	const { x, width } = engine.view;
	const [old, driven] = ["old", "cart"].map((name) => play.node(name).ownWorldBox());
	expect(old.x).toBeLessThan(x);
	expect(driven.x + driven.width).toBeLessThan(x + width);
});

class Level9938 extends Level9935 {
	protected override closing = [show("elsewhere"), wait(6)];
}

// People at 300 on both sides would hold the picture back; only the couple in the middle of the
// other place may count.
test("a last picture in another place comes near to those who are there, whoever stood where it began", async () => {
	await win(Level9938, [
		person("nan", "man").at(-300, -250),
		person("nv", "woman").at(300, -250),
		group("elsewhere", thing("", park()), person("couple", "old-man").at(0, -250)).above(16).hidden(),
	]);
	expect(play.node("map").scaleX).toBeGreaterThan(1.3);
});

test("a lost scene comes down once the replies are gone, and stands as before when the player goes on", async () => {
	engine.fit(390, 844);
	play = await Play.open(8050);
	// Reads the node anew at each call, so the same three numbers can be compared before the loss,
	// after it and after going on.
	const lies = () => {
		const { x, y, scaleX } = play.node("map");
		return [x, y, scaleX];
	};
	const before = lies();
	await reply(play, false);
	await play.outcome();
	expect(lies()[1]).toBeLessThan(before[1] - 60);
	await play.revive();
	// Compared exactly: the scene must be put back where it was, not just near it.
	expect(lies()).toEqual(before);
});

test("where many people stand, the last picture comes near to whoever has the last word", async () => {
	play = await Play.open(5020);
	await clickAll(play);
	await play.wait(5);
	expect(play.node("map").scaleX).toBeGreaterThan(1.2);
	const { x, y, width, height } = play.node("grandpa").ownWorldBox();
	// Two opposite corners are enough to prove that the whole upright box is in view.
	expect(holds(engine.view, { x, y }) && holds(engine.view, { x: x + width, y: y + height })).toBe(true);
});

test.each([
	[750, 1334],
	[390, 844],
	[768, 1024],
])("once two pictures of %i × %i differ no more, the lower one fills the screen", async (width, height) => {
	engine.fit(width, height);
	play = await Play.open(5013);
	await clickAll(play);
	await play.wait(3);
	// Without such a child this is undefined, and the checks below fail instead of throwing.
	const shown = play.node("picture1").child("whole")?.worldBox();
	const free = freeScreen(0);
	// The other way round from the test above: here the picture must hold both corners of the free
	// screen, and so cover it.
	expect(shown && holds(shown, free)).toBe(true);
	expect(shown && holds(shown, { x: free.x + free.width, y: free.y + free.height })).toBe(true);
});
