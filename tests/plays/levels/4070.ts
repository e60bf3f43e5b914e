import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("guo", "nv");
	await play.untilOpen();
	await play.drag("guo", "nan");
	await play.untilOpen();
	await play.drag("mobang", "nv");
	await play.untilOpen();
	await play.drag("jidan", "nan");
	await play.untilOpen();
	await play.drag("pukepai", "nv");
	await play.untilOpen();
	await play.drag("yang", "nan");
	await play.untilOpen();
	await play.drag("gezi", "nv");
	await play.untilOpen();
	await play.drag("yan", "nan");
	await play.untilOpen();
	await play.drag("shoutao", "nv");
	await play.untilOpen();
	await play.drag("mao", "nan");
	await play.untilOpen();
	await play.drag("tuzi", "nv");
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("guo", "nan");
	await play.untilOpen();
	await play.drag("tuzi", "nan");
}

export async function lostTooEarly(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("tuzi", "nv");
}
