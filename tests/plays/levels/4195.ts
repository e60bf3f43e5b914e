import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	for (const [i, name] of [
		"假牙",
		"胡萝卜",
		"驯鹿",
		"魔杖",
		"水晶鞋",
		"墨镜",
		"作业",
		"冰块",
		"星球",
		"记性",
	].entries())
		await useTools(play, [name], `at ma_tong_${i + 1}`);
}

export async function lost(play: Play): Promise<void> {
	for (let i = 0; i < 3; i++) await useTools(play, ["冰块"], "at ma_tong_1");
}
