/*
 * Checks what the tables of ItemTableFrame promise, with three small trial levels. The first is a
 * whole household, played from the first refusal over a loss and a revive to the win; its steps
 * build on each other, since the count of right things decides what is accepted next. The second
 * covers a change behind a curtain and a limit of time, the third a word that is still due when
 * the level is lost. Each test drags items by their touch nodes and reads the count, the nodes or
 * the number of results.
 */
import { afterEach, expect, test, vi } from "vitest";
import { breathe } from "../../content/kit/figures";
import { icon } from "../../content/kit/icons";
import { bareWall } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { thing } from "../../content/scene/thing";
import { Label, Skeleton } from "../../engine";
import { GameApp } from "../../game/scripts";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { does, following, itemTable, losing, right } from "../../game/scripts/frames/give/itemTable";
import { hurry, loop, moveTo, run, say, unseen, wait } from "../../game/scripts/frames/shared/cues";
import { popup } from "../support/game";
import { levelOf, type Play } from "../support/play";
import { openTrial } from "../support/trial";

let play: Play;
afterEach(() => {
	vi.restoreAllMocks();
	return play.close();
});

const look = icon("package", 90);

/** A household: a cloth for two places, a hat that is taken from its owner, something in a box, two who wait in line. */
class Level9931 extends ItemTableFrame {
	/**
	 * One for each `right` entry of the table: two cloths, hat, key and letter. The box and the
	 * stone don't count.
	 */
	protected override total = 5;
	protected override intro = [];
	protected override closing = [];
	protected override revive = [];
	override line = ["first", "second"];
	override readonly refusals = { nan: 9 };
	/**
	 * The numbers are ids of lines, as in `refusals`. Each line's text is its own id, so a bubble
	 * that reads "8" proves that the hat is asked for.
	 */
	protected override readonly asksFor = { key: 10, hat: 8 };
	story: string[] = [];
	/**
	 * Runs once two right things have been given, which the two cloths bring about.
	 */
	protected override follows = [
		following(
			2,
			run(() => this.story.push("two")),
		),
	];
	config = itemTable("nan", {
		"cloth>nv": right(1, undefined, { stays: true }),
		"cloth>second": right(2, undefined, { stays: true }),
		hat: right(3, undefined, { spineName: "nv", skin: "hat", from: { figure: "nan", wears: "hat" } }),
		box: does(),
		key: right(4, undefined, { spineName: "", appears: ["box"] }),
		stone: losing(5, undefined, { before: [moveTo("box", 0.1, { x: 0 }), loop("nv", "falls")] }),
		letter: right(6, undefined, { spineName: "", needs: 3, notYet: 7 }),
	});

	protected override leaves() {
		return { to: { x: 500 } };
	}
}

const people = ["nan", "nv", "first", "second"];
const scene = () =>
	itemScene(Level9931, {
		place: bareWall(),
		// The four stand 180 apart, at -270, -90, 90 and 270. The hat's place at -270 is therefore
		// on nan, who wears it at first.
		things: () => [
			people.map((name, i) =>
				person(name, "man", {}, { falls: breathe }, { hat: { hat: icon("top-hat") } })
					.at(-270 + 180 * i, 0)
					.scaled(0.6),
			),
			thing("box", look).at(-300, -200),
		],
		tray: {},
		items: {
			"cloth>nv": { look, hint: "1" },
			"cloth>second": { hint: "2" },
			hat: { look, at: [-270, 220], hint: "3" },
			box: { by: "left" },
			key: { look, onto: ["first", "second"], hint: "4" },
			stone: { look },
			letter: { look, onto: ["first", "second"], hint: "5" },
		},
		voices: { nan: "man" },
		lines: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((id) => [id, ["nan", `${id}`]])),
	});

