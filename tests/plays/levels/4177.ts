import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// She wants to be warm first.
	await useTools(play, ["小熊"], "at woman");
	await useTools(play, ["冰块", "短袖", "凉席", "电风扇", "西瓜"], "at man");
	await useTools(play, ["水"], "at bxg");
	await play.untilThere("Touch/popsicle");
	await play.drag("Touch/popsicle", "at man");
	await play.untilOpen();
	await play.drag("Touch/kiss", "at woman");
	await useTools(play, ["棉袄", "袜子", "电热毯", "热茶", "小太阳"], "at woman");
	await play.untilOpen();
	await play.swipe("plug", "up");
	await play.untilOpen();
	await play.swipe("sheet", "down");
	await play.untilThere("Touch/bottle");
	await play.drag("Touch/bottle", "at woman");
	await useTools(play, ["电话"], "at middle");
	await useTools(play, ["小熊"], "at woman");
}
