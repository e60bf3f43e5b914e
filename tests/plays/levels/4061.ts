import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	const finds = [
		() => play.swipe("chuangXiaRect", "down"),
		() => play.tap("beiZiRect"),
		() => play.drag("qingtie", "role4Rect"),
		() => play.tap("xiYiJiRect"),
		() => play.tap("zuoXiRect"),
		() => play.tap("tongFengRect"),
		() => play.drag("chuizi", "zhaoPianRect"),
		() => play.tap("lian"),
		() => play.swipe("dengRect", "down"),
		() => play.drag("chuizi", "lieFengRect"),
	];
	await play.untilOpen();
	await play.tap("men");
	for (const find of finds) {
		await find();
		await play.wait(1);
		await play.untilOpen();
	}
}
