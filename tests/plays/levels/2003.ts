import type { Play } from "../../support/play";

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("men");
	await play.untilOpen();
	await play.drag("shao_nv", "jie_fei");
	await play.wait(5);
	await play.untilOpen();
	await play.drag("coin1", "qiang");
	await play.untilOpen();
	await play.drag("coin2", "zhuo_zi");
	await play.untilOpen();
	await play.drag("coin3", "huo_dui");
	await play.untilOpen();
	await play.drag("coin4", "nai_nai");
	await play.untilOpen();
	await play.drag("coin5", "chuang");
	await play.untilOpen();
	await play.drag("coin6", "chuang_hu");
	await play.untilOpen();
	await play.drag("coin7", "deng");
	await play.untilOpen();
	await play.drag("coin8", "sao_ba");
	await play.untilOpen();
	await play.drag("coin9", "shui_pen");
	await play.untilOpen();
	await play.drag("coin10", "shui_pen");
	await play.untilOpen();
	await play.drag("coin11", "shao_nv");
	await play.untilOpen();
	await play.drag("lao_shu", "dong");
	await play.wait(1);
	await play.untilOpen();
	await play.drag("coin12", "dong");
}

export async function lostToRobber(play: Play): Promise<void> {
	await play.untilOpen();
	await play.tap("men");
	await play.wait(2);
	await play.untilOpen();
	await play.drag("coin1", "jie_fei");
}

export async function lostMouse(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("coin1", "dong");
}