test("a table tells who takes a thing, what lies behind another one, and who has it until then", async () => {
	play = await openTrial(Level9931, () => scene());
	const level = levelOf<Level9931>(play);
	const wears = (name: string) => play.node(name).get(Skeleton)?.skin.includes("hat");
	// The bubble has to be shown and its `zk` filled; an active node alone would not prove that
	// something is said.
	const says = () => play.node("duihua/nan").active && play.node("duihua/nan/zk").allComponents.length > 0;
	// Waits for the level to open first, because a drag during an earlier answer might not be
	// taken.
	const give = async (key: string, taker: string) => {
		await play.untilOpen();
		await play.drag(`Touch/${key}`, taker);
	};

	expect([wears("nan"), wears("nv"), play.node("Touch/key").active]).toEqual([true, false, false]);
	await give("cloth", "nan");
	expect([level.count, says()], "he has no use for it, and says so").toEqual([0, true]);
	await give("cloth", "nv");
	await play.untilOpen();
	expect(play.node("Touch/cloth").active, "somebody else needs it").toBe(true);
	await give("cloth", "second");
	await play.untilOpen();
	expect([level.count, level.story, play.node("Touch/cloth").active]).toEqual([2, ["two"], false]);

	expect(play.node("Touch/key").active, "it lies behind the box").toBe(false);
	// The scene tells of "left", yet a push to the right has to do as well.
	await play.swipe("box", "right");
	await play.untilOpen();
	expect(play.node("Touch/key").active, "pushed the other way").toBe(true);

	await give("stone", "nan");
	await play.revive();
	// Before the loss, the stone moves the box to 0 and lets nv fall. The revive has to undo both
	// and bring the stone back.
	const { x } = play.node("box");
	expect([x, play.node("nv").get(Skeleton)?.animation, play.node("Touch/stone").active]).toEqual([
		-300,
		"idle",
		true,
	]);

	// The count is 2 and the letter needs 3, so it is refused here. The same letter is taken
	// below, after the key has raised the count.
	await give("letter", "first");
	expect(level.count, "too early").toBe(2);
	await give("key", "second");
	await play.untilOpen();
	const waits = ["first", "second"].map((name) => play.node(name).active);
	expect([level.count, waits], "the first in line takes it, whoever is hit").toEqual([3, [false, true]]);
	await give("letter", "second");
	await play.untilOpen();
	const asked = () => play.node("duihua/nan").getBeneath(Label)?.text;
	// Each round looks before it taps, so the hat must not be asked for after one or two taps,
	// only after the third.
	for (let inVain = 0; inVain < 3; inVain++) {
		expect(asked(), "he still thinks").not.toBe("8");
		await play.tap("nan");
		await play.wait(4);
	}
	expect(asked(), "only the hat is missing").toBe("8");
	await play.wait(8);
	// One tap is enough now; the three moves in vain needn't be made again.
	await play.tap("nan");
	expect(asked(), "whoever looks elsewhere hears it again").toBe("8");
	await give("hat", "nv");
	await play.wait(0.1);
	expect([wears("nan"), wears("nv")]).toEqual([false, true]);
	// Results are counted, not told apart: the loss by the stone was the first, the win is the
	// second.
	await play.until("the win", () => play.results === 2);
	expect(play.errors).toEqual([]);
});

/** Somebody who can't wait, behind a curtain. */
class Level9932 extends ItemTableFrame {
	protected override total = 1;
	protected override revive = [];
	/**
	 * Notes how opaque the curtain is at the moment of the change. The 255 expected below means
	 * that it covers the scene fully.
	 */
	protected override intro = [
		unseen(run(() => this.seen.push(this.thing("sheet")?.opacity ?? 0))),
		hurry(4, say(1)),
	];
	seen: number[] = [];
	config = itemTable("nan", { key: right() });
}

test("the scene changes unseen; a limit of time stands behind a popup and begins anew after a revive", async () => {
	play = await openTrial(Level9932, () =>
		itemScene(Level9932, {
			place: bareWall(),
			things: () => [person("nan", "man")],
			tray: {},
			items: { key: { look, hint: "1" } },
			voices: { nan: "man" },
			lines: { 1: ["nan", "太慢了"] },
		}),
	);
	await play.untilOpen();
	expect([levelOf<Level9932>(play).seen, play.node("sheet").active]).toEqual([[255], false]);
	await play.wait(2);
	GameApp.uiManager?.showPopup("PausePopup");
	// The limit is 4 seconds. Two have passed before the menu and one passes after it; if these
	// five counted too, the level would be lost by now.
	await play.wait(5);
	expect(play.results, "he waits while the menu is open").toBe(0);
	popup("PausePopup")?.destroy();
	await play.wait(1);
	expect(play.results).toBe(0);
	await play.revive();
	// Three of the new 4 seconds. The one result is the loss before the revive; a limit that went
	// on from its old state would have added another.
	await play.wait(3);
	expect(play.results).toBe(1);
	await play.drag("Touch/key", "nan");
	await play.until("the win", () => play.results === 2);
});

/** Somebody who takes his time before he speaks. */
class Level9933 extends ItemTableFrame {
	protected override total = 1;
	protected override intro = [];
	/**
	 * Lets the next thing be given while the answer to the last one still runs, which the test
	 * below relies on.
	 */
	protected override waits = false;
	config = itemTable("nan", {
		key: right(1, undefined, { before: [wait(1)] }),
		hat: right(),
		stone: losing(2),
	});
	said: number[] = [];

	/**
	 * Notes each line as it is asked for, then lets it be spoken as usual.
	 */
	override showSpeak(id: number, done?: () => void): void {
		this.said.push(id);
		super.showSpeak(id, done);
	}
}

test("who was right before has no word left when the level is lost", async () => {
	const items = { key: { look, hint: "1" }, hat: { look, hint: "2" }, stone: { look } };
	const lines = { 1: ["nan", "1"], 2: ["nan", "2"] } as const;
	const things = () => [person("nan", "man")];
	play = await openTrial(Level9933, () =>
		itemScene(Level9933, { place: bareWall(), things, tray: {}, items, voices: { nan: "man" }, lines }),
	);
	await play.drag("Touch/key", "nan");
	await play.drag("Touch/stone", "nan");
	await play.outcome();
	expect(levelOf<Level9933>(play).said).toEqual([2]);
});
