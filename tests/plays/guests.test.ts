import { expect, test } from "vitest";
import { Play } from "../support/play";

test.each([
	[4051, "tangseng", "pibian", []],
	[4058, "4058_3", "4058_3_2", ["in"]],
])(
	"in level %i %s takes his thing when he has greeted, and not before",
	async (level, guest, thing, verdicts) => {
		const play = await Play.open(level);
		for (const verdict of verdicts) {
			await play.untilThere(verdict);
			await play.tap(verdict);
		}
		await play.until("the guest", () => play.node(guest).inPlay && play.isOpen);
		await play.drag(thing, guest);
		await play.wait(1);
		expect(play.node(thing).active).toBe(true);
		await play.untilThere("verdict");
		// What is written about him covers him, perhaps.
		if (play.node(`${guest} card`).listensTo(["touchend"])) await play.tap(`${guest} card`);
		await play.drag(thing, guest);
		await play.wait(1);
		expect(play.node(thing).active).toBe(false);
		await play.close();
	},
);
