import { expect, it } from "vitest";
import type { LevelBase } from "../../game/scripts/frames/shared/LevelBase";
import { Speaker } from "../../game/scripts/frames/shared/Speaker";

/** A speaker whose lines end when the test says so. */
function speaking() {
	const speaker = new Speaker({} as LevelBase, { of: () => null, label: "" });
	const said: string[] = [];
	const ends: (() => void)[] = [];
	const show = (id: number, ended: () => void) => {
		speaker.cut();
		said.push(`${id}`);
		ends.push(ended);
	};
	return { said, ends, say: (...ids: number[]) => speaker.inTurn([...ids, () => said.push("done")], show) };
}

it("lines are said in turn, and what follows them happens once", () => {
	const { said, ends, say } = speaking();
	say(1, 2);
	ends[0]();
	expect(said).toEqual(["1", "2"]);
	ends[1]();
	ends[1]();
	expect(said).toEqual(["1", "2", "done"]);
});

it("a line from elsewhere ends them: the rest is left out, but what must follow happens at once", () => {
	const { said, ends, say } = speaking();
	say(1, 2);
	say(3);
	// The voice of line 1 had not begun yet, so it ends by itself all the same.
	ends[0]();
	ends[1]();
	expect(said).toEqual(["1", "done", "3", "done"]);
});
