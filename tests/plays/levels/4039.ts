import type { Play } from "../../support/play";

/** Everything but the door; the box lies under the sheet, and the coffin in the box. */
const THINGS = [
	"tou_fa",
	"ka_pian",
	"la_zhu_1",
	"girl",
	"xiang_zi",
	"guan_cai",
	"hua",
	"xiang_ji",
	"wei_sheng_jian_1",
	"chuang_lian_1",
	"fang_jian_1",
];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	await play.swipe("chuang_dan", "up");
	// He stands before the door, which must not open yet.
	await play.drag("lens1", "spine_nan");
	// Nor by a hand that means his face.
	await play.drag("lens1", "spine_nan", { x: 0.5, y: 0.85 });
	for (const [i, thing] of [...THINGS, "men"].entries()) await play.drag(`lens${i + 1}`, thing);
}

export async function lost(play: Play): Promise<void> {
	await play.untilOpen();
	await play.drag("lens3", "hua");
	await play.drag("lens7", "at men");
}
