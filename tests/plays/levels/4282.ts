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
	// He stands on the stick: whoever is sent there finds out, and he steps aside when she is sent to him.
	for (const place of ["gunzi", "lao_ye"]) {
		await play.untilOpen();
		await play.drag("nv", place);
	}
	for (const place of [...places, "pingfeng", "xiangzi", "gunzi", "gunzi", "yinger", "hua", "jing"]) {
		await play.untilOpen();
		await play.drag("nv", place);
	}
}
