import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	await useTools(play, ["西瓜", "剪刀", "凉席", "扇子", "冰块"], "at huangshang");
	await useTools(play, ["钥匙"], "at chuang_hu");
	await useTools(play, ["笛子", "棉袜", "电热毯", "热茶", "猫咪"], "at huanhuan");
	for (const [thing, way] of [
		["chuang_hu", "up"],
		["deng", "down"],
		["shuiyi", "down"],
		["bei", "right"],
		["chatou", "left"],
	] as const) {
		await play.untilOpen();
		await play.swipe(thing, way);
	}
	await useTools(play, ["棉被"], "at huanhuan");
}

export const lost = (play: Play) => useTools(play, ["西瓜", "笛子"], "at huangshang");
