import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("deng_long");
	await give(play, "chatou", "kongtiao", "zhong", "men", "paizi", "fancai", "zouzhe", "parrot", "yingxiang");
}

export const lost = (play: Play) => give(play, "chatou", "yanzhao");
