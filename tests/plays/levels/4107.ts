import type { Play } from "../../support/play";

const part = (name: string) => `4214_${name}`;

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// A short swipe, or one the wrong way, changes nothing.
	await play.swipe(part("9_1"), "right");
	await play.swipe(part("9_1"), "left");
	await play.swipe(part("8_1"), "up");
	await play.swipe(part("5_1"), "up");
	await play.drag("xn", "bn2");
	const fits = ["1_1 1_3", "3_1 3_2", "4_2 4_1", "6_3 6_1", "7_1 7_2", "10_1 10_2"];
	for (const [item, place] of fits.map((pair) => pair.split(" "))) await play.drag(part(item), part(place));
}
