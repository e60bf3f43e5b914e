import type { Play } from "../../support/play";

async function finds(play: Play, ...things: readonly string[]): Promise<void> {
	for (const thing of things) {
		await play.untilOpen();
		await play.tap(thing);
	}
}

async function caught(play: Play): Promise<void> {
	await finds(play, "yinhangka");
	await play.untilOpen();
	await play.swipe("chouti", "down");
	await finds(play, "liaobao");
	await play.untilOpen();
	await play.tap("diannao");
	await play.untilOpen();
	await play.drag("Touch/xiang_ji", "huishouzhan");
	await finds(play, "men", "xiangzi", "men3", "men", "longxia", "chushi");
	await play.until("the question", () => play.node("da1").inPlay);
}

export async function won(play: Play): Promise<void> {
	await caught(play);
	await play.untilOpen();
	await play.swipe("nv", "left");
	for (let hits = 0; hits < 20; hits++) await finds(play, "boli");
}

export async function lost(play: Play): Promise<void> {
	await caught(play);
	await finds(play, "da3");
}
