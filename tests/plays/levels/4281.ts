import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	await useTools(play, ["啤酒", "剪刀", "凉席", "电风扇", "冰块"], "at huangshang");
	await useTools(play, ["钥匙"], "at hezi");
	await useTools(play, ["笛子", "袜子", "电热毯", "酒壶", "皇太后"], "at huanhuan");
	for (const [thing, way] of [
		["zouzhe", "down"],
		["zui", "left"],
		["shuiyi", "down"],
		["tie", "left"],
		["chatou", "left"],
	] as const) {
		await play.untilOpen();
		await play.swipe(thing, way);
	}
	await useTools(play, ["被子"], "at huanhuan");
}

export const lost = (play: Play) => useTools(play, ["啤酒", "笛子"], "at huangshang");
