import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("men");
	await play.untilOpen();
	await play.swipe("la_ji_tong", "up");
	await give(
		play,
		"pencil",
		"guitar",
		"baguette",
		"umbrella",
		"flute",
		"broom",
		"crutch",
		"she",
		"carrot",
		"skateboard",
	);
}
