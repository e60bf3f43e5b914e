import type { Play } from "../../support/play";
import { useTools } from "../tools";

const LOST = ["假牙", "胡萝卜", "驯鹿", "魔杖", "水晶鞋", "墨镜", "作业", "冰块", "星球", "记性"];

/** Holds something out to the customer of that number, once he has come to the counter. */
async function offer(play: Play, number: number, thing: string): Promise<void> {
	await play.until("the customer", () => play.node(`ma_tong_${number}`).inPlay, 20);
	await play.wait(0.8);
	await useTools(play, [thing], `at ma_tong_${number}`);
}

export async function won(play: Play): Promise<void> {
	for (const [i, thing] of LOST.entries()) await offer(play, i + 1, thing);
}

export async function lost(play: Play): Promise<void> {
	for (let i = 0; i < 3; i++) await offer(play, 1, "冰块");
}
