import type { Point } from "../../engine";
import type { Play } from "../../tests/support/play";
import { type Watcher, watchers } from "../../tests/support/touch";

/** Makes the first touches of a play and stops before the next one; a shorter play goes on to its result. */
export async function playTouches(
	play: Play,
	moves: (play: Play) => Promise<void>,
	count: number,
): Promise<void> {
	const enough = new Error("enough touches");
	let touches = 0;
	const counter: Watcher = {
		down(_at: Point) {
			if (touches++ === count) throw enough;
		},
		up() {},
	};
	watchers.add(counter);
	try {
		await moves(play);
		await play.outcome();
		await play.wait(1.5);
	} catch (error) {
		if (error !== enough) throw error;
	} finally {
		watchers.delete(counter);
	}
}
