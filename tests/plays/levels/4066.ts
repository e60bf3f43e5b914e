import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(
		play,
		"xiezi",
		"st",
		"huazhunagpin",
		"niunai",
		"tf",
		"bao",
		"st2",
		"bingqilin",
		"zhuozi",
		"nanren",
	);
}
