import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	await useTools(play, ["蜡烛", "手机"], "at huanhuan");
	// It doesn't burn yet.
	await useTools(play, ["火折子"], "at guizi");
	// What warms her bed is put there.
	await useTools(play, ["火折子", "床垫"], "at chuang");
	await useTools(play, ["窗户纸"], "at chuanghu");
	await useTools(play, ["火盆", "笛子"], "at huanhuan");
	const bring = async (thing: string, target: string) => {
		await play.untilOpen();
		await play.drag(`Touch/${thing}`, target);
	};
	// The quilt alone keeps the axe from the chest.
	await bring("beizi", "huanhuan");
	await useTools(play, ["斧头"], "at xiangzi");
	await bring("muban", "men");
	await bring("huo", "guizi");
	await bring("yifu", "huanhuan");
}
