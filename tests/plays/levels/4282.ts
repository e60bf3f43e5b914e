import type { Play } from "../../support/play";

const places = ["chaihuo", "huangshang", "chuang", "xiyipeng", "zaotai", "ji", "haizi", "qiangdong", "saodi"];

export async function won(play: Play): Promise<void> {
	// She stands on the firewood: whoever is sent there finds out, and she steps aside when the other one is sent to her.
	for (const place of ["chaihuo", "nv4", ...places, "saodi", "pingfeng", "xiangzi", "caodui", "gunzi"]) {
		await play.untilOpen();
		await play.drag("nv", place);
	}
	// A press sends her there, too.
	await play.tapInTurn("gunzi", "huangshang", "yinger");
}
