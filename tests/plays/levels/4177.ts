import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await useTools(play, ["冰块", "冰鞋", "雪花", "雪人", "小鱼"], "at penguin");
	await useTools(play, ["水"], "at bxg");
	await play.untilThere("Touch/popsicle");
	await play.drag("Touch/popsicle", "at penguin");
	await play.untilOpen();
	await play.drag("Touch/scarf", "at camel");
	await useTools(play, ["热茶", "袜子", "电热毯", "辣椒", "小太阳"], "at camel");
	await play.untilOpen();
	await play.swipe("plug", "up");
	await play.untilOpen();
	await play.swipe("sheet", "down");
	await play.untilThere("Touch/cactus");
	await play.drag("Touch/cactus", "at camel");
	await useTools(play, ["电话"], "at middle");
	await useTools(play, ["晚安吻"], "at camel");
}
