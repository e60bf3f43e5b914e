import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.tapInTurn(
		"rou",
		"chanzi",
		"ji_dan",
		"chu_shi_shou",
		"cai",
		"bing_xiang",
		"you_yan_ji",
		"zao_tai",
	);
}

export async function lost(play: Play): Promise<void> {
	await play.tapInTurn("rou", "kong_tiao");
}

export async function lostForAWall(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("qiang");
}
