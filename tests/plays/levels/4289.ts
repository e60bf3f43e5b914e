import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	await useTools(play, ["蜡烛", "手机", "火折子", "床垫"], "at huanhuan");
	await useTools(play, ["窗户纸"], "at chuanghu");
	await useTools(play, ["火盆", "笛子"], "at huanhuan");
	await useTools(play, ["斧头"], "at taijian");
	for (const [thing, target] of [
		["huo", "guizi"],
		["yifu", "huanhuan"],
		["beizi", "huanhuan"],
		["muban", "men"],
	] as const) {
		await play.untilOpen();
		await play.drag(`Touch/${thing}`, target);
	}
}
