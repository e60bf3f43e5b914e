import type { Play } from "../../support/play";
import { aimAt } from "../../support/seen";
import { drag, pointOf } from "../../support/touch";

/** Moves the glass until a thing is in its middle: the finger holds it elsewhere. */
function lookAt(play: Play, treasure: string): void {
	const [from, middle, to] = [
		aimAt(play.node("fdj")),
		play.node("fmask").toWorld(),
		pointOf(play.seen(treasure)),
	];
	drag(from, { x: to.x + from.x - middle.x, y: to.y + from.y - middle.y });
}

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("dianhua");
	await play.until("the chest", () => play.node("xz").active && play.isOpen, 90);
	await play.tap("xz");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("nan1", "chuan_song");
	await play.until("the glass", () => play.node("fdj").active && play.isOpen, 60);
	// A drawer is pulled.
	await play.swipe("zhuo_zi", "down");
	for (const treasure of ["3", "4", "5", "6", "7", "8", "9", "10"]) {
		await play.untilOpen();
		lookAt(play, `inside/${treasure}`);
		await play.tap("fdj");
	}
}
