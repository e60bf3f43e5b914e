import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "2yueliang");
	await play.untilOpen();
	await play.tap("chuanghu");
	await play.wait(1);
	await give(play, "yashua", "4shuiguan", "6chuanglian", "7yifu", "8dianxian", "10lachang");
	await play.untilOpen();
	await play.drag("chouwazi", "shuichi");
	await play.wait(3);
	await give(play, "ganjingwazi", "12guaizhang", "15sanjiaobiao", "16siwa");
	await play.wait(3);
	await play.drag("nan", "kong_di");
	await play.wait(3);
	await play.untilOpen();
	await play.tap("tiao");
}

export async function lostByTheBread(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("chuanghu");
	await play.wait(1);
	await give(play, "mianbao");
}

export async function lostByThePot(play: Play): Promise<void> {
	await give(play, "2yueliang", "4shuiguan");
	await play.untilOpen();
	await play.tap("chuanghu");
	await play.wait(1);
	await give(play, "yashua", "9penzai");
}

/** What hangs on the second floor, and doesn't hold. */
const lostBy = (last: string) => async (play: Play) => {
	await give(play, "2yueliang", "4shuiguan");
	await play.untilOpen();
	await play.tap("chuanghu");
	await play.wait(1);
	await give(play, "yashua", "6chuanglian", "7yifu", "8dianxian");
	await play.untilOpen();
	await play.drag(`Touch/${last}`, "nvzhu");
};
export const lostByTheFlower = lostBy("13huateng");
export const lostByTheSocks = lostBy("chouwazi");
