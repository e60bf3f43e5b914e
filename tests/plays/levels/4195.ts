import type { Play } from "../../support/play";
import { useTools } from "../tools";

const LACKING = ["吸盘", "毛垫子", "卷纸", "鲜花", "手电", "礼帽", "刷子", "扳手", "一桶水", "皇冠"];

/** Holds something out to the customer of that number, once he has come to the plumber. */
async function offer(play: Play, number: number, thing: string): Promise<void> {
	await play.until("the customer", () => play.node(`ma_tong_${number}`).inPlay, 20);
	await play.wait(0.8);
	await useTools(play, [thing], `at ma_tong_${number}`);
}

export async function won(play: Play): Promise<void> {
	for (const [i, thing] of LACKING.entries()) await offer(play, i + 1, thing);
}

export async function lost(play: Play): Promise<void> {
	for (let i = 0; i < 3; i++) await offer(play, 1, "扳手");
}
