import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("rou");
	await play.untilOpen();
	await play.tap("chanzi");
	await play.untilOpen();
	await play.tap("ji_dan");
	await play.untilOpen();
	await play.tap("chu_shi_shou");
	await play.untilOpen();
	await play.tap("cai");
	await play.untilOpen();
	await play.tap("bing_xiang");
	await play.untilOpen();
	await play.tap("you_yan_ji");
	await play.untilOpen();
	await play.tap("zao_tai");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("rou");
	await play.untilOpen();
	await play.tap("kong_tiao");
}

export async function lostForAWall(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("qiang");
}
