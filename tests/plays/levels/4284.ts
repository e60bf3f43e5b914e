import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("niao");
	await play.wait(1);
	await give(play, "scarf", "yifu", "daizi", "regou", "henfu", "dfmz", "chazi", "shuzhi", "monkey");
	await play.until("Touch/mattress", () => play.node("Touch/mattress").inPlay);
	await give(play, "mattress");
}
