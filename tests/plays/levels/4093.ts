import type { Play } from "../../support/play";

const care = [
	"siliao>siliao_zuo1",
	"di>di_zuo1",
	"langan>langan_zuo1",
	"langan>langan_you1",
	"siliao>siliao_you1",
	"di>di_you1",
	"shui>luobo",
	"shui>wandou",
];

async function tend(play: Play, sun: string, ...rows: readonly string[]): Promise<void> {
	await play.untilOpen();
	await play.swipe("wuyun", "right");
	await play.wait(1);
	await play.tap(sun);
	for (const row of rows) {
		const [tool, spot] = row.split(">");
		await play.untilOpen();
		await play.drag(`Touch/${tool}`, spot);
	}
	await play.wait(1);
	await play.tap("jinhua1");
	await play.wait(3);
	await play.tap("jinhua2");
}

export const won = (play: Play) => tend(play, "shouji", ...care);

/** Enough care, but nothing of it for the peas themselves. */
export const lost = (play: Play) => tend(play, "taiyang", ...care.slice(0, 7), "yinyue>luobo");
