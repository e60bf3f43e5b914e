import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tapInTurn("kai_guan", "huanhuan");
	await play.untilOpen();
	await play.drag("Touch/chatou", "dian_nao");
	await give(play, "kongtiao", "zhong", "men", "paizi", "fancai", "zouzhe", "yingxiang");
}

export const lost = (play: Play) => give(play, "chatou", "yanzhao");
