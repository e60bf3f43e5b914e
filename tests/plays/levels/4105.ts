import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("Touch/shaozi", "yugang");
	await play.drag("Touch/shaozi", "dong");
	for (const door of ["men", "mt", "guizi", "bingxiang"]) await play.tap(door);
	await give(
		play,
		"saozhou",
		"haidai",
		"chuanglian",
		"yu",
		"toufa",
		"baozhen",
		"yangtou",
		"mabu",
		"jidan",
		"cunqianguan",
		"xiangcai",
		"niurou",
		"jiucai",
		"baicai",
		"zhizhuwang",
		"jinzhengu",
	);
}
