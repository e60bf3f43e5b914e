import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(
		play,
		"xiezi",
		"broom",
		"cucumber",
		"niunai",
		"fan",
		"cart",
		"pot",
		"apple",
		"socks",
		"noSmoking",
	);
}
