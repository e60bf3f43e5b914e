import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(
		play,
		"daoju_she",
		"daoju_teng",
		"daoju_yu",
		"daoju_yu_san",
		"daoju_mian_bao",
		"daoju_si_jing",
		"daoju_shu_zhi",
		"daoju_tou_fa",
	);
	await play.untilOpen();
	await play.drag("daoju_guai_zhang", "lao_hu");
	await play.wait(4);
	await give(play, "daoju_gu_tou");
	await play.untilOpen();
	await play.drag("daoju_guai_zhang", "girl");
	await play.untilOpen();
	await play.swipe("guang_tou", "up");
	await play.wait(2);
	await give(play, "daoju_yao_dai");
	await play.untilOpen();
	await play.tap("dong");
	await give(play, "daoju_lao_shu");
}

export async function lost(play: Play): Promise<void> {
	await give(play, "daoju_she");
	await play.untilOpen();
	await play.tap("gu_tou");
}
