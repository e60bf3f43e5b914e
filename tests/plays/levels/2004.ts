import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "gun_zi");
	await play.untilOpen();
	// He spends it on what he still lacks.
	await play.drag("coin2", "ye_ye");
	await play.untilOpen();
	// What he works with is what he works on.
	await play.drag("coin3", "hammer");
	await play.untilOpen();
	await play.drag("coin4", "shi_tou");
	await play.untilOpen();
	await play.drag("coin5", "nai_nai");
	await play.untilOpen();
	await play.drag("coin6", "boy");
	await play.untilOpen();
	await play.drag("coin7", "ban");
	await play.untilOpen();
	await play.drag("coin8", "nai_nai");
	await play.untilOpen();
	await play.drag("coin9", "wan");
	await play.untilOpen();
	await play.drag("coin10", "zhuan");
	await give(play, "jin_zhuan");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("coin11", "nai_nai");
}
