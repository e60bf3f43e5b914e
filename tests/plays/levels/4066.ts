import type { Play } from "../../support/play";

const TARGETS = [
	"xiezi",
	"st",
	"huazhunagpin",
	"niunai",
	"tf",
	"bao",
	"st2",
	"bingqilin",
	"zhuozi",
	"nanren",
];

export async function won(play: Play): Promise<void> {
	for (const target of TARGETS) {
		await play.untilOpen();
		await play.drag(`Darg/${target}`, target);
	}
}
