import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// The thin stick is refused, and gone when the monkey has changed.
	await give(play, "xigun2");
	await play.wait(3);
	await play.untilOpen();
	await play.hold("ss_hou");
	await play.wait(4);
	await give(play, "hou2_bang2", "jinzhengu", "dog", "huanggua", "bangdai");
	await play.untilOpen();
	await play.drag("futou", "boli");
	await play.wait(2);
	await play.drag("gutou", "rope");
	await play.untilOpen();
	await give(play, "xiangchang", "xianrenzhang", "she2", "yaodai");
	await play.untilOpen();
	await play.drag("futou", "door");
	await play.wait(2);
	await give(play, "bizi");
	await play.untilOpen();
	await play.tap("guo");
	await play.wait(1);
	await give(play, "niangao");
	await play.untilOpen();
	await play.drag("futou", "langanRect");
	await play.wait(2);
	await give(play, "langan");
	await play.untilOpen();
	await play.swipe("e", "left");
}
