import type { Play } from "../../support/play";
import { give } from "../giving";

const shown = [
	"feiji",
	"huapeng",
	"dengzhao",
	"qianbao",
	"piku",
	"xichengqi",
	"yinxiang",
	"chelun",
	"lajidai",
	"shuiguan",
];
const models = ["nv", "1", "2", "3", "4", "5", "6", "7", "8", "9"];

export async function won(play: Play): Promise<void> {
	await give(play, "luosidao");
	for (const [i, thing] of shown.entries()) {
		await play.untilOpen();
		await play.drag(`Touch/${thing}`, models[i]);
	}
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/dayi", "nv");
}

export async function lostByTheBalloon(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/qiqiu", "nv");
}
