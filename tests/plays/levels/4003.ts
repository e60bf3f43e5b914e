import { Label } from "../../../engine";
import { CODE_4003 } from "../../../game/subLevelCode4/Level4003";
import type { Play } from "../../support/play";
import { give } from "../giving";

/** Turns the wheels on to the number of the flat, whatever they show. */
export async function openToolbox(play: Play): Promise<void> {
	for (const [i, digit] of [...CODE_4003].entries())
		while (play.node(`mima${i + 1}/num`).get(Label)?.text !== digit) {
			await play.tap(`mima${i + 1}`);
			await play.wait(0.1);
			await play.untilOpen();
		}
}

export async function won(play: Play): Promise<void> {
	await give(play, "fu_zi");
	await play.untilOpen();
	await play.tap("gong_ju_xiang");
	await play.wait(1);
	await play.untilOpen();
	await openToolbox(play);
	await play.wait(1);
	await give(play, "luo_si_dao", "jiao_dai");
	// It has to be brought to the lock: she herself has no use for it.
	await play.untilOpen();
	await play.drag("jiaodaiTiao", "girl");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("jiaodaiTiao", "men");
	await give(play, "shou_ji", "ren_lian", "zang_lang");
}
