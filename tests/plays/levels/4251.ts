import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "pinggai", "dengzhao", "shengcai", "xiezi", "book", "qipao", "zhizhu");
	await play.untilOpen();
	await play.tap("huabu");
	await give(play, "hongjiu", "hongshu", "chazi");
}

export const lost = (play: Play) => give(play, "qipao", "shitou");
