import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("xinglixiang");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("tiegun", "baoziSpine");
	await play.wait(5);
	await give(play, "baozi_2");
	await play.untilOpen();
	await play.drag("tiegun", "nv");
	await play.wait(1);
	await give(play, "xinglixiang_2");
	await play.untilOpen();
	await play.drag("tieqiao", "shuiguanSpine");
	await play.wait(1);
	await give(play, "shuiguan");
	await play.untilOpen();
	await play.drag("tieqiao", "nv");
	await give(play, "fuzi");
	await play.wait(3);
	await give(play, "jinfuzi", "yinfuzi", "dianju");
	await play.wait(1);
	await give(play, "shugan_3", "chuan");
	await play.untilOpen();
	await play.drag("chuizi", "eyuSpine");
	await play.wait(5);
	await give(play, "eyu_4");
	await play.untilOpen();
	await play.drag("chuizi", "nv");
	await play.untilOpen();
	await play.swipe("juan", "up");
	await give(play, "hetong", "gou", "wazi");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "chuan");
	await play.untilOpen();
	await play.tap("baoziSpine");
}
