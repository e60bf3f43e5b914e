import type { Play } from "../../support/play";

const places = [
	"huangshang",
	"chuang",
	"xiyipeng",
	"chaihuo",
	"zaotai",
	"ji",
	"haizi",
	"qiangdong",
	"saodi",
	"saodi",
];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("lao_ye");
	for (const place of [...places, "pingfeng", "xiangzi", "gunzi", "gunzi", "yinger", "hua", "jing"]) {
		await play.untilOpen();
		await play.drag("nv", place);
	}
}
