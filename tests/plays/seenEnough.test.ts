import { afterEach, expect, test, vi } from "vitest";
import { icon } from "../../content/kit/icons";
import { kitchen } from "../../content/kit/places";
import { itemScene } from "../../content/scene/itemScene";
import { person } from "../../content/scene/people";
import { thing } from "../../content/scene/thing";
import { engine } from "../../engine";
import { GameApp } from "../../game/scripts";
import { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../../game/scripts/frames/give/itemTable";
import {
	type Cue,
	hide,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	wait,
} from "../../game/scripts/frames/shared/cues";
import { popup } from "../support/game";
import { Play } from "../support/play";
import { tap } from "../support/touch";
import { openTrial } from "../support/trial";
import { endingsOf } from "./endings";

let play: Play;
afterEach(() => play.close());

/** The player presses somewhere in the middle. */
const press = () => tap({ x: engine.view.x + 375, y: engine.view.y + engine.view.height / 2 });

/** The clock goes on ticking, whatever the story does. */
const ticks: Cue = now(() => [wait(0.5), ticks]);

class Level9940 extends ItemTableFrame {
	protected override total = 1;
	config = itemTable("nan", { hat: right(), stone: losing(undefined) });
	protected override intro = [];
	protected override closing = [
		meanwhile(ticks),
		wait(3),
		hide("before"),
		moveTo("after", 1, { x: 50 }),
		show("after"),
		say(2),
	];
	protected override loss = this.closing;
	protected override revive = [];
}

test.each(["hat", "stone"])(
	"a press ends the last scene after the %s at once, with the picture that it would have had, but not the next press after the move",
	async (gift) => {
		const look = icon("top-hat", 90);
		play = await openTrial(Level9940, () =>
			itemScene(Level9940, {
				place: kitchen(),
				things: () => [
					person("nan", "man").at(0, -250),
					thing("before", look).at(-200, 0),
					thing("after", look).at(200, 0).hidden(),
				],
				tray: {},
				items: { hat: { look, hint: "1" }, stone: { look } },
				voices: { nan: "man" },
				lines: { 2: ["nan", "完"] },
			}),
		);
		await play.untilOpen();
		await play.drag(`Touch/${gift}`, "nan");
		press();
		await play.wait(1.5);
		expect([play.results, play.node("after").active]).toEqual([0, false]);
		const spoken = vi.spyOn(GameApp.audioManager, "speak");
		press();
		await play.wait(0.3);
		expect([play.results, play.node("before").active, play.node("after").active]).toEqual([1, false, true]);
		await play.wait(5);
		expect([play.results, spoken.mock.calls.length]).toEqual([1, 0]);
		if (gift === "hat") return;
		await play.revive();
		expect([play.isOpen, play.node("before").active, play.node("after").active]).toEqual([true, true, false]);
	},
);

/** She talks about what she has got while the next thing is given already. */
class Level9941 extends ItemTableFrame {
	protected override waits = false;
	config = itemTable("nan", { hat: right(2), scarf: right(3), stone: losing(undefined) });
	protected override intro = [];
	protected override loss = [wait(3)];
	protected override revive = [];
}

test("whoever ends a lost scene while something else is still said can win afterwards", async () => {
	const look = icon("top-hat", 90);
	play = await openTrial(Level9941, () =>
		itemScene(Level9941, {
			place: kitchen(),
			things: () => [person("nan", "man").at(0, -250)],
			tray: {},
			items: {
				hat: { look, hint: "1", says: "这顶帽子我找了整整三年零六个月" },
				scarf: { look, hint: "2", says: "围巾" },
				stone: { look },
			},
			voices: { nan: "man" },
			lines: {},
		}),
	);
	await play.untilOpen();
	await play.drag("Touch/hat", "nan");
	await play.drag("Touch/stone", "nan");
	await play.wait(0.8);
	press();
	await play.revive();
	await play.drag("Touch/scarf", "nan");
	await play.until("the win", () => play.results === 2);
});

/** Seconds from the last move of a won play to its result, if the player looks on, or presses every second. */
async function lasts(level: number, isImpatient: boolean): Promise<number> {
	play = await Play.open(level);
	const [won] = await endingsOf(level);
	await won.moves(play);
	const step = 0.25;
	let seconds = 0;
	for (; !play.results; seconds += step) {
		await play.wait(step);
		if (isImpatient && seconds % 1 === 0 && !popup("ResultPopup")) press();
	}
	const spoken = vi.spyOn(GameApp.audioManager, "speak");
	await play.wait(4);
	if (isImpatient) expect(spoken).not.toHaveBeenCalled();
	spoken.mockRestore();
	return seconds;
}

test.each([1001, 1016, 4037, 4132, 4149, 4251, 5012, 5017, 6001, 6006, 7001, 8041, 9001])(
	"whoever has seen enough of the end of level %i has its result sooner, and nothing is said beneath it",
	async (level) => {
		const whole = await lasts(level, false);
		await play.close();
		expect(await lasts(level, true)).toBeLessThan(whole - 1);
		expect(play.errors).toEqual([]);
	},
);
