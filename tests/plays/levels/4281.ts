import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	for (const [thing, way] of [
		["chuang_hu", "up"],
		["deng", "down"],
		["bei", "left"],
	] as const) {
		await play.untilOpen();
		await play.swipe(thing, way);
	}
	await useTools(play, ["西瓜", "扇子", "冰块", "雪糕", "凉席", "冷水"], "at huangshang");
	await useTools(play, ["棉袜", "热茶", "围巾", "火炉", "猫咪", "烤红薯"], "at huanhuan");
}
