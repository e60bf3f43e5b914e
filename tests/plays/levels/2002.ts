import type { Play } from "../../support/play";
import { give } from "../giving";

/** The wrong token comes back, night falls over a sun that nobody has paid yet, and a skirt that doesn't fit can still be given to somebody else. */
export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("time1", "bai_long_ma");
	await play.drag("coin1", "bai_long_ma");
	await play.untilOpen();
	await play.drag("coin2", "ba_jie");
	await play.untilOpen();
	await play.drag("time1", "tang_seng");
	await play.untilOpen();
	await play.drag("coin3", "sha_seng");
	await play.untilOpen();
	await play.drag("time2", "xing_li");
	await play.untilOpen();
	await play.drag("time3", "tian");
	await play.untilOpen();
	await play.drag("coin4", "tai_yang");
	await play.untilOpen();
	await play.drag("time4", "tu_zi");
	await play.untilOpen();
	await play.drag("time5", "sun_wu_kong");
	await play.untilOpen();
	await play.drag("time6", "qun_zi");
	await play.untilOpen();
	await play.drag("Touch/qun_zi2", "sun_wu_kong");
	await play.wait(3);
	await play.untilOpen();
	await play.drag("Touch/qun_zi2", "tu_zi", { x: 0.5, y: 0.3 });
	await play.wait(1);
	await play.untilOpen();
	await play.drag("tu_zi", "xing_li");
	await play.wait(1);
	await give(play, "hua_zhuang_he");
}
