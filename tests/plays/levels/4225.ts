import { expect } from "vitest";
import type { Play } from "../../support/play";
import { useTools } from "../tools";

const CHAIN = "脚丫 羽毛 竹竿 薄荷糖 电池 遥控器 红薯 辣椒 吸管 狗子".split(" ");

export async function won(play: Play): Promise<void> {
	const taker: Record<string, string> = { 电池: "at dian_shi", 遥控器: "at dian_shi", 红薯: "at nainai" };
	expect(play.node("nainai").inPlay, "grandmother comes when the television makes her laugh").toBe(false);
	for (const tool of CHAIN) await useTools(play, [tool], taker[tool] ?? "at nan");
}

/** Always the wrong one. */
export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	for (let miss = 0; miss < 8; miss++) await useTools(play, ["狗子"], "at nan");
}
