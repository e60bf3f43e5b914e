import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// The bride won't see him without her veil.
	await play.drag("zombie", "xin_niang");
	const couples = [
		["sha_lian", "zombie", "xin_niang"],
		["shu", "student", "zhu"],
		["deng", "frog", "gong_zhu"],
		["qi_qiu", "pilot", "nv_wu"],
		["", "granny", "wei_lian"],
		["shui_hu", "librarian", "mu_bei"],
		["hu_die", "cat", "lao_shu"],
	];
	for (const [missing, guest, host] of couples) {
		await play.untilOpen();
		if (missing) await play.drag(`Touch/${missing}`, host);
		await play.untilOpen();
		await play.drag(guest, host);
	}
	await play.untilOpen();
	await play.tap("zhong");
	await play.untilOpen();
	await play.drag("vampire", "chuanglian");
}
