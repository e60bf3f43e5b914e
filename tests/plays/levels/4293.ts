import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "pinggai", "dengzhao", "shengcai", "qipao", "xiezi", "book");
	await play.untilOpen();
	await play.tap("lanzi");
	await give(play, "hongjiu", "zhizhu", "hongshu", "chazi");
}

export const lost = (play: Play) => give(play, "pinggai", "shitou");
