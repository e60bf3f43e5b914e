import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	let card = 10;
	const give = async (...places: readonly string[]) => {
		for (const place of places) {
			await play.untilOpen();
			await play.drag(`card${card--}`, place);
		}
	};
	await give("tv", "fan", "sofa", "zhuo");
	await play.untilOpen();
	await play.wait(2);
	await play.swipe("drawer", "down");
	await play.wait(1);
	await give("ct", "shou_ji");
	await play.wait(2);
	await play.tap("shou_ji");
	await give("cola", "tou", "st", "car");
}
