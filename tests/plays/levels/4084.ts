import type { Play } from "../../support/play";
import { useTools } from "../tools";

export async function won(play: Play): Promise<void> {
	const cars = [
		["白油漆", "唐僧"],
		["金箍棒", "孙悟空"],
		["大炮", "大力王"],
		["豹纹眼镜男", "剪刀"],
		["锤子", "独眼海盗"],
		["黄色金蚕丝布", "皇上四郎"],
	];
	for (const [i, things] of cars.entries()) {
		await useTools(play, things, `car${i + 1}`);
		await play.wait(6);
	}
}
