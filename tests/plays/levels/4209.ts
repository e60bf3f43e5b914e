import { expect } from "vitest";
import type { Level4209 } from "../../../game/subLevelCode4/Level4209";
import { levelOf, type Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	const level = levelOf<Level4209>(play);
	await play.drag("Touch/yun", "ren1");
	await play.drag("Touch/wa", "ren8");
	expect(level.count, "not his, and not yet").toBe(0);
	await play.drag("Touch/zhong", "ren10");
	expect(level.count, "not of anybody who has come").toBe(0);
	await play.drag("Touch/9mao", "ren8");
	for (const row of Object.keys(level.config)) {
		const [item, taker] = row.split(">");
		if (item !== "9mao" && item !== "zhong") await play.drag(`Touch/${item}`, taker);
	}
}
