import type { Play } from "../../support/play";
import { give } from "../giving";

/** Some who are hit hide the others, and any of them may be hit. */
const anyZombie = (play: Play): string => {
	const names = Array.from({ length: 11 }, (_, i) => `ss${i + 1}`);
	return names.find((name) => play.node(name).inPlay) ?? names[0];
};

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("lvti", anyZombie(play));
	await play.untilOpen();
	await play.drag("shizijia", anyZombie(play));
	await play.untilOpen();
	await play.drag("fu", anyZombie(play));
	await give(play, "choudoufu");
	await play.untilOpen();
	await play.drag("gun", anyZombie(play));
	await play.untilOpen();
	await play.drag("water", "pea");
	await play.wait(1);
	await give(play, "pea2");
	await play.untilOpen();
	await play.drag("water", "hua");
	await play.untilOpen();
	await play.drag("wazi", anyZombie(play));
	await play.untilOpen();
	await play.drag("yifu", anyZombie(play));
	await play.untilOpen();
	await play.drag("zhizhuw", anyZombie(play));
	await play.untilOpen();
	await play.swipe("shouji", "up");
}
